namespace data;

/// <summary>Prefectures.</summary>
public partial class Prefecture : BaseData
{
}
