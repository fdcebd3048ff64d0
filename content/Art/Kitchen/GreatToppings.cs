namespace Noren.Content.Art;

/// <summary>Toppings as they lie in the great bowl. The commonest have a layer of detail more; the others are drawn like their icons, only larger.</summary>
public static class GreatToppings
{
    /// <summary>Against the small picture.</summary>
    private const double Larger = 2.4;

    private const int IconSize = 56;

    private static readonly Dictionary<string, Func<Picture>> own = new()
    {
        ["pork"] = () => Pork(39, 23), ["egg"] = Egg, ["naruto"] = Naruto, ["seaweed"] = () => Seaweed(44, 70, 5), ["bamboo"] = Bamboo, ["spring_onion"] = SpringOnion,
        ["corn"] = () => Toppings.Draw(Toppings.Corn, Larger, true), ["sesame"] = () => Toppings.Draw(Toppings.Sesame, Larger, true),
        ["prawn"] = () => Toppings.Draw(Toppings.Prawn, Larger),
    };

    /// <summary>With even sides, for it is turned and mirrored.</summary>
    public static Picture Draw((string Name, Action<Canvas> Icon) topping)
    {
        var picture = (own.TryGetValue(topping.Name, out var draw) ? draw() : Icons.Draw(topping.Icon, IconSize)).Trimmed();
        return picture.Cut(0, 0, picture.Width + picture.Width % 2, picture.Height + picture.Height % 2);
    }

    /// <summary>A slice of rolled pork: glazed edge, a ring and a curl of fat, tender meat.</summary>
    private static Picture Pork(double rx, double ry) => Curves.Piece((int)(2 * rx) + 10, (int)(2 * ry) + 16, c =>
    {
        double x = rx + 5, y = ry + 4;
        var top = Curves.Blob(c, x, y, rx, ry, .018, 0);
        c.Fill(top.Moved(0, 2) | top.Moved(0, 4) | top.Moved(0, 6), Cedar[1]);
        c.Fill(top.Moved(0, 4) - top.Moved(0, 2), Cedar[2]);
        c.Fill(top, Cedar[2]);
        c.Fill(top.Crescent(2, 2), Cedar[3]);
        var fat = Curves.Blob(c, x, y - .2, rx - 3, ry - 2.2, .02, 0);
        c.Fill(fat, Cream[3]);
        c.Fill(fat.Crescent(2, 2), Cream[4]);
        PaintMeat(c, x, y, rx, ry, fat);
        c.Fill(c.Stroke(.9, (x - rx * .62, y - ry * .42), (x - rx * .42, y - ry * .62), (x - rx * .2, y - ry * .72)) & fat, Cream[4]);
        c.Fill(c.Stroke(1.1, (x - rx * .36, y - ry * .2), (x - rx * .16, y - ry * .3)) & fat, Skin[4]);
    });

    private static void PaintMeat(Canvas c, double x, double y, double rx, double ry, Mask fat)
    {
        var meat = Curves.Blob(c, x - .5, y + .2, rx - 7.5, ry - 5.6, .035, 1);
        c.Fill(meat, Skin[2]);
        c.Fill(meat.Crescent(-3, -2), Skin[1]);
        for (int arc = 0; arc < 21; arc++)
        {
            double size = .86 - arc / 7 * .24, from = arc % 7 * .9 + arc / 7 * .5;
            (double, double) At(double turn) => (x + Math.Cos(turn) * (rx - 9) * size, y + Math.Sin(turn) * (ry - 7) * size);
            c.Fill(meat & c.Stroke(.75, At(from), At(from + .22), At(from + .45)), arc % 7 % 3 == 0 ? Skin[3] : Skin[1]);
        }
        var curl = Enumerable.Range(0, 26).Select(i => (Turn: 2.2 + i * .296, Size: .8 - i * .0248))
            .Select(point => (x + Math.Cos(point.Turn) * (rx - 8) * point.Size, y + .4 + Math.Sin(point.Turn) * (ry - 6) * point.Size));
        var band = c.Stroke(1.9, [.. curl]) & fat;
        c.Fill(band.Moved(0, 1) & meat, Skin[1]);
        c.Fill(band, Cream[3]);
        c.Fill(band.Crescent(0, 1), Cream[4]);
    }

    /// <summary>Half a marinated egg with a yolk that has only just set.</summary>
    private static Picture Egg() => Curves.Piece(58, 45, c =>
    {
        const double x = 29, y = 19, rx = 25, ry = 16.5;
        var top = c.Ellipse(x, y, rx, ry);
        c.Fill(top.Moved(0, 2) | top.Moved(0, 5), Hinoki[1]);
        c.Fill(top.Moved(0, 3), Hinoki[2]);
        c.Fill(top, Hinoki[3]);
        c.Fill(c.Ellipse(x - .3, y - .2, rx - 1.6, ry - 1.4), Cream[3]);
        c.Fill(c.Ellipse(x - 1.4, y - 1, rx - 3.4, ry - 2.8), Cream[4]);
        var yolk = c.Ellipse(x + 1, y + .8, rx * .52, ry * .53);
        c.Fill(c.Ellipse(x + 1, y + .8, rx * .58, ry * .6), Cream[2]);
        c.Fill(c.Ellipse(x + 1, y + 1.1, rx * .55, ry * .57), Amber[1]);
        c.Fill(yolk, Amber[2]);
        c.Fill(c.Ellipse(x + 2, y + 1.6, rx * .32, ry * .3), Shu[3]);
        c.Fill(c.Ellipse(x + .6, y + .4, rx * .26, ry * .24), Amber[2]);
        c.Fill(yolk.Crescent(2, 2), Amber[3]);
        c.Fill(c.Ellipse(x - 4.5, y - 2.8, 3.2, 1.8), Amber[4]);
        c.Fill(c.Ellipse(x - 5, y - 3.3, 1.5, 1), Cream[4]);
    });

    /// <summary>A slice of naruto, its swirl reads の.</summary>
    private static Picture Naruto() => Curves.Piece(50, 39, c =>
    {
        const double x = 25, y = 16.5, rx = 18.6, ry = 11.9;
        Mask Slice(double down) => Enumerable.Range(0, 12).Select(i => i * Math.PI / 6)
            .Aggregate(c.Ellipse(x, y + down, rx, ry), (slice, turn) => slice | c.Ellipse(x + rx * Math.Cos(turn), y + down + ry * Math.Sin(turn), 4.3, 2.9));
        c.Fill(Slice(4), Cream[1]);
        c.Fill(Slice(2), Cream[2]);
        c.Fill(Slice(0), Cream[4]);
        c.Fill(Slice(0).Crescent(-2, -1), Cream[3]);
        (double, double)[] At(params (double X, double Y)[] points) => Curves.Through([.. points.Select(point => (x + point.X, y + point.Y))]);
        var no = c.Stroke(1.8, At((1.5, -7.6), (0, -2), (-3.6, 3.6), (-8, 6.2)))
            | c.Stroke(1.8, At((-8, 6.2), (-13, 3), (-12.6, -2.6), (-6, -7.4), (3.4, -8), (11.6, -4), (12.6, 2), (8.6, 6.4), (4, 8)));
        c.Fill(no, Sakura[2]);
        c.Fill(no.Crescent(0, 1), Sakura[3]);
    });

    /// <summary>A sheet of seaweed standing at the rim.</summary>
    private static Picture Seaweed(int w, int h, double lean) => Curves.Piece(w + 16, h + 12, c =>
    {
        var sheet = c.Polygon((3, 5 + lean), (w + 3, 2), (w + 7, h + 2), (6, h + 6 + lean));
        c.Fill(sheet, Leaf[1]);
        for (int row = 0; row < h / 5 + 2; row++)
        {
            for (int i = 0; i < w / 9 + 2; i++)
            {
                double x = i * 9 + row % 3 * 3 + row * .4, y = 6 + row * 5 + lean * (1 - x / w);
                c.Fill(sheet & c.Stroke(.5, (x, y), (x + 4 - row % 2, y - .5)), Leaf[0]);
                if ((i + row) % 4 == 0)
                {
                    c.Fill(sheet & c.Stroke(.5, (x + 5, y + 2), (x + 7, y + 2)), Leaf[2]);
                }
            }
        }
        c.Fill(sheet.Crescent(2, 0) - sheet.Crescent(1, 0) | sheet.Crescent(0, 2) - sheet.Crescent(0, 1), Leaf[2]);
        c.Fill(sheet.Crescent(-3, 0), Leaf[0]);
    });

    /// <summary>Strips of bamboo, one over the other.</summary>
    private static Picture Bamboo() => Curves.Piece(64, 40, c =>
    {
        foreach (var (x, y, x2, y2) in (ReadOnlySpan<(int, int, int, int)>)[(10, 11, 46, 6), (8, 18, 50, 11), (13, 25, 55, 16), (9, 31, 44, 26), (24, 33, 57, 24)])
        {
            var stick = c.Stroke(4.2, (x, y), (x2, y2));
            c.Fill(stick.Moved(0, 1) | stick, Hinoki[1]);
            c.Fill(stick & stick.Moved(0, -1), Hinoki[2]);
            c.Fill(stick.Crescent(0, 3), Hinoki[3]);
            c.Fill(c.Stroke(.5, (x + 4, y + .4), (x2 - 8, y2 + 1)), Hinoki[1]);
            c.Fill(stick.Border() & stick.Crescent(0, -1), Hinoki[0]);
        }
    });

    /// <summary>A heap of rings.</summary>
    private static Picture SpringOnion() => Curves.Piece(48, 30, c =>
    {
        const int rings = 12;
        var random = new Random(8);
        var places = Enumerable.Range(0, rings).Select(i => (Turn: i * 2.39996, Out: Math.Sqrt((i + .5) / rings))).Select(place =>
            (X: 24 + Math.Cos(place.Turn) * 16 * place.Out, Y: 15 + Math.Sin(place.Turn) * 7 * place.Out, R: 4.8 * (.82 + .3 * random.NextDouble()), Tone: random.Next(4)));
        foreach (var (x, y, r, tone) in places.OrderBy(place => place.Y))
        {
            c.Fill(c.Ellipse(x, y + .9, r + .9, r * .74 + 1.3), Leaf[1]);
            c.Fill(c.Ellipse(x, y + .9, r, r * .74), Leaf[2]);
            c.Fill(c.Ellipse(x, y - .2, r, r * .7), tone == 0 ? Leaf[4] : Leaf[3]);
            c.Fill(c.Ellipse(x, y - .2, r, r * .7).Crescent(1, 1), Leaf[4]);
            c.Fill(c.Ellipse(x, y - .1, r * .58, r * .38), Leaf[2]);
            c.Fill(c.Ellipse(x + .4, y + .4, r * .5, r * .28), tone % 2 == 0 ? Grass[4] : Hinoki[4]);
        }
    }, 1);
}
