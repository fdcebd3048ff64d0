namespace data;

/// <summary>Name parts.</summary>
public partial class NameData : BaseData
{
}
