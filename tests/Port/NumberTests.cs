using Xunit;
using zanvo.vexa.graph;
using zanvo.vexa.m3d4.util3d;
using zanvo.vexa.type;
using zanvo.vexa.util;

namespace Noren.Tests.Port;

public class NumberTests
{
    [Fact]
    public void NumbersAreReadInTheirBase()
    {
        Assert.Equal(42, JInteger.ParseInt(" 42 "));
        Assert.Equal(-1, JInteger.ParseInt("FFffFFff", 16));
        Assert.Equal(10, JInteger.ParseInt("1010", 2));
        Assert.Equal(short.MinValue, JShort.ParseShort("8000", 16));
        Assert.Equal(1234.5f, JFloat.ParseFloat("1,234.5"));
        Assert.Throws<FormatException>(() => JInteger.ParseInt("0x1F", 16));
        Assert.Throws<OverflowException>(() => JShort.ParseShort("40000"));
    }

    [Theory]
    [InlineData(255, 10, "255")]
    [InlineData(-255, 16, "-ff")]
    [InlineData(-5, 2, "-101")]
    [InlineData(int.MinValue, 16, "-80000000")]
    public void NumbersAreWrittenInTheirBase(int value, int radix, string text) => Assert.Equal(text, JInteger.ToString(value, radix));

    [Fact]
    public void BoxedNumbersEqualOnlyTheirOwnKind()
    {
        Assert.Equal(new JInteger(5), new JInteger(5));
        Assert.False(new JInteger(5).Equals(new JLong(5)));
    }

    [Fact]
    public void ASeedRepeatsItsSequence()
    {
        var random = new JRandom(5L << 32 | 12345);
        var platform = new Random(12345);
        for (int i = 0; i < 100; i++)
        {
            Assert.Equal(platform.Next() % 10, random.NextInt(10));
        }
    }

    [Fact]
    public void OtherRulesHaveSequencesOfTheirOwn()
    {
        var random = new JRandom(123456789);
        int usual = random.NextInt();
        try
        {
            JRandom.Logic = JRandom.Logics.Xorshift128;
            Assert.Equal([3701687786, 458299110, 2500872618, 3633119408], Enumerable.Range(0, 4).Select(_ => (uint)random.NextInt()));
            JRandom.Logic = JRandom.Logics.Vexa2018;
            Assert.NotEqual(usual, random.NextInt());
        }
        finally
        {
            JRandom.Logic = JRandom.Logics.Default;
        }
    }

    [Theory]
    [InlineData(3.14159, 4, 2, "   3.14")]
    [InlineData(1.05, 1, 2, "1.05")]
    [InlineData(2.5, 1, 0, "2")]
    public void DecimalsAreCutOff(double value, int figures, int decimals, string text) => Assert.Equal(text, value.ToString(figures, decimals));

    [Fact]
    public void HalvesComeApartAsTheyWereJoined()
    {
        Assert.Equal(131071, BitUtil.Join((short)1, (short)-1));
        Assert.Equal((1, -1), BitUtil.Split(BitUtil.Join(1, -1)));
        Assert.Equal((-1, -1), BitUtil.Split(-1));
        Assert.True(BitUtil.Check(6, 3));
        Assert.False(BitUtil.CheckAll(6, 3));
    }

    [Theory]
    [InlineData(1.999f, "2.00")]
    [InlineData(0.53f, "0.53")]
    [InlineData(-0.05f, "-0.05")]
    public void HundredthsAreExact(float value, string text)
    {
        FixedFloat number = value;
        Assert.Equal(text, number.ToString());
        Assert.Equal(number, FixedFloat.Parse(text));
    }

    [Fact]
    public void HundredthsCalculateBeyond32Bits()
    {
        FixedFloat large = 50_000_000;
        Assert.Equal("150000000.00", (large * 3).ToString());
        Assert.Equal("-0.50", new FixedFloat(0, -50).ToString());
        Assert.Equal(0, (int)(large / 0));
        Assert.False(FixedFloat.TryParse("1.x", out _));
    }

    [Fact]
    public void FixedPointPlacesCutTowardsZeroAndRefuseWhatTheyCantHold()
    {
        Assert.Equal(6144, FastMath.FloatToInnerInt(1.5f));
        Assert.Equal(0, FastMath.FloatToInnerInt(-0.0001f));
        Assert.Equal(1.5f, FastMath.InnerIntToFloat(6144));
        Assert.ThrowsAny<ArgumentException>(() => FastMath.FloatToInnerInt(600_000));
    }

    [Theory]
    [InlineData(0, 100, 5, 0, 50)]
    [InlineData(0, 100, 5, 100, 81)]
    [InlineData(100, 0, 5, 0, 50)]
    [InlineData(0, 100, 9, 1000, 100)]
    [InlineData(0, 100, -1, 0, 0)]
    [InlineData(0, 100, 10, 0, 100)]
    public void MotionStaysBetweenItsEnds(int from, int to, int frame, int edging, int expected)
    {
        Assert.Equal(expected, Graph.Easing(from, to, 10, frame, edging));
        Assert.Equal(expected, (int)Graph.Easing((float)from, to, 10, frame, edging));
    }

    [Fact]
    public void CurvesStartAndEndAtTheirPoints()
    {
        int[] At(int t) => Graph.Bezier(0, 10, 100, 20, 40, -10, t, null);
        Assert.Equal([0, 10], At(0));
        Assert.Equal([(0 + 200 + 40) / 4, (10 + 40 - 10) / 4], At(2048));
        Assert.Equal([40, -10], At(4096));
        Assert.Equal((18, 100), (Graph.Lerp(0, 100, 10, 1), Graph.Lerp(0, 100, 10, 10)));
    }
}
