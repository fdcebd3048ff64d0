namespace Noren.Content.Art;

/// <summary>The dojo: bays with straw mats, an abacus in each, and belts.</summary>
public static class DojoRoom
{
    private const int Width = 195, Height = 138, Floor = 74, Bays = 39;

    /// <summary>White, yellow, green, blue, black.</summary>
    public static readonly Ink[] Belts = [Cream[4], Amber[3], Leaf[2], Indigo[2], Sumi[1]];

    public static Picture Sign()
    {
        var words = Lettering.Large.Write("食材道場", Sumi[0], 6);
        var c = new Canvas(words.Width + 32, 20);
        c.Box(0, 0, c.Width, 20, Cedar[0]);
        c.Box(1, 1, c.Width - 2, 18, Hinoki[3]);
        c.Box(1, 1, c.Width - 2, 1, Hinoki[4]);
        c.Put(words, 16, 10 - words.Height / 2);
        return c.ToPicture();
    }

    public static Picture Bay(bool isChosen)
    {
        var c = new Canvas(Width, Height);
        int edge = isChosen ? 2 : 1;
        c.Box(0, 0, Width, Height, isChosen ? Amber[1] : Cedar[0]);
        c.Box(1, 1, Width - 2, Height - 2, Amber[3]);
        c.Box(edge, edge, Width - 2 * edge, Height - 2 * edge, isChosen ? Hinoki[4] : Cream[3]);
        for (int x = Bays; x < Width; x += Bays)
        {
            c.Box(x, edge, 2, Floor, Cedar[2]);
        }
        c.Box(edge, Floor - 16, Width - 2 * edge, 2, Cedar[3]);
        c.Box(edge, Floor - 14, Width - 2 * edge, 12, Cedar[2]);
        c.Box(edge, Floor - 2, Width - 2 * edge, 2, Cedar[1]);
        c.Box(edge, Floor, Width - 2 * edge, Height - Floor - edge, Grass[3]);
        c.Box(edge, Floor, Width - 2 * edge, 1, Grass[1]);
        for (int i = -1; i < 2; i++)
        {
            c.Fill(c.Polygon((98 + i * 66, Floor + 1), (100 + i * 66, Floor + 1), (102 + i * 84, Height - edge), (98 + i * 84, Height - edge)) & c.Rectangle(edge, Floor, Width - 2 * edge, Height - Floor - edge), Leaf[2]);
        }
        c.Fill(c.Ellipse(46, 92, 34, 6), Grass[1]);
        return c.ToPicture();
    }

    /// <summary>Five rods on two cords.</summary>
    public static Picture Frame()
    {
        const int width = 97, cords = 10, rod = 10, height = 59;
        var c = new Canvas(width, cords + height);
        c.Box(8, 0, 1, cords, Cedar[0]);
        c.Box(width - 9, 0, 1, cords, Cedar[0]);
        c.Plate(0, cords, width, height, 2, Cedar[0]);
        c.Plate(1, cords + 1, width - 2, height - 2, 1, Cedar[2]);
        c.Box(2, cords + 1, width - 4, 1, Cedar[3]);
        c.Box(4, cords + 4, width - 8, height - 8, Hinoki[4]);
        for (int stage = 0; stage < Belts.Length; stage++)
        {
            c.Box(4, cords + 9 + stage * rod, width - 8, 1, Cedar[1]);
        }
        return c.ToPicture();
    }

    public static Picture Bead(Ink ink, bool isClosed)
    {
        var c = new Canvas(8, 10);
        c.Fill(c.Ellipse(3.5, 4.5, 3.6, 4.6), ink.At(isClosed ? 1 : 0));
        c.Fill(c.Ellipse(3.5, 4.5, 2.6, 3.6), ink);
        c.Box(2, 2, 2, 2, ink.Lighter());
        return c.ToPicture();
    }

    public static Picture Belt(Ink ink)
    {
        var c = new Canvas(34, 22);
        c.Body(c.Rectangle(1, 5, 32, 6), ink);
        c.Body(c.Polygon((16, 9), (9, 20), (14, 21)) | c.Polygon((18, 9), (25, 20), (20, 21)), ink);
        c.Body(c.Rectangle(13, 3, 8, 9), ink);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>The trainer before the sun, 218 by 62.</summary>
    public static Picture Window(Figure trainer)
    {
        const int width = 218, height = 62;
        var c = new Canvas(width, height);
        c.Box(0, 0, width, height, Cream[3]);
        for (int x = 14; x < width; x += 40)
        {
            c.Box(x, 0, 2, height, Cedar[2]);
        }
        c.Box(0, 48, width, 14, Cedar[2]);
        c.Box(0, 48, width, 2, Cedar[3]);
        c.Fill(c.Disc(40, 34, 30), Amber[4]);
        return c.ToPicture().Put(trainer.Draw(), 40, 86);
    }
}
