/*
 * Draws the menu screen from the state that the editing code keeps: tabs and limit at the top, the
 * scrolling list in the middle, and a panel below about the selected dish. While drawing, it
 * registers the touch areas, which change tab_, select_ and value3_ through the same values as the
 * keys. When processStep_ is MENU_TARGET, the panel gives way to the larger one about the bowl,
 * drawn last so that it lies on top.
 */
namespace form;

/// <summary>The sales menu as it is drawn: below the list, what the selected dish is worth or lacks.</summary>
public partial class SubForm
{
    private const int MENU_LIST_TOP = 43, MENU_LIST_HEIGHT = 150, MENU_PANEL_TOP = 198;

    /// <summary>The pages of the panel: two with the bowl's figures, and what people think of it.</summary>
    private const int MENU_PAGES = 3, MENU_OPINIONS = 2;

    /// <summary>
    /// The index is the value of tab_, so the order must match MENU_BOWLS and MENU_SIDES.
    /// </summary>
    private static readonly string[] menuTabs_ = ["ラーメン", "ｻｲﾄﾞﾒﾆｭｰ"];

    private void DrawMenuEdit(Graphics g)
    {
        DrawWindow(g, 232, 247, 0, WINDOW_OFFSET_Y / 2, "販売メニュー");
        for (int i = 0; i < menuTabs_.Length; i++)
        {
            int x = 8 + 69 * i;
            Lib.DrawTab(g, menuTabs_[i], x, 22, 67, 19, i == tab_);
            AddTouch(g, x, 22, 67, 19, Enter(Tv(GameView.VALUE_TAB, i)));
            // Each tab has its own warning: bowls when there are none, side dishes when SideMenuOk
            // fails. It shows on the closed tab too.
            if (i == MENU_BOWLS ? storeInfo_.menu_.IsEmpty() : !storeInfo_.SideMenuOk())
            {
                apdat_.resWindow_.DrawSeb(g, x + 24, 11, RESWINDOW_SEB_CAUTION);
            }
        }
        // The shortcut button starts at x = 197, so with it the text ends at 194 instead of 222.
        g.DrawString2(LT("最大<0>個", MenuLimit), shortCut_ ? 194 : 222, 25, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLACK);
        apdat_.DrawBox(g, 6, MENU_LIST_TOP - 3, 219, MENU_LIST_HEIGHT + 5);
        if (tab_ == MENU_BOWLS)
        {
            DrawMenuBowls(g);
        }
        else
        {
            DrawMenuSides(g);
        }
        if (processStep_ != MENU_TARGET)
        {
            DrawMenuPanel(g);
        }
        if (shortCut_)
        {
            AddTouchShortcut(g, SHORTCUT_CLERK, 197, 12, GameView.KEYID_3, false);
        }
        if (processStep_ == MENU_TARGET)
        {
            // The origin goes back to the corner of the screen, because this panel isn't placed
            // relative to the menu window.
            g.SetOrigin(0, 0);
            DrawCreateTarget(g);
        }
    }

    private void DrawMenuBowls(Graphics g)
    {
        var bowls = storeInfo_.GetBowl();
        foreach (var (i, top) in DrawRows(g, 9, MENU_LIST_TOP, 210, 147, RAMEN_ROW, MenuSlots, RAMEN_ROWS))
        {
            // The row behind the last entry is the free place; it has no recipe, so the box gets
            // null and the warning is skipped.
            var recipe = i < MenuCount ? storeInfo_.menu_.ElementAt(i) : null;
            DrawRamenuMenuBox2(g, recipe, 11, top + 1, bowls, i == select_, i);
            if (recipe != null && storeInfo_.CheckDifficult(recipe) != null)
            {
                apdat_.resWindow_.DrawSeb(g, 14, top + 20, RESWINDOW_SEB_CAUTION);
            }
            DrawMenuFocus(g, i, 10, top, 207, 49);
        }
    }

    private void DrawMenuSides(Graphics g)
    {
        // Whether the shop has the machines is asked once before the loop, as it is the same for
        // each box.
        bool food = storeInfo_.IsSetEquip(StoreEquip.TYPE_FOOD), drink = storeInfo_.IsSetEquip(StoreEquip.TYPE_DRINK);
        foreach (var (i, top) in DrawRows(g, 9, MENU_LIST_TOP, 210, MENU_LIST_HEIGHT, SIDE_ROW, MenuSlots, SIDES_IN_VIEW, SIDE_COLUMNS))
        {
            // Gives x = 15 for the left column and 117 for the right; the focus frame, 97 wide and
            // starting 1 pixel earlier, thus doesn't reach its neighbour.
            int x = 15 + 102 * (i % SIDE_COLUMNS);
            DrawRamenSideMenuBox(g, i < MenuCount ? storeInfo_.sideMenu_.ElementAt(i) : null, x, top + 3, food, drink);
            DrawMenuFocus(g, i, x - 1, top + 2, 97, 71);
        }
    }

    private void DrawMenuFocus(Graphics g, int i, int x, int y, int w, int h)
    {
        if (i == select_)
        {
            DrawSelectBox(g, x, y, w, h);
        }
        // A tap on another dish only selects it, so that it can be taken off or compared.
        AddTouchSlipClick(g, x, y, w, h, Tv(GameView.VALUE_SELECT, i), i != select_ && i < MenuCount);
    }

    private void DrawMenuPanel(Graphics g)
    {
        if (SelectedBowl is { } bowl)
        {
            DrawMenuOpinion(g, bowl);
        }
        else if (MenuCount == 0 && loopCounter_ % 24 < 12)
        {
            DrawMiddle(g, "メニューが設定されていません", 8, MENU_PANEL_TOP, 215, 43, AppData.COLOR_FONT_RED);
        }
        else if (SelectedSide is { } side)
        {
            // Null means that no machine is lacking: either the entry isn't a SideMenu, as a
            // topping may be, or its machine is installed. Otherwise the name of the drink or food
            // machine is taken for the message.
            string missing = side is not SideMenu dish || storeInfo_.IsSetEquip(StoreInfo.GetMachineFor(dish)) ? null
                : (dish.mainType_ == SideMenu.MAIN_TYPE_DRINK ? StoreEquip.sideDrinkModel_ : StoreEquip.sideFoodModel_).name_;
            DrawShopBox(g, 8, MENU_PANEL_TOP, 215, 43);
            DrawMiddle(
                g, missing == null ? "販売地域の<co=25,25,255>食欲</co>が高いほど購入されます" : LT("厨房設備<co=255,0,0><0></co>が必要です", missing),
                12, MENU_PANEL_TOP + 3, 207, 37, AppData.COLOR_FONT_BLACK);
        }
    }

    private void DrawMenuOpinion(Graphics g, RamenRecipe bowl)
    {
        // A bowl too hard for the staff shows only that, without figures or arrows, whatever page
        // value3_ holds.
        if (storeInfo_.CheckDifficult(bowl) is { } cook)
        {
            DrawTooHard(g, cook, bowl, 8, MENU_PANEL_TOP);
            return;
        }
        if (value3_ == MENU_OPINIONS)
        {
            DrawRamenLike(g, apdat_.player_.GetPrefecture(), bowl, 231, MENU_PANEL_TOP - 4);
        }
        else
        {
            DrawRamenParamBox(g, bowl, 8, MENU_PANEL_TOP, GameView.VALUE_3, value3_, false);
        }
        // With 3 pages, adding 2 goes one back and adding 1 goes one on, both round the end: from
        // 0 the arrows lead to 2 and 1, from 2 to 1 and 0.
        DrawSetValueLRArrow(
            g, 13, MENU_PANEL_TOP + 21, 205, Tv(GameView.VALUE_3, (value3_ + 2) % MENU_PAGES), Tv(GameView.VALUE_3, (value3_ + 1) % MENU_PAGES));
    }
}
