namespace form;

/// <summary>Texts as the screens need them: translated, filled, counted, fitted.</summary>
public partial class MyFormBase
{
    private const string CURRENCY = "Ｇ";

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

    /// <summary>Draws a text in a strip; if it doesn't fit, it runs through it while it has the focus.</summary>
    public void DrawScrollString(Graphics g, string text, int x, int y, int w, bool focus)
    {
        int width = g.StringWidth(text), left = 0;
        if (width > w && focus)
        {
            scrollStrCount_ = (text == scrollStrText_ ? scrollStrCount_ : w) - 2;
            scrollStrCount_ = scrollStrCount_ < -width ? w : scrollStrCount_;
            (scrollStrText_, left) = (text, scrollStrCount_);
        }
        g.PushClip();
        g.ClipRect(x, y - 2, w, 16, false);
        g.DrawString(text, x + left, y);
        g.PopClip();
    }
}
