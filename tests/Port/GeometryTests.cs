using Xunit;
using zanvo.vexa.m3d4.util3d;
using zanvo.vexa.math;
using zanvo.vexa.type;

namespace Noren.Tests.Port;

public class GeometryTests
{
    [Fact]
    public void EmptyShapesStandForNone()
    {
        Assert.NotEqual(Point.Null, default);
        Assert.Equal(Point.Null, Point.Null with { X = 5 });
        Assert.True(((PointF)Point.Null).IsEmpty);
        Assert.False((Point.Null + Point.Null).IsEmpty);
        Assert.False(Rect.Null.Contains(0, 0));
        Assert.Equal("null", Size.Null.ToString());
        Assert.Equal(new Point(0, 0, 0), new Point(7, 9, 1) / 0);
    }

    [Fact]
    public void EdgesMoveOrResizeARectangle()
    {
        var rect = new Rect(0, 0, 10, 10) { Left = 5 };
        Assert.Equal(new Rect(5, 0, 10, 10), rect);
        rect.Right = 10;
        Assert.Equal(new Rect(5, 0, 5, 10), rect);
        Assert.True(rect.Contains(5, 0));
        Assert.False(rect.Contains(10, 5));
    }

    [Fact]
    public void DirectionsPointStraightOnly()
    {
        Assert.Equal(Dir.UP, Dir.GetDirect(5, 5, 5, 2, false));
        Assert.Equal(-1, Dir.GetDirect(5, 5, 5, 2, true));
        Assert.Equal(-1, Dir.GetDirect(5, 5, 6, 6, false));
    }

    [Fact]
    public void EveryHitTestHasItsOwnEdges()
    {
        Assert.False(ZanvoMath.CheckHitPointRect(10, 5, 10, 0, 20, 20));
        Assert.True(ZanvoMath.CheckHitPointRect(11, 5, 10, 0, 20, 20));
        Assert.True(ZanvoMath.CheckHitRect(0, 0, 10, 10, 10, 0, 5, 5));
        Assert.False(ZanvoMath.CheckHitRect(0, 0, 10, 10, 11, 0, 5, 5));
        Assert.True(ZanvoMath.CheckHitPointCircle(new(0, 9, 0), new(3, 0, 4), 5));

        PointF[] square = [new(0, 0, 0), new(10, 0, 0), new(10, 10, 0), new(0, 10, 0)];
        Assert.False(ZanvoMath.IsContainPoint(square, 5, 0));
        Assert.True(ZanvoMath.IsContainPoint(square, 10, 5));
        Assert.True(ZanvoMath.IsContainPoint(square, 5, 5));
        Assert.False(ZanvoMath.IsContainPoint(square, 11, 5));

        Assert.True(ZanvoMath.CheckHitPointTriangle(square[0], square[0], square[1], square[2]));
        Assert.True(ZanvoMath.CheckHitPointTriangle(new(5, 5, 0), square[2], square[1], square[0]));
        Assert.False(ZanvoMath.CheckHitPointTriangle(new(5, 6, 0), square[0], square[1], square[2]));
    }

    [Fact]
    public void LinesCrossAtTheirEndsButNotAlongEachOther()
    {
        int[] cross = new int[2];
        Assert.True(ZanvoMath.CheckHitLine(0, 0, 10, 0, 10, 0, 10, 10, cross));
        Assert.Equal([10, 0], cross);
        Assert.True(ZanvoMath.CheckHitLine(0, 0, 5, -5, 0, -5, 5, 0, cross));
        Assert.Equal([2, -2], cross);
        Assert.False(ZanvoMath.CheckHitLine(0, 0, 10, 0, 5, 0, 20, 0, cross));
        Assert.True(ZanvoMath.CheckHitLinePlane(0, 0, 10, 0, 5, 0, 20, 0));
        Assert.False(ZanvoMath.CheckHitLinePlane(0, 0, 10, 0, 5, 1, 20, 1));
        Assert.True(ZanvoMath.CheckHitLineRect(new PointF(0, 2, 0), new PointF(0, 8, 0), 0, 0, 10, 10));
        Assert.False(ZanvoMath.CheckHitLineRect(new PointF(-1, 2, 0), new PointF(-1, 8, 0), 0, 0, 10, 10));
    }

    [Fact]
    public void ALineEntersACircleOnlyFromOutside()
    {
        var cross = new Vector3D();
        Assert.True(ZanvoMath.CheckHitLineCircle(new(-10, 0, 0), new(10, 0, 0), new(0, 0, 0), 5, cross));
        Assert.Equal(-5, cross.x_);
        Assert.False(ZanvoMath.CheckHitLineCircle(new(0, 0, 0), new(10, 0, 0), new(0, 0, 0), 5, null));
        Assert.False(ZanvoMath.CheckHitLineCircle(new(-10, 0, 6), new(20, 0, 0), new(0, 0, 0), 5, null));
        Assert.False(ZanvoMath.CheckHitLineCircle(new(-10, 0, 0), new(0, 0, 0), new(0, 0, 0), 5, null));
    }

    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(1, 0, 90)]
    [InlineData(0, -1, 180)]
    [InlineData(-1, 0, 270)]
    [InlineData(0, 0, 0)]
    public void DirectionsTurnFromZToX(float x, float z, float angle) => Assert.Equal(angle, ZanvoMath.VecToAngle(x, z), 3);

    [Theory]
    [InlineData(0, 0)]
    [InlineData(3, 2)]
    [InlineData(9, 3)]
    [InlineData(10, 3)]
    [InlineData(1_000_000, 1000)]
    public void RootsRoundUpOnlyJustBelowASquare(long square, long root) => Assert.Equal(root, ZanvoMath.Sqrt(square));

    [Fact]
    public void GridLinesStepToTheirEnd()
    {
        static string Cells(int x1, int y1, int x2, int y2) =>
            string.Join(" ", ZanvoMath.GetLine(x1, y1, x2, y2).Select(cell => $"{cell.X},{cell.Y}"));
        Assert.Equal("0,0 1,1 2,2", Cells(0, 0, 2, 2));
        Assert.Equal("0,0 -1,1 -1,2 -2,3 -2,4", Cells(0, 0, -2, 4));
        Assert.Equal("2,2", Cells(2, 2, 2, 2));
    }

    [Fact]
    public void TriangleCirclesTouchTheirTriangle()
    {
        Assert.Equal([1, 1, 1], ZanvoMath.GetInscribedCircle(0, 0, 4, 0, 0, 3));
        Assert.Equal([2, 1.5f, 2.5f], ZanvoMath.GetCircumscribedCircle(0, 0, 4, 0, 0, 3));
        Assert.Equal([3, -3, 3], ZanvoMath.GetEscribedCircle(0, 0, 4, 0, 0, 3));
    }

    [Fact]
    public void LaterTransformsReachThePointFirst()
    {
        static string Apply(Transform transform, float x, float y, float z)
        {
            var point = new Vector3D(x, y, z);
            transform.TransVector(point, point);
            return $"{point.x_:0.##} {point.y_:0.##} {point.z_:0.##}";
        }
        var transform = new Transform();
        transform.Scale(2, 2, 2);
        transform.Translate(1, 0, 0);
        Assert.Equal("2 0 0", Apply(transform, 0, 0, 0));
        Assert.Equal(2, transform.Get(3));

        transform.SetIdentity();
        transform.Rotate(0, 0, 2, 90);
        Assert.Equal("0 1 0", Apply(transform, 1, 0, 0));

        transform.LookAt(new(0, 0, -10), new(0, 0, 0), new(0, 1, 0));
        Assert.Equal("0 0 10", Apply(transform, 0, 0, 0));
        Assert.Equal("0 -1 10", Apply(transform, 0, 1, 0));

        Assert.Equal([120, 120, 10], ZanvoMath.TransPoint(0, 0, 0, transform, 90));
        Assert.Equal(10, transform.Get(11));
    }
}
