using Noren.Content.Art;

namespace Noren.Content.Tables;

/// <summary>Where the offices of the prefectures and what can be invested in stand on the maps of their regions.</summary>
public sealed class NationMap
{
    public NationMap(IEnumerable<Cell> source, Library library) => Places = [.. source.Select(line => Read(line, library))];

    /// <summary>What stands somewhere: its region, "office" or "invest", its number, and its place in the picture of the region.</summary>
    public (int Region, string Kind, int Number, int X, int Y)[] Places { get; }

    /// <summary>"office KEY LONGITUDE LATITUDE", or "invest".</summary>
    private static (int, string, int, int, int) Read(Cell line, Library library)
    {
        Cell[] words = [.. line.Split(' ')];
        if (words.Length != 4 || words[0].Text is not ("office" or "invest") || !double.TryParse(words[2].Text, out double longitude) || !double.TryParse(words[3].Text, out double latitude))
        {
            throw line.Error("A line says: office or invest, which one, longitude and latitude");
        }
        int region = Regions.Of(line.Place.File);
        var (x, y) = Nation.PlaceInRegion(region, longitude, latitude);
        return (region, words[0].Text, library.Find(words[0].Text == "office" ? "Prefecture" : "InvestBuild", words[1]), (int)x, (int)y);
    }
}
