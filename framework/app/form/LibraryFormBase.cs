namespace zanvo.vexa.form;

/// <summary>
/// The base of screens that serve any game. Touches on what they draw come back to them without the game's help:
/// as the selected item, and as keys.
/// </summary>
public abstract class LibraryFormBase : FormBase
{
    /// <summary>Kinds of touch areas: a command, which is selected by touching and pressed by letting go, and an arrow.</summary>
    public const int ID_DLGCMD = 2, ID_ARROW = 18;

    /// <summary>Kinds of touch values: the key with the number of the lower half, and the selected item.</summary>
    public const int VALUE_KEY = 0x10000, VALUE_SELECT = 0x20000;

    /// <summary>The selected item.</summary>
    public int select_;

    private readonly Action<TouchEvent> onTouchEvent_;

    protected LibraryFormBase(int id) : base(id) => onTouchEvent_ = OnTouchEvent;

    public override int GetTouchValue(int type, int index) => Kind(type) == VALUE_SELECT ? select_ : 0;

    public override void SetTouchValue(int type, int value)
    {
        if (Kind(type) == VALUE_SELECT)
        {
            select_ = value;
        }
        else if (Kind(type) == VALUE_KEY)
        {
            Canvas.GetInstance().KeyClick(1 << value);
        }
    }

    /// <summary>Registers a touch area where something is drawn. Nothing happens while another form is on top.</summary>
    protected void AddTouch(Graphics g, int id, int x, int y, int width, int height, int value = 0, TouchOption option = null) =>
        SurfaceManagerBase.CurrentSurface.AddTouchComponent(
            id, g.GetOriginX() + x, g.GetOriginY() + y, width, height, value, (option ?? TouchOption.Create()).OnTouchEvent(onTouchEvent_));

    /// <summary>Whether the soft key with a caption was pressed, or another key.</summary>
    protected static bool IsPushSoftLabel(string label, int key)
    {
        var canvas = Canvas.GetInstance();
        for (int i = 0; i < 3; i++)
        {
            key |= canvas.GetSoftLabel(i) == label ? Canvas.KEY_SOFT1 << i : 0;
        }
        return canvas.CheckKeyPulse(key);
    }

    protected virtual void OnTouchEvent(TouchEvent e)
    {
        bool command = e.component.id == ID_DLGCMD;
        if (command ? e.type is TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER : e.component.id == ID_ARROW && e.type == TouchEvent.TYPE_CLICK)
        {
            SetValues(e.component);
        }
        if (command && e.type == TouchEvent.TYPE_UP)
        {
            Canvas.GetInstance().KeyClick(e.component.option.keys?[0] ?? Canvas.KEY_SELECT);
        }
    }

    private void SetValues(TouchComponent component)
    {
        if (Kind(component.value) != 0)
        {
            SetTouchValue(Kind(component.value), (short)component.value);
        }
        foreach (int value in component.option.extendValues ?? [])
        {
            SetTouchValue(Kind(value), (short)value);
        }
    }

    private static int Kind(int value) => value & ~0xFFFF;
}
