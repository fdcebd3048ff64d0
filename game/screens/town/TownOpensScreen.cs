namespace form;

/// <summary>The town opens: behind a wave of tiles it takes the place of the head shop's street.</summary>
internal sealed class TownOpensScreen : Screen
{
    /// <summary>How far the view goes from the map's corner if the town has no shop.</summary>
    private const int WAY_INTO_TOWN = 400;

    private bool covers_ = true;
    private int frame_;

    public TownOpensScreen() : base(SubForm.TYPE_FIND_MUSEUM) => RightKey = AppData.SOFT_NONE;

    internal override bool IsScene => true;

    protected override void Update()
    {
        if (++frame_ <= TileWave.Frames)
        {
            return;
        }
        if (!covers_)
        {
            Close();
            return;
        }
        var player = Hub.player_;
        player.OpenFirstBranch();
        Hub.frmGame_.ShowMap(Player.MAP_MODE_MUSEUM);
        int[] corner = player.GetCursor();
        Hub.frmGame_.SetCursor(corner[0] + WAY_INTO_TOWN, corner[1] + WAY_INTO_TOWN);
        Hub.frmGame_.LookAt(player.museumShopMap_.stores_.Take(1).SelectMany(shop => shop.chips_).SelectMany(row => row));
        (frame_, covers_) = (0, false);
        Hub.PlayFanfare(RESSND_SE_YOROKOBI);
    }

    protected override void Draw(Graphics g)
    {
        var view = View(g);
        TileWave.Draw(view, frame_, covers_);
        var sign = Hub.resGame_.seb[RESGAME_SEB_MAP_CHANGE_ICON_MUSEUM].GetBRect(0);
        if (TileWave.DrawBand(view, Palette.Amber[3], sign.Width, frame_, covers_) is { } x)
        {
            Hub.resGame_.DrawSeb(g, x - sign.X, (view.Height - sign.Height) / 2 - sign.Y, RESGAME_SEB_MAP_CHANGE_ICON_MUSEUM);
        }
        Lib.ClearAlpha(g);
    }
}
