namespace form;

/// <summary>Tiles cover the view from the upper left corner, or uncover it, and tell which kitchen comes next.</summary>
public partial class SubForm
{
    private const int TILE_FADE = 5, BAND_FRAMES = 10, BAND_HEIGHT = 30;

    internal static readonly Screen sceneChangeScreen_ = new Screen<SubForm>(TYPE_SCENE_CHANGE)
    {
        RightKey = AppData.SOFT_NONE, Update = form => form.ProSceneChange(), Draw = (form, g) => form.DrawSceneChange(g),
    };

    /// <summary>Covering, not uncovering.</summary>
    private bool IsCovering => value1_ != 0;

    private static int TileSize => apdat_.resWindow_.seb[RESWINDOW_SEB_MOVE_SHOP_BACK].GetBRect(0).Width;

    private static int Diagonals => (ViewWidth + ViewHeight) / TileSize + 1;

    private static int ViewWidth => GameView.GetInstance().GetGameWidth();

    private static int ViewHeight => GameView.GetInstance().GetGameHeight();

    private bool ProSceneChange()
    {
        frame_ += 2;
        return frame_ <= Diagonals + BAND_FRAMES || Pop();
    }

    private void DrawSceneChange(Graphics g)
    {
        int size = TileSize;
        for (int y = 0; y * size < ViewHeight; y++)
        {
            for (int x = 0; x * size < ViewWidth; x++)
            {
                int age = Math.Clamp(frame_ - x - y, 0, TILE_FADE);
                int alpha = Graph.Easing(0, 255, TILE_FADE, IsCovering ? age : TILE_FADE - age, 100);
                if (alpha > 0)
                {
                    Lib.SetAlpha(g, alpha);
                    apdat_.resWindow_.DrawSeb(g, x * size, y * size, RESWINDOW_SEB_MOVE_SHOP_BACK);
                }
            }
        }
        Lib.ClearAlpha(g);
        DrawNextKitchen(g);
    }

    private void DrawNextKitchen(Graphics g)
    {
        int middle = ViewHeight / 2, place = (ViewWidth - 97) / 2;
        int width = IsCovering ? Graph.Easing(0, ViewWidth, BAND_FRAMES, frame_, 10) : ViewWidth;
        int alpha = IsCovering ? 255 : Graph.Easing(255, 0, BAND_FRAMES, frame_, 100);
        if (alpha == 0)
        {
            return;
        }
        Lib.FillAlpha(g, true, Palette.Indigo[2], 0, middle - 15, width, BAND_HEIGHT, alpha);
        Lib.SetAlpha(g, alpha);
        int x = IsCovering ? Graph.Easing(-97, place, BAND_FRAMES, frame_, 100) : place;
        if (Array.Find(CREATE_MENU, row => row[0] == KitchenOf(mode_)) is { } row)
        {
            DrawCreateButton(g, x, middle - 22, row, false, -1);
        }
        Lib.ClearAlpha(g);
    }

    private static int KitchenOf(int mode) => mode switch
    {
        SCENE_CHANGE_MODE_NOODLES => TYPE_COOK_NOODLES_2,
        SCENE_CHANGE_MODE_SOUP => TYPE_COOK_SOUP_2,
        SCENE_CHANGE_MODE_RAMEN => TYPE_COOK_RAMEN_2,
        _ => TYPE_EDIT_TOPPING_2,
    };
}
