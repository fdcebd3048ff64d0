namespace Noren.Content.Tables;

// How people walk in a shop, by the rules of the game.
public sealed partial class Layout
{
    /// <summary>The sides of a cell in the game's order: up, right, down, left.</summary>
    private static readonly (int X, int Y)[] sides = [(0, -1), (1, 0), (0, 1), (-1, 0)];

    /// <summary>All cells to which a way leads, the first one included.</summary>
    public HashSet<(int X, int Y)> Reachable((int X, int Y) start)
    {
        var reached = new HashSet<(int X, int Y)> { start };
        var next = new Queue<(int X, int Y)>(reached);
        while (next.TryDequeue(out var cell))
        {
            for (int side = 0; side < sides.Length; side++)
            {
                var neighbour = (cell.X + sides[side].X, cell.Y + sides[side].Y);
                if (IsInside(neighbour) && !ClosedSides(cell).Contains(side) && !ClosedSides(neighbour).Contains((side + 2) % 4) && reached.Add(neighbour))
                {
                    next.Enqueue(neighbour);
                }
            }
        }
        return reached;
    }

    /// <summary>Whether one can step from a cell onto floor where nothing stands.</summary>
    public bool HasFreeFloorBeside((int X, int Y) cell) => sides.Any(side => IsFreeFloor((cell.X + side.X, cell.Y + side.Y)));

    private bool IsFreeFloor((int X, int Y) cell) =>
        IsInside(cell) && Grid[cell.X, cell.Y] is var row && row["floor"] == StorePart.Floor && row["object"] == StorePart.Nothing;

    private bool IsInside((int X, int Y) cell) => cell.X >= 0 && cell.Y >= 0 && cell.X < Grid.Width && cell.Y < Grid.Height;

    /// <summary>Sides that a wall, a counter, a table or equipment closes.</summary>
    private IEnumerable<int> ClosedSides((int X, int Y) cell)
    {
        var row = Grid[cell.X, cell.Y];
        int frame = row["frame"];
        IEnumerable<int> byObject = row["object"] switch
        {
            StorePart.TicketMachine => [frame / 2],
            StorePart.Counter when frame >= 4 => [(frame + 1) % 4, (frame + 2) % 4],
            StorePart.Counter or StorePart.Table => [(frame + 2) % 4],
            _ => [],
        };
        IEnumerable<int> byEquipment = row["faces"] > 0 ? [row["faces"] == 1 ? 3 : 0] : [];
        return [.. Walls(cell), .. byObject, .. byEquipment];
    }

    /// <summary>Floors have walls where the shop ends, but not beside the entrance. A cell shows two of them at most.</summary>
    private int[] Walls((int X, int Y) cell)
    {
        if (Grid[cell.X, cell.Y]["floor"] < 0)
        {
            return [];
        }
        int[] walls = [.. Enumerable.Range(0, 4).Where(side => IsWall((cell.X + sides[side].X, cell.Y + sides[side].Y)))];
        int[][] corners = [[3, 0], [0, 1], [1, 2], [2, 3]];
        return corners.FirstOrDefault(corner => corner.All(walls.Contains)) ?? walls[Math.Max(0, walls.Length - 1)..];
    }

    private bool IsWall((int X, int Y) neighbour) =>
        !IsInside(neighbour) || Grid[neighbour.X, neighbour.Y] is var row && row["floor"] < 0 && row["object"] != StorePart.Entrance;
}
