namespace data;

/// <summary>What a soup's taste and the noodles' properties give to a bowl.</summary>
public partial class RamenCalc : BaseData
{
    /// <summary>By property of the noodles: formulas "parameter,term,term…" in postfix order.</summary>
    public string[][] calc_;

    /// <summary>What the meeting of a noodle property with this taste gives, as {parameter, gain}.</summary>
    public Vector<int[]> GetParam(int noodlesType, SoupRecipe soup, NoodlesRecipe noodles) => throw null;
}
