using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>The squares of a board's road: wooden tags, three units high, held by the upper corner of their cell.</summary>
public static class RoadSquares
{
    private const int Cell = BoardLand.Cell, Field = 22;

    /// <summary>A square as usual, on the way ahead, and as the last one that a truck will reach.</summary>
    /// <param name="field">The ink inside its edge; plain without it.</param>
    public static Animation Tag(Ramp ramp, Func<double, double, Ink>? field = null)
    {
        field ??= (_, _) => ramp[3];
        return Animation.Frames(
            Draw((a, b, edge) => edge < 1 ? ramp[2] : edge < 3 ? Cream[4] : edge < 4 ? ramp[2] : field(a, b)),
            Draw((a, b, edge) => edge < 1 ? Amber[1] : edge < 2 ? Amber[4] : edge < 3 ? Amber[3] : field(a, b)),
            Draw((_, _, edge) => edge < 1 ? Amber[1] : edge < 3 ? Cream[4] : Amber[edge < 4 ? 2 : 3]));
    }

    /// <summary>Ground that trucks may get stuck on.</summary>
    public static Func<double, double, Ink> Rough(Ink ground, Ink specks) => (a, b) => (Unit(a) * 5 + Unit(b) * 11) % 17 < 3 ? specks : ground;

    /// <summary>Posts for squares over water.</summary>
    public static Stamp Pier()
    {
        var solids = new Solids(Cell, Cell, 8);
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(3, 18), (18, 18), (18, 3)])
        {
            solids.Box(a, a + 3, b, b + 3, -7, 0, Sides(Cedar), false);
        }
        return solids.ToStamp().Trimmed();
    }

    /// <summary>Red railings where the road crosses a river: along a behind the square and before it, then along b.</summary>
    public static IEnumerable<Cel> Railings()
    {
        foreach (var (isAlongA, edge) in ((bool, int)[])[(true, 0), (true, Cell - 2), (false, 0), (false, Cell - 2)])
        {
            var solids = new Solids(Cell, Cell, 14);
            void Bar(int from, int to, int low, int high)
            {
                var (a1, a2, b1, b2) = isAlongA ? (from, to, edge, edge + 2) : (edge, edge + 2, from, to);
                solids.Box(a1, a2, b1, b2, low, high, Sides(Shu), false);
            }
            Bar(0, Cell, 7, 9);
            foreach (int post in (int[])[1, 8, 15, 21])
            {
                Bar(post, post + 2, 2, post is 1 or 21 ? 11 : 7);
            }
            yield return solids.ToStamp().Trimmed();
        }
    }

    /// <summary>A card that stands on its square.</summary>
    public static Picture Card(Action<Canvas> icon, Ramp ramp)
    {
        const int Width = 13, Height = 17;
        var c = new Canvas(Width, Height);
        c.Plate(0, 0, Width, Height, 1, ramp[0]);
        c.Box(1, 1, Width - 2, Height - 2, Cream[4]);
        c.Box(2, 2, Width - 4, Height - 4, ramp[2]);
        c.Box(3, 3, Width - 6, Height - 6, Cream[4]);
        return c.ToPicture().Put(Icons.Draw(icon, 9), 2, 4);
    }

    /// <summary>The cloth that is the sea; its wave scales fade in and out in patches, and it can be laid side by side.</summary>
    public static Picture Sea()
    {
        const int Width = 240, Height = 160;
        var scales = Windows.WaveScales(Width + 40, Height + 40, Indigo[3], Indigo[2]).Cut(20, 20, Width, Height);
        for (int i = 0; i < scales.Pixels.Length; i++)
        {
            double x = i % Width * Math.Tau / Width, y = i / Width * Math.Tau / Height;
            double cloud = Math.Sin(x + 2 * y + 1) + .8 * Math.Sin(2 * x - y) + .5 * Math.Sin(3 * x + 3 * y + 2) + .4 * Math.Sin(5 * x - 2 * y);
            if (cloud < .1)
            {
                scales.Pixels[i] = Indigo[3].Colour;
            }
        }
        return scales;
    }

    private static Cel Draw(Func<double, double, double, Ink> top)
    {
        var solids = new Solids(Cell, Cell, 8);
        solids.Box(1, Cell - 1, 1, Cell - 1, 0, 3, (face, a, b, h) => face == Face.Top
            ? top(a, b, Math.Min(Math.Min(a, Field - a), Math.Min(b, Field - b)))
            : Cedar[(face == Face.Left ? 2 : 1) + (h > 2 ? 1 : 0)], false);
        return solids.ToStamp().Trimmed();
    }
}
