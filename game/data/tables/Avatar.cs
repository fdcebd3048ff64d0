namespace data;

/// <summary>Avatars.</summary>
public partial class Avatar : BaseData
{
}
