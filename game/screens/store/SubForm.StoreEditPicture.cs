/*
 * Draws the shop screen from back to front: the draggable picture, the figures over it, then a
 * panel with four buttons, and last the box of building commands if that step is open.
 * processStep_ decides what the four buttons show and which choice they follow, value1_ on the
 * main step and select_ in the interior. The drag position lives in drugTouchX_ and drugTouchY_,
 * which InitStoreEdit sets and each drawing clamps to the room there is. Touch areas are
 * registered while drawing, so what can be touched follows what is shown.
 */
namespace form;

/// <summary>The shop as a picture that can be dragged, with its figures, above the buttons.</summary>
public partial class SubForm
{
    private const int SHOP_DESK = 103, SHOP_BUTTON_WIDTH = 111, SHOP_BUTTON_HEIGHT = 45;

    /// <summary>How far the shop can be drawn down, so that nothing covers it.</summary>
    private const int SHOP_SLACK = 60;

    /// <summary>The updates of a pulse, and those after which a chosen button moves.</summary>
    private const int PULSE_FRAMES = 15, BUTTON_MOVE = 12;

    /// <summary>
    /// One entry for each kind of part. GetPulse refills and hands out this same array, so its
    /// content holds only until the next call.
    /// </summary>
    private static readonly int[] clearParts_ = new int[StorePattern.ID_ALL];

    /// <summary>What stands on the buttons, and the numbers that it was written for.</summary>
    private string[] shopButtons_;
    /// <summary>
    /// The key of the cached texts in shopButtons_: they are written anew when one of these three
    /// numbers differs.
    /// </summary>
    private (int Clerks, int Dishes, int Sides) countedShop_;

    private void InitStoreEdit()
    {
        // Entries 2 and 3 of the box serve as width and height. The picture starts centred across,
        // and a third of the slack, 20 pixels, below the middle.
        int[] box = storeInfo_.GetBBox();
        (drugTouchX_, drugTouchY_) = ((view_.GetGameWidth() - box[2]) / 2, (ShopPicture.Height - box[3]) / 2 + SHOP_SLACK / 3);
        forceDraw_ = true;
    }

    /// <summary>The room for the picture, between the top bar and the buttons.</summary>
    private (int Top, int Height) ShopPicture => (GameForm.VIEW_Y, view_.GetGameHeight() - SHOP_DESK - GameForm.VIEW_Y);

    private void DrawStoreEdit(Graphics g)
    {
        DrawShopPicture(g);
        // While the picture is held, nothing covers it.
        if (!view_.CheckFirstTouch(GameView.ID_DRUG_CAMERA))
        {
            DrawShopFigures(g);
        }
        // Buttons and finger are placed relative to the panel from here on, until the origin is
        // set back below.
        g.SetOrigin((view_.GetGameWidth() - VIEW_SIZE) / 2, view_.GetGameHeight() - SHOP_DESK);
        DrawMarginSide(g, 0);
        apdat_.resWindow_.DrawSeb(g, 0, 0, RESWINDOW_SEB_STORE_INFO_MENU_BACK);
        for (int i = 0; i < SHOP_BUTTONS; i++)
        {
            // The buttons run down the columns: 0 is at (7, 6), 1 below it at (7, 54), 2 at (122,
            // 6) and 3 at (122, 54). MoveInGrid counts in the same order.
            int x = 7 + 115 * (i / 2), y = 6 + 48 * (i % 2);
            if (processStep_ == SHOP_INTERIOR)
            {
                DrawInteriorButton(g, i, x, y);
            }
            else
            {
                DrawShopButton(g, i, x, y);
            }
        }
        // In the building step the command box has the focus, so the buttons get no finger.
        if (Active() && processStep_ != SHOP_BUILD)
        {
            int focus = processStep_ == SHOP_INTERIOR ? select_ : value1_;
            DrawFinger(g, 4 + 115 * (focus / 2) + SHOP_BUTTON_WIDTH, 6 + 48 * (focus % 2) + SHOP_BUTTON_HEIGHT / 2);
        }
        // The top bar and the command box are placed on the whole screen, not on the panel.
        g.SetOrigin(0, 0);
        (formMan_.GetForm(0) as GameForm)?.UpdateOffscreenTopBar(g, false);
        if (!Active())
        {
            FillFullAlpha(g);
        }
        else if (processStep_ == SHOP_BUILD)
        {
            DrawSubCommandBox(g, "設備", shopBuilding_, focus_, GameView.VALUE_FOCUS);
        }
    }

    private void DrawShopPicture(Graphics g)
    {
        int width = view_.GetGameWidth(), drift = loopCounter_ / 10;
        var (top, height) = ShopPicture;
        int[] box = storeInfo_.GetBBox();
        // Min and Max keep the bounds in order for both small and large shops, as Math.Clamp
        // throws when they are reversed. On a width of 240, a shop 300 wide may lie from -60 to 0,
        // and one 200 wide from 0 to 40.
        drugTouchX_ = Math.Clamp(drugTouchX_, Math.Min(width - box[2], 0), Math.Max(width - box[2], 0));
        // The slack is added to the lower bound of the screen only, so the shop can be pulled down
        // from under the figures but not further up.
        drugTouchY_ = Math.Clamp(drugTouchY_, Math.Min(height - box[3], 0), Math.Max(height - box[3], 0) + SHOP_SLACK);
        Lib.DrawMoveBack(g, 0, top, width, height, apdat_.resWindow_, RESWINDOW_SEB_STORE_INFO_BACK, 0, -drift, -drift);
        if (Active() && processStep_ != SHOP_BUILD)
        {
            view_.AddDragTouch(g, GameView.ID_DRUG_CAMERA, 0, top, width, height);
        }
        // A shop larger than its room would otherwise be painted over the top bar and the panel.
        g.ClipRect(0, top, width, height, true);
        storeInfo_.Draw(g, (int)drugTouchX_, top + (int)drugTouchY_, storeInfo_.pattern_, false, -1, -1, GetPulse());
        g.PopClip();
    }

    /// <summary>Lets the chosen part of the interior glow; null when none is chosen.</summary>
    private int[] GetPulse()
    {
        if (processStep_ != SHOP_INTERIOR)
        {
            return null;
        }
        // -1 marks the parts that don't glow, so entries left from an earlier choice have to be
        // wiped first.
        Array.Fill(clearParts_, -1);
        // The phase runs through a full turn in 15 updates: count 5 gives 5 * 360 / 15 = 120. The
        // lower limit of 1 keeps the value from ever being mistaken for the -1 of the other parts.
        clearParts_[select_] = Math.Max((int)(Lib.Sin(loopCounter_ % PULSE_FRAMES * 360 / PULSE_FRAMES) * 80) + 175, 1);
        return clearParts_;
    }

    /// <summary>Its name, people, money and fame.</summary>
    private void DrawShopFigures(Graphics g)
    {
        int y = GameForm.VIEW_Y + 3, right = view_.GetGameWidth() - 3;
        DrawStoreInfobox(g, 3, y, storeInfo_);
        // The index picks the caption, its colour and the store parameter together, so the three
        // must keep the same order.
        for (int i = 0; i < 2; i++)
        {
            DrawLabelled(g, right - 84, y + 17 * i, 84, 17, 42, i == 0 ? "人気" : "ｶﾘｽﾏ", i == 0 ? Palette.Shu : Palette.Amber);
            DrawNumber(g, right - 40, y + 17 * i, 40, 17, storeInfo_.GetStoreParam(i));
        }
        // The shortcuts stand for keys 5 and 7, which only ProShopMain reads, so they are left out
        // in the other steps.
        if (!Active() || processStep_ != SHOP_MAIN)
        {
            return;
        }
        int x = right - 30, bottom = view_.GetGameHeight() - SHOP_DESK - 32;
        if (HasStrengthShop)
        {
            AddTouchShortcut(g, SHORTCUT_CUSTOM, x, bottom, GameView.KEYID_5, false);
            // Makes room to the left only when the first shortcut is there; without it the bowls
            // take the place at the right edge.
            x -= 33;
        }
        if (HasBowls)
        {
            AddTouchShortcut(g, SHORTCUT_BOWL, x, bottom, GameView.KEYID_7, false);
            DrawNew(g, x, bottom - 8, Array.Exists(apdat_.bowlList_, bowl => bowl.find_ != 1 && bowl.new_ == 0));
        }
    }

    /// <summary>How many wait and cook in a shop, and what it has earned and spent this month.</summary>
    public static void DrawStoreInfobox(Graphics g, int x, int y, StoreInfo info)
    {
        DrawWindowSubFrame(g, x, y, 98, 93);
        DrawMiddle(g, info.name_, x + 3, y + 2, 92, 15, AppData.COLOR_FONT_BLUE);
        // Costs are stored as positive amounts to spend and negated here, so that they read as
        // losses beside the income.
        ReadOnlySpan<(string Label, long Value, int[] Ramp)> rows =
        [
            ("接客", info.GetClerkNum(HumanClerk.MAIN_CATEGORY_SERVICE), Palette.Leaf),
            ("調理", info.GetClerkNum(HumanClerk.MAIN_CATEGORY_COOKING), Palette.Leaf),
            ("売上", info.monthlyIncome_, Palette.Indigo), ("材料費", -info.monthlyCostRamen_, Palette.Shu),
            ("給料", -info.monthlyCostClerk_, Palette.Shu),
        ];
        for (int i = 0; i < rows.Length; i++)
        {
            DrawLabelled(g, x + 2, y + 17 + 15 * i, 94, 15, 34, rows[i].Label, rows[i].Ramp);
            DrawNumber(g, x + 38, y + 17 + 15 * i, 58, 15, rows[i].Value);
        }
    }

    private void DrawShopButton(Graphics g, int i, int x, int y)
    {
        bool focus = i == value1_;
        var window = apdat_.resWindow_;
        window.DrawSeb(g, x, y, RESWINDOW_SEB_STORE_INFO_BUTTON, focus ? 1 : 0);
        // The icon of the chosen button hops: it is one pixel higher for 12 of every 24 counts,
        // first during counts 12 to 23.
        window.DrawSeb(g, x + 2, y + (focus && loopCounter_ / BUTTON_MOVE % 2 == 1 ? -1 : 0), RESWINDOW_SEB_STORE_INFO_MENU, i);
        DrawMiddle(g, GetShopButton(i), x + 45, y + 3, 62, 37, AppData.COLOR_FONT_BLACK, 2);
        // Warns of what keeps the shop from working: no staff at all, an empty menu, or a dish
        // that somebody can't cook.
        if (i switch { SHOP_STAFF => storeInfo_.clerk_.IsEmpty(), SHOP_MENU => storeInfo_.menu_.IsEmpty() || HasDifficultMenu(storeInfo_), _ => false })
        {
            window.DrawSeb(g, x + 2, y + 2, RESWINDOW_SEB_CAUTION);
        }
        DrawNew(g, x + 2, y + 1, i switch
        {
            SHOP_BUILDING => Array.Exists(apdat_.storeEquipList_, equipment => equipment.find_ == 0 && equipment.new_ == 0),
            SHOP_ROOM => Array.Exists(apdat_.storePartsList_, IsNewInterior),
            _ => false,
        });
        AddShopTouch(g, x, y, Tv(GameView.VALUE_1, i));
    }

    /// <summary>Somebody in the kitchen can't cook something on the menu.</summary>
    public static bool HasDifficultMenu(StoreInfo info)
    {
        // A result other than null from CheckDifficult names a problem, and the first one found
        // settles the answer. An empty menu answers false, which is why the caller tests for that
        // itself.
        foreach (var recipe in info.menu_)
        {
            if (info.CheckDifficult(recipe) != null)
            {
                return true;
            }
        }
        return false;
    }

    private string GetShopButton(int button)
    {
        var count = (storeInfo_.clerk_.Size(), storeInfo_.menu_.Size(), storeInfo_.sideMenu_.Size());
        // Drawing asks for these texts four times a frame, so they are put together only on the
        // first call and after a count has changed.
        if (shopButtons_ == null || count != countedShop_)
        {
            var model = storeInfo_.GetBaseModelData();
            countedShop_ = count;
            // The order is that of SHOP_STAFF to SHOP_ROOM, as the button number is the index. A
            // tab parts the values for <0> and <1>: 3 dishes of 5 are passed as "3\t5" and give
            // 3/5.
            shopButtons_ =
            [
                $"{LT("店員")}<br>{count.Item1}/{model.clerkNum_}",
                LT("ﾗｰﾒﾝ <0>/<1>", $"{count.Item2}\t{model.menuNum_}") + LT("<br>ｻｲﾄﾞ <0>/<1>", $"{count.Item3}\t{model.sideMenuNum_}"),
                LT("建築") + (storeInfo_.IsMainShop() ? "" : LT("<br>行列床")), LT("内装"),
            ];
        }
        return shopButtons_[button];
    }

    /// <summary>A kind of part, with the one that is there now and what it does.</summary>
    private void DrawInteriorButton(Graphics g, int i, int x, int y)
    {
        // The pattern holds, for each kind of part, an index into the list of all parts.
        var part = apdat_.storePartsList_[storeInfo_.pattern_[i]];
        apdat_.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_STORE_INFO_BUTTON, i == select_ ? 1 : 0);
        DrawBold(g, interiors_[i].Name, x + 4, y + 3, 103, 14, AppData.COLOR_FONT_BLACK);
        DrawMiddle(g, part.name_, x + 4, y + 16, 103, 12, AppData.COLOR_FONT_BLACK);
        DrawMiddle(g, part.GetEffectText(), x + 4, y + 28, 103, 12, AppData.COLOR_FONT_RED);
        // The mark concerns the whole kind: any new part of this type sets it, not just the one in
        // use.
        DrawNew(g, x + 2, y + 1, Array.Exists(apdat_.storePartsList_, other => other.type_ == interiors_[i].Type && IsNewInterior(other)));
        AddShopTouch(g, x, y, Tv(GameView.VALUE_SELECT, i));
    }

    private void AddShopTouch(Graphics g, int x, int y, int value)
    {
        // The same condition as for the finger and the dragging, so that touches in the building
        // step reach only the command box.
        if (Active() && processStep_ != SHOP_BUILD)
        {
            AddTouch(g, x, y, SHOP_BUTTON_WIDTH, SHOP_BUTTON_HEIGHT, Drug(value));
        }
    }
}
