namespace game;

/// <summary>A ramen shop on a map: the player's, a rival's or a friend's.</summary>
public partial class StoreInfo
{
    public const int STORE_PARAM_POPULAR = 0;
    public const int STORE_PARAM_CHARISMA = 1;

    public const int STORE_PARAM_TYPE_VALUE = 0;
    public const int STORE_PARAM_TYPE_OLD = 1;
    public const int STORE_PARAM_TYPE_DECAY = 2;

    public const int SET_MENU_MAX = 8;

    /// <summary>How many hours a rush lasts.</summary>
    public const int STORE_POPULAR_FEVER_TIME = 6;

    public int id_;
    public string name_ = "";
    public int dataModelID_;

    /// <summary>The interior's parts by <see cref="StorePattern"/> slot.</summary>
    public int[] pattern_;

    /// <summary>1: laid out as in the layout, 0: mirrored.</summary>
    public sbyte reverse_;

    public sbyte reserveClose_ = 1;
    public sbyte isLeftPos_ = 1;

    public ShopMap map_;

    /// <summary>The shop's first cell.</summary>
    public int parentX_, parentY_;

    public ShopChip[][] chips_;
    public Vector<ShopChip> waitFloors_ = new(), equipChips_ = new(), chairChips_ = new();

    /// <summary>The bowl for each kind of dish.</summary>
    public int[] bowlIndex_ = new int[4];

    public EnemyStore enemyInfo_;
    public FriendInfo friendInfo_;

    public Vector<RamenRecipe> menu_ = new();
    public Vector<CookMaterial> sideMenu_ = new();
    public Vector<HumanClerk> clerk_ = new();
    public Vector<RamenTicket> order_ = new();
    public Vector<HumanCustomer.SideTicket> sideOrder_ = new();

    /// <summary>How many clerks do each job.</summary>
    public int clerkServiceOrderCount_, clerkServicePassCount_, clerkCookMainCount_, clerkCookSideCount_;

    /// <summary>Answers of this frame; -1 for those not asked yet.</summary>
    public int[] isSetEquipCache_ = new int[StoreEquip.TYPE_ALL];
    public int[] storePartsEffectCache_ = new int[StoreParts.EFFECT_TYPE_ALL];
    public int[] storeParamCache_ = new int[2];

    public StoreInfo()
    {
    }

    public StoreInfo(ShopMap map, ShopChip chip, StoreData model, sbyte reverse, StoreDataManager.Store layout) => throw null;

    public StoreInfo(ShopMap map, ShopChip chip, NetStoreData data) => throw null;

    public StoreData GetBaseModelData() => throw null;

    /// <summary>One step of the simulation.</summary>
    public void Process() => throw null;

    public void OneHourProcess() => throw null;

    public bool IsEnemyStore() => enemyInfo_ != null;

    public bool IsFriendStore() => friendInfo_ != null;

    public bool IsPlayerStore() => enemyInfo_ == null && friendInfo_ == null;

    public bool IsMainShop() => throw null;

    public ShopChip GetParentChip() => throw null;
}
