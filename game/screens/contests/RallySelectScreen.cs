namespace form;

/// <summary>The rallies that can be entered: what is won, against whom, by what it is judged, and by whom.</summary>
/// <param name="shown">Only tells about these; null lets the player choose among all that are open.</param>
internal sealed class RallySelectScreen(IEnumerable<RallyData>? shown = null, int first = 0) : Screen(SubForm.TYPE_RALLY_SELECT)
{
    /// <summary>In a wide view: a table, the cloth behind the rivals, and what tells of one.</summary>
    private const int TABLE = 48, CURTAIN = 84, SLIP = 108;

    private readonly Choice rallies_ = new() { ChoosesFirst = true, IsFree = true }, start_ = new();
    private RallyData[] open_ = [];

    /// <summary>The grade that each one takes, and the edition that it is.</summary>
    private string[] needs_ = [], editions_ = [], prizes_ = [];

    /// <summary>What the judges wish for, by value.</summary>
    private int[][] wishes_ = [];
    private EntryPictures? pictures_;

    private bool IsChoice => shown == null;

    private RallyData Rally => open_[rallies_.Current];

    /// <summary>The one that the pages are about.</summary>
    private RallyData Shown => open_[rallies_.Shown];

    private static Player Player => Hub.player_;

    private bool IsRanked => Player.gradeRankIndex_ >= Rally.gradeRank_;

    protected override Choice Selected => rallies_;

    internal override bool CoversCloth => IsWide;

    protected override void Begin()
    {
        Form.ForceDraw();
        Hub.Forget(LT(Hub.evMessageList_[FixEvent.MESSAGE_RALLIES].text_));
        open_ = [.. shown ?? Hub.rallyList_.Where(rally => rally.IsListUp())];
        rallies_.Current = IsChoice ? Math.Max(Array.FindIndex(open_, rally => rally.IsAhead), 0) : first;
        needs_ = Array.ConvertAll(open_, rally => LT("<0>以上必要です", Player.GetGradeName(rally.gradeRank_)));
        editions_ = Array.ConvertAll(open_, rally => LT("第<0>回 <1>", $"{RallyData.GetAllChallengeNum() + 1}\t{LT(rally.name_)}"));
        prizes_ = Array.ConvertAll(open_, rally => rally.NamePrize());
        wishes_ = Array.ConvertAll(open_, rally => RamenRecipe.PARAM_LIST.Select((_, value) => rally.GetCustomerTaste(value)[0]).ToArray());
        pictures_ = new();
    }

    /// <summary>What the player has looked at isn't new any more.</summary>
    protected override void End()
    {
        pictures_?.Dispose();
        MarkedData.EndNewMarks(open_);
    }

    protected override void Update()
    {
        if (open_.Length == 0)
        {
            Close();
            Say("参加できる大会がありません");
            return;
        }
        rallies_.Move(open_.Length);
        start_.Move(IsChoice ? 1 : 0);
        Shown.newDelete_ = 0;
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
        if (IsWide)
        {
            var view = View(g);
            DrawHall(view.Inset(0, 0, surface.Desk.WIDTH, 0));
            view.Desk(out var scene);
            scene.Right(2).Fill(Palette.Cedar[0]);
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
        page = page.Inset(0, 4, 0, IsChoice ? 4 : 0).Paper().Inset(4, 2, 4, 2);
        if (IsWide)
        {
            DrawDetails(page);
        }
        else
        {
            DrawUpright(page);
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

    private void DrawDetails(Area page)
    {
        page.Top(16, out page).Centred(editions_[rallies_.Shown], Palette.Shu[1], Letters.Bold);
        DrawPrize(page.Top(52, out page).Inset(0, 2, 0, 4), 46);
        var wishes = page.Bottom(2 * Area.ROW, out page);
        var heading = page.Bottom(16, out page);
        heading.Text("採点基準", color: Palette.Shu[1], letters: Letters.Bold);
        DrawDifficulty(heading);
        for (int value = 0; value < RamenRecipe.PARAM_LIST.Length; value++)
        {
            var cell = wishes.Cell(value, 2, 2, 8);
            cell.Bottom(1).Fill(Palette.Cream[2]);
            DrawWish(cell, value, RamenRecipe.PARAM_LIST[value]);
        }
        page.CentredLines(Shown.explain_);
    }

    /// <summary>An upright page has everybody on it, too: their heads, and what they have to offer or wish for.</summary>
    private void DrawUpright(Area page)
    {
        const int size = 38;
        var prize = page.Top(size, out page);
        DrawPrize(prize, size);
        DrawDifficulty(prize.Top(15));
        var rivals = page.Top(48, out page).Inset(0, 3, 0, 0);
        for (int i = 0; i < Shown.rivals_.Length; i++)
        {
            DrawRival(rivals.Column(i, Math.Max(Shown.rivals_.Length, 2)), Shown.rivals_[i]);
        }
        page.Top(1, out page).Fill(Palette.Cream[2]);
        var judges = page.Top(52, out page);
        // Long hair ends at the line below.
        judges.Clip();
        for (int i = 0; i < Shown.guest_.Length; i++)
        {
            var place = judges.Column(i, 4, 0);
            var guest = Hub.customerList_[Shown.guest_[i][0]];
            int middle = place.X + place.Width / 2;
            pictures_!.DrawSeb(place.G, middle, place.Y + 69, RESENTRY_HEAD + guest.imgHead_, Customer.HEAD_NORMAL);
            DrawLikes(place.G, i, middle, place.Y + 1);
        }
        page.G.PopClip();
        page.Top(1, out page).Fill(Palette.Cream[2]);
        for (int value = 0; value < RamenRecipe.PARAM_LIST.Length; value++)
        {
            DrawWish(page.Column(value, 4, 8), value, "");
        }
    }

    private static void DrawRival(Area place, RallyData.Rival rival)
    {
        place.Bottom(13, out place).Name(rival.Name, false);
        rival.DrawOwner(place.G, place.X - 3, place.Y, 0, false);
        place = place.Inset(33, 0, 0, 0);
        DrawFigure(place.Top(16, out place), Icon.Heart, rival.taste_);
        DrawFigure(place, Icon.Star, rival.charm_);
    }

    private void DrawPrize(Area place, int size)
    {
        var picture = place.Left(size + 8, out place).Plate(Palette.Cedar[2], Palette.Amber[4]).Inset(1);
        if (Shown.PrizeIcon is { } icon)
        {
            picture.Large(icon);
        }
        else
        {
            picture.Clip();
            Shown.DrawPrize(picture.G, picture.X, picture.Y, picture.Width, picture.Height);
            picture.G.PopClip();
        }
        place = place.Inset(8, 0, 0, 0);
        place.Top(place.Height / 2, out place).Text("優勝賞品", color: Palette.Shu[1], letters: Letters.Bold);
        place.Text(prizes_[rallies_.Shown], letters: Letters.Bold);
    }

    /// <summary>At the right of a line.</summary>
    private void DrawDifficulty(Area line)
    {
        int stars = Shown.DrawDifficult(line.G, line.X + line.Width, line.Y + line.Height / 2 - 4);
        line.Left(stars - line.X - 3).Text("難しさ", Graphics.ANCHOR_RIGHT, Palette.Sumi[1], Letters.Small);
    }

    private void DrawWish(Area place, int value, string name)
    {
        int wish = wishes_[rallies_.Shown][value];
        place.Left(20, out place).Picture(Hub.resWindow_, RESWINDOW_SEB_RA_MEN_STATE_ICON, value);
        place.Text(name).Text(wish > 0 ? Area.Figure(wish) : "－", Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
    }

    private static void DrawFigure(Area place, Icon icon, int value)
    {
        place.Left(16, out place).Icon(icon);
        place.Text(Area.Figure(value), letters: Letters.Figures);
    }

    /// <summary>The rivals on their stage, and below them those who judge.</summary>
    private void DrawHall(Area scene)
    {
        int stage = scene.Height * 2 / 5, bench = scene.Height - TABLE;
        pictures_!.DrawSky(scene.Top(stage));
        DrawRivals(scene.At(12, stage - CURTAIN, scene.Width - 24, CURTAIN), scene.At(0, stage, scene.Width, TABLE));
        var floor = scene.At(0, stage + TABLE, scene.Width, bench - stage - TABLE);
        floor.Fill(Palette.Shu[0]);
        DrawJudges(floor.Inset(14, 4, 14, 0), scene.At(0, bench, scene.Width, TABLE));
        scene.At((scene.Width - 196) / 2, 6, 196, 26).Heading(Shown.name_);
    }

    /// <summary>Over each hangs what there is to know of him.</summary>
    private void DrawRivals(Area curtain, Area table)
    {
        EntryPictures.DrawCurtain(curtain, Palette.Indigo, 5);
        EntryPictures.DrawWood(table);
        int count = Shown.rivals_.Length;
        for (int i = 0; i < count; i++)
        {
            var rival = Shown.rivals_[i];
            var place = curtain.Column(i, count, 0);
            int middle = place.X + place.Width / 2;
            rival.DrawOwner(curtain.G, middle - 18, table.Y - 31, 0, false);
            pictures_!.DrawSeb(table.G, middle, table.Y + 12, RESENTRY_MAT);
            // Where many stand close together the figures are one below the other.
            int width = Math.Min(place.Width, SLIP), columns = width < SLIP ? 1 : 2;
            var slip = place.At((place.Width - width) / 2, 9, width, columns == 2 ? 35 : 48).Plate(Palette.Cedar[1], Palette.Cream[4]).Inset(5, 1, 3, 1);
            var name = slip.Top(16, out slip);
            if (rival.super_ == 0)
            {
                (columns == 1 ? slip.Top(16).Right(14) : name.Right(14, out name)).Icon(Icon.Flame);
            }
            name.Name(rival.Name);
            DrawFigure(slip.Cell(0, columns, 3 - columns, 0), Icon.Heart, rival.taste_);
            DrawFigure(slip.Cell(1, columns, 3 - columns, 0), Icon.Star, rival.charm_);
        }
    }

    private void DrawJudges(Area curtain, Area table)
    {
        const int letters = 3;
        EntryPictures.DrawCurtain(curtain, Palette.Shu, letters);
        for (int letter = 0; letter < letters; letter++)
        {
            pictures_!.DrawSeb(curtain.G, curtain.X + curtain.Width * (2 * letter + 1) / (2 * letters), curtain.Y + 24, RESENTRY_LETTER, letter);
        }
        int count = Shown.guest_.Length;
        for (int i = 0; i < count; i++)
        {
            var guest = Hub.customerList_[Shown.guest_[i][0]];
            int x = curtain.X + curtain.Width * (2 * i + 1) / (2 * count);
            pictures_!.DrawDoll(curtain.G, x, table.Y + 6, guest.imgHead_, Customer.HEAD_NORMAL, RESENTRY_BODY + guest.imgBody_);
            DrawLikes(curtain.G, i, x, table.Y - 70);
        }
        EntryPictures.DrawWood(table);
        for (int i = 0; i < count; i++)
        {
            pictures_!.DrawSeb(table.G, curtain.X + curtain.Width * (2 * i + 1) / (2 * count), table.Y + 12, RESENTRY_MAT);
        }
    }

    /// <summary>The soup and the noodles that a judge loves.</summary>
    private void DrawLikes(Graphics g, int judge, int middle, int top)
    {
        var guest = Hub.customerList_[Shown.guest_[judge][0]];
        int thick = Shown.GetLikeRamen(guest, Customer.RAMEN_N_THICK), shape = Shown.GetLikeRamen(guest, Customer.RAMEN_N_SHAPE);
        pictures_!.DrawLikes(g, middle, top, 2 * Shown.GetLikeRamen(guest, Customer.RAMEN_S_TYPE) + 1, 2 * (5 * shape + thick) + 1, isSpecial: Shown.guest_[judge][1] == 0);
    }
}
