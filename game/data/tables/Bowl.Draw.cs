namespace data;

public partial class Bowl
{
    /// <summary>The noodles' animation in the bowl set, for a kind of dish.</summary>
    public static int GetNoodlesSeb(int type) => throw null;

    public void Draw(Graphics g, int x, int y) => Draw(g, x, y, this, null, true);

    public void Draw(Graphics g, int x, int y, SoupRecipe recipe) => Draw(g, x, y, this, recipe, true);

    public void Draw(Graphics g, int x, int y, SoupRecipe recipe, bool shadow) => Draw(g, x, y, this, recipe, shadow);

    public static void Draw(Graphics g, int x, int y, Bowl bowl, SoupRecipe recipe, bool shadow) => throw null;

    /// <summary>Draws what stands before the noodles.</summary>
    public void DrawFront(Graphics g, int x, int y, SoupRecipe recipe) => throw null;

    /// <summary>Where toppings may stand, as {left, top, width, height}; valid until the next call.</summary>
    public static int[] GetToppingAreaPos(int type) => throw null;
}
