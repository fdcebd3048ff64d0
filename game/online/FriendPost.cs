using Noren.Host;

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

    /// <summary>The worker has thanked those who are gone, whatever becomes of the rest of the letter.</summary>
    private volatile bool hasThanked_;

    /// <summary>The game has medals that still lie on the server.</summary>
    private bool hasMedals_;

    /// <summary>When the next letter is due, and before when nothing is sent after a loss, by the steady clock.</summary>
    private long due_, rest_;

    private static Player Player => AppData.GetInstance().player_;

    /// <summary>Sends what is due. Called once an update of the main screen; answers the medals that have come in.</summary>
    public int Deliver()
    {
        long now = Machine.Clock.Monotonic;
        // The letter may have ended in the last update, just after this was asked.
        if (gone_.Length > 0 && ActionReplay.Keep(hasThanked_))
        {
            ForgetGuests();
        }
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
        if (hasMedals_)
        {
            hasMedals_ = false;
            int known = Player.helpMedals_;
            letter_ = Background.Run(() => TakeMedals(known));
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
        (gone_, hasThanked_) = ([.. Player.sendEscapeFriend_], false);
        letter_ = Background.Run(() => Exchange(shop, gone_));
    }

    private int Exchange(GameDataRecord? shop, FriendInfo[] gone)
    {
        if (shop != null)
        {
            ZanvoBase.ConnectGameData(shop);
        }
        Visits.Thank(gone, 1);
        hasThanked_ = gone.Length > 0;
        FriendData.GetInstance().RefreshFriendList();
        return Visits.CountHelpMedals();
    }

    /// <summary>Others may have sent more while the player was reading: those come first.</summary>
    private static int TakeMedals(int known)
    {
        int medals = Visits.CountHelpMedals();
        if (medals != known)
        {
            return medals;
        }
        Visits.TakeHelpMedals();
        return 0;
    }

    private void ForgetGuests()
    {
        hasThanked_ = false;
        Array.ForEach(gone_, friend => Player.sendEscapeFriend_.RemoveElement(friend));
        AppData.GetInstance().AutoSave();
    }

    /// <summary>
    /// The server gives the medals away only when the player has read of them and is back in town, where the answer is heard at once. Whoever closes the window
    /// before finds them next time, and gets none twice.
    /// </summary>
    /// <param name="medals">How many lie on the server.</param>
    /// <returns>How many of them are new.</returns>
    private int Arrive(int medals)
    {
        int known = Player.helpMedals_, more = medals < known ? medals : medals - known;
        if (more > 0)
        {
            Player.AddMedal(MyCoin.LOGTYPE_NET, more);
        }
        if (medals != known)
        {
            Player.helpMedals_ = medals;
            AppData.GetInstance().AutoSave();
        }
        hasMedals_ = medals > 0;
        return more;
    }
}
