using Xunit;
using zanvo.common.cfg;
using zanvo.vexa.ui;
using Vexa = zanvo.vexa.ui;

namespace Noren.Tests;

public class FontTests
{
    [Theory]
    [InlineData("らーめん", 48)]
    [InlineData("Noren 12", 48)]
    [InlineData("ﾗｰﾒﾝ", 24)]
    [InlineData("<co=ff0000>麺</co>と<br>汁", 24)]
    [InlineData("麺\nと汁", 24)]
    [InlineData("味噌", 24)]
    [InlineData("", 0)]
    [InlineData(null, 0)]
    public void AHalfWidthCharacterIsHalfAnEm(string text, int width)
    {
        using var english = new Speaking("en", ["味噌", "Miso"]);
        Assert.Equal(width, new Font().StringWidth(text));
    }

    [Theory]
    [InlineData(1, true, 24)]
    [InlineData(1, false, 1)]
    [InlineData(20, true, 20)]
    public void ThreeSizesHaveNumbers(int size, bool usePreset, int height)
    {
        var font = new Font();
        font.SetSize(size, usePreset);
        Assert.Equal(height, font.GetHeight());
    }

    [Fact]
    public void MeasuringWithAFormatLeavesTheFontAsItWas()
    {
        using var english = new Speaking("en");
        var font = new Font();
        font.SetSize(2, false);
        Assert.Equal(24, font.StringWidth(new TextFormat("24"), "ab"));
        Assert.Equal(2, font.GetHeight());
        Assert.Equal(2, font.StringWidth("ab"));
    }

    [Fact]
    public void AFormatCountsOutsideJapaneseOnly()
    {
        using var japanese = new Speaking("ja");
        Assert.Equal(12, new Font().StringWidth(new TextFormat("24"), "ab"));
    }

    /// <summary>Nothing is made smaller twice: neither by a caller who has done it, nor where a format says the size.</summary>
    [Fact]
    public void LettersAreSmallerInLongerLanguages()
    {
        using var english = new Speaking("en");
        try
        {
            Config.LOCALIZE_FONT_SCALE = true;
            Assert.Equal([20, 20, 24], [new Font().StringWidth("abcd"), new Font().StringWidth("<co=ff>abcd"), new Font().StringWidth(new TextFormat("12"), "abcd")]);
            Font.PushLocalizeSetting(false);
            Assert.Equal(24, new Font().StringWidth("abcd"));
            Font.PopLocalizeSetting();
            Font.PopLocalizeSetting();
            foreach (var (size, localized) in new[] { (5, 5), (6, 5), (9, 8), (24, 20), (30, 25) })
            {
                var font = new Font();
                font.SetSize(size, false);
                Assert.Equal(localized, font.DrawnSize(null));
            }
        }
        finally
        {
            Config.LOCALIZE_FONT_SCALE = false;
        }
    }

    [Fact]
    public void AllFontsFollowARequestedScale()
    {
        using var japanese = new Speaking("ja");
        var font = new Font();
        font.SetSize(Font.SIZE_MEDIUM, true);
        try
        {
            Font.SetScale(80);
            Assert.Equal(24, font.GetHeight());
            font.UpdateFontScale();
            Assert.Equal(19, font.GetHeight());
        }
        finally
        {
            Font.SetScale(100);
        }
        font.UpdateFontScale();
        Assert.Equal(24, font.GetHeight());
    }

    [Theory]
    [InlineData("12,+5,-2.5,1", 12, 105, 97.5f, 33)]
    [InlineData(",10.05,*0.5", -1, 10, 50, 34)]
    [InlineData("20,/4,7,36", 20, 25, 7, 36)]
    [InlineData(",,,64", -1, 100, 100, 66)]
    [InlineData(null, -1, 100, 100, 34)]
    public void AFormatMovesAndResizes(string format, int font, float x, float y, int anchor)
    {
        var lf = TextFormat.Create(format);
        Assert.Equal((font, x, y, anchor), (lf.GetFont(), lf.GetX(100), lf.GetY(100), lf.GetAnchor(34)));
    }

    [Fact]
    public void TextsThatDoNotFitTogetherGetASmallerFont()
    {
        using var english = new Speaking("en");
        var g = new Vexa.Graphics();
        g.BeginPaint();
        Assert.Equal(-1, g.GetFontSize(60, ["0123456789", "a"]));
        Assert.Equal(4, g.BeginReduceFont(40, ["0123456789", "a"]));
        Assert.Equal(40, g.StringWidth("0123456789"));
        g.EndReduceFont();
        Assert.Equal(60, g.StringWidth("0123456789"));
        Assert.Equal(5, g.GetFontSize(1, ["0123456789"]));
        g.EndPaint();
    }
}
