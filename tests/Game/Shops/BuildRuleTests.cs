using data;
using ext.util;
using form;
using game;
using Xunit;

namespace Noren.Tests;

/// <summary>What may be built where, and what comes of it.</summary>
public sealed class BuildRuleTests : IDisposable
{
    private readonly Street street = new();
    private readonly ShopMap town;

    public BuildRuleTests() => Street.Hub.player_.museumShopMap_ = town = ShopMap.CreateMuseum();

    private StoreInfo Shop => street.Shop;

    private static ChipModel Environment => Street.Building(ChipModel.BUILD_TYPE_ENVIRONMENT);

    private static ChipModel Facility => Street.Building(ChipModel.BUILD_TYPE_FACILITY);

    public void Dispose() => street.Dispose();

    [Fact]
    public void InsideShopsOnlyWhatHelpsTheTablesMayStand()
    {
        Assert.NotEmpty(Places(street.Map, Environment));
        Assert.All(Places(street.Map, Environment), chip => Assert.Equal(StoreParts.TYPE_FLOOR, chip.store_.GetFloor().type_));
        Assert.Empty(Places(street.Map, Facility));
        Assert.NotEmpty(Places(town, Facility));
        Assert.All(Places(town, Facility), chip => Assert.True(chip.store_ == null && chip.IsOpenInside()));
    }

    [Fact]
    public void EntrancesStandInTheTownsEdge()
    {
        ChipModel gate = Street.Hub.chipModelList_.First(model => model.type_ == ChipModel.TYPE_ENTRANCE);
        town.SetBuildOkArea(new Player.BuildChipInfo { model_ = gate, rotale_ = 2 });
        Assert.Empty(town.buildOkPos_);
        var places = Enumerable.Range(0, 4).SelectMany(angle => town.GetEntranceBuildPos(angle).Select(chip => (chip, angle))).ToArray();
        Assert.NotEmpty(places);
        Assert.All(places, place => Assert.NotEqual(true, place.chip.GetNeighbor(place.angle)?.IsOpenInside()));
    }

    /// <summary>Most of what is put aside was cooked for contests, and nobody here could pay for it.</summary>
    [Fact]
    public void ABranchBeginsWithBowlsThatPeopleCanPayFor()
    {
        StoreData branch = Street.Hub.storeDataList_.First(model => model.type_ == StoreData.TYPE_MUSEUM);
        var bowls = Enumerable.Range(0, 20).Select(_ => Street.Bowl()).ToArray();
        foreach (RamenRecipe bowl in bowls)
        {
            Street.Hub.player_.ramenRecipe_.AddElement(bowl);
        }
        foreach (RamenRecipe bowl in bowls.Skip(branch.menuNum_))
        {
            bowl.itemParam_[RamenRecipe.ITEM_PARAM_SALE_PRICE][0] = 100_000;
        }
        StoreInfo shop = town.BuildStore(town.mapchips_.SelectMany(row => row).First(site => town.HasRoomFor(branch, site, false)), branch.id_, 1, Lib.YES);
        Assert.Equal(bowls.Take(branch.menuNum_).ToHashSet(), shop.menu_.ToHashSet());
    }

    [Fact]
    public void ABranchIsFoundedWithItsQueueInReach()
    {
        foreach (HideArea area in Street.Hub.hideArea_)
        {
            area.open_ = 0;
        }
        town.UpdataMapInfo();
        StoreData branch = Street.Hub.storeDataList_.First(model => model.type_ == StoreData.TYPE_MUSEUM);
        town.SetStoreOkArea(new Player.BuildStoreInfo { model_ = branch, rotate_ = 1 });
        Assert.NotEmpty(town.buildOkPos_);
        Player player = Street.Hub.player_;
        player.buildStoresCount_ = 999;
        for (int i = 0; i < 4; i++)
        {
            player.ramenRecipe_.AddElement(Street.Bowl());
        }
        int shops = town.stores_.Size();
        ShopChip chip = town.buildOkPos_.ElementAt(0);
        // Whoever turns back before he has paid finds his bowls as they were.
        foreach (RamenRecipe bowl in player.ramenRecipe_)
        {
            bowl.oldMonthlyBuyCount_[3] = 7;
        }
        town.AbandonStore(town.BuildStore(chip, branch.id_, 1, 0));
        Assert.All(player.ramenRecipe_, bowl => Assert.Equal((null, null, 7), (bowl.parent_, bowl.lastShop_, bowl.oldMonthlyBuyCount_[3])));
        town.BuildStore(chip, branch.id_, 1, 0);
        town.UpdataMapInfo();
        StoreInfo shop = town.GetStore(chip);
        Assert.Equal((shops + 1, 0), (town.stores_.Size(), player.buildStoresCount_));
        Assert.EndsWith("1000号店", shop.name_);
        Assert.Equal(1000, shop.GetNumber());
        Assert.Equal(Math.Min(branch.menuNum_, 2), shop.menu_.Size());
        Assert.False(town.StoreAddCheck(branch, chip.GetAX(), chip.GetAY(), false));
        // Beside it, another one is only offered where its own queue has a place.
        foreach (var site in town.mapchips_.SelectMany(row => row).Where(site => town.HasRoomFor(branch, site, false)).ToArray())
        {
            Assert.NotEmpty(town.GetSetWaitFloorList(town.BuildStore(site, branch.id_, 1, Lib.YES)));
            town.DestructStore(site);
        }

        town.DestructStore(chip);
        Assert.Equal((shops, 4), (town.stores_.Size(), player.ramenRecipe_.Size()));
        Assert.Null(chip.store_);
        Assert.All(player.ramenRecipe_, recipe => Assert.Null(recipe.parent_));
    }

    [Fact]
    public void ABuildingIsBuiltAndThenDrawsPeople()
    {
        ChipModel model = Facility;
        ShopChip chip = Places(town, model).First(chip => !town.CheckCircleRoad(chip));
        chip.Build(town, model.id_, 0, 1);
        town.UpdataMapInfo();
        Assert.Equal((1, 0), (town.buildPos_.Size(), chip.building_.GetPopular()));
        Assert.Null(chip.GetNeighbor(0).building_);
        for (int i = 0; i < model.buildTime_; i++)
        {
            Assert.True(chip.building_.IsBuild());
            town.Frame(0);
        }
        Assert.False(chip.building_.IsBuild());
        Assert.True(chip.building_.GetPopular() >= model.thisPopular_);
        var found = town.GetBuildChip(ChipModel.BUILD_TYPE_FACILITY);
        Assert.Contains(chip, Enumerable.Range(0, found.Count).Select(i => found[i]));
        chip.Destruct();
        town.UpdataMapInfo();
        Assert.Equal(0, town.GetBuildChip(ChipModel.BUILD_TYPE_FACILITY).Count);
    }

    [Fact]
    public void WhatNobodyReachesDrawsNobody()
    {
        ChipModel model = Facility;
        ShopChip center = Places(town, model).First(chip => Enumerable.Range(0, 4).Select(chip.GetNeighbor).All(near =>
            town.CheckBuild(model, near.GetAX(), near.GetAY(), 1)));
        foreach (ShopChip chip in Enumerable.Range(0, 4).Select(center.GetNeighbor).Append(center))
        {
            chip.Build(town, model.id_, 1, 1);
        }
        town.UpdataMapInfo();
        Assert.Equal([center], town.noRoadChips_);
        Assert.Equal((0, 0), (center.noRoad_, center.building_.GetPopular()));
    }

    [Fact]
    public void OneOfSeveralBuildingsSideBySideTellsThatNoPathLeadsThere()
    {
        const int SIDE = 4;
        ChipModel model = Facility;
        IEnumerable<ShopChip> Block(ShopChip corner) =>
            Enumerable.Range(0, SIDE * SIDE).Select(i => town.GetMapChip(corner.GetAX() + i % SIDE, corner.GetAY() + i / SIDE));
        ShopChip first = Places(town, model).First(corner => Block(corner).All(chip => chip != null && town.CheckBuild(model, chip.GetAX(), chip.GetAY(), 1)));
        foreach (ShopChip chip in Block(first))
        {
            chip.Build(town, model.id_, 1, 1);
        }
        town.UpdataMapInfo();
        Assert.Equal((4, 1), (town.noRoadChips_.Size(), town.noRoadChips_.Count(chip => chip.tellsNoRoad_)));
    }

    /// <summary>An exam asks for them.</summary>
    [Fact]
    public void ANewPairOfNeighboursCountsAtOnce()
    {
        foreach (int[] kind in Street.Hub.buildComboList_[0].types_)
        {
            ChipModel model = Street.Hub.chipModelList_.First(model =>
                model is { type_: ChipModel.TYPE_BUILD, buildEffectArea_: > 1 } && (model.buildSubType_ == kind[0] || model.id_ == kind[1]));
            Places(town, model).Where(chip => chip.building_ == null).MinBy(chip => chip.GetAX() + chip.GetAY()).Build(town, model.id_, 1, 1);
        }
        town.UpdateBuildParam();
        Assert.Equal(1, town.GetBuildComboNum(false));
    }

    [Fact]
    public void FlowersInAShopDoSomethingToTheTablesNearby()
    {
        ChipModel model = Environment;
        ShopChip seats = Shop.chairChips_.ElementAt(0);
        ShopChip place = Places(street.Map, model).MinBy(chip => Math.Abs(chip.GetAX() - seats.GetAX()) + Math.Abs(chip.GetAY() - seats.GetAY()));
        model.buildEffectArea_ = 8;
        place.Build(street.Map, model.id_, 1, 1);
        var changes = street.Map.UpdateBuildParam();
        Assert.Equal(0, seats.store_.parts_.GetTableCompati()[model.environmentEffect_]);
        Assert.Contains(changes, change => change[0] == seats.store_.parts_);
        place.Destruct();
        street.Map.UpdateBuildParam();
        Assert.DoesNotContain((sbyte)0, seats.store_.parts_.GetTableCompati());
    }

    [Fact]
    public void TablesComeAndGoWithTheirGuests()
    {
        Assert.True(street.Map.MoveMainShop(-1, 2));
        StoreParts table = Street.Hub.storePartsList_.First(part => part.type_ == StoreParts.TYPE_TABLE);
        ShopChip chip = Shop.chips_.SelectMany(row => row).First(cell => street.Map.CheckStoreInBuild(cell, table, 2) && cell.store_.parts_ == null);
        int seats = Shop.GetChair().Count;
        Shop.BuildInStore(chip, table, 2);
        Assert.True(Shop.GetChair().Count > seats);
        HumanCustomer guest = street.Guest();
        guest.id_ = 5;
        chip.store_.chair_.ElementAt(0).humanID_ = 5;
        Assert.Same(chip.store_.chair_.ElementAt(0), Shop.GetMyChair(5));
        Assert.True(Shop.Destruct(chip.GetAX(), chip.GetAY()));
        Assert.Equal((seats, HumanCustomer.STATE_GO_HOME), (Shop.GetChair().Count, guest.state_));
        Assert.False(Shop.Destruct(chip.GetAX(), chip.GetAY()));
        ShopChip counter = Shop.GetCounterChips().ElementAt(0);
        Assert.False(Shop.Destruct(counter.GetAX(), counter.GetAY()));
    }

    [Fact]
    public void TheTownHasWallsAroundItsOpenPart()
    {
        foreach (ShopChip chip in town.mapchips_.SelectMany(row => row).Where(chip => chip.IsWall()))
        {
            Assert.True(chip.IsOpenInside());
            Assert.False(chip.CheckBuild());
        }
        ShopChip[] open = [.. town.mapchips_.SelectMany(row => row).Where(chip => chip.IsOpenInside() && !chip.IsWall() && !chip.IsEntranceChip())];
        Assert.All(open, chip => Assert.All(Lib.DIR_LIST, step => Assert.True(town.GetMapChip(chip.GetAX() + step[0], chip.GetAY() + step[1])?.IsOpenInside())));
    }

    /// <summary>Beside a gate the town's edge has no corner piece, so that something can be built there.</summary>
    [Fact]
    public void WhatStandsInACornerOfTheTownStaysInSightWhenTheGateBesideItMovesAway()
    {
        PaveAround();
        ChipModel gate = Street.Hub.chipModelList_.First(model => model.type_ == ChipModel.TYPE_ENTRANCE), model = Facility;
        ShopChip[] walls = [.. town.mapchips_.SelectMany(row => row).Where(chip => chip.IsWall())];
        var corners = new List<ShopChip>();
        foreach (var (place, angle) in Enumerable.Range(0, 4).SelectMany(angle => town.GetEntranceBuildPos(angle).Select(chip => (chip, angle))).ToArray())
        {
            place.Build(town, gate.id_, 1, angle);
            town.UpdataMapInfo();
            if (Array.Find(walls, chip => chip.building_ == null && town.CheckBuild(model, chip.GetAX(), chip.GetAY(), 1)) is { } corner)
            {
                corners.Add(corner);
                corner.Build(town, model.id_, 1, 1);
            }
            place.Destruct();
        }
        town.UpdataMapInfo();
        Assert.NotEmpty(corners);
        Assert.All(corners, corner => Assert.False(corner.IsWall()));
        corners.ForEach(corner => corner.Destruct());
        town.UpdataMapInfo();
        Assert.All(corners, corner => Assert.True(corner.IsWall()));
    }

    /// <summary>In such a corner a branch can stand, too.</summary>
    [Fact]
    public void AGateTakesNoRoomFromABranchInACorner()
    {
        PaveAround();
        ChipModel gate = Street.Hub.chipModelList_.First(model => model.type_ == ChipModel.TYPE_ENTRANCE);
        ShopChip[] cells = [.. town.mapchips_.SelectMany(row => row)], walls = [.. cells.Where(chip => chip.IsWall())];
        int corners = 0;
        foreach (var (place, angle) in GatePlaces())
        {
            place.Build(town, gate.id_, 1, angle);
            town.UpdataMapInfo();
            foreach (StoreData branch in Street.Hub.storeDataList_.Where(model => model.type_ == StoreData.TYPE_MUSEUM))
            {
                foreach (ShopChip site in cells.Where(site => town.HasRoomFor(branch, site, false)).ToArray())
                {
                    town.BuildStore(site, branch.id_, 1, Lib.NO);
                    if (Array.Exists(walls, wall => wall.store_ != null))
                    {
                        corners++;
                        foreach (var (second, turned) in GatePlaces())
                        {
                            second.Build(town, gate.id_, 1, turned);
                            Assert.All(second.Building.areaChips_.SelectMany(row => row), chip => Assert.Null(chip.store_));
                            second.Destruct();
                        }
                    }
                    town.DestructStore(site);
                }
            }
            place.Destruct();
        }
        Assert.NotEqual(0, corners);
    }

    [Fact]
    public void PeopleFindTheWayInWhereverTheOnlyGateIsMoved()
    {
        ShopChip street = town.appearPos_.Get(0).Get(0), queue = town.stores_.Get(0).waitFloors_.LastElement(), gate = town.entrance_.Get(0);
        foreach (var (place, angle) in GatePlaces())
        {
            new HeldBuilding(gate.Building.GetModel()) { Rotation = angle }.Move(gate, town, place);
            gate = place;
            town.UpdataMapInfo();
            town.GetRouteMap(MapBase.C3TYPE_DEFAULT, street.GetAX(), street.GetAY(), queue.GetAX(), queue.GetAY(), -1);
            Assert.Equal(MapBase.C3TYPE_DEFAULT, town.c3Type_);
        }
    }

    [Fact]
    public void WhoeverPerformsOnAStageThatIsMovedDoesSoUntilTheEvening()
    {
        ChipModel model = Street.Hub.chipModelList_.First(model => model.buildType_ == ChipModel.BUILD_TYPE_STAGE);
        ShopChip[] places = [.. Places(town, model).Take(2)];
        places[0].Build(town, model.id_, 1, 1);
        (places[0].Building.stageRegionID_, places[0].Building.pointGetCount_) = (3, 7);
        new HeldBuilding(model).Move(places[0], town, places[1]);
        town.UpdataMapInfo();
        Assert.Equal((3, 7), (places[1].Building.stageRegionID_, places[1].Building.pointGetCount_));
        Street.Hub.player_.EndStage();
        Assert.Null(places[1].Building.GetStageRegion());
    }

    /// <summary>The whole town is open, and has streets on all sides, so that each of its walls can have a gate.</summary>
    private void PaveAround()
    {
        Array.ForEach(Street.Hub.hideArea_, area => area.open_ = 0);
        int pavement = Array.FindIndex(Street.Hub.chipModelList_, model => model.type_ == ChipModel.TYPE_SHOP_OUT_FLOOR);
        foreach (ShopChip chip in town.mapchips_.SelectMany(row => row).Where(chip => !chip.IsOpenInside()))
        {
            chip.modelID_[0] = pavement;
        }
        town.UpdataMapInfo();
    }

    private (ShopChip Place, int Angle)[] GatePlaces() =>
        [.. Enumerable.Range(0, 4).SelectMany(angle => town.GetEntranceBuildPos(angle).Select(chip => (chip, angle)))];

    private static IEnumerable<ShopChip> Places(ShopMap map, ChipModel model)
    {
        map.SetBuildOkArea(new Player.BuildChipInfo { model_ = model, rotale_ = 1 });
        return [.. map.buildOkPos_];
    }
}
