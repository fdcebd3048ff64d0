namespace form;

/// <summary>Behind a wave of tiles the head shop moves or grows, or the town gets new ground, while a lorry drives by.</summary>
/// <param name="place">The prefecture to which the head shop moves.</param>
/// <param name="upgrade">What opens a part of the town, or mends its roads. Without both the head shop grows.</param>
/// <param name="pay">Takes the price when the head shop has moved or grown; if there is no room for it, nothing is paid.</param>
internal sealed class MapWorkScreen(Prefecture? place = null, Rank.Data? upgrade = null, Action? pay = null) : Screen(SubForm.TYPE_MOVE_MAP, right: AppData.SOFT_NONE)
{
    private const int COVERS = 0, WORKS = 1, UNCOVERS = 2, LORRY_FRAMES = 20, LORRY_ROOM = 80, LORRY_DOWN = 25;

    private int frame_;
    private bool failed_;

    /// <summary>What the player got back for furniture that was taken out.</summary>
    private long returned_;

    /// <summary>What is said before and after the work.</summary>
    private (int Start, int End) Events => (place, upgrade?.GetTypeA()) switch
    {
        (not null, _) => (AnyOf(FixEvent.CHANGE_REGION_START), place.IsUnknown ? FixEvent.EV_MOVED_UNKNOWN : AnyOf(FixEvent.CHANGE_REGION_END)),
        (_, null) => (FixEvent.EV_EXPANSION_START, FixEvent.EV_EXPANSION_END),
        (_, Rank.TYPE_EXTENSION) => (FixEvent.EV_EXTENSION_START, FixEvent.EV_EXTENSION_END),
        _ => (FixEvent.EV_ROAD_UPGRADE_START, FixEvent.EV_ROAD_UPGRADE_END),
    };

    internal override bool IsScene => true;

    /// <summary>Some move every month, and don't want to hear the same each time.</summary>
    private static int AnyOf(int[] events) => events[Lib.Random(events.Length)];

    protected override void Begin()
    {
        Hub.RemoveAllMenuForms();
        Tell(Events.Start);
    }

    private void Tell(int number) => Hub.eventList_[number].ExeEvent(LT(place?.name_ ?? ""));

    protected override void Update()
    {
        if (++frame_ <= (Mode == WORKS ? 2 * LORRY_FRAMES : TileWave.Frames))
        {
            return;
        }
        switch (Mode)
        {
            case COVERS:
                ChangeMap();
                Hub.PlaySe(RESSND_SE_ROULETTE);
                break;
            case WORKS when !failed_:
                Hub.PlaySe(RESSND_SE_SECCHI);
                break;
            case UNCOVERS:
                TellEnd();
                Close();
                return;
        }
        (Mode, frame_) = (Mode + 1, 0);
    }

    private void TellEnd()
    {
        if (failed_)
        {
            Say("場所が足りないので<br>工事を取りやめました");
            return;
        }
        if (returned_ > 0)
        {
            Show(SubForm.MakeTalkForm(Talk.TYPE_BRUMO, "外した家具は、物置。また置く代金、<0>Gは、返金。", MyFormBase.Comma(returned_)));
        }
        Tell(Events.End);
        // Where hardly anybody has heard of the shop, he has just been told.
        if (place is { IsUnknown: false } && place.GetRegularCount() == 0)
        {
            Hub.StartFirst(FixEvent.EV_FIRST_MOVE);
        }
    }

    private void ChangeMap()
    {
        if (upgrade != null)
        {
            UpgradeTown(upgrade);
            return;
        }
        long purse = Hub.player_.GetMoney();
        failed_ = place != null ? !Hub.player_.ChangePrefecture(place.id_) : !Hub.player_.ExpansionMainShop();
        returned_ = Hub.player_.GetMoney() - purse;
        if (!failed_)
        {
            pay?.Invoke();
            Hub.LoadSeason(Hub.Season);
        }
        Hub.frmGame_.ShowMap(Player.MAP_MODE_MAIN);
    }

    /// <summary>The points go together with the change, so that neither comes without the other.</summary>
    private static void UpgradeTown(Rank.Data upgrade)
    {
        var player = Hub.player_;
        if (upgrade.GetHideArea() is { } area)
        {
            area.open_ = 0;
            Hub.frmGame_.ShowMap(Player.MAP_MODE_MUSEUM);
            Hub.frmGame_.LookAt(player.museumShopMap_.mapchips_.SelectMany(row => row).Where(chip => chip.areaIndex_ == area.id_));
        }
        if (upgrade.GetTypeA() != Rank.TYPE_EXTENSION)
        {
            player.state_[Player.STATE_ROAD_UP].Add(1);
        }
        player.rankUpBonusPoint_.Add(-upgrade.GetPointCost());
        Hub.StartEvent(upgrade.GetAfterEventIndex());
        upgrade.line_++;
    }

    protected override void Draw(Graphics g)
    {
        var view = View(g);
        TileWave.Draw(view, Mode == WORKS ? TileWave.Frames : frame_, Mode != UNCOVERS);
        if (Mode != COVERS)
        {
            int middle = view.Width / 2;
            int x = Mode == WORKS ? Graph.Easing(-LORRY_ROOM, middle, LORRY_FRAMES, frame_, 100) : Graph.Easing(middle, view.Width + LORRY_ROOM, LORRY_FRAMES, frame_, 100);
            Hub.resWindow_.DrawSeb(g, x, view.Height / 2 + LORRY_DOWN, place != null ? RESWINDOW_SEB_MOVE_SHOP_TRACK : RESWINDOW_SEB_BUILD_TRACK);
        }
    }
}
