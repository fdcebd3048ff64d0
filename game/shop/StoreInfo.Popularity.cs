namespace game;

/// <summary>How popular the shop is and how much charisma it has: what it serves, who works there, and what stands around it.</summary>
public partial class StoreInfo
{
    public const int STORE_PARAM_POPULAR = 0;
    public const int STORE_PARAM_CHARISMA = 1;

    public const int STORE_PARAM_TYPE_VALUE = 0;
    public const int STORE_PARAM_TYPE_OLD = 1;

    /// <summary>One side dish counts like so many bowls.</summary>
    public const int SET_MENU_MAX = 8;

    private const int PARAM_MAX = 999;

    /// <summary>What the buildings around it add, and where they stand.</summary>
    public int effectPopular_, effectCharisma_;
    public Vector<ShopChip> effectChips_ = new();

    /// <summary>By parameter what meals and rushes have brought: {value, value when it last faded}.</summary>
    public int[][] storeParam_ = [new int[2], new int[2]];

    /// <summary>Answers of this frame; -1 for those not asked yet.</summary>
    public int[] storeParamCache_ = new int[2], storePartsEffectCache_ = new int[StoreParts.EFFECT_TYPE_ALL];

    /// <summary>The steps until the values may fade again.</summary>
    private int subPopCount_;

    /// <summary>The shop's popularity or charisma, 0 to 999.</summary>
    public int GetStoreParam(int type)
    {
        if (storeParamCache_[type] < 0)
        {
            bool popular = type == STORE_PARAM_POPULAR;
            int value = storeParam_[type][STORE_PARAM_TYPE_VALUE] + (popular ? GetStoreParamPopularLow() : GetStoreParamCharismaLow());
            value += value * SumSkill(popular ? ClerkSkill.TYPE_POPULAR : ClerkSkill.TYPE_CHARISMA) / 100;
            value += popular ? effectPopular_ : effectCharisma_;
            value += value * GetStorePartsEffect(popular ? StoreParts.EFFECT_TYPE_POPULAR : StoreParts.EFFECT_TYPE_CHARRISMA) / 100;
            storeParamCache_[type] = Math.Clamp(value, 0, PARAM_MAX);
        }
        return storeParamCache_[type];
    }

    /// <summary>How many of four guests would go there rather than to the player's best shop in town.</summary>
    public int GetPull()
    {
        const int GUESTS = 4;
        int popular = GetStoreParam(STORE_PARAM_POPULAR), own = 0;
        foreach (StoreInfo shop in Map.stores_)
        {
            own = shop.IsPlayerStore() ? Math.Max(own, shop.GetStoreParam(STORE_PARAM_POPULAR)) : own;
        }
        return Math.Clamp((popular * GUESTS * 2 + popular + own) / (2 * Math.Max(popular + own, 1)), 0, GUESTS);
    }

    /// <summary>The popularity that the menu alone earns.</summary>
    public int GetStoreParamPopularLow()
    {
        int taste = 0;
        if (IsEnemyStore())
        {
            foreach (EnemyStoreModel.Menu dish in enemyInfo_.menu_)
            {
                taste += dish.flavor_;
            }
        }
        else
        {
            foreach (RamenRecipe recipe in menu_)
            {
                taste += recipe.GetTaste(true);
            }
            foreach (CookMaterial item in sideMenu_)
            {
                taste += CanMake(item) ? SET_MENU_MAX * item.GetFlavor() : 0;
            }
        }
        return GetBaseModelData().popularBase_ + taste / SET_MENU_MAX;
    }

    /// <summary>The charisma that menu and clerks earn.</summary>
    public int GetStoreParamCharismaLow()
    {
        int charm = enemyInfo_?.charm_ ?? 0;
        if (!IsEnemyStore())
        {
            foreach (RamenRecipe recipe in menu_)
            {
                charm += recipe.GetCharm(true);
            }
            foreach (CookMaterial item in sideMenu_)
            {
                charm += CanMake(item) ? SET_MENU_MAX * item.GetCharm() : 0;
            }
        }
        return GetBaseModelData().charismaBase_ + GetContestClerkPoint() / 36 + charm / SET_MENU_MAX;
    }

    /// <summary>A meal with that many points changes the popularity.</summary>
    public void AddStoreParamPopular(int point) =>
        AddStoreParam(STORE_PARAM_POPULAR, point switch { >= 100 => 3, >= 80 => 1, <= 30 => -1, _ => 0 });

    public void AddStoreParam(int type, int add) =>
        storeParam_[type][STORE_PARAM_TYPE_VALUE] = Math.Max(storeParam_[type][STORE_PARAM_TYPE_VALUE] + add, 0);

    /// <summary>Forgets the buildings around the shop.</summary>
    public void ResetEffect()
    {
        effectPopular_ = effectCharisma_ = 0;
        effectChips_.Clear();
    }

    /// <summary>Sums up what the buildings around the shop add.</summary>
    public void UpdateParam()
    {
        effectPopular_ = effectCharisma_ = 0;
        foreach (ShopChip chip in effectChips_)
        {
            ChipModel model = chip.Building.GetModel();
            effectPopular_ += model.buildEffectPopular_;
            effectCharisma_ += model.buildEffectCharisma_;
        }
    }

    /// <summary>What the interior adds to one of the effects EFFECT_TYPE_* of <see cref="StoreParts"/>.</summary>
    public int GetStorePartsEffect(int type)
    {
        if (storePartsEffectCache_[type] < 0)
        {
            int effect = 0;
            foreach (int id in pattern_)
            {
                if (Lib.CheckLength(apdat_.storePartsList_, id) && apdat_.storePartsList_[id].effectType_ == type)
                {
                    effect += apdat_.storePartsList_[id].effectValue_;
                }
            }
            storePartsEffectCache_[type] = effect;
        }
        return storePartsEffectCache_[type];
    }

    /// <summary>Forgets the answers of the last frame.</summary>
    public void ClearCaches()
    {
        devices_ = null;
        Array.Fill(isSetEquipCache_, -1);
        Array.Fill(storeParamCache_, -1);
        Array.Fill(storePartsEffectCache_, -1);
    }

    /// <summary>Fame that changed by more than a tenth of what the menu earns loses a tenth, so it settles not far above that.</summary>
    private void FadeProcess()
    {
        if (--subPopCount_ >= 0)
        {
            return;
        }
        subPopCount_ = Lib.GetRand(10, 40);
        foreach (int[] param in storeParam_)
        {
            ref int value = ref param[STORE_PARAM_TYPE_VALUE], old = ref param[STORE_PARAM_TYPE_OLD];
            if (old != value && Lib.GetRatio(Math.Abs(old - value), GetStoreParamPopularLow()) > 10)
            {
                value = Math.Max(value - value * 10 / 100 - 1, 0);
                old = value;
            }
        }
    }
}
