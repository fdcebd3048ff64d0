namespace form;

/// <summary>The sales of the running month as a part of the main screen: time goes on below them.</summary>
internal sealed class SalesMode(GameForm town) : TownMode(town, GameForm.STATE_LOG_PAGE)
{
    private readonly ReportScreen sales_ = new();

    /// <summary>What stands on the stack for a screen, here as a part of the town.</summary>
    private SubForm report_ = null!;

    public override bool LetsTimePass => true;

    public override bool MovesMap => false;

    public override bool CoversDesk => true;

    public override void Begin()
    {
        report_ = sales_.Open();
        report_.parent_ = Town;
        report_.Init();
    }

    public override void Update()
    {
        report_.Update();
        if (sales_.Picked is { } row)
        {
            GoTo(row);
        }
        else if (Town.IsPushBack)
        {
            Town.ChangeState(GameForm.STATE_MAIN);
        }
    }

    public override void End() => report_.Finish();

    public override void Draw(Graphics g)
    {
        sales_.IsOld |= !Town.Active();
        if (Town.Active())
        {
            var page = Desk.Window;
            GameView.GetInstance().Cover(g, page.X, page.Y, page.Width, page.Height);
            report_.Draw(g, false);
        }
    }

    public override bool Touch(TouchEvent e) => report_.OnTouchEvent(e);

    /// <summary>Shows the shop of a row, and its bowl if it is one that can be read about.</summary>
    private void GoTo(ReportRow row)
    {
        var store = row.Store;
        Town.TurnTo(row.Map == Player.MAP_MODE_MAIN ? Player.MAP_MODE_MAIN : Player.MAP_MODE_MUSEUM);
        if (row.Map == Player.MAP_MODE_MAIN)
        {
            // A friend's shop may stand beside the player's.
            Town.ComeTo(store);
        }
        else
        {
            int[] centre = Map.GetCellCenter(store.parentX_, store.parentY_);
            Town.SetCursor(centre[0], centre[1]);
        }
        if (store.IsEnemyStore())
        {
            Hub.RemoveAllPopup();
            Hub.AddPopup("ライバル店のメニューです");
        }
        if (row.Recipe != null)
        {
            Town.Open(new BowlPageScreen([new RamenEntry(row.Recipe)], bowls: store.GetBowl(), purpose: store.IsPlayerStore() ? BowlPurpose.Own : BowlPurpose.Foreign, isSold: true));
        }
        else
        {
            Town.ChangeState(GameForm.STATE_MAIN);
        }
    }
}
