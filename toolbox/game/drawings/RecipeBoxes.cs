/*
 * Draws a soup's layered picture, its feature caption and a noodle recipe's boiling time. The
 * instance methods read the recipe's values and pass them on to static twins, which also serve
 * callers that hold bare values without a recipe.
 */
namespace game;

/// <summary>What a soup and noodles look like in a list.</summary>
public static class RecipeBoxes
{
    private static AppData Hub => AppData.GetInstance();

    extension(SoupRecipe soup)
    {
        public void DrawSoup(Graphics g, int x, int y) => soup.DrawSoup(g, x, y, 255);

        public void DrawSoup(Graphics g, int x, int y, int alpha) => SoupRecipe.DrawSoup(g, x, y, alpha, soup.color_);

        public static void DrawSoup(Graphics g, int x, int y, int alpha, int[] c)
        {
            // Layers 0, 1 and 2 go down in this order. alpha applies to the colours in layer 1
            // alone, as it is set after the base and taken back by PopRenderMode before the top.
            Hub.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_SOUP, 0, 0);
            g.PushRenderMode();
            Lib.SetAlpha(g, alpha);
            foreach (var color in SoupRecipe.GetSoupColor(c))
            {
                // color is both the index into c and the frame to draw; a zero entry adds no
                // layer.
                if (c[color] != 0)
                {
                    Hub.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_SOUP, color, 1);
                }
            }
            g.PopRenderMode();
            Hub.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_SOUP, 0, 2);
        }

        public void DrawFeatureBox(Graphics g, int x, int y, int width) => SoupRecipe.DrawFeatureBox(g, x, y, width, soup.GetFeatureIndex());

        public static void DrawFeatureBox(Graphics g, int x, int y, int width, int index)
        {
            // Centres an area 74 wide, the text's 68 with 3 at either side: a width of 100 moves x
            // by 13.
            x += (width - 74) / 2;
            TextLayout.Draw(
                g, MyFormBase.LT("<0>スープ", SoupRecipe.PARAM_BASE_NAMES[index]), x + 3, y + 2, 68, 13, AppData.COLOR_FONT_BLACK, 0,
                Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        }
    }

    extension(NoodlesRecipe noodles)
    {
        public void DrawBoilTimeBox(Graphics g, int bx, int by) => NoodlesRecipe.DrawBoilTimeBox(g, noodles.GetBoilTime(), bx, by);

        public static void DrawBoilTimeBox(Graphics g, string time, int bx, int by)
        {
            Lib.DrawWide(g, Hub.resWindow_, RESWINDOW_SEB_MINI_BOX, bx, by, 86);
            Hub.resWindow_.DrawSeb(g, bx + 4, by + 3, RESWINDOW_SEB_BOIL_POT);
            // The time's 26 pixels end at bx + 83, 3 short of the box's width.
            TextLayout.Draw(g, time, bx + 57, by + 3, 26, 13, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE, false);
        }
    }
}
