/*
 * Adds to the sold goods the split into food and drink, the experience curve and the order of the
 * table's columns.
 */
namespace data;

/// <summary>A dish or a drink beside the bowls.</summary>
public partial class SideMenu : SoldMaterial
{
    public const int MAIN_TYPE_FOOD = 0;
    public const int MAIN_TYPE_DRINK = 1;

    public int mainType_;

    /// <summary>
    /// Level 1 gives 126 and level 2 gives 254; 125L keeps the product in long.
    /// </summary>
    public override long GetLvExp(int lv) => lv * (lv + 125L);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        mainType_ = sa.GetInt();
        // This column isn't used but must be read, or the following ones would shift.
        _ = sa.GetInt();
        iconU_ = sa.GetInt();
        iconV_ = sa.GetInt();
        firstGet_ = sa.GetInt();
        rare_ = sa.GetInt();
        LoadPrices(sa);
        LoadQualities(sa);
        explain_ = sa.GetString();
    }
}
