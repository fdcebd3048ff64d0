namespace zanvo.vexa.surface;

/// <summary>Registering touch areas, and asking about them.</summary>
public abstract partial class SurfaceBase
{
    private readonly Pool<TouchComponent> componentPool_ = new();

    /// <summary>The areas of this frame, in the order in which they were registered.</summary>
    private readonly List<TouchComponent> components_ = [];

    /// <summary>The areas under the touch.</summary>
    private readonly List<Touch> touches_ = [];

    /// <summary>Touch areas can be registered.</summary>
    public bool registTouch;

    /// <summary>A touch is on the surface.</summary>
    public bool touch_;

    /// <summary>The corner from which the form that draws counts places, in units of the surface.</summary>
    protected int cornerX_, cornerY_;

    /// <summary>Where the pointer was last, in units of the surface.</summary>
    public int lastTouchX, lastTouchY;

    /// <summary>An area under the touch, as it was when the touch came onto it.</summary>
    private sealed class Touch(TouchComponent component)
    {
        public readonly TouchComponent Component = component;

        /// <summary>The touch went down on it, at this place.</summary>
        public bool Pressed;
        public int X, Y;

        /// <summary>From where the next step of a drag grid counts.</summary>
        public float BaseX, BaseY;

        /// <summary>The touch moved and is still there.</summary>
        public bool Reached;
    }

    /// <summary>Before anything draws.</summary>
    public virtual void BeginTouchRegist(Graphics g)
    {
        ClearTouchComponent();
        componentPool_.Refill();
        KeepTouched();
        registTouch = true;
    }

    /// <summary>After everything drew.</summary>
    public virtual void EndTouchRegist(Graphics g) => registTouch = false;

    public void ClearTouchComponent() => components_.Clear();

    /// <summary>Registers an area in units of what draws; answers null while none can be registered.</summary>
    public TouchComponent AddTouchComponent(int id, int x, int y, int width, int height, int value, TouchOption option)
    {
        if (!registTouch)
        {
            return null;
        }
        if (Graphics.GetStretchArea() is { } area)
        {
            (x, width) = ((int)(area.scale * x + area.x), (int)(area.scale * width));
        }
        var component = componentPool_.Take();
        component.surface_ = this;
        (component.id, component.value, component.option) = (id, value, option);
        (component.cornerX, component.cornerY) = (cornerX_, cornerY_);
        (component.x, component.y, component.width, component.height) = (cornerX_ + x, cornerY_ + y, width, height);
        component.component = UIComponent.Current;
        component.paintX = component.paintY = TouchComponent.NO_PAINT;
        components_.Add(component);
        return component;
    }

    /// <summary>Whether an area with the same key is registered.</summary>
    public bool ExistTouchComponent(TouchComponent c) => FindComponent(c.GetKey()) != null;

    public int GetComponentLength() => components_.Count;

    public TouchComponent GetComponent(int index) => components_[index];

    /// <summary>The first registered area of a kind, or null.</summary>
    public TouchComponent GetComponentId(int id)
    {
        foreach (var component in components_)
        {
            if (component.id == id)
            {
                return component;
            }
        }
        return null;
    }

    public bool IsTouch() => touch_;

    /// <summary>Whether the touch is on an area.</summary>
    public bool CheckTouch(int id, int value) => FindTouch(TouchComponent.GetKey(id, value)) != null;

    public bool CheckTouch(int id) => FindTouch(id, false);

    /// <summary>Whether the touch went down on an area and is still there.</summary>
    public bool CheckFirstTouch(int id, int value) => FindTouch(TouchComponent.GetKey(id, value)) is { Pressed: true };

    public bool CheckFirstTouch(int id) => FindTouch(id, true);

    internal bool CheckTouchRight(float x, float y)
    {
        var place = ScreenTouchToLocal(x, y);
        return components_.Exists(component => component.Check(TouchOption.FLAG_RIGHT_CLICK) && component.Contains(place.X, place.Y));
    }

    internal void DrawComponents(Graphics g)
    {
        g.SetRenderRect(x_, y_, width_, height_);
        g.Scale(scaleRatio_);
        foreach (var component in components_)
        {
            g.DrawRect2(component.x, component.y, component.width, component.height, Graphics.RED);
        }
    }

    private void KeepTouched()
    {
        foreach (var touch in touches_)
        {
            ((IPooled)touch.Component).InUse = true;
            if (touch.Component.option is IPooled option)
            {
                option.InUse = true;
            }
        }
    }

    private bool FindTouch(int id, bool pressed)
    {
        foreach (var touch in touches_)
        {
            if (touch.Component.id == id && (touch.Pressed || !pressed))
            {
                return true;
            }
        }
        return false;
    }

    private Touch FindTouch(long key)
    {
        foreach (var touch in touches_)
        {
            if (touch.Component.GetKey() == key)
            {
                return touch;
            }
        }
        return null;
    }

    private TouchComponent FindComponent(long key)
    {
        foreach (var component in components_)
        {
            if (component.GetKey() == key)
            {
                return component;
            }
        }
        return null;
    }
}
