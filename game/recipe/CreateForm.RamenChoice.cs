namespace form;

/// <summary>The windows in which the dish, its soup and its noodles are chosen.</summary>
public partial class CreateForm
{
    private const int BOX_WIDTH = 108;

    private void DrawDishTypes(Graphics g)
    {
        int step = 132 / dishTypes_.Length, top = 40;
        DrawWindow(g, 222, 167, 0, 0, "どれを作りますか");
        for (int i = 0; i < dishTypes_.Length; i++, top += step)
        {
            if (i == DishIndex)
            {
                g.FillRect(13, top - 2, 195, 32, AppData.COLOR_COMMAND_BG);
                g.FillRect(13, top + 29, 195, 1, Palette.Amber[2]);
            }
            apdat_.resWindow_.DrawSeb(g, 15, top - 2, RESWINDOW_SEB_RAMEN_CREATE_TYPE_ICON, dishTypes_[i]);
            apdat_.resWindow_.DrawSeb(g, 77, top + 2, RESWINDOW_SEB_RAMEN_CREATE_TYPE_FRAME);
            apdat_.resWindow_.DrawSeb(g, 141, top + 7, RESWINDOW_SEB_RAMEN_CREATE_TYPE_FONT, dishTypes_[i]);
            AddTouch(g, 13, top - 2, 195, 32, Drug(Tv(GameView.VALUE_8, i), 1));
            DrawFinger(g, 206, top + 14, i == DishIndex);
        }
    }

    private void DrawMaterials(Graphics g)
    {
        DrawWindow(g, VIEW_SIZE - 2, 214, 0, 0, "スープと麺を選びましょう");
        DrawRecipeBox(g, 7, 28, PICK_SOUP, "スープ一覧", ChosenSoup?.GetName(), soupIndex_, offeredSoups_.Size());
        DrawRecipeBox(g, 122, 28, PICK_NOODLES, "麺一覧", ChosenNoodles?.GetName(), noodlesIndex_, offeredNoodles_.Size());
        if (ChosenSoup is { } soup)
        {
            soup.newDelete_ = Lib.YES;
            DrawSoupPicture(g, soup, 25, 65, 72, 47);
            apdat_.resWindow_.DrawSeb(g, 46, 115, RESWINDOW_SEB_SOUP_STATE_FONT, soup.GetFeatureIndex());
        }
        if (ChosenNoodles is { } noodles)
        {
            noodles.newDelete_ = Lib.YES;
            DrawNoodlesPicture(g, 139, 63, noodles.thickType_, noodles.shapeType_);
            noodles.DrawBoilTimeBox(g, 138, 96);
        }
        DrawSuiting(g, 7, 134);
        DrawStartButton(g, 20, 186);
    }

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
        string text = count > 1 ? $"{LT(name)} {index + 1}/{count}" : name ?? "";
        TextLayout.Draw(
            g, text, x + 4, y + 22, BOX_WIDTH - 8, 12, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, true);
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
        apdat_.resWindow_.DrawSeb(g, x + 112, y - 3, RESWINDOW_SEB_RAMEN_COMPATI_FONT);
        if (ChosenSoup == null || ChosenNoodles == null)
        {
            return;
        }
        apdat_.resWindow_.DrawSeb(g, x + 20, y + 12, RESWINDOW_SEB_SOUP_STATE_FONT, ChosenSoup.GetFeatureIndex());
        g.DrawString2("＋", x + 56, y + 11, Graphics.ANCHOR_CENTER, AppData.COLOR_FONT_BLACK);
        g.DrawString2(LT(ChosenNoodles.GetParamThickStr()) + " " + LT(ChosenNoodles.GetShapeStrShort()), x + 66, y + 11, 0, AppData.COLOR_FONT_BLACK);
        if (processStep_ == RAMEN_DISCOVER && frame_ > 0)
        {
            apdat_.DrawEffect(g, x + 200, y + 18, RESEFFECT_SEB_QUESTION, Math.Min(frame_, apdat_.GetEffectMaxFrame(RESEFFECT_SEB_QUESTION) - 1));
            DrawDiscovery(g, x + 200, y + 10);
        }
        else
        {
            DrawCompati(g, x + 200, y + 16, apdat_.player_.CheckCompati(ChosenNoodles, ChosenSoup));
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
        int hop = Lib.Bezier(0, -30, 0, Math.Min((frame_ - 9) * 256, 4096));
        apdat_.player_.DrawResearchIcon(g, x - 20, y + hop);
        Lib.DrawSignNum(g, DISCOVERY_POINTS, x - 2, y + 4 + hop, Graphics.ANCHOR_LEFT, RESCOM_SEB_NUM_GREEN, PLUS);
    }

    private void DrawStartButton(Graphics g, int x, int y)
    {
        int cost = tutorial_ ? 0 : GetCookRamenCost();
        string text = cost == 0 ? LT("製作開始")
            : LT(apdat_.player_.GetMoney() < cost ? "<po=m><co=ff0000><0></co>Ｇで<1>" : "<0>Ｇで<1>", Comma(cost) + '\t' + LT("製作開始"));
        DrawSelectBox(
            g, text, x, y, 200, 21, 0, processStep_ == RAMEN_MATERIAL, select_ == PICK_START, Drug(Tv(GameView.VALUE_SELECT, PICK_START), 1));
        if (!tutorial_)
        {
            apdat_.resGame_.DrawSeb(g, x + 6, y + 3, RESGAME_SEB_STAMINA);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, GetCookRamenStamina(), x + 22, y + 6);
        }
    }
}
