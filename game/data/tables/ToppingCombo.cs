namespace data;

/// <summary>Two toppings that are better together.</summary>
public partial class ToppingCombo : BaseData
{
    public string name_;

    /// <summary>0: known from the start.</summary>
    public sbyte firstFind_;

    /// <summary>Two rows {kind, or the topping itself}, -1 for what doesn't count.</summary>
    public int[][] types_;

    /// <summary>What each topping of a pair adds to the bowl's parameters.</summary>
    public int[] param_;

    public sbyte new_, find_ = 1;

    /// <summary>What the pairing does on a bowl: {this, int[] bonus, Vector&lt;int[]&gt; the toppings' places as {place}}, or null.</summary>
    public object[] Check(Vector<RamenRecipe.Topping> toppings) => throw null;

    /// <summary>Lists the bowl's pairs as {this, topping, topping, int[] {times met}}.</summary>
    public void GetCheckList(Vector<RamenRecipe.Topping> toppings, Vector<object[]> output) => throw null;

    public bool _check(ToppingMaterial m1, ToppingMaterial m2) => throw null;
}
