namespace game;

/// <summary>Drawing the bowl.</summary>
public partial class RamenRecipe
{
    public void Draw(Graphics g, int x, int y) => Draw(g, x, y, GetBowl(), true);

    public void Draw(Graphics g, int x, int y, Bowl[]? bowl) => Draw(g, x, y, bowl, true);

    public void Draw(Graphics g, int x, int y, Bowl[]? bowl, bool shadow)
    {
        bowl ??= GetBowl();
        DrawPlane(g, x, y, bowl, shadow, soup_, null);
        y = GetTop(y);
        DrawNoodles(g, x, y);
        var area = Bowl.GetToppingAreaPos(mainType_);
        foreach (var topping in topping_)
        {
            topping.Draw(g, x + area[0], y + area[1]);
        }
        bowl[mainType_].DrawFront(g, x, y, soup_);
    }

    /// <summary>The bowl with its soup; with <paramref name="noodle"/> the noodles and what stands before them too.</summary>
    public void DrawPlane(Graphics g, int x, int y, Bowl[]? bowl, bool shadow, SoupRecipe soup, NoodlesRecipe? noodle)
    {
        bowl ??= GetBowl();
        bowl[mainType_].Draw(g, x, GetTop(y), soup, shadow);
        if (noodle != null)
        {
            DrawNoodles(g, x, GetTop(y), noodle);
            DrawBowlFront(g, x, y, bowl);
        }
    }

    public void DrawPlane(Graphics g, int x, int y, Bowl[]? bowl) => DrawPlane(g, x, y, bowl, true, soup_, noodles_);

    public void DrawBowlFront(Graphics g, int x, int y, Bowl[]? bowl) => DrawBowlFront(g, x, y, bowl, soup_);

    public void DrawBowlFront(Graphics g, int x, int y, Bowl[]? bowl, SoupRecipe recipe) =>
        (bowl ?? GetBowl())[mainType_].DrawFront(g, x, GetTop(y), recipe);

    /// <summary>Dipping noodles stand higher, since their cup stands before them.</summary>
    public int GetTop(int y) => mainType_ == MAIN_TYPE_TUKE ? y - 10 : y;

    /// <param name="y">After <see cref="GetTop"/>, as for toppings.</param>
    public void DrawNoodles(Graphics g, int x, int y) => DrawNoodles(g, x, y, noodles_);

    private void DrawNoodles(Graphics g, int x, int y, NoodlesRecipe noodles) =>
        apdat_.resBowl_.DrawSeb(g, x, y, Bowl.GetNoodlesSeb(mainType_), noodles.GetThickFrame());
}
