using vxn.bsp;
using Xunit;
using zanvo.vexa.type;
using zanvo.vexa.util;

namespace Noren.Tests.Toolbox;

public class CollectionTests
{
    private enum Season
    {
        Spring,
        Summer,
        Winter = 3,
    }

    [Fact]
    public void AVListIsStrictAboutItsEnds()
    {
        var list = new VList<int>([3, 1, 2]);
        list.Remove(0);
        list.InsertElementAt(9, 2);
        Assert.Equal([1, 2, 9], list);
        Assert.False(list.RemoveElement(7));
        list.RemoveAllElements();
        Assert.Throws<ArgumentOutOfRangeException>(() => list.FirstElement());
        Assert.Throws<ArgumentOutOfRangeException>(() => list.LastElement());
    }

    [Fact]
    public void NodesOfALinkedListAreUsedAgain()
    {
        var list = new FastLinkedList<int>();
        var two = list.AddAfter(null, 2);
        var one = list.AddBefore(two, 1);
        list.AddAfter(two, 4);
        list.AddBefore(list.Last, 3);
        Assert.Equal((1, 4, 4), (list.First.Value, list.Last.Value, list.Count));
        list.Remove(one);
        Assert.Same(one, list.AddLast(2));
        Assert.Equal([2, 3, 4, 2], Forwards(list));
        Assert.Equal((two, one), (list.Find(2), list.FindLast(2)));

        // A walk may remove what it passes.
        for (var node = list.First; node != null; node = node.Next)
        {
            list.Remove(node);
        }
        Assert.Equal((null, null, 0), (list.First, list.Last, list.Count));
    }

    [Fact]
    public void ALinkedListThatHasGrownTakesNoMemory()
    {
        var list = new FastLinkedList<int>();
        Fill(list);
        list.Clear();
        long before = GC.GetAllocatedBytesForCurrentThread();
        Fill(list);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.Equal(Enumerable.Range(0, 100), Forwards(list));

        static void Fill(FastLinkedList<int> list)
        {
            for (int i = 0; i < 100; i++)
            {
                list.AddLast(i);
            }
        }
    }

    [Theory]
    [InlineData(0, 0, 10, 10, "a b")]
    [InlineData(10, 0, 1, 1, "b")]
    [InlineData(-20, 0, 5, 5, "c")]
    [InlineData(-1, 0, 20, 1, "c a b")]
    [InlineData(500, -500, 10, 10, "")]
    public void TheMapFindsWhatSharesACell(float x, float y, float width, float height, string expected)
    {
        var map = new BspMap<Thing>(10, 10);
        map.Add(new("a") { Place = new(0, 0, 10, 10) });
        map.Add(new("b") { Place = new(0, 0, 11, 10) });
        map.Add(new("c") { Place = new(-10, 0, 10, 10) });
        map.Add(new("nowhere"));
        Assert.Equal(3, map.Count);
        Assert.Equal(expected, string.Join(' ', map.GetRange(x, y, width, height).Select(thing => thing.Name)));
    }

    [Fact]
    public void WhatMovesIsFoundWhereItIs()
    {
        var map = new BspMap<Thing>(10, 10);
        var thing = new Thing("a") { Place = new(0, 0, 25, 5) };
        map.Update(thing);
        thing.Place = new(20, 0, 25, 5);
        map.Update(thing);
        Assert.Empty(map.GetRange(0, 0, 20, 10));
        Assert.Equal([thing], map.GetRange(0, 0, 100, 10));
        thing.Place = RectF.Null;
        map.Update(thing);
        Assert.Equal([thing], map.GetRange(20, 0, 1, 1));
        map.Remove(thing);
        map.Remove(thing);
        Assert.Equal(0, map.GetRange(-100, -100, 300, 300, out _));
        thing.Place = new(0, 0, 1, 1);
        map.Update(thing);
        Assert.Equal((thing, 1), (map[0], map.Count));
    }

    [Fact]
    public void ArraysByEnumerationReadWhatOlderOnesWrote()
    {
        var names = new EnumStrs<Season>(["haru", "natsu"]) { [Season.Winter] = "fuyu" };
        Assert.Equal(4, names.Length);
        var os = new ByteArrayOutputStream();
        names.Serialize(os);
        StreamUtil.WriteInt(os, 7);
        string[] fewer = ["x"];
        var stream = new ByteArrayInputStream(os.ToByteArray());
        new EnumStrs<Season>(ref fewer).Deserialize(stream);
        Assert.Equal(("haru", 7), (fewer[0], StreamUtil.ReadInt(stream)));

        var numbers = new EnumInts<Season>([1, 2, 3, 4, 5]);
        var copy = (EnumArray<Season, int>)numbers.Clone();
        numbers.Init(0);
        Assert.Equal([1, 2, 3, 4], copy.Cast<int>());
    }

    private static IEnumerable<int> Forwards(FastLinkedList<int> list)
    {
        for (var node = list.First; node != null; node = node.Next)
        {
            yield return node.Value;
        }
    }

    private sealed class Thing(string name) : IBspObject
    {
        private BspKey key;

        public string Name => name;

        public RectF Place { get; set; } = RectF.Null;

        public bool GetBspRect(ref RectF rect)
        {
            rect = Place;
            return !Place.IsEmpty;
        }

        public BspKey GetBspKey() => key;

        public void SetBspKey(BspKey key) => this.key = key;
    }
}
