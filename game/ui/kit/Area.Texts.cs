namespace form;

/// <summary>Words and figures. All of them stand in the middle of their line.</summary>
public readonly partial struct Area
{
    private const int FIGURES_KEPT = 1024, LONG = 400;

    /// <summary>Written out once, since most figures stay for many frames.</summary>
    private static readonly RecentCache<long, string> figures_ = new(FIGURES_KEPT), plain_ = new(FIGURES_KEPT), sums_ = new(FIGURES_KEPT), counts_ = new(FIGURES_KEPT), gains_ = new(FIGURES_KEPT);

    /// <summary>A figure with commas.</summary>
    public static string Figure(long value) => figures_.TryGet(value, out var text) ? text : figures_.Add(value, MyFormBase.Comma(value));

    /// <summary>One without them, where several stand close together.</summary>
    public static string Plain(long value) => plain_.TryGet(value, out var text) ? text : plain_.Add(value, JString.ValueOf(value));

    /// <summary>An amount of money.</summary>
    public static string Sum(long money) => sums_.TryGet(money, out var text) ? text : sums_.Add(money, MyFormBase.Comma(money) + "G");

    /// <summary>What something has grown by.</summary>
    public static string Gain(long value) => gains_.TryGet(value, out var text) ? text : gains_.Add(value, "+" + MyFormBase.Comma(value));

    /// <summary>How many there are of something.</summary>
    public static string Count(long number) => counts_.TryGet(number, out var text) ? text : counts_.Add(number, $"×{number}");

    /// <summary>One line, at the left unless told otherwise.</summary>
    public Area Text(string text, int align = Graphics.ANCHOR_LEFT, int? color = null, Font? letters = null)
    {
        Write(text, align | Graphics.ANCHOR_MIDDLE, color, letters, 0);
        return this;
    }

    /// <summary>One line in the middle.</summary>
    public Area Centred(string text, int? color = null, Font? letters = null) => Text(text, Graphics.ANCHOR_CENTER, color, letters);

    /// <summary>A name that somebody has made up: a long one is written smaller, and ends with the last letter that fits.</summary>
    public Area Name(string name, bool isBold = true, int? color = null)
    {
        var letters = isBold ? Letters.Bold : Letters.Words;
        letters = letters.StringWidth(name) > width ? Letters.Small : letters;
        g.ClipRect(x, y, letters.StringWidth(name) > width ? letters.FittingWidth(name, width) : width, height, true);
        At(0, 0, LONG, height).Text(name, color: color, letters: letters);
        g.PopClip();
        return this;
    }

    /// <summary>Several lines, which break where they must, from the top on.</summary>
    public Area Lines(string text, int align = Graphics.ANCHOR_LEFT, int? color = null, Font? letters = null, int space = 4)
    {
        Write(text, align | Graphics.ANCHOR_TOP, color, letters, space);
        return this;
    }

    /// <summary>Several lines in the middle.</summary>
    public Area CentredLines(string text, int? color = null, Font? letters = null, int space = 4)
    {
        Write(text, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, color, letters, space);
        return this;
    }

    /// <summary>A figure at the right.</summary>
    public Area Number(long value, int? color = null) => Text(Figure(value), Graphics.ANCHOR_RIGHT, color ?? (value < 0 ? Palette.Shu[1] : null), Letters.Figures);

    /// <summary>A figure that changes in nearly every frame: its digits are written one by one, which takes no memory.</summary>
    public void Digits(int value, int align = Graphics.ANCHOR_RIGHT, int? color = null, Font? letters = null)
    {
        letters ??= Letters.Figures;
        int digits = Lib.GetNumWidth(value), size = letters.StringWidth("0"), signs = digits + (digits - 1) / 3;
        int left = align == Graphics.ANCHOR_RIGHT ? width - size * signs : 0;
        for (int sign = signs - 1; sign >= 0; sign--)
        {
            bool isComma = (signs - sign) % 4 == 0;
            At(left + size * sign, 0, size, height).Text(isComma ? "," : Figure(value % 10), color: color, letters: letters);
            value = isComma ? value : value / 10;
        }
    }

    /// <summary>What something costs, at the right; red if there isn't enough for it.</summary>
    public Area Price(long price, long purse = long.MaxValue) =>
        Text(Sum(price), Graphics.ANCHOR_RIGHT, price > purse ? Palette.Shu[1] : null, Letters.Figures);

    /// <summary>What is taken from the price each time, at the right.</summary>
    public Area Cost(long cost) => Text(Sum(-cost), Graphics.ANCHOR_RIGHT, Palette.Shu[1], Letters.Figures);

    private void Write(string text, int anchor, int? color, Font? letters, int space)
    {
        g.PushFont(letters ?? Letters.Words);
        TextLayout.Draw(g, text, x, y, width, height, color ?? Palette.Sumi[0], space, anchor, false);
        g.PopFont();
    }
}
