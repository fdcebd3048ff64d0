namespace form;

/// <summary>What kind of person is looked for. Four to six of them come, or those who worked here in an earlier game.</summary>
/// <param name="invite">Gets the kind; without it, they come to the staff's house.</param>
/// <param name="welcome">Gets the friends of an earlier game.</param>
/// <param name="needs">The event for which they are wanted, or null.</param>
internal sealed class RecruitScreen(Action<ClerkCreate>? invite = null, Action<Vector<Clerk>>? welcome = null, EventNeeds? needs = null) : Screen(SubForm.TYPE_EMPLOYMENT_RECRUIT)
{
    private const int NOTICE = 42, STREET = 92, PEOPLE = 3, PIN = 5;

    /// <summary>So many notices hang on the board at least. Those of people who come later are covered.</summary>
    private const int NOTICES = 3;

    private readonly Choice kinds_ = new(), friends_ = new() { IsQuiet = true };
    private StaffPictures pictures_ = null!;
    private ClerkCreate[] listed_ = [];
    private string[] pays_ = [];
    private (Icon Coin, string Sum)[] prices_ = [];

    /// <summary>Of each kind, what some of its people look like.</summary>
    private Clerk[][] samples_ = [];

    protected override int? Lesson => needs != null ? FixEvent.EV_EVENT_EMPORY_CLERK : null;

    /// <summary>The best come first. The keys begin on the best whom the player can pay.</summary>
    protected override void Begin()
    {
        listed_ = [.. Hub.clerkCreateList_.Where(kind => kind.find_ != 1).Reverse()];
        kinds_.Current = Math.Max(Array.FindIndex(listed_, static kind => Hub.player_.FindShortage(Player.GetHiringPrice(kind)) == null), 0);
        Focus = kinds_;
        pays_ = Array.ConvertAll(listed_, static kind => LT("<0>から", Area.Sum(kind.LeastSalary)));
        prices_ = Array.ConvertAll(listed_, WritePrice);
        samples_ = Array.ConvertAll(listed_, Sample);
        pictures_ = new();
    }

    /// <summary>What it costs at least to hire one of them.</summary>
    private static (Icon Coin, string Sum) WritePrice(ClerkCreate kind)
    {
        var price = Player.GetHiringPrice(kind);
        return price.Medals > 0 ? (Icon.Medal, LT("<0>から", Area.Figure(price.Medals))) : (Icon.Coin, price.Money > 0 ? LT("<0>から", Area.Sum(price.Money)) : Area.Sum(0));
    }

    private static Clerk[] Sample(ClerkCreate kind) => [.. Enumerable.Range(0, PEOPLE).Select(i => new Clerk
    {
        imgHead_ = Hub.clerkPartsList_[kind.face_[i * (kind.face_.Length - 1) / (PEOPLE - 1)]].headImgID_, imgBody_ = kind.body_[i % kind.body_.Length],
    })];

    /// <summary>What was seen isn't new any more.</summary>
    protected override void End()
    {
        pictures_.Dispose();
        MarkedData.EndNewMarks(Hub.clerkCreateList_);
    }

    protected override void Update()
    {
        if (!Hub.player_.IsAddWaitingRoom())
        {
            Close();
            Show(new FullHouseScreen());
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
            TurnToStaff(new StaffScreen(wanted: kind, needs: needs));
        }
        else
        {
            Close();
            invite(kind);
        }
    }

    /// <summary>Whoever has found somebody there is back where he wanted him.</summary>
    private void TurnToStaff(StaffScreen house)
    {
        int before = Hub.player_.waitingRoom_.Size();
        Show(house, _ =>
        {
            if (Hub.player_.waitingRoom_.Size() > before)
            {
                Close();
            }
        });
    }

    private void CallFriends()
    {
        if (welcome == null)
        {
            TurnToStaff(new StaffScreen(visitors: Hub.player_.takeClerk_, needs: needs));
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
        var board = page.Inset(0, STREET + 6, 0, 0);
        board.Fill(Palette.Cedar[0]);
        board.Inset(1).Fill(Palette.Cedar[2]);
        board.Inset(1).Top(1).Fill(Palette.Cedar[3]);
        board.Inset(4).Fill(Palette.Hinoki[2]);
        board = board.Inset(5);
        int notice = Math.Min(board.Height / NOTICES, NOTICE);
        foreach (var row in board.Rows(kinds_, notice))
        {
            DrawNotice(row, listed_[row.Index], prices_[row.Index], pays_[row.Index]);
        }
        for (int i = listed_.Length; i < Math.Min(NOTICES, Hub.clerkCreateList_.Length); i++)
        {
            var covered = Pin(board.At(0, i * notice, board.Width, notice), Palette.Stone, Palette.Stone[3]);
            covered.Left(36).Icon(Icon.Lock);
            covered.Inset(38, 0, 0, 0).Text("？？？", color: Palette.Stone[1], letters: Letters.Bold);
        }
    }

    private static void DrawNotice(Area row, ClerkCreate kind, in (Icon Coin, string Sum) price, string pay)
    {
        var sheet = Pin(row, Palette.Cedar, row.IsChosen ? Palette.Amber[4] : row.IsHovered ? Palette.Hinoki[4] : Palette.Cream[4]);
        Lib.BeginDouble(row.G, sheet.X + 8, sheet.Y + (sheet.Height - 24) / 2);
        new Area(null, row.G, 0, 0, 12, 12).Grade(kind.id_);
        Lib.EndScale(row.G);
        var words = sheet.Inset(40, 2, 4, 2);
        var hire = words.Top(words.Height / 2, out words).Text(kind.name_, letters: Letters.Figures).Inset(0, 0, 4, 0).Text(price.Sum, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        hire.Inset(0, 0, Letters.Figures.StringWidth(price.Sum) + 2, 0).Right(14).Icon(price.Coin);
        words.Text("月給", color: Palette.Sumi[1]).Inset(0, 0, 4, 0).Text(pay, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        sheet.Dot(kind.new_ == 0);
        kind.newDelete_ = 0;
        row.Touch();
        row.Hand();
    }

    /// <summary>A sheet that hangs on the board by its pin.</summary>
    private static Area Pin(Area place, int[] ramp, int paper)
    {
        var sheet = place.Inset(4, 3, 4, 3);
        sheet.At(2, 2, sheet.Width, sheet.Height).Fill(Palette.Cedar[1]);
        sheet.Plate(ramp[0], paper);
        sheet.At((sheet.Width - PIN) / 2, -2, PIN, PIN).Plate(Palette.Shu[0], Palette.Shu[2]);
        return sheet;
    }

    /// <summary>The notice at the door, and people of the kind that is chosen, who have read it.</summary>
    private void DrawStreet(Area street)
    {
        var g = street.G;
        int foot = street.Y + street.Height;
        street.Clip();
        pictures_.Draw(g, street.X, foot - 124, RESSTAFF_STREET);
        Outlook.Cover(street, Form.loopCounter_);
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
