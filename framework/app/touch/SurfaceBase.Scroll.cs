namespace zanvo.vexa.surface;

/// <summary>The ground of a scroll bar: a touch on it moves the bar there and then drags it.</summary>
public abstract partial class SurfaceBase
{
    /// <summary>Kinds of touch areas: the ground, and the bars that may lie on it.</summary>
    private int scrollBgComponent_ = -1;
    private int[] scrollBarComponents_ = [];

    /// <summary>The kind of area that the touch shall go down on by itself, or -1.</summary>
    private int touchDownId_ = -1;

    public void SetScrollComponent(int bgId, params int[] barIds) => (scrollBgComponent_, scrollBarComponents_) = (bgId, barIds);

    /// <summary>The first bar that is registered, or null.</summary>
    public TouchComponent GetScrollBarComponent() => components_.Find(component => scrollBarComponents_.Contains(component.id));

    public TouchComponent GetScrollBgComponent() => GetComponentId(scrollBgComponent_);

    /// <summary>The touch goes down on an area although it began elsewhere, and drags it from now on.</summary>
    public void TouchDown(int componentId) => touchDownId_ = componentId;

    private void Deliver(TouchEvent e)
    {
        if (e.component.id != scrollBgComponent_)
        {
            OnTouchEvent(e);
        }
        else if (e.type == TouchEvent.TYPE_DOWN && GetScrollBarComponent() is { option.args: [var count, var visible, var target, ..] } bar && visible < count)
        {
            ScrollTo(e, bar, count, visible, target);
        }
    }

    /// <param name="target">The kind of value that tells which entry is selected, or -1: it is kept among those that show.</param>
    private void ScrollTo(TouchEvent e, TouchComponent bar, int count, int visible, int target)
    {
        var ground = e.component;
        bool horizontal = ground.width > ground.height;
        int way = horizontal ? lastTouchX - ground.x : lastTouchY - ground.y, length = horizontal ? ground.width : ground.height;
        int columns = Math.Max(ground.option?.args?[0] ?? 1, 1);
        int position = Math.Clamp(count * way / Math.Max(length, 1) - visible / 2, 0, count - visible);
        if (target != -1)
        {
            int kind = target & ~0xFFFF, selected = bar.GetTouchValue(kind);
            if (selected < columns * position || selected >= columns * (position + visible))
            {
                bar.SetTouchValue(kind, Math.Min(columns * position + selected % columns, columns * count - 1));
            }
        }
        bar.SetTouchValue(bar.value & ~0xFFFF, position);
        TouchDown(bar.id);
    }

    /// <summary>Lets the touch go down where <see cref="TouchDown"/> wants it.</summary>
    private void PressWanted()
    {
        if (touchDownId_ != -1 && GetComponentId(touchDownId_) is { } component)
        {
            AddEvent(TouchEvent.TYPE_ENTER, component);
            Press(FindTouch(component.GetKey()) ?? Enter(component), component, lastTouchX, lastTouchY);
        }
        touchDownId_ = -1;
    }
}
