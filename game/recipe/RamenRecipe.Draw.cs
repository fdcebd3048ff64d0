namespace game;

/// <summary>Drawing the bowl.</summary>
public partial class RamenRecipe
{
    public void Draw(Graphics g, int x, int y) => Draw(g, x, y, GetBowl(), true);

    public void Draw(Graphics g, int x, int y, Bowl[] bowl) => Draw(g, x, y, bowl, true);

    public void Draw(Graphics g, int x, int y, Bowl[] bowl, bool shadow) => throw null;

    /// <summary>The bowl with its soup; with <paramref name="noodle"/> the noodles and what stands before them too.</summary>
    public void DrawPlane(Graphics g, int x, int y, Bowl[] bowl, bool shadow, SoupRecipe soup, NoodlesRecipe noodle) => throw null;

    public void DrawPlane(Graphics g, int x, int y, Bowl[] bowl) => DrawPlane(g, x, y, bowl, true, soup_, noodles_);

    public void DrawBowlFront(Graphics g, int x, int y, Bowl[] bowl) => DrawBowlFront(g, x, y, bowl, soup_);

    public void DrawBowlFront(Graphics g, int x, int y, Bowl[] bowl, SoupRecipe recipe) => throw null;
}
