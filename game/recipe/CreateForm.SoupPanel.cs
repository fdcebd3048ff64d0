/*
 * Draws the right and lower parts of the soup screen: the material grid, the bar of pot slots and
 * the taste boxes. All three look at the highlighted material: the grid marks it, the slot bar
 * shows which pot materials go with it, and the tastes are coloured by what it would change.
 * ChoosingSoup, in places together with Active(), decides whether these hints and the touch areas
 * appear; otherwise the same methods show only the state of soupMaking_. The touch areas are
 * registered while drawing, so what can be tapped follows what was last drawn.
 */
namespace form;

/// <summary>What soup making offers, what is in the pot, and what the soup tastes of.</summary>
public partial class CreateForm
{
    /// <summary>Where a taste's icon stands.</summary>
    private static (int X, int Y) GetTastePlace(int param) => (param % 4 * 59 + 12, param / 4 * 32 + 184);

    /// <summary>The materials, three in a row.</summary>
    private void DrawGrid(Graphics g)
    {
        g.FillRect(GRID_X, 0, VIEW_SIZE - GRID_X, SLOT_BAR_Y, Palette.Hinoki[2]);
        // Without this the grid is still drawn, but with no highlight, finger or touch areas, as
        // while a material is on its way or another form has the focus.
        bool active = ChoosingSoup && Active();
        if (active)
        {
            AddTouchSlipScroll(g, GRID_X, 0, GRID_W, GRID_H, MATERIAL_ROW, materials_.Length, MATERIALS_IN_VIEW, MATERIAL_COLUMNS);
        }
        DrawSlipScroll(g, 235, 0, SLOT_BAR_Y, materials_.Length, MATERIALS_IN_VIEW, select_, scrollValue_, MATERIAL_COLUMNS);
        foreach (var (i, top) in new RowsInView(g, GRID_X, 0, GRID_W + 2, GRID_H, MATERIAL_ROW, materials_.Length, MATERIAL_COLUMNS, (int)camY_))
        {
            int x = GRID_X + CELL_W * (i % MATERIAL_COLUMNS);
            DrawSoupMaterial(g, x, top, materials_[i], active && i == select_);
            // Drawing changes the data here: the field is cleared only for materials that the row
            // enumerator yields, not for the whole list.
            materials_[i].newDelete_ = 0;
            if (active)
            {
                AddTouchSlipClick(g, x, top, CELL_W, MATERIAL_ROW, Tv(GameView.VALUE_SELECT, i), true);
            }
        }
        if (active)
        {
            // The finger reaches out to the left of its cell, so the clip begins 20 before the
            // grid. The height stays GRID_H, which keeps a half-scrolled finger off the slot bar.
            g.ClipRect(GRID_X - 20, 0, GRID_W + 20, GRID_H, true);
            int x = GRID_X + CELL_W * (select_ % MATERIAL_COLUMNS), y = select_ / MATERIAL_COLUMNS * MATERIAL_ROW - (int)camY_ + 24;
            apdat_.resCom_.DrawSeb(g, x, y, RESCOM_SEB_FINGER_R);
            g.PopClip();
        }
    }

    private void DrawSoupMaterial(Graphics g, int x, int y, SoupMaterial material, bool focus)
    {
        apdat_.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_MATERIAL_BACK);
        if (focus)
        {
            g.FillRect(x + 2, y + 2, CELL_W - 4, MATERIAL_ROW - 4, Palette.Amber[3]);
        }
        material.DrawIcon(g, x + 9, y + 3, true);
        if (HasPartner(material))
        {
            apdat_.resWindow_.DrawSeb(g, x + 9, y + 3, RESWINDOW_SEB_SOUP_COOK_COMBO_FRAME);
        }
        g.PushFont(8);
        TextLayout.Draw(
            g, material.subName_, x + 2, y + 33, 36, 12, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        g.PopFont();
        apdat_.resCom_.DrawSeb(g, x + 1, y + 1, RESCOM_SEB_RARE_STAR, material.rare_);
        if (material.new_ == 0)
        {
            DrawNew(g, x + 10, y + 21, true);
        }
        else
        {
            material.DrawLevel(g, x + 4, y + 6, 32, 24);
        }
        // A material that is out of stock stays in the grid and can still be chosen. The veil
        // comes after the icon, name and stars so that it darkens them all, and the tag after the
        // veil so that it stays bright.
        if (material.GetNum() < 1)
        {
            Lib.FillAlpha(g, true, Palette.Sumi[0], x + 1, y + 1, CELL_W - 2, MATERIAL_ROW - 2, 96);
            DrawRedTag(g, x + 1, y + 19, "買う");
        }
    }

    /// <summary>Whether something in the pot is known to go with a material.</summary>
    private bool HasPartner(SoupMaterial material)
    {
        foreach (var item in soupMaking_.Items)
        {
            // The same material is no partner to itself. The pairing is read from the pot
            // material's table, while DrawPartnerMark reads the highlighted one's, so the two
            // marks agree only if both tables hold the pair. An empty pot gives false.
            if (item.Material.id_ != material.id_ && item.Material.combo_[material.id_] == SoupMaterial.COMBO_OK)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>The pot's slots: how each material boils, and whether it goes with the highlighted one.</summary>
    private void DrawSlotBar(Graphics g)
    {
        var window = apdat_.resWindow_;
        window.DrawSeb(g, 0, SLOT_BAR_Y, RESWINDOW_SEB_SOUP_LINE_BACK);
        for (int i = 0; i < soupMaking_.Soup.materials_.Length; i++)
        {
            int x = POT_SLOT_STEP * i + 7, y = SLOT_BAR_Y + 3;
            if (i > 0)
            {
                window.DrawSeb(g, x - 7, y + 8, RESWINDOW_SEB_MINI_ARROW);
            }
            // A negative Age means that the material has not landed yet; its slot looks empty
            // until then, though Items already counts it.
            if (i >= soupMaking_.Items.Count || soupMaking_.Items[i].Age < 0)
            {
                window.DrawSeb(g, x, y, RESWINDOW_SEB_SOUP_MATERIAL_BASE, 1);
                continue;
            }
            var item = soupMaking_.Items[i];
            item.Material.DrawIcon(g, x, y);
            DrawPartnerMark(g, x, y, i, item.Material);
            window.DrawSeb(g, x + 6, y + 17, RESWINDOW_SEB_SOUP_STOCK_STATE_ARROW, item.BoilState);
            if (ChoosingSoup)
            {
                GameView.GetInstance().AddTouch(g, GameView.ID_ENTER, x, y, 22, 22, Tv(GameView.VALUE_9, i));
            }
        }
        // value9_ may point past the items in the pot, hence the check. The name is centred on the
        // slot: slot 2 starts at 29 * 2 + 7 = 65 and is 22 wide, so its middle is 76, which is
        // also 29 * 2 + 18.
        if (ChoosingSoup && Lib.CheckLength(soupMaking_.Items, value9_))
        {
            DrawHeldName(g, soupMaking_.Items[value9_].Material, POT_SLOT_STEP * value9_ + 18, SLOT_BAR_Y);
        }
    }

    private void DrawPartnerMark(Graphics g, int x, int y, int slot, SoupMaterial material)
    {
        // A running reveal has precedence over the hints for choosing, and touches just the one
        // slot that is being revealed.
        if (soupMaking_.Phase == SoupMaking.Step.Reveal && slot == soupMaking_.RevealedSlot)
        {
            int frame = soupMaking_.Frame;
            apdat_.DrawEffect(g, x + 11, y + 8, RESEFFECT_SEB_QUESTION, frame);
            if (soupMaking_.RevealedPair && frame >= 9)
            {
                // The icon waits for nine frames of the question effect. It then starts at y - 13
                // and reaches y - 23 after 16 frames (16 * 256 = 4096), drawn higher on the way by
                // the middle point y - 43.
                int top = Lib.Bezier(y - 13, y - 43, y - 23, (frame - 9) * 256);
                apdat_.player_.DrawResearchIcon(g, x - 4, top);
                apdat_.DrawNumImage(g, RESCOM_SEB_NUM_BLUE, SoupMaking.PAIR_POINTS, x + 16, top + 4);
            }
        }
        else if (ChoosingSoup && Offered is { } offered && offered.id_ != material.id_)
        {
            // Untried comes first, so a pair that has not been tried shows a still question mark
            // and never gives away whether it would match.
            if (SoupMaking.IsUntried(offered, material))
            {
                apdat_.DrawEffect(g, x + 11, y + 8, RESEFFECT_SEB_QUESTION, 0);
            }
            else if (offered.combo_[material.id_] == SoupMaterial.COMBO_OK)
            {
                apdat_.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_SOUP_COOK_COMBO_FRAME);
            }
        }
    }

    /// <summary>The eight tastes. Those that the highlighted material would change are yellow or red.</summary>
    private void DrawTastes(Graphics g)
    {
        var window = apdat_.resWindow_;
        window.DrawSeb(g, 0, 173, RESWINDOW_SEB_WOOD_BACK);
        int[] records = apdat_.player_.newRecordParam_[Player.NEW_RECORD_SOUP];
        for (int i = 0; i < SoupRecipe.PARAM_END; i++)
        {
            // Taste 5 has its box at x = 3 + 59 = 62, y = 176 + 32 = 208. GetTastePlace gives (71,
            // 216) for it, 6 right of and below the icon's corner, so a change to this layout
            // needs the same change there or flying points miss their icon. With nothing
            // highlighted the gain is 0.
            int x = 3 + 59 * (i % 4), y = 176 + 32 * (i / 4), gain = ChoosingSoup && Active() ? Offered?.GetParam(i) ?? 0 : 0;
            int value = soupMaking_.Soup.GetParam(i, false);
            DrawStateBack(
                g, x, y, 57, 31, gain > 0 ? SOUP_STATE_BACK_COLOR_YELLOW : gain < 0 ? SOUP_STATE_BACK_COLOR_RED : SOUP_STATE_BACK_COLOR_BLUE);
            window.DrawSeb(g, x + 3, y + 2, RESWINDOW_SEB_SOUP_STATE_ICON, i);
            // A record of 0 means there is none to beat, so the name is not marked then, however
            // high the value.
            DrawFigureName(g, x + 17, y + 2, RESWINDOW_SEB_SOUP_STATE_FONT, i, records[i] > 0 && value > records[i]);
            apdat_.resCom_.DrawSeb(g, x + 4, y + 15, RESCOM_SEB_GRADE, soupMaking_.Soup.GetParamRank(i, false));
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, value, x + 54, y + 18, 0, Graphics.ANCHOR_RIGHT);
        }
        if (couseNoodles_ != null && soupMaking_.Items.Count > 0)
        {
            DrawSoupCompati(g);
        }
    }

    /// <summary>How the soup's kind goes with the noodles that were made before.</summary>
    private void DrawSoupCompati(Graphics g)
    {
        // The frame moves sideways only, so it fits a taste box for the features 0 to 3, the upper
        // row. The mark itself lies over the pot picture, its right edge at 113 in line with the
        // feature box below it.
        int feature = soupMaking_.Soup.GetFeatureIndex();
        DrawSelectEffectFrame(g, 2 + 59 * feature, 175, 59, 33);
        Lib.FillCut(g, 93, 107, 20, 17, 1, Palette.Shu[2]);
        g.FillRect(94, 108, 18, 15, Palette.Cream[4]);
        DrawCompati(g, 103, 115, apdat_.player_.CheckCompati(couseNoodles_, feature));
    }
}
