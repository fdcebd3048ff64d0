namespace zanvo.vexa.surface;

/// <summary>The surfaces of the view, the lowest first. Their touch areas compete for the pointer in one order.</summary>
public abstract class SurfaceManagerBase
{
    private readonly List<SurfaceBase> surfaceList_ = [];
    private readonly List<TouchComponent> components_ = [];

    /// <summary>The surface that draws at the moment, or null.</summary>
    public static SurfaceBase CurrentSurface { get; private set; }

    public List<SurfaceBase> GetSurfaceList() => surfaceList_;

    /// <summary>Places the surfaces for the present size of the view.</summary>
    public abstract void AdjustSurfaceLayout();

    /// <summary>Lets every surface draw, the lowest first.</summary>
    public virtual void Draw(Graphics g)
    {
        foreach (var surface in surfaceList_)
        {
            g.ResetRender();
            CurrentSurface = surface;
            try
            {
                surface.OnDraw(g);
            }
            finally
            {
                CurrentSurface = null;
            }
        }
    }

    public void ClearTouchComponent()
    {
        foreach (var surface in surfaceList_)
        {
            surface.ClearTouchComponent();
        }
    }

    /// <summary>Before anything draws.</summary>
    public void BeginTouchRegist(Graphics g)
    {
        TouchOption.pool_.Refill();
        for (int i = surfaceList_.Count - 1; i >= 0; i--)
        {
            surfaceList_[i].BeginTouchRegist(g);
        }
    }

    /// <summary>After everything drew.</summary>
    public void EndTouchRegist(Graphics g)
    {
        for (int i = surfaceList_.Count - 1; i >= 0; i--)
        {
            surfaceList_[i].EndTouchRegist(g);
        }
    }

    /// <summary>
    /// Tells the touch areas what the pointer did: the highest priority first and, among equals, what was drawn last.
    /// </summary>
    public void DoEvents()
    {
        components_.Clear();
        foreach (var surface in surfaceList_)
        {
            surface.BeginEvents();
            for (int i = 0; i < surface.GetComponentLength(); i++)
            {
                Insert(surface.GetComponent(i));
            }
        }
        for (int i = components_.Count - 1; i >= 0 && !components_[i].surface_.DoEvent(components_[i]) && !ClickByButton(components_[i]); i--)
        {
        }
        foreach (var surface in surfaceList_)
        {
            surface.EndEvents();
        }
        for (int i = surfaceList_.Count - 1; i >= 0; i--)
        {
            surfaceList_[i].DeliverEvents();
        }
    }

    internal void OnReceiveTouchEvent(in MotionEvent motion)
    {
        foreach (var surface in surfaceList_)
        {
            surface.OnReceiveTouchEvent(motion);
        }
    }

    internal void ClearTouchEvent()
    {
        foreach (var surface in surfaceList_)
        {
            surface.ClearTouchEvent();
        }
    }

    /// <summary>The rectangle around all surfaces, in pixels of the view.</summary>
    public Rect GetBoundingRect()
    {
        if (surfaceList_.Count == 0)
        {
            return new Rect(0, 0, 0, 0);
        }
        int x = surfaceList_.Min(surface => surface.x_), y = surfaceList_.Min(surface => surface.y_);
        return new Rect(x, y, surfaceList_.Max(surface => surface.x_ + surface.width_) - x, surfaceList_.Max(surface => surface.y_ + surface.height_) - y);
    }

    /// <summary>Whether a place of the view belongs to an area that the right mouse button touches.</summary>
    public bool CheckTouchRightComponent(float x, float y) => surfaceList_.Exists(surface => surface.CheckTouchRight(x, y));

    /// <summary>Frames every touch area, for developers.</summary>
    public virtual void DrawComponents(Graphics g)
    {
        foreach (var surface in surfaceList_)
        {
            g.ResetRender();
            surface.DrawComponents(g);
        }
    }

    internal void OnKeyUp(int key)
    {
        for (int i = surfaceList_.Count - 1; i >= 0; i--)
        {
            surfaceList_[i].OnKeyUp(key);
        }
    }

    internal void OnKeyDown(int key)
    {
        for (int i = surfaceList_.Count - 1; i >= 0; i--)
        {
            surfaceList_[i].OnKeyDown(key);
        }
    }

    /// <summary>A controller button clicks the areas that are bound to it.</summary>
    private static bool ClickByButton(TouchComponent component)
    {
        if (component.option is not { onTouchEvent: { } handler, button: not Joystick.Buttons.None and var button } || !Joystick.CheckKeyPulse(button))
        {
            return false;
        }
        component.option.onTouchEvent = null;
        handler(new TouchEvent { type = TouchEvent.TYPE_CLICK, component = component });
        return true;
    }

    /// <summary>Keeps the areas in order; most have the same priority and go to the end.</summary>
    private void Insert(TouchComponent component)
    {
        int index = components_.Count;
        while (index > 0 && components_[index - 1].GetPriority() > component.GetPriority())
        {
            index--;
        }
        components_.Insert(index, component);
    }
}
