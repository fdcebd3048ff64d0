namespace main;

/// <summary>Geometry of the maps and questions about those who walk there.</summary>
public partial class AppData
{
    public int[] GetCrossPoint(int x1, int y1, int x2, int y2, bool side) => throw null;
    public RouteNode GetNearNeighborNode(MapBase map, RouteNode[][] nodeMap, int x, int y, int routeType) => throw null;
    public ChipBase GetLowestMapChip(MapBase map, RouteNode[][] nodeMap, int xi, int yi) => throw null;
    public static int GetMapTypeID(MapBase map) => map is ShopMap ? 0 : -1;
    public bool IsHumanCustomerHomeState() => throw null;
    public void ForceReturnCustomer(int mapType) => throw null;
    public int[] GetVisitOrderPosition(MapBase map, int ax, int ay, int index, int dir) => throw null;
}
