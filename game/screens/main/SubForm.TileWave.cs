namespace form;

/// <summary>A wave of tiles that covers the view from the upper left corner, and uncovers it, and a band that tells what comes next.</summary>
public partial class SubForm
{
    private const int TILE_FADE = 5, BAND_FRAMES = 10, BAND_HEIGHT = 30;

    private static int ViewWidth => GameView.GetInstance().GetGameWidth();

    private static int ViewHeight => GameView.GetInstance().GetGameHeight();

    private static int TileSize => apdat_.resWindow_.seb[RESWINDOW_SEB_MOVE_SHOP_BACK].GetBRect(0).Width;

    private static int Diagonals => (ViewWidth + ViewHeight) / TileSize + 1;

    /// <summary>After so many frames the last tile has come or gone.</summary>
    private static int WaveFrames => Diagonals + TILE_FADE;

    private static void DrawTileWave(Graphics g, int frame, bool covering)
    {
        int size = TileSize;
        for (int y = 0; y * size < ViewHeight; y++)
        {
            for (int x = 0; x * size < ViewWidth; x++)
            {
                int age = Math.Clamp(frame - x - y, 0, TILE_FADE);
                int alpha = Graph.Easing(0, 255, TILE_FADE, covering ? age : TILE_FADE - age, 100);
                if (alpha > 0)
                {
                    Lib.SetAlpha(g, alpha);
                    apdat_.resWindow_.DrawSeb(g, x * size, y * size, RESWINDOW_SEB_MOVE_SHOP_BACK);
                }
            }
        }
        Lib.ClearAlpha(g);
    }

    /// <summary>Draws the band over the tiles, and leaves its opacity set for the sign that slides in on it.</summary>
    /// <returns>The left edge of the sign, or null when the band is gone.</returns>
    private static int? DrawBand(Graphics g, int color, int signWidth, int frame, bool covering)
    {
        int width = covering ? Graph.Easing(0, ViewWidth, BAND_FRAMES, frame, 10) : ViewWidth;
        int alpha = covering ? 255 : Graph.Easing(255, 0, BAND_FRAMES, frame, 100);
        if (alpha == 0)
        {
            return null;
        }
        Lib.FillAlpha(g, true, color, 0, ViewHeight / 2 - BAND_HEIGHT / 2, width, BAND_HEIGHT, alpha);
        Lib.SetAlpha(g, alpha);
        int place = (ViewWidth - signWidth) / 2;
        return covering ? Graph.Easing(-signWidth, place, BAND_FRAMES, frame, 100) : place;
    }
}
