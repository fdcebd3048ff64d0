using data;
using ext.util;
using game;
using Xunit;

namespace Noren.Tests;

public sealed class SalesTests : IDisposable
{
    private readonly Street street = new();

    private StoreInfo Shop => street.Shop;

    private static Player Player => Street.Hub.player_;

    public void Dispose() => street.Dispose();

    [Fact]
    public void ABowlPaysTheShopAndThePlayer()
    {
        RamenRecipe bowl = Street.Bowl();
        Shop.AddMenu(bowl);
        HumanCustomer guest = street.Guest(money: 5000);
        long money = Player.GetMoney();
        Assert.Equal(0, Shop.SellRamen(guest));
        int price = bowl.GetSalePrice();
        Assert.Equal((price, bowl.GetCostPrice(), 1), (Shop.monthlyIncome_, Shop.monthlyCostRamen_, Shop.monthlyGuestNum_));
        Assert.Equal((5000 - price, money + price, 1), (guest.haveMoney_, Player.GetMoney(), bowl.buyCount_));
        Assert.Equal(bowl.name_, guest.ticket_.name_);
    }

    [Fact]
    public void ABowlThatWasTakenOffAndPutBackGoesOnCounting()
    {
        RamenRecipe bowl = Street.Bowl();
        Shop.AddMenu(bowl);
        Shop.SellRamen(street.Guest(money: 5000));
        Shop.menu_.RemoveElement(bowl);
        Shop.AddMenu(bowl);
        Assert.Equal(1, bowl.monthlyBuyCount_);
    }

    [Fact]
    public void AGuestWithTooLittleMoneyBuysAnyway()
    {
        Shop.AddMenu(Street.Bowl());
        HumanCustomer guest = street.Guest(money: 1);
        Assert.False(Shop.CheckBuyMenu(guest));
        Shop.SellRamen(guest);
        Assert.Equal(0, guest.haveMoney_);
    }

    [Fact]
    public void TheBetterBowlIsTakenMoreOften()
    {
        Lib.Randomize(1);
        RamenRecipe plain = Street.Bowl(), good = Street.Bowl();
        good.param_ = [2000, 2000, 2000, 2000];
        Shop.AddMenu(plain);
        Shop.AddMenu(good);
        HumanCustomer guest = street.Guest();
        Assert.True(guest.RatingMenu(good) > guest.RatingMenu(plain));
        for (int i = 0; i < 200; i++)
        {
            guest.haveMoney_ = 100_000;
            Shop.SellRamen(guest);
        }
        Assert.InRange(good.buyCount_, 120, 190);
        Assert.Equal(200, good.buyCount_ + plain.buyCount_);
    }

    [Fact]
    public void SideDishesNeedTheirMachine()
    {
        SideMenu dish = Street.Hub.sideMenuList_.First(item => item.mainType_ == SideMenu.MAIN_TYPE_FOOD);
        ToppingMaterial topping = Street.Hub.toppingList_[0];
        Shop.AddSideMenu(dish);
        Shop.AddSideMenu(topping);
        Shop.ClearCaches();
        Assert.False(Shop.SideMenuOk());
        Assert.Equal([topping], Enabled(null));
        ShopChip free = Shop.chips_.SelectMany(row => row).First(chip => chip.store_.floorType_ == StoreParts.TYPE_KITCHEN_FLOOR && chip.store_.equip_ == null);
        free.store_.equip_ = new ShopChip.Equip(StoreEquip.sideFoodModel_.id_, 2, free);
        Shop.equipChips_.AddElement(free);
        Shop.ClearCaches();
        Assert.True(Shop.SideMenuOk());
        Assert.Equal([dish, topping], Enabled(null));
        Assert.Empty(Enabled(street.Guest(money: 0)));
    }

    [Fact]
    public void AnExtraToppingChangesTheBowl()
    {
        HumanCustomer guest = street.Guest();
        guest.ticket_.SetTicketInfo(Street.Bowl(), 0);
        ToppingMaterial topping = Street.Hub.toppingList_[0];
        int[] before = [.. guest.ticket_.param_];
        Shop.SellSideMenu(guest, topping);
        Assert.Equal(before.Select((value, i) => Math.Max(value + topping.GetParam(i), 0)), guest.ticket_.param_);
        Assert.Equal((topping.id_, 5000 - topping.GetSalePrice()), (guest.ticket_.toppings_[^1], guest.haveMoney_));
        SideMenu drink = Street.Hub.sideMenuList_.First(item => item.mainType_ == SideMenu.MAIN_TYPE_DRINK);
        Shop.SellSideMenu(guest, drink);
        Assert.Same(drink, guest.sideTicket_.ElementAt(0).GetModel());
        Assert.Equal(topping.GetSalePrice() + drink.GetSalePrice(), Shop.monthlyIncome_);
    }

    private List<CookMaterial> Enabled(HumanCustomer guest)
    {
        var items = Shop.GetEnableSideMenu(guest, true);
        return [.. Enumerable.Range(0, items.Count).Select(i => items[i])];
    }
}
