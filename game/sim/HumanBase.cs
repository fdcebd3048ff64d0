namespace game;

/// <summary>Whoever walks on a shop map.</summary>
public abstract partial class HumanBase : ScriptObjectBase
{
    public const float DEFAULT_SPEED = 2.23f;
    public const float BASE_SPEED = DEFAULT_SPEED;

    public const int SCR_MOVE = 0;
    public const int SCR_MOVE_STEP = 1;
    public const int SCR_MOVE_ROUTE = 2;
    public const int SCR_MOVE_ACL = 3;
    public const int SCR_ROTATE = 4;
    public const int SCR_STATE = 5;
    public const int SCR_REMOVE = 6;
    public const int SCR_WAIT = 7;
    public const int SCR_ANIMATION = 8;
    public const int SCR_FUKIDASHI = 9;
    public const int SCR_HIDE = 10;
    public const int SCR_MOVE_MARGIN = 11;
    public const int SCR_MOVE_ROUTE_2 = 12;

    public const int SCRIPT_STATE_NEXT = 0;
    public const int SCRIPT_STATE_CONTINUE = 1;
    public const int SCRIPT_STATE_RETURN = 2;
    public const int SCRIPT_STATE_DEAD = 3;

    public const int UPDATE_STATE_NONE = 0;
    public const int UPDATE_STATE_CANCEL = 1;
    public const int UPDATE_STATE_DEAD = 2;

    /// <summary>How far below a cell's centre those stand who wait at a building.</summary>
    public static int humanMoveOffset_ = 10;

    public static int callGetMoveSpeed_, callGetUnderChipCount_;

    /// <summary>Unique among all walkers.</summary>
    public int id_;

    /// <summary>Without a map the walker stands still.</summary>
    public ShopMap map_;

    public int flag_;

    /// <summary>Steps for which it stays invisible.</summary>
    public int hideCount_;

    /// <summary>The kind of route search to start with, and the one that found the last route.</summary>
    public int moveState_ = MapBase.C3TYPE_DEFAULT, moveType_;

    /// <summary>The cell at which the last route ends.</summary>
    public int moveGoalX_, moveGoalY_;

    public int processStep_;
    public sbyte new_;

    /// <summary>A picture of the feelings above the head; -1 for none.</summary>
    public int feelingIcon_ = -1, feelingTime_;

    /// <summary>Steps for which the walker still complains that it is slowed down; -1 for none.</summary>
    public int slowBalloon_ = -1;

    public int loopFrame_;

    /// <summary>Moves the picture for this step.</summary>
    public int drawAddX_, drawAddY_;

    public int depth_;

    /// <summary>Set by the map while it draws the walker.</summary>
    public bool isViewArea_;

    public sbyte newDelete_ = 1;

    /// <summary>Standing still.</summary>
    public bool drawInfoIsStop_;

    /// <summary>Whether <see cref="underChip_"/> belongs to <see cref="underX_"/>, <see cref="underY_"/>.</summary>
    public bool underCheck_;

    public int underX_, underY_;
    public ChipBase underChip_;
}
