namespace form;

/// <summary>The rallies that can be entered: what is won, against whom, by what it is judged, and by whom.</summary>
/// <param name="shown">Only tells about these; null lets the player choose among all that are open.</param>
internal sealed class RallySelectScreen(IEnumerable<RallyData>? shown = null, int first = 0) : Screen(SubForm.TYPE_RALLY_SELECT)
{
    private const int PRIZE = 0, RIVALS = 1, WISHES = 2;

    private readonly Choice rallies_ = new() { ChoosesFirst = true }, start_ = new();
    private readonly Tabs pages_ = new();
    private readonly HashSet<RallyData> seen_ = [];
    private RallyData[] open_ = [];

    /// <summary>The grade that each one takes, and the edition that it is.</summary>
    private string[] needs_ = [], editions_ = [];
    private (string Kind, string Name)[] prizes_ = [];

    private bool IsChoice => shown == null;

    private RallyData Rally => open_[rallies_.Current];

    /// <summary>The one that the pages are about.</summary>
    private RallyData Shown => open_[rallies_.Shown];

    private static Player Player => Hub.player_;

    private bool IsRanked => Player.gradeRankIndex_ >= Rally.gradeRank_;

    protected override Choice Selected => rallies_;

    protected override void Begin()
    {
        open_ = [.. shown ?? Hub.rallyList_.Where(rally => rally.IsListUp())];
        rallies_.Current = IsChoice ? Math.Max(Array.FindIndex(open_, rally => !rally.IsWin()), 0) : first;
        needs_ = Array.ConvertAll(open_, rally => LT("<0>以上必要です", Player.GetGradeName(rally.gradeRank_)));
        editions_ = Array.ConvertAll(open_, rally => LT("第<0>回 <1>", $"{RallyData.GetAllChallengeNum() + 1}\t{LT(rally.name_)}"));
        prizes_ = Array.ConvertAll(open_, rally => rally.NamePrize());
    }

    /// <summary>What the player has looked at isn't new any more.</summary>
    protected override void End()
    {
        foreach (var rally in seen_)
        {
            rally.new_ = 1;
        }
    }

    protected override void Update()
    {
        if (open_.Length == 0)
        {
            Close();
            Say("参加できる大会がありません");
            return;
        }
        pages_.Turn(4);
        rallies_.Move(open_.Length);
        start_.Move(IsChoice ? 1 : 0);
        seen_.Add(Shown);
        if (IsChoice && (start_.IsPressed || rallies_.IsPressed))
        {
            EnterRally();
        }
        else if (Back)
        {
            Close();
        }
    }

    private void EnterRally()
    {
        if (!IsRanked)
        {
            Say(needs_[rallies_.Current]);
        }
        else if (CanPay(new(Strength: Rally.GetStamina())))
        {
            Hub.eventList_[FixEvent.EV_RALLY_ENTRY_SELECT_RAMEN].ExeEvent();
            Show(new EntryScreen(new RallyEntry(Rally)), StartIfReady);
        }
    }

    private void StartIfReady(MyFormBase entry)
    {
        if (entry.result_ == 0)
        {
            Close();
            RallyScreen.Hold(Rally);
        }
    }

    protected override void Draw(Graphics g)
    {
        if (open_.Length == 0)
        {
            return;
        }
        var page = Window(g, IsChoice ? "どの闘技場に挑戦しますか" : "大会情報");
        foreach (var row in page.Top(3 * Area.ROW + 4, out page).Paper().Rows(rallies_, Area.ROW))
        {
            DrawRally(row.Ground(), open_[row.Index]);
        }
        if (IsChoice)
        {
            DrawStart(page.Bottom(Area.BUTTON, out page).Item(start_, 0));
        }
        page = page.Inset(0, 4, 0, 4);
        page.Top(Area.TAB, out page).Tabs(pages_, 0, "賞品", "ライバル", "採点基準", "審査員席");
        page = page.Paper().Inset(4);
        switch (pages_.Current)
        {
            case PRIZE:
                DrawPrize(page);
                break;
            case RIVALS:
                DrawRivals(page);
                break;
            case WISHES:
                DrawWishes(page);
                break;
            default:
                DrawJudges(page);
                break;
        }
    }

    private static void DrawRally(Area line, RallyData rally)
    {
        var icon = line.Left(23, out line).Left(16).Icon(rally.IsWin() ? Icon.Trophy : rally.IsKey ? Icon.Key : Icon.Flame);
        icon.Inset(0, 5, 0, 0).Dot(rally.new_ == 0);
        line.Right(30, out line).Number(rally.GetStamina());
        line.Right(14, out line).Icon(Icon.Bolt);
        line.Text(rally.name_, letters: Letters.Bold);
    }

    private void DrawStart(Area button)
    {
        if (IsRanked)
        {
            button.Button("挑戦する");
        }
        else
        {
            button.Button(needs_[rallies_.Current], enabled: false);
        }
    }

    private void DrawPrize(Area page)
    {
        page.Top(14, out page).Centred(editions_[rallies_.Shown], Palette.Shu[1], Letters.Bold);
        var prize = page.Top(58, out page).Inset(0, 4, 0, 4);
        var picture = prize.Left(56, out prize).Plate(Palette.Cedar[2], Palette.Amber[4]).Inset(1);
        if (Shown.PrizeIcon is { } icon)
        {
            picture.Large(icon);
        }
        else
        {
            picture.G.ClipRect(picture.X, picture.Y, picture.Width, picture.Height, true);
            Shown.DrawPrize(picture.G, picture.X, picture.Y, picture.Width, picture.Height);
            picture.G.PopClip();
        }
        prize = prize.Inset(8, 1, 0, 1);
        prize.Top(16, out prize).Text("優勝賞品", color: Palette.Shu[1], letters: Letters.Bold);
        prize.Top(14, out prize).Text(prizes_[rallies_.Shown].Kind, color: Palette.Sumi[2], letters: Letters.Small);
        prize.Text(prizes_[rallies_.Shown].Name, letters: Letters.Bold);
        var foot = page.Bottom(14, out page);
        foot.Text(Shown.sponsor_, Graphics.ANCHOR_RIGHT, Palette.Sumi[2], Letters.Small);
        Shown.DrawDifficult(foot.G, foot.X, foot.Y + 3);
        page.CentredLines(Shown.explain_);
    }

    private void DrawRivals(Area page)
    {
        foreach (var rival in Shown.rivals_)
        {
            var row = page.Top(36, out page);
            row.Bottom(1).Fill(Palette.Cream[2]);
            var portrait = row.Left(38, out row);
            rival.DrawOwner(portrait.G, portrait.X - 2, portrait.Y + 3, 0, false);
            var (name, figures) = (row.Top(18, out var rest), rest);
            name.Text(rival.Name, letters: Letters.Bold);
            if (rival.super_ == 0)
            {
                name.Right(14).Icon(Icon.Flame);
            }
            DrawFigure(figures.Column(0, 2), Icon.Heart, rival.taste_);
            DrawFigure(figures.Column(1, 2), Icon.Star, rival.charm_);
        }
    }

    private static void DrawFigure(Area place, Icon icon, int value)
    {
        place.Left(16, out place).Icon(icon);
        place.Text(Area.Figure(value), letters: Letters.Figures);
    }

    private void DrawWishes(Area page)
    {
        for (int value = 0; value < RamenRecipe.PARAM_LIST.Length; value++)
        {
            var row = page.Top(24, out page);
            row.Bottom(1).Fill(Palette.Cream[2]);
            row.Left(22, out row).Picture(Hub.resWindow_, RESWINDOW_SEB_RA_MEN_STATE_ICON, value);
            int wish = Shown.GetCustomerTaste(value)[0];
            row.Text(RamenRecipe.PARAM_LIST[value]).Text(wish > 0 ? Area.Figure(wish) : "－", Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        }
    }

    private void DrawJudges(Area page)
    {
        foreach (int[] judge in Shown.guest_)
        {
            var guest = Hub.customerList_[judge[0]];
            var row = page.Top(26, out page);
            row.Bottom(1).Fill(Palette.Cream[2]);
            var head = row.Left(24, out row);
            guest.DrawHead(head.G, head.X + 11, head.Y + 21);
            if (judge[1] == 0)
            {
                head.At(-2, -2, 12, 12).Icon(Icon.Star);
            }
            int soup = Shown.GetLikeRamen(guest, Customer.RAMEN_S_TYPE);
            row.Left(50, out row).Text(SoupRecipe.PARAM_NAMES[soup][0], letters: Letters.Bold);
            row.Text(guest.GetLikeNoodlesStr(), letters: Letters.Small);
        }
    }
}
