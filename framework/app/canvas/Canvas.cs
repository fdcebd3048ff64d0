using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>The screen and its input: painting, soft-key captions, keys and the pointer. There is one.</summary>
public sealed partial class Canvas
{
    private static Canvas instance_;

    /// <summary>What <see cref="Graphics.ClearRect"/> fills with.</summary>
    public int background_ = Graphics.BLACK;

    /// <summary>Set by the game, which owns the surfaces.</summary>
    public SurfaceManagerBase surfaceManager_;

    private readonly Graphics graphics_ = new();
    private bool painting_;

    /// <summary>The height in percent of the width, or not a number.</summary>
    private float aspectRatio_ = float.NaN;

    /// <summary>Makes the canvas anew, when the program starts.</summary>
    public static Canvas Create() => instance_ = new Canvas();

    public static Canvas GetInstance() => instance_ ??= new Canvas();

    public int GetWidth() => Machine.Window.Width;

    /// <summary>The height that belongs to the width, if a ratio is set; else the view's.</summary>
    public int GetHeight() => float.IsNaN(aspectRatio_) ? Machine.Window.Height : (int)(aspectRatio_ * GetWidth() / 100 + 0.01f);

    public void SetAspectRatio(int width, int height) => aspectRatio_ = height * 100f / width;

    /// <summary>The view's own ratio again.</summary>
    public void SetAspectRatio() => aspectRatio_ = float.NaN;

    public bool IsFullscreen() => Machine.Window.FullScreen;

    public void Fullscreen(bool enable) => Machine.Window.FullScreen = enable;

    public void SetBackground(int color) => background_ = color;

    public void SetSurfaceManager(SurfaceManagerBase manager) => surfaceManager_ = manager;

    public SurfaceManagerBase GetSurfaceManager() => surfaceManager_;

    /// <summary>Opens the picture of this frame, or answers null if it is open already.</summary>
    public Graphics BeginPaint()
    {
        if (painting_)
        {
            return null;
        }
        painting_ = true;
        graphics_.BeginPaint();
        return graphics_;
    }

    /// <summary>Paints what was drawn. Has to be called even if drawing fails, else nothing is ever painted again.</summary>
    public void EndPaint()
    {
        painting_ = false;
        graphics_.EndPaint();
    }
}
