using Noren.Host;
using Xunit;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests.Toolbox;

public sealed class LoaderTests : IDisposable
{
    /// <summary>It loads on the thread of the window, as forms do, which pictures need to become ready.</summary>
    private readonly TinyGame game_ = TinyGame.Begin(new NotingForm("form"));
    private readonly string folder_ = Directory.CreateTempSubdirectory("loader").FullName;
    public ResourceManager pictures_;

    public LoaderTests()
    {
        ((HeadlessSystem)Machine.System).AssetsFolder = folder_;
        string set = Directory.CreateDirectory(Path.Combine(folder_, "Data", "set")).FullName;
        File.WriteAllText(Path.Combine(set, "img.txt"), "a.png");
        File.WriteAllBytes(Path.Combine(set, "a.png"), new Picture(3, 1).EncodePng());
    }

    public void Dispose()
    {
        game_.Dispose();
        Directory.Delete(folder_, true);
    }

    [Fact]
    public void FailuresAreKeptAndOnlyTheyAreTriedAgain()
    {
        var loader = new ResourceLoader();
        var runs = new List<string>();
        bool broken = true;
        void Run(string name)
        {
            runs.Add(name);
            _ = broken && name != "b" ? throw new IOException(name) : 0;
        }

        Assert.Equal(0, loader.Progress);
        loader.Add(_ => throw new InvalidOperationException(), "a");
        loader.Add(Run, "b");
        loader.Add(Run, "c");
        loader.Add(Run, "a");
        Assert.Equal("a", Assert.Throws<IOException>(loader.StartLoading).Message);
        Assert.Equal(33, loader.Progress);
        broken = false;
        loader.StartLoading();
        Assert.Equal(100, loader.Progress);
        Assert.Equal(["a", "b", "c", "a", "c"], runs);
    }

    [Fact]
    public void AFieldIsFilledOnce()
    {
        var loader = new ResourceLoader();
        loader.Add(() => pictures_, "set", this);
        loader.StartLoading();
        var loaded = pictures_;
        Assert.Equal(3, loaded.img[0].Width);

        loader.Add(() => pictures_, "nowhere", this);
        Assert.Equal(0, loader.Progress);
        loader.StartLoading();
        Assert.Equal((100, loaded), (loader.Progress, pictures_));
    }
}
