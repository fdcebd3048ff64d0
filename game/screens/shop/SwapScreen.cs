namespace form;

/// <summary>Chooses who of the shops changes places with somebody who rests. Its form ends with that <see cref="HumanClerk"/> as its object, or null.</summary>
/// <param name="waiting">Who would go to work.</param>
/// <param name="needs">The event to which the other one would go; null if he only rests.</param>
/// <param name="job">What he shall do there. The most tired of those who do it now is proposed, else of those with the same trade, else of all.</param>
/// <param name="shop">The shop that the player looks at: its people come first. Null for none.</param>
internal sealed class SwapScreen(Clerk waiting, EventNeeds? needs = null, Job? job = null, StoreInfo? shop = null) : Screen(SubForm.TYPE_EVENT_CHANGE_LIST)
{
    private const int TRAIN = 0, SWAP = 1;

    private readonly Choice workers_ = new() { ChoosesFirst = true }, buttons_ = new(2) { IsQuiet = true, Current = SWAP };
    private Member[] listed_ = [];
    private string title_ = "";

    protected override Choice Selected => workers_;

    protected override void Begin()
    {
        List();
        workers_.Current = Math.Max(Array.IndexOf(listed_, Propose()), 0);
        title_ = LT("<0>さんと交代", waiting.name_);
        Focus = workers_;
    }

    private Member? Propose() =>
        job is { } wanted ? listed_.MinBy(one => (one.Worker!.storeInfo_ != shop, one.Worker.Job.Trade != wanted.Trade, one.Worker.Job != wanted, one.Freshness)) : null;

    /// <summary>Who can cook what an event needs comes first.</summary>
    private Member[] List() =>
        listed_ =
        [
            .. Hub.player_.GetAllHumanClerk(false).Select(entry => (HumanClerk)entry[0]).Select(worker => new Member(worker.clerk_, worker, needs: needs))
                .OrderBy(member => (member.Trouble != null, member.Worker!.storeInfo_ != shop)),
        ];

    /// <summary>Lists them again after a lesson, and stays with whoever had it.</summary>
    private void Stay(Clerk clerk)
    {
        List();
        workers_.Current = Math.Max(Array.FindIndex(listed_, member => member.Clerk == clerk), 0);
    }

    protected override void Update()
    {
        if (!Hub.player_.waitingRoom_.Contains(waiting))
        {
            // Whoever buys things for the others gets to everybody's page, and may have put him to work there.
            Close();
            return;
        }
        workers_.Move(listed_.Length);
        buttons_.Move(listed_.Length > 0 ? 2 : 0);
        if (buttons_.IsPressed && buttons_.Current == TRAIN)
        {
            var clerk = listed_[workers_.Current].Clerk;
            Show(new ClerkScreen(List, clerk), _ => Stay(clerk));
        }
        else if (workers_.IsPressed || buttons_.IsPressed)
        {
            Form.object_ = listed_[workers_.Current].Worker;
            Close();
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "だれと交代しますか");
        page.Top(16, out page).Centred(title_, letters: Letters.Bold);
        var buttons = page.Bottom(Area.BUTTON, out page);
        buttons.Column(TRAIN, 2).Item(buttons_, TRAIN).Button("強化");
        buttons.Column(SWAP, 2).Item(buttons_, SWAP).Button("交代", isNext: true);
        foreach (var row in page.Inset(0, 2, 0, 4).Paper().Rows(workers_, ClerkRow.HEIGHT))
        {
            if (needs == null)
            {
                ClerkRow.Draw(row, listed_[row.Index], true);
            }
            else
            {
                ClerkRow.DrawForEvent(row.Ground(), listed_[row.Index]);
            }
        }
    }
}
