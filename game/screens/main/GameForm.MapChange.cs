namespace form;

/// <summary>Going back and forth between the head shop's street and the town.</summary>
public partial class GameForm
{
    private const int BANNER_FRAMES = 50;

    /// <summary>Frames since the map changed; the banner with its name shows until <see cref="BANNER_FRAMES"/>.</summary>
    private int mapChangeEffectFrame_ = BANNER_FRAMES;

    public static bool MapChangeEnable() => Player.HasTown;

    /// <summary>Shows the map that the player looks at now.</summary>
    public void MapChangeUpdate(bool buildMode)
    {
        CurrentMap.UpdateMapChipView();
        Player.UpdataMapInfo(buildMode);
        SetCursor(Player.GetCursor()[0], Player.GetCursor()[1]);
        SetScale(scale_);
        ResetOffscreen();
    }

    /// <summary>Shows one of the maps; what was done there goes on.</summary>
    internal void TurnTo(int map, bool builds = false)
    {
        if (IsBuildState())
        {
            // The mouse may have carried it far away from there, and each map comes to where its cursor is.
            RestCursor();
        }
        Player.mapFocus_ = map;
        // What was pointed at stays in the other street, and whoever has gone along with somebody isn't led back there.
        (focus_, isPursuit_, isAway_, drugPos_, drugEndPos_, cameFrom_) = (null, false, false, null, null, null);
        MapChangeUpdate(builds);
    }

    /// <summary>Shows one of the maps, whatever was done there.</summary>
    internal void ShowMap(int map)
    {
        FestivalMode.MakeRoom();
        TurnTo(map);
        LookAtOwnShop();
        ChangeState(STATE_MAIN);
    }

    /// <summary>Brings the middle of some cells into the middle of the view.</summary>
    /// <param name="above">How much higher it looks, for what rises above them.</param>
    internal void LookAt(IEnumerable<ShopChip> cells, int above = 0)
    {
        var all = cells.ToList();
        if (all.Count > 0)
        {
            SetCursor((int)all.Average(chip => chip.GetDrawX()) + ShopMap.STEP_X, (int)all.Average(chip => chip.GetDrawY()) + ShopMap.STEP_Y - above);
        }
    }

    /// <summary>Shows the other map. Whoever has done that needs no hint any more.</summary>
    private void TurnMap(bool builds)
    {
        int[] save = apdat_.save_.ints;
        if (save[AppData.SAVEI_COCO_TOUCH_ENABLE_01] != 0)
        {
            save[AppData.SAVEI_COCO_TOUCH_01] = 1;
        }
        TurnTo(1 - Player.mapFocus_, builds);
    }

    /// <summary>Shows the other map, and there the player's own shop.</summary>
    internal void TurnMap()
    {
        TurnMap(false);
        LookAtOwnShop();
    }

    /// <summary>Changes the map by its keys.</summary>
    private bool MapChange()
    {
        if (!MapChangeEnable() || !IsPushKeyRepeat(Canvas.KEY_1) && !IsPushKeyRepeat(Canvas.KEY_2))
        {
            return false;
        }
        TurnMap();
        mapChangeEffectFrame_ = 0;
        return true;
    }

    /// <summary>Whether there is another map that can be shown now.</summary>
    private bool CanChangeMap => MapChangeEnable() && mode_.TurnsMap;

    /// <summary>The same while something is built.</summary>
    internal bool TurnMapByKey()
    {
        if (!CanChangeMap || !canvas_.CheckKeyPulse(Canvas.KEY_1) && !canvas_.CheckKeyPulse(Canvas.KEY_2))
        {
            return false;
        }
        TurnMap(true);
        mapChangeEffectFrame_ = 0;
        apdat_.AnswerPress();
        return true;
    }

    /// <summary>What the sign in the cloth says; null while there is only one street.</summary>
    private UpperCloth.Street? ShownStreet()
    {
        if (!MapChangeEnable())
        {
            return null;
        }
        int[] save = apdat_.save_.ints;
        bool turns = Active() && CanChangeMap;
        // A card that hangs there would cover half of the hint.
        bool isHinted = (turns && !gains_.IsShown || apdat_.IsToldOfMaps) && state_ == STATE_MAIN && save[AppData.SAVEI_COCO_TOUCH_ENABLE_01] != 0 && save[AppData.SAVEI_COCO_TOUCH_01] == 0;
        return new(Player.IsMainShop() ? "本店" : "ヌボラ館", turns, isHinted, FindMissingStaff(1 - Player.mapFocus_));
    }

    /// <summary>What keeps a shop of the player's closed in a street that he may not be looking at; null if nothing does.</summary>
    private static string? FindMissingStaff(int map)
    {
        foreach (StoreInfo shop in Player.GetShopMaps()[map].stores_)
        {
            if (shop.IsPlayerStore() && shop.GetMissingStaff() is { } missing)
            {
                return missing;
            }
        }
        return null;
    }

    private void ProMapChangeEffect() => mapChangeEffectFrame_ = Math.Min(mapChangeEffectFrame_ + 1, BANNER_FRAMES);

    private bool IsMapChangeEffectEnd() => !MapChangeEnable() || mapChangeEffectFrame_ >= BANNER_FRAMES;

    /// <summary>Neither a trophy nor a guest's gift has slid in where the map is named.</summary>
    private static bool IsBannerFree => Player.trophyEffect_ == null && Player.guestGift_.IsEmpty();

    /// <summary>A balloon that opens, hops once and names the map.</summary>
    private void DrawMapChangeEffect(Graphics g, int x, int y)
    {
        if (IsMapChangeEffectEnd())
        {
            return;
        }
        const int wide = 94, high = 17;
        int frame = mapChangeEffectFrame_;
        y += Lib.Bezier(0, -10, 0, Math.Min(frame * 409, 4096));
        Lib.DrawWide(g, apdat_.resGame_, RESGAME_SEB_EFFECT_BALLOON, x, y, Graph.Easing(0, wide, 2, frame, 10), Graphics.ANCHOR_CENTER);
        if (frame > 5)
        {
            new Area(null, g, x - wide / 2, y, wide, high).Centred(Player.mapFocus_ == 0 ? "本店" : "ヌボラ館", Palette.Cream[4]);
        }
    }
}
