namespace game;

/// <summary>The money of this month and the last twelve, and what the shop is worth in contests.</summary>
public partial class StoreInfo
{
    public long monthlyIncome_, monthlyCostRamen_, monthlyCostClerk_;
    public int monthlyGuestNum_;

    /// <summary>The same by month of the year.</summary>
    public long[] oldMonthlyIncome_ = new long[12], oldMonthlyCostRamen_ = new long[12], oldMonthlyCostClerk_ = new long[12];
    public int[] oldMonthlyGuestNum_ = new int[12];

    /// <summary>The shop's funds, what they can reach, and what they were before the last month ended.</summary>
    public int escapeMoney_, escapeMoneyMax_, escapeMoneyTmp_;

    /// <summary>What the shop costs a month.</summary>
    public int oneDayMoneyMax_;

    public int GetMonthlyProfit() => throw null;

    public int GetOldMonthlyProfit(int month) => throw null;

    public int GetContestClerkPoint() => throw null;

    public int GetContestStorePoint() => throw null;

    public bool IsEntryReviewShop() => throw null;
}
