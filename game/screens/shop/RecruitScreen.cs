namespace form;

/// <summary>What kind of person is looked for. Four to six of them come, or those who worked here in an earlier game.</summary>
/// <param name="invite">Gets the kind; without it, they come to the staff's house.</param>
/// <param name="welcome">Gets the friends of an earlier game.</param>
/// <param name="needs">The event for which they are wanted, or null.</param>
internal sealed class RecruitScreen(Action<ClerkCreate>? invite = null, Action<Vector<Clerk>>? welcome = null, EventNeeds? needs = null) : Screen(SubForm.TYPE_EMPLOYMENT_RECRUIT)
{
    private const int ROW = 22, STREET = 92, PEOPLE = 3;

    private readonly Choice kinds_ = new(), friends_ = new() { IsQuiet = true };
    private StaffPictures pictures_ = null!;
    private ClerkCreate[] listed_ = [];

    /// <summary>Of each kind, what some of its people look like.</summary>
    private Clerk[][] samples_ = [];

    /// <summary>The best come first.</summary>
    protected override void Begin()
    {
        Array.ForEach(Hub.clerkCreateList_, kind => kind.newDelete_ = 1);
        listed_ = [.. Hub.clerkCreateList_.Where(kind => kind.find_ != 1).Reverse()];
        samples_ = Array.ConvertAll(listed_, Sample);
        pictures_ = new();
    }

    private static Clerk[] Sample(ClerkCreate kind) => [.. Enumerable.Range(0, PEOPLE).Select(i => new Clerk
    {
        imgHead_ = Hub.clerkPartsList_[kind.face_[i * (kind.face_.Length - 1) / (PEOPLE - 1)]].headImgID_, imgBody_ = kind.body_[i % kind.body_.Length],
    })];

    /// <summary>What was seen isn't new any more.</summary>
    protected override void End()
    {
        pictures_.Dispose();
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
        if (needs != null && TellFirst(FixEvent.EV_EVENT_EMPORY_CLERK))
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
        DrawStreet(page.Inset(0, 2, 0, 0).Top(STREET));
        page = page.Inset(0, STREET + 2, 0, 0);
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

    /// <summary>The notice at the door, and people of the kind that is chosen, who have read it.</summary>
    private void DrawStreet(Area street)
    {
        var g = street.G;
        int foot = street.Y + street.Height;
        g.PushClip(street.X, street.Y, street.Width, street.Height);
        pictures_.Draw(g, street.X, foot - 124, RESSTAFF_STREET);
        pictures_.Draw(g, street.X + 38, foot - 8, RESSTAFF_NOTICE);
        if (listed_.Length > 0)
        {
            for (int i = 0; i < PEOPLE; i++)
            {
                pictures_.DrawDoll(g, street.X + 94 + 42 * i, foot - 9, samples_[kinds_.Shown][i], Clerk.HEAD_SMILE, false, Form.loopCounter_);
            }
        }
        g.PopClip();
        street.Outline(Palette.Cedar[0]);
    }
}
