namespace game;

/// <summary>What a route search knows about a cell.</summary>
public partial class RouteNode
{
    /// <summary>Settled; waiting in the queue; arriving here reaches the goal; the goal that the last search chose.</summary>
    public const sbyte FLAG_FIX = 1, FLAG_QUEUE = 2, FLAG_GOAL = 4, FLAG_LAST_GOAL = 8, FLAG_NEIGHBOR = 16;

    /// <summary>The cost from the start, and the same with the estimate to the goal.</summary>
    public int cost_, hcost_;

    public sbyte x_, y_;

    /// <summary>The cell that the best route comes from; -1 for none.</summary>
    public sbyte fromX_, fromY_;

    public sbyte flag_;

    public RouteNode()
    {
    }

    public RouteNode(int x, int y)
    {
        (x_, y_) = ((sbyte)x, (sbyte)y);
        (cost_, hcost_) = (int.MaxValue, int.MaxValue);
        (fromX_, fromY_) = (-1, -1);
    }
}
