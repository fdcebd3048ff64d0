using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>Paper that is lit from within.</summary>
public static partial class GreatLandmarks
{
    private static readonly (double X, double Y)[] pulled = [(318, 122), (372, 149), (318, 122)], lanternPoles = [(276, 118), (412, 122), (448, 140), (484, 124), (436, 160)];

    /// <summary>A warrior of paper, as high as three houses, who is pulled to and fro between apple trees. In the evening he glows.</summary>
    public static readonly GreatLandmark PaperWarrior = new(season =>
    {
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.Sea);
        PaintShore(c, season, 368, 122, 168, 50);
        foreach (var (x, y) in c.Ellipse(352, 130, 104, 30).Pixels)
        {
            c[x, y] = Lands.Slabs(season, y + x / 2.0, y - x / 2.0);
        }
        var picture = c.ToPicture();
        for (int i = 0; i < 16; i++)
        {
            picture.Put(Trees.Apple(season), 262 + 17 * i, 108 - 18 * Math.Sin(i * Math.PI / 15) + i % 2 * 5);
        }
        foreach (var (x, y) in lanternPoles)
        {
            picture.Put(FishLantern(false), x, y);
        }
        return picture;
    })
    {
        Lights = _ => [.. lanternPoles.Select(pole => new Mover(FishLantern(true)) { Way = [pole], Lit = (LampsOn, LampsOff) })],
        Movers = _ =>
        [
            new(Warrior(0, false), Warrior(1, false)) { Hold = 8, Way = pulled }, new(Warrior(0, true), Warrior(1, true)) { Hold = 8, Way = pulled, Lit = (LampsOn, LampsOff) },
            Ferry(Shu, (640, 178), (470, 186)),
        ],
    };

    private static Stamp Warrior(int step, bool isLit)
    {
        var solids = new Solids(60, 46, 110);
        int up = 12 + step;
        solids.Box(2, 58, 4, 42, 3, 12, (face, a, b, h) => h > 7 ? Shu[face == Face.Left ? 3 : 2] : Unit((face == Face.Left ? a : b) / 4, 2) == 0 ? Indigo[face == Face.Left ? 3 : 2] : Cream[face == Face.Left ? 4 : 3]);
        foreach (int a in (ReadOnlySpan<int>)[10, 30, 50])
        {
            solids.Drum(a, 42, 3.4, 3.4, 0, 4, Round(Sumi));
        }
        // Armour of many colours, sleeves like clouds, a sword.
        solids.Ball(30, 22, up + 14, 19, 34, (face, a, b, h) => (Unit(h * 7), Unit((a - b) * 4, 2)) switch { ( <= -4, _) => Teal[2], (_, 0) when Unit(h * 7, 2) == 0 => Amber[4], (_, 1) when Unit(h * 7, 2) == 0 => Amber[2], _ => Paper(Shu, a, b, h) });
        solids.Ball(14, 32, up + 20, 9, 17, (_, a, b, h) => Unit(Math.Sqrt(a * a + h * h) * 5, 2) == 0 ? Indigo[4] : Paper(Indigo, a, b, h));
        solids.Ball(46, 14, up + 20, 9, 17, (_, a, b, h) => Unit(Math.Sqrt(b * b + h * h) * 5, 2) == 0 ? Indigo[4] : Paper(Indigo, a, b, h));
        for (int i = 0; i < 26; i++)
        {
            solids.Box(8 - i * .3, 10.5 - i * .3, 36, 38.5, up + 22 + i * 1.7, up + 25 + i * 1.7, Sides(i < 5 ? Amber : Steel), false);
        }
        solids.Ball(31, 24, up + 46, 15, 30, (face, a, b, h) =>
        {
            double x = (a - b) / 1.4142;
            bool front = a + b > 0;
            return !front ? Sumi[1]
                : Math.Abs(h - .34 - .5 * Math.Abs(Math.Abs(x) - .34)) < .08 && Math.Abs(x) is > .1 and < .62 ? Sumi[0]
                : Math.Abs(Math.Abs(x) - .34) < .15 && h is > .04 and < .26 ? Math.Abs(Math.Abs(x) - .3) < .06 ? Sumi[0] : Cream[4]
                : h is > -.5 and < -.3 && Math.Abs(x) < .34 ? h > -.42 && Unit(x * 12, 2) == 0 ? Cream[4] : Shu[1]
                : Math.Abs(x) > .5 && Unit(h * 6 + Math.Abs(x) * 3, 2) == 0 || Math.Abs(x) < .08 && h is > -.2 and < .1 ? Shu[3] : isLit ? Amber[4] : Cream[x < .3 ? 4 : 3];
        });
        solids.Drum(31, 24, 15, 9, up + 55, up + 66, (face, a, b, h) => h < 3 ? Amber[3] : Paper(Indigo, a, b, h / 8));
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (int i = 0; i < 12; i++)
            {
                double away = 4 + 9 * Math.Sin(i / 11.0 * 1.7);
                solids.Ball(33 + side * away * .7, 26 - side * away * .7, up + 62 + 1.9 * i, 2.4 - i * .13, 4.6 - i * .2, Globe(Amber));
            }
        }
        var warrior = solids.ToStamp();
        return new(warrior.Picture, warrior.X - 7, warrior.Y + 26);

        Ink Paper(Ramp ramp, double a, double b, double h) => isLit ? ramp[a - b < .3 ? 4 : 3] : Globe(ramp)(Face.Left, a, b, h);
    }

    /// <summary>A red fish on a pole.</summary>
    private static Stamp FishLantern(bool isLit)
    {
        var c = new Canvas(24, 40);
        if (!isLit)
        {
            c.Box(11, 18, 2, 21, Cedar[1]);
        }
        var fish = c.Disc(10, 11, 8) | c.Polygon((15, 8), (23, 3), (21, 11), (23, 19), (15, 14));
        c.Body(fish, isLit ? Shu[3] : Shu[2]);
        c.Fill(c.Ellipse(8, 15, 5, 3), isLit ? Amber[4] : Cream[4]);
        c.Fill(c.Disc(6, 9, 2.2), Cream[4]);
        c.Fill(c.Disc(5.6, 9, 1.1), Sumi[0]);
        c.Line();
        return new Stamp(c.ToPicture(), 12, 39);
    }
}
