namespace data;

/// <summary>Car parts.</summary>
public partial class CarParts : BaseData
{
}
