namespace game;

/// <summary>Laying toppings, and what they wake together.</summary>
public partial class RamenRecipe
{
    public void AddTopping(Topping t) => throw null;

    public bool RemoveTopping(int index) => RemoveTopping(index, false);

    /// <summary>Puts a topping back into stock; false when there is no room for it, unless it is forced.</summary>
    public bool RemoveTopping(int index, bool force) => throw null;

    public void ToppingSort() => throw null;

    /// <summary>How many more toppings it may take.</summary>
    public int GetToppingRestNum() => throw null;

    /// <summary>Counts its toppings into a list of {topping, number}.</summary>
    public void GetTakeTopping(Vector<int[]> vec) => throw null;

    /// <summary>The points that the toppings bring for each type of skill; valid until the next call.</summary>
    public int[] GetToppingSkillPoint() => throw null;

    public Vector<RamenSkill> GetMoveToppingSkills() => throw null;

    public RamenSkill GetRamenSkill(int type) => throw null;

    /// <summary>The sums of both values of the skills of a type; valid until the next call.</summary>
    public int[] GetSkillValue(int type) => throw null;

    public void UpdateToppingComboEffect() => throw null;
}
