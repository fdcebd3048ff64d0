namespace data;

/// <summary>Japan map chips.</summary>
public partial class JapanChipModel : BaseData
{
}
