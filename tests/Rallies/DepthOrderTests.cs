using ext.util;
using Xunit;

namespace Noren.Tests;

public sealed class DepthOrderTests
{
    [Fact]
    public void WhoStandsFurtherBackComesFirstAndEqualsKeepTheirOrder()
    {
        var order = new DepthOrder<string>();
        foreach (var (depth, thing) in new[] { (30, "gone"), (5, "gone") })
        {
            order.Add(depth, thing);
        }
        order.Clear();
        foreach (var (depth, thing) in new[] { (20, "table"), (-4, "wall"), (20, "guest"), (90, "rail"), (3, "pot") })
        {
            order.Add(depth, thing);
        }
        Assert.Equal(["wall", "pot", "table", "guest", "rail"], Enumerable.Range(0, order.Count).Select(i => order[i]));
    }
}
