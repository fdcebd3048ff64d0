namespace game;

/// <summary>What a search for a way knows about a cell.</summary>
public class RouteNode
{
    /// <summary>Reached at its least cost; waiting in the queue; arriving here is as good as reaching the goal.</summary>
    public const sbyte FLAG_FIX = 1, FLAG_QUEUE = 2, FLAG_GOAL = 4;

    /// <summary>The cost from the start, and the same with the estimate to the goal.</summary>
    public int cost_, hcost_;

    public sbyte x_, y_;

    /// <summary>The cell that the best way comes from; -1 for none.</summary>
    public sbyte fromX_, fromY_;

    public sbyte flag_;

    public RouteNode(int x, int y)
    {
        (x_, y_) = ((sbyte)x, (sbyte)y);
        Reset();
    }

    public void Reset()
    {
        (cost_, hcost_, flag_) = (int.MaxValue, int.MaxValue, 0);
        (fromX_, fromY_) = (-1, -1);
    }
}
