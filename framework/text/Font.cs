using System.Text;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>A font size and style, and what text measures in it.</summary>
public class Font
{
    public const int SIZE_SMALL = 0, SIZE_MEDIUM = 1, SIZE_LARGE = 2;

    public const int STYLE_PLAIN = 0, STYLE_BOLD = 1, STYLE_ITALIC = 2;

    public const int FACE_SYSTEM = 0, FACE_MONOSPACE = 1, FACE_PROPORTIONAL = 2;

    /// <summary>Pixels of the three preset sizes.</summary>
    public static readonly int[] HEIGHT = [12, 24, 30];

    private static int requestFontScale_ = 100;

    /// <summary>As set: a preset or pixels.</summary>
    public int size_;

    public int style_;

    /// <summary>In pixels, with the requested scale applied.</summary>
    public int usedSize_;

    private bool usePreset_;
    private int fontScale_ = requestFontScale_;

    public Font() => Init();

    public Font(Font font) => Set(font);

    /// <summary>Small and plain.</summary>
    public void Init()
    {
        SetSize(SIZE_SMALL, true);
        SetStyle(STYLE_PLAIN);
    }

    /// <summary>Takes on size and style of another font.</summary>
    public void Set(Font font)
    {
        SetSize(font.size_, font.usePreset_);
        SetStyle(font.style_);
    }

    /// <summary>Becomes the same as another font in everything.</summary>
    public void Copy(Font font) =>
        (size_, style_, usedSize_, usePreset_, fontScale_) = (font.size_, font.style_, font.usedSize_, font.usePreset_, font.fontScale_);

    /// <param name="usePreset">Sizes 0 to 2 are presets, not pixels.</param>
    public void SetSize(int size, bool usePreset)
    {
        (size_, usePreset_) = (size, usePreset);
        usedSize_ = (usePreset && size < HEIGHT.Length ? HEIGHT[size] : size) * fontScale_ / 100;
    }

    public void SetStyle(int style) => style_ = style;

    public int GetSize() => size_;

    public int GetStyle() => style_;

    public int GetHeight() => usedSize_;

    /// <summary>The width of a half-width character.</summary>
    public float GetWidth() => usedSize_ * 0.5f;

    public int StringWidth(string text) => StringWidth(null, text);

    public int StringWidth(TextFormat lf, string text) => (int)(StringWidthF(lf, text) + 0.01f);

    public float StringWidthF(string text) => StringWidthF(null, text);

    public float StringWidthF(TextFormat lf, string text)
    {
        float width = 0;
        if (text != null)
        {
            foreach (var letter in text.EnumerateRunes())
            {
                width += Machine.Glyphs.Advance(letter.Value, usedSize_, GlyphStyle);
            }
        }
        return width;
    }

    /// <summary>The same for text with tags.</summary>
    public int StringWidth2(string text) => StringWidth2(null, text);

    public int StringWidth2(TextFormat lf, string text) => (int)(StringWidthF2(lf, text) + 0.01f);

    public float StringWidthF2(TextFormat lf, string text) => StringWidthF(lf, text);

    /// <summary>Picks up a changed requested scale.</summary>
    public void AdjustFontSize(float scaleRatio)
    {
        if (fontScale_ != requestFontScale_)
        {
            fontScale_ = requestFontScale_;
            SetSize(size_, true);
        }
    }

    /// <summary>Whether text has to be smaller because of the language.</summary>
    public bool IsNeedLocalizeScale() => throw null;

    public int GetLocalizeScale() => throw null;

    public static void LockLocalizeSetting() => throw null;

    public static void UnlockLocalizeSetting() => throw null;

    /// <param name="scale">Whether text may be made smaller because of the language.</param>
    public static void PushLocalizeSetting(bool scale) => throw null;

    public static void PopLocalizeSetting() => throw null;

    public static void ClearLocalizeSettings() => throw null;

    /// <summary>The requested scale of all fonts in percent.</summary>
    public static void SetScale(int scale) => requestFontScale_ = scale;

    internal GlyphStyle GlyphStyle => (GlyphStyle)style_;
}
