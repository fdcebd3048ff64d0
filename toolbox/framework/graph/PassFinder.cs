namespace zanvo.vexa.graph;

/// <summary>
/// Finds the cheapest way over a map of costs to the nearest of some cells. Turning costs a little, so that ways are
/// straight where they can be.
/// </summary>
public sealed class PassFinder
{
    /// <summary>What a cell of cost 1 adds; a turn adds as much.</summary>
    public const int ONE_STEP_COST = 10;

    private readonly PriorityQueue<PassNode, (int Cost, int Order)> open_ = new();
    private PassNode[][] route_ = [];
    private int[][] graph_;
    private int order_;

    /// <param name="map">What each cell costs, row by row; nobody passes one below 0.</param>
    public void Init(int[][] map) => graph_ = map;

    public Location[] Search(int xi1, int yi1, int xi2, int yi2, int priorityDir) =>
        Search(xi1, yi1, new Rect(xi2, yi2, 1, 1), priorityDir);

    public Location[] Search(int xi1, int yi1, int xi2, int yi2, ref int routeCost, int priorityDir) =>
        Search(xi1, yi1, new Rect(xi2, yi2, 1, 1), ref routeCost, priorityDir);

    public Location[] Search(Location start, Location goal, int priorityDir) => Search(start.Xi, start.Yi, goal.Xi, goal.Yi, priorityDir);

    public Location[] Search(Location start, Location goal, ref int routeCost, int priorityDir) =>
        Search(start.Xi, start.Yi, goal.Xi, goal.Yi, ref routeCost, priorityDir);

    public Location[] Search(int xi, int yi, Rect goal, int priorityDir)
    {
        int cost = 0;
        return Search(xi, yi, goal, ref cost, priorityDir);
    }

    public Location[] Search(int xi, int yi, Rect goal, ref int routeCost, int priorityDir) =>
        Search(new Location(xi, yi, 0), goal, ref routeCost, priorityDir);

    public Location[] Search(Location start, Rect goal, int priorityDir)
    {
        int cost = 0;
        return Search(start, goal, ref cost, priorityDir);
    }

    public Location[] Search(Location start, Rect goal, ref int routeCost, int priorityDir)
    {
        var goals = new Location[goal.Width * goal.Height];
        for (int i = 0; i < goals.Length; i++)
        {
            goals[i] = new(goal.X + i % goal.Width, goal.Y + i / goal.Width, 0);
        }
        return Search(start, goals, ref routeCost, priorityDir);
    }

    public Location[] Search(Location start, Location[] goals, int priorityDir)
    {
        int cost = 0;
        return Search(start, goals, ref cost, priorityDir);
    }

    /// <summary>The cells from the start to the goal, both included; null when there is no way.</summary>
    /// <param name="routeCost">What the way costs in cells of cost 1; -1 without one.</param>
    /// <param name="priorityDir">Where the first step should lead; -1 wherever it likes.</param>
    public Location[] Search(Location start, Location[] goals, ref int routeCost, int priorityDir)
    {
        routeCost = -1;
        if (graph_ == null)
        {
            throw new InvalidOperationException("グラフが設定されていません");
        }
        Prepare();
        foreach (var goal in goals)
        {
            route_[goal.Yi][goal.Xi].IsGoal = true;
        }
        var first = route_[start.Yi][start.Xi];
        (first.Cost, first.Hcost) = (0, 0);
        Enter(first);
        var best = Run(goals, priorityDir);
        if (best == null)
        {
            return null;
        }
        routeCost = best.Cost / ONE_STEP_COST;
        // Steps aren't counted on the way: a cell that was reached already may get a shorter way behind it.
        var way = new List<Location>();
        for (var node = best; node != null; node = node.From)
        {
            way.Add(new(node.Xi, node.Yi, 0));
        }
        way.Reverse();
        return [.. way];
    }

    /// <summary>The nodes are made once and used by every search.</summary>
    private void Prepare()
    {
        int height = graph_.Length, width = height == 0 ? 0 : graph_[0].Length;
        if (route_.Length != height || height > 0 && route_[0].Length != width)
        {
            route_ = [.. Enumerable.Range(0, height).Select(y => Enumerable.Range(0, width).Select(x => new PassNode(x, y)).ToArray())];
        }
        foreach (var row in route_)
        {
            Array.ForEach(row, node => node.Reset());
        }
        open_.Clear();
    }

    private PassNode Run(Location[] goals, int priorityDir)
    {
        PassNode best = null;
        while (open_.TryDequeue(out var node, out var place))
        {
            // A cell to which another way was found has left its earlier place behind.
            if (place.Order != node.Place)
            {
                continue;
            }
            (node.IsQueue, node.IsFix) = (false, true);
            if (node.IsGoal && (best == null || node.Cost < best.Cost))
            {
                best = node;
            }
            if (best == null || node.Hcost < best.Hcost)
            {
                for (int dir = 0; dir < Dir.END; dir++)
                {
                    Step(node, dir, goals, priorityDir);
                }
            }
        }
        return best;
    }

    private void Step(PassNode node, int dir, Location[] goals, int priorityDir)
    {
        int x = node.Xi + Dir.CELL_OFFSET[dir][0], y = node.Yi + Dir.CELL_OFFSET[dir][1];
        if ((uint)y >= graph_.Length || (uint)x >= graph_[0].Length || graph_[y][x] < 0)
        {
            return;
        }
        int cost = node.Cost + ONE_STEP_COST * (graph_[y][x] + Turn(node, dir, priorityDir));
        int hcost = cost + Estimate(x, y, goals);
        var next = route_[y][x];
        // Of two ways that seem equal the later one is taken, as long as the search hasn't gone on from here.
        if (hcost < next.Hcost || hcost == next.Hcost && next.IsQueue)
        {
            (next.From, next.Cost, next.Hcost) = (node, cost, hcost);
            Enter(next);
        }
    }

    /// <summary>A new cell waits behind those that seem as good; one that waits already goes before them.</summary>
    private void Enter(PassNode node)
    {
        order_++;
        node.Place = node.IsQueue ? -order_ : order_;
        node.IsQueue = true;
        open_.Enqueue(node, (node.Hcost, node.Place));
    }

    private static int Turn(PassNode node, int dir, int priorityDir)
    {
        if (node.From != null)
        {
            return Dir.GetDirect(node.From.Xi, node.From.Yi, node.Xi, node.Yi, true) == dir ? 0 : 1;
        }
        return priorityDir == -1 || priorityDir == dir ? 0 : (priorityDir - dir) % 2 == 0 ? 2 : 1;
    }

    private static int Estimate(int x, int y, Location[] goals)
    {
        int nearest = int.MaxValue;
        foreach (var goal in goals)
        {
            nearest = Math.Min(nearest, Math.Abs(x - goal.Xi) + Math.Abs(y - goal.Yi));
        }
        return ONE_STEP_COST * nearest;
    }
}

/// <summary>A cell as a search sees it.</summary>
public sealed class PassNode(int xi, int yi)
{
    public int Xi { get; } = xi;

    public int Yi { get; } = yi;

    /// <summary>From the start to here.</summary>
    public int Cost { get; internal set; } = int.MaxValue;

    /// <summary>From the start over here to the nearest goal, if nothing is in the way.</summary>
    public int Hcost { get; internal set; } = int.MaxValue;

    public PassNode From { get; internal set; }

    public bool IsGoal { get; internal set; }

    /// <summary>Whether the search has gone on from here.</summary>
    public bool IsFix { get; internal set; }

    /// <summary>Whether it has still to do so.</summary>
    public bool IsQueue { get; internal set; }

    /// <summary>The cell's number among those that wait.</summary>
    internal int Place { get; set; }

    internal void Reset() =>
        (Cost, Hcost, From, IsGoal, IsFix, IsQueue) = (int.MaxValue, int.MaxValue, null, false, false, false);
}
