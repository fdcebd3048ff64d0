namespace Noren.Content.Art;

/// <summary>A stall of a festival, seen from the front and held by the middle of its foot. Its cooks stand between back and front.</summary>
/// <param name="IsOwn">The player's is higher than the others.</param>
public sealed record FestivalStall(int Width, Ramp Ramp, bool IsOwn = false)
{
    private const int Margin = 6, Counter = 21, Room = 16;

    private int Height => IsOwn ? 78 : 70;

    private int Base => Height + Room - 2;

    private int Top => Base - Height;

    /// <summary>A room with a shelf for bowls between two posts.</summary>
    public Stamp Back(bool isLit)
    {
        var c = new Canvas(Width + 2 * Margin, Height + Room);
        const int left = Margin;
        var wall = isLit ? Amber : Cedar;
        c.Box(left + 3, Top + 12, Width - 6, Height - 14, wall[1]);
        c.Box(left + 3, Top + 12, Width - 6, 12, wall[isLit ? 0 : 1]);
        for (int x = left + 3; x < left + Width - 3; x += 9)
        {
            c.Box(x, Top + 24, 1, Height - 24, Cedar[isLit ? 1 : 0]);
        }
        c.Box(left + 3, Top + 24, Width - 6, 2, Cedar[3]);
        foreach (int x in (ReadOnlySpan<int>)[left, left + Width - 3])
        {
            DrawPost(c, x, Top + 8, Height - 8);
        }
        var stall = new Stamp(c.ToPicture(), left + Width / 2, Base);
        for (int i = 0; 22 * i < Width - 24; i++)
        {
            stall = stall.With(GuestRoom.ServedBowl(i % 2 == 0 ? Shu : Indigo), 22 * i + 12 - Width / 2, Top - Base + (IsOwn ? 32 : 29));
        }
        return stall;
    }

    /// <summary>The counter with a pot on it.</summary>
    public Stamp Front()
    {
        var c = new Canvas(Width + 2 * Margin, Height + Room);
        int left = Margin, top = Base - Counter;
        c.Box(left - 1, top, Width + 2, Counter, Cedar[0]);
        c.Box(left, top + 1, Width, 3, Hinoki[4]);
        c.Box(left, top + 4, Width, 1, Hinoki[2]);
        c.Box(left, top + 5, Width, 12, Ramp[2]);
        c.Box(left, top + 5, Width, 1, Ramp[1]);
        for (int x = left + 8; x < left + Width - 2; x += 10)
        {
            c.Box(x, top + 6, 1, 11, Ramp[1]);
        }
        c.Box(left, top + 17, Width, 3, Cedar[1]);
        c.Box(left, top + 17, Width, 1, Cedar[2]);
        return new Stamp(c.ToPicture(), left + Width / 2, Base).With(Pot(), 0, -19);
    }

    /// <summary>Striped cloth with round flaps, wider below.</summary>
    public Stamp Awning()
    {
        int width = Width + 10, height = IsOwn ? 27 : 24, stripes = Math.Max(5, (int)Math.Round(width / 10.0) | 1);
        var c = new Canvas(width, height);
        for (int x = 0; x < width; x++)
        {
            double along = (x + .5) / width * stripes, fromMiddle = Math.Abs(along - (int)along - .5) * 2;
            int top = Math.Max(0, 5 - Math.Min(x, width - 1 - x));
            var (light, dark) = (int)along % 2 == 0 ? (Ramp[3], Ramp[2]) : (Cream[4], Cream[3]);
            c.Box(x, top, 1, height - 7 - top, fromMiddle > .8 ? dark : light);
            c.Box(x, height - 7, 1, (int)Math.Round(6 * Math.Sqrt(Math.Max(0, 1 - fromMiddle * fromMiddle * .75))), dark);
        }
        c.Box(0, height - 8, width, 1, Ramp[1]);
        c.Line();
        return new Stamp(c.ToPicture(), width / 2, Height + 2);
    }

    /// <summary>A place that nobody has taken: posts and a bare counter.</summary>
    public Stamp Frame()
    {
        var c = new Canvas(Width + 2 * Margin, Height + Room);
        const int left = Margin;
        DrawPost(c, left, Top, Height);
        DrawPost(c, left + Width - 3, Top, Height);
        c.Box(left, Top, Width, 5, Cedar[3]);
        c.Box(left, Top + 22, Width, 4, Cedar[2]);
        c.Box(left - 1, Base - Counter, Width + 2, 4, Hinoki[3]);
        c.Box(left + 3, Base - Counter + 4, Width - 6, 15, Cedar[1]);
        for (int x = left + 10; x < left + Width - 4; x += 11)
        {
            c.Box(x, Base - Counter + 4, 1, 15, Cedar[0]);
        }
        c.Line();
        return new Stamp(c.ToPicture(), left + Width / 2, Base);
    }

    private static void DrawPost(Canvas c, int x, int y, int height)
    {
        c.Box(x, y, 3, height, Cedar[2]);
        c.Box(x, y, 1, height, Cedar[3]);
        c.Box(x + 2, y, 1, height, Cedar[0]);
    }

    private static Stamp Pot()
    {
        var c = new Canvas(18, 14);
        c.Box(2, 4, 14, 9, Steel[2]);
        c.Box(3, 4, 4, 9, Steel[3]);
        c.Box(13, 4, 3, 9, Steel[1]);
        c.Fill(c.Ellipse(9, 4, 7.4, 2.6), Steel[4]);
        c.Fill(c.Ellipse(9, 4, 5.6, 1.7), Amber[2]);
        c.Line();
        return new Stamp(c.ToPicture(), 9, 13);
    }
}
