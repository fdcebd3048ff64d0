namespace data;

/// <summary>News items.</summary>
public partial class News : BaseData
{
}
