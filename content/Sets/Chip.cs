/*
 * Builds the picture set for the town: floors, buildings and the buildings of the regions, each
 * building once unturned and once turned. The two tables hold names, drawing functions and
 * visitors' places; Set gives every entry its number and a lambda, and Draw turns a building into
 * animation steps when such a lambda runs. Besides the drawing, a step carries marks, which are
 * cels of negative kinds for depth, visitors and mascots. Numbers follow from the position in a
 * table, so reordering a table renumbers its pictures.
 */
using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>What stands inside the town, each thing facing the lower left and then turned to the lower right.</summary>
internal static class Chip
{
    /// <summary>
    /// The 41 buildings take two numbers each, 20 to 101, and those of the regions start at 200, so
    /// the table can grow to 90 entries before the two ranges meet. The negative values are kinds
    /// of marks, not picture numbers.
    /// </summary>
    private const int FirstBuilding = 20, RegionBuildings = 200, RegionRoom = 10, Depth = -100, Visitor = -200, Mascots = -600;

    /// <summary>Floors that can be laid, the plain one first.</summary>
    private static readonly (string Name, Func<double, double, Ink> Ground)[] floors =
    [
        ("plain", (a, b) => Stone[Surfaces.Unit(a, 15) == 0 || Surfaces.Unit(b, 15) == 0 ? 3 : 4]), ("planks", Floors.Guests), ("dark planks", Floors.Planks(Cedar)),
        ("cream checks", Floors.Checks(Cream, Steel)), ("red checks", Floors.Checks(Shu, Cream)), ("mats", Floors.Tatami), ("lawn", (a, b) => Lands.Lawn(Season.Spring, a, b)),
        ("bricks", (a, b) => Cedar[Surfaces.Unit(b, 5) == 0 || Surfaces.Unit(a + Surfaces.Unit(b / 5, 2) * 5, 10) == 0 ? 1 : 2]), ("sand", (a, b) => Hinoki[Surfaces.Unit(b + Math.Sin(a / 4) * 2, 5) == 0 ? 3 : 4]), ("waves", (a, b) => Teal[Surfaces.Unit(b + Math.Sin(a / 3) * 2, 6) < 1 ? 4 : 3]),
    ];

    /// <summary>Buildings in the order of their numbers: name, cells, frames, visitors' places, drawing.</summary>
    private static readonly TownPiece[] buildings =
    [
        new("bench", 1, 1, (t, _) => Buildings.Bench(t, Cedar), (10, 15), (20, 15)) { IsRidden = true },
        new("red bench", 1, 1, (t, _) => Buildings.Bench(t, Shu), (10, 15), (20, 15)) { IsRidden = true },
        new("flower bed", 1, 1, (t, _) => Buildings.Primroses(t)),
        new("sunflowers", 1, 1, (t, _) => Buildings.Sunflowers(t)),
        new("poppies", 1, 1, (t, _) => Buildings.Poppies(t)),
        new("stone lantern", 1, 1, (t, _) => Buildings.StoneLantern(t)),
        new("fountain", 1, 4, Buildings.Fountain, (15, 34)),
        new("shrine gate", 1, 1, (t, _) => Buildings.ShrineGate(t)),
        new("slide", 1, 1, (t, _) => Buildings.Slide(t), (9, 28)) { IsRidden = true },
        new("swing", 1, 4, (t, frame) => Buildings.Swing(t, frame % 3), (11, 15)) { IsRidden = true },
        new("clock tower", 1, 1, (t, _) => Buildings.ClockTower(t)),
        new("cash machine", 1, 1, (t, _) => Buildings.CashMachine(t), (15, 31)),
        new("pond", 1, 4, Buildings.Pond, (15, 32)),
        new("cat statue", 1, 1, (t, _) => Buildings.CatStatue(t), (15, 32)),
        new("windmill", 1, 4, Buildings.Windmill),
        new("sweets cart", 1, 1, (t, _) => Buildings.Cart(t, Shu, Sakura), (15, 31)),
        new("fruit cart", 1, 1, (t, _) => Buildings.Cart(t, Leaf, Amber), (15, 31)),
        new("telescope", 1, 1, (t, _) => Buildings.Telescope(t), (15, 5)),
        new("trampoline", 1, 1, (t, _) => Buildings.Trampoline(t), (15, 15)) { IsRidden = true, Height = 7 },
        new("bookshop", 1, 1, (t, _) => Buildings.Shop(t, Cream, Indigo, Indigo, "book"), (10, 31)),
        new("florist", 1, 1, (t, _) => Buildings.Shop(t, Hinoki, Teal, Leaf, "flower"), (10, 31)),
        new("barber", 1, 1, (t, _) => Buildings.Shop(t, Cream, Shu, Indigo, "scissors"), (10, 31)),
        new("tea house", 1, 1, (t, _) => Buildings.Shop(t, Hinoki, Cedar, Teal, "cup"), (10, 31)),
        new("music shop", 1, 1, (t, _) => Buildings.Shop(t, Cream, Sakura, Shu, "note"), (10, 31)),
        new("toy shop", 1, 1, (t, _) => Buildings.Shop(t, Hinoki, Amber, Shu, "toy"), (10, 31)),
        new("cake shop", 1, 1, (t, _) => Buildings.Shop(t, Cream, Sakura, Sakura, "cake"), (10, 31)),
        new("bank", 1, 1, (t, _) => Buildings.Shop(t, Steel, Indigo, Amber, "coin"), (10, 31)),
        new("bath house", 2, 1, (t, _) => Buildings.BigShop(t, Cream, Indigo, Indigo, "bath"), (30, 61)),
        new("cinema", 2, 1, (t, _) => Buildings.BigShop(t, Hinoki, Shu, Amber, "film"), (30, 61)),
        new("department store", 2, 1, (t, _) => Buildings.BigShop(t, Cream, Teal, Shu, "toy"), (30, 61)),
        new("stage", 2, 1, (t, _) => Buildings.Stage(t), (8, 64), (22, 68), (36, 64), (50, 68)) { IsStage = true },
        new("foot bath", 1, 4, Attractions.FootBath, (10, 22), (20, 22)) { IsRidden = true, Pace = 8 },
        new("giant bowl", 1, 4, Attractions.GiantBowl, (15, 33)) { Pace = 12 },
        new("kokeshi", 1, 1, (t, _) => Attractions.Kokeshi(t)),
        new("bamboo knocker", 1, 4, Attractions.BambooKnocker) { Pace = 14 },
        new("taiko", 1, 1, (t, _) => Attractions.Taiko(t), (15, 33)),
        new("greenhouse", 1, 1, (t, _) => Attractions.Greenhouse(t), (15, 32)),
        new("balloon", 1, 4, Attractions.Balloon) { Pace = 16 },
        new("lighthouse", 1, 4, Attractions.Lighthouse),
        new("sumo ring", 2, 1, (t, _) => Attractions.SumoRing(t), (22, 36), (38, 30)) { IsRidden = true },
        new("ferris wheel", 2, 4, Attractions.FerrisWheel, (20, 62), (40, 62)) { Pace = 9 },
    ];

    /// <summary>
    /// Each read builds a new set, so a caller who wants to go on using one must keep it.
    /// </summary>
    public static PictureSet Set
    {
        get
        {
            var set = new PictureSet();
            for (int i = 0; i < floors.Length; i++)
            {
                // All passes share the loop's i, so a lambda that read floors[i] when run after
                // the loop would find 10, past the end of the table. The local keeps the function
                // of its own pass.
                var ground = floors[i].Ground;
                set.Add(RESCHIP_SEB_FLOOR + i, () => Animation.Still(Ground.Cell(ground)));
                set.Name(RESCHIP_SEB_FLOOR + i, floors[i].Name);
            }
            for (int i = 0; i < buildings.Length; i++)
            {
                // The bench at index 0 takes 20 and 21, the red bench 22 and 23, the ferris wheel
                // at index 40 takes 100 and 101. An entry put in the middle would move all later
                // ones by two.
                Add(FirstBuilding + 2 * i, buildings[i]);
            }
            foreach (var (number, building) in RegionArt.Numbered(0, RegionRoom, region => region.Buildings))
            {
                // Numbered hands out the number here, not the loop: number 3 becomes 206 and 207.
                Add(RegionBuildings + 2 * number, building);
            }
            return set;

            void Add(int number, TownPiece building)
            {
                set.Add(number, () => Draw(building, false));
                set.Add(number + 1, () => Draw(building, true));
                // Only the unturned picture gets the name; the turned one is found as the number
                // after it.
                set.Name(number, building.Name);
            }
        }
    }

    /// <summary>The building, then a place for each visitor, and how far in front mascots are on stages.</summary>
    private static Animation Draw(TownPiece building, bool isTurned) => new(Enumerable.Range(0, building.Frames).SelectMany(frame =>
    {
        // A new turntable for each frame keeps one frame's drawing out of the next.
        var table = new Turntable(isTurned, building.Cells);
        // The frame runs from 0 to Frames - 1, but a drawing may fold it: the swing has 4 frames
        // and takes frame % 3, so its last frame repeats the first.
        building.Build(table, frame);
        List<Cel> layers = [table.ToStamp()];
        // The table lists places once, for the unturned building; Place converts them with this
        // turntable, so both turns share one list.
        var visitors = building.Visitors.Select(place => table.Place(place.A, place.B, building.Height)).ToArray();
        if (building.IsRidden || building.IsStage)
        {
            // The mark lies 2 above the topmost visitor but never lower than 6: a topmost Y of 5
            // gives 3, one of 20 gives 6. A ridden building needs at least one visitor's place,
            // because Min throws on an empty list; a stage takes the fixed 2 and skips that.
            layers.Add(Cel.Mark(Depth, 30, building.IsStage ? 2 : Math.Min(6, visitors.Min(place => place.Y) - 2)));
        }
        layers.AddRange(visitors.Select(place => Cel.Mark(Visitor, place.X, place.Y)));
        if (building.IsStage)
        {
            layers.Add(Cel.Mark(Mascots, 30, 4));
        }
        // An animated building holds each frame for Pace steps: the ferris wheel's 4 frames at 9
        // make 36 steps. A building with one frame gets a single step whatever its Pace.
        return Enumerable.Repeat(layers.ToArray(), building.Frames > 1 ? building.Pace : 1);
    }));
}
