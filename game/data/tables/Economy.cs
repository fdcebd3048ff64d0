namespace data;

/// <summary>Economic trends.</summary>
public partial class Economy : BaseData
{
}
