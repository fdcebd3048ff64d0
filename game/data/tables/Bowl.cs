namespace data;

/// <summary>Bowls.</summary>
public partial class Bowl : BaseData
{
}
