#nullable enable
namespace form;

/// <summary>What a rally leaves: experience, prizes, guests who have heard of it, or the offer to try again.</summary>
internal sealed partial class RallyScreen
{
    private const int THIRD_LOSS = 3;

    private bool isTold_;

    /// <summary>The first two rallies are explained. True while somebody speaks.</summary>
    private bool TellHowItGoes()
    {
        if (isTold_)
        {
            return false;
        }
        isTold_ = true;
        if (!TellFirst(FixEvent.EV_FIRST_RALLY_START) && !TellFirst(FixEvent.EV_SECOND_RALLY_START))
        {
            Hub.eventList_[FixEvent.EV_RALLY_START].ExeEvent();
        }
        return true;
    }

    /// <summary>A victory against the odds teaches more; then those who cooked grow.</summary>
    private void ShowExperience()
    {
        if (Rally.IsBattle || Rally.prizeExp_ < 1)
        {
            return;
        }
        Show(SubForm.CreateAddExp((int)(Rally.prizeExp_ * (Rally.IsWon() ? Player.GetRallyWinRatio(grade) : 1))));
        if (Rally.IsWon())
        {
            Show(SubForm2.CreateClerkEventParamUp(Clerk.EVENT_RALLY));
        }
    }

    private void Settle()
    {
        Player.eventPrice_ = null;
        if (Rally.IsWon())
        {
            Hub.ResetRallyContinue();
        }
        if (!Rally.IsBattle && !Rally.IsWon() && IsOfferedAgain())
        {
            Close();
            Show(SubForm2.CreateRallyContinue(Rally.data_.id_));
            return;
        }
        if (!Rally.IsBattle && Rally.IsWon())
        {
            Celebrate(Rally.data_);
        }
        Hub.UpdateVolume();
        Hub.frmGame_.PlayBGM();
        Close();
        if (Rally.IsBattle && Rally.IsWon())
        {
            Show(SubForm.CreateDefeatRivalStore(Rally.data_.storeInfo_, true, grade));
        }
    }

    private static bool IsOfferedAgain()
    {
        Player.rallyLoseCount_++;
        return !TellFirst(FixEvent.EV_RALLY_FIRST_LOSE) && !(Player.rallyLoseCount_ == THIRD_LOSS && TellFirst(FixEvent.EV_RALLY_LOSE_3));
    }

    /// <summary>The prize is handed over, the next rally is drawn, and guests storm the player's shops.</summary>
    private void Celebrate(RallyData rally)
    {
        if (!TellFirst(FixEvent.EV_RALLY_FIRST_WIN))
        {
            Hub.eventList_[FixEvent.EV_RALLY_WIN].ExeEvent();
        }
        var prize = rally.CreatePrize();
        rally.winNum_++;
        rally.Shuffle();
        if (prize != null)
        {
            Show(prize);
        }
        Hub.eventList_[FixEvent.EV_RALLY_WIN_EFFECT].ExeEvent();
        foreach (object[] shop in Player.GetAllMapPlayerStore())
        {
            ((StoreInfo)shop[1]).ExeFever();
        }
    }
}
