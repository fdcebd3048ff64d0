namespace form;

/// <summary>What the clock of the game brings: the season's colours, morning and night, visitors, contests and the month's end.</summary>
public partial class GameForm
{
    private const int CONTEST_HOUR = 15;

    private long realTime_;

    private void ProgressTime(int seconds)
    {
        if (!apdat_.IsNightTime())
        {
            CountUsedItems();
        }
        int month = apdat_.Month, hour = apdat_.GetHour();
        if (!Player.PassTime(this, seconds))
        {
            return;
        }
        int newMonth = apdat_.Month, newHour = apdat_.GetHour();
        if (AppData.GetSeason(month) != AppData.GetSeason(newMonth))
        {
            apdat_.LoadSeason(AppData.GetSeason(newMonth));
            ResetOffscreen();
        }
        if (newHour != hour)
        {
            BeginHour(newHour);
        }
        foreach (Wish wish in apdat_.wishList_)
        {
            wish.Open(newMonth, newHour);
        }
        OpenContests(newMonth, newHour);
        if (newMonth != month)
        {
            reserveSave_ = true;
            Open(new ReportScreen(month));
        }
    }

    private void BeginHour(int hour)
    {
        // A day is long when much is cooked in it, and a machine may stop.
        reserveSave_ |= hour is 12 or 18;
        if (hour is 22 or 0)
        {
            // Lamps go out around the town, and its colour doesn't change any more.
            ResetOffscreen();
        }
        if (hour is not (7 or 23))
        {
            return;
        }
        // Nobody at a festival asks for the time.
        if (Player.fes_ == null)
        {
            apdat_.PlayJingle(hour == 7 ? RESSND_SE_MORNING : RESSND_SE_NIGHT);
            PlayBGM();
        }
        ResetOffscreen();
        if (hour == 7)
        {
            if (Player.defeatRival_ > 0)
            {
                Player.defeatRival_ = 0;
            }
            else if (Player.AddRivalStore() is { } arrival)
            {
                Push(arrival);
            }
        }
    }

    /// <summary>Entries in May and November, results a month later; the first year has only the later one.</summary>
    private void OpenContests(int month, int hour)
    {
        sbyte[] due = Player.yearEventFlag_;
        if (month is 1 or 7)
        {
            Array.Fill(due, Lib.NO);
        }
        bool secondYear = apdat_.Year > 1;
        if (hour != CONTEST_HOUR || month is 5 or 6 && !secondYear)
        {
            return;
        }
        int index = month is 5 or 11 ? 0 : month is 6 or 12 ? 1 : -1;
        if (index >= 0 && due[index] == Lib.NO)
        {
            due[index] = Lib.YES;
            Open(index == 0 ? new ContestSelectScreen() : new ContestResultScreen());
        }
    }

    private void CountUsedItems()
    {
        if (!SecondPassed(ref realTime_))
        {
            return;
        }
        for (int i = Player.useItem_.Size() - 1; i >= 0; i--)
        {
            if (--Player.useItem_.ElementAt(i)[1] < 0)
            {
                Player.useItem_.RemoveElementAt(i);
            }
        }
    }
}
