using Noren.Content.Art;

namespace Noren.Content.Tables;

/// <summary>A road to another prefecture: scenery, squares, and the investments that stand on them.</summary>
public sealed class BoardMap(IEnumerable<Cell> source, Library library)
{
    public Grid Grid { get; } = new(source, library["BoardCell"], "invest", "put");

    /// <summary>What stands on the landscape in any case, with its cell: lines like "put pagoda at 9 7".</summary>
    public IEnumerable<(string Name, int Column, int Row)> Landmarks => NotesOf("put").Select(note =>
    {
        var (column, row) = Grid.PlaceOf(note, library);
        return (library["SugorokuBack"][library.Find("SugorokuBack", note.Split(' ').ElementAt(1))].Key, column, row);
    });

    /// <summary>The board as the game reads it, for the region in which it is driven.</summary>
    public string ToText(int region)
    {
        var investments = NotesOf("invest").ToDictionary(SquareOf, note => InRegion(region, note));
        return string.Join('\n', [region.ToString(), $"{Grid.Width}\t{Grid.Height}",
            .. Grid.Cells.Select(cell => $"{Grid[cell.X, cell.Y].Line.Split('\t', 2)[1]}\t{investments.GetValueOrDefault(cell, "-1\t-1")}")]);
    }

    public bool IsRoad(int x, int y) => (uint)x < (uint)Grid.Width && (uint)y < (uint)Grid.Height && Grid[x, y]["square"] >= 0;

    /// <summary>The squares through which a truck drives for ever. Where the road forks it goes down, right, up or left, and it never turns back.</summary>
    public List<(int X, int Y)> FindLap()
    {
        (int X, int Y)[] ways = [(0, 1), (1, 0), (0, -1), (-1, 0)];
        var drive = new List<((int X, int Y) Cell, (int X, int Y) Way)> { (Grid.Cells.First(cell => IsRoad(cell.X, cell.Y)), ways[0]) };
        while (true)
        {
            var (cell, came) = drive[^1];
            int next = Array.FindIndex(ways, way => way != (-came.X, -came.Y) && IsRoad(cell.X + way.X, cell.Y + way.Y));
            if (next < 0)
            {
                throw new SourceException(Grid.At(cell.X, cell.Y), "The road has no way on from here");
            }
            var place = ((cell.X + ways[next].X, cell.Y + ways[next].Y), ways[next]);
            if (drive.IndexOf(place) is >= 0 and var start)
            {
                return [.. drive[start..].Select(square => square.Cell)];
            }
            drive.Add(place);
        }
    }

    /// <summary>The board as it is painted.</summary>
    public BoardPlan ToPlan()
    {
        var squares = Grid.Cells.ToDictionary(cell => cell, cell => Grid[cell.X, cell.Y]["square"] is >= 0 and var square ? library["SugorokuParts"][square].Key : null);
        var ground = Grid.Cells.ToDictionary(cell => cell, cell => library["SugorokuBack"][Grid[cell.X, cell.Y]["scenery"]].Key);
        foreach (var road in Grid.Cells.Where(cell => squares[cell] != null))
        {
            // Squares lie on the ground that is around them.
            ground[road] = Grid.Cells.Where(cell => squares[cell] == null && Math.Abs(cell.X - road.X) < 2 && Math.Abs(cell.Y - road.Y) < 2)
                .CountBy(cell => ground[cell]).MaxBy(kind => kind.Value).Key;
        }
        return new(Grid.Width, Grid.Height, (x, y) => ground[(x, y)], (x, y) => squares[(x, y)]);
    }

    private IEnumerable<Cell> NotesOf(string word) => Grid.Notes.Where(note => note.Text.StartsWith(word + " ", StringComparison.Ordinal));

    private (int X, int Y) SquareOf(Cell note)
    {
        var (x, y) = Grid.PlaceOf(note, library);
        return IsRoad(x, y) ? (x, y) : throw note.Error("No truck can stop here: this is beside the road");
    }

    /// <summary>The places of an investment's prefecture in the region, and of the investment in the prefecture.</summary>
    private string InRegion(int region, Cell note)
    {
        int investment = library.Find("InvestBuild", note.Split(' ').ElementAt(1));
        int[] prefectures = library["JapanRegion"][region].List("prefectures");
        int place = Array.FindIndex(prefectures, number => library["Prefecture"][number].List("investments").Contains(investment));
        return place >= 0 ? $"{place}\t{Array.IndexOf(library["Prefecture"][prefectures[place]].List("investments"), investment)}"
            : throw note.Error("No prefecture of this board's region has this investment");
    }
}
