namespace data;

/// <summary>Clerk skills.</summary>
public partial class ClerkSkill : BaseData
{
}
