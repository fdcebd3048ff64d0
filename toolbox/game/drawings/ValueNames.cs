namespace main;

/// <summary>The names of a bowl's and a soup's values, each in its colour, as small as it takes.</summary>
internal static class ValueNames
{
    private static readonly Font font_ = new() { size_ = 10, usedSize_ = 10, style_ = Font.STYLE_BOLD };

    private static readonly (string Text, int Color)[]
        soup_ =
        [
            ("醤油", Palette.Shu[1]), ("味噌", Palette.Cedar[1]), ("豚骨", Palette.Sakura[1]), ("塩", Palette.Indigo[1]),
            ("魚介", Palette.Teal[1]), ("うま味", Palette.Amber[1]), ("香り", Palette.Leaf[1]), ("コク", Palette.Cedar[1]),
        ],
        bowl_ = [("コク", Palette.Cedar[1]), ("香り", Palette.Leaf[1]), ("ﾎﾞﾘｭｰﾑ", Palette.Shu[1]), ("ｶﾘｽﾏ性", Palette.Amber[1])];

    public static void DrawSoup(Graphics g, int x, int y, int value) => Draw(g, x, y, 33, soup_[value]);

    /// <summary>Draws it around the point.</summary>
    public static void DrawBowl(Graphics g, int x, int y, int value) => Draw(g, x - 20, y, 40, bowl_[value]);

    private static void Draw(Graphics g, int x, int y, int width, (string Text, int Color) name)
    {
        g.PushFont(font_);
        TextLayout.Draw(g, name.Text, x, y, width, 12, name.Color, 0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE, false);
        g.PopFont();
    }
}
