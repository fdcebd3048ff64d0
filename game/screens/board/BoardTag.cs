namespace form;

/// <summary>A paper tag over a tapped square: the truck that stands there, what the player supports, or what a stop brings.</summary>
internal sealed class BoardTag
{
    private const int WIDTH = 140, LINE = 15, GAUGE = 44;

    /// <summary>By the kinds of what investments give.</summary>
    private static readonly Icon[] gifts_ = [Icon.Coin, Icon.Flask, Icon.Gift, Icon.CookingPot, Icon.Flour, Icon.Naruto];

    private readonly List<Row> rows_ = [];

    /// <param name="canInvest">Another press on the square leads there.</param>
    public BoardTag(Sugoroku game, SugorokuChip square, bool canInvest)
    {
        Square = square;
        if (game.cars_.FirstOrDefault(car => car.GetUnderChip(game.map_) == square) is { } truck)
        {
            Describe(truck);
        }
        else if (square.InvestBuildActive())
        {
            Describe(square.GetBuild()!);
        }
        else
        {
            rows_.AddRange(BoardTexts.Of(square).Select(line => new Row(line)));
            if (square is { IsTown: true, NextCityExp: > 0 and var next })
            {
                rows_.Add(new("都市発展まで") { Percent = Lib.GetRatio(square.cityExp_, next) });
            }
        }
        if (canInvest)
        {
            rows_.Add(new(square.GetBuild()?.IsExe() == true ? "もう一度おすと追加投資" : "もう一度おすと投資") { IsHint = true });
        }
    }

    public SugorokuChip Square { get; }

    /// <summary>Draws it so that its lower middle is at a place of the screen, if there is room.</summary>
    /// <param name="top">Above it hangs the curtain.</param>
    public void Draw(Area scene, int x, int y, int top)
    {
        int height = LINE * rows_.Count + 6;
        var tag = scene.At(Math.Clamp(x - scene.X - WIDTH / 2, 2, scene.Width - WIDTH - 2), Math.Max(y - scene.Y - height, top), WIDTH, height);
        tag.Plate(Palette.Cedar[0], Palette.Cream[4]);
        tag = tag.Inset(5, 3, 5, 3);
        foreach (var row in rows_)
        {
            row.Draw(tag.Top(LINE, out tag));
        }
    }

    private void Describe(Car truck)
    {
        rows_.Add(new(MyFormBase.LT("<0>位", truck.rank_ + 1), MyFormBase.LT("<0>点", truck.score_)) { Icon = Icon.Truck });
        rows_.Add(new("燃料", $"{truck.tank_}/{truck.GetTankMax()}") { Icon = Icon.FuelCan });
        rows_.Add(new("在庫", $"{truck.stock_}/{truck.GetStockMax()}") { Icon = Icon.Bag });
        rows_.Add(new("売上", Area.Figure(truck.salesCount_)) { Icon = Icon.Bowl });
    }

    private void Describe(InvestBuild plan)
    {
        rows_.Add(new(plan.GetName()) { IsHeading = true });
        if (plan.IsExe())
        {
            rows_.Add(new("投資完了まで", TimeUtil.GetTimeDigital(plan.GetExeTime() * 1000L, false, true)));
            return;
        }
        foreach (int[] gift in plan.GetData().stopEvent_)
        {
            Reward reward = InvestBuild.Data.GetStopReward(gift[0], gift.Length > 1 ? gift[1] : 0);
            rows_.Add(new(Get.GetThing(reward) ?? Get.GetName(reward)) { Icon = gifts_[gift[0]] });
        }
    }

    private readonly record struct Row(string Text, string Value = "")
    {
        public Icon? Icon { get; init; }

        /// <summary>How full a gauge at the right is; -1 for none.</summary>
        public int Percent { get; init; } = -1;

        public bool IsHeading { get; init; }

        public bool IsHint { get; init; }

        public void Draw(Area line)
        {
            if (Icon is { } icon)
            {
                line.Left(17, out line).Icon(icon);
            }
            if (Percent >= 0)
            {
                line.Right(GAUGE, out line).Inset(0, (LINE - 6) / 2, 0, 0).Gauge(Percent, Palette.Leaf);
            }
            bool isAlone = Icon == null && Percent < 0 && Value == "";
            line.Text(Text, isAlone ? Graphics.ANCHOR_CENTER : Graphics.ANCHOR_LEFT, IsHint ? Palette.Shu[1] : null, IsHeading ? Letters.Bold : null);
            line.Text(Value, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        }
    }
}
