namespace Noren.Content.Art;

/// <summary>What belongs to the book of ranks: seals, grades written with a brush, the examiners, and what lies on the desk.</summary>
public static class RankBook
{
    public const int Seal = 32;

    /// <summary>A sign for each kind of trophy.</summary>
    public const string Seals = "客杯麺汁常味会勝金位列強";

    /// <summary>What grades are written with; the game knows them in this order.</summary>
    public const string Grades = "一二三四五六七八九十初級段";

    private const int Middle = Seal / 2, Letter = 14;

    private static readonly Figure[] examiners =
    [
        Speakers.Granny with { Cloth = Sakura, Extras = [] }, Speakers.Chairman,
        new() { Hairstyle = "short", Hair = Sumi, Cloth = Sumi, Second = Shu, Dress = "suit", Extras = ["glasses"] },
    ];

    /// <param name="isEarned">Pressed in red; otherwise its place is only marked.</param>
    public static Stamp DrawSeal(int kind, bool isEarned)
    {
        var c = new Canvas(Seal, Seal);
        var form = Form(c, kind, 14.5);
        bool isFull = kind % 4 is 0 or 2;
        if (!isEarned)
        {
            c.Fill(form, Cream[3]);
            c.Fill(form.Border() & c.Where((x, y) => ((int)x + (int)y) % 4 < 2), Cream[1]);
            Write(c, kind, Cream[2]);
        }
        else
        {
            c.Fill(form, Shu[2]);
            if (!isFull)
            {
                c.Fill(Form(c, kind, 12), Cream[4]);
            }
            else
            {
                c.Fill(Form(c, kind, 13) - Form(c, kind, 12), Cream[4]);
            }
            Write(c, kind, isFull ? Cream[4] : Shu[2]);
            // The red never covers everything.
            c.Clear(c.Where((x, y) => ((int)x * 7 + (int)y * 13 + kind) % 61 == 0) & form.Border());
        }
        return new Stamp(c.ToPicture(), Middle, Middle);
    }

    /// <summary>A sign in large strokes with dry ends.</summary>
    public static Picture DrawGrade(char sign)
    {
        const int scale = 3;
        var small = Lettering.Large.Sign(sign);
        var c = new Canvas(12 * scale + 2, Letter * scale);
        for (int y = 0; y < Letter * scale; y++)
        {
            for (int x = 0; x < 12 * scale; x++)
            {
                if (IsInked(small, x / scale, y / scale, x % scale, y % scale))
                {
                    bool isDry = (x * 11 + y * 5) % 37 == 0 && x % scale == scale - 1;
                    c[x, y] = isDry ? Sumi[2] : Sumi[0];
                }
            }
        }
        return c.ToPicture();
    }

    /// <summary>Three old hands at a table, their bowls before them.</summary>
    /// <param name="step">They breathe, one after the other.</param>
    /// <param name="isGlad">There is nothing left to examine: they eat.</param>
    public static Picture DrawExaminers(int step, bool isGlad)
    {
        const int width = 214, height = 58, board = 46;
        var picture = new Picture(width, height);
        var waves = Panels.Waves();
        for (int y = 0; y < height; y += 10)
        {
            for (int x = 0; x < width; x += 20)
            {
                picture.Put(waves, x, y);
            }
        }
        for (int i = 0; i < examiners.Length; i++)
        {
            var figure = examiners[i] with { Scale = 1.25, Lift = (i + step) % 2, Mood = isGlad || i == 0 ? Mood.Smiling : Mood.Normal };
            picture.Put(figure.Draw(), 47 + 60 * i, height + 9);
        }
        var table = new Canvas(width, height - board);
        table.Box(0, 0, width, height - board, Hinoki[3]);
        table.Box(0, 0, width, 1, Cedar[0]);
        table.Box(0, 1, width, 2, Hinoki[4]);
        table.Box(0, 7, width, 1, Hinoki[2]);
        picture.Put(table.ToPicture(), 0, board);
        var bowl = Icons.Draw(ThingIcons.Bowl, 14);
        for (int i = 0; i < examiners.Length; i++)
        {
            picture.Put(bowl, 68 + 60 * i, board - 9);
        }
        return picture;
    }

    /// <summary>Ink stone, brush, dish of red ink.</summary>
    public static IEnumerable<Picture> DeskThings()
    {
        var stone = new Canvas(42, 22);
        stone.Plate(0, 0, 42, 20, 3, Sumi[1]);
        stone.Plate(2, 1, 38, 16, 3, Sumi[3]);
        stone.Fill(stone.Ellipse(21, 9, 15, 6), Sumi[0]);
        stone.Fill(stone.Ellipse(16, 7, 5, 1.6), Indigo[3]);
        yield return stone.ToPicture();

        var brush = new Canvas(98, 14);
        brush.Fill(brush.Polygon((16, 8.6), (92, 1), (96, 3), (16, 11.4)), Cedar[3]);
        brush.Fill(brush.Polygon((16, 8.6), (92, 1), (94, 2), (16, 9.6)), Hinoki[3]);
        brush.Fill(brush.Polygon((88, 1.4), (93, 1), (95, 3), (89, 4)), Shu[2]);
        brush.Fill(brush.Polygon((0, 12.4), (9, 8), (17, 8.4), (17, 11.8), (9, 12.8)), Sumi[0]);
        yield return brush.ToPicture();

        var dish = new Canvas(44, 24);
        dish.Fill(dish.Ellipse(22, 13, 21.5, 10.5), Sumi[0]);
        dish.Fill(dish.Ellipse(22, 12, 20.5, 10), Cream[4]);
        dish.Fill(dish.Ellipse(22, 12, 18.5, 8.6), Indigo[3]);
        dish.Fill(dish.Ellipse(22, 12, 17.5, 7.8), Cream[3]);
        dish.Fill(dish.Ellipse(22, 12.6, 14, 5.6), Shu[2]);
        dish.Fill(dish.Ellipse(19, 11, 6, 1.8), Shu[3]);
        yield return dish.ToPicture();
    }

    /// <summary>The block that presses seals, held by its lower edge.</summary>
    public static Stamp Block()
    {
        var c = new Canvas(28, 50);
        c.Body(c.Stroke(4, (14, 14), (14, 30)), Cedar[2]);
        c.Body(c.Disc(14, 8, 7), Cedar[2]);
        c.Box(2, 30, 24, 16, Cedar[2]);
        c.Box(2, 30, 24, 2, Cedar[3]);
        c.Box(24, 32, 2, 14, Cedar[1]);
        c.Box(2, 44, 24, 2, Shu[2]);
        c.Line();
        return new Stamp(c.ToPicture(), 14, 47);
    }

    private static void Write(Canvas c, int kind, Ink ink) => c.Fill(Lettering.Large.Sign(Seals[kind]).Moved(Middle - 6, Middle - 7), ink);

    /// <summary>Round, square, eight corners, or a blossom.</summary>
    private static Mask Form(Canvas c, int kind, double radius) => (kind % 4) switch
    {
        0 => c.Disc(Middle, Middle, radius),
        1 => c.Rectangle(Middle - radius + 1, Middle - radius + 1, 2 * radius - 2, 2 * radius - 2),
        2 => c.Where((x, y) => Math.Max(Math.Max(Math.Abs(x - Middle), Math.Abs(y - Middle)), (Math.Abs(x - Middle) + Math.Abs(y - Middle)) * .72) < radius),
        _ => c.Where((x, y) =>
        {
            double dx = x - Middle, dy = y - Middle;
            return Math.Sqrt(dx * dx + dy * dy) < radius - 1.6 + 1.6 * Math.Cos(8 * Math.Atan2(dy, dx));
        }),
    };

    /// <summary>Whether a part of an enlarged pixel is inked: corners are filled or cut off where strokes run on a slant.</summary>
    private static bool IsInked(Mask small, int x, int y, int px, int py)
    {
        bool ink = small[x, y];
        if (px == 1 || py == 1)
        {
            return ink;
        }
        int dx = px - 1, dy = py - 1;
        bool side = small[x + dx, y], end = small[x, y + dy], away = small[x - dx, y], back = small[x, y - dy];
        return side == end && side != ink && away == ink && back == ink || side == end && side != ink && (away == ink || back == ink) && !ink ? side : ink;
    }
}
