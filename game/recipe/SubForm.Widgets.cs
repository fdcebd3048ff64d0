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
