namespace data;

/// <summary>Event skills.</summary>
public partial class EventSkill : BaseData
{
}
