namespace Noren.Content.Art;

/// <summary>The corner of granny's sweet shop at dusk. Wider than a view, so that it fills wide windows too.</summary>
public static class SweetShop
{
    /// <summary>What there is beyond each edge of the usual view.</summary>
    public const int Beyond = 110;

    private const int Width = PrizeMachine.Width + 2 * Beyond, Height = PrizeMachine.Height, Floor = 290;

    public static Picture Room()
    {
        var c = new Canvas(Width, Height);
        Walls(c);
        Boards(c);
        Seat(c);
        var picture = c.ToPicture();
        picture.Put(Shelf(), 0, 0).Put(Toys(), 0, 0).Put(MarbleField.Pinwheel(.75), 569 + Beyond, 10);
        return Dimmed(picture).Put(Shadow(), 0, 0);
    }

    private static void Walls(Canvas c)
    {
        c.Box(0, 0, Width, Floor, Cream[3]);
        c.Box(0, 0, Width, 9, Cedar[1]);
        c.Box(0, 8, Width, 1, Cedar[0]);
        c.Box(0, 9, Width, 2, Cream[1]);
        foreach (int post in (ReadOnlySpan<int>)[0, 456, 630])
        {
            int x = post + Beyond;
            c.Box(x, 9, 9, 270, Cedar[2]);
            c.Box(x, 9, 1, 270, Cedar[3]);
            c.Box(x + 8, 9, 1, 270, Cedar[0]);
            c.Box(x + 9, 9, 2, 200, Cream[2]);
        }
        c.Box(0, 214, Width, 76, Cedar[2]);
        c.Box(0, 214, Width, 3, Cedar[3]);
        c.Box(0, 217, Width, 1, Cedar[0]);
        for (int x = 11; x < Width; x += 14)
        {
            c.Box(x, 218, 1, 72, Cedar[1]);
        }
    }

    private static void Boards(Canvas c)
    {
        c.Box(0, Floor, Width, 70, Stone[3]);
        c.Box(0, Floor, Width, 1, Stone[0]);
        c.Box(0, Floor + 1, Width, 1, Stone[4]);
        foreach (int y in (ReadOnlySpan<int>)[302, 316, 332, 350])
        {
            c.Box(0, y, Width, 1, Stone[2]);
        }
        foreach (var (x, y, height) in (ReadOnlySpan<(int, int, int)>)[(60, 303, 13), (176, 317, 15), (20, 333, 17), (452, 333, 17), (120, 292, 10)])
        {
            c.Box(x + Beyond, y, 1, height, Stone[2]);
        }
    }

    /// <summary>Raised mats, where granny sits.</summary>
    private static void Seat(Canvas c)
    {
        const int x = 462 + Beyond, width = Width - x;
        c.Box(x, 292, width, 44, Hinoki[3]);
        for (int y = 294; y < 336; y += 3)
        {
            c.Box(x, y, width, 1, Hinoki[2]);
        }
        c.Box(x, 292, width, 3, Leaf[1]);
        c.Box(x, 336, width, 13, Cedar[2]);
        c.Box(x, 336, width, 2, Cedar[3]);
        c.Box(x, 348, width, 2, Cedar[0]);
        c.Box(x, 292, 1, 57, Cedar[0]);
    }

    private static Picture Shelf()
    {
        const int x = 472 + Beyond, y = 78, width = 152;
        var c = new Canvas(Width, Height);
        c.Box(x, y, width, 4, Cedar[2]);
        c.Box(x, y, width, 1, Cedar[3]);
        c.Box(x, y + 3, width, 1, Cedar[0]);
        c.Box(x, y + 4, width, 2, Cream[1]);
        c.Box(x + 10, y + 4, 3, 7, Cedar[1]);
        c.Box(x + width - 14, y + 4, 3, 7, Cedar[1]);
        Ramp[][] sweets = [[Shu, Sakura], [Amber, Shu], [Leaf, Teal], [Sakura, Cream], [Indigo, Amber]];
        for (int i = 0; i < sweets.Length; i++)
        {
            Jar(c, x + 6 + i * 29, y - 30, sweets[i]);
        }
        return c.ToPicture();
    }

    private static void Jar(Canvas c, int x, int y, Ramp[] sweets)
    {
        c.Plate(x, y + 6, 24, 24, 3, Steel[1]);
        c.Plate(x + 1, y + 7, 22, 22, 2, Steel[4]);
        for (int i = 0; i < 12; i++)
        {
            int row = i / 4, column = i % 4;
            var ramp = sweets[(column * 3 + row * 2) % 5 < 3 ? 0 : 1];
            double middle = x + 4.5 + column * 5 + row % 2, height = y + 26 - row * 5;
            c.Fill(c.Disc(middle, height, 2.9), ramp[1]);
            c.Fill(c.Disc(middle - .3, height - .4, 2.2), ramp[3]);
        }
        c.Box(x + 3, y + 9, 1, 15, Cream[4]);
        c.Plate(x + 2, y, 20, 7, 2, Shu[0]);
        c.Plate(x + 3, y + 1, 18, 5, 1, Shu[2]);
        c.Box(x + 4, y + 1, 16, 1, Shu[3]);
    }

    /// <summary>Paper balloons and a carp on strings.</summary>
    private static Picture Toys()
    {
        var c = new Canvas(Width, Height);
        Balloon(c, 488 + Beyond, 29, 10, 0);
        Balloon(c, 611 + Beyond, 27, 9, 2);
        c.Box(520 + Beyond, 9, 1, 16, Cream[2]);
        c.Box(586 + Beyond, 9, 1, 16, Cream[2]);
        const int x = 518 + Beyond;
        var carp = c.Polygon((x, 22), (x + 6, 18), (x + 38, 20), (x + 48, 15), (x + 45, 24), (x + 49, 34), (x + 38, 29), (x + 6, 32), (x, 28));
        c.Fill(carp, Indigo[3]);
        c.Fill(carp & c.Where((_, y) => y > 27), Indigo[4]);
        for (int scale = 0; scale < 9; scale++)
        {
            c.Box(x + 15 + scale % 5 * 5 + scale / 5 * 2, 21 + scale / 5 * 4, 2, 3, Indigo[1]);
        }
        c.Fill(c.Disc(x + 7, 23, 2.6), Cream[4]);
        c.Box(x + 6, 22, 2, 2, Sumi[0]);
        c.Fill(carp.Border(), Indigo[0]);
        return c.ToPicture();
    }

    private static void Balloon(Canvas c, int x, int y, int radius, int first)
    {
        c.Box(x, 9, 1, y - 9 - radius, Cream[2]);
        Ramp[] ramps = [Shu, Amber, Teal, Sakura, Shu, Cream];
        foreach (var (px, py) in c.Disc(x + .5, y, radius).Pixels)
        {
            double half = Math.Sqrt(Math.Max(.2, radius * radius - Math.Pow(py + .5 - y, 2))), turn = Math.Asin(Math.Clamp((px - x) / half, -1, 1)) / Math.PI + .5;
            var ramp = ramps[((int)(turn * 4.99) + first) % 6];
            c[px, py] = ramp[(turn > .66 ? 2 : 3) + (ramp == Cream ? 1 : 0) - (ramp == Shu ? 1 : 0)];
        }
        c.Fill(c.Disc(x + .5, y, radius).Border(), Cream[0]);
        c.Box(x - 1, y - radius, 3, 1, Cream[0]);
    }

    /// <summary>Evening; the machine alone is lit and throws flat pools of light on wall and floor.</summary>
    private static Picture Dimmed(Picture room)
    {
        for (int i = 0; i < room.Pixels.Length; i++)
        {
            double x = i % Width + .5 - Width / 2, y = i / Width + .5;
            double wall = Math.Pow(x / 135, 2) + Math.Pow((y - 40) / 190, 2), floor = Math.Pow(x / 200, 2) + Math.Pow((y - 344) / 34, 2);
            var (red, green, blue) = y < Floor && wall < 1 ? (214, 190, 200) : y >= Floor && floor < 1 ? (196, 178, 196) : (164, 154, 194);
            uint ink = room.Pixels[i];
            room.Pixels[i] = ink & 0xFF000000 | (uint)((ink >> 16 & 255) * red / 255) << 16 | (uint)((ink >> 8 & 255) * green / 255) << 8 | (uint)((ink & 255) * blue / 255);
        }
        return room;
    }

    private static Picture Shadow()
    {
        var c = new Canvas(Width, Height);
        c.Fill(c.Ellipse(324 + Beyond, 346, 150, 9), Sumi[0]);
        c.Fill(c.Polygon((453 + Beyond, 84), (460 + Beyond, 91), (460 + Beyond, 344), (453 + Beyond, 344)), Sumi[0]);
        return c.Washed(Sumi[1].Wash(70));
    }

    /// <summary>The rack of prizes, without its heading: three niches, 170 by 214.</summary>
    public static Picture Rack()
    {
        const int width = 170, height = 214;
        var c = new Canvas(width, height);
        c.Plate(2, 8, width - 4, height - 8, 2, Cedar[0]);
        c.Box(4, 10, width - 8, height - 12, Cedar[2]);
        c.Box(4, 10, 1, height - 12, Cedar[3]);
        for (int niche = 0; niche < 3; niche++)
        {
            int y = 24 + niche * 62;
            c.Box(8, y, width - 16, 58, Cedar[0]);
            c.Box(9, y + 1, width - 18, 52, Cedar[1]);
            c.Fill(c.Disc(35, y + 31, 25) & c.Rectangle(9, y + 1, 52, 50), Cedar[2]);
            c.Fill(c.Disc(35, y + 33, 18) & c.Rectangle(9, y + 1, 52, 50), Cedar[3]);
            c.Box(9, y + 51, width - 18, 6, Hinoki[3]);
            c.Box(9, y + 51, width - 18, 1, Hinoki[4]);
            c.Box(9, y + 56, width - 18, 1, Hinoki[1]);
            c.Plate(64, y + 11, 94, 32, 2, Cedar[0]);
            c.Plate(65, y + 12, 92, 30, 1, Hinoki[4]);
            c.Box(66, y + 40, 90, 1, Hinoki[3]);
        }
        return c.ToPicture();
    }

    /// <summary>The jar that a marble rolls into at the end, empty; 48 by 50.</summary>
    public static Picture JarBack()
    {
        var c = new Canvas(48, 50);
        c.Plate(1, 4, 46, 46, 3, Steel[1]);
        c.Plate(2, 5, 44, 44, 2, Steel[4]);
        return c.ToPicture();
    }

    /// <summary>Its lid, a gleam, and the label for the number.</summary>
    public static Picture JarFront()
    {
        var c = new Canvas(48, 50);
        c.Box(4, 8, 1, 36, Cream[4]);
        c.Plate(0, 0, 48, 6, 1, Steel[1]);
        c.Box(1, 1, 46, 4, Steel[4]);
        c.Box(1, 3, 46, 1, Steel[2]);
        c.Plate(9, 29, 30, 11, 1, Cream[1]);
        c.Box(10, 30, 28, 9, Cream[4]);
        return c.ToPicture();
    }

    /// <summary>Bamboo that leads from the chimes to the jar, 29 by 12.</summary>
    public static Picture Gutter()
    {
        var c = new Canvas(31, 12);
        for (int x = 1; x < 30; x++)
        {
            int top = 4 - x / 10;
            bool isKnot = x is 10 or 22;
            c.Box(x, top, 1, 7, Leaf[isKnot ? 4 : 2]);
            c.Box(x, top, 1, 2, Leaf[isKnot ? 4 : 1]);
            c.Box(x, top + 2, 1, 2, Leaf[isKnot ? 4 : 3]);
        }
        c.Line();
        return c.ToPicture();
    }

    /// <summary>The small picture of a board, 46 by 62; the last one is still wrapped.</summary>
    public static Picture SmallBoard(int board)
    {
        if (board > 3)
        {
            return Parcel();
        }
        var picture = Panels.Framed(46, 62, Cedar, Indigo[1]);
        var field = MarbleField.Board(board);
        var ring = board switch { 0 => Sakura[2], 1 => Cedar[2], 2 => Amber[1], _ => Teal[1] };
        var c = new Canvas(38, 54);
        c.Fill(c.Disc(19, 22, 10), ring);
        c.Fill(c.Disc(19, 22, 9), board == 1 ? Hinoki[4] : Cream[4]);
        c.Fill(c.Disc(19, 22, 3), ring);
        return picture.Put(field.Cut(80, 0, 38, 54), 4, 4).Put(c.ToPicture(), 4, 4);
    }

    private static Picture Parcel()
    {
        var c = new Canvas(46, 66);
        c.Plate(1, 5, 44, 60, 1, Hinoki[2]);
        c.Box(3, 6, 40, 1, Hinoki[3]);
        c.Box(39, 7, 4, 56, Hinoki[1]);
        c.Line();
        c.Box(28, 6, 2, 58, Shu[2]);
        c.Box(2, 40, 42, 2, Shu[2]);
        c.Fill(c.Ellipse(25, 3.6, 4, 2.6) | c.Ellipse(33, 3.6, 4, 2.6), Shu[2]);
        c.Fill(c.Ellipse(25, 3.6, 2, 1) | c.Ellipse(33, 3.6, 2, 1), Shu[1]);
        c.Box(28, 2, 2, 5, Shu[1]);
        return c.ToPicture();
    }
}
