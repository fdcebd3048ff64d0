/*
 * Describes one of the goods in a box: picture, rarity and level on the left, and figures that
 * depend on the kind of material on the right. DrawShopBox draws the common part and then picks
 * one helper by type. The helpers all start at the same point and fill a field about 160 pixels
 * wide, each with its own grid.
 */
namespace form;

/// <summary>What the grocer's goods are good for.</summary>
public partial class SubForm
{
    /// <summary>All about one of the goods, in a box of 220 by 54; an empty box without one.</summary>
    public void DrawShopBox(Graphics g, int x, int y, int w, int h, BaseDataExt d)
    {
        DrawShopBox(g, x, y, w, h);
        // Null fails this test too, so it covers both no good at all and one that isn't a cooking
        // material.
        if (d is not CookMaterial material)
        {
            return;
        }
        apdat_.resWindow_.DrawSeb(g, x + 5, y + 4, RESWINDOW_SEB_TOPPING_BASE, 0);
        material.DrawCenter(g, x + 5, y + 4, 46, 46);
        apdat_.resCom_.DrawSeb(g, x + 7, y + 6, RESCOM_SEB_RARE_STAR, material.rare_);
        material.DrawLevel(g, x + 9, y + 6, 38, 42);
        // A material of some other kind matches no case and shows only the left part.
        switch (material)
        {
            case NoodlesMaterial noodles:
                DrawNoodlesGood(g, noodles, x + 54, y + 5);
                break;
            case SoupMaterial soup:
                DrawSoupGood(g, soup, x + 54, y + 5);
                break;
            case ToppingMaterial topping:
                DrawToppingGood(g, topping, x + 54, y + 5);
                break;
        }
    }

    private static void DrawNoodlesGood(Graphics g, NoodlesMaterial noodles, int x, int y)
    {
        for (int i = 0; i < NoodlesMaterial.PARAM_END; i++)
        {
            // Two columns, filled row by row: i = 3 lands at x + 81 and y + 23.
            int left = x + 81 * (i % 2), top = y + 23 * (i / 2);
            DrawLabelled(g, left, top, 79, 20, 40, NoodlesMaterial.PARAM_LIST[i], i < 2 ? Palette.Indigo : Palette.Amber);
            DrawNumber(g, left + 41, top, 38, 20, noodles.GetParam(i));
        }
    }

    /// <summary>The tastes; those that it doesn't have stay blank.</summary>
    private static void DrawSoupGood(Graphics g, SoupMaterial soup, int x, int y)
    {
        for (int i = 0; i < SoupRecipe.PARAM_END; i++)
        {
            // Four tastes to a row: i = 5 lands at x + 40 and y + 23. The icon is drawn even for a
            // value of 0, so each taste keeps its fixed place.
            int left = x + 40 * (i % 4), top = y + 23 * (i / 4), value = soup.GetParam(i);
            Lib.FillCut(g, left, top, 39, 20, 1, Palette.Cream[1]);
            g.FillRect(left + 1, top + 1, 37, 18, value != 0 ? Palette.Cream[4] : Palette.Cream[2]);
            apdat_.resWindow_.DrawSeb(g, left + 2, top + 4, RESWINDOW_SEB_SOUP_STATE_ICON, i);
            if (value != 0)
            {
                DrawNumber(g, left, top, 39, 20, value);
            }
        }
    }

    private static void DrawToppingGood(Graphics g, ToppingMaterial topping, int x, int y)
    {
        DrawLabelled(g, x, y, 79, 14, 28, "価格", Palette.Indigo);
        DrawNumber(g, x + 28, y, 51, 14, topping.GetSalePrice());
        DrawLabelled(g, x + 81, y, 79, 14, 28, "材料", Palette.Shu);
        // The cost is turned negative, so that it reads as money spent beside the sale price.
        DrawNumber(g, x + 109, y, 51, 14, -topping.GetCostPrice());
        DrawLabelled(g, x, y + 15, 79, 14, 28, "味", Palette.Indigo);
        DrawNumber(g, x + 28, y + 15, 51, 14, topping.GetFlavor());
        DrawLabelled(g, x + 81, y + 15, 79, 14, 28, "魅力", Palette.Indigo);
        DrawNumber(g, x + 109, y + 15, 51, 14, topping.GetCharm());
        DrawLabelled(g, x, y + 30, 160, 15, 28, "ｽｷﾙ", Palette.Amber);
        int left = x + 32;
        // Goes by type rather than by entry, so that several entries of one type become one icon:
        // [2, 3] and [2, 1] give 4 points for type 2.
        for (int type = 0; type < RamenSkill.TYPE_END; type++)
        {
            int points = 0;
            foreach (int[] skill in topping.ramenSkil_)
            {
                points += skill[0] == type ? skill[1] : 0;
            }
            // A type whose points add up to 0 is skipped and takes no room. Each icon that is
            // drawn moves the next by 32, so four fit in the row of 160 after its label.
            if (points != 0)
            {
                apdat_.resWindow_.DrawSeb(g, left, y + 30, RESWINDOW_SEB_RAMEN_SKILL_ICON, type);
                Lib.DrawMiniNum(g, points, left + 16, y + 35, Graphics.ANCHOR_LEFT);
                left += 32;
            }
        }
    }
}
