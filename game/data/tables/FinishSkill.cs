namespace data;

/// <summary>Finishing skills.</summary>
public partial class FinishSkill : BaseData
{
}
