namespace Noren.Host;

/// <summary>How many pixels a unit of the game takes in a window: the more the better, as long as all has room.</summary>
public static class UnitSize
{
    /// <summary>The least view in units.</summary>
    public const int WIDTH = 240, HEIGHT = 360;

    /// <summary>
    /// A wide view has less below each other, so it may be a little lower. On a display of 768 lines its letters are then as large in a maximised window,
    /// between title and task bar, as on the full screen.
    /// </summary>
    private const int WIDE = 480, WIDE_HEIGHT = 344;

    /// <summary>Less than one if the window is too small for the least view.</summary>
    public static float Of(int width, int height) => Math.Max(Fit(width, height, WIDTH, HEIGHT), Fit(width, height, WIDE, WIDE_HEIGHT));

    /// <summary>The least height of a view so wide.</summary>
    public static int LeastHeight(int width) => width >= WIDE ? WIDE_HEIGHT : HEIGHT;

    private static float Fit(int width, int height, int least, int leastHeight) => Math.Min((float)width / least, (float)height / leastHeight);
}
