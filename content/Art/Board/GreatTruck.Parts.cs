namespace Noren.Content.Art;

/// <summary>What drives it. Engines have a face, since each has a character.</summary>
public static partial class GreatTruck
{
    private const int EngineX = 307, EngineY = 159, TankX = 165, Radius = 23;

    private static Stamp Engine(Action<Canvas> paint) => Piece(paint);

    private static void PaintBlock(Canvas c, Ramp ramp)
    {
        c.Fill(c.Rectangle(EngineX - 18, EngineY - 13, 36, 27), ramp[2]);
        c.Box(EngineX - 18, EngineY - 13, 36, 3, ramp[4]);
        c.Box(EngineX - 18, EngineY - 10, 3, 24, ramp[3]);
        c.Box(EngineX + 14, EngineY - 10, 4, 24, ramp[1]);
        c.Box(EngineX - 18, EngineY + 11, 36, 3, ramp[1]);
        for (int x = EngineX - 13; x < EngineX + 14; x += 10)
        {
            c.Box(x, EngineY - 18, 6, 5, Steel[3]);
            c.Box(x + 1, EngineY - 21, 4, 3, Amber[3]);
        }
    }

    /// <summary>It coughs at every hill, a cloth round its neck.</summary>
    private static void PaintCough(Canvas c)
    {
        PaintBlock(c, Steel);
        c.Fill(c.Stroke(.9, (295, 153), (299, 155), (295, 157)) | c.Stroke(.9, (312, 153), (308, 155), (312, 157)), Sumi[0]);
        c.Fill(c.Ellipse(303.5, 163, 3, 2.6), Shu[1]);
        c.Fill(c.Rectangle(289, 168, 36, 5), Shu[3]);
        c.Fill(c.Polygon((312, 170), (320, 170), (322, 180), (314, 180)), Shu[2]);
        foreach (var (x, y, r, step) in (ReadOnlySpan<(double, double, double, int)>)[(345, 128, 7, 2), (355, 119, 5.4, 3), (348, 116, 5, 3), (361, 110, 4, 4)])
        {
            c.Fill(c.Disc(x, y, r), Stone[step]);
            c.Fill(c.Disc(x - 1, y - 1, r * .6), Stone[Math.Min(step + 1, 4)]);
        }
    }

    /// <summary>It can't wait, with a band round its head and flames out of its pipes.</summary>
    private static void PaintEager(Canvas c)
    {
        PaintBlock(c, Shu);
        c.Fill(c.Rectangle(289, 148, 36, 4), Cream[4]);
        c.Fill(c.Disc(307, 150, 2), Shu[2]);
        c.Fill(c.Stroke(1, (293, 153), (300, 156)) | c.Stroke(1, (321, 153), (314, 156)), Sumi[0]);
        c.Fill(c.Disc(298, 159, 2) | c.Disc(316, 159, 2), Sumi[0]);
        c.Fill(c.Ellipse(307, 165, 5, 3), Cream[4]);
        foreach (int x in (ReadOnlySpan<int>)[297, 307, 317])
        {
            c.Fill(c.Polygon((x - 4, 139), (x - 5, 131), (x - 1, 133), (x, 122), (x + 4, 131), (x + 5, 130), (x + 4, 139)), Amber[2]);
            c.Fill(c.Polygon((x - 2, 139), (x - 2, 134), (x, 130), (x + 2, 134), (x + 2, 139)), Amber[4]);
        }
    }

    /// <summary>It looks at the landscape over a cup of tea.</summary>
    private static void PaintEasy(Canvas c)
    {
        PaintBlock(c, Leaf);
        c.Fill(c.Stroke(.9, (293, 157), (296.5, 154), (300, 157)) | c.Stroke(.9, (308, 157), (311.5, 154), (315, 157)), Sumi[0]);
        c.Fill(c.Disc(293, 161, 2) | c.Disc(315, 161, 2), Sakura[2]);
        c.Fill(c.Stroke(.8, (301, 161), (304, 163), (307, 161)), Sumi[0]);
        c.Fill(c.Polygon((317, 160), (329, 160), (327, 172), (319, 172)), Teal[3]);
        c.Fill(c.Ellipse(323, 160, 6, 2), Leaf[4]);
        c.Fill(c.Stroke(1, (307, 141), (307, 130)), Leaf[1]);
        c.Fill(c.Ellipse(301, 128, 6, 3.4) | c.Ellipse(313, 126, 6, 3.4), Leaf[3]);
    }

    /// <summary>One hears how much is left, and sees it.</summary>
    private static void PaintSplashyTank(Canvas c)
    {
        const int left = TankX - 21;
        c.Fill(c.Stroke(1, (left + 6, Chassis), (left + 6, 190)) | c.Stroke(1, (left + 36, Chassis), (left + 36, 190)), Hinoki[2]);
        c.Plate(left, 187, 42, 22, 3, Cream[4]);
        var petrol = c.Rectangle(left + 2, 189, 38, 18) & c.Where((x, y) => y > 197 + 2.6 * Math.Sin((x - left) / 5));
        c.Fill(petrol, Shu[3]);
        c.Fill(petrol & c.Where((x, y) => y > 202 + 1.6 * Math.Sin((x - left) / 5)), Shu[2]);
        c.Box(left + 4, 190, 2, 12, Steel[4]);
        c.Box(left + 15, 183, 11, 5, Amber[2]);
        c.Fill(c.Disc(left + 47, 190, 2.4) | c.Polygon((left + 45, 189), (left + 47, 184), (left + 49, 189)), Shu[3]);
    }

    private static void PaintLargeTank(Canvas c)
    {
        const int left = TankX - 48;
        c.Plate(left, 183, 96, 28, 5, Teal[2]);
        c.Box(left + 4, 184, 88, 3, Teal[4]);
        c.Box(left + 2, 187, 92, 3, Teal[3]);
        c.Box(left + 3, 203, 90, 5, Teal[1]);
        foreach (int x in (ReadOnlySpan<int>)[16, 76])
        {
            c.Box(left + x, Chassis, 5, 33, Amber[2]);
            c.Box(left + x, Chassis, 2, 33, Amber[3]);
        }
        c.Fill(c.Disc(TankX + .5, 196, 9), Amber[1]);
        c.Fill(c.Disc(TankX + .5, 196, 7.4), Cream[4]);
        c.Fill(c.Stroke(.9, (TankX, 198), (TankX + 5, 193)), Shu[2]);
        c.Fill(c.Disc(TankX + .5, 198, 1.4), Sumi[0]);
    }

    private static Stamp Tyres(Action<Canvas, int> paint) => Piece(c =>
    {
        foreach (int axle in axles)
        {
            paint(c, axle);
        }
    });

    private static void PaintWheel(Canvas c, int x, Ink tyre, Ink light, Ramp hub)
    {
        const int y = Floor - Radius;
        var disc = c.Disc(x, y, Radius);
        c.Fill(disc, tyre);
        c.Fill(disc.Crescent(3, 3) & c.Disc(x, y, Radius), light);
        c.Fill(c.Disc(x, y, 13), Sumi[0]);
        c.Fill(c.Disc(x, y, 12), hub[2]);
        c.Fill(c.Disc(x, y, 12).Crescent(2, 2), hub[4]);
        c.Fill(c.Disc(x, y, 12).Crescent(-2, -2), hub[1]);
        for (int bolt = 0; bolt < 5; bolt++)
        {
            c.Fill(c.Disc(x + 7.5 * Math.Cos(bolt * Math.Tau / 5 - 1.57), y + 7.5 * Math.Sin(bolt * Math.Tau / 5 - 1.57), 1.4), Sumi[1]);
        }
        c.Fill(c.Disc(x, y, 3.4), Amber[3]);
    }

    /// <summary>So worn that it shines.</summary>
    private static void PaintBaldTyre(Canvas c, int x)
    {
        PaintWheel(c, x, Sumi[1], Sumi[2], Steel);
        c.Fill(c.Stroke(1.4, (x - 16, 183), (x - 12, 178.6), (x - 6, 175.4)), Sumi[4]);
        foreach (var (dx, dy, r) in (ReadOnlySpan<(int, int, int)>)[(15, -12, 5), (-14, 13, 3)])
        {
            c.Fill(c.Polygon((x + dx, 193 + dy - r), (x + dx + 1.3, 193 + dy - 1.3), (x + dx + r, 193 + dy), (x + dx + 1.3, 193 + dy + 1.3),
                (x + dx, 193 + dy + r), (x + dx - 1.3, 193 + dy + 1.3), (x + dx - r, 193 + dy), (x + dx - 1.3, 193 + dy - 1.3)), Cream[4]);
        }
    }

    private static void PaintMuddyTyre(Canvas c, int x)
    {
        const int y = Floor - Radius;
        for (int i = 0; i < 18; i++)
        {
            double turn = i * Math.Tau / 18;
            c.Fill(c.Stroke(2.6, (x + 20 * Math.Cos(turn), y + 20 * Math.Sin(turn)), (x + 22.6 * Math.Cos(turn), y + 22.6 * Math.Sin(turn))), Sumi[1]);
        }
        PaintWheel(c, x, Sumi[1], Sumi[2], Amber);
        foreach (var (dx, dy, r) in (ReadOnlySpan<(double, double, double)>)[(-13, 13, 6), (4, 18, 5), (15, 10, 5), (-18, -2, 3.4), (12, -14, 3)])
        {
            c.Fill(Curves.Blob(c, x + dx, y + dy, r + 1, r * .8, .16, dx), Cedar[2]);
            c.Fill(Curves.Blob(c, x + dx - 1, y + dy - 1, r * .6, r * .4, .16, dy), Cedar[3]);
        }
    }

    /// <summary>Woven like a boot for deep snow, with some of it on top.</summary>
    private static void PaintStrawTyre(Canvas c, int x)
    {
        const int y = Floor - Radius;
        PaintWheel(c, x, Hinoki[2], Hinoki[4], Shu);
        var straw = c.Disc(x, y, Radius) - c.Disc(x, y, 13);
        for (int i = 0; i < 20; i++)
        {
            double turn = i * Math.Tau / 20;
            c.Fill(straw & c.Stroke(.9, (x + 12 * Math.Cos(turn), y + 12 * Math.Sin(turn)), (x + 24 * Math.Cos(turn + .3), y + 24 * Math.Sin(turn + .3))), Hinoki[1]);
        }
        c.Fill(c.Disc(x, y, 18.6) - c.Disc(x, y, 17), Shu[2]);
        c.Fill(c.Ellipse(x - 9, Floor - 2, 12, 4.4) | c.Ellipse(x + 9, Floor - 2, 14, 3.6) | c.Disc(x - 2, Floor - 4, 5), Steel[4]);
    }

    /// <summary>It swims, and somebody follows.</summary>
    private static void PaintDuck(Canvas c, int x)
    {
        const int y = Floor - Radius;
        PaintWheel(c, x, Amber[3], Amber[4], Teal);
        c.Fill(c.Disc(x, y, Radius).Crescent(-3, -3), Amber[2]);
        PaintDuckling(c, x + 17, y - 13, 9);
        if (x == axles[0])
        {
            c.Fill(c.Ellipse(22, Floor - 7, 11, 7) | c.Polygon((12, Floor - 8), (7, Floor - 15), (17, Floor - 12)), Amber[3]);
            c.Fill(c.Ellipse(20, Floor - 7, 5, 3), Amber[2]);
            PaintDuckling(c, 29, Floor - 17, 6.6);
        }
    }

    private static void PaintDuckling(Canvas c, double x, double y, double r)
    {
        c.Fill(c.Polygon((x + r - 2, y - 1.6), (x + r + 5, y + 1), (x + r - 2, y + 4)), Shu[2]);
        c.Fill(c.Disc(x, y, r), Amber[1]);
        c.Fill(c.Disc(x, y, r - 1), Amber[3]);
        c.Fill(c.Disc(x - 1, y - 1, r * .5), Amber[4]);
        c.Fill(c.Disc(x + r * .4, y - 1, 1.5), Sumi[0]);
    }
}
