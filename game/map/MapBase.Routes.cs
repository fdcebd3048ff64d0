namespace game;

/// <summary>The search for a way between two cells.</summary>
public abstract partial class MapBase
{
    /// <summary>Kinds of search: along free steps, through everything that can be forced, and along a queue.</summary>
    public const int C3TYPE_DEFAULT = 1, C3TYPE_FORCE = 2, C3TYPE_WAIT_FLOOR = 4;

    public const int ONE_STEP_COST = 10;

    /// <summary>The order in which the steps from a cell are tried; ways of equal cost go by it.</summary>
    private static readonly int[] stepOrder_ = [Lib.DIR_DOWN, Lib.DIR_UP, Lib.DIR_RIGHT, Lib.DIR_LEFT];

    /// <summary>The kind of the last search.</summary>
    public int c3Type_;

    private RouteNode[][] routeMap_ = [];

    /// <summary>The nodes to go on from, those with the least estimated cost first.</summary>
    private RouteNode[] queue_ = new RouteNode[256];
    private int queueHead_, queueEnd_;

    /// <summary>Where the search ends: at the goal and beside it.</summary>
    private readonly List<RouteNode> goals_ = [];

    /// <summary>What a step costs on top; never less than nothing.</summary>
    protected virtual int AddRouteCost(ChipBase chip, int angle) => 0;

    /// <summary>What a blocked step costs when it is forced; below 0 it stays blocked.</summary>
    protected virtual int AddExRouteCost(ChipBase chip, int angle) => -1;

    /// <summary>
    /// Searches from one cell toward another, and through walls if there is no other way. Arriving beside the goal
    /// is enough where a step leads out of it to there.
    /// </summary>
    /// <param name="priorityDir">The direction that the walker faces, which it rather keeps; -1 for none.</param>
    /// <returns>The nodes by row and column, until the next search.</returns>
    public RouteNode[][] GetRouteMap(int type, int xi1, int yi1, int xi2, int yi2, int priorityDir)
    {
        c3Type_ = type;
        if (!Search(xi1, yi1, xi2, yi2, priorityDir))
        {
            c3Type_ = C3TYPE_FORCE;
            Search(xi1, yi1, xi2, yi2, priorityDir);
        }
        return routeMap_;
    }

    private bool Search(int xi1, int yi1, int xi2, int yi2, int priorityDir)
    {
        ChipBase[][] chips = GetMapChips();
        ResetNodes(chips);
        MarkGoal(chips, xi2, yi2);
        RouteNode start = routeMap_[yi1][xi1];
        (start.cost_, start.hcost_) = (0, 0);
        Enqueue(start);
        int best = (start.flag_ & RouteNode.FLAG_GOAL) != 0 ? 0 : int.MaxValue;
        bool arrived = false;
        while (queueHead_ < queueEnd_)
        {
            RouteNode node = queue_[queueHead_++];
            node.flag_ = (sbyte)(node.flag_ & ~RouteNode.FLAG_QUEUE | RouteNode.FLAG_FIX);
            bool isGoal = (node.flag_ & RouteNode.FLAG_GOAL) != 0;
            if (best <= node.cost_ && (arrived || isGoal))
            {
                break;
            }
            arrived = isGoal;
            ChipBase chip = chips[node.y_][node.x_];
            foreach (int dir in stepOrder_)
            {
                best = Math.Min(best, Step(node, chip, dir, xi2, yi2, priorityDir));
            }
        }
        return best != int.MaxValue;
    }

    /// <summary>Tries a step from a node.</summary>
    /// <returns>The cost of reaching the goal by it, if it does.</returns>
    private int Step(RouteNode node, ChipBase chip, int dir, int goalX, int goalY, int priorityDir)
    {
        int cost = chip.neighborRouteCost_[ChipBase.NROUTE_DIJKSTRA][dir];
        if (cost < 0 && c3Type_ == C3TYPE_FORCE)
        {
            cost = AddExRouteCost(chip, dir);
        }
        int x = node.x_ + Lib.DIR_LIST[dir][0], y = node.y_ + Lib.DIR_LIST[dir][1];
        if (cost < 0 || !Lib.CheckLength(routeMap_, x, y))
        {
            return int.MaxValue;
        }
        bool turns = node.fromX_ == -1
            ? priorityDir != -1 && dir != priorityDir
            : x - node.x_ != node.x_ - node.fromX_ || y - node.y_ != node.y_ - node.fromY_;
        cost += node.cost_ + (turns ? 1 : 0);
        // The distance counts three times over: a good way soon is worth more here than the best one.
        int rest = (Math.Abs(x - goalX) + Math.Abs(y - goalY)) * ONE_STEP_COST * 3;
        RouteNode next = routeMap_[y][x];
        if (cost + rest > next.hcost_)
        {
            return int.MaxValue;
        }
        cost += AddRouteCost(chip, dir);
        if (cost + rest > next.hcost_)
        {
            return int.MaxValue;
        }
        (next.fromX_, next.fromY_) = (node.x_, node.y_);
        (next.cost_, next.hcost_) = (cost, cost + rest);
        Enqueue(next);
        return (next.flag_ & RouteNode.FLAG_GOAL) != 0 ? cost : int.MaxValue;
    }

    private void MarkGoal(ChipBase[][] chips, int xi, int yi)
    {
        MarkGoal(routeMap_[yi][xi]);
        for (int dir = 0; dir < Lib.DIR_LIST.Length; dir++)
        {
            int x = xi + Lib.DIR_LIST[dir][0], y = yi + Lib.DIR_LIST[dir][1];
            if (chips[yi][xi].neighborRouteCost_[ChipBase.NROUTE_DFS][dir] >= 0 && Lib.CheckLength(routeMap_, x, y))
            {
                MarkGoal(routeMap_[y][x]);
            }
        }
    }

    private void MarkGoal(RouteNode node)
    {
        node.flag_ |= RouteNode.FLAG_GOAL;
        goals_.Add(node);
    }

    /// <summary>Forgets the last search, which has touched the nodes of its queue and its goals.</summary>
    private void ResetNodes(ChipBase[][] chips)
    {
        if (routeMap_.Length != chips.Length || routeMap_[0].Length != chips[0].Length)
        {
            routeMap_ = [.. chips.Select((row, y) => row.Select((_, x) => new RouteNode(x, y)).ToArray())];
        }
        foreach (RouteNode node in queue_.AsSpan(0, queueEnd_))
        {
            node.Reset();
        }
        goals_.ForEach(node => node.Reset());
        goals_.Clear();
        (queueHead_, queueEnd_) = (0, 0);
    }

    /// <summary>Puts a node in its place. New ones go behind those of the same cost, waiting ones that became cheaper before them.</summary>
    private void Enqueue(RouteNode node)
    {
        if ((node.flag_ & RouteNode.FLAG_QUEUE) != 0)
        {
            int at = Array.IndexOf(queue_, node, queueHead_, queueEnd_ - queueHead_);
            for (; at > queueHead_ && queue_[at - 1].hcost_ >= node.hcost_; at--)
            {
                queue_[at] = queue_[at - 1];
            }
            queue_[at] = node;
            return;
        }
        if (queueEnd_ == queue_.Length)
        {
            Array.Resize(ref queue_, queue_.Length * 2);
        }
        int place = queueEnd_++;
        for (; place > queueHead_ && queue_[place - 1].hcost_ > node.hcost_; place--)
        {
            queue_[place] = queue_[place - 1];
        }
        queue_[place] = node;
        node.flag_ |= RouteNode.FLAG_QUEUE;
    }
}
