namespace data;

/// <summary>What the player's bowls are worth here, before the rally begins.</summary>
public partial class RallyData
{
    /// <summary>
    /// Judges bowls, each {int[4], bowl}, against the strongest rival: the third number becomes a grade of 0 to 3, the fourth how
    /// the bowl's taste stands to the rival's, in percent. In a battle that is how the judges' points do.
    /// </summary>
    public void SetScore(IEnumerable<object[]> ary, Vector<Clerk> clerkList)
    {
        if (rivals_.MaxBy(rival => rival.taste_) is not { } strongest)
        {
            return;
        }
        int rivalPoints = guest_.Sum(guest => Rally.Guest.GetPoint(strongest, apdat_.customerList_[guest[0]], this, 0, null)[0]) / guest_.Length;
        foreach (object[] entry in ary)
        {
            var result = (int[])entry[0];
            var recipe = (RamenRecipe)entry[1];
            int taste = strongest.taste_ == 0 ? 0 : recipe.GetEventTaste(clerkList, Clerk.EVENT_RALLY) * 100 / strongest.taste_;
            int points = GetPoints(recipe, clerkList) * 100 / rivalPoints;
            (result[2], result[3]) = storeInfo_ == null ? (GetGrade(taste, points, strongest.GetCommandAdd(this) * 5), taste) : (GetBattleGrade(points), points);
        }
    }

    /// <summary>What the panel gives on average; the special guest counts half as much again.</summary>
    private int GetPoints(RamenRecipe recipe, Vector<Clerk> clerkList)
    {
        int sum = 0;
        foreach (int[] guest in guest_)
        {
            int points = Rally.Guest.GetPoint(recipe, apdat_.customerList_[guest[0]], this, 0, clerkList)[0];
            sum += guest[1] == 0 ? points * 15 / 10 : points;
        }
        return sum / guest_.Length;
    }

    /// <summary>Two who cook for the same few people are as good as these find them.</summary>
    private static int GetBattleGrade(int points) => points >= 108 ? 3 : points >= 100 ? 2 : points >= 92 ? 1 : 0;

    private static int GetGrade(int taste, int points, int commands)
    {
        int grade = taste >= commands + 125 ? 3 : taste >= commands + 75 ? 2 : taste >= commands + 55 ? 1 : 0;
        grade -= points < 2 * commands + 80 ? 1 : 0;
        grade -= points < 2 * commands + 60 ? 1 : 0;
        return Math.Max(grade, 0);
    }
}
