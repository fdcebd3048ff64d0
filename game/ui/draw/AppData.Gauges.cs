namespace main;

/// <summary>Meters and gauges, and pictures that fill a strip.</summary>
public partial class AppData
{
    private const int MeterHeight = 12;

    /// <summary>Draws a meter of thin bars, each of which stands for the same share.</summary>
    /// <param name="scaleNum">How many bars.</param>
    /// <param name="reverse">It fills from the right.</param>
    public void DrawMeter(
        Graphics g, int x, int y, int value, int max, int scaleNum, bool reverse, int anchor, int height = MeterHeight)
    {
        int width = 2 * scaleNum + 3, bar = height - 8;
        x -= Lib.Check(anchor, Graphics.ANCHOR_RIGHT) ? width : Lib.Check(anchor, Graphics.ANCHOR_CENTER) ? width / 2 : 0;
        g.FillRect(x, y, width, height - 4, Palette.Sumi[0]);
        for (int i = 0; i < scaleNum; i++)
        {
            int left = x + 2 + 2 * (reverse ? scaleNum - 1 - i : i);
            int filled = max < 1 ? 0 : Math.Clamp((value * scaleNum - i * max) * bar / max, 0, bar);
            g.FillRect(left, y + 2, 1, bar, Palette.Sumi[1]);
            g.FillRect(left, y + 2 + bar - filled, 1, filled, Palette.Leaf[3]);
        }
    }

    /// <summary>Draws a gauge whose animation has its two ends, its ground and its filling.</summary>
    /// <param name="max">Without one the gauge is full.</param>
    public void DrawGauge(Graphics g, float x, float y, int w, int value, int max, Seb seb, int fillFrame = 3) =>
        DrawGauge(g, x, y, w, value, max, seb, 0, 1, 2, fillFrame);

    public void DrawGauge(
        Graphics g, float x, float y, int w, int value, int max, Seb seb, int bgLeftFrame, int bgRightFrame, int bgMiddleFrame, int fillFrame)
    {
        int left = seb.GetBRect(bgLeftFrame, 0).Width, right = seb.GetBRect(bgRightFrame, 0).Width, inner = w - left - right;
        seb.Draw(g, x, y, bgLeftFrame, -1);
        seb.Draw(g, x + w - right, y, bgRightFrame, -1);
        if (inner > 0)
        {
            DrawSeb(g, x + left, y, seb, seb.img, bgMiddleFrame, 1000, 1000, inner);
        }
        int filled = max < 1 ? inner : (int)((long)inner * Math.Clamp(value, 0, max) / max);
        if (filled > 0)
        {
            DrawSeb(g, x + left, y + 1, seb, seb.img, fillFrame, 1000, 1000, filled);
        }
    }

    /// <summary>Repeats a frame to the right; the last one may stand out.</summary>
    /// <param name="layer">-1 for all.</param>
    public void DrawLong(Graphics g, ResourceManager res, int seb, int frame, int layer, int x, int y, int w)
    {
        int step = Math.Max(res.seb[seb].GetBRect().Width, 1);
        for (int left = x; left < x + w; left += step)
        {
            res.DrawSeb(g, left, y, seb, frame, layer);
        }
    }

    /// <summary>Repeats a frame over a strip that moves: <paramref name="addX"/> may grow without end.</summary>
    public void DrawRepeat(Graphics g, ResourceManager res, int seb, int frame, int x, int y, int layer = -1, int width = 240, int addX = 0) =>
        DrawScaleRepeat(g, res, seb, frame, layer, x, y, width, addX, 1, 1);

    /// <summary>The same, stretched.</summary>
    public void DrawScaleRepeat(
        Graphics g, ResourceManager res, int seb, int frame, int layer, float x, float y, int areaW, int addX, float scaleW, float scaleH)
    {
        int step = Math.Max((int)(res.seb[seb].GetBRect().Width * scaleW), 1);
        for (int left = addX % step - 2 * step; left < areaW + 2 * step; left += step)
        {
            g.PushOrigin((int)x + left, (int)y, true);
            Lib.DrawScaleSeb(g, res, 0, 0, seb, frame, layer, scaleW, scaleH);
            g.PopOrigin();
        }
    }

    /// <summary>Draws a warm glow, if the player's drawing quality allows it.</summary>
    /// <param name="frame">How bright, from 0 to 255.</param>
    /// <param name="sizeOff">Added to its size.</param>
    public void DrawLight(Graphics g, float x, float y, int frame, int sizeOff)
    {
        if (!CheckQuality())
        {
            return;
        }
        g.SetRenderMode(Graphics.OP_ADD, Math.Clamp(frame, 0, 255), 255);
        Disc(30, Graphics.GetColorOfRGB(20, 12, 8));
        Disc(14, Graphics.GetColorOfRGB(100, 32, 24));
        Disc(8, Graphics.GetColorOfRGB(124, 48, 32));
        g.SetRenderMode();

        void Disc(int radius, int color)
        {
            radius += sizeOff;
            g.SetColor(color);
            g.FillArc(x - radius, y - radius, 2 * radius, 2 * radius, 0, 360);
        }
    }
}
