namespace form;

/// <summary>What can be done about a drive as a whole: its settings, and giving up.</summary>
internal sealed class BoardMenuScreen : Screen
{
    private const int SETTINGS = 0, RETIRE = 1, ON = 2;

    private readonly Choice rows_ = new() { Current = ON };
    private readonly string[] captions_ = ["スゴロク設定", "リタイア", "走りつづける"];

    /// <summary>In medals, until the player has bought that there is something to set.</summary>
    private static int Price =>
        Hub.CheckMedalItem(MedalItem.TYPE_SUGOROKU_CONFIG) ? 0 : Array.Find(Hub.medalList_, item => item.type_ == MedalItem.TYPE_SUGOROKU_CONFIG)!.GetPrice();

    protected override Choice Selected => rows_;

    protected override void Begin() => Form.select_ = ON;

    protected override void Update()
    {
        rows_.Move(captions_.Length);
        if (Back || rows_.IsPressed && rows_.Current == ON)
        {
            Close();
        }
        else if (rows_.IsPressed && rows_.Current == SETTINGS)
        {
            Show(Price == 0 ? new BoardSettingsScreen() : new MedalShopScreen(MedalItem.TYPE_SUGOROKU_CONFIG));
        }
        else if (rows_.IsPressed)
        {
            string question = LT("リタイアしますか<br><co=255,0,0>スタミナは戻りません</co>");
            Ask(Hub.player_.sugoroku_!.PlayersCar.salesCount_ > 0 ? question + "<br>" + LT("売れた分のお金も入りません") : question, Retire, focus: 1);
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Box(g, "すごろく", 150, 116);
        for (int i = 0; i < captions_.Length; i++)
        {
            var button = page.Cell(i, 1, captions_.Length).Item(rows_, i).Button(captions_[i]);
            if (i == SETTINGS && Price is > 0 and var medals)
            {
                var price = button.Right(28).Inset(0, 0, 6, 3);
                price.Left(14, out price).Icon(Icon.Medal);
                price.Number(medals);
            }
        }
    }

    private void Retire()
    {
        Hub.player_.sugoroku_ = null;
        Close();
    }
}
