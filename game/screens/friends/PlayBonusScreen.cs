#nullable enable
namespace form;

/// <summary>What friends have played has earned medals. The player can take them at once or another day.</summary>
internal sealed class PlayBonusScreen : Screen
{
    private const int TAKE = 0;

    private static readonly string[] answers_ = ["受け取る", "また次回"];

    private readonly Choice buttons_ = new(2);
    private string news_ = "";

    private static FriendData Friends => FriendData.GetInstance();

    private static ref int Minutes => ref Friends.friSave_.ints[FriendData.FRISAVEI_MINUTE_DIFF];

    protected override void Begin() => news_ = LT("ﾌﾚﾝﾄﾞから <0>時間<1>分 取得<br>お祝いのメダルが<2>枚あります", $"{Minutes / 60}\t{Minutes % 60}\t{Friends.GetPlayBonus()}");

    protected override void Update()
    {
        buttons_.Move(answers_.Length);
        if (!buttons_.IsPressed && !Back)
        {
            return;
        }
        bool takes = buttons_.Current == TAKE && !Back;
        Close();
        if (!takes)
        {
            Friends.alreadyCheckPlayTimeBonus_ = true;
            return;
        }
        int medals = Friends.GetPlayBonus();
        Minutes = 0;
        Friends.PlayBonus(medals);
        Show(SubForm.MakeEvent(SubForm.EVENT_HAPPY, LT("メダル<0>枚<br>入手できました。", medals), ""));
        ZanvoBase.GetInstance().SaveAll();
    }

    protected override void Draw(Graphics g) => Question(g, news_, buttons_, answers_);
}
