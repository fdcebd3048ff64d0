namespace form;

/// <summary>A small box in which the player chooses a number, and a button below it.</summary>
public partial class SubForm
{
    protected const int NUMBER_ROW = 0, DECIDE_ROW = 1;

    private const int NUMBER_BOX_W = 142, NUMBER_BOX_H = 88;

    /// <summary>Left and right change a number between 1 and a maximum, from either end to the other.</summary>
    protected int ChangeNumber(int number, int max)
    {
        if (max < 2)
        {
            return 1;
        }
        number = Math.Min(number, max);
        if (IsPushKeyRepeat(Canvas.KEY_LEFT))
        {
            return number > 1 ? number - 1 : max;
        }
        return !IsPushKeyRepeat(Canvas.KEY_RIGHT) ? number : number < max ? number + 1 : 1;
    }

    /// <summary>Darkens everything and draws the box. The origin moves to its corner.</summary>
    /// <param name="above">Room for the caller's own lines, from <see cref="TITLE_HEIGHT"/> + 10 on.</param>
    /// <param name="focus">The number, or the button.</param>
    /// <param name="valueType">The touch value that sets the focus.</param>
    protected void DrawNumberBox(Graphics g, string title, int above, int number, string button, int focus, int valueType)
    {
        CoverAll(g);
        g.SetOrigin(0, 0);
        apdat_.DrawWindow(g, NUMBER_BOX_W, NUMBER_BOX_H + above, 0, WINDOW_OFFSET_Y, title, true);
        int y = above + 26;
        FillCommandArea(g, focus == NUMBER_ROW, 17, y, 108, 18, false, Enter(Tv(valueType, NUMBER_ROW)));
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, number, NUMBER_BOX_W / 2, y + 9, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
        if (focus == NUMBER_ROW)
        {
            DrawLRArrow(g, 24, y + 9, NUMBER_BOX_W - 48);
        }
        DrawSelectBox(
            g, button, NUMBER_BOX_W / 2, y + 30, 84, Graphics.ANCHOR_CENTER, true, focus == DECIDE_ROW, Drug(Tv(valueType, DECIDE_ROW)));
    }
}
