namespace form;

/// <summary>The boxes that recipe screens show a bowl's figures in.</summary>
public partial class SubForm
{
    /// <summary>The colours of <see cref="DrawStateBack"/>.</summary>
    public const int SOUP_STATE_BACK_COLOR_BLUE = 0, SOUP_STATE_BACK_COLOR_BROWN = 1, SOUP_STATE_BACK_COLOR_YELLOW = 2,
        SOUP_STATE_BACK_COLOR_RED = 3;

    /// <summary>What a bowl sells for and costs, in two rows.</summary>
    public static void DrawPriceBox(Graphics g, int x, int y, int salePrice, int costPrice, int step = 23) => throw null;

    /// <summary>The small plate behind a figure, in one of four colours.</summary>
    public static void DrawStateBack(Graphics g, int x, int y, int w, int h, int color) => throw null;

    /// <summary>The same in the size of a soup's figures.</summary>
    public static void DrawSoupStateBack(Graphics g, int x, int y, int color) => DrawStateBack(g, x, y, 51, 31, color);

    /// <summary>How hard a bowl is to cook; 0 without one.</summary>
    /// <param name="before">How hard it was before it was changed: less is marked as a gain.</param>
    public void DrawRamenDifficultBox(Graphics g, int x, int y, RamenRecipe recipe, int w = 82, int before = int.MinValue) => throw null;

    /// <summary>What a topping adds to that; nothing if it adds nothing.</summary>
    public void DrawToppingDifficultBox(Graphics g, int x, int y, ToppingMaterial topping, int w = 82) => throw null;

    /// <summary>Price, taste, charm and cost of a bowl; zeros without one.</summary>
    /// <param name="enemy">As rival shops lower them.</param>
    /// <param name="step">From row to row.</param>
    public void DrawRamenParamBox(Graphics g, int x, int y, RamenRecipe recipe, bool enemy, bool showCost = true, int step = 18) => throw null;

    /// <summary>What a topping adds to them.</summary>
    public void DrawToppingParamBox(Graphics g, int x, int y, ToppingMaterial topping, int step = 18) => throw null;

    /// <summary>The box at the foot of lists of bowls. It has two pages.</summary>
    /// <param name="valueType">The touch value that turns the page.</param>
    /// <param name="front">It can be turned.</param>
    public void DrawRamenParamBox(Graphics g, RamenRecipe recipe, int valueType, int page, bool front = true) => throw null;

    /// <summary>The button that leads to a bowl's skills; answers its area, valid until the next call.</summary>
    /// <param name="full">As high as an explanation.</param>
    public static int[] DrawSkillBox(Graphics g, int x, int y, bool full) => throw null;
}
