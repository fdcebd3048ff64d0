namespace form;

/// <summary>What a form draws again in every repaint, over a picture that it drew once.</summary>
public partial class MyFormBase
{
    public void ClerDrawCommand() => throw null;

    public void DrawCommands(Graphics g) => throw null;

    public void AddDrawCommandString(Graphics g, string text, int x, int y, int anchor = Graphics.ANCHOR_LEFT, int fontSize = -1) =>
        AddDrawCommandString(text, x, y, anchor, g.GetColor(), fontSize);

    /// <param name="fontSize">-1 keeps the font.</param>
    /// <param name="clip">x, y, width and height, or null.</param>
    /// <param name="rect">The box in whose middle the text stands, or null.</param>
    public void AddDrawCommandString(
        string text, int x, int y, int anchor, int color, int fontSize = -1, int[] clip = null, int[] rect = null) => throw null;

    public void AddDrawCommandStringBold(
        string text, int x, int y, int anchor, int color, int boldColor, int fontSize = -1, int[] clip = null) => throw null;

    /// <param name="color">The colours of the outline and of the text.</param>
    public void AddDrawCommandStringBold2(string text, int x, int y, int anchor, int[] color, int[] rect = null) => throw null;

    public void AddDrawCommandGameViewTouch(int id, int x, int y, int w, int h, int value) => throw null;

    public void AddDrawCommandTouch(int[] area, int[] command) => AddDrawCommandTouch(area[0], area[1], area[2], area[3], command);

    public void AddDrawCommandTouch(int x, int y, int w, int h, int[] command) => throw null;

    public void AddDrawCommandTouchSlipScroll(int x, int y, int w, int h, int step, int num, int showMax, int div) => throw null;

    public void AddDrawCommandSlipScroll(int x, int y, int h, int listSize, int showMax, int focus, int scroll, int div) => throw null;

    public void AddDrawCommandHorizontallScroll(int x, int y, int w, int listSize, int showMax, int div) => throw null;

    public void AddDrawCommandSubCommandBox(string title, string[] command, int focus, int valueID) => throw null;

    public void AddDrawCommandLRArrow(int x, int y, int w, int leftValue, int rightValue) => throw null;
}
