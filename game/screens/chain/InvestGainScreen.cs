namespace form;

/// <summary>What a supported town gives back.</summary>
internal sealed class InvestGainScreen(NewsItem gain) : NewsItemScreen(SubForm.TYPE_INVEST_END_GET_EVENT, gain)
{
    protected override int Rest => 24;

    protected override int Sound => RESSND_SE_MONEY_NYUUKIN;

    /// <param name="kind">One of the constants SCR_* of <see cref="InvestBuild"/>.</param>
    public static InvestGainScreen Of(int kind, int index) => new(kind == InvestBuild.SCR_CUSTOMER ? new NewGuest(index) : new NewGoods(kind, index));
}

/// <summary>Somebody new walks in, and can't wait.</summary>
internal sealed class NewGuest(int guest) : NewsItem
{
    private const int WALKS = 15, HIDDEN = 8, BALLOON = 62;

    private Speaker guest_ = null!;

    public override string Text => LT("<co=25,25,255><0></co>が<br>来店するようになりました", LT(Hub.customerList_[guest].name_)) + Where;

    /// <summary>Nobody comes from another prefecture before the main shop is there.</summary>
    private string Where => Hub.customerList_[guest].GetPrefecture() is var home && home != Hub.player_.GetPrefecture() ? "<br>" + LT("（本店が<0>にあるとき）", LT(home.name_)) : "";

    public override void Begin() => guest_ = new(Talk.TYPE_CUSTOMER, guest);

    public override void Draw(Area place, int frame)
    {
        NewsStage.DrawScene(place, NewsStage.JOY, frame);
        int middle = place.Width / 2, x = Graph.Easing(-40, middle, WALKS, frame, 100);
        guest_.Draw(place.G, place.X + x, place.Y + place.Height + HIDDEN, frame, frame > WALKS);
        NewsStage.DrawFellows(place, frame, false);
        if (frame > WALKS)
        {
            place.At(middle + 34, 12, BALLOON, 18).Balloon(10).Text("たのしみ!", letters: Letters.Bold);
        }
    }
}

/// <summary>Goods for the grocer, or a building.</summary>
internal sealed class NewGoods(int kind, int index) : NewsItem
{
    private readonly PrizeName name_ = new();

    public override string Text => LT(
        kind switch
        {
            InvestBuild.SCR_MAP_CHIP => "<co=255,25,25>施設</co><br><co=25,25,255><0></co>が<br>建築可能になりました",
            InvestBuild.SCR_LIMIT_CHIP => "<co=255,25,25>施設</co><br><co=25,25,255><0></co>を<br>手に入れました",
            InvestBuild.SCR_TOPPING => "<co=255,25,25>トッピング</co><br><co=25,25,255><0></co>が<br>入荷しました",
            InvestBuild.SCR_SOUP => "<co=255,25,25>スープ材料</co><br><co=25,25,255><0></co>が<br>入荷しました",
            _ => "<co=255,25,25>麺材料</co><br><co=25,25,255><0></co>が<br>入荷しました",
        }, LT(Get.GetThing(Shown) ?? ""));

    public override string Name => name_.Of(Shown);

    public override string Kind => kind is InvestBuild.SCR_MAP_CHIP or InvestBuild.SCR_LIMIT_CHIP ? "建築可能になりました" : "食材屋に入荷";

    public override int[] Mark => [NewsMark.GOODS, kind, index];

    /// <summary>The red dots in the menu may have led to the building before.</summary>
    public override bool IsOld => kind == InvestBuild.SCR_MAP_CHIP && Hub.chipModelList_[index] is { IsAtHand: true, new_: not 0 };

    private int[] Shown { get; } = Of(kind, index, 1);

    /// <summary>So many of them, as a reward.</summary>
    public static int[] Of(int kind, int index, int count) => kind switch
    {
        InvestBuild.SCR_TOPPING => Get.Topping(index, count),
        InvestBuild.SCR_SOUP => Get.Soup(index, count),
        InvestBuild.SCR_NOODLES => Get.Noodles(index, count),
        _ => Get.Mapchip(index, count),
    };

    public override void DrawSmall(Area place) => PrizePicture.Draw(place, Shown);

    protected override void DrawThing(Area paper, int frame) => GivenReward.Draw(paper, Shown);
}
