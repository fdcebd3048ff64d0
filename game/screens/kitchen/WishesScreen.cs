namespace form;

/// <summary>The bowls that guests dream of.</summary>
internal sealed class WishesScreen() : Screen(SubForm.TYPE_WISH)
{
    private readonly Choice wishes_ = new();
    private (Wish Wish, string Text)[] rows_ = [];

    protected override Choice Selected => wishes_;

    protected override void Begin() => rows_ = [.. Hub.wishList_.Where(wish => wish.IsListUp()).Select(wish => (wish, wish.GetExplain()))];

    protected override void Update()
    {
        if (rows_.Length == 0)
        {
            Close();
            Say("お願いはありません");
        }
        else if (!TellFirst(FixEvent.EV_WISH_FIRST_PUSH))
        {
            wishes_.Move(rows_.Length);
            if (Back)
            {
                Close();
            }
        }
    }

    protected override void Draw(Graphics g)
    {
        foreach (var row in Window(g, "お願い一覧").Paper().Rows(wishes_, 44))
        {
            var card = row.Ground();
            card.Left(34, out var words).Inset(2, 4, 2, 3).Plate(Palette.Indigo[3], Palette.Indigo[4]).Guest(rows_[row.Index].Wish.customer_);
            words.Inset(4, 0, 0, 0).CentredLines(rows_[row.Index].Text);
        }
    }
}
