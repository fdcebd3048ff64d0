namespace data;

/// <summary>Rally shops.</summary>
public partial class RallyStore : BaseData
{
}
