namespace form;

/// <summary>The top bar and the boxes below it. Other screens draw them over their own picture.</summary>
public partial class GameForm
{
    private const int BLINK = 3, DATE_FONT = 10, PLUS_SIGN = 10;

    private bool IsBlinkOn => loopCounter_ / BLINK % 2 == 0;

    /// <param name="offscreen">The money is left out, which moves on while the rest stands.</param>
    public void UpdateOffscreenTopBar(Graphics g, bool offscreen)
    {
        int width = GameView.GetInstance().GetGameWidth();
        int[] calendar = apdat_.save_.ints;
        var (game, com) = (apdat_.resGame_, apdat_.resCom_);
        Lib.DrawWide(g, game, RESGAME_SEB_UPINFOBAR, 0, 0, width);
        game.DrawSeb(g, 3, 6, RESGAME_SEB_RANK);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_RANK, Player.GetStaminaRank(), 44, 5, 0, Graphics.ANCHOR_RIGHT);
        Lib.DrawMater(g, game, RESGAME_SEB_RANK_GAUGE, 2, 17, Player.GetStaminaNextExpRatio());
        com.DrawSeb(g, 50, 4, RESCOM_SEB_SEASON, AppData.GetSeason(calendar[AppData.SAVEI_MONTH]));
        g.PushFont(DATE_FONT);
        g.DrawString2(GetDateText(calendar[AppData.SAVEI_YEAR], calendar[AppData.SAVEI_MONTH]), 94, 2, Graphics.ANCHOR_CENTER, Palette.Cream[4]);
        g.PopFont();
        DrawClock(g, calendar[AppData.SAVEI_SEC]);
        game.DrawSeb(g, width - 112, 6, RESGAME_SEB_ROLL_MONEY);
        if (!offscreen)
        {
            g.DrawString2(GetMoneyText(), width - 7, 7, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLACK);
        }
    }

    public void DrawStamina(Graphics g) => DrawStamina(g, 1, 29);

    public void DrawStamina(Graphics g, int x, int y)
    {
        apdat_.resGame_.DrawSeb(g, x, y, RESGAME_SEB_STAMINA_FRAME);
        if (!Player.IsStaminaMax())
        {
            Lib.DrawTime(g, x + 8, y - 3, Player.GetStaminaTime(), true);
            DrawStaminaBar(g, x + 27, y - 1, 0, 100 - Lib.GetRatio(Player.GetStaminaTime(), Player.GetStaminaRecoveryTime()));
        }
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, Player.GetStamina(), x + 38, y + 3, 0, Graphics.ANCHOR_CENTER);
        DrawStaminaBar(g, x + 27, y + 14, 1, Player.GetStaminaRatio());
    }

    /// <param name="type">0 until the next point, 1 all of it.</param>
    public void DrawStaminaBar(Graphics g, int x, int y, int type, int ratio)
    {
        int[] ramp = type == 0 ? Palette.Indigo : Palette.Amber;
        g.FillRect(x, y, 22, 3, Palette.Sumi[1]);
        g.FillRect(x + 1, y + 1, Math.Clamp(ratio, 0, 100) * 20 / 100, 1, ramp[3]);
    }

    public void DrawGamePoint(Graphics g) => DrawGamePoint(g, GameView.GetInstance().GetGameWidth(), VIEW_Y);

    /// <summary>The box with research points and medals; its parts say where each figure stands.</summary>
    public void DrawGamePoint(Graphics g, int x, int y)
    {
        bool opens = state_ == STATE_MAIN && Active();
        var box = apdat_.resGame_.seb[opens ? RESGAME_SEB_POINTBAR_LONG : RESGAME_SEB_POINT_BAR];
        box.Draw(g, x, y, 0, -1);
        DrawPoints(g, box, 1, x, y, Player.GetResearchPoint(), Player.GetResearchPointRatio());
        DrawPoints(g, box, 3, x, y, Player.GetMedalNum(), Player.GetMedalRatio());
        if (opens && Player.GetResearchPointRatio() >= 100 && MedalItem.IsLineUp(MedalItem.TYPE_POINT_LIMIT_UP))
        {
            DrawPlus(g, box, 2, x, y, VALUE_POINT_LIMIT);
        }
        if (opens && Player.GetMedalRatio() < 100)
        {
            DrawPlus(g, box, 4, x, y, VALUE_MEDALS);
        }
    }

    /// <summary>A figure with a plus leads to the shop that makes it grow.</summary>
    private static void DrawPlus(Graphics g, Seb box, int layer, int x, int y, int value)
    {
        int right = x + box.Get(0, layer).X;
        apdat_.resCom_.DrawSeb(g, right - 40, y + 1, RESCOM_SEB_NUM_LARGE, PLUS_SIGN);
        GameView.GetInstance().AddTouch(g, GameView.ID_UP, right - 59, y, 63, 18, value);
    }

    private void DrawPoints(Graphics g, Seb box, int layer, int x, int y, long value, int ratio)
    {
        Sprite icon = box.Get(0, layer), place = box.Get(0, layer + 1);
        if (layer == 1)
        {
            Player.DrawResearchIcon(g, x + icon.X - 1, y + icon.Y - 1);
        }
        else
        {
            Player.DrawMedalIcon(g, x + icon.X - 1, y + icon.Y - 1);
        }
        int left = x + place.X, top = y + place.Y;
        if (ratio >= 100)
        {
            apdat_.resCom_.DrawSeb(g, left - 21, top + 7, RESCOM_SEB_MAX_MINI);
        }
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_4_1, value, left - 1, top + (ratio >= 100 ? -1 : 1), 0, Graphics.ANCHOR_RIGHT);
        int fill = Math.Clamp(ratio, 0, 100) * 9 / 100;
        g.FillRect(left, top + 1, 2, 9, Palette.Sumi[0]);
        g.FillRect(left, top + 10 - fill, 2, fill, ratio >= 100 ? Palette.Shu[2] : Palette.Leaf[3]);
    }

    /// <summary>How much the people around the shop still like to come, or how popular the town is.</summary>
    public void DrawRegionState(Graphics g)
    {
        int width = GameView.GetInstance().GetGameWidth();
        if (IsBlinkOn && Player.IsCharengeGradeRank())
        {
            apdat_.resGame_.DrawSeb(g, width - 44, VIEW_Y + (Player.nightHighSpeedFrame_ > 0 ? 62 : 22), RESGAME_SEB_GRADE_RANK_OK);
        }
        if (!Player.IsMainShop())
        {
            int x = width - (state_ == STATE_MAIN && Active() ? 166 : 138);
            apdat_.resGame_.DrawSeb(g, x - 16, VIEW_Y, RESGAME_SEB_ALL_POPULAR_MINI);
            apdat_.DrawNumImage(
                g, RESCOM_SEB_NUM_MINI_WHITE, Player.GetMuseumAllPoplar(false), x + 20, VIEW_Y + 9, 0, Graphics.ANCHOR_CENTER);
        }
        else if (Player.CheckDownEnableRegion())
        {
            DrawMoods(g, width - 40);
        }
    }

    private void DrawMoods(Graphics g, int x)
    {
        if (IsMapChangeEffectEnd() && isMoveOnState())
        {
            x -= Graph.Easing(0, 44, NIGHT_FRAMES, Player.nightHighSpeedFrame_, 100);
        }
        Prefecture place = Player.GetPrefecture();
        for (int i = 0; i < 2; i++)
        {
            int ratio = i == 0 ? place.GetVibrancyRatio() : place.GetAppetiteRatio(), left = x + i * 20, fill = ratio * 14 / 100;
            bool low = ratio <= Prefecture.WARNING_RATIO && loopCounter_ % 30 < 15;
            apdat_.resGame_.DrawSeb(g, left, VIEW_Y + 18, RESGAME_SEB_REGION_STATE_ICON, i);
            g.FillRect(left + 15, VIEW_Y + 18, 4, 16, low ? Palette.Shu[2] : Palette.Sumi[0]);
            g.FillRect(left + 16, VIEW_Y + 33 - fill, 2, fill, i == 0 ? Palette.Indigo[4] : Palette.Amber[3]);
        }
        if (IsBlinkOn && place.IsWarning())
        {
            apdat_.resGame_.DrawSeb(g, x, VIEW_Y + 18, RESGAME_SEB_TRANSFER_BALLOON);
        }
    }

    /// <summary>Hours, and minutes in tens: faster ones would only flicker.</summary>
    private static void DrawClock(Graphics g, int seconds)
    {
        Span<char> minutes = [(char)('0' + seconds % HOUR / 600), '0'];
        g.FillRect(71, 12, 46, 11, Palette.Amber[2]);
        g.FillRect(72, 13, 44, 9, Palette.Cream[4]);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_TIME, seconds / HOUR, 93, 14, 0, Graphics.ANCHOR_RIGHT);
        apdat_.resCom_.DrawSeb(g, 93, 14, RESCOM_SEB_NUM_TIME, 10);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_TIME, minutes, 106, 14, 0, Graphics.ANCHOR_RIGHT);
    }

    private long shownMoney_ = -1;
    private string moneyText_, dateText_;
    private (int Year, int Month) shownMonth_;

    /// <summary>Made anew only when the money changed.</summary>
    private string GetMoneyText()
    {
        long money = Player.GetMoney();
        if (shownMoney_ != money)
        {
            (shownMoney_, moneyText_) = (money, LT("<0>Ｇ", Comma(money)));
        }
        return moneyText_;
    }

    private string GetDateText(int year, int month)
    {
        if (shownMonth_ != (year, month))
        {
            (shownMonth_, dateText_) = ((year, month), LT("<0>年 <1>月", $"{year}\t{month}"));
        }
        return dateText_;
    }
}
