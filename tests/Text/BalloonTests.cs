using Xunit;
using zanvo.vexa.type;
using zanvo.vexa.ui;
using static zanvo.vexa.ui.Graphics;
using Vexa = zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Balloons of a text of 40 units that point at 100, 100: without a window they reach from 81 to 117 and from 89 to 98.</summary>
public class BalloonTests
{
    private static Balloon Speech()
    {
        var balloon = new Balloon("ああああ", BLACK) { FontSize = 10, Seb = null };
        balloon.SetShadow(false, 0);
        return balloon;
    }

    /// <summary>The places that callbacks get: the left edge and the width of the room on each side, and the top of the text.</summary>
    private static (float, float, float, float, float) Rooms(Balloon balloon)
    {
        (float, float, float, float, float) rooms = default;
        balloon.SetSpace(8, 12, 0, 5, (Vexa.Graphics g, float y, RectF left, RectF right, int frame) => rooms = (left.X, left.Width, right.X, right.Width, y));
        Drawing.Of(g => balloon.Draw(g, 100, 100));
        return rooms;
    }

    [Fact]
    public void ThereIsRoomBesideTheText()
    {
        var balloon = Speech();
        Assert.Equal((-31, 8, 17, 12, -13), Rooms(balloon));
        Assert.Equal(1, balloon.Frame);
    }

    [Fact]
    public void BordersPushBalloonsBack()
    {
        try
        {
            Balloon.SetBorder(90, float.NaN, float.NaN, 80);
            Assert.Equal((-12, 8, 36, 12, -31), Rooms(Speech()));
        }
        finally
        {
            Balloon.SetBorder(float.NaN, float.NaN, float.NaN, float.NaN);
        }
    }

    [Fact]
    public void ALargeBalloonPointsAtTheSamePlace()
    {
        (float X, float Y) FirstLetter(float scale)
        {
            var balloon = Speech();
            balloon.Scale = scale;
            var (x, y, _, _) = Drawing.Of(g => balloon.Draw(g, 100, 100)).Quads[0].Box;
            return (x - 100, y - 100);
        }
        var (small, large) = (FirstLetter(1), FirstLetter(3));
        Assert.InRange(large.X / small.X, 2.8f, 3.2f);
        Assert.InRange(large.Y / small.Y, 2.6f, 3.4f);
    }

    /// <summary>What a mask leaves is one piece, or nothing is drawn.</summary>
    [Theory]
    [InlineData(0, 0, 10, 10, "all")]
    [InlineData(0, 0, 90, 200, "90-1000")]
    [InlineData(110, 0, 90, 200, "0-110")]
    [InlineData(90, 0, 5, 200, "")]
    [InlineData(0, 0, 200, 200, "")]
    [InlineData(95, 92, 5, 5, "")]
    public void MasksStayFree(int x, int y, int width, int height, string expected)
    {
        var balloon = Speech();
        balloon.AddMask(x, y, width, height);
        string seen = "";
        balloon.SetSpace(0, 0, 0, 0, (g, _, _, _) =>
        {
            int[] clip = g.GetClip();
            int left = Math.Max(clip[0], 0), right = clip[0] + clip[2];
            seen = left == 0 && right > 200 ? "all" : $"{left}-{(right > 200 ? 1000 : right)}";
        });
        Drawing.Of(g => balloon.Draw(g, 100, 100));
        Assert.Equal(expected, seen);
    }
}
