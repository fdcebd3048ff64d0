namespace game;

public partial class SoupRecipe
{
    private static readonly int[] soupColor_ = new int[2];

    public int[] GetSoupColor() => GetSoupColor(color_);

    /// <summary>The two strongest colours, the strongest last; valid until the next call.</summary>
    public static int[] GetSoupColor(int[] color)
    {
        int strongest = GetStrongest(color, -1), second = GetStrongest(color, strongest);
        (soupColor_[0], soupColor_[1]) = color[second] < color[strongest] ? (second, strongest) : (strongest, second);
        return soupColor_;
    }

    public void DrawSoup(Graphics g, int x, int y) => DrawSoup(g, x, y, 255);

    public void DrawSoup(Graphics g, int x, int y, int alpha) => DrawSoup(g, x, y, alpha, color_);

    public static void DrawSoup(Graphics g, int x, int y, int alpha, int[] c)
    {
        apdat_.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_SOUP, 0, 0);
        g.PushRenderMode();
        Lib.SetAlpha(g, alpha);
        foreach (var color in GetSoupColor(c))
        {
            if (c[color] != 0)
            {
                apdat_.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_SOUP, color, 1);
            }
        }
        g.PopRenderMode();
        apdat_.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_SOUP, 0, 2);
    }

    public void DrawFeatureBox(Graphics g, int x, int y, int width) => DrawFeatureBox(g, x, y, width, GetFeatureIndex());

    public static void DrawFeatureBox(Graphics g, int x, int y, int width, int index)
    {
        x += (width - 74) / 2;
        if (!Language.Japanese())
        {
            TextLayout.Draw(
                g, MyFormBase.LT("<0>スープ", PARAM_BASE_NAMES[index]), x + 3, y + 2, 68, 13, AppData.COLOR_FONT_BLACK, 0,
                Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
            return;
        }
        apdat_.DrawWord(g, x + 4, y + 2, RESWINDOW_SEB_SOUP_STATE_FONT, index);
        apdat_.DrawWord(g, x + 36, y + 3, RESWINDOW_SEB_SOUP_FONT);
    }

    /// <summary>The colour with the largest share apart from one, the first of equals.</summary>
    private static int GetStrongest(int[] color, int except)
    {
        var strongest = except == 0 ? 1 : 0;
        for (var i = strongest + 1; i < color.Length; i++)
        {
            if (i != except && color[i] > color[strongest])
            {
                strongest = i;
            }
        }
        return strongest;
    }
}
