/*
 * Paints the bowl screen for whatever step processStep_ holds. DrawCookRamen2 moves the origin to
 * a centred square, lays down margin, field and figures, and then adds what the step needs:
 * plates, flying gains and bonus while cooking, the clerk at the finish, or a panel for choosing.
 * Nearly all of it reads state that is advanced elsewhere, chiefly ramenRecipe_, ramenMaking_,
 * finishPart_ and frame_. The field and the figures accept a missing recipe, but the cooking and
 * finish layers use ramenMaking_ and ramenRecipe_ unchecked, so both must be set before those
 * steps begin.
 */
namespace form;

/// <summary>The counter on which a bowl is made: the bowl above, its figures below.</summary>
public partial class CreateForm
{
    /// <summary>Frames of the signs in the sets of digits.</summary>
    private const int PLUS = 14, MINUS = 15;

    /// <summary>
    /// All are measured inside the centred square. POINTS_X and POINTS_Y serve twice, for the
    /// standing research icon in DrawFigures and as the goal of the flying ones in DrawGains, so
    /// that they meet.
    /// </summary>
    private const int RAMEN_X = 120, RAMEN_Y = 112, FIELD_HEIGHT = 118, POINTS_X = 4, POINTS_Y = 100;

    private void DrawCookRamen2(Graphics g)
    {
        // Pairs with PopOrigin at the end; the origin is changed twice in between and the caller
        // gets its own back.
        g.PushOrigin();
        Lib.SetCenterOrigin(g, VIEW_SIZE, VIEW_SIZE);
        DrawMargin(g);
        DrawField(g);
        DrawFigures(g);
        // These layers cover what is already painted, so they must follow the field and the
        // figures. Steps other than cooking and finish get FillFullAlpha over the picture, and
        // their panels come on top of that.
        switch (processStep_)
        {
            case RAMEN_COOKING:
                DrawPlates(g);
                DrawGains(g);
                DrawBonus(g);
                if (!tutorial_)
                {
                    // ICON_Y counts from the top of the screen, not of the square, so the origin
                    // is taken off again: with an origin of 40 the icon is drawn at ICON_Y - 40
                    // and lands at ICON_Y.
                    DrawEffectSkip(g, VIEW_SIZE - ICON_MARGIN - ICON_SIZE, ICON_Y - g.GetOriginY());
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
        // The panels are laid out from 0, 0 and not from the corner of the centred square.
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

    /// <summary>
    /// Without a recipe just the backdrop appears. At the finish the order matters: the dark layer
    /// goes under the bowl, which therefore stays bright, and the flash goes over it.
    /// </summary>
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
            // The dark layer eases from 0 to 128 over 40 frames while the clerk comes, is gone
            // while the clerk works, and stands at 128 in every other part of the finish.
            int dark = finishPart_ == CLERK_COMES ? Graph.Easing(0, 128, 40, frame_, 100) : finishPart_ == CLERK_WORKS ? 0 : 128;
            Lib.FillAlpha(g, Palette.Sumi[0], 0, 0, VIEW_SIZE, FIELD_HEIGHT, dark);
        }
        if (finishing)
        {
            ramenRecipe_.DrawPlane(g, RAMEN_X, RAMEN_Y, bowls);
        }
        else
        {
            DrawFillingBowl(g, bowls);
        }
        if (finishing && finishPart_ == CLERK_WORKS)
        {
            // The flash starts at full 255 as the work begins and fades to 0 within 10 frames.
            Lib.FillAlpha(g, Palette.Amber[4], 0, 0, VIEW_SIZE, FIELD_HEIGHT, Graph.Easing(255, 0, 10, frame_, 100));
        }
    }

    /// <summary>On the left what the bowl is worth, on the right what it is like.</summary>
    private void DrawFigures(Graphics g)
    {
        // Two border lines take rows 118 and 119. The sheet begins at 120, and its height leaves
        // those rows out so that it ends at the bottom of the square.
        g.FillRect(0, FIELD_HEIGHT, VIEW_SIZE, 1, Palette.Cedar[0]);
        g.FillRect(0, FIELD_HEIGHT + 1, VIEW_SIZE, 1, Palette.Hinoki[4]);
        g.FillRect(0, FIELD_HEIGHT + 2, VIEW_SIZE, VIEW_SIZE - FIELD_HEIGHT - 2, Palette.Hinoki[3]);
        if (ramenRecipe_ == null)
        {
            return;
        }
        DrawShopBox(g, 8, 122, 122, 115);
        DrawRamenDifficultBox(g, 16, 128, ramenRecipe_, 106);
        DrawRamenParamBox(g, 16, 150, ramenRecipe_, false, true, 20);
        DrawShopBox(g, 134, 122, 98, 115);
        for (int i = 0; i < RamenRecipe.PARAM_LIST.Length; i++)
        {
            // The rows use the constants of RamenGains because DrawGains starts its research icons
            // from the same rows.
            DrawFigureRow(g, i, RamenGains.ROW_Y + i * RamenGains.ROW_STEP);
        }
        // The pattern also fails when ramenMaking_ is null, so neither icon nor number shows
        // before the making starts or while there are no points.
        if (ramenMaking_ is { Gains.ResearchPoints: > 0 })
        {
            apdat_.player_.DrawResearchIcon(g, POINTS_X, POINTS_Y);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, ramenMaking_.Gains.ResearchPoints, POINTS_X + 18, POINTS_Y + 5);
        }
    }

    /// <summary>
    /// The middle of a row has room for one thing: a running gain comes first, then the sign of a
    /// new record, then the plain name of the value.
    /// </summary>
    private void DrawFigureRow(Graphics g, int param, int y)
    {
        var window = apdat_.resWindow_;
        var gains = ramenMaking_?.Gains;
        int value = ramenRecipe_?.GetParam(param, false) ?? 0, record = apdat_.player_.newRecordParam_[Player.NEW_RECORD_RAMEN][param];
        window.DrawSeb(g, RamenGains.ROW_X - 2, y - 6, RESWINDOW_SEB_RA_MEN_STATE_ICON, param);
        if (gains?.Sums[param] is { } sum)
        {
            int seb = sum.Amount < 0 ? RESCOM_SEB_NUM_RED : RESCOM_SEB_NUM_GREEN;
            // The number hops by 4 - |Frame - 4| pixels, never below 0: frame 0 gives 0, frame 4
            // gives 4, and from frame 8 on it rests.
            Lib.DrawSignNum(g, sum.Amount, 160, y - 5 - Math.Max(0, 4 - Math.Abs(sum.Frame - 4)), Graphics.ANCHOR_LEFT, seb, sum.Amount < 0 ? MINUS : PLUS);
        }
        else if (record > 0 && value > record && draw_ / RECORD_BLINK % 2 == 0)
        {
            // Takes turns with the name every RECORD_BLINK counts of draw_. A record of 0 doesn't
            // count as one that can be beaten.
            window.DrawSeb(g, 178, y + 1, RESWINDOW_SEB_NEW_RECORD);
        }
        else
        {
            apdat_.DrawWord(g, 178, y - 4, RESWINDOW_SEB_RA_MEN_STATE_FONT, param);
        }
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, value, 224, y - 5, 0, Graphics.ANCHOR_RIGHT);
        apdat_.resCom_.DrawSeb(g, RamenGains.ROW_X - 4, y + 7, RESCOM_SEB_GRADE, RamenRecipe._getParamRank(false, value));
        // The gauge is fed with what was gained, not with the value printed above it, and with 0
        // when there are no gains.
        Lib.DrawMater(g, window, RESWINDOW_SEB_EXP_GAUGE, 161, y + 9, RamenRecipe.GetNextParamRankRatio(gains?.Gained[param] ?? 0));
    }

    /// <summary>
    /// Place and light of each plate come from ramenMaking_, the numbers from the recipe. Index
    /// picks icon, word and parameter alike, so these must keep the same order.
    /// </summary>
    private void DrawPlates(Graphics g)
    {
        foreach (var plate in ramenMaking_.Soup)
        {
            DrawSoupStateBack(g, plate.X, plate.Y, plate.IsLit ? SOUP_STATE_BACK_COLOR_YELLOW : SOUP_STATE_BACK_COLOR_BLUE);
            apdat_.resWindow_.DrawSeb(g, plate.X + 3, plate.Y + 2, RESWINDOW_SEB_SOUP_STATE_ICON, plate.Index);
            apdat_.DrawWord(g, plate.X + 15, plate.Y + 2, RESWINDOW_SEB_SOUP_STATE_FONT, plate.Index);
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
        apdat_.DrawWord(g, plate.X + 18, plate.Y + 2, RESWINDOW_SEB_NOODLWS_STATE_FONT_2, plate.Index);
        // Plates 0 and 1 carry numbers, flavor_ and texture_; plate 2 and those after it carry
        // text, thickness and shape.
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
            // A piece with a Delay of 0 or more is still waiting and isn't shown. Positions are
            // kept in hundredths of a pixel, so 12050 is drawn at 120.
            if (orb.Delay < 0)
            {
                apdat_.resGame_.DrawSeb(g, orb.X / 100, orb.Y / 100, RESGAME_SEB_GET_EXP, orb.Size);
            }
        }
        DrawFlying(g, gains);
        foreach (var (param, frame) in gains.Points)
        {
            if (frame is > 0 and <= RamenGains.POINT_FRAMES)
            {
                int y = RamenGains.ROW_Y + param * RamenGains.ROW_STEP;
                apdat_.player_.DrawResearchIcon(
                    g, Graph.Easing(RamenGains.ROW_X, POINTS_X, RamenGains.POINT_FRAMES, frame, 100),
                    Graph.Easing(y, POINTS_Y, RamenGains.POINT_FRAMES, frame, 100));
            }
            // The effect counts from the landing: frame POINT_FRAMES + 3 is its frame 3. During
            // the flight it is handed zero or a negative number.
            apdat_.DrawEffect(g, POINTS_X + 7, POINTS_Y + 8, RESEFFECT_SEB_GET_EFFECT, frame - RamenGains.POINT_FRAMES);
        }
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
        // Both a negative BonusFrame and a banner that is still opening give -1, so one check
        // below keeps the icon back. The 18 pixels are the room kept for it.
        int icon = ramenMaking_.BonusFrame < 0 ? -1 : DrawBanner(g, "相性ボーナス!!", 15, ramenMaking_.BonusFrame, 18);
        if (icon >= 0)
        {
            apdat_.resWindow_.DrawSeb(g, icon, 17, RESWINDOW_SEB_COMPATI_ICON, Compati.GetCompati(ramenRecipe_.noodles_, ramenRecipe_.soup_));
        }
    }

    /// <summary>A strip of cloth that opens and hops. When it is open, it answers where the icon before its text stands; -1 before.</summary>
    private static int DrawBanner(Graphics g, string text, int y, int frame, int iconWidth = 0)
    {
        text = LT(text);
        int width = g.StringWidth(text) + iconWidth, x = (VIEW_SIZE - width) / 2;
        // The curve starts and ends at 0 with -10 between, so the strip rises from y and returns
        // to it.
        y += Lib.Bezier(0, -10, 0, frame * 409);
        // The cloth is 14 pixels wider than icon and text together, which leaves 7 on either side.
        Lib.DrawWide(g, apdat_.resGame_, RESGAME_SEB_EFFECT_BALLOON, VIEW_SIZE / 2, y, Graph.Easing(0, width + 14, 2, frame, 10), Graphics.ANCHOR_CENTER);
        if (frame < 6)
        {
            return -1;
        }
        g.SetColor(AppData.COLOR_FONT_WHITE);
        g.DrawStringBold2(text, x + iconWidth, y + 5, Palette.Indigo[1]);
        return x;
    }

    private void DrawFinisher(Graphics g)
    {
        var view = GameView.GetInstance();
        // Besides painting, this registers a touch for the select key while the finish is shown.
        view.AddTouch(GameView.ID_KEYCLICK, GameView.KEYID_SELECT);
        int x = finishPart_ == CLERK_COMES ? Graph.Easing(250, 205, 30, frame_, 0) : 205;
        // The clerk walks until x reaches 205, then waits. The comparisons with CLERK_WORKS rely
        // on the numeric order of the finish parts.
        int seb = finishPart_ == CLERK_COMES && x > 205 ? RESCLERK_SEB_WALK_DOWN
            : finishPart_ >= CLERK_WORKS ? RESCLERK_SEB_FINISH_SKILL : RESCLERK_SEB_WAIT_DOWN;
        finishClerk_.Draw(g, x, 110, seb, frame_ % apdat_.resClerk_.seb[seb].GetMaxFrame());
        if (finishPart_ < CLERK_WORKS)
        {
            return;
        }
        DrawBanner(g, finishClerk_.GetFinishSkill().name_, 15, frame_);
        DrawFinishEffect(g);
        if (finishPart_ == CLERK_DONE)
        {
            var prompt = apdat_.resCom_.seb[RESCOM_SEB_PUSH_BLINK];
            prompt.Draw(g, 230, 109, loopCounter_ % prompt.GetMaxFrame(), -1);
        }
    }

    /// <summary>What the clerk changed on the left sheet bounces over its row.</summary>
    private void DrawFinishEffect(Graphics g)
    {
        // Ends the bounce by the width of the number. The animation below gets frame_ / 2, hence
        // the factor 2: with 8 jumps and a width of 3 it lasts 48 frames.
        if (finishEffect_ is not { } effect || frame_ >= 2 * jumps_.Length * Lib.GetNumWidth(effect.Value))
        {
            return;
        }
        // The row says which line of the left sheet is meant, the sign whether plus or minus
        // stands before the value. Types not named here fall to row 4 with a minus.
        var (row, sign) = effect.Type switch
        {
            FinishSkill.TYPE_DIFFICULT => (0, -1),
            FinishSkill.TYPE_SALE_PRICE_UP => (1, 1),
            FinishSkill.TYPE_SALE_PRICE_DOWN => (1, -1),
            FinishSkill.TYPE_MAIN_FLAVOR => (2, 1),
            FinishSkill.TYPE_CHARM_UP => (3, 1),
            _ => (4, -1),
        };
        int y = 130 + 20 * row;
        apdat_.DrawEffect(g, 80, y + 8, RESEFFECT_SEB_GREAT_SUCCESS, frame_);
        Lib.DrawNumAnime(
            g, effect.Value, 80, y, Graphics.ANCHOR_CENTER, RESCOM_SEB_NUM_GREEN, sign < 0 ? MINUS : PLUS, jumps_, frame_ / 2, 1);
    }
}
