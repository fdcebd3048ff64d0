using Noren.Host;
using system.coin;
using Xunit;

namespace Noren.Tests;

public sealed class WalletTests : IDisposable
{
    private readonly HeadlessHost host = HeadlessHost.Install();
    private readonly MyCoin wallet = MyCoin.GetInstance();

    public WalletTests() => wallet.NewGame();

    public void Dispose() => host.Dispose();

    [Fact]
    public void MedalsStayBetweenNothingAndTheLimit()
    {
        wallet.AddCoin(9995, 1, []);
        wallet.AddCoin(10, 2, []);
        wallet.AddCoin(0, 3, []);
        wallet.UseCoin(20_000, 4, [7]);
        Assert.Equal([(1, 0, 9995), (2, 9995, 9999), (4, 9999, 0)], wallet.log_.Select(entry => (entry.Type, entry.Before, entry.After)));
        Assert.Equal(0, wallet.GetCoin());
    }

    [Fact]
    public void AChangeWithoutASourceIsNotLogged()
    {
        wallet.AddCoin(-3, -1, null);
        wallet.UseCoin(-3, -1, null);
        wallet.AddCoin(2, MyCoin.LOGTYPE_BOOT, null);
        Assert.Equal((5, 1, 5), (wallet.GetFreeCoin(), wallet.GetLog().Size(), wallet.GetLog().LastElement().After));
    }

    [Fact]
    public void TheWalletIsSavedWithItsLog()
    {
        wallet.AddCoin(5, 1, []);
        wallet.UseCoin(2, 8, [1, 2]);
        byte[] saved = wallet.WriteGame();
        wallet.NewGame();
        wallet.LoadGame(saved);
        Assert.Equal(3, wallet.GetCoin());
        Assert.Equal([1, 2], wallet.log_.LastElement().Params);
        Assert.Equal(saved, wallet.WriteGame());
        Assert.ThrowsAny<IOException>(() => wallet.LoadGame(saved[..^3]));
        Assert.Equal(3, wallet.GetCoin());
    }
}
