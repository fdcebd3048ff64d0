namespace data;

/// <summary>Board-game parts.</summary>
public partial class SugorokuParts : BaseData
{
}
