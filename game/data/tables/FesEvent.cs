namespace data;

/// <summary>Festival events.</summary>
public partial class FesEvent : BaseData
{
}
