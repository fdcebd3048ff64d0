namespace form;

/// <summary>A rally was lost. It can be tried again with a stronger strategy, each time for more medals.</summary>
internal sealed class RallyRetryScreen(RallyData? rally = null) : Screen(SubForm.TYPE_RALLY_CONTINUE)
{
    private const int AGAIN = 0, ENTRY = 1, GIVE_UP = 2;

    /// <summary>The dolls' last face.</summary>
    private const int SAD = 4;

    private readonly Choice rows_ = new() { ChoosesFirst = true };
    private readonly Amount flames_ = new(0);
    private ResourceManager? pictures_;
    private Clerk[] team_ = [];
    private Verdict? verdict_;
    private string again_ = "", left_ = "";

    private static Player Player => Hub.player_;

    protected override void Begin()
    {
        pictures_ = new();
        pictures_.Load(1, AppData.RES_ENTRY, 0);
        again_ = LT("戦略Lv+<0>で再挑戦", RallyRetry.NextLevel);
        left_ = LT("あと<0>回", RallyRetry.MOST - RallyRetry.Used);
        Refresh();
    }

    /// <summary>Looks at the team, and at the bowl: what it still lacks can be changed here.</summary>
    protected override void Refresh()
    {
        team_ = [.. Player.GetEventWaitingRoomType(Clerk.EVENT_RALLY)];
        var entry = new RallyEntry(rally!);
        verdict_ = entry.Bowl is { } bowl ? Verdict.Of(entry, bowl, false) : null;
    }

    /// <summary>What was changed on the entry sheet counts here.</summary>
    private void ReadEntry()
    {
        Refresh();
        flames_.Value = Player.strategyCharge_;
    }

    protected override void End() => pictures_?.Dispose();

    protected override void Update()
    {
        if (RallyRetry.IsOver)
        {
            GiveUp();
            Hub.eventList_[FixEvent.EV_RALLY_LOSE].ExeEvent();
            return;
        }
        SetKeys(Player.CanChargeStrategy ? AppData.SOFT_TAMASHII : AppData.SOFT_NONE, AppData.SOFT_MODORU);
        rows_.Move(3);
        flames_.Move(Player.GetStrategyChargeMax());
        Player.strategyCharge_ = flames_.Value;
        if (Back)
        {
            Retreat();
        }
        else if (rows_.IsPressed)
        {
            Choose(rows_.Current);
        }
        else if (Player.CanChargeStrategy && PressedSoft(AppData.SOFT_TAMASHII))
        {
            Show(MedalShopScreen.ForCharge(), _ => Refresh());
        }
    }

    /// <summary>Nobody gives up by reading on: the first press only shows what the next one does.</summary>
    private void Retreat()
    {
        if (rows_.Current == GIVE_UP)
        {
            GiveUp();
        }
        (rows_.Current, IsUnasked) = (GIVE_UP, false);
    }

    private void Choose(int row)
    {
        if (row == GIVE_UP)
        {
            GiveUp();
        }
        else if (row == ENTRY)
        {
            Show(new EntryScreen(new RallyEntry(rally!, true)), _ => ReadEntry());
        }
        else if (team_.Length == 0)
        {
            Say("出場する店員をえらんでください");
        }
        else if (CanPay(new(Medals: RallyRetry.GetContinueMedalNum())))
        {
            RallyRetry.Pay(rally!);
            Close();
            Show(RallyScreen.Of(rally!));
        }
    }

    private void GiveUp()
    {
        Hub.ResetRallyContinue();
        Hub.UpdateVolume();
        Hub.frmGame_.PlayBGM();
        Close();
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "敗北…");
        DrawTeam(page.Top(Math.Min(page.Height - 24 - 3 * 26 - 4 - 20 - Area.BUTTON - Verdict.HEIGHT - 2, 150), out page));
        page.Top(24, out page).Centred(rally!.name_, letters: Letters.Bold);
        var price = RallyRetry.GetContinueMedalNum();
        foreach (var row in page.Top(3 * 26 + 4, out page).Paper().Rows(rows_, 26))
        {
            var line = row.Ground();
            if (row.Index == AGAIN)
            {
                line.Right(22, out line).Text(Area.Figure(price), Graphics.ANCHOR_RIGHT, Player.GetMedalNum() < price ? Palette.Shu[1] : null, Letters.Figures);
                line.Right(18, out line).Icon(Icon.Medal);
            }
            line.Text(row.Index switch { AGAIN => again_, ENTRY => "大会設定", _ => "終了" }, letters: Letters.Bold);
        }
        page.Top(20, out page).Text(left_, color: Palette.Sumi[1]);
        verdict_?.DrawSlip(page.Bottom(Verdict.HEIGHT, out page));
        if (Player.CanChargeStrategy)
        {
            var charge = page.Top(Area.BUTTON, out page);
            charge.Left(72, out charge).Text("戦略チャージ");
            charge.Right(24, out charge).Number(flames_.Value * Player.STRATEGY_CHARGE);
            charge.Right(18, out charge).Inset(4, 0, 0, 0).Icon(Icon.Flask);
            charge.Amount(flames_);
        }
    }

    /// <summary>The team under a dark sky.</summary>
    private void DrawTeam(Area place)
    {
        place.Fill(Palette.Indigo[0]);
        place.Clip();
        pictures_!.DrawSeb(place.G, place.X, place.Y + 40, RESENTRY_CLOUDS_FAR);
        Lib.FillAlpha(place.G, true, Palette.Indigo[0], place.X, place.Y, place.Width, place.Height, 120);
        for (int i = 0; i < team_.Length; i++)
        {
            int x = place.X + place.Width * (2 * i + 1) / (2 * team_.Length), y = place.Y + place.Height - 4;
            pictures_.DrawSeb(place.G, x, y, RESENTRY_UNIFORM + team_[i].imgBody_);
            pictures_.DrawSeb(place.G, x, y, RESENTRY_HEAD + team_[i].imgHead_, SAD);
        }
        place.G.PopClip();
    }
}
