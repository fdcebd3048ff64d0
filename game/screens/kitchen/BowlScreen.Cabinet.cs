namespace form;

/// <summary>Two lists side by side and what their choice brings; while the bowl is cooked, its figures.</summary>
internal sealed partial class BowlScreen
{
    private const int HOMING = 10, LINE = 18, PAIR = 33, SHEET = 82, TABS = 150, SOUPS = 0, NOODLES = 1;

    /// <summary>Short, for four buttons side by side.</summary>
    private static readonly string[] dishNames_ = ["ラーメン", "油そば", "つけ", "冷やし"];

    private static readonly string[] listNames_ = ["スープ", "麺"];

    private static readonly string[] orders_ = ["所持順", "相性", "合算値"];

    private readonly Written<int> sorted_ = new(order => LT("並び: <0>", LT(orders_[order]))), stamina_ = new(stamina => LT("スタミナ <0>", stamina));

    /// <summary>The tab that is open upright: there is room for one list.</summary>
    private readonly Tabs lists_ = new();

    /// <summary>The rows with a heart: what is loved at the event for which the bowl is made, else what guests' wishes need with the other half as it is chosen. The number is that of those who love it.</summary>
    private int[] lovedSoups_ = [], lovedNoodles_ = [];

    /// <summary>Where the gauges of the bowl's tastes were drawn.</summary>
    private readonly (int X, int Y)[] gauges_ = new (int, int)[4];

    private void FindWishes()
    {
        lovedSoups_ = [.. soups_.Select(soup => Occasion != null ? EventTaste.CountLovers(Occasion, soup) : Noodles != null && RecipeOrder.MeetsWish(Dish, soup, Noodles) ? 1 : 0)];
        lovedNoodles_ = [.. noodles_.Select(noodles => Occasion != null ? EventTaste.CountLovers(Occasion, noodles) : Soup != null && RecipeOrder.MeetsWish(Dish, Soup, noodles) ? 1 : 0)];
    }

    private void DrawCabinet(Graphics g)
    {
        bool isTired = Player.GetStamina() < Stamina;
        var inner = Cabinet(g, "新しいラーメン", IsLesson || Now != Doing.Choosing ? "" : stamina_.Of(Stamina), isTired);
        if (Now is Doing.Cooking or Doing.Finishing)
        {
            DrawProgress(inner);
            return;
        }
        if (dishTypes_.Length > 1)
        {
            DrawDishes(inner.Top(LOWER_BUTTON, out inner));
            inner = inner.Inset(0, 3, 0, 0);
        }
        if (!IsWide)
        {
            DrawUpright(g, inner);
            return;
        }
        Tools(inner.Bottom(LOWER_BUTTON, out inner), buttons_, buttonNames_);
        DrawValues(inner.Bottom(SHEET + 4, out inner).Inset(0, 0, 0, 4));
        DrawPair(inner.Bottom(PAIR + 4, out inner).Inset(0, 0, 0, 4));
        inner = inner.Inset(0, 0, 0, 4);
        DrawSoups(inner.Column(0, 2, 2));
        DrawNoodles(inner.Column(1, 2, 2));
    }

    private void DrawUpright(Graphics g, Area inner)
    {
        Tools(View(g).At(3, 151, 234, LOWER_BUTTON), buttons_, buttonNames_);
        bool isHigh = inner.Height > SHEET + PAIR + Area.TAB + 3 * LINE;
        if (isHigh || showsDetails_)
        {
            // In a low window there is no room for anything else.
            DrawValues(isHigh ? inner.Bottom(SHEET + 2, out inner).Inset(0, 2, 0, 0) : inner.Top(SHEET));
            if (!isHigh)
            {
                return;
            }
        }
        DrawPair(inner.Bottom(PAIR, out inner));
        inner = inner.Inset(0, 0, 0, 2);
        var tabs = inner.Top(Area.TAB, out inner);
        tabs.Left(TABS).Tabs(lists_, 0, listNames_);
        tabs.Inset(0, 0, 4, 0).Text(sorted_.Of(order_), Graphics.ANCHOR_RIGHT, Palette.Hinoki[4]);
        inner.Plate(Palette.Cedar[0], Palette.Cream[4]);
        if (lists_.Current == SOUPS)
        {
            DrawSoupRows(inner.Inset(1));
        }
        else
        {
            DrawNoodleRows(inner.Inset(1));
        }
    }

    private void DrawDishes(Area row)
    {
        for (int i = 0; i < dishTypes_.Length; i++)
        {
            var cell = row.Column(i, dishTypes_.Length).Item(dishes_, i);
            cell.Button(dishNames_[dishTypes_[i]]);
            Lovers(cell.Right(12).Top(12), EventTaste.CountLovers(Occasion, (Customer.RAMEN_MAIN_TYPE, dishTypes_[i])));
        }
    }

    /// <summary>A sheet with its heading. The answer is the place for the rows.</summary>
    private Area List(Area sheet, string name)
    {
        sheet.Plate(Palette.Cedar[0], Palette.Cream[4]);
        sheet.Top(15).Inset(5, 1, 5, 0).Text(name, color: Palette.Cedar[1]).Text(sorted_.Of(order_), Graphics.ANCHOR_RIGHT, Palette.Cedar[2]);
        sheet.At(4, 15, sheet.Width - 8, 1).Fill(Palette.Cream[2]);
        return sheet.Inset(1, 16, 1, 1);
    }

    private void DrawSoups(Area sheet) => DrawSoupRows(List(sheet, "スープ"));

    private void DrawSoupRows(Area list)
    {
        foreach (var row in list.Rows(soupRows_, LINE))
        {
            var soup = soups_[row.Index];
            bool isNew = See(soup.GetModel(), soup.new_, ref soup.newDelete_);
            DrawRow(row, SoupIcons.Of(soup.GetFeatureIndex()), soup.GetName(), soup.GetModel(), Player.CheckCompati(Noodles, soup), lovedSoups_[row.Index], isNew);
        }
    }

    private void DrawNoodles(Area sheet) => DrawNoodleRows(List(sheet, "麺"));

    private void DrawNoodleRows(Area list)
    {
        foreach (var row in list.Rows(noodleRows_, LINE))
        {
            var noodles = noodles_[row.Index];
            bool isNew = See(noodles.GetModel(), noodles.new_, ref noodles.newDelete_);
            DrawRow(row, Icon.Flour, noodles.GetShortName(), noodles.GetModel(), Soup == null ? -1 : Player.CheckCompati(noodles, Soup), lovedNoodles_[row.Index], isNew);
        }
    }

    /// <summary>Whether a recipe or the goods that it stands for are new to the player. When the kitchen closes they aren't any more.</summary>
    private static bool See(BaseDataExt? goods, sbyte isNew, ref sbyte seen)
    {
        if (goods == null)
        {
            seen = Lib.YES;
            return isNew == Lib.YES;
        }
        goods.stockNewDelete_ = Lib.YES;
        return goods.stockNew_ == Lib.YES;
    }

    /// <summary>A row tells how well it matches the other half; of ready-made goods, how many there are, or what one costs.</summary>
    private void DrawRow(Area row, Icon icon, string name, ReadyMade? goods, int match, int lovers, bool isNew)
    {
        var line = row.Ground();
        Lovers(line.Left(16, out line), lovers, icon);
        string stock = goods == null ? "" : Wholesale.CountOwned(goods) is > 0 and var owned ? Area.Count(owned) : Area.Sum(goods.ShopPrice());
        var end = line.Right(goods != null ? Letters.Words.StringWidth(stock) + 3 : match < 0 ? 11 : 25, out line);
        if (goods != null)
        {
            end.Text(stock, Graphics.ANCHOR_RIGHT, PriceOf(goods) > Math.Max(Player.GetMoney(), 0) ? Palette.Shu[1] : Palette.Cedar[1]);
        }
        else
        {
            MatchMark(end, match);
        }
        // A list of soups needn't say so in each row.
        line.Name(BowlRow.Fit(name, line.Width, Letters.Bold), row.IsChosen);
        if (isNew && !IsLesson)
        {
            row.At(1, 1, 5, 5).Plate(Palette.Cream[4], Palette.Shu[2]);
        }
    }

    /// <summary>How well the two get on, in a word, and what it brings.</summary>
    private void DrawPair(Area plate)
    {
        plate.Plate(Palette.Amber[1], Palette.Amber[4]);
        var knots = plate.Left(54);
        for (int i = 0; i < 3; i++)
        {
            if (i < Grade - 1)
            {
                Stage.Pictures.DrawSeb(plate.G, knots.X + 5 + 16 * i, knots.Y + 10, RESKITCHEN_KNOT);
            }
            else
            {
                knots.At(10 + 16 * i, 16, 6, 2).Fill(Palette.Amber[2]);
            }
        }
        var words = plate.Inset(56, 2, 3, 3);
        var praise = words.Top(15);
        if (!IsWide && !IsLesson && Now == Doing.Choosing)
        {
            // No heading tells it there.
            praise.Right(14, out praise).Text(Area.Figure(Stamina), Graphics.ANCHOR_RIGHT, Player.GetStamina() < Stamina ? Palette.Shu[1] : null, Letters.Figures);
            praise.Right(14, out praise).Icon(Icon.Bolt);
        }
        string verdict = LT(verdicts_[Grade].Praise);
        praise.Text(verdict, letters: Letters.Figures.StringWidth(verdict) > praise.Width ? Letters.Bold : Letters.Figures);
        words.Bottom(13).Text(Grade == 0 ? "作ると相性がわかります" : Grade == 1 ? "ボーナスは少しだけ" : "相性がいいほど、味がよくなる", color: Palette.Cedar[1]);
    }

    private void DrawValues(Area place)
    {
        Area left = place.Column(0, 2, 2), right = place.Column(1, 2, 2);
        left.Plate(Palette.Cedar[0], Palette.Cream[4]);
        right.Plate(Palette.Cedar[0], Palette.Cream[4]);
        if (Soup is { } soup)
        {
            int first = showsDetails_ ? 4 : 0;
            for (int i = 0; i < 4; i++)
            {
                int taste = first + i;
                var row = left.At(1, 1 + 20 * i, left.Width - 2, 20);
                Figure(row, SoupIcons.Of(taste), SoupRecipe.PARAM_BASE_NAMES.ElementAtOrDefault(taste) ?? "", soup.GetParam(taste, false), soup.GetParamRank(taste, false));
                Rule(row);
            }
        }
        if (Noodles is { } noodles)
        {
            Figure(right.At(1, 1, right.Width - 2, 20), Icon.Flour, "風味", noodles.flavor_, -1);
            Figure(right.At(1, 21, right.Width - 2, 20), Icon.Dumbbell, "コシ", noodles.texture_, -1);
        }
        int price = (Soup?.GetSalePrice() ?? 0) + (Noodles?.GetSalePrice() ?? 0), cost = (Soup?.GetCostPrice() ?? 0) + (Noodles?.GetCostPrice() ?? 0);
        right.At(5, 41, right.Width - 25, 20).Text("販売価格", color: Palette.Sumi[1]).Price(price);
        right.At(5, 61, right.Width - 25, 20).Text("材料費", color: Palette.Sumi[1]).Cost(cost);
    }

    private Func<int, int>? tasteOf_;

    /// <summary>The bowl's four tastes grow while it is cooked. What stands below them is left out where it would be cut off.</summary>
    private void DrawProgress(Area place)
    {
        var sheet = place.Top(Math.Min(place.Height, 128));
        sheet.Plate(Palette.Cedar[0], Palette.Cream[4]);
        int full = ScaleOf(gauges_.Length, tasteOf_ ??= taste => bowl_!.GetParam(taste, false), 60);
        for (int i = 0; i < gauges_.Length; i++)
        {
            int value = bowl_!.GetParam(i, false);
            var row = sheet.At(5, 4 + 30 * i, sheet.Width - 10, 30);
            gauges_[i] = (row.X + 8, row.Y + 8);
            Figure(row, ToppingFigures.Tastes[i].Icon, ToppingFigures.Tastes[i].Name, value, making_!.Gains.Sums[i]?.Amount ?? 0, RamenRecipe._getParamRank(false, value));
            Growth(row.At(2, 18, row.Width - 4, 6), 100 * value / full, 0);
        }
        if (place.Height >= 159)
        {
            var research = place.At(0, 132, place.Width, 27);
            research.Plate(Palette.Cedar[0], Palette.Cream[4]);
            research.Left(24).Icon(Icon.Flask);
            research.Inset(26, 0, 8, 0).Text("魂ポイント", color: Palette.Sumi[1]).Number(making_!.Gains.ResearchPoints);
        }
        if (place.Height >= 163 + PAIR)
        {
            DrawPair(place.At(0, 163, place.Width, PAIR));
        }
        if (place.Height >= 200 + SHEET)
        {
            DrawValues(place.At(0, 200, place.Width, SHEET));
        }
    }
}
