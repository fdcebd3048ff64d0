namespace data;

/// <summary>A skill that a bowl's toppings wake together.</summary>
public partial class RamenSkill : BaseData
{
    public const int TYPE_GRADING = 0;
    public const int TYPE_TASTE = 1;
    public const int TYPE_CHARM = 2;
    public const int TYPE_WOMAN = 3;
    public const int TYPE_MAN = 4;
    public const int TYPE_EAT_SPEED = 5;
    public const int TYPE_SAVING = 6;
    public const int TYPE_PRICE = 7;
    public const int TYPE_COMING = 8;
    public const int TYPE_INTEREST = 9;
    public const int TYPE_DASH = 10;
    public const int TYPE_BUSINESS = 11;
    public const int TYPE_END = 12;

    public string name_;
    public int rank_, type_;

    /// <summary>Its strength; for some types a second one.</summary>
    public int value1_, value2_;

    /// <summary>For gradings, the kind of soup it takes.</summary>
    public int taste_;

    /// <summary>The points that the toppings must bring.</summary>
    public int toppingSkill_;

    public string explain_;

    public sbyte new_, find_ = 1, newDelete_ = 1;

    /// <summary>The sets of toppings that are known to wake it, the smallest first.</summary>
    public Vector<int[]> moves_ = new();

    public bool IsRallyOK() => type_ is >= TYPE_GRADING and <= TYPE_EAT_SPEED;

    public string GetExplain() => throw null;

    public void AddMoveSkill(Vector<RamenRecipe.Topping> toppings) => throw null;

    public void DrawIcon(Graphics g, float x, float y) => throw null;
}
