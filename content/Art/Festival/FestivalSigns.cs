namespace Noren.Content.Art;

/// <summary>What hangs and stands at a festival to be seen from afar.</summary>
public static class FestivalSigns
{
    /// <summary>The player's mark on a board, held by its foot.</summary>
    public static Stamp Mark() => Board(29, Indigo[2], Pictures.OfGrid(Props.Small["mark"]), 9, 4);

    /// <summary>What a stall's soup tastes of.</summary>
    public static Stamp Taste(Action<Canvas> icon) => Board(24, Cream[4], Icons.Draw(icon).Cut(0, 1, 16, 14), 4, 2);

    /// <summary>A big lantern with the player's mark, held by its upper end.</summary>
    public static Stamp BigLantern(bool isLit)
    {
        var c = new Canvas(20, 26);
        c.Fill(c.Ellipse(10, 13, 8.6, 9.6), Amber[2]);
        c.Fill(c.Ellipse(9.4, 12.6, 7.6, 9), Amber[isLit ? 3 : 2]);
        c.Fill(c.Ellipse(8.6, 12, 5.6, 7.4), Amber[isLit ? 4 : 3]);
        c.Box(5, 2, 10, 3, Shu[1]);
        c.Box(5, 21, 10, 3, Shu[1]);
        c.Box(5, 2, 10, 1, Shu[2]);
        c.Line();
        var letter = Lettering.Small.Write("の", Shu[1]);
        c.Put(letter, 10 - letter.Width / 2, 13 - letter.Height / 2);
        return new Stamp(c.ToPicture(), 10, 1);
    }

    public static Stamp Lantern(bool isLit)
    {
        var c = new Canvas(10, 12);
        c.Fill(c.Ellipse(5, 6, 4, 4.4), Shu[isLit ? 2 : 1]);
        c.Fill(c.Ellipse(4.7, 5.8, 3, 3.4), Shu[isLit ? 3 : 2]);
        if (isLit)
        {
            c.Fill(c.Ellipse(4.6, 6, 2, 2.4), Amber[3]);
            c.Box(4, 5, 1, 2, Amber[4]);
        }
        c.Box(3, 1, 4, 1, Sumi[1]);
        c.Box(3, 10, 4, 1, Sumi[1]);
        c.Line();
        return new Stamp(c.ToPicture(), 5, 1);
    }

    /// <summary>What people hold up, by the hand.</summary>
    public static Stamp[] Held() =>
    [
        Handed(Fan(Cream[4], Shu[2], 2, 2)), Handed(Fan(Indigo[3], Cream[4], 3, 1.4)), Handed(CottonCandy()), Handed(CandyApple()), Goldfish(),
    ];

    public static Stamp Sparkle(int radius)
    {
        var c = new Canvas(2 * radius + 1, 2 * radius + 1);
        double middle = radius + .5;
        c.Fill(c.Where((x, y) => Math.Sqrt(Math.Abs(x - middle)) + Math.Sqrt(Math.Abs(y - middle)) <= Math.Sqrt(radius)), Amber[3]);
        c.Box(radius, radius, 1, 1, Cream[4]);
        return new Stamp(c.ToPicture(), radius, radius);
    }

    /// <summary>The door between shop and festival is moved by this.</summary>
    public static Stamp Handle(bool isFlat)
    {
        var c = new Canvas(14, 34);
        c.Plate(0, 0, 14, 34, 2, Cedar[0]);
        c.Plate(1, 1, 12, 32, 1, Hinoki[3]);
        c.Box(2, 1, 10, 1, Hinoki[4]);
        c.Box(1, 31, 12, 2, Hinoki[1]);
        c.Fill(c.Polygon((5.5, 12), (5.5, 21), (2, 16.5)) | c.Polygon((8.5, 12), (8.5, 21), (12, 16.5)), Cedar[1]);
        var handle = c.ToPicture();
        return isFlat ? new Stamp(handle.Turned(), 17, 7) : new Stamp(handle, 7, 17);
    }

    private static Stamp Board(int width, Ink ground, Picture picture, int x, int y)
    {
        const int height = 19;
        var c = new Canvas(width, height);
        c.Plate(0, 0, width, height, 2, Cedar[0]);
        c.Plate(1, 1, width - 2, height - 2, 1, Cedar[3]);
        c.Box(3, 3, width - 6, height - 6, ground);
        return new Stamp(c.ToPicture().Put(picture, x, y), width / 2, height - 1);
    }

    private static Canvas Fan(Ink paper, Ink sign, double rx, double ry)
    {
        var c = new Canvas(16, 20);
        c.Fill(c.Ellipse(8, 6, 5, 4.6), paper);
        c.Fill(c.Ellipse(8, 6, rx, ry), sign);
        c.Box(8, 10, 1, 5, Hinoki[2]);
        return c;
    }

    private static Canvas CottonCandy()
    {
        var c = new Canvas(16, 20);
        c.Fill(c.Disc(6, 7, 3.6) | c.Disc(10, 7, 3.6) | c.Disc(8, 4.5, 3.8), Sakura[2]);
        c.Fill(c.Disc(7, 5, 3.4), Sakura[3]);
        c.Fill(c.Disc(6.5, 4, 1.6), Sakura[4]);
        c.Box(8, 10, 1, 6, Cream[4]);
        return c;
    }

    private static Canvas CandyApple()
    {
        var c = new Canvas(16, 20);
        c.Fill(c.Disc(8, 7, 3.6), Shu[2]);
        c.Box(6, 5, 2, 1, Shu[4]);
        c.Box(8, 10, 1, 5, Cream[4]);
        return c;
    }

    /// <summary>With the fingers that hold it.</summary>
    private static Stamp Handed(Canvas thing)
    {
        thing.Line();
        thing.Box(7, 14, 2, 2, Skin[3]);
        thing.Box(7, 16, 2, 1, Skin[0]);
        return new Stamp(thing.ToPicture(), 8, 15);
    }

    /// <summary>It swims in a bag that hangs from the hand.</summary>
    private static Stamp Goldfish()
    {
        var c = new Canvas(16, 20);
        c.Fill(c.Ellipse(8, 9, 3.6, 4.4), Indigo[4]);
        c.Box(7, 9, 3, 1, Shu[2]);
        c.Box(8, 3, 1, 3, Cream[4]);
        c.Line();
        c.Box(7, 2, 2, 2, Skin[3]);
        return new Stamp(c.ToPicture(), 8, 3);
    }
}
