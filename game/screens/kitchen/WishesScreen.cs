namespace form;

/// <summary>The bowls that guests dream of, and what some of them love at any time.</summary>
/// <param name="guests">Whose favourites follow the wishes, for whoever is cooking.</param>
internal sealed class WishesScreen(Customer[]? guests = null) : Screen(SubForm.TYPE_WISH)
{
    private readonly Customer[] guests_ = guests ?? [];
    private readonly Choice wishes_ = new() { OnlyReads = true };
    private (Customer Guest, string Text, bool IsWish)[] rows_ = [];

    protected override Choice Selected => wishes_;

    protected override int? Lesson => Array.Exists(rows_, static row => row.IsWish) ? FixEvent.EV_WISH_FIRST_PUSH : null;

    protected override void Begin() => rows_ =
    [
        .. guests_.Where(guest => guest.IsLikeFound()).Select(guest => (guest, TellTaste(guest), false)),
        .. Hub.wishList_.Where(wish => wish.IsListUp()).Select(wish => (Hub.customerList_[wish.customer_], wish.GetExplain(), true)),
        .. guests_.Where(guest => !guest.IsLikeFound()).Select(guest => (guest, LT("好みを調査中"), false)),
    ];

    /// <summary>To a guest the kind of dish is worth as much as its soup.</summary>
    private static string TellTaste(Customer guest)
    {
        string soup = LT(SoupRecipe.PARAM_BASE_NAMES[guest.ramen_[Customer.RAMEN_S_TYPE]]), dish = LT(Bowl.TYPE_LIST[guest.ramen_[Customer.RAMEN_MAIN_TYPE]]);
        return $"{Naming.Join([soup, dish])}<br>{LT(guest.GetLikeNoodlesStr())}";
    }

    protected override void Update()
    {
        if (rows_.Length == 0)
        {
            Close();
            Say("お願いはありません");
            return;
        }
        wishes_.Move(rows_.Length);
        if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        foreach (var row in Window(g, guests_.Length > 0 ? "お客さんの好み" : "お願い一覧").Paper().Rows(wishes_, 44))
        {
            var (guest, text, isWish) = rows_[row.Index];
            var card = row.Ground();
            card.Left(34, out var words).Inset(2, 4, 2, 3).Plate(Palette.Indigo[3], Palette.Indigo[4]).Guest(guest.id_);
            words.Left(18, out words).Icon(isWish ? Icon.Letter : guest.IsLikeFound() ? Icon.Heart : Icon.Question);
            words.Inset(4, 0, 2, 0).CentredLines(text);
        }
    }
}
