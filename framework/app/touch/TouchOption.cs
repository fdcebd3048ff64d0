namespace zanvo.vexa.surface;

/// <summary>
/// How a touch area reacts. Options are handed out anew in every frame; one that <see cref="Create(int)"/> gave lives as long
/// as the area it was registered with. All builders answer the option, so that calls can be chained.
/// </summary>
public sealed class TouchOption : IPooled
{
    /// <summary>Areas below get the touch too.</summary>
    public const int FLAG_THROUGH = 1;

    /// <summary>Behind, in front of, or far in front of areas without such a flag.</summary>
    public const int FLAG_MIN_PRIORITY = 2, FLAG_MAX_PRIORITY = 4, FLAG_TOP_PRIORITY = 8;

    /// <summary>A touch that went down on an area of another kind doesn't slide onto this one.</summary>
    public const int FLAG_SAME_ID = 1024;

    /// <summary>The right mouse button touches the area as the left one does.</summary>
    public const int FLAG_RIGHT_CLICK = 4096;

    /// <summary>The area takes touches and tells nobody.</summary>
    public const int FLAG_CANCEL_TOUCH = 8192;

    /// <summary>What is drawn there shows itself that the mouse is on it, and needs no frame.</summary>
    public const int FLAG_SHOWS_HOVER = 16384;

    /// <summary>Read by the view that registers the area.</summary>
    public const int FLAG_MARKER = 16, FLAG_CANCEL_SCREEN_LIMIT = 32, FLAG_CANCEL_COMPONENT = 64, FLAG_TOUCH_RECT = 128,
        FLAG_TOUCH_F_RECT = 256, FLAG_SCROLL_BAR_ADD_MARGIN = 512, FLAG_TOUCH_LIGHT = 2048;

    internal static readonly Pool<TouchOption> pool_ = new();

    public int flag, denyFlag;

    /// <summary>Drags are reported in whole steps of this size; 0 for none.</summary>
    public float dragGridW, dragGridH;

    /// <summary>
    /// Drags are reported as the cell reached: x, y, width, height, columns, rows, and perhaps two more,
    /// the first and the number of cells that count as one.
    /// </summary>
    public int[] dragCell;

    /// <summary>What the area's handler wants to know; the first two are the length of a list and how much of it shows.</summary>
    public int[] args;

    /// <summary>How far the area reaches beyond what is drawn: left, right, top, bottom.</summary>
    public int[] margin;

    /// <summary>Kinds of areas that this one shares overlaps with, a bit each.</summary>
    public int collisionBits;

    /// <summary>More touch values that choosing the area sets.</summary>
    public int[] extendValues;

    /// <summary>Keys that the area stands for.</summary>
    public int[] keys;

    /// <summary>What the area does, told when the mouse rests on it; null where words say it.</summary>
    public string tip;

    /// <summary>A controller button that clicks the area, if it has a handler of its own.</summary>
    public Joystick.Buttons button;

    /// <summary>Gets the area's events in place of the surface.</summary>
    public Action<TouchEvent> onTouchEvent;

    private int[] dragCells_, args_, margins_, values_, keys_;

    bool IPooled.InUse { get; set; }

    public static TouchOption Create(int flag = 0)
    {
        var option = pool_.Take();
        (option.flag, option.denyFlag, option.collisionBits) = (flag, 0, 0);
        option.dragGridW = option.dragGridH = 0;
        option.dragCell = option.args = option.margin = option.extendValues = option.keys = null;
        (option.button, option.onTouchEvent, option.tip) = (Joystick.Buttons.None, null, null);
        return option;
    }

    public static TouchOption Create(ReadOnlySpan<int> args, int flag = 0) => Create(flag).Arg(args);

    public static TouchOption Drag(float gridX, float gridY, int flag = 0)
    {
        var option = Create(flag);
        (option.dragGridW, option.dragGridH) = (gridX, gridY);
        return option;
    }

    public static TouchOption Drag(int x, int y, int w, int h, int xcells, int ycells, int flag = 0)
    {
        var option = Create(flag);
        option.dragCell = Keep(ref option.dragCells_, [x, y, w, h, xcells, ycells]);
        return option;
    }

    public TouchOption Arg(params ReadOnlySpan<int> args)
    {
        this.args = Keep(ref args_, args);
        return this;
    }

    /// <summary>Replaces the flags.</summary>
    public TouchOption Flag(int flag)
    {
        this.flag = flag;
        return this;
    }

    /// <summary>Flags that don't count even if they are set, priorities excepted.</summary>
    public TouchOption DenyFlag(int flag)
    {
        denyFlag = flag;
        return this;
    }

    public TouchOption Margin(int left, int right, int top, int bottom)
    {
        margin = Keep(ref margins_, [left, right, top, bottom]);
        return this;
    }

    public TouchOption Collision(int bits)
    {
        collisionBits |= bits;
        return this;
    }

    public TouchOption ExtendValues(params ReadOnlySpan<int> values)
    {
        extendValues = Keep(ref values_, values);
        return this;
    }

    public TouchOption Keys(params ReadOnlySpan<int> keys)
    {
        this.keys = Keep(ref keys_, keys);
        return this;
    }

    public TouchOption Tip(string tip)
    {
        this.tip = tip;
        return this;
    }

    public TouchOption Button(Joystick.Buttons button)
    {
        this.button = button;
        return this;
    }

    public TouchOption OnTouchEvent(Action<TouchEvent> method)
    {
        onTouchEvent = method;
        return this;
    }

    /// <summary>Whether one of the flags is set and counts.</summary>
    public bool Check(int bit) => (bit & flag & ~denyFlag) != 0;

    /// <summary>Copies values into the array that served for them in the last frame, if it fits.</summary>
    private static int[] Keep(ref int[] array, ReadOnlySpan<int> values)
    {
        if (values.IsEmpty)
        {
            return null;
        }
        if (array?.Length != values.Length)
        {
            array = new int[values.Length];
        }
        values.CopyTo(array);
        return array;
    }
}
