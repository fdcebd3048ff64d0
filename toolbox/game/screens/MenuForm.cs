#nullable enable

namespace form;

/// <summary>A window of rows of which the player chooses one, or none.</summary>
public class MenuForm(string title) : SelectForm(AppData.FORMID_SUB)
{
    private readonly List<(string Label, int[] Entry)> menus_ = [];
    private string[] labels_ = [];

    public override bool CheckMainWindow() => false;

    /// <param name="state">For whoever gets the entry.</param>
    public void AddMenu(int menuId, string label, int state = 0)
    {
        menus_.Add((label, [menuId, state]));
        labels_ = [.. menus_.Select(row => row.Label)];
    }

    public void DrawMenu(Graphics g) => this.DrawSubCommandBox(g, title, labels_, select_, GameView.VALUE_SELECT);

    /// <summary>Once a frame: the entry that was chosen now, its number and its state, or null. Going back closes the form.</summary>
    /// <param name="backResult">The form's result then.</param>
    public int[]? FrameMenu(int backResult = -1)
    {
        MoveSelection(menus_.Count);
        if (IsPushBack)
        {
            Pop(backResult);
            return null;
        }
        return IsPushSelect && menus_.Count > 0 ? menus_[select_].Entry : null;
    }

    /// <summary>Draws a text that can be chosen, and answers its place.</summary>
    public int[] DrawCommand(Graphics g, string str, int x, int y, int anchor, bool active, bool cursor, int[]? touch, int margin = 4) =>
        this.AddTouch(g, apdat_.DrawCommand(g, str, x, y, anchor, active, margin, cursor, this, loopCounter_), touch);

    /// <summary>The same with less room around it.</summary>
    public int[] DrawSelect(Graphics g, string str, int x, int y, int anchor, bool active, bool cursor, int[]? touch) =>
        DrawCommand(g, str, x, y, anchor, active, cursor, touch, 1);
}
