namespace data;

/// <summary>Topics.</summary>
public partial class Topics : BaseData
{
}
