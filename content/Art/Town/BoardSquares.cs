using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>The squares of a board's road, 48 x 23 pixels, and what drives on them.</summary>
public static class BoardSquares
{
    private const int Size = 24;

    /// <summary>A square with an icon that stands on its middle.</summary>
    public static Stamp Square(Ramp ramp, Action<Canvas> icon) => Square(Tile(ramp), Icons.Draw(icon, 16));

    public static Stamp Square(Picture tile, Picture sign)
    {
        int top = Math.Max(0, sign.Height - 15);
        return new Stamp(new Picture(48, 23 + top).Put(tile, 0, top).Put(sign, 24 - sign.Width / 2, 15 + top - sign.Height), 0, top);
    }

    /// <summary>A wooden tag lying on the road: a light edge round a coloured field.</summary>
    public static Picture Tile(Ramp ramp) => Ground.Cell((a, b) => Edge(a, b) switch
    {
        < 1 => ramp[1],
        < 3 => Cream[4],
        < 4 => ramp[2],
        _ => ramp[3],
    }, Size);

    /// <summary>Ground that trucks may get stuck on.</summary>
    public static Picture Rough(Ramp ramp, Ramp specks) => Ground.Cell((a, b) => Edge(a, b) < 1 ? ramp[1] : (Unit(a) * 5 + Unit(b) * 11) % 17 < 3 ? specks[2] : ramp[3], Size);

    private static double Edge(double a, double b) => Math.Min(Math.Min(a, Size - a), Math.Min(b, Size - b));

    /// <summary>The side of a square that lies higher than what is before it.</summary>
    public static Stamp Side(Face side)
    {
        var solids = new Solids(Size, Size, 0);
        solids.Box(0, Size, 0, Size, -6, 0, (face, _, _, h) => face == side ? Cedar[h < 1 ? 0 : Lit(face) + (h > 4 ? 1 : 0)] : Ink.None, false);
        return solids.ToStamp().Trimmed().Moved(Size, 0);
    }

    /// <summary>A truck with a bowl on its back, coming and going; each fills 32 x 32 and stands on the middle of its lower edge.</summary>
    public static Picture Truck(Ramp ramp, int bounce)
    {
        var sheet = new Picture(64, 32);
        for (int way = 0; way < 2; way++)
        {
            bool isAway = way == 1;
            var solids = new Solids(14, 8, 20);
            foreach (int wheel in (ReadOnlySpan<int>)[1, 9])
            {
                solids.Box(wheel, wheel + 3, 0, 8, 0, 3, Sides(Sumi), false);
            }
            int cabin = isAway ? 0 : 8;
            solids.Box(0, 14, 0, 8, 2 + bounce, 5 + bounce, (face, _, _, _) => ramp[face == Face.Top ? 3 : Lit(face) - 1], false);
            solids.Box(cabin, cabin + 6, 0, 8, 5 + bounce, 12 + bounce, (face, a, b, h) => IsWindow(face, a, b, h) ? Indigo[4] : ramp[face == Face.Top ? 4 : Lit(face)], false);
            var truck = solids.ToStamp().Trimmed().Picture;
            var bowl = Icons.Draw(ThingIcons.Bowl, 11);
            int x = way * 32 + (32 - truck.Width) / 2, top = 32 - truck.Height;
            if (isAway)
            {
                sheet.Put(truck, x, top).Put(bowl, x + 12, top + 1);
            }
            else
            {
                sheet.Put(bowl, x, top - 3).Put(truck, x, top);
            }

            bool IsWindow(Face face, double a, double b, double h) => h is > 2 and < 6 && (face == Face.Left ? a is > 1 and < 5 : face == Face.Right && !isAway && b is > 1 and < 7);
        }
        return sheet;
    }

    /// <summary>A die that shows its eyes on the upper face.</summary>
    public static Picture Die(int eyes, int size, int turn = 0)
    {
        var c = new ScaledCanvas(size, size, 0, 0, size / 20.0);
        double tilt = turn * .4;
        c.Fill(c.Polygon((10, 1 + tilt), (19, 5.5 - tilt), (10, 10 + tilt), (1, 5.5 + tilt)), Cream[4]);
        c.Fill(c.Polygon((1, 5.5 + tilt), (10, 10 + tilt), (10, 19), (1.5, 14.5)), Cream[3]);
        c.Fill(c.Polygon((19, 5.5 - tilt), (10, 10 + tilt), (10, 19), (18.5, 14.5)), Cream[2]);
        foreach (var (a, b) in Eyes(eyes))
        {
            c.Fill(c.Ellipse(10 + (a - b) * 2.3, 5.5 + (a + b) * 1.15, eyes == 1 ? 2.4 : 1.4, eyes == 1 ? 1.3 : .9), eyes == 1 ? Shu[2] : Sumi[0]);
        }
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(4, 10), (7, 14)])
        {
            c.Fill(c.Ellipse(x, y + tilt, 1, 1.4), Sumi[0]);
        }
        c.Fill(c.Ellipse(14.5, 12, 1.4, 1.9), eyes == 1 ? Sumi[0] : Shu[2]);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>The places of a die's eyes from -1 to 1.</summary>
    private static (int, int)[] Eyes(int count) => count switch
    {
        1 => [(0, 0)],
        2 => [(-1, 1), (1, -1)],
        3 => [(-1, 1), (0, 0), (1, -1)],
        4 => [(-1, -1), (-1, 1), (1, -1), (1, 1)],
        5 => [(-1, -1), (-1, 1), (0, 0), (1, -1), (1, 1)],
        _ => [(-1, -1), (-1, 0), (-1, 1), (1, -1), (1, 0), (1, 1)],
    };

    /// <summary>A whirl that code turns by showing frame after frame.</summary>
    public static Picture Whirlpool(int step)
    {
        var c = new Canvas(30, 14);
        c.Fill(c.Ellipse(15, 7, 14, 6.4), Indigo[3]);
        for (int i = 0; i < 60; i++)
        {
            double turn = i * .22 + step * Math.PI / 3, way = i / 60.0;
            c.Fill(c.Disc(15 + 13 * way * Math.Cos(turn), 7 + 5.6 * way * Math.Sin(turn), .8), Cream[4]);
        }
        c.Line(1);
        return c.ToPicture();
    }

    public static Picture Tornado(int step)
    {
        var c = new Canvas(24, 28);
        for (int ring = 0; ring < 6; ring++)
        {
            double sway = Math.Sin(ring * .9 + step * Math.PI / 2) * 1.8;
            c.Fill(c.Ellipse(12 + sway, 25 - ring * 4, 2 + ring * 1.6, 2.6), Steel[ring % 2 == 0 ? 3 : 4]);
        }
        c.Line(1);
        return c.ToPicture();
    }

    public static Picture Magma(int step)
    {
        var c = new Canvas(30, 18);
        c.Fill(c.Ellipse(15, 11, 14, 6.4), Shu[2]);
        c.Fill(c.Ellipse(14, 11, 9, 3.6), Amber[2]);
        c.Fill(c.Ellipse(13, 10.6, 4, 1.6), Amber[4]);
        for (int bubble = 0; bubble < 3; bubble++)
        {
            c.Body(c.Disc(8 + bubble * 6, 10 - (bubble + step) % 3 * 3, 2), Amber[3]);
        }
        c.Line();
        return c.ToPicture();
    }
}
