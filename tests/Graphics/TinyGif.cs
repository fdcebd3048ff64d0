namespace Noren.Tests;

/// <summary>Writes GIFs of four colours, uncompressed: each pair of pixels stands for itself.</summary>
internal static class TinyGif
{
    private const int CLEAR = 4, END = 5, CODE_BITS = 3;

    /// <param name="local">The colours belong to the picture, behind an extension, instead of to the whole file.</param>
    public static byte[] Of(int width, int height, byte[] colors, int[] pixels, bool local = false)
    {
        var codes = new List<int>();
        for (int i = 0; i < pixels.Length; i++)
        {
            codes.AddRange(i % 2 == 0 ? [CLEAR, pixels[i]] : [pixels[i]]);
        }
        codes.Add(END);
        var packed = new byte[(codes.Count * CODE_BITS + 7) / 8];
        for (int bit = 0; bit < codes.Count * CODE_BITS; bit++)
        {
            packed[bit / 8] |= (byte)((codes[bit / CODE_BITS] >> bit % CODE_BITS & 1) << bit % 8);
        }
        byte size = 0x81;
        byte[] extension = [0x21, 0xF9, 4, 0, 0, 0, 0, 0];
        return
        [
            .. "GIF89a"u8, (byte)width, 0, (byte)height, 0, local ? (byte)0 : size, 0, 0, .. local ? extension : colors,
            0x2C, 0, 0, 0, 0, (byte)width, 0, (byte)height, 0, local ? size : (byte)0, .. local ? colors : [],
            2, .. packed.Chunk(255).SelectMany(chunk => chunk.Prepend((byte)chunk.Length)), 0, 0x3B,
        ];
    }
}
