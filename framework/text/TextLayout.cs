namespace zanvo.vexa.ui;

/// <summary>
/// A text with tags, laid out in a box, which may write itself letter by letter.
/// <code>
/// var text = new TextLayout();
/// text.SetSize(160, 60);
/// text.SetText("いらっしゃい！&lt;br&gt;&lt;co=c23a2e&gt;味噌&lt;/co&gt;ラーメンはいかが？");
/// text.Frame();       // each frame
/// text.Draw(g, 8, 8);
/// </code>
/// </summary>
public partial class TextLayout
{
    /// <summary>0xAARRGGBB.</summary>
    public int color_ = Graphics.BLACK;

    /// <summary>Units between the lines.</summary>
    public int lineSpace_ = Graphics.lineSpacing_;

    /// <summary>Where the text stands in its box.</summary>
    public int anchor_ = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP;

    /// <summary>The box; -1 is without limit.</summary>
    public float width_ = -1, height_ = -1;

    /// <summary>Breaks lines that are too long.</summary>
    public bool multiLine_ = true;

    public string text_ = "";

    /// <summary>Shrinks what doesn't fit, unless the language is Japanese.</summary>
    public TextLayout() : this(!Language.Japanese(), true)
    {
    }

    /// <param name="autoScale">Shrinks what doesn't fit.</param>
    /// <param name="localizeFontEnable">The font may be smaller in some languages.</param>
    public TextLayout(bool autoScale, bool localizeFontEnable)
    {
    }

    public void SetSize(float w, float h) => (width_, height_) = (w, h);

    public void SetLineSpace(int space) => lineSpace_ = space;

    public int GetLineSpace() => lineSpace_;

    public void SetColor(int color) => color_ = color;

    public int GetColor() => color_;

    public void SetAnchor(int anchor) => anchor_ = anchor;

    public int GetAnchor() => anchor_;

    public void SetFont(Font font) => throw null;

    public void SetFontSize(int size) => throw null;

    public Font GetFont() => throw null;

    public string GetText() => text_;

    /// <summary>Lays a text out in the box, to be written from its start.</summary>
    public void SetText(string text) => throw null;

    /// <summary>The lower end of the last line.</summary>
    public int GetHeight() => throw null;

    /// <summary>The width of the longest line.</summary>
    public int GetTextWidth() => throw null;

    /// <summary>Writes on; once a frame.</summary>
    public void Frame() => throw null;

    /// <summary>Starts writing anew.</summary>
    public void Reset() => throw null;

    /// <summary>Shows the whole text at once.</summary>
    public void Flush() => throw null;

    /// <summary>Whether the whole text is shown.</summary>
    public bool IsEnd() => throw null;

    /// <summary>1000 writes 20 letters a second.</summary>
    public void SetSpeed(int speed) => throw null;

    public int GetSpeed() => throw null;

    /// <param name="scrollV">Units by which the text is scrolled up in its box.</param>
    public void Draw(Graphics g, float dx, float dy, int scrollV = 0) => throw null;

    /// <summary>Lays a text out in a box and draws it; answers the place it takes. The same text is laid out once.</summary>
    /// <param name="lineSpace">0 keeps it on one line.</param>
    /// <param name="ruby">Adds readings to words of the dictionary.</param>
    public static RectF Draw(
        TextFormat lf, Graphics g, string text, float x, float y, float w, float h, int color, int lineSpace, int anchor, bool ruby) =>
        throw null;

    public static RectF Draw(
        Graphics g, string text, float x, float y, float w, float h, int color, int lineSpace, int anchor, bool ruby) =>
        Draw(null, g, text, x, y, w, h, color, lineSpace, anchor, ruby);

    public static RectF Draw(TextFormat lf, Graphics g, string text, float x, float y, int color, int anchor, bool ruby) =>
        Draw(lf, g, text, x, y, -1, -1, color, Graphics.lineSpacing_, anchor, ruby);

    public static RectF Draw(Graphics g, string text, float x, float y, int color, int anchor, bool ruby) =>
        Draw(null, g, text, x, y, color, anchor, ruby);

    /// <summary>The width of a text with tags.</summary>
    public static float StringWidthF(TextFormat lf, Font font, string text) => throw null;

    public static string RemoveTag(string text) => throw null;

    public static string RemoveColorTag(string text) => throw null;
}
