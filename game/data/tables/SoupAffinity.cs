namespace data;

/// <summary>Soup affinities.</summary>
public partial class SoupAffinity : BaseData
{
}
