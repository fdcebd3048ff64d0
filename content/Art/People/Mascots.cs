namespace Noren.Content.Art;

/// <summary>The soft, round mascots of towns and dishes.</summary>
public static class Mascots
{
    private static readonly Lazy<Picture> sheet = new(DrawSheet);

    /// <summary>All mascots side by side, 25 x 30 each.</summary>
    public static Picture Sheet() => sheet.Value;

    private static Picture DrawSheet()
    {
        (Ramp Ramp, Action<Canvas, double> Top)[] mascots =
        [
            (Indigo, Naruto), (Shu, Horns), (Cream, Kokeshi), (Shu, Apple), (Leaf, Onion), (Amber, Egg), (Teal, Fish), (Sakura, Blossom),
        ];
        var all = new Picture(25 * mascots.Length, 30);
        for (int i = 0; i < mascots.Length; i++)
        {
            all.Put(Draw(mascots[i].Ramp, mascots[i].Top), 25 * i, 0);
        }
        return all;
    }

    private static Picture Draw(Ramp ramp, Action<Canvas, double> top)
    {
        var c = new Canvas(25, 30);
        c.Fill(c.Ellipse(8.5, 28, 3, 2) | c.Ellipse(16.5, 28, 3, 2), ramp[1]);
        c.Body(c.Disc(3.5, 20, 3) | c.Disc(21.5, 20, 3), ramp[2]);
        c.Body(c.Ellipse(12.5, 18, 9.5, 10.5), ramp == Cream ? ramp[3] : ramp[2]);
        top(c, 12.5);
        c.Fill(c.Ellipse(12.5, 17, 6.8, 5.4), Cream[4]);
        c.Box(9, 15, 2, 3, Sumi[0]);
        c.Box(14, 15, 2, 3, Sumi[0]);
        c.Box(7, 19, 2, 1, Sakura[2]);
        c.Box(16, 19, 2, 1, Sakura[2]);
        c.Box(11, 20, 3, 1, Shu[1]);
        c.Line();
        return c.ToPicture();
    }

    private static void Naruto(Canvas c, double x)
    {
        c.Body(c.Disc(x, 6, 5.5), Cream[4]);
        c.Fill(c.Stroke(.8, (x, 4), (x - 2.5, 7.5), (x - 3, 4.5), (x + 1, 3), (x + 3, 6), (x, 8.6)), Sakura[2]);
    }

    /// <summary>A cow that nods.</summary>
    private static void Horns(Canvas c, double x)
    {
        c.Body(c.Polygon((x - 8, 9), (x - 7, 2), (x - 3, 8)) | c.Polygon((x + 8, 9), (x + 7, 2), (x + 3, 8)), Amber[3]);
        c.Body(c.Disc(x, 8, 2.6), Cream[4]);
    }

    /// <summary>The black hair of a wooden doll with its red flower.</summary>
    private static void Kokeshi(Canvas c, double x)
    {
        c.Body(c.Ellipse(x, 8, 7, 5), Sumi[1]);
        c.Fill(c.Disc(x, 5, 2), Shu[2]);
        c.Fill(c.Disc(x, 5, .8), Amber[3]);
    }

    private static void Apple(Canvas c, double x)
    {
        c.Box((int)x, 2, 1, 7, Cedar[1]);
        c.Body(c.Ellipse(x + 4, 4, 4, 2), Leaf[2]);
    }

    private static void Egg(Canvas c, double x)
    {
        c.Body(c.Ellipse(x, 7, 7, 4.5), Cream[4]);
        c.Body(c.Ellipse(x, 6, 3.6, 2.8), Amber[2]);
    }

    private static void Onion(Canvas c, double x) =>
        c.Body(c.Polygon((x - 1, 10), (x - 6, 1), (x, 5), (x + 2, 0), (x + 3, 5), (x + 7, 3), (x + 2, 10)), Leaf[3]);

    private static void Fish(Canvas c, double x)
    {
        c.Body(c.Ellipse(x - 1, 6, 7, 4) | c.Polygon((x + 4, 6), (x + 10, 2), (x + 10, 10)), Steel[3]);
        c.Box((int)x - 5, 5, 1, 1, Sumi[0]);
    }

    private static void Blossom(Canvas c, double x)
    {
        for (int petal = 0; petal < 5; petal++)
        {
            double turn = petal * Math.PI * .4 - Math.PI / 2;
            c.Body(c.Disc(x + 3.4 * Math.Cos(turn), 6 + 3.4 * Math.Sin(turn), 2.6), Sakura[3]);
        }
        c.Fill(c.Disc(x, 6, 1.5), Amber[3]);
    }
}
