namespace ext.util;

/// <summary>Colours without an alpha, and how what is drawn next is mixed.</summary>
public static partial class Lib
{
    /// <summary>Sets a colour, opaque whatever its alpha.</summary>
    public static void SetColor(Graphics g, int color) => g.SetColor(GetGraphicsColor(color));

    /// <summary>The same colour, opaque.</summary>
    public static int GetGraphicsColor(int color) => color | Graphics.BLACK;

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
