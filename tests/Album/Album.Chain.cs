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
        Rich.See("regions", () => new SubForm2(SubForm.TYPE_REGION_2)).Then("second", Key.Down),
        Rich.See("region", () => SubForm2.CreateRegion(Hub.prefectureList_[1])).Then("guests", Key.Right),
        Rich.See("regions-looked-at", () => SubForm2.CreateLookRegion()),
        Rich.See("investments", () =>
        {
            Hub.investBuildList_[3].StartExe(5000);
            return new SubForm2(SubForm.TYPE_INVESTMENT_2);
        }),
        Rich.See("investment", () =>
        {
            Player.state_[Player.STATE_INVEST_NUM].Set(3);
            return SubForm2.CreateInvestDialog(Hub.investBuildList_[1]);
        }).Then("amount", Key.Up, Key.Right).Then("begun", Key.Enter),
        Rich.See("investment-done", () => SubForm2.CreateInvestEnd(Hub.investBuildList_[2])).Then("thanks", Key.Enter),
        Chain.See("facility", () => Facility(ChipModel.BUILD_TYPE_FACILITY)),
        Chain.See("facility-sport", () => Facility(ChipModel.BUILD_TYPE_EXERCISE)),
        Chain.See("facility-bank", () => Facility(ChipModel.BUILD_TYPE_ATM)),
        Chain.See("facility-raise", () =>
        {
            ItemData.buildUpItem_!.SetNum(9);
            return SubForm.CreateChipInfo(null, Building(ChipModel.BUILD_TYPE_FACILITY).building_.GetModel());
        }).Then("question", Key.Enter),
        Chain.See("combos-none", () => SubForm.CreateBuildComboList(Player.museumShopMap_.builds_.MaxBy(chip => chip.building_.effect_.Size())!.building_)),
        Chain.See("combo-book", SubForm2.CreateBuildComboPictureBook).Then("second", Key.Down),
    ];

    private static ShopChip Building(int use) => Player.museumShopMap_.builds_.First(chip => chip.building_.GetModel().buildType_ == use);

    private static SubForm Facility(int use) => SubForm.CreateChipInfo(Building(use));
}
