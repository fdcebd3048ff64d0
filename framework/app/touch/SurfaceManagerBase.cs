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
        for (int i = components_.Count - 1; i >= 0 && !components_[i].surface_.DoEvent(components_[i]); i--)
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

    internal void OnKeyDown(int key)
    {
        for (int i = surfaceList_.Count - 1; i >= 0; i--)
        {
            surfaceList_[i].OnKeyDown(key);
        }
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
