#nullable enable
using System.Text;

namespace zanvo.vexa.ui;

/// <summary>What a word of the <see cref="GraphicsFont"/> looks like.</summary>
/// <param name="file">The picture's name; an extension doesn't count.</param>
/// <param name="text">Painted as the player's language has it.</param>
public sealed class GraphicsFontData(string file, string text) : IDisposable
{
    public string File { get; } = file.Split('.')[0];

    public string Text { get; } = Language.TranslateText(text, true);

    public int FontSize { get; init; } = 12;

    /// <summary>By how many units each letter is broader than the font's.</summary>
    public int WideSize { get; init; }

    /// <summary>One, or two or three that change into one another from top to bottom.</summary>
    public Color[] FontColors { get; init; } = [Graphics.BLACK];

    /// <summary>How each two colours change into one another, as in <see cref="Graph.Easing(float, float, float, float, float)"/>.</summary>
    public int[] FontColorEasing { get; init; } = [];

    /// <summary>Up to two, from the outside in.</summary>
    public Color[] OutlineColors { get; init; } = [];

    public Color ShadowColor { get; init; }

    public string langCode { get; init; } = Language.GetLanguageCode();

    public int hashCode { get; init; }

    public Image? image { get; init; }

    /// <summary>The same description in the colours' text form: "255,0,0|255,255,0".</summary>
    public static GraphicsFontData Parse(
        string file, string text, int fontSize, int wideSize, string fontColors, string? fontColorEasing, string? shadowColor, string? outlineColors) =>
        new(file, text)
        {
            FontSize = fontSize,
            WideSize = wideSize,
            FontColors = Colors(fontColors),
            FontColorEasing = GraphicsFont.GetInts(fontColorEasing) ?? [],
            ShadowColor = GraphicsFont.GetColor(shadowColor),
            OutlineColors = Colors(outlineColors),
        };

    /// <summary>The same number for the same description, also in the next run of the program.</summary>
    public override int GetHashCode() => hashCode != 0 ? hashCode : (int)CRC64.GetValue(Encoding.UTF8.GetBytes(string.Join(
        ',', [File, Text, FontSize, WideSize, ShadowColor, .. FontColors, .. FontColorEasing, .. OutlineColors])));

    public void Dispose() => image?.Dispose();

    private static Color[] Colors(string? list) => string.IsNullOrEmpty(list) ? [] : Array.ConvertAll(list.Split('|'), GraphicsFont.GetColor);
}
