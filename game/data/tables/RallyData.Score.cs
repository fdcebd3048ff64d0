namespace data;

/// <summary>What the player's bowls are worth here, before the rally begins.</summary>
public partial class RallyData
{
    /// <summary>How little taste and charm count in a battle beside the points: whoever has twice as much of both is ahead by a twelfth.</summary>
    private const double PULL = 0.06;

    /// <summary>
    /// Judges bowls, each {int[4], bowl}, against the strongest rival: the third number becomes a grade of 0 to 3, the fourth how
    /// the bowl's chances stand to the rival's, in percent. Taste draws judges to the stall, and all that they like brings points there. In a
    /// battle, where the judges have but two stalls to go to, the points decide, and whoever draws more of them and makes them glow is a little ahead.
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
            if (storeInfo_ == null)
            {
                int chances = (int)Math.Min((long)taste * points / 100, int.MaxValue);
                (result[2], result[3]) = (GetGrade(chances - GetHandicap(strongest)), chances);
            }
            else
            {
                int charm = recipe.GetEventCharm(clerkList, Clerk.EVENT_RALLY) * 100 / Math.Max(strongest.charm_, 1);
                int chances = (int)(points * Math.Pow(Math.Max(taste, 1) * Math.Max(charm, 1) / 10_000.0, PULL));
                (result[2], result[3]) = (GetBattleGrade(chances - strongest.GetCommandAdd(this) / 2), chances);
            }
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

    /// <summary>
    /// How far ahead a bowl has to be of a rival who is more than his taste and points: a team that uses commands draws judges all the while, and a
    /// super rival leads in both.
    /// </summary>
    private int GetHandicap(Rival rival) =>
        (rival.GetCommandAdd(this) is > 0 and var strength ? 10 + 5 * strength : 0) + (rival.super_ == 0 ? 25 : 0);

    /// <summary>Two who cook for the same few people are as good as these find them.</summary>
    private static int GetBattleGrade(int chances) => chances >= 108 ? 3 : chances >= 100 ? 2 : chances >= 92 ? 1 : 0;

    private static int GetGrade(int chances) => chances >= 165 ? 3 : chances >= 90 ? 2 : chances >= 70 ? 1 : 0;
}
