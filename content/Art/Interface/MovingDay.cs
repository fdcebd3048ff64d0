namespace Noren.Content.Art;

/// <summary>A shop on its way to another computer: it is tied up in its own curtain, and the leek for tonight sticks out.</summary>
public static class MovingDay
{
    private const int Width = 183, Height = 112, Road = 84;

    /// <param name="step">0 or 1: the road is bumpy.</param>
    public static Picture Draw(int step)
    {
        var picture = Landscape(step);
        picture.Put(Ground.RoundShadow(136, 12), 22, 93);
        picture.Put(Truck(step).ToPicture(), 18, 8 + step);
        return picture.Put(Frame(), 0, 0);
    }

    private static Picture Frame()
    {
        var c = new Canvas(Width, Height);
        c.Box(0, 0, Width, Height, Cedar[0]);
        c.Clear(c.Rectangle(1, 1, Width - 2, Height - 2));
        return c.ToPicture();
    }

    private static Picture Landscape(int step)
    {
        var c = new Canvas(Width, Height);
        c.Box(0, 0, Width, Height, Indigo[3]);
        c.Fill(c.Disc(150, 26, 11), Amber[3]);
        (Ink Ink, double Top, double Swell)[] banks = [(Sakura[3], 34, 5), (Skin[3], 48, 4), (Amber[4], 61, 3)];
        foreach (var (ink, top, swell) in banks)
        {
            c.Fill(c.Where((x, y) => y > top - swell * Math.Abs(Math.Sin(x / (8 + swell) + top))), ink);
        }
        c.Fill(c.Where((x, y) => y > 76 - 9 * Math.Sin((x + 30) / 56)), Grass[3]);
        c.Fill(c.Where((x, y) => y > 80 - 5 * Math.Sin((x + 90) / 41)), Grass[2]);
        c.Box(0, Road, Width, Height - Road, Hinoki[2]);
        c.Box(0, Road, Width, 1, Hinoki[1]);
        c.Box(0, Road + 1, Width, 1, Hinoki[4]);
        for (int x = -6 - 10 * step; x < Width; x += 26)
        {
            c.Box(x, Road + 21, 13, 2, Cream[4]);
        }
        return c.ToPicture();
    }

    private static Canvas Truck(int step)
    {
        var c = new Canvas(150, 98);
        Leek(c);
        Bundle(c);
        c.Body(c.Rectangle(6, 68, 100, 9), Cedar[2]);
        c.Box(6, 72, 100, 1, Cedar[1]);
        c.Body(c.Polygon((106, 44), (128, 44), (138, 60), (142, 62), (142, 80), (104, 80)), Shu[2]);
        c.Fill(c.Polygon((112, 49), (125, 49), (132, 60), (112, 60)), Indigo[4]);
        c.Fill(c.Polygon((112, 49), (118, 49), (114, 60), (112, 60)), Cream[4]);
        c.Box(110, 66, 30, 2, Cream[4]);
        c.Box(138, 69, 4, 5, Amber[3]);
        c.Box(10, 77, 96, 4, Sumi[2]);
        foreach (double x in (ReadOnlySpan<double>)[26, 88, 124])
        {
            c.Fill(c.Disc(x, 82 - step, 9), Sumi[1]);
            c.Fill(c.Disc(x, 82 - step, 4.4), Steel[3]);
            c.Fill(c.Disc(x, 82 - step, 1.6), Steel[1]);
        }
        c.Line();
        return c;
    }

    private static void Leek(Canvas c)
    {
        c.Body(c.Stroke(2.4, (74, 26), (88, 4)), Cream[4]);
        c.Body(c.Stroke(2.6, (82, 14), (90, 2)) | c.Stroke(2, (82, 14), (96, 6)), Leaf[2]);
    }

    /// <summary>Cloth round a roof and four walls, with its corners knotted on top.</summary>
    private static void Bundle(Canvas c)
    {
        var cloth = c.Polygon((10, 68), (13, 44), (30, 32), (56, 26), (84, 32), (99, 44), (102, 68)) | c.Ellipse(56, 58, 47, 17) & c.Rectangle(0, 40, 150, 28);
        c.Body(cloth, Indigo[2]);
        foreach (var fold in (ReadOnlySpan<(double X, double Y)>)[(20, 62), (34, 66), (78, 66), (92, 62)])
        {
            c.Fill(cloth & c.Stroke(.8, (56, 28), (fold.X, fold.Y)), Indigo[1]);
        }
        c.Fill(cloth & c.Rectangle(0, 62, 150, 2), Indigo[4]);
        var knot = c.Polygon((54, 28), (34, 12), (28, 22), (44, 31)) | c.Polygon((58, 28), (76, 14), (83, 23), (68, 31));
        c.Body(knot, Indigo[3]);
        c.Body(c.Ellipse(56, 28, 7, 5), Indigo[2]);
        c.Put(Mark(), 42, 35);
    }

    private static Canvas Mark()
    {
        var c = new ScaledCanvas(28, 28, 0, 0, 28 / 68.0);
        c.Fill(Logo.NarutoSlice(c, 34, 34), Cream[4]);
        c.Fill(Brush.Letter(c, 'の', 10, 9.5, 0), Sakura[2]);
        return c;
    }
}
