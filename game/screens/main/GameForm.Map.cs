namespace form;

/// <summary>The picture of the map: a still layer that is drawn only when something changed, and everything that moves over it.</summary>
public partial class GameForm
{
    /// <summary>The light in which the still layer was drawn.</summary>
    private (int Hour, bool AreShopsDark) light_ = (-1, false);

    /// <summary>Where the camera was as the picture was drawn. It moves on when a page opens.</summary>
    private (int X, int Y) pictured_;

    /// <summary>Large enough for the smallest size of the map, so that zooming needs no other picture.</summary>
    private void GameScreenLayout(out int width, out int height, out Image.Format format, out Image.Filter filterMode)
    {
        width = GameView.GetInstance().WholeWidth * 100 / GetScaleMin() + 1;
        height = GameView.GetInstance().WholeHeight * 100 / GetScaleMin() + 1;
        (format, filterMode) = (Image.Format.ARGB32, Image.Filter.Point);
        var light = (apdat_.GetTimeZoneColor(), apdat_.AreShopsDark);
        if (light_ != light)
        {
            light_ = light;
            resetOffscreen_ = true;
        }
    }

    /// <summary>What lies around the map fills the view at its smallest size.</summary>
    private bool StaticRender(Graphics g, Offscreen offscreen)
    {
        if (Player.GetCurrentMap() is { } map)
        {
            GameScreenLayout(out int width, out int height, out _, out _);
            // The camera goes beyond the map by what windows and buttons cover.
            (width, height) = (Math.Max(width, map.viewW_) + 2 * Desk.WIDTH * 100 / GetScaleMin(), Math.Max(height, map.viewH_) + 2 * VIEW_Y);
            map.DrawOffScreen(g, map.viewX_ + (map.viewW_ - width) / 2, map.viewY_ + (map.viewH_ - height) / 2, width, height, 0, 0);
        }
        resetOffscreen_ = false;
        return true;
    }

    private bool RenderGameScreen(Graphics g, Offscreen offscreen)
    {
        if (IsNoDraw() || CurrentMap is not { } map)
        {
            return true;
        }
        // Nobody walks while a page is open.
        offscreen.MayRest = !Active();
        pictured_ = (camX_, camY_);
        int x = VIEW_X - camX_, y = VIEW_Y - camY_;
        apdat_.CheckQuality();
        map.SetDrawArea(VIEW_X, VIEW_Y, GetGameWidth(), GetGameHeight(), camX_ - VIEW_X, camY_ - VIEW_Y);
        offscreen.SetStaticsTransform(x, y, 0, 1, 1);
        if (resetOffscreen_)
        {
            offscreen.RenderStatics();
        }
        apdat_.ClearZSortObjects();
        DrawShopMap(g, map, GetCursorChip(), x, y);
        if (Active())
        {
            // They would stand there half open as long as a page does.
            Player.DrawParamUpEffect(g, map, x, y);
        }
        return true;
    }

    /// <summary>A cell and what is around it, larger than the town's picture has them. The answer is where the cell's middle is.</summary>
    internal (int X, int Y) DrawNear(Area place, ShopChip chip, int zoom)
    {
        int width = place.Width / zoom, height = place.Height / zoom;
        int middleX = VIEW_X - pictured_.X + chip.GetDrawX() + ShopMap.STEP_X, middleY = VIEW_Y - pictured_.Y + chip.GetDrawY() + ShopMap.STEP_Y;
        int x = Math.Clamp(middleX - width / 2, VIEW_X, VIEW_X + Math.Max(GetGameWidth() - width, 0));
        int y = Math.Clamp(middleY - height * 3 / 5, VIEW_Y, VIEW_Y + Math.Max(GetGameHeight() - height, 0));
        if (offGameScreen_ is { IsEmpty: false } picture)
        {
            place.G.DrawScaledImage(picture.Image, place.X, place.Y, width * zoom, height * zoom, x, y, width, height);
        }
        return (place.X + (middleX - x) * zoom, place.Y + (middleY - y) * zoom);
    }

    private void DrawShopMap(Graphics g, ShopMap map, ShopChip? cursor, int x, int y)
    {
        bool people = Active() || apdat_.save_.ints[AppData.SAVEI_QUALITY] == 0;
        if (cursor != null && IsBuildState())
        {
            mode_.DrawGround(g, cursor, x, y);
        }
        map.Landmark.DrawLife(g, x, y, loopCounter_, ShopMap.TintOf(apdat_.GetTimeZoneColor()));
        apdat_.RegistZSortEffect(map, x, y);
        if (people)
        {
            RegisterWalkers(map, x, y);
        }
        // A press beside the town's walls tells what lies there, and doesn't raise them: that is for whoever looks from there.
        int[] looked = Player.GetCursor();
        map.RegistZSort(x, y, CellAt(looked[0], looked[1]));
        apdat_.Zsort(0);
        apdat_.DrawZSortObjects(g, 0);
        apdat_.ClearZSortObjects();
        foreach (var store in map.stores_)
        {
            store.DrawPopularGauge(g, x, y);
        }
        if (people && !IsBuildState())
        {
            DrawWalkerExtras(g, map, x, y);
        }
        if (cursor != null && IsBuildState())
        {
            mode_.DrawPreview(g, cursor, x, y, loopCounter_ % BLINK_FRAMES < BLINK_FRAMES / 2);
        }
        DrawCursor(g, cursor, x, y);
        if (focus_ != null)
        {
            int[] foot = focus_.GetDrawPos();
            apdat_.resCom_.DrawSeb(g, x + foot[0], y + foot[1] - focus_.GetHeight()[0] - WALKER_HEIGHT, RESCOM_SEB_FINGER_D);
        }
    }

    private void RegisterWalkers(ShopMap map, int x, int y)
    {
        foreach (var list in apdat_.humans_)
        {
            for (int i = 0; i < list.Size(); i++)
            {
                var human = list.ElementAt(i);
                human.isViewArea_ = human.map_ == map && IsInView(human, x, y);
                if (human.isViewArea_)
                {
                    human.RegistZSort(map, i, x, y);
                }
            }
        }
    }

    private bool IsInView(HumanBase human, int x, int y)
    {
        int[] foot = human.GetDrawPos();
        int left = x + foot[0], ground = y + foot[1] - human.GetHeight()[0];
        return left - WALKER_REACH <= VIEW_X + GetGameWidth() && left + WALKER_REACH >= VIEW_X
            && ground - WALKER_HEIGHT <= VIEW_Y + GetGameHeight() && ground >= VIEW_Y;
    }

    private static void DrawWalkerExtras(Graphics g, ShopMap map, int x, int y)
    {
        foreach (var list in apdat_.humans_)
        {
            foreach (var human in list)
            {
                if (human.isViewArea_ && human.map_ == map)
                {
                    human.DrawOpt(g, x, y);
                }
            }
        }
    }

    /// <summary>The frame around the cell and the mark at the pointed place; both rest while nothing is moved.</summary>
    private void DrawCursor(Graphics g, ShopChip? cursor, int x, int y)
    {
        bool shown = IsBuildState() || IsPointing;
        // On the open street there is nothing to press: the hand shows itself only while it moves there.
        bool isIdle = state_ == STATE_MAIN && cursorPressCnt_ == 0 && !HasInfo(cursor);
        if (!Active() || !shown || isIdle || focus_ != null || !mode_.MovesMap)
        {
            return;
        }
        if (cursor != null)
        {
            int left = x + cursor.GetDrawX(), top = y + cursor.GetDrawY();
            if (mode_.Cursor is { } seb)
            {
                var frame = apdat_.resGame_.seb[seb];
                frame.Draw(g, left, top, loopCounter_ / 8 % frame.GetMaxFrame(), -1);
            }
            if (state_ == STATE_REPLACE)
            {
                apdat_.resCom_.DrawSeb(g, left + 18, top - 20, RESCOM_SEB_CHANGE_CURSOR);
            }
            if (mode_.Rest is { } rest)
            {
                Get.DrawCount(g, rest, left + ShopMap.SIZE_W, top - 14);
            }
        }
        int[] place = GetDrugPos();
        apdat_.resCom_.DrawSeb(g, x + place[0], y + place[1], RESCOM_SEB_CURSOR, mode_.Allows(cursor) ? 0 : 1);
    }
}
