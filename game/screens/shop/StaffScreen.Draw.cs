namespace form;

/// <summary>The house: three storeys, each below a beam that says who is there and what is urgent.</summary>
internal sealed partial class StaffScreen
{
    private const int BEAM = 15, COLUMN = 66, CARD = 65, WORDED_BOX = 80, GLASS = 46, EDGE = 14, ARROW = 16, ABOVE_CARDS = 28;

    /// <summary>The storeys' heights in the lowest view. A higher one has higher rooms.</summary>
    private static readonly int[] heights_ = [92, 109, 105];

    /// <summary>The hazy sky of the street, which goes on above its picture in a high view.</summary>
    private const int SKY = unchecked((int)0xFFD6E6ED);

    /// <summary>The sign that leads to a free place out of sight.</summary>
    private const int PLUS = 18;

    /// <summary>How far above a storey's foot people stand, and how much of that their cards cover.</summary>
    private static readonly int[] feet_ = [20, 37, 31], cards_ = [27, 41, 30];

    private static readonly string[] names_ = ["控室", "仕事中", "お店の前"];

    private static readonly Icon[] events_ = [Icon.Trophy, Icon.Lantern, Icon.Truck];

    private readonly string[] counts_ = ["", "", ""], hints_ = ["", "", ""], tabNames_ = ["", "", ""];

    /// <summary>The first place that is seen where more stand on a storey than fit.</summary>
    private readonly int[] first_ = new int[FLOORS];

    /// <summary>Whom each storey was scrolled to last; the wheel leads away from him.</summary>
    private readonly int[] followed_ = new int[FLOORS];
    private readonly Choice menu_ = new() { IsQuiet = true };

    /// <summary>What is paid at the end of this month, and of the next one.</summary>
    private readonly Written<(long Now, long Next)> pays_ = new(static pay => $"{Area.Figure(pay.Now)} → {Area.Sum(pay.Next)}");
    private int cooks_, waiters_;

    /// <summary>The shop's name, if there are several.</summary>
    private string which_ = "";
    private bool lacksStaff_;

    /// <summary>Where each storey of a wide view was drawn last, from the uppermost on.</summary>
    private readonly int[] tops_ = new int[FLOORS + 1];

    /// <summary>Writes out what the beams and the shelf tell.</summary>
    private void Write()
    {
        counts_[RESTING] = $"{people_[RESTING].Length}/{Boss.state_[Player.STATE_WAITING_ROOM].Get()}";
        counts_[WORKING] = $"{people_[WORKING].Length}/{shop_.GetClerkMaxNum()}";
        counts_[APPLYING] = people_[APPLYING].Length == 0 ? "" : Area.Figure(people_[APPLYING].Length);
        for (int i = 0; i < FLOORS; i++)
        {
            tabNames_[i] = $"{LT(names_[i])} {counts_[i]}";
        }
        which_ = Boss.GetAllMapPlayerStore().Size() > 1 ? shop_.name_ : "";
        hints_[RESTING] = "休むと体力がもどります";
        var tired = shop_.FindSleeper() ?? Array.Find(people_[WORKING], member => member.IsExhausted)?.Worker;
        hints_[WORKING] = shop_.GetMissingStaff() ?? (tired == null ? "" : LT(tired.IsSleeping() ? "<0>さんは寝ています" : "<0>さんはねむそうです", tired.clerk_.name_));
        hints_[APPLYING] = people_[APPLYING].Length == 0 ? "はり紙で呼びましょう" : wanted_ == null ? "あの人たちが待っている。" : "雇えるのは、ひとりです。中へどうぞ";
        lacksStaff_ = shop_.GetMissingStaff() != null;
        (cooks_, waiters_) = (shop_.GetClerkNum(HumanClerk.MAIN_CATEGORY_COOKING), shop_.GetClerkNum(HumanClerk.MAIN_CATEGORY_SERVICE));
    }

    protected override void Draw(Graphics g)
    {
        if (!IsWide)
        {
            DrawUpright(g);
            return;
        }
        var view = BelowCloth(g);
        var house = view.Inset(0, 0, surface.Desk.WIDTH, 0);
        DrawShelf(house.Bottom(surface.Desk.KEYS_HEIGHT, out house));
        GameView.GetInstance().AddDragTouch(g, GameView.ID_DRUG_CAMERA, house.X, house.Y, house.Width, house.Height);
        int more = Math.Max(house.Height - heights_.Sum(), 0);
        house.Clip();
        for (int i = 0; i < FLOORS; i++)
        {
            tops_[i] = house.Y;
            DrawStorey(house.Top(i == FLOORS - 1 ? house.Height : heights_[i] + more / FLOORS, out house), i);
        }
        tops_[FLOORS] = house.Y;
        g.PopClip();
        Dim(view.Inset(0, 0, surface.Desk.WIDTH, 0));
        view.Desk(out _).Left(1).Fill(Palette.Cedar[0]);
        DrawWindow(view);
        DrawHeld(g);
    }

    private void DrawWindow(Area view)
    {
        if (Shown is { } member)
        {
            DrawPage(Window(view.G, member.Clerk.name_));
        }
        else
        {
            var page = Window(view.G, names_[floor_]);
            string advice = floor_ == APPLYING ? "応募した人が、ここにならびます"
                : floor_ == RESTING ? "ひろげると、あと5人入れます" : people_[WORKING].Length == 0 ? "まだだれもはたらいていません" : "もう一人はたらけます";
            page.Inset(10, 40, 10, 40).CentredLines(advice, letters: Letters.Bold);
        }
    }

    private void DrawStorey(Area storey, int index)
    {
        DrawRoom(storey.Inset(0, BEAM, 0, 0), index, first_[index]);
        DrawBeam(storey.Top(BEAM), index);
        int fit = storey.Width / COLUMN, count = CountOn(index), current = floors_[index].Current;
        if (followed_[index] != current)
        {
            first_[index] = Math.Clamp(first_[index], Math.Max(current - fit + 1, 0), current);
            followed_[index] = current;
        }
        first_[index] = Math.Clamp(first_[index], 0, Math.Max(count - fit, 0));
        if (count > 0)
        {
            // Keys find the way back from the page however few stand there.
            storey.Item(floors_[index], 0);
        }
        for (int place = first_[index]; place < Math.Min(count, first_[index] + fit); place++)
        {
            var column = storey.At((place - first_[index]) * COLUMN + 2, BEAM, CARD, storey.Height - BEAM).Item(floors_[index], place);
            DrawPlace(column, index, place);
        }
        // Whoever stands next beyond an edge is an arrow away.
        var edges = storey.Bottom(cards_[index] + ABOVE_CARDS).Top(ARROW);
        if (first_[index] > 0)
        {
            edges.Left(EDGE).Item(floors_[index], first_[index] - 1).Arrow(0).Touch();
        }
        if (first_[index] + fit < count)
        {
            edges.Right(EDGE).Item(floors_[index], first_[index] + fit).Arrow(1).Touch();
        }
    }

    /// <summary>Whether the arrow to the right or the sign on the beam stands here, or did before the last place was seen.</summary>
    private bool IsAtArrow((int X, int Y) touch) => touch.Y < tops_[floor_] + BEAM
        || touch.X >= GameView.GetInstance().WholeWidth - surface.Desk.WIDTH - EDGE
        && touch.Y - (tops_[floor_ + 1] - cards_[floor_] - ABOVE_CARDS) is >= 0 and < ARROW;

    private void DrawBeam(Area beam, int index)
    {
        bool urgent = index == WORKING && lacksStaff_;
        var line = StaffPictures.DrawBeam(beam, urgent ? Palette.Shu : Palette.Cedar);
        string name = LT(names_[index]);
        line.Text(name, color: Palette.Cream[4], letters: Letters.Bold);
        line.Left(Letters.Bold.StringWidth(name) + 7, out line);
        line.Text(counts_[index], color: Palette.Amber[3], letters: Letters.Bold);
        line.Left(Letters.Bold.StringWidth(counts_[index]) + 7, out line);
        if (index == WORKING && IsWide && HasFreePlace(index) && first_[index] + beam.Width / COLUMN < CountOn(index))
        {
            // The free place stands beyond the edge.
            line.Left(PLUS, out line).Item(floors_[index], CountOn(index) - 1).Icon(Icon.Plus).Touch();
        }
        line.Text(hints_[index], Graphics.ANCHOR_RIGHT, urgent ? Palette.Cream[4] : Palette.Cedar[4]);
        if (index == WORKING && which_ != "")
        {
            var place = line.Inset(0, 0, Letters.Words.StringWidth(LT(hints_[index])) + 7, 0);
            if (Letters.Words.StringWidth(which_) <= place.Width)
            {
                place.Text(which_, color: Palette.Cream[4]);
            }
            else
            {
                // In a narrow house it hangs below the beam, no lower than the heads reach in a low view.
                beam.At(4, BEAM, Letters.Small.StringWidth(which_) + 8, 11).Plate(Palette.Cedar[0], Palette.Hinoki[4]).Centred(which_, letters: Letters.Small);
            }
        }
    }

    /// <summary>What is behind the people: straw mats and a warm table, the panelled shop, the street in the morning.</summary>
    /// <param name="first">Who stands at its left end.</param>
    private void DrawRoom(Area room, int index, int first)
    {
        var g = room.G;
        int foot = room.Y + room.Height, season = Hub.ShownSeason;
        room.Clip();
        switch (index)
        {
            case RESTING:
                DrawWalls(room, Palette.Hinoki[4], Palette.Hinoki[3], Palette.Grass[3], Palette.Grass[2], 20);
                // Upright, people stand close together: there the window is above the signs beside them. Of the rooms below the first one none is like the last.
                int lower = IsWide ? 0 : first / COLUMNS, window = room.Width * (lower % 2 == 0 ? 41 : 74) / 100, high = IsWide ? 48 : room.Height - 29;
                Outlook.Draw(room.At(window - GLASS / 2, room.Height - high - GLASS / 2, GLASS, GLASS), Time);
                Pictures.Draw(g, room.X + window, foot - high, RESSTAFF_WINDOW, season);
                if (lower == 0)
                {
                    // The house has one cat.
                    Pictures.Draw(g, room.X + room.Width * 7 / 10, foot - 4, RESSTAFF_TABLE, Hub.Season == AppData.WINTER ? 1 : 0);
                }
                DrawCushions(room, foot - 10, first);
                break;
            case WORKING:
                DrawWalls(room, Palette.Cream[3], Palette.Cream[2], Palette.Hinoki[2], Palette.Hinoki[1], 14);
                DrawPanels(room.Bottom(54).Top(40));
                int step = IsWide ? COLUMN : room.Width / COLUMNS;
                for (int x = step, strip = 0; x < room.Width - 8; x += step, strip++)
                {
                    if (!IsFree(first + strip) && !IsFree(first + strip + 1))
                    {
                        Pictures.Draw(g, room.X + x - 7, foot - 92, RESSTAFF_STRIP, strip % 4);
                    }
                }
                break;
            default:
                room.Fill(SKY);
                for (int x = 0; x < room.Width; x += 403)
                {
                    Pictures.Draw(g, room.X + x, foot - 124, RESSTAFF_STREET);
                }
                room.Bottom(30).Fill(Palette.Stone[3]);
                Pictures.Draw(g, room.X + room.Width - 36, foot - 2, RESSTAFF_TREE, season);
                Outlook.Cover(room, Time);
                break;
        }
        g.PopClip();
    }

    /// <summary>Whether the card of a free place at work hangs there, which would cover half of the strips beside it.</summary>
    private bool IsFree(int place) => place < CountOn(WORKING) && MemberAt(WORKING, place) == null;

    private static void DrawWalls(Area room, int wall, int shade, int floor, int edge, int depth)
    {
        room.Fill(wall);
        room.Top(4).Fill(shade);
        var ground = room.Bottom(depth);
        ground.Fill(floor);
        ground.Top(1).Fill(edge);
    }

    private static void DrawPanels(Area panels)
    {
        panels.Fill(Palette.Cedar[2]);
        for (int x = 0; x < panels.Width; x += 12)
        {
            panels.At(x, 0, 1, panels.Height).Fill(Palette.Cedar[1]);
        }
        panels.Top(2).Fill(Palette.Cedar[3]);
    }

    /// <summary>One for each place that is free.</summary>
    /// <param name="first">Whose place is at the left.</param>
    private void DrawCushions(Area room, int y, int first)
    {
        int width = IsWide ? COLUMN : room.Width / COLUMNS, end = Math.Min(Boss.state_[Player.STATE_WAITING_ROOM].Get(), first + room.Width / width);
        for (int place = Math.Max(people_[RESTING].Length, first); place < end; place++)
        {
            Pictures.Draw(room.G, room.X + (place - first) * width + width / 2, y, RESSTAFF_CUSHION);
        }
    }

    private void DrawPlace(Area column, int storey, int place)
    {
        if (MemberAt(storey, place) is { } member)
        {
            DrawMember(column, storey, member, cards_[storey], feet_[storey]);
        }
        else if (storey == APPLYING)
        {
            DrawNotice(column);
        }
        else
        {
            DrawFreePlace(column, storey);
        }
    }

    private void DrawMember(Area column, int storey, Member member, int height, int feet)
    {
        var g = column.G;
        bool open = member == Shown && (IsWide || Row.Current == column.Index && floor_ == storey);
        if (member != Held && !Speaker.HasComeForward(member.Clerk))
        {
            // The light behind whoever shines reaches no further than the room.
            g.ClipRect(column.X - column.Width, column.Y, 3 * column.Width, column.Height, true);
            Pictures.DrawDoll(g, column.X + column.Width / 2, column.Y + column.Height - feet, member.Clerk, storey == RESTING && column.Index % 3 == 0 ? Clerk.HEAD_SLEEP : member.Face, member.Shines, Time);
            g.PopClip();
        }
        var card = column.Bottom(height, out var room);
        card.Plate(open ? Palette.Amber[1] : Palette.Cedar[0], open ? Palette.Amber[4] : column.IsHovered ? Palette.Hinoki[4] : Palette.Cream[4]);
        var lines = card.Inset(4, 1, 3, 1);
        var name = lines.Top(14, out lines);
        DrawCorner(name, member, out name);
        // Six letters would touch the sign of the job.
        name.Inset(-2, 0, 0, 0).Text(member.ShortName, letters: Letters.Bold.StringWidth(member.ShortName) > name.Width + 2 ? Letters.Small : Letters.Bold);
        if (storey == WORKING)
        {
            var strength = lines.Top(12, out lines);
            strength.At(0, 3, 24, 6).Gauge(member.Freshness, member.StrengthRamp);
            strength.Text(member.Strength, Graphics.ANCHOR_RIGHT, member.IsExhausted ? Palette.Shu[1] : Palette.Sumi[1]);
        }
        else if (storey == RESTING)
        {
            room.Bottom(4, out room);
            card.At(0, -4, card.Width, 5).Gauge(member.Freshness, member.StrengthRamp);
        }
        else if (member.Price is { Medals: 0, Money: > 0 and var money })
        {
            room.Bottom(10, out room);
            var price = card.At(0, -10, card.Width, 11);
            price.Plate(Palette.Cedar[0], Palette.Hinoki[4]);
            price.Centred(Area.Sum(money), money > Boss.GetMoney() ? Palette.Shu[1] : null, Letters.Small);
        }
        DrawSigns(room, member);
        ClerkRow.DrawAbilities(lines, member);
        column.Touch();
    }

    /// <summary>Beside the name: the job, the events that somebody takes part in, or what he costs.</summary>
    private static void DrawCorner(Area line, Member member, out Area rest)
    {
        rest = line;
        if (member.Worker is { } worker)
        {
            rest.Right(13, out rest).At(1, 0, 13, line.Height).Icon(ClerkRow.GetIcon(worker.Job));
        }
        else if (member.Price is { Medals: > 0 and var medals })
        {
            rest.Right(10, out rest).Text(Area.Figure(medals), Graphics.ANCHOR_RIGHT, Boss.GetMedalNum() < medals ? Palette.Shu[1] : null, Letters.Bold);
            rest.Right(12, out rest).Icon(Icon.Medal);
        }
    }

    /// <summary>
    /// Small signs beside somebody tell which events he goes to and, on the other side, if people are wanted for one, whether he would be of use there.
    /// </summary>
    private static void DrawSigns(Area room, Member member)
    {
        Area uses = room.Left(14), side = room.Right(14);
        if (member.Trouble != null)
        {
            uses.Bottom(13, out uses).Icon(Icon.Warning);
        }
        if (member.Helps)
        {
            uses.Bottom(13, out uses).Icon(Icon.Star);
        }
        for (int i = 0; i < events_.Length; i++)
        {
            if (member.Clerk.event_[i] == 0)
            {
                side.Bottom(13, out side).Icon(events_[i]);
            }
        }
    }

    private void DrawNotice(Area column)
    {
        // In a low view its legs are hidden behind the button, and not the storey's name behind the notice.
        const int HEIGHT = 82;
        Pictures.Draw(column.G, column.X + column.Width / 2, column.Y + Math.Max(column.Height - 10, HEIGHT), RESSTAFF_NOTICE);
        var button = column.Bottom(Area.BUTTON + 2).Inset(1, 0, 1, 2);
        button.Button(wanted_?.name_ ?? "探す");
        column.Touch();
    }

    /// <summary>A dashed card that waits for somebody.</summary>
    private void DrawFreePlace(Area column, int storey)
    {
        // Upright, something may stand on the wall above it.
        var place = column.Inset(0, IsWide || storey != WORKING ? 3 : BEAM + 4, 0, 3);
        place.Plate(Palette.Cedar[2], column.IsChosen || column.IsHovered ? Palette.Amber[4] : Palette.Hinoki[4]);
        for (int x = 6; x < place.Width - 4; x += 8)
        {
            place.At(x, 0, 3, 1).Fill(Palette.Hinoki[4]);
            place.At(x, place.Height - 1, 3, 1).Fill(Palette.Hinoki[4]);
        }
        for (int y = 6; y < place.Height - 4; y += 8)
        {
            place.At(0, y, 1, 3).Fill(Palette.Hinoki[4]);
            place.At(place.Width - 1, y, 1, 3).Fill(Palette.Hinoki[4]);
        }
        place.Top(place.Height / 2, out place).Icon(Icon.Plus);
        string offer = storey != WORKING ? "控室を<br>ひろげる" : people_[WORKING].Length == 0 ? "店員を<br>入れます" : "もう一人<br>入れます";
        place.Inset(2, 0, 2, 4).CentredLines(offer, Palette.Sumi[1]);
        column.Touch();
    }

    /// <summary>The monthly pay of all who work here. It rises while they are trained in front of the house.</summary>
    private int SumOfPay()
    {
        int sum = 0;
        foreach (var member in people_[WORKING])
        {
            sum += member.Clerk.salary_;
        }
        return sum;
    }

    private void DrawShelf(Area shelf)
    {
        var boxes = shelf.Plank().Inset(5, 5, 5, 5);
        DrawBox(boxes.Column(0, 4), Icon.Ladle, "調理", Area.Figure(cooks_));
        DrawBox(boxes.Column(1, 4), Icon.Clipboard, "接客", Area.Figure(waiters_));
        // Whoever was trained this month earns more from the next one on, and whoever was sent to rest is paid until then.
        long pay = SumOfPay(), now = shop_.monthlyCostClerk_;
        bool changes = pay != now && boxes.Column(2, 4).Width >= WORDED_BOX;
        DrawBox(boxes.Column(2, 4), Icon.MoneyBag, changes ? "" : "月給", changes ? pays_.Of((now, pay)) : Area.Sum(now));
        if (fromTown)
        {
            boxes.Column(3, 4).Item(menu_, 0).Button("お品書き");
        }
        else
        {
            DrawBox(boxes.Column(3, 4), Icon.People, "応募", Area.Figure(people_[APPLYING].Length));
        }
    }

    private static void DrawBox(Area box, Icon icon, string name, string value)
    {
        box.Plate(Palette.Cedar[0], Palette.Cream[4]);
        box.At(3, 2, 14, box.Height - 4).Icon(icon);
        bool isWorded = box.Width >= WORDED_BOX;
        var words = box.Inset(19, 0, isWorded ? 6 : 3, 0);
        int room = words.Width;
        if (isWorded)
        {
            words.Text(name, color: Palette.Sumi[1]);
            room -= Letters.Words.StringWidth(LT(name)) + 3;
        }
        else
        {
            box.Tip(name);
        }
        words.Text(value, Graphics.ANCHOR_RIGHT, letters: Letters.Figures.StringWidth(value) > room ? Letters.Small : Letters.Figures);
    }
}
