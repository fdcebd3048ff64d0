namespace form;

/// <summary>
/// Fireworks over a festival, drawn dot by dot: a rocket climbs, opens, hangs and goes out from the middle. Now and then the sky writes the
/// player's mark in a slice of naruto.
/// </summary>
internal sealed class Fireworks
{
    private const int CLIMB = 16, OPEN = 8, HANG = 10, FADE = 12, LIFE = CLIMB + OPEN + HANG + FADE;

    /// <summary>Steps between two rockets, and how many are in the sky at once.</summary>
    private const int PAUSE = 13, MOST = 5;

    /// <summary>Every so many rockets it is the mark, which stands longer over the player's stall.</summary>
    private const int MARK = 9, MARK_HANG = 50;

    private const int GROUND = 150, MARK_X = 104, MARK_Y = 52, MARK_SIZE = 82, GLOW = 60;

    /// <summary>Those with a greater radius are heard, and the mark.</summary>
    private const int HEARD = 30;

    private static readonly int[][] ramps_ = [Palette.Teal, Palette.Amber, Palette.Sakura, Palette.Indigo, Palette.Shu];

    /// <summary>Where the rockets open, each with its size.</summary>
    private static readonly (int X, int Y, int Radius)[] places_ = [(330, 50, 42), (274, 26, 18), (398, 40, 24), (26, 26, 17), (186, 34, 26), (352, 30, 30), (60, 44, 26), (240, 40, 22)];

    /// <summary>The brush stroke of the mark, on 48 by 48.</summary>
    private static readonly (float X, float Y)[] stroke_ = Curve(
        [(26, 11), (24, 22), (19, 32), (12, 37), (6.5f, 31), (7, 20), (15, 10.5f), (27, 7.5f), (38, 13), (41.5f, 24), (37, 35), (28, 41.5f)]);

    private readonly (int Number, int Age)[] rockets_ = new (int, int)[MOST];
    private int tick_, number_;

    public Fireworks() => Array.Fill(rockets_, (0, LIFE + MARK_HANG));

    /// <param name="isOn">New ones may start.</param>
    /// <param name="isFrenzy">They start twice as often.</param>
    /// <returns>Whether one opens that is heard.</returns>
    public bool Step(bool isOn, bool isFrenzy)
    {
        bool isHeard = false;
        for (int i = 0; i < MOST; i++)
        {
            isHeard |= ++rockets_[i].Age == CLIMB && (IsMark(rockets_[i].Number) || places_[rockets_[i].Number % places_.Length].Radius > HEARD);
        }
        if (!isOn || ++tick_ < (isFrenzy ? PAUSE / 2 : PAUSE))
        {
            return isHeard;
        }
        int free = Array.FindIndex(rockets_, static rocket => rocket.Age >= LifeOf(rocket.Number));
        if (free >= 0)
        {
            rockets_[free] = (number_++, 0);
            tick_ = 0;
        }
        return isHeard;
    }

    /// <summary>The sky is lighter behind the mark.</summary>
    public void DrawGlow(Graphics g, int left, int top)
    {
        foreach (var (number, age) in rockets_)
        {
            if (!IsMark(number) || age < CLIMB || age >= LifeOf(number))
            {
                continue;
            }
            int radius = (int)(GLOW * Math.Min((age - CLIMB + 1f) / OPEN, 1) * (1 - Fading(number, age)));
            for (int y = -radius; y < radius; y++)
            {
                int half = (int)MathF.Sqrt(radius * radius - y * y);
                g.FillRect(left + MARK_X - half, top + MARK_Y + y, 2 * half, 1, Palette.Indigo[1]);
            }
        }
    }

    public void Draw(Graphics g, int left, int top)
    {
        foreach (var (number, age) in rockets_)
        {
            if (age >= LifeOf(number))
            {
                continue;
            }
            var (x, y, radius) = IsMark(number) ? (MARK_X, MARK_Y, 0) : places_[number % places_.Length];
            (x, y) = (left + x, top + y);
            if (age < CLIMB)
            {
                DrawRocket(g, x, y, top + GROUND, age);
            }
            else if (IsMark(number))
            {
                DrawMark(g, x, y, Math.Min((age - CLIMB + 1f) / OPEN, 1), Fading(number, age));
            }
            else
            {
                DrawBurst(g, x, y, radius * Math.Min((age - CLIMB + 1f) / OPEN, 1), ramps_[number % ramps_.Length], number, Fading(number, age));
            }
        }
    }

    private static bool IsMark(int number) => number % MARK == 1;

    private static int LifeOf(int number) => LIFE + (IsMark(number) ? MARK_HANG : 0);

    /// <summary>How much of it has gone out, from 0 to 1.</summary>
    private static float Fading(int number, int age) => Math.Clamp((age - LifeOf(number) + FADE) / (float)FADE, 0, 1);

    private static void DrawRocket(Graphics g, int x, int y, int from, int age)
    {
        int head = from + (y - from) * age / CLIMB;
        for (int i = 0; i < 30 && head + i < from; i++)
        {
            g.FillRect(x - i * i / 250, head + i, 1, 1, Palette.Amber[i < 8 ? 3 : i < 20 ? 2 : 1]);
        }
        g.FillRect(x, head - 1, 2, 2, Palette.Cream[4]);
    }

    /// <summary>Every star has a tail that is darker towards the middle, and falls a little.</summary>
    private static void DrawBurst(Graphics g, int x, int y, float radius, int[] ramp, int number, float faded)
    {
        int rays = radius > 30 ? 24 : 16;
        for (int ray = 0; ray < rays; ray++)
        {
            float turn = MathF.Tau * ray / rays + number * 0.1f, length = ray % 2 == 0 ? radius * 0.86f : radius;
            float cos = MathF.Cos(turn), sin = MathF.Sin(turn);
            for (float way = length * Math.Max(0.42f, faded); way < length; way += way < length * 0.62f ? 2 : 1)
            {
                float t = way / length;
                g.FillRect((int)(x + cos * way), (int)(y + sin * way + 0.1f * radius * t * t), 1, 1, ramp[t < 0.62f ? 1 : t < 0.85f ? 2 : 3]);
            }
            g.FillRect((int)(x + cos * length), (int)(y + sin * length + 0.1f * radius), 2, 2, ramp[4]);
        }
    }

    /// <summary>Twelve lobes round the letter, before a lighter sky.</summary>
    private static void DrawMark(Graphics g, int x, int y, float opened, float faded)
    {
        float size = MARK_SIZE / 68f * opened;
        for (int lobe = 0; lobe < 12; lobe++)
        {
            float turn = lobe * MathF.PI / 6 + 0.26f, middleX = x + 28 * size * MathF.Cos(turn), middleY = y + 28 * size * MathF.Sin(turn);
            for (int dot = 0; dot < 6 && faded < 1; dot++)
            {
                float bend = -1.5f + 0.6f * dot, dotX = middleX + 5.8f * size * MathF.Cos(turn + bend), dotY = middleY + 5.8f * size * MathF.Sin(turn + bend);
                for (int tail = dot is 0 or 5 ? 0 : (int)(9 * (1 - faded)); tail >= 3; tail--)
                {
                    float way = turn + 0.4f * bend;
                    g.FillRect((int)(dotX + tail * MathF.Cos(way)), (int)(dotY + tail * MathF.Sin(way)), 1, 1, Palette.Amber[tail > 6 ? 1 : tail > 4 ? 2 : 3]);
                }
                g.FillRect((int)dotX, (int)dotY, 2, 2, Palette.Cream[4]);
            }
        }
        for (int i = (int)(stroke_.Length * faded); i < stroke_.Length * opened; i++)
        {
            int dotX = (int)(x + (stroke_[i].X - 24) * size * 1.04f), dotY = (int)(y + (stroke_[i].Y - 24.5f) * size * 1.04f);
            g.FillRect(dotX - 1, dotY, 4, 2, Palette.Sakura[2]);
            g.FillRect(dotX, dotY - 1, 2, 4, Palette.Sakura[2]);
            g.FillRect(dotX, dotY, 2, 2, Palette.Sakura[4]);
        }
    }

    /// <summary>A smooth curve through some points, as dots that stand equally far apart.</summary>
    private static (float X, float Y)[] Curve((float X, float Y)[] points)
    {
        const float gap = 3;
        List<(float X, float Y)> dots = [points[0]];
        for (int i = 0; i < points.Length - 1; i++)
        {
            var (a, b, c, d) = (points[Math.Max(i - 1, 0)], points[i], points[i + 1], points[Math.Min(i + 2, points.Length - 1)]);
            for (float t = 0; t < 1; t += 0.05f)
            {
                var (x, y) = (Between(a.X, b.X, c.X, d.X, t), Between(a.Y, b.Y, c.Y, d.Y, t));
                if (MathF.Sqrt((x - dots[^1].X) * (x - dots[^1].X) + (y - dots[^1].Y) * (y - dots[^1].Y)) >= gap)
                {
                    dots.Add((x, y));
                }
            }
        }
        return [.. dots];
    }

    private static float Between(float a, float b, float c, float d, float t) =>
        0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
}
