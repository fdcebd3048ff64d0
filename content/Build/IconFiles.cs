using System.Buffers.Binary;
using System.Text;
using Noren.Content.Art;

namespace Noren.Content;

/// <summary>The game's icon as the files that systems want beside or in a program.</summary>
public static class IconFiles
{
    /// <summary>Larger ones are this one with larger pixels.</summary>
    private const int Sharpest = 64;

    /// <summary>What macOS calls a picture of each size.</summary>
    private static readonly (string Kind, int Size)[] macKinds = [("icp4", 16), ("icp5", 32), ("ic07", 128), ("ic08", 256), ("ic09", 512)];

    /// <summary>For Linux, Windows and macOS.</summary>
    public static IEnumerable<(string Name, byte[] Data)> Draw() => [("icon.png", Png(256)), ("icon.ico", Windows()), ("icon.icns", Mac())];

    private static byte[] Png(int size) => (size <= Sharpest ? Logo.Mark(size) : Logo.Mark(Sharpest).Enlarged(size / Sharpest)).EncodePng();

    /// <summary>A list of pictures with their sizes, little-endian, then the pictures.</summary>
    private static byte[] Windows()
    {
        const int Head = 6, Entry = 16;
        (int Size, byte[] Data)[] pictures = [.. ((int[])[16, 24, 32, 48, 64, 128, 256]).Select(size => (size, Png(size)))];
        using var stream = new MemoryStream();
        var writer = new BinaryWriter(stream);
        Shorts(0, 1, pictures.Length);
        int offset = Head + Entry * pictures.Length;
        foreach (var (size, data) in pictures)
        {
            // 256 doesn't fit into its byte and is written as 0.
            writer.Write([(byte)size, (byte)size, 0, 0]);
            Shorts(1, 32);
            writer.Write(data.Length);
            writer.Write(offset);
            offset += data.Length;
        }
        foreach (var (_, data) in pictures)
        {
            writer.Write(data);
        }
        return stream.ToArray();

        void Shorts(params ReadOnlySpan<int> values)
        {
            foreach (int value in values)
            {
                writer.Write((short)value);
            }
        }
    }

    /// <summary>Pieces that begin with their kind and their length, big-endian, inside another such piece.</summary>
    private static byte[] Mac()
    {
        return Piece("icns", [.. macKinds.SelectMany(kind => Piece(kind.Kind, Png(kind.Size)))]);

        static byte[] Piece(string kind, byte[] data)
        {
            byte[] length = new byte[4];
            BinaryPrimitives.WriteInt32BigEndian(length, 8 + data.Length);
            return [.. Encoding.ASCII.GetBytes(kind), .. length, .. data];
        }
    }
}
