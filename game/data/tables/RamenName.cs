namespace data;

/// <summary>Ramen names.</summary>
public partial class RamenName : BaseData
{
}
