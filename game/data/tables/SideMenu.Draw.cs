/*
 * Draws a dish or a drink as an icon, in the shop, in a large box, on a tray and as served. Dishes
 * have one picture each, chosen by iconU_ and iconV_, for every view. Drinks have an icon too, but
 * on the tray and when served they are put together by DrawDrink from a shared glass and a
 * content. IsDrink, Sheet and Row make this choice for the other methods.
 */
namespace data;

public partial class SideMenu
{
    public override void DrawIcon(Graphics g, float x, float y) =>
        IconSheet.Draw(g, apdat_.resSideMenu_, Sheet, iconU_, Row, x + 1, IsDrink ? y : y - 2);

    public override void DrawShopIcon(Graphics g, int x, int y)
    {
        Window.DrawSeb(g, x, y, RESWINDOW_SEB_SOUP_MATERIAL_BASE);
        DrawIcon(g, x, y);
        // Frame 0 only supplies the cell size here, as all pictures of a sheet share it.
        Sprite cell = apdat_.resSideMenu_.seb[Sheet].Get(0, 0);
        DrawLevel(g, x, y + 1, cell.W + 1, cell.H);
    }

    public override void DrawBox2(Graphics g, int x, int y, int w, int h)
    {
        apdat_.DrawSebScale(g, x, y, Window.seb[RESWINDOW_SEB_TOPPING_BASE], 0, w, h);
        Sprite cell = apdat_.resSideMenu_.seb[Sheet].Get(0, 0);
        // Centres the doubled picture: in a box 60 wide a cell of 24 becomes 48 and starts 6 from
        // the edge.
        DrawScaled(g, x + (w - 2 * cell.W) / 2, y + (h - 2 * cell.H) / 2, cell, 2);
        DrawProgress(g, x, y, w, h);
    }

    public void DrawOnTray(Graphics g, float x, float y, bool center)
    {
        if (IsDrink)
        {
            Sprite glass = apdat_.resSideMenu_.seb[RESSIDE_MENU_SEB_DRINK].Get(0, 0);
            // With center, x is the middle and y the bottom edge, before the glass is lowered by
            // 2.
            DrawDrink(g, center ? x - glass.W / 2 : x, (center ? y - glass.H : y) + 2, 0, empty: false);
            return;
        }
        Sprite dish = apdat_.resSideMenu_.seb[RESSIDE_MENU_SEB_FOOD_ICON].Get(0, 0);
        // The dish is drawn at half size, so a quarter of its width centres it: a cell of 24 is
        // drawn 12 wide and moves 6 to the left. DrawScaled ignores the sprite's own offset, so it
        // is added here.
        DrawScaled(g, (center ? x - dish.W / 4 : x) + dish.X, (center ? y - dish.H / 2 : y) + dish.Y, dish, 0.5f);
    }

    /// <summary>Draws it as served. An empty glass is what remains of a drink.</summary>
    public void DrawMain(Graphics g, float x, float y, int dir, bool empty)
    {
        if (IsDrink)
        {
            DrawDrink(g, x, y, dir, empty);
        }
        else
        {
            IconSheet.Draw(g, apdat_.resSideMenu_, RESSIDE_MENU_SEB_FOOD_ICON, iconU_, iconV_, x, y);
        }
    }

    private bool IsDrink => mainType_ == MAIN_TYPE_DRINK;

    private int Sheet => IsDrink ? RESSIDE_MENU_SEB_DRINK_ICON : RESSIDE_MENU_SEB_FOOD_ICON;

    private int Row => IsDrink ? 0 : iconV_;

    /// <summary>Draws the glass and, from the column of this drink, what is in it.</summary>
    private void DrawDrink(Graphics g, float x, float y, int dir, bool empty)
    {
        var served = apdat_.resSideMenu_.seb[RESSIDE_MENU_SEB_DRINK];
        Sprite glass = served.Get(dir, 0);
        var picture = apdat_.resSideMenu_.GetImage(glass.TexId);
        Lib.DrawPart(g, picture, x, y, glass);
        if (!empty)
        {
            Sprite content = served.Get(dir, 1);
            // Contents lie side by side, so iconU_ 2 with a width of 16 reads 32 to the right of
            // the first.
            Lib.DrawPart(g, picture, x, y, content, content.U + content.W * iconU_, content.V, content.W, content.H);
        }
    }

    /// <summary>
    /// The size is cut to whole pixels: 25 at half scale gives 12.
    /// </summary>
    private void DrawScaled(Graphics g, float x, float y, Sprite cell, float scale) => g.DrawScaledImage(
        apdat_.resSideMenu_.GetImage(cell.TexId), x, y, (int)(cell.W * scale), (int)(cell.H * scale),
        cell.U + cell.W * iconU_, cell.V + cell.H * Row, cell.W, cell.H);
}
