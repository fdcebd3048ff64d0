using Noren.Host;
using Xunit;

namespace Noren.Tests;

public sealed class ManagedHeapTests
{
    /// <summary>A game that really needs more isn't held up by looking for garbage again and again.</summary>
    [Fact]
    public void ItIsLookedThroughOnceForEachGrowth()
    {
        var heap = new ManagedHeap();
        (int Megabytes, bool Grown)[] sizes = [(60, false), (80, false), (100, true), (100, false), (130, false), (140, true), (50, false), (90, true)];
        Assert.All(sizes, size => Assert.Equal(size.Grown, heap.HasGrown((long)size.Megabytes << 20)));
    }
}
