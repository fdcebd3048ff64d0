namespace Noren.Content.Art;

/// <summary>What lies on noodles. All but loose things lie on a shade of themselves.</summary>
public static class Toppings
{
    /// <summary>The picture of a topping, cut to its size.</summary>
    /// <param name="isLoose">Loose things have a softer line.</param>
    public static Picture Draw(Action<Plate> topping, double scale = 1, bool isLoose = false)
    {
        var plate = new Plate(scale);
        topping(plate);
        plate.Line(isLoose ? 1 : 0);
        return plate.ToPicture().Trimmed();
    }

    /// <summary>A slice of pork with a curl of fat.</summary>
    public static void Pork(Plate c)
    {
        c.Fill(c.Ellipse(0, 2, 16, 10), Cedar[1]);
        c.Fill(c.Ellipse(0, 0, 16, 10), Cedar[2]);
        c.Fill(c.Ellipse(0, 0, 14.6, 8.8), Cream[3]);
        c.Fill(c.Ellipse(-.6, -.1, 12.6, 7.1), Skin[2]);
        c.Fill(c.Stroke(1.1, (-9, 1), (-5, -3), (1, -3.5), (6, -1), (4, 2.5), (-2, 2.5)), Cream[4]);
        c.Fill(c.Stroke(.8, (-8, 4), (-3, 5), (3, 5)), Skin[1]);
        c.Fill(c.Stroke(.8, (9, -2), (9, 2)), Skin[1]);
    }

    /// <summary>Half an egg.</summary>
    public static void Egg(Plate c)
    {
        c.Fill(c.Ellipse(0, 1.6, 11, 7.2), Cream[1]);
        c.Fill(c.Ellipse(0, 0, 11, 7.2), Cream[3]);
        c.Fill(c.Ellipse(-.8, -.7, 9.6, 5.9), Cream[4]);
        c.Fill(c.Ellipse(.5, .4, 6.1, 4.1), Amber[1]);
        c.Fill(c.Ellipse(0, 0, 5.7, 3.7), Amber[2]);
        c.Fill(c.Ellipse(-1, -.8, 3.4, 1.9), Amber[3]);
        c.Fill(c.Ellipse(-2, -1.2, 1.2, .8), Amber[4]);
    }

    /// <summary>An ellipse with 12 lobes and the swirl that reads の.</summary>
    public static void Naruto(Plate c)
    {
        foreach (var (y, step) in (ReadOnlySpan<(int, int)>)[(2, 1), (0, 4)])
        {
            c.Fill(c.Ellipse(0, y, 9.4, 5.6), Cream[step]);
            for (int lobe = 0; lobe < 12; lobe++)
            {
                double turn = lobe * Math.PI / 6;
                c.Fill(c.Ellipse(9 * Math.Cos(turn), y + 5.4 * Math.Sin(turn), 2.2, 1.5), Cream[step]);
            }
        }
        c.Fill(c.Stroke(.95, (.6, -3.4), (-.8, 0), (-3.5, 2.6)), Sakura[2]);
        c.Fill(c.Stroke(.95, (-3.5, 2.6), (-6, 1.2), (-5.8, -1.2), (-2.5, -3.4), (2.2, -3.4), (5.6, -1), (5.2, 1.8), (2, 3.4)), Sakura[2]);
    }

    /// <summary>A leaning sheet with short dashes.</summary>
    public static void Seaweed(Plate c)
    {
        var sheet = c.Polygon((-9, -13), (8, -16), (10, 7), (-7, 10));
        c.Fill(sheet, Leaf[1]);
        foreach (var (y, shift) in (ReadOnlySpan<(int, int)>)[(-12, 0), (-7, 3), (-2, 0), (3, 3), (8, 0)])
        {
            for (int x = -12; x < 14; x += 7)
            {
                c.Fill(sheet & c.Stroke(.5, (x + shift, y - x * .18), (x + shift + 3.4, y - (x + 3.4) * .18)), Leaf[0]);
            }
        }
        c.Fill(sheet.Crescent(2, 0) - sheet.Crescent(1, 0) | sheet.Crescent(0, 2) - sheet.Crescent(0, 1), Leaf[2]);
    }

    /// <summary>Four sticks, lit above.</summary>
    public static void Bamboo(Plate c)
    {
        foreach (var (x, y, slope) in (ReadOnlySpan<(int, int, double)>)[(-6, -3, .2), (-5, 1, .1), (-7, 4, .15), (-3, 7, .05)])
        {
            Stick(c, c.Stroke(2, (x, y), (x + 13, y - 13 * slope)));
        }
    }

    /// <summary>Eight rings.</summary>
    public static void SpringOnion(Plate c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-9, -3), (-2, -5), (5, -4), (-6, 2), (1, 1), (8, 2), (-2, 7), (5, 7)])
        {
            c.Fill(c.Ellipse(x, y, 3.4, 2.7), Leaf[2]);
            c.Fill(c.Ellipse(x, y - .6, 3.2, 2), Leaf[3]);
            c.Fill(c.Ellipse(x, y - .4, 1.5, 1), Grass[4]);
        }
    }

    /// <summary>Nine grains.</summary>
    public static void Corn(Plate c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-8, -2), (-3, -5), (3, -4), (8, -1), (-5, 3), (0, 0), (5, 3), (0, 6), (-1, -2)])
        {
            c.Fill(c.Ellipse(x, y, 3, 2.6), Amber[2]);
            c.Fill(c.Ellipse(x - .4, y - .6, 2.3, 1.8), Amber[3]);
            c.Fill(c.Ellipse(x - 1, y - 1, 1, .8), Amber[4]);
        }
    }

    /// <summary>A sprinkle of light and dark seeds.</summary>
    public static void Sesame(Plate c)
    {
        const int seeds = 22;
        for (int i = 0; i < seeds; i++)
        {
            double turn = i * 2.39996, far = Math.Sqrt((i + .5) / seeds);
            double x = 12 * far * Math.Cos(turn), y = 7.5 * far * Math.Sin(turn), lean = i % 3 - 1;
            c.Fill(c.Stroke(.7, (x - .7, y - .5 * lean), (x + .7, y + .5 * lean)), i % 4 == 0 ? Sumi[1] : Hinoki[3 + i % 2]);
        }
    }

    /// <summary>A thick arc with a white belly, stripes and a tail.</summary>
    public static void Prawn(Plate c)
    {
        (double X, double Y)[] arc = [(-9, 4), (-8, -3), (-2, -7), (5, -5), (8, 1)];
        var body = c.Stroke(3.4, arc);
        c.Fill(body, Shu[3]);
        c.Fill(c.Stroke(1.6, [.. arc.Select(point => (point.X - .3, point.Y - .8))]), Cream[4]);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[.. arc[1..^1], (-9, 0), (2, -6.5)])
        {
            c.Fill(body & c.Stroke(.7, (x - 2, y - 4), (x + 2, y + 4)), Shu[2]);
        }
        var tail = c.Polygon((6, 0), (14, 1), (12, 4), (14, 7), (7, 5));
        c.Fill(tail, Shu[2]);
        c.Fill(tail.Crescent(0, 1), Shu[3]);
    }

    /// <summary>A stick of bamboo, lit above and shaded below.</summary>
    internal static void Stick(Canvas c, Mask stick)
    {
        c.Fill(stick, Hinoki[2]);
        c.Fill(stick.Crescent(0, 1), Hinoki[3]);
        c.Fill(stick.Crescent(0, -1), Hinoki[1]);
    }
}
