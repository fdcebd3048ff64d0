/*
 * Paints one picture of the topping editor. DrawEditTopping2 fixes the order: bowl, panel, lower
 * half, text, banners, icons, and last the veil and the shop. processStep_ chooses what the bowl
 * and the lower half show, while zoom_ and panelSlide_ place the moving parts. Painting also
 * registers the touch areas that TouchToppings answers, so the geometry here has to agree with the
 * reckoning in TouchShelf, GetZoomedBox and LeadHand.
 */
namespace form;

/// <summary>The topping editor's screen: the bowl above, below it the shelf or what a topping does to the bowl.</summary>
public partial class CreateForm
{
    private const int BOWL_HEIGHT = 136;

    /// <summary>The corner of the part of the bowl's picture that shows at twice its size.</summary>
    private const int ZOOM_X = 60, ZOOM_Y = 28;

    private const int ICON_Y = 4, ICON_SIZE = 30, ICON_STEP = 34, ICON_MARGIN = 8, ICON_FRAMES = 4;

    /// <summary>The icons at the left while a topping is in hand; each presses the key of its number.</summary>
    private static readonly int[] handIcons_ = [SHORTCUT_TURN_90, SHORTCUT_FLIP_H, SHORTCUT_FLIP_V, SHORTCUT_REMOVE];

    private void DrawEditTopping2(Graphics g)
    {
        // Coordinates count from the square in the middle of the view from here on, as those of
        // touches do once TouchToppings has subtracted SquareX and SquareY.
        Lib.SetCenterOrigin(g);
        DrawMargin(g);
        g.ClipRect(0, 0, VIEW_SIZE, BOWL_HEIGHT, true);
        DrawBowlView(g);
        DrawToppingRest(g);
        DrawHandFrame(g);
        // panelSlide_ at 0 has the panel open at 121, at SLIDE it is past the right edge. The
        // skill notes use the same place and wait until it is fully out.
        int panel = Graph.Easing(121, VIEW_SIZE, SLIDE, panelSlide_, 100);
        if (panel < VIEW_SIZE)
        {
            DrawRamenBluebox(g, panel, 0, ramenRecipe_);
        }
        else if (processStep_ is TOPPING_SHELF or TOPPING_LAY && Shelved != null)
        {
            // The null check above covers both steps, since "or" binds inside the pattern.
            // DrawShelvedSkills reads Shelved unchecked and depends on it.
            DrawShelvedSkills(g);
        }
        g.PopClip();
        g.FillRect(0, BOWL_HEIGHT, VIEW_SIZE, 5, Palette.Cedar[0]);
        g.FillRect(0, BOWL_HEIGHT + 1, VIEW_SIZE, 1, Palette.Cedar[4]);
        g.FillRect(0, BOWL_HEIGHT + 2, VIEW_SIZE, 2, Palette.Cedar[2]);
        if (processStep_ is TOPPING_SHELF or TOPPING_SHOP)
        {
            DrawShelf(g);
        }
        else
        {
            DrawToppingAllInfoBox(g, ramenRecipe_);
        }
        DrawToppingText(g);
        DrawWoken(g);
        DrawPairings(g);
        DrawIcons(g);
        // The veil covers all that has been painted so far; the shop comes after it and stays
        // bright.
        if (!Active())
        {
            FillFullAlpha(g);
        }
        if (processStep_ == TOPPING_SHOP)
        {
            DrawQuickShop(g, Shelved, 1);
        }
    }

    /// <summary>The bowl at its own size, or its middle at twice that.</summary>
    private void DrawBowlView(Graphics g)
    {
        // At zoom_ = SLIDE the scale is 2 and the shift is -120 and -56, which puts the picture's
        // point 60, 28 in the corner of the view. GetZoomedBox and LeadHand reckon with this end
        // state whatever zoom_ is.
        float scale = Graph.Easing(100, 200, SLIDE, zoom_, 100) / 100f;
        int x = Graph.Easing(0, -2 * ZOOM_X, SLIDE, zoom_, 100), y = Graph.Easing(0, -2 * ZOOM_Y, SLIDE, zoom_, 100);
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        g.BeginLocalCoordination(x, y);
        var table = apdat_.resWindow_.seb[RESWINDOW_SEB_RA_MEN_COOK_BACK];
        apdat_.DrawSebScale(g, 0, 0, table, 0, VIEW_SIZE, BOWL_HEIGHT);
        DrawToppedBowl(g, RAMEN_X, BowlY, FillingY);
        g.EndLocalCoordination();
        g.PopMatrix();
    }

    private void DrawToppedBowl(Graphics g, int x, int bowlY, int y)
    {
        int dish = ramenRecipe_.mainType_;
        int[] area = Bowl.GetToppingAreaPos(dish);
        // The zero point of the topping area, from which falling toppings, stars and sparkles are
        // all measured.
        int left = x + area[0], top = y + area[1];
        ramenRecipe_.DrawPlane(g, x, bowlY, bowl_, true, ramenRecipe_.soup_, null);
        ramenRecipe_.DrawNoodles(g, x, y);
        // Fills the static list in RamenRecipe that DrawToppingObj then paints, so it has to come
        // first.
        CollectToppings();
        RamenRecipe.DrawToppingObj(g, x, y, dish);
        DrawFallingSet(g, left, top);
        int aside = dish == RamenRecipe.MAIN_TYPE_TUKE ? Graph.Easing(0, 20, SLIDE, zoom_, 100) : 0;
        // Painted after noodles and toppings, so that the front of the bowl covers them; stars and
        // sparkles come later and stay visible. For MAIN_TYPE_TUKE it also moves up to 20 right
        // and down as the view zooms in.
        ramenRecipe_.DrawBowlFront(g, x + aside, bowlY + aside, bowl_);
        foreach (var (starX, starY, frame) in stars_)
        {
            apdat_.DrawEffect(g, left + starX, top + starY, RESEFFECT_SEB_STAR, frame);
        }
        DrawTies(g, left, top);
    }

    /// <summary>What lies on the bowl, with the topping in hand in its new place. While a pairing shows, the others are pale.</summary>
    private void CollectToppings()
    {
        int[] paired = processStep_ == TOPPING_PAIRS ? toppingPairing_.Shown : null;
        bool inHand = processStep_ is TOPPING_LAY or TOPPING_MOVE;
        RamenRecipe.ClearToppingObj();
        for (int i = 0; i < ramenRecipe_.topping_.Size(); i++)
        {
            // hand_ is a copy that PickUp made of topping held_, so the one in the bowl is left
            // out or it would show twice. During TOPPING_LAY nothing is skipped. held_ is an index
            // and holds only as long as topping_ keeps its order.
            if (processStep_ != TOPPING_MOVE || i != held_)
            {
                bool pale = paired != null && Array.IndexOf(paired, i) < 0;
                RamenRecipe.InsertToppingObj(ramenRecipe_.topping_.Get(i), pale ? RamenRecipe.DRAW_OPT_DARK : RamenRecipe.DRAW_OPT_NONE);
            }
        }
        if (inHand)
        {
            RamenRecipe.InsertToppingObj(hand_, RamenRecipe.DRAW_OPT_NONE);
        }
        // Sorting comes last, so that the topping in hand is ranked among the others too.
        RamenRecipe.SortToppingObj();
    }

    private void DrawFallingSet(Graphics g, int x, int y)
    {
        for (int i = 0; processStep_ == TOPPING_SET && i < falling_.Count; i++)
        {
            int frame = GetFall(i);
            if (frame > 0)
            {
                // The square makes the fall speed up: frame 1 is 59 above the place, frame 5 is 25
                // - 60 = 35 above. It lands in frame 6, dips 2, 4 and 2 below in frames 7 to 9,
                // and rests from frame 10 on.
                falling_[i].Draw(g, x, y + (frame < 6 ? frame * frame - 60 : frame is 7 or 9 ? 2 : frame == 8 ? 4 : 0));
            }
        }
    }

    /// <summary>Sparkles run from one topping of a pairing to the others.</summary>
    private void DrawTies(Graphics g, int x, int y)
    {
        if (processStep_ != TOPPING_PAIRS || toppingPairing_.Shown is not { } paired)
        {
            return;
        }
        // Sparkles start from the last place listed. The loop visits that place too, where start
        // and end are the same, so there they stay on the spot.
        var (fromX, fromY) = MiddleOf(paired[^1]);
        foreach (int place in paired)
        {
            var (toX, toY) = MiddleOf(place);
            for (int i = 0; i < 6; i++)
            {
                int seb = i % 2 == 0 ? RESEFFECT_SEB_KIRAN_0 : RESEFFECT_SEB_KIRAN_1;
                // Six sparkles, a sixth of the way apart. In six ticks each one reaches where the
                // next one started, so the stream has no gap: sparkle 2 is at 2/6 on tick 0 and at
                // 2.5/6 on tick 3.
                float way = (i + loopCounter_ % 6 / 6f) / 6;
                apdat_.DrawEffect(
                    g, fromX + (toX - fromX) * way, fromY + (toY - fromY) * way, seb, (i + loopCounter_) % apdat_.GetEffectMaxFrame(seb));
            }
        }

        (int X, int Y) MiddleOf(int place)
        {
            int[] box = ramenRecipe_.topping_.Get(place).GetBBox(x, y);
            return (box[0] + box[2] / 2, box[1] + box[3] / 2);
        }
    }

    /// <summary>How many more toppings the bowl takes. It blinks red when it takes none.</summary>
    private void DrawToppingRest(Graphics g)
    {
        // An overfull bowl counts as 0 and not as a negative number.
        int rest = Math.Max(ramenRecipe_.GetToppingRestNum(), 0);
        DrawNote(g, 2, 3, 44);
        DrawMiddle(g, LT("あと<0>個", rest), 4, 4, 40, 13, rest > 0 || loopCounter_ / 6 % 2 == 0 ? AppData.COLOR_FONT_BLACK : Palette.Shu[2]);
    }

    /// <summary>A strip of paper on the table, 15 high.</summary>
    private static void DrawNote(Graphics g, int x, int y, int w)
    {
        Lib.FillCut(g, x, y, w, 15, 1, Palette.Cedar[1]);
        g.FillRect(x + 1, y + 1, w - 2, 13, Palette.Cream[4]);
    }

    /// <summary>Makes the bowl touchable and points at the topping in hand.</summary>
    private void DrawHandFrame(Graphics g)
    {
        if (processStep_ == TOPPING_SHELF)
        {
            view_.AddTouch(g, GameView.ID_CHOICE, 0, 0, VIEW_SIZE, BOWL_HEIGHT);
        }
        if (processStep_ is not (TOPPING_LAY or TOPPING_MOVE))
        {
            return;
        }
        if (IsBowlTouched)
        {
            // The topping follows a finger that has left the bowl, too.
            view_.AddTouch(
                g, GameView.ID_TOPPING, -1000, -1000, 2000, 2000, 0,
                TouchOption.Drag(1, 1, TouchOption.FLAG_TOP_PRIORITY | TouchOption.FLAG_CANCEL_SCREEN_LIMIT));
        }
        else
        {
            // Until a finger is down the area is just the bowl, which leaves touches elsewhere to
            // other areas.
            view_.AddTouch(g, GameView.ID_TOPPING, 0, 0, VIEW_SIZE, BOWL_HEIGHT, 0, TouchOption.Drag(1, 1));
        }
        var box = GetZoomedBox(hand_);
        DrawArrowBox(g, box.X, box.Y, box.Width, box.Height);
    }

    private bool IsBowlTouched => view_.CheckTouch(GameView.ID_TOPPING);

    /// <summary>Four arrows around a place, which bob.</summary>
    private void DrawArrowBox(Graphics g, int x, int y, int w, int h)
    {
        // 0 for eight ticks, then 2 for eight. Each arrow adds it away from the box, so the four
        // spread and close together.
        int way = loopCounter_ / 8 % 2 * 2;
        var arrows = apdat_.resWindow_.seb[RESWINDOW_SEB_GREEN_ARROW];
        arrows.Draw(g, x + w / 2, y - way, 0, -1);
        arrows.Draw(g, x + w + way, y + h / 2, 1, -1);
        arrows.Draw(g, x + w / 2, y + h + way, 2, -1);
        arrows.Draw(g, x - way, y + h / 2, 3, -1);
    }

    private void DrawShelf(Graphics g)
    {
        const int top = BOWL_HEIGHT + 5, height = 94;
        // During a drag the cells take no touches and the scroll bar is gone, but the scroll area
        // stays registered, as it depends on Active() alone.
        bool free = Active() && !dragging_;
        g.FillRect(0, top, VIEW_SIZE, VIEW_SIZE - top, Palette.Cedar[1]);
        if (Active())
        {
            AddTouchSlipScroll(g, 0, top, VIEW_SIZE, height, SHELF_STEP, shelf_.Length, SHELF_DRAWN, SHELF_ROWS);
        }
        g.ClipRect(0, top, VIEW_SIZE, height, true);
        for (int i = scrollValue_; i < Math.Min(scrollValue_ + SHELF_DRAWN, shelf_.Length); i++)
        {
            // The chosen cell waits until the end, because its frame is a pixel larger on each
            // side and a neighbour painted later could cover it.
            if (i != select_)
            {
                DrawShelfCell(g, i, free);
            }
        }
        if (Shelved != null)
        {
            // Drawn even if it has been scrolled away; the clip hides it then.
            DrawShelfCell(g, select_, free);
        }
        g.PopClip();
        if (free)
        {
            DrawHorizontallScroll(g, 0, 236, VIEW_SIZE, shelf_.Length, SHELF_VIEW, SHELF_ROWS);
        }
        if (dragging_)
        {
            // Comes after PopClip, so that the topping can be seen leaving the shelf. Shelved is
            // set here: TouchShelf starts the drag and runs only with a chosen topping.
            Lib.SetAlpha(g, 200);
            Shelved.Draw(g, dragX_, dragY_, 0, 1, 1, 0, 0);
            Lib.ClearAlpha(g);
        }
    }

    private void DrawShelfCell(Graphics g, int index, bool touchable)
    {
        var topping = shelf_[index];
        // Cells fill one column from top to bottom before the next begins. TouchShelf reverses
        // this with the same 3, camX_ and SHELF_TOP, so a change here needs one there.
        int x = index / SHELF_ROWS * SHELF_STEP - (int)camX_ + 3, y = SHELF_TOP + index % SHELF_ROWS * SHELF_STEP;
        bool chosen = index == select_;
        topping.DrawBox3(g, x, y, chosen ? 1 : 0);
        if (topping.GetNum() < 1)
        {
            if (!chosen)
            {
                Lib.FillAlpha(g, Palette.Sumi[0], x, y, CELL_SIZE, CELL_SIZE);
            }
            if (topping.stockFlag_ == 0)
            {
                apdat_.resWindow_.DrawSeb(g, x + 3, y + 27, RESWINDOW_SEB_BUY_BUTTON);
            }
        }
        DrawNew(g, x, y, topping.new_ == 0);
        if (chosen)
        {
            DrawSelectBox(g, x - 1, y - 1, CELL_SIZE + 2, CELL_SIZE + 2);
        }
        if (touchable)
        {
            AddTouchSlipClick(g, x, y, CELL_SIZE, CELL_SIZE, Tv(GameView.VALUE_SELECT, index), true);
            DrawFinger(g, Math.Min(x + CELL_SIZE, VIEW_SIZE - 14), y + CELL_SIZE / 2, chosen);
        }
    }

    /// <summary>The round icons at the upper edge of the view.</summary>
    private void DrawIcons(Graphics g)
    {
        // Keeps the square's left edge but takes y from the top of the whole view, so on a tall
        // screen the icons stand above the square.
        g.PushOrigin(g.GetOriginX(), 0, false);
        if (processStep_ == TOPPING_SHELF && Active())
        {
            // The place and the key that is sent are separate numbers: place 1, for example, sends
            // key 3.
            AddIcon(g, SHORTCUT_DETAIL, 0, 0, 1);
            AddIcon(g, SHORTCUT_SKILL, 1, 0, 3);
            if (!ramenRecipe_.toppingSkill_.IsEmpty())
            {
                apdat_.DrawNumImage(
                    g, RESCOM_SEB_NUM_YELLOW_2, ramenRecipe_.toppingSkill_.Size(), ICON_MARGIN + ICON_STEP + ICON_SIZE - 2, ICON_Y + 20, 0, Graphics.ANCHOR_RIGHT);
            }
            AddIcon(g, SHORTCUT_MARROWBY, 2, 0, 4);
            if (apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_TOPPING_SALE))
            {
                DrawRedTag(g, ICON_MARGIN + 2 * ICON_STEP - 4, ICON_Y + 20, "半額！");
            }
            // Stands last in the row, so that its absence leaves no gap.
            if (HasToppingSets)
            {
                AddIcon(g, SHORTCUT_RECIPE, 3, 0, 5);
            }
        }
        else if (processStep_ is TOPPING_LAY or TOPPING_MOVE)
        {
            DrawHandIcons(g);
        }
        g.PopOrigin();
    }

    private void AddIcon(Graphics g, int icon, int place, int rise, int key) =>
        AddTouchShortcut(g, GameView.ID_EXT_BUTTON, icon, ICON_MARGIN + place * ICON_STEP, ICON_Y - rise, key, false);

    /// <summary>Turning, mirroring, taking off; at the right, done. They come down one after the other; those that this topping doesn't allow are pale.</summary>
    private void DrawHandIcons(Graphics g)
    {
        // The index is at once place, entry of handIcons_ and key. Taking off is the last entry,
        // so counting to 3 leaves it out for a topping that isn't in the bowl yet.
        for (int i = 0; i < (processStep_ == TOPPING_MOVE ? 4 : 3); i++)
        {
            // Paleness changes only the picture: the icon is added with its key either way.
            // Entries 0 and 2 both depend on CanTurn.
            bool allowed = i switch { 0 or 2 => hand_.CanTurn, 1 => hand_.CanMirror, _ => true };
            Lib.SetAlpha(g, allowed ? 255 : 96);
            AddIcon(g, handIcons_[i], i, GetIconRise(i), i);
            Lib.ClearAlpha(g);
        }
        AddTouchShortcut(
            g, GameView.ID_EXT_BUTTON, SHORTCUT_DECIDE, VIEW_SIZE - ICON_MARGIN - ICON_SIZE, ICON_Y - GetIconRise(0), GameView.KEYID_SELECT, false);
    }

    /// <summary>
    /// Starts 34 up, where the icon ends exactly at the edge: 4 - 34 + 30 = 0. Each place begins a
    /// frame later, so place 0 is down at frame 4 and place 3 at frame 7.
    /// </summary>
    private int GetIconRise(int place) => Graph.Easing(ICON_Y + ICON_SIZE, 0, ICON_FRAMES, frame_ - place, 100);
}
