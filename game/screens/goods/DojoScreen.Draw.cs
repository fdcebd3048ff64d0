namespace form;

/// <summary>Four bays with their pupils; beside them the trainer, and what the chosen one has reached.</summary>
internal sealed partial class DojoScreen
{
    private const int BEAM = 26, BAY = 195, BAY_HEIGHT = 138, PLATE = 32, PUPIL = 92;

    private const int ABACUS_X = 92, ABACUS_Y = 1, ROD = 10, BEAD = 7, SLIDE = 17;

    /// <summary>Beads that are still to do, and closed ones, after those of the belts.</summary>
    private const int WAITING = 5, CLOSED = 6;

    private const int WINDOW = 62, BELT = 27;

    private static readonly string[] belts_ = ["白帯", "黄帯", "緑帯", "青帯", "黒帯"], names_ = ["食材の質", "作りやすさ", "販売価格", "材料費"];

    private readonly Written<(int Kind, int Points)> gain_ = new(gain => LT(gain.Kind switch
    {
        Custom.TYPE_QUALITY_UP => "全パラメータ +<0>",
        Custom.TYPE_DIFFICULT_DOWN => "難しさ −<0>",
        Custom.TYPE_PRICE_UP => "食材ごとに +<0>G",
        _ => "食材ごとに −<0>G",
    }, gain.Points));

    private readonly Written<int> trained_ = new(steps => $"{steps}/{Custom.LIMIT_NUM * 4}");
    private readonly Written<int> rank_ = new(rank => LT("ランク<0>", rank));

    protected override void Draw(Graphics g)
    {
        var view = BelowCloth(g);
        if (!IsWide)
        {
            DrawUpright(view);
            return;
        }
        view.Desk(out var room);
        room.Fill(Palette.Cedar[1]);
        DrawBeam(room.Top(BEAM, out room));
        DrawShelf(RoomShelf.Draw(room.Bottom(RoomShelf.HEIGHT, out room)));
        if (room.Width >= 2 * BAY)
        {
            var bays = room.Middle(2 * BAY + 2, 2 * BAY_HEIGHT + 2);
            for (int i = 0; i < Hub.customList_.Length; i++)
            {
                DrawBay(bays.Cell(i, 2, 2, 2).Item(pupils_, i), Hub.customList_[i]);
            }
        }
        else
        {
            DrawSmallBays(room.Middle(room.Width - 6, Math.Min(room.Height - 4, 2 * BAY_HEIGHT + 2)));
        }
        DrawPage(Window(g, names_[pupils_.Shown]));
    }

    private void DrawBeam(Area beam)
    {
        beam.Fill(Palette.Cedar[2]);
        beam.Top(2).Fill(Palette.Cedar[3]);
        beam.Bottom(2).Fill(Palette.Cedar[0]);
        pictures_!.DrawSeb(beam.G, beam.X + beam.Width / 2, beam.Y + 12, RESDOJO_SIGN);
        if (beam.Width < 2 * BAY - 10)
        {
            return;
        }
        beam.Inset(8, 0, 8, 2).Text("十段で、帯ひとつ", color: Palette.Cedar[4]).Text("キャベツも来ています", Graphics.ANCHOR_RIGHT, Palette.Cedar[4]);
    }

    /// <summary>What the player has, and how far all have come together.</summary>
    private void DrawShelf(Area cells)
    {
        RoomShelf.Cell(cells, 0, Icon.Flask, "魂ポイント", Area.Figure(Player.GetResearchPoint()));
        RoomShelf.Cell(cells, 1, Icon.MoneyBag, "", Area.Sum(Player.GetMoney()));
        RoomShelf.Cell(cells, 2, Icon.Trophy, "合計", trained_.Of(Hub.customList_.Sum(static pupil => pupil.exeNum_)));
        RoomShelf.Cell(cells, 3, Icon.Up, "次の帯まで", Shown.IsLvMax() ? "−" : Area.Figure(Custom.STAGE_STEPS - Shown.exeNum_ % Custom.STAGE_STEPS));
    }

    private void DrawBay(Area bay, Custom pupil)
    {
        var g = bay.G;
        pictures_!.DrawSeb(g, bay.X, bay.Y, RESDOJO_BAY, bay.IsChosen ? 1 : 0);
        DrawPupil(g, bay.X, bay.Y, pupil, bay.IsChosen);
        DrawAbacus(g, bay.X + ABACUS_X, bay.Y + ABACUS_Y, pupil, bay.IsChosen);
        DrawPlate(bay.Inset(4, BAY_HEIGHT - PLATE - 4, 4, 4), pupil);
        bay.Touch();
    }

    private void DrawPupil(Graphics g, int x, int y, Custom pupil, bool isChosen)
    {
        bool strains = isChosen && effort_ > 0, breathes = (Form.loopCounter_ + 7 * pupil.id_) / 16 % 2 == 0;
        int hop = joy_ > 0 ? Form.loopCounter_ / 3 % 2 * 4 : 0, belt = Math.Min(pupil.Stage, Custom.STAGES - 1);
        pictures_!.DrawSeb(g, x, y - hop + (breathes && !strains ? 1 : 0), RESDOJO_PUPIL + pupil.id_, 2 * belt + (strains ? 1 : 0));
    }

    /// <summary>A rod for each belt; what is done lies at the left.</summary>
    private void DrawAbacus(Graphics g, int x, int y, Custom pupil, bool isChosen)
    {
        pictures_!.DrawSeb(g, x, y, RESDOJO_FRAME);
        for (int stage = 0; stage < Custom.STAGES; stage++)
        {
            int done = Math.Clamp(pupil.exeNum_ - stage * Custom.STAGE_STEPS, 0, Custom.STAGE_STEPS);
            bool isClosed = stage > pupil.Stage || stage == pupil.Stage && !pupil.IsOpen();
            for (int i = 0; i < Custom.STAGE_STEPS; i++)
            {
                bool isLast = isChosen && effort_ > 0 && i == done - 1 && stage == (pupil.exeNum_ - 1) / Custom.STAGE_STEPS;
                int slide = i >= done ? SLIDE : isLast ? SLIDE * effort_ / EFFORT : 0;
                pictures_.DrawSeb(g, x + 5 + i * BEAD + slide, y + 15 + stage * ROD, RESDOJO_BEAD, isClosed ? CLOSED : i < done ? stage : WAITING);
            }
        }
    }

    /// <summary>What it brings, and what the next step takes.</summary>
    private void DrawPlate(Area plate, Custom pupil)
    {
        bool isClosed = !pupil.IsOpen();
        plate.Plate(plate.IsChosen ? Palette.Amber[1] : Palette.Cedar[0], plate.IsChosen ? Palette.Amber[4] : isClosed ? Palette.Stone[3] : Palette.Cream[4]);
        var words = plate.Inset(6, 2, 5, 2);
        var price = words.Right(70);
        words.Top(14, out words).Text(names_[pupil.id_], letters: Letters.Figures);
        words.Text(gain_.Of((pupil.id_, pupil.GetUpPoint())), color: Palette.Sumi[1]);
        if (pupil.IsLvMax())
        {
            price.Text("免許皆伝", Graphics.ANCHOR_RIGHT, Palette.Leaf[1], Letters.Bold);
        }
        else if (isClosed)
        {
            price.Left(16, out price).Icon(Icon.Lock);
            DrawTerms(price, pupil.Terms);
        }
        else
        {
            DrawCost(price, pupil);
        }
    }

    private static void DrawCost(Area place, Custom pupil)
    {
        bool isMoney = pupil.costType_ == Custom.COST_TYPE_MONEY;
        long purse = isMoney ? Player.GetMoney() : Player.GetResearchPoint();
        string text = isMoney ? Area.Sum(pupil.GetCost()) : Area.Figure(pupil.GetCost());
        place.Text(text, Graphics.ANCHOR_RIGHT, purse < pupil.GetCost() ? Palette.Shu[1] : null, Letters.Figures);
        place.Inset(0, 0, Letters.Figures.StringWidth(text) + 3, 0).Right(14).Icon(isMoney ? Icon.Coin : Icon.Flask);
    }

    /// <summary>What opens the next belt, one below the other; what isn't met is red.</summary>
    private void DrawTerms(Area place, int[][] terms)
    {
        for (int i = 0; i < terms.Length; i++)
        {
            var (kind, value) = (terms[i][0], terms[i][1]);
            var (text, has) = kind switch
            {
                Custom.LOCK_RANK => (rank_.Of(value), Player.GetStaminaRank()),
                Custom.LOCK_MEDAL => (Area.Figure(value), Player.GetResearchPoint()),
                _ => (Area.Sum(value), Player.GetMoney()),
            };
            var line = place.Cell(i, 1, terms.Length, 0);
            line.Text(text, Graphics.ANCHOR_RIGHT, has < value ? Palette.Shu[1] : null, Letters.Bold);
            if (kind == Custom.LOCK_MEDAL)
            {
                line.Inset(0, 0, Letters.Bold.StringWidth(text) + 2, 0).Right(12).Icon(Icon.Flask);
            }
        }
    }

    private void DrawPage(Area page)
    {
        DrawTrainer(page.Top(WINDOW, out page));
        page.Top(17, out page).Inset(3, 0, 0, 0).Text(Shown.GetExplain(), color: Palette.Cedar[1]);
        DrawNext(page.Top(40, out page));
        page = page.Inset(0, 4, 0, 0);
        for (int stage = 0; stage < Custom.STAGES; stage++)
        {
            DrawBelt(page.Top(BELT + 2, out page).Top(BELT), stage);
        }
    }

    private void DrawTrainer(Area place)
    {
        var g = place.G;
        place.Clip();
        pictures_!.DrawSeb(g, place.X, place.Y, RESDOJO_TRAINER, Form.loopCounter_);
        g.PopClip();
        var words = place.At(76, 8, place.Width - 80, 32).Balloon(8);
        words.CentredLines(spoken_ > 0 ? words_ : "さあ、稽古だ！", isRefused_ && spoken_ > 0 ? Palette.Shu[1] : null, Letters.Bold, 2);
    }

    /// <summary>What is, what comes next, and its price.</summary>
    private void DrawNext(Area place)
    {
        place.Plate(Palette.Amber[1], Palette.Amber[4]);
        var rows = place.Inset(6, 2, 6, 2);
        var pupil = Shown;
        if (!pupil.IsOpen())
        {
            DrawTerms(rows.Right(70), pupil.Terms);
        }
        var gain = rows.Top(18, out rows);
        gain.Text(gain_.Of((pupil.id_, pupil.GetUpPoint())), letters: Letters.Bold);
        rows.Text(pupil.IsLvMax() ? "もう教えることはない" : pupil.IsOpen() ? "次の一段" : "次の帯をひらく", color: Palette.Sumi[1]);
        if (pupil.IsOpen() && !pupil.IsLvMax())
        {
            gain.Text(Area.Figure(pupil.GetUpPoint() + pupil.upPoint_), Graphics.ANCHOR_RIGHT, Palette.Leaf[1], Letters.Figures);
            gain.Inset(0, 0, 32, 0).Right(12).Icon(Icon.Arrow);
            DrawCost(rows, pupil);
        }
    }

    private void DrawBelt(Area row, int stage)
    {
        var pupil = Shown;
        int done = Math.Clamp(pupil.exeNum_ - stage * Custom.STAGE_STEPS, 0, Custom.STAGE_STEPS);
        bool isCurrent = stage == pupil.Stage, isClosed = stage > pupil.Stage || isCurrent && !pupil.IsOpen();
        row.Plate(isCurrent ? Palette.Amber[1] : isClosed ? Palette.Stone[1] : Palette.Hinoki[1], isCurrent ? Palette.Amber[4] : isClosed ? Palette.Stone[3] : Palette.Cream[4]);
        pictures_!.DrawSeb(row.G, row.X + 5, row.Y + 2, RESDOJO_BELT, stage);
        var words = row.Inset(46, 0, 6, 0);
        words.Text(belts_[stage], color: isClosed ? Palette.Sumi[2] : null, letters: Letters.Bold);
        if (!isClosed)
        {
            words.Text(Steps[done], Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
            words.Inset(74, 10, 34, 0).Gauge(done * 100 / Custom.STAGE_STEPS);
        }
        else if (pupil.lock_[stage].script_ is { } terms)
        {
            DrawTerms(words.Right(64), terms);
        }
    }

    private static string[] Steps { get; } = [.. Enumerable.Range(0, Custom.STAGE_STEPS + 1).Select(done => $"{done}/{Custom.STAGE_STEPS}")];

    /// <summary>Where there is little room the pupils stand without their abacuses.</summary>
    private void DrawSmallBays(Area bays)
    {
        for (int i = 0; i < Hub.customList_.Length; i++)
        {
            var bay = bays.Cell(i, 2, 2, 2).Item(pupils_, i);
            int up = Math.Max(BAY_HEIGHT - 10 - bay.Height, 0);
            bay.Clip();
            pictures_!.DrawSeb(bay.G, bay.X, bay.Y - up, RESDOJO_BAY, bay.IsChosen ? 1 : 0);
            DrawPupil(bay.G, bay.X + (bay.Width - PUPIL) / 2, bay.Y - up * 3 / 4, Hub.customList_[i], bay.IsChosen);
            bay.G.PopClip();
            var plate = bay.Bottom(20);
            plate.Plate(bay.IsChosen ? Palette.Amber[1] : Palette.Cedar[0], bay.IsChosen ? Palette.Amber[4] : Hub.customList_[i].IsOpen() ? Palette.Cream[4] : Palette.Stone[3]);
            plate.Centred(names_[i], letters: Letters.Bold);
            bay.Touch();
        }
    }

    /// <summary>The abacus of the chosen pupil lies below all of them.</summary>
    private void DrawUpright(Area view)
    {
        view.Fill(Palette.Cedar[1]);
        DrawSmallBays(view.Top(2 * 104 + 4, out var rest).Inset(3, 2, 3, 0));
        var page = rest.Inset(3, 3, 3, 0).Top(74).Paper().Inset(2);
        var abacus = page.Left(100, out page);
        DrawAbacus(abacus.G, abacus.X, abacus.Y - 4, Shown, true);
        page = page.Inset(4, 0, 2, 0);
        page.Top(28, out page).CentredLines(spoken_ > 0 ? words_ : Shown.GetExplain(), isRefused_ && spoken_ > 0 ? Palette.Shu[1] : null, space: 2);
        page.Top(15, out page).Text(gain_.Of((Shown.id_, Shown.GetUpPoint())), letters: Letters.Bold);
        if (Shown.IsOpen() && !Shown.IsLvMax())
        {
            DrawCost(page, Shown);
            page.Left(12, out page).Icon(Icon.Arrow);
            page.Inset(3, 0, 0, 0).Text(Area.Figure(Shown.GetUpPoint() + Shown.upPoint_), color: Palette.Leaf[1], letters: Letters.Figures);
        }
        else if (!Shown.IsLvMax())
        {
            page.Left(16, out page).Icon(Icon.Lock);
            DrawTerms(page, Shown.Terms);
        }
    }
}
