namespace Noren.Content.Art;

/// <summary>Where the truck stands before it sets out: the gate is open, and outside lies the road.</summary>
public static class Garage
{
    private const int Width = 640, Height = 360, Middle = Width / 2, Floor = 250;

    public static Picture Room()
    {
        var c = new Canvas(Width, Height);
        PaintWall(c);
        PaintGate(c);
        PaintTools(c);
        PaintShelf(c);
        PaintFloor(c);
        return c.ToPicture();
    }

    /// <summary>What lies before the truck: old tyres, a box of tools.</summary>
    public static Picture Things()
    {
        var c = new Canvas(Width, 70);
        foreach (int row in (ReadOnlySpan<int>)[2, 1, 0])
        {
            int y = 58 - 12 * row, x = 150 + row % 2 * 3;
            var tyre = c.Ellipse(x, y, 25, 8) | c.Rectangle(x - 25, y - 9, 50, 9) | c.Ellipse(x, y - 9, 25, 8);
            c.Fill(tyre, Sumi[1]);
            for (int groove = x - 22; groove < x + 24; groove += 6)
            {
                c.Fill(tyre & c.Rectangle(groove, y - 5, 2, 12), Sumi[0]);
            }
        }
        c.Fill(c.Ellipse(150, 25, 25, 8), Sumi[2]);
        c.Fill(c.Ellipse(150, 25, 14, 4.4), Sumi[0]);
        c.Fill(c.Stroke(2, (478, 34), (478, 25), (508, 25), (508, 34)), Steel[2]);
        c.Plate(464, 34, 60, 28, 2, Shu[2]);
        c.Box(465, 35, 58, 4, Shu[3]);
        c.Box(464, 45, 60, 2, Shu[1]);
        c.Box(489, 42, 10, 8, Amber[3]);
        c.Fill(c.Stroke(1.6, (498, 30), (518, 14)), Cedar[3]);
        c.Fill(c.Stroke(3, (514, 12), (521, 18)), Steel[3]);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>A lamp on its cord, held by the cord's upper end.</summary>
    public static Stamp Lamp()
    {
        var c = new Canvas(56, 60);
        c.Box(27, 0, 2, 38, Sumi[1]);
        c.Fill(c.Disc(28, 50, 6), Amber[4]);
        c.Body(c.Polygon((22, 36), (34, 36), (52, 50), (4, 50)), Teal[2]);
        c.Line();
        return new Stamp(c.ToPicture(), 28, 0);
    }

    private static void PaintWall(Canvas c)
    {
        for (int x = 0; x < Width; x++)
        {
            int rib = x % 10;
            c.Box(x, 0, 1, Floor, rib == 0 ? Teal[0] : rib == 1 ? Teal[2] : Teal[1]);
        }
        c.Box(0, 196, Width, 54, Cedar[2]);
        c.Box(0, 196, Width, 2, Cedar[4]);
        c.Box(0, 198, Width, 2, Cedar[1]);
        for (int x = 8; x < Width; x += 18)
        {
            c.Box(x, 200, 1, 50, Cedar[1]);
        }
        c.Box(0, 14, Width, 12, Cedar[2]);
        c.Box(0, 14, Width, 2, Cedar[3]);
        c.Box(0, 25, Width, 1, Cedar[0]);
    }

    /// <summary>Early in the morning, with hills and a road that leads there.</summary>
    private static void PaintGate(Canvas c)
    {
        const int left = Middle - 100, width = 200, top = 40;
        c.Box(left - 8, top - 8, width + 16, Floor - top + 8, Cedar[0]);
        c.Box(left - 7, top - 7, width + 14, Floor - top + 7, Cedar[3]);
        c.Box(left - 7, top - 7, width + 14, 2, Cedar[4]);
        c.Box(left - 1, top - 1, width + 2, Floor - top + 1, Cedar[0]);
        var outside = c.Rectangle(left, top, width, Floor - top);
        c.Fill(outside, Indigo[4]);
        c.Fill(outside & c.Where((_, y) => y > 96), Sakura[4]);
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, int)>)[(256, 78, 9), (268, 74, 12), (282, 79, 9), (384, 64, 8), (396, 61, 10), (408, 65, 7)])
        {
            c.Fill(outside & c.Disc(x, y, r) & c.Where((_, py) => py < 84), Cream[4]);
        }
        var mountain = outside & c.Polygon((210, 170), (318, 66), (330, 62), (342, 67), (440, 170));
        c.Fill(mountain, Indigo[3]);
        c.Fill(mountain & c.Where((x, y) => x > 332 + (y - 66) * .35), Indigo[2]);
        c.Fill(mountain & c.Where((x, y) => y < 86 + 5 * Math.Abs((x + 1) % 14 - 7) / 3.5), Cream[4]);
        c.Fill(outside & (c.Ellipse(250, 176, 74, 44) | c.Ellipse(398, 178, 70, 48)), Leaf[3]);
        c.Fill(outside & c.Ellipse(330, 190, 130, 40), Leaf[2]);
        c.Fill(outside & c.Where((_, y) => y > 176), Grass[3]);
        c.Fill(outside & c.Polygon((322, 152), (330, 152), (350, 176), (420, 250), (236, 250), (318, 176)), Hinoki[3]);
        // The shutter, rolled up.
        c.Box(left, top, width, 16, Steel[2]);
        foreach (int y in (ReadOnlySpan<int>)[4, 8, 12])
        {
            c.Box(left, top + y, width, 1, Steel[1]);
            c.Box(left, top + y + 1, width, 1, Steel[3]);
        }
        c.Box(left, top + 16, width, 3, Steel[0]);
        c.Box(Middle - 8, top + 17, 16, 5, Amber[2]);
    }

    private static void PaintTools(Canvas c)
    {
        const int left = 134, top = 62;
        c.Box(left, top, 78, 88, Cedar[0]);
        c.Box(left + 1, top + 1, 76, 86, Hinoki[2]);
        c.Box(left + 1, top + 1, 76, 2, Hinoki[4]);
        for (int y = top + 8; y < top + 84; y += 8)
        {
            for (int x = left + 6; x < left + 74; x += 8)
            {
                c.Box(x, y, 1, 1, Hinoki[1]);
            }
        }
        var tools = new Canvas(Width, Height);
        foreach (var (x, length) in (ReadOnlySpan<(int, int)>)[(146, 50), (158, 42), (169, 34)])
        {
            tools.Fill(tools.Disc(x, top + 14, 5) - tools.Rectangle(x - 1.5, top + 8, 3, 6) | tools.Stroke(1.8, (x, top + 18), (x, top + length)) | tools.Disc(x, top + length, 3.4), Steel[3]);
            tools.Fill(tools.Disc(x, top + length, 1.2), Steel[0]);
        }
        tools.Fill(tools.Stroke(1.8, (190, top + 18), (190, top + 52)), Cedar[3]);
        tools.Fill(tools.Rectangle(181, top + 10, 19, 9), Steel[2]);
        tools.Fill(tools.Rectangle(181, top + 10, 19, 3), Steel[4]);
        tools.Fill(tools.Stroke(1.4, (154, top + 66), (154, top + 78)) | tools.Stroke(1.4, (172, top + 62), (172, top + 78)), Steel[3]);
        tools.Fill(tools.Stroke(3, (154, top + 62), (154, top + 67)), Shu[2]);
        tools.Fill(tools.Stroke(3, (172, top + 60), (172, top + 66)), Amber[2]);
        tools.Fill(tools.Disc(192, top + 70, 9) - tools.Disc(192, top + 70, 5), Leaf[2]);
        tools.Line();
        c.Put(tools, 0, 0);
    }

    private static void PaintShelf(Canvas c)
    {
        var goods = new Canvas(Width, Height);
        foreach (var (x, y, width, height, ramp) in (ReadOnlySpan<(int, int, int, int, Ramp)>)[
            (434, 66, 16, 24, Shu), (454, 72, 12, 18, Amber), (470, 62, 18, 28, Indigo), (492, 74, 14, 16, Leaf), (432, 116, 30, 20, Hinoki), (468, 110, 14, 26, Steel), (486, 114, 20, 22, Shu)])
        {
            goods.Plate(x, y, width, height, 2, ramp[2]);
            goods.Box(x + 2, y + 1, 3, height - 2, ramp[3]);
            goods.Box(x + width - 4, y + 2, 3, height - 3, ramp[1]);
            goods.Box(x + 2, y + height / 2, width - 4, 4, Cream[4]);
        }
        goods.Line();
        c.Put(goods, 0, 0);
        foreach (int y in (ReadOnlySpan<int>)[90, 136])
        {
            c.Box(428, y, 84, 5, Cedar[3]);
            c.Box(428, y, 84, 1, Cedar[4]);
            c.Box(428, y + 4, 84, 1, Cedar[0]);
            c.Fill(c.Polygon((434, y + 5), (442, y + 5), (434, y + 14)) | c.Polygon((506, y + 5), (498, y + 5), (506, y + 14)), Cedar[0]);
        }
    }

    private static void PaintFloor(Canvas c)
    {
        c.Box(0, Floor, Width, Height - Floor, Stone[2]);
        c.Box(0, Floor, Width, 1, Sumi[1]);
        c.Box(0, Floor + 1, Width, 2, Stone[1]);
        for (int line = -9; line <= 9; line++)
        {
            c.Fill(c.Stroke(.6, (Middle + line * 46, Floor + 3), (Middle + line * 84, Height)), Stone[1]);
        }
        foreach (int y in (ReadOnlySpan<int>)[272, 306])
        {
            c.Box(0, y, Width, 1, Stone[1]);
        }
        // The light of the gate.
        var light = c.Polygon((Middle - 100, Floor + 3), (Middle + 100, Floor + 3), (Middle + 150, Height), (Middle - 150, Height));
        foreach (var (x, y) in light.Pixels)
        {
            c[x, y] = c[x, y].Lighter();
        }
        c.Fill(Curves.Blob(c, 236, 336, 26, 7, .14, 1), Stone[1]);
        for (int x = 0; x < Width; x += 24)
        {
            c.Fill(c.Polygon((x, 346), (x + 12, 346), (x + 6, 354), (x - 6, 354)), Amber[2]);
        }
    }
}
