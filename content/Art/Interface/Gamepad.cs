namespace Noren.Content.Art;

/// <summary>A controller as red as the bowl, 178 x 90, lying on the counter. The game puts the four round buttons on it, as they are marked on the player's.</summary>
public static class Gamepad
{
    private const int Width = 178, Height = 90;

    public static Picture Draw()
    {
        var c = new Canvas(Width, Height);
        foreach (int x in (int[])[22, 126])
        {
            c.Plate(x, 0, 30, 16, 3, Sumi[0]);
            c.Plate(x + 1, 1, 28, 14, 2, Sumi[2]);
            c.Box(x + 4, 2, 22, 1, Sumi[3]);
        }
        var body = c.Ellipse(34, 42, 32, 33) | c.Ellipse(144, 42, 32, 33) | c.Rectangle(34, 9, 110, 50)
            | c.Polygon((2, 44), (2, 74), (12, 86), (28, 86), (54, 58)) | c.Polygon((176, 44), (176, 74), (166, 86), (150, 86), (124, 58));
        c.Fill(body, Shu[2]);
        c.Fill(body.Crescent(-3, -4), Shu[1]);
        c.Fill(body.Crescent(0, 2), Shu[3]);
        c.Fill(body.Border(), Sumi[0]);
        Stick(c, 36, 38);
        Stick(c, 106, 54);
        var cross = c.Rectangle(65, 46, 8, 22) | c.Rectangle(58, 53, 22, 8);
        c.Fill(cross.Moved(0, 1), Shu[0]);
        c.Fill(cross, Sumi[1]);
        c.Fill(cross.Crescent(0, 1), Sumi[2]);
        return c.ToPicture().Put(Logo.Mark(26), 76, 13);
    }

    private static void Stick(Canvas c, int x, int y)
    {
        c.Fill(c.Disc(x, y + 1, 13), Shu[0]);
        c.Fill(c.Disc(x, y, 12), Sumi[0]);
        c.Fill(c.Disc(x, y - 1, 9), Sumi[2]);
        c.Fill(c.Disc(x - 1, y - 2, 6), Sumi[3]);
    }
}
