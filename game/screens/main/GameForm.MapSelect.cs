namespace form;

/// <summary>The strip on which the player chooses between the street and the town. Below the maps it tells who lives there, and how popular the town is.</summary>
public partial class GameForm
{
    /// <summary>The room for the names above the pictures, for the pictures, and for what stands below them.</summary>
    private const int CAPTION = 16, MAPS = 60, BELOW_MAPS = 75;

    private const int MAP_STEP = 112, GUESTS_IN_ROW = 5, GUEST_WIDTH = 20, GUEST_HEIGHT = 34;

    private static readonly int[] mapIcons_ = [RESGAME_SEB_MAP_CAHNGE_ICON_MAIN, RESGAME_SEB_MAP_CHANGE_ICON_MUSEUM];

    internal void DrawMapChange(Graphics g)
    {
        var view = GameView.GetInstance();
        int width = view.GetGameWidth(), height = CAPTION + MAPS + BELOW_MAPS, top = (view.GetGameHeight() - height) / 2, left = width / 2 - 89;
        Lib.FillAlpha(g, Palette.Indigo[0], 0, top, width, height, 190);
        g.FillRect(0, top - 1, width, 1, Palette.Indigo[4]);
        g.FillRect(0, top + height, width, 1, Palette.Indigo[4]);
        for (int i = 0; i < mapIcons_.Length; i++)
        {
            DrawMapChangeBox(g, mapIcons_[i], left + MAP_STEP * i, top + CAPTION + 6, i);
        }
        DrawNeighbours(g, left + 33, top + CAPTION + MAPS);
        int middle = left + MAP_STEP + 33;
        apdat_.resGame_.DrawSeb(g, middle - 27, top + CAPTION + MAPS + 2, RESGAME_SEB_ALL_POPULAR);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_BLUE, Player.GetMuseumAllPoplar(false), middle, top + CAPTION + MAPS + 17, 0, Graphics.ANCHOR_CENTER);
    }

    private void DrawMapChangeBox(Graphics g, int seb, int x, int y, int index)
    {
        bool chosen = index == Player.mapFocus_;
        var icon = apdat_.resGame_.seb[seb];
        int frame = chosen ? loopCounter_ % icon.GetMaxFrame() : 0;
        var box = icon.GetBRect(0);
        icon.Draw(g, x, y, frame, -1);
        if (index == 0)
        {
            Player.GetRegion().DrawPlace(g, x + box.X + 2, y + box.Y + 3, Player.GetPrefecture());
            icon.Draw(g, x, y, frame, 1);
        }
        g.DrawString2(index == 0 ? Player.GetPrefecture().name_ : "ヌボラ館", x + 33, y - 18, Graphics.ANCHOR_CENTER, AppData.COLOR_FONT_WHITE);
        if (chosen)
        {
            g.DrawRect(x + box.X - 2, y + box.Y - 2, box.Width + 3, box.Height + 3, Palette.Amber[3]);
            g.DrawRect(x + box.X - 3, y + box.Y - 3, box.Width + 5, box.Height + 5, Palette.Amber[1]);
        }
        GameView.GetInstance().AddTouch(g, GameView.ID_DLGSEL, x + box.X, y + box.Y, box.Width, box.Height, VALUE_MAP_BOX + index);
    }

    /// <summary>Everybody who lives around the head shop: those whom the player has met with level and face, regulars with a star.</summary>
    private static void DrawNeighbours(Graphics g, int middle, int top)
    {
        var place = Player.GetPrefecture();
        for (int i = 0; i < place.GetCustomerLength(); i++)
        {
            int inRow = Math.Min(place.GetCustomerLength() - i / GUESTS_IN_ROW * GUESTS_IN_ROW, GUESTS_IN_ROW);
            int x = middle - inRow * GUEST_WIDTH / 2 + i % GUESTS_IN_ROW * GUEST_WIDTH, y = top + 2 + i / GUESTS_IN_ROW * (GUEST_HEIGHT + 2);
            var guest = place.GetCustomer(i);
            g.FillRect(x + 1, y, GUEST_WIDTH - 2, GUEST_HEIGHT, Palette.Indigo[1]);
            g.FillRect(x + 2, y + 1, GUEST_WIDTH - 4, GUEST_HEIGHT - 2, guest == null ? Palette.Stone[3] : Palette.Cream[4]);
            if (guest == null)
            {
                apdat_.resCom_.DrawSeb(g, x + 8, y + 14, RESCOM_SEB_NUM_MINI, 10);
                continue;
            }
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_MINI, guest.lv_, x + GUEST_WIDTH / 2, y + 3, 0, Graphics.ANCHOR_CENTER);
            guest.DrawHead(g, x + GUEST_WIDTH / 2, y + GUEST_HEIGHT - 2, guest.IsRegular() ? Customer.HEAD_SMILE : Customer.HEAD_NORMAL);
            if (guest.IsRegular())
            {
                apdat_.resWindow_.DrawSeb(g, x, y + 11, RESWINDOW_SEB_REGULAR_STAR);
            }
        }
    }
}
