namespace Noren.Content.Art;

/// <summary>Grounds seen straight from the front: kitchens, tables, stages.</summary>
public static class Scenes
{
    /// <summary>A tiled wall with a shelf over a steel worktop.</summary>
    public static Picture Kitchen(int width, int height)
    {
        var c = new Canvas(width, height);
        int worktop = height * 3 / 4;
        c.Box(0, 0, width, height, Cream[3]);
        for (int y = 0; y < worktop; y += 15)
        {
            c.Box(0, y, width, 1, Cream[2]);
            for (int x = y / 15 % 2 * 10; x < width; x += 20)
            {
                c.Box(x, y, 1, 15, Cream[2]);
            }
        }
        int shelf = height / 4;
        c.Box(0, shelf, width, 3, Cedar[2]);
        c.Box(0, shelf, width, 1, Cedar[3]);
        c.Box(0, shelf + 3, width, 2, Cream[1]);
        c.Box(0, worktop, width, height - worktop, Steel[2]);
        c.Box(0, worktop, width, 4, Steel[4]);
        c.Box(0, worktop + 4, width, 1, Steel[1]);
        for (int x = 39; x < width; x += 40)
        {
            c.Box(x, worktop + 5, 1, height - worktop, Steel[1]);
        }
        var picture = c.ToPicture();
        Action<Canvas>[] things = [IngredientIcons.SoySauce, IngredientIcons.Salt, ThingIcons.Bowl, IngredientIcons.Miso, IngredientIcons.Flour, ThingIcons.Bowl, IngredientIcons.SoySauce, ToolIcons.CookingPot, IngredientIcons.Salt];
        for (int i = 0; i < width / 26; i++)
        {
            picture.Put(Icons.Draw(things[i % things.Length]), 6 + 26 * i, shelf - 15);
        }
        return picture;
    }

    /// <summary>A stage with bunting over striped cloth and a wooden floor.</summary>
    public static Picture Stage(int width, int height, int shift = 0)
    {
        var c = new Canvas(width, height);
        int floor = height * 3 / 4;
        for (int x = 0; x < width; x++)
        {
            c.Box(x, 0, 1, floor, x / 10 % 2 == 0 ? Shu[2] : Cream[4]);
        }
        for (int x = 0; x < width; x += 10)
        {
            c.Box(x, 0, 1, floor, x / 10 % 2 == 0 ? Shu[1] : Cream[2]);
        }
        c.Box(0, floor, width, height - floor, Hinoki[3]);
        c.Box(0, floor, width, 1, Hinoki[1]);
        c.Box(0, floor + 1, width, 1, Hinoki[4]);
        for (int y = floor + 8; y < height; y += 8)
        {
            c.Box(0, y, width, 1, Hinoki[2]);
        }
        var picture = c.ToPicture();
        return picture.Put(Bunting(width, shift), 0, 0);
    }

    /// <summary>Little flags on a string.</summary>
    public static Picture Bunting(int width, int shift = 0)
    {
        var c = new Canvas(width, 14);
        Ramp[] colours = [Amber, Teal, Sakura, Indigo];
        for (int i = 0; i * 11 < width; i++)
        {
            double x = i * 11, y = 2 + (i + shift) % 2;
            c.Body(c.Polygon((x + 1, y), (x + 10, y), (x + 5.5, y + 9)), colours[i % 4][2]);
        }
        c.Box(0, 1, width, 1, Sumi[1]);
        return c.ToPicture();
    }

    /// <summary>A row of seats in a hall with people from behind.</summary>
    public static Picture Hall(int width, int height)
    {
        var picture = Stage(width, height);
        var heads = new Canvas(width, 12);
        Ramp[] hair = [Sumi, Cedar, Amber, Sumi, Steel, Cedar];
        for (int i = 0; i * 13 < width + 13; i++)
        {
            heads.Body(heads.Disc(i * 13 + 2, 8 + i % 2, 6), hair[i % hair.Length][hair[i % hair.Length] == Sumi ? 1 : 2]);
        }
        heads.Line();
        return picture.Put(heads.ToPicture(), 0, height - 12);
    }
}
