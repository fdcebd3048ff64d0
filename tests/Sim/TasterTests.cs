#nullable enable
using data;
using game;
using Xunit;

namespace Noren.Tests;

/// <summary>What somebody at the counter says about a new bowl.</summary>
public class TasterTests
{
    [Theory]
    [InlineData(900, 900, "この店で一番の丼だ！")]
    [InlineData(900, 0, "こんなに濃いの、初めて！")]
    [InlineData(300, 0, null)]
    public void OneWhoLikesItSaysInWhatItBeatsAllOthers(int richness, int charisma, string? said)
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

        Taster.Compare(tasters, bowl);

        Assert.Equal(said == null ? [] : [said], tasters.Select(taster => taster.Comment).Where((comment, i) => comment != before[i]));

        RamenRecipe With(int richness, int charisma)
        {
            var made = world.Cook(0, 0);
            made.param_ = [richness, 300, 300, charisma];
            return made;
        }
    }
}
