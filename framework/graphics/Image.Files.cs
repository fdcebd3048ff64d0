using System.Numerics;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Picture files: what their first bytes tell, and the colour tables of GIFs.</summary>
public partial class Image
{
    private const int GIF_FLAGS = 10, GIF_HEAD = 13, GIF_TABLE = 0x80, GIF_EXTENSION = 0x21, GIF_PICTURE = 0x2C, GIF_PICTURE_HEAD = 10;

    private static readonly int[] getPaletteInfo_result = new int[2], getAreaSize_result = new int[2];

    /// <summary>"gif", "png", "jpg" or null.</summary>
    public static string GetFileFormat(byte[] data) => data switch
    {
        [(byte)'G', (byte)'I', (byte)'F', ..] => "gif",
        [0x89, (byte)'P', (byte)'N', (byte)'G', 0x0D, 0x0A, 0x1A, 0x0A, ..] => "png",
        [0xFF, 0xD8, ..] => "jpg",
        _ => null,
    };

    /// <summary>What the format says about transparency; -1 if both is possible.</summary>
    public static int GetAlphaType(byte[] data) => GetFileFormat(data) switch
    {
        "gif" => ALPHATYPE_ALPHATEST,
        "jpg" => ALPHATYPE_OPAQUE,
        _ => -1,
    };

    /// <summary>Width and height by the head of the file, 0 for anything else; valid until the next call.</summary>
    public static int[] GetAreaSize(byte[] data)
    {
        (getAreaSize_result[0], getAreaSize_result[1]) = Picture.Measure(data);
        return getAreaSize_result;
    }

    /// <summary>Where the colour table of a GIF begins and how many colours it has, valid until the next call; null if there is none.</summary>
    public static int[] GetPaletteInfo(byte[] data)
    {
        if (GetFileFormat(data) != "gif" || data.Length <= GIF_HEAD)
        {
            return null;
        }
        int flags = GIF_FLAGS, table = GIF_HEAD;
        if ((data[flags] & GIF_TABLE) == 0)
        {
            int picture = FindGifPicture(data);
            (flags, table) = (picture + GIF_PICTURE_HEAD - 1, picture + GIF_PICTURE_HEAD);
            if (picture < 0 || flags >= data.Length || (data[flags] & GIF_TABLE) == 0)
            {
                return null;
            }
        }
        (getPaletteInfo_result[0], getPaletteInfo_result[1]) = (table, 2 << (data[flags] & 7));
        return getPaletteInfo_result;
    }

    /// <summary>Writes other colours into the table of a GIF, three bytes for each; answers the same array.</summary>
    public static byte[] OverwritePaletteData(byte[] image, byte[] palette) =>
        OverwritePaletteData(image, palette, 0, 0, (palette?.Length ?? 0) / 3);

    /// <summary>Writes as many colours as both tables have from their offsets on.</summary>
    public static byte[] OverwritePaletteData(byte[] image, byte[] palette, int imageOffset, int paletteOffset, int colors)
    {
        if (palette != null && GetPaletteInfo(image) is [var table, var size])
        {
            colors = Math.Min(Math.Min(colors, palette.Length / 3 - paletteOffset), size - imageOffset);
            int target = table + imageOffset * 3;
            Array.Copy(palette, paletteOffset * 3, image, target, Math.Clamp(colors * 3, 0, Math.Max(image.Length - target, 0)));
        }
        return image;
    }

    /// <summary>Whether pictures of a format can be transparent.</summary>
    public static bool IsAlphaFormat(Format format) => format is not (Format.RGB24 or Format.RGB565);

    /// <summary>The smallest power of two that isn't less.</summary>
    public static int GetPowerOf2Value(int value) => value <= 1 ? value : (int)BitOperations.RoundUpToPowerOf2((uint)value);

    /// <summary>Where the first picture of a GIF begins, behind its extensions; -1 if there is none.</summary>
    private static int FindGifPicture(byte[] data)
    {
        int at = GIF_HEAD;
        while (at + 2 < data.Length && data[at] == GIF_EXTENSION)
        {
            // Blocks follow, each behind its length; an empty one ends them.
            for (at += 2; at < data.Length && data[at] != 0;)
            {
                at += data[at] + 1;
            }
            at++;
        }
        return at < data.Length && data[at] == GIF_PICTURE ? at : -1;
    }
}
