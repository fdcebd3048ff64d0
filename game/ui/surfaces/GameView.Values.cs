namespace surface;

/// <summary>The values that forms keep for what is touched.</summary>
public partial class GameView
{
    /// <summary>The value that the top form keeps for the kind of a touch value.</summary>
    public int Get(int type) => FormManagerBase.GetInstance().GetTopForm()?.GetTouchValue(type & ~0xFFFF, 0) ?? 0;

    /// <summary>Tells the top form a touch value.</summary>
    public void Set(int value, TouchComponent c) => Set(value & ~0xFFFF, (short)value, c);

    /// <summary>Sets a kind of value of the top form, and those that the area's option adds.</summary>
    public void Set(int type, int value, TouchComponent c)
    {
        if (FormManagerBase.GetInstance().GetTopForm() is { } form)
        {
            if (HasKind(type))
            {
                form.SetTouchValue(type, value);
            }
            SetExtValue(c);
        }
    }

    private static bool HasKind(int value) => value >> 16 != 0;

    private static void SetExtValue(TouchComponent c)
    {
        foreach (int value in c?.option?.extendValues ?? [])
        {
            FormManagerBase.GetInstance().GetTopForm().SetTouchValue(value & ~0xFFFF, (short)value);
        }
    }
}
