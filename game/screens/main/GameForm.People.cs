namespace form;

/// <summary>Panels about people: who is followed, and what was learnt about a guest.</summary>
public partial class GameForm
{
    private static void DrawHumanInfo(Graphics g, HumanBase human)
    {
        switch (human)
        {
            case HumanClerk clerk:
                DrawClerkInfo(g, clerk);
                break;
            case HumanCustomer { reviewer_: 1 } guest:
                DrawGuestInfo(g, guest);
                break;
            default:
                DrawBar(g, RESGAME_SEB_BTMBAR, Bottom - BAR_HEIGHT);
                g.DrawString2("審査員", 10, Bottom - 16, 0, AppData.COLOR_FONT_BLACK);
                break;
        }
    }

    private static void DrawClerkInfo(Graphics g, HumanClerk clerk)
    {
        int top = Bottom - BAR_HEIGHT, right = BarWidth;
        DrawBar(g, RESGAME_SEB_BTMBAR, top);
        if (clerk.storeInfo_ is { } store && store.IsEnemyStore())
        {
            g.DrawString2(LT("<0>の店員", LT(store.enemyInfo_.GetModel().name_)), 9, top + 6, 0, AppData.COLOR_FONT_BLACK);
            return;
        }
        TextLayout.Draw(
            g, clerk.clerk_.name_, 7, top + 5, 76, 13, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE, false);
        g.DrawString2("体力", 83, top + 3, 0, AppData.COLOR_FONT_BLUE);
        Lib.DrawMater(g, apdat_.resGame_, RESGAME_SEB_EAT_END_GAUGE, 84, top + 15, clerk.GetPhysicalRatio());
        for (int i = 0; i < 3; i++)
        {
            int value = clerk.GetParam(i), x = right - 92 + 43 * i;
            bool large = value > 999;
            apdat_.resWindow_.DrawSeb(g, right - 133 + 43 * i, top + 3, RESWINDOW_SEB_CLERK_STATUS_ICON, i);
            apdat_.DrawNumImage(
                g, large ? RESCOM_SEB_NUM_MINI : RESCOM_SEB_NUM_YELLOW_2, value, x, top + (large ? 8 : 6), 0, Graphics.ANCHOR_RIGHT);
        }
    }

    private static void DrawGuestInfo(Graphics g, HumanCustomer guest)
    {
        int top = Bottom - HIGH_BAR, right = BarWidth;
        Customer model = guest.GetModel();
        bool regular = model.IsRegular();
        DrawBar(g, RESGAME_SEB_BTMBAR_2, top);
        GameView.GetInstance().AddTouch(g, GameView.ID_KEYCLICK, 0, top, right, HIGH_BAR, GameView.KEYID_SELECT);
        model.DrawHead(g, 14, top + 18, regular ? Customer.HEAD_SMILE : Customer.HEAD_NORMAL);
        if (regular)
        {
            apdat_.resWindow_.DrawSeb(g, 2, top, RESWINDOW_SEB_REGULAR_STAR);
        }
        TextLayout.Draw(
            g, model.name_, 23, top + 6, 56, 12, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE, false);
        if (Player.IsMainShop())
        {
            DrawGuestLoyalty(g, model, top, right);
        }
        else
        {
            DrawGuestAppetite(g, guest, top, right);
        }
        if (model.IsLikeFound())
        {
            DrawGuestLevel(g, guest, model, top + 20, right);
        }
        else if (Player.IsMainShop())
        {
            apdat_.resGame_.DrawSeb(g, right - 155, top + 20, RESGAME_SEB_LISTENING_ICON);
            apdat_.DrawGameWord(g, right - 137, top + 23, RESGAME_SEB_C_LIKE_FOUND_FONT);
            Lib.DrawMater(g, apdat_.resGame_, RESGAME_SEB_C_REGULAR_GAUGE, right - 54, top + 25, model.GetLikeFoundRatio());
        }
        else
        {
            g.DrawString2("本店で聞き取りできます", right / 2, top + 23, Graphics.ANCHOR_CENTER, AppData.COLOR_FONT_BLACK);
        }
    }

    /// <summary>How near the guest is to coming regularly, or to the next gift.</summary>
    private static void DrawGuestLoyalty(Graphics g, Customer model, int top, int right)
    {
        var game = apdat_.resGame_;
        int x = right - 155, gift = model.GetGiftIndex();
        apdat_.DrawGameWord(g, x, top + 5, RESGAME_SEB_C_REGULAR_FONT, !model.IsRegular() ? 0 : gift >= 0 ? 1 : 2);
        if (!model.IsRegular() || gift >= 0)
        {
            Lib.DrawMater(
                g, game, RESGAME_SEB_C_REGULAR_GAUGE, right - 114, top + 8, model.IsRegular() ? model.GetGiftRatio() : model.GetRegularRatio());
        }
        apdat_.DrawGameWord(g, right - 63, top + 5, RESGAME_SEB_C_PASS_FONT);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, model.PassPoint(), right - 31, top + 7, 0, Graphics.ANCHOR_CENTER);
        apdat_.resCom_.DrawSeb(g, right - 19, top + 7, RESCOM_SEB_TEN);
    }

    private static void DrawGuestAppetite(Graphics g, HumanCustomer guest, int top, int right)
    {
        var game = apdat_.resGame_;
        int full = guest.GetSatietyRatio();
        apdat_.DrawGameWord(g, right - 142, top + 6, RESGAME_SEB_SATIETY_INTEREST_FONT, 1);
        guest.DrawInterestGauge(g, right - 117, top + 6);
        game.DrawSeb(g, right - 89, top + 6, RESGAME_SEB_SATIETY_ICON, full >= 100 ? 2 : full >= 50 ? 1 : 0);
        Lib.DrawMater(g, game, RESGAME_SEB_SATIETY_GAUGE, right - 75, top + 9, Math.Min(full, 100));
        apdat_.resWindow_.DrawSeb(g, right - 46, top + 4, RESWINDOW_SEB_CUSTOMER_ICON);
        Lib.DrawMater(g, game, RESGAME_SEB_SATIETY_GAUGE, right - 29, top + 9, Lib.GetRatio(guest.haveMoney_, guest.haveMoneyMax_));
    }

    private static void DrawGuestLevel(Graphics g, HumanCustomer guest, Customer model, int top, int right)
    {
        var window = apdat_.resWindow_;
        window.DrawSeb(g, 7, top + 2, RESWINDOW_SEB_LV);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, model.lv_, 44, top + 2, 0, Graphics.ANCHOR_RIGHT);
        window.DrawSeb(g, 48, top, RESWINDOW_SEB_NEXT);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_MINI_WHITE, model.GetNextExp(), 97, top, 0, Graphics.ANCHOR_RIGHT);
        Lib.DrawMater(g, window, RESWINDOW_SEB_EXP_GAUGE, 48, top + 9, model.GetNextExpRatio());
        int[] icons = [right - 141, right - 83, right - 46], numbers = [right - 85, right - 49, right - 6];
        for (int i = 0; i < 3; i++)
        {
            window.DrawSeb(g, icons[i], top, RESWINDOW_SEB_CUSTOMER_ICON, i);
            long value = i == 0 ? model.GetShowParam(0) : guest.GetParam(i);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_MINI, value, numbers[i], top + 5, 0, Graphics.ANCHOR_RIGHT);
        }
    }
}
