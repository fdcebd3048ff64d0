namespace data;

/// <summary>Soup ingredients.</summary>
public partial class SoupMaterial : BaseData
{
}
