namespace zanvo.vexa.ui;

/// <summary>A line of text with its size, colours and style.</summary>
public struct TextContents
{
    private const int SHADOW_COLOR = 64 << 24, SIZE = 12, SIZE_MIN = 3;

    private int fontSize_, color_;

    /// <summary>What isn't given is chosen here, and known as a default until it is set.</summary>
    /// <param name="color2">Of the outline or shadow; 0 is the usual one.</param>
    public TextContents(string text, int? color = null, Styles? style = null, int color2 = 0, int? size = null)
    {
        (Text, color_, fontSize_, Style) = (text, color ?? Graphics.BLACK, size ?? SIZE, style ?? Styles.Plain);
        (IsColorDefault, IsStyleDefault, IsSizeDefault) = (color == null, style == null, size == null);
        Color2 = color2 == 0 ? Color2 : color2;
    }

    public TextContents(string text, int color, int size) : this(text, color, null, 0, size)
    {
    }

    /// <summary>In the colour and size that are current.</summary>
    public TextContents(Graphics g, string label, Styles? style = null, int color2 = 0)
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
        set => (fontSize_, IsSizeDefault) = (value, false);
    }

    public int Color
    {
        readonly get => color_;
        set => (color_, IsColorDefault) = (value, false);
    }

    /// <summary>Of the outline or shadow.</summary>
    public int Color2 { get; set; }

    /// <summary>The text shrinks to this width; 0 is without limit.</summary>
    public int WidthMax { get; set; }

    public bool IsBold { get; set; }

    public bool IsShadow { get; set; }

    /// <summary>Nobody has asked for this size; a list may choose its own.</summary>
    public bool IsSizeDefault { get; set; }

    public bool IsColorDefault { get; set; }

    public bool IsStyleDefault { get; set; }

    /// <summary>Setting it chooses the usual second colour.</summary>
    public Styles Style
    {
        readonly get => IsBold ? Styles.Bold : IsShadow ? Styles.Shadow : Styles.Plain;
        set
        {
            (IsBold, IsShadow, IsStyleDefault) = (value == Styles.Bold, value == Styles.Shadow, false);
            Color2 = value == Styles.Shadow ? SHADOW_COLOR : Graphics.BLACK;
        }
    }

    public static implicit operator TextContents(string text) => new(text);

    public static bool operator ==(TextContents contents, string text) => contents.Text == text;

    public static bool operator !=(TextContents contents, string text) => contents.Text != text;

    public override readonly bool Equals(object other) => Text == (other is TextContents contents ? contents.Text : other as string);

    public override readonly int GetHashCode() => Text?.GetHashCode() ?? 0;

    public override readonly string ToString() => Text ?? "";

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
        switch (Style)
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
}
