namespace form;

/// <summary>The page of a clerk over whatever lies below it. Arrows in its heading turn to the next one of a list.</summary>
/// <param name="list">Lists everybody who can be turned to.</param>
/// <param name="first">Whose page is open at first.</param>
/// <param name="item">Lies ready to be used.</param>
/// <param name="shop">Where somebody who rests would begin to work.</param>
/// <param name="onlyLooks">Nothing can be done for them.</param>
/// <param name="takeIn">Gets whoever has been hired.</param>
/// <param name="turnsTo">Gets whoever is turned to.</param>
internal sealed class ClerkScreen(
    Func<Member[]> list, Clerk first, ItemData? item = null, StoreInfo? shop = null, bool onlyLooks = false, Action<Clerk>? takeIn = null,
    Action<Clerk>? turnsTo = null)
    : ClerkPageScreen(SubForm.TYPE_CLERK_DETAIL)
{
    private readonly Tabs pages_ = new();
    private Member[] members_ = [];

    /// <summary>The page of somebody at work, from which one can turn to those who work with him.</summary>
    public static ClerkScreen Of(HumanClerk worker) => new(() => [.. worker.Shop.clerk_.Select(other => new Member(other.clerk_, other))], worker.clerk_);

    /// <summary>The page of one clerk alone, with an item that lies ready.</summary>
    public static ClerkScreen Of(Clerk clerk, ItemData item) => new(() => Boss.GetAllClerk().Contains(clerk) ? [Member.Of(clerk)] : [], clerk, item);

    protected override StoreInfo? Shop => shop ?? base.Shop;

    protected override bool OnlyLooks => onlyLooks;

    protected override void Begin()
    {
        base.Begin();
        if (item != null)
        {
            Offer(item);
        }
        Open(Array.Find(members_, member => member.Clerk == first) ?? members_.FirstOrDefault());
        TurnToPage(item != null);
    }

    protected override void Read()
    {
        members_ = list();
        Open(Array.Find(members_, member => member.Clerk == Shown?.Clerk));
    }

    protected override void TakeIn(Clerk clerk) => takeIn?.Invoke(clerk);

    protected override void Update()
    {
        pages_.Current = Math.Max(Array.IndexOf(members_, Shown), 0);
        if (Shown == null)
        {
            // He has gone to another place, and so does the player.
            Close();
        }
        else if (pages_.Turn(members_.Length))
        {
            var next = members_[pages_.Current];
            Open(next);
            turnsTo?.Invoke(next.Clerk);
        }
        else if (!UpdatePage() && Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        if (Shown is not { } member)
        {
            return;
        }
        var page = Window(g, member.Clerk.name_);
        page.Pages(pages_, member.Clerk.name_);
        DrawPage(page);
    }
}
