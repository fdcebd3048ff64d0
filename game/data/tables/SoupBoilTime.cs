namespace data;

/// <summary>Soup boiling times.</summary>
public partial class SoupBoilTime : BaseData
{
}
