namespace form;

/// <summary>The cursor on the map and the part of the map that shows. All places are pixels of the map.</summary>
public partial class GameForm
{
    /// <summary>Frames that the cursor shows after it was moved.</summary>
    private const int CURSOR_FRAMES = 40;

    public int camX_, camY_;

    /// <summary>In percent.</summary>
    public int scale_ = 100;

    private readonly Zoom zoom_ = new();

    /// <summary>The camera goes along with <see cref="focus_"/>.</summary>
    private bool isPursuit_;

    /// <summary>Where the cursor was when that began, and is again when the walker has gone.</summary>
    private (int X, int Y) pursuedFrom_;

    /// <summary>The player has gone along with somebody, and neither come back nor found his own way since.</summary>
    private bool isAway_;

    /// <summary>As far from where he was, whoever presses means what he sees.</summary>
    private const int NEAR = 100;

    /// <summary>So far that a tap leads him back, instead of meaning what lies there.</summary>
    private bool IsFarAway => isAway_ && Math.Abs(Player.GetCursor()[0] - pursuedFrom_.X) + Math.Abs(Player.GetCursor()[1] - pursuedFrom_.Y) > NEAR;

    /// <summary>Frames in which the cursor glides to a place by itself.</summary>
    private const int GLIDE_FRAMES = 20;

    /// <summary>Where it glides, where it and the middle of the view began, how long that takes, and the frames so far.</summary>
    private (int X, int Y) glideTo_, glideFrom_, middleFrom_;
    private int glideFrames_ = GLIDE_FRAMES, glideFrame_ = GLIDE_FRAMES;

    /// <summary>It leads to where something may stand, and none of these places was in sight. The mouse doesn't end that: the town glides on below what it carries.</summary>
    private bool glidesBelowMouse_;

    private int cursorPressCnt_, cursorHideWait_;
    private long lastKeyTime_;

    /// <summary>How near to the edge of the view, in percent of it, others may be hidden beside a cell.</summary>
    private const int MARGIN = 25;

    /// <summary>Of a shop's free cells, one in so many may be hidden.</summary>
    private const int HIDDEN_SHARE = 5;

    /// <summary>How much of the map shows.</summary>
    public int GetGameWidth() => ViewWidth * 100 / scale_;

    public int GetGameHeight() => ViewHeight * 100 / scale_;

    public int GetScaleMin() => Zoom.LEAST;

    public void ScaleReset() => scale_ = 100;

    /// <summary>Zooms around the middle of the view.</summary>
    public void SetScale(int scale) => SetScale(scale, (Free.Left + Free.Right) / 2, (Free.Top + Free.Bottom) / 2);

    /// <summary>Zooms around a place of the map's picture, which stays where it is.</summary>
    private void SetScale(int scale, int x, int y)
    {
        scale = Math.Clamp(scale, Zoom.LEAST, Zoom.MOST);
        if (scale == scale_)
        {
            return;
        }
        int mapX = camX_ + x * 100 / scale_, mapY = camY_ + y * 100 / scale_;
        scale_ = scale;
        SetCameraPosition(mapX - x * 100 / scale, mapY - y * 100 / scale);
    }

    /// <summary>Moves the cursor, and the camera so that the cursor is in its middle. It glides no further.</summary>
    public void SetCursor(int x, int y)
    {
        glideFrame_ = GLIDE_FRAMES;
        Centre(x, y);
    }

    private void Centre(int x, int y)
    {
        if (Player.GetCurrentMap() is not { } map)
        {
            return;
        }
        x = MapCamera.Limit(x, map.viewX_, map.viewX_ + map.viewW_ - 6);
        y = MapCamera.Limit(y, map.viewY_, map.viewY_ + map.viewH_ - 6);
        Player.SetCursor(x, y);
        MoveCamera(map, x - Middle.X, y - Middle.Y);
    }

    /// <summary>Lets the cursor glide to a place, until the player moves it.</summary>
    public void GlideTo(int x, int y, int frames = GLIDE_FRAMES)
    {
        int[] cursor = Player.GetCursor();
        (glideFrom_, middleFrom_, glideTo_) = ((cursor[0], cursor[1]), (camX_ + Middle.X, camY_ + Middle.Y), (x, y));
        (glideFrames_, glideFrame_, glidesBelowMouse_) = (frames, 0, false);
    }

    public void GlideTo(ShopChip chip) => GlideTo(chip.GetDrawX() + ShopMap.STEP_X, chip.GetDrawY() + ShopMap.STEP_Y);

    /// <summary>Lets the cursor glide to the nearest of some cells, unless that is in sight and not at the edge, where the others may be hidden.</summary>
    internal void GlideToNearest(Vector<ShopChip> cells)
    {
        if (FindNearest(cells) is { } nearest && !IsInSight(nearest, MARGIN))
        {
            GlideTo(nearest);
            glidesBelowMouse_ = !cells.Any(cell => IsInSight(cell));
        }
    }

    /// <summary>Lets the cursor glide into the middle of those cells that are in the nearest shop, if too many of them are hidden.</summary>
    internal void GlideIntoShop(Vector<ShopChip> cells)
    {
        if (FindNearest(cells)?.store_ is { } place)
        {
            ShopChip[] room = [.. cells.Where(cell => cell.store_?.info_ == place.info_)];
            if (room.Count(cell => !IsInSight(cell)) * HIDDEN_SHARE > room.Length)
            {
                GlideTo(room[room.Length / 2]);
            }
        }
    }

    private static ShopChip? FindNearest(Vector<ShopChip> cells)
    {
        int[] cursor = Player.GetCursor();
        return cells.MinBy(cell => Math.Abs(cell.GetDrawX() - cursor[0]) + Math.Abs(cell.GetDrawY() - cursor[1]));
    }

    /// <param name="edge">How much of the view doesn't count at each side, in percent.</param>
    internal bool IsInSight(ShopChip cell, int edge = 0)
    {
        var (x, y) = ToView(cell.GetDrawX() + ShopMap.STEP_X, cell.GetDrawY() + ShopMap.STEP_Y);
        var free = Free;
        int edgeX = (free.Right - free.Left) * edge / 100, edgeY = (free.Bottom - free.Top) * edge / 100;
        return x >= free.Left + edgeX && x <= free.Right - edgeX && y >= VIEW_Y + free.Top + edgeY && y <= VIEW_Y + free.Bottom - edgeY;
    }

    /// <summary>Moves the camera, and the cursor into its middle.</summary>
    public void SetCameraPosition(int x, int y)
    {
        if (Player.GetCurrentMap() is { } map)
        {
            MoveCamera(map, x, y);
            RestCursor();
        }
    }

    /// <summary>The cursor goes with the mouse while something is built. Then it is in the middle of the view again, which stays where it is.</summary>
    internal void RestCursor() => Player.SetCursor(camX_ + Middle.X, camY_ + Middle.Y);

    /// <summary>The map has another part of the view: what was in its middle stays there.</summary>
    internal void LookAgain() => Centre(Player.GetCursor()[0], Player.GetCursor()[1]);

    /// <summary>Brings the shop of the player's that is nearest to the cursor into the middle, or a little below it where something great rises behind it.</summary>
    public void LookAtOwnShop()
    {
        var shop = FindNearestShop();
        int[] place = shop != null ? CurrentMap.GetStoreMiddle(shop) : Player.GetCursor();
        SetCursor(place[0], place[1] - (shop != null && CurrentMap.Landmark.IsThere ? GreatLandmark.RISE : 0));
    }

    /// <summary>The shop of the player's that is nearest to the cursor; null in a street where he has none.</summary>
    private StoreInfo? FindNearestShop()
    {
        int[] cursor = Player.GetCursor();
        StoreInfo? found = null;
        int nearest = int.MaxValue;
        foreach (var shop in CurrentMap.stores_)
        {
            int[] middle = CurrentMap.GetStoreMiddle(shop);
            int distance = Math.Abs(middle[0] - cursor[0]) + Math.Abs(middle[1] - cursor[1]);
            if (shop.IsPlayerStore() && distance < nearest)
            {
                (found, nearest) = (shop, distance);
            }
        }
        return found;
    }

    /// <summary>Where a place of the map is in the view.</summary>
    internal (int X, int Y) ToView(int x, int y) => (VIEW_X + (x - camX_) * scale_ / 100, VIEW_Y + (y - camY_) * scale_ / 100);

    private void MoveCamera(MapBase map, int x, int y)
    {
        var free = Free;
        camX_ = MapCamera.Limit(x, map.viewX_ - free.Left * 100 / scale_, map.viewX_ + map.viewW_ - free.Right * 100 / scale_);
        camY_ = MapCamera.Limit(y, map.viewY_ - free.Top * 100 / scale_, map.viewY_ + map.viewH_ - free.Bottom * 100 / scale_);
    }

    /// <summary>Moves the cursor by the arrow keys, faster the longer they are held, or lets the map glide on after a flick.</summary>
    internal bool MoveCursor()
    {
        long now = JSystem.CurrentTimeMillis();
        float pace = Math.Clamp((now - lastKeyTime_) / 50f, 1, 2);
        lastKeyTime_ = now;
        int across = Held(Canvas.KEY_RIGHT) ? 1 : Held(Canvas.KEY_LEFT) ? -1 : 0;
        int down = Held(Canvas.KEY_UP) ? -1 : Held(Canvas.KEY_DOWN) ? 1 : 0;
        bool keys = across != 0 || down != 0;
        if (!keys)
        {
            (across, down) = HeldEdge();
        }
        if (across == 0 && down == 0)
        {
            cursorPressCnt_ = 0;
            return GlideOn();
        }
        (cursorHideWait_, isStray_) = (CURSOR_FRAMES, false);
        if (keys && mode_.Builds && cursorPressCnt_ < STEP_RESTS)
        {
            StepOn(across, down);
            return true;
        }
        int straight = cursorPressCnt_ > 20 / pace ? 12 : cursorPressCnt_ > 3 / pace ? 6 : 3;
        int slanting = cursorPressCnt_ > 20 / pace ? 10 : cursorPressCnt_ > 3 / pace ? 8 : 4;
        bool both = across != 0 && down != 0;
        int x = (int)(pace * (both ? slanting : straight)) * across;
        int y = both ? (int)(pace * slanting) / 2 * down : (int)(pace * straight) * down;
        cursorPressCnt_++;
        if (!keys)
        {
            ScrollWithOutline(x, y);
            return true;
        }
        drugEndPos_ = null;
        glide_.Reset();
        int[] cursor = Player.GetCursor();
        SetCursor(cursor[0] + x, cursor[1] + y);
        return true;
    }

    /// <summary>Nobody leads a hand that he can't see.</summary>
    private bool Held(int key) => !mode_.CoversTown && canvas_.CheckKeyState(key);

    private bool GlideOn()
    {
        if (cursorHideWait_ > 0 && --cursorHideWait_ == 0 && !isPursuit_)
        {
            // Who only stood under the hand is let go with it.
            focus_ = null;
        }
        if (glideFrame_ < glideFrames_)
        {
            glideFrame_++;
            Centre(Glided(glideFrom_.X, glideTo_.X), Glided(glideFrom_.Y, glideTo_.Y));
            // A finger or the mouse may have carried it out of the middle, where it comes again only with the town.
            MoveCamera(CurrentMap, Glided(middleFrom_.X, glideTo_.X) - Middle.X, Glided(middleFrom_.Y, glideTo_.Y) - Middle.Y);
            if (glidesBelowMouse_)
            {
                // The mouse may rest, but what it carries has to come along with it.
                carriedTo_ = default;
            }
            return true;
        }
        var (x, y) = glide_.Glide();
        if (x == 0 && y == 0)
        {
            return false;
        }
        DragMap(x, y);
        return true;

        int Glided(int from, int to) => Graph.Easing(from, to, glideFrames_, glideFrame_, 80);
    }

    /// <summary>Nobody is pointed at any more. Whoever has gone along with somebody comes back to where he was.</summary>
    private void LetGo()
    {
        if (isAway_)
        {
            GlideTo(pursuedFrom_.X, pursuedFrom_.Y);
        }
        (focus_, isPursuit_, isAway_) = (null, false, false);
    }

    /// <summary>Keeps the walker in the middle whom the player follows.</summary>
    private void Pursue()
    {
        if (focus_ == null || !isPursuit_)
        {
            isPursuit_ = false;
            return;
        }
        int[] place = focus_.GetDrawPos(), cursor = Player.GetCursor();
        int x = place[0] - cursor[0], y = place[1] - focus_.GetHeight()[0] - cursor[1];
        bool far = x * x + y * y > 64;
        SetCursor(cursor[0] + (far ? x / 2 : x), cursor[1] + (far ? y / 2 : y));
    }
}
