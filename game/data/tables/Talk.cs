namespace data;

/// <summary>Talk lines.</summary>
public partial class Talk : BaseData
{
}
