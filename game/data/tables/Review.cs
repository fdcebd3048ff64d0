namespace data;

/// <summary>Critics' reviews.</summary>
public partial class Review : BaseData
{
}
