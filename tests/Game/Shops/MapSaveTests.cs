using data;
using game;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

public sealed class MapSaveTests : IDisposable
{
    private readonly Street street = new();

    public void Dispose() => street.Dispose();

    [Theory]
    [InlineData(ShopMap.MODE_MUSEUM, 0)]
    [InlineData(ShopMap.MODE_MAIN, 1)]
    public void AMapIsSavedWithEverythingOnIt(int mode, int file)
    {
        ShopMap map = ShopMap.Create(mode, file);
        (map.curX_, map.curY_) = (123, 456);
        StoreInfo shop = map.stores_.ElementAt(0);
        HumanClerk clerk = shop.AddClerk(Street.Employee(), true);
        HumanCustomer guest = street.Guest();
        guest.ticket_.SetTicketInfo(Street.Bowl(), 0);
        guest.sideTicket_.AddElement(new HumanCustomer.SideTicket(guest, 0));
        shop.AddMenu(Street.Bowl());
        shop.AddSideMenu(Street.Hub.toppingList_[1]);
        shop.AddSideMenu(Street.Hub.sideMenuList_[2]);
        shop.sideOrder_.AddElement(guest.sideTicket_.ElementAt(0));
        shop.ExeFever();
        ShopChip.Equip boiler = shop.GetEquipChip(StoreEquip.TYPE_BOIL).ElementAt(0).store_.equip_;
        boiler.AddNoodles(guest.ticket_, clerk);
        ShopChip building = map.mapchips_.SelectMany(row => row).First(chip => map.CheckBuild(Flowers, chip.GetAX(), chip.GetAY(), 1));
        building.Build(map, Flowers.id_, 0, 1);
        building.building_.buildTime_ = 3;
        map.UpdataMapInfo();

        ShopMap loaded = Load(Save(map));

        StoreInfo found = loaded.stores_.ElementAt(0);
        Assert.Equal((123, 456, shop.id_), (loaded.curX_, loaded.curY_, found.id_));
        Assert.Equal([clerk], found.clerk_);
        Assert.True(found.IsFever());
        Assert.Same(guest.ticket_, found.GetEquipChip(StoreEquip.TYPE_BOIL).ElementAt(0).store_.equip_.objects_.ElementAt(0).ticket_);
        Assert.Equal([Street.Hub.toppingList_[1], Street.Hub.sideMenuList_[2]], found.sideMenu_);
        Assert.Same(guest.sideTicket_.ElementAt(0), found.sideOrder_.ElementAt(0));
        Assert.Equal((1, 3, true), (loaded.buildPos_.Size(), loaded.buildPos_.ElementAt(0).building_.buildTime_, loaded.buildPos_.ElementAt(0).building_.IsBuild()));
        Assert.Equal(Routes(map), Routes(loaded));
        Assert.Equal(Save(map), Save(loaded));
    }

    [Fact]
    public void AShopKeepsTheBowlThatWasChosenForItsRamen()
    {
        int chosen = Street.Hub.bowlList_.Last(bowl => bowl.type_ == Bowl.TYPE_RAMEN).id_;
        street.Shop.bowlIndex_[Bowl.TYPE_RAMEN] = chosen;
        Assert.Equal(chosen, Load(Save(street.Map)).stores_.ElementAt(0).bowlIndex_[Bowl.TYPE_RAMEN]);
    }

    [Fact]
    public void WhatTheTablesNoLongerHaveIsLeftOut()
    {
        ShopChip chip = street.Map.mapchips_.SelectMany(row => row).First(cell => street.Map.CheckBuild(Flowers, cell.GetAX(), cell.GetAY(), 1));
        chip.Build(street.Map, Flowers.id_, 1, 1);
        street.Shop.AddSideMenu(Street.Hub.sideMenuList_[^1]);
        (int bowl, int floor) = (street.Shop.bowlIndex_[0], street.Shop.pattern_[StorePattern.ID_FLOOR]);
        street.Shop.bowlIndex_[0] = street.Shop.pattern_[StorePattern.ID_FLOOR] = 9999;
        byte[] saved = Save(street.Map);
        Street.Hub.chipModelList_ = Street.Hub.chipModelList_[..Flowers.id_];
        Street.Hub.sideMenuList_ = Street.Hub.sideMenuList_[..^1];
        ShopMap loaded = Load(saved);
        Assert.Null(loaded.mapchips_[chip.GetAY()][chip.GetAX()].building_);
        StoreInfo shop = loaded.stores_.ElementAt(0);
        Assert.Empty(shop.sideMenu_);
        Assert.Equal((bowl, floor), (shop.bowlIndex_[0], shop.pattern_[StorePattern.ID_FLOOR]));
    }

    [Fact]
    public void ACutOffSaveEndsWithAnError()
    {
        byte[] saved = Save(street.Map);
        Assert.ThrowsAny<IOException>(() => Load(saved[..(saved.Length / 2)]));
        Assert.ThrowsAny<IOException>(() => Load(saved[..^3]));
    }

    private static ChipModel Flowers => Street.Building(ChipModel.BUILD_TYPE_ENVIRONMENT);

    private static string Routes(ShopMap map) =>
        string.Join(",", map.mapchips_.SelectMany(row => row).SelectMany(chip => chip.neighborRouteCost_[ChipBase.NROUTE_DIJKSTRA]));

    private static byte[] Save(ShopMap map)
    {
        var stream = new ByteArrayOutputStream();
        map.Save(stream);
        return stream.ToByteArray();
    }

    private static ShopMap Load(byte[] saved)
    {
        var map = new ShopMap();
        map.Load(new ByteArrayInputStream(saved));
        map.LoadFinal();
        map.UpdataMapInfo();
        return map;
    }
}
