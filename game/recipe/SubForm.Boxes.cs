namespace form;

/// <summary>The rows of recipe lists.</summary>
public partial class SubForm
{
    /// <summary>A bowl in a list, 205 by 47; without one the place where another can be added.</summary>
    /// <param name="bowl">What it is served in; null for the bowls of its own shop.</param>
    /// <param name="focus">Its name runs if it is long.</param>
    /// <param name="index">Its number on a menu.</param>
    /// <param name="entry">Where it is sold, in lists of all bowls.</param>
    public void DrawRamenuMenuBox2(Graphics g, RamenRecipe recipe, int x, int y, Bowl[] bowl, bool focus, int index, RamenEntry entry = null) =>
        throw null;

    /// <summary>A dish, a drink or a topping on a menu, 95 by 69; without one the place where another can be added.</summary>
    /// <param name="food">The shop serves dishes; the next, drinks.</param>
    public void DrawRamenSideMenuBox(Graphics g, CookMaterial material, int x, int y, bool food, bool drink) => throw null;

    /// <summary>A bowl at half size in 54 by 44.</summary>
    public static void DrawRamenThumbnail(Graphics g, RamenRecipe recipe, Bowl[] bowl, int x, int y) => throw null;

    /// <summary>Noodles in a row of 222 by 73.</summary>
    public static void DrawNoodlesList2Box(Graphics g, int x, int y, NoodlesRecipe recipe) => throw null;

    /// <summary>A soup in such a row.</summary>
    public static void DrawNoodlesList2Box(Graphics g, int x, int y, SoupRecipe recipe) => throw null;

    /// <summary>What a soup was boiled from; the name of a touched material shows above it.</summary>
    /// <param name="valueType">The touch value that chooses one.</param>
    /// <param name="value">The chosen one.</param>
    public void DrawSoupMaterialList(Graphics g, SoupRecipe recipe, int y, int width, int valueType, int value) => throw null;
}
