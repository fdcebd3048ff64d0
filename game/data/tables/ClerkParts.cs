namespace data;

/// <summary>Clerk parts.</summary>
public partial class ClerkParts : BaseData
{
}
