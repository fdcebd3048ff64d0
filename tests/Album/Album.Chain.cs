#nullable enable
using data;
using form;
using game;
using Noren.Host;
using static Noren.Tests.PreparedGame;

namespace Noren.Tests;

/// <summary>Regions, investments and the buildings of a town.</summary>
internal static partial class Album
{
    private static Page[] Chains =>
    [
        Rich.See("regions", () => new RegionScreen()).Then("second", Key.Down),
        Rich.See("region", () =>
        {
            foreach (var guest in Hub.prefectureList_[1].GetEnableCustomer().Skip(1))
            {
                (guest.regularCount_, guest.likeFound_) = (99_999, guest.id_ % 3 * 20);
            }
            return new RegionScreen(Hub.prefectureList_[1]);
        }).Then("guests", Key.Right).Then("question", new Deed(play =>
        {
            Player.AddMoney(Player.MONEY_TYPE_OTHER, Hub.prefectureList_[2].cost_ + 1000 - Player.GetMoney());
            HeadShop.monthlyCostClerk_ = 1000 + HeadShop.oldMonthlyIncome_[(Hub.Month + 10) % 12];
            play.TapOn(MyFormBase.LT("<0>Gで移動", MyFormBase.Comma(Hub.prefectureList_[2].cost_)));
        })),
        Rich.See("regions-looked-at", () => new RegionScreen(onlyLooks: true)),
        Rich.See("investments", () =>
        {
            Hub.investBuildList_[3].StartExe(5000);
            return new InvestmentsScreen();
        }),
        Rich.See("investment", () =>
        {
            Player.state_[Player.STATE_INVEST_NUM].Set(3);
            return new InvestScreen(Hub.investBuildList_[1]);
        }).Then("amount", Key.Up, Key.Right).Then("begun", Key.Enter),
        Rich.See("investment-done", () => new InvestEndScreen(Hub.investBuildList_[2])).Then("thanks", Key.Enter),
        Chain.See("facility", () => Facility(ChipModel.BUILD_TYPE_FACILITY)),
        Chain.See("facility-sport", () => Facility(ChipModel.BUILD_TYPE_EXERCISE)),
        Chain.See("facility-bank", () => Facility(ChipModel.BUILD_TYPE_ATM)),
        Chain.See("facility-raise", () =>
        {
            ItemData.buildUpItem_!.SetNum(9);
            return new FacilityScreen(Building(ChipModel.BUILD_TYPE_FACILITY).Building.GetModel());
        }).Then("question", Key.Enter),
        Chain.See("facility-lost", () =>
        {
            var hut = Building(ChipModel.BUILD_TYPE_FACILITY);
            hut.noRoad_ = 0;
            ItemData.buildUpItem_!.SetNum(9);
            return FacilityScreen.Of(hut);
        }),
        Chain.See("combos-none", () => new PairingsScreen(Player.museumShopMap_.builds_.MaxBy(chip => chip.Building.effect_.Size())!.Building)),
        Chain.See("combo-book", () => new ComboBookScreen()).Then("second", Key.Down),
    ];

    private static ShopChip Building(int use) => Player.museumShopMap_.builds_.First(chip => chip.Building.GetModel().buildType_ == use);

    private static FacilityScreen Facility(int use) => FacilityScreen.Of(Building(use));
}
