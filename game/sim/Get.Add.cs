#nullable disable
namespace game;

public static partial class Get
{
    /// <summary>Gives a reward to the player. Every call gives it again.</summary>
    public static void Add(int[] scr)
    {
        var player = Hub.player_;
        switch (scr[0])
        {
            case TYPE_MONEY: player.AddMoney(Player.MONEY_TYPE_OTHER, scr[1]); break;
            case TYPE_POINT: player.AddResearchPoint(scr[1]); break;
            case TYPE_MEDAL: player.AddMedal(scr[2], scr[1]); break;
            case TYPE_PATTERN: FindPattern(Hub.storePatternList_[scr[1]]); break;
            case TYPE_BOWL: Hub.bowlList_[scr[1]].find_ = 0; break;
            case TYPE_ARRIVAL_OF_GOODS: Hub.itemList_[scr[1]].stockFlag_ = 0; break;
            case TYPE_ADD_MASTER: Hub.masterList_[scr[1]].find_ = 0; break;
            case TYPE_SUGOROKU_CARD: Hub.cardList_[scr[1]].Add(scr[2]); break;
            case TYPE_AVATAR: Hub.avatarList_[scr[1]].find_ = 0; break;
            case TYPE_FES_EVENT: player.getFesEventData_.Add(new FesEvent.Data(scr[1], scr[2], scr[3], scr[4])); break;
            default: Goods(scr)?.Add(scr[2]); break;
        }
    }

    /// <summary>How rare it is, 0 for things that have no rarity.</summary>
    public static int GetRare(int[] scr) => scr[0] switch
    {
        TYPE_ITEM => Hub.itemList_[scr[1]].rare_,
        TYPE_MAP_CHIP => Hub.chipModelList_[scr[1]].rare_,
        TYPE_SOUP or TYPE_NOODLES or TYPE_TOPPING or TYPE_SIDE_MENU => ((CookMaterial)Goods(scr)).rare_,
        TYPE_SUGOROKU_CARD => Hub.cardList_[scr[1]].rare_,
        _ => 0,
    };

    /// <summary>What kind of thing it is.</summary>
    public static string GetName(int[] scr) => scr?[0] switch
    {
        null => "？？？？？？",
        TYPE_MONEY => "お金",
        TYPE_POINT => Hub.player_.GetPointName(Player.POINT_RESOURCES),
        TYPE_MEDAL => PlayerBase.MEDAL_NAME,
        TYPE_ITEM => "アイテム",
        TYPE_STORE_EQUIP => "厨房機材",
        TYPE_MAP_CHIP => Hub.chipModelList_[scr[1]].buildType_ == ChipModel.BUILD_TYPE_ENVIRONMENT ? "環境" : "施設",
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
    public static string GetThing(int[] scr) => scr[0] switch
    {
        TYPE_PATTERN => Hub.storePatternList_[scr[1]].name_,
        TYPE_BOWL => Hub.bowlList_[scr[1]].name_,
        TYPE_ARRIVAL_OF_GOODS => Hub.itemList_[scr[1]].name_,
        TYPE_ADD_MASTER => Hub.masterList_[scr[1]].name_,
        TYPE_SUGOROKU_CARD => Hub.cardList_[scr[1]].name_,
        _ => Goods(scr)?.GetName(),
    };

    private static AppData Hub => AppData.GetInstance();

    /// <summary>The record of something that is owned in numbers, or null.</summary>
    public static BaseDataExt Goods(int[] scr) => scr[0] switch
    {
        TYPE_ITEM => Hub.itemList_[scr[1]],
        TYPE_STORE => Hub.storeDataList_[scr[1]],
        TYPE_STORE_EQUIP => Hub.storeEquipList_[scr[1]],
        TYPE_MAP_CHIP => Hub.chipModelList_[scr[1]],
        TYPE_SOUP => Hub.soupMaterialList_[scr[1]],
        TYPE_NOODLES => Hub.noodlesMaterialList_[scr[1]],
        TYPE_TOPPING => Hub.toppingList_[scr[1]],
        TYPE_SIDE_MENU => Hub.sideMenuList_[scr[1]],
        _ => null,
    };

    private static void FindPattern(StorePattern pattern)
    {
        foreach (int part in pattern.modelID_)
        {
            if (Lib.CheckLength(Hub.storePartsList_, part))
            {
                Hub.storePartsList_[part].find_ = 0;
            }
        }
    }
}
