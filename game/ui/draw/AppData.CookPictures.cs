namespace main;

/// <summary>Ladles, pans and sauces of oil, dipping and chilled noodles, filled with a soup in its own colours.</summary>
public partial class AppData
{
    public void DrawOilLadle(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
        DrawCookLadle(g, x, y, frame, soup, RESCOOK_SEB_OIL_LADLE, 1);

    public void DrawTukePan(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
        DrawCookLadle(g, x, y, frame, soup, RESCOOK_SEB_TUKE_PAN, 6);

    public void DrawHiyashiLadle(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
        DrawCookLadle(g, x, y, frame, soup, RESCOOK_SEB_HIYASHI_LADLE, 15);

    public void DrawOilSauce(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
        DrawSoupLayer(g, x, y, frame, 0, soup, RESCOOK_SEB_OIL_SAUCE, 1);

    public void DrawTukeSoup(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
        DrawSoupLayer(g, x, y, frame, 0, soup, RESCOOK_SEB_TUKE_SOUP, 10);

    public void DrawHiyashiSoup(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
        DrawSoupLayer(g, x, y, frame, 0, soup, RESCOOK_SEB_HIYASHI_SOUP, 19);

    /// <summary>Draws the vessel in layer 0 and the soup in the others.</summary>
    private void DrawCookLadle(Graphics g, float x, float y, int frame, SoupRecipe soup, int seb, int pictures)
    {
        resCook_.DrawSeb(g, x, y, seb, frame, 0);
        for (var i = 1; i < resCook_.seb[seb].GetLayersNum(); i++)
        {
            DrawSoupLayer(g, x, y, frame, i, soup, seb, pictures);
        }
    }

    /// <param name="pictures">The first of the pictures in the four colours of soups.</param>
    private void DrawSoupLayer(Graphics g, float x, float y, int frame, int layer, SoupRecipe soup, int seb, int pictures)
    {
        if (resCook_.seb[seb].Get(frame, layer) is not { IsEmpty: false, TexId: >= 0 } part)
        {
            return;
        }
        foreach (var color in soup.GetSoupColor())
        {
            if (color != -1 && soup.color_[color] > 0)
            {
                Lib.DrawPart(g, resCook_.GetImage(pictures + color), x, y, part);
            }
        }
    }
}
