namespace ext.util;

/// <summary>Colours without an alpha, and how what is drawn next is mixed.</summary>
public static partial class Lib
{
    /// <summary>0xRRGGBB; channels beyond 0 to 255 count as the nearest.</summary>
    public static int GetColorOfRGB(int r, int g, int b) => Graphics.GetColorOfRGB(r, g, b) & 0xFFFFFF;

    private static readonly int[] getGradationColorTmp_ = new int[3];

    /// <summary>Sets a colour, opaque whatever its alpha.</summary>
    public static void SetColor(Graphics g, int color) => g.SetColor(GetGraphicsColor(color));

    public static void SetGraphicsColor(Graphics g, int color) => SetColor(g, color);

    /// <summary>The same colour, opaque.</summary>
    public static int GetGraphicsColor(int color) => color | Graphics.BLACK;

    public static int[] GetGraphicsColorRGB(int color) => [color >> 16 & 255, color >> 8 & 255, color & 255];

    /// <summary>Red, green and blue between two colours; valid until the next call.</summary>
    /// <param name="ratio">How far from the first to the second, in percent.</param>
    public static int[] GetGradationColor(int startColor, int endColor, int ratio)
    {
        for (int i = 0; i < 3; i++)
        {
            int start = startColor >> 16 - 8 * i & 255, end = endColor >> 16 - 8 * i & 255;
            getGradationColorTmp_[i] = start + ratio * (end - start) / 100;
        }
        return getGradationColorTmp_;
    }

    /// <summary>Tints what is drawn next.</summary>
    public static void SetBlendColor(Graphics g, int cr, int cg, int cb) =>
        g.SetBlendMode(Graphics.BLEND_LIGHT, Graphics.GetColorOfRGB(cr, cg, cb));

    public static void ClearBlendColor(Graphics g) => g.SetBlendMode(Graphics.BLEND_NONE, 0);

    /// <summary>Draws with an opacity of 0 to 255 from now on.</summary>
    public static void SetAlpha(Graphics g, int alpha)
    {
        alpha = Math.Clamp(alpha, 0, 255);
        g.SetRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
    }

    public static void SetHalfDarkAlpha(Graphics g) => g.SetRenderMode(Graphics.OP_REPL, 128, 0);

    public static void ClearAlpha(Graphics g) => g.SetRenderMode();
}
