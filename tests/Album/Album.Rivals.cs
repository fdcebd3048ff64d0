#nullable enable
using data;
using form;
using game;
using Noren.Host;
using static Noren.Tests.PreparedGame;

namespace Noren.Tests;

/// <summary>Rivals come, can be looked at, and are beaten; shops leave.</summary>
internal static partial class Album
{
    private const int KING = 0, ROCK = 2, NOREN = 3;

    private static Page[] Rivals =>
    [
        Chain.See("rival-comes", Come).Then("ground", 20).Then("flash", 44).Then("wreaths", 20).Then("carpet", 50).Then("heads", 26).Then("greets", 50),
        Chain.See("rival-busy", () => Open(KING) is var _ ? null : null).Then("guests", WaitForGuests),
        Chain.See("rival", () => Look(KING)).Then("dish", Key.Up),
        Chain.See("rival-rock", () => Look(ROCK)),
        Chain.See("rival-great", () => Look(NOREN)),
        Chain.See("rival-beaten", () => SubForm.CreateDefeatRivalStore(Open(KING), true, 1)).Then("burns", 40).Then("bursts", 45).Then("collects", 45).Then("chest", 70),
        Chain.See("rival-leaves", () => SubForm.CreateRivalEscape(Open(KING))).Then("dust", 12),
        Chain.See("branch-poor", () => SubForm.CreatePlayerEscape(Player.museumShopMap_.stores_.Get(0))).Then("question", 60),
    ];

    /// <summary>Until he has some guests.</summary>
    private static Deed WaitForGuests => new(play =>
    {
        var shop = Player.museumShopMap_.GetEnemyStore().Get(0);
        for (int i = 0; i < 600 && Hub.humans_[main.AppData.HUMAN_CUSTOMER].Count(guest => (guest.GetUnderChip() as ShopChip)?.store_?.info_ == shop) < 2; i++)
        {
            play.Pass(4);
            if (play.Top is not GameForm)
            {
                play.Tap(Key.Enter);
                play.Settle();
            }
        }
        int[] middle = shop.map_.GetStoreMiddle(shop);
        Hub.frmGame_.SetCursor(middle[0], middle[1]);
        play.Step(5);
    });

    private static SubForm Come()
    {
        Entrants.FillStreet(22);
        return Player.OpenRivalStore(Hub.enemyStoreList_[KING]);
    }

    private static SubForm Look(int rival) => new(SubForm.TYPE_RIVAL_STORE_INFO) { storeInfo_ = Open(rival) };

    private static StoreInfo Open(int rival)
    {
        var shop = Entrants.OpenRival(rival);
        EnterTown();
        return shop;
    }
}
