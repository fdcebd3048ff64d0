/*
 * Builds one region's table of drawings and colours and holds painters that the table points at.
 * Art is filled once, when the class is initialised, and stores methods and lambdas instead of
 * finished pictures, so a painter runs when a holder of the table calls it. The small food
 * painters draw on a canvas handed to them, while the heap methods return a canvas. Shapes overlap
 * within a painter, so the order of its calls decides what stays visible.
 */
using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>Pictures of the snowy north: kelp and lamb, brick and frost.</summary>
internal static partial class Hokkaido
{
    /// <summary>
    /// FrostedTree and PotStove are named directly because they take the second argument; the other
    /// building and street painters are wrapped in lambdas that drop it. BrickStore serves both as
    /// a building and as the street's brick house, so a change to it shows in both. A rival row
    /// pairs a figure with a stall, whose last argument is the method that builds its heap.
    /// </summary>
    public static readonly RegionArt Art = new()
    {
        Ingredients = [("squid_ink", SquidInk), ("lard", Lard), ("salmon_flakes", SalmonFlakes)],
        Toppings = [("shredded_kelp", ShreddedKelp), ("grilled_lamb", GrilledLamb), ("asparagus", Asparagus), ("grilled_salmon", GrilledSalmon)],
        Dishes = [("squid-rice", SquidRice)],
        Bowl = WinterGrass,
        Buildings =
        [
            new("snow statue", 1, 1, (t, _) => SnowStatue(t), (15, 32)), new("brick store", 1, 1, (t, _) => BrickStore(t), (15, 31)), new("lavender bed", 1, 1, (t, _) => LavenderBed(t))
        ],
        Streets =
        [
            ("tram", (t, _) => Tram(t)), ("brick house", (t, _) => BrickStore(t)), ("clock house", (t, _) => ClockHouse(t)), ("zoo gate", (t, _) => ZooGate(t)),
            ("frosted tree", FrostedTree), ("crane", (t, _) => Crane(t)), ("hay roll", (t, _) => HayRoll(t)),
        ],
        Equipment = [new("pot stove", 2, PotStove) { HasClerk = true }],
        Room = ("cabin", new(Logs, (Hinoki, Cedar, "shelf", "window"), (Teal, Cedar), (Cedar, Hinoki, Sumi), (Cream, Cedar), Teal)),
        Mascot = (Leaf, Scarf),
        Rivals =
        [
            (new() { Hairstyle = "short", Hair = Cedar, Cloth = Shu, Second = Amber, Dress = "overall", Extras = ["helmet", "moustache"], Mood = Mood.Smiling },
                new((Indigo[4], Steel[4]), Steel, Shu, Indigo, [Cream, Hinoki, Cream], Snowed)),
            (new() { Hairstyle = "perm", Hair = Amber, Cloth = Cream, Second = Amber, Dress = "suit", Extras = ["crown", "moustache"] },
                new((Amber[4], Cream[3]), Amber, Cedar, Amber, [Hinoki, Amber, Cream], Buttered)),
            (new() { Hairstyle = "bun", Hair = Steel, Cloth = Teal, Second = Indigo, Dress = "apron", Extras = ["kerchief"], Mood = Mood.Smiling },
                new((Teal[1], Teal[0]), Cedar, Indigo, Teal, [Cream, Amber, Hinoki], Simmered)),
        ],
        Teams =
        [
            new() { Hairstyle = "spiky", Hair = Cedar, Cloth = Indigo, Second = Amber, Dress = "pack", Extras = ["band"], Mood = Mood.Smiling },
            new() { Hairstyle = "bob", Hair = Amber, Cloth = Sakura, Second = Cream, Dress = "overall", Extras = ["hat"], Mood = Mood.Smiling },
            new() { Hairstyle = "short", Hair = Sumi, Cloth = Teal, Second = Shu, Dress = "happi", Extras = ["cap", "beard"] },
        ],
        Scenery = [() => Miniatures.Cottage(Cream, Shu, 3, hasSnow: true), Sheep, DriftIce, TinyCrane],
        Places = [(Snowfield, Pier), (Snowfield, Lavender), (Snowfield, Lake)],
    };

    private static void SquidInk(Canvas c)
    {
        c.Body(c.Polygon((5, 6), (11, 6), (13, 14), (3, 14)), Steel[3]);
        // The ink starts at y 8.5, below the jar's upper edge at 6, and keeps just inside the
        // sloping walls, which leaves a rim of Steel.
        c.Fill(c.Polygon((4.4, 8.5), (11.6, 8.5), (12.6, 13.6), (3.4, 13.6)), Sumi[1]);
        c.Fill(c.Stroke(.7, (5.6, 10), (5, 12.6)), Sumi[3]);
        c.Body(c.Rectangle(5.5, 2, 5, 4), Cedar[2]);
    }

    private static void Lard(Canvas c)
    {
        c.Body(c.Ellipse(8, 11.5, 6.6, 3), Indigo[3]);
        c.Body(c.Polygon((3, 10), (4.5, 4.5), (11.5, 4), (13, 10), (8, 12)), Cream[4]);
        // The shaded side reuses three corners of the block above, so move them together.
        c.Fill(c.Polygon((8, 12), (11.5, 4), (13, 10)), Cream[3]);
        c.Fill(c.Stroke(.7, (5.6, 6.4), (10, 5.8)), Sakura[4]);
    }

    private static void SalmonFlakes(Canvas c)
    {
        c.Body(c.Ellipse(8, 11.5, 6.8, 3), Cream[3]);
        for (int i = 0; i < 11; i++)
        {
            // The remainders scatter the flakes without chance, so the picture comes out the same
            // on each call. For i = 3, x is 4 + 11.1 % 8 = 7.1 and y is 5.5 + 6.9 % 5 = 7.4.
            double x = 4 + i * 3.7 % 8, y = 5.5 + i * 2.3 % 5;
            c.Fill(c.Stroke(1.2, (x, y), (x + 2.4, y + 1 - i % 3)), Shu[i % 3 == 0 ? 4 : 3]);
        }
    }

    private static void ShreddedKelp(Canvas c)
    {
        c.Body(c.Ellipse(8, 9, 6.6, 5), Leaf[1]);
        for (int i = 0; i < 9; i++)
        {
            double x = 2.6 + i * 1.2;
            // The last strip starts at x 12.2 and ends at 15.4, so a tenth strip or a wider step
            // would pass x 16.
            c.Fill(c.Stroke(.5, (x, 7 + i % 3), (x + 2, 5.4 + i * 2 % 5), (x + 3.2, 10 - i % 2)), i % 2 == 0 ? Leaf[3] : Cream[3]);
        }
    }

    private static void GrilledLamb(Canvas c)
    {
        // The upper piece comes first, so the lower one overlaps it.
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(9.6, 5.6), (6.4, 10)])
        {
            c.Body(c.Ellipse(x, y, 5.2, 3.5), Cedar[2]);
            c.Fill(c.Ellipse(x - .4, y - .5, 3.6, 2), Sakura[1]);
            c.Fill(c.Stroke(.6, (x - 3, y + 1.4), (x - 1, y - 2)) | c.Stroke(.6, (x, y + 2), (x + 2, y - 1.6)), Cedar[0]);
        }
    }

    private static void Asparagus(Canvas c)
    {
        foreach (double x in (ReadOnlySpan<double>)[4.6, 8, 11.4])
        {
            c.Body(c.Stroke(1.5, (x, 14), (x, 5)), Leaf[3]);
            c.Body(c.Polygon((x, .8), (x + 2, 5.4), (x, 6.6), (x - 2, 5.4)), Leaf[2]);
            c.Fill(c.Polygon((x - 1.4, 9), (x, 7.6), (x + 1.4, 9)), Leaf[1]);
        }
        // The band goes on last, across all three stalks, to tie them into a bundle.
        c.Body(c.Rectangle(2.6, 10.4, 11, 2), Amber[3]);
    }

    private static void GrilledSalmon(Canvas c)
    {
        c.Body(c.Polygon((2, 6), (8, 3), (14, 5.5), (13.4, 11), (7.6, 13.4), (2.6, 11)), Shu[3]);
        // The skin shares its three lowest points with the slab, so both outlines meet along the
        // bottom.
        c.Fill(c.Polygon((2, 9.4), (7.8, 11.6), (13.8, 9), (13.4, 11), (7.6, 13.4), (2.6, 11)), Steel[2]);
        c.Fill(c.Stroke(.5, (4, 6.4), (8, 8.4), (12.4, 6.6)) | c.Stroke(.5, (5.8, 4.9), (8.4, 6.2), (11.4, 4.9)), Shu[4]);
        c.Fill(c.Stroke(.6, (4.6, 5.2), (6, 10)) | c.Stroke(.6, (10, 4.4), (11, 9.6)), Cedar[0]);
    }

    /// <summary>A small squid, stuffed and cut.</summary>
    private static void SquidRice(Canvas c)
    {
        c.Body(c.Ellipse(8, 12, 7, 2.6), Cream[4]);
        c.Body(c.Ellipse(6.4, 8.2, 5.4, 4), Shu[1]);
        c.Body(c.Ellipse(10.6, 9, 3.2, 3.6), Shu[2]);
        // The filling is smaller than the cut end beneath it, which leaves a ring of squid around
        // the rice.
        c.Fill(c.Ellipse(10.8, 9, 2, 2.5), Cream[4]);
        c.Fill(c.Disc(10.2, 8.2, .6) | c.Disc(11.4, 9.6, .6), Hinoki[2]);
    }

    /// <summary>What a ball of moss wears in winter.</summary>
    private static void Scarf(Canvas c, double x)
    {
        for (int i = 0; i < 9; i++)
        {
            // The term i * 5 % 3 runs 0, 2, 1 and repeats, so neighbouring flecks sit at different
            // heights. The cast cuts off any fraction of x, whereas the scarf below keeps it.
            c.Box((int)x - 8 + 2 * i, 8 + i * 5 % 3, 1, 2, Leaf[4]);
        }
        c.Body(c.Ellipse(x, 25, 8, 2.4), Shu[2]);
        c.Body(c.Rectangle(x + 2, 25, 3, 5), Shu[2]);
        c.Box((int)x + 2, 28, 3, 1, Cream[4]);
    }

    /// <summary>
    /// Heap runs on each call, since the rival row holds this method and not its canvas. The number
    /// pairs place the toppings, with opposite signs to spread them to both sides.
    /// </summary>
    private static Canvas Snowed() => RegionArt.Heap(Cream, 5, (Toppings.Pork, -14, 4), (Toppings.Seaweed, 20, -2));

    private static Canvas Buttered() => RegionArt.Heap(Amber, 3, (Toppings.Corn, -10, 3), (Toppings.Corn, 12, 5), (Toppings.Pork, -2, 8));

    private static Canvas Simmered() => RegionArt.Heap(Leaf, 2, (Toppings.Prawn, -12, 4), (Toppings.Egg, 13, 3), (Toppings.Seaweed, 0, -6));

    /// <summary>
    /// The seam test comes first, so it cuts across every log. Otherwise, row 2 with column 2 gives
    /// (2 * 5 + 2) % 4 = 0 and shade 2. As 5 leaves 1 over 4, the darker lengths move by one column
    /// from row to row.
    /// </summary>
    private static Ink Logs(double a, double b) => Cedar[Unit(b, 6) == 0 ? 1 : (Unit(b / 6) * 5 + Unit(a / 7)) % 4 == 0 ? 2 : 3];
}
