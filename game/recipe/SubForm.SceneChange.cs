namespace form;

/// <summary>Tiles cover the view, or uncover it, and tell which kitchen comes next.</summary>
public partial class SubForm
{
    private const int KITCHEN_SIGN_WIDTH = 97;

    internal static readonly Screen sceneChangeScreen_ = new Screen<SubForm>(TYPE_SCENE_CHANGE)
    {
        RightKey = AppData.SOFT_NONE, Update = form => form.ProSceneChange(), Draw = (form, g) => form.DrawSceneChange(g),
    };

    /// <summary>Covering, not uncovering.</summary>
    private bool IsCovering => value1_ != 0;

    private bool ProSceneChange()
    {
        frame_ += 2;
        return frame_ <= Diagonals + BAND_FRAMES || Pop();
    }

    private void DrawSceneChange(Graphics g)
    {
        DrawTileWave(g, frame_, IsCovering);
        if (DrawBand(g, Palette.Indigo[2], KITCHEN_SIGN_WIDTH, frame_, IsCovering) is { } x
            && Array.Find(CREATE_MENU, row => row[0] == KitchenOf(mode_)) is { } row)
        {
            DrawCreateButton(g, x, ViewHeight / 2 - 22, row, false, -1);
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
