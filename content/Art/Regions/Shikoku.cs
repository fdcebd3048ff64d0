/*
 * Gathers all that the region adds to the game's pictures into one table, Art, and draws its food
 * icons, the mascot's hat, the rivals' heaps and the veranda's floor. The table holds methods
 * rather than finished pictures, so nothing is painted until a caller runs an entry on its canvas
 * or turntable. RegionArt.All takes Art up, and from there entries are found by their place in a
 * list or by their name. The icons paint from back to front, so the order of their calls decides
 * what covers what.
 */
using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>Pictures of the pilgrims' island: indigo and mandarins, dancing and walking.</summary>
internal static partial class Shikoku
{
    /// <summary>
    /// Places in these lists count. RegionArt.Numbered gives first + room * i + place, and this
    /// region is i = 5, so with room for ten the raw yolk gets first + 50 and the olives first +
    /// 53. An entry put in the middle moves the numbers of those after it, and entries beyond the
    /// room are dropped silently. Street names are keys too: RegionTown looks up "clay house",
    /// "mandarin tree" and "stone statues" with First, which throws when a name is gone.
    /// </summary>
    public static readonly RegionArt Art = new()
    {
        Ingredients = [("sudachi", Sudachi), ("sea_bream", SeaBream)],
        Toppings = [("raw_yolk", RawYolk), ("seared_bonito", SearedBonito), ("fish_paste", FishPaste), ("olives", Olives)],
        Dishes = [("fish-cutlet", FishCutlet)],
        Bowl = Indigo,
        Buildings =
        [
            new("pilgrims rest", 1, 1, (t, _) => PilgrimsRest(t), (15, 31)), new("dance stand", 1, 1, (t, _) => DanceStand(t), (15, 31)), new("olive tree", 1, 1, (t, _) => OliveTree(t)),
        ],
        Streets =
        [
            ("round hill", (t, _) => RoundHill(t)), ("stone statues", (t, _) => StoneStatues(t)), ("clay house", (t, _) => ClayHouse(t)), ("mandarin tree", MandarinTree),
            ("bath palace", (t, _) => BathPalace(t)), ("straw fire", (t, _) => StrawFire(t)), ("river boat", (t, _) => RiverBoat(t)),
        ],
        Equipment = [new("pilgrim stick", 2, PilgrimStick) { HasClerk = true }],
        Room = ("veranda", new(Boards, (Cream, Hinoki, "shelf", "window"), (Indigo, Hinoki), (Hinoki, Hinoki, Cedar), (Hinoki, Cedar), Indigo)),
        Mascot = (Hinoki, SedgeHat),
        Rivals =
        [
            (new() { Hairstyle = "short", Hair = Sumi, Cloth = Cream, Second = Amber, Dress = "kimono", Mood = Mood.Smiling },
                new((Cream[4], Hinoki[4]), Hinoki, Amber, Cream, [Hinoki, Cream, Hinoki], Polite)),
            (new() { Hairstyle = "perm", Hair = Indigo, Cloth = Teal, Second = Cream, Dress = "coat", Extras = ["flower"] },
                new((Teal[3], Indigo[3]), Steel, Indigo, Teal, [Cream, Hinoki, Cream], Whirling)),
            (new() { Hairstyle = "short", Hair = Steel, Cloth = Cream, Second = Indigo, Dress = "pack", Extras = ["hat", "beard"], Mood = Mood.Smiling },
                new((Leaf[3], Leaf[4]), Cedar, Cream, Cedar, [Hinoki, Amber, Cream], Carried)),
        ],
        Teams =
        [
            new() { Hairstyle = "bob", Hair = Sumi, Cloth = Cream, Second = Amber, Dress = "pack", Extras = ["hat"], Mood = Mood.Smiling },
            new() { Hairstyle = "spiky", Hair = Cedar, Cloth = Indigo, Second = Amber, Dress = "stripe", Extras = ["band"], Mood = Mood.Smiling },
            new() { Hairstyle = "short", Hair = Cedar, Cloth = Shu, Second = Cream, Dress = "happi", Extras = ["band", "moustache"] },
        ],
        Scenery = [TinyPilgrim, SunkenBridge, MandarinHill, Whirlpool],
    };

    private static void Sudachi(Canvas c)
    {
        c.Body(c.Disc(6, 7, 4.4), Leaf[2]);
        c.Fill(c.Disc(4.6, 5.4, 1), Leaf[4]);
        c.Body(c.Disc(10.6, 10.6, 4), Leaf[3]);
        // The flesh's radius of 2.9 inside 4 leaves a rind 1.1 wide, and the pale cross stops at
        // 2.6, short of the rind.
        c.Fill(c.Disc(10.6, 10.6, 2.9), Amber[4]);
        c.Fill(c.Stroke(.6, (8, 10.6), (13.2, 10.6)) | c.Stroke(.6, (10.6, 8), (10.6, 13.2)), Cream[4]);
    }

    private static void SeaBream(Canvas c)
    {
        // The tail comes first so that the body, which reaches to x = 13, covers its root at 11.
        c.Body(c.Polygon((11, 8), (15, 4.6), (14.4, 8.4), (15, 12)), Shu[3]);
        c.Body(c.Ellipse(7, 8.4, 6, 4), Sakura[2]);
        c.Fill(c.Ellipse(7, 10, 4.6, 1.8), Cream[4]);
        c.Body(c.Polygon((4.6, 5.2), (9.4, 5), (7.6, 2.2)), Shu[2]);
        c.Fill(c.Disc(3.6, 7.6, .8), Sumi[0]);
        c.Fill(c.Disc(7.6, 7, .5) | c.Disc(9.4, 8, .5), Indigo[3]);
    }

    private static void RawYolk(Canvas c)
    {
        c.Body(c.Ellipse(8, 9.4, 7, 4.6), Cream[4]);
        // The yolk's top at 4.2 lies above the white's at 4.8, so it seems to bulge.
        c.Body(c.Disc(8, 8, 3.8), Amber[3]);
        c.Fill(c.Ellipse(6.8, 6.8, 1.5, 1), Cream[4]);
    }

    private static void SearedBonito(Canvas c)
    {
        // The slices stand 3.6 apart but are wider than that, so each one overlaps the one to its
        // left.
        foreach (double x in (ReadOnlySpan<double>)[4.4, 8, 11.6])
        {
            c.Body(c.Polygon((x - 2.2, 3.6), (x + 2, 3), (x + 2.6, 12), (x - 1.6, 13)), Sumi[2]);
            c.Fill(c.Polygon((x - 1.2, 4.8), (x + 1.2, 4.4), (x + 1.7, 11), (x - .7, 11.8)), Shu[1]);
        }
        c.Fill(c.Disc(6, 9, .6) | c.Disc(10, 6, .6) | c.Disc(9, 11, .5), Leaf[4]);
    }

    private static void FishPaste(Canvas c)
    {
        // The upper cake is painted first, and the lower one lies over its edge.
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(10, 5.4), (6, 10)])
        {
            c.Body(c.Ellipse(x, y, 5.2, 3.4), Hinoki[1]);
            c.Fill(c.Ellipse(x - .6, y - .8, 3.6, 1.8), Hinoki[3]);
            c.Fill(c.Disc(x - 1, y + .8, .5) | c.Disc(x + 1.8, y, .5), Cedar[1]);
        }
    }

    private static void Olives(Canvas c)
    {
        c.Fill(c.Stroke(.7, (2, 3), (8, 5), (14, 3)), Cedar[2]);
        c.Body(c.Ellipse(4.4, 3, 2.4, 1), Leaf[3]);
        c.Body(c.Ellipse(11.6, 2.6, 2.4, 1), Leaf[3]);
        // The third number picks the shade of Leaf. The lowest olive overlaps the other two, so it
        // comes last and is the lightest.
        foreach (var (x, y, step) in (ReadOnlySpan<(double, double, int)>)[(5, 8.4, 2), (10.4, 8, 1), (8, 12, 3)])
        {
            c.Body(c.Ellipse(x, y, 2.3, 2.9), Leaf[step]);
            c.Fill(c.Disc(x - .7, y - 1.1, .6), Leaf[4]);
        }
    }

    private static void FishCutlet(Canvas c)
    {
        c.Body(c.Polygon((2, 6), (9, 2.6), (14.4, 6.4), (12.6, 12), (5, 13.6), (1.8, 10)), Amber[1]);
        c.Fill(c.Polygon((3, 6.6), (9, 3.8), (13, 6.8), (11.6, 10.6), (5, 12), (3, 9.6)), Amber[2]);
        for (int i = 0; i < 8; i++)
        {
            // The remainders spread the crumbs evenly without chance: i = 3 gives 8.7 % 8 = .7 and
            // 5.1 % 5 = .1, so (4.7, 6.1).
            c.Fill(c.Disc(4 + i * 2.9 % 8, 6 + i * 1.7 % 5, .5), Amber[4]);
        }
    }

    private static void SedgeHat(Canvas c, double x)
    {
        // All points are measured from x, the middle of the head, so the hat follows it sideways;
        // its height is fixed, with the peak at 0 and the brim down to 12.
        c.Body(c.Polygon((x - 13, 10), (x, 0), (x + 13, 10), (x + 10, 12), (x - 10, 12)), Amber[4]);
        c.Fill(c.Stroke(.7, (x, 1), (x - 8, 10)) | c.Stroke(.7, (x, 1), (x, 11)) | c.Stroke(.7, (x, 1), (x + 8, 10)), Amber[2]);
    }

    /// <summary>
    /// The numbers place each topping's middle from (30, 24), so these eggs lie at (17, 28) and
    /// (43, 28). Heap paints its pile last, over whatever reaches beneath it, and takes a lighter
    /// shade when the ramp is Cream.
    /// </summary>
    private static Canvas Polite() => RegionArt.Heap(Cream, 2, (Toppings.Egg, -13, 4), (Toppings.Egg, 13, 4));

    /// <summary>
    /// Later toppings cover earlier ones, so the egg lies over the seaweed where they meet.
    /// </summary>
    private static Canvas Whirling() => RegionArt.Heap(Indigo, 2, (Toppings.Prawn, -13, 3), (Toppings.Seaweed, 14, -2), (Toppings.Egg, 8, 7));

    private static Canvas Carried() => RegionArt.Heap(Leaf, 2, (Toppings.Pork, -13, 4), (Toppings.Prawn, 13, 3), (Toppings.Egg, 0, 9));

    /// <summary>
    /// Boards are 6 wide with a dark seam between them, in two shades by turns. The ends of the
    /// planks come every 24 units and shift by 9 from row to row: at a = 0 in the first, 15 in the
    /// second and 6 in the third, so that no two neighbouring rows break at the same place.
    /// </summary>
    private static Ink Boards(double a, double b) => Unit(b, 6) == 0 || (Unit(b / 6) * 9 + Unit(a)) % 24 == 0 ? Hinoki[1] : Hinoki[3 + Unit(b / 6) % 2];
}
