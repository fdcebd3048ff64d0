namespace data;

/// <summary>Medal-shop items.</summary>
public partial class MedalItem : BaseData
{
}
