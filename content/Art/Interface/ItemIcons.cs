namespace Noren.Content.Art;

/// <summary>The odd things that the player keeps in a bag.</summary>
public static class ItemIcons
{
    public static void Whetstone(Canvas c)
    {
        c.Body(c.Rectangle(2, 8, 12, 5), Stone[2]);
        c.Fill(c.Polygon((3, 7), (12, 1), (14, 3), (6, 8)), Steel[4]);
        c.Fill(c.Stroke(1, (2, 8), (4.5, 6.5)), Cedar[2]);
    }

    public static void Sandals(Canvas c)
    {
        foreach (double x in (ReadOnlySpan<double>)[4.4, 11.6])
        {
            c.Body(c.Ellipse(x, 8, 3, 6.6), Hinoki[2]);
            c.Fill(c.Stroke(.8, (x - 2.4, 8), (x, 5), (x + 2.4, 8)), Shu[2]);
        }
    }

    public static void Dumbbell(Canvas c)
    {
        c.Box(4, 7, 8, 2, Steel[3]);
        c.Body(c.Rectangle(1, 3, 4, 10), Indigo[2]);
        c.Body(c.Rectangle(11, 3, 4, 10), Indigo[2]);
    }

    public static void Headband(Canvas c)
    {
        c.Body(c.Stroke(2, (1.5, 7), (8, 9), (12, 7)), Cream[4]);
        c.Fill(c.Disc(6, 8.4, 1.7), Shu[2]);
        c.Body(c.Stroke(1.4, (12, 7), (15, 3)) | c.Stroke(1.4, (12, 7), (14.6, 11)), Cream[3]);
    }

    public static void Fan(Canvas c)
    {
        c.Fill(c.Stroke(1, (8, 9), (8, 15)), Cedar[2]);
        c.Body(c.Ellipse(8, 6, 6.4, 5.4), Indigo[4]);
        c.Fill(c.Disc(8, 6, 2.4), Shu[2]);
    }

    public static void Chopsticks(Canvas c)
    {
        c.Fill(c.Stroke(1, (3, 14.5), (12, 1.5)), Cedar[2]);
        c.Fill(c.Stroke(1, (6, 14.8), (14.5, 3)), Shu[2]);
    }

    public static void Candy(Canvas c)
    {
        c.Body(c.Polygon((1, 4.5), (5, 8), (1, 11.5)) | c.Polygon((15, 4.5), (11, 8), (15, 11.5)), Sakura[2]);
        c.Body(c.Disc(8, 8, 4.4), Sakura[3]);
        c.Fill(c.Stroke(.7, (6, 5), (10, 11)), Shu[2]);
    }

    /// <summary>A doll that nods.</summary>
    public static void Doll(Canvas c)
    {
        c.Body(c.Ellipse(8, 9.5, 6.2, 5.8), Shu[2]);
        c.Fill(c.Ellipse(8, 8.4, 4.2, 3.4), Cream[4]);
        c.Box(6, 7, 1, 2, Sumi[0]);
        c.Box(9, 7, 1, 2, Sumi[0]);
        c.Box(7, 10, 2, 1, Shu[1]);
    }

    public static void Shogi(Canvas c)
    {
        c.Body(c.Polygon((8, 1), (12.5, 4), (14, 14.5), (2, 14.5), (3.5, 4)), Hinoki[3]);
        c.Box(7, 5, 2, 7, Sumi[1]);
        c.Box(5, 7, 6, 1, Sumi[1]);
    }

    public static void Shell(Canvas c)
    {
        c.Body(c.Polygon((8, 14.5), (1, 6), (4, 2), (8, 1), (12, 2), (15, 6)), Sakura[3]);
        c.Fill(c.Stroke(.6, (8, 14), (3.5, 4.5)) | c.Stroke(.6, (8, 14), (8, 2)) | c.Stroke(.6, (8, 14), (12.5, 4.5)), Sakura[1]);
    }

    public static void Lamp(Canvas c)
    {
        c.Fill(c.Ellipse(8, 3, 6, 2), Amber[3]);
        c.Body(c.Disc(8, 8.6, 4.2), Amber[4]);
        c.Box(6, 12, 4, 3, Steel[2]);
    }

    public static void Map(Canvas c)
    {
        c.Fill(c.Polygon((1, 3), (6, 1.5), (10.5, 3.5), (15, 2), (15, 13), (10.5, 14.5), (6, 12.5), (1, 14)), Hinoki[3]);
        c.Fill(c.Stroke(.7, (3, 11), (6, 7), (9, 9), (12, 5)), Shu[2]);
        c.Fill(c.Stroke(.4, (6, 2), (6, 12)) | c.Stroke(.4, (10.5, 4), (10.5, 14)), Hinoki[1]);
    }

    public static void Flute(Canvas c)
    {
        c.Body(c.Stroke(1.7, (2.5, 13), (13.5, 3)), Leaf[2]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(6, 9), (8, 7), (10, 5)])
        {
            c.Box(x, y, 1, 1, Sumi[0]);
        }
    }

    public static void Drum(Canvas c)
    {
        c.Body(c.Rectangle(2, 5, 12, 8), Shu[2]);
        c.Fill(c.Ellipse(8, 5, 6.4, 2.6), Cream[4]);
        c.Fill(c.Ellipse(8, 13, 6, 1.8), Shu[1]);
        c.Fill(c.Stroke(.9, (3, 1), (8, 5)) | c.Stroke(.9, (14, 1), (9, 5)), Cedar[2]);
    }

    public static void Perfume(Canvas c)
    {
        c.Body(c.Disc(8, 10, 5.2), Sakura[3]);
        c.Box(7, 2, 2, 3, Amber[2]);
        c.Fill(c.Stroke(.6, (11, 3), (13, 1.5)) | c.Stroke(.6, (11.4, 4.4), (14.4, 4)), Sakura[1]);
    }

    public static void Toolbox(Canvas c)
    {
        c.Fill(c.Disc(8, 6, 4) - c.Disc(8, 6, 2.6), Steel[1]);
        c.Body(c.Rectangle(1, 6, 14, 8), Shu[2]);
        c.Box(1, 9, 14, 1, Shu[0]);
        c.Box(7, 8, 2, 3, Amber[3]);
    }

    public static void Scale(Canvas c)
    {
        c.Body(c.Polygon((8, 1), (14, 7), (12, 13), (8, 15), (4, 13), (2, 7)), Teal[3]);
        c.Fill(c.Stroke(.7, (5, 6), (8, 9), (11, 6)) | c.Stroke(.7, (5, 9.5), (8, 12.5), (11, 9.5)), Teal[1]);
    }

    public static void Scarecrow(Canvas c)
    {
        c.Fill(c.Stroke(.9, (8, 6), (8, 15)) | c.Stroke(.9, (2, 9), (14, 9)), Cedar[2]);
        c.Body(c.Polygon((4, 8), (12, 8), (11, 13), (5, 13)), Indigo[2]);
        c.Fill(c.Disc(8, 5, 3), Hinoki[4]);
        c.Body(c.Polygon((3, 4), (8, .5), (13, 4)), Hinoki[2]);
    }

    public static void SmallBottle(Canvas c)
    {
        c.Body(c.Polygon((6, 6), (10, 6), (12, 9), (12, 15), (4, 15), (4, 9)), Teal[2]);
        c.Box(6, 2, 4, 4, Hinoki[2]);
        c.Fill(c.Disc(8, 11, 1.8), Amber[3]);
    }

    public static void GoldRim(Canvas c) => c.Body(c.Ellipse(8, 8, 7.4, 5) - c.Ellipse(8, 8, 4.8, 2.8), Amber[3]);

    public static void Can(Canvas c)
    {
        c.Body(c.Rectangle(3, 3, 10, 11), Steel[3]);
        c.Box(3, 5, 10, 7, Shu[2]);
        c.Fill(c.Disc(8, 8.5, 2.4), Amber[3]);
        c.Fill(c.Ellipse(8, 3, 5.2, 1.6), Steel[4]);
    }

    public static void Abacus(Canvas c)
    {
        c.Box(1, 3, 14, 10, Cedar[2]);
        c.Box(2, 4, 12, 8, Cream[4]);
        for (int x = 3; x < 14; x += 3)
        {
            c.Box(x, 4, 1, 8, Cedar[1]);
            c.Box(x - 1, 5 + x % 2, 3, 2, Shu[2]);
            c.Box(x - 1, 9, 3, 2, Cedar[2]);
        }
    }

    public static void Cube(Canvas c)
    {
        c.Fill(c.Polygon((8, 2), (14, 5), (8, 8), (2, 5)), Amber[3]);
        c.Fill(c.Polygon((2, 5), (8, 8), (8, 14), (2, 11)), Amber[2]);
        c.Fill(c.Polygon((14, 5), (8, 8), (8, 14), (14, 11)), Amber[1]);
    }

    public static void Incense(Canvas c)
    {
        c.Body(c.Disc(8, 10.5, 4.6) | c.Polygon((5.5, 3), (10.5, 3), (9.4, 7), (6.6, 7)), Sakura[2]);
        c.Box(5, 6, 6, 1, Amber[3]);
        c.Fill(c.Disc(8, 11, 1.6), Cream[4]);
    }

    public static void Autograph(Canvas c)
    {
        c.Box(2, 2, 12, 12, Amber[3]);
        c.Box(3, 3, 10, 10, Cream[4]);
        c.Fill(c.Stroke(.8, (4, 9), (6, 5), (8, 10), (10, 5), (12, 8)), Sumi[0]);
    }

    public static void WritingBrush(Canvas c)
    {
        c.Fill(c.Stroke(1.2, (7, 9), (14, 1.5)), Hinoki[2]);
        c.Body(c.Polygon((5.5, 7.5), (8.8, 10.6), (1.5, 15)), Sumi[1]);
    }

    public static void Hourglass(Canvas c)
    {
        c.Fill(c.Polygon((4, 3), (12, 3), (8.8, 8), (12, 13), (4, 13), (7.2, 8)), Indigo[4]);
        c.Fill(c.Polygon((6, 5), (10, 5), (8, 8)) | c.Polygon((5, 13), (11, 13), (8, 10)), Amber[2]);
        c.Box(3, 1, 10, 2, Cedar[2]);
        c.Box(3, 13, 10, 2, Cedar[2]);
    }

    public static void RedTicket(Canvas c) => Ticket(c, Shu);

    public static void SilverTicket(Canvas c) => Ticket(c, Steel);

    public static void GoldTicket(Canvas c) => Ticket(c, Amber);

    private static void Ticket(Canvas c, Ramp ramp)
    {
        c.Body(c.Rectangle(1, 4, 14, 9) - c.Disc(1, 8.5, 1.7) - c.Disc(15, 8.5, 1.7), ramp[3]);
        c.Box(11, 5, 1, 7, ramp[1]);
        c.Fill(c.Disc(6, 8.5, 2.2), ramp[1]);
    }
}
