namespace form;

/// <summary>A row of the main menu, and what it opens. It isn't there as long as the game has no such screen.</summary>
public sealed record MenuRow(string Label, int Type = -1)
{
    /// <summary>Makes what the row opens, when it isn't simply the screen of its type.</summary>
    public Func<MyFormBase>? Make { get; init; }

    /// <summary>The variant of the screen.</summary>
    public int Mode { get; init; }

    /// <summary>The flag of <see cref="Player"/> that opens the row; -1 for none.</summary>
    public int Flag { get; init; } = -1;

    /// <summary>What else it takes.</summary>
    public Func<bool> IsReady { get; init; } = static () => true;

    /// <summary>There is something on the screen that the player hasn't seen.</summary>
    public Func<bool> IsNew { get; init; } = static () => false;

    /// <summary>A goal that takes the story on waits there.</summary>
    public Func<bool> IsKey { get; init; } = static () => false;

    /// <summary>How much there is to see; 0 shows no number.</summary>
    public Func<int> Count { get; init; } = static () => 0;

    /// <summary>Without it the row is left out.</summary>
    public Func<bool> IsListed { get; init; } = static () => true;

    /// <summary>The weekly bonuses that are marked on the row.</summary>
    public int[] Bonuses { get; init; } = [];

    /// <summary>The menu closes before the screen opens.</summary>
    public bool LeavesMenu { get; init; }

    public bool Exists => (Make != null || Screen.Of(Type) != null) && IsListed();

    /// <summary>Otherwise the player sees that there is something, but not what.</summary>
    public bool IsOpen => (Flag < 0 || AppData.GetInstance().player_.CheckEventFlag(Flag)) && IsReady();

    public MyFormBase Open()
    {
        if (Make != null)
        {
            return Make();
        }
        var form = Screen.Of(Type)!.Open();
        form.mode_ = Mode;
        return form;
    }
}
