namespace game;

/// <summary>What somebody gets. It is a row of numbers, as saves hold it; this view names them. What they mean depends on the type.</summary>
public readonly struct Reward(int[]? row)
{
    /// <summary>The type of a reward that nobody knows yet.</summary>
    public const int UNKNOWN = -1;

    public static implicit operator Reward(int[]? row) => new(row);

    /// <summary>As saves hold it.</summary>
    internal int[]? Row => row;

    /// <summary>One of <see cref="Get"/>'s <c>TYPE_</c>.</summary>
    public int Type => row?[0] ?? UNKNOWN;

    /// <summary>How much money, or how many points or medals.</summary>
    public int Amount => row![1];

    /// <summary>The thing's place in its table.</summary>
    public int Index => row![1];

    /// <summary>How many of the thing.</summary>
    public int Count => row![2];

    /// <summary>How many there are, whatever it is.</summary>
    public int Number => Type is Get.TYPE_MONEY or Get.TYPE_POINT or Get.TYPE_MEDAL ? Amount : Count;

    /// <summary>Where medals come from.</summary>
    public int Source => row![2];

    /// <summary>It stands for any event of a festival.</summary>
    public bool IsAnyEvent => row![1] == -1;

    /// <param name="isSample">It is only drawn; otherwise it gets a number of its own.</param>
    public FesEvent.Data ToEvent(bool isSample = false) => isSample ? new(row![1], row[2], row[3], row[4], true) : new(row![1], row[2], row[3], row[4]);
}
