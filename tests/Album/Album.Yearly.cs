#nullable enable
using data;
using form;
using Noren.Host;
using static Noren.Tests.PreparedGame;

namespace Noren.Tests;

/// <summary>The yearly contests: entered, and a month later judged.</summary>
internal static partial class Album
{
    private static Page[] Yearly =>
    [
        Chain.See("contest", Choose).Then("guests", Key.Up).Then("question", Key.Enter),
        Chain.See("contest-won", () => Judge(1)).Then("judges", 100).Then("result", 140),
        Chain.See("contest-lost", () => Judge(4000)).Then("judges", 100).Then("result", 140),
    ];

    /// <summary>With guests the player tried his luck before.</summary>
    private static ContestSelectScreen Choose()
    {
        var guests = Hub.contestList_[Contest.KIND_GUESTS].block_[0];
        (guests.oldPoint_, guests.oldRank_) = (38, 23);
        return new();
    }

    private static SubForm Judge(int goal)
    {
        Player.contestEntryIndex_ = Contest.KIND_CLERKS;
        var block = Hub.contestList_[Contest.KIND_CLERKS].block_[0];
        (block.clearPoint_, block.oldPoint_, block.oldRank_) = (goal, 620, 40);
        return new(SubForm.TYPE_CONTEST_RESULT);
    }
}
