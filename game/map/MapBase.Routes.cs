namespace game;

/// <summary>The search for the cheapest way between two cells.</summary>
public abstract partial class MapBase
{
    /// <summary>Kinds of search: along free steps, through everything that can be forced, and along a queue.</summary>
    public const int C3TYPE_DEFAULT = 1, C3TYPE_FORCE = 2, C3TYPE_WAIT_FLOOR = 4;

    public const int ROUTE_CHECK_OK = 0, ROUTE_CHECK_CONTINUE = 1, ROUTE_CHECK_RETURN = 2;

    public int ONE_STEP_COST = 10;

    /// <summary>The kind of the last search.</summary>
    public int c3Type_;

    public RouteNode[][] routeMap_;

    /// <summary>The cells {column, row} that have a way out.</summary>
    public int[][] nodeIndexs_ = [];

    /// <summary>May the step be taken? One of ROUTE_CHECK_*.</summary>
    public abstract int CheckRoute(ChipBase chip, int angle);

    /// <summary>What the step costs on top.</summary>
    public abstract int AddRouteCost(ChipBase chip, int angle);

    /// <summary>What a blocked step costs when it is forced; below 0 it stays blocked.</summary>
    public abstract int AddExRouteCost(ChipBase chip, int angle);

    public virtual void UpdateNodeIndex() => throw null;

    public void ResetNode(bool force) => throw null;

    public RouteNode[][] GetRouteMap(int type, int xi, int yi) => GetRouteMap(type, xi, yi, -1, -1, -1, false, null);

    public RouteNode[][] GetRouteMap(int type, int xi, int yi, int priorityDir) =>
        GetRouteMap(type, xi, yi, -1, -1, priorityDir, false, null);

    public RouteNode[][] GetRouteMap(int type, int xi1, int yi1, int xi2, int yi2) =>
        GetRouteMap(type, xi1, yi1, xi2, yi2, -1, false, null);

    public RouteNode[][] GetRouteMap(int type, int xi1, int yi1, int xi2, int yi2, bool force) =>
        GetRouteMap(type, xi1, yi1, xi2, yi2, -1, force, null);

    public RouteNode[][] GetRouteMap(int type, int xi1, int yi1, int xi2, int yi2, int priorityDir) =>
        GetRouteMap(type, xi1, yi1, xi2, yi2, priorityDir, false, null);

    public RouteNode[][] GetRouteMap(int type, int xi1, int yi1, int xi2, int yi2, int priorityDir, bool force) =>
        GetRouteMap(type, xi1, yi1, xi2, yi2, priorityDir, force, null);

    public RouteNode[][] GetRouteMap(int type, int xi1, int yi1, int xi2, int yi2, int priorityDir, bool force, int[] goal) => throw null;
}
