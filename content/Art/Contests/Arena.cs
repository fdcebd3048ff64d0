using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>
/// The rally's arena: a ramen bowl in an evening town. Its own places count from the left edge of a window with a desk; the pictures reach
/// further to both sides and down, for larger windows.
/// </summary>
public static class Arena
{
    private const int Width = 704, Height = 480, Margin = 120;

    /// <summary>The bowl's rim, the foot on which it stands, and where the ground's corner would be.</summary>
    private const double X = 232 + Margin, Y = 206, RX = 228, RY = 112, Foot = 412, FootWidth = 106;
    private const int GroundX = 232 + Margin, GroundY = 112;

    /// <summary>Far houses at the left; the others are their reflections.</summary>
    private static readonly (int X, int Y, int Width)[] houses =
        [(4, 118, 28), (34, 126, 24), (60, 112, 26), (88, 122, 24), (112, 128, 26), (134, 116, 24), (154, 126, 22), (174, 112, 26), (198, 106, 22)];

    private static readonly (int X, int Y)[] stars = [(30, 14), (76, 26), (144, 12), (178, 24), (224, 8), (260, 20), (438, 10), (472, 22), (518, 8), (560, 20), (620, 12), (676, 24)];

    /// <summary>Town, table, clock, and the inside of the bowl with its floor.</summary>
    public static Stamp Back()
    {
        var picture = Surroundings().Put(Inside(), 0, 0);
        HangClock(picture);
        return Placed(picture);
    }

    /// <summary>The side of the bowl that stands before everybody.</summary>
    public static Stamp Front()
    {
        var c = new Canvas(Width, Height);
        Mask rim = c.Ellipse(X, Y, RX, RY), inside = c.Ellipse(X, Y + 1, RX - 7, RY - 5);
        double HalfWidth(double y) => RX * Math.Sqrt(1 - Math.Pow(Math.Clamp((y - Y) / 240, 0, 1), 2.2));
        var wall = c.Where((x, y) => y >= Y && y < Foot && Math.Abs(x - X) < HalfWidth(y)) - rim;
        var shade = wall & c.Where((x, y) => x + 46 - X > HalfWidth(y));
        var foot = c.Where((x, y) => y >= Foot && Math.Abs(x - X) < FootWidth && y < Foot + 12 + 14 * Math.Sqrt(1 - Math.Pow((x - X) / FootWidth, 2)));
        c.Fill(foot, Shu[1]);
        c.Fill(foot.Border(), Shu[0]);
        c.Fill(wall, Shu[2]);
        c.Fill(shade, Shu[1]);
        foreach (var (below, width) in (ReadOnlySpan<(int, int)>)[(20, 6), (30, 2)])
        {
            var band = wall & rim.Moved(0, below + width) - rim.Moved(0, below);
            c.Fill(band, Cream[3]);
            c.Fill(band & shade, Cream[1]);
        }
        var edge = (rim - inside) & c.Where((_, y) => y > Y + 20);
        c.Fill(edge, Shu[3]);
        c.Fill(edge & (rim - rim.Moved(0, -2)), Shu[4]);
        c.Fill(edge & inside.Thickened(), Shu[1]);
        c.Fill(wall.Border() - rim.Thickened(), Shu[0]);
        return Placed(c.ToPicture());
    }

    /// <summary>Those who watch from behind the stalls, in two rows.</summary>
    /// <param name="jumps">Half of them are in the air.</param>
    public static Stamp Crowd(bool jumps)
    {
        var picture = new Picture(Width, Height);
        var random = new Random(11);
        foreach (var (rx, ry, y0) in (ReadOnlySpan<(double, double, double)>)[(RX - 10, RY - 8, Y + 2), (RX - 24, RY - 20, Y + 6)])
        {
            for (double turn = Math.PI - .3; turn < Math.Tau + .3; turn += 13.5 / Math.Sqrt(Math.Pow(rx * Math.Sin(turn), 2) + Math.Pow(ry * Math.Cos(turn), 2) * 2))
            {
                double x = X + rx * Math.Cos(turn), y = y0 + ry * Math.Sin(turn);
                var person = Spectator(random).Draw();
                bool isUp = jumps == (random.Next(2) == 0);
                Put(picture, x < X ? person.Mirrored() : person, x, y + 4 - (jumps && isUp ? 3 : 0), 196, 232);
            }
        }
        return Placed(picture);
    }

    /// <summary>Those who watch from this side, seen from behind.</summary>
    public static Stamp FrontCrowd(bool jumps)
    {
        var picture = new Picture(Width, Height);
        var random = new Random(5);
        var places = Enumerable.Range(0, 28).Select(i => X - 198 + 14.3 * i).Select(x => (X: x, Y: Y + RY * Math.Sqrt(1 - Math.Pow((x - X) / RX, 2))));
        foreach (var (x, y) in places.OrderBy(place => place.Y))
        {
            var person = (Spectator(random) with { Back = true }).Draw();
            bool isUp = random.Next(2) == 0;
            Put(picture, x > X ? person.Mirrored() : person, x, y + 7 - (jumps && isUp ? 3 : 0), 176, 220);
        }
        return Placed(picture);
    }

    /// <summary>The red mat before the player's stall.</summary>
    public static Stamp Mat()
    {
        var c = new Canvas(Width, Height);
        (double, double) Corner(double a, double b) => (GroundX + a - b, GroundY + (a + b) / 2);
        c.Fill(c.Polygon(Corner(102, 31), Corner(166, 31), Corner(166, 54), Corner(102, 54)), Shu[2]);
        c.Fill(c.Polygon(Corner(104, 32), Corner(164, 32), Corner(164, 52), Corner(104, 52)), Shu[1]);
        return Placed(c.ToPicture());
    }

    private static Stamp Placed(Picture picture) => new Stamp(picture, Margin, 0).Trimmed();

    private static void Put(Picture picture, Stamp person, double x, double y, byte light, byte blue) =>
        picture.Put(person with { Picture = person.Picture.Tinted(light, light, blue) }, x, y);

    internal static Person Spectator(Random random)
    {
        Person head = Wardrobe.Heads[random.Next(Wardrobe.Heads.Length)].Person, body = Wardrobe.Bodies[random.Next(Wardrobe.Bodies.Length)].Person;
        var mood = random.Next(5) switch { 0 => Mood.Normal, 1 => Mood.Surprised, _ => Mood.Smiling };
        return body with { Head = head.Head, Hair = head.Hair, Hat = head.Hat, Mood = mood };
    }

    /// <summary>Banks of clouds, far roofs with lamps behind their windows, the table on which the bowl stands.</summary>
    private static Picture Surroundings()
    {
        var c = new Canvas(Width, Height);
        c.Box(0, 0, Width, Height, Indigo[1]);
        var random = new Random(5);
        foreach (var (top, ink) in (ReadOnlySpan<(int, Ink)>)[(34, Indigo[2]), (70, Indigo[3]), (104, Sakura[3])])
        {
            c.Box(0, top + 6, Width, Height, ink);
            for (int x = -6; x < Width + 10;)
            {
                double r = 9 + random.Next(8);
                c.Fill(c.Disc(x, top + 8 + random.Next(4), r), ink);
                x += (int)(r * 1.25);
            }
        }
        foreach (var (x, y, width) in houses)
        {
            DrawHouse(c, x, y, width);
            DrawHouse(c, Width - x - width, y, width);
        }
        foreach (var (x, y) in stars)
        {
            c.Box(x, y, 1, 1, Indigo[4]);
        }
        c.Box(0, 150, Width, 112, Indigo[2]);
        c.Box(0, 261, Width, Height - 261, Hinoki[2]);
        c.Box(0, 262, Width, 1, Hinoki[3]);
        foreach (int y in (ReadOnlySpan<int>)[261, 284, 310, 338, 370, 406, 446])
        {
            c.Box(0, y, Width, 1, Hinoki[1]);
        }
        return c.ToPicture();
    }

    private static void DrawHouse(Canvas c, int x, int y, int width)
    {
        c.Box(x + 2, y, width - 4, 150, Indigo[2]);
        c.Box(x - 1, y + 14, width + 2, 140, Indigo[2]);
        c.Fill(c.Polygon((x - 1, y + 1), (x + 6, y - 7), (x + width - 6, y - 7), (x + width + 1, y + 1)), Indigo[2]);
        for (int window = 0; window < 6; window++)
        {
            if ((x + 3 * window) % 5 != 0)
            {
                c.Box(x + 7 + window % 2 * (width - 18), y + 6 + window / 2 * 12, 4, 5, Amber[3]);
            }
        }
    }

    private static Picture Inside()
    {
        var c = new Canvas(Width, Height);
        var rim = c.Ellipse(X, Y, RX, RY);
        c.Fill(rim, Shu[3]);
        c.Fill(rim.Crescent(0, 2), Shu[4]);
        var inside = c.Ellipse(X, Y + 1, RX - 7, RY - 5);
        c.Fill(inside, Cream[3]);
        c.Fill(inside.Crescent(10, 8), Cream[2]);
        c.Fill(inside.Border(), Shu[1]);
        var terrace = c.Ellipse(X, Y + 6, RX - 22, RY - 16);
        c.Fill(terrace, Cream[2]);
        c.Fill(terrace.Crescent(0, 1), Cream[1]);
        var floor = c.Ellipse(X, Y + 9, RX - 34, RY - 26);
        c.Fill(floor, Hinoki[3]);
        c.Fill(floor & c.Where(IsJoint), Hinoki[2]);
        LayRing(c);
        c.Fill(floor.Crescent(0, 2), Hinoki[1]);
        c.Fill(rim.Border(), Shu[0]);
        return c.ToPicture();
    }

    /// <summary>Between the boards of the floor.</summary>
    private static bool IsJoint(double x, double y)
    {
        double a = y + .5 - GroundY + (x - GroundX) / 2, b = y + .5 - GroundY - (x - GroundX) / 2;
        return Unit(b, 12) == 0 || Unit(a, 60) == Unit(b, 12 * 5) / 12 * 23 % 60;
    }

    /// <summary>The ring is a slice of naruto.</summary>
    private static void LayRing(Canvas c)
    {
        const double rx = 74, ry = 37, x0 = X, y0 = Y + 32;
        var slice = c.Ellipse(x0, y0, rx, ry);
        for (int lobe = 0; lobe < 12; lobe++)
        {
            double turn = lobe * Math.PI / 6 + .26;
            slice |= c.Ellipse(x0 + rx * Math.Cos(turn), y0 + ry * Math.Sin(turn), 15, 7.5);
        }
        c.Fill(slice, Hinoki[4]);
        c.Fill(slice.Border(), Hinoki[2]);
        var swirl = Brush.Letter(new Canvas(48, 48), 'の', 0, 0);
        c.Fill(slice & c.Where((x, y) => swirl[(int)Math.Floor(24 + (x - x0) / 2.3), (int)Math.Floor(24.5 + (y - y0) / 1.15)]), Skin[2]);
    }

    /// <summary>A sheet of seaweed between two chopsticks, from which strings of lanterns start.</summary>
    private static void HangClock(Picture picture)
    {
        var c = new Canvas(Width, 110);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            c.Fill(c.Stroke(.75, [.. Enumerable.Range(0, 41).Select(i => OnString(side, i / 40.0))]), Sumi[0]);
        }
        picture.Put(c.ToPicture(), 0, 0);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (int i = 0; i < 9; i++)
            {
                var (x, y) = OnString(side, (i + .7) / 9);
                picture.Put(GuestRoom.Lantern(), x, y);
            }
        }
        picture.Put(Chopsticks(), 0, 0).Put(RallySigns.Seaweed(89, 52), 188 + Margin, 14);
    }

    private static Picture Chopsticks()
    {
        var c = new Canvas(Width, 110);
        foreach (int x in (ReadOnlySpan<int>)[180 + Margin, 281 + Margin])
        {
            c.Box(x, 4, 4, 100, Cedar[2]);
            c.Box(x, 4, 1, 100, Cedar[3]);
            c.Box(x + 3, 4, 1, 100, Cedar[1]);
            c.Box(x, 4, 4, 5, Shu[2]);
            c.Box(x, 4, 1, 5, Shu[3]);
        }
        c.Line();
        c.Box(184 + Margin, 11, 97, 1, Sumi[0]);
        return c.ToPicture();
    }

    private static (double X, double Y) OnString(int side, double t) => (X + side * (50 + 300 * t), 12 + 28 * t + 40 * 4 * t * (1 - t));
}
