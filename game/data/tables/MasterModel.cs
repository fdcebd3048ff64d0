namespace data;

/// <summary>Shop masters.</summary>
public partial class MasterModel : BaseData
{
}
