using System.Text;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests.Port;

public class TextTests
{
    [Theory]
    [InlineData("a, b,,c", false, "a|b||c")]
    [InlineData("a, b,,c", true, "a|b|c")]
    [InlineData("a,", false, "a|")]
    [InlineData("\u3000a ,b\t", false, "\u3000a|b")]
    [InlineData("", false, null)]
    [InlineData(null, false, null)]
    public void FieldsAreTrimmedOfBlanksButNotOfFullWidthOnes(string text, bool zeroSkip, string fields) =>
        Assert.Equal(fields?.Split('|') ?? [], StringUtil.Split(text, ",", zeroSkip));

    [Theory]
    [InlineData(@"a\,b,c", "a,b|c")]
    [InlineData(@"a\\,b", @"a\|b")]
    [InlineData(@"a\\\,b", @"a\,b")]
    [InlineData(@"x\qy", "xy")]
    public void ABackslashKeepsASeparator(string text, string fields) =>
        Assert.Equal(fields.Split('|'), StringUtil.Split(text, ",", false, false, true));

    [Theory]
    [InlineData("abc", 5, ' ', false, "  abc")]
    [InlineData("abc", 5, ' ', true, "abc  ")]
    [InlineData("あ", 5, ' ', false, "  あ")]
    [InlineData("abcdef", 3, ' ', false, "abcdef")]
    [InlineData("a", 3, '＿', false, "＿a")]
    public void TextsArePaddedToTheirWidth(string text, int width, char padding, bool left, string expected) =>
        Assert.Equal(expected, StringUtil.FormatString(text, width, padding, left));

    [Fact]
    public void JoinsFlattenArraysAndWidthGrows()
    {
        Assert.Equal("a-1-2--b", StringUtil.Join("-", "a", new[] { 1, 2 }, null, "b"));
        Assert.Equal("Ａ１ ！あ", StringUtil.ToWideString("A1 !あ"));
    }

    [Theory]
    [InlineData("ラーメン", "UTF-8")]
    [InlineData("half an emoji: \uFFFD", "UTF-8")]
    [InlineData("ラーメン①ｶﾅ纊", "Shift_JIS")]
    public void StoredTextsAreReadInTheirOwnEncoding(string text, string encoding) =>
        Assert.Equal(text, StringUtil.GetString(StringEx.GetBytes(text, encoding)));

    [Fact]
    public void DamagedTextsNeverFail()
    {
        var random = new Random(1);
        byte[] bytes = new byte[40];
        for (int i = 0; i < 1000; i++)
        {
            random.NextBytes(bytes);
            Assert.NotNull(StringUtil.GetString(bytes));
        }
        Assert.NotNull(JString.New([0x41, 0x81], "shift_jis"));
        Assert.Equal("A", JString.New([0xEF, 0xBB, 0xBF, 0x41]));
    }

    [Fact]
    public void LinesOfAFileLoseTheirEnds()
    {
        var stream = new ByteArrayInputStream(Encoding.UTF8.GetBytes("\uFEFFa\r\n\r\n b\n"));
        Assert.Equal(["a", " b"], StringUtil.LoadStringArray(stream, true));
    }

    [Theory]
    [InlineData("a b", "%61+%62")]
    [InlineData("-_0.9*+%", "-_%30.%39*%2B%25")]
    [InlineData("あ🍜", "%E3%81%82%F0%9F%8D%9C")]
    public void AddressesEscapeEverythingButFiveSigns(string text, string encoded)
    {
        Assert.Equal(encoded, URLEncoder.Encode(text));
        Assert.Equal(text, URLDecoder.Decode(encoded));
    }

    [Theory]
    [InlineData("100%")]
    [InlineData("%zz")]
    [InlineData("%4")]
    public void BrokenEscapesAreRefused(string text) => Assert.Throws<FormatException>(() => URLDecoder.Decode(text));
}
