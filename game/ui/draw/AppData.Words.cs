namespace main;

/// <summary>
/// The names of values, which are pictures in Japanese. In other languages they are too long for pixel letters, so they are
/// written in the same place and colour, whole and as small as it takes.
/// </summary>
public partial class AppData
{
    private static readonly Font wordFont_ = new() { size_ = 10, usedSize_ = 10, style_ = Font.STYLE_BOLD },
        lightFont_ = new() { size_ = 14, usedSize_ = 14, style_ = Font.STYLE_BOLD };

    /// <summary>The room for each word, and the words with their colours.</summary>
    private static readonly Dictionary<int, (int Width, (string Text, int Color)[] Words)> words_ = new()
    {
        [RESWINDOW_SEB_SOUP_STATE_FONT] = (33,
        [
            ("醤油", Palette.Shu[1]), ("味噌", Palette.Cedar[1]), ("豚骨", Palette.Sakura[1]), ("塩", Palette.Indigo[1]),
            ("魚介", Palette.Teal[1]), ("うま味", Palette.Amber[1]), ("香り", Palette.Leaf[1]), ("コク", Palette.Cedar[1]),
        ]),
        [RESWINDOW_SEB_NOODLWS_STATE_FONT_2] = (32,
            [("風味", Palette.Leaf[1]), ("コシ", Palette.Shu[1]), ("太さ", Palette.Cedar[1]), ("形状", Palette.Indigo[1])]),
        [RESWINDOW_SEB_RA_MEN_STATE_FONT] = (40,
            [("コク", Palette.Cedar[1]), ("香り", Palette.Leaf[1]), ("ﾎﾞﾘｭｰﾑ", Palette.Shu[1]), ("ｶﾘｽﾏ性", Palette.Amber[1])]),
        [RESWINDOW_SEB_COMBO] = (50, [("コンボ", Palette.Amber[4])]),
        [RESWINDOW_SEB_COMPLETE] = (78, [("完成！", Palette.Amber[4])]),
        [RESWINDOW_SEB_STORE_MENU_FONT] = (32, [("売上", Palette.Teal[1]), ("費用", Palette.Shu[1])]),
    };

    public void DrawWord(Graphics g, int x, int y, int seb, int frame = 0)
    {
        if (Language.Japanese())
        {
            resWindow_.DrawSeb(g, x, y, seb, frame);
            return;
        }
        var (width, words) = words_[seb];
        var (text, color) = words[frame];
        var box = resWindow_.seb[seb].GetBRect(frame);
        // Light words stand on pictures and have an edge there, as their pictures do.
        bool light = color == Palette.Amber[4];
        g.PushFont(light ? lightFont_ : wordFont_);
        TextLayout.Draw(
            g, light ? $"<bo=1e1836>{Language.TranslateText(text, true)}</bo>" : text, box.X < 0 ? x - width / 2 : x, y + box.Y, width, box.Height, color, 0,
            Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE, false);
        g.PopFont();
    }
}
