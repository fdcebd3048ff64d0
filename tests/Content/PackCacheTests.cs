using Noren.Content;
using Xunit;

namespace Noren.Tests;

public sealed class PackCacheTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("noren-packed").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void WhatWasPackedIsFoundByItsSourcesAndOnlyWhole()
    {
        string fingerprint = new('A', 64), other = new('B', 64);
        var cache = new PackCache(folder);
        Assert.Null(cache.Find("town", fingerprint));
        cache.Keep("town", fingerprint, new Dictionary<string, byte[]> { ["a/b.dat"] = [1, 2, 3] });
        Assert.Equal([1, 2, 3], cache.Find("town", fingerprint)!["a/b.dat"]);
        Assert.Null(cache.Find("town", other));
        string file = Directory.GetFiles(folder).Single();
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..40]);
        Assert.Null(cache.Find("town", fingerprint));
    }
}
