/*
 * Pages through the enabled prefectures of the region, where select_ is the page, selectX_ the
 * guest and value1_ the button. In move mode a page has two buttons, guests and move; in look mode
 * only the first. Choosing guests opens their details, while choosing to move runs some checks and
 * asks a question, whose answer is picked up from dialog_ in the next update. Only a yes leads to
 * the form that changes the region, and that form is given the payment as a callback.
 */
namespace form;

/// <summary>The prefectures of the region: who lives there, how lively and hungry it is, and moving the head shop there.</summary>
public partial class SubForm2
{
    /// <summary>
    /// The buttons are numbered from left to right, which lets TurnRegion step from one to the
    /// other by adding 1 or -1.
    /// </summary>
    private const int REGION_MODE_MOVE = 0, REGION_MODE_LOOK = 1, REGION_GUESTS = 0, REGION_MOVE = 1, GUEST_STEP = 25;

    internal static readonly Screen regionScreen_ = new Screen<SubForm2>(TYPE_REGION_2)
    {
        Init = form => form.InitRegion(), Update = form => form.ProRegion(), Draw = (form, g) => form.DrawRegion(g),
    };

    /// <summary>
    /// Pages in the order of GetEnablePrefecture, taken once on opening; select_ has to be a valid
    /// index, as the drawing reads the page without a check.
    /// </summary>
    private List<Prefecture> regionPages_;

    /// <param name="prefecture">The one that is shown first; null for that of the head shop.</param>
    public static SubForm2 CreateRegion(Prefecture prefecture) => new(TYPE_REGION_2) { prefecture_ = prefecture };

    /// <summary>Only to look at.</summary>
    public static SubForm2 CreateLookRegion(Prefecture prefecture = null) => new(TYPE_REGION_2) { mode_ = REGION_MODE_LOOK, prefecture_ = prefecture };

    private Prefecture ShownPrefecture => regionPages_[select_];

    private bool IsHome => ShownPrefecture == Boss.GetPrefecture();

    private void InitRegion()
    {
        regionPages_ = [.. Boss.GetRegion().GetEnablePrefecture()];
        // IndexOf gives -1 for a prefecture that isn't enabled, and Max turns that into the first
        // page.
        select_ = Math.Max(regionPages_.IndexOf(prefecture_ ?? Boss.GetPrefecture()), 0);
    }

    private bool ProRegion()
    {
        formMan_.DrawAllForms();
        // Cleared before it is judged, so one answer is acted on once. After a no, the update goes
        // on with the keys as usual.
        if (dialog_ is { } question)
        {
            dialog_ = null;
            if (question.result_ == 0)
            {
                return Move(ShownPrefecture);
            }
        }
        int across = (IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0);
        if (across != 0)
        {
            TurnRegion(across);
        }
        int guests = ShownPrefecture.GetCustomerLength();
        // Adding the number of guests first keeps the sum from going negative: with 5 guests, up
        // from guest 0 gives (0 + 5 - 1) % 5 = 4. The number is also the divisor, so a page needs
        // at least one place for a guest, found or not.
        selectX_ = (selectX_ + guests + (IsPushKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_UP) ? 1 : 0)) % guests;
        if (IsPushBack)
        {
            return Pop();
        }
        return !IsPushSelect || (value1_ == REGION_MOVE ? AskToMove(ShownPrefecture) : ShowGuests());
    }

    /// <summary>The keys go over both buttons of a page, and then to the next page.</summary>
    private void TurnRegion(int step)
    {
        int button = value1_ + step;
        // The "or" belongs to the pattern, so look mode skips this whole branch and turns the page
        // at once. In move mode, right from guests gives 1 and stays on the page; right from move
        // gives 2 and goes on.
        if (mode_ == REGION_MODE_MOVE && button is REGION_GUESTS or REGION_MOVE)
        {
            value1_ = button;
            return;
        }
        // Wraps at both ends: with 3 pages, left from page 0 gives (0 + 3 - 1) % 3 = 2.
        select_ = (select_ + regionPages_.Count + step) % regionPages_.Count;
        // Going left enters the page from its right side, so the move button is chosen there;
        // otherwise it is the guests button.
        value1_ = mode_ == REGION_MODE_MOVE && step < 0 ? REGION_MOVE : REGION_GUESTS;
        // The pages can have different numbers of guests, so an old index might not exist on the
        // new one.
        selectX_ = 0;
    }

    private bool ShowGuests()
    {
        var guests = ShownPrefecture.GetEnableCustomer();
        var chosen = ShownPrefecture.GetCustomer(selectX_);
        // A guest who isn't discovered is null and not found in the list; the details then begin
        // with the first one.
        return Push(new SubForm(TYPE_CUSTOMER_INFO) { guests_ = [.. guests], focus_ = Math.Max(guests.IndexOf(chosen), 0) });
    }

    private bool AskToMove(Prefecture place)
    {
        // The obstacles are tested in the order home, visiting friend, money, and the first that
        // applies is the one told.
        if (IsHome)
        {
            return Push("出店中です");
        }
        if (!Boss.invitationFriend_.IsEmpty())
        {
            return Push("フレンドが撤退するまで<br>移転できません");
        }
        // The assignment inside the second branch stores only the yes/no question here, since
        // ProRegion takes dialog_ for the answer to it.
        return Push(Boss.GetMoney() < place.cost_ ? Boss.CreateLowMoneyDialog(place.cost_)
            : dialog_ = MakeDialog(LT("<0>へ<br>移動しますか", place.name_), BUTTONSTR_HAI_IIE));
    }

    private bool Move(Prefecture place)
    {
        place.new_ = Lib.NO;
        Pop();
        // The money isn't taken here: the callback does it when the new form calls it, so leaving
        // that form without the call costs nothing.
        return Push(CreateChangeRegion(place, () => Boss.AddMoney(Player.MONEY_TYPE_OTHER, -place.cost_)));
    }

    private void DrawRegion(Graphics g)
    {
        var place = ShownPrefecture;
        DrawWindow(g, 222, 235, 0, WINDOW_OFFSET_Y, "販売地域の選択", select_, regionPages_.Count);
        DrawMiddle(g, place.name_, 50, 21, 122, 16, AppData.COLOR_FONT_BLACK);
        DrawNew(g, 10, 23, place.new_ == 0);
        apdat_.DrawBox(g, 9, 38, 204, 166);
        place.GetRegion().Draw(g, 23, 41, true);
        DrawMood(g, 0, "活気", RESWINDOW_SEB_REGION_GAUGE_0, place.GetVibrancyRatio());
        DrawMood(g, 1, "食欲", RESWINDOW_SEB_REGION_GAUGE_1, place.GetAppetiteRatio());
        TextLayout.Draw(g, "客Lv合計", 101, 77, 70, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_MIDDLE, false);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, place.GetTotalLv(), 204, 79, 0, Graphics.ANCHOR_RIGHT);
        // Centres the row of guests around x = 111: 5 guests take 125 pixels, half of it is 62,
        // and the row starts at 49.
        int left = 111 - place.GetCustomerLength() * GUEST_STEP / 2;
        for (int i = 0; i < place.GetCustomerLength(); i++)
        {
            DrawRegionGuest(g, place.GetCustomer(i), left + GUEST_STEP * i, i);
        }
        DrawGuestPanel(g, place.GetCustomer(selectX_));
        bool moves = mode_ == REGION_MODE_MOVE;
        DrawSelectBox(
            g, "お客情報", moves ? 61 : 111, 208, 86, Graphics.ANCHOR_CENTER, true, value1_ == REGION_GUESTS, Drug(Tv(GameView.VALUE_1, REGION_GUESTS), 1));
        if (moves)
        {
            DrawMoveButton(g, place);
        }
    }

    /// <summary>It can be pressed in any case, and then tells why the shop can't move.</summary>
    private void DrawMoveButton(Graphics g, Prefecture place)
    {
        string cost = AppData.CommaSeparate(place.cost_);
        // A price that can't be paid is shown in red; at home the price gives way to the note that
        // the shop is already there.
        string text = IsHome ? "出店中です" : LT("<0>Ｇで移動", Boss.GetMoney() < place.cost_ ? $"<co=ff1919>{cost}</co>" : cost);
        DrawSelectBox(
            g, text, 161, 208, 100, Graphics.ANCHOR_CENTER, true, value1_ == REGION_MOVE, Drug(Tv(GameView.VALUE_1, REGION_MOVE), 1));
    }

    private static void DrawMood(Graphics g, int row, string label, int gauge, int ratio)
    {
        // Row 0 lies at 41 and row 1 at 59; the row also picks the picture of the icon.
        int y = 41 + 18 * row;
        apdat_.resGame_.DrawSeb(g, 99, y, RESGAME_SEB_REGION_STATE_ICON, row);
        DrawMiddle(g, label, 115, y, 36, 15, AppData.COLOR_FONT_BLUE);
        Lib.DrawMater(g, apdat_.resWindow_, gauge, 151, y + 5, ratio);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, ratio, 210, y + 4, 0, Graphics.ANCHOR_RIGHT);
    }

    private void DrawRegionGuest(Graphics g, Customer guest, int x, int i)
    {
        if (i == selectX_)
        {
            g.FillRect(x, 104, GUEST_STEP, 38, AppData.COLOR_COMMAND_BG);
        }
        // Registered before the test for null, so that an undiscovered guest can be chosen too;
        // the panel then shows question marks.
        AddTouch(g, x, 96, GUEST_STEP, 46, Enter(Tv(GameView.VALUE_SELECT_X, i)));
        if (guest == null)
        {
            apdat_.resWindow_.DrawSeb(g, x + 12, 139, RESWINDOW_SEB_UNDISCOVERD);
            return;
        }
        guest.Draw(g, x + 12, 139, RESBODY_SEB_WAIT_DOWN, 0, null);
        if (!guest.IsLvMax())
        {
            g.FillRect(x + 5, 141, 14, 3, Palette.Sumi[0]);
            // The bar is at most 12 pixels wide inside its 14 pixel frame: 50 percent gives 6, and
            // by integer division less than 9 percent gives 0.
            g.FillRect(x + 6, 142, guest.GetNextExpRatio() * 12 / 100, 1, Palette.Leaf[3]);
        }
        if (guest.IsRegular())
        {
            apdat_.resWindow_.DrawSeb(g, x + 4, 106, RESWINDOW_SEB_REGULAR_STAR);
        }
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, guest.lv_, x + 12, 95, 0, Graphics.ANCHOR_CENTER);
    }

    /// <summary>The chosen guest's name, and the favourite bowl as far as it is known.</summary>
    private static void DrawGuestPanel(Graphics g, Customer guest)
    {
        DrawShopBox(g, 11, 145, 199, 57);
        // The boxes appear all together once one entry of giftGet_ is Lib.NO. Until then gifts is
        // 0, and the name gets the full width.
        int gifts = guest != null && Array.IndexOf(guest.giftGet_, Lib.NO) >= 0 ? guest.gift_.Length : 0;
        DrawMiddle(g, guest?.name_ ?? "? ? ? ? ?", 20, 148, 181 - 16 * gifts, 15, AppData.COLOR_FONT_BLACK);
        if (guest == null)
        {
            return;
        }
        for (int i = 0; i < gifts; i++)
        {
            int box = guest.gift_[i][1] == 0 ? RESGAME_SEB_GIFT_RARE_BOX : RESGAME_SEB_GIFT_BOX;
            // The boxes are right-aligned next to the shortened name: with 3 gifts the name ends
            // at 153 and the boxes are drawn at 161, 177 and 193. giftGet_ needs an entry for each
            // gift.
            apdat_.resGame_.DrawSeb(g, 201 - 16 * (gifts - i) + 8, 151, box, guest.giftGet_[i] == 0 ? 1 : 0);
        }
        // Either the favourite bowl or the progress towards finding it is shown, never both.
        if (guest.IsLikeFound())
        {
            guest.DrawRamenFeature(g, 22, 167, null, null);
            return;
        }
        apdat_.resGame_.DrawSeb(g, 34, 173, RESGAME_SEB_LISTENING_ICON);
        apdat_.DrawGameWord(g, 54, 176, RESGAME_SEB_C_LIKE_FOUND_FONT);
        Lib.DrawMater(g, apdat_.resGame_, RESGAME_SEB_C_REGULAR_GAUGE, 138, 178, guest.GetLikeFoundRatio());
    }
}
