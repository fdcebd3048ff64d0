/*
 * Draws the choosing steps of the ramen screen and registers the touch areas in the same pass, so
 * that touches reach the cursor and the row that the key handling uses. DrawMaterials sets a soup
 * box and a noodles box side by side, with how they suit one another and the start button below;
 * DrawSuiting also has a branch for the discovery step. showDetails_ switches both boxes between
 * pictures and figures. Apart from the cached captions, the cached wish answer and the marks
 * passed to See, the state of the screen is just read here.
 */
namespace form;

/// <summary>The windows in which the dish, its soup and its noodles are chosen.</summary>
public partial class CreateForm
{
    private const int BOX_WIDTH = 108;

    /// <summary>The bowl that would come about, and whether guests wish for it.</summary>
    private (int Dish, SoupRecipe Soup, NoodlesRecipe Noodles) considered_;
    private bool isWishedFor_;

    /// <summary>
    /// Works the answer out anew when dish, soup or noodles differ from considered_, and not on
    /// each draw. The starting values need no special case: dish 0 with nothing chosen is answered
    /// by false, the default.
    /// </summary>
    private bool IsWishedFor
    {
        get
        {
            var bowl = (DishType, ChosenSoup, ChosenNoodles);
            if (considered_ != bowl)
            {
                (considered_, isWishedFor_) = (bowl, ChosenSoup != null && ChosenNoodles != null && MeetsWish(DishType, ChosenSoup, ChosenNoodles));
            }
            return isWishedFor_;
        }
    }

    private void DrawDishTypes(Graphics g)
    {
        // Shares 136 pixels among the rows and centres a row of 34 in each share. Four dishes give
        // step 34 and tops from 26; two give step 68 and tops 43 and 111. At least one dish is
        // needed, which InitCookRamen2 sees to.
        int step = 136 / dishTypes_.Length, top = 26 + (step - 34) / 2;
        DrawWindow(g, 222, 167, 0, 0, "どれを作りますか");
        for (int i = 0; i < dishTypes_.Length; i++, top += step)
        {
            int type = dishTypes_[i];
            if (i == DishIndex)
            {
                g.FillRect(8, top, 206, 33, AppData.COLOR_COMMAND_BG);
                g.FillRect(8, top + 32, 206, 1, Palette.Amber[2]);
            }
            apdat_.resWindow_.DrawSeb(g, 15, top, RESWINDOW_SEB_RAMEN_CREATE_TYPE_ICON, type);
            apdat_.resWindow_.DrawSeb(g, 77, top + 4, RESWINDOW_SEB_RAMEN_CREATE_TYPE_FRAME);
            // With an eventObject_ the name ends at 82 + 70 = 152, where the admirers begin;
            // without one it may run on to 198.
            DrawMiddle(g, Bowl.TYPE_LIST[type], 82, top + 8, eventObject_ == null ? 116 : 70, 16, AppData.COLOR_FONT_BLACK);
            DrawAdmirers(g, 152, top + 10, CountAdmirers(Customer.RAMEN_MAIN_TYPE, type));
            AddTouch(g, 8, top, 206, 33, Drug(Tv(GameView.VALUE_8, i), 1));
            DrawFinger(g, 206, top + 16, i == DishIndex);
        }
    }

    private void DrawMaterials(Graphics g)
    {
        (formMan_.GetForm(0) as GameForm)?.UpdateOffscreenTopBar(g, false);
        DrawWishIcon(g);
        DrawWindow(g, VIEW_SIZE - 2, 214, 0, 0, "スープと麺を選びましょう");
        DrawRecipeBox(g, 7, 28, PICK_SOUP, "スープ一覧", ChosenSoup?.GetName(), soupIndex_, offeredSoups_.Size());
        DrawRecipeBox(g, 122, 28, PICK_NOODLES, "麺一覧", ChosenNoodles?.GetName(), noodlesIndex_, offeredNoodles_.Size());
        if (ChosenSoup is { } soup)
        {
            DrawOfferedSoup(g, soup, 7, 65);
            // See gets newDelete_ by reference, the field by which FinishCookRamen2 decides
            // whether the new mark goes.
            DrawOrigin(g, 12, 63, 1, soup.IsOriginal(), See(soup.GetModel(), soup.new_, ref soup.newDelete_));
        }
        if (ChosenNoodles is { } noodles)
        {
            DrawOfferedNoodles(g, noodles, 122, 65);
            DrawOrigin(g, 127, 63, 0, noodles.IsOriginal(), See(noodles.GetModel(), noodles.new_, ref noodles.newDelete_));
        }
        DrawSuiting(g, 7, 134);
        DrawStartButton(g, 20, 186);
    }

    /// <summary>Marks the player's own recipes, and new ones.</summary>
    /// <param name="kind">0 noodles, 1 a soup.</param>
    private void DrawOrigin(Graphics g, int x, int y, int kind, bool own, bool isNew)
    {
        // The icon is left out beside figures, as it would lie on the first cell of the grid; the
        // new mark doesn't depend on the view.
        if (own && !showDetails_)
        {
            apdat_.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_GENRE_ICON_CUSTOM, kind);
        }
        DrawNew(g, x + 70, y - 3, isNew && !tutorial_);
    }

    private static void DrawOfferedSoup(Graphics g, SoupRecipe soup, int x, int y)
    {
        if (!showDetails_)
        {
            DrawSoupPicture(g, soup, x + 18, y, 72, 47);
            apdat_.DrawWord(g, x + 54, y + 50, RESWINDOW_SEB_SOUP_STATE_FONT, soup.GetFeatureIndex());
            return;
        }
        for (int i = 0; i < SoupRecipe.PARAM_END; i++)
        {
            // Fills columns of four from the top: figure 5 lands in the second column and second
            // row, at x + 55, y + 15. Two columns end at x + 104 in a box of 108, so the grid has
            // room for eight figures.
            int left = x + 4 + i / 4 * 51, top = y + i % 4 * 15;
            g.FillRect(left, top, 49, 14, i == soup.GetFeatureIndex() ? AppData.COLOR_COMMAND_BG : Palette.Cream[4]);
            apdat_.resWindow_.DrawSeb(g, left + 2, top + 2, RESWINDOW_SEB_SOUP_STATE_ICON, i);
            DrawNumber(g, left, top, 49, 14, soup.GetParam(i, false));
        }
    }

    private static void DrawOfferedNoodles(Graphics g, NoodlesRecipe noodles, int x, int y)
    {
        if (!showDetails_)
        {
            DrawNoodlesPicture(g, x + 17, y - 2, noodles.thickType_, noodles.shapeType_);
            noodles.DrawBoilTimeBox(g, x + 16, y + 31);
            return;
        }
        for (int i = 0; i < 4; i++)
        {
            int top = y + 15 * i;
            g.FillRect(x + 4, top, 100, 14, Palette.Cream[4]);
            apdat_.resWindow_.DrawSeb(g, x + 5, top, RESWINDOW_SEB_NOODLES_STATE_ICON, i);
            // Rows 0 and 1 are numbers, rows 2 and 3 words for thickness and shape; the row is
            // also the index of the icon, so the order is tied to that picture set.
            if (i < 2)
            {
                DrawNumber(g, x + 4, top, 100, 14, i == 0 ? noodles.flavor_ : noodles.texture_);
            }
            else
            {
                DrawMiddle(g, i == 2 ? noodles.GetParamThickStr() : noodles.GetShapeStrShort(), x + 22, top, 82, 14, AppData.COLOR_FONT_BLACK);
            }
        }
    }

    /// <summary>The letters of guests who wish for a bowl, and how many there are.</summary>
    private void DrawWishIcon(Graphics g)
    {
        int wishes = tutorial_ || processStep_ != RAMEN_MATERIAL ? 0 : CountWishes(), y = view_.GetGameHeight() - 44;
        if (wishes > 0)
        {
            AddTouchShortcut(g, GameView.ID_EXT_BUTTON, SHORTCUT_WISHES, 8, y, 4, false);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, wishes, 44, y + 18, 0, Graphics.ANCHOR_RIGHT);
        }
    }

    /// <summary>The names of soup and noodles with their numbers, written once.</summary>
    private readonly (string Name, int Index, string Text)[] captions_ = [(null, -1, ""), (null, -1, "")];

    private void DrawRecipeBox(Graphics g, int x, int y, int pick, string list, string name, int index, int count)
    {
        bool chosen = select_ == pick && processStep_ == RAMEN_MATERIAL;
        if (chosen)
        {
            DrawSelectBox(g, x, y, BOX_WIDTH, 103);
        }
        else
        {
            DrawShopBox(g, x, y, BOX_WIDTH, 103);
        }
        DrawSelectBox(g, list, x + 17, y + 2, 74, 0, !tutorial_ && processStep_ == RAMEN_MATERIAL, chosen, Drug(Tv(GameView.VALUE_SELECT, pick), 1));
        // The cursor place serves as index, so PICK_SOUP and PICK_NOODLES must stay 0 and 1. The
        // ref lets the assignment below change the array; a starting index of -1 makes the first
        // draw write the text.
        ref var caption = ref captions_[pick];
        if (caption.Name != name || caption.Index != index)
        {
            // The third of seven reads as the name and 3/7; a lone recipe shows its name without a
            // count, and no recipe an empty text.
            caption = (name, index, count > 1 ? $"{LT(name)} {index + 1}/{count}" : name ?? "");
        }
        TextLayout.Draw(
            g, caption.Text, x + 4, y + 22, BOX_WIDTH - 8, 12, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, true);
        if (chosen && count > 1)
        {
            DrawLRArrow2(g, x + 11, y + 60, 86);
        }
        else if (!tutorial_)
        {
            AddTouch(g, x, y + 22, BOX_WIDTH, 80, Enter(Tv(GameView.VALUE_SELECT, pick)));
        }
    }

    /// <summary>How well the two suit one another, as far as it is known, and what they sell for and cost.</summary>
    private void DrawSuiting(Graphics g, int x, int y)
    {
        DrawPaleBlueBox(g, x, y, 224, 48);
        Lib.DrawTag(g, x + 92, y - 8, 40, 16, Palette.Amber);
        DrawMiddle(g, "相性", x + 94, y - 7, 36, 12, AppData.COLOR_FONT_BLACK);
        if (ChosenSoup == null || ChosenNoodles == null)
        {
            return;
        }
        DrawMiddle(g, SoupRecipe.PARAM_BASE_NAMES[ChosenSoup.GetFeatureIndex()], x + 8, y + 10, 60, 14, AppData.COLOR_FONT_BLACK);
        DrawMiddle(g, "＋", x + 68, y + 10, 12, 14, AppData.COLOR_FONT_BLACK);
        DrawMiddle(g, ChosenNoodles.GetParamThickStr(), x + 82, y + 10, 46, 14, AppData.COLOR_FONT_BLACK);
        DrawMiddle(g, ChosenNoodles.GetShapeStrShort(), x + 130, y + 10, 54, 14, AppData.COLOR_FONT_BLACK);
        if (processStep_ == RAMEN_DISCOVER && frame_ > 0)
        {
            // ProDiscovery counts on past the end of the effect, so the picture is held at its
            // last frame, length - 1, during the rest.
            apdat_.DrawEffect(g, x + 200, y + 18, RESEFFECT_SEB_QUESTION, Math.Min(frame_, apdat_.GetEffectMaxFrame(RESEFFECT_SEB_QUESTION) - 1));
            DrawDiscovery(g, x + 200, y + 10);
        }
        else
        {
            DrawCompati(g, x + 200, y + 16, apdat_.player_.CheckCompati(ChosenNoodles, ChosenSoup));
        }
        if (eventObject_ != null)
        {
            DrawAdmirers(g, x + 16, y + 30, CountAdmirers(Customer.RAMEN_S_TYPE, ChosenSoup.GetFeatureIndex()));
            DrawAdmirers(g, x + 84, y + 30, CountAdmirers(Customer.RAMEN_N_THICK, ChosenNoodles.thickType_));
            DrawAdmirers(g, x + 136, y + 30, CountAdmirers(Customer.RAMEN_N_SHAPE, ChosenNoodles.shapeType_));
            return;
        }
        DrawLabelled(g, x + 6, y + 28, 104, 16, 50, "販売価格", Palette.Indigo);
        DrawNumber(g, x + 57, y + 28, 53, 16, ChosenSoup.GetSalePrice() + ChosenNoodles.GetSalePrice(), Lib.YES);
        DrawLabelled(g, x + 114, y + 28, 104, 16, 50, "材料費", Palette.Shu);
        DrawNumber(g, x + 165, y + 28, 53, 16, -ChosenSoup.GetCostPrice() - ChosenNoodles.GetCostPrice());
    }

    private void DrawDiscovery(Graphics g, int x, int y)
    {
        if (frame_ < 9)
        {
            return;
        }
        // The time grows by 256 a frame, from 0 at frame 9 to 2048 at frame 17, and is held at
        // 4096 from frame 25. The icon leaves offset 0, is pulled upwards by the -30 in the
        // middle, and comes back to 0.
        int hop = Lib.Bezier(0, -30, 0, Math.Min((frame_ - 9) * 256, 4096));
        apdat_.player_.DrawResearchIcon(g, x - 20, y + hop);
        Lib.DrawSignNum(g, DISCOVERY_POINTS, x - 2, y + 4 + hop, Graphics.ANCHOR_LEFT, RESCOM_SEB_NUM_GREEN, PLUS);
    }

    private void DrawStartButton(Graphics g, int x, int y)
    {
        int cost = tutorial_ ? 0 : GetCookRamenCost();
        // The tab parts the two values that fill the text, the price and the label. The price
        // turns red under the condition by which StartRamen refuses, money below cost; a free bowl
        // shows the bare label.
        string text = cost == 0 ? LT("製作開始")
            : LT(apdat_.player_.GetMoney() < cost ? "<po=m><co=ff0000><0></co>Ｇで<1>" : "<0>Ｇで<1>", Comma(cost) + '\t' + LT("製作開始"));
        DrawSelectBox(
            g, text, x, y, 200, 21, 0, processStep_ == RAMEN_MATERIAL, select_ == PICK_START, Drug(Tv(GameView.VALUE_SELECT, PICK_START), 1));
        if (!tutorial_)
        {
            apdat_.resGame_.DrawSeb(g, x + 6, y + 3, RESGAME_SEB_STAMINA);
            // Already halved by GetCookRamenStamina when the bonus holds; the badge below just
            // tells of it.
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, GetCookRamenStamina(), x + 22, y + 6);
            if (apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_RAMEN_STAMINA))
            {
                apdat_.resCom_.DrawSeb(g, x + 4, y - 8, RESCOM_SEB_OTOKU);
            }
            if (IsWishedFor)
            {
                apdat_.resCom_.DrawSeb(g, x - 4, y + 4, RESCOM_SEB_WISH);
            }
        }
    }
}
