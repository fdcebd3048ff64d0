namespace form;

/// <summary>The prefectures of the region: who lives there, how lively and hungry it is, and moving the head shop there.</summary>
/// <param name="first">The one that is shown first; null for that of the head shop.</param>
/// <param name="onlyLooks">The shop can't be moved from here.</param>
internal sealed class RegionScreen(Prefecture? first = null, bool onlyLooks = false) : Screen(SubForm.TYPE_REGION_2)
{
    private const int HEAD = 50, PICTURE = 72, MOOD = 17, HEADING = 15, LEVEL = 34, LIKES = 46;

    /// <summary>So many names of prefectures have room side by side.</summary>
    private const int NAMES = 4;

    private readonly Tabs places_ = new();
    private readonly Choice guests_ = new(), move_ = new() { IsQuiet = true };

    private Prefecture[] listed_ = [];
    private string price_ = "", regulars_ = "";
    private int level_;

    protected override Choice Selected => places_;

    private static Player Player => Hub.player_;

    private Prefecture Shown => listed_[places_.Current];

    protected override void Begin()
    {
        listed_ = [.. Player.GetRegion().GetEnablePrefecture()];
        places_.Current = Math.Max(Array.IndexOf(listed_, first ?? Player.GetPrefecture()), 0);
        places_.Count = listed_.Length;
        Read();
        Focus = guests_;
    }

    /// <summary>The tabs have shown which places are new.</summary>
    protected override void End() => Array.ForEach(listed_, place => place.new_ = Lib.NO);

    private void Read()
    {
        level_ = Shown.GetTotalLv();
        regulars_ = LT("常連<0>人（地方<1>人）", $"{Shown.GetRegularCount()}\t{Player.GetRegion().GetAllRegularCount()}");
        guests_.Reset();
        guests_.Count = Shown.GetCustomerLength();
        price_ = Shown == Player.GetPrefecture() ? "出店中です" : LT("<0>Gで移動", MyFormBase.Comma(Player.GetMovingCost(Shown)));
    }

    protected override void Update()
    {
        if (places_.Turn(listed_.Length) || guests_.Count != Shown.GetCustomerLength())
        {
            Read();
        }
        guests_.Move(Shown.GetCustomerLength());
        move_.Move(onlyLooks ? 0 : 1);
        if (move_.IsPressed)
        {
            AskToMove(Shown);
        }
        else if (guests_.IsPressed)
        {
            ShowGuest();
        }
        else if (Back)
        {
            Close();
        }
    }

    private void ShowGuest()
    {
        if (Shown.GetCustomer(guests_.Current) is { } guest)
        {
            Customer[] known = [.. Shown.GetEnableCustomer()];
            Show(new GuestScreen(known, Math.Max(Array.IndexOf(known, guest), 0)));
        }
    }

    private void AskToMove(Prefecture place)
    {
        if (place == Player.GetPrefecture())
        {
            Say("出店中です");
        }
        else if (!Player.invitationFriend_.IsEmpty())
        {
            Say("フレンドが撤退するまで<br>移転できません");
        }
        else
        {
            Price price = new(Player.GetMovingCost(place));
            string warning = LT("お店も店員もいっしょです。<br>常連さんは残ります。") + (place.IsUnknown ? "<br>" + LT("むこうでは、チラシをくばらないと、<br>客がほとんど来ません。") : "");
            AskForPrice(LT("<0>へ<br>移動しますか", place.name_) + "<br>" + warning, price, () => Move(place, price));
        }
    }

    private void Move(Prefecture place, Price price)
    {
        Close();
        Show(new MapWorkScreen(place, pay: () => Player.Pay(price)));
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, Shown.name_);
        if (listed_.Length > 1)
        {
            int rows = (listed_.Length + NAMES - 1) / NAMES, columns = (listed_.Length + rows - 1) / rows;
            var tabs = page.Top(rows * Area.TAB, out page);
            for (int i = 0; i < listed_.Length; i++)
            {
                tabs.Cell(i, columns, rows, 0).Item(places_, i).Tab(listed_[i].name_);
            }
            for (int i = 0; i < listed_.Length; i++)
            {
                tabs.Cell(i, columns, rows, 0).Dot(listed_[i].new_ == 0 && i != places_.Current);
            }
            page = page.Inset(0, 6, 0, 0);
        }
        DrawHead(page.Top(HEAD, out page));
        if (!onlyLooks)
        {
            page.Bottom(Area.BUTTON, out page).Item(move_, 0).Button(price_, Shown != Player.GetPrefecture() && Player.FindShortage(new(Player.GetMovingCost(Shown))) == null);
        }
        DrawHeading(page.Inset(0, 2, 0, 0).Top(HEADING, out page));
        foreach (var row in page.Inset(0, 0, 0, Area.GAP).Paper().Rows(guests_, Area.ROW + 2))
        {
            DrawGuest(row.Ground(), Shown.GetCustomer(row.Index));
        }
    }

    private void DrawHead(Area head)
    {
        var picture = head.Left(PICTURE, out head);
        var frame = picture.Top(HEAD - 2).Inset(0, 0, 6, 0);
        frame.Plate(Palette.Cedar[0], Palette.Amber[2]);
        Shown.Draw(picture.G, frame.X + 2, frame.Y + 2);
        head = head.Inset(6, 0, 0, 0);
        DrawMood(head.Top(MOOD, out head), Icon.People, "活気", Shown.GetVibrancyRatio(), Palette.Shu);
        DrawMood(head.Top(MOOD, out head), Icon.Bowl, "食欲", Shown.GetAppetiteRatio(), Palette.Amber);
        var level = head.Top(MOOD - 1);
        level.Left(16, out level).Icon(Icon.Up);
        level.Inset(4, 0, 0, 0).Text("客Lv合計", color: Palette.Sumi[1]).Number(level_);
    }

    private static void DrawMood(Area line, Icon icon, string name, int ratio, int[] ramp)
    {
        line.Left(16, out line).Icon(icon);
        line.Right(26, out line).Number(ratio);
        line.Inset(4, 0, 0, 0).Text(name, color: Palette.Sumi[1]);
        line.Right(48).Inset(0, 6, 0, 0).Gauge(ratio, ramp);
    }

    /// <summary>How many regulars there are, with the star that they have below, and what the gauges are about.</summary>
    private void DrawHeading(Area line)
    {
        line.Right(LEVEL + LIKES + 12, out line).Left(LIKES).Centred("好み", Palette.Sumi[1]);
        line.Left(16, out line).Icon(Icon.Star);
        line.Inset(2, 0, 0, 0).Text(regulars_, color: Palette.Sumi[1]);
    }

    private static void DrawGuest(Area row, Customer? guest)
    {
        var head = row.Left(22, out row);
        if (guest == null)
        {
            head.Icon(Icon.Question);
            row.Text("？？？？？", color: Palette.Stone[1]);
            return;
        }
        guest.DrawHead(row.G, head.X + 10, head.Y + 21, guest.IsRegular() ? Customer.HEAD_SMILE : Customer.HEAD_NORMAL);
        if (guest.IsRegular())
        {
            head.At(-1, 0, 10, 10).Icon(Icon.Star);
        }
        var level = row.Right(LEVEL, out row);
        level.Text("Lv", color: Palette.Sumi[2], letters: Letters.Small).Number(guest.lv_);
        var likes = row.Right(LIKES, out row).Inset(5, 0, 6, 0);
        if (guest.IsLikeFound())
        {
            likes.Icon(Icon.Heart);
        }
        else
        {
            likes.Inset(0, 7, 0, 0).Gauge(guest.GetLikeFoundRatio(), Palette.Indigo);
        }
        row.Text(guest.name_, letters: row.IsChosen ? Letters.Bold : null);
    }
}
