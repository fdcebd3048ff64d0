namespace game;

/// <summary>The places are named from the last to the first.</summary>
public partial class Rally
{
    /// <summary>Ticks before the first place is named, between two, before the last two, and until all is over.</summary>
    private const int FIRST_PAUSE = 11, PAUSE = 20, BREATH = AppData.DRUMROLL_TIME + 1, END = 11;

    private int named_, wait_ = FIRST_PAUSE;
    private bool isBreathHeld_;

    private bool NamePlaces()
    {
        if (--wait_ > 0)
        {
            return true;
        }
        int left = team_.Count - named_;
        if (left == 0)
        {
            return false;
        }
        if (left > 2)
        {
            Name();
            wait_ = PAUSE;
        }
        else if (!isBreathHeld_)
        {
            (isBreathHeld_, wait_) = (true, BREATH);
            Audience?.HoldsBreath();
        }
        else
        {
            while (named_ < team_.Count)
            {
                Name();
            }
            wait_ = END;
        }
        return true;
    }

    /// <summary>Who has as many points as the first is the first, if it is the player.</summary>
    private void SettleTie()
    {
        if (rankList_ is [var first, var second, ..] && second.IsPlayer() && first.point_ == second.point_)
        {
            (rankList_[0], rankList_[1]) = (second, first);
            (second.rank_, first.rank_) = (0, 1);
        }
    }

    private void Name()
    {
        var team = rankList_[^++named_];
        team.IsNamed = true;
        if (!team.IsPlayer() && team.rank_ > GetPlayerTeam().rank_ && !IsBattle)
        {
            LearnFrom();
        }
        Audience?.Names(team);
    }

    /// <summary>A beaten rival leaves experience; all of it only to the winner.</summary>
    private void LearnFrom()
    {
        int exp = Lib.GetRatioValue(data_.rivalExp_, 80, 120) / data_.rivals_.Length;
        prizeExp_ += IsWon() ? exp : Math.Max(exp * 10 / 25, 5);
    }
}
