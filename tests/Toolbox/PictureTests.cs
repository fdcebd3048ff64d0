using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests.Toolbox;

public class PictureTests
{
    [Fact]
    public void PicturesTurnAndScaleAroundTheirPlace()
    {
        var transform = new ImageTransform { x = 100, y = 50 };
        Assert.Equal([4096, 0, 409600, 0, 4096, 204800], transform.GetTransform());
        transform.SetLocalOffset(10, 0);
        transform.SetRotate(90);
        Assert.Equal([100, 60], transform.GetPoint());
        transform.SetScale(3);
        Assert.Equal([100, 80], transform.GetPoint());
        Assert.Equal([100, 80], ImageTransform.GetPoint(100, 50, 3, 3, 90, 10, 0));
    }

    [Fact]
    public void TextContentsKnowWhatNobodyAskedFor()
    {
        TextContents contents = "麺";
        Assert.True(contents == "麺" && contents.IsSizeDefault && contents.IsColorDefault && contents.IsStyleDefault);
        contents.FontSize = 9;
        contents.Style = TextContents.Styles.Shadow;
        Assert.Equal((false, true, false), (contents.IsSizeDefault, contents.IsColorDefault, contents.IsStyleDefault));
        Assert.Equal(4, Drawing.Of(g => contents.Draw(g, 0, 0, 17)).Quads.Count);
        Assert.Equal((Graphics.RED, 20, false), (new TextContents("麺", Graphics.RED, 20).Color, new TextContents("麺", Graphics.RED, 20).FontSize, new TextContents("麺", Graphics.RED, 20).IsSizeDefault));
    }

    [Theory]
    [InlineData(0, 60)]
    [InlineData(40, 40)]
    [InlineData(1, 15)]
    public void TextContentsShrinkToThreeAtMost(int widthMax, int width)
    {
        var contents = new TextContents("0123456789") { WidthMax = widthMax };
        var quads = Drawing.Of(g => contents.Draw(g, 0, 0, 17)).Quads;
        Assert.InRange(quads.Max(quad => quad.Box.Item1 + quad.Box.Item3), width - 3, width + 1);
    }
}
