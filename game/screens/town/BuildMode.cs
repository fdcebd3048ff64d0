namespace form;

/// <summary>What all ways of building share: the cells that are marked, questions about one of them, and the way back to the catalogue.</summary>
internal abstract class BuildMode(GameForm town, int state) : TownMode(town, state)
{
    /// <summary>The codes by which the maps mark the cells for removing, moving and laying floors.</summary>
    protected const int REMOVALS = -1, MOVES = -2, FLOORS = -3;

    /// <summary>Whoever takes away something that costs as much is told so.</summary>
    protected const int DEAR = 500;

    private (SubForm Question, ShopChip Cell)? asked_;

    private (int X, int Y) tookAt_ = (int.MinValue / 2, 0);
    private int rest_;

    public override bool Builds => true;

    public override bool CoversDesk => true;

    public override (int Right, int Bottom) Takes => Desk.IsWide ? default : (0, BuildScreen.DRAWER);

    /// <summary>Something can be put down on the marked cells, so that they are room.</summary>
    public virtual bool MarksRoom => true;

    /// <summary>Something that belongs into a shop is held, so that the shop's places shall be seen.</summary>
    protected virtual bool GoesIntoShops => false;

    /// <summary>The cursor is still where something was taken last. Nobody's hand is quite still.</summary>
    protected bool HasStayed => Player.GetCursor() is [var x, var y, ..] && Math.Abs(x - tookAt_.X) + Math.Abs(y - tookAt_.Y) < ShopMap.STEP_Y;

    /// <summary>A press would still be the second half of the one that has taken something there.</summary>
    protected bool IsResting => rest_ > 0;

    /// <summary>What the maps mark the right cells for; null marks none.</summary>
    protected virtual object? Selection => null;

    /// <summary>What was chosen in the catalogue, which opens there beside the town.</summary>
    public virtual MarkedData? Record { get; init; }

    /// <summary>Whatever is held begins where the player looks, unless too few of its places are in sight there.</summary>
    public override void Begin()
    {
        Town.SetCameraPosition(Town.camX_, Town.camY_);
        Mark();
        LookAtPlaces();
    }

    /// <summary>The town stays where it is if enough of the marked cells are in sight.</summary>
    private void LookAtPlaces()
    {
        if (!Map.buildOkPos_.Any(cell => Town.IsInSight(cell)))
        {
            Town.GlideToNearest(Map.buildOkPos_);
        }
        else if (GoesIntoShops)
        {
            Town.GlideIntoShop(Map.buildOkPos_);
        }
    }

    /// <summary>
    /// A thing may have hung anywhere in the view, which stays where it is. Whoever turns to something else reads what that costs, and no longer why
    /// the last one couldn't be done.
    /// </summary>
    public override void End()
    {
        Town.RestCursor();
        Hub.ForgetAnswer();
    }

    public override void Update()
    {
        if (TakeAnswer() is { } agreed)
        {
            Agreed(agreed);
            return;
        }
        if (!Town.UpdateCatalogue())
        {
            return;
        }
        if (TurnsMap && Town.TurnMapByKey())
        {
            // The other street may have been left at a rival's shop, where nothing can be put down.
            LookAtPlaces();
        }
        Town.MoveCursor();
        Town.CarryByMouse();
        var cell = Town.GetCursorChip();
        if (Town.canvas_.GetKeyPulse(Canvas.KEY_SELECT) && !Allows(cell))
        {
            Hub.PlaySe(RESSND_SE_MISS);
        }
        rest_ = HasStayed ? Math.Max(rest_ - 1, 0) : 0;
        Act(cell);
    }

    /// <summary>Called once a frame with the cell that is pointed at, or null.</summary>
    protected abstract void Act(ShopChip? cell);

    /// <summary>The place of the cursor does nothing for some frames, unless that is moved.</summary>
    protected void RestHand(int frames) => (tookAt_, rest_) = ((Player.GetCursor()[0], Player.GetCursor()[1]), frames);

    /// <summary>A question about a cell was answered with yes.</summary>
    protected virtual void Agreed(ShopChip cell)
    {
    }

    /// <summary>Nothing here can be taken, nor is it a part of a branch, which is taken as a whole.</summary>
    protected bool IsBare(ShopChip? cell) => !Allows(cell) && (cell?.store_ == null || Player.IsMainShop());

    /// <summary>Marks the cells anew. The clock stands, but what takes no time to build adds to the shop at once, and the shelf tells it.</summary>
    protected virtual void Mark()
    {
        Player.UpdataMapInfo(Selection);
        Map.Construct(0);
    }

    protected static string TellNone(string name) => MyFormBase.LT("<0>を持っていません", MyFormBase.LT(name));

    protected void Ask(string text, ShopChip cell, int focus = 0)
    {
        var question = SubForm.MakeDialog(MyFormBase.LT(text), SubForm.BUTTONSTR_HAI_IIE, focus);
        asked_ = (question, cell);
        Town.Push(question);
    }

    /// <summary>The back key leads to the catalogue, another one closes that too.</summary>
    protected void LeaveByKey()
    {
        bool back = Town.IsPushBack;
        if (back || Town.canvas_.CheckKeyPulse(Canvas.KEY_ASTERISK))
        {
            Leave(back);
        }
    }

    /// <param name="back">The catalogue opens again.</param>
    protected void Leave(bool back)
    {
        Player.UpdataMapInfo(null);
        var record = Town.Marked ?? Record;
        Town.ChangeState(GameForm.STATE_MAIN);
        if (back)
        {
            Town.Push(new BuildScreen(last: record).Open().InPlace());
        }
    }

    protected static bool CanPay(int price)
    {
        if (Player.FindShortage(new(price)) is var (what, _))
        {
            Refuse(Player.GetLowCostText(what));
            return false;
        }
        return true;
    }

    protected static void RefuseLast(GameForm town, string missing) =>
        town.Push(MyFormBase.LT("<0>の<br>最後の一つは撤去できません", MyFormBase.LT(missing)));

    protected static void Refuse(string text)
    {
        Hub.PlaySe(RESSND_SE_MISS);
        Tell(text);
    }

    protected static void Tell(string text) => Hub.Answer(text);

    private ShopChip? TakeAnswer()
    {
        var cell = asked_ is var (question, chip) && question.result_ == 0 ? chip : null;
        asked_ = null;
        return cell;
    }
}
