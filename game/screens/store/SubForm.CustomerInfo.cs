/*
 * Shows a window about one guest at a time, with a profile tab and a tab for tastes. It is opened
 * either with a list of guests, through which left and right leaf, or with one person on the map,
 * whose model InitCutomerInfo then fetches. TurnToGuest moves focus_ and prepares the texts in
 * guestFigures_ together, so DrawGuestProfile can print them without working them out again.
 * select_ holds the open tab. Where Walker is set, what he has at the moment takes the place of
 * the model's figures.
 */
namespace form;

/// <summary>What is known about guests: who they are, what they like, and what they bring. One page for each.</summary>
public partial class SubForm
{
    private const int GUEST_PROFILE = 0, GUEST_TASTE = 1;

    private static readonly string[] guestViews_ = ["お客さん", "好み"];

    internal static readonly Screen guestScreen_ = new Screen<SubForm>(TYPE_CUSTOMER_INFO)
    {
        Init = form => form.InitCutomerInfo(), Update = form => form.ProCutomerInfo(), Draw = (form, g) => form.DrawCutomerInfo(g),
    };

    /// <summary>
    /// Null after CreateHumanCustomerInfo until InitCutomerInfo fills it. It has to hold at least
    /// one guest, since TurnToGuest indexes it as soon as the form starts.
    /// </summary>
    public Customer[] guests_;

    /// <summary>The three figures in words.</summary>
    private readonly string[] guestFigures_ = new string[3];

    public static SubForm CreateCustomerInfo(IEnumerable<Customer> vec) => new(TYPE_CUSTOMER_INFO) { guests_ = [.. vec] };

    /// <summary>About somebody on the map, with what he has on him.</summary>
    public static SubForm CreateHumanCustomerInfo(HumanCustomer human) => new(TYPE_CUSTOMER_INFO) { human_ = human };

    /// <summary>
    /// Null when the form was opened from a list, for human_ isn't set then. The other methods test
    /// this to choose between the figures of the person and those of the model.
    /// </summary>
    private HumanCustomer Walker => human_ as HumanCustomer;

    private void InitCutomerInfo()
    {
        // Walker is only asked when no list was given, which is the one case where it must not be
        // null.
        guests_ ??= [Walker.GetModel()];
        TurnToGuest(focus_);
    }

    /// <summary>
    /// Go through this method to change the guest; setting focus_ alone would leave the figures of
    /// the guest before.
    /// </summary>
    private void TurnToGuest(int index)
    {
        focus_ = index;
        var guest = guests_[index];
        guestFigures_[0] = YEN(Walker?.haveMoney_ ?? guest.GetShowParam(0));
        guestFigures_[1] = JString.ValueOf(Walker?.GetParam(1) ?? guest.GetShowParam(1));
        guestFigures_[2] = LT("<0>人まで", Walker?.GetParam(2) ?? guest.GetShowParam(2));
    }

    private bool ProCutomerInfo()
    {
        formMan_.DrawAllForms();
        // Left and right pushed together cancel out to 0, and the guest stays.
        int step = (IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0);
        if (step != 0)
        {
            // Adding the length keeps the remainder from going below zero: with 3 guests, left
            // from 0 gives (0 - 1 + 3) % 3 = 2, the last one. A single guest turns to himself.
            TurnToGuest((focus_ + step + guests_.Length) % guests_.Length);
        }
        if (IsPushKeyRepeat(Canvas.KEY_UP) || IsPushKeyRepeat(Canvas.KEY_DOWN))
        {
            // Swaps 0 and 1, so it works for two tabs only; a third would need another step here
            // and another branch in DrawCutomerInfo.
            select_ = 1 - select_;
        }
        return !IsPushBack || Pop();
    }

    private void DrawCutomerInfo(Graphics g)
    {
        var guest = guests_[focus_];
        DrawWindow(g, 222, 214, 0, WINDOW_OFFSET_Y, "お客情報", focus_, guests_.Length);
        guest.DrawHead(g, 18, 37, guest.IsRegular() ? Customer.HEAD_SMILE : Customer.HEAD_NORMAL);
        TextLayout.Draw(
            g, guest.name_, 30, 21, 88, 15, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE, false);
        apdat_.resWindow_.DrawSeb(g, 124, 23, RESWINDOW_SEB_LV);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, guest.lv_, 156, 23, 0, Graphics.ANCHOR_RIGHT);
        apdat_.resWindow_.DrawSeb(g, 161, 21, RESWINDOW_SEB_NEXT);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_MINI_WHITE, guest.GetNextExp(), 211, 21, 0, Graphics.ANCHOR_RIGHT);
        Lib.DrawMater(g, apdat_.resWindow_, RESWINDOW_SEB_EXP_GAUGE, 161, 30, guest.GetNextExpRatio());
        for (int i = 0; i < guestViews_.Length; i++)
        {
            AddTouch(g, Lib.DrawTab(g, guestViews_[i], 10 + 62 * i, 40, 60, 16, i == select_), Enter(Tv(GameView.VALUE_SELECT, i)));
        }
        if (guest.IsRegular())
        {
            apdat_.resWindow_.DrawSeb(g, 4, 19, RESWINDOW_SEB_REGULAR_STAR);
        }
        if (select_ == GUEST_PROFILE)
        {
            DrawGuestProfile(g, guest);
        }
        else
        {
            RamenRecipe.DrawCustomerParamGraph(g, guest, 6, 57);
            RamenRecipe.DrawCustomerParamBox(g, guest, 125, 57, 90);
            DrawLabelled(g, 10, 180, 202, 18, 96, "合計獲得点数", Palette.Indigo);
            DrawNumber(g, 108, 180, 102, 18, guest.exp_);
        }
    }

    private void DrawGuestProfile(Graphics g, Customer guest)
    {
        apdat_.DrawBox(g, 9, 55, 204, 151);
        g.FillRect(15, 61, 44, 42, Palette.Leaf[4]);
        // Keeps the figure within the green field. The clip must be popped before the gifts are
        // drawn, as they lie outside it.
        g.ClipRect(15, 61, 44, 42, true);
        guest.Draw(g, 37, 99, RESBODY_SEB_WAIT_DOWN, apdat_.resBody_.seb[RESBODY_SEB_WAIT_DOWN].GetCurFrame(), null);
        g.PopClip();
        DrawGifts(g, guest, 62, 62);
        if (Walker != null)
        {
            // The ratio can pass 100, so the gauge is capped while the icon goes by the full
            // value: 120 gives icon 2 and a gauge of 100, 60 gives icon 1, and 49 gives icon 0.
            int full = Walker.GetSatietyRatio();
            apdat_.resGame_.DrawSeb(g, 62, 90, RESGAME_SEB_SATIETY_ICON, full >= 100 ? 2 : full >= 50 ? 1 : 0);
            Lib.DrawMater(g, apdat_.resGame_, RESGAME_SEB_SATIETY_GAUGE, 76, 93, Math.Min(full, 100));
        }
        for (int i = 0; i < guestFigures_.Length; i++)
        {
            int y = 61 + 19 * i;
            // The first figure is the money in hand when there is a walker, so its label changes
            // on the same condition as in TurnToGuest.
            DrawLabelled(g, 112, y, 96, 18, 42, i == 0 && Walker != null ? "所持金" : Customer.PARAM_LIST[i], Palette.Leaf);
            DrawMiddle(g, guestFigures_[i], 157, y + 1, 49, 16, AppData.COLOR_FONT_BLACK);
        }
        // Until the guest's likes are found, the gauge shows how far the player has got with
        // finding them.
        if (guest.IsLikeFound())
        {
            guest.DrawRamenFeature(g, 22, 124, null, null);
        }
        else
        {
            apdat_.resGame_.DrawSeb(g, 30, 130, RESGAME_SEB_LISTENING_ICON);
            apdat_.DrawGameWord(g, 50, 133, RESGAME_SEB_C_LIKE_FOUND_FONT);
            Lib.DrawMater(g, apdat_.resGame_, RESGAME_SEB_C_REGULAR_GAUGE, 134, 135, guest.GetLikeFoundRatio());
        }
        DrawPaleBlueBox(g, 15, 162, 192, 38);
        DrawMiddle(g, guest.comment_, 20, 164, 182, 34, AppData.COLOR_FONT_BLACK, 3);
    }

    /// <summary>The gifts that the guest has brought and will bring, and how near the next one is.</summary>
    private static void DrawGifts(Graphics g, Customer guest, int x, int y)
    {
        for (int i = 0; i < guest.gift_.Length; i++)
        {
            // A 0 in the second number of a gift picks the rare box. The frame is 1 as long as
            // giftGet_ is 0 for that gift, so giftGet_ needs an entry for each gift.
            int box = guest.gift_[i][1] == 0 ? RESGAME_SEB_GIFT_RARE_BOX : RESGAME_SEB_GIFT_BOX;
            apdat_.resGame_.DrawSeb(g, x + 16 * i, y, box, guest.giftGet_[i] == 0 ? 1 : 0);
        }
        // One gauge serves two ends: the way to becoming a regular, and after that the way to the
        // next gift. It is left out for a regular whose gift index is negative.
        if (!guest.IsRegular() || guest.GetGiftIndex() >= 0)
        {
            int ratio = guest.IsRegular() ? guest.GetGiftRatio() : guest.GetRegularRatio();
            Lib.DrawMater(g, apdat_.resGame_, RESGAME_SEB_C_REGULAR_GAUGE, x, y + 18, ratio);
        }
    }
}
