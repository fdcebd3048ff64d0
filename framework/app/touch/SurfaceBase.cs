namespace zanvo.vexa.surface;

/// <summary>
/// A rectangular part of the view that draws itself and takes touches. What draws on it registers touch areas
/// while it does; what the pointer does to them is told in the next frame.
/// </summary>
public abstract partial class SurfaceBase
{
    /// <summary>In pixels of the view.</summary>
    public int x_, y_, width_, height_;

    /// <summary>Pixels that a hundred units of the surface take.</summary>
    public float scaleRatio_ = 100;

    /// <summary>While the surface draws.</summary>
    private Graphics graphics_;

    public void SetLocation(int x, int y) => (x_, y_) = (x, y);

    public void SetSize(int width, int height) => (width_, height_) = (width, height);

    public void SetScaleRatio(float scaleRatio) => scaleRatio_ = scaleRatio;

    public float GetScaleRatio() => scaleRatio_;

    /// <summary>The drawings whose scale a window made smaller, with the scale before.</summary>
    private readonly Stack<(Graphics G, float Scale)> windows_ = new();

    /// <summary>The width in units of the surface or, while it draws, of the drawing.</summary>
    public virtual int GetGameWidth() => GameUnits(width_);

    public virtual int GetGameHeight() => GameUnits(height_);

    /// <summary>What a notched screen hides at the sides; a window has no notch.</summary>
    public Padding GetBezellessSafeArea() => default;

    /// <summary>A key went down, or a touch stands for one.</summary>
    public virtual void OnKeyDown(int key)
    {
    }

    public virtual void OnKeyUp(int key)
    {
    }

    /// <summary>Makes what is drawn smaller until a view of this size fits. Nothing is ever made larger.</summary>
    public void BeginWindow(Graphics g, int viewWidth, int viewHeight)
    {
        int ratio = Math.Min(100, Math.Min(GetGameWidth() * 100 / Math.Max(viewWidth, 1), GetGameHeight() * 100 / Math.Max(viewHeight, 1)));
        if (ratio < 100)
        {
            windows_.Push((g, g.GetScale()));
            g.Scale(scaleRatio_ * ratio / 100);
        }
    }

    public void BeginWindow(Graphics g)
    {
        var (width, height) = IApplication.GetCurrentApp().Viewport;
        BeginWindow(g, width, height);
    }

    public void EndWindow()
    {
        if (windows_.TryPop(out var window))
        {
            window.G.Scale(window.Scale);
        }
    }

    public bool IsWindowMode() => windows_.Count > 0;

    /// <summary>Where the mouse is, in units of the surface; no point while the player uses something else.</summary>
    public Point GetMouseCursor()
    {
        var canvas = Canvas.GetInstance();
        var (x, y) = canvas.GetMouse();
        return canvas.IsPointing() ? ScreenTouchToLocal(x, y) : Point.Null;
    }

    public Point ScreenTouchToLocal(float x, float y) => new((int)((x - x_) * 100 / scaleRatio_), (int)((y - y_) * 100 / scaleRatio_), 0);

    public Point LocalTouchToScreen(int x, int y) => new((int)(x * scaleRatio_ / 100 + x_), (int)(y * scaleRatio_ / 100 + y_), 0);

    public const int WHEEL_SCROLLS = 1, WHEEL_ZOOMS = 2;

    /// <summary>What the wheel does; 0 is what fits the form.</summary>
    public virtual int GetMouseWheelMode() => 0;

    /// <summary>1 if the wheel scrolls up and down, 2 if sideways; 0 is what fits the form.</summary>
    public virtual int GetMouseWheelOrientation() => 0;

    protected abstract void Draw(Graphics g);

    internal void OnDraw(Graphics g)
    {
        graphics_ = g;
        try
        {
            Draw(g);
        }
        finally
        {
            graphics_ = null;
            windows_.Clear();
        }
    }

    private int GameUnits(int pixels)
    {
        int units = (int)(pixels * 100 / scaleRatio_ + 0.01f);
        return graphics_ == null || graphics_.scale_ == scaleRatio_ ? units : (int)(units * scaleRatio_ / graphics_.scale_);
    }
}
