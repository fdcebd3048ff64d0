namespace Noren.Content.Art;

/// <summary>The room in which a rival receives visitors, and his bowls.</summary>
/// <param name="Wall">The stripes of the wall.</param>
/// <param name="Throne">The frame of the seat.</param>
/// <param name="Curtain">Curtain and seat.</param>
/// <param name="Bowl">The crockery.</param>
/// <param name="Soups">A bowl for each dish.</param>
/// <param name="Heap">What he is known for lies on all of them.</param>
public sealed record RivalHall((Ink One, Ink Other) Wall, Ramp Throne, Ramp Curtain, Ramp Bowl, Ramp[] Soups, Func<Canvas> Heap)
{
    private const int Width = 218, Height = 108, Floor = 86, BowlWidth = 72;

    /// <summary>Of what lies on a bowl.</summary>
    private const double Part = .8;

    public static readonly RivalHall[] All =
    [
        new((Amber[4], Hinoki[4]), Amber, Shu, Leaf, [Amber, Hinoki, Amber], Sprouts),
        new((Steel[4], Steel[3]), Steel, Indigo, Indigo, [Cream, Steel, Cream], Waves),
        new((Sumi[2], Sumi[1]), Shu, Amber, Shu, [Hinoki, Amber, Hinoki], Loud),
        new((Cedar[1], Cedar[0]), Cedar, Sumi, Sumi, [Amber, Cream, Hinoki], Silent),
    ];

    public Stamp Draw()
    {
        var c = new Canvas(Width, Height);
        for (int x = 0; x < Width; x++)
        {
            c.Box(x, 0, 1, Height, x / 9 % 2 == 0 ? Wall.One : Wall.Other);
        }
        DrawCurtains(c);
        c.Box(0, 0, Width, 3, Throne[1]);
        c.Box(0, 0, Width, 2, Throne[2]);
        DrawThrone(c);
        c.Box(0, Floor, Width, Height - Floor, Hinoki[2]);
        return new Stamp(c.ToPicture(), Width / 2, Height);
    }

    /// <summary>The foot of the picture, before whoever sits there.</summary>
    public static Stamp Table()
    {
        const int height = 21;
        var c = new Canvas(Width, height);
        c.Box(0, 0, Width, height, Hinoki[3]);
        c.Box(0, 0, Width, 1, Cedar[1]);
        c.Box(0, 1, Width, 1, Hinoki[4]);
        c.Box(0, 13, Width, 1, Hinoki[2]);
        c.Fill(c.Ellipse(152, 15, 32, 4), Hinoki[2]);
        return new Stamp(c.ToPicture(), Width / 2, height);
    }

    /// <summary>Three, held by their feet.</summary>
    public IEnumerable<Stamp> Bowls()
    {
        foreach (var soup in Soups)
        {
            var heap = Heap();
            heap.Line();
            const int above = 18;
            var bowl = BigBowl.Draw(Bowl, soup, BowlWidth);
            var picture = new Picture(BowlWidth, bowl.Height + above).Put(bowl, 0, above).Put(heap.ToPicture(), (BowlWidth - heap.Width) / 2, above + 25 - heap.Height);
            yield return new Stamp(picture, BowlWidth / 2, picture.Height - 4);
        }
    }

    /// <summary>A wreath of paper flowers on three legs, as friends send them for an opening.</summary>
    public static Stamp Wreath(Ramp ramp, string word)
    {
        var c = new Canvas(32, 56);
        c.Fill(c.Stroke(1, (11, 30), (5, 53)) | c.Stroke(1, (21, 30), (27, 53)) | c.Stroke(1, (16, 30), (16, 51)), Cedar[2]);
        for (int i = 0; i < 12; i++)
        {
            double turn = i * Math.PI / 6, x = 16 + 11 * Math.Cos(turn), y = 15 + 11 * Math.Sin(turn);
            var petal = i % 2 == 0 ? ramp : Cream;
            int step = i % 2 == 0 ? 1 : 2;
            c.Fill(c.Disc(x, y, 3.9), petal[step]);
            c.Fill(c.Disc(x - .5, y - .6, 3), petal[2 * step]);
            c.Fill(c.Disc(x - .8, y - 1, 1.2), petal[3]);
        }
        c.Fill(c.Disc(16, 15, 8), Amber[3]);
        c.Fill(c.Disc(15.5, 14.4, 7), Amber[4]);
        c.Box(10, 32, 13, 12, Cream[4]);
        c.Box(10, 32, 13, 1, Shu[2]);
        c.Box(10, 43, 13, 1, Shu[2]);
        c.Box(12, 35, 9, 1, Sumi[2]);
        c.Box(12, 38, 9, 1, Sumi[2]);
        c.Box(12, 41, 6, 1, Sumi[2]);
        c.Line();
        var sign = Lettering.Small.Write(word, Shu[1]);
        c.Put(sign, 16 - sign.Width / 2, 15 - sign.Height / 2);
        return new Stamp(c.ToPicture(), 16, 53);
    }

    /// <summary>A small head with shoulders.</summary>
    public static Picture Head(Ramp cloth, Ink hair, Ink skin)
    {
        var c = new Canvas(13, 12);
        c.Fill(c.Ellipse(6.5, 11, 5.8, 3.4), cloth[2]);
        c.Fill(c.Ellipse(6.5, 5, 4.6, 4.4), skin);
        c.Fill(c.Ellipse(6.5, 3.6, 4.9, 3.4) - c.Rectangle(3, 4, 7, 5), hair);
        c.Line();
        return c.ToPicture();
    }

    private void DrawCurtains(Canvas c)
    {
        const int width = 26;
        for (int fold = 0; fold < width; fold++)
        {
            int end = Math.Max(78 - fold * fold / 12, 8);
            var ink = Curtain[fold % 6 == 5 ? 1 : fold % 6 < 2 ? 3 : 2];
            foreach (int x in (ReadOnlySpan<int>)[fold, Width - 1 - fold])
            {
                c.Box(x, 0, 1, end, ink);
                c.Box(x, end - 2, 1, 2, Amber[2]);
            }
        }
    }

    private void DrawThrone(Canvas c)
    {
        c.Fill(c.Polygon((13, 88), (13, 18), (22, 8), (66, 8), (75, 18), (75, 88)), Throne[1]);
        c.Fill(c.Polygon((15, 88), (15, 19), (23, 10), (65, 10), (73, 19), (73, 88)), Throne[2]);
        c.Fill(c.Polygon((19, 88), (19, 21), (26, 14), (62, 14), (69, 21), (69, 88)), Curtain[1]);
    }

    /// <summary>A mountain of bean sprouts.</summary>
    private static Canvas Sprouts()
    {
        var c = new ScaledCanvas((int)(70 * Part), (int)(52 * Part), 0, 0, Part);
        var heap = c.Polygon((35, 1), (41, 4), (52, 24), (62, 42), (54, 48), (35, 51), (16, 48), (8, 42), (19, 23), (29, 4));
        c.Fill(heap, Cream[2]);
        var random = new Random(4);
        for (int i = 0; i < 150; i++)
        {
            int x = random.Next(8, 62), y = random.Next(2, 50), lean = random.Next(-4, 5);
            if (heap[(int)(x * Part), (int)(y * Part)] && heap[(int)((x + lean) * Part), (int)(Math.Min(y + 5, 50) * Part)])
            {
                c.Fill(c.Stroke(1.2, (x, y), (x + lean, y + 5)), Cream[3]);
                c.Fill(c.Stroke(.7, (x, y), (x + lean, y + 5)), Cream[4]);
                c.Box(x - 1, y - 1, 2 + i % 2, 1 + i % 2, Amber[3]);
            }
        }
        return c;
    }

    /// <summary>One naruto and a leaf: nothing that could cloud the soup.</summary>
    private static Canvas Waves() => Laid((Toppings.Naruto, -12, 2), (Toppings.Prawn, 10, -2), (Toppings.SpringOnion, 0, 6));

    private static Canvas Loud() => Laid((Toppings.Seaweed, 18, -6), (Toppings.Pork, -12, 0), (Toppings.Pork, 2, 3), (Toppings.Corn, 14, 6));

    private static Canvas Silent() => Laid((Toppings.Seaweed, -18, -6), (Toppings.Pork, 0, 1), (Toppings.Egg, 16, 3));

    private static Canvas Laid(params (Action<Plate> Topping, int X, int Y)[] toppings)
    {
        var c = new Canvas(60, 34);
        foreach (var (topping, x, y) in toppings)
        {
            var plate = new Plate(Part * .8);
            topping(plate);
            plate.Line();
            var cut = plate.Trimmed();
            c.Put(cut, 30 + (int)(Part * x) - cut.Width / 2, 18 + (int)(Part * y) - cut.Height / 2);
        }
        return c;
    }
}
