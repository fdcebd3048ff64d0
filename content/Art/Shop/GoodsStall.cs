namespace Noren.Content.Art;

/// <summary>A stall under its awning, with crates of goods and who minds them.</summary>
public static class GoodsStall
{
    private const int Stripe = 18, CrateWidth = 92, Back = 38, Board = 31;

    /// <summary>Two stripes with a scalloped hem.</summary>
    public static Picture Awning(Ramp ramp)
    {
        const int height = 26;
        var c = new Canvas(2 * Stripe, height);
        for (int x = 0; x < c.Width; x++)
        {
            bool isLight = x < Stripe;
            int at = Math.Min(x % Stripe, Stripe - 1 - x % Stripe), drop = at switch { 0 => 3, 1 => 2, 2 or 3 => 1, _ => 0 };
            c.Box(x, 0, 1, height - 9, isLight ? Cream[4] : ramp[2]);
            c.Box(x, 0, 1, 3, isLight ? Cream[3] : ramp[1]);
            c.Box(x, height - 9, 1, 8 - drop, isLight ? Cream[3] : ramp[1]);
            c.Box(x, height - 9, 1, 1, isLight ? Cream[2] : ramp[0]);
            c.Box(x, height - 1 - drop, 1, 1, isLight ? Cream[1] : ramp[0]);
        }
        return c.ToPicture();
    }

    public static Picture Sign(string words)
    {
        var letters = Lettering.Large.Write(words, Cream[4], 3);
        var c = new Canvas(letters.Width + 26, 22);
        c.Plate(0, 0, c.Width, 22, 2, Cedar[0]);
        c.Plate(1, 1, c.Width - 2, 20, 1, Cedar[1]);
        c.Box(2, 1, c.Width - 4, 1, Cedar[3]);
        c.Put(letters, 13, 11 - letters.Height / 2);
        return c.ToPicture();
    }

    public static Picture Wall() => Pictures.Plain(16, 16, Cedar[1]).Put(Pictures.Plain(1, 16, Cedar[0]), 0, 0);

    /// <summary>Jars and bottles on a board.</summary>
    public static Picture Jars()
    {
        Action<Canvas>[] jars =
        [
            IngredientIcons.Miso, IngredientIcons.SoySauce, IngredientIcons.SoySauce, PantryIcons.Vinegar, PantryIcons.Oil, IngredientIcons.Salt, IngredientIcons.Flour,
            PantryIcons.Curry, PantryIcons.Sake, PantryIcons.Milk, ItemIcons.Can,
        ];
        const int step = 17, board = 20;
        var picture = new Picture(jars.Length * step + 6, board + 5);
        picture.Put(Pictures.Plain(picture.Width, 5, Cedar[0]), 0, board).Put(Pictures.Plain(picture.Width, 2, Cedar[3]), 0, board).Put(Pictures.Plain(picture.Width, 2, Cedar[2]), 0, board + 2);
        for (int i = 0; i < jars.Length; i++)
        {
            var jar = Icons.Draw(jars[i], 18).Trimmed();
            picture.Put(jar, 4 + i * step, board - jar.Height);
        }
        return picture;
    }

    /// <summary>A crate, open above, with a board before it to write on.</summary>
    public static Picture Crate(bool isChosen)
    {
        var c = new Canvas(CrateWidth, Back + Board);
        c.Box(0, 8, CrateWidth, c.Height - 8, Hinoki[1]);
        c.Box(2, 10, CrateWidth - 4, Back, Cedar[0]);
        c.Box(2, 13, CrateWidth - 4, Back, isChosen ? Amber[1] : Cedar[1]);
        c.Box(0, 8, CrateWidth, 2, Hinoki[3]);
        c.Line();
        var wood = isChosen ? Amber : Hinoki;
        var board = new Canvas(CrateWidth, Board);
        board.Box(0, 0, CrateWidth, Board, wood[2]);
        board.Box(0, 1, CrateWidth, 1, wood[4]);
        board.Box(0, Board - 3, CrateWidth, 2, wood[1]);
        board.Line();
        board.Plate(3, 3, CrateWidth - 6, Board - 6, 1, wood[1]);
        board.Box(4, 4, CrateWidth - 8, Board - 8, isChosen ? Amber[4] : Cream[4]);
        return c.ToPicture().Put(board.ToPicture(), 0, Back);
    }

    public static Picture Cat()
    {
        var c = new Canvas(46, 26);
        c.Body(c.Ellipse(25, 17, 18, 9), Cream[3]);
        c.Fill(c.Ellipse(31, 11, 7, 3), Amber[2]);
        c.Fill(c.Ellipse(20, 10, 4, 2), Sumi[2]);
        c.Body(c.Disc(11, 13, 8) | c.Polygon((3.5, 9), (4.5, 1), (10, 6)) | c.Polygon((12, 6), (17.5, 1), (18.5, 9)), Cream[3]);
        c.Fill(c.Ellipse(14.5, 7.5, 3, 2), Amber[2]);
        c.Line();
        c.Box(6, 13, 3, 1, Sumi[1]);
        c.Box(13, 13, 3, 1, Sumi[1]);
        c.Box(10, 15, 2, 1, Sakura[2]);
        return c.ToPicture();
    }

    /// <summary>Fresh noodles in a shallow box, 24 by 18.</summary>
    public static Picture NoodleBox(int thickness, int shape, double scale)
    {
        var c = new ScaledCanvas((int)(24 * scale), (int)(18 * scale), 0, 0, scale);
        c.Box(1, 5, 22, 12, Hinoki[1]);
        c.Box(3, 7, 18, 8, Hinoki[2]);
        int strands = thickness < 2 ? 4 : 3;
        double radius = .5 + .28 * thickness;
        for (int strand = 0; strand < strands; strand++)
        {
            double y = 4.5 + strand * 7.0 / strands;
            c.Body(c.Stroke(radius, [.. Enumerable.Range(0, 35).Select(i => (3.5 + i / 2.0, y + EntryScenery.Swing(i / 2.0, shape) * .8))]), Hinoki[4]);
        }
        c.Box(1, 12, 22, 5, Cedar[3]);
        c.Box(1, 12, 22, 1, Cedar[4]);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>A can with the kind of its soup on the label, 20 by 24.</summary>
    public static Picture Can(int soup, double scale)
    {
        var (ramp, icon) = TasteIcons.Soup[soup];
        var c = new ScaledCanvas((int)(20 * scale), (int)(24 * scale), 0, 0, scale);
        c.Fill(c.Rectangle(1, 4, 18, 16) | c.Ellipse(10, 20, 9, 3.4), Steel[2]);
        c.Fill(c.Rectangle(1, 7, 18, 11), ramp[2]);
        c.Fill(c.Rectangle(14, 7, 5, 11), ramp[1]);
        c.Fill(c.Ellipse(10, 4, 9, 3.4), Steel[3]);
        c.Fill(c.Ellipse(9.4, 3.7, 6.5, 2), Steel[4]);
        c.Fill(c.Disc(9.5, 12.5, 4.9), Cream[4]);
        c.Line();
        var picture = Icons.Draw(icon, (int)(8 * scale));
        return c.ToPicture().Put(picture, (int)(5.6 * scale), (int)(8.6 * scale));
    }

    public static Picture Basket()
    {
        var c = new Canvas(76, 30);
        var basket = c.Polygon((1, 2), (75, 2), (69, 29), (7, 29));
        c.Fill(basket, Hinoki[2]);
        for (int row = 0; row < 5; row++)
        {
            for (int i = 0; i < 13; i++)
            {
                c.Fill(c.Rectangle(i * 6 + row % 2 * 3, 6 + row * 5, 4, 3) & basket, Hinoki[i < 4 ? 3 : 1]);
            }
        }
        c.Box(0, 0, 76, 5, Cedar[2]);
        c.Box(1, 1, 74, 1, Cedar[3]);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>A brine in its bottle, small enough for a crate.</summary>
    public static Picture Bottle(int shape)
    {
        var c = new ScaledCanvas(15, 24, 0, 0, .75);
        Vessels.Brine(c, 0, shape);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>A word on a stroke of cloth.</summary>
    public static Picture Banner(string words)
    {
        const int width = 19, pitch = 16;
        var c = new Canvas(width, words.Length * pitch + 9);
        c.Box(0, 0, width, c.Height, Shu[2]);
        c.Box(width - 2, 0, 2, c.Height, Shu[1]);
        c.Box(0, c.Height - 3, width, 1, Shu[3]);
        c.Line();
        c.Box(0, 0, width, 2, Cedar[1]);
        for (int i = 0; i < words.Length; i++)
        {
            var letter = Lettering.Large.Write(words[i].ToString(), Cream[4]);
            c.Put(letter, (width - letter.Width) / 2, 5 + i * pitch + (pitch - 3 - letter.Height) / 2);
        }
        return c.ToPicture();
    }

    public static Picture Light(int radius)
    {
        var c = new Canvas(2 * radius, 2 * radius);
        c.Fill(c.Disc(radius, radius, radius), Cedar[2]);
        return c.ToPicture();
    }

    /// <summary>A paper lantern before its light.</summary>
    public static Picture Lantern()
    {
        const int width = 22;
        var c = new Canvas(width, 31);
        c.Box(10, 0, 2, 4, Sumi[1]);
        c.Fill(c.Ellipse(11, 15.5, 9.4, 11), Shu[1]);
        c.Fill(c.Ellipse(10, 15, 8, 10.4), Shu[2]);
        c.Fill(c.Ellipse(9, 14, 5.2, 7.6), Shu[3]);
        c.Fill(c.Ellipse(8.4, 13, 2.6, 4.2), Shu[4]);
        for (int rib = 8; rib < 26; rib += 4)
        {
            c.Fill(c.Rectangle(0, rib, width, 1) & c.Painted, Shu[1]);
        }
        c.Box(6, 3, 10, 3, Sumi[1]);
        c.Box(6, 25, 10, 3, Sumi[1]);
        c.Box(10, 28, 2, 3, Amber[2]);
        return Light(30).Put(c.ToPicture(), 30 - width / 2, 14);
    }

    /// <summary>Porcelain with a blue rim, seen from the side of whoever eats.</summary>
    public static Picture Dish()
    {
        var c = new Canvas(76, 44);
        c.Fill(c.Ellipse(38, 24, 37, 19), Hinoki[1]);
        c.Fill(c.Ellipse(37, 22, 37, 19), Indigo[1]);
        c.Fill(c.Ellipse(37, 20, 37, 19), Cream[4]);
        c.Fill(c.Ellipse(37, 20, 34, 17) - c.Ellipse(37, 20, 32.6, 15.8), Indigo[3]);
        c.Fill(c.Ellipse(37, 21, 27, 12), Cream[2]);
        return c.ToPicture();
    }
}
