using form;
using Xunit;

namespace Noren.Tests;

public class FormTextTests
{
    [Fact]
    public void NumbersHaveCommasAndUnits()
    {
        Assert.Equal("1,234,567 -1,234 999", string.Join(' ', MyFormBase.Comma(1234567), MyFormBase.Comma(-1234), MyFormBase.Comma(999)));
        Assert.Equal("1,500Ｇ 1500Ｇ", string.Join(' ', MyFormBase.YEN(1500), MyFormBase.YEN(1500, false)));
        Assert.Equal("007", MyFormBase.Format(7, 3, '0'));
    }
}
