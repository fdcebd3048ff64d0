namespace zanvo.vexa.util;

/// <summary>The tables that texts are translated by: the game's and the built-in ones.</summary>
public static partial class Language
{
    /// <summary>Sets the game's texts: rows of a Japanese text and its translation, as "text.txt" holds them.</summary>
    public static void SetTextTable(string[][] textTable) => throw null;

    /// <summary>Sets the game's captions of soft keys, as "softkey.txt" holds them.</summary>
    public static void SetSoftLabelTable(string[][] softlabelTable) => throw null;

    public static void ClearTextTable() => SetTextTable(null);

    public static void ClearSoftLabelTable() => SetSoftLabelTable(null);
}
