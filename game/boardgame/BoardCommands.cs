namespace game;

// What happens on a board is a row of numbers, and is saved as it is. The first number tells the kind; what the others mean depends on it.
// These views name them over the same row, for each kind.

/// <summary>A truck's choice: to throw the dice, or to play a card.</summary>
internal readonly struct TurnChoice(int[] row)
{
    /// <summary>1 once the pause is over.</summary>
    public ref int Ready => ref row[2];

    public ref int Frame => ref row[3];

    /// <summary>The turn begins with a pause, unless the same truck chooses again.</summary>
    public int HasPause => row[4];

    /// <summary>Frames until the dice are thrown by themselves.</summary>
    public ref int Patience => ref row[5];
}

/// <summary>The dice leave the hand, roll, and lie in a row.</summary>
internal readonly struct DiceThrow(int[] row)
{
    public const int TAKES = 0, LEAVE = 1, ROLL = 2, LIE = 3;

    /// <summary>The hops of a die, and how much later each further die rolls.</summary>
    public const int HOP_1 = 8, HOP_2 = 6, HOP_3 = 6, NEXT_DIE = 2;

    public ref int Step => ref row[1];

    public ref int Frame => ref row[2];

    public ref int Sum => ref row[3];

    public int Dice => row[4];
}

/// <summary>Driving from square to square.</summary>
internal readonly struct TruckDrive(int[] row)
{
    public const int SETS_OUT = 0, ROLLS = 1, STUCK = 2;

    public ref int SquaresLeft => ref row[1];

    public ref int State => ref row[2];

    public ref int Frame => ref row[3];

    public ref int FromX => ref row[4];

    public ref int FromY => ref row[5];

    public ref int ToX => ref row[6];

    public ref int ToY => ref row[7];

    /// <summary>Squares that bad ground takes off.</summary>
    public ref int Lost => ref row[8];
}

/// <summary>The picture moves to another place.</summary>
internal readonly struct CameraRide(int[] row)
{
    public ref int HasBegun => ref row[1];

    public ref int Frame => ref row[2];

    public int FromX => row[3];

    public int FromY => row[4];

    public int ToX => row[5];

    public int ToY => row[6];
}

/// <summary>What a square does to who stops on it.</summary>
internal readonly struct SquareStop(int[] row)
{
    /// <summary>The outcomes; a branch was opened or enlarged, or it was another truck's.</summary>
    public const int NONE = -1, BRANCH = 0, MONEY = 1, POINT = 2, TAKEN = 3;

    public ref int Step => ref row[1];

    /// <summary>Frames that the outcome still shows.</summary>
    public ref int Frame => ref row[2];

    public ref int Outcome => ref row[3];

    public ref int Amount => ref row[4];
}

/// <summary>A played card comes, stands, goes, and works.</summary>
internal readonly struct CardPlay(int[] row)
{
    public const int COMES = 1, STANDS = 2, GOES = 3, WORKS = 4;

    public int Card => row[1];

    public ref int Step => ref row[2];

    public ref int Frame => ref row[3];
}

/// <summary>More fuel, stock or turns.</summary>
internal readonly struct Refill(int[] row)
{
    /// <summary>One of <see cref="Sugoroku"/>'s <c>CHARGE_</c>.</summary>
    public int Kind => row[1];

    /// <summary>0 fills up.</summary>
    public int Amount => row[2];

    public ref int Frame => ref row[4];
}

/// <summary>Drawing a card: the holder opens, cards roll by, and one stays.</summary>
internal readonly struct CardDraw(int[] row)
{
    public const int OPENS = 1, ROLLS = 2, DRAWN = 3;

    public const int ROLL_FRAMES = 40;

    public ref int Step => ref row[1];

    public ref int Frame => ref row[2];
}

/// <summary>Bad weather: the truck hops, and loses bowls.</summary>
internal readonly struct RoadStorm(int[] row)
{
    public const int HOPS = 1, LOSES = 2;

    public ref int Step => ref row[1];

    public ref int Frame => ref row[2];

    /// <summary>1 when half the load is lost, 0 when it is more.</summary>
    public int IsWeak => row[3];

    /// <summary>The truck's height in hundredths; above the ground it is negative.</summary>
    public ref int Height => ref row[4];

    /// <summary>The speed with which it leaves the ground.</summary>
    public ref int Speed => ref row[5];

    public ref int Fall => ref row[6];

    /// <summary>The bowls that are lost. While the truck hops: 1 once they fly.</summary>
    public ref int Lost => ref row[7];
}

/// <summary>A truck without stock passes a town.</summary>
internal readonly struct EmptyPassing(int[] row)
{
    public ref int Frame => ref row[1];
}

/// <summary>For some turns bowls bring double points, or towns buy double the number.</summary>
internal readonly struct TurnBonus(int[] row)
{
    public ref int Frame => ref row[1];

    /// <summary>0 for points.</summary>
    public int Kind => row[2];

    public int Turns => row[3];
}

/// <summary>A stop at those whom the player supports.</summary>
internal readonly struct SupportVisit(int[] row)
{
    public ref int Step => ref row[1];

    public ref int Frame => ref row[2];

    /// <summary>The kind of the reward, as in the table of investments.</summary>
    public ref int Kind => ref row[3];

    /// <summary>Its amount, or its place in its table.</summary>
    public ref int Value => ref row[4];
}

/// <summary>The game's end; in the last step the result is due.</summary>
internal readonly struct BoardEnd(int[] row)
{
    public const int RESULT = 2;

    public ref int Step => ref row[1];

    public ref int Frame => ref row[2];
}

/// <summary>Branch shops open or grow on the squares ahead, one after the other.</summary>
internal readonly struct TownGrowth(int[] row)
{
    public const int SQUARES = 6;

    /// <summary>1 while it shows what happened.</summary>
    public ref int Step => ref row[1];

    public ref int Frame => ref row[2];

    /// <summary>How many squares ahead.</summary>
    public ref int Place => ref row[3];

    /// <summary>1 when the shop was another truck's.</summary>
    public ref int WasTaken => ref row[4];
}
