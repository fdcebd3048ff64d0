namespace data;

/// <summary>Table affinities.</summary>
public partial class TableCompati : BaseData
{
}
