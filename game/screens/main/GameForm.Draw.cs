namespace form;

/// <summary>Everything around the map, in the order in which it is drawn.</summary>
public partial class GameForm
{
    private const int BANNER_Y = 43;

    /// <summary>How far above a sleeper's feet his sign hangs.</summary>
    private const int SLEEPER_HEIGHT = 34;

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        bool isCovered = formMan_.GetTopForm() is SubForm { Screen.IsSpeech: false };
        if (IsBuildState() || isCovered)
        {
            // Every page tells the same sum, and so does the builder.
            gains_.Count();
        }
        if (isCovered)
        {
            apdat_.ForgetReadAnswer();
        }
        if (IsNoDraw())
        {
            coins_.Clear();
            return;
        }
        FitView();
        MoveAside();
        DrawTouchAreas(g);
        DrawMainArea(g);
        if (!IsBuildState())
        {
            DrawStatus(g);
        }
        DrawSideButtons(g);
        int bottom = GameView.GetInstance().WholeHeight - (Desk.IsWide ? Taken.Bottom : 0);
        shelf_.Draw(g, PointedRival ?? (IsBuildState() || state_ == STATE_LOG_PAGE ? LookedAtShop() : sideButtons_.Shop), BarWidth, bottom, builds: IsBuildState(), opens: IsWatched && Player.CanCook);
        if (ShowsNews)
        {
            DrawNews(g);
        }
        coins_.Draw(g, this, cloth_.Purse);
        if (IsWatched)
        {
            gains_.Draw(g, TownWidth, StatusY, cloth_);
        }
        HangCatalogue();
        if (Active())
        {
            catalogue_?.Draw(g, false);
        }
        mode_.Draw(g);
        if (IsWatched)
        {
            var town = Town(g);
            Player.DrawEconomy(town.At(0, 0, mode_.CoversTown ? ViewWidth : town.Width, town.Height), (int)sideButtons_.Place.Width);
        }
        DrawFade(g);
    }

    private void DrawNews(Graphics g)
    {
        if (IsBuildState() && (NewsWait || apdat_.popupBuff_.Count == 0) && mode_.Advice is var (text, price))
        {
            NewsSlip.DrawAdvice(g, Bottom, text, price);
        }
        else
        {
            news_.Draw(g, Bottom, isMoveOnState());
        }
        if (state_ == STATE_MAIN && Player.fes_ == null && focus_ == null && chipInfoFrame_ == 0 && apdat_.IsDrawBackBar())
        {
            DrawQuietNews(g);
        }
        else
        {
            sale_.MakeWay();
        }
    }

    /// <summary>As long as there is no other news: what to play for next, and the latest sale over the keys or, upright, over the goal.</summary>
    private void DrawQuietNews(Graphics g)
    {
        if (Player.sugoroku_ == null)
        {
            int goalEnd = NewsSlip.EndOfGoal(goal_.Text);
            sale_.Draw(g, Desk.IsWide ? Bottom : Bottom + NewsSlip.OVER - (goalEnd == 0 ? 0 : NewsSlip.HEIGHT), Desk.IsWide ? goalEnd : 0);
        }
        if (goal_.Text is { Length: > 0 } goal)
        {
            NewsSlip.DrawGoal(g, Bottom, goal, goal_.Page == null ? -1 : VALUE_GOAL);
        }
    }

    /// <summary>Whether a screen covers this one as a whole.</summary>
    public bool IsNoDraw()
    {
        if (state_ == STATE_SUGOROKU)
        {
            return true;
        }
        for (int i = formMan_.GetFormsNum() - 1; i >= 0; i--)
        {
            if (formMan_.GetForm(i) is SubForm { Screen: NoodleScreen or SoupScreen or BowlScreen or ToppingScreen or RallyScreen or FestivalScreen })
            {
                return true;
            }
        }
        return false;
    }

    private void DrawFade(Graphics g)
    {
        int dark = Graph.Easing(255, 0, FADE_FRAMES, fadeFrame_, 0);
        if (dark > 0)
        {
            var view = GameView.GetInstance();
            Lib.FillAlpha(g, true, Graphics.BLACK, 0, 0, view.GetGameWidth(), view.GetGameHeight(), dark);
        }
    }

    private void DrawTouchAreas(Graphics g)
    {
        if (Active() && mode_.MovesMap)
        {
            GameView.GetInstance().AddDragTouch(g, GameView.ID_CAMERA, VIEW_X, VIEW_Y, ViewWidth, ViewHeight - (Desk.IsWide || Taken.Bottom == 0 ? 0 : Taken.Bottom + Shelf.Height), 0, TouchOption.FLAG_TOP_PRIORITY);
        }
    }

    private void DrawMainArea(Graphics g)
    {
        var picture = offGameScreen_ is { IsEmpty: false } ? offGameScreen_.Image : null;
        if (picture != null)
        {
            (picture.Covered, picture.IsRenderBalloon) = (Active() ? sideButtons_.Place : default, false);
            g.DrawScaledImage(picture, VIEW_X, VIEW_Y, ViewWidth, ViewHeight, VIEW_X, VIEW_Y, GetGameWidth(), GetGameHeight());
        }
        if (!IsBuildState() && !apdat_.IsQualityLow())
        {
            int darkness = LampLight.GetDarkness(apdat_.GetTimeZoneColor());
            DrawDrift(g, darkness);
            DrawGuestWeather(g, darkness);
        }
        if (picture != null)
        {
            // No weather makes words hard to read, and neither a page nor a festival cuts them off.
            int width = Free.Right;
            g.DrawBalloons(picture, VIEW_X, VIEW_Y, width, ViewHeight, VIEW_X, VIEW_Y, GetGameWidth() * width / ViewWidth, GetGameHeight());
            picture.IsRenderBalloon = true;
        }
        DrawUpperCloth(g);
        if (CurrentMap == null)
        {
            return;
        }
        DrawOutlineHints(g);
        DrawHeldEdges(g);
        if (IsWatched && Player.CanCook)
        {
            DrawRivalButtons(g);
            DrawStandstills(g);
        }
        DrawDetailsButton(g);
        DrawUnderInfo(g);
    }

    /// <summary>Snow falls wherever it lies, and nothing drifts through a winter without it.</summary>
    private void DrawDrift(Graphics g, int darkness)
    {
        int shown = apdat_.ShownSeason;
        if (Player.IsRainy)
        {
            SeasonDrift.DrawRain(g, new Area(null, g, VIEW_X, VIEW_Y, ViewWidth, ViewHeight), camX_, camY_, darkness, loopCounter_);
        }
        else if (shown == AppData.WINTER || shown == apdat_.Season)
        {
            SeasonDrift.Draw(g, new Area(null, g, VIEW_X, VIEW_Y, ViewWidth, ViewHeight), camX_, camY_, shown, darkness, loopCounter_);
        }
    }

    /// <summary>It snows on a guest from the north, and on nobody else.</summary>
    private void DrawGuestWeather(Graphics g, int darkness)
    {
        if (CurrentMap?.GuestShop is not { } shop || Neighbour.WeatherOf(shop.Friend) is not (>= 0 and var season))
        {
            return;
        }
        var (top, left, right, bottom) = (shop.chips_[0][0], shop.chips_[^1][0], shop.chips_[0][^1], shop.chips_[^1][^1]);
        var (x, y) = ToView(left.GetDrawX(), top.GetDrawY() - 2 * ShopMap.STEP_Y);
        var (endX, endY) = ToView(right.GetDrawX() + 2 * ShopMap.STEP_X, bottom.GetDrawY() + 2 * ShopMap.STEP_Y);
        var place = new Area(null, g, x, y, endX - x, endY - y);
        SeasonDrift.Draw(g, place, 0, 0, season, darkness, loopCounter_);
    }

    /// <summary>A mark over every rival's shop.</summary>
    private void DrawRivalButtons(Graphics g)
    {
        g.SetClip(VIEW_X, VIEW_Y, ViewWidth, ViewHeight);
        for (int i = 0; i < CurrentMap.stores_.Size(); i++)
        {
            var store = CurrentMap.stores_.ElementAt(i);
            if (store.IsEnemyStore())
            {
                int[] centre = CurrentMap.GetCellCenter(store.parentX_, store.parentY_);
                var (x, y) = ToView(centre[0], centre[1] - 50);
                AddTouchShortcut(g, GameView.ID_UP, SHORTCUT_BATTLE, x, Math.Max(y, VIEW_Y + 17), VALUE_SHOP_ICON + i, false);
            }
        }
        g.ClearClip();
    }

    /// <summary>Where a shop stands still because nobody works there or somebody sleeps, a sign says so, and leads to the staff.</summary>
    private void DrawStandstills(Graphics g)
    {
        Town(g).Clip();
        for (int i = 0; i < CurrentMap.stores_.Size(); i++)
        {
            var store = CurrentMap.stores_.ElementAt(i);
            if (!store.IsPlayerStore())
            {
                continue;
            }
            if (store.GetMissingStaff() is { } missing)
            {
                int[] middle = CurrentMap.GetStoreMiddle(store);
                DrawStaffSign(g, i, middle[0], middle[1], Icon.Person, missing);
            }
            else if (store.FindSleeper() is { } sleeper)
            {
                int[] foot = sleeper.GetDrawPos();
                DrawStaffSign(g, i, foot[0], foot[1] - SLEEPER_HEIGHT, Icon.Moon, sleeper.Job.IsCooking ? "厨房は、うたた寝中" : "接客は、うたた寝中");
            }
        }
        g.PopClip();
    }

    /// <param name="x">The middle of its lower edge on the map.</param>
    private void DrawStaffSign(Graphics g, int store, int x, int y, Icon icon, string text)
    {
        const int HEIGHT = 17, ICON = 17, EDGE = 5, GAUGES = 66, GAUGES_HEIGHT = 40;
        string words = MyFormBase.LT(text);
        int width = ICON + Letters.Bold.StringWidth(words) + EDGE;
        (x, y) = ToView(x, y);
        (x, y) = (x - width / 2, y - HEIGHT);
        bool isSeen = x + width > VIEW_X && x < VIEW_X + TownWidth && y + HEIGHT + SLEEPER_HEIGHT > StatusY;
        if (isSeen)
        {
            // Neither the cloth, the edge of the view nor the gauges in its upper corner cut the words off.
            y = Math.Max(y, StatusY + EDGE);
            int right = VIEW_X + TownWidth - (y < StatusY + GAUGES_HEIGHT ? GAUGES : 0);
            x = Math.Max(Math.Min(x, right - width - EDGE), VIEW_X + EDGE);
        }
        var place = new Area(null, g, x, y, width, HEIGHT);
        var sign = place.At(0, loopCounter_ / 8 % 2, width, HEIGHT);
        sign.Plate(Palette.Shu[1], sign.IsHovered ? Palette.Amber[4] : Palette.Cream[4]);
        sign.At(2, 1, 14, 14).Icon(icon);
        sign.Inset(ICON, 0, 0, 0).Text(words, letters: Letters.Bold);
        place.Press(GameView.ID_UP, VALUE_STAFF + store);
    }

    private void DrawStatus(Graphics g)
    {
        int width = TownWidth;
        DrawRegionState(g);
        if (!Active())
        {
            return;
        }
        if (IsBannerFree && !gains_.IsShown)
        {
            DrawMapChangeEffect(g, width - 48, BANNER_Y);
        }
        if (state_ == STATE_MAIN)
        {
            Player.DrawTrophy(g, width, BANNER_Y, loopCounter_);
            Player.DrawGuestGift(g, width, BANNER_Y);
            DrawUsedItems(g);
        }
    }

    /// <summary>What works right now, and how long still.</summary>
    private void DrawUsedItems(Graphics g)
    {
        int x = 2 + 50 * (Desk.IsWide ? 1 : sideButtons_.UprightCount), y = 82;
        Span<char> digits = stackalloc char[2];
        foreach (int[] item in Player.useItem_)
        {
            apdat_.itemList_[item[0]].DrawIcon(g, x + 4, y - 31, false);
            TwoDigits(digits, item[1] / 60);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_ITEM_TIME, digits, x + 17, y, 0, Graphics.ANCHOR_RIGHT);
            apdat_.resCom_.DrawSeb(g, x + 17, y, RESCOM_SEB_NUM_ITEM_TIME, 10);
            TwoDigits(digits, item[1] % 60);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_ITEM_TIME, digits, x + 29, y, 0, Graphics.ANCHOR_RIGHT);
            y += 41;
        }
    }

    private static void TwoDigits(Span<char> digits, int value) => (digits[0], digits[1]) = ((char)('0' + value / 10 % 10), (char)('0' + value % 10));
}
