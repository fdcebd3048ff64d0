/*
 * Plays one half of a change of scene without waiting for a key: each update moves frame_ on, and
 * the drawing places tiles, band and sign by that frame and by IsCovering.
 */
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
        // The || reaches Pop only once frame_ has passed the sum, so the form stays until then and
        // closes itself.
        return frame_ <= Diagonals + BAND_FRAMES || Pop();
    }

    private void DrawSceneChange(Graphics g)
    {
        DrawTileWave(g, frame_, IsCovering);
        if (DrawBand(g, Palette.Indigo[2], KITCHEN_SIGN_WIDTH, frame_, IsCovering) is { } x)
        {
            DrawCreateButton(g, x, ViewHeight / 2 - 22, CREATE_MENU[mode_], false, -1);
        }
        Lib.ClearAlpha(g);
    }
}
