using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>A font size and style, and how wide text is in it.</summary>
public partial class Font
{
    public const int SIZE_SMALL = 0, SIZE_MEDIUM = 1, SIZE_LARGE = 2;

    public const int STYLE_PLAIN = 0, STYLE_BOLD = 1, STYLE_ITALIC = 2;

    /// <summary>Faces are remembered and compared; there is one kind of letters.</summary>
    public const int FACE_SYSTEM = 0, FACE_MONOSPACE = 1, FACE_PROPORTIONAL = 2;

    /// <summary>Heights of the three preset sizes.</summary>
    public static readonly int[] HEIGHT = [12, 24, 30];

    /// <summary>The widths of texts at size 1.</summary>
    private static readonly RecentCache<(string Text, int Style), float> widths_ = new(4096);

    private static IGlyphs glyphs_;

    /// <summary>As set: a preset, or the height.</summary>
    public int size_;

    public int style_;

    /// <summary>The height in units.</summary>
    public int usedSize_;

    private int face_ = FACE_PROPORTIONAL;
    private bool usePreset_;

    public Font() => Init();

    public Font(Font font) => Copy(font);

    /// <summary>Small and plain.</summary>
    public void Init()
    {
        SetSize(SIZE_SMALL, true);
        SetStyle(STYLE_PLAIN);
    }

    /// <summary>Takes on size and style of another font.</summary>
    public void Copy(Font font) =>
        (size_, style_, face_, usedSize_, usePreset_, fontScale_) =
            (font.size_, font.style_, font.face_, font.usedSize_, font.usePreset_, font.fontScale_);

    /// <param name="usePreset">Sizes 0 to 2 are presets, not heights.</param>
    public void SetSize(int size, bool usePreset)
    {
        (size_, usePreset_, fontScale_) = (size, usePreset, requestFontScale_);
        usedSize_ = UsedSize(size, usePreset);
    }

    public void SetStyle(int style) => style_ = style;

    public void SetFace(int face) => face_ = face;

    public int GetFace() => face_;

    public int GetSize() => size_;

    public int GetStyle() => style_;

    public int GetHeight() => usedSize_;

    /// <summary>The width of a half-width character.</summary>
    public float GetWidth() => usedSize_ * 0.5f;

    /// <summary>Whether face, size and style are the same.</summary>
    public bool Equals(Font font) => (face_, size_, style_) == (font?.face_, font?.size_, font?.style_);

    public override bool Equals(object other) => Equals(other as Font);

    public override int GetHashCode() => HashCode.Combine(face_, size_, style_);

    /// <summary>Draws a text in this font, whatever the current one.</summary>
    public void Draw(Graphics g, string text, float x, float y)
    {
        g.PushFont(this);
        g.DrawString(text, x, y);
        g.PopFont();
    }

    /// <summary>The width of a text as it is drawn: translated, and without its tags unless these are switched off.</summary>
    public int StringWidth(string text) => StringWidth(null, text);

    public int StringWidth(TextFormat lf, string text) => (int)(StringWidthF(lf, text) + 0.01f);

    public float StringWidthF(string text) => StringWidthF(null, text);

    public float StringWidthF(TextFormat lf, string text)
    {
        text = Language.TranslateText(text, true);
        return string.IsNullOrEmpty(text) ? 0
            : Graphics.IsLaidOut(text) ? TextLayout.StringWidthF(lf, this, text)
            : MeasureLine(text) * DrawnSize(lf);
    }

    /// <summary>The width of as many letters from the start of a line as fit into some room.</summary>
    public int FittingWidth(string text, int room)
    {
        float width = 0, size = DrawnSize(null);
        foreach (var letter in Language.TranslateText(text, true).EnumerateRunes())
        {
            float next = width + Machine.Glyphs.Advance(letter.Value, 1, GlyphStyle) * size;
            if (next > room)
            {
                break;
            }
            width = next;
        }
        return (int)MathF.Ceiling(width);
    }

    /// <summary>The width of a text with tags.</summary>
    public int StringWidth2(string text) => StringWidth2(null, text);

    public int StringWidth2(TextFormat lf, string text) => (int)(StringWidthF2(lf, text) + 0.01f);

    public float StringWidthF2(TextFormat lf, string text) => text == null ? 0 : TextLayout.StringWidthF(lf, this, text);

    internal GlyphStyle GlyphStyle => (GlyphStyle)style_;

    /// <summary>The height that a text has in this font, or by its own format, which counts outside Japanese.</summary>
    internal int SizeFor(TextFormat lf) =>
        lf == null || lf.GetFont() == -1 || Language.Japanese() ? usedSize_ : UsedSize(lf.GetFont(), true);

    /// <summary>Sets the height that letters are to have in the end, as measured before.</summary>
    internal void SetHeight(int height) => (size_, usePreset_, usedSize_, fontScale_) = (height, false, height, requestFontScale_);

    /// <summary>The width of a line at size 1, as it stands.</summary>
    internal float MeasureLine(string text)
    {
        if (glyphs_ != Machine.Glyphs)
        {
            glyphs_ = Machine.Glyphs;
            widths_.Clear();
        }
        return widths_.TryGet((text, style_), out float width) ? width : widths_.Add((text, style_), Measure(text));
    }

    /// <summary>The same for a part of a line, which isn't remembered.</summary>
    internal float Measure(ReadOnlySpan<char> text)
    {
        float width = 0;
        foreach (var letter in text.EnumerateRunes())
        {
            width += Machine.Glyphs.Advance(letter.Value, 1, GlyphStyle);
        }
        return width;
    }

    /// <summary>The height that a size stands for.</summary>
    internal static int UsedSize(int size, bool usePreset) =>
        (usePreset && (uint)size < HEIGHT.Length ? HEIGHT[size] : size) * requestFontScale_ / 100;
}
