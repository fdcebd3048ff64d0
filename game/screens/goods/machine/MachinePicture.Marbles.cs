namespace form;

/// <summary>
/// Marbles on their whole way: from the cook's bowl past the nails, out of whichever bowl they met, down the chimes with a little tune, and
/// into the jar.
/// </summary>
internal sealed partial class MachinePicture
{
    private const int COLOURS = 6, TRAIL = 3, MOST = 24;

    /// <summary>Sixteen bars fall to the left; a marble takes three frames for each.</summary>
    private const int BARS = 16, BAR = 15, LAST_BAR_X = 427, FRAMES_A_BAR = 3, NOTES = 5;

    /// <summary>Its left edge in the picture.</summary>
    public const int JAR_X = 133;

    private const int JAR_Y = 298, LANTERNS = 18;

    private readonly Marble[] marbles_ = [.. Enumerable.Range(0, MOST).Select(_ => new Marble())];
    private readonly Written<int> count_ = new(count => $"{count}/{Gacha.EXP_MAX}");
    private int dropped_, stroked_ = -1;

    /// <summary>Marbles that still roll; the jar hasn't got them yet.</summary>
    private int Rolling
    {
        get
        {
            int rolling = 0;
            foreach (var marble in marbles_)
            {
                rolling += marble.Bar >= 0 ? 1 : 0;
            }
            return rolling;
        }
    }

    private int InJar => Math.Clamp(machine_.FeverCount - Rolling, 0, Gacha.EXP_MAX);

    /// <summary>Gives each marble in flight a colour and remembers where it was.</summary>
    private void StepMarbles()
    {
        foreach (var ball in machine_.Balls)
        {
            (Find(ball) ?? Take(ball))?.Remember(ball);
        }
        foreach (var marble in marbles_)
        {
            if (marble.Bar >= 0)
            {
                Roll(marble);
            }
            else if (marble.Ball != null && !machine_.Balls.Contains(marble.Ball))
            {
                marble.Ball = null;
            }
        }
    }

    private Marble? Find(Ball ball)
    {
        foreach (var marble in marbles_)
        {
            if (marble.Ball == ball)
            {
                return marble;
            }
        }
        return null;
    }

    private Marble? Take(Ball ball)
    {
        foreach (var marble in marbles_)
        {
            if (marble is { Ball: null, Bar: < 0 })
            {
                marble.Begin(ball, dropped_++ % COLOURS);
                return marble;
            }
        }
        return null;
    }

    /// <summary>A marble leaves its bowl below and lands on the bar there.</summary>
    private void RollOut(Ball ball, int hole)
    {
        if (Find(ball) is { } marble)
        {
            marble.Ball = null;
            marble.Bar = Math.Clamp((LAST_BAR_X + BAR - (FIELD_X + hole * BOWL + BOWL / 2)) / BAR, 0, BARS - 1);
            marble.Frame = -4;
        }
    }

    private void Roll(Marble marble)
    {
        marble.Frame++;
        if (marble.Frame < FRAMES_A_BAR)
        {
            return;
        }
        marble.Frame = 0;
        marble.Bar++;
        if (marble.Bar < BARS)
        {
            Hub.PlaySe(RESSND_SE_GACHA_CHIME + marble.Bar % NOTES);
        }
        else if (marble.Bar > BARS + 1)
        {
            marble.Bar = -1;
            tap_ = CAT_TAPS;
        }
    }

    private void DrawMarbles(Area field)
    {
        foreach (var marble in marbles_)
        {
            if (marble.Ball is not { } ball || ball.Y < FIELD_Y + SPOUT)
            {
                continue;
            }
            for (int i = TRAIL - 1; i >= 0; i--)
            {
                if (marble.Path[i].Y > FIELD_Y + SPOUT)
                {
                    Put(field, RESGACHA_TRAIL, marble.Path[i].X - FIELD_X, marble.Path[i].Y - FIELD_Y, i);
                }
            }
            Put(field, RESGACHA_SEB_BALL, (int)ball.X - FIELD_X, (int)ball.Y - FIELD_Y, marble.Colour);
        }
    }

    /// <summary>On the chimes each hops from bar to bar. The mouse can stroke them.</summary>
    private void DrawRolling(Area scene)
    {
        int stroked = -1;
        for (int bar = 0; bar < BARS; bar++)
        {
            stroked = scene.At(LAST_BAR_X - bar * BAR, 290, BAR, 20).IsHovered ? bar : stroked;
        }
        if (stroked != stroked_ && stroked >= 0)
        {
            Hub.PlaySe(RESSND_SE_GACHA_CHIME + stroked % NOTES);
        }
        stroked_ = stroked;
        foreach (var marble in marbles_)
        {
            // Beyond the last bar it is in the cane that leads to the jar.
            if (marble.Bar is >= 0 and < BARS && marble.Frame >= 0)
            {
                int x = LAST_BAR_X + 7 - marble.Bar * BAR - marble.Frame * BAR / FRAMES_A_BAR, hop = marble.Frame == 1 ? 4 : marble.Frame == 2 ? 3 : 0;
                Put(scene, RESGACHA_SEB_BALL, x, 292 + marble.Bar * 6 / 10 - hop, marble.Colour);
            }
        }
    }

    /// <summary>One for each marble in the jar, from below, left and right in turn.</summary>
    private void DrawLanterns(Area scene)
    {
        int lit = InJar;
        for (int lantern = 0; lantern < LANTERNS; lantern++)
        {
            int x = lantern % 2 == 0 ? 194 : 434, y = 252 - lantern / 2 * 20;
            Put(scene, RESGACHA_LANTERN, x, y, lantern < lit ? 1 : 0);
        }
    }

    /// <summary>The marbles that were bought.</summary>
    private void DrawTrough(Area scene)
    {
        for (int i = 0; i < machine_.Credit; i++)
        {
            Put(scene, RESGACHA_SEB_BALL, 381 + i % 6 * 52 / 5, 323 + i / 6 * 12, (dropped_ + i) % COLOURS);
        }
    }

    /// <summary>How full the jar is, where the jar itself isn't seen.</summary>
    public void DrawJarCount(Area place)
    {
        Put(place, RESGACHA_LANTERN, 0, -2, 1);
        place.Inset(15, 0, 0, 0).Text(count_.Of(InJar), color: Palette.Cream[4], letters: Letters.Small);
    }

    /// <summary>The jar beside the cabinet, as wide views show it.</summary>
    public void DrawJar(Area scene)
    {
        Put(scene, RESGACHA_JAR, JAR_X, JAR_Y);
        int count = InJar;
        for (int i = 0; i < count; i++)
        {
            Put(scene, RESGACHA_SEB_BALL, JAR_X + 8 + i % 4 * 10 + i / 4 % 2 * 2, JAR_Y + 43 - i / 4 * 8, i * 5 % COLOURS);
        }
        Put(scene, RESGACHA_JAR, JAR_X, JAR_Y, 1);
        scene.At(JAR_X + 9, JAR_Y + 29, 30, 11).Centred(count_.Of(count), letters: Letters.Small);
        Put(scene, RESGACHA_JAR, 165, 291, 2);
    }

    /// <summary>How a marble is seen; it has a colour and leaves a trail.</summary>
    private sealed class Marble
    {
        public readonly (int X, int Y)[] Path = new (int, int)[TRAIL];

        public Ball? Ball;

        /// <summary>The bar on which it hops; -1 while it does not.</summary>
        public int Bar = -1;

        public int Frame, Colour;

        private int x_, y_;

        public void Begin(Ball ball, int colour)
        {
            (Ball, Colour) = (ball, colour);
            (x_, y_) = (0, 0);
            Array.Clear(Path);
        }

        public void Remember(Ball ball)
        {
            (Path[2], Path[1], Path[0]) = (Path[1], Path[0], (x_, y_));
            (x_, y_) = ((int)ball.X, (int)ball.Y);
        }
    }
}
