using System.Numerics;

namespace form;

/// <summary>The drag of a list or picture, which glides on when it is let go and slows down.</summary>
public sealed class DragGlide
{
    private const float SLOWDOWN = 1.25f, SPEED_MIN = 0.5f;

    /// <summary>The square of the way from which on the finger means a drag and no tap.</summary>
    private const int TAP_WAY = 15;

    /// <summary>The frames after its last step in which a finger still has its speed. What is held still longer stays where it is let go.</summary>
    private const int SWING = 2;

    private (int X, int Y) start_, lastStep_;
    private int steppedAt_;
    private Vector2 speed_, rest_;

    /// <summary>A finger drags it.</summary>
    public bool Dragging { get; private set; }

    /// <summary>The finger has moved since it went down.</summary>
    public bool Moved { get; private set; }

    /// <summary>The finger is so far from where it went down that nothing there shall be tapped.</summary>
    public bool IsDrag { get; private set; }

    /// <summary>Follows the finger and answers how far it has moved.</summary>
    public (int X, int Y) Follow(TouchEvent e)
    {
        switch (e.type)
        {
            case TouchEvent.TYPE_DOWN:
                Reset();
                (Dragging, start_) = (true, (e.x, e.y));
                break;
            case TouchEvent.TYPE_GRID_DRAG when Dragging:
                (Moved, lastStep_, steppedAt_) = (true, (e.dx, e.dy), IApplication.TotalFrames);
                int dx = e.x - start_.X, dy = e.y - start_.Y;
                IsDrag |= dx * dx + dy * dy >= TAP_WAY;
                return lastStep_;
            case TouchEvent.TYPE_UP when Dragging:
                speed_ = IApplication.TotalFrames - steppedAt_ > SWING ? default : new(lastStep_.X, lastStep_.Y);
                Dragging = IsDrag = false;
                break;
            case TouchEvent.TYPE_LOST when Dragging:
            case TouchEvent.TYPE_CANCEL:
                // The keys have taken the finger, a second one has come, or a page has opened.
                Reset();
                break;
        }
        return default;
    }

    /// <summary>Glides on by a frame and answers how far, in whole units.</summary>
    public (int X, int Y) Glide()
    {
        if (speed_ == default)
        {
            return default;
        }
        rest_ += speed_;
        speed_ /= SLOWDOWN;
        speed_ = new(Math.Abs(speed_.X) < SPEED_MIN ? 0 : speed_.X, Math.Abs(speed_.Y) < SPEED_MIN ? 0 : speed_.Y);
        var way = (X: (int)rest_.X, Y: (int)rest_.Y);
        rest_ -= new Vector2(way.X, way.Y);
        return way;
    }

    /// <summary>Stops at once.</summary>
    public void Reset()
    {
        (speed_, rest_, lastStep_) = (default, default, default);
        Dragging = Moved = IsDrag = false;
    }
}
