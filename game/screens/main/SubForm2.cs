namespace form;

/// <summary>The second family of screens over the main screen.</summary>
public partial class SubForm2 : SubForm
{
    public SubForm2(int type) : base(type)
    {
    }

    public SubForm2(Screen screen) : base(screen)
    {
    }

    /// <summary>An entry of a festival's time table: what happens, and for how long. Those that were won are greener.</summary>
    public static void DrawFesBox(Graphics g, int x, int y, int height, FesEvent.Data data)
    {
        const int name = 66, time = 40;
        int shade = data.IsCreate() ? 3 : 4;
        Lib.FillCut(g, x, y, name + time, height, 1, Palette.Leaf[2]);
        g.FillRect(x + 1, y + 1, name - 1, height - 2, Palette.Leaf[shade]);
        g.FillRect(x + name + 1, y + 1, time - 2, height - 2, Palette.Leaf[shade]);
        DrawWords(g, data.GetName(), x + 2, y + 1, name - 3, height - 2);
        apdat_.resWindow_.DrawSeb(g, x + name + 3, y + height / 2 - 5, RESWINDOW_SEB_CLOCK_MINI_ICON);
        DrawWords(g, LT("<0>秒", data.effectTime_), x + name + 13, y + 1, time - 15, height - 2);
    }

    private static void DrawWords(Graphics g, string text, int x, int y, int w, int h) =>
        TextLayout.Draw(g, text, x, y, w, h, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
}
