using System.Diagnostics.CodeAnalysis;

namespace game;

/// <summary>A guest's order: the bowl as it was when it was ordered, whatever becomes of the recipe.</summary>
public class RamenTicket : IBowlSkills
{
    public const int STATE_ORDER_WAIT = 0;
    public const int STATE_BOIL = 1;
    public const int STATE_BOIL_END = 2;
    public const int STATE_IN_THE_SOUP = 3;
    public const int STATE_COMPLETE = 4;
    public const int STATE_EAT_CUSTOMER = 5;

    private static readonly int[] skillValue_ = new int[2];

    public HumanCustomer human_ = null!;

    /// <summary>The shop; null after loading.</summary>
    public StoreInfo? storeInfo_;

    public string name_ = "";
    public int mainType_;

    /// <summary>The bowl's place on the menu, which colours the ticket; -1 before the order.</summary>
    public int color_;

    /// <summary>A skill of the order's own; -1 for none.</summary>
    public int skillID_;

    public int[] param_ = new int[RamenRecipe.PARAM_LIST.Length];
    public int taste_, charm_, difficult_;
    public int salePrice_, costPrice_;
    public int[]? toppings_;
    public NoodlesRecipe? noodles_;
    public SoupRecipe? soup_;

    /// <summary>0 while the bowl is on the clerk's tray.</summary>
    public sbyte show_;

    /// <summary>Toppings that the guest bought besides.</summary>
    public Vector<ToppingMaterial> addToppinng_ = new();

    public Vector<RamenSkill> toppingSkill_ = new();
    public int state_;

    /// <summary>What a rival's shop serves; null for a bowl of the player's.</summary>
    public EnemyStoreModel.Menu? enemyMenu_;

    public int GetEatVolumeTmp_;

    private static AppData apdat_ => AppData.GetInstance();

    private int Thickness => noodles_?.thickType_ ?? NoodlesRecipe.THICK_TYPE_NORMAL;

    private RamenSkill? OwnSkill => apdat_.ramenSkillList_.At(skillID_);

    public RamenTicket()
    {
    }

    public RamenTicket(HumanCustomer human, StoreInfo? info)
    {
        human_ = human;
        storeInfo_ = info;
        color_ = -1;
    }

    /// <summary>Takes down a bowl of the player's or of a rival's.</summary>
    public void SetTicketInfo(object r, int index)
    {
        color_ = index;
        if (r is RamenRecipe recipe)
        {
            Take(recipe);
        }
        else if (r is EnemyStoreModel.Menu menu)
        {
            Take(menu);
        }
    }

    public bool IsSet() => color_ != -1;

    [MemberNotNullWhen(true, nameof(enemyMenu_))]
    public bool IsEnemyTicket() => enemyMenu_ != null;

    public int GetTaste() => enemyMenu_?.flavor_ ?? taste_;

    public int GetCharm() => enemyMenu_?.charm_ ?? charm_;

    public int GetDifficult() => IsEnemyTicket() ? (enemyMenu_.flavor_ + enemyMenu_.charm_) / 2 : difficult_;

    public int GetSoupFeatureIndex() => enemyMenu_?.genre_ ?? soup_?.GetFeatureIndex() ?? 0;

    public int GetBoilTime(StoreEquip equip) => IsEnemyTicket() ? equip.boilTime_ : equip.boilTime_.Raised(15 * Thickness + 15);

    public int GetEatVolume()
    {
        if (IsEnemyTicket())
        {
            return enemyMenu_.volume_;
        }
        if (GetEatVolumeTmp_ == 0)
        {
            var volume = param_[RamenRecipe.PARAM_VOLUME].Raised(15 * Thickness);
            GetEatVolumeTmp_ = 100 * volume.Lowered(GetSkillValue(RamenSkill.TYPE_EAT_SPEED)[0]);
        }
        return GetEatVolumeTmp_;
    }

    public int GetClerkSkillValue(int skillType) => storeInfo_?.SumSkill(skillType) ?? 0;

    public RamenSkill? GetRamenSkill(int type)
    {
        if (OwnSkill is { } own && own.type_ == type)
        {
            return own;
        }
        foreach (var skill in toppingSkill_)
        {
            if (skill.type_ == type)
            {
                return skill;
            }
        }
        return null;
    }

    public bool IsRamenSkill(int type) => GetRamenSkill(type) != null;

    /// <summary>The sums of both values of the skills of a type; valid until the next call.</summary>
    public int[] GetSkillValue(int type)
    {
        Array.Clear(skillValue_);
        Count(OwnSkill, type);
        foreach (var skill in toppingSkill_)
        {
            Count(skill, type);
        }
        return skillValue_;
    }

    /// <param name="human">Whose order it is.</param>
    public void Transfer(SaveStream save, HumanCustomer human)
    {
        human_ = human;
        save.Value(ref mainType_);
        save.Value(ref color_);
        save.Value(ref skillID_);
        save.Ints(ref param_, RamenRecipe.PARAM_LIST.Length);
        save.Value(ref salePrice_);
        save.Value(ref costPrice_);
        save.Value(ref state_);
        save.OptionalInts(ref toppings_);
        save.Optional(ref noodles_);
        save.Optional(ref soup_);
        save.Value(ref show_);
        save.Optional(ref enemyMenu_);
        save.Rows(ref addToppinng_, apdat_.toppingList_);
        save.Value(ref name_);
        save.Rows(ref toppingSkill_, apdat_.ramenSkillList_);
        save.Value(ref taste_);
        save.Value(ref charm_);
        save.Value(ref difficult_);
        if (save.Loading)
        {
            toppings_ = toppings_ == null ? null : Array.FindAll(toppings_, apdat_.toppingList_.Has);
            soup_?.parent_ = this;
        }
    }

    private void Take(RamenRecipe recipe)
    {
        mainType_ = recipe.mainType_;
        skillID_ = -1;
        name_ = recipe.name_;
        toppingSkill_ = new();
        foreach (var skill in recipe.toppingSkill_)
        {
            toppingSkill_.Add(skill);
        }
        param_ = new int[RamenRecipe.PARAM_LIST.Length];
        for (var i = 0; i < param_.Length; i++)
        {
            param_[i] = recipe.GetParam(i);
        }
        toppings_ = [.. recipe.topping_.Select(topping => topping.id_)];
        noodles_ = recipe.noodles_.GetCopy();
        soup_ = recipe.soup_.GetCopy();
        salePrice_ = recipe.GetSalePrice();
        costPrice_ = recipe.GetCostPrice();
        taste_ = recipe.GetTaste(true);
        charm_ = recipe.GetCharm(true);
        difficult_ = recipe.GetDifficult();
    }

    private void Take(EnemyStoreModel.Menu menu)
    {
        enemyMenu_ = menu.GetCopy();
        mainType_ = menu.mainType_;
        skillID_ = -1;
        param_ = new int[RamenRecipe.PARAM_LIST.Length];
        toppings_ = [];
        noodles_ = null;
        soup_ = null;
        salePrice_ = menu.price_;
        costPrice_ = 0;
    }

    private static void Count(RamenSkill? skill, int type)
    {
        if (skill?.type_ == type)
        {
            skillValue_[0] += skill.value1_;
            skillValue_[1] += skill.value2_;
        }
    }
}
