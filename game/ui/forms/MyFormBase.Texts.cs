#nullable disable
namespace form;

/// <summary>Texts as the screens need them: translated, filled, counted, fitted.</summary>
public partial class MyFormBase
{
    private static readonly string[] months_ = ["1月", "2月", "3月", "4月", "5月", "6月", "7月", "8月", "9月", "10月", "11月", "12月"];

    private const string CURRENCY = "Ｇ";

    /// <summary>Texts of this size fill their line.</summary>
    private const int FULL_SIZE = 13;

    /// <summary>Repaints that a running text rests at its ends.</summary>
    private const int SCROLL_REST = 25, SMALL_FONT = 10, SMALLEST_FONT = 9;

    /// <summary>The text that runs, and how far it has come.</summary>
    private string scrollStrText_;
    private int scrollStrCount_;

    public static bool Jp() => Language.Japanese();

    public static bool En() => Language.English();

    /// <summary>Translates a text.</summary>
    public static string LT(string text) => Language.TranslateText(text, true);

    /// <summary>Translates a text and fills its places with the TAB-separated arguments.</summary>
    public static string LT(string text, string arg) => Language.LT(text, arg);

    public static string LT(string text, long arg) => Language.LT(text, arg);

    /// <summary>Fills the places of a text.</summary>
    public static string Replace(string text, string arg) => StringUtil.Replace(text, arg);

    public static string Replace(string text, string oldStr, string newStr) => text.Replace(oldStr, newStr);

    /// <summary>Fills up from the left to a length in bytes.</summary>
    public static string Format(string str, int len, char padding = ' ') => StringUtil.FormatString(str, len, padding);

    public static string Format(long v, int len, char padding = ' ') => StringUtil.FormatString(v, len, padding);

    /// <summary>The name of a month, from 1 on; a damaged save may name others.</summary>
    public static string MonthName(int month) => LT(months_[Math.Clamp(month, 1, months_.Length) - 1]);

    public static string Comma(long value) => AppData.CommaSeparate(value);

    /// <param name="cs">With a comma before every three digits.</param>
    public static string Unit(long value, bool cs) => cs ? Comma(value) : JString.ValueOf(value);

    /// <summary>An amount of money.</summary>
    public static string YEN(long value, bool comma = true) => UNI(LT(CURRENCY), value, comma);

    /// <param name="text">The currency. A backslash, which shows as a sign for yen, stands in front.</param>
    public static string YEN(string text, long value, bool comma = true) => text == "\\" ? text + Unit(value, comma) : UNI(text, value, comma);

    public static string YEN(long value, string text, bool comma = true) => YEN(text, value, comma);

    /// <summary>A number with its unit.</summary>
    public static string UNI(string text, long value, bool comma = true) => Unit(value, comma) + text;

    public static TextFormat LF(string format) => TextFormat.Create(format);

    /// <summary>Makes a translation smaller until it fits, and moves it down to the middle of its line. Null in Japanese, which fits.</summary>
    /// <param name="format">Is taken if it is enough; may be null.</param>
    public static TextFormat LF(string format, Graphics g, string text, int width)
    {
        if (Jp())
        {
            return null;
        }
        var font = g.GetFont();
        int size = font.usedSize_;
        string across = "";
        if (format != null)
        {
            var given = LF(format);
            if (font.StringWidth(given, text) <= width)
            {
                return given;
            }
            (size, across) = (given.GetFont() == -1 ? size : given.GetFont() - 1, format.Split(',').ElementAtOrDefault(1));
        }
        var smaller = size < 2 ? null : Sized(size);
        while (size > 2 && font.StringWidth(smaller, text) > width)
        {
            smaller = Sized(--size);
        }
        return smaller;

        TextFormat Sized(int size) => LF($"{size},{across},+{Math.Max((FULL_SIZE - size) / 2, 0)}");
    }

    /// <summary>Draws a text in the current colour over its black shadow.</summary>
    public static void DrawStringShadow(Graphics g, string str, int x, int y, int anchor = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP)
    {
        int color = g.GetColor();
        g.DrawString2(str, x + 1, y + 1, anchor, Graphics.BLACK);
        g.DrawString2(str, x, y, anchor, color);
        g.SetColor(color);
    }

    /// <summary>
    /// Draws a text in a strip, smaller if it must. If it doesn't fit even so, it runs to its end and back to its beginning while it has the
    /// focus, and rests there.
    /// </summary>
    public void DrawScrollString(Graphics g, string text, int x, int y, int w, bool focus)
    {
        g.PushFont();
        for (int size = SMALL_FONT; size >= SMALLEST_FONT && g.StringWidth(text) > w; size--)
        {
            Lib.SetFontSize(g, size);
            y++;
        }
        int hidden = g.StringWidth(text) - w, left = 0;
        if (hidden > 0 && focus)
        {
            scrollStrCount_ = text == scrollStrText_ && scrollStrCount_ < hidden + SCROLL_REST ? scrollStrCount_ + 1 : -SCROLL_REST;
            (scrollStrText_, left) = (text, Math.Clamp(scrollStrCount_, 0, hidden));
        }
        g.ClipRect(x, y - 2, w, 16, true);
        g.DrawString(text, x - left, y);
        g.PopClip();
        g.PopFont();
    }
}
