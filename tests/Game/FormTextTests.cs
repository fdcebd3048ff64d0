using form;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

public class FormTextTests
{
    [Fact]
    public void NumbersHaveCommasAndUnits()
    {
        Assert.Equal("1,234,567 -1,234 999", string.Join(' ', MyFormBase.Comma(1234567), MyFormBase.Comma(-1234), MyFormBase.Comma(999)));
        Assert.Equal("1,500Ｇ \\1500 1500Ｇ", string.Join(' ', MyFormBase.YEN(1500), MyFormBase.YEN("\\", 1500, false), MyFormBase.YEN(1500, false)));
        Assert.Equal("007", MyFormBase.Format(7, 3, '0'));
    }

    [Fact]
    public void OnlyTranslatedTextsAreMadeToFit()
    {
        using (new Speaking("ja"))
        {
            Assert.Null(MyFormBase.LF(null, new Graphics(), "a very long text", 10));
        }
        using (new Speaking("en"))
        {
            var g = new Graphics();
            // A letter is half as wide as high, and the preset size is 12.
            Assert.Equal((12, 10f), Fit(g, 60));
            Assert.Equal((8, 12f), Fit(g, 41));
            Assert.Equal(2, Fit(g, 1).Size);
        }

        static (int Size, float Y) Fit(Graphics g, int width)
        {
            var format = MyFormBase.LF(null, g, "ten digits", width);
            return (format.GetFont(), format.GetY(10));
        }
    }
}
