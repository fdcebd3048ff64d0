namespace game;

/// <summary>The texts of the online screens.</summary>
public static class ZanvoText
{
    public static string LT(string text) => Language.TranslateText(text, true);

    public static string LT(string text, string arg) => StringUtil.Replace(LT(text), arg);

    public static string LT(string text, int arg) => LT(text, JString.ValueOf(arg));
}
