namespace data;

/// <summary>Toppings.</summary>
public partial class ToppingMaterial : BaseData
{
}
