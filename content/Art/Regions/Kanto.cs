/*
 * Gathers one region's food, streets, people and colours into a single table, and paints its
 * ingredients, toppings and dishes. Art is filled once, at class initialisation, and holds methods
 * and lambdas, so the drawing itself waits until one of them is called. Food painters lay shapes
 * on a canvas they are given, in coordinates that fit a square of about 16 units. The heap methods
 * return a canvas for a rival's stall, and Tiles answers with an ink for a point on the station's
 * surface.
 */
using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>Pictures of the hasty plain: lanterns and lifts, harbour and daruma.</summary>
internal static partial class Kanto
{
    /// <summary>
    /// The string keys need not match the method names: ground_peanuts, for one, points at Peanuts.
    /// Both oils share Bottle through lambdas that fix its ramps. Bonsai and CallBoard are passed
    /// directly because they use the second argument, a season or a step, while the other street
    /// painters sit in lambdas that ignore it. The roof garden leaves out the last number pair its
    /// neighbours give, so it takes the default.
    /// </summary>
    public static readonly RegionArt Art = new()
    {
        Ingredients =
        [
            ("monkfish_liver", MonkfishLiver), ("leek_oil", c => Bottle(c, Leaf, Cedar)), ("bean_paste", BeanPaste), ("chilli_oil", c => Bottle(c, Shu, Shu)),
            ("chicken_oil", ChickenOil), ("asari", Asari),
        ],
        Toppings =
        [
            ("natto", Natto), ("garlic_chives", GarlicChives), ("maitake", Maitake), ("potato_crisps", PotatoCrisps), ("ground_peanuts", Peanuts), ("glazed_sprouts", GlazedSprouts),
            ("raw_onion", RawOnion),
        ],
        Dishes = [("miso-bun", MisoBun), ("shumai", Shumai)],
        Bowl = Teal,
        Buildings =
        [
            new("great lantern", 1, 1, (t, _) => GreatLantern(t), (15, 32)), new("roof garden", 1, 1, (t, _) => RoofGarden(t)), new("arcade", 1, 1, (t, _) => Arcade(t), (15, 31)),
        ],
        Streets =
        [
            ("lantern pole", (t, _) => LanternPole(t)), ("traffic light", (t, _) => TrafficLight(t)), ("daruma", (t, _) => Daruma(t)), ("bonsai", Bonsai),
            ("cut stone", (t, _) => CutStone(t)), ("small train", (t, _) => SmallTrain(t)), ("glass tower", (t, _) => GlassTower(t)),
        ],
        Equipment = [new("call board", 2, CallBoard) { HasClerk = true }],
        Room = ("station", new(Tiles, (Cream, Steel, "poster", "clock"), (Indigo, Steel), (Steel, Cream, Steel), (Cream, Steel), Shu)),
        Mascot = (Amber, Ticket),
        Rivals =
        [
            (new() { Hairstyle = "spiky", Hair = Sumi, Cloth = Shu, Second = Cream, Dress = "stripe", Extras = ["band", "glasses"], Mood = Mood.Smiling },
                new((Cream[4], Shu[4]), Steel, Shu, Steel, [Hinoki, Amber, Cream], Timed)),
            (new() { Hairstyle = "short", Hair = Cedar, Cloth = Indigo, Second = Amber, Dress = "overall", Extras = ["cap", "moustache"] },
                new((Hinoki[4], Hinoki[3]), Cedar, Indigo, Indigo, [Hinoki, Cedar, Hinoki], Piled)),
            (new() { Hairstyle = "long", Hair = Cedar, Cloth = Sakura, Second = Amber, Dress = "coat", Extras = ["hat", "shades"] },
                new((Sakura[4], Cream[4]), Amber, Sakura, Sakura, [Cream, Amber, Cream], Stepped)),
            (new() { Hairstyle = "short", Hair = Steel, Cloth = Sumi, Second = Amber, Dress = "happi", Extras = ["band", "beard"], Mood = Mood.Smiling },
                new((Indigo[1], Indigo[0]), Cedar, Amber, Sumi, [Hinoki, Cream, Amber], Late)),
        ],
        Teams =
        [
            new() { Hairstyle = "bob", Hair = Sumi, Cloth = Cream, Second = Shu, Dress = "suit", Extras = ["band"], Mood = Mood.Smiling },
            new() { Hairstyle = "spiky", Hair = Amber, Cloth = Indigo, Second = Cream, Dress = "sailor", Extras = ["cap"], Mood = Mood.Smiling },
            new() { Hairstyle = "short", Hair = Cedar, Cloth = Sumi, Second = Amber, Dress = "coat", Extras = ["helmet", "glasses"] },
        ],
        Scenery = [TwinTowers, TinyDaruma, GreatBuddha, CommuterTrain],
    };

    private static void MonkfishLiver(Canvas c)
    {
        c.Body(c.Ellipse(8, 12, 7, 2.6), Indigo[4]);
        c.Body(c.Ellipse(8, 8.4, 5.8, 4.4), Shu[4]);
        // The pale patch lies up and to the left of the liver's centre, so the light seems to come
        // from there.
        c.Fill(c.Ellipse(6.6, 7, 3, 1.6), Sakura[4]);
        c.Fill(c.Stroke(.5, (5, 10), (8, 11), (11, 9.6)), Shu[2]);
    }

    /// <summary>An oil, told by the colour of the label.</summary>
    private static void Bottle(Canvas c, Ramp label, Ramp oil)
    {
        // The first ramp colours the mark on the label and the second the contents. For chilli oil
        // both are Shu, and the Cream label drawn between them is what keeps the mark visible.
        c.Body(c.Polygon((5, 5.4), (11, 5.4), (12.4, 8), (12.4, 14.4), (3.6, 14.4), (3.6, 8)), oil[2]);
        c.Fill(c.Rectangle(4.2, 9, 1, 4.6), oil[4]);
        c.Body(c.Rectangle(5.6, 8.8, 5.6, 3.6), Cream[4]);
        c.Fill(c.Disc(8.4, 10.6, 1.2), label[2]);
        // The neck comes last and reaches y 5.6, just past the shoulder at 5.4, so no gap opens
        // between them.
        c.Body(c.Rectangle(6.2, 1.6, 3.6, 4), Cedar[1]);
    }

    private static void BeanPaste(Canvas c)
    {
        c.Body(c.Ellipse(8, 11.4, 6.4, 3.6), Steel[3]);
        c.Body(c.Ellipse(8, 8, 5.4, 3.4), Shu[2]);
        c.Fill(c.Disc(6, 7.4, 1) | c.Disc(9.4, 8.6, .9) | c.Disc(8.6, 6.2, .8), Shu[4]);
        // The stick starts inside the mound and is drawn after it, so it seems to stand in the
        // paste.
        c.Fill(c.Stroke(1, (11, 6), (14, 1.8)), Hinoki[3]);
    }

    private static void ChickenOil(Canvas c)
    {
        c.Body(c.Ellipse(8, 10, 6.8, 4.4), Cedar[3]);
        // The oil is .6 higher than the bowl's centre as well as smaller, so the rim is .6 thick
        // at the top and 1.8 at the bottom, as if seen from above.
        c.Fill(c.Ellipse(8, 9.4, 5.6, 3.2), Amber[3]);
        c.Fill(c.Disc(6, 8.8, 1.5) | c.Disc(10, 10, 1.2) | c.Disc(9.4, 7.6, .8), Amber[4]);
        c.Fill(c.Stroke(.5, (4.4, 8.2), (6.6, 6.8)), Cream[4]);
    }

    private static void Asari(Canvas c)
    {
        // The ramp travels with the position, so one loop gives two shells of different colour.
        // The second overlaps the first and looks nearer.
        foreach (var (x, y, ramp) in (ReadOnlySpan<(double, double, Ramp)>)[(10.4, 6, Hinoki), (5.6, 10, Steel)])
        {
            c.Body(c.Ellipse(x, y, 4.8, 3.8), ramp[3]);
            c.Fill(c.Stroke(.6, (x - 3.4, y), (x, y - 2.6), (x + 3.4, y)) | c.Stroke(.5, (x - 2.2, y + 1.4), (x, y - .2), (x + 2.2, y + 1.4)), ramp[1]);
        }
    }

    private static void Natto(Canvas c)
    {
        for (int i = 0; i < 9; i++)
        {
            // Whole-number division gives the row and the remainder the column. Bean 5 is in
            // column 2, row 1, at x = 11.2, y = 8.8. Three beans to a row is an odd count, so the
            // alternating shades form a chequer.
            c.Body(c.Ellipse(4.6 + i % 3 * 3.3, 6.4 + i / 3 * 2.4, 1.7, 1.3), Amber[i % 2 == 0 ? 1 : 2]);
        }
        c.Fill(c.Stroke(.4, (5, 6), (8, 2), (12, 1.4)) | c.Stroke(.4, (8, 6), (10, 2.6), (13.6, 3)), Cream[4]);
    }

    private static void GarlicChives(Canvas c)
    {
        for (int i = 0; i < 7; i++)
        {
            // The feet are .8 apart but the tips 1.7, so the bunch opens like a fan, from 4.8 wide
            // at the bottom to 10.2 at the top. The remainder varies both tip height and shade.
            c.Body(c.Stroke(1, (5.4 + i * .8, 14), (3 + i * 1.7, 2.4 + i % 3)), Leaf[1 + i % 3]);
        }
        // Drawn last, the band covers the stalks and holds them together.
        c.Body(c.Rectangle(4.4, 9.6, 7.4, 1.8), Amber[3]);
    }

    private static void Maitake(Canvas c)
    {
        c.Body(c.Polygon((6.4, 14.4), (9.6, 14.4), (11, 8), (5, 8)), Cream[3]);
        // The caps come after the stem and hide its top; the two highest come last and overlap the
        // three below.
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(4.4, 7.6), (11.6, 7.4), (8, 8), (6, 4.4), (10.4, 4)])
        {
            c.Body(c.Ellipse(x, y, 3.2, 1.9), Hinoki[2]);
            c.Fill(c.Stroke(.5, (x - 2, y - .6), (x + 1.6, y - .9)), Amber[4]);
        }
    }

    private static void PotatoCrisps(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(10, 5), (5.4, 7.4), (9.6, 11)])
        {
            c.Body(c.Ellipse(x, y, 4.2, 3), Sakura[1]);
            // The inside is smaller and moved up by .3, which leaves an edge of .5 above and 1.1
            // below, so the crisp looks thick.
            c.Fill(c.Ellipse(x, y - .3, 3.3, 2.2), Amber[4]);
            c.Fill(c.Disc(x - 1, y, .5) | c.Disc(x + 1.4, y - .8, .4), Amber[2]);
        }
    }

    private static void Peanuts(Canvas c)
    {
        // The ellipses are joined before Body sees them, so the shell is one shape with a waist
        // and not three separate ones.
        c.Body(c.Ellipse(5.6, 5.4, 3, 2.6) | c.Ellipse(9.6, 7, 3.2, 2.8) | c.Ellipse(7.6, 6.2, 2, 1.9), Hinoki[3]);
        c.Fill(c.Disc(5, 5, .5) | c.Disc(8.8, 6.2, .5) | c.Disc(10.6, 7.8, .5), Hinoki[1]);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(4, 12), (7.4, 13), (10.4, 12), (12.8, 13.2), (6, 10.6)])
        {
            c.Body(c.Disc(x, y, 1.3), Amber[3]);
        }
    }

    private static void GlazedSprouts(Canvas c)
    {
        c.Body(c.Ellipse(8, 10, 7, 4.6), Amber[2]);
        c.Fill(c.Ellipse(7, 8.6, 4.8, 2.4), Amber[3]);
        for (int i = 0; i < 6; i++)
        {
            double x = 3.4 + i * 1.7;
            c.Fill(c.Stroke(.9, (x, 11.4 - i % 2), (x + 1.4, 7 + i % 3)), Cream[4]);
            // The bean head uses the same i % 3 as the tip of its sprout, so it stays on the end
            // when the height changes.
            c.Fill(c.Disc(x + 1.5, 6.8 + i % 3, .8), Amber[4]);
        }
    }

    private static void RawOnion(Canvas c)
    {
        // The rings must go from the largest radius to the smallest, since a larger disc drawn
        // later would cover those inside it.
        c.Body(c.Disc(5.6, 5.6, 4.4), Sakura[2]);
        c.Fill(c.Disc(5.6, 5.6, 3.2), Cream[4]);
        c.Fill(c.Disc(5.6, 5.6, 2.1), Sakura[3]);
        c.Fill(c.Disc(5.6, 5.6, 1.2), Cream[4]);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(9, 10), (12.4, 8.6), (5.4, 13), (8.8, 13.6), (12.4, 12.6)])
        {
            // The list holds centres, so about half the width and height is taken off to reach the
            // corner.
            c.Body(c.Rectangle(x - 1.3, y - 1.1, 2.7, 2.2), Cream[4]);
        }
    }

    /// <summary>Three on a stick, painted with miso.</summary>
    private static void MisoBun(Canvas c)
    {
        // The stick goes first so that the buns cover it and it shows at the two ends.
        c.Fill(c.Stroke(1, (1.4, 14.6), (14.6, 1.4)), Hinoki[2]);
        foreach (double at in (ReadOnlySpan<double>)[4, 8, 12])
        {
            // Taking at from 16 keeps the centres on the line of the stick, whose ends also add up
            // to 16: at = 4 gives (4, 12). Centres are about 5.7 apart against a diameter of 5.8,
            // so the buns just touch.
            c.Body(c.Disc(at, 16 - at, 2.9), Hinoki[4]);
            c.Fill(c.Ellipse(at - .3, 15.4 - at, 2, 1.6), Cedar[2]);
            c.Fill(c.Disc(at - 1, 14.8 - at, .6), Amber[4]);
        }
    }

    private static void Shumai(Canvas c)
    {
        c.Body(c.Ellipse(8, 11.6, 7.2, 3.4), Hinoki[2]);
        // The front dumpling is last in the list, so it overlaps the two behind.
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(5, 7), (11, 7), (8, 10)])
        {
            c.Body(c.Polygon((x - 2.8, y - 1), (x + 2.8, y - 1), (x + 2.2, y + 3), (x - 2.2, y + 3)), Cream[4]);
            // The filling is centred on the wrapper's upper edge, so half of it rises above the
            // dough.
            c.Body(c.Ellipse(x, y - 1, 2.8, 1.5), Sakura[3]);
            c.Fill(c.Disc(x, y - 1.3, .8), Leaf[3]);
        }
    }

    /// <summary>A punched ticket for a hat.</summary>
    private static void Ticket(Canvas c, double x)
    {
        c.Body(c.Polygon((x - 9, 1), (x + 9, 1), (x + 9, 8), (x - 9, 8)), Cream[4]);
        // Printed lines need whole numbers, so any fraction of x is cut off here, while the ticket
        // and its punched mark keep it.
        c.Box((int)x - 7, 3, 9, 1, Indigo[2]);
        c.Box((int)x - 7, 5, 6, 1, Indigo[3]);
        c.Fill(c.Disc(x + 6, 4.4, 1.6), Shu[2]);
    }

    /// <summary>
    /// This method and the three below are handed to the rival rows uncalled, so a heap is built
    /// when a stall asks for it.
    /// </summary>
    private static Canvas Timed() => RegionArt.Heap(Cream, 1, (Toppings.Egg, -13, 4), (Toppings.Pork, 12, 3), (Toppings.Seaweed, 0, -5));

    private static Canvas Piled() => RegionArt.Heap(Amber, 1, (Toppings.Pork, -12, 4), (Toppings.Pork, 12, 4), (Toppings.Corn, 0, 8));

    /// <summary>
    /// Two toppings are enough here; Heap accepts lists of different lengths.
    /// </summary>
    private static Canvas Stepped() => RegionArt.Heap(Sakura, 1, (Toppings.Prawn, -12, 4), (Toppings.Egg, 12, 3));

    private static Canvas Late() => RegionArt.Heap(Leaf, 1, (Toppings.Pork, -12, 4), (Toppings.Seaweed, 16, -3), (Toppings.Egg, 8, 7));

    /// <summary>
    /// Joints are tested first and run in both directions. Elsewhere the column and row numbers are
    /// added: 1 + 2 = 3 is odd and gives shade 3, while 1 + 1 is even and gives 4, so neighbouring
    /// tiles differ.
    /// </summary>
    private static Ink Tiles(double a, double b) => Unit(a, 10) == 0 || Unit(b, 10) == 0 ? Steel[3] : (Unit(a / 10) + Unit(b / 10)) % 2 == 0 ? Cream[4] : Cream[3];
}
