namespace form;

/// <summary>From now on other players can open their shops on the plot beside the player's: the view flies there and back.</summary>
internal sealed class OpenPlotScreen() : StreetScene(SubForm.TYPE_OPEN_FRIEND)
{
    private const int TELLS = 0, DONE = 1;

    private const int LOOK = 10;

    private int part_;

    protected override ShopMap Map => Player.mainShopMap_;

    protected override IEnumerable<ShopChip> Ground => Map.mapchips_.SelectMany(row => row).Where(chip => chip.baseType_ == ShopChip.BASE_TYPE_FRIEND_AREA);

    protected override void Play()
    {
        if (part_ == DONE)
        {
            Return();
        }
        else if (Frame == LOOK)
        {
            Player.EventFlagOn(Player.FLAG_INVITATION_FRIEND);
            Show(new EventScreen("フレンドのお店を<br>よべるようになりました"));
            part_ = DONE;
        }
    }

    protected override void DrawScene(Graphics g, int x, int y)
    {
    }
}
