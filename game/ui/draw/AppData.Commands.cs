namespace main;

/// <summary>Texts that can be chosen.</summary>
public partial class AppData
{
    private static readonly int[] commandArea_ = new int[4];

    public bool IsTopForm(FormBase form) => FormManagerBase.GetInstance().GetTopForm() == form;

    public int[] DrawCommand(Graphics g, string str, int x, int y, int anchor, bool active, int margin, bool cursor, FormBase form, int frame) =>
        DrawCommand(g, str, x, y, anchor, active, margin, cursor, form, frame, COLOR_COMMAND_TEXT);

    /// <summary>
    /// Draws a command; on the top form the chosen one is marked and may have the hand beside it.
    /// Answers the marked area, valid until the next call.
    /// </summary>
    /// <param name="margin">Room at both sides of the text.</param>
    /// <param name="frame">The frame of the hand.</param>
    public int[] DrawCommand(
        Graphics g, string str, int x, int y, int anchor, bool active, int margin, bool cursor, FormBase form, int frame, int selectTextColor)
    {
        int width = Lib.TagStringWidth(g, str, ""), color = g.GetColor();
        var corner = Graphics.GetAnchorPosition(x, y, width, Lib.GetFontHeight(g), anchor);
        (x, y) = (corner[0], corner[1]);
        SetCommandArea(x - margin, y - 1, width + 2 * margin, Lib.GetFontHeight(g) + 2);
        var top = IsTopForm(form);
        if (active && top)
        {
            FillCommandArea(g);
            color = color == COLOR_FONT_GRAY ? color : selectTextColor;
        }
        g.DrawString2(str, x, y, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, color);
        if (cursor && top)
        {
            resCom_.DrawSeb(g, x + width + margin + 7, y + 6, RESCOM_SEB_FINGER_L, frame);
        }
        return commandArea_;
    }

    /// <summary>Draws a command in a cell of its own width.</summary>
    public int[] DrawCommand(Graphics g, string str, int x, int y, int w, int anchor, bool active, bool cursor, FormBase form, int frame)
    {
        int height = Lib.GetFontHeight(g), color = g.GetColor();
        SetCommandArea(x, y - 1, w, height + 2);
        if (active)
        {
            FillCommandArea(g);
            color = color == COLOR_FONT_GRAY ? color : COLOR_COMMAND_TEXT;
        }
        var place = Graphics.GetAnchorPosition(x, y, -w, -height, anchor);
        g.DrawString(str, place[0], place[1], anchor, color);
        return commandArea_;
    }

    private static void SetCommandArea(int x, int y, int w, int h) =>
        (commandArea_[0], commandArea_[1], commandArea_[2], commandArea_[3]) = (x, y, w, h);

    private static void FillCommandArea(Graphics g)
    {
        g.FillRect(commandArea_[0], commandArea_[1], commandArea_[2], commandArea_[3], COLOR_COMMAND_BG);
        g.FillRect(commandArea_[0], commandArea_[1] + commandArea_[3] - 1, commandArea_[2], 1, Palette.Amber[2]);
    }
}
