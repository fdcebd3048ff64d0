using game;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

public sealed class NewGameTests : IDisposable
{
    private readonly World world = new(1);
    private readonly AppData hub;

    public NewGameTests()
    {
        hub = world.Hub;
        hub.NewGame("まんぷく", 0, [0, 0, 0]);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void ANewGameOpensAShopWithItsStaffAndAFirstGuest()
    {
        var player = hub.player_;
        Assert.Equal(("まんぷく", 5000, 50, 5), (player.saveName_, player.GetMoney(), player.GetResearchPoint(), player.GetMedalNum()));
        Assert.Equal([1, 4, 7 * 3600], hub.save_.ints[AppData.SAVEI_YEAR..(AppData.SAVEI_SEC + 1)]);

        var shop = player.GetMainShopInfo();
        int staff = shop.GetBaseModelData().clerkNum_;
        Assert.Equal(staff, shop.clerk_.Size());
        Assert.Equal(staff / 2, shop.clerk_.Count(clerk => clerk.mainCategory_ == HumanClerk.MAIN_CATEGORY_COOKING));
        Assert.Equal(staff + 1, player.GetAllClerk().Size());
        Assert.All(player.waitingRoom_, clerk => Assert.Equal([0, 0, 0], clerk.event_));
        Assert.True(shop.IsSoupFullMax());
        Assert.Empty(shop.menu_);
        Assert.Equal("まんぷく 1号店", Assert.Single(player.museumShopMap_.stores_).name_);

        var guest = Assert.IsType<HumanCustomer>(Assert.Single(hub.humans_[1]));
        Assert.Equal(shop, guest.GetVisitStore());
        Assert.Contains(player.GetPrefecture().id_, player.GetRegion().prefecture_);
    }

    /// <summary>The town isn't open yet, and what was saved may still have the old name.</summary>
    [Fact]
    public void BranchesAreCalledAfterTheirChain()
    {
        hub.player_.Rename("湯気屋\b");
        Assert.Equal("湯気屋\b 1号店", hub.player_.museumShopMap_.stores_.Get(0).name_);
        hub.player_.museumShopMap_.stores_.Get(0).name_ = "まんぷく 1号店";
        world.Reopen();
        Assert.Equal("湯気屋\b 1号店", hub.player_.museumShopMap_.stores_.Get(0).name_);
    }

    [Fact]
    public void NoNewBowlHasTheNameOfOneOnAMenu()
    {
        var menu = hub.player_.GetMainShopInfo().menu_;
        for (int i = 0; i < 4; i++)
        {
            var bowl = new RamenRecipe(hub.instandNoodlesList_[0].GetRecipe(), hub.instantSoupList_[0].GetRecipe());
            bowl.DecideName();
            menu.Add(bowl);
        }
        Assert.Equal(4, menu.Select(bowl => string.Concat(bowl.name_.Order())).Distinct().Count());
    }

    /// <summary>Names have their turns, and sooner or later those of colleagues come again.</summary>
    [Fact]
    public void NobodyComesWhoHasTheNameOfAColleague()
    {
        var (player, calendar) = (hub.player_, hub.save_.ints);
        var (first, last) = (calendar[AppData.SAVEI_FIRSTNAME_SEED], calendar[AppData.SAVEI_LASTNAME_SEED]);
        for (int i = 0; i < 6; i++)
        {
            (calendar[AppData.SAVEI_FIRSTNAME_SEED], calendar[AppData.SAVEI_LASTNAME_SEED]) = (first, last);
            player.waitingRoom_.Add(player.FindApplicant(hub.clerkCreateList_[0], []));
        }
        string[] names = [.. player.GetAllClerk().Select(clerk => clerk.GetShortName())];
        Assert.Equal(names.Distinct(), names);
    }

    /// <summary>People of an earlier game can be called back, and would work beside their namesakes.</summary>
    [Fact]
    public void NobodyComesWhoHasTheNameOfAnOldFriend()
    {
        var (player, template) = (hub.player_, hub.clerkCreateList_[0]);
        for (int i = 0; i < 20; i++)
        {
            player.takeClerk_.Add(template.Create());
        }
        string[] names = [.. Enumerable.Range(0, 100).Select(_ => player.FindApplicant(template, []).name_)];
        Assert.Empty(names.Intersect(player.takeClerk_.Select(friend => friend.name_)));
    }

    /// <summary>There are only so many heads and short names for all who work here, but three twins at the door look like a fault.</summary>
    [Fact]
    public void WhoWaitsTogetherCanBeToldApartInALargeChain()
    {
        ((HeadlessSystem)Machine.System).Language = "en";
        Language.Init();
        var (player, template) = (hub.player_, hub.clerkCreateList_[0]);
        while (player.GetAllClerk().Size() < template.face_.Length)
        {
            player.waitingRoom_.Add(player.FindApplicant(template, []));
        }
        for (int notice = 0; notice < 20; notice++)
        {
            List<Clerk> applicants = [];
            for (int i = 0; i < 6; i++)
            {
                applicants.Add(player.FindApplicant(template, applicants));
            }
            Assert.Distinct(applicants.Select(clerk => clerk.imgHead_));
            Assert.Distinct(applicants.Select(clerk => clerk.GetShortName()));
        }
    }
}
