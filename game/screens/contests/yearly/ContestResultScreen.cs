namespace form;

/// <summary>The day of the result: the lamps go on, the judges speak, and a flag runs to the place that was reached.</summary>
internal sealed class ContestResultScreen : ContestScreen
{
    /// <summary>What is happening.</summary>
    private const int OPENS = 0, SPEAKS = 1, RUNS = 2, OVER = 3;

    private const int OPENING = 60, SPEECH = 30, RACE = AppData.DRUMROLL_TIME;

    private string opening_ = "", before_ = "", place_ = "";
    private int frame_;
    private bool isTold_, isDecided_;

    public ContestResultScreen() : base(SubForm.TYPE_CONTEST_RESULT) => RightKey = AppData.SOFT_NONE;

    protected override bool IsLit => Mode > OPENS;

    protected override int Spoken => Mode switch { OPENS => 0, SPEAKS => Math.Min(frame_ / SPEECH + 1, JUDGES), _ => JUDGES };

    protected override int Run => Mode < RUNS ? -1 : Mode == RUNS ? Math.Min(frame_ * 100 / RACE, 100) : 100;

    protected override bool IsOver => Mode == OVER;

    protected override string Announcement => Mode switch { OPENS => opening_, OVER => place_, _ => before_ };

    /// <summary>The one that was entered, then the others; none if nothing was.</summary>
    protected override Contest.Block[] FindBlocks() =>
        Hub.contestList_.ElementAtOrDefault(Player.contestEntryIndex_)?.GetBlock() is { } entered
            ? [entered, .. Hub.contestList_.Select(contest => contest.GetBlock()).OfType<Contest.Block>().Where(block => block != entered)] : [];

    protected override void Begin()
    {
        base.Begin();
        if (Blocks.Length > 0)
        {
            string name = Shown.GetContestName();
            string round = LT("<0>大会", LT(Contest.LEVEL_LIST[Shown.level_]));
            opening_ = LT("これより<co=25,25,255><0></co>の<br><co=25,25,255><1></co>を開催します", $"{name}\t{round}");
            before_ = Shown.oldRank_ < 0
                ? LT("初参加の<co=25,25,255><0></co><br>何位になれるでしょう…", Shown.level_ == 0 ? name : round) : LT("前回は<co=25,25,255><0>位</co>でしたが<br>今回は・・・", Shown.oldRank_);
        }
    }

    protected override void Update()
    {
        if (Blocks.Length == 0)
        {
            Close();
            return;
        }
        if (!isTold_)
        {
            isTold_ = true;
            Hub.eventList_[FixEvent.EV_CONTEST_RESULT].ExeEvent();
            return;
        }
        frame_++;
        Proceed();
    }

    private void Proceed()
    {
        switch (Mode)
        {
            case OPENS when frame_ > OPENING || Enter:
                Decide();
                Next(SPEAKS);
                break;
            case SPEAKS when frame_ > JUDGES * SPEECH || Enter:
                Hub.PlaySe(RESSND_SE_DRUMROLL);
                Next(RUNS);
                break;
            case SPEAKS when frame_ % SPEECH == 1:
                Hub.PlaySe(RESSND_SE_PANEL_HIGH);
                break;
            case RUNS when frame_ > RACE:
                Hub.PlayFanfare(Shown.oldRank_ == 1 ? RESSND_SE_YOROKOBI : RESSND_SE_KIRAN_2);
                Next(OVER);
                break;
            case OVER when frame_ > READS && Enter:
                // Until then a press is still meant for the drum roll, which nothing shortens.
                Finish();
                Close();
                break;
        }
    }

    private void Next(int mode) => (Mode, frame_) = (mode, 0);

    private void Decide()
    {
        if (!isDecided_)
        {
            isDecided_ = true;
            Shown.Decide();
            place_ = LT(Shown.oldRank_ == 1 ? "<0>位です！<br>おめでとうございます！" : "<0>位です！<br>また挑戦してください！", Shown.oldRank_);
        }
    }

    private void Finish()
    {
        Player.contestEntryIndex_ = -1;
        Hub.StartEvent(Shown.oldRank_ == 1 ? Shown.clearEvent_ : Shown.failedEvent_);
    }

    protected override void DrawFoot(Area foot)
    {
        if (IsOver)
        {
            foot.Key(GameView.KEYID_SELECT).Wood(Palette.Amber, foot.IsHovered, false).Centred("ありがとう！", letters: Letters.Figures);
        }
    }
}
