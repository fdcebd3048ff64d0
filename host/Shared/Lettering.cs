namespace Noren.Host;

/// <summary>Writes plain lines of text into pictures.</summary>
public sealed class Lettering(IGlyphs glyphs)
{
    private byte[] coverage = [];

    public float Width(string text, float size, GlyphStyle style = GlyphStyle.Regular)
    {
        float width = 0;
        foreach (var letter in text.EnumerateRunes())
        {
            width += glyphs.Advance(letter.Value, size, style);
        }
        return width;
    }

    /// <param name="y">The base line.</param>
    public void Write(Picture picture, float x, int y, string text, float size, GlyphStyle style, uint colour)
    {
        foreach (var letter in text.EnumerateRunes())
        {
            var glyph = glyphs.Draw(letter.Value, size, style, ref coverage);
            Stamp(picture, (int)MathF.Round(x) + glyph.Left, y + glyph.Top, glyph, colour);
            x += glyph.Advance;
        }
    }

    private void Stamp(Picture picture, int left, int top, Glyph glyph, uint colour)
    {
        for (int row = Math.Max(0, -top); row < Math.Min(glyph.Height, picture.Height - top); row++)
        {
            for (int column = Math.Max(0, -left); column < Math.Min(glyph.Width, picture.Width - left); column++)
            {
                ref uint pixel = ref picture.Pixels[(top + row) * picture.Width + left + column];
                pixel = Mix(pixel, colour, coverage[row * glyph.Width + column]);
            }
        }
    }

    /// <summary>Puts a share of an opaque colour over another one, which may be transparent.</summary>
    private static uint Mix(uint below, uint above, uint share)
    {
        uint rest = (below >> 24) * (255 - share) / 255;
        uint alpha = share + rest;
        if (alpha == 0)
        {
            return below;
        }
        uint result = alpha << 24;
        for (int shift = 0; shift < 24; shift += 8)
        {
            result |= ((above >> shift & 255) * share + (below >> shift & 255) * rest) / alpha << shift;
        }
        return result;
    }
}
