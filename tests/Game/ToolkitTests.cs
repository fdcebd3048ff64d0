using ext.util;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;
using zanvo.vexa.util;
using Pool = ext.util.ThreadPool;

namespace Noren.Tests;

public class ToolkitTests
{
    [Fact]
    public void ElementsAreFoundWithinAPart()
    {
        int[] list = [5, 7, 5, 9];
        Assert.Equal([0, 1, -1, -1], new[] { Lib.Search(list, 5), Lib.Search(list, 5, 1), Lib.Search(list, 9, 0, 3), Lib.Search<int>(null, 5) });
        Assert.Equal(2, Lib.SearchLast(list, 5));
        Assert.Equal([7, 5, 9, 1], Lib.ArrayShift([5, 7, 5, 9], false, 1));
        Assert.Equal([1, 5, 7, 5], Lib.ArrayShift([5, 7, 5, 9], true, 1));
        Assert.Equal([5, 5, 9, 3, 3], Lib.ArrayExpand(Lib.ArrayRemove(list, 1), 5, 3));
        int[][] table = [list, null];
        var copy = Lib.ArrayCopy(table);
        copy[0][0] = 1;
        Assert.Equal((5, null), (table[0][0], copy[1]));
        Assert.Equal(7, Lib.GetInt5Array("1,2&3@4#5$6,7")[1][0][0][0][1]);
    }

    [Theory]
    [InlineData(350, 10, 20)]
    [InlineData(10, 350, -20)]
    [InlineData(0, 180, 180)]
    [InlineData(0, 190, -170)]
    public void AroundACircleTheShorterWayCounts(int from, int to, int way)
    {
        Assert.Equal(way, Lib.GetCircularDifference(from, to, 360));
        Assert.Equal(way, Lib.GetCircularDifference((float)from, to, 360));
    }

    [Fact]
    public void PackedArraysFitTheLengthThatIsAsked()
    {
        Assert.Equal([true, false, true], Lib.SbyteArrayToBoolean(Lib.BooleanToByteArray([true, false, true])));
        Assert.Equal([4, 0], Lib.SbyteArrayToInt(Lib.IntToByteArray([4]), 2));
        Assert.Equal([4], Lib.SbyteArrayToInt(Lib.IntToByteArray([4, 5]), 1));
        Assert.Throws<EOFException>(() => Lib.SbyteArrayToInt([0x7F, 0, 0, 0, 1]));
        var os = new ByteArrayOutputStream();
        Lib.WriteIntArrayLength(os, [1, 2]);
        Assert.Equal([1, 2, 9], Lib.ReadIntArrayLength(new ByteArrayInputStream(os.ToByteArray()), [7, 8, 9]));
    }

    [Fact]
    public void FilesFindTheirPlaces()
    {
        Assert.Equal(["a", "x", "b", null, "y"], Lib.AdjustIndexedFileList(["1\tx", "a", "", "b", "4\ty"]));
        Assert.Equal(("map.txt", "map", "c:\\d", null), (
            Lib.GetFileName("c:\\d/map.txt"), Lib.GetFileNameWithoutExtension("d/map.txt"), Lib.GetDirectoryName("c:\\d\\map.txt"),
            Lib.GetDirectoryName("map.txt")));
    }

    [Theory]
    [InlineData(5, 5, true)]
    [InlineData(0, 5, true)]
    [InlineData(5, 0, false)]
    [InlineData(11, 5, false)]
    public void TheFirstEdgeBelongsToTheNeighbour(float x, float y, bool inside) =>
        Assert.Equal(inside, Lib.IsContainPoint([0, 0, 10, 0, 10, 10, 0, 10], 4, x, y));

    [Fact]
    public void AreasOverlapWhenTheyCrossOrContainEachOther()
    {
        float[] big = [0, 0, 10, 0, 10, 10, 0, 10];
        Assert.True(Lib.CheckContainPolygons(big, 4, [4, 4, 6, 4, 5, 6], 3));
        Assert.True(Lib.CheckContainPolygons(big, 4, [8, 8, 18, 8, 18, 18], 3));
        Assert.False(Lib.CheckContainPolygons(big, 4, [20, 0, 30, 0, 30, 10], 3));
    }

    /// <summary>A line from left to right through a circle around the origin.</summary>
    [Theory]
    [InlineData(-45, 90, false)]
    [InlineData(45, 90, true)]
    [InlineData(135, -90, true)]
    [InlineData(0, 90, true)]
    [InlineData(0, 360, true)]
    public void ALineMeetsOnlyTheArcThatIsThere(float start, float angle, bool hit) =>
        Assert.Equal(hit, Lib.CheckHitLineArc(0, 0, 20, 0, 0, 0, 10, start, angle));

    [Theory]
    [InlineData(23, 22, 6, true)]
    [InlineData(5, 22, 6, true)]
    [InlineData(6, 22, 6, false)]
    [InlineData(10, 10, 12, true)]
    public void ATimeMayLastIntoTheNextDay(int time, int start, int end, bool inside) =>
        Assert.Equal(inside, AppData.CheckTimeZone(time, start, end));

    /// <summary>A request that can't be made says so; nothing is sent.</summary>
    [Fact]
    public void WithoutAServerRequestsFailAtOnce()
    {
        using var host = HeadlessHost.Install();
        Assert.Throws<IOException>(() => Lib.ConnectPHP("friend.php"));
        Assert.Equal(Http.HTTP_NG, Http.GetErrorCode());
        Assert.NotEqual("", AppData.GetHttpErrorText());
    }

    [Fact]
    public void AFailureInTheBackgroundIsRaisedOnceTheRestIsDone()
    {
        int done = 0;
        using var gate = new ManualResetEventSlim();
        Pool.SetThreadMin();
        try
        {
            Pool.QueueThread(_ => gate.Wait());
            Pool.QueueThread(text => throw new IOException((string)text), "first");
            Pool.QueueThread(_ => done++);
            Assert.Equal((3, true), (Pool.GetWorkCount(), Pool.IsWork()));
            gate.Set();
            Assert.Equal("first", Assert.Throws<AggregateException>(Pool.Wait).InnerException.Message);
            Assert.Equal((1, false), (done, Pool.IsWork()));
        }
        finally
        {
            Pool.SetThreadMax();
        }
    }
}
