using System.Numerics;
using Xunit;
using zanvo.vexa.graph;
using zanvo.vexa.type;
using zanvo.vexa.util;

namespace Noren.Tests.Toolbox;

public class ShapeTests
{
    [Fact]
    public void OnlyTheOuterMarkMakesARoundShapeEmpty()
    {
        Assert.Equal(new Circle(0, 0, 0, 5), new Circle(Point.Null, 5));
        Assert.Equal(Circle.Null, new Circle(1, 2, 3, 4) with { Radius = 9 } is var full && full ? Circle.Null : full);
        Assert.NotEqual(new Cylinder(1, 2, 3, 4, 5), new Cylinder(1, 2, 3, 4, 6));
        Assert.Equal(new Cylinder(1, 2, 0, 3, 10), (Cylinder)new CylinderF(1.9f, 2.9f, 0, 3.7f, 10.5f));
        Assert.True(((Circle)CircleF.Null).IsEmpty);
        Assert.Equal(("null", "( X:1 Y:2 H:3 Height:5 Radius:4 )"), ($"{Cylinder.Null}", $"{new Cylinder(1, 2, 3, 4, 5)}"));
    }

    [Fact]
    public void ShapesCountWithPlainNumbers()
    {
        var (none, cell, place) = (Point.Null, new Location(1, 2, 3), new PointF(1, 2, 3));
        none++;
        Assert.Equal((true, 1, 1, 1), (none.IsEmpty, none.X, none.Y, none.H));
        Assert.Equal(new Point(5, 5, 5), Point.Null + 5);
        Assert.Equal(new Location(3, 4, 5), ++cell + 1);
        Assert.Equal(new Location(-2, -3, -4), -cell);
        Assert.Equal(new PointF(0.5f, 1.5f, 2.5f), place - 0.5f);
        Assert.Equal(new Point(3, 0, -2), new Point(7, 9, -5) / new Point(2, 0, 2));
        Assert.Equal(new RectF(0.5f, 1, 1.5f, 2), new Rect(1, 2, 3, 4) * 0.5f);
        Assert.Equal(Dir.CELL_OFFSET, Dir.VECTOR);
    }

    [Fact]
    public void RoundShapesAreStoredAndEmptyOnesRefused()
    {
        var os = new ByteArrayOutputStream();
        new CylinderF(1, 2, 3, 4, 5).Serialize(os);
        new Circle(1, 2, 3, 4).Serialize(os);
        Assert.Throws<NullReferenceException>(() => CircleF.Null.Serialize(os));
        Assert.Equal(36, os.Size());
        var stream = new ByteArrayInputStream(os.ToByteArray());
        var (cylinder, circle) = (new CylinderF(), new Circle());
        cylinder.Deserialize(stream);
        circle.Deserialize(stream);
        Assert.Equal((new CylinderF(1, 2, 3, 4, 5), new Circle(1, 2, 3, 4)), (cylinder, circle));
    }

    [Fact]
    public void ColoursKeepTheirBytes()
    {
        Assert.Equal((255, 255, 0, 128), Channels(new Color(300, -5, 128)));
        Assert.Equal("ARGB(128,255,0,0)", $"{new Color(0x80FF0000u)}");
        Assert.Equal((255, 255, 127, 0), Channels(new Color(new Vector4(1, 0.5f, 0, 1))));
        Assert.Equal((1, 44, 3, 4), Channels(new Color(0, 3, 4, 1) with { R = 300 }));
        Assert.All(Enumerable.Range(0, 256), i => Assert.Equal(i, new Color(new Color(i, i, i, i).GetColor()).G));

        static (int A, int R, int G, int B) Channels(Color color) => (color.A, color.R, color.G, color.B);
    }

    /// <summary>S is the start, G a goal, # a wall, and a digit what a cell costs.</summary>
    [Theory]
    [InlineData("S11G", -1, "(0,0) (1,0) (2,0) (3,0)", 3)]
    [InlineData("S9G/1#1/111", -1, "(0,0) (0,1) (0,2) (1,2) (2,2) (2,1) (2,0)", 8)]
    [InlineData("S1/1G", 2, "(0,0) (0,1) (1,1)", 3)]
    [InlineData("S1/1G", 1, "(0,0) (1,0) (1,1)", 3)]
    [InlineData("S#G", -1, null, -1)]
    [InlineData("G1S1G", 3, "(2,0) (1,0) (0,0)", 2)]
    public void TheCheapestWayIsFound(string plan, int direction, string expected, int expectedCost)
    {
        string[] rows = plan.Split('/');
        var cells = rows.SelectMany((row, y) => row.Select((letter, x) => (letter, Cell: new Location(x, y, 0)))).ToArray();
        var finder = new PassFinder();
        finder.Init([.. rows.Select(row => row.Select(letter => letter == '#' ? -1 : char.IsDigit(letter) ? letter - '0' : 1).ToArray())]);
        int cost = 0;
        var way = finder.Search(cells.First(cell => cell.letter == 'S').Cell, [.. cells.Where(cell => cell.letter == 'G').Select(cell => cell.Cell)], ref cost, direction);
        Assert.Equal((expected, expectedCost), (way == null ? null : string.Join(' ', way.Select(cell => $"({cell.Xi},{cell.Yi})")), cost));
    }

    /// <summary>Where cells cost nothing, ways change while they are searched.</summary>
    [Fact]
    public void AWayHasNoJumps()
    {
        var random = new Random(5);
        for (int round = 0; round < 2000; round++)
        {
            int size = round == 0 ? 5 : random.Next(5, 30), cost = 0;
            var finder = new PassFinder();
            finder.Init(round == 0 ? [[1, 1, 0], [2, 3, 1], [1, 0, 0], [0, 0, 3], [1, 0, 3]]
                : [.. Enumerable.Range(0, size).Select(_ => Enumerable.Range(0, size).Select(_ => random.Next(4)).ToArray())]);
            var way = finder.Search(0, 0, round == 0 ? 2 : size - 1, size - 1, ref cost, -1);
            Assert.Equal((0, 0), (way[0].Xi, way[0].Yi));
            Assert.All(way.Zip(way.Skip(1)), step => Assert.Equal(1, Math.Abs(step.First.Xi - step.Second.Xi) + Math.Abs(step.First.Yi - step.Second.Yi)));
        }
    }

    [Fact]
    public void AnOpenFieldIsSearchedAgainAndAgain()
    {
        var finder = new PassFinder();
        Assert.Throws<InvalidOperationException>(() => finder.Search(0, 0, 1, 1, -1));
        finder.Init([.. Enumerable.Range(0, 80).Select(_ => Enumerable.Repeat(1, 80).ToArray())]);
        int cost = 0;
        for (int i = 0; i < 20; i++)
        {
            Assert.Equal(159, finder.Search(0, 0, 79, 79, ref cost, Dir.DOWN).Length);
            Assert.Equal(159, cost);
        }
        Assert.Single(finder.Search(5, 5, new Rect(4, 4, 3, 3), ref cost, -1));
        Assert.Equal(0, cost);
    }
}
