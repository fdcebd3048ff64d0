namespace form;

/// <summary>The strip on which the player chooses between the street and the town.</summary>
public partial class GameForm
{
    /// <summary>The room for the names above the pictures.</summary>
    private const int CAPTION = 16;

    private static readonly int[] mapIcons_ = [RESGAME_SEB_MAP_CAHNGE_ICON_MAIN, RESGAME_SEB_MAP_CHANGE_ICON_MUSEUM];

    private void DrawMapChange(Graphics g)
    {
        var view = GameView.GetInstance();
        int width = view.GetGameWidth(), top = view.GetGameHeight() / 2 - 38, left = width / 2 - 89;
        Lib.FillAlpha(g, Palette.Indigo[0], 0, top - CAPTION, width, 61 + CAPTION, 190);
        g.FillRect(0, top - CAPTION - 1, width, 1, Palette.Indigo[4]);
        g.FillRect(0, top + 61, width, 1, Palette.Indigo[4]);
        for (int i = 0; i < mapIcons_.Length; i++)
        {
            DrawMapChangeBox(g, mapIcons_[i], left + 112 * i, top + 6, i);
        }
    }

    private void DrawMapChangeBox(Graphics g, int seb, int x, int y, int index)
    {
        bool chosen = index == Player.mapFocus_;
        var icon = apdat_.resGame_.seb[seb];
        icon.Draw(g, x, y, chosen ? loopCounter_ % icon.GetMaxFrame() : 0, -1);
        g.DrawString2(index == 0 ? Player.GetPrefecture().name_ : "ヌボラ館", x + 33, y - 18, Graphics.ANCHOR_CENTER, AppData.COLOR_FONT_WHITE);
        var box = icon.GetBRect(0);
        if (chosen)
        {
            g.DrawRect(x + box.X - 2, y + box.Y - 2, box.Width + 3, box.Height + 3, Palette.Amber[3]);
            g.DrawRect(x + box.X - 3, y + box.Y - 3, box.Width + 5, box.Height + 5, Palette.Amber[1]);
        }
        GameView.GetInstance().AddTouch(g, GameView.ID_DLGSEL, x + box.X, y + box.Y, box.Width, box.Height, VALUE_MAP_BOX + index);
    }
}
