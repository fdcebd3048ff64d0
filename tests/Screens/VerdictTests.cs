using data;
using form;
using game;
using Xunit;

namespace Noren.Tests;

/// <summary>What is said about a bowl when it was judged.</summary>
public sealed class VerdictTests : GameScreenTests
{
    [Theory]
    [InlineData("もっと濃い味がほしかったようです。", 60, 80, 100, 100)]
    [InlineData("もっと食べたかったようです。", 100, 100, 99, 100)]
    [InlineData("もっと濃い味がほしかったようです。", 60, 0, 100, 100)]
    [InlineData("いい一杯です。次は「香り」をもっと！", 100, 100, 100, 100)]
    public void TheValueOfWhichTheyGotLeastIsNamed(string words, params int[] given)
    {
        var bowl = Pantry.Bowl();
        for (int value = 0; value < 4; value++)
        {
            // All are of the same grade; only the aroma is a little less.
            bowl.AddParam(value, value == 1 ? 900 : 1200);
        }
        // Nobody asks for what nobody was given.
        Assert.Equal(words, Verdict.Of(bowl, given, given).Words);
    }

    /// <summary>A bowl that has all the judges ask for has lost at the stall.</summary>
    [Theory]
    [InlineData(9999, 1, "味は満足。人気で負けました。")]
    [InlineData(1, 9999, "味は満足。カリスマで負けました。")]
    public void ADefeatWithAGoodBowlHasItsReason(int popularity, int charisma, string words)
    {
        var rally = Hub.rallyList_[0];
        rally.Find();
        foreach (var rival in rally.rivals_)
        {
            (rival.taste_, rival.charm_) = (popularity, charisma);
        }
        var bowl = Pantry.Bowl();
        for (int value = 0; value < 4; value++)
        {
            bowl.AddParam(value, 900);
        }
        Assert.Equal(words, Verdict.Of(new RallyEntry(rally), bowl, false).Words);
        Assert.StartsWith("いい一杯です。", Verdict.Of(new RallyEntry(rally), bowl, true).Words);
    }

    /// <summary>The ranking beside it shows the figures of all stalls as they were at the end.</summary>
    [Theory]
    [InlineData(90, 95, "味は満足。人気で負けました。")]
    [InlineData(120, 95, "味は満足。カリスマで負けました。")]
    [InlineData(120, 101, "いい一杯です。次は「コク」をもっと！")]
    public void ADefeatIsExplainedByHowTheRallyEnded(int popularity, int charisma, string words)
    {
        var rally = Hub.rallyList_[0];
        rally.Find();
        rally.defeat_ = (popularity, charisma);
        var bowl = Pantry.Bowl();
        for (int value = 0; value < 4; value++)
        {
            bowl.AddParam(value, 900 + 9 * value);
        }
        Assert.Equal(words, Verdict.Of(new RallyEntry(rally), bowl, false).Words);
    }

    /// <summary>Whoever brings as much of every value with the soup that they love wins seven battles in ten; more of one value wins two.</summary>
    [Fact]
    public void ADefeatWithASoupThatNobodyLovesIsDueToThat()
    {
        var rally = Hub.rallyList_[0];
        rally.Find();
        var bowl = Pantry.Bowl();
        rally.likeRamen_ = [-1, -1, -1, -1];
        rally.likeRamen_[Customer.RAMEN_S_TYPE] = (bowl.soup_.GetFeatureIndex() + 1) % 4;
        Assert.Equal("ほかのスープが好みだったようです。", Verdict.Of(new RallyEntry(rally), bowl, false).Words);
    }

    /// <summary>
    /// Of a hundred lost rallies in which aroma or aura lacked most, 36 were won when held again, 43 with more of that, and 59 with as much more of the
    /// richness or volume that lacked something, too. In a battle it makes no difference.
    /// </summary>
    [Theory]
    [InlineData("もっと濃い味がほしかったようです。", 90, 50, 95, 60)]
    [InlineData("もっといい香りがほしかったようです。", 100, 50, 100, 60)]
    public void ALostRallyAsksFirstForWhatDrawsJudges(string words, params int[] percent)
    {
        var rally = Hub.rallyList_[0];
        rally.Find();
        var entry = new RallyEntry(rally);
        var bowl = Pantry.Bowl();
        for (int value = 0; value < 4; value++)
        {
            bowl.AddParam(value, (entry.GetWish(value) * percent[value] + 99) / 100 - bowl.GetParam(value, false));
        }
        Assert.Equal(words, Verdict.Of(entry, bowl, false).Words);
    }

    /// <summary>The cup was won all the same.</summary>
    [Fact]
    public void AWinnerHearsWhatCanGrow()
    {
        var rally = Hub.rallyList_[0];
        rally.Find();
        var bowl = Pantry.Bowl();
        Assert.EndsWith("ほしかったようです。", Verdict.Of(new RallyEntry(rally), bowl, false).Words);
        Assert.EndsWith("は、まだのびます！", Verdict.Of(new RallyEntry(rally), bowl, true).Words);
    }
}
