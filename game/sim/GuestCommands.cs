namespace game;

/// <summary>Waiting in a shop's queue, as a view of the saved row of numbers.</summary>
internal readonly struct QueueWait(int[] row)
{
    public const int JOINS = 0, MOVES_UP = 1, WAITS = 2;

    public ref int Step => ref row[1];

    public ref int Impatience => ref row[2];

    public ref int Time => ref row[3];

    /// <summary>The frame of the good smell that the guest has in the nose; 0 for none.</summary>
    public ref int Smell => ref row[4];
}

/// <summary>Using a building of the town.</summary>
internal readonly struct BuildingVisit(int[] row)
{
    public const int ARRIVES = 0, ACTS = 1, LEAVES = 2;

    public ref int Step => ref row[1];

    public ref int Frame => ref row[2];

    /// <summary>How often the animation was played.</summary>
    public ref int Rounds => ref row[3];
}

/// <summary>Eating a side dish or drinking something.</summary>
internal readonly struct SideMeal(int[] row)
{
    public const int BEGINS = 0, EATS = 1, PUTS_DOWN = 2;

    public ref int Step => ref row[1];

    /// <summary>Its place among the guest's side orders.</summary>
    public ref int Place => ref row[3];

    public ref int Direction => ref row[4];
}

/// <summary>The meal, from taking the seat to leaving it.</summary>
internal readonly struct Meal(int[] row)
{
    public const int LENGTH = 19;

    /// <summary>The steps.</summary>
    public const int SET_OUT = 0, WALK = 1, SIT_DOWN = 2, CHOOSE = 3, WAIT = 4, TAKE_BOWL = 5, EAT = 6, DELIGHT = 7, SHOW_SCORE = 8, GAIN_EXP = 9,
        LEVEL_UP = 10, LEAVE = 11, HAPPY = 12, FULL = 13;

    private const int OLD_ABILITIES = 16;

    public ref int Step => ref row[1];

    public ref int Time => ref row[2];

    public ref int X => ref row[3];

    public ref int Y => ref row[4];

    public ref int Direction => ref row[5];

    /// <summary>How much was eaten; while a new level is shown, the frame of that.</summary>
    public ref int Eaten => ref row[6];

    /// <summary>One of two ways to eat.</summary>
    public ref int Mouth => ref row[7];

    public ref int Score => ref row[8];

    public ref int Exp => ref row[9];

    /// <summary>How much of the bowl was eaten, in percent.</summary>
    public ref int Ratio => ref row[10];

    public ref int Idle => ref row[11];

    public ref int IdleFrame => ref row[12];

    public ref int IdleSeb => ref row[13];

    public ref int Pose => ref row[14];

    public ref int IdleTime => ref row[15];

    /// <summary>What the kind of guest could do before the meal.</summary>
    public ref int OldAbility(int ability) => ref row[OLD_ABILITIES + ability];
}
