namespace form;

/// <summary>Entering one of the contests. Its result comes a month later.</summary>
internal sealed class ContestSelectScreen() : ContestScreen(SubForm.TYPE_CONTEST_SELECT)
{
    private const int ENTER = 0;

    private readonly Choice buttons_ = new();
    private bool isGreeted_, isEntered_;

    /// <summary>It comes by itself, twice a year.</summary>
    internal override bool MayLeave => false;

    /// <summary>Whoever goes back once too often enters nothing.</summary>
    internal override bool OnlyTells => false;

    protected override bool IsLit => false;

    protected override Contest.Block[] FindBlocks() => [.. Hub.contestList_.Select(contest => contest.GetBlock()).OfType<Contest.Block>()];

    /// <summary>Whoever glows today won't in a month.</summary>
    protected override int ScoreOf(Contest.Block block) => block.GetLastingScore();

    protected override void Begin()
    {
        base.Begin();
        Focus = Cards;
        // An upright page shows one contest: the first that would be won, or what comes nearest.
        Cards.Current = Math.Max(Array.IndexOf(Blocks, Blocks.MaxBy(block => block.GetPercent(ScoreOf(block)))), 0);
        // Whoever looks again hasn't decided yet.
        Player.contestEntryIndex_ = -1;
    }

    protected override void Update()
    {
        if (Blocks.Length == 0)
        {
            Close();
            Say("参加できるコンテストは<br>ありません");
        }
        else if (isEntered_)
        {
            Close();
        }
        else
        {
            Choose();
        }
    }

    private void Choose()
    {
        Cards.Move(Blocks.Length);
        buttons_.Move(2);
        if (!isGreeted_)
        {
            isGreeted_ = true;
            Hub.eventList_[Hub.CheckEvent(FixEvent.EV_FIRST_CONTEST) ? FixEvent.EV_ENTER_CONTEST_1 : FixEvent.EV_FIRST_CONTEST].ExeEvent();
        }
        else if (Cards.IsPressed || buttons_.IsPressed && buttons_.Current == ENTER)
        {
            Ask(LT("<co=25,25,255><0></co>に<br>応募しますか", Chosen.GetContestName()), Enrol);
        }
        else if (buttons_.IsPressed || Back)
        {
            // It doesn't come again for months. Whoever stays isn't asked by the next press of the same key again: there is a button for it.
            SetKeys(AppData.SOFT_NONE, AppData.SOFT_NONE);
            Ask("今回のコンテストは<br>見送りますか", Close, 1);
        }
    }

    private void Enrol()
    {
        isEntered_ = true;
        Player.contestEntryIndex_ = Chosen.parent_.id_;
        Hub.AddPopup(LT("<0>に応募しました", Chosen.GetContestName()));
        Hub.eventList_[FixEvent.EV_ENTER_CONTEST_2].ExeEvent();
    }

    protected override void DrawFoot(Area foot) => foot.Buttons(buttons_, "応募する", "今回は見送る");

    protected override string Announcement => "";
}
