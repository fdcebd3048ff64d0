using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>What people have built so high that one sees it from everywhere.</summary>
public static partial class GreatLandmarks
{
    private const int LampsOn = 17, FloodlightsOn = 19, LampsOff = 24;

    /// <summary>A black keep in its moat, with a red bridge and swans.</summary>
    public static readonly GreatLandmark BlackKeep = new(season =>
    {
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.ClearWater);
        PaintShore(c, season, 542, 166, 64, 29);
        PaintWoods(c, season, 490, 596, x => 142 + Math.Abs(x - 542) / 4, 182);
        return c.ToPicture().Put(RedBridge(), 384, 104).Put(Keep(season, Sumi, Sumi, false), 314, 72);
    })
    {
        Lights = season => [new(LightsOf(Keep(season, Sumi, Sumi, false), Keep(season, Sumi, Sumi, true))) { Way = [(314, 72)], Lit = (LampsOn, LampsOff) }],
        Movers = _ => [new(Swan(0), Swan(1)) { Hold = 5, Way = [(470, 120), (400, 88), (470, 120)] }, new(Swan(1), Swan(0)) { Hold = 5, Way = [(440, 178), (385, 182), (440, 178)] }],
    };

    /// <summary>A white keep on its hill, which blossoms in spring. Herons pass over it.</summary>
    public static readonly GreatLandmark WhiteKeep = new(season =>
    {
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.Sea);
        PaintWoods(c, season, 216, 470, x => 160 - 92 * Math.Exp(-Math.Pow((x - 326) / 92.0, 4)), 120, true);
        var front = new Canvas(Width, Height);
        PaintWoods(front, season, 226, 490, x => 168 - 44 * Math.Exp(-Math.Pow((x - 330) / 100.0, 4)), 172, true);
        return c.ToPicture().Put(Keep(season, Cream, Steel, false), 322, 66).Put(front.ToPicture(), 0, 0);
    })
    {
        Lights = season => [Floodlit(WhiteKeep!.Draw(season), Keep(season, Cream, Steel, false), 322, 66)],
        Movers = _ => [new(Flying(Heron)) { Way = [(580, 50), (180, 12)], Shown = (.1, .7) }, new(Flying(Heron, 1)) { Way = [(600, 62), (200, 24)], Shown = (.1, .7) }],
    };

    /// <summary>Stone that rises in a curve, and on it four floors, each under a roof of its own.</summary>
    private static Stamp Keep(Season season, Ramp walls, Ramp roofs, bool isLit)
    {
        const int size = 62;
        var solids = new Solids(size, size, 110);
        for (int step = 0; step < 4; step++)
        {
            int inset = step switch { 0 => 0, 1 => 2, 2 => 4, _ => 5 }, low = 5 * step;
            solids.Box(inset, size - inset, inset, size - inset, low, low + 5, (face, a, b, h) => Stone[(Unit((face == Face.Left ? a : b) + 3 * step, 7) == 0 || Unit(h) == 0 ? 1 : (Unit((face == Face.Left ? a : b) / 7) * 5 + step) % 3 == 0 ? 4 : 3) - (face == Face.Right ? 1 : 0)], false);
        }
        for (int floor = 0; floor < 3; floor++)
        {
            int inset = 8 + 7 * floor, low = 20 + 19 * floor;
            solids.Box(inset, size - inset, inset, size - inset, low, low + 14, (face, a, b, h) =>
            {
                int along = Unit(face == Face.Left ? a : b);
                bool window = face != Face.Top && h is > 5 and < 10 && along % 8 is 3 or 4 or 5;
                return window ? isLit ? Amber[4] : Sumi[0] : walls == Sumi ? h < 7 ? Sumi[face == Face.Left ? 2 : 1] : Cream[face == Face.Left ? 4 : 3] : Cream[h < 2 ? 2 : face == Face.Left ? 4 : 3];
            });
            new Roof(roofs) { IsHip = true, Slope = floor == 2 ? .9 : .55, Overhang = 5, HasSnow = season == Season.Winter }.Build(solids, inset, size - inset, inset, size - inset, low + 14);
        }
        // Golden fish on the ridge.
        foreach (int a in (ReadOnlySpan<int>)[26, 36])
        {
            solids.Ball(a, 31, 86, 2, 7, Globe(Amber));
        }
        return solids.ToStamp();
    }

    private static Stamp RedBridge()
    {
        var solids = new Solids(96, 20, 40);
        for (int a = 0; a < 96; a++)
        {
            double up = 4 + 11 * Math.Sin(Math.PI * (a + .5) / 96);
            solids.Box(a, a + 1, 0, 16, up - 4, up, (face, _, b, _) => face == Face.Top ? Hinoki[a % 4 == 0 ? 2 : 3] : Shu[face == Face.Left ? 2 : 1], false);
            foreach (int b in (ReadOnlySpan<int>)[0, 15])
            {
                solids.Box(a, a + 1, b, b + 1, up, up + (a % 12 < 2 ? 9 : 7), (_, _, _, h) => a % 12 < 2 || h is > 5 or (> 2 and < 4) ? Shu[3] : Ink.None, false);
            }
        }
        foreach (int a in (ReadOnlySpan<int>)[22, 48, 72])
        {
            solids.Box(a, a + 3, 13, 15, -6, 10, Sides(Shu), false);
        }
        return solids.ToStamp();
    }

    /// <summary>Everything that looks different with its lamps on.</summary>
    private static Stamp LightsOf(Stamp dark, Stamp lit) =>
        new Stamp(new(lit.Picture.Width, lit.Picture.Height, [.. lit.Picture.Pixels.Select((pixel, i) => pixel == dark.Picture.Pixels[i] ? 0 : pixel)]), lit.X, lit.Y).Trimmed();

    /// <summary>Lamps that are seen from far away.</summary>
    private static Mover Lamps(params (double X, double Y)[] places)
    {
        var c = new Canvas(Width, Height);
        foreach (var (x, y) in places)
        {
            c.Fill(c.Disc(x, y, 2.2), Amber[3]);
            c.Fill(c.Disc(x, y - .5, 1.2), Amber[4]);
        }
        return new(new Stamp(c.ToPicture(), 0, 0).Trimmed()) { Lit = (LampsOn, LampsOff) };
    }

    /// <summary>What lamps shine on from below: all that is seen of a thing in the finished picture, brightest near them, and a pool of light round each.</summary>
    /// <param name="lamps">How far each of them shines; without any, one lights the whole foot of the thing.</param>
    private static Mover Floodlit(Picture whole, Stamp thing, int x, int y, params (double X, double Y, double Reach)[] lamps)
    {
        // The colours of the street lamps' pools, as LampLight has them.
        var (near, far) = (whole.Tinted(222, 190, 158), whole.Tinted(152, 150, 176));
        var seen = new Picture(Width, Height).Put(thing, x, y);
        var (left, top, width, height) = seen.Content();
        lamps = lamps is [] ? [(left + width / 2.0, top + height - width / 4.0, .85 * width)] : lamps;
        var lit = new Picture(Width, Height);
        for (int i = 0; i < lit.Pixels.Length; i++)
        {
            bool isThing = seen.Pixels[i] != 0 && seen.Pixels[i] == whole.Pixels[i];
            // On the ground a pool is half as high as wide; walls take the light higher.
            double distance = lamps.Min(lamp => double.Hypot(i % Width + .5 - lamp.X, (i / Width + .5 - lamp.Y) * (isThing ? 1 : 2)) / lamp.Reach);
            lit.Pixels[i] = distance < .71 ? near.Pixels[i] : isThing || distance < 1 ? far.Pixels[i] : 0;
        }
        return new(new Stamp(lit, 0, 0).Trimmed()) { Lit = (FloodlightsOn, LampsOff) };
    }

    /// <summary>A number up to 1000 that is the same for a place every time.</summary>
    private static int Chance(int x, int y)
    {
        uint n = unchecked((uint)(x * 374761393 + y * 668265263));
        n = unchecked((n ^ n >> 13) * 1274126177);
        return (int)((n ^ n >> 16) % 1000);
    }

    /// <summary>Low land in the water, with a beach round it.</summary>
    private static void PaintShore(Canvas c, Season season, double x, double y, double width, double height)
    {
        c.Fill(c.Ellipse(x, y, width + 4, height + 3), Cream[4]);
        c.Fill(c.Ellipse(x, y, width + 1, height + 1), Hinoki[3]);
        foreach (var (px, py) in c.Ellipse(x, y, width - 2, height - 2).Pixels)
        {
            c[px, py] = Lands.Lawn(season, py + px / 2.0, py - px / 2.0);
        }
    }

    /// <summary>Round trees, close together, from the far edge down to the near one.</summary>
    /// <param name="top">The upper edge of the wood over a place.</param>
    private static void PaintWoods(Canvas c, Season season, int left, int right, Func<double, double> top, double bottom, bool hasBlossoms = false)
    {
        Ramp[] ramps = season switch
        {
            Season.Spring => hasBlossoms ? [Sakura, Leaf, Sakura, Palette.Grass] : [Leaf, Palette.Grass, Leaf, MossGrass],
            Season.Summer => [Leaf, MossGrass, Leaf, Palette.Grass],
            Season.Autumn => [Shu, Amber, Leaf, Shu],
            Season.Winter => [Steel, WinterGrass, Steel, Teal],
            _ => [MossGrass, Hinoki, Leaf, Hinoki],
        };
        for (int row = 0; row * 7 < 200; row++)
        {
            for (int x = left + row % 2 * 6; x < right; x += 12)
            {
                int chance = Chance(x, row);
                double px = x + chance % 5 - 2, y = 7 * row + chance / 7 % 4;
                if (y >= top(px) && y <= bottom)
                {
                    Tree.PomPom(c, px, y, 7.4 + chance / 3 % 3, ramps[chance / 11 % ramps.Length]);
                }
            }
        }
    }
}
