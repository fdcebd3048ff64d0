/*
 * Draws the roulette from two sources: noodleMaking_ tells phase, frame, light and picks, and
 * workNoodles_.randParams_ holds for each cell its kind at 0 and its amount at 1. DrawRoulette
 * chooses by phase between gauge, boxes, the jumping point and the flying chip. Phases are
 * compared with < and >=, so the order of NoodleMaking.Step is part of the logic. Picks lists cell
 * numbers in the order won; picks 0 and 1 belong to the first box, 2 and 3 to the second. Nothing
 * here advances the game.
 */
namespace form;

/// <summary>The roulette of noodle making: a gauge of cells on which a light runs, and a box for each of the two bonuses.</summary>
public partial class CreateForm
{
    /// <summary>
    /// GetSlot and the drawing of the boxes both build on BONUS_X and BONUS_H; if one changes its
    /// layout alone, chips fly to the wrong place.
    /// </summary>
    private const int GAUGE_Y = 155, CELL_STEP_X = 5, BONUS_X = 117, BONUS_H = 73;

    /// <summary>How a digit of a gain jumps.</summary>
    private static readonly int[] gainJump_ = [-2, -3, -4, -4, -3, -2, 0, 0];

    private void DrawRoulette(Graphics g)
    {
        int frame = noodleMaking_.Frame;
        if (Phase == NoodleMaking.Step.Gauge && frame < 5)
        {
            return;
        }
        if (Phase < NoodleMaking.Step.Finished)
        {
            apdat_.resWindow_.DrawSeb(g, 6, GAUGE_Y, RESWINDOW_SEB_ROULETTE_GAUGE);
            DrawCells(g);
        }
        if (Phase >= NoodleMaking.Step.Pause)
        {
            // The boxes slide in from the right edge during the 10 frames of Pause and stand still
            // in later phases.
            int x = Phase == NoodleMaking.Step.Pause ? Graph.Easing(VIEW_SIZE, BONUS_X, 10, frame, 100) : BONUS_X;
            DrawBonusBox(g, x, 28, 0);
            DrawBonusBox(g, x, 28 + BONUS_H, 1);
        }
        switch (Phase)
        {
            case NoodleMaking.Step.Point:
                DrawPoint(g, frame);
                break;
            case NoodleMaking.Step.Fly:
                // The flying cell must already be in Picks, since the last index gives its goal.
                // The offsets 4 and 5 are those of DrawPick, so the chip lands exactly where it is
                // drawn afterwards.
                var (slotX, slotY) = GetSlot(noodleMaking_.Picks.Count - 1);
                int fromX = GetCellX(noodleMaking_.LitCell);
                DrawChip(
                    g, Graph.Easing(fromX, slotX + 4, 5, frame, 80), Graph.Easing(GAUGE_Y + 4, slotY + 5, 5, frame, 80), noodleMaking_.LitCell);
                break;
        }
    }

    /// <summary>The cells turn over one after the other while the machine runs. One that the light has stopped at is taken out.</summary>
    private void DrawCells(Graphics g)
    {
        var window = apdat_.resWindow_;
        int last = window.seb[RESWINDOW_SEB_ROULETTE_HIT].Length - 1;
        int[][] cells = workNoodles_.randParams_;
        for (int i = 0; i < cells.Length; i++)
        {
            // Each cell starts one frame after its neighbour and takes two frames per picture.
            // With Running at 10, cell 4 is at picture 3, cell 11 at 0 because -1 / 2 rounds
            // toward zero, and cell 12 at -1, which isn't drawn.
            int turned = Math.Min((noodleMaking_.Running - i) / 2, last);
            // Earlier picks are gone for good. The newest stays on the gauge until it flies off,
            // and in Spin it is gone too, because the light is then already looking for the next
            // one.
            bool taken = noodleMaking_.Picks.IndexOf(i) is >= 0 and var pick
                && (pick < noodleMaking_.Picks.Count - 1 || Phase >= NoodleMaking.Step.Fly || Phase == NoodleMaking.Step.Spin);
            // The lit cell is left out here because it is drawn enlarged below.
            if (turned >= 0 && !taken && !(IsLit && i == noodleMaking_.LitCell))
            {
                window.DrawSeb(g, GetCellX(i), GAUGE_Y + 4, GetCellSeb(cells[i]), turned);
            }
        }
        if (IsLit)
        {
            int lit = noodleMaking_.LitCell;
            // From Fly on the cell is on its way to the box, and a spinning light may cross a
            // place already emptied. In both cases just the cursor is drawn.
            if (Phase < NoodleMaking.Step.Fly && !(Phase == NoodleMaking.Step.Spin && noodleMaking_.Picks.Contains(lit)))
            {
                Lib.DrawScaleSeb(g, window, GetCellX(lit) - 2, GAUGE_Y - 1, GetCellSeb(cells[lit]), last, 2);
            }
            window.DrawSeb(g, GetCellX(lit) + 3, GAUGE_Y - 1, RESWINDOW_SEB_ROULETTE_CURSOR);
        }
    }

    private bool IsLit => Phase is >= NoodleMaking.Step.Spin and <= NoodleMaking.Step.Count;

    private static int GetCellX(int cell) => 10 + CELL_STEP_X * cell;

    private static int GetCellSeb(int[] cell) => cell[0] switch
    {
        NoodlesRecipe.WorkNoodles.CELL_LOSS => RESWINDOW_SEB_ROULETTE_MISS,
        NoodlesRecipe.WorkNoodles.CELL_BONUS => RESWINDOW_SEB_ROULETTE_POINT,
        _ => RESWINDOW_SEB_ROULETTE_HIT,
    };

    /// <summary>
    /// Must agree with the places drawn in DrawBonusBox. Pick 3 is column 1 of the second box: X is
    /// 117 + 10 + 53 = 180, Y is 28 + 73 + 51 = 152.
    /// </summary>
    private static (int X, int Y) GetSlot(int pick) => (BONUS_X + 10 + 53 * (pick % 2), 28 + BONUS_H * (pick / 2) + 51);

    /// <summary>
    /// Goes by the sign of the amount, while GetCellSeb goes by the kind. The last picture is the
    /// cell fully turned.
    /// </summary>
    private void DrawChip(Graphics g, int x, int y, int cell)
    {
        int seb = workNoodles_.randParams_[cell][1] < 0 ? RESWINDOW_SEB_ROULETTE_MISS : RESWINDOW_SEB_ROULETTE_HIT;
        apdat_.resWindow_.DrawSeb(g, x, y, seb, apdat_.resWindow_.seb[seb].Length - 1);
    }

    /// <summary>What was won for flavour or firmness: two places for cells, and in the end their sum.</summary>
    private void DrawBonusBox(Graphics g, int x, int y, int box)
    {
        var window = apdat_.resWindow_;
        Lib.FillCut(g, x, y, 122, BONUS_H - 1, 1, Palette.Indigo[1]);
        Lib.FillCheck(g, x + 1, y + 1, 120, BONUS_H - 3, Palette.Indigo[4], Palette.Steel[4], 0, 0, 9);
        g.FillRect(x + 1, y + 1, 120, 16, Palette.Indigo[2]);
        window.DrawSeb(g, x + 5, y + 2, RESWINDOW_SEB_NOODLES_STATE_ICON, box);
        TextLayout.Draw(
            g, LT("<0>ボーナス", NoodlesRecipe.PARAM_EXP_LIST[box]), x + 22, y + 2, 94, 13, AppData.COLOR_FONT_WHITE, 0,
            Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        for (int i = 0; i < 2; i++)
        {
            window.DrawSeb(g, x + 10 + 53 * i, y + 51, RESWINDOW_SEB_ROULETTE_BONUS);
            // Turns box and place into the number of the pick: the first place of box 1 is pick 2.
            DrawPick(g, x + 10 + 53 * i, y + 51, 2 * box + i);
        }
        if (Phase == NoodleMaking.Step.Total)
        {
            DrawSum(g, x + 61, y + 26, Graph.Easing(0, noodleMaking_.GetBonus(box), 20, noodleMaking_.Frame, 100));
        }
        else if (Phase == NoodleMaking.Step.Labels && noodleMaking_.GetBonus(box) > 0)
        {
            // The sum flies down to the value that it raises.
            int way = noodleMaking_.Frame * 409;
            // The middle point of the curve is the corner of the box. The goal is x 28 for box 0
            // and 86 for box 1, both at y 218. A sum of 0 or less doesn't fly.
            DrawSum(g, Lib.Bezier(x + 61, x, 28 + 58 * box, way), Lib.Bezier(y + 26, y, 218, way), noodleMaking_.GetBonus(box));
        }
    }

    private void DrawPick(Graphics g, int x, int y, int pick)
    {
        int count = noodleMaking_.Picks.Count;
        // The place of the newest pick stays empty until its chip has landed, that is until Count.
        // Spin comes before Count in the order but belongs to the next turn, so there the pick is
        // shown.
        if (pick >= count || pick == count - 1 && Phase < NoodleMaking.Step.Count && Phase != NoodleMaking.Step.Spin)
        {
            return;
        }
        int cell = noodleMaking_.Picks[pick], value = workNoodles_.randParams_[cell][1];
        DrawChip(g, x + 4, y + 5, cell);
        // A loss shows a word in place of its amount.
        if (value < 0)
        {
            apdat_.resWindow_.DrawSeb(g, x + 18, y + 4, RESWINDOW_SEB_MISS_FONT, 1);
            return;
        }
        bool counting = pick == count - 1 && Phase == NoodleMaking.Step.Count;
        // The newest amount counts up from 0 over 10 frames; older ones stand at their full value.
        value = counting ? Graph.Easing(0, value, 10, noodleMaking_.Frame, 100) : value;
        apdat_.resCom_.DrawSeb(g, x + 14, y + 4, RESCOM_SEB_NUM_BONUS, 10);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_BONUS, value, x + 47, y + 4, 0, Graphics.ANCHOR_RIGHT);
    }

    private static void DrawSum(Graphics g, int x, int y, int sum) =>
        Lib.DrawSignNum(g, sum, x, y, Graphics.ANCHOR_CENTER, RESCOM_SEB_NUM_LARGE, 10);

    /// <summary>A research point jumps out of the cell, bursts and tells how many there are.</summary>
    private void DrawPoint(Graphics g, int frame)
    {
        int rise = apdat_.resWindow_.seb[RESWINDOW_SEB_ROULETTE_POINT_UP].Length, x = GetCellX(noodleMaking_.LitCell) + 3;
        // The point climbs one pixel a frame and stops after rise frames. way is negative until
        // then and is not used before the check below has passed.
        int way = (frame - rise) * 409, y = GAUGE_Y - Math.Min(frame, rise);
        if (frame < rise)
        {
            Lib.DrawScaleSeb(g, apdat_.resWindow_, x - 14, y - 14, RESWINDOW_SEB_ROULETTE_POINT_UP, frame, 2);
            return;
        }
        // Starts where the climb ended, so there is no jump. With a rise of 8, y is 147 and the
        // curve ends at 132.
        y = Lib.Bezier(y, y - 30, y - 15, way);
        apdat_.player_.DrawResearchIcon(g, x - 16, y - 8);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_BONUS, noodleMaking_.Points, x + 2, y - 5);
        apdat_.DrawEffect(g, x, y, RESEFFECT_SEB_GET_EFFECT, frame - rise);
    }

    /// <summary>Flavour or firmness while the bonus goes in.</summary>
    private void DrawGained(Graphics g, int x, int y, int param, int before)
    {
        // before must be the value without the bonus, as the bonus is added here while it eases
        // in: 40 with a bonus of 12 runs from 40 to 52 in 20 frames.
        int frame = noodleMaking_.Frame, bonus = noodleMaking_.GetBonus(param);
        apdat_.DrawNumImage(
            g, RESCOM_SEB_NUM_YELLOW_2, before + Graph.Easing(0, bonus, 20, frame, 0), x, y, 0, Graphics.ANCHOR_CENTER);
        if (bonus > 0)
        {
            apdat_.DrawEffect(g, x, y, RESEFFECT_SEB_BURST, frame);
            Lib.DrawNumAnime(g, bonus, x, y - 14, Graphics.ANCHOR_CENTER, RESCOM_SEB_NUM_GREEN, 14, gainJump_, frame, 2);
        }
    }
}
