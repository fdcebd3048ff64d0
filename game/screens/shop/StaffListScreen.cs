namespace form;

/// <summary>Everybody whom the player employs, shop by shop, then those who rest; or all of one shop of somebody else.</summary>
/// <param name="item">Wants to be used on somebody.</param>
/// <param name="friends">A friend's shop, whose clerks can only be looked at.</param>
/// <param name="needs">The event for which people are wanted, or null.</param>
internal sealed class StaffListScreen(ItemData? item = null, StoreInfo? friends = null, EventNeeds? needs = null) : Screen(SubForm.TYPE_CLERK_ALL_LIST)
{
    private readonly Choice people_ = new();
    private Member[] members_ = [];

    protected override Choice Selected => people_;

    protected override void Begin() => List();

    private Member[] List() => members_ = friends != null
        ? [.. friends.clerk_.Select(worker => new Member(worker.clerk_, worker))]
        : [.. Hub.player_.GetAllHumanClerk(true).Select(entry => (HumanClerk)entry[0]).Select(worker => new Member(worker.clerk_, worker.storeInfo_ == null ? null : worker, needs: needs))];

    protected override void Update()
    {
        people_.Move(members_.Length);
        if (item?.GetNum() < 1)
        {
            Leave();
        }
        else if (people_.IsPressed)
        {
            Show(new ClerkScreen(List, members_[people_.Current].Clerk, item, onlyLooks: friends != null), _ => List());
        }
        else if (Back)
        {
            Leave();
        }
    }

    /// <summary>Jobs may have changed: no shop stays without a cook or somebody for its guests.</summary>
    private void Leave()
    {
        Close();
        if (friends == null && Hub.player_.GetCheckClerkStore().Size() > 0)
        {
            Show(new StaffCheckScreen());
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, friends == null ? "店員一覧" : "店員");
        if (item != null)
        {
            var line = page.Bottom(20, out page);
            item.DrawIcon(g, line.X + 2, line.Y + 3);
            line.Inset(28, 3, 4, 0).Text(item.GetName(), letters: Letters.Bold).Text(Area.Figure(item.GetNum()), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        }
        foreach (var row in page.Paper().Rows(people_, ClerkRow.HEIGHT, empty: "まだだれもはたらいていません"))
        {
            ClerkRow.Draw(row, members_[row.Index], friends == null);
        }
    }
}
