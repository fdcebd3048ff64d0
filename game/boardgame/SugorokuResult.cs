namespace game;

/// <summary>What a drive has brought the player when it is over. Only the winner gets everything.</summary>
public sealed class SugorokuResult(Sugoroku game)
{
    private const int LEAST_EXP = 50;

    private readonly SugorokuMapModel board_ = game.GetModel();
    private readonly Car car_ = game.PlayersCar;

    /// <summary>0 for the winner.</summary>
    public int Rank => car_.rank_;

    public int Score => car_.score_;

    /// <summary>Bowls sold.</summary>
    public int Sales => car_.salesCount_;

    public int Money => Sales * (car_.model_?.recipe_?.GetSalePrice() ?? 0) / (Rank + 1);

    /// <summary>The player has it already.</summary>
    public int Found => game.found_;

    /// <summary>Soul points for the bowls, or vouchers.</summary>
    public Reward Points { get; } = Get.PointsOrVouchers(game.PlayersCar.salesCount_ / 2);

    /// <summary>What the team learns from it.</summary>
    public int Experience => Math.Max((int)((long)Score * board_.expRatio_ / 100 / (Rank + 1)), LEAST_EXP);

    /// <summary>Gives the player everything, and notes the result on the board.</summary>
    /// <returns>Whether it is the first win here, which opens what lies behind.</returns>
    public bool Take()
    {
        Get.Add(Get.Money(Money));
        Get.Add(Points);
        board_.highScore_ = Math.Max(board_.highScore_, Score);
        if (Rank > 0)
        {
            return false;
        }
        bool isFirst = board_.rank_ == -1;
        board_.Reach();
        return isFirst;
    }

    /// <summary>The prefecture to which the road leads, or null.</summary>
    public Prefecture? GetOpenedPrefecture() => AppData.GetInstance().prefectureList_.At(board_.openPrefecture_);
}
