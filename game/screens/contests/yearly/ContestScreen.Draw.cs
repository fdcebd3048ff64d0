namespace form;

/// <summary>The stage at the left; at the right what each contest asks for and what its first place brings.</summary>
internal abstract partial class ContestScreen
{
    private const int TITLE = 22, HALL = 18, BENCH = 92, BENCH_HEIGHT = 28, BOARDS = 276, JUDGE_STEP = 130, JUDGE_FEET = 17;

    /// <summary>The same in an upright view, which has less room, and none for a title.</summary>
    private const int UPRIGHT = 162, UPRIGHT_BENCH = 36, UPRIGHT_BOARDS = 163, UPRIGHT_STEP = 76;

    /// <summary>What the cards below take there. The stage has the rest, and its podium comes to stand on the boards at most.</summary>
    private const int UPRIGHT_PAGE = 133, LOWEST_BOARDS = 258;

    /// <summary>There the sign on the bench hangs beside the winner's head.</summary>
    private const int UPRIGHT_SIGN = -78;

    private const int CARD = 75, EXPLANATION = 12, SMALL_CARD = 53, SIDE = 15, FOOT = 24, PRIZE = 18;

    private readonly PrizeName prizeName_ = new();

    /// <summary>The heights of the podium's steps, and where they are from its middle.</summary>
    private static readonly (int X, int Y)[] steps_ = [(0, -50), (-88, -34), (88, -24)];

    /// <summary>Where the podium ends, with room for somebody, and half of his width.</summary>
    private const int BESIDE = 164, HALF = 24;

    /// <summary>The judge who leads through the contests.</summary>
    private const int CHAIRMAN = 1;

    private static readonly int[] judges_ = [RESWINDOW_SEB_DR_RAMEN_WAIT, RESWINDOW_SEB_TALK_CHAIRAMAN, RESWINDOW_SEB_TALK_RAVLO];
    private static readonly Icon[] icons_ = [Icon.Clipboard, Icon.Shop, Icon.Heart];

    private static readonly int[][] confetti_ = [Palette.Amber, Palette.Teal, Palette.Sakura, Palette.Indigo, Palette.Leaf, Palette.Cream];

    private Card[] cards_ = [];

    /// <summary>What the chairman announces; empty for nothing.</summary>
    protected abstract string Announcement { get; }

    protected abstract void DrawFoot(Area foot);

    protected override void Draw(Graphics g)
    {
        if (Blocks.Length == 0)
        {
            return;
        }
        var view = BelowCloth(g);
        Cards.Columns = IsWide ? 1 : Blocks.Length;
        if (IsWide)
        {
            view.Desk(out var scene);
            DrawStage(scene, BENCH, BOARDS, Math.Min(JUDGE_STEP, scene.Width / 2 - 44));
            scene.Right(2).Fill(Palette.Cedar[0]);
            DrawPage(Window(g, "コンテスト会場"));
        }
        else
        {
            int height = Math.Max(view.Height - UPRIGHT_PAGE, UPRIGHT);
            DrawStage(view.Top(height, out var rest), UPRIGHT_BENCH, Math.Min(height - UPRIGHT + UPRIGHT_BOARDS, LOWEST_BOARDS), UPRIGHT_STEP);
            DrawUpright(rest);
        }
    }

    private void DrawStage(Area scene, int bench, int boards, int step)
    {
        var g = scene.G;
        int left = scene.X + (scene.Width - ContestHall.WIDTH) / 2, middle = scene.X + scene.Width / 2;
        int light = IsLit ? 1 : 0, jumps = IsOver ? Form.loopCounter_ / 5 % 2 : 0;
        scene.Clip();
        ContestHall.DrawSides(pictures_!, scene, HALL, light, jumps, bench);
        pictures_!.DrawSeb(g, left, scene.Y + (IsWide ? HALL : 0), RESCONTEST_HALL, light);
        if (IsWide)
        {
            scene.Top(TITLE).Cloth();
            pictures_.DrawSeb(g, middle, scene.Y + 10, RESCONTEST_TITLE, Shown.typeID_);
        }
        DrawJudges(scene, bench, step);
        pictures_.DrawSeb(g, left + (IsWide ? 0 : UPRIGHT_SIGN), scene.Y + bench, RESCONTEST_BENCH);
        DrawMarks(g, middle, scene.Y + bench, step);
        pictures_.DrawSeb(g, middle, scene.Y + boards, RESCONTEST_PODIUM);
        DrawWinners(scene, middle, scene.Y + boards);
        if (IsOver && Shown.oldRank_ == 1)
        {
            DrawConfetti(scene, bench + BENCH_HEIGHT);
        }
        if (IsWide)
        {
            ContestHall.DrawAudience(pictures_, scene, left - scene.X, jumps);
            DrawAnnouncement(scene.Bottom(36).Middle(260, 30));
        }
        g.PopClip();
    }

    private void DrawAnnouncement(Area place)
    {
        if (Announcement != "")
        {
            place.Plate(Palette.Cedar[0], Palette.Cream[4]).CentredLines(Announcement, letters: Letters.Bold, space: 3);
        }
    }

    private void DrawJudges(Area scene, int bench, int step)
    {
        for (int i = 0; i < JUDGES; i++)
        {
            if (i == CHAIRMAN && Speaker.HasComeForward(Talk.TYPE_CHAIRAMAN))
            {
                continue;
            }
            int x = scene.Width / 2 + (i - 1) * step, figure = judges_[i];
            Hub.resWindow_.DrawSeb(scene.G, scene.X + x - 13, scene.Y + bench + JUDGE_FEET, figure, Form.loopCounter_);
            if (i < Spoken && IsWide)
            {
                int width = Math.Min(124, scene.Width / JUDGES - 4), left = Math.Clamp(x - width / 2, 2, scene.Width - width - 2);
                var balloon = scene.At(left, bench - 66, width, 29).Balloon(x - left - 16);
                balloon.CentredLines(JudgeWords.Of(Shown.typeID_, i, Shown.clear_ == 0), space: 2);
            }
        }
    }

    /// <summary>They lift their marks as they speak; before that they eat.</summary>
    private void DrawMarks(Graphics g, int middle, int bench, int step)
    {
        for (int i = 0; i < JUDGES; i++)
        {
            int x = middle + (i - 1) * step;
            if (i < Spoken)
            {
                pictures_!.DrawSeb(g, x + 24, bench + 8, RESCONTEST_MARK, JudgeWords.GetMark(Shown.GetPercent(Shown.oldPoint_), i));
            }
            else
            {
                new Area(null, g, x + 14, bench - 10, 14, 14).Icon(Icon.Bowl);
            }
        }
    }

    /// <summary>The player's own stands on his step; or beside them all, or before them where that is outside, and claps.</summary>
    private void DrawWinners(Area scene, int middle, int boards)
    {
        var g = scene.G;
        int own = IsOver ? Shown.oldRank_ - 1 : 0;
        bool isFirst = IsOver && own == 0;
        for (int place = 0; place < steps_.Length && IsOver; place++)
        {
            if (place != own)
            {
                var (x, y) = steps_[place];
                pictures_!.DrawSeb(g, middle + x, boards + y, RESCONTEST_OTHERS, place);
            }
        }
        var (side, foot) = Lib.CheckLength(steps_, own) ? steps_[own] : scene.Width / 2 > BESIDE + HALF ? (BESIDE, 6) : (-44, -3);
        int hop = isFirst ? Form.loopCounter_ / 5 % 2 * 3 : 0;
        DrawHero(g, middle + side, boards + foot - hop);
        if (isFirst)
        {
            new Area(null, g, middle + side - 8, boards + foot - hop - 24, 16, 16).Icon(Icon.Trophy);
        }
    }

    private void DrawHero(Graphics g, int x, int y)
    {
        var card = cards_[Cards.Shown];
        int breath = Form.loopCounter_ / 14 % 2;
        if (card.Clerk is { } clerk)
        {
            dolls_!.DrawLargeDoll(g, x, y, clerk, Clerk.HEAD_SMILE, false, Form.loopCounter_);
        }
        else if (card.Guest is { } guest)
        {
            pictures_!.DrawSeb(g, x, y, RESCONTEST_GUEST + guest.imgBody_);
            dolls_!.Draw(g, x, y - breath, RESSTAFF_HEAD + guest.imgHead_, Customer.HEAD_SMILE);
        }
    }

    /// <param name="top">It falls from there.</param>
    private void DrawConfetti(Area scene, int top)
    {
        for (int i = 0; i < 80; i++)
        {
            int x = (i * 97 + Form.loopCounter_ / 3 * (i % 3 - 1)) % scene.Width, y = top + (i * 61 + Form.loopCounter_ * (1 + i % 2)) % 160;
            scene.At(Math.Abs(x), y, 2 + i % 2, 3 - i % 2).Fill(confetti_[i % confetti_.Length][3]);
        }
    }

    private void DrawPage(Area page)
    {
        DrawFoot(page.Bottom(FOOT, out page));
        for (int i = 0; i < Blocks.Length; i++)
        {
            bool isOpen = i == Cards.Current;
            var card = page.Top(isOpen ? CARD + EXPLANATION : SMALL_CARD, out page).Item(Cards, i);
            DrawCard(card, Blocks[i], cards_[i], isOpen);
            if (Announcement == "")
            {
                card.Touch();
            }
            page = page.Inset(0, Area.GAP, 0, 0);
        }
        DrawPrize(page.Inset(0, 0, 0, 4));
    }

    /// <summary>One contest at a time; above it the names of all, or what is announced.</summary>
    private void DrawUpright(Area page)
    {
        page.Fill(Palette.Cedar[2]);
        page = page.Inset(4, 2, 4, 1);
        var names = page.Top(Announcement == "" ? 20 : 28, out page);
        DrawAnnouncement(names);
        for (int i = 0; i < Blocks.Length && Announcement == ""; i++)
        {
            names.Column(i, Blocks.Length, 3).Item(Cards, i).Button(Contest.TYPE_LIST[Blocks[i].typeID_]);
        }
        DrawCard(page.Inset(0, 2, 0, 0).Top(Announcement == "" ? CARD + EXPLANATION : CARD), Shown, cards_[Cards.Shown], true);
        DrawFoot(page.Bottom(21));
    }

    private void DrawCard(Area card, Contest.Block block, Card facts, bool isOpen)
    {
        card.Plate(isOpen ? Palette.Amber[1] : Palette.Hinoki[1], isOpen ? Palette.Amber[4] : Palette.Cream[4]);
        if (card.Height > CARD)
        {
            card.Inset(3, 0, 3, 2).Bottom(EXPLANATION).Centred(block.parent_.explain_, Palette.Sumi[1], Letters.Small);
        }
        var rows = card.Inset(7, 3, 7, 2);
        var name = rows.Top(18, out rows);
        name.Left(22, out name).Left(18).Icon(icons_[block.typeID_]);
        name.Text(Contest.TYPE_LIST[block.typeID_], letters: Letters.Figures).Text(Contest.LEVEL_LIST[block.level_], Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
        var score = rows.Top(14, out rows);
        score.Text(facts.Score, Graphics.ANCHOR_RIGHT, facts.Percent < 100 ? null : Palette.Leaf[1], Letters.Figures);
        score.Inset(1, 4, 82, 0).Gauge(facts.Percent, facts.Percent < 100 ? Palette.Amber : Palette.Leaf);
        if (isOpen)
        {
            DrawWay(rows, block, facts);
        }
        else
        {
            rows.Text(facts.LastScore, color: Palette.Sumi[1]).Text(facts.Last, Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
        }
    }

    /// <summary>From the last place to the first: the result of the last time, and a flag that runs on the day.</summary>
    private void DrawWay(Area place, Contest.Block block, Card facts)
    {
        var line = place.At(SIDE, 15, place.Width - 2 * SIDE, 1).Fill(Palette.Amber[1]);
        int At(int rank) => line.Width * (block.humanNum_ - rank) / Math.Max(block.humanNum_ - 1, 1);
        foreach (int end in (ReadOnlySpan<int>)[0, line.Width - 1])
        {
            line.At(end, -2, 1, 5).Fill(Palette.Amber[0]);
        }
        var words = place.Inset(0, 20, 0, 0).Top(14);
        words.Text(facts.Worst, color: Palette.Sumi[2]).Text(facts.Best, Graphics.ANCHOR_RIGHT, Palette.Shu[1], Letters.Bold);
        int from = 0;
        if (facts.LastRank > 0)
        {
            from = At(facts.LastRank);
            line.At(from, -2, 1, 5).Fill(Palette.Amber[0]);
            // Below its mark, as far as the words at both ends leave room.
            int width = Letters.Words.StringWidth(facts.Last), best = words.Width - Letters.Bold.StringWidth(facts.Best);
            words.Inset(Math.Clamp(SIDE + from - width / 2, Letters.Words.StringWidth(facts.Worst) + 5, best - width - 5), 0, 0, 0).Text(facts.Last, color: Palette.Sumi[1]);
        }
        if (Run >= 0)
        {
            int to = At(block.oldRank_), now = from + (to - from) * Run / 100;
            line.At(now, -12, 1, 13).Fill(Palette.Cedar[0]);
            line.At(now + 1, -12, 9, 6).Fill(Palette.Shu[2]);
        }
        else
        {
            var last = place.Top(12).Text(facts.LastScore, color: Palette.Sumi[1]);
            if (!IsWide && facts.Prize is { } prize)
            {
                // There is no line for it below.
                last.Inset(0, 0, SIDE + 12, 0).Text(prizeName_.Of(prize), Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
            }
            line.At(line.Width - 8, -14, 14, 14).Icon(Icon.Medal);
        }
    }

    private void DrawPrize(Area place)
    {
        var facts = cards_[Cards.Shown];
        place.Plate(Palette.Hinoki[1], Palette.Hinoki[4]);
        var rows = place.Inset(7, 2, 7, 2);
        if (facts.Prize is { } prize)
        {
            var row = rows.Top(rows.Height / 2);
            row.Text("優勝賞品", letters: Letters.Bold);
            string name = prizeName_.Of(prize);
            row.Text(name, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
            PrizePicture.DrawSmall(row.Inset(0, 0, Letters.Figures.StringWidth(name) + 3, 0).Right(PRIZE), prize);
        }
        var next = rows.Bottom(rows.Height / 2);
        next.Text(facts.Next, color: Palette.Sumi[1]).Text(facts.NextGoal, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
    }

    /// <summary>What is told about a contest, written out once.</summary>
    private sealed record Card(int Percent, string Score, string LastScore, int LastRank, string Last, string Worst, string Best, int[]? Prize, string Next, string NextGoal)
    {
        /// <summary>Who stands on the stage for it.</summary>
        public Clerk? Clerk { get; init; }

        public Customer? Guest { get; init; }

        public static Card Of(Contest.Block block, int score)
        {
            var next = block.parent_.block_.ElementAtOrDefault(block.level_ + 1);
            return new(
                block.GetPercent(score), $"{Area.Figure(score)}/{Area.Figure(block.clearPoint_)}", block.oldRank_ < 0 ? LT("初参加") : LT("前回 <0>点", Area.Figure(block.oldPoint_)), block.oldRank_, block.oldRank_ < 0 ? "" : Place(block.oldRank_), Place(block.humanNum_), Place(1),
                Hub.eventList_.At(block.clearEvent_)?.GetPrize(), next == null ? LT("これが最高の大会です") : LT("次は <0>大会", LT(Contest.LEVEL_LIST[next.level_])),
                next == null ? "" : block.parent_.AwaitsOthers(next) ? LT("三部門そろってから") : Area.Figure(next.clearPoint_))
            {
                Clerk = block.typeID_ == Contest.KIND_GUESTS ? null : FindClerk(block.typeID_),
                Guest = block.typeID_ != Contest.KIND_GUESTS ? null : Player.GetRegion().GetAllEnableCustomer().MaxBy(guest => guest.GetLv()),
            };
        }

        private static string Place(int rank) => LT("<0>位", rank);

        /// <summary>The best one of all shops, or the best one of the best shop.</summary>
        private static Clerk? FindClerk(int kind)
        {
            var shops = Player.GetAllMapPlayerStore().Select(shop => (StoreInfo)shop[1]).ToArray();
            var staff = kind == Contest.KIND_CLERKS ? shops.SelectMany(shop => shop.clerk_) : shops.MaxBy(shop => shop.GetContestStorePoint())?.clerk_ ?? [];
            return staff.Select(human => human.clerk_).MaxBy(clerk => clerk.param_.Sum());
        }
    }
}
