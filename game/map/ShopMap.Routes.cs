namespace game;

/// <summary>Ways around tables and counters.</summary>
public partial class ShopMap
{
    public override int CheckRoute(ChipBase chip, int angle) => ROUTE_CHECK_OK;

    public override int AddRouteCost(ChipBase chip, int angle) => throw null;

    public override int AddExRouteCost(ChipBase chip, int angle) => throw null;

    public Vector<RouteNode> GetNode(int moveType, int startX, int startY, int goalX, int goalY, int dir) => throw null;
}
