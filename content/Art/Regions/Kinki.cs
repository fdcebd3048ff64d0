using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>Pictures of the witty old west: pagodas and neon, deer and badgers.</summary>
internal static partial class Kinki
{
    public static readonly RegionArt Art = new()
    {
        Ingredients = [("spiny_lobster", SpinyLobster), ("lake_prawns", LakePrawns), ("soy_mash", c => Tub(c, Cedar, Hinoki)), ("white_miso", c => Tub(c, Hinoki, Cream)), ("brown_sauce", BrownSauce)],
        Toppings =
        [
            ("green_laver", GreenLaver), ("carp_sushi", CarpSushi), ("napa_cabbage", NapaCabbage), ("whitebait", Whitebait), ("yuba", Yuba), ("octopus_leg", OctopusLeg),
            ("beef_crackling", BeefCrackling),
        ],
        Dishes = [("pressed-mackerel", PressedMackerel), ("cinnamon-sweets", CinnamonSweets), ("octopus-balls", OctopusBalls)],
        Bowl = Amber,
        Buildings =
        [
            new("small pagoda", 1, 1, (t, _) => Pagoda(t, 3), (15, 31)), new("comedy booth", 1, 1, (t, _) => ComedyBooth(t), (15, 31)), new("deer lawn", 1, 1, (t, _) => DeerLawn(t)),
        ],
        Streets =
        [
            ("lattice house", LatticeHouse), ("deer", (t, _) => Deer(t, 15, 15)), ("clay badger", (t, _) => ClayBadger(t)), ("wedded rocks", (t, _) => WeddedRocks(t)),
            ("five roofs", (t, season) => Pagoda(t, 5, season == Season.Winter)), ("white keep", WhiteKeep), ("neon shop", (t, _) => NeonShop(t)),
        ],
        Equipment = [new("laughing doll", 2, LaughingDoll) { HasClerk = true }],
        Room = ("tearoom", new(Tatami, (Hinoki, Cedar, "shelf", "window"), (Cedar, Hinoki), (Hinoki, Cedar, Sumi), (Cedar, Sumi), Leaf)),
        Mascot = (Hinoki, Antlers),
        Rivals =
        [
            (new() { Hairstyle = "spiky", Hair = Cedar, Cloth = Amber, Second = Shu, Dress = "happi", Extras = ["band"], Mood = Mood.Smiling },
                new((Amber[4], Shu[4]), Amber, Shu, Amber, [Hinoki, Amber, Cream], Halved)),
            (new() { Hairstyle = "short", Hair = Sumi, Cloth = Shu, Second = Cream, Dress = "suit", Extras = ["glasses", "flower"], Mood = Mood.Smiling },
                new((Shu[3], Cream[4]), Amber, Shu, Shu, [Cream, Hinoki, Amber], Joked)),
            (new() { Hairstyle = "bun", Hair = Sumi, Cloth = Sakura, Second = Amber, Dress = "kimono", Extras = ["flower"] },
                new((Hinoki[4], Cream[4]), Cedar, Sakura, Sumi, [Cream, Hinoki, Cream], Courtly)),
            (new() { Hairstyle = "perm", Hair = Steel, Cloth = Leaf, Second = Shu, Dress = "apron", Extras = ["glasses", "bag"], Mood = Mood.Smiling },
                new((Leaf[4], Cream[4]), Hinoki, Leaf, Shu, [Hinoki, Cream, Amber], Generous)),
        ],
        Teams =
        [
            new() { Hairstyle = "perm", Hair = Cedar, Cloth = Sakura, Second = Amber, Dress = "apron", Extras = ["kerchief"], Mood = Mood.Smiling },
            new() { Hairstyle = "bald", Hair = Sumi, Cloth = Amber, Second = Cedar, Dress = "kimono" },
            new() { Hairstyle = "spiky", Hair = Amber, Cloth = Teal, Second = Shu, Dress = "suit", Extras = ["shades"], Mood = Mood.Smiling },
        ],
        Scenery = [TinyDeer, TallPagoda, WhiteFort, NeonTower],
    };

    private static void SpinyLobster(Canvas c)
    {
        c.Fill(c.Stroke(.7, (6, 5), (1.4, 1)) | c.Stroke(.7, (10, 5), (14.6, 1)), Shu[3]);
        c.Body(c.Ellipse(8, 7.4, 4.4, 4), Shu[2]);
        c.Body(c.Polygon((5, 10), (11, 10), (9.6, 15), (6.4, 15)), Shu[1]);
        c.Fill(c.Stroke(.6, (5.4, 11.4), (10.6, 11.4)) | c.Stroke(.6, (6, 13), (10, 13)), Shu[4]);
        c.Fill(c.Disc(6.4, 5.6, .8) | c.Disc(9.6, 5.6, .8), Sumi[0]);
    }

    private static void LakePrawns(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(4, 5), (9, 4), (6, 9.6), (11, 9)])
        {
            c.Body(c.Stroke(1.7, (x - 2, y), (x, y - 1.6), (x + 2.2, y), (x + 1.8, y + 2)), Sakura[3]);
            c.Fill(c.Disc(x - 2, y - .2, .5), Sumi[1]);
        }
        c.Fill(c.Ellipse(8, 13.6, 6, 1), Indigo[4]);
    }

    private static void Tub(Canvas c, Ramp wood, Ramp paste)
    {
        c.Body(c.Polygon((2.6, 6), (13.4, 6), (12.4, 14.4), (3.6, 14.4)), wood[2]);
        c.Fill(c.Stroke(.7, (3, 9), (13, 9)) | c.Stroke(.7, (3.4, 12.4), (12.6, 12.4)), Leaf[3]);
        c.Body(c.Ellipse(8, 6, 5.6, 2.4), paste[paste == Cream ? 4 : 2]);
        c.Fill(c.Stroke(.6, (5.4, 5.6), (8, 5), (10.4, 6.2)), paste[paste == Cream ? 2 : 4]);
        c.Fill(c.Stroke(.9, (10, 5.4), (13.4, .8)), Hinoki[4]);
    }

    private static void BrownSauce(Canvas c)
    {
        c.Body(c.Polygon((4.4, 5), (11.6, 5), (12.4, 8), (12.4, 14.6), (3.6, 14.6), (3.6, 8)), Cedar[1]);
        c.Fill(c.Rectangle(4.2, 8, 1, 5), Cedar[3]);
        c.Body(c.Rectangle(5, 8.6, 6.4, 4), Amber[3]);
        c.Fill(c.Disc(8.2, 10.6, 1.2), Shu[2]);
        c.Body(c.Polygon((6, 5), (10, 5), (8.6, 1), (7.4, 1)), Shu[2]);
    }

    private static void GreenLaver(Canvas c)
    {
        c.Body(c.Ellipse(8, 9, 6.8, 5), Leaf[2]);
        for (int i = 0; i < 7; i++)
        {
            c.Fill(c.Stroke(.7, (3 + i * 1.5, 11 - i % 3), (4 + i * 1.5, 6 + i % 2), (5.4 + i * 1.2, 9)), i % 2 == 0 ? Leaf[4] : Leaf[1]);
        }
    }

    private static void CarpSushi(Canvas c)
    {
        foreach (double x in (ReadOnlySpan<double>)[4, 8, 12])
        {
            c.Body(c.Ellipse(x, 8.6, 2.6, 5), Steel[2]);
            c.Fill(c.Ellipse(x, 8.6, 1.7, 3.8), Amber[3]);
            c.Fill(c.Disc(x, 8, 1), Shu[4]);
            c.Fill(c.Disc(x - .6, 11.6, .5) | c.Disc(x + .7, 5.6, .5), Cream[4]);
        }
    }

    private static void NapaCabbage(Canvas c)
    {
        c.Body(c.Ellipse(8, 6.4, 5.6, 5.4), Leaf[3]);
        c.Body(c.Polygon((4, 7), (12, 7), (10.6, 14.6), (5.4, 14.6)), Cream[4]);
        c.Fill(c.Stroke(.6, (6.4, 13.6), (5.6, 5)) | c.Stroke(.6, (8, 13.8), (8, 3.6)) | c.Stroke(.6, (9.6, 13.6), (10.4, 5)), Leaf[4]);
        c.Fill(c.Stroke(.6, (3.4, 4.6), (6, 2.4), (10, 2.4), (12.6, 4.6)), Leaf[1]);
    }

    private static void Whitebait(Canvas c)
    {
        c.Body(c.Ellipse(8, 9, 6.8, 4.4), Cream[1]);
        for (int i = 0; i < 10; i++)
        {
            double x = 3.4 + i * 3.7 % 8, y = 6 + i * 2.3 % 6;
            c.Fill(c.Stroke(.8, (x, y), (x + 3, y + (i % 2 == 0 ? 1 : -1))), Cream[4]);
            c.Fill(c.Disc(x, y, .4), Sumi[0]);
        }
    }

    private static void Yuba(Canvas c)
    {
        c.Body(c.Polygon((2, 5), (6, 3.4), (10, 5), (14, 3.6), (13.6, 12), (10, 13.4), (6, 11.8), (2.4, 13)), Amber[4]);
        c.Fill(c.Stroke(.6, (4, 5.4), (4.4, 11)) | c.Stroke(.6, (8, 5), (8, 12)) | c.Stroke(.6, (11.6, 5), (11.4, 11.6)), Cream[4]);
        c.Fill(c.Stroke(.5, (2.4, 11), (6, 10), (10, 11.6), (13.6, 10)), Amber[2]);
    }

    private static void OctopusLeg(Canvas c)
    {
        c.Body(c.Stroke(2.4, (3, 13), (6, 11.4), (10, 11.4), (12, 8), (10, 4.6), (7, 5), (7, 7.4)), Shu[2]);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(4.4, 12.8), (7.4, 12), (10.4, 11.8), (12.4, 9), (11.4, 6)])
        {
            c.Fill(c.Disc(x, y, .7), Sakura[4]);
        }
    }

    private static void BeefCrackling(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(10.4, 5), (4.8, 6.4), (8, 10.4), (12, 11.4), (4.4, 12)])
        {
            c.Body(c.Polygon((x - 2.6, y), (x - 1, y - 2), (x + 2, y - 1.4), (x + 2.6, y + 1), (x, y + 2)), Cedar[2]);
            c.Fill(c.Stroke(.7, (x - 1.4, y), (x + 1, y - .6)), Amber[3]);
        }
    }

    private static void PressedMackerel(Canvas c)
    {
        c.Body(c.Rectangle(1.6, 8, 12.8, 5.4), Cream[4]);
        c.Body(c.Polygon((1.6, 8.4), (3, 4.4), (13, 4.4), (14.4, 8.4)), Steel[3]);
        c.Fill(c.Stroke(.7, (3.4, 7), (6, 5.4)) | c.Stroke(.7, (7, 7), (9.6, 5.4)) | c.Stroke(.7, (10.6, 7), (12.4, 5.6)), Indigo[1]);
        c.Fill(c.Stroke(.5, (6, 9), (6, 13)) | c.Stroke(.5, (10, 9), (10, 13)), Hinoki[3]);
    }

    private static void CinnamonSweets(Canvas c)
    {
        foreach (var (x, y, ramp) in (ReadOnlySpan<(double, double, Ramp)>)[(6, 6.4, Hinoki), (10, 10, Leaf)])
        {
            c.Body(c.Polygon((x - 4.6, y + 3.6), (x + 4.6, y + 3.6), (x, y - 4)), ramp[4]);
            c.Fill(c.Ellipse(x, y + 1.6, 2.2, 1.4), Cedar[2]);
            c.Fill(c.Disc(x - 2.4, y + 2.6, .4) | c.Disc(x + 1, y - 1.6, .4), Cedar[3]);
        }
    }

    private static void OctopusBalls(Canvas c)
    {
        c.Body(c.Polygon((1, 9), (15, 9), (13, 14), (3, 14)), Hinoki[3]);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(4.6, 7), (11.4, 7), (8, 8.6)])
        {
            c.Body(c.Disc(x, y, 3.2), Amber[2]);
            c.Fill(c.Ellipse(x, y - 1.2, 2.4, 1.3), Cedar[1]);
            c.Fill(c.Disc(x - .8, y - 1.8, .5) | c.Disc(x + 1, y - 1, .4), Leaf[4]);
        }
        c.Fill(c.Stroke(.6, (8, 8), (12, 1)), Hinoki[4]);
    }

    private static void Antlers(Canvas c, double x)
    {
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            c.Body(c.Stroke(1.5, (x + side * 4, 9), (x + side * 7, 4), (x + side * 6, 0)) | c.Stroke(1.3, (x + side * 6.6, 4.6), (x + side * 10, 3)), Cedar[2]);
        }
        c.Fill(c.Disc(x - 5, 12, .8) | c.Disc(x, 10, .8) | c.Disc(x + 5, 12, .8), Cream[4]);
    }

    private static Canvas Halved() => RegionArt.Heap(Amber, 1, (Toppings.Egg, -12, 4), (Toppings.Pork, 12, 3));

    private static Canvas Joked() => RegionArt.Heap(Shu, 1, (Toppings.Prawn, -13, 3), (Toppings.Prawn, 13, 3), (Toppings.Egg, 0, 8));

    private static Canvas Courtly() => RegionArt.Heap(Cream, 1, (Toppings.Seaweed, -14, -2), (Toppings.Prawn, 12, 4));

    private static Canvas Generous() => RegionArt.Heap(Leaf, 1, (Toppings.Pork, -13, 4), (Toppings.Egg, 13, 3), (Toppings.Corn, 2, 9), (Toppings.Seaweed, 0, -6));

    private static Ink Tatami(double a, double b) => Unit(b, 30) == 0 ? Sumi[2] : Unit(a, 2) == 0 ? Leaf[4] : Hinoki[4];
}
