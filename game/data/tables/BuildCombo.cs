namespace data;

/// <summary>Building combinations.</summary>
public partial class BuildCombo : BaseData
{
}
