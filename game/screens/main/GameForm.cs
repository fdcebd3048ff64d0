namespace form;

/// <summary>The main screen, on which the game is played.</summary>
public partial class GameForm : MyFormBase
{
    /// <summary>Where the map begins on the screen: below the top bar.</summary>
    public const int VIEW_X = 0, VIEW_Y = 25;

    /// <summary>The still layer of the map has to be drawn anew.</summary>
    public bool resetOffscreen_;

    public GameForm() : base(2)
    {
    }

    public void ResetOffscreen() => resetOffscreen_ = true;

    /// <summary>The map is shown and runs.</summary>
    public bool IsMainState() => throw null;

    public void ScaleReset() => throw null;

    public void SetCursor(int x, int y) => throw null;

    /// <summary>Whether the player builds or moves something on the map.</summary>
    public bool IsBuildState() => throw null;
}
