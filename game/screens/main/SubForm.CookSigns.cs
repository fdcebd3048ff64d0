namespace form;

/// <summary>What can be cooked, as banners and rewards show it.</summary>
public partial class SubForm
{
    /// <summary>What is made or bought: {type of the screen, frame of its picture and caption, variant of the screen}.</summary>
    public static readonly int[][] CREATE_MENU =
    [
        [TYPE_INSTANT_NOODLES_SHOP, 4, 0], [TYPE_INSTANT_NOODLES_SHOP, 5, 1], [TYPE_COOK_NOODLES_2, 0, 0], [TYPE_COOK_SOUP_2, 1, 0],
        [TYPE_COOK_RAMEN_2, 2, 0], [TYPE_RAMEN_LIST_2, 3, 0],
    ];

    private static readonly string[] createCaptions_ = ["製麺", "スープ作り", "ラーメン製作", "トッピング", "麺の卸問屋", "スープの卸問屋"];

    private static bool Has(int flag) => apdat_.player_.CheckEventFlag(flag);

    /// <summary>Whether there is something on a screen of <see cref="CREATE_MENU"/> that the player hasn't seen.</summary>
    public static bool IsCookMenuNew(int type) => type switch
    {
        TYPE_COOK_RAMEN_2 => Array.Exists(apdat_.instandNoodlesList_, IsNewStock) || Array.Exists(apdat_.instantSoupList_, IsNewStock)
            || Number(apdat_.player_.soupRecipe_, soup => soup.new_ == 0) + Number(apdat_.player_.noodlesRecipes_, noodles => noodles.new_ == 0) > 0,
        TYPE_RAMEN_LIST_2 => Array.Exists(apdat_.toppingList_, IsNewMaterial),
        TYPE_COOK_NOODLES_2 => Array.Exists(apdat_.noodlesMaterialList_, IsNewMaterial),
        TYPE_COOK_SOUP_2 => Array.Exists(apdat_.soupMaterialList_, IsNewMaterial),
        TYPE_INSTANT_NOODLES_SHOP => Array.Exists(apdat_.instandNoodlesList_, IsNewStock) || Array.Exists(apdat_.instantSoupList_, IsNewStock),
        _ => false,
    };

    /// <summary>How many there are of a kind. Menus ask in every frame, so that it takes no memory.</summary>
    private static int Number<T>(Vector<T> list, Predicate<T> isWanted)
    {
        int number = 0;
        foreach (var element in list)
        {
            number += isWanted(element) ? 1 : 0;
        }
        return number;
    }

    private static bool IsNewStock(BaseDataExt goods) => goods.stockFlag_ == 0 && goods.stockNew_ == 0;

    private static bool IsNewMaterial(BaseDataExt material) => (material.GetNum() > 0 || material.stockFlag_ == 0) && material.new_ == 0;

    /// <summary>A picture of what is made, with its name below.</summary>
    /// <param name="info">A row of <see cref="CREATE_MENU"/>.</param>
    /// <param name="touchValue">Its place in the grid of the menu; -1 if it can't be touched.</param>
    /// <param name="check">The name stands at the upper edge, else lower.</param>
    public void DrawCreateButton(Graphics g, int x, int y, int[] info, bool focus, int touchValue, bool check = true)
    {
        apdat_.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_MENU_CREATE_BUTTON_BACK, info[1]);
        DrawCreateCaption(g, createCaptions_[info[1]], x + 5, check ? y + 24 : y + 30, 87, focus);
        if (touchValue != -1)
        {
            AddTouch(g, x, y, 97, 45, Drug(Tv(GameView.VALUE_MAIN_MENU_CREATE, touchValue), 1));
        }
        DrawFinger(g, x + 95, y + 22, focus);
    }

    private static void DrawCreateCaption(Graphics g, string text, int x, int y, int w, bool focus)
    {
        int bar = focus ? RESWINDOW_SEB_MAIN_MENU_CREATE_BUTTON_FOCUS : RESWINDOW_SEB_MENU_CREATE_BUTTON;
        Lib.DrawWide(g, apdat_.resWindow_, bar, x, y, w);
        TextLayout.Draw(g, text, x + 4, y + 1, w - 8, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }
}
