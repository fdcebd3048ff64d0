namespace form;

/// <summary>Small windows that slide in when there is something new.</summary>
public partial class SubForm
{
    private static readonly int[] thanksBalloons_ = [31, 29, 41, 42, 44, 45, 46, 59, 62];

    public Wish wish_;
    public InvestBuild invest_;

    /// <summary>An investment is built.</summary>
    public static SubForm CreateInvestEndDialog(InvestBuild invest) => new(TYPE_INVEST_END_DIALOG) { invest_ = invest };

    /// <summary>A prefecture where the chain may sell now.</summary>
    public static SubForm CreateFindPrefecture(Prefecture prefecture) => new(TYPE_INVEST_END_DIALOG) { prefecture_ = prefecture };

    /// <summary>A guest got the bowl of a dream.</summary>
    public static SubForm CreateWishComplete(Wish wish) =>
        new(TYPE_INVEST_END_DIALOG) { wish_ = wish, value1_ = thanksBalloons_[Lib.Random(thanksBalloons_.Length)] };
}
