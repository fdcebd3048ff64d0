namespace main;

/// <summary>Ladles, pans and sauces of oil, dipping and chilled noodles, filled with a soup in its own colours.</summary>
public partial class AppData
{
    /// <summary>The pictures of liquids in the four colours of soups.</summary>
    public static readonly int[] OIL_SAUCE_LIST = FourFrom(RESCOOK_IMG_OIL_SAUCE), TUKE_PAN_SOUP_LIST = FourFrom(RESCOOK_IMG_TUKE_PAN_SOUP),
        TUKE_SOUP_LIST = FourFrom(RESCOOK_IMG_TUKE_SOUP), HIYASHI_SOUP_LADLE_LIST = FourFrom(RESCOOK_IMG_HIYASHI_SOUP_LADLE),
        HIYASHI_SOUP_LIST = FourFrom(RESCOOK_IMG_HIYASHI_SOUP);

    private static int[] FourFrom(int first) => [first, first + 1, first + 2, first + 3];

    public void DrawOilLadle(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
        DrawCookLadle(g, x, y, frame, soup, RESCOOK_SEB_OIL_LADLE, OIL_SAUCE_LIST);

    public void DrawTukePan(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
        DrawCookLadle(g, x, y, frame, soup, RESCOOK_SEB_TUKE_PAN, TUKE_PAN_SOUP_LIST);

    public void DrawHiyashiLadle(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
        DrawCookLadle(g, x, y, frame, soup, RESCOOK_SEB_HIYASHI_LADLE, HIYASHI_SOUP_LADLE_LIST);

    public void DrawOilSauce(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
        DrawCookSoup(g, x, y, frame, soup, RESCOOK_SEB_OIL_SAUCE, OIL_SAUCE_LIST);

    public void DrawTukeSoup(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
        DrawCookSoup(g, x, y, frame, soup, RESCOOK_SEB_TUKE_SOUP, TUKE_SOUP_LIST);

    public void DrawHiyashiSoup(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
        DrawCookSoup(g, x, y, frame, soup, RESCOOK_SEB_HIYASHI_SOUP, HIYASHI_SOUP_LIST);

    /// <summary>Draws the vessel in layer 0 and the soup in the others.</summary>
    public void DrawCookLadle(Graphics g, float x, float y, int frame, SoupRecipe soup, int seb, int[] imgList)
    {
        resCook_.DrawSeb(g, x, y, seb, frame, 0);
        for (var i = 1; i < resCook_.seb[seb].GetLayersNum(); i++)
        {
            DrawSoupLayer(g, x, y, frame, i, soup, seb, imgList);
        }
    }

    /// <summary>Draws a soup without a vessel.</summary>
    public void DrawCookSoup(Graphics g, float x, float y, int frame, SoupRecipe soup, int seb, int[] imgList) =>
        DrawSoupLayer(g, x, y, frame, 0, soup, seb, imgList);

    private void DrawSoupLayer(Graphics g, float x, float y, int frame, int layer, SoupRecipe soup, int seb, int[] imgList)
    {
        if (resCook_.seb[seb].Get(frame, layer) is not { IsEmpty: false, TexId: >= 0 } part)
        {
            return;
        }
        foreach (var color in soup.GetSoupColor())
        {
            if (color != -1 && soup.color_[color] > 0)
            {
                Lib.DrawPart(g, resCook_.GetImage(imgList[color]), x, y, part);
            }
        }
    }
}
