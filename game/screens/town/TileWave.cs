namespace form;

/// <summary>A wave of tiles that covers the view from the upper left corner, and uncovers it, and a band that tells what comes next.</summary>
internal static class TileWave
{
    private const int FADE = 5, BAND_FRAMES = 10, BAND_HEIGHT = 30;

    /// <summary>After so many frames the last tile has come or gone.</summary>
    public static int Frames => (GameView.GetInstance().GetGameWidth() + GameView.GetInstance().GetGameHeight()) / Size + 1 + FADE;

    private static ResourceManager Pictures => AppData.GetInstance().resWindow_;

    private static int Size => Pictures.seb[RESWINDOW_SEB_MOVE_SHOP_BACK].GetBRect(0).Width;

    public static void Draw(Area view, int frame, bool covers)
    {
        int size = Size;
        for (int y = 0; y * size < view.Height; y++)
        {
            for (int x = 0; x * size < view.Width; x++)
            {
                int age = Math.Clamp(frame - x - y, 0, FADE), alpha = Graph.Easing(0, 255, FADE, covers ? age : FADE - age, 100);
                if (alpha > 0)
                {
                    Lib.SetAlpha(view.G, alpha);
                    Pictures.DrawSeb(view.G, x * size, y * size, RESWINDOW_SEB_MOVE_SHOP_BACK);
                }
            }
        }
        Lib.ClearAlpha(view.G);
    }

    /// <summary>Draws the band over the tiles, and leaves its opacity set for the sign that slides in on it.</summary>
    /// <returns>The left edge of the sign, or null when the band is gone.</returns>
    public static int? DrawBand(Area view, int color, int signWidth, int frame, bool covers)
    {
        int width = covers ? Graph.Easing(0, view.Width, BAND_FRAMES, frame, 10) : view.Width, alpha = covers ? 255 : Graph.Easing(255, 0, BAND_FRAMES, frame, 100);
        if (alpha == 0)
        {
            return null;
        }
        Lib.FillAlpha(view.G, true, color, 0, view.Height / 2 - BAND_HEIGHT / 2, width, BAND_HEIGHT, alpha);
        Lib.SetAlpha(view.G, alpha);
        int place = (view.Width - signWidth) / 2;
        return covers ? Graph.Easing(-signWidth, place, BAND_FRAMES, frame, 100) : place;
    }
}
