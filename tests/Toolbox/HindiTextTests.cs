using System.Text;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests.Toolbox;

public class HindiTextTests
{
    [Theory]
    [InlineData("कि", "ç·¤")]
    [InlineData("क्क", "Ķ·¤")]
    [InlineData("करम", "·¤Úĕ×")]
    [InlineData("कर्म", "·¤×ü")]
    [InlineData("हिन्दी", "çã‹Îè")]
    [InlineData("स्थिति", "çēÍçÌ")]
    [InlineData("शक्ति", "àæçĶÌ")]
    [InlineData("पूर्ति", "ÂêçÌü")]
    [InlineData("मार्क्स", "×æĶüâ")]
    [InlineData("बर्फ़ीला", "ÕÈ¸¤èüÜæ")]
    [InlineData("अंतर्राष्ट्रीय", "¥´ÌÚĕæüģÅþèØ")]
    [InlineData("100% सूप!", "100% âêÂ!")]
    [InlineData("पृथक्", "ÂëÍ·¤÷")]
    [InlineData("कर्", "·¤Úĕ÷")]
    [InlineData("ऊर्ज्", "ª¤’ü")]
    public void LettersBecomeShapesInTheOrderOnPaper(string text, string shapes)
    {
        Assert.True(HindiText.TryConvert(text, out string converted));
        Assert.Equal(shapes, converted);
    }

    [Theory]
    [InlineData("िक़", "ि\u0958")]
    [InlineData("्कि", "्कि")]
    public void ASignWithoutALetterEndsIt(string text, string soFar)
    {
        Assert.False(HindiText.TryConvert(text, out string converted));
        Assert.Equal(soFar, converted);
    }

    [Fact]
    public void OnlyHindiIsConverted()
    {
        using var player = new Speaking("en");
        Language.Init();
        Assert.Equal("कि", Language.UnicodeToChanakya("कि"));
        Assert.True(Language.SetLanguagePack("languages/hi.csv", Encoding.UTF8.GetBytes("@language,hi"), false), Language.LanguagePackFault);
        Assert.Equal(["ç·¤", "ç·¤", "", null], new[] { "कि", "कि", "", null }.Select(text => Language.UnicodeToChanakya(text)));
        Assert.True(Language.IsAlphabetInHindi("सूप A 1"));
        Language.UnicodeToChanakyaEnable = false;
        try
        {
            Assert.Equal("कि", Language.UnicodeToChanakya("कि"));
        }
        finally
        {
            Language.UnicodeToChanakyaEnable = true;
        }
    }

    [Fact]
    public void LatinLettersAreTakenOut()
    {
        Assert.Equal(["AB1", null, null], new[] { "सूप AB 1", "सूप ", null }.Select(text => Language.ExtractAlphabet(text)));
        Assert.Equal([true, true, false], new[] { "", "A b~", "Aक" }.Select(text => Language.IsAlphabetOnly(text)));
    }
}
