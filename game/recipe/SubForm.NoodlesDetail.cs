namespace form;

/// <summary>One kind of noodles: out of a list, or just made.</summary>
public partial class SubForm
{
    /// <summary>What the lists of noodles and soups, and the pages about them, show: the player's own, what was just made, or what was ever made.</summary>
    private const int RECIPE_MODE_OWN = 0, RECIPE_MODE_RESULT = 1, RECIPE_MODE_CHOICE = 2, RECIPE_MODE_LOG = 3;

    /// <summary>What throwing noodles away gives.</summary>
    private const int NOODLES_POINTS = 2;

    internal static readonly Screen noodlesDetailScreen_ = new Screen<SubForm>(TYPE_NOODLES_DETAIL)
    {
        Update = form => form.ProNoodlesDetail(), Draw = (form, g) => form.DrawNoodlesDetail(g),
    };

    /// <summary>Shows new noodles and asks whether to keep them: the result is 0, or 1 to throw them away.</summary>
    /// <param name="couseCreate">Something follows.</param>
    public static SubForm CreateNoodlesResult(NoodlesRecipe recipe, bool couseCreate) => new(TYPE_NOODLES_DETAIL)
    {
        mode_ = RECIPE_MODE_RESULT, noodlesRecipe_ = recipe, couseCreate_ = couseCreate,
    };

    private NoodlesRecipe ShownNoodles => mode_ == RECIPE_MODE_RESULT ? noodlesRecipe_ : ListedNoodles.Get(focus_);

    private bool ProNoodlesDetail()
    {
        formMan_.DrawAllForms();
        if (mode_ == RECIPE_MODE_RESULT)
        {
            if (ProResult(NOODLES_POINTS))
            {
                noodlesRecipe_.UpdateNewRecord();
            }
            return true;
        }
        TurnPage(ListedNoodles.Size());
        bool select = IsPushSelect;
        if (select && !IsRecipeLog)
        {
            apdat_.player_.AddResearchPoint(NOODLES_POINTS);
            ListedNoodles.Remove(focus_);
            focus_ = Math.Min(focus_, ListedNoodles.Size() - 1);
        }
        if (select || IsPushBack)
        {
            Pop();
        }
        return true;
    }

    /// <summary>Shows the entry before or after with the arrow keys, round and round.</summary>
    private void TurnPage(int count) =>
        focus_ = (focus_ + count + (IsPushKeyRepeat(Canvas.KEY_LEFT) ? -1 : IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0)) % count;

    /// <summary>Lets the player keep what was made or throw it away; true when that is decided.</summary>
    private bool ProResult(int points)
    {
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_NONE);
        if (IsPushKeyRepeat(Canvas.KEY_LEFT) || IsPushKeyRepeat(Canvas.KEY_RIGHT))
        {
            value1_ = 1 - value1_;
        }
        if (!IsPushSelect)
        {
            return false;
        }
        if (value1_ == 1)
        {
            apdat_.player_.AddResearchPoint(points);
        }
        return Pop(value1_) || true;
    }

    private void DrawNoodlesDetail(Graphics g)
    {
        var noodles = ShownNoodles;
        bool result = mode_ == RECIPE_MODE_RESULT;
        DrawWindow(g, 222, 187, 0, WINDOW_OFFSET_Y, result ? "製作結果" : IsRecipeLog ? "作成履歴" : "所持麺詳細", focus_, result ? 1 : ListedNoodles.Size());
        apdat_.DrawBox(g, 5, 22, 212, 138);
        DrawRecipeName(g, noodles.GetName(), noodles.IsOriginal(), 0);
        DrawNoodlesPicture(g, 14, 47, noodles.thickType_, noodles.shapeType_);
        noodles.DrawBoilTimeBox(g, 9, 92);
        DrawPriceBox(g, 106, 47, noodles.GetSalePrice(), noodles.GetCostPrice(), 19);
        if (noodles.GetModel() is { } model)
        {
            DrawStock(g, 106, 86, model);
        }
        else
        {
            DrawIngredient(g, 86, 0, noodles.GetWheat());
            DrawIngredient(g, 104, 1, noodles.GetBrine());
        }
        DrawNoodlesFigures(g, noodles);
        DrawDetailButtons(g, NOODLES_POINTS);
    }

    /// <summary>Flavour, firmness, thickness and shape, with a mark for records.</summary>
    private void DrawNoodlesFigures(Graphics g, NoodlesRecipe noodles)
    {
        var window = apdat_.resWindow_;
        int[] records = apdat_.player_.newRecordParam_[Player.NEW_RECORD_NOODLES];
        int[] values = [noodles.flavor_, noodles.texture_], widths = [47, 47, 50, 58];
        for (int i = 0, x = 8; i < widths.Length; x += widths[i++] + 1)
        {
            int w = widths[i], middle = x + w / 2;
            DrawStateBack(g, x, 125, w, 31, SOUP_STATE_BACK_COLOR_BLUE);
            window.DrawSeb(g, x + 1, 125, RESWINDOW_SEB_NOODLES_STATE_ICON, i);
            bool record = i < values.Length && noodles.IsOriginal() && records[i] > 0 && values[i] > records[i];
            DrawFigureName(g, x + 15, 126, RESWINDOW_SEB_NOODLWS_STATE_FONT_2, i, record);
            if (i < values.Length)
            {
                apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, values[i], middle, 143, 0, Graphics.ANCHOR_CENTER);
                continue;
            }
            string text = i == 2 ? noodles.GetParamThickStr() : noodles.GetParamShapeStr().Trim();
            TextLayout.Draw(
                g, text, x + 2, 140, w - 4, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        }
    }

    /// <summary>Ready-made noodles: how many there are, or what new ones cost.</summary>
    private static void DrawStock(Graphics g, int x, int y, InstantNoodles model)
    {
        bool none = model.GetNum() < 1;
        int price = model.GetShopBuyPrice();
        DrawLabelled(g, x, y, 97, 17, 45, none ? "製作費用" : "所持数", Palette.Leaf);
        DrawNumber(g, x + 46, y, 51, 17, !none ? model.GetNum() : apdat_.player_.GetMoney() < price ? -price : price);
    }

    private static void DrawIngredient(Graphics g, int y, int icon, NoodlesMaterial material)
    {
        apdat_.resWindow_.DrawSeb(g, 106, y + 1, RESWINDOW_SEB_NOODLES_TYPE_ICON, icon);
        TextLayout.Draw(
            g, material?.GetName() ?? "未使用", 121, y, 88, 15, AppData.COLOR_FONT_BLACK, 0,
            Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }

    /// <summary>The name of noodles (0) or a soup (1) at the top of their page.</summary>
    private static void DrawRecipeName(Graphics g, string name, bool own, int kind)
    {
        DrawGenreIcon(g, 12, 27, own, kind);
        DrawBold(g, name, 30, 27, 180, 14, AppData.COLOR_FONT_BLACK);
    }

    /// <summary>Throw away, or also keep: with the research points that the first gives.</summary>
    private void DrawDetailButtons(Graphics g, int points)
    {
        if (mode_ is RECIPE_MODE_CHOICE or RECIPE_MODE_LOG)
        {
            DrawSelectBox(g, IsRecipeLog ? "閉じる" : "選択", 111, 163, 92, Graphics.ANCHOR_CENTER, true, true, Click());
            return;
        }
        bool result = mode_ == RECIPE_MODE_RESULT;
        int x = result ? 114 : 66;
        if (result)
        {
            DrawSelectBox(
                g, couseCreate_ ? "次へ" : "了解", 18, 163, 92, 19, 0, true, value1_ == 0, Drug(Tv(GameView.VALUE_1, 0), 1));
        }
        DrawSelectBox(
            g, "破棄", x, 163, 92, 19, 0, true, !result || value1_ == 1, result ? Drug(Tv(GameView.VALUE_1, 1), 1) : Click(), 36);
        apdat_.player_.DrawResearchIcon(g, x + 55, 164);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, points, x + 86, 168, 0, Graphics.ANCHOR_RIGHT);
    }
}
