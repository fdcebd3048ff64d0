/*
 * Draws what the topping editor says about a bowl: the sheet below it, the panel beside it, the
 * line at the foot and the banners for skills and pairings. One figure number runs through it all:
 * GetFigure turns it into the bowl's value, ToppingGains.GetGain into a topping's share, and
 * figuresBefore_ holds the value to compare with. RememberFigures must therefore run before the
 * colours mean anything. processStep_ decides what shows, while toppingGains_ and toppingPairing_
 * supply the frames of the animations.
 */
namespace form;

/// <summary>What toppings do to a bowl. Figures are numbered as in <see cref="ToppingGains"/>.</summary>
public partial class CreateForm
{
    /// <summary>
    /// FIGURES_Y is BOWL_HEIGHT + 5, right below the strip that DrawEditTopping2 paints under the
    /// bowl, so the two move together. PAGES has to agree with the cases of the switch in
    /// DrawRamenBluebox.
    /// </summary>
    private const int FIGURES_Y = 141, FIGURE_STEP = 18, PAGES = 3, BEST_MATCH = 3;

    /// <summary>
    /// A MainParam of -1 means that the row has no grade. The order counts, because
    /// DrawToppingAllInfoBox colours the first row by its index.
    /// </summary>
    private static readonly (string Label, int Figure, int MainParam)[] mainRows_ =
    [
        ("難しさ", RamenRecipe.ITEM_PARAM_DIFFICULT, -1),
        ("価格", RamenRecipe.ITEM_PARAM_SALE_PRICE, RamenRecipe.MAIN_PARAM_SALE_PRICE),
        ("味", RamenRecipe.ITEM_PARAM_TASTE, RamenRecipe.MAIN_PARAM_TASTE),
        ("魅力", RamenRecipe.ITEM_PARAM_CHARM, RamenRecipe.MAIN_PARAM_CHARM),
        ("材料費", RamenRecipe.ITEM_PARAM_COST_PRICE, -1),
    ];

    /// <summary>The bowl's figures when the editor was opened; what has changed since has another colour.</summary>
    private readonly int[] figuresBefore_ = new int[ToppingGains.SKILL_POINTS + RamenSkill.TYPE_END];

    /// <summary>
    /// Stores what GetFigure gives in the current step. During TOPPING_PAIRS that would include the
    /// gains from pairings, and their rise would no longer turn blue.
    /// </summary>
    private void RememberFigures()
    {
        for (int i = 0; i < figuresBefore_.Length; i++)
        {
            figuresBefore_[i] = GetFigure(i);
        }
    }

    /// <summary>
    /// The order of the arms matters: named figures are taken out first, and what is left below
    /// SKILL_POINTS counts as a parameter from ITEM_PARAM_DEPTH on. A new figure numbered under
    /// ITEM_PARAM_DEPTH needs an arm of its own, or GetRamenParam gets a negative index.
    /// </summary>
    private int GetFigure(int figure) => figure switch
    {
        RamenRecipe.ITEM_PARAM_DIFFICULT => ramenRecipe_.GetDifficult(),
        RamenRecipe.ITEM_PARAM_SALE_PRICE => ramenRecipe_.GetSalePrice(),
        RamenRecipe.ITEM_PARAM_TASTE => ramenRecipe_.GetTaste(false),
        RamenRecipe.ITEM_PARAM_CHARM => ramenRecipe_.GetCharm(false),
        RamenRecipe.ITEM_PARAM_COST_PRICE => ramenRecipe_.GetCostPrice(),
        < ToppingGains.SKILL_POINTS => GetRamenParam(figure - RamenRecipe.ITEM_PARAM_DEPTH),
        _ => ramenRecipe_.GetToppingSkillPoint()[figure - ToppingGains.SKILL_POINTS],
    };

    /// <summary>One of the four parameters, with what has arrived from pairings.</summary>
    private int GetRamenParam(int param) =>
        ramenRecipe_.GetParam(param, false) + (processStep_ == TOPPING_PAIRS ? toppingPairing_.Gained[param] : 0);

    /// <summary>The sheet below the bowl: its figures or, while a topping is being laid, what that adds to them.</summary>
    private void DrawToppingAllInfoBox(Graphics g, RamenRecipe recipe)
    {
        // Grades of the main rows come from recipe, but the figures come from ramenRecipe_ through
        // GetFigure, so both must be the same bowl.
        g.FillRect(0, FIGURES_Y, VIEW_SIZE, VIEW_SIZE - FIGURES_Y, Palette.Hinoki[3]);
        DrawShopBox(g, 3, FIGURES_Y + 1, 112, 97);
        DrawShopBox(g, 116, FIGURES_Y + 1, 121, 97);
        bool laying = processStep_ == TOPPING_LAY;
        for (int i = 0; i < mainRows_.Length; i++)
        {
            var (label, figure, param) = mainRows_[i];
            int y = FIGURES_Y + 5 + FIGURE_STEP * i;
            // While a topping is laid, the column shows only its gains, and a grade of the whole
            // bowl would not fit them. The freed room goes to the figure, whose right edge moves
            // from 49 + 42 - 3 = 88 to 49 + 61 - 3 = 107.
            bool ranked = param >= 0 && !laying;
            DrawLabelled(g, 7, y, 104, 17, 40, label, i == 0 ? Palette.Amber : param < 0 ? Palette.Shu : Palette.Indigo);
            DrawRollingFigure(g, figure, 49, y, ranked ? 42 : 61, 17);
            if (ranked)
            {
                g.FillRect(92, y + 1, 18, 15, Palette.Amber[3]);
                apdat_.resCom_.DrawSeb(g, 93, y + 2, RESCOM_SEB_GRADE, recipe.GetMainParamRank(param, false));
            }
        }
        for (int i = 0; i < RamenRecipe.PARAM_LIST.Length; i++)
        {
            DrawParamRow(g, i, ToppingPairs.ICON_Y + ToppingPairs.ICON_STEP * i, laying);
        }
    }

    private void DrawParamRow(Graphics g, int param, int y, bool laying)
    {
        g.FillRect(118, y - 1, 117, 20, Palette.Cream[4]);
        apdat_.resWindow_.DrawSeb(g, ToppingPairs.ICON_X, y + 1, RESWINDOW_SEB_RA_MEN_STATE_ICON, param);
        if (processStep_ == TOPPING_PAIRS && toppingPairing_.Sums[param] is { } sum)
        {
            Lib.DrawNumAnime(g, sum.Amount, 137, y + 4, 0, RESCOM_SEB_NUM_GREEN, PLUS, jumps_, sum.Frame, 1);
        }
        else
        {
            apdat_.DrawWord(g, 157, y + 3, RESWINDOW_SEB_RA_MEN_STATE_FONT, param);
        }
        DrawRollingFigure(g, RamenRecipe.ITEM_PARAM_DEPTH + param, 176, y, laying ? 58 : 42, 18);
        if (!laying)
        {
            // Graded from GetRamenParam, so that the grade climbs with the figure while gains from
            // pairings arrive.
            apdat_.resCom_.DrawSeb(g, 219, y + 3, RESCOM_SEB_GRADE, RamenRecipe._getParamRank(false, GetRamenParam(param)));
        }
    }

    /// <summary>How the digits of a sum jump, one after the other.</summary>
    private static readonly int[] jumps_ = [0, -2, -3, -4, -4, -3, -2, 0, 0];

    /// <summary>A figure of the bowl. What the topping adds to it stands in its place first, and rolls up when it has been put down.</summary>
    private void DrawRollingFigure(Graphics g, int figure, int x, int y, int w, int h)
    {
        // At 0 only the gain is visible, at ROLL_FRAMES only the total. In TOPPING_GAINS each
        // figure has its own timing; steps other than these two show the total at once.
        int roll = processStep_ == TOPPING_LAY ? 0 : processStep_ == TOPPING_GAINS ? toppingGains_.GetRoll(figure) : ToppingGains.ROLL_FRAMES;
        // Gain and total stand h apart and move up together. With h = 18, way goes from 0 to 18
        // and brings the total from y + 27 to y + 9, the middle of the box; the clip hides what is
        // outside.
        int way = h * roll / ToppingGains.ROLL_FRAMES;
        g.ClipRect(x, y, w, h, true);
        if (roll < ToppingGains.ROLL_FRAMES)
        {
            var topping = processStep_ == TOPPING_LAY ? hand_.GetMaterial() : toppingGains_.Topping;
            DrawToppingGain(g, ToppingGains.GetGain(topping, figure), x + w - 3, y - way + h / 2, figure == RamenRecipe.ITEM_PARAM_COST_PRICE);
        }
        if (processStep_ != TOPPING_LAY)
        {
            DrawChangedFigure(g, figure, x + w - 3, y - way + h + h / 2);
        }
        g.PopClip();
    }

    /// <param name="cost">More is worse.</param>
    private static void DrawToppingGain(Graphics g, int gain, int x, int y, bool cost = false, int anchor = Graphics.ANCHOR_RIGHT)
    {
        if (gain != 0)
        {
            // Reads as (gain < 0) == cost. A gain of +5 gives false == false and is green; +5 on a
            // cost gives false == true and is red.
            int seb = gain < 0 == cost ? RESCOM_SEB_NUM_GREEN : RESCOM_SEB_NUM_RED;
            Lib.DrawSignNum(g, gain, x, y, anchor | Graphics.ANCHOR_MIDDLE, seb, gain < 0 ? MINUS : PLUS);
        }
    }

    /// <summary>Blue for what has risen since the editor was opened, red for what has fallen.</summary>
    private void DrawChangedFigure(Graphics g, int figure, int x, int y, int anchor = Graphics.ANCHOR_RIGHT)
    {
        // Only the sign of the change counts, and it tells direction, not merit: a higher material
        // cost is blue as well.
        int value = GetFigure(figure), change = value.CompareTo(figuresBefore_[figure]);
        int seb = change == 0 ? RESCOM_SEB_NUM_YELLOW_2 : change < 0 ? RESCOM_SEB_NUM_RED : RESCOM_SEB_NUM_BLUE;
        apdat_.DrawNumImage(g, seb, value, x, y, 0, anchor | Graphics.ANCHOR_MIDDLE);
    }

    /// <summary>At the foot, what is said about the topping; in the overview the bowl's name.</summary>
    private void DrawToppingText(Graphics g)
    {
        // On the shelf the chosen topping is asked, whatever hand_ holds. In later steps the one
        // in hand comes first and the chosen one stands in for it; with neither, the strip stays
        // empty.
        string text = processStep_ == TOPPING_OVERVIEW ? ramenRecipe_.name_ : (processStep_ == TOPPING_SHELF ? Shelved : hand_?.GetMaterial() ?? Shelved)?.explain_ ?? "";
        Lib.FillCut(g, 4, VIEW_SIZE + 8, 232, 19, 1, Palette.Cedar[1]);
        g.FillRect(5, VIEW_SIZE + 9, 230, 17, Palette.Cream[4]);
        DrawMiddle(g, text, 8, VIEW_SIZE + 10, 224, 14, AppData.COLOR_FONT_BLACK);
    }

    /// <summary>The panel beside the bowl: what the bowl is like, then two pages about what the topping on the shelf adds.</summary>
    private void DrawRamenBluebox(Graphics g, int x, int y, RamenRecipe recipe)
    {
        Lib.FillAlpha(g, Palette.Indigo[3], x + 1, y, 119, BOWL_HEIGHT, 96);
        apdat_.DrawBlueBox(g, x + 4, y + 3, 113, 130);
        if (processStep_ == TOPPING_OVERVIEW)
        {
            return;
        }
        // Null on page 0 and outside the shelf: the title then falls back to the bowl's name and
        // the pages to the bowl's own figures.
        var topping = processStep_ == TOPPING_SHELF && value4_ > 0 ? Shelved : null;
        string title = LT(topping?.name_ ?? recipe.name_);
        g.SetColor(AppData.COLOR_FONT_BLACK);
        // Centres the title in a window of 84. A width of 40 starts at x + 40; one of 120 counts
        // as 84 and starts at x + 18.
        DrawScrollString(g, title, x + 60 - Math.Min(g.StringWidth(title), 84) / 2, y + 7, 84, true);
        if (processStep_ == TOPPING_SHELF && Active())
        {
            // Adding PAGES before the modulo keeps page 0 from going to -1: (0 + 3 - 1) % 3 = 2.
            DrawSetValueLRArrow(
                g, x + 11, y + 12, 98, Tv(GameView.VALUE_4, (value4_ + PAGES - 1) % PAGES), Tv(GameView.VALUE_4, (value4_ + 1) % PAGES));
        }
        switch (value4_)
        {
            case 0:
                DrawRamenDifficultBox(g, x + 7, y + 22, recipe, 106);
                DrawRamenParamBox(g, x + 7, y + 42, recipe, false);
                break;
            case 1:
                DrawParamPage(g, x, y, topping);
                break;
            default:
                DrawSkillPage(g, x, y, topping);
                break;
        }
    }

    private void DrawParamPage(Graphics g, int x, int y, ToppingMaterial topping)
    {
        for (int i = 0; i < RamenRecipe.PARAM_LIST.Length; i++)
        {
            int figure = RamenRecipe.ITEM_PARAM_DEPTH + i, top = y + 28 + 25 * i;
            apdat_.resWindow_.DrawSeb(g, x + 12, top + 1, RESWINDOW_SEB_RA_MEN_STATE_ICON, i);
            apdat_.DrawWord(g, x + 51, top + 3, RESWINDOW_SEB_RA_MEN_STATE_FONT, i);
            DrawGainOrFigure(g, topping, figure, x + 108, top + 9, Graphics.ANCHOR_RIGHT);
        }
    }

    private void DrawSkillPage(Graphics g, int x, int y, ToppingMaterial topping)
    {
        for (int type = 0; type < RamenSkill.TYPE_END; type++)
        {
            // Columns of six: type 7 gives 7 / 6 = 1 and 7 % 6 = 1, the second row of the second
            // column.
            int left = x + 11 + 52 * (type / 6), top = y + 22 + 18 * (type % 6);
            apdat_.resWindow_.DrawSeb(g, left, top, RESWINDOW_SEB_RAMEN_SKILL_ICON, type);
            DrawGainOrFigure(g, topping, ToppingGains.SKILL_POINTS + type, left + 32, top + 8, Graphics.ANCHOR_CENTER);
        }
    }

    /// <summary>What the topping on the shelf adds or, if that is nothing, what the bowl has.</summary>
    private void DrawGainOrFigure(Graphics g, ToppingMaterial topping, int figure, int x, int y, int anchor)
    {
        // The gain is never marked as a cost here, because both pages ask only for parameters and
        // skill points.
        if (topping != null && ToppingGains.GetGain(topping, figure) is not 0 and var gain)
        {
            DrawToppingGain(g, gain, x, y, false, anchor);
        }
        else
        {
            DrawChangedFigure(g, figure, x, y, anchor);
        }
    }

    /// <summary>With the panel closed, the name of the chosen topping and the skills that it helps stand on the table beside the bowl.</summary>
    private void DrawShelvedSkills(Graphics g)
    {
        // Needs a chosen topping; DrawEditTopping2 checks that. The note is at least as wide as
        // those of the skills, which start at 238 - 41 = 197, so that their edges line up.
        int width = Math.Max(g.StringWidth(LT(Shelved.name_)) + 8, 41), y = 3;
        DrawNote(g, 238 - width, y, width);
        DrawMiddle(g, Shelved.name_, 238 - width, y + 1, width, 13, Palette.Indigo[1]);
        foreach (int[] skill in Shelved.ramenSkil_)
        {
            // A negative type marks an empty entry, which takes up no row.
            if (skill[0] >= 0)
            {
                y += 16;
                DrawNote(g, 197, y, 41);
                apdat_.resWindow_.DrawSeb(g, 199, y, RESWINDOW_SEB_RAMEN_SKILL_ICON, skill[0]);
                DrawToppingGain(g, skill[1], 236, y + 8);
            }
        }
    }

    /// <summary>Skills that have woken fly up as icons and open into banners.</summary>
    private void DrawWoken(Graphics g)
    {
        if (processStep_ != TOPPING_GAINS)
        {
            return;
        }
        var woken = toppingGains_.Woken;
        for (int i = 0; i < woken.Count; i++)
        {
            // Each skill has its own count: below 0 nothing shows yet, then the icon flies, and
            // from FLIGHT_FRAMES on the banner counts from 0.
            int frame = toppingGains_.GetSkillFrame(woken[i]), type = woken[i].type_;
            // Centres rows of 30 in the bowl's 136: one skill stands at 53, two stand at 38 and
            // 68.
            int y = 30 * i + (BOWL_HEIGHT - 30 * woken.Count) / 2;
            if (frame >= ToppingGains.FLIGHT_FRAMES)
            {
                int icon = DrawBanner(g, LT("<0>発動", woken[i].name_), y, frame - ToppingGains.FLIGHT_FRAMES, 22);
                if (icon >= 0)
                {
                    woken[i].DrawIcon(g, icon, y + 2);
                }
            }
            else if (frame >= 0)
            {
                // The way ends at FLIGHT_FRAMES - 1, the last frame of this branch. The icon is
                // then drawn at y + 10 - 8 = y + 2, the height at which the banner shows its own,
                // so the change isn't seen as a jump.
                int x = Graph.Easing(176 + type / 6 * 32, VIEW_SIZE / 2, ToppingGains.FLIGHT_FRAMES - 1, frame, 100);
                int rise = Graph.Easing(151 + 16 * (type % 6), y + 10, ToppingGains.FLIGHT_FRAMES - 1, frame, 100);
                apdat_.resWindow_.DrawSeb(g, x - 8, rise - 8, RESWINDOW_SEB_RAMEN_SKILL_ICON, type);
            }
        }
        if (toppingGains_.IsOver && woken.Count > 0)
        {
            DrawTapPrompt(g);
        }
    }

    private void DrawPairings(Graphics g)
    {
        if (processStep_ != TOPPING_PAIRS)
        {
            return;
        }
        DrawFlying(g, toppingPairing_);
        // At 30 apart a fifth banner would start at 130, almost at the bowl view's edge of 136; at
        // 23 apart it starts at 102.
        int step = toppingPairing_.Found.Count < 5 ? 30 : 23;
        for (int i = 0; i < toppingPairing_.Found.Count; i++)
        {
            var find = toppingPairing_.Found[i];
            int y = 10 + step * i, icon = DrawBanner(g, find.Combo.name_, y, find.Frame, 18);
            if (icon >= 0)
            {
                apdat_.resWindow_.DrawSeb(g, icon, y + 3, RESWINDOW_SEB_COMPATI_ICON, BEST_MATCH);
            }
        }
        if (toppingPairing_.IsOver && toppingPairing_.Found.Count > 0)
        {
            DrawTapPrompt(g);
        }
    }

    /// <summary>It goes on with a tap anywhere.</summary>
    private void DrawTapPrompt(Graphics g)
    {
        // The touch is registered together with the picture, so the prompt and the tap that it
        // asks for come and go as one.
        view_.AddTouch(GameView.ID_KEYCLICK);
        var prompt = apdat_.resCom_.seb[RESCOM_SEB_PUSH_BLINK];
        prompt.Draw(g, 230, 128, loopCounter_ % prompt.GetMaxFrame(), -1);
    }
}
