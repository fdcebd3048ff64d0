namespace game;

/// <summary>From a route over cells to the points that a walker passes.</summary>
public abstract partial class MapBase
{
    /// <summary>The cells and the points of the last walk.</summary>
    public readonly CacheArray<RouteNode> way_ = new();
    public readonly CacheArray<int[]> lines_ = new();

    public CacheArray<int[]> MoveStart(
        int moveType, int startX, int startY, int goalX, int goalY, int dir, int offset, int chipOfX, int chipOfY) =>
        MoveStart(this, moveType, startX, startY, goalX, goalY, dir, offset, chipOfX, chipOfY);

    public virtual CacheArray<int[]> MoveStart(
        MapBase map, int moveType, int startX, int startY, int goalX, int goalY, int dir, int offset, int chipOfX, int chipOfY) => throw null;
}
