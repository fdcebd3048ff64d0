namespace data;

/// <summary>Event messages.</summary>
public partial class EvMessage : BaseData
{
}
