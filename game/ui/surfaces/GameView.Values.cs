namespace surface;

/// <summary>The values that forms keep for what is touched.</summary>
public partial class GameView
{
    public static TouchValueAccessor GetTouchValueAccessor() => FormManagerBase.GetInstance().GetTopForm();

    /// <summary>The value that the top form keeps for the kind of a touch value.</summary>
    public int Get(int type) => Get(GetTouchValueAccessor(), type);

    public static int Get(TouchValueAccessor va, int type) => va?.GetTouchValue(type & ~0xFFFF, 0) ?? 0;

    /// <summary>Tells the top form a touch value.</summary>
    public void Set(int value, TouchComponent? c) => Set(GetTouchValueAccessor(), value, c);

    public static void Set(TouchValueAccessor va, int value, TouchComponent? c) => Set(va, value & ~0xFFFF, (short)value, c);

    /// <summary>Sets a kind of value of the top form, and those that the area's option adds.</summary>
    public void Set(int type, int value, TouchComponent? c) => Set(GetTouchValueAccessor(), type, value, c);

    public static void Set(TouchValueAccessor va, int type, int value, TouchComponent? c)
    {
        if (va == null)
        {
            return;
        }
        if (HasKind(type))
        {
            va.SetTouchValue(type, value);
        }
        SetExtValue(va, c);
    }

    private static bool HasKind(int value) => value >> 16 != 0;

    private static void SetExtValue(TouchValueAccessor va, TouchComponent? c)
    {
        foreach (int value in c?.option?.extendValues ?? [])
        {
            va.SetTouchValue(value & ~0xFFFF, (short)value);
        }
    }
}
