namespace data;

/// <summary>Ramen skills.</summary>
public partial class RamenSkill : BaseData
{
}
