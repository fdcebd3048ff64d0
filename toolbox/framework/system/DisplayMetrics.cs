using Noren.Host;

namespace zanvo.vexa.util;

/// <summary>The measures of the display.</summary>
public static class DisplayMetrics
{
    public const float Density = 1.6f;
    public const float ScaledDensity = 1.6f;
    public const int DensityDPI = 240;

    public static int WidthPixels => Machine.Window.Width;

    public static int HeightPixels => Machine.Window.Height;
}
