using Noren.Host;

namespace zanvo.vexa.surface;

/// <summary>Turning what the pointer did since the last frame into events on the touch areas.</summary>
public abstract partial class SurfaceBase
{
    /// <summary>A touch that ends closer to its beginning than this was a click.</summary>
    private const int CLICK_RADIUS = 15;

    /// <summary>After such a pause the wheel begins a new zoom, in milliseconds.</summary>
    private const int PINCH_PAUSE = 500;

    /// <summary>A pointer that rested longer before it was lifted has no speed any more, in milliseconds.</summary>
    private const int SWING = 100;

    private readonly Pool<TouchEvent> eventPool_ = new();

    /// <summary>The events of this frame that weren't delivered yet.</summary>
    private readonly List<TouchEvent> events_ = [];

    /// <summary>What came since the last frame: the first motion and the last.</summary>
    private MotionEvent? nextFirst_, nextLast_;

    /// <summary>What this frame tells; null while the pointer rests.</summary>
    private MotionAction? action_;

    /// <summary>Where the touch went down, if it did since the last frame.</summary>
    private (int X, int Y)? down_;

    /// <summary>The kind of area on which the touch went down, or -1.</summary>
    private int downId_ = -1;

    /// <summary>How much farther the fingers are apart than was told, in pixels; and when they last moved.</summary>
    private float pinch_;
    private long pinchTime_;

    /// <summary>Where the touch was last, when, and how fast it moved there.</summary>
    private (float X, float Y, long Time) track_;
    private float speedX_, speedY_;

    private readonly List<(FormBase Form, Func<TouchEvent, bool> Method)> touchEventHooks_ = [];

    /// <summary>The touch was ended before the player lifted it.</summary>
    private bool ignoring_;

    /// <summary>Ends the touch: the areas under it are told that it left, and the rest of it is ignored.</summary>
    public virtual void ClearTouchEvent()
    {
        OnReceiveTouchEvent(new MotionEvent(MotionAction.Cancel, 0, 0));
        ignoring_ = true;
    }

    /// <summary>The first event on areas of a kind that wasn't delivered yet, or null.</summary>
    public TouchEvent GetTouchEventId(int id, int type = -1)
    {
        foreach (var e in events_)
        {
            if (e.component.id == id && (type == -1 || e.type == type))
            {
                return e;
            }
        }
        return null;
    }

    /// <summary>The first event on an area that wasn't delivered yet, or null.</summary>
    public TouchEvent GetTouchEventKey(long key, int type = -1)
    {
        foreach (var e in events_)
        {
            if (e.component.GetKey() == key && (type == -1 || e.type == type))
            {
                return e;
            }
        }
        return null;
    }

    /// <summary>The first event on areas with an option flag that wasn't delivered yet, or null.</summary>
    public TouchEvent GetTouchEventFlag(int flag, int type = -1) =>
        events_.Find(e => e.component.Check(flag) && (type == -1 || e.type == type));

    /// <summary>All events on areas of a kind that weren't delivered yet.</summary>
    public List<TouchEvent> GetTouchEventsId(int id, int type = -1) =>
        events_.FindAll(e => e.component.id == id && (type == -1 || e.type == type));

    /// <summary>Lets a form see the events that no area's own callback takes, while it is on top. It answers true to let one pass.</summary>
    public void RegistTouchEventHook(FormBase form, Func<TouchEvent, bool> method) => touchEventHooks_.Add((form, method));

    public void UnregistTouchEventHook(FormBase form) => touchEventHooks_.RemoveAll(hook => hook.Form == form);

    /// <summary>Gets every event that no area's own callback takes.</summary>
    protected abstract void OnTouchEvent(TouchEvent e);

    internal void OnReceiveTouchEvent(in MotionEvent motion)
    {
        if (motion.Action == MotionAction.Down)
        {
            ignoring_ = false;
            pinch_ = 0;
        }
        if (ignoring_ && motion.Action is MotionAction.Move or MotionAction.Up)
        {
            return;
        }
        nextFirst_ ??= motion;
        nextLast_ = motion;
        pinch_ += motion.Pinch;
    }

    /// <summary>Takes the motions; those that come from now on belong to the next frame.</summary>
    internal void BeginEvents()
    {
        eventPool_.Refill();
        events_.Clear();
        action_ = nextLast_?.Action;
        down_ = nextFirst_ is { Action: MotionAction.Down } first ? ToLocal(first) : null;
        if (nextLast_ is { Action: not MotionAction.Cancel } last)
        {
            (lastTouchX, lastTouchY) = ToLocal(last);
            MeasureSpeed(last);
        }
        nextFirst_ = nextLast_ = null;
        CancelGoneAreas();
        PressWanted();
    }

    /// <summary>Offers the motion to an area; true if the areas below it shall not get it.</summary>
    internal bool DoEvent(TouchComponent component)
    {
        if (action_ is null or MotionAction.Cancel || !component.Contains(lastTouchX, lastTouchY)
            || action_ != MotionAction.Down && component.Check(TouchOption.FLAG_SAME_ID) && downId_ != -1 && downId_ != component.id)
        {
            return false;
        }
        var touch = FindTouch(component.GetKey());
        switch (action_)
        {
            case MotionAction.Down:
                AddEvent(TouchEvent.TYPE_ENTER, component);
                Press(touch ?? Enter(component), component, lastTouchX, lastTouchY);
                break;
            case MotionAction.Move:
                Move(touch, component);
                break;
            case MotionAction.Up:
                Release(touch, component);
                break;
            case MotionAction.Pinch:
                Pinch(component);
                break;
        }
        return !component.Check(TouchOption.FLAG_THROUGH);
    }

    /// <summary>Tells the areas that the touch has left, and those on which it rests.</summary>
    internal void EndEvents()
    {
        if (action_ != null)
        {
            touch_ = action_ is MotionAction.Down or MotionAction.Move;
            LeaveAreas();
        }
        foreach (var touch in touches_)
        {
            AddEvent(TouchEvent.TYPE_ON, FindComponent(touch.Component.GetKey()));
        }
    }

    internal void DeliverEvents()
    {
        var hook = FindHook();
        while (events_.Count > 0)
        {
            var e = events_[0];
            events_.RemoveAt(0);
            if (e.component.Check(TouchOption.FLAG_CANCEL_TOUCH))
            {
                continue;
            }
            if (e.component.option?.onTouchEvent is { } callback)
            {
                callback(e);
            }
            else if (hook?.Invoke(e) != false)
            {
                Deliver(e);
            }
        }
    }

    /// <summary>The hook of the top form, or null.</summary>
    private Func<TouchEvent, bool> FindHook()
    {
        var top = FormManagerBase.GetInstance()?.GetTopForm();
        for (int i = touchEventHooks_.Count - 1; i >= 0; i--)
        {
            if (!FormManagerBase.CheckUsable(touchEventHooks_[i].Form))
            {
                touchEventHooks_.RemoveAt(i);
            }
            else if (touchEventHooks_[i].Form == top)
            {
                return touchEventHooks_[i].Method;
            }
        }
        return null;
    }

    private void Move(Touch touch, TouchComponent component)
    {
        if (touch == null)
        {
            AddEvent(TouchEvent.TYPE_ENTER, component);
            touch = Enter(component);
            if (!WentDownOn(component))
            {
                return;
            }
            Press(touch, component, down_.Value.X, down_.Value.Y);
        }
        touch.Reached = true;
        if (touch.Pressed)
        {
            Drag(touch, component);
        }
        else
        {
            AddEvent(TouchEvent.TYPE_MOVE, component);
        }
    }

    private void Release(Touch touch, TouchComponent component)
    {
        if (touch == null)
        {
            bool click = WentDownOn(component);
            AddEvent(click ? TouchEvent.TYPE_DOWN : TouchEvent.TYPE_ENTER, component);
            if (click)
            {
                AddEvent(TouchEvent.TYPE_CLICK, component);
            }
            AddEvent(TouchEvent.TYPE_UP, component);
            AddEvent(TouchEvent.TYPE_LEAVE, component);
            if (click)
            {
                AddEvent(TouchEvent.TYPE_LOST, component);
            }
            return;
        }
        if (touch.Pressed)
        {
            int dx = lastTouchX - touch.X, dy = lastTouchY - touch.Y;
            if (dx * dx + dy * dy < CLICK_RADIUS * CLICK_RADIUS)
            {
                AddEvent(TouchEvent.TYPE_CLICK, component);
            }
            else
            {
                Drag(touch, component);
            }
        }
        AddEvent(TouchEvent.TYPE_UP, component);
    }

    private void Pinch(TouchComponent component)
    {
        int pinch = (int)MathF.Round(pinch_ * 100 / scaleRatio_);
        if (pinch != 0)
        {
            long now = JSystem.CurrentTimeMillis();
            if (now - pinchTime_ is < 0 or > PINCH_PAUSE)
            {
                AddEvent(TouchEvent.TYPE_PINCH_START, component);
            }
            pinchTime_ = now;
            AddEvent(TouchEvent.TYPE_PINCH, component).pinch = pinch;
            pinch_ -= pinch * scaleRatio_ / 100;
        }
    }

    /// <summary>The touch came onto an area.</summary>
    private Touch Enter(TouchComponent component)
    {
        var touch = new Touch(component) { Reached = true };
        touches_.Add(touch);
        return touch;
    }

    private void Press(Touch touch, TouchComponent component, int x, int y)
    {
        AddEvent(TouchEvent.TYPE_DOWN, component);
        downId_ = component.id;
        (touch.Pressed, touch.Reached, touch.X, touch.Y, touch.BaseX, touch.BaseY) = (true, true, x, y, x, y);
    }

    private bool WentDownOn(TouchComponent component) => down_ is { } down && component.Contains(down.X, down.Y);

    private void LeaveAreas()
    {
        for (int i = touches_.Count - 1; i >= 0; i--)
        {
            var touch = touches_[i];
            if (!touch_ || !touch.Reached)
            {
                var component = FindComponent(touch.Component.GetKey());
                AddEvent(TouchEvent.TYPE_LEAVE, component);
                if (touch.Pressed)
                {
                    AddEvent(TouchEvent.TYPE_LOST, component);
                }
                touches_.RemoveAt(i);
            }
            touch.Reached = false;
        }
        if (!touch_)
        {
            downId_ = -1;
        }
    }

    /// <summary>Areas that weren't drawn again can't be touched any more.</summary>
    private void CancelGoneAreas()
    {
        for (int i = touches_.Count - 1; i >= 0; i--)
        {
            var component = touches_[i].Component;
            if (FindComponent(component.GetKey()) == null)
            {
                AddEvent(TouchEvent.TYPE_CANCEL, component);
                touches_.RemoveAt(i);
            }
        }
    }

    private TouchEvent AddEvent(int type, TouchComponent component, int dx = 0, int dy = 0)
    {
        var e = eventPool_.Take();
        (e.type, e.component, e.dx, e.dy, e.pinch) = (type, component, dx, dy, 0);
        (e.x, e.y) = (lastTouchX - component.cornerX, lastTouchY - component.cornerY);
        (e.speedX, e.speedY) = (speedX_, speedY_);
        events_.Add(e);
        return e;
    }

    /// <summary>Once a frame, since all its motions arrive together. Lifted in full motion the pointer keeps its speed, so that lists can glide on.</summary>
    private void MeasureSpeed(in MotionEvent last)
    {
        long now = Machine.Clock.Monotonic, passed = now - track_.Time;
        bool stays = last.X == track_.X && last.Y == track_.Y;
        if (down_ != null || passed <= 0 || stays && passed > SWING)
        {
            (speedX_, speedY_) = (0, 0);
        }
        else if (!stays)
        {
            (speedX_, speedY_) = ((last.X - track_.X) * 1000 / passed, (last.Y - track_.Y) * 1000 / passed);
        }
        track_ = (last.X, last.Y, now);
    }

    private (int X, int Y) ToLocal(in MotionEvent motion) =>
        ((int)((motion.X - x_) * 100 / scaleRatio_), (int)((motion.Y - y_) * 100 / scaleRatio_));
}
