/*
 * Builds one region's catalogue of pictures and holds drawing routines behind it. Art ties string
 * keys to methods that paint on a canvas or a turntable, so filling the catalogue stores the
 * methods, and the painting happens when a caller invokes one. The food pictures draw on the
 * canvas they are handed, in a space about sixteen units wide and high with y growing downwards.
 * Shapes land in call order, so later ones cover earlier ones. The last few methods heap the
 * rivals' bowls and colour the floor of the room.
 */
using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>Pictures of the high middle: peaks and thatch, clear water, and a dinosaur.</summary>
internal static partial class Chubu
{
    /// <summary>
    /// Methods with a fitting signature are passed by name; a lambda drops an argument the picture
    /// has no use for, or fixes one, as with the ramp for Spoonful. Ramp steps such as Leaf[4] are
    /// read while this field initialises. Keys, hairstyles, dresses and extras are plain strings,
    /// so a misspelt one still compiles.
    /// </summary>
    public static readonly RegionArt Art = new()
    {
        Ingredients =
        [
            ("red_wine", RedWine), ("mackerel_flakes", MackerelFlakes), ("walnut", Walnut), ("curry_powder", c => Spoonful(c, Amber)), ("coarse_pepper", c => Spoonful(c, Sumi)),
            ("fish_sauce", FishSauce), ("sweetfish", Sweetfish), ("bean_miso", BeanMiso),
        ],
        Toppings =
        [
            ("boiled_pumpkin", Pumpkin), ("sakura_shrimp", SakuraShrimp), ("pickled_greens", PickledGreens), ("rock_nori", RockNori), ("firefly_squid", FireflySquid), ("gluten_wheel", GlutenWheel),
            ("grated_radish", GratedRadish), ("marbled_beef", MarbledBeef), ("fiery_mince", FieryMince),
        ],
        Dishes = [("filled-bun", FilledBun), ("trout-sushi", TroutSushi), ("chicken-wings", ChickenWings)],
        Bowl = Cedar,
        Buildings = [new("water wheel", 1, 1, (t, _) => WaterWheel(t), (15, 31)), new("dinosaur", 1, 1, (t, _) => Dinosaur(t), (15, 31)), new("tea rows", 1, 1, (t, _) => TeaRows(t))],
        Streets =
        [
            ("vine arbour", VineArbour), ("great mountain", GreatMountain), ("black castle", BlackCastle), ("roped pine", (t, _) => RopedPine(t)), ("street dinosaur", (t, _) => Dinosaur(t)),
            ("thatched house", ThatchedHouse), ("golden fish roof", GoldenFishRoof),
        ],
        Equipment = [new("water clock", 2, WaterClock) { HasClerk = true }],
        Room = ("thatch", new(Polished, (Amber, Cedar, "shelf", "window"), (Indigo, Cedar), (Cedar, Hinoki, Cedar), (Cedar, Sumi), Leaf)),
        Mascot = (Leaf, BowlHat),
        Rivals =
        [
            (new() { Hairstyle = "short", Hair = Sumi, Cloth = Leaf, Second = Cream, Dress = "pack", Extras = ["hat", "beard"] },
                new((Leaf[4], Leaf[3]), Cedar, Leaf, Cedar, [Cream, Cream, Cream], Piled)),
            (new() { Hairstyle = "perm", Hair = Leaf, Cloth = Cream, Second = Leaf, Dress = "coat", Extras = ["glasses", "moustache"], Mood = Mood.Smiling },
                new((Cream[4], Leaf[4]), Steel, Leaf, Steel, [Leaf, Cream, Leaf], Grated)),
            (new() { Hairstyle = "tail", Hair = Sakura, Cloth = Teal, Second = Cream, Dress = "kimono", Extras = ["flower"], Mood = Mood.Smiling },
                new((Teal[4], Sakura[4]), Steel, Teal, Sakura, [Cream, Teal, Cream], Seen)),
            (new() { Hairstyle = "bob", Hair = Indigo, Cloth = Indigo, Second = Cream, Dress = "overall", Extras = ["kerchief"], Mood = Mood.Smiling },
                new((Indigo[4], Teal[4]), Hinoki, Indigo, Hinoki, [Indigo, Cream, Indigo], Clear)),
        ],
        Teams =
        [
            new() { Hairstyle = "short", Hair = Cedar, Cloth = Amber, Second = Leaf, Dress = "pack", Extras = ["hat"], Mood = Mood.Smiling },
            new() { Hairstyle = "bald", Hair = Sumi, Cloth = Sumi, Second = Cream, Dress = "happi", Extras = ["band", "beard"] },
            new() { Hairstyle = "bun", Hair = Sumi, Cloth = Teal, Second = Cream, Dress = "apron", Mood = Mood.Smiling },
        ],
        Scenery = [TallPeak, ThatchedFarm, TinyDinosaur, VineRows],
    };

    /// <summary>
    /// The wine reaches from y 6.1 to 9.9 inside a glass bowl that reaches from 3.8 to 10.2, so the
    /// glass looks part full. Enlarging the wine without the bowl would spill it over the edge.
    /// </summary>
    private static void RedWine(Canvas c)
    {
        c.Body(c.Polygon((3, 6), (4.6, 4.4), (4.6, .8), (6.8, .8), (6.8, 4.4), (8.4, 6), (8.4, 14.8), (3, 14.8)), Leaf[1]);
        c.Fill(c.Rectangle(3.8, 8, 3.8, 4), Cream[4]);
        c.Body(c.Ellipse(12, 7, 2.8, 3.2), Steel[4]);
        c.Fill(c.Ellipse(12, 8, 2, 1.9), Shu[1]);
        c.Fill(c.Stroke(.9, (12, 10), (12, 14)) | c.Stroke(.9, (10, 14.4), (14, 14.4)), Steel[3]);
    }

    private static void MackerelFlakes(Canvas c)
    {
        c.Body(c.Ellipse(8, 10.6, 7, 4), Hinoki[2]);
        for (int i = 0; i < 9; i++)
        {
            // Remainder and multiplication bind alike, left to right, so x is 2.6 + ((i * 4.1) %
            // 9): a scatter that looks random yet is the same on each call. For i = 3, 12.3 % 9 is
            // 3.3 and x is 5.9, while y is 5 + 6.9 = 11.9. The remainders hold x below 11.6 and y
            // below 12.
            double x = 2.6 + i * 4.1 % 9, y = 5 + i * 2.3 % 7;
            c.Fill(c.Stroke(1.2, (x, y + 1), (x + 1.6, y), (x + 3, y + .8)), i % 3 == 0 ? Cedar[3] : Sakura[i % 2 == 0 ? 3 : 4]);
        }
    }

    private static void Walnut(Canvas c)
    {
        c.Body(c.Ellipse(6, 6.4, 4.8, 4.4), Cedar[3]);
        c.Fill(c.Stroke(.7, (6, 2.4), (6.4, 6), (5.6, 10.4)) | c.Stroke(.6, (3, 5), (4.4, 6.4), (3.4, 8)) | c.Stroke(.6, (9, 5), (7.8, 6.4), (8.8, 8)), Cedar[1]);
        // The halved nut comes second so that it overlaps the whole one. Its pale inside is 1.2
        // smaller than the shell both ways, which leaves an even rim.
        c.Body(c.Ellipse(11, 11, 4.2, 3.8), Cedar[2]);
        c.Fill(c.Ellipse(11, 11, 3, 2.6), Hinoki[4]);
        c.Fill(c.Stroke(.8, (11, 9), (11, 13)) | c.Stroke(.7, (9, 10.4), (10.4, 11.4)) | c.Stroke(.7, (13, 10.4), (11.8, 11.4)), Cedar[3]);
    }

    /// <summary>
    /// Curry powder and coarse pepper share this and differ in the ramp alone. Steps 2, 3 and 4 are
    /// read, so the ramp must reach that far. The bowl is drawn after the handle to cover its lower
    /// end, and the heap stops at y 12.6 where the bowl goes on to 14.8, so metal shows below the
    /// powder.
    /// </summary>
    private static void Spoonful(Canvas c, Ramp powder)
    {
        c.Fill(c.Stroke(1.8, (9, 9), (14.4, 2)), Steel[2]);
        c.Body(c.Ellipse(6.4, 11, 5.8, 3.8), Steel[3]);
        c.Body(c.Ellipse(6.4, 9.6, 4.6, 3), powder[3]);
        c.Fill(c.Disc(5, 8.4, .8) | c.Disc(7.6, 9.4, .6) | c.Disc(3.6, 10, .6), powder[4]);
        c.Fill(c.Disc(11.4, 12.6, .6) | c.Disc(2, 14.4, .5) | c.Disc(13, 14, .5), powder[2]);
    }

    private static void FishSauce(Canvas c)
    {
        c.Body(c.Polygon((5.6, 5), (10.4, 5), (12, 8), (12, 14.8), (4, 14.8), (4, 8)), Amber[1]);
        c.Fill(c.Rectangle(4.8, 8.4, 1, 5), Amber[3]);
        c.Body(c.Rectangle(6.4, 2, 3.2, 3.2), Shu[2]);
        c.Body(c.Ellipse(8.6, 11, 2.6, 1.5) | c.Polygon((10, 11), (12, 9.6), (12, 12.4)), Steel[4]);
        c.Fill(c.Disc(7.2, 10.8, .4), Sumi[0]);
    }

    private static void Sweetfish(Canvas c)
    {
        c.Fill(c.Stroke(.9, (1, 14), (15, 2)), Hinoki[3]);
        c.Body(c.Polygon((10.4, 5.6), (11.4, 1), (15.6, 5.6)), Steel[1]);
        c.Body(c.Stroke(3.2, (3.6, 10.4), (7, 9.6), (10.6, 6)), Steel[2]);
        c.Fill(c.Stroke(1.2, (4, 11.6), (7.6, 10.8), (10.6, 7.2)), Cream[4]);
        c.Fill(c.Disc(3.4, 10, .6), Sumi[0]);
        c.Fill(c.Stroke(.6, (6, 8.4), (7, 10)) | c.Stroke(.6, (8.4, 6.4), (9.6, 8)), Cedar[2]);
    }

    private static void BeanMiso(Canvas c)
    {
        c.Body(c.Polygon((2, 7), (14, 7), (12.8, 15), (3.2, 15)), Cedar[2]);
        c.Fill(c.Stroke(.8, (2.6, 10), (13.4, 10)) | c.Stroke(.8, (3, 13), (13, 13)), Amber[3]);
        c.Body(c.Ellipse(8, 7, 6, 2), Cedar[0]);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(5, 5.4), (9.6, 5.2), (7.4, 2.8)])
        {
            c.Body(c.Ellipse(x, y, 2.4, 1.7), Stone[3]);
        }
    }

    private static void Pumpkin(Canvas c)
    {
        // The upper right piece is drawn first, so the lower left one lies in front. Points are
        // offsets from (x, y), so another pair adds another piece.
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(9.8, 5.4), (6, 10.4)])
        {
            c.Body(c.Polygon((x - 5, y - 1), (x, y - 3), (x + 4.6, y - 1), (x + 2.4, y + 3), (x - 2.8, y + 3)), Amber[3]);
            c.Fill(c.Stroke(1, (x - 4.4, y - .4), (x - 2.6, y + 2.6), (x + 2.2, y + 2.6), (x + 4, y - .4)), Leaf[1]);
            c.Fill(c.Ellipse(x, y - 1, 2, .8), Amber[4]);
        }
    }

    private static void SakuraShrimp(Canvas c)
    {
        for (int i = 0; i < 7; i++)
        {
            // x jumps about by remainder while y climbs evenly from 3.6 to 13.2, which keeps the
            // shrimps from piling up. For i = 3, 11.1 % 8 is 3.1, giving the point (7.1, 8.4).
            double x = 4 + i * 3.7 % 8, y = 3.6 + i * 1.6;
            c.Body(c.Stroke(1.5, (x - 1.8, y + .8), (x, y - .4), (x + 2, y + .8)), i % 2 == 0 ? Sakura[2] : Sakura[3]);
            c.Fill(c.Disc(x - 1.8, y + .6, .4), Sumi[0]);
        }
    }

    private static void PickledGreens(Canvas c)
    {
        foreach (double x in (ReadOnlySpan<double>)[4, 7, 10, 12.6])
        {
            c.Body(c.Ellipse(x, 4.8, 2.2, 3), Leaf[2]);
            c.Fill(c.Stroke(1.1, (x, 14), (x, 6)), Leaf[4]);
        }
        c.Fill(c.Stroke(1.2, (2.4, 10.4), (14, 10.4)), Amber[3]);
    }

    private static void RockNori(Canvas c)
    {
        c.Body(c.Ellipse(6, 7.6, 4.4, 3.2) | c.Ellipse(10.8, 8, 3.8, 3), Sumi[1]);
        c.Fill(c.Stroke(.7, (3.6, 7.6), (6, 6), (8, 8)) | c.Stroke(.7, (9, 7), (11, 8.6), (13, 7)), Leaf[1]);
    }

    private static void FireflySquid(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(5, 4.4), (10.8, 7.4)])
        {
            c.Body(c.Ellipse(x, y, 2.8, 3.8), Shu[1]);
            c.Fill(c.Stroke(.8, (x - 1.4, y + 3.4), (x - 2, y + 7)) | c.Stroke(.8, (x, y + 3.6), (x, y + 7.4)) | c.Stroke(.8, (x + 1.4, y + 3.4), (x + 2, y + 7)), Shu[2]);
            c.Fill(c.Disc(x - 1, y - 1, .6) | c.Disc(x + 1, y, .6) | c.Disc(x - .4, y + 1.8, .6) | c.Disc(x, y + 7.4, .7), Teal[4]);
        }
    }

    private static void GlutenWheel(Canvas c)
    {
        c.Body(c.Disc(8, 8, 6.8), Hinoki[3]);
        // Taking a smaller disc from a larger one leaves a ring: 5.4 less 4.4 is a band 1 wide,
        // and the next line makes one .9 wide.
        c.Fill(c.Disc(8, 8, 5.4) - c.Disc(8, 8, 4.4), Amber[2]);
        c.Fill(c.Disc(8, 8, 3) - c.Disc(8, 8, 2.1), Amber[2]);
        c.Fill(c.Disc(8, 8, 1.1), Cedar[1]);
        c.Fill(c.Ellipse(5.4, 4.4, 1.6, .8), Cream[4]);
    }

    private static void GratedRadish(Canvas c)
    {
        c.Body(c.Polygon((2.6, 11), (8, 3), (13.4, 11), (8, 13)), Cream[4]);
        c.Fill(c.Stroke(.6, (5, 10), (7, 7)) | c.Stroke(.6, (8, 11), (9.6, 8)), Steel[3]);
        c.Fill(c.Disc(8, 4, 1.1) | c.Disc(9.4, 5.4, .7), Shu[3]);
    }

    private static void MarbledBeef(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(9, 5.4), (7, 10.6)])
        {
            c.Body(c.Ellipse(x, y, 6, 3.6), Shu[2]);
            c.Fill(c.Stroke(.7, (x - 4, y), (x - 1, y - 1.4), (x + 1, y), (x + 4, y - 1)) | c.Stroke(.6, (x - 2.6, y + 1.8), (x, y + 1), (x + 3, y + 1.6)), Sakura[4]);
        }
    }

    private static void FieryMince(Canvas c)
    {
        c.Body(c.Ellipse(8, 10.6, 7, 4), Shu[1]);
        for (int i = 0; i < 12; i++)
        {
            // Scattered by remainder like the mackerel flakes: i = 3 gives .9 and 5.7, so the
            // point (4.5, 11.3). Lumps 0, 3, 6 and 9 take the Shu colour.
            c.Body(c.Disc(3.6 + i * 3.3 % 9, 5.6 + i * 1.9 % 7, 1.3), i % 3 == 0 ? Shu[3] : Cedar[2]);
        }
        c.Fill(c.Disc(6, 5, .8) | c.Disc(10, 8, .8) | c.Disc(5, 10.6, .7), Leaf[3]);
        c.Body(c.Stroke(1.4, (11, 4.4), (13.6, 2.6), (15, 3)), Shu[3]);
    }

    private static void FilledBun(Canvas c)
    {
        c.Body(c.Ellipse(8, 9, 7, 5.6), Hinoki[4]);
        c.Fill(c.Ellipse(8, 8, 4.4, 2.8), Amber[2]);
        c.Fill(c.Ellipse(7, 7.2, 2, 1), Amber[3]);
        c.Body(c.Polygon((10, 2), (14.6, 1), (15, 4.4), (11, 5.4)), Cream[4]);
        c.Fill(c.Stroke(.5, (11.2, 3), (13.8, 2.4)) | c.Stroke(.5, (11.6, 4.4), (13.6, 4)), Indigo[2]);
    }

    private static void TroutSushi(Canvas c)
    {
        c.Body(c.Disc(8, 8.4, 7), Leaf[2]);
        c.Fill(c.Disc(8, 8.4, 5.6), Shu[4]);
        c.Fill(c.Stroke(.7, (4, 6), (7, 8), (5, 11)) | c.Stroke(.7, (9, 4), (11, 7), (12.6, 8)), Sakura[4]);
        // Both cuts start at the centre of the round, (8, 8.4), and so mark out one slice.
        c.Fill(c.Stroke(.8, (8, 8.4), (8, 2.6)) | c.Stroke(.8, (8, 8.4), (13, 11.4)), Cream[4]);
    }

    private static void ChickenWings(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(8.4, 5), (7, 10.6)])
        {
            c.Body(c.Stroke(3.2, (x - 4, y), (x, y + 1.6), (x + 4, y - 1)), Cedar[2]);
            c.Fill(c.Stroke(.9, (x - 3.6, y - .6), (x, y + .8), (x + 3, y - 1)), Amber[3]);
            c.Fill(c.Disc(x - 1.6, y + 1, .4) | c.Disc(x + 1.6, y + .6, .4), Cream[4]);
        }
    }

    /// <summary>
    /// x is the middle of the hat and the other points are offsets from it: with x = 20 the rim
    /// spans 9 to 31. The Leaf zigzag is drawn last and stands on the rim at y 5, reaching up to 0.
    /// </summary>
    private static void BowlHat(Canvas c, double x)
    {
        c.Body(c.Polygon((x - 11, 5), (x + 11, 5), (x + 7, 13), (x - 7, 13)), Shu[2]);
        c.Fill(c.Stroke(1, (x - 9, 8), (x + 9, 8)), Cream[4]);
        c.Body(c.Polygon((x - 6, 5), (x - 3, 0), (x, 4), (x + 3, 0), (x + 6, 5)), Leaf[4]);
    }

    /// <summary>
    /// Art hands this and the three heaps below to the rivals as methods, not as finished canvases.
    /// Each tuple gives a topping and two offsets: -14 and 14 set pork to either side, and the
    /// third slice goes between them.
    /// </summary>
    private static Canvas Piled() => RegionArt.Heap(Cedar, 5, (Toppings.Pork, -14, 5), (Toppings.Pork, 14, 5), (Toppings.Pork, 0, 9));

    private static Canvas Grated() => RegionArt.Heap(Leaf, 4, (Toppings.Prawn, -13, 4));

    private static Canvas Seen() => RegionArt.Heap(Sakura, 1, (Toppings.Seaweed, -13, -3), (Toppings.Egg, 13, 4));

    private static Canvas Clear() => RegionArt.Heap(Cream, 1, (Toppings.Egg, -13, 4), (Toppings.Seaweed, 14, -2), (Toppings.Corn, 6, 8));

    /// <summary>
    /// Boards are 7 wide across a, with a dark seam tested first so that no joint crosses it.
    /// Multiplying the board number by 13 shifts the joints by half of their 26 repeat from one
    /// board to the next: board 0 has them at b 0 and 1, board 1 at 13 and 14, since 13 + 13 = 26.
    /// The last remainder alternates Cedar[1] and Cedar[2] between neighbours.
    /// </summary>
    private static Ink Polished(double a, double b) => Unit(a, 7) == 0 ? Sumi[1] : (Unit(a / 7) * 13 + Unit(b)) % 26 is 0 or 1 ? Cedar[3] : Cedar[1 + Unit(a / 7) % 2];
}
