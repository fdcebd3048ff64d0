namespace form;

/// <summary>What friends have played has earned medals.</summary>
internal sealed class PlayBonusScreen : FriendBonusScreen
{
    private static ref int Minutes => ref Friends.friSave_.ints[FriendData.FRISAVEI_MINUTE_DIFF];

    protected override string News => LT("フレンドから <0>時間<1>分 取得<br>お祝いのメダルが<2>枚あります", $"{Minutes / 60}\t{Minutes % 60}\t{Friends.GetPlayBonus()}");

    protected override void Leave() => Friends.alreadyCheckPlayTimeBonus_ = true;

    protected override void Take()
    {
        int medals = Friends.GetPlayBonus();
        Minutes = 0;
        Friends.PlayBonus(medals);
        Show(new EventScreen(LT("メダル<0>枚<br>入手できました。", medals)));
    }
}
