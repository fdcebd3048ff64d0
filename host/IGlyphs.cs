namespace Noren.Host;

[Flags]
public enum GlyphStyle
{
    Regular = 0,
    Bold = 1,
    Italic = 2,
}

/// <summary>Where a drawn letter sits: its coverage picture, the offset from the pen on the base line, and how far the pen moves.</summary>
public readonly record struct Glyph(int Left, int Top, int Width, int Height, float Advance);

/// <summary>
/// The letters of the system's Japanese font. Works without a window or graphics card.
/// Half-width characters are exactly half an em wide.
/// </summary>
public interface IGlyphs
{
    float Advance(int codePoint, float size, GlyphStyle style);

    /// <summary>From the base line up to the top of the tallest letter, and down to the lowest foot; both positive.</summary>
    (float Ascent, float Descent) Height(float size, GlyphStyle style);

    /// <summary>Draws one letter; <paramref name="coverage"/> is made large enough and holds a byte a pixel, row by row.</summary>
    /// <param name="swell">By how many pixels the letter grows to all sides, to make an outline behind another.</param>
    Glyph Draw(int codePoint, float size, GlyphStyle style, ref byte[] coverage, float swell = 0);
}
