/*
 * Holds one row of the skill table, filled by DataLoad, with an effect that grows evenly with the
 * level; GetExplain puts its value at a given level into the skill's text.
 */
namespace data;

/// <summary>A skill that clerks learn and raise.</summary>
public class ClerkSkill : BaseData
{
    public const int TYPE_COOK_UP = 0;
    public const int TYPE_SERVICE_UP = 1;
    public const int TYPE_SPEED_UP = 2;
    public const int TYPE_QUICK_BOIL = 3;
    public const int TYPE_QUICK_SOUP = 4;
    public const int TYPE_BOIL_NOODLE = 5;
    public const int TYPE_TECHNIQUE = 6;
    public const int TYPE_HP_MAINTENANCE = 7;
    public const int TYPE_QUALITY_UP = 8;
    public const int TYPE_DIFFICULT = 9;
    public const int TYPE_CHARISMA = 10;
    public const int TYPE_POPULAR = 11;
    public const int TYPE_COST_DOWN = 12;
    public const int TYPE_PRICE_DOWN = 13;
    public const int TYPE_PATIENCE = 14;
    public const int TYPE_CUSTOMER_POINT = 15;
    public const int TYPE_FINISH_UP = 16;
    public const int TYPE_ALL_UP = 17;
    public const int TYPE_LINE_POPULAR = 18;
    public const int TYPE_EXP_UP = 19;
    public const int TYPE_RIVAL_GUARD = 20;
    /// <summary>
    /// One past the last kind, so it equals the number of kinds above and must grow when one is
    /// added.
    /// </summary>
    public const int TYPE_ALL = 21;

    public string name_ = "";
    public int type_;
    public int rare_;

    /// <summary>The effect at level 0, and what each level adds.</summary>
    public int effect_, lvupAdd_;

    public string explain_ = "";

    public string GetExplain() => GetExplain(0);

    /// <summary>
    /// With effect_ at 10 and lvupAdd_ at 5, level 3 puts 10 + 3 * 5 = 25 into the text, and level
    /// 0 the bare 10.
    /// </summary>
    public string GetExplain(int lv) => Language.LT(explain_, effect_ + lv * lvupAdd_);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        type_ = sa.GetInt();
        rare_ = sa.GetInt();
        effect_ = sa.GetInt();
        lvupAdd_ = sa.GetInt();
        explain_ = sa.GetString();
    }
}
