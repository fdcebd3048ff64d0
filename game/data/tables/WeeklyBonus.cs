namespace data;

/// <summary>Weekly bonuses.</summary>
public partial class WeeklyBonus : BaseData
{
    public int type_;

    public bool check(int year, int month, int day, int week) => throw null;
}
