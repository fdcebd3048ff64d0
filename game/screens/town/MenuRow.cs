namespace form;

/// <summary>A row of the main menu, and what it opens.</summary>
/// <param name="Open">Makes what it opens.</param>
public sealed record MenuRow(string Label, Func<MyFormBase> Open)
{
    public MenuRow(string label, Func<Screen> screen) : this(label, () => screen().Open())
    {
    }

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

    /// <summary>By what name a server counts that the row was chosen; null where nobody does.</summary>
    public string? Deed { get; init; }

    /// <summary>The menu closes before the screen opens.</summary>
    public bool LeavesMenu { get; init; }

    /// <summary>Otherwise the player sees that there is something, but not what.</summary>
    public bool IsOpen => (Flag < 0 || AppData.GetInstance().player_.CheckEventFlag(Flag)) && IsReady();

    /// <summary>Somebody has spoken of it, and shows it to the player as soon as the menu is closed.</summary>
    public bool IsAboutToOpen => !IsOpen && FixEvent.IsAboutToTeach(Flag);
}
