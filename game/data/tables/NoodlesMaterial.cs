namespace data;

/// <summary>Noodle ingredients.</summary>
public partial class NoodlesMaterial : BaseData
{
}
