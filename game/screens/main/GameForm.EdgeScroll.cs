namespace form;

/// <summary>A thing that is dragged to the edge of the town takes the map along. Beyond it lie cloth, shelf and catalogue.</summary>
public partial class GameForm
{
    private const int EDGE = 24;

    /// <summary>Frames that the arrows around a dragged thing show, and those in which they fade.</summary>
    private const int ARROW_FRAMES = 20;

    private static readonly (int X, int Y)[] arrows_ = [(60, -30), (60, 30), (-60, 30), (-62, -37)];

    private int outlineFrame_;

    private bool DragsOutline => dragsOutline_ && IsBuildState() && GameView.GetInstance().CheckFirstTouch(GameView.ID_CAMERA);

    /// <summary>The edges at which the player holds a thing; 0, 0 for none. A tap there only puts it down.</summary>
    private (int Across, int Down) HeldEdge()
    {
        if (!DragsOutline || !glide_.IsDrag)
        {
            return default;
        }
        var (_, top, right, bottom) = Free;
        int x = GameView.GetInstance().lastTouchX - VIEW_X, y = GameView.GetInstance().lastTouchY - VIEW_Y;
        return (x > right - EDGE ? 1 : x < EDGE ? -1 : 0, y < top + EDGE ? -1 : y > bottom - EDGE ? 1 : 0);
    }

    /// <summary>Moves the map as far as it goes, and what is built with it: that stays where it hangs in the view.</summary>
    private void ScrollWithOutline(int x, int y)
    {
        int[] cursor = Player.GetCursor();
        int left = camX_, top = camY_;
        MoveCamera(CurrentMap, left + x, top + y);
        Player.SetCursor(cursor[0] + camX_ - left, cursor[1] + camY_ - top);
    }

    private void DrawOutlineHints(Graphics g)
    {
        outlineFrame_ = DragsOutline ? Math.Min(outlineFrame_ + 1, 2 * ARROW_FRAMES) : 0;
        if (outlineFrame_ is 0 or 2 * ARROW_FRAMES || GetCursorChip() is not { } chip)
        {
            return;
        }
        Lib.SetAlpha(g, Graph.Easing(255, 0, ARROW_FRAMES, Math.Max(outlineFrame_ - ARROW_FRAMES, 0), 0));
        var (x, y) = ToView(chip.GetDrawX() + ShopMap.STEP_X, chip.GetDrawY() + ShopMap.STEP_Y);
        for (int i = 0; i < arrows_.Length; i++)
        {
            apdat_.resGame_.DrawSeb(g, x + arrows_[i].X, y + arrows_[i].Y, RESGAME_SEB_TOUCH_ARROW, i);
        }
        Lib.ClearAlpha(g);
    }

    private void DrawHeldEdges(Graphics g)
    {
        var (across, down) = HeldEdge();
        var (_, top, right, bottom) = Free;
        if (down != 0)
        {
            int y = VIEW_Y + (down < 0 ? top : bottom - EDGE);
            DrawEdge(g, down < 0 ? 0 : 2, VIEW_X, y, right, -1, VIEW_X + right / 2, y + EDGE / 2);
        }
        if (across != 0)
        {
            int x = VIEW_X + (across < 0 ? 0 : right);
            DrawEdge(g, across < 0 ? 3 : 1, x, VIEW_Y + top, -1, bottom - top, x - across * EDGE / 2, VIEW_Y + (top + bottom) / 2);
        }
    }

    private static void DrawEdge(Graphics g, int frame, int x, int y, int width, int height, int arrowX, int arrowY)
    {
        apdat_.DrawSebScale(g, x, y, apdat_.resGame_.seb[RESGAME_SEB_TOUCH_SCR_BAR], frame, width, height);
        apdat_.resGame_.DrawSeb(g, arrowX, arrowY, RESGAME_SEB_TOUCH_SCR_ARW, frame);
    }
}
