namespace game;

/// <summary>Gains and losses fly to the figures that they change, cut into pieces: the more points in a piece, the larger it is drawn.</summary>
public static class GainPieces
{
    private static readonly (int Points, float Scale)[] sizes_ = [(50, 3), (25, 2), (10, 1.5f), (5, 1), (1, 1)];

    /// <summary>Cuts an amount up, the largest pieces first; all have its sign.</summary>
    public static IEnumerable<int> Cut(int amount)
    {
        foreach (var (points, _) in sizes_)
        {
            for (; Math.Abs(amount) >= points; amount -= Math.Sign(amount) * points)
            {
                yield return Math.Sign(amount) * points;
            }
        }
    }

    public static float GetScale(int piece) => Array.Find(sizes_, size => size.Points == Math.Abs(piece)).Scale;
}
