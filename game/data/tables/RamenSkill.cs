/*
 * Holds one row of the skill table together with the player's progress on it. DataLoad fills the
 * fixed columns, while NewGame and Transfer handle just new_, find_ and moves_, so the rest has to
 * come from the table. AddMoveSkill filters a bowl's toppings through Helps and records the
 * combination, and Transfer checks the recorded combinations against the topping list when a game
 * is loaded.
 */
namespace data;

/// <summary>A skill that a bowl's toppings wake together.</summary>
public class RamenSkill : MarkedData
{
    /// <summary>
    /// The numbers matter: IsRallyOK tests a range of them and DrawIcon uses them as frame numbers.
    /// </summary>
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

    public string name_ = "";
    public int rank_, type_;

    /// <summary>Its strength; for some types a second one.</summary>
    public int value1_, value2_;

    /// <summary>For gradings, the kind of soup it takes.</summary>
    public int taste_;

    /// <summary>The points that the toppings must bring.</summary>
    public int toppingSkill_;

    public string explain_ = "";

    public sbyte find_ = 1;

    /// <summary>The sets of toppings that are known to wake it, the smallest first.</summary>
    public Vector<int[]> moves_ = new();

    public bool IsRallyOK() => type_ is >= TYPE_GRADING and <= TYPE_EAT_SPEED;

    public string GetExplain() => type_ == TYPE_DASH
        ? MyFormBase.LT(explain_, value1_ * 10)
        : MyFormBase.LT(explain_, $"{value1_}\t{value2_}");

    public void AddMoveSkill(Vector<RamenRecipe.Topping> toppings)
    {
        // Sorting the ids makes the same toppings in another order compare equal: 7, 3 and 3, 7
        // both become {3, 7}.
        int[] move = [.. toppings.Where(Helps).Select(topping => topping.id_).Order()];
        if (move.Length > 0 && !moves_.Any(move.SequenceEqual))
        {
            // The count of sets no longer than this one is its index: with lengths 1, 2, 3 a new
            // pair goes to index 2.
            moves_.Add(moves_.Count(known => known.Length <= move.Length), move);
        }
    }

    public void DrawIcon(Graphics g, float x, float y)
    {
        apdat_.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_RAMEN_SKILL_ICON, type_);
        apdat_.resWindow_.DrawSeb(g, x - 2, y + 9, RESWINDOW_SEB_RARE_STAR);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_MINI, rank_, x + 16, y + 9, 0, Graphics.ANCHOR_RIGHT);
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        rank_ = sa.GetInt();
        type_ = sa.GetInt();
        value1_ = sa.GetInt();
        value2_ = sa.GetInt();
        taste_ = sa.GetInt();
        toppingSkill_ = sa.GetInt();
        explain_ = sa.GetString();
    }

    public override void NewGame()
    {
        new_ = 0;
        find_ = 1;
        moves_ = new();
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref new_);
        save.Value(ref find_);
        save.IntArrays(ref moves_);
        if (save.Loading)
        {
            // Drops null sets and those with an id that the topping list lacks, so toppingList_
            // must be filled before a game is loaded.
            moves_ = [.. moves_.Where(move => move != null && move.All(apdat_.toppingList_.Has))];
        }
    }

    /// <summary>
    /// Without an entry for this type Find gives null, which fails the pattern just as a negative
    /// second number does.
    /// </summary>
    private bool Helps(RamenRecipe.Topping topping) =>
        Array.Find(topping.GetMaterial().ramenSkil_, skill => skill[0] == type_) is [_, >= 0, ..];
}
