namespace data;

/// <summary>Notices.</summary>
public partial class Notice : BaseData
{
}
