namespace data;

/// <summary>Shop upgrades.</summary>
public partial class Custom : BaseData
{
}
