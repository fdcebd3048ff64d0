namespace form;

/// <summary>The guests of the head shop's town taste a new bowl, one after the other. It wanders along the counter; whoever has it comes close.</summary>
/// <param name="isForThem">It isn't made for an event or a branch, where others have to love it.</param>
internal sealed class TastingScreen(RamenRecipe bowl, bool isForThem = true) : KitchenScreen(SubForm.TYPE_TASTING_PARTY)
{
    public const int GREETS = 0, EATS = 1, ENDS = 2;

    private const int LEDGE = 204, TASTER_X = 201, TASTER_FOOT = 246, NEIGHBOUR_FOOT = 228, UP = 78, PAUSE = 24, MOUTH_Y = 168, PORTRAIT = 58, CARD_STEP = 59;

    /// <summary>The height of a guest's row, at least, with his face, and at most; and of the bowl's grade with the gap above it.</summary>
    private const int GUESTS = 20, FACED = 25, HIGHEST = 36, RANK = 25, SLIP = 28, GRADE = 14;

    /// <summary>A list that is higher leaves room for news below it.</summary>
    private const int ROOMY = 150;

    private const float SMALL = .55f;

    /// <summary>How far from its place the strip of paper hangs while it drops.</summary>
    private static readonly int[] drop_ = [-48, -46, -40, -30, -16, 0, 7, 9, 6, 0, -3, -2, 1, 2, 1, 0];

    private static readonly int[] seats_ = [40, 108, 294, 362];

    /// <summary>What the four cards are about.</summary>
    private static readonly string[] likes_ = ["料理", "スープ", "太さ", "形状"];

    private readonly Choice rows_ = new();
    private readonly ResourceManager large_ = new(), faces_ = new();

    private Verdict verdict_;

    /// <summary>The player has never made a better bowl.</summary>
    private bool isRecord_;

    private Taster[] tasters_ = [];
    private GreatBowl picture_ = null!;
    private bool[] wereRegulars_ = [];
    private int now_, wait_, verdictFrame_;

    private readonly Written<(int Now, int All)> turn_ = new(turn => LT("<0>人目 / <1>人", $"{turn.Now}\t{turn.All}"));

    private readonly Written<string> regular_ = new(name => LT("<0>が常連に！", LT(name)));

    private RamenRecipe Bowl => bowl;

    private Taster? Eater => tasters_.ElementAtOrDefault(now_);

    internal override int MainKey => 1;

    internal override bool MayLeave => true;

    protected override void Begin()
    {
        base.Begin();
        large_.Load(1, AppData.RES_TASTERS, 0);
        faces_.Load(1, AppData.RES_ENTRY, 0);
        Customer[] guests = [.. Player.GetPrefecture().GetEnableCustomer()];
        wereRegulars_ = [.. guests.Select(guest => guest.IsRegular())];
        isRecord_ = Player.ramenRecipe_.Size() > 1 && Taster.IsBest(Bowl);
        int missed = Judge(guests);
        var said = new HashSet<string>();
        tasters_ = [.. guests.Select(guest => new Taster(guest, Bowl, missed, said))];
        Taster.Compare(tasters_, Bowl, missed);
        picture_ = new(Stage, Player.GetMainShopInfo().GetBowl());
    }

    protected override void End()
    {
        large_.Dispose();
        faces_.Dispose();
        base.End();
    }

    protected override void Update()
    {
        switch (Mode)
        {
            case GREETS:
                Mode = EATS;
                SetKeys(AppData.SOFT_SAIGOHE, AppData.SOFT_TUGIHE);
                Hub.eventList_[FixEvent.EV_START_TASTING].ExeEvent();
                break;
            case EATS:
                Eat();
                break;
            case ENDS when Frame - verdictFrame_ >= READS && (Enter || PressedMain || Back):
                // Until then a press is still meant for the last guest.
                Close();
                break;
        }
        Form.focus_ = now_;
    }

    private void Eat()
    {
        if (PressedSoft(AppData.SOFT_SAIGOHE))
        {
            while (Eater != null)
            {
                Taste(true);
                now_ += Eater!.Stage == Taster.Step.Done ? 1 : 0;
            }
        }
        else if (Eater != null)
        {
            bool pressed = Enter || PressedMain;
            Taste(pressed);
            if (Eater.Stage == Taster.Step.Done && (++wait_ > PAUSE || pressed))
            {
                (now_, wait_) = (now_ + 1, 0);
            }
        }
        if (Eater == null)
        {
            Hub.PlaySe(RESSND_SE_KIRAN);
            SetKeys(AppData.SOFT_NONE, AppData.SOFT_TUGIHE);
            verdictFrame_ = Frame;
            Mode = ENDS;
            if (Taster.AskForMore(tasters_, Bowl))
            {
                TellFirst(FixEvent.EV_GUESTS_ASK_FOR_MORE);
            }
        }
    }

    /// <summary>Finds out what all of them together miss most, so that nobody praises just that. Answers which of the bowl's values it is, or -1.</summary>
    private int Judge(Customer[] guests)
    {
        Span<int> wanted = stackalloc int[ToppingFigures.Tastes.Length], given = stackalloc int[ToppingFigures.Tastes.Length];
        for (int taste = 0; taste < wanted.Length; taste++)
        {
            foreach (var guest in guests)
            {
                int? share = guest.GetShare(Bowl, taste);
                wanted[taste] += share == null ? 0 : 1;
                given[taste] += Math.Min(share ?? 0, 100);
            }
            given[taste] /= Math.Max(wanted[taste], 1);
        }
        int missed = Verdict.FindMissed(wanted, given);
        verdict_ = (isForThem && missed >= 0 ? FindOtherSoup(guests) : null) ?? Verdict.Of(Bowl, wanted, given);
        return missed;
    }

    /// <summary>Nobody loves this soup, and some are known to love one that isn't on the menu. Whose taste isn't known yet may still love this one.</summary>
    private Verdict? FindOtherSoup(Customer[] guests)
    {
        var menu = Player.GetMainShopInfo().menu_;
        return Array.Exists(guests, guest => guest.IsLikeSoup(Bowl.soup_)) ? null
            : Verdict.OfSoup(Bowl, [.. guests.Where(guest => guest.IsLikeFound() && !menu.Any(sold => guest.IsLikeSoup(sold.soup_))).Select(guest => guest.ramen_[Customer.RAMEN_S_TYPE])]);
    }

    private void Taste(bool hurry)
    {
        if (Eater!.Stage != Taster.Step.Done)
        {
            Eater.Update(hurry);
        }
    }

    protected override void Draw(Graphics g)
    {
        Stage.Measure(View(g), UP);
        Stage.Enter(true);
        // A high view shows more of the wall.
        g.FillRect(Stage.Left, -Stage.TableShift, Stage.Right - Stage.Left, Math.Max(Stage.TableShift, 0), Palette.Cedar[1]);
        Stage.DrawRoom(LEDGE, 57, 337);
        DrawNeighbours();
        DrawEater();
        Stage.DrawLedge(LEDGE);
        DrawTable(g);
        Stage.Leave();
        DrawRemarks(g);
        DrawCabinet(g);
        GameView.GetInstance().AddTouch(g, GameView.ID_KEYCLICK, 0, 0, SceneWidth(g), IsWide ? View(g).Height : KitchenStage.UPRIGHT, GameView.KEYID_SELECT);
    }

    /// <summary>Who has come to love the shop by this bowl, the latest of them; null for nobody.</summary>
    private Customer? NewRegular
    {
        get
        {
            for (int i = Math.Min(now_, tasters_.Length) - 1; i >= 0; i--)
            {
                if (!wereRegulars_[i] && tasters_[i].Customer.IsRegular())
                {
                    return tasters_[i].Customer;
                }
            }
            return null;
        }
    }

    /// <summary>Two who have tasted it at the left, the next two at the right.</summary>
    private void DrawNeighbours()
    {
        for (int seat = 0; seat < seats_.Length; seat++)
        {
            int guest = GuestAt(seat);
            if (Lib.CheckLength(tasters_, guest))
            {
                int face = guest < now_ ? tasters_[guest].Mood : Customer.HEAD_NORMAL;
                Stage.DrawGuest(tasters_[guest].Customer, seats_[seat], NEIGHBOUR_FOOT, face, Frame);
            }
        }
    }

    private int GuestAt(int seat) => Mode == ENDS ? GuestAtTheEnd(seat) : seat < 2 ? now_ - 2 + seat : now_ - 1 + seat;

    /// <summary>All but the last one, who is still in the middle. If they are few, they move up to him.</summary>
    private int GuestAtTheEnd(int seat)
    {
        int others = tasters_.Length - 1, guest = seat - (others < 3 ? 1 : 0) + Math.Max(others - seats_.Length, 0);
        return guest < others ? guest : -1;
    }

    private void DrawEater()
    {
        if ((Eater ?? tasters_.LastOrDefault()) is not { } eater)
        {
            return;
        }
        bool eats = eater.Stage is Taster.Step.Waits or Taster.Step.Eats;
        int face = eats ? Customer.HEAD_SLEEP : eater.Stage == Taster.Step.Marvels ? Customer.HEAD_WOW : eater.Mood;
        large_.DrawSeb(Stage.G, TASTER_X, TASTER_FOOT, RESGUESTS_BODY + eater.Customer.imgBody_);
        large_.DrawSeb(Stage.G, TASTER_X, TASTER_FOOT - Frame / 12 % 2, RESGUESTS_HEAD + eater.Customer.imgHead_, face);
        if (eater.Stage == Taster.Step.Beams)
        {
            Stage.Draw(RESKITCHEN_SPARK, TASTER_X - 70, 110, Frame / 3 % 4);
            Stage.Draw(RESKITCHEN_SPARK, TASTER_X + 70, 96, Frame / 4 % 4);
        }
    }

    private void DrawTable(Graphics g)
    {
        g.FillRect(Stage.Left, LEDGE + KitchenStage.LEDGE_HEIGHT, Stage.Right - Stage.Left, Math.Max(Stage.CounterBottom - LEDGE, 0), Palette.Hinoki[3]);
        for (int y = LEDGE + 48; y < Stage.CounterBottom; y += 44)
        {
            g.FillRect(Stage.Left, y, Stage.Right - Stage.Left, 1, Palette.Hinoki[2]);
        }
        float scale = g.GetScale();
        g.Scale(scale * SMALL);
        g.PushOrigin((g.originX_ + 90) / SMALL, (g.originY_ + 146) / SMALL, false);
        picture_.DrawMat();
        picture_.Draw(Bowl.mainType_, Bowl.soup_, Bowl.noodles_);
        picture_.DrawToppings(Bowl);
        g.PopOrigin();
        g.Scale(scale);
        if (Eater?.Stage == Taster.Step.Eats)
        {
            Stage.Draw(RESKITCHEN_MOUTHFUL, TASTER_X, MOUTH_Y, Frame / 2 % 2);
        }
        picture_.DrawSteam(Bowl.mainType_, 140, 250, Frame, 0);
        picture_.DrawSteam(Bowl.mainType_, 264, 250, Frame, 4);
        for (int bowl = 0; bowl < Math.Min(now_, 4); bowl++)
        {
            Stage.Draw(RESKITCHEN_EMPTY_BOWL, Stage.Inside(358), 330 - 9 * bowl);
        }
        if (NewRegular != null)
        {
            Stage.Draw(RESKITCHEN_GIFT, 54, 330);
        }
    }

    /// <summary>What the guest in the middle says, and the points of those who have tasted it.</summary>
    private void DrawRemarks(Graphics g)
    {
        var (x, y) = Stage.ToView(TASTER_X, 92, true);
        string words = Mode == ENDS ? LT("ごちそうさまでした") : Eater is { Stage: not Taster.Step.Waits } eater ? LT(eater.Comment) : "";
        if (words != "")
        {
            KitchenStage.DrawWords(g, x, y, words, limit: SceneWidth(g));
        }
        for (int seat = 0; seat < (Mode == ENDS ? seats_.Length : 2); seat++)
        {
            if (tasters_.ElementAtOrDefault(GuestAt(seat)) is { } guest)
            {
                var (headX, headY) = Stage.ToView(seats_[seat], 140, true);
                KitchenStage.DrawWords(g, headX, headY, Area.Figure(guest.Score), icon: SignOf(guest), limit: SceneWidth(g));
            }
        }
        if (Mode == ENDS && IsWide)
        {
            DrawVerdict(g, x);
        }
    }

    /// <summary>What the cabinet leaves of the view.</summary>
    private int SceneWidth(Graphics g) => IsWide ? View(g).Width - surface.Desk.WIDTH : View(g).Width;

    /// <summary>A strip of paper that drops on its cords: what they missed.</summary>
    private void DrawVerdict(Graphics g, int x)
    {
        int top = 24 + drop_[Math.Min(Frame - verdictFrame_, drop_.Length - 1)];
        var strip = new Area(null, g, x - verdict_.Width / 2, top, verdict_.Width, Verdict.HEIGHT);
        foreach (int cord in (ReadOnlySpan<int>)[14, strip.Width - 15])
        {
            strip.At(cord, -top, 1, top).Fill(Palette.Hinoki[3]);
        }
        verdict_.Draw(strip);
    }

    private void DrawCabinet(Graphics g)
    {
        var inner = Cabinet(g, "試食会", Mode == ENDS ? "" : turn_.Of((Math.Min(now_ + 1, tasters_.Length), tasters_.Length)));
        if ((Eater ?? tasters_.LastOrDefault()) is { } shown)
        {
            DrawPortrait(inner.Top(PORTRAIT, out inner), shown);
            DrawLikes(inner.Top(CARD, out inner).Inset(0, 4, 0, 0), shown.Customer);
        }
        if (!IsWide && Mode == ENDS && inner.Height >= SLIP)
        {
            verdict_.DrawSlip(inner.Top(SLIP, out inner).Inset(0, 4, 0, 0));
        }
        if (inner.Height < GUESTS + 6)
        {
            return;
        }
        if (Mode == ENDS && inner.Height > ROOMY)
        {
            DrawRank(inner.Bottom(RANK, out inner).Inset(0, 3, 0, 0));
        }
        if (NewRegular is { } regular && inner.Height > ROOMY)
        {
            DrawRegular(inner.Bottom(38, out inner), regular);
        }
        // The bowl's grade comes last, and nobody changes his row for it.
        DrawGuests(inner.Inset(0, 4, 0, 0).Paper(), Mode != ENDS && inner.Height > ROOMY ? RANK : 0);
    }

    private void DrawRank(Area line)
    {
        line.Plate(Palette.Amber[1], Palette.Amber[4]);
        line.Inset(6, 0, 0, 0).Text("ラーメンのランク", letters: Letters.Bold);
        line.Right(20, out line).Middle(12, 12).Grade(Bowl.GetTotalParamRank(true));
        if (isRecord_)
        {
            // Guests ask for more each time, and may give it fewer points all the same.
            line.Inset(0, 0, 4, 0).Text("新記録！", Graphics.ANCHOR_RIGHT, Palette.Shu[1], Letters.Bold);
        }
        else
        {
            // Their points say nothing about it: it comes of the grades of its four values.
            var parts = line.Right(4 * GRADE + 18);
            for (int value = 0; value < RamenRecipe.PARAM_LIST.Length; value++)
            {
                parts.At(GRADE * value, 0, GRADE, parts.Height).Middle(12, 12).Grade(Bowl.GetParamRank(value, true));
            }
            parts.Right(18).Icon(Icon.Arrow);
        }
    }

    private void DrawRegular(Area news, Customer regular)
    {
        news.Plate(Palette.Leaf[1], Palette.Cream[4]);
        news.Left(30).Icon(Icon.Gift);
        news.Inset(34, 3, 4, 19).Text(regular_.Of(regular.name_), letters: Letters.Figures);
        news.Inset(34, 19, 4, 3).Text("おみやげはお店で開けましょう。", color: Palette.Leaf[1]);
    }

    /// <summary>All of them in their order. The fewer they are, the more room each has: from some height on for his face.</summary>
    /// <param name="kept">What the list will lose of its height.</param>
    private void DrawGuests(Area list, int kept)
    {
        rows_.Current = Math.Min(now_, tasters_.Length - 1);
        rows_.Count = tasters_.Length;
        int high = Math.Clamp((list.Height - kept) / Math.Max(tasters_.Length, 1), GUESTS, HIGHEST);
        foreach (var row in list.Rows(rows_, high >= FACED ? high : GUESTS))
        {
            var taster = tasters_[row.Index];
            bool isNow = row.Index == now_, isDone = row.Index < now_ || taster.Stage == Taster.Step.Done;
            row.Inset(0, 0, 0, 1).Fill(isNow ? Palette.Amber[4] : Palette.Cream[4]);
            row.Bottom(1).Fill(isNow ? Palette.Amber[2] : Palette.Cream[2]);
            string words = isDone ? taster.Comment : isNow ? "食べています" : "待っています";
            int? nameInk = isDone || isNow ? null : Palette.Stone[1];
            if (row.Height >= FACED)
            {
                DrawFace(row.At(3, 1, 34, row.Height - 3), taster, isNow, isDone);
                var lines = row.Inset(42, 1, 6, 2);
                lines.Top(lines.Height / 2).Text(taster.Customer.name_, color: nameInk, letters: Letters.Bold);
                lines.Bottom(lines.Height / 2).Text(words, color: isDone ? Palette.Cedar[1] : Palette.Stone[1]);
                if (isDone)
                {
                    var score = lines.Top(lines.Height / 2);
                    score.Number(taster.Score);
                    // In tight rows the arrow stands right below: a sign over it would look like one with it.
                    int wide = Math.Max(Letters.Figures.StringWidth(Area.Figure(taster.Score)), Letters.Figures.StringWidth("000") + 3);
                    score.At(score.Width - 22 - wide, (score.Height - 16) / 2, 16, 16).Icon(SignOf(taster));
                    // With each level he asks for more.
                    DrawLevel(lines.Bottom(lines.Height / 2), taster);
                }
                continue;
            }
            row.Inset(6, 0, 0, 0).Text(taster.Customer.name_, color: nameInk, letters: isNow ? Letters.Bold : null);
            row.Inset(0, 0, 34, 0).Text(words, Graphics.ANCHOR_RIGHT, isDone ? Palette.Cedar[1] : Palette.Stone[1]);
            if (isDone)
            {
                row.Inset(0, 0, 6, 0).Number(taster.Score);
            }
        }
    }

    private static void DrawLevel(Area line, Taster taster)
    {
        string level = LevelOf(taster.Shown.Level);
        line.Text(level, Graphics.ANCHOR_RIGHT, taster.HasRisen ? Palette.Leaf[1] : Palette.Cedar[1], taster.HasRisen ? Letters.Bold : null);
        if (taster.HasRisen)
        {
            line.At(line.Width - 17 - Letters.Bold.StringWidth(level), (line.Height - 13) / 2, 12, 13).Icon(Icon.Up);
        }
    }

    /// <summary>A heart for who is happy with his bowl: fewer points may be enough for that than somebody else gives.</summary>
    private static Icon SignOf(Taster taster) => taster.Score >= taster.Customer.PassPoint() ? Icon.Heart : Icon.Star;

    /// <summary>His face on the colour of his mood.</summary>
    private void DrawFace(Area portrait, Taster taster, bool isNow, bool isDone)
    {
        int mood = !isDone ? isNow ? Customer.HEAD_SLEEP : Customer.HEAD_NORMAL : taster.Mood;
        var (edge, ground) = !isDone ? (Palette.Cream[2], Palette.Cream[3]) : mood switch
        {
            Taster.FACE_LOVES => (Palette.Sakura[2], Palette.Sakura[4]), Taster.FACE_PUZZLED => (Palette.Steel[2], Palette.Steel[3]), _ => (Palette.Amber[2], Palette.Amber[4]),
        };
        var g = portrait.G;
        portrait.Plate(edge, ground);
        portrait.Inset(1).Clip();
        faces_.DrawSeb(g, portrait.X + 17, portrait.Y + portrait.Height / 2 + 34, RESENTRY_BODY + taster.Customer.imgBody_);
        faces_.DrawSeb(g, portrait.X + 17, portrait.Y + portrait.Height / 2 + 34, RESENTRY_HEAD + taster.Customer.imgHead_, mood);
        g.PopClip();
    }

    /// <summary>Whose turn it is, with level, how near he is to being a regular, and the score.</summary>
    private static void DrawPortrait(Area sheet, Taster taster)
    {
        sheet.Plate(Palette.Cedar[0], Palette.Cream[4]);
        var score = sheet.Right(47).Inset(0, 4, 4, 4);
        score.Plate(Palette.Indigo[0], Palette.Indigo[2]);
        int points = taster.Stage == Taster.Step.Done ? taster.Score : taster.Stage == Taster.Step.Judges ? taster.Score * Math.Min(taster.Frame, 20) / 20 : 0;
        int love = taster.Stage >= Taster.Step.Judges && taster.Customer.IsLikeFound() ? taster.Love : 0;
        int top = love > 0 ? 2 : 8;
        score.Inset(0, top, 0, 0).Top(18).Centred(Area.Figure(points), Palette.Cream[4], Letters.Figures);
        score.Inset(0, top + 16, 0, 0).Top(16).Centred("点", Palette.Indigo[4]);
        if (love > 0)
        {
            // What his heart added to what his tongue found.
            var heart = score.Bottom(16);
            heart.At(3, 1, 14, 14).Icon(Icon.Heart);
            heart.Inset(17, 0, 2, 0).Centred(Area.Gain(love), Palette.Sakura[4], Letters.Bold);
        }
        var words = sheet.Inset(8, 3, 54, 3);
        var shown = taster.Shown;
        words.Top(17).Text(taster.Customer.name_, letters: Letters.Figures).Text(LevelOf(shown.Level), Graphics.ANCHOR_RIGHT, Palette.Cedar[1]);
        foreach (var (name, percent, line) in (ReadOnlySpan<(string, int, int)>)[("次のレベル", shown.NextLevel, 18), ("常連", shown.Regular, 35)])
        {
            words.At(0, line, words.Width, 15).Text(name, color: Palette.Sumi[1]);
            Growth(words.At(56, line + 5, words.Width - 56, 6), percent, 0);
        }
    }

    /// <summary>Dish, soup, thickness and shape that he loves: a heart if the bowl has it. Who never told has question marks.</summary>
    private void DrawLikes(Area row, Customer customer)
    {
        int[] likes = customer.ramen_;
        var soup = Bowl.soup_;
        var noodles = Bowl.noodles_;
        for (int i = 0; i < 4; i++)
        {
            var card = row.At(CARD_STEP * i - i / 3, 0, 55, 45);
            bool isMet = i switch
            {
                0 => likes[Customer.RAMEN_MAIN_TYPE] == Bowl.mainType_, 1 => customer.IsLikeSoup(soup), 2 => likes[Customer.RAMEN_N_THICK] == noodles.thickType_,
                _ => likes[Customer.RAMEN_N_SHAPE] == noodles.shapeType_,
            };
            bool isKnown = customer.IsLikeFound();
            card.Plate(Palette.Cedar[0], isKnown && isMet ? Palette.Cream[3] : Palette.Stone[3]);
            if (!isKnown)
            {
                card.Top(31).Icon(Icon.Question);
                card.Bottom(14).Inset(1, 0, 1, 1).Centred(likes_[i], Palette.Stone[1], Letters.Small);
                continue;
            }
            var words = card.Bottom(14).Inset(2, 0, 2, 1);
            switch (i)
            {
                case 0:
                    card.Top(31).Icon(Icon.Bowl);
                    words.Centred(data.Bowl.TYPE_LIST[likes[Customer.RAMEN_MAIN_TYPE]], Palette.Cedar[1], Letters.Small);
                    break;
                case 1:
                    card.Top(31).Icon(SoupIcons.Of(likes[Customer.RAMEN_S_TYPE]));
                    words.Centred(SoupRecipe.PARAM_BASE_NAMES[likes[Customer.RAMEN_S_TYPE]], Palette.Cedar[1]);
                    break;
                default:
                    int kind = i == 2 ? likes[Customer.RAMEN_N_THICK] : 5 * likes[Customer.RAMEN_N_SHAPE] + 1;
                    Stage.Pictures.DrawSeb(card.G, card.X + 6, card.Y + 3, RESKITCHEN_SAMPLE, kind);
                    words.Centred(i == 2 ? NoodlesRecipe.GetThickStr(likes[Customer.RAMEN_N_THICK]) : NoodlesRecipe.GetShapeStr(likes[Customer.RAMEN_N_SHAPE]), Palette.Cedar[1]);
                    break;
            }
            if (isMet)
            {
                card.Right(14).Top(14).Icon(Icon.Heart);
            }
        }
    }
}
