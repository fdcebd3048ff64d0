namespace data;

/// <summary>Map chips.</summary>
public partial class ChipModel : BaseData
{
}
