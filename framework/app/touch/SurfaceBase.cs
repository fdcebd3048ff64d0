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

    /// <summary>The width in units of the surface or, while it draws, of the drawing.</summary>
    public virtual int GetGameWidth() => GameUnits(width_);

    public virtual int GetGameHeight() => GameUnits(height_);

    /// <summary>What a notched screen hides at the sides; a window has no notch.</summary>
    public Padding GetBezellessSafeArea() => default;

    /// <summary>A key went down, or a touch stands for one.</summary>
    public virtual void OnKeyDown(int key)
    {
    }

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
        }
    }

    private int GameUnits(int pixels)
    {
        int units = (int)(pixels * 100 / scaleRatio_ + 0.01f);
        return graphics_ == null || graphics_.scale_ == scaleRatio_ ? units : (int)(units * scaleRatio_ / graphics_.scale_);
    }
}
