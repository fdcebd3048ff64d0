namespace form;

/// <summary>A thing, money or points.</summary>
/// <param name="hands">Telling it hands it over; otherwise the player has it already.</param>
internal sealed class GivenReward(Reward get, bool hands = true) : NewsItem
{
    /// <summary>The messages for one thing and for several.</summary>
    private const int MESSAGE_SEVERAL = 9, MESSAGE_ONE = 10;

    /// <summary>Buildings may be so much higher than their paper; larger ones are shown at half their size.</summary>
    private const int SPILLS = 6;

    private readonly PrizeName name_ = new();

    /// <summary>Whatever the item shop sells now looks like one of it.</summary>
    private readonly Reward thing_ = get.Type == Get.TYPE_ARRIVAL_OF_GOODS ? Get.Item(get.Index, 1) : get;

    private readonly Written<int> withPrice_ = new(static price => LT("材料代<0>Gつき", Area.Figure(price)));

    public Reward What => get;

    /// <summary>How much money there is, by itself or with a building.</summary>
    public int Money => get.Type == Get.TYPE_MONEY ? get.Amount : Price;

    /// <summary>A building that the player could put up already comes with the money for it. That stands behind the building's numbers.</summary>
    private int Price => get.Row is [Get.TYPE_MAP_CHIP, _, _, var price] ? price : 0;

    public override int[] Mark => [NewsMark.REWARD, .. get.Row ?? []];

    protected override int Width => get.Type == Get.TYPE_STORE ? SHOP : base.Width;

    public override string Text
    {
        get
        {
            string name = Get.GetThing(get) ?? "";
            return get.Type switch
            {
                Get.TYPE_MONEY => Tell(MyFormBase.YEN(get.Amount), 1),
                Get.TYPE_POINT or Get.TYPE_MEDAL => Tell(Get.GetName(get), get.Amount),
                Get.TYPE_PATTERN => LT("店舗内装「<0>」が<br>使用可能になりました", name) + WayThere,
                Get.TYPE_STORE_EQUIP when get.Count < 2 => LT("厨房設備「<0>」を<br>手に入れました!!", name),
                Get.TYPE_STORE_EQUIP => LT("厨房設備「<0>」を<br><1>個手に入れました!!", $"{name}\t{get.Count}"),
                Get.TYPE_BOWL => LT("<0>が<br>使用可能になりました", name) + WayThere,
                Get.TYPE_ARRIVAL_OF_GOODS => LT("アイテムショップに<br><0>が<br>入荷しました", name),
                Get.TYPE_ADD_MASTER => LT("師匠<br><0>に<br>弟子入りできます", name),
                Get.TYPE_AVATAR => "ご当地キャラアバターを<br>手にいれました",
                Get.TYPE_FES_EVENT => Tell(Get.GetName(get), 1),
                Get.TYPE_SOUP => LT("スープ材料<br>") + Tell(name, get.Count),
                Get.TYPE_NOODLES => LT("麺材料<br>") + Tell(name, get.Count),
                Get.TYPE_TOPPING => LT("トッピング<br>") + Tell(name, get.Count),
                _ when Price > 0 => $"{Tell(name, get.Count)}<br>{withPrice_.Of(Price)}",
                Get.TYPE_MAP_CHIP when Hub.chipModelList_[get.Index].IsPlan => TellPlan(name),
                _ => Tell(name, get.Count),
            };
        }
    }

    /// <summary>Interiors and bowls are chosen on the page of a shop.</summary>
    private static string WayThere => "<br>" + LT("お店の床を押すと、えらべます");

    /// <summary>What there is only one of has a feast of its own.</summary>
    public override string? Name => get.Type is Get.TYPE_STORE or Get.TYPE_PATTERN or Get.TYPE_BOWL or Get.TYPE_ADD_MASTER or Get.TYPE_AVATAR ? null : name_.Of(thing_.Row);

    public override string Kind => get.Type switch
    {
        Get.TYPE_MONEY or Get.TYPE_POINT or Get.TYPE_MEDAL => "もらいました！",
        Get.TYPE_ARRIVAL_OF_GOODS => "アイテムショップに入荷",
        _ when Price > 0 => withPrice_.Of(Price),
        Get.TYPE_MAP_CHIP when Hub.chipModelList_[get.Index].IsPlan => "建築可能になりました",
        _ => Get.GetName(get),
    };

    public override void DrawSmall(Area place) => PrizePicture.Draw(place, thing_);

    public override (int X, int Y)? FliesTo(UpperCloth cloth) => get.Type switch
    {
        Get.TYPE_MONEY => cloth.Purse,
        Get.TYPE_POINT => cloth.Research,
        Get.TYPE_MEDAL => cloth.Medals,
        _ => null,
    };

    public override void Begin()
    {
        if (hands && get.Type == Get.TYPE_MAP_CHIP && Hub.chipModelList_[get.Index] is { IsAtHand: true } known)
        {
            get = (int[])[.. get.Row!, known.buildCost_ * get.Count];
            Get.Add(Get.Money(Price));
        }
        else if (hands)
        {
            Get.Add(get);
        }
    }

    protected override void DrawThing(Area paper, int frame) => Draw(paper, thing_);

    public static void Draw(Area paper, Reward get)
    {
        var g = paper.G;
        int index = get.Index, x = paper.X + paper.Width / 2, y = paper.Y + paper.Height / 2;
        switch (get.Type)
        {
            case Get.TYPE_STORE:
                Hub.storeDataList_[index].DrawMini(g, paper.X, paper.Y + 4);
                break;
            case Get.TYPE_PATTERN:
                var entrance = Hub.storePartsList_[Hub.storePatternList_[index].modelID_[StorePattern.ID_ENTRANCE]];
                var box = Hub.resStoreParts_.seb[entrance.GetSeb()].GetBRect(0);
                // A gate is higher than the paper: its curtain is what counts.
                paper.Clip();
                entrance.DrawPlain(g, x - box.X - box.Width / 2, Math.Max(y - box.Height / 2, paper.Y + 1) - box.Y);
                g.PopClip();
                break;
            case Get.TYPE_BOWL:
                Lib.BeginScale(g, x, paper.Y, .5f);
                Hub.bowlList_[index].Draw(g, 0, 2 * paper.Height - 12);
                Lib.EndScale(g);
                break;
            case Get.TYPE_ADD_MASTER:
                Lib.BeginDouble(g, x, paper.Y + paper.Height);
                Hub.masterList_[index].Draw(g, 0, 0, RESCLERK_SEB_WAIT_UP + Lib.DIR_RIGHT, 0);
                Lib.EndScale(g);
                break;
            case Get.TYPE_AVATAR:
                Lib.BeginDouble(g, x, y);
                Hub.avatarList_[index].Draw(g, 0, 14);
                Lib.EndScale(g);
                break;
            case Get.TYPE_MAP_CHIP when Hub.chipModelList_[index] is var building && building.PictureHeight > paper.Height + SPILLS:
                Lib.BeginScale(g, x, y, .5f);
                building.DrawCenter(g, 0, 0, 0, 0);
                Lib.EndScale(g);
                break;
            default:
                PrizePicture.Draw(paper, get);
                break;
        }
    }

    /// <summary>Of a building that is found nothing lies in the shed, but from now on it can be put up.</summary>
    public static string TellPlan(string name) => LT("<co=255,25,25>施設</co><br><co=25,25,255><0></co>が<br>建築可能になりました", name);

    private static string Tell(string name, int number) =>
        LT(Hub.evMessageList_[number < 2 ? MESSAGE_ONE : MESSAGE_SEVERAL].text_, $"{name}\t{number}");
}

/// <summary>An upgrade of the player's rank, which costs its points.</summary>
internal sealed class UpgradeReward(Rank.Data bonus, int number) : NewsItem
{
    /// <summary>The cap that one step of its upgrade adds.</summary>
    private const int POINTS_A_STEP = 10;

    private readonly Written<int> name_ = new(_ => LT(bonus.GetName()));

    /// <summary>What each upgrade raises, and what it allows.</summary>
    private static readonly Dictionary<int, int>
        states_ = new()
        {
            [Rank.TYPE_THICK_LIMIT_UP] = Player.STATE_THICK_PLUS, [Rank.TYPE_THICK_LIMIT_DOWN] = Player.STATE_THICK_MINUS,
            [Rank.TYPE_SOUP_MATERIAL_UP] = Player.STATE_SOUP_MATERIAL, [Rank.TYPE_TOPPING_UP] = Player.STATE_TOPPING,
            [Rank.TYPE_POINT_UP] = Player.STATE_POINT, [Rank.TYPE_LINE_FLOOR] = Player.STATE_LINE_FLOOR,
            [Rank.TYPE_INVEST_UP] = Player.STATE_INVEST_NUM, [Rank.TYPE_STRATEGY_UP] = Player.STATE_STRATEGY,
            [Rank.TYPE_MOVE_ITEM_UP] = Player.STATE_MOVE_ITEM,
        },
        flags_ = new()
        {
            [Rank.TYPE_RAMEN_OIL] = Player.FLAG_RAMEN_TYPE_OIL, [Rank.TYPE_RAMEN_TUKE] = Player.FLAG_RAMEN_TYPE_TUKE,
            [Rank.TYPE_RAMEN_HIYASHI] = Player.FLAG_RAMEN_TYPE_HIYASHI,
        };

    public override string? Name => bonus.GetTypeA() == Rank.TYPE_STORE_ADD ? null : name_.Of(number);

    public override string Kind => "ランクボーナス";

    public override int[] Mark => [NewsMark.UPGRADE, bonus.parent_.id_, bonus.line_, number];

    public override void DrawSmall(Area place) => DrawThing(place, 0);

    protected override int Width => bonus.GetTypeA() == Rank.TYPE_STORE_ADD ? SHOP : base.Width;

    private static Player Player => Hub.player_;

    public override string Text
    {
        get
        {
            int points = Player.GetResearchPointMax();
            return bonus.GetTypeA() switch
            {
                Rank.TYPE_THICK_LIMIT_UP => LT("麺を<0>段階太く<br>作れるようになった", number),
                Rank.TYPE_THICK_LIMIT_DOWN => LT("麺を<0>段階細く<br>作れるようになった", number),
                Rank.TYPE_SOUP_MATERIAL_UP => LT("スープ材料を<0>つ多く<br>入れられるようになった", number),
                Rank.TYPE_TOPPING_UP => LT("トッピングを<0>つ多く<br>入れられるようになった", number),
                Rank.TYPE_POINT_UP => LT(
                    "<po=m><0>の最大所持数が<br><1> → <2><br>にアップした",
                    $"{Player.GetPointName(Player.POINT_RESOURCES)}\t{points}\t{points + number * POINTS_A_STEP}"),
                Rank.TYPE_STORE_ADD => LT("<0>を<br>手に入れました", bonus.GetStoreData()!.name_),
                Rank.TYPE_LINE_FLOOR => LT("行列床を<0>つ多く<br>設置できるようになりました", number),
                Rank.TYPE_INVEST_UP => LT("一度に行える投資回数が<br><0>回多くなった", number),
                Rank.TYPE_STRATEGY_UP => LT("戦略ゲージ増える速度が<br><0>段階早くなった", number),
                Rank.TYPE_MOVE_ITEM_UP => LT("一度に発動できる時間アイテムが<br><0>つ増えた", number),
                Rank.TYPE_MAP_CHIP => GivenReward.TellPlan(Hub.chipModelList_[bonus.parent_.mapchip_].name_),
                Rank.TYPE_RAMEN_OIL => LT("<0>が<br>製作可能になりました", "油そば"),
                Rank.TYPE_RAMEN_TUKE => LT("<0>が<br>製作可能になりました", "つけ麺"),
                Rank.TYPE_RAMEN_HIYASHI => LT("<0>が<br>製作可能になりました", "冷やし中華"),
                _ => "大会参加前に魂ポイントを<br>戦略ゲージにチャージ可能に<br>なりました",
            };
        }
    }

    /// <summary>Takes the points for an upgrade, which can be had so much less often.</summary>
    public static void Pay(Rank.Data bonus, int number = 1)
    {
        bonus.getNum_ += number;
        Player.rankUpBonusPoint_.Add(-bonus.GetPointCost() * number);
    }

    public override void Take()
    {
        int type = bonus.GetTypeA();
        Pay(bonus, number);
        if (states_.TryGetValue(type, out int state))
        {
            Player.state_[state].Add(type == Rank.TYPE_POINT_UP ? number * POINTS_A_STEP : number);
        }
        else if (flags_.TryGetValue(type, out int flag))
        {
            Player.EventFlagOn(flag);
        }
        else if (type == Rank.TYPE_MAP_CHIP)
        {
            Hub.chipModelList_[bonus.parent_.mapchip_].Add(1);
        }
        else if (bonus.GetStoreData() is { } shop)
        {
            shop.Add(number);
            if (Player.HasTown && Player.museumShopMap_.HasRoomFor(shop))
            {
                Hub.eventList_[FixEvent.EV_RANK_BONUS_GET_STORE].ExeEvent();
            }
        }
    }

    protected override void DrawThing(Area paper, int frame)
    {
        switch (bonus.GetTypeA())
        {
            case Rank.TYPE_STORE_ADD when bonus.GetStoreData() is { } shop:
                GivenReward.Draw(paper, Get.Store(shop.id_, 1));
                break;
            case Rank.TYPE_MAP_CHIP:
                GivenReward.Draw(paper, Get.Mapchip(bonus.parent_.mapchip_, 1));
                break;
            default:
                paper.Large(UpgradeIcons.Of(bonus));
                break;
        }
    }
}
