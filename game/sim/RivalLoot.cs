namespace game;

/// <summary>What a beaten rival leaves: money, experience and chests. Whoever shows it hands it over piece by piece.</summary>
/// <param name="grade">The chances of the bowl that won a battle: the less they were, the more it teaches. -1 if the rival ran out of funds.</param>
public sealed class RivalLoot(EnemyStoreModel rival, int grade)
{
    /// <summary>A sum falls into so many pieces at most.</summary>
    private const int PIECES = 20;

    public int Money { get; } = rival.Grow(Lib.GetRand(rival.getMoney_));

    public int Experience { get; } = (int)(Lib.GetRand(rival.getExp_) * (grade >= 0 ? Player.GetRallyWinRatio(grade) : 1));

    /// <summary>The chests, each with how fine it is and what it holds.</summary>
    public List<(int Grade, int[] Reward)> Chests { get; } = [.. rival.GetCasket().Select(prize => (prize[0], ToReward(prize)))];

    /// <summary>Divides a sum into equal pieces, as many as look well; what is left makes the last.</summary>
    public static IEnumerable<int> Divide(int sum)
    {
        int unit = 1;
        while ((sum + unit - 1) / unit > PIECES)
        {
            unit *= 2;
        }
        return Enumerable.Repeat(unit, sum / unit).Concat(sum % unit > 0 ? [sum % unit] : []);
    }

    private static int[] ToReward(int[] prize) => prize[1] switch
    {
        Casket.SCR_POINT => Get.PointsOrVouchers(prize[2]),
        Casket.SCR_MEDAL => Get.Medal(prize[2], PlayerBase.MEDAL_ADD_GAME),
        Casket.SCR_ITEM => Get.Item(prize[2], prize[3]),
        Casket.SCR_TOPPING => Get.Topping(prize[2], prize[3]),
        _ => Get.SideMenu(prize[2], prize[3]),
    };
}
