using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>Puts houses, woods and boats on a board's landscape. The same board always gets the same ones.</summary>
public sealed class BoardScenery(BoardPlan plan, BoardLand land)
{
    private const int Cell = BoardLand.Cell, MostTrees = 230, WithLoners = 280, Tries = 30000;

    private static readonly string[] houses = ["house", "grey-house", "teal-house", "farm", "long-house"];

    private readonly Random random = new(plan.Width * plan.Height);
    private readonly List<(string Name, double X, double Y)> things = [];

    /// <summary>Things by name with the place of their foot on the board, those at the back first.</summary>
    /// <param name="landmarks">What stands there in any case.</param>
    public IEnumerable<(string Name, int X, int Y)> Place(IEnumerable<(string Name, int Column, int Row)> landmarks)
    {
        foreach (var (name, column, row) in landmarks)
        {
            var (x, y) = Middle(column, row);
            things.Add((name, x, y));
        }
        foreach (var (column, row, square) in plan.Road)
        {
            if (square == "town")
            {
                BuildHouses(column, row);
            }
            if (IsFork(column, row))
            {
                var (x, y) = Middle(column, row);
                things.Add(("signpost", x + 20, y - 8));
            }
        }
        int built = things.Count;
        Plant(1, .45, 9, 5, built, MostTrees);
        Plant(.05, -3, 30, 16, built, WithLoners);
        SetSail();
        return things.OrderBy(thing => thing.Y).Select(thing => (thing.Name, (int)Math.Round(thing.X), (int)Math.Round(thing.Y)));
    }

    private static (double X, double Y) Middle(int column, int row) => BoardLand.PlaceOf((column + .5) * Cell, (row + .5) * Cell);

    private bool IsFork(int column, int row) =>
        ((int, int)[])[(0, -1), (1, 0), (0, 1), (-1, 0)] is var ways && ways.Count(way => IsRoad(column + way.Item1, row + way.Item2)) > 2;

    private bool IsRoad(int column, int row) => plan.IsInside(column, row) && plan.SquareAt(column, row) != null;

    /// <summary>Up to three houses beside a town, behind the road where there is room.</summary>
    private void BuildHouses(int column, int row)
    {
        var (x, y) = Middle(column, row);
        int count = 0;
        foreach (var (dx, dy) in (ReadOnlySpan<(int, int)>)[(2, -25), (30, -19), (-27, -18), (-46, -6), (48, -8), (36, 22), (-34, 24), (4, 28)])
        {
            if (count < 3 && IsFree(x + dx, y + dy, 22, 12, 6))
            {
                var (a, b) = BoardLand.Under(x + dx, y + dy);
                things.Add((land.IsSnowy(a, b) ? "snow-house" : houses[random.Next(houses.Length)], x + dx, y + dy));
                count++;
            }
        }
    }

    /// <param name="dense">Where woods stand, by the noise of the ground.</param>
    private void Plant(double chance, double dense, int wide, int deep, int built, int most)
    {
        for (int i = 0; i < Tries && things.Count - built < most; i++)
        {
            double a = random.Next(-4 * Cell, (plan.Width + 4) * Cell), b = random.Next(-4 * Cell, (plan.Height + 4) * Cell);
            var (x, y) = BoardLand.PlaceOf(a, b);
            double wood = BoardLand.Noise(x * .42 + 20, y * .8 + 4) + (plan.Around(Unit(a / Cell), Unit(b / Cell)) == "forest" ? .8 : 0);
            if (wood >= dense && random.NextDouble() <= chance && IsFree(x, y, wide, deep, 4))
            {
                things.Add((TreeAt(a, b, x, y), x, y));
            }
        }
    }

    private string TreeAt(double a, double b, double x, double y)
    {
        if (land.IsSnowy(a, b))
        {
            return "snow";
        }
        return BoardLand.Noise(x * .3, y * .3 + 9) > .1 ? random.Next(2) == 0 ? "forest" : "tall-fir" : random.Next(5) switch
        {
            0 or 1 => "cherry",
            2 => "small-tree",
            _ => "plain",
        };
    }

    /// <summary>Nothing stands there yet, and it is meadow that can be seen.</summary>
    private bool IsFree(double x, double y, int wide, int deep, int height)
    {
        var (a, b) = BoardLand.Under(x, y);
        return land.InlandAt(a, b) >= 10 && land.IsMeadow(a, b, height) && FromRoad(a, b) >= 1
            && !things.Any(thing => Math.Abs(thing.X - x) < wide + (thing.Name.EndsWith("house") ? 8 : 0) && Math.Abs(thing.Y - y) < deep + (thing.Name.EndsWith("house") ? 4 : 0));
    }

    /// <summary>How far a point is from the middle of the nearest square, in squares.</summary>
    private double FromRoad(double a, double b) =>
        plan.Road.Min(square => Math.Max(Math.Abs(a / Cell - square.Column - .5), Math.Abs(b / Cell - square.Row - .5)));

    private void SetSail()
    {
        string[] ships = ["whale", "sea", "blue-boat", "sea", "blue-boat"];
        for (int i = 0, at = 0; i < Tries && at < ships.Length; i++)
        {
            double a = random.Next(-5 * Cell, (plan.Width + 5) * Cell), b = random.Next(-5 * Cell, (plan.Height + 5) * Cell);
            var (x, y) = BoardLand.PlaceOf(a, b);
            if (land.InlandAt(a, b) < -26 && !things.Any(thing => Math.Abs(thing.X - x) < 90 && Math.Abs(thing.Y - y) < 50))
            {
                things.Add((ships[at++], x, y));
            }
        }
    }
}
