namespace form;

/// <summary>The part of the main menu above the buttons. The menu opens what is chosen here.</summary>
public partial class SubForm
{
    private const int ROW_LEFT = 32, ROW_WIDTH = 178;

    /// <summary>The first locked row that is tried is explained, the others only refused.</summary>

    private static readonly string[] createCaptions_ = ["製麺", "スープ作り", "ラーメン製作", "トッピング", "麺の卸問屋", "スープの卸問屋"];

    internal static readonly Screen mainSubMenuScreen_ = new Screen<SubForm>(TYPE_MAIN_SUB_MENU)
    {
        Init = form => form.InitMainSubMenu(), Update = form => form.ProMainSubMenu(), Draw = (form, g) => form.DrawMainSubMenu(g),
    };

    /// <summary>What the player has chosen in this frame.</summary>
    private MyFormBase chosen_;

    private MenuRow[] menuRows_;
    private int[][] createRows_;

    public static SubForm CreateMainSubMenu(int type) => new(TYPE_MAIN_SUB_MENU) { mode_ = type };

    /// <summary>How much a menu has to offer.</summary>
    private static int SubMenuRows(int mode) =>
        mode == MAIN_SUB_MENU_MODE_CREATE ? CREATE_MENU.Count(IsCreateListed) : SUB_MENU[mode].Count(row => row.Exists);

    /// <summary>Ready-made goods are bought elsewhere, and own noodles and soups come later.</summary>
    private static bool IsCreateListed(int[] row) =>
        Screen.Of(row[0]) != null && row[0] != TYPE_INSTANT_NOODLES_SHOP
        && (row[0] is not (TYPE_COOK_NOODLES_2 or TYPE_COOK_SOUP_2) || Has(Player.FLAG_OPEN_S_N_CREATE));

    /// <summary>Everything can be made in one go.</summary>
    private static bool HasCourse() => Has(Player.FLAG_OPEN_S_N_CREATE) && Screen.Of(TYPE_COUSE_CREATE) != null;

    private void InitMainSubMenu()
    {
        menuRows_ = [.. SUB_MENU[mode_].Where(row => row.Exists)];
        createRows_ = mode_ == MAIN_SUB_MENU_MODE_CREATE ? [.. CREATE_MENU.Where(IsCreateListed)] : [];
    }

    /// <summary>Left and right move within a grid before they lead to the next button.</summary>
    private bool KeepsKey(int step)
    {
        int column = mode_ == MAIN_SUB_MENU_MODE_SYSTEM ? select_ % 2 : selectX_;
        bool grid = mode_ == MAIN_SUB_MENU_MODE_SYSTEM || mode_ == MAIN_SUB_MENU_MODE_CREATE && HasCourse() && selectY_ > 0;
        return grid && column + step is 0 or 1;
    }

    private bool ProMainSubMenu()
    {
        if (mode_ == MAIN_SUB_MENU_MODE_CREATE)
        {
            ProCreateMenu();
            return true;
        }
        var (shown, step, columns) = ListOf(mode_);
        SlipScrollControl(menuRows_.Length, shown, step, columns);
        if (IsPushSelect)
        {
            Choose(menuRows_[select_]);
        }
        return true;
    }

    /// <summary>How many rows are seen, how high they are, and how many stand side by side.</summary>
    private static (int Shown, int Step, int Columns) ListOf(int mode) => mode == MAIN_SUB_MENU_MODE_SYSTEM ? (8, 38, 2) : (4, 40, 1);

    private void Choose(MenuRow row)
    {
        if (!row.IsOpen())
        {
            var events = apdat_.eventList_;
            events[events[FixEvent.EV_NOT_FIND_MENU].CheckEvent() ? FixEvent.EV_LOCK_MENU : FixEvent.EV_NOT_FIND_MENU].ExeEvent();
        }
        else
        {
            chosen_ = row.Open();
        }
    }

    /// <summary>With the course as first line, the others stand in two columns below it.</summary>
    private void ProCreateMenu()
    {
        bool course = HasCourse();
        int lines = course ? 1 + (createRows_.Length + 1) / 2 : createRows_.Length;
        int down = (IsPushKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_UP) ? 1 : 0);
        selectY_ = (selectY_ + down + lines) % lines;
        if (course && selectY_ > 0)
        {
            selectX_ = Math.Clamp(selectX_ + (IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0), 0, 1);
        }
        if (canvas_.CheckKeyPulse(Canvas.KEY_4) && HasWishes())
        {
            chosen_ = Screen.Of(TYPE_WISH).Open();
        }
        else if (IsPushSelect)
        {
            int row = course ? selectX_ + 2 * (selectY_ - 1) : selectY_;
            chosen_ = row < 0 ? CreateCouseCreate(1, null) : row < createRows_.Length ? Screen.Of(createRows_[row][0]).Open() : null;
        }
    }

    private static bool HasWishes() => Screen.Of(TYPE_WISH) != null && Array.Exists(apdat_.wishList_, wish => wish.IsListUp());

    private void DrawMainSubMenu(Graphics g)
    {
        if (mode_ == MAIN_SUB_MENU_MODE_CREATE)
        {
            DrawCreateMenu(g);
            return;
        }
        string title = mode_ switch { MAIN_SUB_MENU_MODE_MANAGE => "経営", MAIN_SUB_MENU_MODE_ITEM => "アイテム", _ => "メニュー" };
        var (shown, step, columns) = ListOf(mode_);
        int lines = Math.Min((menuRows_.Length + columns - 1) / columns, shown / columns);
        DrawWindow(g, 229, lines * step + 34, 0, WINDOW_OFFSET_Y - 8, title);
        foreach (var (i, top) in DrawRows(g, 8, 24, 209, lines * step, step, menuRows_.Length, shown, columns))
        {
            if (columns == 1)
            {
                DrawMenuRow(g, menuRows_[i], i, top + 4);
            }
            else
            {
                DrawMenuCell(g, menuRows_[i], i, 12 + i % columns * 102, top + 2);
            }
        }
    }

    /// <summary>A row with a picture.</summary>
    private void DrawMenuRow(Graphics g, MenuRow row, int i, int y)
    {
        bool open = row.IsOpen();
        DrawSubMenuBox(g, open ? row.Label : "? ? ? ? ?", ROW_LEFT, y, ROW_WIDTH, 31, i == select_, Camera(Tv(GameView.VALUE_SELECT, i)), 30);
        int pictures = mode_ == MAIN_SUB_MENU_MODE_ITEM ? RESWINDOW_SEB_MAIN_MENU_ITEM : RESWINDOW_SEB_MAIN_MENU_MANAGE_ICON;
        if (!open)
        {
            apdat_.resCom_.DrawSeb(g, ROW_LEFT - 10, y + 2, RESCOM_SEB_LOCK);
            return;
        }
        if (row.Picture >= 0)
        {
            apdat_.resWindow_.DrawSeb(g, ROW_LEFT - 18, y + 1, pictures, row.Picture);
        }
        else
        {
            Region.DrawIconMini(g, ROW_LEFT - 18, y + 1);
        }
        if (row.Count() is > 0 and var count)
        {
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, count, ROW_LEFT + ROW_WIDTH - 12, y + 10, 0, Graphics.ANCHOR_RIGHT);
        }
        if (Array.Exists(row.Bonuses, type => apdat_.player_.checkWeeklyBonus(type)))
        {
            apdat_.resCom_.DrawSeb(g, ROW_LEFT + ROW_WIDTH - 30, y - 5, RESCOM_SEB_BONUS_WEEKLY);
        }
        DrawNew(g, ROW_LEFT - 12, y - 3, row.IsNew());
    }

    private void DrawMenuCell(Graphics g, MenuRow row, int i, int x, int y)
    {
        DrawSubMenuBox(g, row.IsOpen() ? row.Label : "? ? ? ? ?", x, y, 96, 33, i == select_, Camera(Tv(GameView.VALUE_SELECT, i)));
        DrawNew(g, x + 2, y - 1, row.IsNew());
    }

    private void DrawCreateMenu(Graphics g)
    {
        bool course = HasCourse();
        int lines = course ? (createRows_.Length + 1) / 2 : createRows_.Length;
        DrawWindow(g, 222, lines * 50 + (course ? 94 : 34), 0, WINDOW_OFFSET_Y - 8, "製作");
        if (course)
        {
            bool focus = selectY_ == 0;
            apdat_.resWindow_.DrawSeb(g, 10, 24, RESWINDOW_SEB_MAIN_MENU_BUTTON_MAIN);
            DrawCreateCaption(g, "まとめて製作", 18, 58, 186, focus);
            AddTouch(g, 10, 24, 202, 56, Drug(Tv(GameView.VALUE_SELECT_Y, 0), 1));
            DrawFinger(g, 208, 52, focus);
        }
        for (int i = 0; i < createRows_.Length; i++)
        {
            int[] row = createRows_[i];
            int x = course ? 12 + 102 * (i % 2) : 60, y = course ? 84 + 50 * (i / 2) : 26 + 50 * i;
            bool focus = course ? selectX_ == i % 2 && selectY_ == i / 2 + 1 : selectY_ == i;
            DrawCreateButton(g, x, y, row, focus, course ? i : -1);
            if (!course)
            {
                AddTouch(g, x, y, 97, 45, Drug(Tv(GameView.VALUE_SELECT_Y, i), 1));
            }
            DrawNew(g, x + 2, y + 2, IsCookMenuNew(row[0]));
            if (row[0] == TYPE_COOK_RAMEN_2 && Array.Exists(cookBonuses_, apdat_.player_.checkWeeklyBonus))
            {
                apdat_.resCom_.DrawSeb(g, x + 68, y - 4, RESCOM_SEB_BONUS_WEEKLY);
            }
        }
        if (HasWishes())
        {
            AddTouchShortcut(g, SHORTCUT_WISHES, 6, 2, GameView.KEYID_4, loopCounter_ % 20 == 0);
        }
    }

    private static readonly int[] cookBonuses_ = [WeeklyBonus.TYPE_EXP_NOODLES, WeeklyBonus.TYPE_EXP_SOUP, WeeklyBonus.TYPE_RAMEN_STAMINA];

    /// <summary>A picture of what is made, with its name below.</summary>
    /// <param name="info">A row of <see cref="CREATE_MENU"/>.</param>
    /// <param name="touchValue">Its place in the grid of the menu; -1 if it can't be touched.</param>
    /// <param name="check">The name stands at the upper edge, else lower.</param>
    public void DrawCreateButton(Graphics g, int x, int y, int[] info, bool focus, int touchValue, bool check = true)
    {
        apdat_.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_MENU_CREATE_BUTTON_BACK, info[1]);
        DrawCreateCaption(g, createCaptions_[info[1]], x + 5, check ? y + 24 : y + 30, 87, focus);
        if (touchValue != -1)
        {
            AddTouch(g, x, y, 97, 45, Drug(Tv(GameView.VALUE_MAIN_MENU_CREATE, touchValue), 1));
        }
        DrawFinger(g, x + 95, y + 22, focus);
    }

    private static void DrawCreateCaption(Graphics g, string text, int x, int y, int w, bool focus)
    {
        int bar = focus ? RESWINDOW_SEB_MAIN_MENU_CREATE_BUTTON_FOCUS : RESWINDOW_SEB_MENU_CREATE_BUTTON;
        Lib.DrawWide(g, apdat_.resWindow_, bar, x, y, w);
        TextLayout.Draw(g, text, x + 4, y + 1, w - 8, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }
}
