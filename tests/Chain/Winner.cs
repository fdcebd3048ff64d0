#nullable enable
using data;
using game;
using main;
using Noren.Content.Tables;

namespace Noren.Tests;

/// <summary>Somebody who has won regions before, with as much as the players of <see cref="RegionRun"/> bring who went from one region to the next.</summary>
internal static class Winner
{
    private const int LEVELS_OF_REGION = 7, LEVEL_OF_GUESTS = 15, MEDALS = 30, CLASSES = 3, SKILLED = 3, MASTER = 3;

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
        // That is how far the five best of a kind are on average. The others lag behind.
        int level = LEVELS_OF_REGION * (won.Length + 1);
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
        foreach (var stove in Hub.storeEquipList_.Where(stove => won.Contains(Regions.OwnerOf("StoreEquip", stove.id_))))
        {
            stove.Add(2);
        }
        // His best people have finished a class in each of the first regions, and can be hired again for most of the medals that he has saved.
        Hub.player_.AddMedal(PlayerBase.MEDAL_ADD_GAME, MEDALS);
        foreach (int trade in (int[])[ClerkCreate.CREATE_COOK, ClerkCreate.CREATE_SERVICE])
        {
            var clerk = Hub.clerkCreateList_[SKILLED].Create(trade);
            for (int classes = Math.Min(won.Length, CLASSES); classes > 0; classes--)
            {
                clerk.BecomePupil(Hub.masterList_[MASTER]);
                clerk.AddBaseExp(int.MaxValue);
            }
            Hub.player_.waitingRoom_.Add(clerk);
        }
        Hub.player_.UpdateDatas();
        Hub.SaveNextGame();
    }
}
