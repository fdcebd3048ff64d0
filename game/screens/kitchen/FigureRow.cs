namespace form;

/// <summary>A figure of something cooked, as pages about it list them: its name, its value, and perhaps a grade.</summary>
/// <param name="Figure">One of those that items change, see <see cref="RamenRecipe"/>; -1 for others.</param>
/// <param name="Tint">The ground on which it stands out; 0 for none.</param>
/// <param name="Warning">What is wrong with it, or null.</param>
/// <param name="Cause">What has a part in it, as a sign and in words.</param>
internal sealed record FigureRow(
    string Name, string Value, int Grade = -1, int Figure = -1, bool IsLoss = false, int Tint = 0, string? Warning = null, (Icon Sign, string Words)? Cause = null)
{
    public const string LOWERED = "ライバル店の影響を受けています";

    /// <summary>What a bowl is worth at the left, its four tastes at the right.</summary>
    /// <param name="isSold">Rivals lower what it is worth; what they take is marked.</param>
    /// <param name="team">Is to cook it at an event, or null.</param>
    public static FigureRow[] Of(RamenRecipe bowl, bool isSold, Vector<Clerk>? team = null) =>
    [
        .. ToppingFigures.Main.Select(row => OfMain(bowl, row.Name, row.Figure, row.Grade, isSold, team)),
        .. Enumerable.Range(0, ToppingFigures.Tastes.Length).Select(taste => OfTaste(bowl, taste)),
        new("今月の販売", Area.Figure(bowl.monthlyBuyCount_)),
    ];

    /// <summary>The eight tastes of a soup, its price and what it costs. New records stand out.</summary>
    public static FigureRow[] Of(SoupRecipe soup, bool isNew = false)
    {
        int[] records = AppData.GetInstance().player_.newRecordParam_[Player.NEW_RECORD_SOUP];
        var tastes = Enumerable.Range(0, SoupRecipe.PARAM_END).Select(i => new FigureRow(
            SoupRecipe.PARAM_BASE_NAMES[i], Area.Figure(soup.GetParam(i, false)), soup.GetParamRank(i), Tint: RecordTint(isNew && soup.IsOriginal(), soup.GetParam(i, false), records[i])));
        return [.. tastes.Take(4), new("販売価格", Area.Sum(soup.GetSalePrice())), .. tastes.Skip(4), CostOf(soup.GetCostPrice())];
    }

    public static FigureRow[] Of(NoodlesRecipe noodles, bool isNew = false)
    {
        int[] records = AppData.GetInstance().player_.newRecordParam_[Player.NEW_RECORD_NOODLES];
        bool counts = isNew && noodles.IsOriginal();
        return
        [
            new("風味", Area.Figure(noodles.flavor_), Tint: RecordTint(counts, noodles.flavor_, records[0])), new("コシ", Area.Figure(noodles.texture_), Tint: RecordTint(counts, noodles.texture_, records[1])),
            new("販売価格", Area.Sum(noodles.GetSalePrice())), CostOf(noodles.GetCostPrice()),
            new("太さ", noodles.GetParamThickStr()), new("形状", noodles.GetShapeStrShort()), new("ゆで時間", noodles.GetBoilTime()), new("スタミナ", Area.Figure(noodles.GetStamina())),
        ];
    }

    /// <summary>Draws them in two columns, the first half at the left.</summary>
    /// <param name="changed">The figure that an item changes.</param>
    /// <param name="change">By how much.</param>
    public static void Draw(Area place, FigureRow[] rows, int changed = -1, string change = "")
    {
        int lines = (rows.Length + 1) / 2;
        for (int i = 0; i < rows.Length; i++)
        {
            rows[i].Draw(place.Column(i / lines, 2, 6).At(0, i % lines * Area.FIGURE, (place.Width - 6) / 2, Area.FIGURE), changed >= 0 && rows[i].Figure == changed, change);
        }
    }

    private void Draw(Area row, bool isChanged, string change)
    {
        if (isChanged || Tint != 0)
        {
            row.Fill(isChanged ? Palette.Amber[4] : Tint);
        }
        row.Value(Name, Value, Grade, IsLoss);
        if (Warning != null)
        {
            // Where a grade stands there is no room for a sign.
            (Grade < 0 ? row.At(row.Width - 14, 3, 12, 12).Icon(Icon.Warning) : row).Tip(Warning);
        }
        var rest = row.Inset(0, 0, 21 + Letters.Figures.StringWidth(Value), 1);
        if (isChanged && change != "")
        {
            rest.Text(change, Graphics.ANCHOR_RIGHT, Palette.Leaf[1], Letters.Bold);
        }
        else if (Cause is var (sign, words))
        {
            (Grade < 0 ? row.At(row.Width - 14, 3, 12, 12) : rest.Right(14)).Icon(sign).Tip(words);
        }
    }

    private static FigureRow OfTaste(RamenRecipe bowl, int taste)
    {
        bool isLowered = bowl.IsRivalEffectParam(taste);
        return new(
            ToppingFigures.Tastes[taste].Name, Area.Figure(bowl.GetParam(taste, true)), bowl.GetParamRank(taste, true), RamenRecipe.ITEM_PARAM_DEPTH + taste, isLowered,
            isLowered ? Palette.Sakura[4] : 0, isLowered ? LOWERED : null, bowl.IsRaisedByCrockery(taste) ? (Icon.Bowl, "お店の丼で、2割増し") : null);
    }

    private static FigureRow OfMain(RamenRecipe bowl, string name, int figure, int grade, bool isSold, Vector<Clerk>? team)
    {
        bool isDifficulty = figure == RamenRecipe.ITEM_PARAM_DIFFICULT, isTooHard = isDifficulty && bowl.IsTooHardFor(team, bowl.GetDifficult(team));
        int value = figure switch
        {
            RamenRecipe.ITEM_PARAM_TASTE => bowl.GetTaste(isSold), RamenRecipe.ITEM_PARAM_CHARM => bowl.GetCharm(isSold),
            RamenRecipe.ITEM_PARAM_DIFFICULT => bowl.GetDifficult(team), _ => bowl.GetItemParam(figure),
        };
        return figure == RamenRecipe.ITEM_PARAM_COST_PRICE ? CostOf(value) with { Figure = figure, Cause = FindTrend() }
            : new(name, figure == RamenRecipe.ITEM_PARAM_SALE_PRICE ? Area.Sum(value) : Area.Figure(value), grade < 0 ? -1 : bowl.GetMainParamRank(grade, isSold), figure,
                Warning: isTooHard ? MyFormBase.LT(SubForm.TOO_HARD) : null,
                Cause: isDifficulty && !isTooHard && team == null ? (Icon.Tick, bowl.parent_ == null ? "本店の人が、ちゃんと作れます" : "お店の人が、ちゃんと作れます") : null);
    }

    /// <summary>In some months everything that is cooked costs more, or less.</summary>
    private static (Icon, string)? FindTrend() => AppData.GetInstance().player_.GetEconomy() switch
    {
        { type_: Economy.TYPE_RAMEN_COST_UP } trend => (Icon.Up, trend.name_), { type_: Economy.TYPE_RAMEN_COST_DOWN } trend => (Icon.Down, trend.name_), _ => null,
    };

    private static FigureRow CostOf(int cost) => new("材料費", Area.Sum(-cost), IsLoss: true);

    private static int RecordTint(bool counts, int value, int record) => counts && record > 0 && value > record ? Palette.Amber[4] : 0;
}
