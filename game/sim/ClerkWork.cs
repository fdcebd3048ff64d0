namespace game;

// A walker's commands are rows of numbers, and are saved as they are. The first number tells the kind; what the others mean depends on it.
// These views name them over the same row, for each kind.

/// <summary>A walk on the map; a way there has to be found first.</summary>
internal readonly struct Walk(int[] row)
{
    public int X => row[1];

    public int Y => row[2];

    public int Rapid => row[3];

    public int Offset => row[4];

    /// <summary>Steps until the way is searched.</summary>
    public ref int Wait => ref row[5];
}

/// <summary>What all work has: how far it has come, and the frame of its animation.</summary>
internal readonly struct Work(int[] row)
{
    public int Kind => row[0];

    public ref int Step => ref row[1];

    public ref int Frame => ref row[2];
}

/// <summary>Work at a machine: first the way there, then what is done.</summary>
internal readonly struct MachineWork(int[] row)
{
    public static implicit operator Work(MachineWork work) => new(work.Row);

    private int[] Row => row;

    public int Step => row[1];

    public ref int Time => ref row[2];

    /// <summary>Whether the clerk has set out for it.</summary>
    public ref int SetOut => ref row[3];

    /// <summary>The animation has begun for the second time.</summary>
    public ref int Again => ref row[4];
}

/// <summary>Soup and noodles on their way into bowls.</summary>
internal readonly struct BowlWork(int[] row)
{
    public static implicit operator Work(BowlWork work) => new(work.Row);

    private int[] Row => row;

    public ref int Step => ref row[1];

    public ref int Poured => ref row[3];

    public ref int SetOut => ref row[4];

    /// <summary>As many are poured in one go.</summary>
    public ref int Portions => ref row[6];
}

/// <summary>Work at a guest's table, over which the clerk leans.</summary>
internal readonly struct TableWork(int[] row)
{
    public const int ARRIVES = 0, LEANS = 1, SERVES = 2, HAS_SERVED = 3;

    public static implicit operator Work(TableWork work) => new(work.Row);

    private int[] Row => row;

    public int Kind => row[0];

    public ref int Step => ref row[1];

    /// <summary>Where the clerk stood before.</summary>
    public ref int FromX => ref row[3];

    public ref int FromY => ref row[4];

    public ref int TableFrame => ref row[5];

    public ref int TableType => ref row[Kind == HumanClerk.SCR_GET_TICKET ? 8 : 6];

    /// <summary>Where the clerk looks; -1 for where he came from.</summary>
    public ref int Direction => ref row[Kind switch { HumanClerk.SCR_GET_TICKET => 12, HumanClerk.SCR_PASS_SIDE_MENU => 8, _ => 7 }];

    /// <summary>Nothing more is carried for the guest.</summary>
    public ref int IsLast => ref row[7];
}

/// <summary>Taking an order: the bowl is sold, then side dishes are offered one by one.</summary>
internal readonly struct OrderWork(int[] row)
{
    public const int SELLS = 2, OFFERS = 3, BOWS = 4, STEPS_BACK = 5;

    public static implicit operator TableWork(OrderWork work) => new(work.Row);

    private int[] Row => row;

    public ref int Step => ref row[1];

    public ref int Time => ref row[2];

    public int FromX => row[3];

    public int FromY => row[4];

    public ref int OffersDone => ref row[6];

    public ref int OffersLeft => ref row[7];

    /// <summary>What was sold last: 1 for a side dish, 0 for a topping, and its number.</summary>
    public ref int SoldKind => ref row[9];

    public ref int SoldId => ref row[10];

    public ref int Drinks => ref row[11];
}

/// <summary>Cooking soup, one pot of a stove after the other.</summary>
internal readonly struct SoupWork(int[] row)
{
    public static implicit operator Work(SoupWork work) => new(work.Row);

    private int[] Row => row;

    public ref int Step => ref row[1];

    /// <summary>What the pot held when its turn came.</summary>
    public ref int Rest => ref row[2];

    public ref int Pot => ref row[3];

    public ref int Time => ref row[4];

    public ref int SetOut => ref row[5];

    public ref int TimeMax => ref row[6];

    /// <summary>It was begun by day.</summary>
    public ref int ByDay => ref row[7];
}

/// <summary>Sleeping, or using a device that helps.</summary>
internal readonly struct BreakWork(int[] row)
{
    public const int LOOKS_FOR_A_SPOT = 0, STANDS = 1, STEPS_ASIDE = 2, GOES_TO_BED = 3, LIES = 4, GETS_UP = 5;

    public static implicit operator Work(BreakWork work) => new(work.Row);

    private int[] Row => row;

    public ref int Step => ref row[1];

    public ref int SetOut => ref row[5];
}

/// <summary>A walk to a place where guests may come.</summary>
internal readonly struct WalkWork(int[] row)
{
    public ref int Step => ref row[1];

    public ref int X => ref row[2];

    public ref int Y => ref row[3];
}

/// <summary>Sweeping and scrubbing here and there.</summary>
internal readonly struct CleaningWork(int[] row)
{
    public const int CHOOSES = 0, WALKS = 1, CLEANS = 2, SLEEPS = 3;

    public ref int Step => ref row[1];

    public ref int Time => ref row[2];
}
