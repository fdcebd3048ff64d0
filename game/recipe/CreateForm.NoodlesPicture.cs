/*
 * Paints the whole noodle-making screen from the state that the update code leaves behind.
 * DrawCookNoodles2 sets the order of the layers: machine, menu, values, roulette, then an open
 * choice or panel on top. Before the start Phase reads as Gauge, and afterwards the phase and
 * frame of noodleMaking_ decide which pictures are seen. Many tests compare phases by size, so
 * they depend on the order of NoodleMaking.Step. The Shown properties let the values at the bottom
 * follow the highlight of an open choice before anything is decided.
 */
namespace form;

/// <summary>The noodle-making screen: the machine at the left, what can be chosen at the right, and below what the noodles will be like.</summary>
public partial class CreateForm
{
    /// <summary>
    /// POUR_STEPS is the last index of both pouring tables, which therefore need seven entries
    /// each.
    /// </summary>
    private const int JUG_X = 9, BOWL_X = 48, BRINE_X = 70, POUR_STEPS = 6;

    /// <summary>How a vessel is tipped while it is poured: its angle, and the stream's frame and place.</summary>
    private static readonly (int Angle, int Frame, int X, int Y)[] waterPour_ =
        [(0, -1, 0, 0), (15, -1, 0, 0), (45, -1, 0, 0), (90, -1, 0, 0), (120, 0, 28, 12), (128, 1, 26, 12), (134, 2, 27, 11)],
        brinePour_ =
        [(0, -1, 0, 0), (-15, -1, 0, 0), (-45, -1, 0, 0), (-100, -1, 0, 0), (-124, 0, -2, 14), (-128, 1, -2, 10), (-130, 2, -4, 12)];

    /// <summary>
    /// Gauge stands for "not started" as well, so code that must tell the two apart also asks
    /// whether noodleMaking_ is null.
    /// </summary>
    private NoodleMaking.Step Phase => noodleMaking_?.Phase ?? NoodleMaking.Step.Gauge;

    private void DrawCookNoodles2(Graphics g)
    {
        Lib.SetCenterOrigin(g);
        DrawMargin(g);
        g.FillRect(0, 0, VIEW_SIZE, VIEW_SIZE, Palette.Cream[4]);
        apdat_.resWindow_.DrawSeb(g, 0, 28, RESWINDOW_SEB_NOODLES_COOK_BACK);
        DrawNoodleMachine(g);
        // From Pause on the menu is no longer drawn.
        if (noodleMaking_ == null || Phase < NoodleMaking.Step.Pause)
        {
            DrawNoodlesMenu(g);
        }
        DrawNoodlesState(g);
        if (noodleMaking_ != null)
        {
            DrawRoulette(g);
        }
        apdat_.DrawExplainText(g, 0, 0);
        if (processStep_ is NOODLES_CHOICE or NOODLES_SHOP)
        {
            // Comes in from the right edge to 0 and leaves the same way: when slide_ is negative,
            // start and end change places.
            int x = slide_ == 0 ? 0 : Graph.Easing(slide_ > 0 ? VIEW_SIZE : 0, slide_ > 0 ? 0 : VIEW_SIZE, SLIDE_FRAMES, frame_, 80);
            DrawNoodlesChoice(g, x + 2);
        }
        else
        {
            DrawEffectSkip(g, 208, -2);
        }
        if (processStep_ == NOODLES_MENU)
        {
            DrawSale(g, WeeklyBonus.TYPE_NOODLES_SALE);
            DrawTargetIcon(g);
        }
        else if (processStep_ == NOODLES_SHOP)
        {
            DrawQuickShop(g, Highlighted, 1);
        }
        if (!Active())
        {
            // Must come before the guests' panel, which would otherwise be darkened too.
            FillFullAlpha(g);
        }
        if (processStep_ == NOODLES_TARGET)
        {
            // The panel is laid out from the corner of the screen, not from the centred square
            // that all the rest is drawn in.
            g.SetOrigin(0, 0);
            DrawCreateTarget(g);
        }
    }

    private void DrawNoodleMachine(Graphics g)
    {
        var window = apdat_.resWindow_;
        int frame = noodleMaking_?.Frame ?? 0;
        // The vessels wait at 61 and rise to 46 in the first 10 frames after the start.
        int y = 46 + (noodleMaking_ == null ? 15 : Phase == NoodleMaking.Step.Gauge ? Graph.Easing(15, 0, 10, frame, 100) : 0);
        DrawMachine(g, frame);
        // The vessels are gone by now; only the noodles are left to draw.
        if (Phase >= NoodleMaking.Step.Finished)
        {
            DrawFinishedNoodles(g, frame);
            return;
        }
        // While it pours, the index is half the frame: frame 9 gives entry 4, tipped by 120 with
        // the stream's first picture. The frame must stay below 14 in that step, or the index
        // leaves the table. When put back, frame 2 gives 6 - 2 = 4, and it ends at 0.
        var water = waterPour_[GetPour(NoodleMaking.Step.Water)];
        DrawStream(g, JUG_X, y, water, RESWINDOW_SEB_WATER_STREAM);
        Lib.DrawRotate(g, window, JUG_X, y, RESWINDOW_SEB_WATER_JUG, 0, 1, Lib.FLIP_ROTATE, water.Angle);
        window.DrawSeb(g, BOWL_X, y - 1, Kneading ? RESWINDOW_SEB_KNEAD : RESWINDOW_SEB_FLOUR, Kneading ? GetKneadFrame() : 0);
        // Without brine there is neither a vessel nor a stream.
        if (workNoodles_.Brine is { } brine)
        {
            var pour = brinePour_[GetPour(NoodleMaking.Step.Brine)];
            DrawStream(g, BRINE_X, y, pour, RESWINDOW_SEB_BRINE_STREAM);
            brine.Draw(g, BRINE_X, y, pour.Angle);
        }
    }

    /// <summary>
    /// Includes every step in between, and PutBack, in which the kneading pictures run backwards.
    /// </summary>
    private bool Kneading => Phase is >= NoodleMaking.Step.Knead and <= NoodleMaking.Step.PutBack;

    /// <summary>How far a vessel is tipped: it is poured in its own step, stays so while the dough is made, and is put back.</summary>
    private int GetPour(NoodleMaking.Step own) => noodleMaking_ == null || Phase < own || Phase > NoodleMaking.Step.PutBack ? 0
        : Phase == own ? noodleMaking_.Frame / 2
        : Phase == NoodleMaking.Step.PutBack ? Math.Max(POUR_STEPS - noodleMaking_.Frame, 0)
        : POUR_STEPS;

    private int GetKneadFrame()
    {
        // Kneading runs up to this picture at one for two frames. Between Knead and PutBack the
        // last two pictures take turns, and PutBack counts down from here and stops at 0.
        int last = apdat_.resWindow_.seb[RESWINDOW_SEB_KNEAD].Length - 1;
        return Phase switch
        {
            NoodleMaking.Step.Knead => noodleMaking_.Frame / 2,
            NoodleMaking.Step.PutBack => Math.Max(last - noodleMaking_.Frame, 0),
            _ => last - loopCounter_ / 4 % 2,
        };
    }

    private void DrawStream(Graphics g, int x, int y, (int Angle, int Frame, int X, int Y) pour, int stream)
    {
        // -1 in the table means that the vessel isn't tipped far enough for anything to flow.
        if (pour.Frame >= 0)
        {
            // Once the last picture of the stream, 2, is reached, it takes turns with picture 1,
            // so that the stream keeps moving.
            int frame = pour.Frame == POUR_STEPS - 4 ? pour.Frame - loopCounter_ / 4 % 2 : pour.Frame;
            apdat_.resWindow_.DrawSeb(g, x + pour.X, y + pour.Y, stream, frame);
        }
    }

    /// <summary>The machine warms up while the dough is made, and shakes when the noodles come out.</summary>
    private void DrawMachine(Graphics g, int frame)
    {
        var machine = apdat_.resWindow_.seb[RESWINDOW_SEB_NOODLES_MACHINE];
        // Up to picture 4 it follows the running time, one for every 8 counts: 20 gives picture 2.
        // While the noodles come out it goes on from 4, one for every 3 frames, and then stays at
        // the last.
        int picture = Phase < NoodleMaking.Step.ComeOut ? Math.Min((noodleMaking_?.Running ?? 0) / 8, 4)
            : Phase == NoodleMaking.Step.ComeOut ? Math.Min(4 + frame / 3, machine.Length - 1) : machine.Length - 1;
        for (int i = 0; i < machine.GetLayersNum(); i++)
        {
            bool shakes = i == 1 && Phase == NoodleMaking.Step.ComeOut;
            // Only the second layer shakes, between 1 to the left and 2 to the right.
            apdat_.resWindow_.DrawSeb(g, 13 + (shakes ? loopCounter_ % 2 * 3 - 1 : 0), 94, RESWINDOW_SEB_NOODLES_MACHINE, picture, i);
        }
    }

    /// <summary>The noodles jump onto their plate and shine.</summary>
    private void DrawFinishedNoodles(Graphics g, int frame)
    {
        var window = apdat_.resWindow_;
        int last = window.seb[RESWINDOW_SEB_NOODLES_COMP].Length - 1;
        if (Phase == NoodleMaking.Step.Finished)
        {
            // Plays at one picture for two frames and stays at the last, which the jump below goes
            // on with.
            window.DrawSeb(g, 14, 118, RESWINDOW_SEB_NOODLES_COMP, Math.Min(frame / 2, last));
            return;
        }
        // The way along the curve, 4096 being the whole. 12 frames of 341 make 4092, so the step
        // to the resting place can't be seen.
        int way = Phase == NoodleMaking.Step.Plate ? frame * 341 : 4096;
        // Keeps the plate out of the menu's side while it slides in from 90 further right. The
        // noodles are drawn after the clip is gone, so their jump isn't cut off.
        g.ClipRect(0, 28, 117, 145, true);
        window.DrawSeb(g, 29 + (Phase == NoodleMaking.Step.Plate ? Graph.Easing(90, 0, 12, frame, 100) : 0), 120, RESWINDOW_SEB_NOODLES_PLATE);
        g.PopClip();
        if (Phase >= NoodleMaking.Step.Complete)
        {
            // Before the noodles, so that the burst lies behind them, while the word comes last
            // and lies in front.
            apdat_.DrawEffect(g, 60, 127, RESEFFECT_SEB_BURST, frame);
        }
        window.DrawSeb(g, Lib.Bezier(14, 29, 44, way), Lib.Bezier(118, 15, 112, way), RESWINDOW_SEB_NOODLES_COMP, last);
        if (Phase >= NoodleMaking.Step.Complete)
        {
            DrawComplete(g, 19, 47, frame);
        }
    }

    private void DrawNoodlesMenu(Graphics g)
    {
        bool menu = processStep_ == NOODLES_MENU;
        string wheat = workNoodles_.Wheat?.GetName() ?? "未設定", brine = workNoodles_.Brine?.GetName() ?? "なし";
        DrawNoodlesItem(g, MENU_WHEAT, "小麦粉", wheat, workNoodles_.HaveWheats() ? Palette.Hinoki : Palette.Indigo);
        DrawNoodlesItem(g, MENU_BRINE, "かん水/形状", brine, Palette.Hinoki);
        DrawNoodlesItem(g, MENU_START, "製麺", "開始", Palette.Leaf);
        // The signs for new materials are left out while a choice is open or the machine runs.
        DrawNew(g, 214, 35, menu && HasNew(workNoodles_.wheats_));
        DrawNew(g, 214, 80, menu && HasNew(workNoodles_.brines_));
    }

    private static bool HasNew(Vector<NoodlesMaterial> materials)
    {
        for (int i = 0; i < materials.Size(); i++)
        {
            // The entry for no material is null; comparing that with 0 gives false, so it never
            // counts as new.
            if (materials.Get(i)?.new_ == 0)
            {
                return true;
            }
        }
        return false;
    }

    private void DrawNoodlesItem(Graphics g, int item, string title, string value, int[] ramp)
    {
        bool active = processStep_ == NOODLES_MENU, focus = active && item == value1_;
        // The focused item moves 7 to the left. The items are 45 apart, so the third one is at
        // 128.
        int x = focus ? 110 : 117, y = 38 + 45 * item;
        // Once the machine has started, the items turn grey, as they can't be chosen any more.
        Lib.DrawTag(g, x, y, 122, 37, focus ? Palette.Amber : noodleMaking_ == null ? ramp : Palette.Stone);
        apdat_.resWindow_.DrawSeb(g, x + 5, y + 5, RESWINDOW_SEB_NOODLES_TYPE_ICON, item);
        TextLayout.Draw(g, title, x + 20, y + 3, 82, 13, Palette.Cedar[0], 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        DrawBold(g, value, x + 6, y + 17, 110, 14, AppData.COLOR_FONT_BLACK);
        // Touching works in the menu step only, although the items are still seen behind an open
        // choice.
        if (active)
        {
            AddTouch(g, x, y, 122, 37, Drug_sel(Tv(GameView.VALUE_1, item), 1));
        }
        if (focus)
        {
            apdat_.resCom_.DrawSeb(g, x, y + 18, RESCOM_SEB_FINGER_R);
        }
    }

    /// <summary>Below the machine: the chances at the roulette, and flavour, firmness, thickness and shape as they are now chosen.</summary>
    private void DrawNoodlesState(Graphics g)
    {
        var window = apdat_.resWindow_;
        window.DrawSeb(g, 0, 173, RESWINDOW_SEB_WOOD_BACK);
        window.DrawSeb(g, 0, 204, RESWINDOW_SEB_NOODLES_STATE_BAR);
        DrawChance(g, 4, NoodlesMaterial.PARAM_LIST[NoodlesMaterial.PARAM_STABILITY], NoodlesMaterial.PARAM_STABILITY);
        DrawChance(g, 123, "ボーナス", NoodlesMaterial.PARAM_WIDTH);
        for (int i = 0; i < 4; i++)
        {
            // The last of the four is wider, 63 from 175 on, to fill the row up to 238.
            int x = 1 + 58 * i, w = i == 3 ? 63 : 55;
            DrawStateBack(g, x, 206, w, 31, SOUP_STATE_BACK_COLOR_BLUE);
            window.DrawSeb(g, x + 2, 206, RESWINDOW_SEB_NOODLES_STATE_ICON, i);
            apdat_.DrawWord(g, x + 17, 207, RESWINDOW_SEB_NOODLWS_STATE_FONT_2, i);
            // The first two are numbers whose place in the row is also the property's index; the
            // other two are words.
            if (i < 2)
            {
                DrawNoodlesParam(g, x + w / 2, 223, i, RESCOM_SEB_NUM_YELLOW_2);
                continue;
            }
            string text = i == 2 ? NoodlesRecipe.GetThickStr(ShownThick) : NoodlesRecipe.GetShapeStr(ShownBrine?.brineShape_ ?? 0).Trim();
            TextLayout.Draw(
                g, text, x + 2, 221, w - 4, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
            // Counts for the shown thickness or shape, so the mark changes while the player moves
            // through a choice. Without an event the count is 0 and nothing is drawn.
            DrawAdmirers(
                g, x + 2, 195, i == 2 ? CountAdmirers(Customer.RAMEN_N_THICK, ShownThick) : CountAdmirers(Customer.RAMEN_N_SHAPE, ShownBrine?.brineShape_ ?? 0));
        }
    }

    private void DrawChance(Graphics g, int x, string name, int param)
    {
        Lib.DrawWide(g, apdat_.resWindow_, RESWINDOW_SEB_VALUE_BOX, x, 177, 113);
        Lib.DrawWide(g, apdat_.resWindow_, RESWINDOW_SEB_VALUE_BOX_PLATE, x + 47, 180, 62);
        TextLayout.Draw(g, name, x + 5, 182, 41, 15, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        DrawNoodlesParam(g, x + 76, 185, param, RESCOM_SEB_NUM_BONUS);
        // Only stability is a percentage.
        if (param == NoodlesMaterial.PARAM_STABILITY)
        {
            apdat_.resWindow_.DrawSeb(g, x + 94, 186, RESWINDOW_SEB_PERCENT);
        }
    }

    /// <summary>The materials as they are highlighted in the open choice, or else as they are chosen.</summary>
    private NoodlesMaterial ShownWheat => Choosing && value1_ == MENU_WHEAT ? Highlighted : workNoodles_.Wheat;
    /// <summary>
    /// Null in an open choice means that the entry for no brine is highlighted. It must not fall
    /// back to the chosen brine, or the player would see the wrong values.
    /// </summary>
    private NoodlesMaterial ShownBrine => Choosing && value1_ == MENU_BRINE ? Highlighted : workNoodles_.Brine;
    /// <summary>
    /// Thickness is chosen in the same window as brine, hence the test for that item.
    /// </summary>
    private int ShownThick => Choosing && value1_ == MENU_BRINE ? ChosenThick : workNoodles_.recipe_[NoodlesRecipe.WorkNoodles.RECIPE_THICK];

    /// <summary>
    /// The highlight doesn't count during a slide. After a decision the recipe has the new values
    /// already, and after going back the old ones are seen again at once.
    /// </summary>
    private bool Choosing => processStep_ is NOODLES_CHOICE or NOODLES_SHOP && slide_ == 0;

    /// <summary>A property of the noodles. In a choice it is blue or red if the highlighted material would raise or lower it.</summary>
    private void DrawNoodlesParam(Graphics g, int x, int y, int param, int digits)
    {
        // If 12 is reached now and the highlighted material would make it 15, then 15 is drawn in
        // blue. With no choice open both come from the same materials, and the usual digits are
        // used.
        int now = workNoodles_.GetParam(param), next = workNoodles_.GetParam(param, ShownWheat, ShownBrine, ShownThick);
        // While the bonus is being added, flavour and firmness are left to DrawGained; the chances
        // keep their plain numbers.
        if (Phase == NoodleMaking.Step.Gain && param < 2)
        {
            DrawGained(g, x, y, param, now);
            return;
        }
        apdat_.DrawNumImage(
            g, next > now ? RESCOM_SEB_NUM_BLUE : next < now ? RESCOM_SEB_NUM_RED : digits, next, x, y, 0, Graphics.ANCHOR_CENTER);
    }
}
