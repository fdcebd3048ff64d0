namespace data;

/// <summary>Ramen parameter formulas.</summary>
public partial class RamenCalc : BaseData
{
}
