namespace ext.util;

/// <summary>Boxes, patterns and lines that are drawn by code. They keep to whole pixels and flat colours like the pictures.</summary>
public static partial class Lib
{
    /// <summary>Draws a box's content at its corner.</summary>
    public delegate void FuncBox(float w, float h);

    /// <summary>The shades that a gradient is made of, like those of a ramp.</summary>
    private const int GradationSteps = 5;

    /// <summary>Fills from one colour at the top to another at the bottom, in a few flat bands.</summary>
    /// <param name="step">Means nothing.</param>
    public static void FillGradationRectV(Graphics g, float x, float y, float w, float h, int startColor, int endColor, int step = 1)
    {
        var bands = Math.Min(GradationSteps, (int)h);
        for (int i = 0, top = 0; i < bands && w > 0; i++)
        {
            var bottom = (int)(h * (i + 1) / bands);
            g.FillRect(x, y + top, w, bottom - top, Between(startColor, endColor, i, bands - 1));
            top = bottom;
        }
    }

    /// <summary>The same from left to right.</summary>
    public static void FillGradationRectU(Graphics g, float x, float y, float w, float h, int startColor, int endColor, int step = 1)
    {
        var bands = Math.Min(GradationSteps, (int)w);
        for (int i = 0, left = 0; i < bands && h > 0; i++)
        {
            var right = (int)(w * (i + 1) / bands);
            g.FillRect(x + left, y, right - left, h, Between(startColor, endColor, i, bands - 1));
            left = right;
        }
    }

    /// <summary>Draws a frame a colour, from the outside in; the last one fills the box.</summary>
    /// <param name="shadow">The colour one pixel further right and down; -1 for none.</param>
    public static void DrawBox(Graphics g, float x, float y, float w, float h, int[] color, int shadow = -1)
    {
        if (shadow != -1)
        {
            SetColor(g, shadow);
            g.DrawRect2(x + 1, y + 1, w, h);
        }
        for (var i = 0; i < color.Length; i++)
        {
            SetColor(g, color[i]);
            if (i < color.Length - 1)
            {
                g.DrawRect2(x + i, y + i, w - 2 * i, h - 2 * i);
            }
            else
            {
                g.FillRect(x + i, y + i, w - 2 * i, h - 2 * i);
            }
        }
    }

    /// <summary>Fills with an opacity if the player's drawing quality allows it, or anyway with <paramref name="force"/>.</summary>
    public static void FillAlpha(Graphics g, bool force, int color, float x, float y, float w, float h, int alpha = 128)
    {
        if (force || apdat_.CheckQuality())
        {
            SetAlpha(g, alpha);
            SetColor(g, color);
            g.FillRect(x, y, w, h);
            ClearAlpha(g);
        }
    }

    public static void FillAlpha(Graphics g, int color, float x, float y, float w, float h, int alpha = 128) =>
        FillAlpha(g, false, color, x, y, w, h, alpha);

    /// <summary>Fills a rectangle with slanted corners.</summary>
    public static void FillCut(Graphics g, int x, int y, int w, int h, int cut, int color)
    {
        for (var inset = cut; inset >= 0; inset--)
        {
            g.FillRect(x + inset, y + cut - inset, w - 2 * inset, h - 2 * (cut - inset), color);
        }
    }

    /// <summary>Draws a wooden tag, on which something to choose or to press is written.</summary>
    public static void DrawTag(Graphics g, int x, int y, int w, int h, int[] ramp)
    {
        FillCut(g, x, y, w, h, 2, ramp[0]);
        FillCut(g, x + 1, y + 1, w - 2, h - 2, 1, ramp[1]);
        FillCut(g, x + 1, y + 1, w - 2, h - 4, 1, ramp[3]);
        g.FillRect(x + 2, y + 1, w - 4, 1, ramp[4]);
    }

    /// <summary>A line of single pixels, both ends included.</summary>
    public static void DrawLine(Graphics g, float x1, float y1, float x2, float y2)
    {
        int width = (int)Math.Abs(x2 - x1), height = (int)Math.Abs(y2 - y1), steps = Math.Max(width, height);
        if (width == 0 || height == 0)
        {
            g.FillRect(Math.Min(x1, x2), Math.Min(y1, y2), width + 1, height + 1);
            return;
        }
        for (var i = 0; i <= steps; i++)
        {
            var way = (float)i / steps;
            g.FillRect((int)(x1 + way * width * Math.Sign(x2 - x1)), (int)(y1 + way * height * Math.Sign(y2 - y1)), 1, 1);
        }
    }

    private static int Between(int from, int to, int at, int length)
    {
        var color = 0;
        for (var shift = 0; shift < 24; shift += 8)
        {
            int start = from >> shift & 255, end = to >> shift & 255;
            color |= (length < 1 ? start : start + (end - start) * at / length) << shift;
        }
        return color | Graphics.BLACK;
    }
}
