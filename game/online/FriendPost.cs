namespace game;

/// <summary>
/// Letters that go out and come in while the player plays: his own shop for others to see, thanks for guests who have left, what his shop has
/// earned in other towns, and who has become a friend or asks for it. One is on its way at a time, and nobody waits for it.
/// </summary>
public sealed class FriendPost
{
    /// <summary>Milliseconds after which the next letter goes out, or one that was lost is sent again.</summary>
    private const long WRITE_AGAIN = 5 * 60_000, TRY_AGAIN = 5 * 60_000;

    private Task<int>? letter_;
    private FriendInfo[] gone_ = [];

    /// <summary>When the next letter is due, and before when nothing is sent after a loss.</summary>
    private long due_, rest_;

    private static Player Player => AppData.GetInstance().player_;

    /// <summary>Sends what is due. Called once an update of the main screen; answers the medals that have come in.</summary>
    public int Deliver()
    {
        long now = JSystem.CurrentTimeMillis();
        if (letter_ is { } answer && ActionReplay.HasEnded(answer))
        {
            letter_ = null;
            if (!answer.IsCompletedSuccessfully)
            {
                rest_ = now + TRY_AGAIN;
                return 0;
            }
            due_ = now + WRITE_AGAIN;
            return Arrive(answer.Result);
        }
        bool waits = letter_ != null || now < rest_ || now < due_ && Player.sendEscapeFriend_.IsEmpty();
        if (!waits && FriendData.GetInstance().CheckRegistFriend() && Player.CheckEventFlag(Player.FLAG_INVITATION_FRIEND))
        {
            Send(Visits.DescribeMyShop());
        }
        return 0;
    }

    private void Send(GameDataRecord? shop)
    {
        gone_ = [.. Player.sendEscapeFriend_];
        letter_ = Task.Run(() => Exchange(shop, gone_));
    }

    private static int Exchange(GameDataRecord? shop, FriendInfo[] gone)
    {
        if (shop != null)
        {
            ZanvoBase.ConnectGameData(shop);
        }
        Visits.Thank(gone, 1);
        FriendData.GetInstance().RefreshFriendList();
        return Visits.CollectHelpMedals();
    }

    private int Arrive(int medals)
    {
        Array.ForEach(gone_, friend => Player.sendEscapeFriend_.RemoveElement(friend));
        if (medals > 0)
        {
            Player.AddMedal(MyCoin.LOGTYPE_NET, medals);
        }
        if (medals > 0 || gone_.Length > 0)
        {
            AppData.GetInstance().AutoSave();
        }
        return medals;
    }
}
