namespace zanvo.vexa.component;

/// <summary>A frame of a component: its update and its drawing.</summary>
public partial class UIComponent
{
    private readonly Font callersFont_ = new(), font_ = new();

    /// <summary>How often it was drawn. It isn't updated before the first time.</summary>
    private int drawCall_;

    /// <summary>Called at the start of every update and of every drawing.</summary>
    public Action<UIComponent> PreUpdate { get; set; }

    public Action<UIComponent, Graphics, SurfaceBase> PreDraw { get; set; }

    /// <summary>From 0, invisible, to 255.</summary>
    public int Alpha { get; set; } = 255;

    /// <summary>It is drawn where the container's drawing stands, not from the corner of the view.</summary>
    public bool Origin { get; set; } = true;

    public void Draw(Graphics g)
    {
        var outer = Current;
        bool enable = Enable;
        g.GetFont(callersFont_);
        g.PushOrigin(0, 0, Origin);
        Current = this;
        try
        {
            g.SetFont(font_);
            OnPreDraw(g, SurfaceManagerBase.CurrentSurface);
            PreDraw?.Invoke(this, g, SurfaceManagerBase.CurrentSurface);
            Enable = DisplayMode == DisplayModes.Float ? enable
                : Parent != null ? Parent.Enable : enable && Form == FormManagerBase.GetInstance()?.GetTopForm();
            DrawTranslucent(g);
        }
        finally
        {
            (Current, Enable) = (outer, enable);
            g.PopOrigin();
            g.SetFont(callersFont_);
        }
    }

    /// <summary>An opaque part is as translucent as what it is a part of.</summary>
    private void DrawTranslucent(Graphics g)
    {
        bool translucent = Alpha < 255;
        if (translucent)
        {
            g.PushRenderMode(Graphics.OP_ADD, Alpha, 255 - Alpha);
        }
        try
        {
            Draw(g, position_.X, position_.Y, size_.Width, size_.Height);
        }
        finally
        {
            if (translucent)
            {
                g.PopRenderMode();
            }
        }
    }

    public void Draw(Graphics g, float x, float y, float width, float height)
    {
        if (!visible_)
        {
            return;
        }
        SetPosition(x, y, width, height);
        if (drawCall_++ == 0)
        {
            Update();
            Offscreen.Object?.Render();
        }
        if (Alpha < 1)
        {
            return;
        }
        DrawOwn(g, x, y, width, height);
        foreach (var component in Components)
        {
            if (component.DisplayMode == DisplayModes.Form)
            {
                component.Draw(g);
            }
        }
    }

    /// <param name="forceUpdate">Also while it is disabled or hidden.</param>
    public void Update(bool forceUpdate = false)
    {
        Keypad?.DecideKeyState();
        OnPreUpdate();
        PreUpdate?.Invoke(this);
        if (!forceUpdate && !(Enable && visible_ && drawCall_ > 0))
        {
            return;
        }
        var canvas = Canvas.GetInstance();
        var (outer, keys) = (Current, canvas.CurrentKeypad);
        Current = this;
        canvas.CurrentKeypad = Keypad ?? keys;
        try
        {
            OnUpdate();
        }
        finally
        {
            Current = outer;
            canvas.CurrentKeypad = keys;
        }
        for (int i = 0; i < Components.Count; i++)
        {
            if (Components[i].DisplayMode != DisplayModes.Float)
            {
                Components[i].Update();
            }
        }
    }

    public bool DoTouchEvent(TouchEvent e) => !Enable || OnTouchEvent(e);

    /// <summary>The value of a kind, if the component keeps such a one.</summary>
    public TouchValue DoGetTouchValue(int type, int index) => Enable || Current == this ? GetTouchValue(type, index) : TouchValue.Empty;

    /// <summary>True if the component keeps such a value and has taken it.</summary>
    public bool DoSetTouchValue(int type, int value) => (Enable || Current == this) && SetTouchValue(type, value);

    protected virtual void OnPreUpdate()
    {
    }

    protected virtual void OnUpdate()
    {
    }

    protected virtual void OnPreDraw(Graphics g, SurfaceBase surface)
    {
    }

    protected virtual void OnDraw(Graphics g, float x, float y, float width, float height)
    {
    }

    /// <summary>False if the component has dealt with it.</summary>
    protected virtual bool OnTouchEvent(TouchEvent e) => true;

    protected virtual TouchValue GetTouchValue(int type, int index) => TouchValue.Empty;

    protected virtual bool SetTouchValue(int type, int value) => false;

    /// <summary>What a disabled component draws can't be touched.</summary>
    private void DrawOwn(Graphics g, float x, float y, float width, float height)
    {
        var surface = SurfaceManagerBase.CurrentSurface;
        if (surface == null || Enable)
        {
            OnDraw(g, x, y, width, height);
            return;
        }
        bool regist = surface.registTouch;
        surface.registTouch = false;
        try
        {
            OnDraw(g, x, y, width, height);
        }
        finally
        {
            surface.registTouch = regist;
        }
    }
}
