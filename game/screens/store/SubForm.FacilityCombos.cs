namespace form;

/// <summary>Two that get on with each other, side by side.</summary>
public partial class SubForm
{
    protected const int COMBO_STEP = 22, COMBOS_IN_VIEW = 4, PARTNER_W = 85, PARTNER_H = 61, PARTNER_TOP = 139;

    /// <summary>A building with its name, in a box.</summary>
    protected static void DrawPartner(Graphics g, int x, ChipModel model, string name, int y = PARTNER_TOP)
    {
        apdat_.DrawBox(g, x, y, PARTNER_W, PARTNER_H);
        g.ClipRect(x + 3, y + 3, PARTNER_W - 6, PARTNER_H - 6, true);
        model.DrawCenter(g, x, y + 6, PARTNER_W, PARTNER_H);
        g.PopClip();
        DrawMiddle(g, name, x + 3, y + 2, PARTNER_W - 6, 13, AppData.COLOR_FONT_BLACK);
    }

    /// <summary>The plus between two partners.</summary>
    protected static void DrawCross(Graphics g, int x, int y)
    {
        g.FillRect(x, y, 8, 24, Palette.Sumi[1]);
        g.FillRect(x - 8, y + 8, 24, 8, Palette.Sumi[1]);
        g.FillRect(x + 1, y + 1, 6, 22, Palette.Cream[4]);
        g.FillRect(x - 7, y + 9, 22, 6, Palette.Cream[4]);
    }
}
