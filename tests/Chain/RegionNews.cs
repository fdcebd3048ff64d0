#nullable enable
using data;
using game;
using main;

namespace Noren.Tests;

/// <summary>What a player would call new: people, goods, plans, ranks, discoveries, stories.</summary>
internal static class RegionNews
{
    private static readonly (string Kind, Func<int> Count)[] kinds_ =
    [
        ("rank", () => Player.GetStaminaRank()),
        ("exam", () => Player.GetGradeRank()),
        ("regular", () => Region.GetAllRegularCount()),
        ("guest", () => Region.GetAllEnableCustomer().Size()),
        ("taste", () => Region.GetAllEnableCustomer().Count(guest => guest.IsLikeFound())),
        ("gift", () => Region.GetAllEnableCustomer().Sum(guest => guest.giftGet_.Count(gift => gift == 0))),
        ("investment", () => Region.invests_.Sum(plan => plan.lv_ + (plan.find_ == 0 ? 1 : 0))),
        ("road", () => Region.sugoroku_.Sum(road => (road.find_ == 0 ? 1 : 0) + (road.clear_ == 0 ? 1 : 0))),
        // Scenes count when they are seen for the first time.
        ("story", () => Hub.eventList_.Count(told => told?.CheckEvent() == true)),
        ("goods", () => Hub.soupMaterialList_.Concat<BaseDataExt>(Hub.toppingList_).Concat(Hub.noodlesMaterialList_).Count(goods => goods.stockFlag_ == 0) + Hub.sideMenuList_.Count(dish => dish.find_ == 0)),
        ("building", () => Hub.chipModelList_.Count(building => building.find_ == 0)),
        ("equipment", () => Hub.storeEquipList_.Count(equipment => equipment.find_ == 0)),
        ("interior", () => Hub.storePartsList_.Count(part => part.find_ == 0)),
        ("item", () => Hub.itemList_.Count(item => item.find_ == 0)),
        ("look", () => Hub.avatarList_.Count(look => look.find_ == 0)),
        ("pair", () => Hub.toppingComboList_.Count(pair => pair.find_ == 0) + Hub.buildComboList_.Count(pair => pair.find_ == 0)),
        ("soup pair", () => Hub.soupMaterialList_.Sum(material => material.combo_.AsSpan(0, material.id_).Count((sbyte)SoupMaterial.COMBO_OK))),
        ("match", () => Player.compati_.Size()),
        // What toppings do together, seen for the first time.
        ("skill", () => Hub.ramenSkillList_.Count(skill => !skill.moves_.IsEmpty())),
        // A bowl that is by a tenth richer, more fragrant, larger or more charming than all before. Who tastes it says so.
        ("record", () => Player.newRecordParam_[Player.NEW_RECORD_RAMEN].Sum(record => (int)Math.Log(Math.Max(record, 1), 1.1))),
        ("lesson", () => Hub.customList_.Sum(pupil => pupil.open_.Count(stage => stage == 0))),
        ("trophy", () => Hub.trophyList_.Count(trophy => trophy.clear_ == 0)),
        ("rally", () => Hub.rallyList_.Sum(rally => (rally.IsFind() ? 1 : 0) + (rally.IsWin() ? 1 : 0))),
        // What a rank's points are spent on.
        ("upgrade", () => Hub.rankList_.Sum(upgrade => upgrade.data_.Sum(step => step.getNum_))),
        ("rival", () => Hub.enemyStoreList_.Sum(rival => rival.killNum_)),
        ("wish", () => Hub.wishList_.Sum(wish => (wish.find_ == 0 ? 1 : 0) + (wish.clear_ == 0 ? 1 : 0))),
        ("festival", () => Hub.fesDataList_.Sum(festival => (festival.IsFind() ? 1 : 0) + (festival.IsWin() ? 1 : 0))),
        ("contest", () => Hub.contestList_.Sum(contest => contest.block_.Count(level => level.clear_ == 0))),
    ];

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    private static JapanRegion Region => Player.GetRegion();

    /// <summary>How much of each kind there is by now.</summary>
    public static int[] Count() => [.. kinds_.Select(kind => kind.Count())];

    /// <summary>What there is more of.</summary>
    public static string Compare(int[] before, int[] now) => string.Join(", ", kinds_.Where((_, i) => now[i] > before[i]).Select(kind => kind.Kind));

    /// <summary>How much there is more of.</summary>
    public static string Count(int[] before, int[] now) => string.Join(", ", kinds_.Select((kind, i) => $"{kind.Kind} {now[i] - before[i]}"));
}
