namespace data;

/// <summary>Board-game backgrounds.</summary>
public partial class SugorokuBack : BaseData
{
}
