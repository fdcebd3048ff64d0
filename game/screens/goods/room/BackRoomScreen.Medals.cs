namespace form;

/// <summary>What the kid behind the curtain has: the goods of the medal shop, strength, and what is left of earlier games.</summary>
internal abstract partial class BackRoomScreen
{
    /// <summary>The services by their pictures. Callers know strength by its number.</summary>
    internal const int STRENGTH = 0, OLD_RECIPES = 1, OLD_CLERKS = 2, VAULT = 3, CHANGES = 4;

    private readonly Choice offers_ = new(4) { ChoosesFirst = true }, offerButton_ = new() { IsQuiet = true };
    private Offer[] stand_ = [];

    private void ListOffers()
    {
        var stand = new List<Offer> { new("スタミナ回復", "どんな疲れもふっとぶよ。", STRENGTH, MedalTrade.StrengthPrice, BuyStrength) };
        if (!Player.takeMenu_.IsEmpty())
        {
            stand.Add(new("過去のレシピ購入", "昔の味は忘れない。", OLD_RECIPES, 0, () => Visit(new OldBowlsScreen())));
        }
        if (!Player.takeClerk_.IsEmpty())
        {
            stand.Add(new("過去の店員雇用", "あの人たちが待っている。", OLD_CLERKS, 0, () => Visit(new StaffScreen(visitors: Hub.player_.takeClerk_))));
        }
        stand.AddRange(MedalTrade.ListGoods().Select(good => new Offer(good.name_, good.explain_, -1, good.GetPrice(), () => Take(good)) { Good = good }));
        if (Player.medalBank_.Get() > 0)
        {
            stand.Add(new("あふれたメダル", "さいふに入らなかった分。", VAULT, 0, () => Visit(new MedalVaultScreen())));
        }
        stand.Add(new("メダルの増減状況", "どこから来て、どこへ行ったか。", CHANGES, 0, () => Visit(new MedalLogScreen())));
        stand_ = [.. stand];
        offers_.Count = stand_.Length;
        offers_.Current = Math.Clamp(offers_.Current, 0, stand_.Length - 1);
    }

    /// <summary>Turns to a good, if it is on the stand. True if it is.</summary>
    protected bool TurnTo(Predicate<MedalItem> isWanted)
    {
        int found = Array.FindIndex(stand_, offer => offer.Good is { } good && isWanted(good));
        offers_.Current = Math.Max(found, 0);
        return found >= 0;
    }

    /// <summary>Asks at once for what the player turned to.</summary>
    protected void TakeChosen(long need) => Take(stand_[offers_.Current].Good!, need);

    /// <param name="need">How much money or how many points the player is looking for.</param>
    private void Take(MedalItem good, long need = 0)
    {
        if (MedalTrade.FindObstacle(good, 1) is { } obstacle)
        {
            Say(obstacle);
        }
        else if (good.type_ == MedalItem.TYPE_CONTINUE)
        {
            Show(new NextGameScreen(good), answer =>
            {
                if (answer.result_ == 0)
                {
                    Buy(good, 1);
                }
            });
        }
        else if (MedalTrade.IsByNumber(good))
        {
            long missing = Math.Max(need - (good.type_ == MedalItem.TYPE_MONEY ? Player.GetMoney() : Player.GetResearchPoint()), 0);
            int enough = (int)Math.Min((missing + good.value_ - 1) / good.value_, int.MaxValue);
            AskNumber(LT(good.name_), () => MedalTrade.GetMost(good), count => Buy(good, count), (line, count) => DrawDeal(line, good, count, missing), enough);
        }
        else
        {
            Ask(LT("メダル<0>枚を<br>「<1>」に<br>使いますか", $"{good.GetPrice()}\t{LT(good.name_)}"), () => Buy(good, 1));
        }
    }

    private void Buy(MedalItem good, int count)
    {
        if (MedalTrade.FindObstacle(good, count) is { } obstacle)
        {
            Say(obstacle);
            return;
        }
        MedalTrade.Buy(good, count);
        Visit(Tell(good, good.value_ * count));
    }

    /// <summary>The news of what was bought.</summary>
    private static Screen Tell(MedalItem good, int amount) => good.type_ switch
    {
        MedalItem.TYPE_POINT => new RewardScreen(new GivenReward(Get.Point(amount), hands: false)),
        MedalItem.TYPE_MONEY => new RewardScreen(new GivenReward(Get.Money(amount), hands: false)),
        MedalItem.TYPE_BUY when good.IsSingleItem() => new RewardScreen(new GivenReward(MedalTrade.GetReward(good.script_[0], amount), hands: false)),
        MedalItem.TYPE_BUY => new BundleScreen(good),
        MedalItem.TYPE_ROOM_ADD => Cheer("控室が広くなりました"),
        MedalItem.TYPE_RIVAL => Cheer("全てのライバル店に<br>立ち退いてもらいました"),
        MedalItem.TYPE_CONTINUE => Cheer("つぎの新しいゲームへ<br>もっていけます"),
        MedalItem.TYPE_POINT_LIMIT_UP => Cheer(LT("所持魂ポイントの上限が<br><0>増えました", good.value_)),
        _ => Cheer(LT("<0>を<br>手に入れました", LT(good.name_))),
    };

    private static EventScreen Cheer(string text) => new(text);

    /// <summary>Who needs medals would be led here.</summary>
    protected override void Refuse(int what, long need)
    {
        if (what == Player.LOW_COST_MEDAL)
        {
            Say(Player.GetLowCostText(what));
        }
        else
        {
            base.Refuse(what, need);
        }
    }

    private void BuyStrength()
    {
        if (Player.IsStaminaMax())
        {
            Say("スタミナは最大です");
        }
        else if (Pay(new(Medals: MedalTrade.StrengthPrice)))
        {
            Player.UseStamina(-Player.GetStaminaMax());
            ZanvoService.Count("stamina");
            Hub.AutoSave();
            Visit(Cheer("スタミナが全快しました"));
        }
    }

    /// <summary>What so many would bring and cost; red while it isn't as much as the player lacks.</summary>
    private static void DrawDeal(Area line, MedalItem good, int count, long missing)
    {
        long amount = (long)good.value_ * count;
        var (half, medals) = (line.Column(0, 2), line.Column(1, 2));
        half.Left(16, out half).Icon(good.type_ switch { MedalItem.TYPE_POINT => Icon.Flask, MedalItem.TYPE_MONEY => Icon.Coin, _ => Icon.Gift });
        half.Text(Area.Figure(amount), Graphics.ANCHOR_RIGHT, amount < missing ? Palette.Shu[1] : null, Letters.Figures);
        medals.Left(16, out medals).Icon(Icon.Medal);
        medals.Text(Area.Figure(-good.GetPrice() * count), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
    }

    /// <param name="Service">The picture of a service; -1 for a good.</param>
    /// <param name="Price">In medals; 0 for what is only looked at.</param>
    private sealed record Offer(string Name, string Explanation, int Service, int Price, Action Take)
    {
        public MedalItem? Good { get; init; }
    }
}

/// <summary>The kid's side of the back room.</summary>
internal sealed class MedalsScreen() : BackRoomScreen(SubForm.TYPE_WAIRO_SHOP, true);

/// <summary>The same, opened for something that is needed just now.</summary>
/// <param name="isWanted">What the player came for; null for nothing in particular.</param>
/// <param name="need">How much money or how many points he is looking for.</param>
internal sealed class MedalShopScreen(Predicate<MedalItem>? isWanted = null, long need = 0) : BackRoomScreen(BillingForm.TYPE_EX_SHOP, true)
{
    private bool asks_;

    /// <param name="type">Of <see cref="MedalItem"/>.</param>
    internal MedalShopScreen(int type, long need = 0) : this(item => item.type_ == type, need)
    {
    }

    /// <summary>Sells the research points with which a strategy is charged.</summary>
    internal static MedalShopScreen ForCharge()
    {
        ZanvoService.Count("tamashii");
        return new(MedalItem.TYPE_POINT);
    }

    protected override void Begin()
    {
        base.Begin();
        asks_ = isWanted != null && TurnTo(isWanted);
    }

    protected override void Update()
    {
        if (asks_)
        {
            asks_ = false;
            TakeChosen(need);
            return;
        }
        base.Update();
    }
}
