using Xunit;
using zanvo.vexa.type;
using zanvo.vexa.util;

namespace Noren.Tests.Toolbox;

public class ArrayTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void SortsKeepAParallelListInStep(bool quick)
    {
        var random = new Random(1);
        int[] keys = [.. Enumerable.Range(0, 200).Select(_ => random.Next(50))];
        int[] twins = [.. keys];
        void Swap(int x, int y)
        {
            ArrayUtil.Change(keys, x, y);
            ArrayUtil.Change(twins, x, y);
        }
        if (quick)
        {
            ArrayUtil.QuickSort(keys, null, Swap);
        }
        else
        {
            ArrayUtil.Sort(keys, null, Swap);
        }
        Assert.Equal(keys.Order(), keys);
        Assert.Equal(keys, twins);
    }

    [Fact]
    public void TheShortSortIsStable()
    {
        string[] words = ["b1", "a1", "b2", "a2"];
        ArrayUtil.Sort(words, (x, y) => x[0] - y[0]);
        Assert.Equal(["a1", "a2", "b1", "b2"], words);
    }

    [Fact]
    public void APartIsSortedAndSearchedAlone()
    {
        int[] numbers = [9, 3, 1, 2, 9];
        ArrayUtil.Sort(numbers, 1, 3);
        Assert.Equal([9, 1, 2, 3, 9], numbers);
        ArrayUtil.QuickSort(numbers, 2, -1, (a, b) => b - a);
        Assert.Equal([9, 1, 9, 3, 2], numbers);
        Assert.Equal((0, 2, -1), (ArrayUtil.Search(numbers, 9), ArrayUtil.Search(numbers, 9, 1, -1, (a, b) => a == b), ArrayUtil.Search(numbers, 7)));
        Assert.Equal([0, 2], ArrayUtil.GetHighIndices(numbers));
    }

    [Fact]
    public void TheTrimmedAreaSurroundsWhatIsThere()
    {
        (int X, int Y)[] full = [(2, 1), (1, 3)];
        Assert.Equal(new Rect(1, 1, 2, 3), ArrayUtil.GetTrimArea(5, 5, (x, y) => !full.Contains((x, y))));
        Assert.Equal(new Rect(-1, -1, 1, 1), ArrayUtil.GetTrimArea(5, 5, (_, _) => true));
    }

    [Fact]
    public void NestedArraysFollowTheirLengths()
    {
        int[][] table = JTool.MakeArray<int[][]>(3, 4, 5);
        Assert.Equal(3, table.Length);
        Assert.All(table, row => Assert.Equal(new int[4], row));
        Assert.Equal([null, null], JTool.MakeArray<int[][]>(2));
        Assert.Null(JTool.MakeArray<int[][]>());
        Assert.Throws<ArgumentException>(() => JTool.MakeArray<string>(1));
    }

    [Fact]
    public void FractionsMayHaveTheirSignBehindThem()
    {
        Assert.Equal(-2.5, JDouble.ParseDouble("2.5-"));
        Assert.Throws<FormatException>(() => JDouble.ParseDouble("1e5"));
    }
}
