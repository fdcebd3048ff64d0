namespace form;

/// <summary>Medals that didn't fit the wallet wait here until some are spent.</summary>
public partial class SubForm
{
    internal static readonly Screen medalBankScreen_ = new Screen<SubForm>(TYPE_MEDAL_BANK)
    {
        Update = form => form.ProMedalBank(), Draw = (form, g) => form.DrawMedalBank(g),
    };

    /// <summary>The medals that fit the wallet now.</summary>
    private static int GetMedalsToTake()
    {
        var player = apdat_.player_;
        return Math.Clamp(player.GetMedalMaxNum() - player.GetMedalNum(), 0, player.medalBank_.Get());
    }

    private bool ProMedalBank()
    {
        formMan_.DrawAllForms();
        if (IsPushKeyRepeat(Canvas.KEY_UP) || IsPushKeyRepeat(Canvas.KEY_DOWN))
        {
            select_ = 1 - select_;
        }
        if (!IsPushSelect)
        {
            return !IsPushBack || Pop();
        }
        int medals = GetMedalsToTake();
        if (select_ == 0 && medals > 0)
        {
            apdat_.player_.medalBank_.Add(-medals);
            apdat_.player_.AddMedal(PlayerBase.MEDAL_ADD_GAME, medals);
        }
        return Pop();
    }

    private void DrawMedalBank(Graphics g)
    {
        int medals = GetMedalsToTake();
        string take = medals > 0 ? LT("<0>枚引落し", medals) : "引落せません";
        DrawSubCommandBox(g, LT("残り <0>枚", apdat_.player_.medalBank_.Get()), [take, "戻る"], select_, GameView.VALUE_SELECT);
        Lib.SetCenterOrigin(g, VIEW_SIZE, VIEW_SIZE);
        DrawMiniBox(g, 13, 46, 214);
        DrawMiddle(g, "あふれたメダルの保管庫", 17, 48, 206, 15, AppData.COLOR_FONT_BLACK);
        DrawMiniBox(g, 13, 170, 214);
        DrawMiddle(g, "消費してから受け取って下さい", 17, 172, 206, 15, AppData.COLOR_FONT_BLACK);
    }
}
