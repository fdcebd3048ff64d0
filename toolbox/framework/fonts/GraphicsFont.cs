#nullable enable
using System.Globalization;
using System.Text;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>
/// Words as pictures, painted with shades and outlines while a program is made, in each language its own. A developer's program
/// paints them into its assets; the others draw what is there.
/// </summary>
public static class GraphicsFont
{
    /// <summary>The pictures are painted twice as large as they are drawn.</summary>
    internal const int DETAIL = 2;

    private const int UPRIGHT = Graphics.ANCHOR_TOP | Graphics.ANCHOR_MIDDLE | Graphics.ANCHOR_BOTTOM;

    private static readonly Dictionary<string, GraphicsFontData> renderData = [];

    public static string GetFolder() => $"graphics_font/{Language.GetLanguageCode().ToLowerInvariant()}";

    /// <summary>Draws a word; false when there is no picture of it.</summary>
    /// <param name="widthMax">A wider picture is made smaller and stands in the middle of its line; -1 for no limit.</param>
    public static bool Draw(Graphics g, string file, float x, float y, int widthMax = -1, int anchor = 0)
    {
        if (Search(file)?.image is not { } image)
        {
            return false;
        }
        float scale = widthMax != -1 && image.Width > DETAIL * widthMax ? (float)widthMax / image.Width : 1f / DETAIL;
        y += (anchor & UPRIGHT) == 0 ? (1f / DETAIL - scale) * image.Height / 2 : 0;
        float[] corner = Graphics.GetAnchorPositionF(x, y, image.Width * scale, image.Height * scale, anchor);
        g.DrawScaledImage(image, corner[0], corner[1], image.Width * scale, image.Height * scale, 0, 0, image.Width, image.Height);
        return true;
    }

    /// <summary>The word in the player's language, or null.</summary>
    /// <param name="hashCode">That of what it was painted from; 0 takes any.</param>
    public static GraphicsFontData? Search(string file, int hashCode = 0)
    {
        string language = Language.GetLanguageCode();
        if (renderData.TryGetValue(file, out var known))
        {
            if (known.langCode == language && (hashCode == 0 || known.GetHashCode() == hashCode))
            {
                return known;
            }
            Forget(known);
        }
        string path = $"{GetFolder()}/{file}";
        if (Storage.Read(Storage.MEDIA_RESOURCE, path + ".png") is not { } png)
        {
            return null;
        }
        int hash = Storage.Read(Storage.MEDIA_RESOURCE, path + "_hash.txt") is { } text
            ? int.Parse(Encoding.UTF8.GetString(text), CultureInfo.InvariantCulture) : 0;
        return hashCode != 0 && hash != hashCode
            ? null : renderData[file] = new(file, "") { langCode = language, hashCode = hash, image = Image.Load(png) };
    }

    /// <summary>Paints a word into the assets of a developer's program.</summary>
    /// <param name="enforce">Also when there is a picture from the same description.</param>
    public static void Create(GraphicsFontData data, bool enforce = false)
    {
        if (!Config.VEXA_EDITOR || !enforce && Search(data.File, data.GetHashCode()) != null)
        {
            return;
        }
        var assets = new AssetWriter(Machine.System.AssetsFolder);
        string path = $"{GetFolder()}/{data.File}";
        assets.Write(path + ".png", GraphicsFontPainter.Paint(data).EncodePng());
        assets.Write(path + "_hash.txt", Encoding.UTF8.GetBytes(JString.ValueOf(data.GetHashCode())));
        if (renderData.TryGetValue(data.File, out var old))
        {
            Forget(old);
        }
    }

    /// <summary>A colour of three or four numbers with commas between them: red, green, blue and alpha.</summary>
    public static Color GetColor(string? s) => GetInts(string.IsNullOrEmpty(s) ? null : s) switch
    {
        null => default,
        [var r, var g, var b] => new(r, g, b),
        [var r, var g, var b, var a] => new(r, g, b, a),
        _ => throw new FormatException($"{s} is no colour."),
    };

    public static int[]? GetInts(string? s) => s == null ? null : Array.ConvertAll(s.Split(','), number => int.Parse(number, CultureInfo.InvariantCulture));

    private static void Forget(GraphicsFontData data)
    {
        data.Dispose();
        renderData.Remove(data.File);
    }
}
