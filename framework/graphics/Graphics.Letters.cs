using System.Numerics;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>The letters of a line, always in the window's own pixels.</summary>
public partial class Graphics
{
    /// <summary>Draws a line as it stands, with its upper left corner at the point. A target only notes it down: it is drawn over its picture.</summary>
    internal void DrawLine(ReadOnlyMemory<char> text, float x, float y)
    {
        y += font_.GetOffset();
        // Tints are for pictures.
        var (mode, tint) = (blendMode_, blendColor_);
        if (mode != BLEND_NONE)
        {
            SetBlendMode(BLEND_NONE, 0);
        }
        if (isGUI_)
        {
            DrawLetters(text.Span, font_.usedSize_, font_.GlyphStyle, swell_, Place(x, y));
        }
        else
        {
            KeepText(text, x, y);
        }
        if (mode != BLEND_NONE)
        {
            SetBlendMode(mode, tint);
        }
    }

    /// <summary>Letters have a whole number of pixels; a text that stands upright stays on whole ones. The pen moves by the exact width.</summary>
    private void DrawLetters(ReadOnlySpan<char> text, float height, GlyphStyle style, float swell, in Matrix3x2 place)
    {
        Vector2 along = new(place.M11, place.M12), down = new(place.M21, place.M22);
        float wide = along.Length(), high = down.Length(), scale = Math.Min(wide, high);
        int size = (int)(height * scale + 0.01f);
        if (size < 1)
        {
            return;
        }
        (along, down) = (along / wide, down / high);
        bool upright = along == Vector2.UnitX && down == Vector2.UnitY;
        var alphabet = GlyphAtlas.Find(size, style, swell > 0 ? Math.Max(1, (int)MathF.Round(swell * scale)) : 0);
        float baseLine = (height * high - size) / 2 + alphabet.BaseLine, pen = 0;
        uint paint = ShapePaint();
        foreach (var rune in text.EnumerateRunes())
        {
            ref readonly var letter = ref alphabet.Find(rune);
            if (letter.Page != null)
            {
                var corner = place.Translation + along * (pen + letter.Left) + down * (baseLine + letter.Top);
                DrawLetter(letter, upright ? new Vector2(MathF.Round(corner.X), MathF.Round(corner.Y)) : corner, along, down, paint);
            }
            pen += letter.Advance * height * scale;
        }
    }

    private void DrawLetter(in GlyphAtlas.Letter letter, Vector2 corner, Vector2 along, Vector2 down, uint paint)
    {
        (along, down) = (along * letter.Width, down * letter.Height);
        float left = letter.U, right = left + letter.UWidth, top = letter.V, bottom = top + letter.VHeight;
        var corners = Quad(letter.Page);
        corners[0] = new Vertex { X = corner.X, Y = corner.Y, U = left, V = top, Rgba = paint };
        corners[1] = new Vertex { X = corner.X + along.X, Y = corner.Y + along.Y, U = right, V = top, Rgba = paint };
        corner += down;
        corners[2] = new Vertex { X = corner.X + along.X, Y = corner.Y + along.Y, U = right, V = bottom, Rgba = paint };
        corners[3] = new Vertex { X = corner.X, Y = corner.Y, U = left, V = bottom, Rgba = paint };
        Drawn();
    }
}
