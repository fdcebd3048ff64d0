#nullable enable
using data;
using form;
using game;
using main;
using Noren.Content.Tables;
using Noren.Host;
using static Noren.Tests.PreparedGame;

namespace Noren.Tests;

/// <summary>Rivals come, can be looked at, and are beaten; shops leave.</summary>
internal static partial class Album
{
    private const int KING = 0, ROCK = 2, NOREN = 3;

    /// <summary>Every rival's house in its own region, at noon and after dark.</summary>
    private static IEnumerable<Page> Houses =>
        from region in Enumerable.Range(0, Regions.Names.Length)
        from rival in Enumerable.Range(FirstRival(region), FirstRival(region + 1) - FirstRival(region))
        select In(region).See($"region-{Regions.Names[region]}-house-{rival}", () => Visit(rival)).Then("night", Night);

    private static Page[] Rivals =>
    [
        Chain.See("rival-comes", Come).Then("ground", 20).Then("flash", LetItCome(_ => true), 6).Then("lands", LetItCome(rival => rival.landed_ == 16)).Then("carpet", LetItCome(rival => rival.carpet_ == 9))
            .Then("heads", LetItCome(rival => rival.turned_ == 8)).Then("greets", 60),
        Chain.See("rival-busy", () => { Open(KING); }).Then("guests", WaitForGuests),
        Chain.See("rival", () => Look(KING)).Then("dish", Key.Up),
        Chain.See("rival-entry", () => new EntryScreen(new RallyEntry(RallyData.CreateBattle(Open(ROCK))!))),
        Chain.See("rival-rock", () => Look(ROCK)),
        Chain.See("rival-great", () => Look(NOREN)),
        Chain.See("rival-beaten", () => new RivalDefeatScreen(Open(KING), 1)).Then("burns", 40).Then("bursts", 45).Then("collects", 45).Then("chest", 70).Then("prize", 56),
        Chain.See("rival-leaves", () => new ShopLeavesScreen(Open(KING))).Then("dust", 82),
        Chain.See("branch-poor", () => new ShopLeavesScreen(Player.museumShopMap_.stores_.Get(0))).Then("question", 60),
    ];

    /// <summary>Until he has some guests.</summary>
    private static Deed WaitForGuests => new(play =>
    {
        var shop = Player.museumShopMap_.GetEnemyStore().Get(0);
        for (int i = 0; i < 600 && Hub.humans_[AppData.HUMAN_CUSTOMER].Count(guest => (guest.GetUnderChip() as ShopChip)?.store_?.info_ == shop) < 2; i++)
        {
            play.Pass(4);
            if (play.Top is not GameForm)
            {
                play.Tap(Key.Enter);
                play.Settle();
            }
        }
        LookAt(shop);
        play.Step(5);
    });

    private static void LookAt(StoreInfo shop)
    {
        int[] middle = shop.Map.GetStoreMiddle(shop);
        Hub.frmGame_.SetCursor(middle[0], middle[1] - RivalHouse.RISE);
    }

    private static int FirstRival(int region) => region == 0 ? 0 : Regions.FirstRow("EnemyStoreModel", region);

    /// <summary>Goes there at noon. No prize of the day slides in before the house.</summary>
    private static SubForm? Visit(int rival)
    {
        Array.ForEach(Hub.trophyList_, trophy => trophy.clear_ = 0);
        Player.trophyEffect_ = null;
        Hub.save_.ints[AppData.SAVEI_SEC] = 12 * AppData.HOUR;
        LookAt(Open(rival));
        return null;
    }

    private static Deed Night => new(play =>
    {
        Hub.save_.ints[AppData.SAVEI_SEC] = 20 * AppData.HOUR;
        Hub.frmGame_.ResetOffscreen();
        play.Step(5);
    });

    private static Deed LetItCome(Func<EnemyStore, bool> isReached) => new(play =>
    {
        for (int i = 0; i < 200 && !Player.museumShopMap_.GetEnemyStore().Any(shop => isReached(shop.Rival)); i++)
        {
            play.Step();
        }
    });

    private static SubForm Come()
    {
        Hub.eventList_[Hub.enemyStoreList_[KING].appearEvent_].exeNum_ = 0;
        Entrants.FillStreet(22);
        return Player.OpenRivalStore(Hub.enemyStoreList_[KING])!;
    }

    private static RivalScreen Look(int rival) => new(Open(rival));

    private static StoreInfo Open(int rival)
    {
        var shop = Entrants.OpenRival(rival);
        EnterTown();
        return shop;
    }
}
