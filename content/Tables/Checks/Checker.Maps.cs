namespace Noren.Content.Tables;

// Whether shops find room on the maps, and guests their way.
public sealed partial class Checker
{
    private const int InsideGround = 1, FrontGround = 2, RivalGround = 4, FriendGround = 5;
    private const int OutsideFloor = 0, Road = 2, Sidewalk = 3, Entrance = 5;
    private const int QueueCells = 4, LeastRoad = 24;

    private void CheckStreets()
    {
        foreach (var prefecture in Rows("Prefecture"))
        {
            Expect(prefecture["street"] > 0, prefecture, "The first map is the town");
        }
        foreach (var map in library.Maps.Where((_, number) => number > 0 && library.IsPlanWritten("maps", number)))
        {
            results.Collect(() => CheckStreet(map));
        }
    }

    private void CheckStreet(ShopMap map)
    {
        var grid = map.Grid;
        var walked = Walked(map);
        var inside = grid.Cells.Where(cell => map.GroundAt(cell) == InsideGround).ToArray();
        if (inside.Length == 0)
        {
            throw new SourceException(grid.Place, "The street has no site for the head shop");
        }
        var (x, y) = inside[^1];
        foreach (var shop in Rows("StoreData").Take(HeadShops))
        {
            var plan = library.Layouts[shop["layout"]].Grid;
            int left = x - plan.Width + 1, top = y - plan.Height + 2;
            bool fits = top >= 0 && y + 1 < grid.Height && plan.Cells.Where(cell => cell.Y < plan.Height - 1)
                .All(cell => inside.Contains((left + cell.X, top + cell.Y)));
            int machine = left + plan.Cells.First(cell => plan[cell.X, cell.Y]["object"] == StorePart.TicketMachine).X;
            bool canQueue = fits && Enumerable.Range(1, QueueCells).All(i => walked.Contains((machine - i, y + 1)));
            if (!fits || !canQueue)
            {
                throw new SourceException(grid.Place, fits ? $"Guests of {shop.Key} can't queue to the left of its front" : $"{shop.Key} doesn't fit here");
            }
        }
        var friends = grid.Cells.Where(cell => map.GroundAt(cell) == FriendGround).ToHashSet();
        var largest = library.Layouts[library["StoreData"][HeadShops - 1]["layout"]].Grid;
        if (friends.Count == 0 || friends.Max(cell => cell.X) - friends.Min(cell => cell.X) + 1 is var width && width < largest.Width
            || friends.Max(cell => cell.Y) - friends.Min(cell => cell.Y) + 1 is var height && height < largest.Height - 1 || width * height != friends.Count
            || !walked.Contains((friends.Min(cell => cell.X), friends.Max(cell => cell.Y) + 1)))
        {
            throw new SourceException(grid.Place, "Friends need a full rectangle as large as the largest head shop, with a pavement below");
        }
    }

    private void CheckTown()
    {
        var map = library.Maps[0];
        var grid = map.Grid;
        var walked = Walked(map);
        var gates = grid.Cells.Where(cell => map.KindAt(cell) == Entrance).ToArray();
        Expect(gates.Any(gate => walked.Contains((gate.X, gate.Y + 1))), "MapCell", "No way leads to an entrance of the town");
        Expect(map.Shops.Any(shop => library["StoreData"][shop.Model]["kind"] == 1), "MapCell", "The town needs a first branch");
        foreach (var rival in Rows("EnemyStoreModel"))
        {
            var plan = library.Layouts[library["StoreData"][rival["shop"]]["layout"]].Grid;
            bool fits = grid.Cells.Any(cell => map.GroundAt(cell) == RivalGround && cell.X + 1 < grid.Width && map.GroundAt((cell.X + 1, cell.Y)) == FrontGround
                && cell.X + 2 >= plan.Width && cell.Y + plan.Height <= grid.Height && walked.Contains((cell.X + 1, cell.Y)));
            Expect(fits, rival, "No site in the town is large enough for this shop");
        }
    }

    /// <summary>Where guests get to, from whichever edge of a map they come.</summary>
    private static HashSet<(int X, int Y)> Walked(ShopMap map)
    {
        var grid = map.Grid;
        if (map.KindAt((grid.Width - 1, grid.Height - 1)) == OutsideFloor)
        {
            throw new SourceException(grid.At(grid.Width - 1, grid.Height - 1), "The last corner mustn't be pavement, or nobody comes from there");
        }
        var edge = grid.Cells.Where(cell => (cell.X == 0 || cell.Y == 0 || cell.X == grid.Width - 1 || cell.Y == grid.Height - 1)
            && map.KindAt(cell) == OutsideFloor).ToArray();
        var reached = edge.Take(1).ToHashSet();
        var next = new Queue<(int X, int Y)>(reached);
        while (next.TryDequeue(out var cell))
        {
            foreach (var (x, y) in ((int, int)[])[(cell.X, cell.Y - 1), (cell.X + 1, cell.Y), (cell.X, cell.Y + 1), (cell.X - 1, cell.Y)])
            {
                if (x >= 0 && y >= 0 && x < grid.Width && y < grid.Height && CanStep(map.KindAt(cell), map.KindAt((x, y))) && reached.Add((x, y)))
                {
                    next.Enqueue((x, y));
                }
            }
        }
        if (edge.Length == 0)
        {
            throw new SourceException(grid.Place, "No pavement reaches the edge of the map");
        }
        if (edge.Where(cell => !reached.Contains(cell)).ToArray() is [var cut, ..])
        {
            throw new SourceException(grid.At(cut.X, cut.Y), "Something bars the pavement, so guests from here would walk through houses");
        }
        return reached;
    }

    private static bool CanStep(int from, int to) => to switch
    {
        OutsideFloor => from is OutsideFloor or Sidewalk or Entrance,
        Road => from is Road or Sidewalk,
        Sidewalk or Entrance => true,
        _ => false,
    };

    private void CheckBoards()
    {
        foreach (var board in library.Boards)
        {
            results.Collect(() => CheckBoard(board));
        }
    }

    /// <summary>A truck comes through all squares again and again, and to a town every few of them.</summary>
    private void CheckBoard(BoardMap board)
    {
        var grid = board.Grid;
        var lap = board.FindLap();
        var missed = grid.Cells.Where(cell => board.IsRoad(cell.X, cell.Y)).Except(lap).ToArray();
        if (missed.Length > 0)
        {
            throw new SourceException(grid.At(missed[0].X, missed[0].Y), "No truck ever comes here");
        }
        string[] kinds = [.. lap.Select(cell => library["SugorokuParts"][grid[cell.X, cell.Y]["square"]].Key)];
        if (lap.Count < LeastRoad || !kinds.Contains("fuel") || !kinds.Contains("stock")
            || string.Join(' ', [.. kinds, .. kinds]).Split("town").Any(stretch => stretch.Count(letter => letter == ' ') > 7))
        {
            throw new SourceException(grid.Place, $"A road has at least {LeastRoad} squares with fuel, stock, and a town every six squares");
        }
    }

    private void CheckNation()
    {
        var places = library.Nation.Places.Select(place => (place.Kind, place.Number)).ToHashSet();
        foreach (var prefecture in Rows("Prefecture"))
        {
            Expect(places.Contains(("office", prefecture.Number)), prefecture, "nation.txt has no office for this prefecture");
            foreach (int investment in prefecture.List("investments"))
            {
                Expect(places.Contains(("invest", investment)), library["InvestBuild"][investment], "nation.txt must say where this investment stands");
            }
        }
    }
}
