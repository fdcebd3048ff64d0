namespace form;

/// <summary>Dragging, zooming and tapping a map that a camera looks at.</summary>
internal sealed class MapTouch
{
    private readonly DragGlide glide_ = new();

    /// <summary>The map follows a finger.</summary>
    public bool IsDrag => glide_.IsDrag;

    /// <summary>Follows a touch; the place of the map that was tapped, or null.</summary>
    /// <param name="top">Where the map's picture begins.</param>
    public (int X, int Y)? Follow(TouchEvent e, MapCamera camera, int top)
    {
        bool dragged = glide_.IsDrag;
        var (dx, dy) = glide_.Follow(e);
        switch (e.type)
        {
            case TouchEvent.TYPE_GRID_DRAG when glide_.IsDrag:
                camera.Drag(dx, dy);
                break;
            case TouchEvent.TYPE_PINCH:
                camera.Pinch(e.pinch, e.x, e.y - top);
                break;
            case TouchEvent.TYPE_UP when !dragged:
                glide_.Reset();
                break;
            case TouchEvent.TYPE_CLICK when !dragged:
                return camera.PlaceAt(e.x, e.y - top);
        }
        return null;
    }

    /// <summary>Lets the map glide on after a flick. Called once a frame.</summary>
    public void Glide(MapCamera camera)
    {
        var (x, y) = glide_.Glide();
        if (x != 0 || y != 0)
        {
            camera.Drag(x, y);
        }
    }
}
