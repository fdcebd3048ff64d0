namespace zanvo.vexa.ui;

/// <summary>How data is packed that travels or rests.</summary>
public partial class ZanvoBase
{
    /// <summary>Packs data behind the letters "ZIP". What doesn't get smaller, or doesn't come out again as it went in, stays as it is.</summary>
    public static byte[] Compress(byte[] data, bool verify)
    {
        if (data is not { Length: > 0 })
        {
            return data;
        }
        byte[] packed = Compressor.Compress(data);
        return packed.Length < data.Length && (!verify || Compressor.Expand(packed).AsSpan().SequenceEqual(data)) ? [.. "ZIP"u8, .. packed] : data;
    }

    public static byte[] Expand(byte[] data) => data is { Length: > 3 } && data.AsSpan().StartsWith("ZIP"u8) ? Compressor.Expand(data[3..]) : data;
}
