namespace zanvo.vexa.surface;

/// <summary>
/// A touch area. It is registered in every frame while a form draws; its key tells across frames which one it is.
/// </summary>
public sealed class TouchComponent : IPooled
{
    /// <summary>The <see cref="paintX"/> of an area without a paint point.</summary>
    public const int NO_PAINT = int.MaxValue;

    public SurfaceBase surface_;

    /// <summary>The corner from which its form counts places, in units of the surface.</summary>
    public int cornerX, cornerY;

    /// <summary>What kind of control it is.</summary>
    public int id;

    /// <summary>The area in units of the surface.</summary>
    public int x, y, width, height;

    /// <summary>The kind of value in the upper half, which one in the lower half.</summary>
    public int value;

    public TouchOption option;

    /// <summary>The component that was drawing when it was registered, or null.</summary>
    public UIComponent component;

    /// <summary>Where effects of a touch are painted, and from which frame on.</summary>
    public int paintX, paintY, paintFrame;

    bool IPooled.InUse { get; set; }

    public static long GetKey(int id, int value) => (long)id << 32 | (uint)value;

    public static int GetId(long key) => (int)(key >> 32);

    public static int GetValue(long key) => (int)key;

    public long GetKey() => GetKey(id, value);

    public void SetPaint(int x, int y, int frame = 0) => (paintX, paintY, paintFrame) = (x + cornerX, y + cornerY, frame);

    /// <summary>The touch value of a kind: the component's, if it keeps one, else the top form's.</summary>
    public int GetTouchValue(int type) => component?.DoGetTouchValue(type, 0) is { Active: true } own
        ? own : FormManagerBase.GetInstance()?.GetTopForm()?.GetTouchValue(type, 0) ?? 0;

    public void SetTouchValue(int type, int value)
    {
        if (component?.DoSetTouchValue(type, value) != true)
        {
            FormManagerBase.GetInstance()?.GetTopForm()?.SetTouchValue(type, value);
        }
    }

    /// <summary>Whether one of the option's flags is set and counts.</summary>
    public bool Check(int bit) => option != null && option.Check(bit);

    /// <summary>The higher one gets a touch first.</summary>
    public int GetPriority() => option == null ? 1
        : (option.flag & TouchOption.FLAG_TOP_PRIORITY) != 0 ? 3
        : (option.flag & TouchOption.FLAG_MAX_PRIORITY) != 0 ? 2
        : (option.flag & TouchOption.FLAG_MIN_PRIORITY) != 0 ? 0 : 1;

    public bool Contains(int px, int py) => px >= x && px < x + width && py >= y && py < y + height;

    public override string ToString() => $"({id},{value})";
}
