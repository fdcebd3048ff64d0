using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>The truck that drives on boards, its kitchen open to one side and a bowl on its roof. Each way is built anew, so that the light stays right.</summary>
public sealed class FoodTruck
{
    /// <summary>Room for it on the ground, and its body within.</summary>
    private const int Long = 38, Wide = 20, Back = 3, Kitchen = 24, Front = 33, Near = 3, Far = 16;

    private readonly Solids solids;
    private readonly Ramp ramp;
    private readonly bool isAlongA, isAway;

    private FoodTruck(Ramp ramp, bool isAlongA, bool isAway, int bounce)
    {
        (this.ramp, this.isAlongA, this.isAway) = (ramp, isAlongA, isAway);
        solids = isAlongA ? new Solids(Long, Wide, 60) : new Solids(Wide, Long, 60);
        Wheels();
        Body(3 + bounce);
        Bowl(23 + bounce);
    }

    private enum Side
    {
        Top,
        Flank,
        End,
    }

    /// <summary>What a part looks like in the light of the lower left: the side, and the units from the back and from the ground of the part.</summary>
    private delegate Ink Look(Side side, double along, double across, double up);

    /// <param name="way">0 to the upper right, then on to the right.</param>
    public static Stamp Draw(Ramp ramp, int way, int bounce = 0)
    {
        bool isAlongA = way is 1 or 3;
        var stamp = new FoodTruck(ramp, isAlongA, way is 0 or 3, bounce).solids.ToStamp();
        int w = isAlongA ? Long : Wide, d = isAlongA ? Wide : Long;
        return (stamp with { X = stamp.X + (w - d) / 2, Y = stamp.Y + (w + d) / 4 }).Trimmed();
    }

    /// <summary>The same with a thin light edge, for the one that moves.</summary>
    public static Stamp Lit(Stamp truck)
    {
        var old = truck.Picture;
        var picture = new Picture(old.Width + 2, old.Height + 2);
        for (int i = 0; i < picture.Pixels.Length; i++)
        {
            var (x, y) = (i % picture.Width - 1, i / picture.Width - 1);
            picture.Pixels[i] = IsFull(x, y) ? old.Pixels[y * old.Width + x] : IsFull(x - 1, y) || IsFull(x + 1, y) || IsFull(x, y - 1) || IsFull(x, y + 1) ? Cream[4].Colour : 0;
        }
        return new Stamp(picture, truck.X + 1, truck.Y + 1);

        bool IsFull(int x, int y) => (uint)x < (uint)old.Width && (uint)y < (uint)old.Height && old.Pixels[y * old.Width + x] >> 24 == 255;
    }

    public static void Icon(Canvas c, Ramp ramp)
    {
        c.Box(1, 3, 10, 9, ramp[2]);
        c.Box(1, 3, 10, 1, ramp[3]);
        c.Box(2, 5, 8, 3, Amber[3]);
        c.Box(2, 8, 8, 2, Cream[4]);
        c.Body(c.Polygon((11, 5), (14, 5), (15.6, 8), (15.6, 12), (11, 12)), ramp[2]);
        c.Box(12, 6, 2, 2, Indigo[4]);
        foreach (double x in (ReadOnlySpan<double>)[4, 12.5])
        {
            c.Fill(c.Disc(x, 12.6, 2.3), Sumi[1]);
            c.Fill(c.Disc(x, 12.6, .9), Steel[3]);
        }
    }

    private void Wheels()
    {
        foreach (int wheel in (ReadOnlySpan<int>)[7, 25])
        {
            Box(wheel, wheel + 5, 13, 17, 0, 5, (side, along, _, up) => side == Side.Flank && along is > 1 and < 4 && up is > 1 and < 4 ? Steel[3] : Sumi[1], false);
        }
    }

    private void Body(int floor)
    {
        Box(Back, Front, Near, Far, floor, floor + 3, (side, _, _, _) => ramp[side == Side.Top ? 3 : 2]);
        Box(Back, Kitchen, Near, Far, floor + 3, floor + 18, Counter);
        Box(Kitchen, Front, Near, Far, floor + 3, floor + 13, Cabin);
        Box(Back - 1, Kitchen + 1, Near - 1, Far + 1, floor + 18, floor + 20, (side, _, _, _) => ramp[side == Side.Top ? 3 : 2]);
    }

    /// <summary>The cook behind his counter, under a short curtain.</summary>
    private Ink Counter(Side side, double along, double across, double up) => (side, up) switch
    {
        (Side.Top, _) => ramp[3],
        (Side.End, _) => up is > 6 and < 11 && across is > 3 and < 10 ? Indigo[3] : Cream[4],
        _ when along is < 1.5 or > 19.5 || up > 14 => ramp[2],
        (_, < 5) => Unit(along, 4) < 2 ? Cream[4] : ramp[2],
        (_, < 6) => Cedar[3],
        (_, < 10.5) => along is > 7 and < 12 ? up > 8.5 ? Cream[4] : Skin[3] : Amber[3],
        (_, < 11.5) => Indigo[4],
        _ => Unit(along) is 6 or 13 ? Indigo[1] : along is > 8 and < 11.5 && up < 13.6 ? Cream[4] : Indigo[2],
    };

    private Ink Cabin(Side side, double along, double across, double up) => side switch
    {
        Side.Top => ramp[4],
        Side.Flank when up is > 4 and < 9 && along is > 2 and < 7 => Indigo[4],
        Side.End when up is > 4 and < 9 && across is > 1.5 and < 11.5 => Indigo[4],
        Side.End when up < 2.5 && across is (> 1 and < 3.5) or (> 9.5 and < 12) => Amber[4],
        _ => ramp[2],
    };

    private void Bowl(int roof)
    {
        double along = Place((Back + Kitchen) / 2.0), across = (Near + Far) / 2.0;
        var (a, b) = isAlongA ? (along, across) : (across, along);
        solids.Drum(a, b, 3.2, 3.2, roof, roof + 1, Round(ramp));
        solids.Drum(a, b, 4, 7.4, roof + 1, roof + 8, (face, x, y, up) =>
            face == Face.Top ? Soup(x, y) : up is > 4 and < 5.2 ? Cream[4] : Round(ramp)(face, x, y, up));
    }

    /// <summary>Soup with an egg and a slice of naruto.</summary>
    private static Ink Soup(double a, double b) =>
        a * a + b * b > .64 || Math.Pow(a - .25, 2) + Math.Pow(b + .3, 2) < .1 ? Cream[4]
        : Math.Pow(a + .35, 2) + Math.Pow(b - .2, 2) < .07 ? Sakura[2]
        : Amber[a < b ? 3 : 2];

    /// <summary>Where something lies that is so far from the truck's back.</summary>
    private double Place(double fromBack) => isAway ? Long - 2 - fromBack : fromBack;

    private void Box(int back, int front, int near, int far, int foot, int top, Look look, bool lined = true)
    {
        int start = (int)Place(isAway ? front : back), end = (int)Place(isAway ? back : front);
        Surface surface = (face, a, b, up) =>
        {
            var (along, across) = isAlongA ? (a, b) : (b, a);
            var side = face == Face.Top ? Side.Top : face == Face.Left == isAlongA ? Side.Flank : Side.End;
            var ink = look(side, isAway ? end - start - along : along, across, up);
            return face == Face.Right ? ink.Darker() : ink;
        };
        if (isAlongA)
        {
            solids.Box(start, end, near, far, foot, top, surface, lined);
        }
        else
        {
            solids.Box(near, far, start, end, foot, top, surface, lined);
        }
    }
}
