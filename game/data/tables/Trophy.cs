namespace data;

/// <summary>Trophies.</summary>
public partial class Trophy : BaseData
{
}
