using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>A stall of the rally on 56 by 32 units: its open front looks to the lower left or, turned, to the lower right.</summary>
public sealed record RallyStall(Ramp Ramp, bool IsTurned)
{
    public const int Length = 56;

    private const int Depth = 30, Front = 21, Roof = 39, Stripe = 6, Eaves = 2;

    /// <summary>How steep the cloth falls, and how thick it is.</summary>
    private const double Slope = .6, Thickness = 5;

    private static readonly Grids emblems = new("""
        mark        heart       dads        fish        kettle      boot        star        cat
        ........... ........... ........... ........... ....w.w.... ........... .....w..... .w.......w.
        ...wwwww... ........... ..kkk.kkk.. ...www...w. ...w.w..... ...wwww.... .....w..... .ww.....ww.
        ..wpppppw.. ..www.www.. ..kwkkkwk.. ..wwwww.ww. ........... ...wwww.... ....www.... .wwwwwwwww.
        .wwpwppwpw. .wwwwwwwww. ..kkk.kkk.. .wkwwwwwww. .wwwwwwwww. ...wwww.... ....www.... .wkwwwwwkw.
        .wpwwpwwpw. .wwwwwwwww. ........... .wwwwwwwww. .wwwwwwwww. ...wwww.... wwwwwwwwwww .wwwwwwwww.
        .wpwwpwwpw. .wwwwwwwww. ....www.... ..wwwww.ww. ..wwwwwww.. ...wwwwww.. .wwwwwwwww. .wwwwkwwww.
        .wppwpwwpw. ..wwwwwww.. ..wwwwwww.. ...www...w. ..wwwwwww.. ...wwwwwww. ..wwwwwww.. .wwwkwkwww.
        .wwpppwppw. ...wwwww... .wwww.wwww. ........... ..wwwwwww.. ...wwwwwww. ..wwwwwww.. ..wwwwwww..
        ..wwwwppw.. ....www.... .ww.....ww. ..ww...ww.. ...wwwww... ...kkkkkkk. .www...www. ...wwwww...
        ...wwwww... .....w..... ........... .w..w.w..w. ........... ........... .ww.....ww. ...........
        ........... ........... ........... ........... ........... ........... ........... ...........
        """);

    /// <summary>The player's own comes first, then rivals'.</summary>
    public static readonly string[] Emblems = ["mark", "dads", "heart", "fish", "kettle", "boot", "star", "cat"];

    /// <summary>Floor, back wall, menu strips, pots.</summary>
    public Stamp Back()
    {
        var t = new Turntable(IsTurned, 2);
        t.Box(0, Length, 0, Depth + 2, 0, 3, (face, a, _, _) => face == Face.Top ? Hinoki[Unit(a, 8) == 0 ? 2 : 3] : Cedar[Lit(face)]);
        t.Box(1, Length - 1, 1, 4, 3, Roof + 4, BackWall);
        t.FrontPicture(6, 5, 34, [.. Props.OnWalls["menu strips"].Take(11)]);
        t.Box(6, 26, 5, 14, 3, 13, (face, _, _, h) => face != Face.Top && h is > 2 and < 6 ? Sumi[1] : Steel[Bright(face)]);
        t.Drum(11, 9.5, 4.4, 4.4, 13, 20, Pot(Steel, Amber));
        t.Drum(21, 9.5, 3.6, 3.6, 13, 18, Pot(Steel, Cream));
        t.Box(1, 3, 18, 20, 3, Roof, Sides(Cedar));
        t.Box(Length - 3, Length - 1, 18, 20, 3, Roof, Sides(Cedar));
        return t.Solids.ToStamp();
    }

    /// <summary>The counter in the team's colour, with a bowl before each chair.</summary>
    public Stamp Counter()
    {
        var t = new Turntable(IsTurned, 2);
        t.Box(0, Length, 22, Depth, 0, 15, Panels);
        var counter = t.Solids.ToStamp();
        foreach (int seat in (ReadOnlySpan<int>)[10, 28, 46])
        {
            var (a, b) = IsTurned ? (26, 60 - seat) : (seat, 26);
            counter = counter.With(GuestRoom.ServedBowl(Ramp == Indigo ? Indigo : Shu), a - b, (a + b) / 2 - 14);
        }
        return counter;
    }

    /// <summary>A striped cloth over the front posts.</summary>
    public Stamp Cloth()
    {
        var t = new Turntable(IsTurned, 2);
        const int from = -Eaves, to = Length + Eaves;
        if (IsTurned)
        {
            t.Solids.Between(
            [
                new(0, 1, 0, 60 - from, Face.Left), new(0, -1, 0, to - 60, Face.BackRight), new(1, 0, 0, Front, Face.Right), new(-1, 0, 0, 0, Face.BackLeft),
                new(Slope, 0, 1, Roof + Slope * Front, Face.SlopeRight), new(-Slope, 0, -1, Thickness - Roof - Slope * Front, Face.Top),
            ], (face, _, b, _) => Striped(face, 60 - b - from));
        }
        else
        {
            t.Solids.Between(
            [
                new(1, 0, 0, to, Face.Right), new(-1, 0, 0, -from, Face.BackLeft), new(0, 1, 0, Front, Face.Left), new(0, -1, 0, 0, Face.BackRight),
                new(0, Slope, 1, Roof + Slope * Front, Face.SlopeLeft), new(0, -Slope, -1, Thickness - Roof - Slope * Front, Face.Top),
            ], (face, a, _, _) => Striped(face, a - from));
        }
        return t.Solids.ToStamp();
    }

    /// <summary>The board on the cloth that tells whose stall it is.</summary>
    public Stamp Board(string emblem)
    {
        var t = new Turntable(IsTurned, 2);
        string edge = new('c', 15);
        string[] board = [edge, .. emblems[emblem].Select(row => $"cx{row.Replace('.', 'x')}xc"), edge];
        var letters = Letters.Common.With("x", Ramp, 1);
        int at = Length / 2 - 8;
        if (IsTurned)
        {
            t.Solids.WallPicture(Face.Right, 17, 60 - at - edge.Length, Roof + 19, board, 2, letters);
        }
        else
        {
            t.Solids.WallPicture(Face.Left, at, 17, Roof + 19, board, 2, letters);
        }
        return t.Solids.ToStamp();
    }

    private static Ink BackWall(Face face, double a, double b, double h) =>
        face == Face.Top ? Cedar[3] : h < 12 ? Cedar[Unit(a, 6) == 0 ? 1 : 2] : Hinoki[h < 13 ? 2 : 3];

    private Ink Panels(Face face, double a, double b, double h) =>
        face == Face.Top || h > 12 ? Hinoki[Bright(face)] : h < 2 ? Cedar[Lit(face) - 1] : Ramp[Math.Max(1, Lit(face) - (Unit(a, 14) == 13 ? 1 : 0))];

    private Ink Striped(Face face, double along)
    {
        int shade = face switch { Face.SlopeLeft => 0, Face.Left or Face.SlopeRight => 1, _ => 2 };
        return Unit(along / Stripe, 2) == 0 ? Ramp[3 - shade] : Cream[4 - shade];
    }
}
