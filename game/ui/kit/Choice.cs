namespace form;

/// <summary>
/// What can be chosen: a list, a grid, or a row of buttons. Arrow keys, wheel, mouse and drag all move <see cref="Current"/>; the rows that are
/// seen follow it. A screen moves it in its update and hands it to the area that it is drawn in.
/// </summary>
public class Choice(int columns = 1)
{
    private const int UNKNOWN = int.MaxValue;

    private readonly DragGlide glide_ = new();
    private float position_, draggedFrom_;
    private Rect bar_;
    private bool isUnderMouse_;

    /// <summary>Where the handle of the bar is held, from its upper end; -1 while the list itself is dragged.</summary>
    private int grip_ = -1;

    /// <summary>The size of the view in which the chosen item was brought into sight.</summary>
    private (int Width, int Height) placedView_;

    private int placedRow_ = UNKNOWN, placedCount_ = UNKNOWN, shown_ = UNKNOWN, moved_ = UNKNOWN, max_, rowHeight_;

    /// <summary>The item that the mouse was on last, and when; at first longer ago than the choice was drawn.</summary>
    private (int Index, int At) hovered_ = (0, -UNKNOWN);

    public int Current { get; set; }

    /// <summary>Set by every <see cref="Move(int)"/>; a part that is seen before its first update sets it as it begins.</summary>
    public int Count
    {
        get;
        set
        {
            if (field != value)
            {
                // Another item may stand where the last tap was.
                Tapped = -1;
            }
            field = value;
        }
    }

    /// <summary>
    /// A tap only chooses; the next one on the same item presses it, as Enter does. So it is wherever a press costs something, uses it up or
    /// can't be undone, and where a button below does something with what is chosen. Elsewhere a tap opens or takes at once what back returns.
    /// </summary>
    public bool ChoosesFirst { get; set; }

    /// <summary>
    /// A press only opens a page or asks. So what is chosen is still meant after a press on something else; where a press pays, it has to be chosen again.
    /// </summary>
    public bool IsFree { get; init; }

    /// <summary>There is only something to pick or to be told of: no tap presses, however often it comes.</summary>
    public bool OnlyChooses { get; init; }

    /// <summary>There is only something to read: no line looks as if it could be pressed, and only keys light the one that they have come to.</summary>
    public bool OnlyReads { get; init; }

    /// <summary>What texts and figures beside the choice tell of: the item under the mouse, else the chosen one. What is done is done with <see cref="Current"/>.</summary>
    public int Shown => RestsAt == null && IsHovered && hovered_.Index < Count ? hovered_.Index : Current;

    /// <summary>Its items say what they do, and one tap does it. Wooden ones are buttons by themselves; a screen tells of those that it paints.</summary>
    public bool IsButton { get; internal set; }

    public int Columns { get; set; } = columns;

    /// <summary>The choice is marked only while the keys are here, as where several lists stand side by side.</summary>
    public bool IsQuiet { get; init; }

    /// <summary>How far the list is scrolled, in units.</summary>
    public int Position => (int)position_;

    /// <summary>The finger drags the list, so that nothing in it can be tapped.</summary>
    public bool IsDragged => glide_.IsDrag;

    /// <summary>The current item was pressed: tapped, or by the select key while this choice has the keys.</summary>
    public bool IsPressed => Count > 0 && Owner?.IsPressed(this) == true;

    /// <summary>Not all rows can be seen at once.</summary>
    internal bool IsLong => max_ > 0;

    /// <summary>The mouse is on a list that is longer than its place.</summary>
    internal bool IsWheeled => max_ > 0 && isUnderMouse_;

    /// <summary>A notch of the wheel scrolls it in this update.</summary>
    internal bool IsTurned => Keypad.InvalidKeyRepeat && IsWheeled;

    /// <summary>The mouse is on one of its items.</summary>
    internal bool IsHovered => hovered_.At >= DrawnAt - 1;

    /// <summary>There is no window around it, and no other choice that could have the keys.</summary>
    internal bool IsAlone { get; init; }

    /// <summary>The keys move this choice.</summary>
    public bool HasFocus => IsAlone || Owner?.Focus == this;

    /// <summary>What is chosen is amber, unless the keys are still on the way back.</summary>
    internal bool IsMarked => HasFocus || !IsQuiet && (!TakesFocus || Owner is not { IsUnasked: true });

    /// <summary>Arrows can lead here. Tabs are turned by others' arrows instead, and for a map's places there are buttons beside it.</summary>
    internal virtual bool TakesFocus { get; init; } = true;

    /// <summary>Left and right mean something here.</summary>
    internal virtual bool UsesSides => Columns > 1;

    internal Screen? Owner { get; set; }

    /// <summary>The item that a tap has chosen, or -1.</summary>
    internal int Tapped { get; set; } = -1;

    /// <summary>Where it was drawn last, and when.</summary>
    internal Rect Place { get; set; }

    internal int DrawnAt { get; set; } = -UNKNOWN / 2;

    /// <summary>It lies behind the box in which a number is chosen: no arrow leads there.</summary>
    internal bool IsBehind { get; set; }

    /// <summary>Where the mouse was as the choice appeared or the wheel chose an item. Until it has moved on, the player doesn't point at what lies under it.</summary>
    internal (float X, float Y)? RestsAt { get; set; }

    private protected static Canvas Keys => Canvas.GetInstance();

    /// <summary>Moves the choice by keys and wheel, and lets the list glide. Called once an update.</summary>
    /// <returns>Whether another item is chosen than last time, by keys, mouse or finger.</returns>
    public bool Move(int count)
    {
        Count = count;
        Scroll(-glide_.Glide().Y);
        Current = Math.Clamp(Current, 0, Math.Max(count - 1, 0));
        if (IsTurned)
        {
            // The wheel moves the list under the mouse, and chooses nothing there. It presses up and down as long as somebody asks for just these.
            Scroll((Keys.CheckKeyState(Canvas.KEY_DOWN) || Keys.CheckKeyState(Canvas.KEY_RIGHT) ? rowHeight_ : 0)
                - (Keys.CheckKeyState(Canvas.KEY_UP) || Keys.CheckKeyState(Canvas.KEY_LEFT) ? rowHeight_ : 0));
        }
        else if (Owner?.MovesByKeys(this) == true)
        {
            Step((Keys.CheckKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (Keys.CheckKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0),
                (Keys.CheckKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0) - (Keys.CheckKeyRepeat(Canvas.KEY_UP) ? 1 : 0));
        }
        bool isOther = moved_ != Current;
        moved_ = Current;
        return isOther;
    }

    /// <summary>Begins at the top, as for another tab.</summary>
    public void Reset()
    {
        glide_.Reset();
        Tapped = -1;
        (Current, position_, placedRow_, placedCount_) = (0, 0, UNKNOWN, UNKNOWN);
    }

    /// <summary>Begins scrolled as the same list was elsewhere, as long as the chosen item is seen there.</summary>
    public void BeginAt(int position) => position_ = position;

    /// <summary>The chosen item has come to another place of the list, which follows it unless the player has scrolled away from it.</summary>
    public void Carry(int index)
    {
        int top = Current / Columns * rowHeight_, height = (Count + Columns - 1) / Columns * rowHeight_ - max_;
        bool isSeen = top > position_ - rowHeight_ && top < position_ + height;
        (Current, placedRow_) = (index, isSeen || index == Current ? placedRow_ : index / Columns);
    }

    /// <summary>A drag has taken the chosen item out of the list: that lies as if it hadn't been dragged.</summary>
    internal void Settle()
    {
        glide_.Reset();
        (position_, placedRow_) = (draggedFrom_, UNKNOWN);
    }

    /// <summary>An item was touched.</summary>
    internal virtual void Point(int index)
    {
        // What was chosen by a tap may have been left without one.
        Tapped = Current == index ? Tapped : -1;
        Current = index;
    }

    /// <summary>The mouse is on an item.</summary>
    internal void Hover(int index) => hovered_ = (index, DrawnAt);

    /// <summary>An arrow was pressed: it goes to the next item or, from the edge, to another choice. Without one it goes round.</summary>
    private protected virtual void Step(int dx, int dy)
    {
        if (dx == 0 && dy == 0)
        {
            return;
        }
        if (Count == 0)
        {
            // Arrows lead out of an empty list, too, but nowhere in it.
            _ = !Keypad.InvalidKeyRepeat && Owner!.Leave(this, dx, dy);
            return;
        }
        int column = Current % Columns, next = dx != 0 ? Current + dx : Current + dy * Columns;
        bool inside = next >= 0 && next < Count && (dx == 0 || column + dx >= 0 && column + dx < Columns);
        // From the last full line down into one that isn't full.
        if (!inside && dy > 0 && Current / Columns < (Count - 1) / Columns)
        {
            (next, inside) = (Count - 1, true);
        }
        Tapped = -1;
        // The wheel stops at the ends of a list.
        if (!inside && (Keypad.InvalidKeyRepeat || Owner!.Leave(this, dx, dy)))
        {
            return;
        }
        Current = inside ? next
            : dx != 0 ? Columns == 1 ? Current : Math.Min(Current - column + (column + dx + Columns) % Columns, Count - 1)
            : dy > 0 ? column : Math.Min((Count - 1) / Columns * Columns + column, Count - 1);
        RestsAt = Keypad.InvalidKeyRepeat ? Keys.GetMouse() : RestsAt;
    }

    /// <summary>Called by the area that draws the list: places it, lets it be dragged, and shows a bar unless all rows fit.</summary>
    /// <param name="height">Of a row, with the gap below it.</param>
    internal void Show(Area area, int height, int gap, int camera)
    {
        rowHeight_ = height;
        max_ = Math.Max((Count + Columns - 1) / Columns * height - area.Height, 0);
        Follow(height, area.Height + gap);
        position_ = Math.Clamp(position_, 0, max_);
        isUnderMouse_ = area.IsHovered;
        var view = GameView.GetInstance();
        view.AddDragTouch(area.G, camera, area.X, area.Y, area.Width, area.Height, max_);
        if (max_ > 0)
        {
            var bar = area.Right(Area.BAR);
            bar.ScrollBar(max_, Position, view.CheckFirstTouch(camera) || shown_ != UNKNOWN && Current != shown_);
            bar_ = new(bar.X, bar.Y, bar.Width, bar.Height);
            shown_ = Current;
        }
    }

    internal bool Scrolls(int space, int height) => (Count + Columns - 1) / Columns * height > space;

    internal void Drag(TouchEvent e)
    {
        int way = glide_.Follow(e).Y;
        if (e.type == TouchEvent.TYPE_DOWN)
        {
            draggedFrom_ = position_;
            TakeHandle(e);
        }
        // All rows may fit since the handle was taken.
        if (grip_ < 0 || max_ == 0)
        {
            Scroll(-way);
            return;
        }
        int room = bar_.Height - Area.HandleOf(bar_.Height, max_, 0).Length;
        position_ = Math.Clamp((e.y - bar_.Y - grip_) * max_ / Math.Max(room, 1), 0, max_);
        if (e.type is TouchEvent.TYPE_UP or TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL)
        {
            // It stays where it is let go.
            glide_.Reset();
            grip_ = -1;
        }
    }

    /// <summary>The handle of the bar goes with the finger, and comes to where the bar was touched beside it.</summary>
    private void TakeHandle(TouchEvent e)
    {
        grip_ = -1;
        if (max_ > 0 && e.x >= bar_.X && e.x < bar_.X + bar_.Width)
        {
            var (top, length) = Area.HandleOf(bar_.Height, max_, Position);
            int grip = e.y - bar_.Y - top;
            grip_ = grip >= 0 && grip < length ? grip : length / 2;
        }
    }

    private void Scroll(int way) => position_ = way == 0 ? position_ : Math.Clamp(position_ + way, 0, max_);

    /// <summary>
    /// Brings the choice into view when it, the list's length or the window has changed; a drag alone doesn't bring it back. It goes no further than it has
    /// to, so that what was tapped stays under the mouse.
    /// </summary>
    private void Follow(int height, int space)
    {
        var (row, view) = (Current / Columns, (GameView.GetInstance().WholeWidth, GameView.GetInstance().WholeHeight));
        if (row == placedRow_ && Count == placedCount_ && view == placedView_)
        {
            return;
        }
        (placedRow_, placedCount_, placedView_) = (row, Count, view);
        position_ = Math.Clamp(position_, (row + 1) * height - Math.Max(space, height), row * height);
    }
}
