namespace form;

/// <summary>Round icons that press a key, and touch values.</summary>
public partial class MyFormBase
{
    /// <summary>The icon that was held in the last repaint.</summary>
    private (int Id, int Value)? heldIcon_;

    /// <summary>Makes a touch value of a kind and an index.</summary>
    public static int Tv(int type, int value) => type | value & 0xFFFF;

    /// <summary>Draws a round icon that presses a key.</summary>
    /// <param name="effect">Lets it flash even without a tap.</param>
    public void AddTouchShortcut(Graphics g, int type, int x, int y, int value, bool effect) =>
        AddTouchShortcut(g, GameView.ID_KEYCLICK, type, x, y, value, effect);

    public void AddTouchShortcut(Graphics g, int touchID, int type, int x, int y, int value, bool effect)
    {
        var view = GameView.GetInstance();
        bool held = view.CheckFirstTouch(touchID, value);
        int[] area = apdat_.DrawShortcutIcon(g, type, x, y, held);
        view.AddTouch(g, touchID, area[0], area[1], area[2], area[3], value);
        if (effect || !held && heldIcon_ == (touchID, value))
        {
            var sheet = apdat_.resCom_.seb[RESCOM_SEB_SHORTCUT_ICON].Get(1, 0);
            int[] cell = AppData.SHORTCUT_ICON[type];
            view.AddEffect(
                apdat_.resCom_.GetImage(sheet.TexId), area[0] + g.GetOriginX(), area[1] + g.GetOriginY(), cell[0] * sheet.W,
                cell[1] * sheet.H, sheet.W, sheet.H);
            heldIcon_ = null;
        }
        heldIcon_ = held ? (touchID, value) : heldIcon_;
    }
}
