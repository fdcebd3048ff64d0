using data;
using ext.util;
using game;

namespace Noren.Tests;

/// <summary>Branches and buildings.</summary>
internal sealed partial class RegionRun
{
    private const int STAFF_OF_BRANCH = 45_000;

    /// <summary>A branch in town, where there is room and money for one.</summary>
    private static void Found()
    {
        var town = Player.museumShopMap_;
        var kind = Player.CheckEventFlag(Player.FLAG_MAP_CHANGE) ? Hub.storeDataList_.LastOrDefault(kind => kind.GetNum() > 0 && kind.buildCost_ + STAFF_OF_BRANCH < Player.GetMoney() && FindSite(kind) != null) : null;
        if (kind == null || FindSite(kind) is not { } site)
        {
            return;
        }
        town.BuildStore(site, kind.id_, 1, 1);
        var shop = town.GetStore(site);
        while (shop.waitFloors_.Size() < Player.state_[Player.STATE_LINE_FLOOR].Get() && town.GetSetWaitFloorList(shop) is { } free && !free.IsEmpty())
        {
            shop.AddWaitFloor(town.GetMapChip(free.Get(0)[0], free.Get(0)[1]));
        }
        kind.Add(-1);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, -kind.buildCost_);
        town.UpdataMapInfo();
    }

    private static ShopChip FindSite(StoreData kind) =>
        Player.museumShopMap_.mapchips_.SelectMany(row => row).FirstOrDefault(chip => Player.museumShopMap_.HasRoomFor(kind, chip, false));

    /// <summary>Whatever is there for the town is put up there, and one of each that can be bought.</summary>
    private static void Build()
    {
        var town = Player.museumShopMap_;
        foreach (var model in Hub.chipModelList_.Where(model => model.type_ == ChipModel.TYPE_BUILD && model.find_ == 0).ToList())
        {
            while (Player.CheckEventFlag(Player.FLAG_MAP_CHANGE) && IsLeft(model) && model.buildCost_ < Spare / 4 && FindSite(model) is { } site)
            {
                site.Build(town, model.id_, 1, 1);
                model.Add(-1);
                Player.AddMoney(Player.MONEY_TYPE_OTHER, -model.buildCost_);
                town.UpdataMapInfo();
            }
        }

        bool IsLeft(ChipModel model) => model.noNumLimit_ == Lib.NO ? model.GetNum() > 0 : town.builds_.All(chip => chip.building_.GetModel() != model);
    }

    /// <summary>Buildings that stand together help each other.</summary>
    private static ShopChip FindSite(ChipModel model)
    {
        var town = Player.museumShopMap_;
        var others = town.builds_.Where(other => other.building_.GetModel().type_ == ChipModel.TYPE_BUILD).ToList();
        return town.mapchips_.SelectMany(row => row).Where(chip => chip.building_ == null && chip.store_ == null
                && town.CheckBuild(model, chip.GetAX(), chip.GetAY(), 1) && town.BuildArea(model, chip.GetAX(), chip.GetAY(), 1).IsEmpty())
            .MinBy(chip => others.Sum(other => Lib.Length(chip.GetAX(), chip.GetAY(), other.GetAX(), other.GetAY())));
    }
}
