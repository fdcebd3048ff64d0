/*
 * Draws the bowl while it is being filled, from the state that ramenMaking_ holds in Strand and
 * Pouring. DrawFillingBowl keeps the layers in order: bowl and soup, sauce, noodles, the falling
 * strand, the bowl's front and last the vessel. DrawSauce and DrawVessel read the same Pouring, so
 * sauce and ladle move together, and both draw nothing while it is null.
 */
namespace form;

/// <summary>How a bowl is filled: noodles run into the soup, or a dish gets its sauce first.</summary>
public partial class CreateForm
{
    /// <summary>How wide and high a ladle circles in a cold soup, and how much of it shows.</summary>
    private const int STIR_WIDTH = 30, STIR_HEIGHT = 10, COLD_NOODLES = 200;

    private void DrawFillingBowl(Graphics g, Bowl[] bowls)
    {
        int dish = ramenRecipe_.mainType_;
        bool cold = dish == RamenRecipe.MAIN_TYPE_HIYASHI;
        var strand = ramenMaking_.Strand;
        // Only ramen gets its soup here; the other dishes pass null and get theirs from DrawSauce
        // or DrawVessel.
        ramenRecipe_.DrawPlane(g, RAMEN_X, RAMEN_Y, bowls, true, dish == RamenRecipe.MAIN_TYPE_RAMEN ? ramenRecipe_.soup_ : null, null);
        DrawSauce(g);
        // Hot noodles appear by degrees as the bowl fills, while cold ones keep one fixed alpha.
        Lib.SetAlpha(g, cold ? COLD_NOODLES : strand.Filled);
        ramenRecipe_.DrawNoodles(g, RAMEN_X, ramenRecipe_.GetTop(RAMEN_Y));
        Lib.ClearAlpha(g);
        if (!cold && strand is { HasFallen: false, Length: > 0 })
        {
            DrawStrand(g, strand.Top, strand.Length);
        }
        ramenRecipe_.DrawBowlFront(g, RAMEN_X, RAMEN_Y, bowls);
        DrawVessel(g);
    }

    private void DrawStrand(Graphics g, int top, int length)
    {
        var strand = apdat_.resWindow_.seb[RESWINDOW_SEB_NOODLES_IN_SOUP];
        // The strand is tiled with pictures 6 to 8 and ends in 0 to 2, changing every 8 frames. A
        // height of at least 1 keeps the loop below from running forever.
        int phase = loopCounter_ / 8 % 3, height = Math.Max(1, strand.GetBRect(6).Height);
        g.ClipRect(0, top, VIEW_SIZE, length + 8, true);
        for (int y = top; y < top + length; y += height)
        {
            strand.Draw(g, RAMEN_X, y, 6 + phase, -1);
        }
        strand.Draw(g, RAMEN_X, top + length, phase, -1);
        g.PopClip();
    }

    /// <summary>What lies below the noodles of such a dish.</summary>
    private void DrawSauce(Graphics g)
    {
        if (ramenMaking_.Pouring is not { } pouring)
        {
            return;
        }
        var soup = ramenRecipe_.soup_;
        if (pouring.Dish == RamenRecipe.MAIN_TYPE_OIL && pouring.Picture > 1)
        {
            apdat_.DrawOilSauce(g, RAMEN_X, RAMEN_Y, LastOf(RESCOOK_SEB_OIL_SAUCE, pouring.Picture - 1), soup);
        }
        else if (pouring.Dish == RamenRecipe.MAIN_TYPE_HIYASHI && pouring.Frame > DishPouring.STIR_BEGIN)
        {
            // The pictures are spread over the stirring: with 8 of them, half the time gives
            // picture 4. At the end the sum gives 8, which LastOf cuts to 7.
            int length = apdat_.resCook_.seb[RESCOOK_SEB_HIYASHI_SOUP].Length;
            apdat_.DrawHiyashiSoup(
                g, RAMEN_X, RAMEN_Y, LastOf(RESCOOK_SEB_HIYASHI_SOUP, length * (pouring.Frame - DishPouring.STIR_BEGIN) / DishPouring.STIR_FRAMES), soup);
        }
    }

    /// <summary>
    /// Limits only the upper end, so the frame must not be negative.
    /// </summary>
    private static int LastOf(int seb, int frame) => Math.Min(frame, apdat_.resCook_.seb[seb].Length - 1);

    /// <summary>The vessel comes from the right, pours, and leaves.</summary>
    private void DrawVessel(Graphics g)
    {
        if (ramenMaking_.Pouring is not { } pouring)
        {
            return;
        }
        var soup = ramenRecipe_.soup_;
        int frame = pouring.Frame, gone = pouring.Poured;
        // The way in shrinks from 70 to 0 and the way out grows from 0 to 130, so the larger one
        // is the distance that counts.
        int away = Math.Max(
            Graph.Easing(70, 0, DishPouring.COME_FRAMES, frame, 80), Graph.Easing(0, 130, DishPouring.LEAVE_FRAMES, gone, 80));
        switch (pouring.Dish)
        {
            case RamenRecipe.MAIN_TYPE_OIL when gone < DishPouring.LEAVE_FRAMES:
                apdat_.DrawOilLadle(g, RAMEN_X + away, RAMEN_Y - away, LastOf(RESCOOK_SEB_OIL_LADLE, pouring.Picture), soup);
                break;
            // Has no condition on the time, because the soup stays in its cup after the pan has
            // left.
            case RamenRecipe.MAIN_TYPE_TUKE:
                var (x, y) = Bowl.GetCupPlace();
                (x, y) = (RAMEN_X + x, ramenRecipe_.GetTop(RAMEN_Y) + y);
                int picture = LastOf(RESCOOK_SEB_TUKE_PAN, pouring.Picture);
                apdat_.DrawTukeSoup(g, x, y, LastOf(RESCOOK_SEB_TUKE_SOUP, picture), soup);
                if (gone < DishPouring.LEAVE_FRAMES)
                {
                    int rise = Graph.Easing(0, 100, DishPouring.LEAVE_FRAMES, gone, 20);
                    apdat_.DrawTukePan(g, x + rise, y - rise, picture, soup);
                }
                break;
            case RamenRecipe.MAIN_TYPE_HIYASHI when gone < DishPouring.LEAVE_FRAMES:
                DrawStirring(g, frame - DishPouring.STIR_BEGIN, away, soup);
                break;
        }
    }

    private static void DrawStirring(Graphics g, int frame, int away, SoupRecipe soup)
    {
        bool stirs = frame is >= 0 and < DishPouring.STIR_FRAMES;
        // Each frame turns the ladle by 7.5 degrees, so a circle takes 48. Frame 0 gives 90
        // degrees and with it x = 0 and y = 10 - 10 = 0, just where the way in ends.
        int angle = 90 + frame * 75 / 10, x = stirs ? (int)(Lib.Cos(angle) * STIR_WIDTH) : away, y = stirs ? (int)(Lib.Sin(angle) * STIR_HEIGHT) - 10 : -away;
        // Pictures 0 and 1 belong to the last frames before stirring, 2 to 4 to the stirring, with
        // a change every 50 frames, and those from 5 on to the time after it.
        int picture = frame < 0 ? Math.Max(frame + 4, 0) / 2 : stirs ? Math.Min(2 + frame / 50, 4) : 5 + (frame - DishPouring.STIR_FRAMES) / 2;
        apdat_.DrawHiyashiLadle(g, RAMEN_X + x, RAMEN_Y + y, LastOf(RESCOOK_SEB_HIYASHI_LADLE, picture), soup);
    }
}
