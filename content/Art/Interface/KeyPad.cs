namespace Noren.Content.Art;

/// <summary>The keys on the screen: wooden arrows round a red seal.</summary>
public static class KeyPad
{
    private const int Key = 36, Foot = 3;

    /// <param name="direction">0 left, 1 up, 2 right, 3 down.</param>
    public static Picture Arrow(int direction, bool isPressed)
    {
        var c = Face(isPressed);
        PointTo(c, direction, 18, isPressed ? 19 : 16, 9, Cedar[1]);
        return c.ToPicture();
    }

    public static Picture Select(bool isPressed)
    {
        var c = Face(isPressed);
        int y = isPressed ? 19 : 16;
        c.Fill(c.Disc(18, y, 10), Shu[1]);
        c.Fill(c.Disc(18, y, 9), Shu[2]);
        c.Fill(c.Disc(18, y, 5.5), Cream[4]);
        c.Fill(c.Disc(18, y, 3.5), Shu[2]);
        return c.ToPicture();
    }

    /// <summary>A small tag with a cross of keys that comes up or goes down.</summary>
    public static Picture Switch(bool comes)
    {
        var c = Controls.Tag(36, 14, Hinoki, 0, 2);
        c.Box(11, 2, 3, 9, Cedar[1]);
        c.Box(8, 5, 9, 3, Cedar[1]);
        PointTo(c, comes ? 1 : 3, 24, 6.5, 4, Cedar[1]);
        return c.ToPicture();
    }

    private static Canvas Face(bool isPressed) =>
        Controls.Tag(Key, Key, isPressed ? Amber : Hinoki, isPressed ? Foot : 0, Foot);

    private static void PointTo(Canvas c, int direction, double x, double y, double size, Ink ink)
    {
        var (dx, dy) = direction switch { 0 => (-1, 0), 1 => (0, -1), 2 => (1, 0), _ => (0, 1) };
        var tip = (x + dx * size * 0.7, y + dy * size * 0.7);
        var (backX, backY) = (x - dx * size * 0.5, y - dy * size * 0.5);
        c.Fill(c.Polygon(tip, (backX - dy * size, backY + dx * size), (backX + dy * size, backY - dx * size)), ink);
    }
}
