namespace data;

/// <summary>Scripted events.</summary>
public partial class FixEvent : BaseData
{
}
