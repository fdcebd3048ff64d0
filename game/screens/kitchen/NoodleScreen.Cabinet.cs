namespace form;

/// <summary>What goes into the noodles, what the light may bring, and with which soups they go.</summary>
internal sealed partial class NoodleScreen
{
    /// <summary>Upright the figures stand lower, or give way to a full shelf.</summary>
    private const int VALUES = 113, LOW_VALUES = 78, SLIDER = 64, ABOUT = 26, BONUS = 57, LUCK = 43, MATCHES = 92;

    private static readonly (string Name, Icon Icon)[] qualities_ = [("風味", Icon.Flour), ("コシ", Icon.Dumbbell)];

    private readonly Written<int> run_ = new(run => LT("<0>回目 / 4回", run)), hits_ = new(hits => $"{hits}/{LAMPS}"), gain_ = new(most => LT("+<0>から+<1>", $"{Math.Max(most / 2, 1)}\t{most}"));

    /// <summary>What a flour or brine brings.</summary>
    private readonly Written<int> worth_ = new(id => Hub.noodlesMaterialList_[id] is var material && material.type_ == NoodlesMaterial.TYPE_BRINE
        ? LT("<0>になります。", NoodlesRecipe.GetShapeStr(material.brineShape_))
        : LT("風味 <0>　コシ <1>　アタリ率 <2>%", $"{material.GetParam(NoodlesMaterial.PARAM_FLAVOR)}\t{material.GetParam(NoodlesMaterial.PARAM_TEXTURE)}\t{material.GetParam(NoodlesMaterial.PARAM_STABILITY)}"));

    private void DrawCabinet(Graphics g)
    {
        string state = making_ == null ? "" : Phase < NoodleMaking.Step.Spin ? LT("製麺中") : run_.Of(Math.Clamp(making_.Picks.Count + (Phase == NoodleMaking.Step.Spin ? 1 : 0), 1, NoodleMaking.STOPS));
        var inner = Cabinet(g, "製麺", state);
        if (!IsWide)
        {
            DrawUpright(g, inner);
            return;
        }
        DrawParts(inner.Top(47, out inner));
        inner = inner.Inset(0, 6, 0, 0);
        var foot = inner.Bottom(LOWER_BUTTON, out inner);
        var values = inner.Bottom(VALUES + 4, out inner).Inset(0, 0, 0, 4);
        DrawQualities(values.Column(0, 2, 2));
        DrawSoups(values.Column(1, 2, 2));
        inner = inner.Inset(0, 0, 0, 4);
        if (making_ == null)
        {
            DrawShelf(inner);
            Tools(foot, buttons_, buttonNames_, IsLesson ? SHOP : -1);
            return;
        }
        DrawLuck(inner.Top(LUCK, out inner));
        DrawBonus(inner.Inset(0, 4, 0, 0));
        DrawLegend(foot);
    }

    private void DrawUpright(Graphics g, Area inner)
    {
        if (making_ == null)
        {
            DrawParts(inner.Top(45, out inner));
            int needed = Part == THICKNESS ? SLIDER : (shelf_.Count + 3) / 4 * CARD + ABOUT + 5;
            bool hasSheets = inner.Height >= needed + LOW_VALUES;
            if (hasSheets)
            {
                var values = inner.Bottom(Math.Min(inner.Height - needed, VALUES), out inner);
                DrawQualities(values.Column(0, 2, 2));
                DrawSoups(values.Column(1, 2, 2));
            }
            DrawShelf(inner.Inset(0, 2, 0, 2), !hasSheets);
            Tools(View(g).At(3, 151, 234, LOWER_BUTTON), buttons_, buttonNames_, IsLesson ? SHOP : -1);
            return;
        }
        if (inner.Height > LUCK + BONUS + VALUES + LOWER_BUTTON + 12)
        {
            DrawLuck(inner.Top(LUCK, out inner));
            DrawLegend(inner.Bottom(LOWER_BUTTON, out inner));
            inner = inner.Inset(0, 4, 0, 4);
        }
        DrawBonus(inner.Top(BONUS, out inner));
        DrawQualities(inner.Inset(0, 3, 0, 0).Column(0, 2, 2));
        DrawSoups(inner.Inset(0, 3, 0, 0).Column(1, 2, 2));
    }

    /// <summary>Flour, brine, thickness, and the shape that comes of it.</summary>
    private void DrawParts(Area row)
    {
        for (int i = 0; i <= PARTS; i++)
        {
            var card = row.At(59 * i - (i == PARTS ? 1 : 0), 0, 55, 45);
            card = i < PARTS && making_ == null ? card.Item(parts_, i) : card;
            card.Plate(card.IsChosen ? Palette.Amber[1] : Palette.Cedar[0], card.IsChosen ? Palette.Amber[4] : Palette.Cream[3]);
            var picture = card.At(0, 1, card.Width, 30);
            var words = card.Bottom(14).Inset(4, 0, 3, 1);
            if (i is FLOUR or BRINE)
            {
                DrawPart(picture, words, i == FLOUR ? noodles_.Wheat : noodles_.Brine);
            }
            else
            {
                int kind = i == THICKNESS ? Kind % 5 : 5 * noodles_.GetShapeType() + 1;
                Stage.Pictures.DrawSeb(card.G, card.X + 6, card.Y + 3, RESKITCHEN_SAMPLE, kind);
                words.Centred(i == THICKNESS ? noodles_.GetParamThickStr() : noodles_.GetParamShapeStr(), Palette.Cedar[1]);
                Lovers(card.Right(14).Top(14), EventTaste.CountLovers(Occasion, i == THICKNESS ? (Customer.RAMEN_N_THICK, Kind % 5) : (Customer.RAMEN_N_SHAPE, noodles_.GetShapeType())));
            }
            if (making_ == null)
            {
                // The brine makes the shape, so both cards lead there.
                card.Item(parts_, i < PARTS ? i : BRINE).Touch();
                if (i < PARTS)
                {
                    card.Hand();
                }
            }
        }
    }

    private static void DrawPart(Area picture, Area words, NoodlesMaterial? material)
    {
        if (material == null)
        {
            words.Centred("なし", Palette.Stone[1]);
            return;
        }
        DrawGoods(picture, material);
        words.Text(LevelOf(material.lv_), color: Palette.Cedar[1]).Text(TimesOf(material.GetNum()), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
    }

    /// <param name="tellsMatches">There is no room for the sheet with the soups that go with the noodles.</param>
    private void DrawShelf(Area place, bool tellsMatches = false)
    {
        if (Part != THICKNESS)
        {
            int rows = Math.Max((place.Height - 27) / CARD, 1);
            Shelf(place.Top(Math.Min(rows * CARD, place.Height)), shelf_, shelved_, null, isLower: true);
            if (place.Height > rows * CARD + ABOUT)
            {
                var shown = NoodlesRecipe.WorkNoodles.At(Goods, shelf_.Shown);
                About(place.Inset(0, rows * CARD, 0, 0), shown?.name_ ?? "かん水なし", shown == null ? "まっすぐな麺になります。" : worth_.Of(shown.id_));
                if (tellsMatches && Part == BRINE)
                {
                    DrawMatches(place.Inset(0, rows * CARD, 2, 0).Right(MATCHES), 2);
                }
            }
            return;
        }
        place.Plate(Palette.Cedar[0], Palette.Cream[4]);
        place.Top(24).Centred("太さ", Palette.Sumi[1]);
        var slider = place.Top(56).Bottom(Area.BUTTON);
        slider.Amount(thickness_);
        slider.Middle(60, 18).Inset(0, 1, 0, 1).Plate(Palette.Amber[4], Palette.Amber[4]).Centred(noodles_.GetParamThickStr(), letters: Letters.Bold);
        if (place.Height > 80)
        {
            var words = place.Inset(6, 60, 6, 2);
            if (tellsMatches)
            {
                DrawMatches(words.Bottom(17, out words).Middle(2 * MATCHES, 17), 4);
            }
            words.CentredLines("細いほど、するする早く食べられます。", Palette.Cedar[1]);
        }
    }

    /// <summary>The soups that go with the noodles, in little.</summary>
    private void DrawMatches(Area place, int columns)
    {
        int count = SoupRecipe.MAIN_PARAM_TYPES.Length;
        for (int i = 0; i < count; i++)
        {
            place.Cell(i, columns, count / columns, 0).Left(17, out var mark).Icon(SoupIcons.Of(i));
            MatchMark(mark.Left(26), Player.CheckCompati(Kind % 5, noodles_.GetShapeType(), i));
        }
    }

    /// <summary>How many of the machine's lamps are bright this time, and what they give.</summary>
    private void DrawLuck(Area sheet)
    {
        int hits = noodles_.Hits;
        sheet.Plate(Palette.Cedar[0], Palette.Cream[4]);
        var row = sheet.Top(21).Inset(5, 0, 5, 0);
        row.Text("アタリ", color: Palette.Sumi[1]).Text(hits_.Of(hits), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        for (int i = 0; i < LAMPS; i++)
        {
            bool isHit = i < hits;
            var lamp = row.At(48 + 7 * i, 7, 7, 7);
            lamp.Plate(isHit ? Palette.Amber[1] : Palette.Sumi[1], isHit ? Palette.Amber[2] : Palette.Sumi[2]);
            lamp.At(2, 2, 2, 2).Fill(isHit ? Palette.Amber[4] : Palette.Sumi[3]);
        }
        sheet.At(5, 20, sheet.Width - 10, 1).Fill(Palette.Cream[2]);
        sheet.Bottom(21).Inset(5, 0, 5, 0).Text("明るいランプ", color: Palette.Sumi[1])
            .Text(gain_.Of(noodles_.GetParam(NoodlesMaterial.PARAM_WIDTH)), Graphics.ANCHOR_RIGHT, Palette.Leaf[1], Letters.Figures);
    }

    /// <summary>Two places for flavour, two for firmness.</summary>
    private void DrawBonus(Area place)
    {
        for (int box = 0; box < qualities_.Length; box++)
        {
            var sheet = place.Column(box, 2, 2).Top(Math.Min(place.Height, BONUS));
            sheet.Plate(Palette.Cedar[0], Palette.Cream[4]);
            var head = sheet.Top(21).Inset(4, 0, 5, 0);
            head.Left(17, out head).Icon(qualities_[box].Icon);
            head.Text(qualities_[box].Name, color: Palette.Sumi[1]);
            if (making_!.GetBonus(box) is > 0 and var sum && Phase != NoodleMaking.Step.Fly)
            {
                head.Text(ChangeOf(sum), Graphics.ANCHOR_RIGHT, Palette.Leaf[1], Letters.Figures);
            }
            for (int i = 0; i < 2; i++)
            {
                DrawPick(sheet.At(5 + 54 * i, 22, 51, sheet.Height - 26), 2 * box + i);
            }
        }
    }

    private void DrawPick(Area chip, int pick)
    {
        int count = making_!.Picks.Count;
        bool isFull = pick < count && (pick < count - 1 || Phase is NoodleMaking.Step.Spin or >= NoodleMaking.Step.Count), isNext = !isFull && pick == count - (Phase == NoodleMaking.Step.Spin ? 0 : 1);
        chip.Plate(isNext ? Palette.Amber[1] : Palette.Cedar[0], isFull || isNext ? Palette.Amber[4] : Palette.Cream[2]);
        if (!isFull)
        {
            return;
        }
        int value = noodles_.randParams_[making_.Picks[pick]][1];
        Stage.Pictures.DrawSeb(chip.G, chip.X + 12, chip.Y + chip.Height / 2, RESKITCHEN_LAMP, value > 0 ? BRIGHT : DARK);
        if (value > 0)
        {
            bool counts = pick == count - 1 && Phase == NoodleMaking.Step.Count;
            chip.Inset(0, 0, 4, 0).Text(ChangeOf(counts ? Math.Max(value * making_.Frame / 11, 1) : value), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        }
    }

    private void DrawQualities(Area sheet)
    {
        sheet.Plate(Palette.Cedar[0], Palette.Cream[4]);
        int step = sheet.Height > 100 ? Math.Max(28, sheet.Height / 4) : 24;
        for (int i = 0; i < qualities_.Length; i++)
        {
            int value = noodles_.GetParam(i == 0 ? NoodlesMaterial.PARAM_FLAVOR : NoodlesMaterial.PARAM_TEXTURE);
            int bonus = making_ == null || Phase > NoodleMaking.Step.Gain ? 0 : making_.GetBonus(i), full = value + bonus < 90 ? 90 : 100 * ((value + bonus + 99) / 100);
            var row = sheet.At(1, 3 + step * i, sheet.Width - 2, step);
            Figure(row, qualities_[i].Icon, qualities_[i].Name, value, bonus, -1);
            Growth(row.At(3, 17, row.Width - 6, 6), 100 * value / full, 100 * (value + bonus) / full);
        }
        int cost = (noodles_.Wheat?.GetCostPrice() ?? 0) + (noodles_.Brine?.GetCostPrice() ?? 0), price = (noodles_.Wheat?.GetSalePrice() ?? 0) + (noodles_.Brine?.GetSalePrice() ?? 0);
        var rest = sheet.Inset(5, 3 + 2 * step, 5, 1);
        int line = Math.Min(rest.Height / 2, 18);
        if (rest.Height > 52)
        {
            line = rest.Height / 3;
            rest.Top(line, out rest).Text("ゆで時間", color: Palette.Sumi[1]).Text(InstantNoodles.GetBoilTime(Kind % 5), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        }
        rest.Top(line, out rest).Text("材料費", color: Palette.Sumi[1]).Cost(cost);
        rest.Top(line).Text("販売価格", color: Palette.Sumi[1]).Price(price);
    }

    /// <summary>How well the noodles go with each kind of soup, as far as it is known.</summary>
    private void DrawSoups(Area sheet)
    {
        sheet.Plate(Palette.Cedar[0], Palette.Cream[4]);
        sheet.Top(19).Inset(5, 2, 0, 0).Text("合うスープ", color: Palette.Cedar[1]);
        int step = (sheet.Height - 20) / SoupRecipe.MAIN_PARAM_TYPES.Length;
        for (int i = 0; i < SoupRecipe.MAIN_PARAM_TYPES.Length; i++)
        {
            var row = sheet.At(4, 19 + step * i, sheet.Width - 8, step);
            row.Top(1).Fill(Palette.Cream[2]);
            row.Left(17, out row).Icon(SoupIcons.Of(i));
            row.Text(SoupRecipe.PARAM_BASE_NAMES[i], color: Palette.Sumi[1]);
            MatchMark(row.Right(26, out row), Player.CheckCompati(Kind % 5, noodles_.GetShapeType(), i));
            Lovers(row.Right(14), EventTaste.CountLovers(Occasion, (Customer.RAMEN_S_TYPE, i)));
        }
    }

    private void DrawLegend(Area sheet)
    {
        sheet.Plate(Palette.Cedar[0], Palette.Cream[4]);
        ReadOnlySpan<(string, int, int)> kinds = [("ボーナス", BRIGHT, 0), ("＋魂", GREEN, 78), ("はずれ", DARK, 156)];
        foreach (var (name, lamp, left) in kinds)
        {
            Stage.Pictures.DrawSeb(sheet.G, sheet.X + left + 11, sheet.Y + sheet.Height / 2, RESKITCHEN_LAMP, lamp);
            sheet.Inset(left + 22, 0, 0, 0).Text(name, color: Palette.Sumi[1]);
        }
    }
}
