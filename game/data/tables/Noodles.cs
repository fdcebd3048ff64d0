namespace data;

/// <summary>Noodle pictures.</summary>
public partial class Noodles : BaseData
{
}
