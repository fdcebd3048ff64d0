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

    /// <summary>The buttons as small as the names of keys, 13 high: four of each kind of controller, then what all have.</summary>
    public static Cel[] Hints() =>
    [
        .. "ABYXBAXY×○△□".Select(mark => (Cel)Hint(mark)), .. ((string[])["L", "R", "ZL", "ZR"]).Select(name => (Cel)Edge(name)),
        Dark(c => c.Fill(c.Rectangle(4, 4, 5, 1) | c.Rectangle(4, 6, 5, 1) | c.Rectangle(4, 8, 5, 1), Cream[4])),
        Dark(c => c.Fill(c.Rectangle(4, 6, 5, 1) | c.Rectangle(6, 4, 1, 5), Cream[4])),
        Dark(c => c.Fill(c.Disc(6.5, 6, 3.5), Sumi[3])),
    ];

    private static Picture Hint(char mark)
    {
        var ramp = mark switch { 'A' or '△' => Leaf, 'B' or '○' => Shu, 'X' or '×' => Indigo, _ => Amber };
        var c = Round(ramp);
        Mask? shape = mark switch
        {
            '×' => c.Stroke(0.6, (4.5, 4), (8.5, 8)) | c.Stroke(0.6, (8.5, 4), (4.5, 8)),
            '○' => c.Disc(6.5, 6, 3) - c.Disc(6.5, 6, 1.8),
            '□' => c.Rectangle(4, 4, 5, 5) - c.Rectangle(5, 5, 3, 3),
            '△' => c.Stroke(0.6, (6.5, 3.5), (9, 8.5), (4, 8.5), (6.5, 3.5)),
            _ => null,
        };
        if (shape != null)
        {
            c.Fill(shape, Cream[4]);
            return c.ToPicture();
        }
        var letter = Lettering.Tiny.Write(mark.ToString(), Cream[4]).ToPicture();
        return c.ToPicture().Put(letter, (13 - letter.Width) / 2, (12 - letter.Height) / 2);
    }

    private static Picture Edge(string name)
    {
        var letters = Lettering.Tiny.Write(name, Cream[4]).ToPicture();
        var c = new Canvas(letters.Width + 8, 13);
        c.Plate(0, 0, c.Width, 13, 3, Sumi[0]);
        c.Plate(1, 1, c.Width - 2, 10, 2, Sumi[2]);
        return c.ToPicture().Put(letters, 4, (12 - letters.Height) / 2);
    }

    private static Picture Dark(Action<Canvas> paint)
    {
        var c = Round(Sumi);
        paint(c);
        return c.ToPicture();
    }

    private static Canvas Round(Ramp ramp)
    {
        var c = new Canvas(13, 13);
        c.Fill(c.Disc(6.5, 6.5, 6.5), Sumi[0]);
        c.Fill(c.Disc(6.5, 6, 5.5), ramp[1]);
        c.Fill(c.Disc(6.5, 5.8, 5.2), ramp[2]);
        return c;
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
