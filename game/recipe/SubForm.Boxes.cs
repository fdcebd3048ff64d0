namespace form;

/// <summary>The rows of recipe lists.</summary>
public partial class SubForm
{
    /// <summary>The slots of <see cref="DrawSoupMaterialList"/>.</summary>
    private const int SLOT_SIZE = 22, SLOT_STEP = 27;

    /// <summary>A bowl in a list, 205 by 47; without one the place where another can be added.</summary>
    /// <param name="bowl">What it is served in; null for the bowls of its own shop.</param>
    /// <param name="focus">Its name runs if it is long.</param>
    /// <param name="index">Its number on a menu.</param>
    /// <param name="entry">Where it is sold, in lists of all bowls.</param>
    public void DrawRamenuMenuBox2(Graphics g, RamenRecipe recipe, int x, int y, Bowl[] bowl, bool focus, int index, RamenEntry entry = null)
    {
        if (recipe == null)
        {
            DrawEmptySlot(g, x, y, 205, 47);
            return;
        }
        Lib.FillCut(g, x, y, 205, 47, 1, Palette.Cedar[1]);
        g.FillRect(x + 1, y + 1, 203, 45, Palette.Cream[4]);
        DrawRamenThumbnail(g, recipe, bowl, x + 1, y + 1);
        if (entry == null)
        {
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_MINI_WHITE, index + 1, x + 4, y + 4);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, recipe.monthlyBuyCount_, x + 44, y + 34, 0, Graphics.ANCHOR_RIGHT);
            apdat_.resCom_.DrawSeb(g, x + 44, y + 34, RESCOM_SEB_TEN, 2);
        }
        else if (!entry.InStock)
        {
            apdat_.player_.DrawStoreIcon(g, entry.Map, entry.Shop, x + 2, y + 2);
        }
        if (apdat_.player_.CheckEventFlag(Player.FLAG_OPEN_ANALYSIS) && recipe.IsAnalysis())
        {
            apdat_.DrawMiniCasket(g, x + 2, y + 31, recipe.GetAnalysisLv() - 1);
        }
        DrawMenuFigures(g, recipe, x + 56, y, focus);
    }

    /// <summary>A dish, a drink or a topping on a menu, 95 by 69; without one the place where another can be added.</summary>
    /// <param name="food">The shop serves dishes; the next, drinks.</param>
    public static void DrawRamenSideMenuBox(Graphics g, CookMaterial material, int x, int y, bool food, bool drink)
    {
        if (material == null)
        {
            DrawEmptySlot(g, x, y, 95, 69);
            return;
        }
        int kind = material is SideMenu side ? side.mainType_ + 1 : 0;
        Lib.FillCut(g, x, y, 95, 69, 1, Palette.Amber[1]);
        g.FillRect(x + 1, y + 1, 93, 67, Palette.Cream[4]);
        material.DrawBox2(g, x + 1, y + 1, 57, 41);
        if (kind == 1 && !food || kind == 2 && !drink)
        {
            Lib.FillAlpha(g, true, Palette.Sumi[0], x + 1, y + 1, 57, 41);
            apdat_.resCom_.DrawSeb(g, x + 17, y + 8, RESCOM_SEB_LOCK);
        }
        g.FillRect(x + 1, y + 41, 57, 13, Palette.Indigo[4]);
        DrawNumber(g, x + 1, y + 41, 57, 13, material.GetSalePrice());
        DrawLabelled(g, x + 57, y, 38, 28, 0, "", Palette.Amber);
        DrawLabelled(g, x + 57, y + 27, 38, 28, 0, "", Palette.Amber);
        DrawUpright(g, x + 57, y + 1, "味", material.GetFlavor());
        DrawUpright(g, x + 57, y + 28, "魅力", material.GetCharm());
        apdat_.resWindow_.DrawSeb(g, x + 2, y + 54, RESWINDOW_SEB_MENU_TYPE_ICON, kind);
        TextLayout.Draw(
            g, material.GetName(), x + 18, y + 54, 75, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }

    /// <summary>A bowl at half size in 54 by 45.</summary>
    public static void DrawRamenThumbnail(Graphics g, RamenRecipe recipe, Bowl[] bowl, int x, int y)
    {
        g.FillRect(x, y, 54, 45, Palette.Hinoki[3]);
        g.FillRect(x, y + 30, 54, 15, Palette.Hinoki[2]);
        g.ClipRect(x, y, 54, 45, true);
        g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
        g.BeginLocalCoordination(x + 27, y);
        recipe.Draw(g, 0, 88, bowl);
        g.EndLocalCoordination();
        g.PopMatrix();
        g.PopClip();
    }

    /// <summary>Noodles in a row of 222 by 73: how they suit each soup, and what they are like.</summary>
    public static void DrawNoodlesList2Box(Graphics g, int x, int y, NoodlesRecipe recipe)
    {
        DrawShopBox(g, x, y + 3, 222, 73);
        for (int i = 0; i < SoupRecipe.MAIN_PARAM_TYPES.Length; i++)
        {
            DrawCompatiCell(g, x + 6 + 53 * i, y + 6, 51, recipe.thickType_, recipe.shapeType_, i);
        }
        DrawNoodlesPicture(g, x + 6, y + 23, recipe.thickType_, recipe.shapeType_);
        string[] values = [recipe.flavor_.ToString(), recipe.texture_.ToString(), recipe.GetParamThickStr(), recipe.GetParamShapeStr()];
        for (int i = 0; i < values.Length; i++)
        {
            int top = y + 23 + 13 * i;
            g.FillRect(x + 83, top, 132, 12, Palette.Cream[4]);
            apdat_.resWindow_.DrawSeb(g, x + 84, top - 1, RESWINDOW_SEB_NOODLES_STATE_ICON, i);
            apdat_.DrawWord(g, x + 100, top, RESWINDOW_SEB_NOODLWS_STATE_FONT_2, i);
            TextLayout.Draw(
                g, values[i], x + 140, top, 73, 12, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE, false);
        }
    }

    /// <summary>A soup in such a row: its kind and its figures.</summary>
    public static void DrawNoodlesList2Box(Graphics g, int x, int y, SoupRecipe recipe)
    {
        DrawShopBox(g, x, y + 3, 222, 73);
        g.FillRect(x + 6, y + 8, 57, 62, Palette.Cedar[1]);
        g.FillRect(x + 7, y + 9, 55, 46, Palette.Cedar[3]);
        g.FillRect(x + 7, y + 56, 55, 13, Palette.Amber[4]);
        DrawSoupPicture(g, recipe, x + 7, y + 9, 55, 46);
        apdat_.DrawWord(g, x + 18, y + 57, RESWINDOW_SEB_SOUP_STATE_FONT, recipe.GetFeatureIndex());
        for (int i = 0; i < SoupRecipe.PARAM_END; i++)
        {
            int left = x + 65 + i / 4 * 76, top = y + 8 + i % 4 * 16;
            g.FillRect(left, top, 75, 15, i == recipe.GetFeatureIndex() ? AppData.COLOR_COMMAND_BG : Palette.Cream[4]);
            apdat_.resWindow_.DrawSeb(g, left + 2, top + 2, RESWINDOW_SEB_SOUP_STATE_ICON, i);
            apdat_.DrawWord(g, left + 14, top + 2, RESWINDOW_SEB_SOUP_STATE_FONT, i);
            DrawNumber(g, left, top, 75, 15, recipe.GetParam(i, false));
        }
    }

    /// <summary>What a soup was boiled from; the name of a touched material shows above it.</summary>
    /// <param name="valueType">The touch value that chooses one.</param>
    /// <param name="value">The chosen one.</param>
    public void DrawSoupMaterialList(Graphics g, SoupRecipe recipe, int y, int width, int valueType, int value)
    {
        int x = (width - 216) / 2 + 3, pulse = loopCounter_ / 8 % 2;
        for (int i = 0; i < recipe.materials_.Length; i++)
        {
            int left = x + SLOT_STEP * i;
            if (i > 0 && i < GetCookSoupMax())
            {
                apdat_.resWindow_.DrawSeb(g, left - 6, y + 7, RESWINDOW_SEB_MINI_ARROW);
            }
            if (apdat_.soupMaterialList_.At(recipe.materials_[i]) is not { } material)
            {
                apdat_.resWindow_.DrawSeb(g, left, y, RESWINDOW_SEB_SOUP_MATERIAL_BASE, 1);
                continue;
            }
            material.DrawIcon(g, left, y, recipe.workAry_?[i] == 0 ? 1 : 0);
            GameView.GetInstance().AddTouch(g, GameView.ID_ENTER, left, y, SLOT_SIZE, SLOT_SIZE, Tv(valueType, i));
        }
        g.DrawRect2(x + SLOT_STEP * value - pulse, y - pulse, SLOT_SIZE + 2 * pulse, SLOT_SIZE + 2 * pulse, Palette.Leaf[3]);
        g.DrawRect2(x + SLOT_STEP * value + 1 - pulse, y + 1 - pulse, SLOT_SIZE - 2 + 2 * pulse, SLOT_SIZE - 2 + 2 * pulse, Palette.Leaf[4]);
        if (Lib.CheckLength(recipe.materials_, value))
        {
            DrawHeldName(g, apdat_.soupMaterialList_.At(recipe.materials_[value]), x + SLOT_STEP * value + SLOT_SIZE / 2, y);
        }
    }

    /// <summary>While one of several materials is touched, its name stands above it and everything else is dark.</summary>
    protected void DrawHeldName(Graphics g, SoupMaterial material, int x, int y)
    {
        if (material != null && GameView.GetInstance().CheckTouch(GameView.ID_ENTER))
        {
            FillFullAlpha(g);
            g.SetColor(Palette.Indigo[1]);
            BalloonData.UseBBox(0, VIEW_SIZE);
            BalloonData.DrawFukidashi(g, material.name_, x, y);
            BalloonData.UnuseBBox();
        }
    }

    /// <summary>How noodles suit a kind of soup, as far as the player knows.</summary>
    protected static void DrawCompatiCell(Graphics g, int x, int y, int w, int thick, int shape, int soup)
    {
        Lib.FillCut(g, x, y, w, 16, 1, Palette.Steel[1]);
        g.FillRect(x + 1, y + 1, w - 2, 14, Palette.Cream[4]);
        apdat_.DrawWord(g, x + 3, y + 3, RESWINDOW_SEB_SOUP_STATE_FONT, soup);
        DrawCompati(g, x + w - 9, y + 8, apdat_.player_.CheckCompati(thick, shape, soup));
    }

    /// <summary>A grade around a point; the unknown one is a question mark.</summary>
    protected static void DrawCompati(Graphics g, int x, int y, int grade)
    {
        if (grade < 0)
        {
            apdat_.DrawEffect(g, x, y, RESEFFECT_SEB_QUESTION, 0);
        }
        else
        {
            apdat_.resWindow_.DrawSeb(g, x - 7, y - 7, RESWINDOW_SEB_COMPATI_ICON, grade);
        }
    }

    /// <summary>Noodles in a dark frame of 73 by 51, with the time they boil.</summary>
    protected static void DrawNoodlesPicture(Graphics g, int x, int y, int thick, int shape)
    {
        g.FillRect(x, y, 73, 51, Palette.Cedar[1]);
        g.FillRect(x + 1, y + 1, 71, 49, Palette.Sumi[2]);
        g.ClipRect(x + 1, y + 1, 71, 49, true);
        Noodles.Draw(g, x + 36, y, thick, shape);
        g.PopClip();
    }

    /// <summary>A bowl of soup as far as it shows in a box.</summary>
    protected static void DrawSoupPicture(Graphics g, SoupRecipe soup, int x, int y, int w, int h)
    {
        g.ClipRect(x, y, w, h, true);
        soup.DrawSoup(g, x + w / 2 - 53, y + h / 2 - 61);
        g.PopClip();
    }

    private static void DrawEmptySlot(Graphics g, int x, int y, int w, int h)
    {
        Lib.FillCut(g, x, y, w, h, 1, Palette.Stone[1]);
        g.FillRect(x + 1, y + 1, w - 2, h - 2, Palette.Stone[3]);
        g.FillRect(x + 2, y + 2, w - 4, h - 4, Palette.Stone[2]);
        TextLayout.Draw(
            g, "追加する", x + 4, y + 4, w - 8, h - 8, AppData.COLOR_FONT_WHITE, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }

    /// <summary>Name, price, boiling time, taste and charm of a bowl.</summary>
    private void DrawMenuFigures(Graphics g, RamenRecipe recipe, int x, int y, bool focus)
    {
        apdat_.resWindow_.DrawSeb(g, x + 2, y + 3, RESWINDOW_SEB_SOUP_STATE_ICON, recipe.soup_.GetFeatureIndex());
        g.SetColor(AppData.COLOR_FONT_BLACK);
        DrawScrollString(g, recipe.name_, x + 16, y + 4, 130, focus);
        DrawLabelled(g, x, y + 16, 76, 16, 27, "価格", Palette.Indigo);
        DrawFigure(g, x + 28, y + 16, 48, 16, recipe.GetSalePrice(), RamenRecipe.ITEM_PARAM_SALE_PRICE);
        DrawLabelled(g, x, y + 31, 76, 16, 27, "味", Palette.Indigo);
        DrawFigure(g, x + 28, y + 31, 48, 16, recipe.GetTaste(true), RamenRecipe.ITEM_PARAM_TASTE);
        DrawLabelled(g, x + 75, y + 31, 74, 16, 27, "魅力", Palette.Indigo);
        DrawFigure(g, x + 103, y + 31, 46, 16, recipe.GetCharm(true), RamenRecipe.ITEM_PARAM_CHARM);
        DrawLabelled(g, x + 75, y + 16, 74, 16, 27, "", Palette.Indigo);
        apdat_.resWindow_.DrawSeb(g, x + 83, y + 17, RESWINDOW_SEB_CLOCK_ICON);
        TextLayout.Draw(
            g, recipe.noodles_.GetBoilTime(), x + 104, y + 17, 43, 14, AppData.COLOR_FONT_BLACK, 0,
            Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }

    /// <summary>A name above a number.</summary>
    private static void DrawUpright(Graphics g, int x, int y, string name, int value)
    {
        TextLayout.Draw(g, name, x + 1, y + 1, 36, 12, Palette.Amber[0], 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, value, x + 19, y + 14, 0, Graphics.ANCHOR_CENTER);
    }
}
