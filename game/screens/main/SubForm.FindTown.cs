namespace form;

/// <summary>The town opens: behind a wave of tiles it takes the place of the head shop's street.</summary>
public partial class SubForm
{
    /// <summary>How far the view goes from the map's corner if the town has no gate.</summary>
    private const int WAY_INTO_TOWN = 400;

    /// <summary>Covering, not uncovering.</summary>
    private bool IsCovering => value1_ != 0;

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
        int[] corner = apdat_.player_.GetCursor();
        apdat_.frmGame_.SetCursor(corner[0] + WAY_INTO_TOWN, corner[1] + WAY_INTO_TOWN);
        LookAt(apdat_.player_.museumShopMap_.builds_.Where(chip => chip.building_.GetModel().type_ == ChipModel.TYPE_ENTRANCE).Take(1));
    }

    private void DrawFindTown(Graphics g)
    {
        DrawTileWave(g, frame_, IsCovering);
        var sign = apdat_.resGame_.seb[RESGAME_SEB_MAP_CHANGE_ICON_MUSEUM].GetBRect(0);
        if (DrawBand(g, Palette.Amber[3], sign.Width, frame_, IsCovering) is { } x)
        {
            apdat_.resGame_.DrawSeb(g, x - sign.X, (ViewHeight - sign.Height) / 2 - sign.Y, RESGAME_SEB_MAP_CHANGE_ICON_MUSEUM);
        }
        Lib.ClearAlpha(g);
    }
}
