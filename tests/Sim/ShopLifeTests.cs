using Xunit;

namespace Noren.Tests;

public class ShopLifeTests
{
    [Fact]
    public void Begin()
    {
        using var world = new World(1);
        Assert.NotNull(world.Shop);
    }
}
