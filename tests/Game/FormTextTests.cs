using form;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

public class FormTextTests
{
    [Fact]
    public void NumbersHaveCommasAndUnits()
    {
        Assert.Equal("1,234,567 -1,234 999", string.Join(' ', MyFormBase.Comma(1234567), MyFormBase.Comma(-1234), MyFormBase.Comma(999)));
        Assert.Equal("1,500Ｇ 1500Ｇ", string.Join(' ', MyFormBase.YEN(1500), MyFormBase.YEN(1500, false)));
        Assert.Equal("\\1500 1,500枚 1500円", string.Join(' ', MyFormBase.YEN("\\", 1500, false), MyFormBase.UNI("枚", 1500), MyFormBase.YEN(1500, "円", false)));
        Assert.Equal("007", MyFormBase.Format(7, 3, '0'));
    }

    /// <summary>Japanese texts fit as they are.</summary>
    [Fact]
    public void TranslationsBecomeSmallerUntilTheyFit() => Drawing.Of(g =>
    {
        var system = (HeadlessSystem)Machine.System;
        Assert.Null(MyFormBase.LF(null, g, "Everything", 5));
        system.Language = "en";
        Language.Init();
        g.SetFont(new Font { size_ = 12, usedSize_ = 12 });
        const string text = "Everything must go";
        int width = g.StringWidth(text);
        Assert.Equal(12, MyFormBase.LF(null, g, text, width).GetFont());
        var smaller = MyFormBase.LF("12,+3", g, text, width * 2 / 3);
        Assert.InRange(smaller.GetFont(), 6, 8);
        Assert.Equal((13, 22f + (13 - smaller.GetFont()) / 2), (smaller.GetX(10), smaller.GetY(22)));
        Assert.Equal(2, MyFormBase.LF(null, g, text, 1).GetFont());
    });
}
