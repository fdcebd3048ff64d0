namespace form;

/// <summary>As long as it lasts, things are drawn by their places on a map, and show where and as large as its camera sees them.</summary>
internal readonly ref struct MapView : IDisposable
{
    private const int SEA_WIDTH = 240, SEA_HEIGHT = 160, DRIFT = 40;

    private readonly Graphics g_;
    private readonly MapCamera camera_;
    private readonly float scale_;

    /// <param name="place">Where the map is on the screen.</param>
    public MapView(Area place, MapCamera camera)
    {
        (g_, camera_, scale_) = (place.G, camera, place.G.GetScale());
        camera.SetView(place.Width, place.Height);
        place.Clip();
        g_.Scale(scale_ * camera.scale_ / 100);
        g_.PushOrigin(place.X * 100f / camera.scale_ - camera.camX_, place.Y * 100f / camera.scale_ - camera.camY_, false);
    }

    public void Dispose()
    {
        g_.PopOrigin();
        g_.Scale(scale_);
        g_.PopClip();
    }

    /// <summary>The cloth below the land, whose scales drift slowly.</summary>
    public void DrawSea(int frame)
    {
        int right = camera_.camX_ + camera_.Width, bottom = camera_.camY_ + camera_.Height;
        for (int y = camera_.camY_ - Wrap(camera_.camY_, SEA_HEIGHT); y < bottom; y += SEA_HEIGHT)
        {
            for (int x = camera_.camX_ - Wrap(camera_.camX_ - frame / DRIFT, SEA_WIDTH); x < right; x += SEA_WIDTH)
            {
                AppData.GetInstance().resSugorokuParts_.DrawSeb(g_, x, y, RESSUGOROKU_PARTS_SEA);
            }
        }
    }

    private static int Wrap(int value, int period) => (value % period + period) % period;
}
