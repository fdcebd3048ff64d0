namespace form;

/// <summary>Entering one of the contests. Its result comes a month later.</summary>
internal sealed class ContestSelectScreen() : ContestScreen(SubForm.TYPE_CONTEST_SELECT)
{
    private readonly Choice enter_ = new();
    private bool isGreeted_, isEntered_;

    /// <summary>It comes by itself, twice a year.</summary>
    internal override bool MayLeave => false;

    protected override bool IsLit => false;

    protected override Contest.Block[] FindBlocks() => [.. Hub.contestList_.Select(contest => contest.GetBlock()).OfType<Contest.Block>()];

    protected override void Begin()
    {
        base.Begin();
        Focus = Cards;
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
        enter_.Move(1);
        if (!isGreeted_)
        {
            isGreeted_ = true;
            Hub.eventList_[Hub.CheckEvent(FixEvent.EV_FIRST_CONTEST) ? FixEvent.EV_ENTER_CONTEST_1 : FixEvent.EV_FIRST_CONTEST].ExeEvent();
        }
        else if (Cards.IsPressed || enter_.IsPressed)
        {
            Ask(LT("<co=25,25,255><0></co>に<br>応募しますか", Chosen.GetContestName()), Enrol);
        }
        else if (Back)
        {
            // It doesn't come again for months.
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

    protected override void DrawFoot(Area foot) => foot.Item(enter_, 0).Button("応募する");

    protected override string Announcement => "";
}
