namespace form;

/// <summary>One picture in a wide view: a poster, four stalls with their cards, and the time table below them.</summary>
internal sealed partial class FestivalScreen
{
    private const int WIDTH = 640, HEIGHT = 358, TOP = 25, GROUND = 212, HORIZON = 106, FOOT = 128, ROW = 140;

    private const int CARD = 118, CARD_HEIGHT = 76;

    private static readonly int[] columns_ = [203, 327, 451, 575];
    private static readonly int[] evening_ = [.. Enumerable.Repeat(FestivalPictures.EVENING, 6)];
    private static readonly int[][] ramps_ = [Palette.Indigo, Palette.Shu, Palette.Teal, Palette.Amber];
    private readonly StallCard[] stalls_ = new StallCard[Fes.FES_MAX_TEAM];
    private readonly Written<(int Now, int Needed)> tired_ = new(stamina => $"{LT("スタミナが足りません")} {stamina.Now}/{stamina.Needed}");
    private FestivalPictures? pictures_;
    private string name_ = "", prize_ = "", loved_ = "", page_ = "";
    private int tick_;

    /// <summary>Everything fits side by side, and the boosts below that.</summary>
    private static bool IsRoomy => IsWide && GameView.GetInstance() is { WholeWidth: >= WIDTH, WholeHeight: >= HEIGHT };

    private string ObstacleText => Obstacle switch
    {
        FestivalObstacle.Rank => "ランクがたりません",
        FestivalObstacle.Tired => tired_.Of((Player.GetStamina(), plan_.GetFesStamina())),
        FestivalObstacle.NoTeam => "店員を<br>えらんでください",
        FestivalObstacle.NoBowl => "メニューがありません",
        FestivalObstacle.NoTimeTable => "タイムテーブルを<br>作ってください",
        FestivalObstacle.NoMoney => "お金が足りません",
        _ => "",
    };

    /// <summary>Who is looked at among the people already stands where he would sell, so that his bowl and his cooks are seen before he is asked.</summary>
    private FesFriend? StallAt(int place) =>
        place == invites_ && guest_ != null ? guest_ : place < FestivalPlan.Stalls.Size() ? FestivalPlan.Stalls.Get(place) : null;

    /// <summary>Writes down what the cards tell.</summary>
    private void ReadStalls()
    {
        (name_, prize_) = (Festival.GetLongName(), Festival.NamePrize());
        loved_ = LT(SoupRecipe.PARAM_BASE_NAMES[Math.Max(Festival.likeRamen_[1], 0)]) + " " + LT(data.Bowl.TYPE_LIST[Math.Max(Festival.likeRamen_[0], 0)]);
        page_ = $"{festival_ + 1} / {festivals_.Length}";
        for (int i = 0; i < stalls_.Length; i++)
        {
            stalls_[i] = Describe(StallAt(i));
        }
    }

    private StallCard Describe(FesFriend? stall)
    {
        if (stall is not { recipe_: { } bowl })
        {
            return default;
        }
        var team = stall.friendInfo_?.eventClerk_ ?? Player.GetEventWaitingRoomType(Clerk.EVENT_FES);
        bool isTooHard = stall.friendInfo_ == null && team.Any(clerk => clerk.CheckDifficult(bowl));
        return new(
            stall.friendInfo_?.name_ ?? "わたしの屋台", BowlRow.Shorten(bowl.name_), Festival.Recommended(bowl, team)[0],
            isTooHard ? bowl.GetEventTaste(team, Clerk.EVENT_FES) : bowl.GetTaste(false), Player.GetFesFriendStamina(stall),
            team.ElementAtOrDefault(0), team.ElementAtOrDefault(1), isTooHard);
    }

    protected override void Draw(Graphics g)
    {
        if (FindRefusal() != null)
        {
            return;
        }
        var view = View(g);
        if (!IsRoomy)
        {
            var ground = view.Inset(0, TOP, 0, 0);
            DrawSky(ground, 0);
            if (IsWide)
            {
                DrawRows(ground.Inset(0, 0, surface.Desk.WIDTH, 0));
            }
            DrawCloth(view);
            DrawPages(IsWide ? view.Right(surface.Desk.WIDTH).Inset(0, 0, 0, surface.Desk.KEYS_HEIGHT) : view);
            return;
        }
        int left = (view.Width - WIDTH) / 2;
        DrawGround(view.At(0, TOP, view.Width, GROUND), left);
        DrawCloth(view);
        var middle = view.At(left, 0, WIDTH, view.Height);
        DrawPoster(middle.At(6, 30, 130, 204));
        for (int i = 0; i < columns_.Length; i++)
        {
            DrawCard(middle.At(columns_[i] - CARD / 2, TOP + FOOT + 4, CARD, CARD_HEIGHT), i);
        }
        var shelf = view.At(0, TOP + GROUND, view.Width, 21);
        shelf.Fill(Palette.Cedar[0]);
        shelf.Inset(0, 1, 0, 1).Fill(Palette.Cedar[2]);
        DrawShelf(shelf.At(left, 0, WIDTH, 21));
        var lower = view.At(0, TOP + GROUND + 21, view.Width, view.Height - TOP - GROUND - 21);
        lower.Waves().Top(1).Fill(Palette.Indigo[0]);
        lower = lower.At(left, 0, WIDTH, lower.Height);
        DrawSlots(lower.At(5, 5, WIDTH - 10, 30));
        // A higher view has room for more rows.
        int rows = ((invites_ == NOBODY ? boosts_ : people_).Count + BOOSTS - 1) / BOOSTS;
        DrawChoices(lower.At(4, 41, 470, Math.Clamp(17 + rows * (BOOST + 2), 59, Math.Max(lower.Height - 43, 59))));
        DrawOpen(lower.At(480, 44, 156, 54));
    }

    private void DrawCloth(Area view)
    {
        Hub.frmGame_.UpdateOffscreenTopBar(view.G, false);
        if (IsRoomy)
        {
            view.At(view.Width / 2 - 90, 3, 180, 18).Centred("フェスのしたく", Palette.Cream[4], Letters.Figures);
            var stamina = view.At(view.Width - 164, 3, 50, 18);
            stamina.Left(16, out stamina).Icon(Icon.Bolt);
            stamina.Text(Area.Figure(Player.GetStamina()), color: Palette.Cream[4], letters: Letters.Bold);
        }
    }

    private void DrawGround(Area ground, int left)
    {
        DrawSky(ground, left);
        for (int i = 0; i < columns_.Length; i++)
        {
            DrawStall(ground.G, i, ground.X + left + columns_[i], ground.Y + FOOT);
        }
    }

    /// <summary>Beside the pages of a narrower view the stalls stand two by two.</summary>
    private void DrawRows(Area ground)
    {
        for (int i = 0; i < columns_.Length; i++)
        {
            DrawStall(ground.G, i, ground.X + ground.Width * (2 * (i % 2) + 1) / 4, ground.Y + FOOT + ROW * (i / 2) + ROW / 6);
        }
    }

    private void DrawSky(Area ground, int left)
    {
        int top = ground.Y + HORIZON - FestivalPictures.HORIZON;
        ground.Clip();
        FestivalPictures.DrawSky(ground, FestivalPictures.EVENING);
        pictures_!.DrawClouds(ground, ground.X + left, top, evening_);
        ground.Inset(0, HORIZON, 0, 0).Fill(Festival.IsSnowy ? Palette.Stone[3] : Palette.Hinoki[2]);
        HangLanterns(ground);
        ground.G.PopClip();
    }

    /// <summary>They wait on their line for the evening.</summary>
    private void HangLanterns(Area ground)
    {
        const int bow = 125, gap = 25, high = 14, sag = 190;
        for (int x = 0; x < ground.Width; x++)
        {
            int y = high + x % bow * (bow - x % bow) / (2 * sag);
            ground.At(x, y, 1, 1).Fill(Palette.Sumi[1]);
            if (x % gap == gap / 2)
            {
                pictures_!.Put(ground.G, RESFES_LANTERN, ground.X + x + (tick_ / 20 + x) % 4 / 3, ground.Y + y);
            }
        }
    }

    private void DrawStall(Graphics g, int stall, int x, int foot, int top = int.MinValue)
    {
        Lib.FillCut(g, x - 52, foot - 3, 108, 8, 4, Palette.Hinoki[1]);
        pictures_!.DrawStall(g, stall, StallAt(stall)?.recipe_, stalls_[stall].Left, stalls_[stall].Right, x, foot, false, true, tick_, top);
    }

    /// <summary>Who comes, what it takes and what can be won.</summary>
    private void DrawPoster(Area board)
    {
        var page = board.Window(name_).Inset(-1, -2, -1, -2);
        var picture = page.Top(40, out page);
        picture.Fill(Palette.Indigo[4]);
        picture.Bottom(10).Fill(Palette.Hinoki[3]);
        for (int i = 0; i < Festival.guest_.Length; i++)
        {
            var guest = Hub.customerList_[Festival.guest_[i][0]];
            picture.Column(i, Festival.guest_.Length, 0).Inset(0, 0, 0, 3).Guest(guest.id_);
        }
        page.Top(Festival.highScore_ > 0 ? 31 : 38, out page).CentredLines(Festival.explain_, letters: Letters.Small, space: 1);
        Fact(page.Top(16, out page), Icon.Drum, "ノルマ", Area.Figure(Festival.point_));
        Fact(page.Top(16, out page), Icon.Heart, "好きな味", loved_);
        Fact(page.Top(16, out page), Icon.Star, "必要ランク", Area.Figure(Festival.rank_), Player.GetStaminaRank() < Festival.rank_);
        if (Festival.highScore_ > 0)
        {
            DrawBest(page.Top(16, out page));
        }
        var pages = page.Bottom(18, out page);
        page = page.Inset(0, 3, 0, 2);
        page.Plate(Palette.Amber[2], Palette.Amber[4]);
        page = page.Middle(Math.Min(27 + Letters.Bold.StringWidth(LT(prize_)), page.Width), page.Height);
        page.Left(27, out page).Left(24).Icon(Icon.Gift);
        page.Text(prize_, letters: Letters.Bold);
        pages.Centred(page_, letters: Letters.Bold);
        if (festivals_.Length > 1)
        {
            for (int i = 0; i < 2; i++)
            {
                var arrow = (i == 0 ? pages.Left(22) : pages.Right(22)).Item(turn_, i);
                arrow.Arrow(i).Touch().Hand();
            }
        }
        board.Dot(Festival.new_ == 0);
    }

    /// <summary>The best score so far and, once the festival was won, its stars.</summary>
    private void DrawBest(Area row)
    {
        Fact(row, Icon.Trophy, Festival.winNum_ > 0 ? "" : "最高", Area.Figure(Festival.highScore_));
        for (int star = 0; star <= Festival.evaluation_ && Festival.winNum_ > 0; star++)
        {
            row.At(19 + 13 * star, 0, 12, row.Height).Icon(Icon.Star);
        }
    }

    private static void Fact(Area row, Icon icon, string name, string value, bool isShort = false)
    {
        row.Left(19, out row).Left(16).Icon(icon);
        // Where both don't fit the picture says enough.
        if (Letters.Bold.StringWidth(LT(name)) + Letters.Bold.StringWidth(value) + 4 <= row.Width)
        {
            row.Text(name, color: Palette.Indigo[1], letters: Letters.Bold);
        }
        row.Text(value, Graphics.ANCHOR_RIGHT, isShort ? Palette.Shu[1] : null, Letters.Bold);
        row.Bottom(1).Fill(Palette.Cream[2]);
    }

    private void DrawCard(Area card, int stall)
    {
        bool isFree = stalls_[stall].Name == null, isOwn = stall == 0;
        card.Frame();
        var page = card.Inset(4, 4, 4, 4);
        var name = page.Top(15, out page);
        int[] ramp = isFree ? Palette.Sumi : ramps_[stall];
        name.Fill(ramp[isFree ? 1 : 2]);
        name.Bottom(1).Fill(ramp[1]);
        var buttons = page.Bottom(23, out page).Inset(2, 0, 2, 2);
        if (isFree)
        {
            name.Inset(5, 0, 3, 1).Text("あいている場所", color: Palette.Cream[4], letters: Letters.Bold);
            page.CentredLines("フレンドか、遠くの<br>料理人をよべます", Palette.Sumi[1], Letters.Small, 1);
        }
        else
        {
            DrawBowl(name, page.Inset(4, 1, 4, 0), stalls_[stall]);
        }
        if (isOwn)
        {
            buttons.Column(0, 2, 2).Item(cards_, BOWL).Button("ラーメン");
            buttons.Column(1, 2, 2).Item(cards_, TEAM).Button("店員");
        }
        else if (stall == invites_ && guest_ != null)
        {
            buttons.Item(cards_, stall + TEAM).Button("決めた！", isNext: true);
        }
        else
        {
            buttons.Item(cards_, stall + TEAM).Button(isFree ? "よぶ" : "かえる", stall <= FestivalPlan.Stalls.Size());
        }
    }

    private static void DrawBowl(Area name, Area page, StallCard stall)
    {
        name = name.Inset(5, 0, 4, 1);
        if (stall.Stamina > 0)
        {
            string stamina = Area.Gain(stall.Stamina);
            name.Right(Letters.Bold.StringWidth(stamina), out name).Text(stamina, color: Palette.Cream[4], letters: Letters.Bold);
            name.Right(14, out name).Icon(Icon.Bolt);
        }
        name.Name(stall.Name, color: Palette.Cream[4]);
        page.Top(14, out page).Text(stall.Bowl, letters: Letters.Bold);
        DrawFit(page, stall.Fit);
        DrawTaste(page, stall.Taste);
        if (stall.IsTooHard)
        {
            page.At(page.Width / 2 - 8, 0, 16, page.Height).Icon(Icon.Warning).Tip(SubForm.TOO_HARD);
        }
    }

    /// <summary>How well the bowl suits the festival.</summary>
    private static void DrawFit(Area place, int fit)
    {
        for (int i = 0; i < EventEntry.GRADE_MAX; i++)
        {
            var star = place.At(13 * i, 0, 12, place.Height);
            if (i < fit)
            {
                star.Icon(Icon.Star);
            }
            else
            {
                star.Middle(4, 4).Fill(Palette.Cream[1]);
            }
        }
    }

    private static void DrawTaste(Area place, int taste)
    {
        place.Text(Area.Figure(taste), Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        place.Inset(0, 0, Letters.Bold.StringWidth(Area.Figure(taste)) + 4, 0).Text("味", Graphics.ANCHOR_RIGHT, Palette.Sumi[1], Letters.Small);
    }

    /// <summary>What is told of a stall; a free one has no name.</summary>
    /// <param name="IsTooHard">Somebody there can't cook the bowl well.</param>
    private readonly record struct StallCard(string Name, string Bowl, int Fit, int Taste, int Stamina, Clerk? Left, Clerk? Right, bool IsTooHard);
}
