namespace form;

/// <summary>Medals that didn't fit the wallet wait here until some are spent.</summary>
internal sealed class MedalVaultScreen() : Screen(SubForm.TYPE_MEDAL_BANK)
{
    private readonly Choice buttons_ = new();
    private string text_ = "";
    private string[] captions_ = [];

    /// <summary>The medals that fit the wallet now.</summary>
    private static int CountToTake()
    {
        var player = Hub.player_;
        return Math.Clamp(player.GetMedalMaxNum() - player.GetMedalNum(), 0, player.medalBank_.Get());
    }

    protected override void Begin()
    {
        int medals = CountToTake();
        text_ = LT("あふれたメダルの保管庫<br>残り <0>枚", Hub.player_.medalBank_.Get());
        captions_ = medals > 0 ? [LT("<0>枚受け取る", medals), "戻る"] : ["戻る"];
    }

    protected override void Update()
    {
        buttons_.Move(captions_.Length);
        bool isPressed = buttons_.IsPressed;
        if (isPressed && buttons_.Current == 0 && CountToTake() is > 0 and var medals)
        {
            Hub.player_.medalBank_.Add(-medals);
            Hub.player_.AddMedal(PlayerBase.MEDAL_ADD_GAME, medals);
        }
        if (isPressed || Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g) => Question(g, text_, buttons_, captions_);
}
