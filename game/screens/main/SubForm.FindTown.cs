namespace form;

/// <summary>The town opens: behind a wave of tiles it takes the place of the head shop's street.</summary>
public partial class SubForm
{
    private const int TOWN_SIGN_WIDTH = 96;

    /// <summary>How far the view goes from the map's corner if the town has no gate.</summary>
    private const int WAY_INTO_TOWN = 400;

    internal static readonly Screen findTownScreen_ = new Screen<SubForm>(TYPE_FIND_MUSEUM)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.value1_ = 1, Update = form => form.ProFindTown(), Draw = (form, g) => form.DrawFindTown(g),
    };

    private bool ProFindTown()
    {
        if (++frame_ <= WaveFrames)
        {
            return true;
        }
        if (!IsCovering)
        {
            return Pop();
        }
        apdat_.player_.OpenFirstBranch();
        MapChange(Player.MAP_MODE_MUSEUM);
        LookAtTownGate();
        (frame_, value1_) = (0, 0);
        return true;
    }

    private static void LookAtTownGate()
    {
        var player = apdat_.player_;
        var gate = player.museumShopMap_.builds_.FirstOrDefault(chip => chip.building_.GetModel().type_ == ChipModel.TYPE_ENTRANCE);
        int[] cursor = player.GetCursor(), place = gate?.GetCellCenter() ?? [cursor[0] + WAY_INTO_TOWN, cursor[1] + WAY_INTO_TOWN];
        apdat_.frmGame_.SetCursor(place[0], place[1]);
    }

    private void DrawFindTown(Graphics g)
    {
        DrawTileWave(g, frame_, IsCovering);
        if (DrawBand(g, Palette.Amber[3], TOWN_SIGN_WIDTH, frame_, IsCovering) is { } x)
        {
            apdat_.resGame_.DrawSeb(g, x + TOWN_SIGN_WIDTH / 2, ViewHeight / 2, RESGAME_SEB_MAP_CHANGE_ICON_MUSEUM);
        }
        Lib.ClearAlpha(g);
    }
}
