using data;
using form;
using game;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

public sealed class RivalAndFriendTests : IDisposable
{
    private readonly Street street = new();

    public void Dispose() => street.Dispose();

    [Fact]
    public void ARivalOpensBesideTheRoadWithStaffAndSoup()
    {
        ShopMap town = ShopMap.CreateMuseum();
        Street.Hub.player_.museumShopMap_ = town;
        EnemyStoreModel rival = Street.Hub.enemyStoreList_[0];
        StoreData model = Street.Hub.storeDataList_[rival.modelID_];
        ShopChip place = town.GetEnemyApperPos().First(chip => town.CheckApperEnemyStore(model, chip));
        town.BuildEnemyStore(rival, place, model, 0);
        StoreInfo shop = town.GetEnemyStore().ElementAt(0);
        Assert.Same(shop, town.GetStore(place));
        Assert.Equal((rival.escapeMoney_, rival.escapeMoney_, rival.oneDayMoney_), (shop.escapeMoney_, shop.escapeMoneyMax_, shop.oneDayMoneyMax_));
        Assert.Equal(rival.clerk_.Select((_, i) => i % 2), shop.clerk_.Select(clerk => clerk.mainCategory_));
        Assert.True(shop.IsStopAt(true) && shop.IsSoupFullMax() && !shop.IsEntryReviewShop());
        Assert.False(town.CheckApperEnemyStore(model, place));
        Assert.Equal((rival.flavor_, rival.charm_, rival.impact_), (shop.enemyInfo_.flavor_, shop.enemyInfo_.charm_, shop.enemyInfo_.impact_));

        HumanCustomer guest = street.Guest();
        long money = Street.Hub.player_.GetMoney();
        int dish = shop.SellRamen(guest);
        int price = shop.enemyInfo_.menu_.ElementAt(dish).price_;
        Assert.Equal((price, price / 4, money), (shop.monthlyIncome_, shop.monthlyCostRamen_, Street.Hub.player_.GetMoney()));

        town.DestructStore(place);
        Assert.True(town.GetEnemyStore().IsEmpty() && Street.Hub.humans_[0].IsEmpty());
    }

    /// <summary>Whoever reads that he is away, or that he has no room, waits for him or clears ground: for years, as only a rival's defeat makes room.</summary>
    [Fact]
    public void ARivalWhomTheFinalAsksForWaitsForAPlaceInAFullTown()
    {
        var (hub, player) = (Street.Hub, Street.Hub.player_);
        player.museumShopMap_ = ShopMap.CreateMuseum();
        player.EventFlagOn(Player.FLAG_REVIEW_OPEN);
        var final = hub.eventList_.First(story => story?.moveScript_.Any(step => step[0] == FixEvent.EVENT_TYPE_FIND_RALLY && hub.rallyList_[step[1]].IsFinal) == true);
        hub.eventList_[final.termScript_.First(term => term[0] == FixEvent.TERM_MOVE_EVENT)[1]].exeNum_ = 1;
        Array.ForEach(hub.sugorokuMapList_, road => road.find_ = 0);
        Array.ForEach(hub.enemyStoreList_, rival => rival.appearNum_ = 1);
        var awaited = FixEvent.FindRival(final.termScript_.Last(term => term[0] == FixEvent.TERM_MOVE_EVENT)[1]);
        Assert.Equal("(留守)", Find().Value);

        // The last ones: two of the first are awaited.
        foreach (var other in Enumerable.Reverse(hub.enemyStoreList_))
        {
            player.FindRivalSite(hub.storeDataList_[other.modelID_])?.Build(other);
        }
        Assert.Single(Demand.List(), demand => demand.Name.Contains("ほかのライバルに勝つ"));

        Demand Find() => Demand.List().Single(demand => demand.Name.Contains(awaited.name_));
    }

    [Fact]
    public void WhoeverWasBeatenComesBackWithMoreToBeatAndMoreToWin()
    {
        EnemyStoreModel rival = Street.Hub.enemyStoreList_[0];
        int[] before = Measure();
        rival.killNum_ = 2;
        Assert.All(Measure().Zip(before), figure => Assert.Equal(figure.Second * (100 + 2 * rival.growth_) / 100.0, figure.First, 2.0));
        Assert.True(rival.growth_ > 0);

        int[] Measure()
        {
            var shop = new StoreInfo();
            shop.enemyInfo_ = new EnemyStore(shop, rival, 0);
            var owner = RallyData.CreateBattle(shop)?.rivals_[0];
            return [shop.enemyInfo_.flavor_, shop.enemyInfo_.charm_, owner?.taste_ ?? shop.enemyInfo_.flavor_, shop.escapeMoney_, rival.GetBattleCost()];
        }
    }

    [Fact]
    public void AFriendsShopOpensOnThePlotAndKeepsTheStreetInPlace()
    {
        FriendInfo friend = Friend();
        street.Map.BuildFriendStore(friend);
        StoreInfo shop = street.Map.stores_.ElementAt(1);
        Assert.Equal((friend, 1, true), (shop.friendInfo_, shop.menu_.Size(), friend.escapeTime_.Get() > 0));
        Assert.Equal(street.Shop.GetChair().Count, shop.GetChair().Count);
        Assert.False(street.Map.MoveMainShop(0, 0));
        Assert.True(street.Map.LevelpMainShop(1));
        Assert.Same(friend, street.Map.stores_.ElementAt(1).friendInfo_);
    }

    /// <summary>It is put together anew each time, which changes nothing about the player's own shops.</summary>
    [Fact]
    public void WhoeverLooksAtAFriendsShopStillHearsWhatWasToBeToldAtHome()
    {
        FriendInfo friend = Friend();
        Street.Hub.StartEvent(FixEvent.EV_FIRST_GET_TICKET);
        Street.Hub.StartEvent(FixEvent.EV_FEW_COOKS, street.Shop.SpokenName);
        friend.info_.ToStoreInfo();
        street.Map.BuildFriendStore(friend);
        Assert.Equal(2, Street.Hub.player_.delayEventStock_.Size());
        street.Shop.AddMenu(Street.Bowl());
        Assert.Equal(FixEvent.EV_FIRST_GET_TICKET, Assert.Single(Street.Hub.player_.delayEventStock_).eventID_);
    }

    [Theory]
    [InlineData("size")]
    [InlineData("model")]
    [InlineData("equipment")]
    [InlineData("building")]
    [InlineData("pattern")]
    [InlineData("kitchen")]
    public void ADamagedOrTooLargeShopOfAFriendIsNotBuiltAtAll(string damage)
    {
        FriendInfo friend = Friend();
        NetStoreData data = friend.info_;
        switch (damage)
        {
            case "size":
                data.chips_ = [.. Enumerable.Repeat(0, 40).Select(_ => data.chips_[0])];
                break;
            case "model":
                data.dataModelID_ = 999;
                break;
            case "equipment":
                data.chips_.SelectMany(row => row).First(chip => chip.store_.equip_ != null).store_.equip_.modelID_ = -7;
                break;
            case "building":
                data.chips_[^1][^1].buildModel_ = 12_345;
                break;
            case "pattern":
                data.pattern_ = [1, 2];
                break;
            case "kitchen":
                foreach (var chip in data.chips_.SelectMany(row => row))
                {
                    chip.store_.floorType_ = -1;
                }
                break;
        }
        street.Map.BuildFriendStore(friend);
        Assert.Equal(1, street.Map.stores_.Size());
        Assert.All(street.Map.mapchips_.SelectMany(row => row), chip => Assert.True(chip.store_ == null || chip.store_.info_ == street.Shop));
    }

    [Fact]
    public void OfAShopThatCameFromOutsideOnlyWhatIsKnownIsTaken()
    {
        var data = Friend().info_;
        data.sideMenu_.AddElement(new SideMenu { id_ = 9999 });
        data.sideMenu_.AddElement(Street.Hub.sideMenuList_[0]);
        Assert.Equal([Street.Hub.sideMenuList_[0]], Receive(data).sideMenu_);
        data.chips_ = [.. Enumerable.Repeat(Array.Empty<NetStoreData.ChipInfo>(), 1_000_000)];
        Assert.ThrowsAny<IOException>(() => Receive(data));
    }

    [Fact]
    public void AShopCanBeVisitedWithALargeTableAtItsWall()
    {
        var table = new HeldFurniture(Street.Hub.storePartsList_.First(part => part.type_ == StoreParts.TYPE_TABLE_BIG));
        Street.Hub.player_.mainShopMap_.LevelpMainShop(1);
        table.Put(street.Map, street.Shop.chips_.Select(row => row[0]).First(chip => table.Fits(street.Map, chip)));
        new NetStoreData().Load(street.Shop.CreateSendData());
    }

    /// <summary>Lists of staff have a picture for each kind of work, and no other.</summary>
    [Fact]
    public void AStrangersPeopleDoWorkThatIsKnown()
    {
        var shop = Friend().info_;
        shop.clerk_.Add(new() { mainCategory_ = 7, subCategory_ = -7, clerk_ = new Clerk(Street.Hub.clerkList_[0]) });
        var received = new NetStoreData();
        received.Load(shop.ToByteArray());
        Assert.Contains(received.clerk_.Get(0).Job, Job.All);
    }

    private static NetStoreData Receive(NetStoreData data)
    {
        var os = new ByteArrayOutputStream();
        data.Save(os);
        var received = new NetStoreData();
        received.Load(new ByteArrayInputStream(os.ToByteArray()));
        return received;
    }

    /// <summary>A friend whose shop looks like the player's own.</summary>
    private static FriendInfo Friend()
    {
        StoreInfo shop = ShopMap.CreateMainShop(1).stores_.ElementAt(0);
        var cells = shop.chips_.Select(row => row.Select(chip => new NetStoreData.ChipInfo
        {
            store_ = chip.store_, isPartsParent_ = (sbyte)(chip.IsPartsParent() ? 0 : 1),
        }).ToArray()).ToArray();
        var data = new NetStoreData { dataModelID_ = 0, pattern_ = shop.pattern_, bowlIndex_ = shop.bowlIndex_, chips_ = cells };
        data.menu_.AddElement(Street.Bowl());
        return new FriendInfo { name_ = "友", info_ = data };
    }
}
