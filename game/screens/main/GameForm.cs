namespace form;

/// <summary>The main screen, on which the game is played.</summary>
public partial class GameForm : MyFormBase
{
    /// <summary>Where the map begins on the screen: below the top bar.</summary>
    public const int VIEW_X = 0, VIEW_Y = 25;

    public const int STATE_MAIN = 0;
    public const int STATE_BUILD = 1;
    public const int STATE_DESTRUCT = 2;
    public const int STATE_BUILD_ROAD = 3;
    public const int STATE_REPLACE = 4;
    public const int STATE_AREA_DESTRUCT = 5;
    public const int STATE_BUILD_STORE = 6;
    public const int STATE_BUILD_STORE_ROAD = 7;
    public const int STATE_MAP_SELECT = 8;
    public const int STATE_ADD_WAIT_FLOOR = 9;
    public const int STATE_LOG_PAGE = 10;
    public const int STATE_BUILD_KITCHEN = 11;
    public const int STATE_BUILD_IN_STORE = 12;
    public const int STATE_SUGOROKU = 13;

    public int state_;

    /// <summary>The still layer of the map has to be drawn anew.</summary>
    public bool resetOffscreen_;

    public GameForm() : base(2)
    {
    }

    public void ResetOffscreen() => resetOffscreen_ = true;

    /// <summary>The map is shown and runs.</summary>
    public bool IsMainState() => state_ == STATE_MAIN;

    /// <summary>Whether the player builds or moves something on the map.</summary>
    public bool IsBuildState() => state_ is > STATE_MAIN and < STATE_MAP_SELECT or STATE_ADD_WAIT_FLOOR or STATE_BUILD_KITCHEN or STATE_BUILD_IN_STORE;
}
