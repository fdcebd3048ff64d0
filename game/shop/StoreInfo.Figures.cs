namespace game;

/// <summary>The money of this month and the last twelve, and what the shop is worth in contests.</summary>
public partial class StoreInfo
{
    public long monthlyIncome_, monthlyCostRamen_, monthlyCostClerk_;
    public int monthlyGuestNum_;

    /// <summary>The same by month of the year.</summary>
    public long[] oldMonthlyIncome_ = new long[12], oldMonthlyCostRamen_ = new long[12], oldMonthlyCostClerk_ = new long[12];
    public int[] oldMonthlyGuestNum_ = new int[12];

    /// <summary>A guest with this score gives all the stars that there are.</summary>
    private const int FULL_SCORE = 100;

    /// <summary>The scores of this month's guests so far: their sum and how many there were.</summary>
    private (int Sum, int Count) scores_;

    /// <summary>The shop's funds, what they can reach, and what they were before the last month ended.</summary>
    public int escapeMoney_, escapeMoneyMax_, escapeMoneyTmp_;

    /// <summary>What the shop costs a month.</summary>
    public int oneDayMoneyMax_;

    /// <summary>
    /// Somebody is paid in a branch, and nobody was before this month. It may have opened in the evening, and owes the whole month's pay all the same:
    /// its funds bear that from the next month on.
    /// </summary>
    public bool IsInFirstMonth => IsPlayerStore() && monthlyCostClerk_ > 0 && Array.TrueForAll(oldMonthlyCostClerk_, static pay => pay == 0);

    /// <summary>What this month's guests think, in tenths from 10 to 50; 0 before anybody has said something.</summary>
    public int GetRating() => scores_.Count == 0 ? 0 : Math.Clamp(10 + scores_.Sum * 2 / (scores_.Count * 5), 10, 50);

    /// <summary>However delighted somebody is, he speaks for himself only.</summary>
    public void AddScore(int score) => scores_ = (scores_.Sum + Math.Clamp(score, 0, FULL_SCORE), scores_.Count + 1);

    public void ForgetScores() => scores_ = default;

    /// <summary>Another shop has left before the month's end. What it sold, and what that cost the player, is settled with this one's figures.</summary>
    public void TakeOverFigures(StoreInfo gone)
    {
        monthlyIncome_ += gone.monthlyIncome_;
        monthlyGuestNum_ += gone.monthlyGuestNum_;
        monthlyCostRamen_ += gone.IsFriendStore() ? 0 : gone.monthlyCostRamen_;
        monthlyCostClerk_ += gone.IsFriendStore() ? 0 : gone.monthlyCostClerk_;
        apdat_.AddPopup(MyFormBase.LT("今月の売上は、本店の帳面へ"));
    }

    public int GetMonthlyProfit() => GetProfit(monthlyIncome_, monthlyCostRamen_, monthlyCostClerk_);

    public int GetOldMonthlyProfit(int month) =>
        GetProfit(oldMonthlyIncome_[month], oldMonthlyCostRamen_[month], oldMonthlyCostClerk_[month]);

    /// <summary>What all clerks can do, added up.</summary>
    public int GetContestClerkPoint()
    {
        int points = 0;
        foreach (HumanClerk clerk in clerk_)
        {
            points += clerk.GetParam(ClerkModel.PARAM_COOK) + clerk.GetParam(ClerkModel.PARAM_SERVICE) + clerk.GetParam(ClerkModel.PARAM_SPEED);
        }
        return points;
    }

    /// <summary>The same for those who neither glow nor hurry.</summary>
    public int GetLastingClerkPoint() => clerk_.Sum(static worker => Enumerable.Range(0, Clerk.PARAM_LENGTH).Sum(worker.clerk_.GetParam));

    public int GetContestStorePoint() => GetStoreParam(STORE_PARAM_POPULAR) + GetStoreParam(STORE_PARAM_CHARISMA);

    /// <summary>Whether critics can be asked to the shop.</summary>
    public bool IsEntryReviewShop() => !IsEnemyStore() && !clerk_.IsEmpty() && !menu_.IsEmpty();

    private static int GetProfit(long income, long ramen, long clerks) => (int)Math.Clamp(income - ramen - clerks, int.MinValue, int.MaxValue);
}
