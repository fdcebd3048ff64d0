using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>A house on square ground. Its doors are as high as people need, not as high as a real town's.</summary>
public sealed record House
{
    public const int FloorHeight = 21;

    /// <summary>Glass with a lamp behind it.</summary>
    public static readonly Letters Lamplight = Letters.Common.With("lL", Amber, 2, 3);

    public Ramp Walls { get; init; } = Cream;

    public Roof Roof { get; init; } = new(Indigo) { IsHip = true };

    public int Size { get; init; } = 30;

    public int Floors { get; init; } = 1;

    public int? WallHeight { get; init; }

    /// <summary>The two colours of an awning, if there is one.</summary>
    public (Ramp, Ramp)? Stripes { get; init; }

    /// <summary>Lamps burn behind its windows.</summary>
    public bool IsLit { get; init; }

    public int Height => WallHeight ?? 28 + FloorHeight * (Floors - 1);

    /// <summary>The house, held by the top corner of its cell.</summary>
    public Stamp Draw()
    {
        var solids = new Solids(Size, Size, Height + 20);
        int end = Size - 3;
        solids.Box(3, end, 3, end, 0, Height, Plaster);
        AddDoorAndWindows(solids);
        if (Stripes is { } stripes)
        {
            AddAwning(solids, 3, end, end, 27, stripes);
        }
        Roof.Build(solids, 3, end, 3, end, Height);
        return solids.ToStamp();
    }

    /// <summary>The windows alone with lamps behind them, to be laid on the house in the evening.</summary>
    public Stamp Lights()
    {
        Stamp dark = Draw(), lit = (this with { IsLit = true }).Draw();
        var (picture, other) = (lit.Picture, dark.Picture.Pixels);
        return lit with { Picture = new(picture.Width, picture.Height, [.. picture.Pixels.Select((pixel, i) => pixel == other[i] ? 0 : pixel)]) };
    }

    /// <summary>The shadow on the ground, cast by a box one unit larger than the body.</summary>
    public Stamp Shadow() => ShadowOf(Size, Size, Height);

    public static Stamp ShadowOf(int w, int d, int height) => Ground.BoxShadow(2, w - 2, 2, d - 2, 0, height);

    /// <summary>A striped awning, 7 deep, over a shop window.</summary>
    public static void AddAwning(Solids solids, int a1, int a2, int b, int h, (Ramp, Ramp) stripes) => solids.Between(
    [
        new(1, 0, 0, a2, Face.Right), new(-1, 0, 0, -a1, Face.BackLeft), new(0, 1, 0, b + 7, Face.Left), new(0, -1, 0, -b, Face.BackRight),
        new(0, .6, 1, h + .6 * b, Face.SlopeLeft), new(0, -.6, -1, 3 - h - .6 * b, Face.Top),
    ], (face, a, _, _) => Stripe(a - a1, face == Face.SlopeLeft ? 3 : face == Face.Left ? 2 : 1, stripes), false);

    /// <summary>The same on a thing that may be turned.</summary>
    public static void AddAwning(Turntable t, int a1, int a2, int b, int h, (Ramp, Ramp) stripes)
    {
        if (!t.IsTurned)
        {
            AddAwning(t.Solids, a1, a2, b, h, stripes);
            return;
        }
        t.Solids.Between(
        [
            new(0, 1, 0, a2, Face.Left), new(0, -1, 0, -a1, Face.BackRight), new(1, 0, 0, b + 7, Face.Right), new(-1, 0, 0, -b, Face.BackLeft),
            new(.6, 0, 1, h + .6 * b, Face.SlopeRight), new(-.6, 0, -1, 3 - h - .6 * b, Face.Top),
        ], (face, _, along, _) => Stripe(a2 - along, face == Face.SlopeRight ? 2 : 1, stripes), false);
    }

    private static Ink Stripe(double along, int step, (Ramp, Ramp) stripes) => Unit(along / 4, 2) == 1 ? stripes.Item2[step + 1] : stripes.Item1[step];

    /// <summary>A plinth, plaster, a thin band between the floors.</summary>
    private Ink Plaster(Face face, double a, double b, double h)
    {
        if (face != Face.Top && h < 2)
        {
            return Stone[Lit(face) - 1];
        }
        bool band = face != Face.Top && Unit(h / FloorHeight) >= 1 && Unit(h / FloorHeight) < Floors && Unit(h, FloorHeight) == 4;
        return band ? Cedar[Lit(face)] : Walls[Bright(face)];
    }

    private void AddDoorAndWindows(Solids solids)
    {
        string[] window = Props.HouseFronts[Stripes == null ? "window" : "tall"];
        Letters? glass = IsLit ? Lamplight : null;
        solids.WallPicture(Face.Left, 5, Size - 2, 21, Props.HouseFronts["door"], own: glass);
        for (int floor = 0; floor < Floors; floor++)
        {
            for (int a = floor == 0 ? 18 : 5; a < Size - 11; a += 13)
            {
                solids.WallPicture(Face.Left, a, Size - 2, 20 + FloorHeight * floor, window, own: glass);
            }
            solids.WallPicture(Face.Right, Size - 2, (Size - 9) / 2, 20 + FloorHeight * floor, window, own: glass);
        }
    }
}
