#nullable enable
using Xunit;

namespace Noren.Tests;

/// <summary>Whether the first ten minutes are lively for somebody who only reads and watches.</summary>
public class FirstMinutesTests
{
    /// <summary>In seconds. Half a minute is the aim; guests come by chance.</summary>
    private const int LONG = 40;

    [Fact]
    public void SomethingNewComesAllTheTimeAndIsAskedForOnce()
    {
        using var game = new FirstMinutes(1, null);
        game.Play();
        Assert.All(game.Waits, wait => Assert.True(wait.Length < LONG, $"{wait.Length:0} seconds before {wait.Before}"));
        Assert.Single(game.News, news => news.What.StartsWith("noodles_detail", StringComparison.Ordinal));
        Assert.Single(game.News, news => news.What.StartsWith("soup_detail", StringComparison.Ordinal));
    }
}
