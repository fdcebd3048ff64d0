namespace form;

/// <summary>What drifts over the town: petals in spring, fireflies on summer evenings, leaves in autumn, snow in winter.</summary>
internal static class SeasonDrift
{
    private const int COUNT = 28, SPRING = 0, SUMMER = 1, AUTUMN = 2;

    /// <summary>How far it drifts in ten frames, to the left and down, by season.</summary>
    private static readonly (int Left, int Down)[] ways_ = [(9, 7), (2, -1), (7, 9), (3, 8)];

    /// <param name="x">The map's place at the view's left edge: what drifts moves along with the town.</param>
    public static void Draw(Graphics g, Area view, int x, int y, int season, bool isDark, int frame)
    {
        if (season == SUMMER && !isDark)
        {
            return;
        }
        var (left, down) = ways_[season];
        for (int i = 0; i < COUNT; i++)
        {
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

    private static int Wrap(int place, int size) => (place % size + size) % size;
}
