#nullable enable
namespace form;

/// <summary>New friends bring medals. The player can take them at once or another day.</summary>
internal sealed class NewFriendScreen : Screen
{
    private const int TAKE = 0;

    private static readonly string[] answers_ = ["受け取る", "また次回"];

    private readonly Choice buttons_ = new(2);
    private string news_ = "";

    private static FriendData Friends => FriendData.GetInstance();

    protected override void Begin() => news_ = LT(
        "フレンドが<0>人増えました!<br>お祝いのメダルが<1>枚あります", $"{Friends.newFriendList_.Size()}\t{Friends.newFriendList_.Size() * Friends.PLAY_NEW_FRIEND_BONUS}");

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
            Friends.alreadyCheckNewFriendBonus_ = true;
            return;
        }
        // The last one that opens is seen last.
        foreach (var friend in Friends.TakeNewFriends())
        {
            Friends.PlayBonus(Friends.PLAY_NEW_FRIEND_BONUS);
            Show(SubForm.MakeEvent(SubForm.EVENT_HAPPY, LT("<0>さんが<br>フレンドになりました!<br>メダル+<1>", $"{friend.name_}\t{Friends.PLAY_NEW_FRIEND_BONUS}"), ""));
        }
        ZanvoBase.GetInstance().SaveAll();
    }

    protected override void Draw(Graphics g) => Question(g, news_, buttons_, answers_);
}
