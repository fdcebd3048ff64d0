namespace data;

/// <summary>Clerk types.</summary>
public partial class ClerkModel : BaseData
{
}
