using ext.util;
using Xunit;

namespace Noren.Tests;

public class ListHelperTests
{
    [Fact]
    public void CellsAreAskedForByColumnAndRow()
    {
        int[][] table = [null, [1, 2]];
        Assert.Equal(
            [true, false, false, false, false],
            new[] { Lib.CheckLength(table, 1, 1), Lib.CheckLength(table, 2, 1), Lib.CheckLength(table, 0, 0), Lib.CheckLength(table, 0, 2), Lib.CheckLength(table, -1, 1) });
        Assert.False(Lib.CheckLength((int[])null, 0));
    }

    [Fact]
    public void TextsHoldTablesOfNumbers()
    {
        Assert.Equal([[1, 2], [3]], Lib.GetInt2Array("1, 2 & 3"));
        Assert.Equal([[[1, 2], [3]], [[4]]], Lib.GetInt3Array("1,2&3@4"));
        Assert.Empty(Lib.GetIntArray(""));
        Assert.ThrowsAny<Exception>(() => Lib.GetIntArray("1,,2"));
    }

    [Fact]
    public void SortingGoesDownwardsWhenAskedForUp()
    {
        Assert.Equal([3, 2, 1], Lib.Sort(true, [1, 3, 2], number => number));
        Assert.Equal([1, 2, 3], Lib.Sort(false, [1, 3, 2], number => number));
        long[] keys = [3, 1, 2, 0];
        int[][] rows = [[30], [10], [20], [99]];
        Lib.QuickSort(keys, 3, rows);
        Assert.Equal([1, 2, 3, 0], keys);
        Assert.Equal([[10], [20], [30], [99]], rows);
    }

    [Fact]
    public void AReusedListKeepsItsPlacesAndClosesItsGaps()
    {
        var list = new CacheArray<string>();
        Array.ForEach(["a", "b", "c"], list.Add);
        list.RemoveElement("b");
        Assert.Equal((2, "a", "c"), (list.Count, list[0], list[1]));
        Assert.Equal("array out ", Assert.ThrowsAny<Exception>(() => list.ElementAt(2)).Message);

        list.RemoveAllElements();
        list.Add("d");
        Assert.Equal(["d", null, null], list.array_);

        var seen = new List<string>();
        list.Reset(seen.Add);
        Assert.Equal((0, "d"), (list.Count, list[0]));
        list.RemoveElement("d");
        Assert.Equal((0, "d"), (list.Count, list[0]));
        Assert.Equal(["d"], seen);
    }
}
