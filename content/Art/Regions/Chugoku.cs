/*
 * Holds one region's catalogue and the flat pictures of its food, along with a mascot's hat, the
 * rivals' bowls and the deck floor. Art ties the keys to methods of this class, among them the
 * turntable models and stamps, and passes them on uncalled. A food method paints on the caller's
 * canvas in a space of about sixteen units and returns nothing, whereas a bowl method returns a
 * canvas of its own. Order matters within a picture, since later shapes cover earlier ones.
 */
using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>Pictures of the quiet coasts: sand and lemons, white storehouses, and gates that stand in the sea.</summary>
internal static partial class Chugoku
{
    /// <summary>
    /// Storehouse takes the season and is passed by name; the other street models ignore it, so a
    /// lambda drops it. LemonTree appears twice with different numbers, as a building and as a
    /// bush. Each rival pairs a figure with the colours of its stall and a method for its bowl, so
    /// a new rival needs both halves.
    /// </summary>
    public static readonly RegionArt Art = new()
    {
        Ingredients = [("old_hen", OldHen), ("beef_bone", BeefBone), ("rosy_seabass", RosySeabass), ("numbing_pepper", NumbingPepper)],
        Toppings = [("muscat", Muscat), ("sand_leeks", SandLeeks), ("turban_shell", TurbanShell), ("lemon_slices", Lemon), ("blowfish", Blowfish)],
        Dishes = [("maple-bun", MapleBun)],
        Bowl = Teal,
        Buildings = [new("sand castle", 1, 1, (t, _) => SandCastle(t), (15, 31)), new("lemon tree", 1, 1, (t, _) => LemonTree(t, 9, 17)), new("arched bridge", 1, 1, (t, _) => ArchedBridge(t), (15, 31))],
        Streets =
        [
            ("storehouse", Storehouse), ("camel", (t, _) => Camel(t)), ("dune", (t, _) => Dune(t)), ("red gate", (t, _) => RedGate(t)), ("lemon bush", (t, _) => LemonTree(t, 7, 8)),
            ("street tram", (t, _) => StreetTram(t)), ("rope shrine", (t, _) => RopeShrine(t)),
        ],
        Equipment = [new("ships bell", 2, ShipsBell) { HasClerk = true }],
        Room = ("deck", new(Deck, (Cream, Indigo, "shelf", "window"), (Indigo, Cedar), (Cream, Cedar, Indigo), (Cedar, Indigo), Shu)),
        Mascot = (Amber, LemonLeaf),
        Rivals =
        [
            (new() { Hairstyle = "bun", Hair = Cream, Cloth = Cedar, Second = Shu, Dress = "kimono", Extras = ["flower"] },
                new((Hinoki[4], Hinoki[3]), Cedar, Shu, Hinoki, [Cream, Amber, Cream], Hatched)),
            (new() { Hairstyle = "tail", Hair = Sumi, Cloth = Amber, Second = Teal, Dress = "coat", Extras = ["flower"], Mood = Mood.Smiling },
                new((Amber[4], Amber[3]), Amber, Teal, Hinoki, [Hinoki, Cream, Amber], Buried)),
            (new() { Hairstyle = "short", Hair = Steel, Cloth = Sumi, Second = Cream, Dress = "suit", Extras = ["moustache"] },
                new((Steel[3], Steel[4]), Sumi, Indigo, Sumi, [Steel, Cream, Steel], Shut)),
            (new() { Hairstyle = "bob", Hair = Amber, Cloth = Amber, Second = Leaf, Dress = "stripe", Extras = ["band"], Mood = Mood.Smiling },
                new((Leaf[4], Amber[4]), Hinoki, Amber, Leaf, [Amber, Cream, Amber], Doubled)),
            (new() { Hairstyle = "short", Hair = Cedar, Cloth = Indigo, Second = Cream, Dress = "coat", Extras = ["hat", "beard"], Mood = Mood.Smiling },
                new((Indigo[3], Indigo[4]), Cedar, Indigo, Cedar, [Cream, Shu, Cream], Steered)),
            (new() { Hairstyle = "bald", Hair = Sumi, Cloth = Cream, Second = Steel, Dress = "kimono" },
                new((Cream[4], Cream[3]), Hinoki, Cream, Hinoki, [Cream, Hinoki, Cream], Plain)),
        ],
        Teams =
        [
            new() { Hairstyle = "tail", Hair = Sumi, Cloth = Indigo, Second = Cream, Dress = "stripe", Extras = ["band"], Mood = Mood.Smiling },
            new() { Hairstyle = "short", Hair = Cedar, Cloth = Hinoki, Second = Cedar, Dress = "happi", Extras = ["band", "beard"] },
            new() { Hairstyle = "bald", Hair = Steel, Cloth = Sumi, Second = Amber, Dress = "kimono", Extras = ["glasses", "moustache"] },
        ],
        Scenery = [TinyCamel, SeaGate, FiveArches, LemonGrove],
    };

    private static void OldHen(Canvas c)
    {
        c.Body(c.Ellipse(7.4, 9.6, 5.8, 4.6) | c.Polygon((11, 9), (15.4, 4.4), (14, 11)), Cedar[2]);
        c.Body(c.Ellipse(4, 5.6, 2.4, 2.8), Cedar[3]);
        c.Fill(c.Disc(3, 2.4, 1) | c.Disc(4.8, 2.2, 1), Shu[2]);
        c.Fill(c.Polygon((2, 5.4), (.4, 6.4), (2, 7)), Amber[3]);
        c.Fill(c.Disc(3.4, 5.2, .6), Sumi[0]);
        c.Fill(c.Stroke(.8, (6, 9), (9, 11), (12, 9.4)), Cedar[4]);
    }

    /// <summary>
    /// The knobs at one end are those at the other with x and y swapped, which keeps the bone even
    /// about its diagonal. They are drawn over the shaft to hide its ends.
    /// </summary>
    private static void BeefBone(Canvas c)
    {
        c.Body(c.Stroke(3.4, (5, 11), (11, 5)), Cream[4]);
        c.Body(c.Disc(3.4, 10.4, 2.3) | c.Disc(5.6, 12.8, 2.3), Cream[4]);
        c.Body(c.Disc(10.4, 3.4, 2.3) | c.Disc(12.8, 5.6, 2.3), Cream[4]);
        c.Fill(c.Stroke(.8, (6.4, 11), (11, 6.4)), Hinoki[3]);
    }

    private static void RosySeabass(Canvas c)
    {
        c.Body(c.Polygon((11, 8), (15, 5), (14.2, 8.4), (15, 12)), Shu[2]);
        c.Body(c.Ellipse(7, 8.4, 6.2, 3.2), Shu[3]);
        c.Fill(c.Ellipse(7, 10, 4.6, 1.3), Sakura[4]);
        c.Body(c.Polygon((4, 5.8), (10, 5.8), (9, 3.4), (5.4, 3.4)), Shu[1]);
        c.Fill(c.Disc(3.4, 7.6, 1), Amber[4]);
        c.Fill(c.Disc(3.4, 7.6, .5) | c.Ellipse(5.6, 12.6, .6, .3), Sumi[0]);
    }

    private static void NumbingPepper(Canvas c)
    {
        c.Fill(c.Stroke(.8, (3, 14), (8, 8), (12, 2)) | c.Stroke(.6, (8, 8), (4, 5)) | c.Stroke(.6, (7, 9.4), (12, 10)), Cedar[2]);
        // The third value is the ramp step of the berry. It stays at 2 or 3 so that the highlight
        // in Leaf[4] shows against it.
        foreach (var (x, y, step) in (ReadOnlySpan<(double, double, int)>)[(4, 4.6, 2), (7, 5.2, 3), (12.4, 3, 2), (12.4, 10, 3), (9.8, 12, 2), (5, 9.4, 3)])
        {
            c.Body(c.Disc(x, y, 1.9), Leaf[step]);
            c.Fill(c.Disc(x - .5, y - .5, .5), Leaf[4]);
        }
    }

    private static void Muscat(Canvas c)
    {
        c.Fill(c.Stroke(.9, (8, 4), (8.6, .8), (11, 1)), Cedar[2]);
        // Rows of three, two and one make the bunch. The berries in a row are about 3.6 apart with
        // a radius of 2.4, so they overlap and later ones lie in front.
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(4.4, 5), (8, 4.4), (11.6, 5), (6.2, 8.2), (9.8, 8.2), (8, 11.8)])
        {
            c.Body(c.Disc(x, y, 2.4), Leaf[4]);
            c.Fill(c.Disc(x - .8, y - .8, .7), Cream[4]);
        }
    }

    private static void SandLeeks(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(5, 5), (11, 6), (6.4, 11.4)])
        {
            c.Body(c.Ellipse(x, y, 2.6, 3.2) | c.Polygon((x - 1, y - 2.4), (x + 1, y - 2.4), (x + .4, y - 4.8)), Cream[4]);
            c.Fill(c.Stroke(.6, (x - .8, y + 2), (x - 1, y - 1.6)) | c.Stroke(.6, (x + .9, y + 2), (x + .8, y - 1.6)), Sakura[3]);
        }
        c.Fill(c.Disc(11, 12, .7) | c.Disc(13, 11, .5), Amber[3]);
    }

    private static void TurbanShell(Canvas c)
    {
        c.Body(c.Polygon((8, 1), (13.4, 8), (13, 12), (8, 14.6), (3, 12), (2.6, 8)), Cedar[2]);
        c.Fill(c.Stroke(.8, (5.4, 5.4), (8, 6.6), (10.8, 5)) | c.Stroke(.8, (3.4, 8.8), (8, 10), (12.8, 8.2)), Cedar[4]);
        c.Body(c.Ellipse(9, 11.4, 3.4, 2.3), Hinoki[4]);
        // The hole is shifted .4 to the right of the ellipse it is cut from, so the mark is 1.2
        // wide on the left and .4 on the right, which reads as a spiral.
        c.Fill(c.Ellipse(9, 11.4, 1.8, 1) - c.Ellipse(9.4, 11.4, 1, .5), Leaf[1]);
        c.Fill(c.Disc(2.4, 9.6, .8) | c.Disc(13.8, 9.8, .8), Cedar[3]);
    }

    private static void Lemon(Canvas c)
    {
        // Three discs on one centre leave a peel 1 wide and a pith .6 wide round the flesh. The
        // three lines cross at that centre and cut the flesh into six, so they must come last.
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(10.4, 5.6), (6, 10)])
        {
            c.Body(c.Disc(x, y, 4.4), Amber[3]);
            c.Fill(c.Disc(x, y, 3.4), Cream[4]);
            c.Fill(c.Disc(x, y, 2.8), Amber[4]);
            c.Fill(c.Stroke(.6, (x - 3, y), (x + 3, y)) | c.Stroke(.6, (x - 1.6, y - 2.6), (x + 1.6, y + 2.6)) | c.Stroke(.6, (x + 1.6, y - 2.6), (x - 1.6, y + 2.6)), Cream[4]);
        }
    }

    /// <summary>Slices like petals, so thin that the plate shows through.</summary>
    private static void Blowfish(Canvas c)
    {
        c.Body(c.Disc(8, 8, 7), Indigo[2]);
        for (int i = 0; i < 8; i++)
        {
            // Eight slices stand 45 degrees apart on a circle of radius 4.4: i = 0 is at (12.4, 8)
            // and i = 2 at (8, 12.4), below the middle because y grows downwards. Neighbours are
            // about 3.4 apart and 3.8 across, so they overlap slightly.
            double angle = i * Math.PI / 4, x = 8 + 4.4 * Math.Cos(angle), y = 8 + 4.4 * Math.Sin(angle);
            c.Fill(c.Ellipse(x, y, 1.9, 1.9), Indigo[4]);
            // The pale disc is smaller and shifted up and to the left, so the blue rim is .3 wide
            // on the left and .9 on the right.
            c.Fill(c.Ellipse(x - .3, y - .3, 1.3, 1.3), Cream[4]);
        }
        c.Body(c.Disc(8, 8, 2), Shu[3]);
        c.Fill(c.Disc(7.4, 7.4, .6), Amber[4]);
    }

    private static void MapleBun(Canvas c)
    {
        c.Body(c.Polygon((8, 1), (9.8, 5), (14, 3.4), (12.6, 7.4), (15, 9.4), (11, 10.6), (11.4, 13.4), (8, 12), (4.6, 13.4), (5, 10.6), (1, 9.4), (3.4, 7.4), (2, 3.4), (6.2, 5)), Amber[2]);
        // The side veins branch from the main one at (8, 10). The stalk in the next line starts
        // inside the leaf, so no gap shows between them.
        c.Fill(c.Stroke(.7, (8, 11.6), (8, 4)) | c.Stroke(.7, (8, 10), (12, 6)) | c.Stroke(.7, (8, 10), (4, 6)), Cedar[2]);
        c.Fill(c.Stroke(1, (8, 12), (8, 15)), Cedar[2]);
    }

    /// <summary>
    /// x is the middle of the lemon, not of the whole hat: the fruit spans x - 7 to x + 7, while
    /// the leaf reaches x + 13 on the right. A caller needs more room on that side.
    /// </summary>
    private static void LemonLeaf(Canvas c, double x)
    {
        c.Body(c.Ellipse(x, 10, 7, 4), Amber[4]);
        c.Fill(c.Stroke(1.4, (x, 8), (x + 1, 3)), Cedar[2]);
        c.Body(c.Ellipse(x + 7, 3.4, 6, 2.6), Leaf[3]);
        c.Fill(c.Stroke(.7, (x + 2, 3.6), (x + 12, 3.2)), Leaf[1]);
    }

    /// <summary>
    /// Heap does the work for this and the next four bowls; they differ in ramp, number and
    /// toppings. Offsets with opposite signs, such as -13 and 13, place toppings on both sides.
    /// Plain skips Heap and returns a new blank canvas.
    /// </summary>
    private static Canvas Hatched() => RegionArt.Heap(Cedar, 1, (Toppings.Egg, -13, 4), (Toppings.Egg, 13, 4), (Toppings.Egg, 0, 9));

    private static Canvas Buried() => RegionArt.Heap(Amber, 4, (Toppings.Pork, -14, 5), (Toppings.Seaweed, 13, -3));

    private static Canvas Shut() => RegionArt.Heap(Steel, 1, (Toppings.Seaweed, -12, -3), (Toppings.Seaweed, 12, -3));

    private static Canvas Doubled() => RegionArt.Heap(Amber, 1, (Toppings.Prawn, -13, 3), (Toppings.Prawn, 13, 3));

    private static Canvas Steered() => RegionArt.Heap(Indigo, 2, (Toppings.Prawn, -13, 3), (Toppings.Corn, 12, 5), (Toppings.Seaweed, 14, -3));

    /// <summary>Nothing at all.</summary>
    private static Canvas Plain() => new(60, 40);

    /// <summary>
    /// Planks are 5 wide, with the seam and the joints in the same dark ink. Multiplying the plank
    /// number by 11 staggers the joints, which repeat every 30: plank 0 has one at b 0, plank 1 at
    /// 19 (11 + 19 = 30) and plank 2 at 8 (22 + 8 = 30). Plain wood alternates between Hinoki[2]
    /// and Hinoki[3].
    /// </summary>
    private static Ink Deck(double a, double b) => Unit(a, 5) == 0 ? Cedar[1] : (Unit(a / 5) * 11 + Unit(b)) % 30 == 0 ? Cedar[1] : Hinoki[2 + Unit(a / 5) % 2];
}
