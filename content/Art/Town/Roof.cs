using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>A roof over a body of any size.</summary>
public sealed record Roof(Ramp Ramp)
{
    /// <summary>Four slopes instead of two.</summary>
    public bool IsHip { get; init; }

    /// <summary>The ridge runs along b instead of a.</summary>
    public bool IsTurned { get; init; }

    public double Slope { get; init; } = .55;

    public int Overhang { get; init; } = 3;

    public int Fascia { get; init; } = 2;

    /// <summary>Too small for rows of tiles.</summary>
    public bool IsSmall { get; init; }

    public bool HasSnow { get; init; }

    public void Build(Solids solids, int a1, int a2, int b1, int b2, int h)
    {
        (a1, a2, b1, b2) = (a1 - Overhang, a2 + Overhang, b1 - Overhang, b2 + Overhang);
        int top = h + Fascia;
        List<Plane> planes =
        [
            new(1, 0, 0, a2, Face.Right), new(-1, 0, 0, -a1, Face.BackLeft),
            new(0, 1, 0, b2, Face.Left), new(0, -1, 0, -b1, Face.BackRight), new(0, 0, -1, -h, Face.Top),
        ];
        if (IsHip || !IsTurned)
        {
            planes.Add(new(0, Slope, 1, top + Slope * b2, Face.SlopeLeft));
            planes.Add(new(0, -Slope, 1, top - Slope * b1, IsSmall ? Face.SlopeLeft : Face.BackRight));
        }
        if (IsHip || IsTurned)
        {
            planes.Add(new(Slope, 0, 1, top + Slope * a2, Face.SlopeRight));
            planes.Add(new(-Slope, 0, 1, top - Slope * a1, Face.BackLeft));
        }
        solids.Between(planes, Tiles(a1, b1));
    }

    /// <summary>The fascia, back slopes, and front slopes with a darker row every 4 units.</summary>
    private Surface Tiles(int a1, int b1) => (face, a, b, _) =>
    {
        if (face <= Face.Right)
        {
            return Ramp[1];
        }
        if (HasSnow)
        {
            return Cream[face is Face.SlopeRight or Face.BackLeft ? 3 : 4];
        }
        bool row = !IsSmall && (face == Face.SlopeLeft && Unit(b - b1, 4) == 0 || face == Face.SlopeRight && Unit(a - a1, 4) == 0);
        return Ramp[(face == Face.SlopeRight ? 2 : 3) - (row ? 1 : 0)];
    };
}
