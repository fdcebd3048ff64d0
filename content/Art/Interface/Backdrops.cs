namespace Noren.Content.Art;

/// <summary>Scenes behind a message, seen from the front.</summary>
public static class Backdrops
{
    /// <summary>Rays of light from below, with confetti.</summary>
    public static Picture Joy(int width, int height, int step = 0)
    {
        var c = new Canvas(width, height);
        c.Box(0, 0, width, height, Amber[3]);
        for (int ray = 0; ray < 16; ray += 2)
        {
            double from = Math.PI * (1 + (ray + step * .5) / 16), to = from + Math.PI / 16;
            c.Fill(c.Polygon((width / 2.0, height), (width / 2.0 + 200 * Math.Cos(from), height + 200 * Math.Sin(from)), (width / 2.0 + 200 * Math.Cos(to), height + 200 * Math.Sin(to))), Amber[4]);
        }
        Ramp[] paper = [Shu, Teal, Sakura, Indigo, Leaf];
        for (int i = 0; i < width / 6; i++)
        {
            int x = i * 53 % width, y = (i * 29 + 4 * step) % (height - 12);
            c.Box(x, y, 3, 2, paper[i % paper.Length][2]);
            c.Box(x, y, 2, 1, paper[i % paper.Length][3]);
        }
        return Floor(c, Hinoki);
    }

    /// <summary>A rainy evening.</summary>
    public static Picture Sorrow(int width, int height, int step = 0)
    {
        var c = new Canvas(width, height);
        c.Box(0, 0, width, height, Indigo[1]);
        for (int x = 0; x < width; x += 26)
        {
            int top = height - 24 - x * 7 % 19;
            c.Box(x, top, 22, height - top, Indigo[0]);
            c.Box(x + 5, top + 6, 4, 4, Amber[2]);
            c.Box(x + 13, top + 6, 4, 4, Indigo[2]);
        }
        for (int i = 0; i < width / 4; i++)
        {
            int x = i * 41 % width, y = (i * 23 + 7 * step) % (height - 10);
            c.Box(x, y, 1, 3, Indigo[3]);
            c.Box(x - 1, y + 3, 1, 3, Indigo[3]);
        }
        return Floor(c, Steel);
    }

    /// <summary>Flasks on shelves before a tiled wall.</summary>
    public static Picture Laboratory(int width, int height)
    {
        var c = new Canvas(width, height);
        c.Box(0, 0, width, height, Teal[3]);
        for (int y = 9; y < height; y += 10)
        {
            c.Box(0, y, width, 1, Teal[2]);
        }
        for (int x = 9; x < width; x += 10)
        {
            c.Box(x, 0, 1, height, Teal[2]);
        }
        c.Box(0, 26, width, 3, Cedar[2]);
        c.Box(0, 26, width, 1, Cedar[3]);
        var picture = Floor(c, Steel);
        Action<Canvas>[] things = [ThingIcons.Flask, IngredientIcons.SoySauce, ThingIcons.Flask, ThingIcons.Book, ToolIcons.CookingPot, ThingIcons.Flask, IngredientIcons.Salt, ThingIcons.Cup];
        for (int i = 0; i * 24 < width - 16; i++)
        {
            picture.Put(Icons.Draw(things[i % things.Length]), 6 + 24 * i, 11);
        }
        return picture;
    }

    private static Picture Floor(Canvas c, Ramp ramp)
    {
        int y = c.Height - 12;
        c.Box(0, y, c.Width, 12, ramp[3]);
        c.Box(0, y, c.Width, 1, ramp[1]);
        c.Box(0, y + 1, c.Width, 1, ramp[4]);
        c.Box(0, y + 7, c.Width, 1, ramp[2]);
        return c.ToPicture();
    }

    /// <summary>A row of houses above a road, for things that drive.</summary>
    public static Picture Street(int width, int height)
    {
        var c = new Canvas(width, height);
        c.Box(0, 0, width, height, Indigo[4]);
        Ramp[] walls = [Cream, Hinoki, Sakura, Cream, Steel], roofs = [Shu, Indigo, Teal, Cedar, Shu];
        int road = height - 13;
        for (int i = 0; i * 31 < width; i++)
        {
            int x = i * 31, top = 8 + i * 5 % 9;
            c.Fill(c.Polygon((x - 1, top + 7), (x + 5, top), (x + 24, top), (x + 30, top + 7)), roofs[i % 5][2]);
            c.Box(x + 2, top + 7, 25, road - top, walls[i % 5][walls[i % 5] == Cream ? 4 : 3]);
            c.Box(x + 6, top + 11, 6, 5, Indigo[2]);
            c.Box(x + 17, top + 11, 6, road - top - 11, Cedar[2]);
        }
        c.Box(0, road, width, 13, Stone[2]);
        c.Box(0, road, width, 2, Stone[3]);
        for (int x = 4; x < width; x += 20)
        {
            c.Box(x, road + 7, 10, 1, Cream[4]);
        }
        return c.ToPicture();
    }
}
