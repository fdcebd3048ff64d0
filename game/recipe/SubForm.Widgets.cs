namespace form;

/// <summary>The boxes that recipe screens show a bowl's figures in. While an item is used on the bowl, they show what it changes.</summary>
public partial class SubForm
{
    /// <summary>The colours of <see cref="DrawStateBack"/>.</summary>
    public const int SOUP_STATE_BACK_COLOR_BLUE = 0, SOUP_STATE_BACK_COLOR_BROWN = 1, SOUP_STATE_BACK_COLOR_YELLOW = 2,
        SOUP_STATE_BACK_COLOR_RED = 3;

    private const int PARAM_CELL_W = 96, PARAM_CELL_H = 18;

    /// <summary>How long a new record stands in place of its name, and the name in its.</summary>
    private protected const int RECORD_BLINK = 10;

    private static readonly int[][] stateBacks_ = [Palette.Steel, Palette.Hinoki, Palette.Amber, Palette.Shu];

    private static readonly (string Label, int Param, int ItemParam)[] mainParams_ =
    [
        ("価格", RamenRecipe.MAIN_PARAM_SALE_PRICE, RamenRecipe.ITEM_PARAM_SALE_PRICE),
        ("味", RamenRecipe.MAIN_PARAM_TASTE, RamenRecipe.ITEM_PARAM_TASTE),
        ("魅力", RamenRecipe.MAIN_PARAM_CHARM, RamenRecipe.ITEM_PARAM_CHARM),
    ];

    private static readonly Font boldFont_ = new() { style_ = Font.STYLE_BOLD };

    private static readonly int[] drawSkillBoxTmp_ = new int[4];

    /// <summary>The name of a figure in its cell. A new record says so in its place, every other moment.</summary>
    private protected void DrawFigureName(Graphics g, int x, int y, int names, int i, bool record)
    {
        if (record && draw_ / RECORD_BLINK % 2 == 0)
        {
            apdat_.resWindow_.DrawSeb(g, x + 14, y + 6, RESWINDOW_SEB_NEW_RECORD);
        }
        else
        {
            apdat_.DrawWord(g, x, y, names, i);
        }
    }

    /// <summary>What a bowl sells for and costs, in two rows.</summary>
    public static void DrawPriceBox(Graphics g, int x, int y, int salePrice, int costPrice, int step = 23)
    {
        DrawLabelled(g, x, y, 97, 17, 45, "販売価格", Palette.Indigo);
        DrawNumber(g, x + 46, y, 51, 17, salePrice);
        DrawLabelled(g, x, y + step, 97, 17, 45, "材料費", Palette.Shu);
        DrawNumber(g, x + 46, y + step, 51, 17, -costPrice);
    }

    /// <summary>The small plate behind a figure, in one of four colours: its head for a name, below it paper.</summary>
    public static void DrawStateBack(Graphics g, int x, int y, int w, int h, int color)
    {
        int[] ramp = stateBacks_[color];
        Lib.FillCut(g, x, y, w, h, 1, ramp[1]);
        g.FillRect(x + 1, y + 1, w - 2, h - 2, ramp[3]);
        g.FillRect(x + 1, y + 14, w - 2, h - 15, Palette.Cream[4]);
    }

    /// <summary>The same in the size of a soup's figures.</summary>
    public static void DrawSoupStateBack(Graphics g, int x, int y, int color) => DrawStateBack(g, x, y, 51, 31, color);

    /// <summary>How hard a bowl is to cook; 0 without one.</summary>
    /// <param name="before">How hard it was before it was changed: less is marked as a gain.</param>
    public void DrawRamenDifficultBox(Graphics g, int x, int y, RamenRecipe recipe, int w = 82, int before = int.MinValue)
    {
        int difficult = recipe?.GetDifficult() ?? 0;
        DrawLabelled(g, x, y, w, 17, 43, "難しさ", Palette.Amber);
        if (difficult < before)
        {
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_BLUE, difficult, x + w - 3, y + 8, 0, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE);
            return;
        }
        DrawFigure(g, x + 44, y, w - 44, 17, difficult, RamenRecipe.ITEM_PARAM_DIFFICULT);
    }

    /// <summary>What a topping adds to that.</summary>
    public static void DrawToppingDifficultBox(Graphics g, int x, int y, ToppingMaterial topping, int w = 82)
    {
        DrawLabelled(g, x, y, w, 17, 43, "難しさ", Palette.Amber);
        DrawGain(g, x + 44, y, w - 44, 17, topping.GetDifficult());
    }

    /// <summary>Price, taste, charm and cost of a bowl; zeros without one.</summary>
    /// <param name="enemy">As rival shops lower them.</param>
    /// <param name="step">From row to row.</param>
    public void DrawRamenParamBox(Graphics g, int x, int y, RamenRecipe recipe, bool enemy, bool showCost = true, int step = 18)
    {
        foreach (var (label, param, itemParam) in mainParams_)
        {
            DrawLabelled(g, x, y, 106, 17, 33, label, Palette.Indigo);
            DrawFigure(g, x + 34, y, 53, 17, recipe?.GetMainParam(param, enemy) ?? 0, itemParam);
            g.FillRect(x + 87, y + 1, 18, 15, Palette.Amber[3]);
            apdat_.resCom_.DrawSeb(g, x + 88, y + 2, RESCOM_SEB_GRADE, recipe?.GetMainParamRank(param, enemy) ?? 0);
            y += step;
        }
        if (showCost)
        {
            DrawLabelled(g, x, y, 106, 17, 52, "材料費", Palette.Shu);
            DrawFigure(g, x + 53, y, 53, 17, -recipe?.GetCostPrice() ?? 0, RamenRecipe.ITEM_PARAM_COST_PRICE);
        }
    }

    /// <summary>What a topping adds to them.</summary>
    public static void DrawToppingParamBox(Graphics g, int x, int y, ToppingMaterial topping, int step = 18)
    {
        for (int i = 0; i < mainParams_.Length; i++)
        {
            DrawLabelled(g, x, y + step * i, 106, 17, 33, mainParams_[i].Label, Palette.Indigo);
        }
        DrawNumber(g, x + 34, y, 72, 17, topping.GetSalePrice());
        DrawGain(g, x + 34, y + step, 72, 17, topping.GetFlavor());
        DrawGain(g, x + 34, y + 2 * step, 72, 17, topping.GetCharm());
        DrawLabelled(g, x, y + 3 * step, 106, 17, 52, "材料費", Palette.Shu);
        DrawNumber(g, x + 53, y + 3 * step, 53, 17, -topping.GetCostPrice());
    }

    /// <summary>The box below lists of bowls, 215 by 43. It has two pages.</summary>
    /// <param name="valueType">The touch value that turns the page.</param>
    /// <param name="front">It can be turned.</param>
    public void DrawRamenParamBox(Graphics g, RamenRecipe recipe, int x, int y, int valueType, int page, bool front = true)
    {
        if (page == 0)
        {
            DrawShopBox(g, x, y, 215, 43);
            DrawFeatureRow(g, x + 18, y + 4, recipe);
            DrawLabelled(g, x + 18, y + 23, 90, 16, 40, "材料費", Palette.Shu);
            DrawFigure(g, x + 59, y + 23, 49, 16, -recipe.GetCostPrice(), RamenRecipe.ITEM_PARAM_COST_PRICE);
            DrawLabelled(g, x + 112, y + 23, 85, 16, 40, "難しさ", Palette.Amber);
            DrawFigure(g, x + 153, y + 23, 44, 16, recipe.GetDifficult(), RamenRecipe.ITEM_PARAM_DIFFICULT);
        }
        else
        {
            DrawParamPanel(g, recipe, x, y);
        }
        if (front)
        {
            int other = Tv(valueType, (page + 1) % 2);
            DrawSetValueLRArrow(g, x + 5, y + 21, 205, other, other);
        }
    }

    /// <summary>The button that leads to a bowl's skills; answers its area, valid until the next call.</summary>
    /// <param name="full">As high as an explanation.</param>
    public static int[] DrawSkillBox(Graphics g, int x, int y, bool full)
    {
        int height = full ? 54 : 17;
        DrawPaleBlueBox(g, x, y, 202, height);
        TextLayout.Draw(
            g, "スキルを確認する", x + 4, y + 2, 194, 13, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        (drawSkillBoxTmp_[0], drawSkillBoxTmp_[1], drawSkillBoxTmp_[2], drawSkillBoxTmp_[3]) = (x, y, 202, height);
        return drawSkillBoxTmp_;
    }

    /// <summary>The four parameters of a bowl in a box of 215 by 43. Now and then those that rivals lower show by how much.</summary>
    private void DrawParamPanel(Graphics g, RamenRecipe recipe, int x, int y)
    {
        DrawShopBox(g, x, y, 215, 43);
        for (int i = 0; i < RamenRecipe.PARAM_LIST.Length; i++)
        {
            int left = x + 12 + i / 2 * PARAM_CELL_W, top = y + 4 + i % 2 * PARAM_CELL_H, loss = recipe.GetRivalEffectParam(i);
            if (loss > 0 && IsWarning)
            {
                g.FillRect(left, top, PARAM_CELL_W - 2, PARAM_CELL_H - 2, Palette.Sakura[3]);
                DrawRivalEffect(g, left + 4, top + 3, loss);
            }
            else
            {
                apdat_.DrawWord(g, left + 20, top + 3, RESWINDOW_SEB_RA_MEN_STATE_FONT, i);
            }
            DrawFigure(g, left + 38, top, 38, PARAM_CELL_H - 2, recipe.GetParam(i, true), RamenRecipe.ITEM_PARAM_DEPTH + i);
            apdat_.resCom_.DrawSeb(g, left + 75, top + 1, RESCOM_SEB_GRADE, recipe.GetParamRank(i, true));
        }
    }

    /// <summary>Blinking notes about rivals show now.</summary>
    private bool IsWarning => loopCounter_ / 20 % 2 == 0;

    /// <summary>What rivals take from a figure, in the place of its name.</summary>
    private static void DrawRivalEffect(Graphics g, int x, int y, int loss)
    {
        apdat_.resCom_.DrawSeb(g, x, y, RESCOM_SEB_UP_DOWN, 1);
        Lib.DrawMiniNum(g, -loss, x + 11, y + 2, Graphics.ANCHOR_LEFT);
    }

    /// <summary>The kinds of soup and noodles, side by side.</summary>
    private static void DrawFeatureRow(Graphics g, int x, int y, RamenRecipe recipe)
    {
        Customer.DrawRamenFeatureBox(g, x, y, 0, "", recipe.soup_.GetFeatureIndex());
        Customer.DrawRamenFeatureBox(g, x + 94, y, 1, Customer.NoodlesName(recipe.noodles_.thickType_, recipe.noodles_.shapeType_), 0);
        apdat_.resWindow_.DrawSeb(g, x + 83, y + 3, RESWINDOW_SEB_PLUS);
    }

    /// <summary>A heading or what was chosen, in the middle of its place.</summary>
    protected static void DrawBold(Graphics g, string text, int x, int y, int w, int h, int color)
    {
        g.PushFont(boldFont_);
        TextLayout.Draw(g, text, x, y, w, h, color, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        g.PopFont();
    }

    /// <summary>A coloured cell for a name and a white one for what belongs to it.</summary>
    protected static void DrawLabelled(Graphics g, int x, int y, int w, int h, int labelWidth, string label, int[] ramp)
    {
        g.FillRect(x, y, w, h, Palette.Cream[1]);
        g.FillRect(x + 1, y + 1, labelWidth, h - 2, ramp[4]);
        g.FillRect(x + labelWidth + 2, y + 1, w - labelWidth - 3, h - 2, Palette.Cream[4]);
        TextLayout.Draw(g, label, x + 2, y + 1, labelWidth - 2, h - 2, ramp[0], 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }

    protected static void DrawNumber(Graphics g, int x, int y, int w, int h, long value, sbyte gain = Lib.NO) =>
        Lib.DrawCommaNum(g, value, x + w - 3, y + h / 2, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE, gain, Lib.NO);

    /// <summary>A number with its sign; nothing for 0.</summary>
    private static void DrawGain(Graphics g, int x, int y, int w, int h, long value)
    {
        if (value != 0)
        {
            DrawNumber(g, x, y, w, h, value, Lib.YES);
        }
    }

    /// <summary>A figure of a bowl in its cell. If the item in use changes it, it shows how.</summary>
    /// <param name="itemParam">The figure, as items count them.</param>
    private void DrawFigure(Graphics g, int x, int y, int w, int h, long value, int itemParam)
    {
        if (item_ == null || !item_.IsRamenItem() || item_.GetRamenItemType() != itemParam)
        {
            DrawNumber(g, x, y, w, h, value);
        }
        else if (type_ == TYPE_USE_RAMEN_ITEM && processStep_ != USE_RAMEN_ITEM_NUM_SELECT)
        {
            DrawItemEffect(g, x, y, w, h, value);
        }
        else if (loopCounter_ / 12 % 2 == 0)
        {
            apdat_.resCom_.DrawSeb(g, x + w / 2 - 5, y + h / 2 - 5, RESCOM_SEB_UP_DOWN, item_.GetRamenEffectLimit() < 0 ? 1 : 0);
        }
    }
}
