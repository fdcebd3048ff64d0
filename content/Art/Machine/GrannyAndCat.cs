namespace Noren.Content.Art;

/// <summary>Who watches the machine: granny on her cushion, and her cat beside the jar.</summary>
public static class GrannyAndCat
{
    /// <summary>Granny is drawn round her head.</summary>
    private const double X = 70, Y = 44;

    /// <summary>What granny does.</summary>
    public enum Pose
    {
        Rests, Speaks, Points, HoldsBreath, Sips,
    }

    /// <summary>Where the cat looks, and what it does.</summary>
    public enum Look
    {
        Up, Down, Asleep, Taps,
    }

    /// <summary>150 by 160, her head's middle at 70, 44.</summary>
    public static Picture Granny(Pose pose)
    {
        var picture = new Picture(150, 160).Put(Cushion(), 0, 0).Put(Teapot(), 0, 0).Put(GuestRoom.Steam(0), 110, 128);
        var c = new Canvas(150, 160);
        c.Body(c.Disc(X + 5, Y - 31, 10), Steel[3]);
        var kimono = Kimono(c);
        CupArm(c, kimono, pose == Pose.Sips);
        if (pose == Pose.Points)
        {
            PointingArm(c);
        }
        else
        {
            RestingArm(c, kimono);
        }
        Head(c);
        c.Line();
        Face(c, pose);
        c.Fill(c.Stroke(.9, (X - 8, Y - 36), (X + 18, Y - 28)), Amber[1]);
        return picture.Put(c.ToPicture(), 0, 0).Put(MarbleField.Marble(Shu), (int)X - 14, (int)Y - 42);
    }

    private static Picture Cushion()
    {
        var c = new Canvas(150, 160);
        c.Body(c.Ellipse(X, 146, 56, 9) | c.Rectangle(X - 52, 141, 104, 8), Indigo[2]);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>Of iron, on a little tray.</summary>
    private static Picture Teapot()
    {
        var tray = new Canvas(150, 160);
        tray.Body(tray.Ellipse(127, 150, 17, 3.4), Cedar[2]);
        tray.Line();
        var c = new Canvas(150, 160);
        var handle = c.Disc(127, 131, 9) - c.Disc(127, 131, 7);
        c.Fill(handle & c.Where((_, y) => y < 133), Sumi[2]);
        c.Fill(c.Polygon((117, 138), (109, 132), (111, 130), (120, 136)), Sumi[2]);
        c.Body(c.Ellipse(127, 141, 11.5, 8.5), Sumi[2]);
        c.Box(121, 132, 12, 2, Sumi[3]);
        c.Box(126, 129, 3, 3, Amber[2]);
        c.Line();
        return tray.ToPicture().Put(c.ToPicture(), 0, 0);
    }

    private static Mask Kimono(Canvas c)
    {
        var kimono = c.Polygon((X - 19, 72), (X + 19, 72), (X + 40, 136), (X - 40, 136)) | c.Ellipse(X, 76, 21, 10) | c.Ellipse(X, 135, 46, 10);
        c.Fill(kimono, Teal[2]);
        c.Fill(kimono.Crescent(-8, 0), Teal[1]);
        c.Fill(kimono.Crescent(3, 2), Teal[3]);
        for (int i = 0; i < 26; i++)
        {
            int x = (int)X - 44 + i * 37 % 88, y = 90 + i * 23 % 48;
            if (kimono[x, y] && kimono[x + 3, y + 3] && kimono[x - 2, y])
            {
                c.Box(x, y, 2, 2, Teal[4]);
            }
        }
        c.Fill(kimono & c.Where((_, y) => y is > 96 and < 106), Amber[2]);
        c.Fill(kimono & c.Where((_, y) => y is > 96 and < 98), Amber[3]);
        c.Fill(kimono & c.Where((_, y) => y is > 100 and < 102), Shu[2]);
        c.Fill(c.Stroke(2.4, (X - 11, 70), (X + 2, 94)) | c.Stroke(2.4, (X + 11, 70), (X - 2, 94)), Cream[4]);
        return kimono;
    }

    /// <summary>With a cup of tea, in her lap or at her mouth.</summary>
    private static void CupArm(Canvas c, Mask kimono, bool sips)
    {
        int up = sips ? 36 : 0;
        var sleeve = sips
            ? c.Stroke(7.4, (X + 16, 79), (X + 30, 94), (X + 16, 84)) | c.Polygon((X + 24, 90), (X + 38, 96), (X + 26, 112), (X + 14, 96))
            : c.Stroke(7.4, (X + 16, 79), (X + 28, 100), (X + 15, 117)) | c.Polygon((X + 22, 96), (X + 36, 102), (X + 24, 128), (X + 12, 122));
        c.Fill(sleeve, Teal[2]);
        c.Fill(sleeve.Crescent(-3, 0), Teal[1]);
        c.Fill(sleeve.Border() & kimono, Teal[0]);
        c.Fill(c.Disc(X + 8, 119 - up, 5), Skin[3]);
        c.Fill(c.Rectangle(X - 5, 110 - up, 11, 12), Indigo[3]);
        c.Fill(c.Rectangle(X - 5, 110 - up, 11, 2), Cream[4]);
        c.Fill(c.Rectangle(X - 5, 116 - up, 11, 1), Cream[4]);
    }

    /// <summary>At the stars.</summary>
    private static void PointingArm(Canvas c)
    {
        var sleeve = c.Polygon((X - 20, 76), (X - 46, 60), (X - 54, 74), (X - 46, 86), (X - 20, 96));
        c.Fill(sleeve, Teal[2]);
        c.Fill(sleeve.Lit(), Teal[3]);
        c.Fill(c.Stroke(1, (X - 46, 60), (X - 54, 74)), Cream[4]);
        c.Fill(c.Stroke(3.6, (X - 50, 66), (X - 58, 56)), Skin[3]);
        c.Fill(c.Disc(X - 59, 54, 5.4), Skin[3]);
        c.Fill(c.Stroke(1.7, (X - 61, 51), (X - 66, 41)), Skin[3]);
    }

    private static void RestingArm(Canvas c, Mask kimono)
    {
        var sleeve = c.Stroke(7.4, (X - 16, 79), (X - 28, 100), (X - 15, 117)) | c.Polygon((X - 22, 96), (X - 36, 102), (X - 24, 128), (X - 12, 122));
        c.Fill(sleeve, Teal[2]);
        c.Fill(sleeve.Lit(), Teal[3]);
        c.Fill(sleeve.Border() & kimono, Teal[0]);
        c.Fill(c.Disc(X - 8, 120, 4.6), Skin[3]);
    }

    private static void Head(Canvas c)
    {
        var head = c.Ellipse(X, Y, 27, 25.4);
        c.Fill(head, Skin[3]);
        c.Fill(head.Crescent(-5, -3), Skin[2]);
        var fringe = c.Ellipse(X - 2, Y + 17, 23, 26) | c.Ellipse(X - 3, Y + 2, 17, 12);
        var hair = (c.Ellipse(X, Y - 1, 28.6, 27) - fringe) & c.Where((_, y) => y < Y + 10);
        c.Fill(hair, Steel[3]);
        c.Fill(hair.Crescent(-4, -2), Steel[2]);
        c.Fill(hair & c.Ellipse(X - 10, Y - 18, 9, 3), Steel[4]);
    }

    private static void Face(Canvas c, Pose pose)
    {
        foreach (double eye in (ReadOnlySpan<double>)[X - 12.5, X + 9.5])
        {
            c.Fill(c.Disc(eye, Y + 4, 8) - c.Disc(eye, Y + 4, 6.7), Sumi[2]);
            c.Fill(pose == Pose.HoldsBreath ? c.Disc(eye, Y + 4, 2.3) : c.Stroke(1.1, (eye - 4, Y + 6), (eye, Y + 1.6), (eye + 4, Y + 6)), Sumi[0]);
        }
        c.Box((int)X - 5, (int)Y + 3, 7, 1, Sumi[2]);
        c.Fill(c.Ellipse(X - 19, Y + 13, 4.4, 2.6) | c.Ellipse(X + 16, Y + 13, 4.4, 2.6), Sakura[3]);
        switch (pose)
        {
            case Pose.Rests:
                c.Fill(c.Stroke(.8, (X - 5, Y + 14), (X - 1.5, Y + 16), (X + 2, Y + 14)), Shu[1]);
                break;
            case Pose.HoldsBreath:
                c.Fill(c.Disc(X - 1.5, Y + 16, 2), Shu[1]);
                break;
            case Pose.Speaks or Pose.Points:
                c.Fill(c.Ellipse(X - 1.5, Y + 15, 5.2, 4) & c.Where((_, y) => y > Y + 13), Shu[1]);
                c.Fill(c.Ellipse(X - 1.5, Y + 18, 3, 1.6), Shu[3]);
                break;
        }
    }

    /// <summary>64 by 64.</summary>
    public static Picture Cat(Look look)
    {
        var c = new Canvas(64, 64);
        c.Fill(c.Stroke(3.4, (12, 56), (4, 52), (3, 42), (8, 36)), Cream[4]);
        c.Fill(c.Disc(8, 37, 3.6), Amber[2]);
        var body = c.Ellipse(24, 46, 16, 15) | c.Ellipse(24, 56, 17, 6);
        c.Fill(body, Cream[4]);
        c.Fill(body.Crescent(-4, -2), Cream[3]);
        c.Fill(c.Ellipse(13, 42, 7, 8) & body, Amber[2]);
        c.Fill(look == Look.Taps ? c.Stroke(3.4, (34, 42), (46, 34), (54, 26)) : c.Stroke(3.4, (33, 42), (38, 50), (39, 59)), Cream[4]);
        CatHead(c);
        c.Line();
        c.Fill(c.Ellipse(32, 23, 16, 13).Border(), Cream[1]);
        CatFace(c, look);
        c.Box(22, 37, 20, 3, Shu[2]);
        c.Fill(c.Disc(33, 41, 2.6), Amber[3]);
        return c.ToPicture();
    }

    private static void CatHead(Canvas c)
    {
        var ear = c.Polygon((17, 20), (18, 4), (28, 13));
        c.Fill(ear | c.Polygon((36, 13), (46, 4), (46, 20)), Cream[4]);
        c.Fill(c.Polygon((19.5, 16), (20, 8), (26, 13)) | c.Polygon((38, 13), (44, 8), (44, 16)), Sakura[3]);
        var head = c.Ellipse(32, 23, 16, 13);
        c.Fill(head, Cream[4]);
        c.Fill(head.Crescent(-3, -2), Cream[3]);
        c.Fill(c.Ellipse(23, 13, 8, 6) & (head | ear), Amber[2]);
        c.Fill(c.Ellipse(42, 13, 6, 5) & head, Sumi[2]);
    }

    private static void CatFace(Canvas c, Look look)
    {
        foreach (int x in (ReadOnlySpan<int>)[26, 38])
        {
            if (look == Look.Asleep)
            {
                c.Fill(c.Stroke(.8, (x, 20), (x + 2.5, 22.5), (x + 5, 20)), Sumi[0]);
                continue;
            }
            c.Plate(x, 18, 5, 6, 1, Sumi[0]);
            c.Box(x + 2, look == Look.Down ? 21 : 18, 2, look == Look.Down ? 2 : 3, Cream[4]);
        }
        c.Box(33, 24, 3, 1, Sakura[1]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(31, 26), (32, 27), (33, 27), (34, 26), (35, 27), (36, 27), (37, 26)])
        {
            c.Box(x, y, 1, 1, Sumi[1]);
        }
        c.Box(34, 25, 1, 1, Sakura[1]);
        c.Box(23, 26, 3, 2, Sakura[3]);
        c.Box(43, 26, 3, 2, Sakura[3]);
    }
}
