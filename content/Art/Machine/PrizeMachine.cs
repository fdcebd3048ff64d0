namespace Noren.Content.Art;

/// <summary>The cabinet that granny built, in units of a view of 640 by 360. Its wood is cedar, steel or gold.</summary>
public static class PrizeMachine
{
    public const int Width = 640, Height = 360;

    private const int Left = 188, Top = 80, Breadth = 265, Bottom = 344, HouseLeft = 224, HouseWidth = 193;

    /// <summary>Where marbles fall, the trough where they are bought, and the button that drops one.</summary>
    public static readonly (int X, int Y, int Width, int Height) Field = (212, 92, MarbleField.Width, MarbleField.Height), Slot = (374, 314, 66, 30), Button = (271, 314, 99, 30);

    public static Picture Cabinet(Ramp wood)
    {
        var c = new Canvas(Width, Height);
        foreach (int x in (ReadOnlySpan<int>)[Left + 8, Left + Breadth - 24])
        {
            c.Box(x, Bottom - 2, 16, 7, wood[0]);
            c.Box(x + 1, Bottom, 14, 4, wood[1]);
        }
        Planks(c, wood);
        Corners(c, wood);
        foreach (int x in (ReadOnlySpan<int>)[Left + 5, Field.X + Field.Width + 4])
        {
            c.Plate(x, Field.Y - 3, 15, Field.Height + 8, 1, wood[0]);
            c.Box(x + 1, Field.Y - 2, 13, Field.Height + 6, wood[1]);
        }
        c.Plate(Field.X - 3, Field.Y - 3, Field.Width + 6, Field.Height + 6, 2, wood[0]);
        c.Box(Field.X - 1, Field.Y - 1, Field.Width + 2, Field.Height + 2, Amber[1]);
        Ledge(c);
        Chimes(c, wood);
        Front(c, wood);
        return c.ToPicture().Put(House(wood), 0, 0);
    }

    private static void Planks(Canvas c, Ramp wood)
    {
        c.Plate(Left, Top, Breadth, Bottom - Top, 3, wood[0]);
        c.Plate(Left + 1, Top + 1, Breadth - 2, Bottom - Top - 2, 2, wood[2]);
        c.Box(Left + 3, Top + 1, Breadth - 6, 1, wood[4]);
        c.Box(Left + 3, Top + 2, Breadth - 6, 1, wood[3]);
        c.Box(Left + 1, Top + 3, 1, Bottom - Top - 6, wood[3]);
        c.Box(Left + Breadth - 3, Top + 3, 2, Bottom - Top - 6, wood[1]);
        for (int y = 288; y < Bottom - 3; y += 19)
        {
            c.Box(Left + 2, y, Breadth - 4, 1, wood[1]);
            c.Box(Left + 2, y + 1, Breadth - 4, 1, wood[3]);
        }
    }

    /// <summary>Brass; on the golden cabinet steel.</summary>
    private static void Corners(Canvas c, Ramp wood)
    {
        var metal = wood == Amber ? Steel : Amber;
        foreach (int x in (ReadOnlySpan<int>)[Left, Left + Breadth - 12])
        {
            foreach (int y in (ReadOnlySpan<int>)[Top, Bottom - 12])
            {
                c.Plate(x, y, 12, 12, 2, metal[0]);
                c.Plate(x + 1, y + 1, 10, 10, 1, metal[2]);
                c.Box(x + 2, y + 1, 8, 1, metal[3]);
                c.Box(x + 5, y + 5, 2, 2, metal[4]);
                c.Box(x + 6, y + 7, 1, 1, metal[1]);
            }
        }
    }

    /// <summary>Where the letters of the bowls stand.</summary>
    private static void Ledge(Canvas c)
    {
        int x = Field.X, y = Field.Y + Field.Height + 3;
        c.Box(x - 3, y, Field.Width + 6, 15, Hinoki[0]);
        c.Box(x - 2, y, Field.Width + 4, 14, Hinoki[3]);
        c.Box(x - 2, y, Field.Width + 4, 1, Hinoki[4]);
        c.Box(x - 2, y + 13, Field.Width + 4, 1, Hinoki[1]);
    }

    /// <summary>Sixteen bars that fall to the left: G A B D E, again and again.</summary>
    private static void Chimes(Canvas c, Ramp wood)
    {
        const int y = 289;
        c.Plate(Left + 6, y, Breadth - 12, 22, 1, wood[0]);
        c.Box(Left + 7, y + 1, Breadth - 14, 20, Sumi[1]);
        Ramp[] notes = [Shu, Amber, Leaf, Teal, Indigo];
        for (int bar = 0; bar < 16; bar++)
        {
            int x = Left + Breadth - 26 - bar * 15, top = y + 8 + bar * 6 / 10;
            var ramp = notes[bar % notes.Length];
            c.Box(x, top, 14, 4, ramp[1]);
            c.Box(x, top, 14, 3, ramp[2]);
            c.Box(x, top, 14, 1, ramp[3]);
            c.Box(x + 2, top + 1, 1, 1, Cream[4]);
            c.Box(x + 11, top + 1, 1, 1, Cream[4]);
        }
    }

    /// <summary>The door of the prizes with its little cloth, and the trough for twelve marbles.</summary>
    private static void Front(Canvas c, Ramp wood)
    {
        int y = Slot.Y;
        c.Plate(Left + 13, y, 66, 30, 2, wood[0]);
        c.Box(Left + 15, y + 2, 62, 27, Sumi[0]);
        c.Box(Left + 15, y + 23, 62, 5, Cedar[3]);
        c.Box(Left + 15, y + 23, 62, 1, Cedar[4]);
        c.Plate(Slot.X, y, Slot.Width, Slot.Height, 2, wood[0]);
        c.Plate(Slot.X + 1, y + 1, Slot.Width - 2, Slot.Height - 2, 1, wood[1]);
        for (int socket = 0; socket < 12; socket++)
        {
            c.Fill(c.Disc(Slot.X + 7 + socket % 6 * 10.4, y + 9 + socket / 6 * 12, 5), wood[0]);
        }
    }

    /// <summary>The cloth before the door, which a capsule pushes aside.</summary>
    public static Picture DoorCloth(int way)
    {
        var c = new Canvas(62, 15);
        c.Grid(Props.Noren(62, 15, 4, true, 'L'));
        return way == 0 ? c.ToPicture() : c.ToPicture().Cut(0, 0, 62, 15 - 3 * way);
    }

    /// <summary>A little noodle shop whose windows are the drums.</summary>
    private static Picture House(Ramp wood)
    {
        var c = new Canvas(Width, Height);
        c.Plate(HouseLeft, 22, HouseWidth, 64, 1, wood[0]);
        c.Box(HouseLeft + 1, 26, HouseWidth - 2, 58, wood[2]);
        c.Box(HouseLeft + 1, 26, 1, 58, wood[3]);
        c.Box(HouseLeft + HouseWidth - 2, 26, 1, 58, wood[1]);
        Roof(c);
        c.Box(HouseLeft + 4, 30, 185, 8, Indigo[2]);
        c.Box(HouseLeft + 4, 30, 185, 1, Indigo[0]);
        c.Box(HouseLeft + 4, 35, 185, 1, Indigo[4]);
        c.Box(HouseLeft + 4, 37, 185, 1, Indigo[1]);
        for (int slit = 1; slit < 9; slit++)
        {
            c.Box(HouseLeft + 4 + slit * 185 / 9, 33, 1, 5, Indigo[0]);
        }
        for (int drum = 0; drum < 3; drum++)
        {
            Window(c, HouseLeft + 11 + drum * 57, 39);
        }
        var picture = c.ToPicture();
        var sign = Sign();
        picture.Put(sign, 320 - sign.Width / 2, 6);
        foreach (int x in (ReadOnlySpan<int>)[HouseLeft - 17, HouseLeft + HouseWidth - 1])
        {
            picture.Put(LargeLantern(), x, 29);
        }
        return picture;
    }

    private static void Roof(Canvas c)
    {
        const int right = HouseLeft + HouseWidth;
        var roof = c.Polygon((HouseLeft - 14, 26), (HouseLeft + 8, 5), (right - 8, 5), (right + 14, 26));
        foreach (var (x, y) in roof.Pixels)
        {
            c[x, y] = Steel[((x + 4) % 8) switch { 0 => 1, < 4 => 3, _ => 2 }];
        }
        c.Fill(roof & c.Where((_, y) => y is > 14 and < 15), Steel[1]);
        c.Fill(roof.Border() & c.Where((_, y) => y < 25), Steel[0]);
        c.Box(HouseLeft + 4, 3, HouseWidth - 8, 4, Steel[0]);
        c.Box(HouseLeft + 5, 4, HouseWidth - 10, 2, Steel[3]);
        c.Box(HouseLeft + 5, 4, HouseWidth - 10, 1, Steel[4]);
        c.Box(HouseLeft - 15, 25, HouseWidth + 30, 5, Steel[0]);
        c.Box(HouseLeft - 14, 26, HouseWidth + 28, 3, Steel[2]);
        c.Box(HouseLeft - 14, 26, HouseWidth + 28, 1, Steel[4]);
    }

    private static void Window(Canvas c, int x, int y)
    {
        c.Plate(x, y, 57, 46, 2, Amber[0]);
        c.Plate(x + 1, y + 1, 55, 44, 1, Amber[3]);
        c.Box(x + 2, y + 1, 53, 1, Amber[4]);
        c.Box(x + 2, y + 44, 53, 1, Amber[2]);
        c.Box(x + 3, y + 3, 51, 40, Cedar[0]);
        c.Box(x + 4, y + 4, 49, 38, Cream[4]);
    }

    private static Picture Sign()
    {
        var word = Lettering.Small.Write("ラーメン☆チャンス", Cream[4], 1);
        var c = new Canvas(word.Width + 14, 17);
        c.Plate(0, 0, c.Width, 17, 1, Cedar[0]);
        c.Box(1, 1, c.Width - 2, 15, Cedar[3]);
        c.Box(1, 1, c.Width - 2, 1, Cedar[4]);
        c.Box(2, 3, c.Width - 4, 11, Cedar[1]);
        c.Put(word, 7, 9 - (word.Height + 1) / 2);
        return c.ToPicture();
    }

    /// <summary>The glow round the house while the stars turn: two flat rings of light.</summary>
    public static Picture Glow()
    {
        var house = House(Cedar);
        var glow = new Picture(Width, Top + 8);
        foreach (var (reach, alpha) in (ReadOnlySpan<(int, byte)>)[(11, 54), (5, 84)])
        {
            glow.Put(Halo(house, reach, alpha), 0, 0);
        }
        return glow;
    }

    private static Picture Halo(Picture picture, int reach, byte alpha)
    {
        var halo = new Picture(Width, Top + 8);
        for (int y = 0; y < halo.Height; y++)
        {
            for (int x = Left; x < Left + Breadth; x++)
            {
                if (picture.Pixels[y * Width + x] == 0 && IsNear(picture, x, y, reach))
                {
                    halo.Pixels[y * Width + x] = Amber[3].Wash(alpha);
                }
            }
        }
        return halo;
    }

    private static bool IsNear(Picture picture, int x, int y, int reach)
    {
        for (int dy = -Math.Min(reach, y); dy <= reach; dy++)
        {
            for (int dx = -reach; dx <= reach; dx++)
            {
                if (dx * dx + dy * dy <= reach * reach && picture.Pixels[(y + dy) * Width + x + dx] != 0)
                {
                    return true;
                }
            }
        }
        return false;
    }

    private static Picture LargeLantern()
    {
        var c = new Canvas(18, 30);
        c.Box(8, 0, 2, 4, Sumi[1]);
        c.Fill(c.Ellipse(9, 15, 8.6, 9.6), Shu[2]);
        c.Fill(c.Ellipse(8.4, 14.6, 7, 8.4), Shu[3]);
        c.Fill(c.Ellipse(8, 14.6, 4.8, 6.6), Amber[3]);
        c.Fill(c.Ellipse(7.6, 14.4, 2.8, 4.6), Amber[4]);
        for (int y = 8; y <= 23; y += 4)
        {
            c.Fill(c.Rectangle(0, y, 18, 1) & c.Painted, Shu[1]);
        }
        c.Box(5, 4, 8, 3, Sumi[1]);
        c.Box(5, 23, 8, 3, Sumi[1]);
        c.Box(8, 26, 2, 3, Shu[1]);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>One of the paper lanterns that count marbles.</summary>
    public static Picture Lantern(bool isLit)
    {
        var c = new Canvas(12, 16);
        c.Fill(c.Ellipse(6, 8, 5.6, 6.2), Shu[isLit ? 1 : 0]);
        c.Fill(c.Ellipse(5.6, 7.8, 4.6, 5.4), Shu[isLit ? 3 : 1]);
        for (int y = 5; y <= 11; y += 3)
        {
            c.Fill(c.Rectangle(0, y, 12, 1) & c.Painted, Shu[isLit ? 2 : 0]);
        }
        if (isLit)
        {
            c.Fill(c.Ellipse(5.6, 8, 3, 4), Amber[3]);
            c.Fill(c.Ellipse(5.4, 8, 1.6, 2.6), Amber[4]);
        }
        c.Box(3, 1, 6, 2, Sumi[1]);
        c.Box(3, 13, 6, 2, Sumi[1]);
        return c.ToPicture();
    }

    public static Picture BigStar()
    {
        var c = new Canvas(37, 36);
        (double, double)[] Points(double outer, double inner) =>
            [.. Enumerable.Range(0, 10).Select(i => (18.5 + (i % 2 == 0 ? outer : inner) * Math.Sin(i * Math.PI / 5), 19.5 - (i % 2 == 0 ? outer : inner) * Math.Cos(i * Math.PI / 5)))];
        var star = c.Polygon(Points(16.5, 8.6)) | c.Stroke(1.7, [.. Points(16, 8), Points(16, 8)[0]]);
        c.Fill(star, Amber[3]);
        c.Fill(star.Crescent(-3, -3), Amber[2]);
        c.Fill(star.Moved(1, 1) & star.Crescent(3, 3), Amber[4]);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>Drums are round: flat bands of shade above and below, over a window of 49 by 38.</summary>
    public static Picture DrumShade()
    {
        var c = new Canvas(49, 38);
        c.Box(0, 0, 49, 3, Amber[0]);
        c.Box(0, 35, 49, 3, Amber[0]);
        var soft = new Canvas(49, 38);
        soft.Box(0, 3, 49, 4, Amber[0]);
        soft.Box(0, 31, 49, 4, Amber[0]);
        return c.Washed(Amber[1].Wash(150)).Put(soft.Washed(Amber[2].Wash(80)), 0, 0);
    }

    /// <summary>Half a capsule, 28 by 14, in the colour of its stars.</summary>
    public static Picture Half(bool isUpper, int grade)
    {
        var ramp = grade switch { 0 => Teal, 1 => Shu, _ => Amber };
        var c = new Canvas(28, 28);
        c.Body(c.Disc(14, 14, 13.6), isUpper ? ramp[2] : Cream[3]);
        c.Fill(c.Ellipse(9, 7, 3, 2), ramp[4]);
        c.Box(0, isUpper ? 13 : 14, 28, 1, ramp[isUpper ? 1 : 2]);
        c.Fill(c.Where((x, y) => (x - 14) * (x - 14) + (y - 14) * (y - 14) > 185), Ink.None);
        c.Line();
        return c.ToPicture().Cut(0, isUpper ? 0 : 14, 28, 14);
    }

    /// <summary>A glint of light, 11 by 11.</summary>
    public static Picture Spark(int radius)
    {
        int size = 2 * radius + 1;
        var c = new Canvas(size, size);
        Mask Points(double length) => c.Where((x, y) => Math.Sqrt(Math.Abs(x - radius - .5)) + Math.Sqrt(Math.Abs(y - radius - .5)) <= Math.Sqrt(length));
        c.Fill(Points(radius + .5), Amber[4]);
        c.Fill(Points(radius * .6), Cream[4]);
        c.Box(radius, 0, 1, size, Cream[4]);
        c.Box(0, radius, size, 1, Cream[4]);
        return c.ToPicture();
    }
}
