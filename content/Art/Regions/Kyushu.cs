using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>Pictures of the loud and tender south: steam and ash, palms and stalls by the river.</summary>
internal static partial class Kyushu
{
    public static readonly RegionArt Art = new()
    {
        Ingredients =
        [
            ("mudskipper", Mudskipper), ("black_garlic_oil", BlackGarlicOil), ("cold_soup_paste", ColdSoupPaste), ("black_vinegar", BlackVinegar), ("brown_sugar", BrownSugar),
            ("everlasting_stock", EverlastingStock),
        ],
        Toppings =
        [
            ("chicken_tempura", ChickenTempura), ("fried_onions", FriedOnions), ("mustard_lotus", MustardLotus), ("tartar_chicken", TartarChicken), ("crisp_noodles", CrispNoodles),
            ("silver_sprats", SilverSprats), ("spare_ribs", SpareRibs), ("spiced_roe", SpicedRoe),
        ],
        Dishes = [("sponge-cake", SpongeCake), ("ice-bear", IceBear), ("refill-noodles", RefillNoodles)],
        Bowl = Shu,
        Buildings = [new("night stall", 1, 1, (t, _) => Stall(t), (15, 31)), new("roof lion", 1, 1, (t, _) => RoofLion(t), (15, 31)), new("small volcano", 1, 1, (t, _) => Volcano(t), (15, 31))],
        Streets =
        [
            ("steam vent", (t, _) => SteamVent(t)), ("resting balloon", (t, _) => RestingBalloon(t)), ("curved wall", (t, _) => CurvedWall(t)), ("palm", (t, _) => Palm(t)),
            ("dancing dragon", (t, _) => Dragon(t)), ("smoking island", (t, _) => SmokingIsland(t)), ("river stall", (t, _) => Stall(t)),
        ],
        Equipment = [new("masters ladle", 2, MastersLadle) { HasClerk = true }],
        Room = ("stall", new(Paving, (Indigo, Cedar, "menu strips", "window"), (Shu, Cedar), (Hinoki, Shu, Cedar), (Hinoki, Cedar), Shu)),
        Mascot = (Cream, Noodles),
        Rivals =
        [
            (new() { Hairstyle = "short", Hair = Sumi, Cloth = Steel, Second = Shu, Dress = "happi", Extras = ["band", "beard"] },
                new((Steel[3], Shu[4]), Cedar, Shu, Sumi, [Steel, Shu, Steel], Smoked)),
            (new() { Hairstyle = "tail", Hair = Cedar, Cloth = Shu, Second = Cream, Dress = "stripe", Extras = ["band"], Mood = Mood.Smiling },
                new((Amber[4], Shu[4]), Hinoki, Shu, Amber, [Cream, Amber, Cream], Refilled)),
            (new() { Hairstyle = "perm", Hair = Amber, Cloth = Indigo, Second = Amber, Dress = "coat", Extras = ["moustache"], Mood = Mood.Smiling },
                new((Amber[4], Cream[4]), Cedar, Indigo, Amber, [Cream, Amber, Hinoki], Sliced)),
            (new() { Hairstyle = "bald", Hair = Steel, Cloth = Shu, Second = Indigo, Dress = "plain", Extras = ["moustache", "band"], Mood = Mood.Smiling },
                new((Indigo[1], Indigo[2]), Cedar, Cedar, Hinoki, [Amber, Shu, Amber], Usual)),
        ],
        Teams =
        [
            new() { Hairstyle = "spiky", Hair = Cedar, Cloth = Cedar, Second = Hinoki, Dress = "overall", Mood = Mood.Smiling },
            new() { Hairstyle = "bob", Hair = Sumi, Cloth = Amber, Second = Shu, Dress = "apron", Extras = ["kerchief"], Mood = Mood.Smiling },
            new() { Hairstyle = "bald", Hair = Sumi, Cloth = Indigo, Second = Shu, Dress = "happi", Extras = ["band"], Mood = Mood.Smiling },
        ],
        Scenery = [TinyVolcano, StallLights, CoralIsle, SteamTown],
    };

    private static void Mudskipper(Canvas c)
    {
        c.Body(c.Ellipse(8, 13, 7, 2.2), Cedar[1]);
        c.Body(c.Stroke(3.4, (3.6, 8.4), (8, 9.6), (13, 11)), Steel[2]);
        c.Body(c.Polygon((6, 7.6), (11, 8.8), (9.4, 3)), Indigo[3]);
        c.Body(c.Disc(3, 5.4, 1.5) | c.Disc(5.4, 5.2, 1.5), Steel[3]);
        c.Fill(c.Disc(2.8, 5.2, .7) | c.Disc(5.2, 5, .7), Sumi[0]);
        c.Fill(c.Disc(8.4, 10, .4) | c.Disc(10.4, 10.6, .4), Indigo[4]);
    }

    private static void BlackGarlicOil(Canvas c)
    {
        c.Body(c.Polygon((5, 5.6), (11, 5.6), (12.6, 9), (12, 14.6), (4, 14.6), (3.4, 9)), Sumi[1]);
        c.Fill(c.Rectangle(4.6, 9, 1, 4), Sumi[3]);
        c.Body(c.Rectangle(6.4, 2.4, 3.2, 3.4), Hinoki[2]);
        c.Body(c.Ellipse(8.6, 11, 2.3, 2) | c.Polygon((7.6, 9.6), (9.6, 9.6), (8.6, 7.2)), Cream[4]);
    }

    private static void ColdSoupPaste(Canvas c)
    {
        c.Body(c.Ellipse(8, 9.6, 7, 5), Cedar[2]);
        c.Fill(c.Ellipse(8, 8.4, 5.8, 3.2), Hinoki[3]);
        c.Fill(c.Ellipse(6.4, 8, 1.8, 1.1) | c.Ellipse(10, 9, 1.8, 1.1), Leaf[4]);
        c.Fill(c.Disc(8.4, 7, .5) | c.Disc(5, 9.4, .5) | c.Disc(11.8, 7.8, .5), Cream[4]);
        c.Body(c.Stroke(1.6, (10, 7), (14, 1)), Hinoki[2]);
    }

    private static void BlackVinegar(Canvas c)
    {
        c.Body(c.Ellipse(8, 9.6, 6, 5.4), Cedar[1]);
        c.Fill(c.Stroke(.8, (3.6, 7.8), (8, 9), (12.4, 7.8)), Cedar[3]);
        c.Body(c.Ellipse(8, 4.8, 3.6, 1.4), Hinoki[3]);
        c.Fill(c.Ellipse(5, 9.6, .9, 2), Cedar[3]);
        c.Body(c.Rectangle(6.2, 10, 4, 3.2), Cream[4]);
        c.Fill(c.Disc(8.2, 11.6, .8), Shu[2]);
    }

    private static void BrownSugar(Canvas c)
    {
        foreach (var (x, y, size) in (ReadOnlySpan<(double, double, double)>)[(9.6, 5.4, 3), (5, 10, 3.2), (11.4, 11.4, 2.6)])
        {
            c.Body(c.Polygon((x - size, y), (x - size * .3, y - size), (x + size, y - size * .5), (x + size * .8, y + size * .8), (x - size * .5, y + size)), Cedar[2]);
            c.Fill(c.Polygon((x - size * .7, y), (x - size * .2, y - size * .7), (x + size * .6, y - size * .4), (x, y)), Cedar[4]);
        }
    }

    /// <summary>A pot whose fire nobody has put out yet.</summary>
    private static void EverlastingStock(Canvas c)
    {
        c.Fill(c.Stroke(.9, (6, 2.4), (5, 1), (6, 0)) | c.Stroke(.9, (10, 2.4), (11, 1), (10, 0)), Steel[4]);
        c.Body(c.Polygon((2, 5), (14, 5), (13, 12), (3, 12)), Steel[1]);
        c.Body(c.Ellipse(8, 5, 6.4, 2), Cream[4]);
        c.Fill(c.Stroke(1, (6, 5), (9.6, 4.6)), Hinoki[4]);
        c.Body(c.Polygon((3, 15), (4.6, 12), (6.4, 14), (8, 11.6), (9.6, 14), (11.4, 12), (13, 15)), Shu[3]);
        c.Fill(c.Polygon((6.6, 15), (8, 13), (9.4, 15)), Amber[4]);
    }

    private static void ChickenTempura(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(10.4, 5.4), (5.6, 8.4), (10.6, 11.4)])
        {
            c.Body(c.Ellipse(x, y, 4, 2.8), Amber[3]);
            c.Fill(c.Disc(x - 1.6, y - .8, .8) | c.Disc(x + 1, y - 1, .9) | c.Disc(x + .2, y + 1, .7), Amber[4]);
        }
    }

    private static void FriedOnions(Canvas c)
    {
        foreach (var (x, y, size) in (ReadOnlySpan<(double, double, double)>)[(9.6, 6, 4.2), (5.4, 10, 3.6), (11.6, 12, 2.6)])
        {
            c.Body(c.Disc(x, y, size) - c.Disc(x, y, size * .5), Amber[2]);
            c.Fill(c.Disc(x, y, size * .8) - c.Disc(x, y, size * .62), Amber[4]);
        }
    }

    private static void MustardLotus(Canvas c)
    {
        c.Body(c.Disc(8, 8, 6.8), Amber[3]);
        c.Fill(c.Disc(8, 8, 5.4), Cream[4]);
        c.Fill(c.Disc(8, 8, 1), Amber[2]);
        for (int i = 0; i < 8; i++)
        {
            c.Fill(c.Disc(8 + 3.4 * Math.Cos(i * Math.PI / 4), 8 + 3.4 * Math.Sin(i * Math.PI / 4), 1), Amber[2]);
        }
    }

    private static void TartarChicken(Canvas c)
    {
        c.Body(c.Ellipse(8, 10, 7, 4.4), Cedar[3]);
        c.Fill(c.Stroke(.8, (3, 12), (13, 12.4)), Cedar[1]);
        c.Body(c.Ellipse(8, 7, 5.6, 3.4) | c.Disc(4, 9.4, 1.6) | c.Disc(11.4, 9.6, 1.8), Cream[4]);
        c.Fill(c.Disc(6, 6.4, .6) | c.Disc(10, 7.6, .6), Leaf[3]);
        c.Fill(c.Disc(8.4, 5.6, .6) | c.Disc(4.6, 8.4, .5), Amber[3]);
    }

    private static void CrispNoodles(Canvas c)
    {
        c.Body(c.Ellipse(8, 9.4, 7, 4.8), Amber[2]);
        for (int i = 0; i < 8; i++)
        {
            double x = 2.6 + i * 1.4;
            c.Fill(c.Stroke(.7, (x, 11 - i % 3), (x + 2, 6.4 + i % 4), (x + 3, 9 + i % 2)), i % 2 == 0 ? Amber[4] : Cedar[3]);
        }
    }

    private static void SilverSprats(Canvas c)
    {
        for (int i = 0; i < 8; i++)
        {
            double a = i * Math.PI / 4;
            c.Body(c.Stroke(2, (8 + 2.2 * Math.Cos(a), 8 + 2.2 * Math.Sin(a)), (8 + 6.2 * Math.Cos(a), 8 + 6.2 * Math.Sin(a))), Steel[4]);
            c.Fill(c.Stroke(.6, (8 + 2.6 * Math.Cos(a + .1), 8 + 2.6 * Math.Sin(a + .1)), (8 + 6 * Math.Cos(a + .06), 8 + 6 * Math.Sin(a + .06))), Indigo[2]);
        }
        c.Body(c.Disc(8, 8, 1.9), Amber[3]);
    }

    private static void SpareRibs(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(7, 5.4), (8.6, 11)])
        {
            c.Body(c.Stroke(1.8, (x - 5, y + 1), (x + 6, y - 1)), Cream[4]);
            c.Body(c.Ellipse(x, y, 4.4, 2.6), Cedar[2]);
            c.Fill(c.Ellipse(x - .8, y - .9, 2.6, .8), Cedar[4]);
        }
    }

    private static void SpicedRoe(Canvas c)
    {
        c.Body(c.Stroke(4.2, (4, 5.4), (8, 5), (12, 7)), Shu[3]);
        c.Body(c.Stroke(4.2, (4, 10.6), (8, 11.4), (12, 10.4)), Shu[2]);
        for (int i = 0; i < 9; i++)
        {
            c.Fill(c.Disc(3.4 + i * 3.1 % 9.4, i % 2 == 0 ? 5 + i * .2 : 10.4 + i * .1, .5), i % 3 == 0 ? Shu[1] : Sakura[4]);
        }
    }

    private static void SpongeCake(Canvas c)
    {
        c.Body(c.Rectangle(2, 4, 12, 9.4), Amber[4]);
        c.Fill(c.Rectangle(2, 4, 12, 2), Cedar[2]);
        c.Fill(c.Rectangle(2, 11.8, 12, 1.6), Cedar[3]);
        c.Fill(c.Disc(4, 12.4, .5) | c.Disc(7, 12.6, .5) | c.Disc(10.6, 12.3, .5), Cream[4]);
        c.Fill(c.Stroke(.6, (8, 6), (8, 11.8)), Amber[3]);
    }

    private static void IceBear(Canvas c)
    {
        c.Body(c.Polygon((1.6, 10), (14.4, 10), (12, 15), (4, 15)), Indigo[3]);
        c.Body(c.Disc(4.6, 4, 1.8) | c.Disc(11.4, 4, 1.8) | c.Ellipse(8, 7.4, 5.8, 4.6), Cream[4]);
        c.Fill(c.Disc(6, 6.8, .8) | c.Disc(10, 6.8, .8), Sumi[0]);
        c.Fill(c.Disc(8, 8.8, .9), Shu[2]);
        c.Fill(c.Disc(4, 9.4, .9), Shu[3]);
        c.Fill(c.Disc(12, 9.4, .9), Amber[3]);
    }

    private static void RefillNoodles(Canvas c)
    {
        c.Body(c.Ellipse(8, 12, 7, 2.4), Steel[3]);
        c.Body(c.Ellipse(8, 8.6, 5.6, 4), Hinoki[4]);
        c.Fill(c.Stroke(.6, (4, 9), (7, 6), (11.6, 8)) | c.Stroke(.6, (4.4, 10.6), (8, 8), (12, 10)) | c.Stroke(.6, (6, 11.6), (9, 10), (11, 11.4)), Amber[3]);
        c.Fill(c.Disc(8.4, 6, .6) | c.Disc(6.6, 7, .6) | c.Disc(10, 7, .6), Leaf[3]);
    }

    private static void Noodles(Canvas c, double x)
    {
        c.Body(c.Ellipse(x, 9, 11, 6), Hinoki[4]);
        foreach (int i in (ReadOnlySpan<int>)[-8, -4, 0, 4, 8])
        {
            c.Fill(c.Stroke(.8, (x + i - 2, 12), (x + i, 5), (x + i + 3, 10)), Amber[3]);
        }
        c.Fill(c.Disc(x - 3, 5, 1) | c.Disc(x + 4, 6, 1), Leaf[3]);
    }

    private static Canvas Smoked() => RegionArt.Heap(Sumi, 3, (Toppings.Pork, -13, 4), (Toppings.Egg, 13, 4));

    private static Canvas Refilled() => RegionArt.Heap(Cream, 5, (Toppings.Pork, -14, 5), (Toppings.Seaweed, 14, -2));

    private static Canvas Sliced() => RegionArt.Heap(Amber, 1, (Toppings.Egg, -13, 4), (Toppings.Prawn, 13, 3), (Toppings.Corn, 0, 9));

    private static Canvas Usual() => RegionArt.Heap(Leaf, 0, (Toppings.Pork, -11, 4), (Toppings.Pork, 11, 4));

    private static Ink Paving(double a, double b) => Unit(a + Unit(b / 6) % 2 * 5, 10) == 0 || Unit(b, 6) == 0 ? Stone[1] : Stone[3 + (Unit(a / 10) + Unit(b / 6)) % 2];
}
