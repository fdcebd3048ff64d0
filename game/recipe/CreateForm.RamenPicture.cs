namespace form;

/// <summary>The counter on which a bowl is made: the bowl above, its figures below.</summary>
public partial class CreateForm
{
    /// <summary>Frames of the signs in the sets of digits.</summary>
    private const int PLUS = 14, MINUS = 15;

    private const int RAMEN_X = 120, RAMEN_Y = 112, FIELD_HEIGHT = 118;

    private void DrawCookRamen2(Graphics g)
    {
        g.PushOrigin();
        Lib.SetCenterOrigin(g, VIEW_SIZE, VIEW_SIZE);
        DrawMargin(g);
        DrawField(g);
        DrawFigures(g);
        switch (processStep_)
        {
            case RAMEN_COOKING:
                DrawPlates(g);
                DrawGains(g);
                DrawBonus(g);
                if (!tutorial_)
                {
                    DrawEffectSkip(g, 172, 106);
                }
                break;
            case RAMEN_FINISH:
                DrawFinisher(g);
                DrawGains(g);
                break;
            default:
                FillFullAlpha(g);
                break;
        }
        g.SetOrigin(0, 0);
        switch (processStep_)
        {
            case RAMEN_TYPE:
                DrawDishTypes(g);
                break;
            case RAMEN_MATERIAL or RAMEN_DISCOVER:
                DrawMaterials(g);
                break;
        }
        g.PopOrigin();
    }

    private void DrawField(Graphics g)
    {
        apdat_.resWindow_.DrawSeb(g, 0, 0, RESWINDOW_SEB_RA_MEN_COOK_BACK);
        if (ramenRecipe_ == null)
        {
            return;
        }
        var bowls = apdat_.player_.GetMainShopInfo().GetBowl();
        bool finishing = processStep_ == RAMEN_FINISH;
        if (finishing)
        {
            int dark = finishPart_ == CLERK_COMES ? Graph.Easing(0, 128, 40, frame_, 100) : finishPart_ == CLERK_WORKS ? 0 : 128;
            Lib.FillAlpha(g, Palette.Sumi[0], 0, 0, VIEW_SIZE, FIELD_HEIGHT, dark);
        }
        if (finishing || ramenMaking_.NoodlesFrame > FALL_FRAMES * 2)
        {
            ramenRecipe_.DrawPlane(g, RAMEN_X, RAMEN_Y, bowls);
        }
        else
        {
            ramenRecipe_.DrawPlane(g, RAMEN_X, RAMEN_Y, bowls, true, ramenRecipe_.soup_, null);
            DrawFallingNoodles(g, ramenMaking_.NoodlesFrame);
            ramenRecipe_.DrawBowlFront(g, RAMEN_X, RAMEN_Y, bowls);
        }
        if (finishing && finishPart_ == CLERK_WORKS)
        {
            Lib.FillAlpha(g, Palette.Amber[4], 0, 0, VIEW_SIZE, FIELD_HEIGHT, Graph.Easing(255, 0, 10, frame_, 100));
        }
    }

    private const int FALL_FRAMES = 14, FALL_HEIGHT = 62;

    /// <summary>A strand that comes down from above and runs out.</summary>
    private void DrawFallingNoodles(Graphics g, int frame)
    {
        if (frame < 0)
        {
            return;
        }
        int bottom = Graph.Easing(0, FALL_HEIGHT, FALL_FRAMES, frame, 100);
        int top = frame < FALL_FRAMES ? 0 : Graph.Easing(0, FALL_HEIGHT, FALL_FRAMES, frame - FALL_FRAMES, 100);
        var strand = apdat_.resWindow_.seb[RESWINDOW_SEB_NOODLES_IN_SOUP];
        int phase = loopCounter_ / 8 % 3, height = Math.Max(1, strand.GetBRect(6).Height);
        g.PushClip();
        g.ClipRect(0, top, VIEW_SIZE, bottom - top + 8, false);
        for (int y = top; y < bottom; y += height)
        {
            strand.Draw(g, RAMEN_X, y, 6 + phase, -1);
        }
        strand.Draw(g, RAMEN_X, bottom, phase, -1);
        g.PopClip();
    }

    /// <summary>On the left what the bowl is worth, on the right what it is like.</summary>
    private void DrawFigures(Graphics g)
    {
        g.FillRect(0, FIELD_HEIGHT, VIEW_SIZE, 1, Palette.Cedar[0]);
        g.FillRect(0, FIELD_HEIGHT + 1, VIEW_SIZE, 1, Palette.Hinoki[4]);
        g.FillRect(0, FIELD_HEIGHT + 2, VIEW_SIZE, VIEW_SIZE - FIELD_HEIGHT - 2, Palette.Hinoki[3]);
        DrawShopBox(g, 8, 122, 122, 115);
        DrawRamenDifficultBox(g, 16, 128, ramenRecipe_, 106);
        DrawRamenParamBox(g, 16, 150, ramenRecipe_, false, true, 20);
        DrawShopBox(g, 134, 122, 98, 115);
        for (int i = 0; i < RamenRecipe.PARAM_LIST.Length; i++)
        {
            DrawFigureRow(g, i, RamenGains.ROW_Y + i * RamenGains.ROW_STEP);
        }
        if (ramenMaking_ is { Gains.ResearchPoints: > 0 })
        {
            apdat_.player_.DrawResearchIcon(g, 4, 100);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, ramenMaking_.Gains.ResearchPoints, 22, 105);
        }
    }

    private void DrawFigureRow(Graphics g, int param, int y)
    {
        var window = apdat_.resWindow_;
        var gains = ramenMaking_?.Gains;
        window.DrawSeb(g, RamenGains.ROW_X - 2, y - 6, RESWINDOW_SEB_RA_MEN_STATE_ICON, param);
        if (gains?.Sums[param] is { } sum)
        {
            int seb = sum.Amount < 0 ? RESCOM_SEB_NUM_RED : RESCOM_SEB_NUM_GREEN;
            Lib.DrawSignNum(g, sum.Amount, 160, y - 5 - Math.Max(0, 4 - Math.Abs(sum.Frame - 4)), Graphics.ANCHOR_LEFT, seb, sum.Amount < 0 ? MINUS : PLUS);
        }
        else
        {
            window.DrawSeb(g, 178, y - 4, RESWINDOW_SEB_RA_MEN_STATE_FONT, param);
        }
        int value = ramenRecipe_?.GetParam(param, false) ?? 0;
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, value, 224, y - 5, 0, Graphics.ANCHOR_RIGHT);
        apdat_.resCom_.DrawSeb(g, RamenGains.ROW_X - 4, y + 7, RESCOM_SEB_GRADE, RamenRecipe._getParamRank(false, value));
        Lib.DrawMater(g, window, RESWINDOW_SEB_EXP_GAUGE, 161, y + 9, RamenRecipe.GetNextParamRankRatio(gains?.Gained[param] ?? 0));
    }

    private void DrawPlates(Graphics g)
    {
        foreach (var plate in ramenMaking_.Soup)
        {
            DrawSoupStateBack(g, plate.X, plate.Y, plate.IsLit ? SOUP_STATE_BACK_COLOR_YELLOW : SOUP_STATE_BACK_COLOR_BLUE);
            apdat_.resWindow_.DrawSeb(g, plate.X + 3, plate.Y + 2, RESWINDOW_SEB_SOUP_STATE_ICON, plate.Index);
            apdat_.resWindow_.DrawSeb(g, plate.X + 15, plate.Y + 2, RESWINDOW_SEB_SOUP_STATE_FONT, plate.Index);
            apdat_.resCom_.DrawSeb(g, plate.X + 4, plate.Y + 16, RESCOM_SEB_GRADE, ramenRecipe_.soup_.GetParamRank(plate.Index));
            apdat_.DrawNumImage(
                g, RESCOM_SEB_NUM_YELLOW_2, ramenRecipe_.soup_.GetParam(plate.Index), plate.X + 48, plate.Y + 18, 0, Graphics.ANCHOR_RIGHT);
        }
        foreach (var plate in ramenMaking_.Noodles)
        {
            DrawNoodlesPlate(g, plate);
        }
    }

    private void DrawNoodlesPlate(Graphics g, RamenMaking.Plate plate)
    {
        var noodles = ramenRecipe_.noodles_;
        DrawStateBack(g, plate.X, plate.Y, plate.Width, 28, plate.IsLit ? SOUP_STATE_BACK_COLOR_YELLOW : SOUP_STATE_BACK_COLOR_BLUE);
        apdat_.resWindow_.DrawSeb(g, plate.X + 2, plate.Y + 1, RESWINDOW_SEB_NOODLES_STATE_ICON, plate.Index);
        apdat_.resWindow_.DrawSeb(g, plate.X + 18, plate.Y + 2, RESWINDOW_SEB_NOODLWS_STATE_FONT_2, plate.Index);
        if (plate.Index < 2)
        {
            int value = plate.Index == 0 ? noodles.flavor_ : noodles.texture_;
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, value, plate.X + plate.Width / 2, plate.Y + 14, 0, Graphics.ANCHOR_CENTER);
            return;
        }
        TextLayout.Draw(
            g, plate.Index == 2 ? noodles.GetParamThickStr() : noodles.GetShapeStrShort(), plate.X + 2, plate.Y + 13, plate.Width - 4, 12,
            AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }

    private void DrawGains(Graphics g)
    {
        var gains = ramenMaking_.Gains;
        foreach (var orb in gains.Orbs)
        {
            if (orb.Delay < 0)
            {
                apdat_.resGame_.DrawSeb(g, orb.X / 100, orb.Y / 100, RESGAME_SEB_GET_EXP, orb.Size);
            }
        }
        DrawFlying(g, gains);
    }

    private static void DrawFlying(Graphics g, FlyingGains gains)
    {
        foreach (var piece in gains.Pieces)
        {
            if (piece.Delay < 0)
            {
                int icon = piece.Amount < 0 ? RESWINDOW_SEB_RA_MEN_STATE_BAD_ICON : RESWINDOW_SEB_RA_MEN_STATE_ICON;
                Lib.DrawScaleSeb(g, apdat_.resWindow_, piece.X / 100, piece.Y / 100, icon, piece.Param, piece.Scale);
            }
        }
    }

    private void DrawBonus(Graphics g)
    {
        if (ramenMaking_.BonusFrame >= 0)
        {
            DrawBanner(g, ramenMaking_.BonusFrame, "相性ボーナス!!");
        }
    }

    /// <summary>A balloon at the upper edge that opens and hops.</summary>
    private static void DrawBanner(Graphics g, int frame, string text)
    {
        int y = 5 + Lib.Bezier(0, -10, 0, Math.Min(frame * 409, 4096)), width = g.StringWidth(text) + 24;
        Lib.DrawWide(g, apdat_.resGame_, RESGAME_SEB_EFFECT_BALLOON, RAMEN_X, y, Graph.Easing(0, width, 2, frame, 10), Graphics.ANCHOR_CENTER);
        if (frame > 5)
        {
            g.DrawString2(text, RAMEN_X, y + 5, Graphics.ANCHOR_CENTER, AppData.COLOR_FONT_BLUE);
        }
    }

    private void DrawFinisher(Graphics g)
    {
        var view = GameView.GetInstance();
        view.AddTouch(GameView.ID_KEYCLICK, GameView.KEYID_SELECT);
        int x = finishPart_ == CLERK_COMES ? Graph.Easing(250, 205, 30, frame_, 0) : 205;
        int seb = finishPart_ == CLERK_COMES && x > 205 ? RESCLERK_SEB_WALK_DOWN
            : finishPart_ >= CLERK_WORKS ? RESCLERK_SEB_FINISH_SKILL : RESCLERK_SEB_WAIT_DOWN;
        finishClerk_.Draw(g, x, 110, seb, frame_ % apdat_.resClerk_.seb[seb].GetMaxFrame());
        if (finishPart_ < CLERK_WORKS)
        {
            return;
        }
        DrawBanner(g, frame_, finishClerk_.GetFinishSkill().name_);
        if (finishEffect_ is { } effect)
        {
            Lib.DrawSignNum(g, effect.Value, RAMEN_X, 40, Graphics.ANCHOR_CENTER, RESCOM_SEB_NUM_GREEN, PLUS);
        }
        if (finishPart_ == CLERK_DONE)
        {
            var prompt = apdat_.resCom_.seb[RESCOM_SEB_PUSH_BLINK];
            prompt.Draw(g, 230, 109, loopCounter_ % prompt.GetMaxFrame(), -1);
        }
    }
}
