namespace main;

/// <summary>The colours that texts and rows have on every screen.</summary>
public partial class AppData
{
    /// <summary>The row or command that is chosen.</summary>
    public static readonly int COLOR_COMMAND_BG = Palette.Amber[4], COLOR_COMMAND_TEXT = Palette.Sumi[0], COLOR_COMMAND_BOLD = Palette.Amber[1];

    public static readonly int COLOR_SELECT_BG = COLOR_COMMAND_BG, COLOR_SELECT_TEXT = COLOR_COMMAND_TEXT;

    /// <summary>Text on paper; grey is what can't be chosen, and stays grey.</summary>
    public static readonly int COLOR_FONT_BLACK = Palette.Sumi[0], COLOR_FONT_GRAY = Palette.Stone[1], COLOR_FONT_BLUE = Palette.Indigo[2],
        COLOR_FONT_RED = Palette.Shu[1], COLOR_FONT_BROWN = Palette.Cedar[1], COLOR_FONT_LIGHTBLUE = Palette.Indigo[3],
        DEF_COLOR_BLACK = COLOR_FONT_BLACK;

    /// <summary>Text on cloth and dark grounds.</summary>
    public static readonly int COLOR_FONT_WHITE = Palette.Cream[4];

    public static readonly int COLOR_RULED_LINE = Palette.Hinoki[2], COLOR_OLD_SELECT_BG = Palette.Indigo[4];

    /// <summary>Texts name bright colours, as "ff0000" for what is urgent; the palette's take their place.</summary>
    internal static void MixInks()
    {
        foreach (int blue in (ReadOnlySpan<int>)[0x0000FF, 0x0064FF, 0x1919FF, 0x1D33AB])
        {
            TextLayout.Inks[blue | Graphics.BLACK] = Palette.Indigo[1];
        }
        foreach (int red in (ReadOnlySpan<int>)[0xFF0000, 0xFF1919])
        {
            TextLayout.Inks[red | Graphics.BLACK] = Palette.Shu[1];
        }
    }
}
