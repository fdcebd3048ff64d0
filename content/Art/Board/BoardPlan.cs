namespace Noren.Content.Art;

/// <summary>What lies where on a board, cell by cell, by the names of the tables: its ground, and the squares of its road.</summary>
/// <param name="SquareAt">Null beside the road.</param>
public sealed record BoardPlan(int Width, int Height, Func<int, int, string> GroundAt, Func<int, int, string?> SquareAt)
{
    /// <summary>The ground near the board goes on as its edge.</summary>
    public string Around(int column, int row) => GroundAt(Math.Clamp(column, 0, Width - 1), Math.Clamp(row, 0, Height - 1));

    public bool IsInside(int column, int row) => (uint)column < (uint)Width && (uint)row < (uint)Height;

    public IReadOnlyList<(int Column, int Row, string Square)> Road { get; } =
    [
        .. from row in Enumerable.Range(0, Height)
        from column in Enumerable.Range(0, Width)
        let square = SquareAt(column, row)
        where square != null
        select (column, row, square),
    ];
}
