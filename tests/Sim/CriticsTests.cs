using data;
using Xunit;

namespace Noren.Tests;

public sealed class CriticsTests : IDisposable
{
    private readonly World world = new(1);

    public void Dispose() => world.Dispose();

    /// <summary>Without a shop in town there is nowhere for them to eat.</summary>
    [Fact]
    public void DisappointedCriticsHaveAnEventOfTheirOwn()
    {
        world.Player.InitReviewState(0);
        for (int i = 0; i < 3; i++)
        {
            world.Player.ProReview(null);
        }
        Assert.Equal(FixEvent.EV_REVIEW_FAILED, Assert.Single(world.Player.delayEventStock_).eventID_);
        Assert.Null(world.Player.GetEntryReview());
    }
}
