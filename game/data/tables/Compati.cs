namespace data;

/// <summary>Affinities.</summary>
public partial class Compati : BaseData
{
}
