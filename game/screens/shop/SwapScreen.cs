namespace form;

/// <summary>Chooses who of the shops changes places with somebody who rests. Its form ends with that <see cref="HumanClerk"/> as its object, or null.</summary>
/// <param name="waiting">Who would go to work.</param>
internal sealed class SwapScreen(Clerk waiting) : Screen(SubForm.TYPE_EVENT_CHANGE_LIST)
{
    private readonly Choice workers_ = new();
    private Member[] listed_ = [];
    private string title_ = "";

    protected override Choice Selected => workers_;

    protected override void Begin()
    {
        listed_ = [.. Hub.player_.GetAllHumanClerk(false).Select(entry => (HumanClerk)entry[0]).Select(worker => new Member(worker.clerk_, worker))];
        title_ = LT("<0>さんと交代", waiting.name_);
    }

    protected override void Update()
    {
        workers_.Move(listed_.Length);
        if (workers_.IsPressed)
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
        foreach (var row in page.Inset(0, 2, 0, 0).Paper().Rows(workers_, ClerkRow.HEIGHT))
        {
            ClerkRow.Draw(row, listed_[row.Index], true);
        }
    }
}
