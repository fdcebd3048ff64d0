/*
 * Applies a reward to the game's state and looks up its rarity, kind and name, in each case by
 * switching on the reward's type. The type decides whether an amount or a table row is read, so an
 * index means something only together with its type. Goods maps several types to their records;
 * Add, GetRare and GetThing fall back on it, and types that it doesn't know need cases of their
 * own. The player and the tables are reached through Hub.
 */
namespace game;

public static partial class Get
{
    /// <summary>Gives a reward to the player. Every call gives it again.</summary>
    public static void Add(Reward reward)
    {
        var player = Hub.player_;
        switch (reward.Type)
        {
            case TYPE_MONEY: player.AddMoney(Player.MONEY_TYPE_OTHER, reward.Amount); break;
            case TYPE_POINT: player.AddResearchPoint(reward.Amount); break;
            case TYPE_MEDAL: player.AddMedal(reward.Source, reward.Amount); break;
            // What changes is not the pattern's own record but the parts it is made of.
            case TYPE_PATTERN: FindPattern(Hub.storePatternList_[reward.Index]); break;
            // This sets a flag instead of adding: a second reward for the same bowl leaves find_
            // at 0, whereas the counted rewards add up.
            case TYPE_BOWL: Hub.bowlList_[reward.Index].find_ = 0; break;
            case TYPE_ARRIVAL_OF_GOODS: Hub.itemList_[reward.Index].stockFlag_ = 0; break;
            case TYPE_ADD_MASTER: Hub.masterList_[reward.Index].find_ = 0; break;
            // Cards have a count but no entry in Goods, so without this case they would reach the
            // default and be lost.
            case TYPE_SUGOROKU_CARD: Hub.cardList_[reward.Index].Add(reward.Count); break;
            case TYPE_AVATAR: Hub.avatarList_[reward.Index].find_ = 0; break;
            case TYPE_FES_EVENT: player.getFesEventData_.Add(reward.ToEvent()); break;
            // Row 4 with count 3 of TYPE_ITEM ends as Add(3) on itemList_[4]. For a type without a
            // record Goods answers null and nothing happens.
            default: Goods(reward)?.Add(reward.Count); break;
        }
    }

    /// <summary>How rare it is, 0 for things that have no rarity.</summary>
    public static int GetRare(Reward reward) => reward.Type switch
    {
        TYPE_ITEM => Hub.itemList_[reward.Index].rare_,
        TYPE_MAP_CHIP => Hub.chipModelList_[reward.Index].rare_,
        TYPE_SOUP or TYPE_NOODLES or TYPE_TOPPING or TYPE_SIDE_MENU => ((CookMaterial)Goods(reward)!).rare_,
        TYPE_SUGOROKU_CARD => Hub.cardList_[reward.Index].rare_,
        _ => 0,
    };

    /// <summary>What kind of thing it is.</summary>
    public static string GetName(Reward reward) => reward.Type switch
    {
        Reward.UNKNOWN => "？？？？？？",
        TYPE_MONEY => "お金",
        TYPE_POINT => Hub.player_.GetPointName(Player.POINT_RESOURCES),
        TYPE_MEDAL => PlayerBase.MEDAL_NAME,
        TYPE_ITEM => "アイテム",
        TYPE_STORE_EQUIP => "厨房機材",
        TYPE_MAP_CHIP => Hub.chipModelList_[reward.Index].buildType_ == ChipModel.BUILD_TYPE_ENVIRONMENT ? "環境" : "施設",
        TYPE_SOUP => "スープ素材",
        TYPE_NOODLES => "麺素材",
        TYPE_TOPPING => "トッピング",
        TYPE_SUGOROKU_CARD => "すごろくカード",
        TYPE_AVATAR => "アバター",
        TYPE_FES_EVENT => "フェスタイムテーブル",
        TYPE_SIDE_MENU => "サイドメニュー",
        _ => "",
    };

    /// <summary>The name of the thing itself; null for what is only counted.</summary>
    public static string? GetThing(Reward reward) => reward.Type switch
    {
        TYPE_PATTERN => Hub.storePatternList_[reward.Index].name_,
        TYPE_BOWL => Hub.bowlList_[reward.Index].name_,
        TYPE_ARRIVAL_OF_GOODS => Hub.itemList_[reward.Index].name_,
        TYPE_ADD_MASTER => Hub.masterList_[reward.Index].name_,
        TYPE_SUGOROKU_CARD => Hub.cardList_[reward.Index].name_,
        _ => Goods(reward)?.GetName(),
    };

    private static AppData Hub => AppData.GetInstance();

    /// <summary>The record of something that is owned in numbers, or null.</summary>
    public static BaseDataExt? Goods(Reward reward) => reward.Type switch
    {
        TYPE_ITEM => Hub.itemList_[reward.Index],
        TYPE_STORE => Hub.storeDataList_[reward.Index],
        TYPE_STORE_EQUIP => Hub.storeEquipList_[reward.Index],
        TYPE_MAP_CHIP => Hub.chipModelList_[reward.Index],
        TYPE_SOUP => Hub.soupMaterialList_[reward.Index],
        TYPE_NOODLES => Hub.noodlesMaterialList_[reward.Index],
        TYPE_TOPPING => Hub.toppingList_[reward.Index],
        TYPE_SIDE_MENU => Hub.sideMenuList_[reward.Index],
        _ => null,
    };

    private static void FindPattern(StorePattern pattern)
    {
        foreach (int part in pattern.modelID_)
        {
            // Numbers outside the parts table are skipped, so a pattern may hold them without an
            // index error.
            if (Lib.CheckLength(Hub.storePartsList_, part))
            {
                Hub.storePartsList_[part].find_ = 0;
            }
        }
    }
}
