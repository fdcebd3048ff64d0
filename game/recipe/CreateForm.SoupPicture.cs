/*
 * Composes the soup screen and draws its pot. DrawCookSoup2 is the entry: it calls the parts from
 * back to front, so the order of its calls decides what covers what. DrawPotScene builds the pot
 * in layers, with broth, bubbles, materials and steam between the pot's back and front pictures.
 * Everything is read from soupMaking_, and loopCounter_ drives what blinks or loops; the one thing
 * kept here is the list of pairs that DrawSoupIcons caches. GetPotPlace gives slot positions to
 * all the methods that draw at a slot.
 */
namespace form;

/// <summary>The soup-making screen: the pot at the left, what can go in at the right, its slots below, and at the foot the soup's tastes.</summary>
public partial class CreateForm
{
    /// <summary>
    /// The pot fills the area left of GRID_X and above SLOT_BAR_Y, the grid the area right of it.
    /// POT_Y shifts the pot pictures and the slot places together, but bubbles, steam and ladle
    /// have fixed heights that must be moved by hand.
    /// </summary>
    private const int GRID_X = 116, GRID_W = 118, GRID_H = 142, CELL_W = 40, SLOT_BAR_Y = 143, POT_SLOT_STEP = 29, POT_Y = 30;

    /// <summary>How a material dips in and comes up again: its height, and how much of it is below the surface.</summary>
    private static readonly (int Y, int Sunk)[] dips_ = [(10, 13), (15, 20), (13, 16), (9, 10), (0, 0), (-1, -3), (-2, -5), (0, 0)];

    /// <summary>
    /// Pairs among the materials in the pot, valid for the item count in pairedItems_. Only a
    /// change of that count makes DrawSoupIcons search again.
    /// </summary>
    private List<SoupPair> pairs_ = [];
    private int pairedItems_;

    /// <summary>
    /// The highlighted material, or null when select_ is outside the list, as it is with no
    /// materials.
    /// </summary>
    private SoupMaterial Offered => materials_.ElementAtOrDefault(select_);

    private void DrawCookSoup2(Graphics g)
    {
        Lib.SetCenterOrigin(g);
        DrawMargin(g);
        g.FillRect(0, 0, VIEW_SIZE, VIEW_SIZE, Palette.Cream[4]);
        DrawPotScene(g);
        DrawGrid(g);
        DrawSlotBar(g);
        DrawTastes(g);
        DrawHand(g);
        DrawComboBanners(g);
        DrawPieces(g);
        DrawSoupIcons(g);
        if (processStep_ == SOUP_SHOP)
        {
            DrawQuickShop(g, materials_[select_], 1);
        }
        // The screen darkens under another form, but not under a scene change. The target picker
        // is drawn after this, so it stays bright, and it needs the origin back at the corner.
        if (!Active() && formMan_.GetTopForm() is not SubForm { type_: TYPE_SCENE_CHANGE })
        {
            FillFullAlpha(g);
        }
        if (processStep_ == SOUP_TARGET)
        {
            g.SetOrigin(0, 0);
            DrawCreateTarget(g);
        }
    }

    /// <summary>The top of a slot's material, which floats up to its middle in the soup.</summary>
    private static (int X, int Y) GetPotPlace(int slot)
    {
        // The pot's sprites 0, 1 and 2 are its back, broth and front; from 3 on each one only
        // marks the place of a slot. A further slot therefore needs a further sprite in the
        // resource.
        Sprite anchor = apdat_.resWindow_.seb[RESWINDOW_SEB_SOUP_POT].GetSprite(0, slot + 3);
        return (anchor.X, anchor.Y + POT_Y - 15);
    }

    private void DrawPotScene(Graphics g)
    {
        var window = apdat_.resWindow_;
        // Keeps steam, sparkles and splashes from running into the grid and the slot bar. PopClip
        // below must stay paired with it.
        g.ClipRect(0, 0, GRID_X, SLOT_BAR_Y, true);
        window.DrawSeb(g, 0, 0, RESWINDOW_SEB_COOK_BACK);
        window.DrawSeb(g, 0, POT_Y, RESWINDOW_SEB_SOUP_POT, 0, 0);
        DrawBroth(g);
        foreach (var bubble in soupMaking_.Bubbles)
        {
            // Stretches the effect over the bubble's life: halfway through Life it is at half its
            // frames. A negative Frame holds the first picture, and Life must not be 0.
            int frame = Math.Max(bubble.Frame, 0) * apdat_.GetEffectMaxFrame(RESEFFECT_SEB_SOUP_BABBLE) / bubble.Life;
            // Y shrinks to two fifths, so that places spread over a circle lie on a flat ellipse,
            // like a surface seen at a slant: 50 becomes 20. Steam does the same.
            Lib.DrawScaleSeb(g, apdat_.resEffect_, 58 + bubble.X, 80 + bubble.Y * 2 / 5, RESEFFECT_SEB_SOUP_BABBLE, frame, bubble.Size);
        }
        for (int i = 0; i < soupMaking_.Items.Count; i++)
        {
            DrawFloating(g, i);
        }
        DrawSparkles(g);
        DrawBoiling(g);
        foreach (var splash in soupMaking_.Splashes)
        {
            // X holds a slot number here, not a pixel position.
            var (x, y) = GetPotPlace(splash.X);
            apdat_.DrawEffect(g, x, y + 10, RESEFFECT_SEB_SOUP_SPLASH, splash.Frame);
        }
        foreach (var steam in soupMaking_.Steam)
        {
            int rise = Graph.Easing(0, steam.Rise, steam.Life, steam.Frame, 80);
            apdat_.DrawEffect(
                g, 58 + steam.X, 72 + steam.Y * 2 / 5 - rise, RESEFFECT_SEB_STEAM,
                steam.Frame / 2 % apdat_.GetEffectMaxFrame(RESEFFECT_SEB_STEAM));
        }
        // The front of the pot comes after all its contents, which makes them look as if they were
        // inside; only the ladle and the completion effects go over it.
        window.DrawSeb(g, 0, POT_Y, RESWINDOW_SEB_SOUP_POT, 0, 2);
        DrawCompletion(g);
        g.PopClip();
        if (soupMaking_.Items.Count > 0)
        {
            g.FillRect(41, 127, 70, 13, Palette.Amber[4]);
            DrawSelectEffectFrame(g, 39, 125, 74, 17);
            SoupRecipe.DrawFeatureBox(g, 39, 125, 74, soupMaking_.Soup.GetFeatureIndex());
        }
    }

    /// <summary>The soup in its two strongest colours, the second through the first. New ones come slowly.</summary>
    private void DrawBroth(Graphics g)
    {
        int[] old = soupMaking_.OldColor, now = soupMaking_.Soup.color_;
        int[] colors = SoupRecipe.GetSoupColor(now);
        int below = GetShare(colors[0]), above = GetShare(colors[1]);
        apdat_.resWindow_.DrawSeb(g, 0, POT_Y, RESWINDOW_SEB_SOUP_POT, colors[0], 1);
        // The lower colour is opaque and the upper one is as strong as its part of both. Shares of
        // 60 and 20 give 255 * 20 / 80 = 63. Max avoids a division by zero when both are 0.
        Lib.SetAlpha(g, 255 * above / Math.Max(above + below, 1));
        apdat_.resWindow_.DrawSeb(g, 0, POT_Y, RESWINDOW_SEB_SOUP_POT, colors[1], 1);
        Lib.ClearAlpha(g);

        // The two colours are chosen from the new amounts, but their shares run from the old
        // amounts to the new ones over COLOR_FRAMES.
        int GetShare(int color) => Graph.Easing(old[color], now[color], SoupMaking.COLOR_FRAMES, soupMaking_.ColorFrame, 100);
    }

    /// <summary>While combos open, the newest material and its partners flash and the others are dark.</summary>
    private void DrawFloating(Graphics g, int slot)
    {
        var item = soupMaking_.Items[slot];
        // Not landed yet: DrawHand draws it in the meantime.
        if (item.Age < 0)
        {
            return;
        }
        var (x, y) = GetPotPlace(slot);
        // Position and sunk part grow by the same number, so the waterline stays in place while
        // Depth makes the material bob.
        int sunk = 15 + item.Depth;
        if (item.Age < SoupMaking.SINK_FRAMES)
        {
            // Each entry lasts two frames, so the eight entries allow a SINK_FRAMES of 16 at most.
            // Age 3 takes the second, (15, 20), and draws at y + 30 with 35 sunk. The last, (0,
            // 0), leads over to the resting place.
            var dip = dips_[item.Age / 2];
            item.Material.DrawInSoup(g, x, y + 15 + dip.Y, 15 + dip.Sunk);
            return;
        }
        item.Material.DrawInSoup(g, x, y + sunk, sunk, soupMaking_.Combos.Count == 0 ? SoupMaterial.DRAW_OPT_NONE : GetComboLook(slot));
    }

    private int GetComboLook(int slot)
    {
        var combo = soupMaking_.Combos.Find(combo => combo.Slot == slot);
        // The newest material flashes throughout, a partner only from the moment its combo opens.
        // A partner still waiting, with a negative Frame, looks normal; a slot without a combo
        // gives null, does not flash and goes dark. Flashing means six frames normal, then six
        // lit.
        bool flashes = slot == soupMaking_.Items.Count - 1 || combo?.Frame >= 0;
        return flashes && loopCounter_ / 6 % 2 != 0 ? SoupMaterial.DRAW_OPT_FLASH
            : flashes || combo != null ? SoupMaterial.DRAW_OPT_NONE : SoupMaterial.DRAW_OPT_DARK;
    }

    /// <summary>Chains of sparkles run from the partners to the newest material.</summary>
    private void DrawSparkles(Graphics g)
    {
        if (soupMaking_.Combos.Count == 0)
        {
            return;
        }
        int open = soupMaking_.Combos.Count(combo => combo.Frame >= 0);
        foreach (var combo in soupMaking_.Combos.Where(combo => combo.Frame >= 0))
        {
            var (x1, y1) = GetPotPlace(combo.Slot);
            var (x2, y2) = GetPotPlace(soupMaking_.Items.Count - 1);
            // More open combos make the sparkles faster: one gives a period of 6 frames, four give
            // 4, and from eight on it stays at 2.
            int period = Math.Max(6 - open / 2, 2);
            // The chain grows quickly, with 0, 1, 4 and then 6 sparkles in frames 0 to 3.
            for (int i = 0; i < Math.Min(combo.Frame * combo.Frame, 6); i++)
            {
                // Each sparkle moves a sixth of the way in one period, up to where the next one
                // started, so the chain seems to flow on without end. For i = 2 at half a period
                // it is 2.5 / 6, about 0.42.
                float way = (i + (float)(loopCounter_ % period) / period) / 6;
                int seb = i % 2 == 0 ? RESEFFECT_SEB_KIRAN_0 : RESEFFECT_SEB_KIRAN_1;
                Lib.DrawScaleSeb(
                    g, apdat_.resEffect_, x1 + (x2 - x1) * way, y1 + (y2 - y1) * way + 8, seb, (i + loopCounter_) % apdat_.GetEffectMaxFrame(seb),
                    1 + open / 5f);
            }
            int hop = combo.Frame > SoupMaking.COMBO_FRAMES ? 0 : Lib.Easing2(0, 10, SoupMaking.COMBO_FRAMES, combo.Frame, 100);
            apdat_.resCom_.DrawSeb(g, x1, y1 - hop, RESCOM_SEB_FEELING_ICON, 1);
        }
    }

    private void DrawBoiling(Graphics g)
    {
        int frame = soupMaking_.BoilFrame;
        foreach (int slot in soupMaking_.Boiling)
        {
            var (x, y) = GetPotPlace(slot);
            if (frame <= 14)
            {
                int length = apdat_.resWindow_.seb[RESWINDOW_SEB_SOUP_STOCK].Length;
                apdat_.resWindow_.DrawSeb(g, x - 10, y - Graph.Easing(0, 20, 10, frame, 80), RESWINDOW_SEB_SOUP_STOCK, loopCounter_ / 2 % length);
            }
            // The burst starts at frame 10, when the icon has finished rising, and overlaps it
            // until frame 14. Before that its frame number is negative.
            apdat_.DrawEffect(g, x, y - 10, RESEFFECT_SEB_BURST, frame - 10);
        }
    }

    private void DrawCompletion(Graphics g)
    {
        var window = apdat_.resWindow_;
        int frame = soupMaking_.Frame, last = window.seb[RESWINDOW_SEB_LADLE].Length - 1;
        // These comparisons depend on the order of the steps in the enum: Stir before Complete,
        // and all steps without a ladle before Stir.
        if (soupMaking_.Phase < SoupMaking.Step.Stir)
        {
            return;
        }
        // One picture lasts four frames. The last is held until Stir ends and in all later phases,
        // where the frame counter serves other effects.
        window.DrawSeb(g, 36, 19, RESWINDOW_SEB_LADLE, soupMaking_.Phase == SoupMaking.Step.Stir ? Math.Min(frame / 4, last) : last);
        if (soupMaking_.Phase >= SoupMaking.Step.Complete)
        {
            apdat_.DrawEffect(g, 58, 78, RESEFFECT_SEB_BURST, frame);
            DrawComplete(g, 19, 17, frame);
        }
    }

    /// <summary>Each partner that has opened has its number and name at the top.</summary>
    private void DrawComboBanners(Graphics g)
    {
        // Stops at the first combo that has not opened, so it relies on their opening in list
        // order. All banners end in the same place, and a later one slides down over those before
        // it.
        for (int i = 0; i < soupMaking_.Combos.Count && soupMaking_.Combos[i].Frame >= 0; i++)
        {
            int y = Graph.Easing(-30, 0, SoupMaking.COMBO_FRAMES - 3, soupMaking_.Combos[i].Frame, 100);
            apdat_.DrawSebScale(g, 2, y, apdat_.resWindow_.seb[RESWINDOW_SEB_COMBO_BOX], 0, 236, 30);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_COMBO, i + 1, 40, y + 6, 0, Graphics.ANCHOR_RIGHT);
            apdat_.DrawWord(g, 44, y + 8, RESWINDOW_SEB_COMBO);
            TextLayout.Draw(
                g, $"<bo=5b1738>{LT(soupMaking_.Combos[i].Affinity.name_)}</bo>", 98, y + 7, 134, 16, AppData.COLOR_FONT_WHITE, 0,
                Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        }
    }

    private void DrawSoupIcons(Graphics g)
    {
        // Comes before the return because skipping matters while effects run, when the other icons
        // are hidden.
        DrawEffectSkip(g, 2, 110);
        if (!ChoosingSoup || !Active())
        {
            return;
        }
        DrawSale(g, WeeklyBonus.TYPE_SOUP_SALE);
        DrawTargetIcon(g);
        DrawLikedSoups(g, 36, 2);
        if (soupMaking_.Items.Count > 0)
        {
            // Searching for pairs in every drawn frame would be wasted work, so it is done only
            // when the number of items has changed since the last search.
            if (pairedItems_ != soupMaking_.Items.Count)
            {
                (pairedItems_, pairs_) = (soupMaking_.Items.Count, SoupPair.Find(soupMaking_.Items.Select(item => item.Material)));
            }
            AddTouchShortcut(g, GameView.ID_EXT_BUTTON, SHORTCUT_SOUP_COMBO, 2, 2, 5, false);
            if (pairs_.Count > 0)
            {
                apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, pairs_.Count, 30, 24);
            }
        }
        if (!apdat_.player_.logSoupRecipe_.IsEmpty())
        {
            AddTouchShortcut(g, GameView.ID_EXT_BUTTON, SHORTCUT_RECIPE, 2, 36, 3, false);
        }
    }
}
