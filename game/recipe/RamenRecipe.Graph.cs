namespace game;

/// <summary>The four parameters as a graph and as a list.</summary>
public partial class RamenRecipe
{
    public static void DrawParamGraph(Graphics g, RamenRecipe recipe, int x, int y, bool enemy) => throw null;

    public static void DrawCustomerParamGraph(Graphics g, Customer customer, int x, int y) => throw null;

    public static void DrawParamBox(Graphics g, RamenRecipe recipe, int x, int y, int w, bool enemy, bool fill) =>
        _drawParamBox(g, recipe, x, y, w, enemy, fill, true);

    public static void DrawCustomerParamBox(Graphics g, Customer customer, int x, int y, int w) =>
        _drawParamBox(g, customer, x, y, w, false, false, false);

    /// <summary>Draws the list for a bowl, a guest or nobody. True when rivals lower one of the values.</summary>
    public static bool _drawParamBox(Graphics g, object obj, int x, int y, int w, bool enemy, bool fill, bool showRank) => throw null;
}
