/*
 * Pins down how matrices compose and how their nine values are laid out. The table feeds points
 * through built matrices, and the two facts cover what a mapped point doesn't show: the layout row
 * by row and the refusal of NaN.
 */
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

public class MatrixTests
{
    /// <summary>
    /// The comparison is exact, so a quarter turn has to give whole numbers. A Post step works
    /// after what is there, (1 + 10) * 2 = 22, a Pre step before it, 1 * 2 + 10 = 12.
    /// </summary>
    public static TheoryData<Matrix, float, float, float, float> Mapped => new()
    {
        { Matrix.Translate(3, 4), 1, 1, 4, 5 },
        { Matrix.Scale(2, 3, 5, 5), 5, 5, 5, 5 },
        { Matrix.Rotate(90, 0, 0), 1, 0, 0, 1 },
        { Matrix.Rotate(90, 10, 0), 11, 0, 10, 1 },
        { Matrix.Translate(10, 0).PostScale(2, 2, 0, 0), 1, 1, 22, 2 },
        { Matrix.Translate(10, 0).PreScale(2, 2, 0, 0), 1, 1, 12, 2 },
        { new Matrix().SetConcat(Matrix.Rotate(90, 0, 0), Matrix.Translate(5, 0)), 1, 0, 5, 1 },
        { new Matrix().SetValues([2, 0, 0, 0, 3, 0, 7, 8, 1]), 1, 1, 9, 11 },
    };

    [Theory]
    [MemberData(nameof(Mapped), DisableDiscoveryEnumeration = true)]
    public void PointsGoThroughTheStepsInTheirOrder(Matrix matrix, float x, float y, float toX, float toY)
    {
        matrix.MapPoints(ref x, ref y);
        Assert.Equal((toX, toY), (x, y));
    }

    [Fact]
    public void ValuesGoInAndOutRowByRow()
    {
        var values = new float[9];
        Matrix.Rotate(90, 0, 0).PostTranslate(3, 4).GetValues(values);
        // The shift stands in the last row, as it does in the SetValues case above.
        Assert.Equal([0, 1, 0, -1, 0, 0, 3, 4, 1], values);
        Assert.Equal(Matrix.Rotate(90, 0, 0).PostTranslate(3, 4), new Matrix().SetValues(values));
    }

    [Fact]
    public void WhatIsNoNumberIsRefusedAndChangesNothing()
    {
        var matrix = Matrix.Translate(1, 2);
        Assert.Throws<ArgumentException>(() => matrix.PostTranslate(float.NaN, 0));
        Assert.Throws<ArgumentException>(() => matrix.PreScale(1, float.NaN, 0, 0));
        Assert.Throws<ArgumentException>(() => matrix.PostRotate(float.NaN, 0, 0));
        Assert.Equal(Matrix.Translate(1, 2), matrix);
    }
}
