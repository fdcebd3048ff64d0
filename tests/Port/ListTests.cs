using Xunit;
using zanvo.vexa.graph;
using zanvo.vexa.m3d4.util3d;
using zanvo.vexa.math;
using zanvo.vexa.type;
using zanvo.vexa.util;

namespace Noren.Tests.Port;

public class ListTests
{
    [Fact]
    public void AnUntypedViewSharesTheElementsAndEqualsItsSource()
    {
        Vector<string> names = ["a"];
        Vector view = names;
        view.Add("b");
        Assert.Equal(["a", "b"], names);
        Assert.True(names == view);
        Assert.False(names == new Vector<string> { "a", "b" });
        Assert.False(names == null);

        view.Add(1);
        Assert.Throws<InvalidCastException>(() => names.LastElement());
    }

    [Fact]
    public void EmptyListsHaveNoEndsButRefuseIndexes()
    {
        var list = new Vector<string>();
        Assert.Null(list.FirstElement());
        Assert.Null(list.LastElement());
        Assert.Equal(-1, list.IndexOf("a", 0));
        Assert.Throws<ArgumentOutOfRangeException>(() => list.ElementAt(0));
        Assert.Throws<ArgumentOutOfRangeException>(() => list.LastIndexOf("a", 0));
        Assert.Throws<ArgumentOutOfRangeException>(() => list.InsertElementAt("a", 1));
    }

    [Fact]
    public void SizesCutAndFillUp()
    {
        Vector<string> list = ["a", "b"];
        list.SetSize(4);
        Assert.Equal(["a", "b", null, null], list);
        list.SetSize(1);
        Assert.Equal(["a"], list);

        string[] target = new string[2];
        new Vector<string> { "x", "y", "z" }.CopyInto(target);
        Assert.Equal(["x", "y"], target);
    }

    [Fact]
    public void ChangingAListWhileWalkingItFails()
    {
        Vector<string> list = ["a", "b"];
        Assert.Throws<InvalidOperationException>(() =>
        {
            foreach (string name in list)
            {
                list.Remove(name);
            }
        });
    }

    [Fact]
    public void FastListsGrowInSmallStepsAndKeepTheirStorageWhenAsked()
    {
        var list = new FastVector<string>();
        Assert.Equal(0, list.Capacity());
        foreach (string name in (string[])["a", "c", "d"])
        {
            list.Add(name);
        }
        Assert.Equal(4, list.Capacity());
        list.InsertElementAt("b", 1);
        list.RemoveElementAt(0);
        Assert.Equal(["b", "c", "d"], list);
        Assert.Equal("d", list.elementData[2]);

        list.RemoveAllElementsKeep();
        Assert.Equal((0, 4), (list.Size(), list.Capacity()));
        list.RemoveAllElements();
        Assert.Equal(0, list.Capacity());
    }

    [Fact]
    public void FastSearchesLookForTheVerySameObject()
    {
        string text = "ramen";
        string copy = new(text);
        var list = new FastVector { text, null };
        Assert.True(list.Contains(copy));
        Assert.False(list.ContainsFast(copy));
        Assert.True(list.ContainsFast(text));
        Assert.Equal(1, list.IndexOf(null));
        Assert.Equal(-1, list.LastIndexOf(copy, -1));
        Assert.False(list.RemoveElementFast(copy));
        Assert.True(list.RemoveElement(copy));
    }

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
}
