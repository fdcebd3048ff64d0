namespace form;

/// <summary>What kind of person is looked for. Four to six of them come, or those who worked here in an earlier game.</summary>
/// <param name="invite">Gets the kind; without it, they come to the staff's house.</param>
/// <param name="welcome">Gets the friends of an earlier game.</param>
/// <param name="needs">The event for which they are wanted, or null.</param>
internal sealed class RecruitScreen(Action<ClerkCreate>? invite = null, Action<Vector<Clerk>>? welcome = null, EventNeeds? needs = null) : Screen(SubForm.TYPE_EMPLOYMENT_RECRUIT)
{
    private const int ROW = 34;

    private readonly Choice kinds_ = new(), friends_ = new() { IsQuiet = true };
    private ClerkCreate[] listed_ = [];

    /// <summary>The best come first.</summary>
    protected override void Begin()
    {
        Array.ForEach(Hub.clerkCreateList_, kind => kind.newDelete_ = 1);
        listed_ = [.. Hub.clerkCreateList_.Where(kind => kind.find_ != 1).Reverse()];
    }

    /// <summary>What was seen isn't new any more.</summary>
    protected override void End()
    {
        foreach (var kind in Hub.clerkCreateList_)
        {
            (kind.new_, kind.newDelete_) = (kind.newDelete_ == 0 ? (sbyte)1 : kind.new_, 1);
        }
    }

    protected override void Update()
    {
        if (!Hub.player_.IsAddWaitingRoom())
        {
            Close();
            Show(new FullHouseScreen());
            return;
        }
        if (TellFirst(FixEvent.EV_EVENT_EMPORY_CLERK))
        {
            return;
        }
        kinds_.Move(listed_.Length);
        friends_.Move(Hub.player_.takeClerk_.IsEmpty() ? 0 : 1);
        if (kinds_.IsPressed)
        {
            Call(listed_[kinds_.Current]);
        }
        else if (friends_.IsPressed)
        {
            CallFriends();
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Call(ClerkCreate kind)
    {
        if (invite == null)
        {
            Show(new StaffScreen(wanted: kind, needs: needs));
        }
        else
        {
            Close();
            invite(kind);
        }
    }

    private void CallFriends()
    {
        if (welcome == null)
        {
            Show(new StaffScreen(visitors: Hub.player_.takeClerk_, needs: needs));
        }
        else
        {
            Close();
            welcome(Hub.player_.takeClerk_);
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "店員募集");
        page.Top(16, out page).Centred("どんな人を呼びますか");
        if (friends_.Count > 0)
        {
            page.Bottom(Area.BUTTON, out page).Item(friends_, 0).Button("過去の店員を呼ぶ");
        }
        foreach (var row in page.Inset(0, 4, 0, 4).Paper().Rows(kinds_, ROW))
        {
            var kind = listed_[row.Index];
            var line = row.Ground();
            line.Left(20, out line).Middle(12, 12).Grade(kind.id_);
            line.Inset(4, 0, 0, 0).Text(kind.name_, letters: Letters.Bold);
            row.Inset(0, 6, 4, 0).Dot(kind.new_ == 0);
            kind.newDelete_ = 0;
        }
    }
}
