#nullable enable
using zanvo.vexa.surface;

namespace DudeVuziveda.ui;

/// <summary>Where a picture or list is that a finger drags: a <see cref="DragGlide"/> with a place and its limits.</summary>
public sealed class TouchCamera
{
    private readonly DragGlide glide_ = new();
    private float maxCamX_ = float.MaxValue, maxCamY_ = float.MaxValue;

    public float x_, y_;

    /// <summary>Told how far the finger has moved, or would have while the camera glides on.</summary>
    public Action<float, float>? Move { get; set; }

    /// <summary>A finger drags it.</summary>
    public bool dragCamera_ => glide_.Dragging;

    /// <summary>The finger has gone so far that it means no tap.</summary>
    public bool IsDrag => glide_.IsDrag;

    public void OnDown(TouchEvent e) => glide_.Follow(e);

    public void OnDrag(TouchEvent e, float maxX, float maxY)
    {
        var (dx, dy) = glide_.Follow(e);
        Go(dx, dy, maxX, maxY);
    }

    /// <summary>A tap counts only if nothing was dragged.</summary>
    public void OnClick(Action? onClickEvent)
    {
        if (!glide_.Moved)
        {
            onClickEvent?.Invoke();
        }
    }

    public void OnUp(TouchEvent e) => glide_.Follow(e);

    /// <summary>Glides on by a frame.</summary>
    public void Update()
    {
        if (glide_.Glide() is var (dx, dy) && (dx, dy) != (0, 0))
        {
            Go(dx, dy, maxCamX_, maxCamY_);
        }
    }

    /// <summary>Goes to a place, as far as the last limits let it; the new ones hold from the next time on.</summary>
    public void SetCamera(float x, float y, float maxX, float maxY)
    {
        (x_, y_) = (Math.Min(Math.Max(x, 0), maxCamX_), Math.Min(Math.Max(y, 0), maxCamY_));
        (maxCamX_, maxCamY_) = (maxX, maxY);
    }

    private void Go(int dx, int dy, float maxX, float maxY)
    {
        Move?.Invoke(dx, dy);
        SetCamera(x_ - dx, y_ - dy, maxX, maxY);
    }
}
