using System.Buffers.Binary;
using System.IO.Compression;

namespace Noren.Content;

/// <summary>Writes pictures of few colours as PNG with a palette, which takes half the room.</summary>
public static class PalettePng
{
    private const int MaxColours = 256, Indexed = 3;

    private static readonly uint[] checks = [.. Enumerable.Range(0, 256).Select(value => Enumerable.Range(0, 8).Aggregate((uint)value, (check, _) => check >> 1 ^ ((check & 1) == 1 ? 0xEDB88320 : 0)))];

    public static byte[] Encode(Picture picture)
    {
        // See-through colours come first, for only they need their alpha written.
        uint[] palette = [.. ColoursOf(picture).OrderBy(pixel => pixel >> 24).ThenBy(pixel => pixel)];
        if (palette.Length > MaxColours)
        {
            return picture.EncodePng();
        }
        int bits = palette.Length switch { <= 2 => 1, <= 4 => 2, <= 16 => 4, _ => 8 };
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, picture.Width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), picture.Height);
        (header[8], header[9]) = ((byte)bits, Indexed);
        var file = new MemoryStream();
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 0x0D, 0x0A, 0x1A, 0x0A]);
        Write(file, "IHDR", header);
        Write(file, "PLTE", [.. palette.SelectMany(colour => (byte[])[(byte)(colour >> 16), (byte)(colour >> 8), (byte)colour])]);
        byte[] alphas = [.. palette.Select(colour => (byte)(colour >> 24)).TakeWhile(alpha => alpha < 255)];
        if (alphas.Length > 0)
        {
            Write(file, "tRNS", alphas);
        }
        Write(file, "IDAT", Pack(picture, palette, bits));
        Write(file, "IEND", []);
        return file.ToArray();
    }

    /// <summary>The colours of a picture, or one more than a palette can hold.</summary>
    private static HashSet<uint> ColoursOf(Picture picture)
    {
        var colours = new HashSet<uint>();
        long last = -1;
        foreach (uint pixel in picture.Pixels)
        {
            // Most pixels look like the one before them.
            if (pixel != last && colours.Add(Visible(pixel)) && colours.Count > MaxColours)
            {
                break;
            }
            last = pixel;
        }
        return colours;
    }

    private static uint Visible(uint pixel) => pixel >> 24 == 0 ? 0 : pixel;

    private static byte[] Pack(Picture picture, uint[] palette, int bits)
    {
        var numbers = palette.Select((colour, i) => (colour, i)).ToDictionary(entry => entry.colour, entry => entry.i);
        var rows = new byte[picture.Height * (1 + (picture.Width * bits + 7) / 8)];
        int length = rows.Length / picture.Height;
        var (last, number) = (-1L, 0);
        for (int y = 0, i = 0; y < picture.Height; y++)
        {
            // Each row begins with the number of its filter: none.
            var row = rows.AsSpan(y * length + 1, length - 1);
            for (int bit = 0; bit < picture.Width * bits; bit += bits, i++)
            {
                if (picture.Pixels[i] != last)
                {
                    last = picture.Pixels[i];
                    number = numbers[Visible(picture.Pixels[i])];
                }
                row[bit / 8] |= (byte)(number << 8 - bits - bit % 8);
            }
        }
        var packed = new MemoryStream();
        using (var zip = new ZLibStream(packed, CompressionLevel.SmallestSize))
        {
            zip.Write(rows);
        }
        return packed.ToArray();
    }

    private static void Write(MemoryStream file, string name, byte[] data)
    {
        Span<byte> number = stackalloc byte[4];
        byte[] chunk = [.. name.Select(letter => (byte)letter), .. data];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        file.Write(number);
        file.Write(chunk);
        BinaryPrimitives.WriteUInt32BigEndian(number, ~chunk.Aggregate(uint.MaxValue, (check, value) => checks[(byte)(check ^ value)] ^ check >> 8));
        file.Write(number);
    }
}
