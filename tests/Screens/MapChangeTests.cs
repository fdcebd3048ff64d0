using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>The head shop grows and moves, the town opens and gets new ground, all in a running game.</summary>
public sealed class MapChangeTests : GameScreenTests
{
    private const int POINTS = 50;

    public MapChangeTests()
    {
        play.EnterShop();
        Player.stamina_[PlayerBase.STAMINA_RANK] = 30;
        Player.rankUpBonusPoint_.Set(POINTS);
    }

    private static int HiddenCells => Player.museumShopMap_.mapchips_.Sum(row => row.Count(chip => chip.GetArea() != null));

    [Fact]
    public void TheHeadShopGrowsForItsPointsAndTheMenusAreGone()
    {
        int cells = Player.GetMainShopInfo().chips_.Sum(row => row.Length), guests = Player.GetMainShopInfo().clerk_.Size();
        var growth = Buy(Rank.TYPE_MAIN_STORE_LVUP);
        Assert.Equal((1, POINTS - growth.GetPointCost()), (Player.mainShopScale_, Player.rankUpBonusPoint_.Get()));
        Assert.True(Player.GetMainShopInfo().chips_.Sum(row => row.Length) > cells);
        Assert.Equal(guests, Player.GetMainShopInfo().clerk_.Size());
    }

    [Fact]
    public void WhatCannotBeBuiltCostsNothing()
    {
        var larger = Hub.storeDataList_[1];
        (int type, larger.type_) = (larger.type_, StoreData.TYPE_MUSEUM);
        var growth = Buy(Rank.TYPE_MAIN_STORE_LVUP, built: false);
        Assert.Equal((0, POINTS, 0), (Player.mainShopScale_, Player.rankUpBonusPoint_.Get(), growth.getNum_));
        larger.type_ = type;
    }

    [Fact]
    public void TheTownGetsNewGroundPartByPart()
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        int hidden = HiddenCells, points = POINTS;
        for (int part = 0; part < 2; part++)
        {
            points -= Hub.rankList_.First(rank => rank.type_ == Rank.TYPE_EXTENSION).data_[0].GetPointCost();
            var ground = Buy(Rank.TYPE_EXTENSION);
            Assert.Equal((part + 1, points, Player.MAP_MODE_MUSEUM), (ground.line_, Player.rankUpBonusPoint_.Get(), Player.mapFocus_));
            Assert.True(HiddenCells < hidden);
            hidden = HiddenCells;
        }
        Assert.Equal(0, hidden);
    }

    [Fact]
    public void GuestsWalkFasterOnPavementsWithEveryUpgrade()
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        var town = Player.museumShopMap_;
        var pavement = town.mapchips_.SelectMany(row => row).First(chip => chip.GetObject() is ChipModel { type_: ChipModel.TYPE_SHOP_OUT_FLOOR });
        float slow = Walk(), better = Upgrade(), best = Upgrade();
        Assert.True(slow < better && better < best, $"{slow}, {better}, {best}");

        float Upgrade()
        {
            Buy(Rank.TYPE_ROAD_UPGRADE);
            return Walk();
        }

        float Walk()
        {
            var guest = new HumanCustomer(Hub.customerList_[0]) { map_ = town };
            guest.SetPosition(pavement.GetCellCenter(), 1);
            return guest.GetMoveSpeed();
        }
    }

    [Fact]
    public void NewGroundWaitsUntilSomethingStandsThere()
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        var ground = new NewGround(Player.museumShopMap_);
        int[] areas = [.. Enumerable.Range(0, Hub.hideArea_.Length)];
        Assert.DoesNotContain(areas, ground.IsWaiting);
        Buy(Rank.TYPE_EXTENSION);
        int area = Assert.Single(areas, ground.IsWaiting);
        var cell = Player.museumShopMap_.mapchips_.SelectMany(row => row).First(chip => chip.areaIndex_ == area && chip.CheckBuild());
        cell.Build(Player.museumShopMap_, Hub.chipModelList_.First(chip => chip.type_ == ChipModel.TYPE_BUILD).id_, 1, 1);
        Assert.DoesNotContain(areas, ground.IsWaiting);
    }

    /// <summary>
    /// Where few know it and streets tire, hardly anybody comes without flyers, and those are named; that it may stay quiet needs no words there.
    /// </summary>
    [Theory]
    [InlineData(3, 3, true)]
    [InlineData(4, 3, false)]
    [InlineData(3, 2, false)]
    public void TheHeadShopMovesToAnotherPrefecture(int known, int open, bool isUnknown)
    {
        foreach (int id in Player.GetRegion().prefecture_)
        {
            Hub.prefectureList_[id].find_ = Hub.prefectureList_[id].startPos_ = (sbyte)(id < open ? 0 : 1);
        }
        var goal = Hub.prefectureList_.First(prefecture => prefecture != Player.GetPrefecture() && prefecture.mapID_ != Player.GetPrefecture().mapID_);
        goal.customerFind_ = [.. goal.customer_.Select((_, i) => (sbyte)(i < known ? 0 : 1))];
        var (unknown, first) = (Hub.eventList_[FixEvent.EV_MOVED_UNKNOWN], Hub.eventList_[FixEvent.EV_FIRST_MOVE]);
        unknown.exeNum_ = first.exeNum_ = 0;
        play.Open(new MapWorkScreen(goal));
        play.Step(160);
        Assert.Same(goal, Player.GetPrefecture());
        Assert.Equal((isUnknown, !isUnknown), (unknown.CheckEvent(), first.CheckEvent()));
        Assert.Equal(POINTS, Player.rankUpBonusPoint_.Get());
        string flyers = Hub.itemList_.First(item => item is { mainType_: ItemData.MAIN_TYPE_OTHER, subType_: ItemData.OTHER_TYPE_GUEST_UP }).name_;
        bool areNamed = false;
        for (int i = 0; i < 6 && !areNamed; i++)
        {
            play.Press(Key.Enter);
            play.Settle();
            areNamed = play.Sees(flyers);
        }
        Assert.Equal(isUnknown, areNamed);
    }

    [Fact]
    public void TheTownOpensWithAShopThatCanWork()
    {
        foreach (var soup in Hub.instantSoupList_.Take(9))
        {
            Player.GetMainShopInfo().AddMenu(new RamenRecipe(Hub.instandNoodlesList_[0].GetRecipe(), soup.GetRecipe()));
        }
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        play.Open(new TownOpensScreen());
        WaitForMap();
        var shop = Player.museumShopMap_.stores_.Get(0);
        var model = shop.GetBaseModelData();
        var staff = shop.clerk_.ToList();
        Assert.Equal(Player.MAP_MODE_MUSEUM, Player.mapFocus_);
        Assert.Equal(model.clerkNum_, staff.Count);
        Assert.Equal(staff.OrderByDescending(human => human.clerk_.GetParam(Clerk.PARAM_COOK)), staff);
        Assert.All(staff.Take(model.clerkNum_ / 2), human => Assert.Equal(HumanClerk.MAIN_CATEGORY_COOKING, human.mainCategory_));
        Assert.All(staff.Skip(model.clerkNum_ / 2), human => Assert.Equal(HumanClerk.MAIN_CATEGORY_SERVICE, human.mainCategory_));
        Assert.Equal(model.menuNum_, shop.menu_.Size());
        Assert.Empty(shop.menu_.Intersect(Player.GetMainShopInfo().menu_));
        Assert.Distinct(shop.menu_.Select(bowl => bowl.name_));
    }

    [Fact]
    public void ANewBowlIsOfferedToTheShopThatThePlayerLooksAt()
    {
        Player.EventFlagOn(Player.FLAG_OPEN_CREATE);
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        play.Open(new TownOpensScreen());
        WaitForMap();
        var bowl = Pantry.Bowl();
        Player.ramenRecipe_.Add(bowl);
        play.Open(BowlPageScreen.OfferToSell(bowl));
        play.Settle();
        play.TapOn("はい");
        play.Settle();
        Assert.Contains(bowl, Player.museumShopMap_.stores_.Get(0).menu_);
    }

    /// <summary>The new bowl's page has said that the shop's people can make it, and meant the head shop's.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(500)]
    public void WhoIsOfferedToSellABowlInABranchHearsWhetherItsCooksCanMakeIt(int ability)
    {
        Player.EventFlagOn(Player.FLAG_OPEN_CREATE);
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        play.Open(new TownOpensScreen());
        WaitForMap();
        foreach (var worker in Player.OwnStores().SelectMany(shop => shop.clerk_))
        {
            worker.clerk_.param_[ClerkModel.PARAM_COOK] = worker.Shop.IsMainShop() ? 500 : ability;
        }
        var bowl = Pantry.Bowl();
        bowl.itemParam_[RamenRecipe.ITEM_PARAM_DIFFICULT][0] = 100;
        Player.ramenRecipe_.Add(bowl);
        play.Open(BowlPageScreen.OfferToSell(bowl));
        play.Settle();
        Assert.Equal((false, ability < 500), (bowl.IsTooHard, play.Sees("必要です")));
    }

    /// <summary>Buys an upgrade from the list of the ranks' bonuses, which the menu has opened.</summary>
    private Rank.Data Buy(int type, bool built = true)
    {
        play.Open(new MainMenuScreen());
        var list = play.Open(new BonusesScreen());
        var offered = Hub.rankList_.OrderBy(rank => rank.sortID_).SelectMany(rank => rank.data_).Where(step => step.IsLineup()).ToList();
        var wanted = offered.First(step => step.GetTypeA() == type);
        list.select_ = offered.IndexOf(wanted);
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(4);
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.Equal(SubForm.TYPE_MOVE_MAP, play.TopWindow.type_);
        if (built)
        {
            WaitForMap();
        }
        else
        {
            play.Step(160);
            Assert.Equal(SubForm.TYPE_DIALOG, play.TopWindow.type_);
        }
        return wanted;
    }

    private void WaitForMap()
    {
        play.Step(160);
        Assert.Same(Hub.frmGame_, play.Top);
    }
}
