namespace data;

/// <summary>Ranks.</summary>
public partial class Rank : BaseData
{
}
