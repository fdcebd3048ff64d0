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
/// <para>
/// The tags: &lt;br&gt; breaks the line, &lt;ff&gt; the page. &lt;co=c23a2e&gt; or &lt;co=194,58,46&gt; sets the colour, &lt;si=24&gt; the size,
/// &lt;st=1&gt; bold, &lt;st=2&gt; italic, &lt;bo=ffffff&gt; an outline, &lt;bl=10&gt; blinking, &lt;em&gt; dots over Japanese letters and
/// &lt;ruby=らーめん&gt; a reading, each up to its closing tag. &lt;po=cm&gt; places by the letters l, c, r across and t, m, b down.
/// &lt;pic=key&gt; shows a pictograph, &lt;btn=0&gt; a controller's button, and &lt;kr=0&gt; adds the Korean particle that fits.
/// </para>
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

    /// <summary>"、" and "。" stay on their line, even beyond the box.</summary>
    internal bool hangsPunctuation_ = true;

    /// <summary>As it was set, before its translation.</summary>
    public string text_ = "";

    private readonly Font font_ = new();
    private readonly bool autoScale_;
    private TextComposer composed_ = TextComposer.Empty;

    /// <summary>Letters and pictures that the typewriter writes, and how many it has written.</summary>
    private int length_, shown_;

    /// <summary>Shrinks what doesn't fit, unless the language is Japanese.</summary>
    public TextLayout() : this(!Language.Japanese())
    {
    }

    /// <param name="autoScale">Shrinks what doesn't fit.</param>
    public TextLayout(bool autoScale) => autoScale_ = autoScale;

    /// <summary>The pieces in the order of reading.</summary>
    internal IReadOnlyList<TextBlock> Blocks => composed_.Blocks;

    public void SetSize(float w, float h) => (width_, height_) = (w, h);

    public void SetLineSpace(int space) => lineSpace_ = space;

    public int GetLineSpace() => lineSpace_;

    public void SetColor(int color) => color_ = color;

    public int GetColor() => color_;

    public void SetAnchor(int anchor) => anchor_ = anchor;

    public int GetAnchor() => anchor_;

    /// <summary>Whether "、" and "。" stay on their line, even beyond the box.</summary>
    public void SetTextFormat(bool format) => hangsPunctuation_ = format;

    public void SetFont(Font font) => font_.Copy(font);

    public void SetFontSize(int size) => font_.SetSize(size, true);

    public Font GetFont() => font_;

    public string GetText() => text_;

    /// <summary>Lays a text out in the box, to be written from its start. What is set afterwards counts for the next text.</summary>
    public void SetText(string text)
    {
        text_ = text ?? "";
        Compose();
        length_ = composed_.Blocks.Sum(block => block.Length);
        PlaceRubies();
        Reset();
    }

    /// <summary>The lower end of the last line.</summary>
    public int GetHeight() => (int)(Bottom() + 0.9f);

    /// <summary>The width of the longest line.</summary>
    public int GetTextWidth() => (int)(composed_.Width + 0.9f);

    public float GetTextWidthF() => composed_.Width;

    /// <summary>The size that the text has shrunk to, or -1 if there is none.</summary>
    public int GetRenderingFontSize() => composed_.Blocks.Count == 0 ? -1 : composed_.Blocks[0].Font.usedSize_;

    /// <summary>Composes the text, smaller and smaller until it fits.</summary>
    private void Compose()
    {
        string text = Language.TranslateText(text_, true);
        var font = new Font(font_);
        composed_ = new TextComposer(this, font, text);
        while (autoScale_ && font.usedSize_ > 1 && SizeThatFits(font.usedSize_) is var size && size < font.usedSize_)
        {
            font.SetSize(size, false);
            composed_ = new TextComposer(this, font, text);
        }
    }

    /// <summary>A guess at the size to try next: lines become shorter with their letters, while paragraphs are broken anew.</summary>
    private int SizeThatFits(int size)
    {
        if (multiLine_)
        {
            return height_ <= 0 || Bottom() <= height_ + 1 ? size : size - 1;
        }
        return width_ <= 0 || composed_.Width <= width_ ? size : Math.Clamp((int)(size * width_ / composed_.Width), 1, size - 1);
    }

    private float Bottom()
    {
        float bottom = 0;
        foreach (var block in composed_.Blocks)
        {
            bottom = block.Kind == TextBlock.ItemKind.Text ? Math.Max(bottom, block.Bottom) : bottom;
        }
        return bottom;
    }
}
