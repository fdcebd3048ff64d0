#nullable enable
using data;
using game;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

public sealed class ResidentTests
{
    /// <summary>Their shops are made of the tables, so this holds whatever the tables come to.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(400)]
    public void EveryResidentsShopStandsInThePlayersStreet(int days)
    {
        using var game = new OnlineGame();
        OnlineGame.Wait(TimeSpan.FromDays(days));
        var map = game.Street.Map;
        int leastMoney = Street.Hub.player_.GetPrefecture().GetEnableCustomer().Min(eater => eater.GetShowParam(Customer.PARAM_BUDGET));
        foreach (var who in Street.Hub.residentList_)
        {
            var guest = Visit(who);
            Assert.InRange(guest.rank_, who.rank_, 200);
            map.BuildFriendStore(guest);
            Assert.True(map.stores_.Size() == 2, $"{who.name_}'s shop doesn't fit");
            var shop = map.stores_.ElementAt(1);
            Assert.True(shop.IsSetMenu());
            Assert.True(shop.menu_.Any(bowl => bowl.GetSalePrice() <= leastMoney), $"Not everybody can eat at {who.name_}'s");
            Assert.All([StoreEquip.TYPE_STOVE, StoreEquip.TYPE_BOIL, StoreEquip.TYPE_WORKTOP], type => Assert.NotEqual(0, shop.GetEquipChip(type).Size()));
            Assert.All(shop.sideMenu_, side => Assert.True(shop.IsSetEquip(StoreInfo.GetMachineFor((SideMenu)side)), $"{who.name_} has no machine for {side.GetName()}"));
            Assert.All(shop.menu_, bowl => Assert.InRange(bowl.GetTaste(false), 1, 9999));
            Assert.Contains(shop.menu_, bowl => bowl.soup_.GetFeatureIndex() == who.soupType_);
            map.DestructStore(shop.GetParentChip());
            int people = Street.Hub.humans_[0].Size();
            Assert.True(ShopMap.CreateHome(guest)?.GuestShop?.clerk_.Size() > 0, $"{who.name_} has no street at home");
            Assert.Equal(people, Street.Hub.humans_[0].Size());
        }
    }

    [Fact]
    public void TomorrowTheyAreTheSameAndLaterTheyHaveGrown()
    {
        using var game = new OnlineGame();
        var who = Street.Hub.residentList_[0];
        var today = Visit(who);
        OnlineGame.Wait(TimeSpan.FromDays(1));
        Assert.Equal(today.info_!.ToByteArray(), Visit(who).info_!.ToByteArray());
        OnlineGame.Wait(TimeSpan.FromDays(60));
        var later = Visit(who);
        Assert.Equal((today.name_, today.storeName_), (later.name_, later.storeName_));
        Assert.Equal(today.info_!.clerk_.Select(clerk => clerk.clerk_.name_), later.info_!.clerk_.Take(today.info_!.clerk_.Size()).Select(clerk => clerk.clerk_.name_));
        Assert.True(later.rank_ > today.rank_ && later.info_.dataModelID_ >= today.info_.dataModelID_);
        Assert.InRange(later.loginTime_, today.loginTime_ + 1, OnlineGame.Clock.UtcMilliseconds / 1000);
    }

    /// <summary>Whoever looks into the game there before his shop comes founds a town of its own.</summary>
    [Fact]
    public void OnAnotherMachineTheyHaveGrownAsFar()
    {
        using var game = new OnlineGame();
        var who = Street.Hub.residentList_[0];
        Begin([]);
        OnlineGame.Wait(TimeSpan.FromDays(40));
        var (rank, player) = (Visit(who).rank_, OnlineGame.Hub.Write());
        using var elsewhere = HeadlessHost.Install();
        OnlineGame.Wait(TimeSpan.FromDays(40));
        Begin([]);
        Assert.True(Visit(who).rank_ < rank);
        Begin(player);
        Assert.Equal(rank, Visit(who).rank_);

        static void Begin(byte[] player)
        {
            OnlineGame.Hub.Reboot();
            OnlineGame.Hub.Init(AppData.APPLI_VERSION, Town.ROOT, Town.ROOT, player, ZanvoBase.NETLEVEL_LOW);
            OnlineGame.Hub.ConnectLogin(true);
        }
    }

    /// <summary>Somebody who can't would leave a quarter of its taste, and the player has chosen him for that.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(40)]
    public void WhoeverComesToAFestivalOrNextDoorCanCookWhatIsSoldThere(int days)
    {
        using var game = new OnlineGame();
        OnlineGame.Wait(TimeSpan.FromDays(days));
        var guests = Street.Hub.residentList_.Select(Visit).ToArray();
        // Whatever the player sells in the meantime grows harder.
        Array.ForEach(Street.Hub.toppingList_, static topping => topping.lv_ = topping.GetLvMax(true));
        Assert.All(guests, guest =>
            Assert.Equal(guest.eventRecipe_.Get(Clerk.EVENT_FES).GetTaste(false), guest.eventRecipe_.Get(Clerk.EVENT_FES).GetEventTaste(guest.eventClerk_, Clerk.EVENT_FES)));
        Assert.All(guests, guest => Assert.Null(guest.info_!.ToStoreInfo().FindTooDifficult()));
    }

    [Fact]
    public void TheirBowlsAreWhatTheirNamesSay()
    {
        using var game = new OnlineGame();
        OnlineGame.Wait(TimeSpan.FromDays(400));
        Assert.All(Street.Hub.residentList_, who => Assert.All(who.bowls_.Zip(Visit(who).info_!.menu_), named =>
        {
            var (name, bowl) = named;
            Assert.All(SoupRecipe.MAIN_PARAM_TYPES, soup => Assert.True(!name.Contains(SoupRecipe.PARAM_BASE_NAMES[soup]) || bowl.soup_.GetFeatureIndex() == soup, name));
            Assert.All(Bowl.TYPE_LIST, (dish, type) => Assert.True(!name.Contains(dish) || bowl.mainType_ == type, name));
        }));
    }

    /// <summary>A friend's shop earns for the player, so a beginner's must not outdo all that he can cook himself.</summary>
    [Fact]
    public void WhoeverHasJustBegunCooksLikeABeginner()
    {
        using var game = new OnlineGame();
        Assert.All(Street.Hub.residentList_.Where(who => who.rank_ <= 3), who => Assert.All(Visit(who).info_!.menu_, bowl => Assert.InRange(bowl.GetTaste(false), 1, 150)));
    }

    private static FriendInfo Visit(Resident who)
    {
        var row = ZanvoBase.ConnectGameData(new GameDataRecord(204_118_000 + 13 * who.id_, 0, "v0,d0,d1,login,t_user.name", true));
        var info = FriendInfo.Receive(row, row.GetString("t_user.name"), form.SubForm2.ServerTimeToSec(row.GetString("login")));
        Assert.NotNull(info);
        info.info_ = new();
        info.info_.Load(row.GetData("d1"));
        return info;
    }
}
