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

    /// <summary>
    /// All that the rally changes happens as it ends. What tells of it lies below the arena and is read later; stories wait for the town, and so does
    /// a beaten rival.
    /// </summary>
    private void Settle()
    {
        if (Rally.data_.storeInfo_ is { } shop)
        {
            if (Rally.IsWon())
            {
                shop.Rival.BeatenWith = grade;
            }
            else
            {
                Hub.StartFirst(FixEvent.EV_RIVAL_FIRST_LOSE);
            }
            return;
        }
        if (Rally.prizeExp_ > 0)
        {
            Follow(new ExperienceScreen((int)(Rally.prizeExp_ * (Rally.IsWon() ? Player.GetRallyWinRatio(grade) : 1))));
        }
        if (Rally.IsWon())
        {
            Celebrate(Rally.data_);
        }
        else if (IsOfferedAgain())
        {
            Hub.save_.ints[AppData.SAVEI_RALLY_INDEX] = Rally.data_.id_;
        }
        else
        {
            // Also if this attempt was bought.
            Hub.ResetRallyContinue();
        }
    }

    /// <summary>The main screen offers it, and again until the player has decided.</summary>
    private static bool IsOfferedAgain()
    {
        Player.rallyLoseCount_++;
        return !Hub.StartFirst(FixEvent.EV_RALLY_FIRST_LOSE) && !(Player.rallyLoseCount_ == THIRD_LOSS && Hub.StartFirst(FixEvent.EV_RALLY_LOSE_3));
    }

    /// <summary>Those who cooked have learned, the prize is the player's, the next rally is drawn, and guests storm his shops.</summary>
    private void Celebrate(RallyData rally)
    {
        Hub.ResetRallyContinue();
        if (Rally.prizeExp_ > 0)
        {
            Follow(EventGrowthScreen.After(Clerk.EVENT_RALLY));
        }
        if (!Hub.StartFirst(FixEvent.EV_RALLY_FIRST_WIN))
        {
            Hub.StartEvent(FixEvent.EV_RALLY_WIN);
        }
        if (rally.CreatePrize() is { } prize)
        {
            Follow(prize);
        }
        rally.winNum_++;
        rally.Shuffle();
        Hub.StartEvent(FixEvent.EV_RALLY_WIN_EFFECT);
        foreach (object[] shop in Player.GetAllMapPlayerStore())
        {
            ((StoreInfo)shop[1]).ExeFever();
        }
    }
}
