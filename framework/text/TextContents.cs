namespace zanvo.vexa.ui;

/// <summary>A line of text with its size, colours and style.</summary>
public struct TextContents
{
    private const int SHADOW_COLOR = 64 << 24, SIZE = 12, SIZE_MIN = 3;

    private int fontSize_ = SIZE, color_ = Graphics.BLACK;
    private Styles style_;

    /// <param name="color2">Of the outline or shadow; 0 is black, and a translucent one for shadows.</param>
    public TextContents(string text, int color = Graphics.BLACK, Styles style = Styles.Plain, int color2 = 0, int size = SIZE)
    {
        (Text, color_, fontSize_) = (text, color, size);
        Style = style;
        Color2 = color2 == 0 ? Color2 : color2;
    }

    /// <summary>In the colour and size that are current.</summary>
    public TextContents(Graphics g, string label, Styles style = Styles.Plain, int color2 = 0)
        : this(label, g.GetColor(), style, color2, g.CurrentFont.usedSize_)
    {
    }

    public enum Styles
    {
        Plain,
        Bold,
        Shadow,
    }

    /// <summary>Nothing is drawn when it is null.</summary>
    public string Text { get; set; }

    public int FontSize
    {
        readonly get => fontSize_;
        set => fontSize_ = value;
    }

    public int Color
    {
        readonly get => color_;
        set => color_ = value;
    }

    /// <summary>Of the outline or shadow.</summary>
    public int Color2 { get; set; }

    /// <summary>The text shrinks to this width; 0 is without limit.</summary>
    public int WidthMax { get; set; }

    /// <summary>Setting it chooses the usual second colour.</summary>
    public Styles Style
    {
        readonly get => style_;
        set => (style_, Color2) = (value, value == Styles.Shadow ? SHADOW_COLOR : Graphics.BLACK);
    }

    public readonly void Draw(Graphics g, float x, float y, int anchor)
    {
        if (Text == null)
        {
            return;
        }
        g.PushFont(fontSize_);
        int size = g.CurrentFont.usedSize_, fitting = g.FittingSize(null, Text, WidthMax > 0 ? WidthMax : int.MaxValue, SIZE_MIN);
        g.PushHeight(fitting);
        y += (anchor & (Graphics.ANCHOR_MIDDLE | Graphics.ANCHOR_BOTTOM)) == 0 ? (size - fitting) / 2f : 0;
        int color = g.GetColor();
        g.SetColor(color_);
        switch (style_)
        {
            case Styles.Bold:
                g.DrawStringBold(Text, x, y, Color2, anchor);
                break;
            case Styles.Shadow:
                g.DrawStringShadow(Text, x, y, Color2, anchor);
                break;
            default:
                g.DrawString(Text, x, y, anchor);
                break;
        }
        g.SetColor(color);
        g.PopFont();
        g.PopFont();
    }

    public static implicit operator TextContents(string text) => new(text);

    public override readonly string ToString() => Text ?? "";
}
