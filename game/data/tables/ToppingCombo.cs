namespace data;

/// <summary>Topping combinations.</summary>
public partial class ToppingCombo : BaseData
{
}
