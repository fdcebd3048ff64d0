namespace data;

/// <summary>Shop parts.</summary>
public partial class StoreParts : BaseData
{
}
