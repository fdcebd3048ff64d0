namespace data;

/// <summary>Recruit templates.</summary>
public partial class ClerkCreate : BaseData
{
}
