#nullable enable
using data;
using form;
using game;
using Noren.Host;
using static Noren.Tests.PreparedGame;

namespace Noren.Tests;

/// <summary>Where food gets stronger.</summary>
internal static partial class Album
{
    private static Page[] Shopping =>
    [
        Rich.See("dojo", () => OpenDojo()).Then("trains", Key.Enter).Then("closed", Key.Down).Then("poor", Key.Enter),
        Rich.See("wholesaler", OpenStall).Then("basket", Key.Enter, Key.Enter, Key.Right, Key.Enter).Then("soups", "スープ").Then("sells", "売る"),
        Rich.See("grocer", OpenGrocer).Then("basket", Key.Enter, Key.Enter, Key.Right, Key.Enter).Then("throws", new Deed(play => play.TapOn(MyFormBase.LT("ひとつずつ"))), 4).Then("soups", "スープ").Then("flour", "製麺").Then("sells", "売る"),
        Rich.See("equipment", () =>
        {
            foreach (var model in Hub.storeEquipList_)
            {
                model.SetNum(1 + model.id_ % 3);
            }
            return new EquipmentScreen(HeadShop.equipChips_.Get(0).Equipment);
        }).Then("other", "その他"),
        Rich.See("equipment-soup", () =>
        {
            var stove = HeadShop.equipChips_.First(cell => cell.Equipment.GetModelType() == StoreEquip.TYPE_STOVE).Equipment;
            Array.ForEach(Hub.storeEquipList_, model => model.SetNum(1));
            return new EquipmentScreen(stove);
        }).Then("question", Key.Right, Key.Enter),
        Rich.See("replace-soup", () =>
        {
            var stove = HeadShop.equipChips_.First(cell => cell.Equipment.GetModelType() == StoreEquip.TYPE_STOVE);
            var other = Hub.storeEquipList_.Last(model => model.type_ == StoreEquip.TYPE_STOVE);
            other.SetNum(1);
            Hub.frmGame_.BuildKitchenMode(other.id_);
            Hub.frmGame_.SetCursor(stove.GetDrawX() + 20, stove.GetDrawY() + 10);
        }).Then("question", Key.Enter),
    ];

    private static WholesaleScreen OpenStall()
    {
        Array.ForEach(Hub.instandNoodlesList_, goods => goods.stockFlag_ = 0);
        Array.ForEach(Hub.instantSoupList_, goods => goods.stockFlag_ = 0);
        return new();
    }

    private static GrocerScreen OpenGrocer()
    {
        foreach (var good in Hub.noodlesMaterialList_[..7].Concat<BaseDataExt>(Hub.soupMaterialList_[..20]).Concat(Hub.toppingList_[..11]))
        {
            good.stockFlag_ = 0;
        }
        Hub.toppingList_[2].stockNew_ = 1;
        return new GrocerScreen(SubForm.FOOD_SHOP_TAB_TOPPING);
    }

    private static DojoScreen OpenDojo()
    {
        foreach (var (kind, steps) in new[] { (0, 13), (1, 7), (2, 20), (3, 4) })
        {
            var pupil = Hub.customList_[kind];
            (pupil.exeNum_, pupil.open_[0], pupil.open_[1]) = (steps, 0, 0);
        }
        Player.stamina_[PlayerBase.STAMINA_RANK] = 9;
        return new();
    }
}
