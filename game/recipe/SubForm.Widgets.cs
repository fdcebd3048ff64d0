namespace form;

/// <summary>Cells and rows of the screens that haven't moved yet.</summary>
public partial class SubForm
{
    private static readonly Font boldFont_ = new() { style_ = Font.STYLE_BOLD };

    /// <summary>A heading or what was chosen, in the middle of its place.</summary>
    protected static void DrawBold(Graphics g, string text, int x, int y, int w, int h, int color)
    {
        g.PushFont(boldFont_);
        TextLayout.Draw(g, text, x, y, w, h, color, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        g.PopFont();
    }

    /// <summary>A coloured cell for a name and a white one for what belongs to it.</summary>
    protected static void DrawLabelled(Graphics g, int x, int y, int w, int h, int labelWidth, string label, int[] ramp)
    {
        g.FillRect(x, y, w, h, Palette.Cream[1]);
        g.FillRect(x + 1, y + 1, labelWidth, h - 2, ramp[4]);
        g.FillRect(x + labelWidth + 2, y + 1, w - labelWidth - 3, h - 2, Palette.Cream[4]);
        TextLayout.Draw(g, label, x + 2, y + 1, labelWidth - 2, h - 2, ramp[0], 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }

    protected static void DrawNumber(Graphics g, int x, int y, int w, int h, long value, sbyte gain = Lib.NO) =>
        Lib.DrawCommaNum(g, value, x + w - 3, y + h / 2, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE, gain, Lib.NO);

    /// <summary>The ground of a list's row, which a tap opens.</summary>
    protected void DrawRow(Graphics g, int x, int y, int w, int index, int h = 20)
    {
        if (index == select_)
        {
            g.FillRect(x, y + 1, w, h, AppData.COLOR_COMMAND_BG);
            g.FillRect(x, y + h, w, 1, Palette.Amber[2]);
        }
        AddTouchSlipClick(g, x, y + 1, w, h, Tv(GameView.VALUE_SELECT, index), false);
    }
}
