namespace form;

/// <summary>What rows of clerks have in common.</summary>
public partial class SubForm2
{
    protected const int CLERK_STEP = 44, CLERKS_IN_VIEW = 3, CLERK_ROW_H = 42;

    /// <summary>A wooden tag with a portrait at its left.</summary>
    private static void DrawClerkRow(Graphics g, int x, int y, int w, Clerk clerk, bool focus)
    {
        Lib.DrawTag(g, x, y, w, CLERK_ROW_H, focus ? Palette.Amber : Palette.Hinoki);
        DrawPortrait(g, x + 3, y + 3, clerk);
    }

    /// <summary>Head and shoulders, 21 by 17.</summary>
    private static void DrawPortrait(Graphics g, int x, int y, Clerk clerk)
    {
        g.FillRect(x, y, 21, 17, Palette.Indigo[4]);
        g.ClipRect(x, y, 21, 17, true);
        clerk.Draw(g, x + 10, y + 26, RESCLERK_SEB_WAIT_DOWN, 0);
        g.PopClip();
    }

    /// <summary>An ability with its value, 66 by 17.</summary>
    private static void DrawAbility(Graphics g, int x, int y, int param, int value, bool tooLow = false)
    {
        Lib.FillCut(g, x, y, 66, 17, 1, Palette.Leaf[2]);
        g.FillRect(x + 27, y + 1, 38, 15, tooLow ? Palette.Sakura[3] : Palette.Cream[4]);
        // The words are pictures; where they can't be read, an icon does.
        apdat_.resWindow_.DrawSeb(g, Jp() ? x + 1 : x + 6, y + 2, Jp() ? RESWINDOW_SEB_CLERK_STATUS_FONT : RESWINDOW_SEB_CLERK_STATUS_ICON, param);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, value, x + 46, y + 4, 0, Graphics.ANCHOR_CENTER);
    }
}
