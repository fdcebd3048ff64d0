namespace game;

/// <summary>What of a map shows, and how large. All places are pixels of the map, whose cursor the camera keeps in its middle.</summary>
public sealed class MapCamera(SeenMap map)
{
    /// <summary>The cursor stays so far from the map's right and lower edge.</summary>
    private const int EDGE = 6;

    /// <summary>In percent.</summary>
    public int scale_ = 100;

    /// <summary>The upper left corner of what shows.</summary>
    public int camX_, camY_;

    private (int Width, int Height) view_;
    private readonly Zoom zoom_ = new();

    /// <summary>How much of the map shows.</summary>
    public int Width => view_.Width * 100 / scale_;

    public int Height => view_.Height * 100 / scale_;

    /// <summary>Fits the picture on the screen, whose size may change at any time.</summary>
    public void SetView(int width, int height)
    {
        if (view_ != (width, height))
        {
            view_ = (width, height);
            SetCursor(map.curX_, map.curY_);
        }
    }

    /// <summary>Moves the cursor to a place and looks there.</summary>
    public void SetCursor(float x, float y)
    {
        map.curX_ = Limit((int)x, map.viewX_, map.viewX_ + map.viewW_ - EDGE);
        map.curY_ = Limit((int)y, map.viewY_, map.viewY_ + map.viewH_ - EDGE);
        MoveTo((int)x - Width / 2, (int)y - Height / 2);
    }

    /// <summary>Moves the picture, and the cursor into its middle.</summary>
    public void SetCameraPosition(int x, int y)
    {
        MoveTo(x, y);
        SetCursor(camX_ + Width / 2, camY_ + Height / 2);
    }

    /// <summary>Zooms around the middle.</summary>
    public void SetScale(int scale) => SetScale(scale, view_.Width / 2, view_.Height / 2);

    /// <summary>Zooms around a place of the view, which goes on showing the same.</summary>
    private void SetScale(int scale, int x, int y)
    {
        scale = Math.Clamp(scale, Zoom.LEAST, Zoom.MOST);
        if (scale != scale_)
        {
            var (mapX, mapY) = PlaceAt(x, y);
            scale_ = scale;
            SetCameraPosition(mapX - x * 100 / scale, mapY - y * 100 / scale);
        }
    }

    /// <summary>Moves the picture along with a finger.</summary>
    /// <param name="dx">The finger's way on the screen.</param>
    public void Drag(int dx, int dy)
    {
        var (x, y) = zoom_.Drag(scale_, dx, dy);
        SetCameraPosition(camX_ - x, camY_ - y);
    }

    /// <summary>Zooms by what two fingers or the wheel have moved.</summary>
    /// <param name="x">Where in the view, as the next.</param>
    public void Pinch(int change, int x, int y) => SetScale(zoom_.Pinch(scale_, change), x, y);

    /// <summary>The place of the map that is seen at a place of the view.</summary>
    public (int X, int Y) PlaceAt(int x, int y) => (camX_ + x * 100 / scale_, camY_ + y * 100 / scale_);

    private void MoveTo(int x, int y)
    {
        camX_ = Limit(x, map.viewX_, map.viewX_ + map.viewW_ - Width);
        camY_ = Limit(y, map.viewY_, map.viewY_ + map.viewH_ - Height);
    }

    /// <summary>A map that is smaller than the view lies in its middle.</summary>
    internal static int Limit(int value, int low, int high) => high < low ? (low + high) / 2 : Math.Clamp(value, low, high);
}
