namespace data;

/// <summary>Contests.</summary>
public partial class Contest : BaseData
{
}
