#nullable enable
using game;
using Xunit;

namespace Noren.Tests;

/// <summary>What somebody at the counter says about a new bowl.</summary>
public class TasterTests
{
    /// <summary>Unless it is just what all together still miss.</summary>
    [Theory]
    [InlineData(900, 900, -1, "この店で一番の丼だ！")]
    [InlineData(900, 0, -1, "こんなに濃いの、初めて！")]
    [InlineData(900, 0, 0, null)]
    [InlineData(300, 0, -1, null)]
    public void OneWhoLikesItSaysInWhatItBeatsAllOthers(int richness, int charisma, int missed, string? said)
    {
        using var world = new World(1);
        var stock = world.Player.ramenRecipe_;
        for (int i = 0; i < 4; i++)
        {
            stock.Add(With(400, 800));
        }
        var bowl = With(richness, charisma);
        stock.Add(bowl);
        var guests = world.Player.GetPrefecture().GetEnableCustomer().ToArray();
        Taster[] tasters = [.. guests.Select(guest => new Taster(guest, bowl))];
        string[] before = [.. tasters.Select(taster => taster.Comment)];

        Taster.Compare(tasters, bowl, missed);

        Assert.Equal(said == null ? [] : [said], tasters.Select(taster => taster.Comment).Where((comment, i) => comment != before[i]));

        RamenRecipe With(int richness, int charisma)
        {
            var made = world.Cook(0, 0);
            made.param_ = [richness, 300, 300, charisma];
            return made;
        }
    }

    [Fact]
    public void NobodyRepeatsWhatAnotherOneHasSaid()
    {
        using var world = new World(1);
        var (bowl, said) = (world.Cook(0, 0), new HashSet<string>());
        string[] remarks = [.. Enumerable.Range(0, 6).Select(_ => new Taster(world.Player.GetPrefecture().GetEnableCustomer().ElementAt(0), bowl, 2, said).Comment)];
        Assert.Equal(remarks.Distinct(), remarks);
    }

    /// <summary>Who has got what he asks for says what he likes, and may not look as if something were missing.</summary>
    [Theory]
    [InlineData(20)]
    [InlineData(60)]
    [InlineData(100)]
    public void OnlyWhoeverIsNotContentLooksPuzzled(int value)
    {
        using var world = new World(1);
        var bowl = world.Cook(0, 0);
        bowl.param_ = [value, value, value, value];
        Assert.All(world.Player.GetPrefecture().GetEnableCustomer().Select(guest => new Taster(guest, bowl)),
            taster => Assert.Equal(taster.Score < taster.Customer.PassPoint(), taster.Mood == Taster.FACE_PUZZLED));
    }

    [Fact]
    public void WhatABowlBringsIsSeenOnceHeHasEaten()
    {
        using var world = new World(1);
        var guest = world.Player.GetPrefecture().GetEnableCustomer().Get(0);
        var before = Taster.Growth.Of(guest);
        var taster = new Taster(guest, world.Cook(0, 0));
        Assert.NotEqual(before, Taster.Growth.Of(guest));
        Assert.Equal(before, taster.Shown);
        taster.Update(false);
        taster.Update(true);
        Assert.Equal(Taster.Growth.Of(guest), taster.Shown);
    }

    /// <summary>Guests ask for more with every level. Who made a better bowl and gets fewer points shall know why; a bad mood is no reason.</summary>
    [Theory]
    [InlineData(31, 1, false)]
    [InlineData(40, 60, true)]
    [InlineData(20, 60, false)]
    public void ABetterBowlWithFewerPointsShowsThatTheyAskForMore(int value, int level, bool askForMore)
    {
        using var world = new World(1);
        var guests = world.Player.GetPrefecture().GetEnableCustomer().ToArray();
        Taste(30);
        // A poor bowl in between isn't what they remember.
        Taste(10);
        world.Reopen();
        foreach (var guest in guests)
        {
            guest.lv_ = level;
            guest.AdjustLv();
        }
        Assert.Equal(askForMore, Taste(value));

        bool Taste(int value)
        {
            var bowl = world.Cook(0, 0);
            bowl.param_ = [value, value, value, value];
            world.Player.ramenRecipe_.Add(bowl);
            Taster[] tasters = [.. guests.Select(guest => new Taster(guest, bowl))];
            Taster.Compare(tasters, bowl);
            bool asksForMore = Taster.AskForMore(tasters, bowl);
            Assert.Equal(asksForMore, Array.Exists(tasters, taster => taster.Comment == "前より舌がこえました"));
            return asksForMore;
        }
    }
}
