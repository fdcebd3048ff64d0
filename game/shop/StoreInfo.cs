using System.Diagnostics.CodeAnalysis;

namespace game;

/// <summary>A ramen shop on a map: the player's, a rival's or a friend's. One file a concern.</summary>
public partial class StoreInfo
{
    public static AppData apdat_ => AppData.GetInstance();

    public int id_;
    public string name_ = "";

    /// <summary>The kind of shop; for the head shop that is its size.</summary>
    public int dataModelID_;

    /// <summary>The interior's parts by <see cref="StorePattern"/> slot.</summary>
    public int[] pattern_ = [];

    /// <summary>1: laid out as in the layout, 0: mirrored.</summary>
    public sbyte reverse_;

    public sbyte reserveClose_ = 1;

    /// <summary>For a rival, the side of the road that it stands on.</summary>
    public sbyte isLeftPos_ = 1;

    /// <summary>The map around it; null for a friend's shop that is only looked at.</summary>
    public ShopMap? map_;

    /// <summary>The map around a shop that stands somewhere.</summary>
    public ShopMap Map => map_ ?? throw Lacks("map");

    /// <summary>Whose shop it is, when it isn't the player's.</summary>
    public EnemyStore Rival => enemyInfo_ ?? throw Lacks("rival");

    public FriendInfo Friend => friendInfo_ ?? throw Lacks("friend");

    private InvalidOperationException Lacks(string what) => new($"The shop {name_} has no {what}.");

    public EnemyStore? enemyInfo_;
    public FriendInfo? friendInfo_;

    /// <summary>For loading.</summary>
    public StoreInfo() => ClearCaches();

    /// <summary>Founds a shop.</summary>
    /// <param name="chip">Its first cell.</param>
    /// <param name="layout">Null for the one that the kind of shop has.</param>
    public StoreInfo(ShopMap map, ShopChip chip, StoreData model, sbyte reverse, StoreDataManager.Store? layout) : this()
    {
        map_ = map;
        reverse_ = reverse;
        TakeID();
        TakeUsualBowls();
        escapeMoney_ = model.escapeMoney_;
        layout ??= model.GetModel();
        pattern_ = Lib.ArrayCopy(layout.pattern_);
        SetModel(model);
        LayOut(chip, layout);
        SetEquipment(layout, model.equip_);
        SetWall();
    }

    /// <summary>Opens a friend's shop.</summary>
    /// <param name="map">Null, like <paramref name="chip"/>, to look at the shop without a map.</param>
    public StoreInfo(ShopMap? map, ShopChip? chip, NetStoreData data) : this()
    {
        map_ = map;
        TakeID();
        reverse_ = 1;
        dataModelID_ = data.dataModelID_;
        pattern_ = Lib.ArrayCopy(data.pattern_);
        data.bowlIndex_.AsSpan(0, Math.Min(data.bowlIndex_.Length, bowlIndex_.Length)).CopyTo(bowlIndex_);
        foreach (RamenRecipe recipe in data.menu_)
        {
            AddMenu(recipe.GetCopy());
        }
        foreach (CookMaterial item in data.sideMenu_)
        {
            AddSideMenu(item);
        }
        if (map != null && chip != null)
        {
            LayOut(chip, data);
        }
        foreach (HumanClerk clerk in data.clerk_)
        {
            HumanClerk added = AddClerk(clerk.clerk_, true);
            (added.mainCategory_, added.subCategory_) = (clerk.mainCategory_, clerk.subCategory_);
        }
        SuitGuests();
    }

    /// <summary>Begins with the bowls that everybody has.</summary>
    private void TakeUsualBowls()
    {
        foreach (Bowl bowl in apdat_.bowlList_)
        {
            if (bowl.firstGet_ != 1)
            {
                bowlIndex_[bowl.type_] = bowl.id_;
            }
        }
    }

    public StoreData GetBaseModelData() => apdat_.storeDataList_[dataModelID_];

    /// <summary>The shop's first cell.</summary>
    public ShopChip? GetParentChip() => Map.GetMapChip(parentX_, parentY_);

    [MemberNotNullWhen(true, nameof(enemyInfo_))]
    public bool IsEnemyStore() => enemyInfo_ != null;

    [MemberNotNullWhen(true, nameof(friendInfo_))]
    public bool IsFriendStore() => friendInfo_ != null;

    public bool IsPlayerStore() => enemyInfo_ == null && friendInfo_ == null;

    /// <summary>What people call it. Nobody says how large the head shop is, which will grow.</summary>
    public string SpokenName => IsPlayerStore() && IsMainShop() ? "本店" : name_;

    /// <summary>The last number in the name, by which a branch is known; null without one.</summary>
    public int? GetNumber()
    {
        int end = name_.AsSpan().LastIndexOfAnyInRange('0', '9') + 1, start = name_.AsSpan(0, end).LastIndexOfAnyExceptInRange('0', '9') + 1;
        return int.TryParse(name_.AsSpan(start, end - start), out int number) ? number : null;
    }

    /// <summary>Whether it stands on the head shop's street.</summary>
    public bool IsMainShop() => apdat_.player_.IsMainShop(map_);

    /// <summary>One step of the simulation.</summary>
    public void Process()
    {
        Chores chores = Chores.None;
        foreach (ShopChip chip in equipChips_)
        {
            chores |= chip.store_?.equip_?.Process() ?? Chores.None;
        }
        chores_ = chores;
        PopularProcess();
        FadeProcess();
        LookForLacks();
    }

    /// <summary>Takes over what the kind of shop decides.</summary>
    private void SetModel(StoreData model)
    {
        dataModelID_ = model.id_;
        name_ = model.name_;
        escapeMoneyMax_ = model.escapeMoney_;
        oneDayMoneyMax_ = model.oneDayMoney_;
    }

    /// <summary>Takes the next free number, and looks for the one after it.</summary>
    private void TakeID()
    {
        ref int next = ref apdat_.save_.ints[AppData.SAVEI_STORE_BUILD_COUNT];
        id_ = next;
        do
        {
            next = (next + 1) % int.MaxValue;
        }
        while (HasStore(map_, next));
    }

    private static bool HasStore(ShopMap? map, int id)
    {
        foreach (StoreInfo store in map?.stores_ ?? new Vector<StoreInfo>())
        {
            if (store.id_ == id)
            {
                return true;
            }
        }
        return false;
    }
}
