namespace form;

/// <summary>
/// Where everybody stands in the arena, in units of the view beside its desk. Two stalls open to the lower left and two, mirrored, to the
/// lower right: ground a runs along the first ones, b away from them.
/// </summary>
internal static class RallyPlaces
{
    private const int X = 232, Y = 112, STALL = 56;

    private const int FRONT_ROW = 106, BACK_ROW = 42;

    /// <summary>How the stalls' ground is longer than they are.</summary>
    private const int GAP = 4;

    /// <summary>The sixth who waits stands beside the fifth, and the line goes back from there.</summary>
    private const int FOLD = 5;

    public static bool IsLeft(int stall) => stall is 2 or 3;

    private static int RowOf(int stall) => stall is 0 or 3 ? FRONT_ROW : BACK_ROW;

    /// <summary>The order in which stalls are drawn, those further back first.</summary>
    public static ReadOnlySpan<int> FromTheBack => [1, 2, 0, 3];

    public static (int X, int Y) Stall(int stall) => IsLeft(stall) ? Ground(0, RowOf(stall) - GAP) : Ground(RowOf(stall), 0);

    public static (int X, int Y) Chair(int stall, int chair) => Before(stall, 10 + 18 * chair, 41);

    public static (int X, int Y) Cook(int stall, int cook) => Before(stall, 17 + 22 * cook, 15, 3);

    /// <summary>The ridge, for the pennant.</summary>
    public static (int X, int Y) Ridge(int stall) => Before(stall, 24, 0, 51);

    /// <summary>Steam rises here.</summary>
    public static (int X, int Y) Pot(int stall) => Before(stall, 12, 10, 22);

    /// <summary>Lines at the front bend into the ring; those at the back go towards the viewer, side by side.</summary>
    public static (float X, float Y) InLine(int stall, int place)
    {
        int row = place / FOLD, step = row == 0 ? place : 2 * FOLD - 1 - place;
        var (along, away) = RowOf(stall) == FRONT_ROW
            ? (66 - 0.6f * step * step - 14 * row, 62 + 14 * step)
            : (58 + 8 * (step - row), 58 + 12 * step + 8 * row);
        along += RowOf(stall);
        return IsLeft(stall) ? Ground(away, along) : Ground(along, away);
    }

    /// <summary>Judges come in here and leave.</summary>
    public static (int X, int Y) Door(bool right) => (right ? 424 : 40, 250);

    /// <summary>The way across the ring bends towards the viewer, each judge's as he likes.</summary>
    public static float Across(float x, float lane)
    {
        float half = (424 - 40) / 2f, t = (x - 40) / half - 1;
        return 250 + (225 + 60 * lane - 250) * Math.Max(1 - t * t, 0);
    }

    private static (int X, int Y) Before(int stall, float along, float away, int height = 0) => IsLeft(stall)
        ? Ground(away, RowOf(stall) + STALL - along, height) : Ground(RowOf(stall) + along, away, height);

    private static (int X, int Y) Ground(float a, float b, int height = 0) => ((int)MathF.Round(X + a - b), (int)MathF.Round(Y + (a + b) / 2 - height));
}
