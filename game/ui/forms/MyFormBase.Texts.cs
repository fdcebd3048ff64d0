namespace form;

/// <summary>Texts as the screens need them: translated, filled, counted, fitted.</summary>
public partial class MyFormBase
{
    private static readonly string[] months_ = ["1月", "2月", "3月", "4月", "5月", "6月", "7月", "8月", "9月", "10月", "11月", "12月"];

    private const string CURRENCY = "Ｇ";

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
}
