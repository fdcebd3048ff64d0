using data;
using form;
using game;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>The head shop grows and moves, and whatever goes wrong, it is still there.</summary>
public sealed class HeadShopTests : IDisposable
{
    private readonly Street street = new();

    private ShopMap Map => street.Map;

    private StoreInfo Shop => street.Shop;

    public void Dispose() => street.Dispose();

    [Fact]
    public void AllSizesFitOnTheStreetAndCanWork()
    {
        for (int size = 0; size < 5; size++)
        {
            Assert.True(Map.MoveMainShop(-1, size), $"size {size}");
            StoreData model = Street.Hub.storeDataList_[size];
            Assert.Equal((size, model.width_, model.height_), (Shop.dataModelID_, Shop.GetWidth(), Shop.GetHeight()));
            Assert.Equal(model.chairNum_, Shop.GetChair().Count);
            Assert.NotNull(Shop.GetTicketChip());
            Assert.Equal("", Shop.CheckNeedEquip(null, null));
        }
    }

    [Fact]
    public void AShopThatGrowsStaysTheSameShop()
    {
        RamenRecipe bowl = Street.Bowl();
        Shop.AddMenu(bowl);
        HumanClerk clerk = Shop.AddClerk(Street.Employee(salary: 300), true);
        bowl.monthlyBuyCount_ = 5;
        (Shop.monthlyGuestNum_, Shop.escapeMoney_, Shop.oldMonthlyIncome_[4], Shop.popularValue_) = (12, 3456, 7890, 55);
        Shop.storeParam_[0][0] = 33;
        StoreEquip stove = street.Equip(StoreEquip.TYPE_STOVE).GetModel();
        int stoves = stove.GetNum();
        HumanCustomer guest = street.Guest();
        Shop.order_.AddElement(guest.ticket_);

        Assert.True(Map.LevelpMainShop(1));

        Assert.Equal((300, 12, 3456), (Shop.monthlyCostClerk_, Shop.monthlyGuestNum_, Shop.escapeMoney_));
        Assert.Equal((7890, 55, 33, 5), (Shop.oldMonthlyIncome_[4], Shop.popularValue_, Shop.storeParam_[0][0], bowl.monthlyBuyCount_));
        Assert.Equal([clerk], Shop.clerk_);
        Assert.Equal(StoreParts.TYPE_KITCHEN_FLOOR, ((ShopChip)clerk.GetUnderChip()).store_.GetFloor().type_);
        Assert.Equal(stoves + 1, stove.GetNum());
        Assert.True(Shop.order_.IsEmpty() && !Street.Hub.humans_[1].Contains(guest));
    }

    /// <summary>What the player has put into it costs nothing the second time; what such a shop comes with was never paid.</summary>
    [Fact]
    public void AShopThatGrowsGivesBackThePriceOfItsFurniture()
    {
        Assert.Equal(0, Shop.GetFurnitureWorth());
        StoreEquip bench = Street.Hub.storeEquipList_.First(model => model.exType_ == StoreEquip.O_TYPE_BREAK && model.price_ > 0);
        Buy(bench);
        long money = Street.Hub.player_.GetMoney();
        Assert.True(Street.Hub.player_.ExpansionMainShop());
        Assert.False(Shop.IsSoupOut());
        Assert.Equal((money + bench.price_, 1, 0), (Street.Hub.player_.GetMoney(), bench.GetNum(), Shop.GetFurnitureWorth()));
    }

    /// <summary>Whoever exchanges a boiler pays nothing for the better one. Whoever buys one beside it gets its price back, also when he goes on another day.</summary>
    [Fact]
    public void NobodyGetsMoneyForWhatHeHasExchanged()
    {
        StoreEquip[] boilers = [.. Street.Hub.storeEquipList_.Where(model => model.type_ == StoreEquip.TYPE_BOIL && model.price_ > 0)];
        Shop.ReplaceEquip(street.Equip(StoreEquip.TYPE_BOIL), boilers[^1]);
        Assert.Equal(0, Shop.GetFurnitureWorth());
        ShopChip place = Buy(boilers[0]);
        Shop.Memories = Shop.Memories;
        Assert.Equal(boilers[0].price_, Shop.GetFurnitureWorth());
        Shop.ReplaceEquip(place.Equipment, boilers[^1]);
        Assert.Equal(boilers[0].price_, Shop.GetFurnitureWorth());
    }

    /// <summary>In whatever order equipment is bought, exchanged and cleared away, a shop that grows never pays back more than was paid.</summary>
    [Fact]
    public void NobodyGetsRichByFurnishing()
    {
        Player player = Street.Hub.player_;
        var (random, cheap) = (new Random(1), Street.Hub.storeEquipList_.Where(model => model.price_ < 2500).ToArray());
        Array.ForEach(Street.Hub.storeEquipList_, model => model.Add(9));
        player.AddMoney(Player.MONEY_TYPE_OTHER, 1_000_000);
        while (player.mainShopScale_ < Player.MAIN_SHOP_SCALE_MAX - 1)
        {
            long money = player.GetMoney();
            for (int deeds = 12; deeds > 0; deeds--)
            {
                ShopChip place = Shop.equipChips_.Get(random.Next(Shop.equipChips_.Size()));
                StoreEquip model = Street.Hub.storeEquipList_[random.Next(Street.Hub.storeEquipList_.Length)];
                switch (random.Next(4))
                {
                    case 0 when Shop.CheckNeedEquip(place, null) == "":
                        Shop.Destruct(place.GetAX(), place.GetAY());
                        break;
                    case 1 when Shop.equipChips_.Size() < Shop.GetBaseModelData().equipNum_:
                        Buy(cheap[random.Next(cheap.Length)]);
                        break;
                    case > 1 when Shop.CheckNeedEquip(place, model) == "":
                        Shop.ReplaceEquip(place.Equipment, model);
                        break;
                }
            }
            Assert.True(player.ExpansionMainShop());
            Assert.InRange(player.GetMoney(), 0, money);
        }
    }

    [Fact]
    public void AShopThatMovesTakesItsFurnitureAlong()
    {
        Street.Hub.prefectureList_[0].mapID_ = 1;
        StoreParts table = Street.Hub.storePartsList_.First(part => part.type_ == StoreParts.TYPE_TABLE);
        Assert.True(Map.MoveMainShop(-1, 2));
        ShopChip free = Shop.chips_.SelectMany(row => row).First(chip => Map.CheckStoreInBuild(chip, table, 2));
        Shop.BuildInStore(free, table, 2);
        int x = free.GetAX() - Shop.parentX_, y = free.GetAY() - Shop.parentY_;
        string[] before = Describe();
        int[] stock = [.. Street.Hub.storeEquipList_.Select(equip => equip.GetNum())];
        ShopChip[][] cells = Map.mapchips_;

        Assert.True(Map.MoveMainShop(0, 2));

        Assert.NotSame(cells, Map.mapchips_);
        Assert.Equal(before, Describe());
        Assert.Equal(table.id_, Shop.chips_[y][x].store_.GetParts().id_);
        Assert.Equal(stock, Street.Hub.storeEquipList_.Select(equip => equip.GetNum()));
    }

    [Theory]
    [InlineData(0, 99)]
    [InlineData(0, 5)]
    [InlineData(-1, -1)]
    [InlineData(77, 0)]
    [InlineData(1, 0)]
    public void AMoveThatCannotBeMadeChangesNothing(int prefecture, int size)
    {
        Street.Hub.prefectureList_[0].mapID_ = 1;
        Street.Hub.prefectureList_[1].mapID_ = 999;
        Shop.AddMenu(Street.Bowl());
        Shop.AddClerk(Street.Employee(), true);
        HumanCustomer guest = street.Guest();
        byte[] before = Save();
        Assert.False(Map.MoveMainShop(prefecture, size));
        Assert.Equal(before, Save());
        Assert.Contains(guest, Street.Hub.humans_[1]);
    }

    private ShopChip Buy(StoreEquip model)
    {
        var piece = new HeldEquipment(model);
        ShopChip place = Shop.chips_.SelectMany(row => row).First(cell => piece.Fits(Map, cell) && !piece.IsTaken(Map, cell));
        piece.Buy(Map, place);
        return place;
    }

    private string[] Describe() => [.. Shop.chips_.SelectMany(row => row).Select(chip => chip.store_).Select(cell =>
        $"{cell.floorType_} {cell.wallFrame_} {cell.GetPartsType()} {cell.GetPartsFrame()} {cell.equip_?.modelID_} {cell.equip_?.dir_}")];

    private byte[] Save()
    {
        var stream = new ByteArrayOutputStream();
        Map.Save(stream);
        return stream.ToByteArray();
    }
}
