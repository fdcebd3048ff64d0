/*
 * Draws the window that slides over the kitchen while a flour, or a brine with a thickness, is
 * chosen, and registers the touch areas that go with it. DrawNoodlesChoice picks the layout by
 * value1_ and builds it from the shared strip, cells and thickness bar. It changes no recipe:
 * touches carry values for the fields that the update code in ProNoodlesChoice reads. Touch areas
 * are added only while IsOpen holds, so a sliding window or one below the shop can't be operated.
 */
namespace form;

/// <summary>The windows in which noodle making offers flours, brines and thicknesses.</summary>
public partial class CreateForm
{
    /// <summary>The strip of materials: how many are seen, and how far apart they are.</summary>
    private const int CELLS_IN_VIEW = 5, CELL_STEP = 45;

    /// <summary>The choice can be touched.</summary>
    private bool IsOpen => slide_ == 0 && processStep_ == NOODLES_CHOICE;

    /// <summary>
    /// x carries the slide, so every place in here has to be relative to it.
    /// </summary>
    private void DrawNoodlesChoice(Graphics g, int x)
    {
        if (value1_ == MENU_WHEAT)
        {
            DrawPatternBox(g, x, 30, 236, 141);
            DrawWheat(g, x + 11, 39, Highlighted);
            DrawMaterialStrip(g, x + 4, 116, workNoodles_.wheats_, select_, GameView.VALUE_SELECT, true);
            return;
        }
        DrawPatternBox(g, x, 1, 236, 170);
        // Without a brine the noodles have shape 0, both in the picture and in the ratings beside
        // it.
        int shape = Highlighted?.brineShape_ ?? 0;
        apdat_.resWindow_.DrawSeb(g, x + 11, 6, RESWINDOW_SEB_CHOICE_PANEL);
        DrawNoodlesPicture(g, x + 16, 10, ChosenThick, shape);
        NoodlesRecipe.DrawBoilTimeBox(g, InstantNoodles.GetBoilTime(ChosenThick), x + 13, 53);
        for (int i = 0; i < SoupRecipe.MAIN_PARAM_TYPES.Length; i++)
        {
            // Two columns: the fourth cell, i = 3, stands at x + 160 and y 39.
            DrawCompatiCell(g, x + 102 + 58 * (i % 2), 17 + 22 * (i / 2), 56, ChosenThick, shape, i);
        }
        DrawThickness(g, x + 5, 77);
        // The brine strip reports touches as VALUE_2 because select_ is taken by the row here; the
        // flour strip uses VALUE_SELECT.
        DrawMaterialStrip(g, x + 4, 116, workNoodles_.brines_, BrineIndex, GameView.VALUE_2, select_ == ROW_BRINE);
        g.SetColor(AppData.COLOR_FONT_WHITE);
        g.DrawStringBold(Highlighted?.GetName() ?? NoodlesMaterial.NO_USE, x + 118, 104, Palette.Sumi[0], Graphics.ANCHOR_CENTER);
    }

    /// <summary>The drifting ground of a choice.</summary>
    private void DrawPatternBox(Graphics g, int x, int y, int w, int h)
    {
        var window = apdat_.resWindow_;
        Lib.FillCut(g, x, y, w, h, 2, Palette.Leaf[0]);
        // Goes on by one picture every three counts and starts over after the last; the 2 left
        // free at each side are the frame.
        window.seb[RESWINDOW_SEB_CHOICE_BACK].DrawRepeat(g, x + 2, y + 2, w - 4, h - 4, loopCounter_ / 3 % window.seb[RESWINDOW_SEB_CHOICE_BACK].Length);
        var corner = window.seb[RESWINDOW_SEB_CHOICE_CORNER].GetBRect(0);
        for (int i = 0; i < 4; i++)
        {
            // The corner's pictures go top left, top right, bottom left, bottom right: i = 3 is
            // moved by both width and height.
            window.DrawSeb(g, i % 2 == 0 ? x : x + w - corner.Width, i < 2 ? y : y + h - corner.Height, RESWINDOW_SEB_CHOICE_CORNER, i);
        }
    }

    /// <summary>The highlighted flour with its four properties.</summary>
    private static void DrawWheat(Graphics g, int x, int y, NoodlesMaterial wheat)
    {
        // Drawn even without a flour, so that the window keeps its empty panel.
        apdat_.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_CHOICE_PANEL);
        if (wheat == null)
        {
            return;
        }
        DrawMaterialCell(g, x + 6, y + 16, wheat, false);
        DrawBold(g, wheat.GetName(), x + 50, y + 5, 157, 14, AppData.COLOR_FONT_BLACK);
        for (int i = 0; i < NoodlesMaterial.PARAM_END; i++)
        {
            // Two by two: the last property, i = 3, stands at x + 130 and y + 43.
            int left = x + 50 + 80 * (i % 2), top = y + 22 + 21 * (i / 2);
            DrawLabelled(g, left, top, 77, 18, 38, NoodlesMaterial.PARAM_LIST[i], Palette.Amber);
            DrawNumber(g, left + 39, top, 38, 18, wheat.GetParam(i), i < 2 ? Lib.NO : Lib.YES);
        }
    }

    /// <summary>What there is to choose from, side by side.</summary>
    /// <param name="valueType">The touch value that chooses one.</param>
    /// <param name="front">The keys move in this strip.</param>
    private void DrawMaterialStrip(Graphics g, int x, int y, Vector<NoodlesMaterial> materials, int selected, int valueType, bool front)
    {
        int count = materials.Size();
        Lib.FillCut(g, x, y, 228, 52, 1, Palette.Sumi[1]);
        g.FillRect(x + 1, y + 1, 226, 50, Palette.Sumi[3]);
        if (IsOpen)
        {
            AddTouchSlipScroll(g, x + 2, y, 225, 45, CELL_STEP, count, CELLS_IN_VIEW);
            DrawHorizontallScroll(g, x + 2, y + 45, 224, count, CELLS_IN_VIEW, selected, scrollValue_);
        }
        // Cells at both ends can be scrolled half out of view and would otherwise be drawn over
        // the frame. PopClip below must stay paired with this.
        g.ClipRect(x + 2, y, 224, 45, true);
        // One more cell than fits is drawn, for when the strip stands between two. With camX_ at
        // 60 it starts with cell 1, whose left edge is at x - 11, and goes up to cell 6.
        for (int i = (int)camX_ / CELL_STEP; i < count && i <= (int)camX_ / CELL_STEP + CELLS_IN_VIEW; i++)
        {
            int left = x + 4 + CELL_STEP * i - (int)camX_;
            var material = materials.Get(i);
            DrawMaterialCell(g, left, y + 4, material, i == selected && front);
            if (material != null)
            {
                // Noted as soon as the material is drawn. new_ itself stays as it is, so the sign
                // for new ones is not lost while the player is looking.
                material.newDelete_ = 0;
            }
            if (IsOpen)
            {
                // The last argument is false only for a material that has run out; the entry for
                // none counts like one that is there.
                AddTouchSlipClick(g, left, y + 4, 41, 38, Tv(valueType, i), material == null || material.GetNum() > 0);
            }
        }
        g.PopClip();
    }

    /// <summary>A material, 41 by 38, with its level and how many there are; without one the sign for none.</summary>
    private static void DrawMaterialCell(Graphics g, int x, int y, NoodlesMaterial material, bool focus)
    {
        // The focus outweighs the kind, and the entry for none gets the same colour as a brine.
        int[] ramp = focus ? Palette.Amber : material?.type_ == NoodlesMaterial.TYPE_WHEAT ? Palette.Indigo : Palette.Hinoki;
        Lib.FillCut(g, x, y, 41, 38, 1, focus ? Palette.Amber[1] : Palette.Cedar[1]);
        g.FillRect(x + 1, y + 1, 39, 36, Palette.Cream[4]);
        g.FillRect(x + 2, y + 2, 37, 34, ramp[4]);
        if (material == null)
        {
            apdat_.resCom_.DrawSeb(g, x + 10, y + 14, RESCOM_SEB_NONE);
            return;
        }
        material.DrawCenter(g, x + 1, y + 1, 39, 36);
        apdat_.resCom_.DrawSeb(g, x + 1, y + 1, RESCOM_SEB_RARE_STAR, material.rare_);
        // Run out: the cell is darkened, and the tag for buying appears under the same condition
        // on which DecideNoodlesChoice opens the shop.
        if (material.GetNum() < 1)
        {
            Lib.FillAlpha(g, true, Palette.Sumi[0], x + 1, y + 1, 39, 36, 96);
            if (material.stockFlag_ == 0)
            {
                DrawRedTag(g, x + 1, y + 24, "買う");
            }
        }
        else
        {
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_STOCK, material.GetNum(), x + 38, y + 2, 0, Graphics.ANCHOR_RIGHT);
            // A new material shows its sign instead of its level.
            if (material.new_ == 0)
            {
                apdat_.resCom_.DrawSeb(g, x + 12, y + 29, RESCOM_SEB_NEW_MINI);
            }
            else
            {
                material.DrawLevel(g, x + 3, y + 1, 34, 36);
            }
        }
    }

    /// <summary>Thinner and thicker, as far as the player has learned it.</summary>
    private void DrawThickness(Graphics g, int x, int y)
    {
        // Without a learned step there is nothing to move, and this also keeps the divisions by
        // ThickSteps below from dividing by zero.
        bool enabled = ThickSteps > 0, front = select_ == ROW_THICK;
        DrawLabelled(g, x, y, 226, 24, 48, "太さ", front ? Palette.Amber : Palette.Hinoki);
        DrawThickButton(g, x + 50, y + 1, "細く", GameView.KEYID_LEFT, enabled);
        DrawThickButton(g, x + 183, y + 1, "太く", GameView.KEYID_RIGHT, enabled);
        // With 4 steps, step 1 puts the knob 70 * 1 / 4 = 17 from the left; without any it rests
        // in the middle at 35.
        int left = x + 102, width = 70, knob = left + (enabled ? width * ThickStep / ThickSteps : width / 2);
        g.FillRect(left, y + 10, width, 4, Palette.Stone[1]);
        // The test of enabled is needed here too, as 0 <= 0 would let the first mark through.
        for (int i = 0; i <= ThickSteps && enabled; i++)
        {
            g.FillRect(left + width * i / ThickSteps - 1, y + 8, 2, 8, Palette.Stone[1]);
        }
        Lib.DrawTag(g, knob - 5, y + 4, 10, 17, front ? Palette.Amber : Palette.Hinoki);
        if (enabled && IsOpen)
        {
            // Reaches 10 beyond the bar at either end, so that the outer steps are easy to hit,
            // and brings the focus to this row.
            GameView.GetInstance().AddTouch(
                g, GameView.ID_SLIDER, left - 10, y, width + 20, 24, GameView.VALUE_3,
                TouchOption.Create([ThickSteps, 10]).ExtendValues(Tv(GameView.VALUE_SELECT, ROW_THICK)));
        }
        else if (!enabled)
        {
            Lib.FillAlpha(g, true, Palette.Sumi[0], x + 50, y + 1, 175, 22, 96);
        }
    }

    private void DrawThickButton(Graphics g, int x, int y, string caption, int key, bool enabled)
    {
        var view = GameView.GetInstance();
        // Lit while its touch is held.
        Lib.DrawTag(g, x, y, 42, 22, view.CheckTouch(GameView.ID_KEYPRESS, key) ? Palette.Amber : Palette.Hinoki);
        TextLayout.Draw(
            g, caption, x + 2, y + 2, 38, 16, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        if (enabled && IsOpen)
        {
            // Acts as the left or right key and chooses the thickness row along with it; on the
            // brine row the same key would not change the thickness.
            view.AddTouch(
                g, GameView.ID_KEYPRESS, x, y, 42, 22, key, TouchOption.Create().ExtendValues(Tv(GameView.VALUE_SELECT, ROW_THICK)));
        }
    }
}
