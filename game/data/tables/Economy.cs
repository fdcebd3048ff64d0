namespace data;

/// <summary>A trend: for a while it changes what guests pay, how fast they are, or how bowls are valued.</summary>
public class Economy : BaseData
{
    public const int TYPE_FULL_FEVER = 0;
    public const int TYPE_ONE_FEVER = 1;
    public const int TYPE_GUEST_MONEY_UP = 2;
    public const int TYPE_GUEST_MONEY_DOWN = 3;
    public const int TYPE_GUEST_WALK_UP = 4;
    public const int TYPE_GUEST_WALK_DOWN = 5;
    public const int TYPE_GUEST_EAT_UP = 6;
    public const int TYPE_GUEST_EAT_DOWN = 7;
    public const int TYPE_RAMEN_TASTE_UP = 8;
    public const int TYPE_RAMEN_TASTE_DOWN = 9;
    public const int TYPE_RAMEN_CHARM_UP = 10;
    public const int TYPE_RAMEN_CHARM_DOWN = 11;
    public const int TYPE_RAMEN_PRICE_UP = 12;
    public const int TYPE_RAMEN_PRICE_DOWN = 13;
    public const int TYPE_RAMEN_COST_UP = 14;
    public const int TYPE_RAMEN_COST_DOWN = 15;
    public const int TYPE_ITEM_GET = 17;
    public const int TYPE_POINT_GET = 18;
    public const int TYPE_SOUP_BOOM_SHYOUYU = 19;
    public const int TYPE_SOUP_BOOM_MISO = 20;
    public const int TYPE_SOUP_BOOM_TONKOTU = 21;
    public const int TYPE_SOUP_BOOM_SHIO = 22;

    public string name_ = "";
    public int rare_;

    /// <summary>The months in which it can come; empty for all.</summary>
    public int[] month_ = [];

    /// <summary>The player's rank that it needs, and its chance when drawn.</summary>
    public int rank_, ratio_;

    public int type_;

    /// <summary>In percent.</summary>
    public int effect_;

    /// <summary>One of these events begins it.</summary>
    public int[] event_ = [];

    public int GetEffectValue(int value, int plusType, int minusType) => value + (
        type_ == plusType ? value * effect_ / 100 : type_ == minusType ? value * effect_ / -100 : 0);

    public float GetEffectValue(float value, int plusType, int minusType) => value + (
        type_ == plusType ? effect_ * value / 100 : type_ == minusType ? effect_ * value / -100 : 0);

    /// <param name="cusType">0: a guest's money, 1: how fast it eats; nothing else changes.</param>
    public int GetCustomerParam(int cusType, int value) => cusType switch
    {
        0 => GetEffectValue(value, TYPE_GUEST_MONEY_UP, TYPE_GUEST_MONEY_DOWN),
        1 => GetEffectValue(value, TYPE_GUEST_EAT_UP, TYPE_GUEST_EAT_DOWN),
        _ => value,
    };

    public float GetCustomerWalkSpeed(float value) => GetEffectValue(value, TYPE_GUEST_WALK_UP, TYPE_GUEST_WALK_DOWN);

    public int GetRamenTaste(int value) => GetEffectValue(value, TYPE_RAMEN_TASTE_UP, TYPE_RAMEN_TASTE_DOWN);

    public int GetRamenCharm(int value) => GetEffectValue(value, TYPE_RAMEN_CHARM_UP, TYPE_RAMEN_CHARM_DOWN);

    public int GetRamenPrice(int value) => GetEffectValue(value, TYPE_RAMEN_PRICE_UP, TYPE_RAMEN_PRICE_DOWN);

    public int GetRamenCost(int value) => GetEffectValue(value, TYPE_RAMEN_COST_UP, TYPE_RAMEN_COST_DOWN);

    public bool IsBoomSoupType(int soup) => soup is >= 0 and <= 3 && type_ == TYPE_SOUP_BOOM_SHYOUYU + soup;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        rare_ = sa.GetInt();
        month_ = sa.GetIntArray();
        rank_ = sa.GetInt();
        ratio_ = sa.GetInt();
        type_ = sa.GetInt();
        effect_ = sa.GetInt();
        event_ = sa.GetIntArray();
    }
}
