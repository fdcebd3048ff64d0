namespace form;

/// <summary>The strip at the bottom: what is under the cursor, who is followed, what was sold last.</summary>
public partial class GameForm
{
    private const int BAR_HEIGHT = 22, HIGH_BAR = 39, SLIDE_FRAMES = 5;

    /// <summary>How far the bar about a cell has come up.</summary>
    private int chipInfoFrame_;

    /// <summary>The cell that the bar still shows while it goes down.</summary>
    private ShopChip chipInfo_;

    private static int Bottom => GameView.GetInstance().WholeHeight - Shelf.Height - Taken.Bottom - (!Desk.IsWide && BoardStrip.IsShown ? BoardStrip.HEIGHT : 0);

    private static int BarWidth => Taken.Right > 0 ? GameView.GetInstance().WholeWidth - Taken.Right : GameView.GetInstance().GetBottomWidth();

    /// <summary>What a festival takes of the view at the right and lower edge.</summary>
    private static (int Right, int Bottom) Taken => apdat_.frmGame_.mode_?.Takes ?? default;

    /// <summary>Draws the strip beside the soft keys if those stand in the view.</summary>
    private void DrawUnderInfo(Graphics g)
    {
        if (Active())
        {
            DrawStrip(g);
        }
    }

    private void DrawStrip(Graphics g)
    {
        if (focus_ != null)
        {
            if (apdat_.IsDrawBackBar())
            {
                DrawHumanInfo(g, focus_);
            }
            return;
        }
        if (!IsBuildState() && apdat_.IsDrawBackBar())
        {
            DrawBottomChipInfo(g);
        }
    }

    private static void DrawBar(Graphics g, int seb, int top) =>
        Lib.DrawWide(g, apdat_.resGame_, seb, 0, top, BarWidth);

    /// <summary>Slides the bar about the cell up or down.</summary>
    private void DrawBottomChipInfo(Graphics g)
    {
        var chip = GetCursorChip();
        bool shown = HasInfo(chip) && (cursorHideWait_ > 0 || drugPos_ != null || drugEndPos_ != null);
        chipInfo_ = shown ? chip : chipInfo_;
        // What the bar tells about may be taken away before it is down.
        chipInfoFrame_ = HasInfo(chipInfo_) ? Math.Clamp(chipInfoFrame_ + (shown ? 1 : -1), 0, SLIDE_FRAMES) : 0;
        if (chipInfoFrame_ > 0)
        {
            DrawChipInfo(g, chipInfo_, Bottom - BAR_HEIGHT + Graph.Easing(BAR_HEIGHT, 0, SLIDE_FRAMES, chipInfoFrame_, 80));
        }
    }

    private static bool HasInfo(ShopChip chip) => chip is { building_: not null } or { store_: not null };

    private static void DrawChipInfo(Graphics g, ShopChip chip, int top)
    {
        int right = BarWidth;
        DrawBar(g, RESGAME_SEB_BTMBAR, top);
        if (chip.building_ is { } building)
        {
            DrawBuildingInfo(g, building, top, right);
        }
        else if (chip.store_.info_ is { } store && store.IsEnemyStore())
        {
            store.DrawRivalStoreIcon(g, 6, top + 1);
            g.DrawString2(store.enemyInfo_.GetModel().name_, 32, top + 6, 0, AppData.COLOR_FONT_BLACK);
        }
        else
        {
            DrawShopInfo(g, chip.store_.info_, top, right);
        }
    }

    private static void DrawBuildingInfo(Graphics g, ShopBuild building, int top, int right)
    {
        var model = building.GetModel();
        g.DrawString2(model.name_, 8, top + 5, 0, AppData.COLOR_FONT_BLACK);
        apdat_.resWindow_.DrawSeb(g, right - 151, top, RESWINDOW_SEB_RIVAL_INFO_SET);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, building.popular_, right - 133, top + 7);
        apdat_.resCom_.DrawSeb(g, right - 109, top + 6, RESCOM_SEB_COMPATI_FONT);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, building.combo_.Size(), right - 83, top + 7);
        if (model.IsPointGetChip())
        {
            Player.DrawResearchIcon(g, right - 69, top + 4);
            Lib.DrawMater(g, RESCOM_SEB_MATER, right - 53, top + 7, building.GetPointGetRatio());
        }
    }

    private static void DrawShopInfo(Graphics g, StoreInfo store, int top, int right)
    {
        for (int i = 0; i < 2; i++)
        {
            int x = 21 + i * 41, kind = i == 0 ? StoreInfo.STORE_PARAM_POPULAR : StoreInfo.STORE_PARAM_CHARISMA;
            apdat_.resWindow_.DrawSeb(g, x - 15, top, RESWINDOW_SEB_RIVAL_INFO_SET, i);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, store.GetStoreParam(kind), x, top + 7);
        }
        var model = store.GetBaseModelData();
        DrawRoom(g, "ﾒﾆｭｰ", store.menu_.Size(), model.menuNum_, right - 147, top);
        DrawRoom(g, "ｻｲﾄﾞ", store.sideMenu_.Size(), model.sideMenuNum_, right - 98, top);
        DrawRoom(g, "店員", store.clerk_.Size(), model.clerkNum_, right - 49, top);
    }

    private static void DrawRoom(Graphics g, string name, int count, int most, int x, int top)
    {
        g.PushFont();
        Lib.SetFontSize(g, 9);
        g.DrawString2(name, x, top + 7, 0, AppData.COLOR_FONT_BLUE);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_MINI, count, x + 34, top + 8, 0, Graphics.ANCHOR_RIGHT);
        apdat_.resCom_.DrawSeb(g, x + 34, top + 8, RESCOM_SEB_NUM_MINI, 11);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_MINI, most, x + 40, top + 8);
        g.PopFont();
    }
}
