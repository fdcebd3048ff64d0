using main;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.util;

namespace Noren.Tests;

public sealed class GameSaveTests : IDisposable
{
    private const int TROPHIES = 25, CARDS = 38;

    private readonly World world = new(1);
    private readonly AppData hub;

    public GameSaveTests() => hub = world.Hub;

    public void Dispose() => world.Dispose();

    [Fact]
    public void ABusyGameIsWrittenTheSameAfterEveryLoad()
    {
        world.OpenShop();
        world.Shop.menu_.Get(0).UpdateToppingComboEffect();
        for (int i = 0; i < 10; i++)
        {
            world.Run(3000 + 37 * i);
            byte[] first = Save();
            hub.LoadGame();
            AssertSame(first, Save());
            hub.player_.updateDatasFlag_ = true;
        }
        Assert.True(hub.player_.count_[game.Player.COUNT_GUEST_NUM] > 50);
    }

    [Fact]
    public void RecordsThatGrewOrShrankDontDisturbTheOthers()
    {
        for (int i = 0; i < hub.cardList_.Length; i++)
        {
            hub.cardList_[i].Add(i + 1);
        }
        Save();
        ChangeBlock(CARDS, states =>
        {
            states[0] = states[0][..^1];
            states[1] = [.. states[1], 1, 2, 3];
            states[999] = [1];
        });
        var cards = hub.cardList_;
        try
        {
            hub.cardList_ = cards[..^1];
            hub.LoadGame();
            Assert.Equal(cards.Skip(1).Select((_, i) => i + 2), cards.Skip(1).Select(card => card.GetNum()));
        }
        finally
        {
            hub.cardList_ = cards;
        }
    }

    [Fact]
    public void ADamagedGameIsRefusedAndStaysAsItIs()
    {
        Save();
        string file = Path.Combine(world.Host.System.DataFolder, "rs", "0001");
        byte[] damaged = File.ReadAllBytes(file)[..^1];
        File.WriteAllBytes(file, damaged);
        Assert.ThrowsAny<IOException>(hub.LoadGame);
        Assert.Null(hub.player_);
        Assert.Equal(damaged, File.ReadAllBytes(file));
    }
}
