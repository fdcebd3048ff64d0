#nullable enable
using data;
using game;
using main;
using Noren.Content.Tables;

namespace Noren.Tests;

/// <summary>Somebody who has won regions before: what he found there, at the levels where such goods are by then.</summary>
internal static class Winner
{
    private const int LEVELS_OF_REGION = 20, LEVEL_OF_GUESTS = 30, MEDALS_OF_REGION = 25, EVENTS_OF_REGION = 15, MASTER_OF_TOWN = 4;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>Keeps what the next game takes over. The game that is running is his last one.</summary>
    public static void Prepare(JapanRegion next)
    {
        int[] won = [.. Enumerable.Range(0, Regions.Names.Length).Where(region => region != next.id_).Take(next.unlockNum_)];
        foreach (int region in won)
        {
            Hub.japanRegionList_[region].clear_ = 0;
            foreach (var guest in Hub.customerList_.Where(guest => Regions.OwnerOf("Customer", guest.id_) == region))
            {
                guest.AddRegularCount(guest.GetPrefecture().GetRegularCountMax(), "");
                guest.AddExp(guest.GetLvExp(LEVEL_OF_GUESTS));
            }
        }
        // What his people can learn goes by it.
        Hub.player_.getClearRegionNumTmp_ = -1;
        Hub.player_.guestGift_.Clear();
        Array.ForEach(Hub.carPartsList_, part => part.find_ = 0);
        int level = LEVELS_OF_REGION * won.Length;
        foreach (var (table, goods) in (ReadOnlySpan<(string, CookMaterial[])>)
            [("SoupMaterial", Hub.soupMaterialList_), ("NoodlesMaterial", Hub.noodlesMaterialList_), ("ToppingMaterial", Hub.toppingList_), ("SideMenu", Hub.sideMenuList_)])
        {
            foreach (var material in goods.Where(material => won.Contains(Regions.OwnerOf(table, material.id_))))
            {
                material.Add(5);
                material.stockFlag_ = 0;
                material.AddExp((int)material.GetLvExp(level));
            }
        }
        // Stoves and houses go with him too.
        foreach (var (table, things, count) in (ReadOnlySpan<(string, BaseDataExt[], int)>)[("StoreEquip", Hub.storeEquipList_, 2), ("ChipModel", [.. Hub.chipModelList_.Where(model => model.type_ == ChipModel.TYPE_BUILD)], 1)])
        {
            foreach (var thing in things.Where(thing => won.Contains(Regions.OwnerOf(table, thing.id_))))
            {
                thing.Add(count);
            }
        }
        // Who worked for him can be hired again, for the medals that he has saved.
        Hub.player_.AddMedal(PlayerBase.MEDAL_ADD_GAME, MEDALS_OF_REGION * won.Length);
        foreach (int trade in (int[])[ClerkCreate.CREATE_COOK, ClerkCreate.CREATE_SERVICE])
        {
            var clerk = Hub.clerkCreateList_[MASTER_OF_TOWN].Create(trade);
            for (int events = EVENTS_OF_REGION * won.Length; events > 0; events--)
            {
                Training.AtEvent(clerk);
            }
            Hub.player_.waitingRoom_.Add(clerk);
        }
        Hub.player_.UpdateDatas();
        Hub.SaveNextGame();
    }
}
