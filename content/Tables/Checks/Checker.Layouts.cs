namespace Noren.Content.Tables;

// Whether people get around in shops.
public sealed partial class Checker
{
    private void CheckLayouts()
    {
        foreach (var shop in Rows("StoreData"))
        {
            var layout = library.Layouts[shop["layout"]];
            int[] equipment = shop.List("equipment");
            Expect(equipment.Length == layout.Equipment.Length, shop, $"The layout has {layout.Equipment.Length} places for {equipment.Length} pieces of equipment");
            Expect(Enumerable.Range(0, 3).All(kind => equipment.Any(piece => piece >= 0 && library["StoreEquip"][piece]["kind"] == kind)), shop,
                "A shop needs a stove, a boiler and a worktop");
            Expect(layout.Grid.Width + layout.Grid.Height <= 22, shop, "The plan is too large for the build menu");
            Expect(shop["right"] < 0 || library.Layouts[shop["right"]].Grid is var other && (other.Width, other.Height) == (layout.Grid.Width, layout.Grid.Height),
                shop, "Both layouts must have the same size");
        }
        foreach (var layout in library.Layouts)
        {
            results.Collect(() => CheckLayout(layout));
        }
    }

    private void CheckLayout(Layout layout)
    {
        var grid = layout.Grid;
        var machines = grid.Cells.Where(cell => grid[cell.X, cell.Y]["object"] == StorePart.TicketMachine).ToArray();
        if (machines is not [var machine] || !(machine.X == 0 || machine.Y == 0 || machine.X == grid.Width - 1 || machine.Y == grid.Height - 1))
        {
            throw new SourceException(grid.Place, "A shop has exactly one ticket machine, at its edge");
        }
        var kitchen = grid.Cells.Where(cell => grid[cell.X, cell.Y]["floor"] == StorePart.KitchenFloor).ToArray();
        if (kitchen.Length == 0 || !grid.Cells.Any(cell => grid[cell.X, cell.Y]["object"] == StorePart.Entrance))
        {
            throw new SourceException(grid.Place, "A shop has a kitchen and an entrance");
        }
        var guests = layout.Reachable(machine);
        var clerks = layout.Reachable(kitchen[^1]);
        var seats = grid.Cells.Where(cell => layout.SeatsAt(cell.X, cell.Y) > 0).ToArray();
        Report(seats.Where(seat => !guests.Contains(seat)), "Guests can't reach this seat");
        Report(seats.Where(seat => !clerks.Contains(seat)), "Clerks can't reach this seat");
        Report(grid.Cells.Where(cell => grid[cell.X, cell.Y]["object"] == StorePart.Entrance && !layout.HasFreeFloorBeside(cell)), "The door opens onto furniture");
        Report(layout.Equipment.Select(place => (place.X, place.Y)).Where(place => !clerks.Contains(place)), "Clerks can't reach this equipment");

        void Report(IEnumerable<(int X, int Y)> cells, string message)
        {
            foreach (var (x, y) in cells)
            {
                results.Report(grid.At(x, y), message);
            }
        }
    }
}
