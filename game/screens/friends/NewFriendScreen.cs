namespace form;

/// <summary>New friends bring medals.</summary>
internal sealed class NewFriendScreen : FriendBonusScreen
{
    protected override string News => LT(
        "フレンドが<0>人増えました!<br>お祝いのメダルが<1>枚あります", $"{Friends.newFriendList_.Size()}\t{Friends.newFriendList_.Size() * Friends.PLAY_NEW_FRIEND_BONUS}");

    protected override void Leave() => Friends.alreadyCheckNewFriendBonus_ = true;

    protected override void Take()
    {
        Friends.friSave_.ints[FriendData.FRISAVEI_NEW_FRIEND_COUNT]++;
        // The last one that opens is seen last.
        foreach (var friend in Friends.TakeNewFriends())
        {
            Friends.PlayBonus(Friends.PLAY_NEW_FRIEND_BONUS);
            Show(new EventScreen(LT("<0>さんが<br>フレンドになりました!<br>メダル+<1>", $"{friend.name_}\t{Friends.PLAY_NEW_FRIEND_BONUS}")));
        }
    }
}
