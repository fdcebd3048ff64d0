using Noren.Content.Art;

namespace Noren.Content.Tables;

/// <summary>Where the offices of the prefectures and what can be invested in stand on the map of the country.</summary>
public sealed class NationMap(IEnumerable<Cell> source, Library library)
{
    /// <summary>What stands somewhere: "office" or "invest", its number, and its place in the picture of the region.</summary>
    public (string Kind, int Number, int X, int Y)[] Places { get; } = [.. source.Select(line =>
    {
        string[] words = line.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var (x, y) = Nation.PlaceInRegion(double.Parse(words[2]), double.Parse(words[3]));
        return (words[0], library.Find(words[0] == "office" ? "Prefecture" : "InvestBuild", new Cell(words[1], line.Place)), (int)x, (int)y);
    })];

    /// <summary>The map as the game reads it.</summary>
    public string ToText() => string.Join('\n', Places.OrderBy(place => place.Y).Select(place => $"{(place.Kind == "office" ? 0 : 1)}\t{place.Number}\t{place.X}\t{place.Y}"));
}
