using Noren.Host;
using Xunit;

namespace Noren.Tests;

public class GlyphTests
{
    private readonly FontGlyphs glyphs = new();

    [Theory]
    [InlineData("aW1!ｱﾞ¥ ", 0.5)]
    [InlineData("あア漢。１", 1)]
    public void HalfWidthIsExactlyHalfAnEm(string letters, float share)
    {
        foreach (char letter in letters)
        {
            foreach (var style in (GlyphStyle[])[GlyphStyle.Regular, GlyphStyle.Bold])
            {
                Assert.Equal(25 * share, glyphs.Advance(letter, 25, style));
            }
        }
    }

    /// <summary>Words of other alphabets hold together, whatever Japanese fonts think of them.</summary>
    [Theory]
    [InlineData("Русский")]
    [InlineData("Ελλάδα")]
    public void OtherAlphabetsAreNoWiderThanTheirLetters(string word) =>
        Assert.InRange(word.Sum(letter => glyphs.Advance(letter, 1, GlyphStyle.Regular)) / word.Length, 0.3f, 0.85f);

    [Fact]
    public void LettersAreDrawnWhereTheyStandAndBoldOnesAreHeavier()
    {
        byte[] coverage = [];
        var regular = glyphs.Draw('ん', 40, GlyphStyle.Regular, ref coverage);
        int ink = coverage.Sum(c => c);
        Assert.InRange(regular.Width, 25, 40);
        Assert.InRange(-regular.Top, 25, 40);
        var bold = glyphs.Draw('ん', 40, GlyphStyle.Bold, ref coverage);
        Assert.True(coverage.AsSpan(0, bold.Width * bold.Height).ToArray().Sum(c => c) > ink * 1.2);
        Assert.Equal((0, 20), (glyphs.Draw(' ', 40, GlyphStyle.Regular, ref coverage).Width, glyphs.Advance(' ', 40, GlyphStyle.Regular)));
    }
}
