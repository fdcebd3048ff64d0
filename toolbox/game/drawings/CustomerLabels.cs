namespace data;

/// <summary>Labels that show what a guest loves.</summary>
public static class CustomerLabels
{
    private static AppData Hub => AppData.GetInstance();

    private static void DrawDishBox(Graphics g, int x, int y, int main)
    {
        g.SetColor(Graphics.WHITE);
        g.FillRect(x, y, 83, 30);
        Outline(g, x, y, 82, 29, Rgb(214, 243, 255));
        Outline(g, x + 1, y + 1, 80, 27, Rgb(91, 161, 223));
        Outline(g, x + 2, y + 2, 78, 25, Rgb(249, 255, 255));
        Lib.FillGradationRectV(g, x + 3, y + 3, 77, 24, Rgb(156, 231, 255), Rgb(247, 255, 255));
        g.ClipRect(x + 3, y + 3, 77, 24, true);
        TextLayout.Draw(
            g, Bowl.TYPE_LIST[main], x + 3, y, 77, 28, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        g.PopClip();
    }

    private static void DrawSoupBox(Graphics g, int x, int y, int soup, string noodles)
    {
        int edge = Rgb(254, 110, 1), light = Rgb(255, 223, 99);
        g.SetColor(Graphics.WHITE);
        g.FillRect(x, y, 83, 30);
        Outline(g, x, y, 82, 29, Rgb(255, 235, 189));
        Outline(g, x + 1, y + 1, 80, 27, edge);
        Outline(g, x + 2, y + 2, 78, 12, light);
        Outline(g, x + 2, y + 16, 78, 11, light);
        g.SetColor(edge);
        g.FillRect(x + 1, y + 15, 81, 1);
        Hub.resWindow_.DrawSeb(g, x + 5, y + 2, RESWINDOW_SEB_SOUP_STATE_ICON, soup);
        ValueNames.DrawSoup(g, x + 35, y + 2, soup);
        TextLayout.Draw(
            g, noodles, x + 3, y + 16, 77, 12, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }

    private static void DrawLabel(Graphics g, int x, int y, int outer, int inner, int top, int bottom)
    {
        Outline(g, x, y, 82, 16, outer);
        Outline(g, x + 1, y + 1, 80, 14, inner);
        Lib.FillGradationRectV(g, x + 2, y + 2, 79, 13, top, bottom);
    }

    private static void Outline(Graphics g, int x, int y, int w, int h, int color)
    {
        g.SetColor(color);
        g.DrawRect(x, y, w, h);
    }

    private static int Offset(int[] offsets, int index) => Lib.CheckLength(offsets, index) ? offsets[index] : 0;

    private static int Rgb(int r, int g, int b) => Graphics.GetColorOfRGB(r, g, b);

    extension(Customer customer)
    {
        public void DrawRamenFeature(Graphics g, int x, int y)
        {
            Hub.resGame_.DrawSeb(g, x + 2, y, RESGAME_SEB_LIKE_RAMEN);
            Customer.DrawRamenFeatureBox(g, x + 54, y - 2, 0, customer.GetLikeNoodlesStr(), customer.ramen_[Customer.RAMEN_S_TYPE]);
            Customer.DrawRamenFeatureBox(g, x + 148, y - 2, 1, customer.GetLikeNoodlesStr(), customer.ramen_[Customer.RAMEN_S_TYPE]);
            Hub.resWindow_.DrawSeb(g, x + 137, y + 1, RESWINDOW_SEB_PLUS);
        }

        /// <summary>One label: the soup's, or with type 1 the noodles'.</summary>
        public static void DrawRamenFeatureBox(Graphics g, int x, int y, int type, string name, int soupType)
        {
            if (type == 1)
            {
                int edge = Rgb(7, 99, 154);
                DrawLabel(g, x, y, edge, Rgb(105, 207, 250), Rgb(3, 199, 255), Rgb(183, 255, 255));
                Hub.resWindow_.DrawSeb(g, x + 1, y + 1, RESWINDOW_SEB_GENRE_ICON, 0);
                TextLayout.Draw(
                    g, $"<bo=07639a>{name}</bo>", x + 19, y + 2, 62, 13, AppData.COLOR_FONT_WHITE, 0,
                    Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
                return;
            }
            DrawLabel(g, x, y, Rgb(177, 75, 24), Rgb(255, 220, 97), Rgb(255, 184, 0), Rgb(255, 254, 152));
            Hub.resWindow_.DrawSeb(g, x + 2, y + 2, RESWINDOW_SEB_SOUP_STATE_ICON, soupType < 0 ? soupType + 100 : soupType);
            if (soupType >= 0)
            {
                ValueNames.DrawSoup(g, x + 32, y + 2, soupType);
            }
        }

        /// <param name="obj">The festival or rally, which may bring a taste of its own; null elsewhere.</param>
        public void DrawRamenFeature(Graphics g, int x, int y, object obj, int[] offY) => Customer.DrawRamenFeature(
            g, x, y, customer.GetLikeRamen(obj, Customer.RAMEN_MAIN_TYPE), customer.GetLikeRamen(obj, Customer.RAMEN_S_TYPE), customer.GetLikeRamen(obj, Customer.RAMEN_N_THICK),
            customer.GetLikeRamen(obj, Customer.RAMEN_N_SHAPE), offY);

        /// <summary>A box with the kind of dish and one with soup and noodles.</summary>
        /// <param name="offY">How far the first box, the mark between them and the second box are moved down; may be null or shorter.</param>
        public static void DrawRamenFeature(Graphics g, int x, int y, int main, int soup, int nThick, int nShape, int[] offY)
        {
            DrawDishBox(g, x, y + Offset(offY, 0), main);
            DrawSoupBox(g, x + 94, y + Offset(offY, 2), soup, NoodlesRecipe.Describe(nThick, nShape));
            Hub.resWindow_.DrawSeb(g, x + 83, y + Offset(offY, 1) + 10, RESWINDOW_SEB_PLUS);
        }
    }
}
