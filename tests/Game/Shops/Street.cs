using data;
using game;
using main;

namespace Noren.Tests;

/// <summary>A game on the real tables, maps and layouts: the street with the head shop.</summary>
public sealed class Street : IDisposable
{
    private readonly World world = new(1);

    public Street()
    {
        Hub.save_.ints[AppData.SAVEI_SEC] = 12 * 60 * 60;
        Hub.humans_ = [new(), new()];
        Hub.player_ = new Player();
        Hub.player_.mainShopMap_ = Map = ShopMap.CreateMainShop(1);
        Shop.SoupCharge();
    }

    public static AppData Hub => AppData.GetInstance();

    public ShopMap Map { get; }

    public StoreInfo Shop => Map.stores_.ElementAt(0);

    public void Dispose() => world.Dispose();

    /// <summary>Someone who can do so much of everything.</summary>
    public static Clerk Employee(int skill = 0, int salary = 100) => new() { param_ = [skill, skill, skill], salary_ = salary };

    /// <summary>The first building of one cell with a use.</summary>
    public static ChipModel Building(int use) => Hub.chipModelList_.First(model =>
        model is { type_: ChipModel.TYPE_BUILD, sizeW_: 1, sizeH_: 1 } && model.buildType_ == use);

    public static RamenRecipe Bowl(int noodles = 0, int soup = 0) =>
        new(Hub.instandNoodlesList_[noodles].GetRecipe(), Hub.instantSoupList_[soup].GetRecipe());

    /// <summary>A guest on the street with an order to fill in.</summary>
    public HumanCustomer Guest(int kind = 0, int money = 5000)
    {
        var guest = new HumanCustomer(Hub.customerList_[kind]) { map_ = Map, haveMoney_ = money, ticket_ = new RamenTicket() };
        guest.ticket_.human_ = guest;
        Hub.humans_[1].AddElement(guest);
        return guest;
    }

    /// <summary>The shop's equipment of a type.</summary>
    public ShopChip.Equip Equip(int type) => Shop.GetEquipChip(type).ElementAt(0).store_.equip_;
}
