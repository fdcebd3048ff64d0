namespace form;

/// <summary>
/// Lists that are dragged, glide on and stop by themselves. Their position is the camera, in pixels; the arrow keys move the selection, and
/// the list follows it. A screen has one such list at a time and calls in every frame:
/// <code>
/// // in its update
/// SlipScrollControl(rows.Count, 5, 22);
/// // in its drawing
/// foreach (var (i, top) in DrawRows(g, x, y, w, h, 22, rows.Count, 5)) …
/// </code>
/// A list may have several items in a row (div); a sideways one several in a column.
/// </summary>
public partial class SubForm
{
    private const int UNKNOWN = int.MaxValue;

    /// <summary>The position of the list.</summary>
    public float camX_, camY_;

    /// <summary>The first item that is seen.</summary>
    public int scrollValue_;

    /// <summary>The arrow keys that the list saw last: up, down, left, right. With them a screen changes its tab at the list's edge.</summary>
    public readonly bool[] slipScrollControlKeyState_ = new bool[4];

    /// <summary>The selected row and the length that the position was set for.</summary>
    private int placedRow_ = UNKNOWN, placedSize_ = UNKNOWN;

    /// <summary>The selection at the last drawing of the bar, which lights up when it has changed.</summary>
    private int shownFocus_ = UNKNOWN;

    /// <summary>Moves the selection with the keys and answers it.</summary>
    /// <param name="showMax">How many items are seen at once.</param>
    /// <param name="stepH">The height of a row.</param>
    /// <param name="div">Items in a row.</param>
    public int SlipScrollControl(int listSize, int showMax, int stepH, int div, int value)
    {
        value = MoveSelection(listSize, value, div, true);
        Follow(value, listSize, showMax, stepH, div, true);
        return value;
    }

    public int SlipScrollControl(int listSize, int showMax, int stepH, int div = 1) =>
        select_ = SlipScrollControl(listSize, showMax, stepH, div, select_);

    /// <summary>The same for a sideways list.</summary>
    public int SlipHorizontallScrollControl(int listSize, int showMax, int stepW, int div, int value)
    {
        value = MoveSelection(listSize, value, div, false);
        Follow(value, listSize, showMax, stepW, div, false);
        return value;
    }

    public int SlipHorizontallScrollControl(int listSize, int showMax, int stepW, int div = 1) =>
        select_ = SlipHorizontallScrollControl(listSize, showMax, stepW, div, select_);

    /// <summary>Lets the list follow a selection that was made without keys.</summary>
    public void SlipScrollUpdate(int value, int listSize, int showMax, int stepH, int div = 1) =>
        Follow(value, listSize, showMax, stepH, div, true);

    public void SlipScrollUpdate(int listSize, int showMax, int stepH) => SlipScrollUpdate(select_, listSize, showMax, stepH);

    public void SlipHorizontallScrollUpdate(int value, int listSize, int showMax, int stepW, int div) =>
        Follow(value, listSize, showMax, stepW, div, false);

    /// <summary>The first row that is seen.</summary>
    public int GetSlipScrollValue(int stepH) => (int)camY_ / stepH;

    public int GetSlipHorizontallScrollValue(int stepW) => (int)camX_ / stepW;

    /// <summary>Places the list anew around the selection.</summary>
    public void ForceUpdateSlipScroll() => (placedRow_, placedSize_) = (UNKNOWN, UNKNOWN);

    /// <summary>Begins a list at its top: for another tab or mode.</summary>
    public void ResetSlipCameraValue()
    {
        camera_.Reset();
        (camX_, camY_) = (0, 0);
        ForceUpdateSlipScroll();
    }

    /// <summary>Lets the list be dragged.</summary>
    public void AddTouchSlipScroll(Graphics g, int x, int y, int w, int h, int step, int num, int showMax, int div = 1)
    {
        int max = Math.Max((num - showMax + div) / div * step + (div > 1 && num % div != 0 ? step : 0), 0);
        GameView.GetInstance().AddDragTouch(g, GameView.ID_CAMERA, x, y, w, h, max);
    }

    /// <summary>Makes a row touchable as far as it is seen.</summary>
    /// <param name="isMark">The first tap only marks.</param>
    public void AddTouchSlipClick(Graphics g, int x, int y, int w, int h, int value, bool isMark) =>
        AddSeenTouch(g, GameView.ID_DRUG_CLICK, x, y, w, h, value, isMark ? TouchOption.FLAG_MARKER : 0);

    /// <summary>The same; touching selects, and that is all.</summary>
    public void AddTouchSlipEnter(Graphics g, int x, int y, int w, int h, int value) =>
        AddSeenTouch(g, GameView.ID_ENTER, x, y, w, h, value, 0);

    /// <summary>Draws the bar of a list, 4 wide.</summary>
    public void DrawSlipScroll(Graphics g, int x, int y, int h, int listSize, int showMax, int focus, int scroll, int div = 1) =>
        apdat_.DrawSlipScroll(g, x, y, 4, h, scroll / div, Rows(listSize, div) - 1, showMax / div, IsMoving(focus));

    public void DrawSlipScroll(Graphics g, int x, int y, int h, int listSize, int showMax) =>
        DrawSlipScroll(g, x, y, h, listSize, showMax, select_, scrollValue_);

    /// <summary>Draws the bar of a sideways list, 5 high.</summary>
    public void DrawHorizontallScroll(Graphics g, int x, int y, int w, int listSize, int showMax, int focus, int scroll, int div = 1) =>
        apdat_.DrawHorizontallScroll(g, x, y, w, 5, scroll / div, Rows(listSize, div) - 1, showMax / div, IsMoving(focus));

    public void DrawHorizontallScroll(Graphics g, int x, int y, int w, int listSize, int showMax, int div = 1) =>
        DrawHorizontallScroll(g, x, y, w, listSize, showMax, select_, scrollValue_, div);

    /// <summary>
    /// All of a list's drawing: it can be dragged, shows a bar at its right side unless all rows fit, and gives the rows that are seen, cut off at its edges.
    /// <code>
    /// foreach (var (i, top) in DrawRows(g, 8, 30, 200, 110, 22, recipes.Count, 5))
    /// {
    ///     DrawRecipe(g, recipes[i], 8, top, i == select_);
    ///     AddTouchSlipClick(g, 8, top, 200, 20, GameView.VALUE_SELECT + i, false);
    /// }
    /// </code>
    /// </summary>
    public RowsInView DrawRows(Graphics g, int x, int y, int w, int h, int step, int num, int showMax, int div = 1)
    {
        AddTouchSlipScroll(g, x, y, w, h, step, num, showMax, div);
        if (num > showMax)
        {
            DrawSlipScroll(g, x + w, y, h, num, showMax, select_, scrollValue_, div);
        }
        return new RowsInView(g, x, y, w, h, step, num, div, (int)camY_);
    }

    private static int Rows(int listSize, int div) => (listSize + div - 1) / div;

    private bool IsMoving(int focus)
    {
        bool moves = focus != shownFocus_ || GameView.GetInstance().CheckFirstTouch(GameView.ID_CAMERA);
        shownFocus_ = focus;
        return moves;
    }

    private void AddSeenTouch(Graphics g, int id, int x, int y, int w, int h, int value, int flag)
    {
        if (!touchCommandCnacel_ && Lib.ClipArea(g, x, y, w, h) is { } area)
        {
            GameView.GetInstance().AddTouch(
                g, id, area[0], area[1], area[2], area[3], value, TouchOption.Create(TouchOption.FLAG_THROUGH | flag));
        }
    }

    private int MoveSelection(int listSize, int value, int div, bool vertical)
    {
        // Keys go round, but the wheel stops at the ends of a list.
        bool wheel = Keypad.InvalidKeyRepeat;
        var keys = slipScrollControlKeyState_;
        keys[0] = IsPushKeyRepeat(Canvas.KEY_UP);
        keys[1] = IsPushKeyRepeat(Canvas.KEY_DOWN);
        keys[2] = IsPushKeyRepeat(Canvas.KEY_LEFT);
        keys[3] = IsPushKeyRepeat(Canvas.KEY_RIGHT);
        var (back, on, left, right) = vertical ? (keys[0], keys[1], keys[2], keys[3]) : (keys[2], keys[3], keys[0], keys[1]);
        if (div > 1 && (left || right))
        {
            int step = (left ? div - 1 : 0) + (right ? 1 : 0);
            value = value / div * div + (value % div + step) % div;
        }
        else if (back)
        {
            value = value >= div ? value - div : wheel ? value : listSize - 1;
        }
        else if (on)
        {
            value = value + div < listSize ? value + div : wheel ? value : 0;
        }
        return Math.Clamp(value, 0, Math.Max(listSize - 1, 0));
    }

    /// <summary>Brings the selection into view when it or the list's length has changed; a drag alone doesn't bring it back.</summary>
    private void Follow(int value, int listSize, int showMax, int step, int div, bool vertical)
    {
        ref float cam = ref vertical ? ref camY_ : ref camX_;
        int row = value / div;
        if (row != placedRow_ || listSize != placedSize_)
        {
            int first = scrollValue_ / div;
            if (listSize != placedSize_)
            {
                (first, cam) = (0, 0);
            }
            (placedRow_, placedSize_) = (row, listSize);
            if (row < first)
            {
                cam = row * step;
            }
            else if (row - first >= showMax / div)
            {
                cam = Math.Max((value - showMax + div) / div * step, 0);
            }
        }
        scrollValue_ = div * ((int)cam / step);
    }
}
