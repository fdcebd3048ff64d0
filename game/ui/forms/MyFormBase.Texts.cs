namespace form;

/// <summary>Texts as the screens need them: translated, filled, counted, fitted.</summary>
public partial class MyFormBase
{
    private const string CURRENCY = "Ｇ";

    /// <summary>Repaints that a running text rests at its ends.</summary>
    private const int SCROLL_REST = 25;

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

    public static string Comma(long value) => AppData.CommaSeparate(value);

    /// <summary>An amount of money.</summary>
    public static string YEN(long value, bool comma = true) => (comma ? Comma(value) : JString.ValueOf(value)) + CURRENCY;

    public static TextFormat LF(string format) => TextFormat.Create(format);

    /// <summary>Draws a text in a strip. If it doesn't fit, it runs to its end and back to its beginning while it has the focus, and rests there.</summary>
    public void DrawScrollString(Graphics g, string text, int x, int y, int w, bool focus)
    {
        int hidden = g.StringWidth(text) - w, left = 0;
        if (hidden > 0 && focus)
        {
            scrollStrCount_ = text == scrollStrText_ && scrollStrCount_ < hidden + SCROLL_REST ? scrollStrCount_ + 1 : -SCROLL_REST;
            (scrollStrText_, left) = (text, Math.Clamp(scrollStrCount_, 0, hidden));
        }
        g.ClipRect(x, y - 2, w, 16, true);
        g.DrawString(text, x - left, y);
        g.PopClip();
    }
}
