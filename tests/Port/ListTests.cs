using Xunit;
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
}
