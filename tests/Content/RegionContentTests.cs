using Noren.Content;
using Noren.Content.Tables;
using Xunit;

namespace Noren.Tests;

/// <summary>Regions are written side by side: whoever lands first keeps his numbers, and nobody takes another one's.</summary>
public sealed class RegionContentTests : IDisposable
{
    private const string Heading = "no  key  name  word  picture  stamina  rare  sale  cost  boils  colour  kind  fine  tastes  explain\n";

    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public RegionContentTests()
    {
        string sources = Workshop.Find().PathOf("sources");
        foreach (string file in Directory.EnumerateFiles(sources, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(sources, file)).Where(file => !file.StartsWith("regions")))
        {
            string copy = Path.Combine(folder, "sources", file);
            Directory.CreateDirectory(Path.GetDirectoryName(copy));
            File.Copy(Path.Combine(sources, file), copy);
        }
    }

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void RowsThatNobodyHasWrittenYetAreKeptFreeAndClosed()
    {
        var library = Read("kyushu", "62  old-pot   鍋    鍋    soy_sauce  1        0     10>20  1>2   quick  brown   seasoning  soy  soy 10>20  鍋");
        Assert.DoesNotContain(library.Results.Problems, problem => !problem.IsWarning);
        var soups = library["SoupMaterial"];
        Assert.Equal(63, soups.Rows.Length);
        Assert.Equal(("old-pot", false), (soups[62].Key, soups[62].IsStub));
        Assert.All(soups.Rows[34..62], stub => Assert.Equal((true, "", 0), (stub.IsStub, stub.Key, stub["owned"])));
        Assert.Contains("kanto: 6 records of SoupMaterial, from 37", library.Results.Drafts);
    }

    [Fact]
    public void ANumberOfAnotherRegionIsRefusedWithItsPlace()
    {
        var library = Read("kyushu", "37  old-pot   鍋    鍋    soy_sauce  1        0     10>20  1>2   quick  brown   seasoning  soy  soy 10>20  鍋");
        var problem = Assert.Single(library.Results.Problems, problem => problem.Message.Contains("kept for"));
        Assert.Equal(("sources/regions/kyushu/tables/SoupMaterial.txt", 2, "Number 37 of SoupMaterial is kept for kanto"), (problem.File, problem.Line, problem.Message));
    }

    [Theory]
    [InlineData("StoreEquip", 21, 28)]
    [InlineData("FixEvent", 1150, 2500)]
    public void WhoTakesARegionsNumberHearsWhereTheCommonOnesGoOn(string table, int taken, int next) =>
        Assert.EndsWith($"the common ones go on at {next}", Regions.Misplaced(table, taken, $"sources/tables/{table}.txt"));

    private Library Read(string region, string soup)
    {
        string tables = Path.Combine(folder, Regions.Folder, region, "tables");
        Directory.CreateDirectory(tables);
        File.WriteAllText(Path.Combine(tables, "SoupMaterial.txt"), Heading + soup);
        return new Library(new Workshop(folder), new Results());
    }
}
