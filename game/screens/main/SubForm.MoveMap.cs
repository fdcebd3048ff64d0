namespace form;

/// <summary>Behind a wave of tiles the head shop moves or grows, or the town gets new ground, while a lorry drives by.</summary>
public partial class SubForm
{
    private const int MOVE_MAP_COVER = 0, MOVE_MAP_WORK = 1, MOVE_MAP_UNCOVER = 2;

    private const int LORRY_FRAMES = 20, LORRY_ROOM = 80;

    internal static readonly Screen moveMapScreen_ = new Screen<SubForm>(TYPE_MOVE_MAP)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.Tell(form.WorkEvents.Start), Update = form => form.ProMoveMap(),
        Draw = (form, g) => form.DrawMoveMap(g),
    };

    /// <summary>Takes the price when the head shop has moved or grown; if there is no room for it, nothing is paid.</summary>
    private Action payForWork_;

    private bool workFailed_;

    /// <summary>The head shop moves to another prefecture.</summary>
    public static SubForm CreateChangeRegion(Prefecture prefecture, Action pay = null) =>
        new(TYPE_MOVE_MAP) { prefecture_ = prefecture, payForWork_ = pay };

    /// <summary>The head shop grows.</summary>
    public static SubForm CreateExpansionShop(Action pay = null) => new(TYPE_MOVE_MAP) { payForWork_ = pay };

    /// <summary>An upgrade opens a part of the town, or mends its roads.</summary>
    public static SubForm CreateExpansionMuseum(Rank.Data d) => new(TYPE_MOVE_MAP) { rankData_ = d };

    /// <summary>What is said before and after the work.</summary>
    private (int Start, int End) WorkEvents => (prefecture_, rankData_?.GetTypeA()) switch
    {
        (not null, _) => (FixEvent.EV_CHANGE_REGION_START, FixEvent.EV_CHANGE_REGION_END),
        (_, null) => (FixEvent.EV_EXPANSION_START, FixEvent.EV_EXPANSION_END),
        (_, Rank.TYPE_EXTENSION) => (FixEvent.EV_EXTENSION_START, FixEvent.EV_EXTENSION_END),
        _ => (FixEvent.EV_ROAD_UPGRADE_START, FixEvent.EV_ROAD_UPGRADE_END),
    };

    private void Tell(int number) => apdat_.eventList_[number].ExeEvent(LT(prefecture_?.name_ ?? ""));

    private bool ProMoveMap()
    {
        if (++frame_ <= (processStep_ == MOVE_MAP_WORK ? 2 * LORRY_FRAMES : WaveFrames))
        {
            return true;
        }
        if (processStep_ == MOVE_MAP_UNCOVER)
        {
            apdat_.RemoveAllMenuForms();
            if (workFailed_)
            {
                Push("場所がたりないので<br>工事を取りやめました");
            }
            else
            {
                Tell(WorkEvents.End);
            }
            return Pop();
        }
        if (processStep_ == MOVE_MAP_COVER)
        {
            ChangeMap();
        }
        (processStep_, frame_) = (processStep_ + 1, 0);
        return true;
    }

    private void ChangeMap()
    {
        var player = apdat_.player_;
        if (rankData_ != null)
        {
            UpgradeTown(rankData_);
            return;
        }
        workFailed_ = prefecture_ != null ? !player.ChangePrefecture(prefecture_.id_) : !player.ExpansionMainShop();
        if (!workFailed_)
        {
            payForWork_?.Invoke();
        }
        MapChange(Player.MAP_MODE_MAIN);
    }

    /// <summary>The points go together with the change, so that neither comes without the other.</summary>
    private static void UpgradeTown(Rank.Data upgrade)
    {
        var player = apdat_.player_;
        if (upgrade.GetHideArea() is { } area)
        {
            area.open_ = 0;
            MapChange(Player.MAP_MODE_MUSEUM);
            LookAt(player.museumShopMap_.mapchips_.SelectMany(row => row).Where(chip => chip.areaIndex_ == area.id_));
        }
        if (upgrade.GetTypeA() != Rank.TYPE_EXTENSION)
        {
            player.state_[Player.STATE_ROAD_UP].Add(1);
        }
        player.rankUpBonusPoint_.Add(-upgrade.GetPointCost());
        apdat_.StartEvent(upgrade.GetAfterEventIndex());
        upgrade.line_++;
    }

    /// <summary>Shows one of the maps on the main screen.</summary>
    internal static void MapChange(int map)
    {
        apdat_.player_.mapFocus_ = map;
        apdat_.frmGame_.MapChangeUpdate(false);
        apdat_.frmGame_.ChangeState(GameForm.STATE_MAIN);
    }

    /// <summary>Brings the middle of some cells into the middle of the view.</summary>
    private static void LookAt(IEnumerable<ShopChip> cells)
    {
        var all = cells.ToList();
        if (all.Count > 0)
        {
            int x = (int)all.Average(chip => chip.GetDrawX()), y = (int)all.Average(chip => chip.GetDrawY());
            apdat_.frmGame_.SetCursor(x + ShopMap.STEP_X, y + ShopMap.STEP_Y);
        }
    }

    private void DrawMoveMap(Graphics g)
    {
        DrawTileWave(g, processStep_ == MOVE_MAP_WORK ? WaveFrames : frame_, processStep_ != MOVE_MAP_UNCOVER);
        if (processStep_ != MOVE_MAP_COVER)
        {
            int middle = ViewWidth / 2;
            int x = processStep_ == MOVE_MAP_WORK
                ? Graph.Easing(-LORRY_ROOM, middle, LORRY_FRAMES, frame_, 100)
                : Graph.Easing(middle, ViewWidth + LORRY_ROOM, LORRY_FRAMES, frame_, 100);
            apdat_.resWindow_.DrawSeb(g, x, ViewHeight / 2 + 25, prefecture_ != null ? RESWINDOW_SEB_MOVE_SHOP_TRACK : RESWINDOW_SEB_BUILD_TRACK);
        }
    }
}
