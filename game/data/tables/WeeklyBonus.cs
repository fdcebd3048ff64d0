namespace data;

/// <summary>Weekly bonuses.</summary>
public partial class WeeklyBonus : BaseData
{
}
