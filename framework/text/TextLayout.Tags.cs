using System.Globalization;
using System.Text.RegularExpressions;

namespace zanvo.vexa.ui;

/// <summary>What stands in tags, and texts without them.</summary>
public partial class TextLayout
{
    private static readonly Dictionary<string, Pictograph> pictographList_ = [];
    private static readonly List<(string From, string To)> replaceTable_ = [];

    /// <summary>What is drawn for a colour that texts name, so that all stay within the game's own.</summary>
    public static Dictionary<int, int> Inks { get; } = [];

    /// <summary>Every text that is laid out gets one word in place of another.</summary>
    public static void SetReplaceWord(string from, string to)
    {
        int index = replaceTable_.FindIndex(word => word.From == from);
        if (index < 0)
        {
            replaceTable_.Add((from, to));
        }
        else
        {
            replaceTable_[index] = (from, to);
        }
        ClearCache();
    }

    /// <summary>Fills the places of a text with parts separated by TABs, and replaces its words.</summary>
    public static string Replace(string text, string args)
    {
        text = StringUtil.Replace(text, args);
        foreach (var (from, to) in replaceTable_)
        {
            text = text.Replace(from, to);
        }
        return text;
    }

    /// <summary>Makes a frame of an animation known under the name that the tag "pic" uses; -1 shows all frames in turn.</summary>
    /// <param name="wait">How often a frame is drawn before the next one.</param>
    /// <param name="x">Where it stands in its place, for letters of size 12; so are the next two.</param>
    /// <param name="margin">Room behind it.</param>
    /// <param name="scale">In percent.</param>
    /// <param name="enableColor">It takes on the colour of the text.</param>
    public static Pictograph AddPictograph(
        string key, Seb seb, int frame, int wait, int x, int y, int margin, int scale, bool enableColor) =>
        pictographList_[key] = new Pictograph(key, seb, frame, wait, x, y, margin, scale, enableColor);

    public static Pictograph GetPictograph(string key) => pictographList_.GetValueOrDefault(key);

    public static void RemovePictograph(string key) => pictographList_.Remove(key);

    public static void ClearPictographs() => pictographList_.Clear();

    /// <summary>The text without its tags for colour, size, style, place, outline, blinking, pictographs and line breaks.</summary>
    public static string RemoveTag(string text) => text == null ? null : AnyTag().Replace(text, "");

    public static string RemovePositionTag(string text) => text == null ? null : PositionTag().Replace(text, "");

    public static string RemoveColorTag(string text) => text == null ? null : ColorTag().Replace(text, "");

    /// <summary>A colour as "c23a2e" or "194,58,46". Names of players are drawn too, so what isn't a number is 0 everywhere in tags.</summary>
    internal static int ParseColor(ReadOnlySpan<char> text)
    {
        if (int.TryParse(text, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out int color))
        {
            return color | Graphics.BLACK;
        }
        Span<int> channels = stackalloc int[3];
        int count = 0;
        foreach (var part in text.Split(','))
        {
            if (count < channels.Length)
            {
                channels[count++] = ParseNumber(text[part]);
            }
        }
        return count == 1 ? Graphics.BLACK : Graphics.GetColorOfRGB(channels[0], channels[1], channels[2]);
    }

    internal static int ParseNumber(ReadOnlySpan<char> text) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : 0;

    [GeneratedRegex(@"</?(co|si|st|bl|po|pic|bo|br)(=[a-zA-Z0-9\-\+,]+)?>")]
    private static partial Regex AnyTag();

    [GeneratedRegex("<(po=[a-zA-Z0-9]+|/po)>")]
    private static partial Regex PositionTag();

    [GeneratedRegex("<(co=[a-zA-Z0-9,]+|/co)>")]
    private static partial Regex ColorTag();
}
