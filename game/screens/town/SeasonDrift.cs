namespace form;

/// <summary>What drifts over the town: petals in spring, fireflies on summer evenings, leaves in autumn, snow in winter; or rain.</summary>
internal static class SeasonDrift
{
    private const int DROPS = 110, DROP = 7, FALL = 11, SLANT = 3;

    private const int COUNT = 28, SPRING = 0, SUMMER = 1, AUTUMN = 2;

    /// <summary>How far it drifts in ten frames, to the left and down, by season.</summary>
    private static readonly (int Left, int Down)[] ways_ = [(9, 7), (2, -1), (7, 9), (3, 8)];

    /// <param name="x">The map's place at the view's left edge: what drifts moves along with the town.</param>
    /// <param name="darkness">0 by day to 100 at night. In between some have the colours of the one and some of the other.</param>
    public static void Draw(Graphics g, Area view, int x, int y, int season, int darkness, int frame)
    {
        var (left, down) = ways_[season];
        for (int i = 0; i < COUNT; i++)
        {
            bool isDark = IsDark(i, COUNT, darkness);
            if (season == SUMMER && !isDark)
            {
                return;
            }
            // Odd numbers spread them evenly, and each is a little faster than the one before.
            int sway = (int)(4 * MathF.Sin((frame + 37 * i) * 0.08f));
            int across = Wrap(i * 197 + sway - frame * (left + i % 4) / 10 - x, view.Width), along = Wrap(i * 113 + frame * (down + i % 3) / 10 - y, view.Height);
            bool isTurned = (frame / 7 + i) % 2 == 0;
            var (width, height, color) = season switch
            {
                SPRING => (isTurned ? 3 : 2, isTurned ? 2 : 3, Palette.Sakura[isDark ? 2 : 3 + i % 2]),
                SUMMER => (2, 2, Palette.Amber[(frame / 10 + i) % 4 == 0 ? 2 : 4]),
                AUTUMN => (isTurned ? 4 : 3, isTurned ? 2 : 3, isDark ? Palette.Cedar[1] : i % 2 == 0 ? Palette.Shu[2] : Palette.Amber[2]),
                _ => (2, 2, isDark ? Palette.Steel[4] : Palette.Cream[4]),
            };
            g.FillRect(view.X + across, view.Y + along, width, height, color);
        }
    }

    /// <summary>Slanted threads under a grey light, and where they end small rings.</summary>
    public static void DrawRain(Graphics g, Area view, int x, int y, int darkness, int frame)
    {
        Lib.FillAlpha(g, true, Palette.Indigo[1], view.X, view.Y, view.Width, view.Height, 60 - 30 * darkness / 100);
        for (int i = 0; i < DROPS; i++)
        {
            int color = Palette.Steel[IsDark(i, DROPS, darkness) ? 2 : 4];
            // The squares keep drops of different speed from ever meeting all at once.
            int fallen = frame * (FALL + i % 3), across = Wrap(i * 197 + i * i * 31 - fallen / SLANT - x, view.Width);
            int along = Wrap(i * 113 + i * i * 17 + fallen - y, view.Height);
            for (int part = 0; part < DROP; part += 3)
            {
                g.FillRect(view.X + across - part / SLANT, view.Y + along + part, 1, 3, color);
            }
            if (i % 4 == 0 && (frame + i) % 9 < 3)
            {
                // The ring stays where it is while it opens.
                int begin = (frame + i) / 9, size = 2 + 2 * ((frame + i) % 9);
                g.FillRect(view.X + Wrap(i * 331 + begin * 173 - x, view.Width) - size / 2, view.Y + Wrap(i * 71 + begin * 97 - y, view.Height), size, 1, color);
            }
        }
    }

    private static bool IsDark(int index, int count, int darkness) => index * 100 < count * darkness;

    private static int Wrap(int place, int size) => (place % size + size) % size;
}
