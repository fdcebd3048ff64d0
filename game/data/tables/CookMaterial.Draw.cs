namespace data;

/// <summary>What all ingredients show of their level.</summary>
public abstract partial class CookMaterial
{
    protected static ResourceManager Window => apdat_.resWindow_;

    protected static ResourceManager Com => apdat_.resCom_;

    /// <summary>Draws a box with the level and the way to the next one at its foot.</summary>
    public virtual void DrawBox2(Graphics g, int x, int y, int w, int h)
    {
    }

    protected static void DrawNum(Graphics g, int seb, int value, float x, float y) =>
        apdat_.DrawNumImage(g, seb, value, x, y, 0, Graphics.ANCHOR_RIGHT);

    /// <summary>Draws the level below an icon of a shop.</summary>
    public void DrawLevel(Graphics g, float x, float y, int w, int h)
    {
        if (IsLvMax())
        {
            Window.DrawSeb(g, x - 3, y + h - 8, RESWINDOW_SEB_LV2);
            Com.DrawSeb(g, x + 9, y + h - 6, RESCOM_SEB_MAX_MINI);
            return;
        }
        Window.DrawSeb(g, x - 1, y + h - 8, RESWINDOW_SEB_LV2);
        DrawNum(g, RESCOM_SEB_NUM_MINI, lv_, x + w, y + h - 7);
    }

    /// <summary>Draws the level and the progress at the foot of a box.</summary>
    protected void DrawProgress(Graphics g, float x, float y, int w, int h)
    {
        if (IsLvMax())
        {
            Window.DrawSeb(g, x + 1, y + h - 15, RESWINDOW_SEB_LV2);
            Com.DrawSeb(g, x + 13, y + h - 15, RESCOM_SEB_MAX);
            return;
        }
        Window.DrawSeb(g, x + 3, y + h - 14, RESWINDOW_SEB_LV2);
        DrawNum(g, RESCOM_SEB_NUM_MINI, lv_, x + w - 3, y + h - 13);
        g.FillRect(x + 3, y + h - 5, w - 6, 2, Palette.Sumi[0]);
        var progress = (w - 6) * GetNextExpRatio() / 100;
        if (progress > 1)
        {
            g.FillRect(x + 3, y + h - 5, progress, 2, Palette.Teal[3]);
        }
    }

    /// <summary>Draws how many the player has.</summary>
    protected void DrawStock(Graphics g, float x, float y) => DrawNum(g, RESCOM_SEB_NUM_STOCK, GetNum(), x, y);
}
