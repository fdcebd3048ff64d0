namespace Noren.Content.Art;

/// <summary>The buttons of game controllers, 48 x 48 about their middle.</summary>
public static class ControllerKeys
{
    private const int Size = 48;

    private static readonly Ramp[] faces = [Shu, Amber, Indigo, Leaf];

    /// <summary>A round button with a letter or, for the marks × ○ □ △, its shape.</summary>
    public static Stamp Face(char mark, int place)
    {
        var c = new Canvas(Size, Size);
        c.Fill(c.Disc(24, 25.5, 19), Sumi[0]);
        c.Fill(c.Disc(24, 23, 19), Sumi[1]);
        c.Fill(c.Disc(24, 22.5, 16.5), faces[place][2]);
        c.Fill(c.Disc(24, 22.5, 16.5).Crescent(2, 3), faces[place][3]);
        Mask? shape = mark switch
        {
            '×' => c.Stroke(2, (17, 15.5), (31, 29.5)) | c.Stroke(2, (31, 15.5), (17, 29.5)),
            '○' => c.Disc(24, 22.5, 9) - c.Disc(24, 22.5, 5.5),
            '□' => c.Rectangle(16, 14, 16, 16) - c.Rectangle(19, 17, 10, 10),
            '△' => c.Polygon((24, 11), (34, 29), (14, 29)) - c.Polygon((24, 17), (29, 26), (19, 26)),
            _ => null,
        };
        if (shape != null)
        {
            c.Fill(shape, Cream[4]);
            return c.ToPicture().InTheMiddle();
        }
        return Lettered(c, mark.ToString());
    }

    /// <summary>A key at the edge of the controller.</summary>
    public static Stamp Shoulder(string name)
    {
        var c = new Canvas(Size, Size);
        c.Plate(2, 12, 44, 25, 6, Sumi[0]);
        c.Plate(3, 13, 42, 21, 5, Sumi[2]);
        c.Box(8, 14, 32, 1, Sumi[3]);
        return Lettered(c, name);
    }

    /// <summary>The cross of directions with one of them lit: left, right, up or down.</summary>
    public static Stamp Cross(int direction)
    {
        var c = new Canvas(Size, Size);
        var cross = c.Rectangle(17, 5, 14, 36) | c.Rectangle(6, 16, 36, 14);
        c.Fill(cross.Moved(0, 2), Sumi[0]);
        c.Body(cross, Sumi[2]);
        c.Line();
        return Pointing(c, direction, 11);
    }

    /// <summary>A stick that is pushed left, right, up or down.</summary>
    public static Stamp Stick(int direction)
    {
        var c = new Canvas(Size, Size);
        c.Fill(c.Disc(24, 23, 20), Sumi[0]);
        c.Fill(c.Disc(24, 23, 18), Stone[1]);
        var (dx, dy) = Ways[direction];
        c.Fill(c.Disc(24 + 4 * dx, 25 + 4 * dy, 12), Sumi[0]);
        c.Body(c.Disc(24 + 4 * dx, 23 + 4 * dy, 12), Sumi[2]);
        return Pointing(c, direction, 16);
    }

    private static readonly (int X, int Y)[] Ways = [(-1, 0), (1, 0), (0, -1), (0, 1)];

    private static Stamp Pointing(Canvas c, int direction, int way)
    {
        var arrow = Hands.Arrow(direction);
        var (dx, dy) = Ways[direction];
        return c.ToPicture().Put(arrow, 24 + way * dx - arrow.Width / 2, 23 + way * dy - arrow.Height / 2).InTheMiddle();
    }

    private static Stamp Lettered(Canvas c, string name)
    {
        var word = Lettering.Large.Write(name, Cream[4]).ToPicture();
        return c.ToPicture().Put(word, 24 - word.Width / 2, 23 - word.Height / 2).InTheMiddle();
    }
}
