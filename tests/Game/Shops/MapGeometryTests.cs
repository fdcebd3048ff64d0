using game;
using Xunit;

namespace Noren.Tests;

public sealed class MapGeometryTests : IDisposable
{
    private readonly Street street = new();

    public void Dispose() => street.Dispose();

    [Fact]
    public void TheCentreOfEveryCellLiesInIt()
    {
        for (int y = 0; y < street.Map.GetHeightNum(); y++)
        {
            for (int x = 0; x < street.Map.GetWidthNum(); x++)
            {
                int[] center = street.Map.GetCellCenter(x, y);
                Assert.Equal([x, y], street.Map.GetCellLocation(center[0], center[1]));
            }
        }
    }

    [Theory]
    [InlineData(30, 0, 0, 0)]
    [InlineData(0, 15, 0, 1)]
    [InlineData(59, 15, 0, 0)]
    [InlineData(60, 15, 1, 0)]
    [InlineData(1, 15, 0, 1)]
    [InlineData(30, -15, 0, 0)]
    [InlineData(30, -16, -1, -1)]
    public void CellsMeetAtTheirEdges(int x, int y, int column, int row) => Assert.Equal([column, row], street.Map.GetCellLocation(x, y));

    [Fact]
    public void OnlyCellsInViewAreDrawn()
    {
        street.Map.SetDrawArea(0, 0, 240, 335, 0, 300);
        Assert.InRange(street.Map.drawChipCount_, 80, 200);
        int[] first = [street.Map.drawChips_[0][0], street.Map.drawChips_[0][1]];
        street.Map.SetDrawArea(0, 0, 240, 335, 300, 300);
        Assert.NotEqual(first, [street.Map.drawChips_[0][0], street.Map.drawChips_[0][1]]);
    }

    [Fact]
    public void WalkersStandBehindWhatIsInFrontOfThem()
    {
        ShopChip counter = street.Shop.GetCounterChips().ElementAt(0);
        int[] behind = [.. street.Map.GetMapChip(counter.GetAX(), counter.GetAY() - 1).GetCellCenter()];
        int[] before = [.. street.Map.GetMapChip(counter.GetAX(), counter.GetAY() + 1).GetCellCenter()];
        int[] at = counter.GetCellCenter();
        Assert.True(street.Map.GetDepth(behind[0], behind[1]) < street.Map.GetDepth(at[0], at[1]));
        Assert.True(street.Map.GetDepth(at[0], at[1]) < street.Map.GetDepth(before[0], before[1]));
    }
}
