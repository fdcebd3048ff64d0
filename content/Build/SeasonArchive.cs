using Noren.Content.Art;

namespace Noren.Content;

/// <summary>An archive with the same animations for all seasons and pictures for each.</summary>
public sealed class SeasonArchive(string name, Func<Season, PictureSet> set) : PictureArchive(name, [.. Seasons.All.Select(set)])
{
    protected override void Pack(PaintedWords words, Action<string, byte[]> add, Results results)
    {
        var first = new Dictionary<string, byte[]>();
        foreach (var season in Seasons.All)
        {
            string variant = $"_{(int)season}";
            Sets[(int)season].Pack(Name, variant, words, (file, data) =>
            {
                if (Path.GetExtension(file) == ".png" || file.StartsWith("img", StringComparison.Ordinal))
                {
                    add(file, data);
                }
                else if (season == Season.Spring)
                {
                    first[file[variant.Length..]] = data;
                    add(file.StartsWith("seb", StringComparison.Ordinal) ? "seb.inf" : file, data);
                }
                else if (Path.GetExtension(file) == ".seb" && !first[file[variant.Length..]].AsSpan().SequenceEqual(data))
                {
                    results.Report("Sets", 0, 0, $"{Name}: {file} differs from the spring's in more than its colours.");
                }
            }, results);
        }
    }
}
