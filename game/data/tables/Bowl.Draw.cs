/*
 * Draws a bowl in two passes, so that noodles can be drawn between them: Draw paints what lies
 * behind, DrawFront what lies before. Both go through DrawLayers, which walks the first frame of
 * the layout for the bowl's type_ and hands the layers of its pass to DrawLayer, where the kind of
 * dish and the layer's TexId decide what appears. The same layouts also hold the area for
 * toppings, which GetToppingAreaPos reads out.
 */
namespace data;

public partial class Bowl
{
    /// <summary>
    /// A TexId that marks a layer as the border between the two passes instead of something to
    /// draw.
    /// </summary>
    private const int DIVIDER = -100;

    /// <summary>The layouts of the kinds of dishes, and which of their layers is where toppings may stand.</summary>
    private static readonly (int Seb, int ToppingLayer)[] LAYOUTS =
        [(RESBOWL_SEB_RAMEN, 2), (RESBOWL_SEB_OIL_BOWL, 4), (RESBOWL_SEB_TUKE_BOWL, 6), (RESBOWL_SEB_HIYASHI_BOWL, 2)];

    private static readonly int[] toppingAreaPos_ = new int[4];

    /// <summary>The noodles' animation in the bowl set, for a kind of dish.</summary>
    public static int GetNoodlesSeb(int type) => type switch
    {
        TYPE_OIL => RESBOWL_SEB_OIL_NOODLES,
        TYPE_TUKE => RESBOWL_SEB_TUKE_NOODLES,
        TYPE_HIYASHI => RESBOWL_SEB_HIYASHI_NOODLES,
        _ => RESBOWL_SEB_RAMEN_NOODLES,
    };

    public void Draw(Graphics g, int x, int y) => Draw(g, x, y, this, null, true);

    public void Draw(Graphics g, int x, int y, SoupRecipe? recipe) => Draw(g, x, y, this, recipe, true);

    public void Draw(Graphics g, int x, int y, SoupRecipe? recipe, bool shadow) => Draw(g, x, y, this, recipe, shadow);

    public static void Draw(Graphics g, int x, int y, Bowl bowl, SoupRecipe? recipe, bool shadow) =>
        bowl.DrawLayers(g, x, y, recipe, shadow && bowl.type_ != TYPE_HIYASHI, front: false);

    /// <summary>Draws what stands before the noodles.</summary>
    public void DrawFront(Graphics g, int x, int y, SoupRecipe? recipe)
    {
        // Ramen has no front pass: anything behind a divider in its layout would not be drawn.
        if (type_ != TYPE_RAMEN)
        {
            DrawLayers(g, x, y, recipe, shadow: false, front: true);
        }
    }

    /// <summary>Where toppings may stand, as {left, top, width, height}; valid until the next call.</summary>
    public static int[] GetToppingAreaPos(int type)
    {
        // Emptied first because the array is shared: a type without a layout, such as TYPE_ALL, or
        // an empty layer then gives four zeros and not the area of the call before.
        Array.Clear(toppingAreaPos_);
        if (Lib.CheckLength(LAYOUTS, type)
            && apdat_.resBowl_.seb[LAYOUTS[type].Seb].Get(0, LAYOUTS[type].ToppingLayer) is { IsEmpty: false } area)
        {
            (toppingAreaPos_[0], toppingAreaPos_[1], toppingAreaPos_[2], toppingAreaPos_[3]) = (area.X, area.Y, area.W, area.H);
        }
        return toppingAreaPos_;
    }

    /// <summary>Draws what stands behind the noodles, or before them: the layout has a divider between.</summary>
    private void DrawLayers(Graphics g, int x, int y, SoupRecipe? recipe, bool shadow, bool front)
    {
        // There is no range check here, so type_ must be one of the four kinds with a layout.
        var layout = apdat_.resBowl_.seb[LAYOUTS[type_].Seb];
        // The back pass starts by drawing, the front pass by skipping, and each divider switches
        // that over. With the layers A, divider, B, the back pass draws A and the front pass draws
        // B.
        var drawn = !front;
        for (var i = 0; i < layout.GetLayersNum(); i++)
        {
            Sprite layer = layout.Get(0, i);
            if (!layer.IsEmpty && layer.TexId == DIVIDER)
            {
                drawn = !drawn;
            }
            else if (!layer.IsEmpty && drawn)
            {
                DrawLayer(g, x, y, layer, recipe, shadow);
            }
        }
    }

    private void DrawLayer(Graphics g, int x, int y, Sprite layer, SoupRecipe? recipe, bool shadow)
    {
        // TexId stands for a role that depends on the kind of dish: 1 is soup for ramen but the
        // second bowl for dipping noodles. Pairs that aren't listed draw nothing.
        switch (type_, layer.TexId)
        {
            case (_, 0):
                DrawPicture(g, x, y, layer, imgID_);
                break;
            case (TYPE_RAMEN, 1):
                DrawSoup(g, x, y, recipe, RESBOWL_SEB_RAMEN_SOUP);
                break;
            case (TYPE_HIYASHI, 1):
                DrawSoup(g, x, y, recipe, RESBOWL_SEB_HIYASHI_SOUP);
                break;
            case (TYPE_TUKE, 1):
                DrawPicture(g, x, y, layer, imgSubID_);
                break;
            case (TYPE_TUKE, 2):
                // The soup is placed by the second bowl's layer, not by its own, so it follows
                // when that bowl is moved in the layout.
                var cup = GetCup();
                DrawSoup(g, x + cup.X, y + cup.Y, recipe, RESBOWL_SEB_TUKE_SOUP);
                break;
            case (TYPE_HIYASHI, 2):
                DrawPicture(g, x, y, layer, RESBOWL_IMG_ICE);
                break;
            // The condition holds for all three pairs, so without a shadow none of these layers is
            // drawn.
            case (TYPE_RAMEN, 2) or (TYPE_OIL, 1) or (TYPE_TUKE, 3) when shadow:
                DrawPicture(g, x, y, layer, RESBOWL_IMG_SHADOW);
                break;
            case (TYPE_TUKE, 4) when shadow:
                DrawPicture(g, x, y, layer, RESBOWL_IMG_CUP_SHADOW);
                break;
        }
    }

    private static Sprite GetCup()
    {
        var layout = apdat_.resBowl_.seb[RESBOWL_SEB_TUKE_BOWL];
        // Searched from the end, so that of several matching layers the one drawn last, on top,
        // counts.
        for (var i = layout.GetLayersNum() - 1; i >= 0; i--)
        {
            if (layout.Get(0, i) is { IsEmpty: false, TexId: 1 } cup)
            {
                return cup;
            }
        }
        return default;
    }

    private static void DrawPicture(Graphics g, int x, int y, Sprite layer, int image) =>
        Lib.DrawPart(g, apdat_.resBowl_.GetImage(image), x, y, layer);

    /// <summary>
    /// The soup is an animation of its own, whose frame is the recipe's shown colour. Without a
    /// recipe the bowl stays empty.
    /// </summary>
    private static void DrawSoup(Graphics g, int x, int y, SoupRecipe? recipe, int seb)
    {
        if (recipe == null)
        {
            return;
        }
        apdat_.resBowl_.DrawSeb(g, x, y, seb, recipe.GetShownColor());
    }
}
