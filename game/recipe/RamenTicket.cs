namespace game;

/// <summary>A guest's order: the bowl as it was when it was ordered, whatever becomes of the recipe.</summary>
public partial class RamenTicket
{
    public const int STATE_ORDER_WAIT = 0;
    public const int STATE_BOIL = 1;
    public const int STATE_BOIL_END = 2;
    public const int STATE_IN_THE_SOUP = 3;
    public const int STATE_COMPLETE = 4;
    public const int STATE_EAT_CUSTOMER = 5;

    public HumanCustomer human_;

    /// <summary>The shop; null after loading.</summary>
    public StoreInfo storeInfo_;

    public string name_ = "";
    public int mainType_;

    /// <summary>The bowl's place on the menu, which colours the ticket; -1 before the order.</summary>
    public int color_;

    /// <summary>A skill of the order's own; -1 for none.</summary>
    public int skillID_;

    public int[] param_;
    public int taste_, charm_, difficult_;
    public int salePrice_, costPrice_;
    public int[] toppings_;
    public NoodlesRecipe noodles_;
    public SoupRecipe soup_;

    /// <summary>0 while the bowl is on the clerk's tray.</summary>
    public sbyte show_;

    /// <summary>Toppings that the guest bought besides.</summary>
    public Vector<ToppingMaterial> addToppinng_ = new();

    public Vector<RamenSkill> toppingSkill_ = new();
    public int state_;

    /// <summary>What a rival's shop serves; null for a bowl of the player's.</summary>
    public EnemyStoreModel.Menu enemyMenu_;

    public int GetEatVolumeTmp_;

    public RamenTicket()
    {
    }

    public RamenTicket(HumanCustomer human, StoreInfo info)
    {
        human_ = human;
        storeInfo_ = info;
        color_ = -1;
    }

    /// <summary>Takes down a bowl of the player's or of a rival's.</summary>
    public void SetTicketInfo(object r, int index) => throw null;

    public bool IsSet() => color_ != -1;

    public bool IsEnemyTicket() => enemyMenu_ != null;

    public int GetTaste() => throw null;

    public int GetCharm() => throw null;

    public int GetDifficult() => throw null;

    public int GetSoupFeatureIndex() => throw null;

    public int GetBoilTime(StoreEquip equip) => throw null;

    public int GetEatVolume() => throw null;

    public int GetClerkSkillValue(int skillType) => throw null;

    public RamenSkill GetRamenSkill(int type) => throw null;

    public bool IsRamenSkill(int type) => GetRamenSkill(type) != null;

    /// <summary>The sums of both values of the skills of a type; valid until the next call.</summary>
    public int[] GetSkillValue(int type) => throw null;

    public void Save(OutputStream os) => throw null;

    public void Load(InputStream ism, HumanCustomer human) => throw null;
}
