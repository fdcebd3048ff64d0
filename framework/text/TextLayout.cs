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

    /// <summary>As few letters are no line of their own.</summary>
    private const int LEAST_LETTERS = 4;

    private readonly Font font_ = new();
    private readonly bool autoScale_;
    private bool localizeFontEnable_;
    private TextComposer composed_ = TextComposer.Empty;

    /// <summary>Letters and pictures that the typewriter writes, and how many it has written.</summary>
    private int length_, shown_;

    /// <summary>Shrinks what doesn't fit, unless the language is Japanese.</summary>
    public TextLayout() : this(!Language.Japanese())
    {
    }

    /// <param name="autoScale">Shrinks what doesn't fit.</param>
    /// <param name="localizeFontEnable">Writes smaller in languages that ask for it.</param>
    public TextLayout(bool autoScale, bool localizeFontEnable = true) => (autoScale_, localizeFontEnable_) = (autoScale, localizeFontEnable);

    /// <summary>What doesn't fit is made smaller until it does.</summary>
    internal bool Shrinks => autoScale_;

    /// <summary>Sets everything back, for a text of another kind.</summary>
    public void Init()
    {
        font_.Init();
        (color_, lineSpace_, anchor_) = (Graphics.BLACK, Graphics.lineSpacing_, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP);
        (width_, height_, multiLine_, speed_) = (-1, -1, true, SPEED);
        SetText("");
    }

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

    public void SetLocalizeFontEnable(bool enable) => localizeFontEnable_ = enable;

    public void SetFont(Font font) => font_.Copy(font);

    public void SetFontSize(int size) => font_.SetSize(size, true);

    public Font GetFont() => font_;

    public string GetText() => text_;

    /// <summary>Lays a text out in the box, to be written from its start. What is set afterwards counts for the next text.</summary>
    public void SetText(string text)
    {
        text_ = Replace(text ?? "", null);
        Compose();
        length_ = composed_.Blocks.Sum(block => block.Length);
        PlaceRubies();
        Reset();
    }

    /// <summary>Composes the text, smaller and smaller until it fits.</summary>
    private void Compose()
    {
        string text = Language.TranslateText(text_, true);
        var font = PlainFont();
        requestFontSize_ = font.usedSize_;
        composed_ = Compose(font, text);
        while (autoScale_ && font.usedSize_ > 1 && SizeThatFits(font.usedSize_) is var size && size < font.usedSize_)
        {
            font.SetHeight(size);
            composed_ = Compose(font, text);
        }
    }

    /// <summary>Phrases stay whole unless that takes a further line for which the box has no room, or which would be hardly begun.</summary>
    private TextComposer Compose(Font font, string text)
    {
        var best = new TextComposer(this, font, text);
        if (best.WantsLine && (best.Lines + 1) * (font.usedSize_ + lineSpace_) - lineSpace_ <= height_
            && new TextComposer(this, font, text, spareLines: 1) is var longer && longer.Blocks[^1].Length > LEAST_LETTERS)
        {
            return longer;
        }
        return best.HasShortLine && new TextComposer(this, font, text, false) is var full && full.Lines < best.Lines ? full : best;
    }

    /// <summary>What letters without tags look like before they shrink.</summary>
    private Font PlainFont()
    {
        var font = new Font(font_);
        font.UpdateFontScale();
        if (localizeFontEnable_ && font.IsNeedLocalizeScale())
        {
            font.SetHeight(font.GetLocalizeScale());
        }
        return font;
    }

    /// <summary>A guess at the size to try next: lines become shorter with their letters, while paragraphs are broken anew.</summary>
    private int SizeThatFits(int size)
    {
        if (multiLine_)
        {
            return height_ <= 0 || Bottom() <= height_ + 1 ? size : size - 1;
        }
        // Whoever makes a place as wide as its text has measured that in whole units.
        return width_ <= 0 || composed_.Width < width_ + 1 ? size : Math.Clamp((int)(size * width_ / composed_.Width), 1, size - 1);
    }
}
