/*
 * Draws the moving layer of the soup screen from soupMaking_: its phase, frame counter and lists
 * say where each thing is, and nothing here advances them. DrawHand handles either a poured-in
 * soup or one material that passes through Reach, Lift, Carry and Fall; both use DrawFalling for
 * the drop. DrawPieces draws the points in flight and passes the gains to DrawGainAbove. End
 * points come from GetPotPlace and GetTastePlace, so the moves meet what the pot and the taste
 * panel draw.
 */
namespace form;

/// <summary>What flies over the soup-making screen: materials on their way into the pot, and their tastes out of it.</summary>
public partial class CreateForm
{
    /// <summary>The newest material on its way: fetched by a hand, then falling. A poured-in soup falls without one.</summary>
    private void DrawHand(Graphics g)
    {
        int frame = soupMaking_.Frame;
        for (int i = 0; i < soupMaking_.Poured.Length; i++)
        {
            var item = soupMaking_.Poured[i];
            int fall = frame - SoupMaking.POUR_INTERVAL * i;
            if (item.Age < 0 && fall >= 0)
            {
                // Landed materials count in Items already, so they are subtracted before i is
                // added. With two older items and three poured, one of them landed, Items.Count is
                // 3 and the second (i = 1) falls to slot 3 + 1 - 1 = 3.
                DrawFalling(g, item.Material, soupMaking_.Items.Count + i - soupMaking_.Poured.Count(other => other.Age >= 0), fall);
            }
        }
        if (soupMaking_.Poured.Length > 0 || soupMaking_.Phase is < SoupMaking.Step.Reach or > SoupMaking.Step.Fall)
        {
            return;
        }
        // Items must not be empty here: in these four phases its last entry is the material on its
        // way.
        var material = soupMaking_.Items[^1].Material;
        int slot = soupMaking_.Items.Count - 1, x = GRID_X + 20 + CELL_W * (select_ % MATERIAL_COLUMNS);
        int y = MATERIAL_ROW * (select_ / MATERIAL_COLUMNS) - (int)camY_ + 16;
        var (potX, potY) = GetPotPlace(slot);
        switch (soupMaking_.Phase)
        {
            case SoupMaking.Step.Reach:
                DrawHand(g, x, y + Graph.Easing(-16, 0, 5, frame, 80), 1);
                break;
            case SoupMaking.Step.Lift:
                y += Graph.Easing(0, -20, 4, frame, 80);
                material.DrawBig(g, x, y + 20);
                DrawHand(g, x, y, 0);
                break;
            case SoupMaking.Step.Carry:
                // A full curve is 4096, so 682 a frame covers it in about six. It starts at y -
                // 20, where Lift ends, and ends at potY - 50, where Fall holds the hand; the
                // material, 20 lower, then meets the start of DrawFalling at potY - 30.
                int way = frame * 682;
                (x, y) = (Lib.Bezier(x, (x + potX) / 2, potX, way), Lib.Bezier(y - 20, Math.Min(y, potY) - 84, potY - 50, way));
                material.DrawBig(g, x, y + 20);
                DrawHand(g, x, y, 0);
                break;
            case SoupMaking.Step.Fall:
                DrawFalling(g, material, slot, frame);
                DrawHand(g, potX, potY - 50, 1);
                break;
        }
    }

    private static void DrawHand(Graphics g, int x, int y, int frame) => apdat_.resCom_.DrawSeb(g, x, y, RESCOM_SEB_HAND, frame);

    private static void DrawFalling(Graphics g, SoupMaterial material, int slot, int frame)
    {
        var (x, y) = GetPotPlace(slot);
        // The drop grows with the square of the time. Frame 8 gives 48 * 64 / 100 = 30, which just
        // reaches the slot's place; frame 10 gives 48, so 18 is under the surface.
        int way = 48 * frame * frame / 100;
        material.DrawInSoup(g, x, y + way - 30, Math.Max(way - 30, 0));
    }

    /// <summary>Points fly from their slot to their taste; above the tastes stands what they gain.</summary>
    private void DrawPieces(Graphics g)
    {
        foreach (var piece in soupMaking_.Pieces)
        {
            if (piece.Frame < 1)
            {
                continue;
            }
            var (x, y) = GetPotPlace(piece.Slot);
            var (toX, toY) = GetTastePlace(piece.Param);
            int way = piece.Frame * 4096 / SoupMaking.FLIGHT_FRAMES;
            int seb = piece.Amount < 0 ? RESWINDOW_SEB_SOUP_STATE_BAD_ICON : RESWINDOW_SEB_SOUP_STATE_ICON;
            // The offset of 5 grows with the scale, so that a larger icon spreads around the path
            // and not to the right and down.
            float scale = GainPieces.GetScale(piece.Amount);
            Lib.DrawScaleSeb(
                g, apdat_.resWindow_, Lib.Bezier(x, (x + toX) / 2, toX, way) - 5 * scale, Lib.Bezier(y - 20, (y + toY) / 2 - 200, toY, way) - 5 * scale,
                seb, piece.Param, scale);
        }
        for (int i = 0; i < soupMaking_.Gains.Length; i++)
        {
            var (amount, frame) = soupMaking_.Gains[i];
            if (amount != 0 && frame < SoupMaking.GAIN_FRAMES)
            {
                DrawGainAbove(g, i, amount, frame);
            }
        }
    }

    private void DrawGainAbove(Graphics g, int param, int amount, int frame)
    {
        var (x, y) = GetTastePlace(param);
        apdat_.DrawEffect(g, x + 10, y, amount < 0 ? RESEFFECT_SEB_PARAM_DOWN : RESEFFECT_SEB_GET_EFFECT, frame);
        // Frames outside the jump table give 0, so the number rests at y - 10 once its hops are
        // over.
        int jump = Lib.CheckLength(AppData.jumpTable_, frame) ? AppData.jumpTable_[frame] : 0;
        Lib.DrawSignNum(
            g, amount, x + 12, y - 10 - 2 * jump, Graphics.ANCHOR_CENTER, amount < 0 ? RESCOM_SEB_NUM_RED : RESCOM_SEB_NUM_GREEN, amount < 0 ? 15 : 14);
    }
}
