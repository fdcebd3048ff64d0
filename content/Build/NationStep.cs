using System.Text;
using Noren.Content.Art;
using Noren.Content.Tables;
using zanvo.vexa.util;

namespace Noren.Content;

/// <summary>Paints the map of the country, and lists what stands on it.</summary>
public sealed class NationStep : IStep
{
    public string Name => "japan_map";

    public IReadOnlyList<string> Sources => ["Build/NationStep.cs", "Drawing", "Art/Chain", "Tables", "sources/nation.txt", "sources/japan.json", "sources/tables", Regions.Folder];

    public void Run(Workshop workshop, Results results)
    {
        // What is wrong with the tables is reported with them, and nothing can be painted until it is mended.
        var tables = new Results();
        var library = new Library(workshop, tables);
        if (!tables.Problems.All(problem => problem.IsWarning))
        {
            return;
        }
        results.Collect(() =>
        {
            string outlines = File.ReadAllText(workshop.PathOf("sources/japan.json"));
            var archive = new JarDeflater();
            foreach (var region in library["JapanRegion"].Rows.Where(region => region.List("prefectures").Length > 0))
            {
                Paint(new Nation(outlines, region.Number), region.Number, region.List("prefectures").Length, archive);
                archive.Add($"{region.Number}/places.txt", Encoding.UTF8.GetBytes(library.Nation.ToText(region.Number)));
            }
            results.Pack($"{Name}.dat", archive.ToByteArray());
        });
    }

    /// <summary>The country, the shore, the way between them, both once more in small, and each prefecture in all its looks; only what is seen of them, with its corners.</summary>
    private static void Paint(Nation nation, int region, int prefectures, JarDeflater archive)
    {
        Func<Picture>[] paintings =
        [
            nation.DrawCountry, nation.DrawShore, nation.DrawWay, () => nation.DrawSmall(false), () => nation.DrawSmall(true),
            .. Enumerable.Range(0, prefectures).SelectMany(prefecture => Enum.GetValues<Nation.Look>().Select<Nation.Look, Func<Picture>>(look => () => nation.DrawPrefecture(prefecture, look))),
        ];
        var pictures = new Picture[paintings.Length];
        Parallel.For(0, pictures.Length, i => pictures[i] = paintings[i]());
        var corners = new List<string>();
        for (int i = 0; i < pictures.Length; i++)
        {
            var (x, y, width, height) = pictures[i].Content();
            // A region beside its large picture needs no way there.
            archive.Add($"{region}/{i}.png", pictures[i].Cut(x, y, Math.Max(width, 1), Math.Max(height, 1)).EncodePng());
            corners.Add($"{x}\t{y}");
        }
        archive.Add($"{region}/corners.txt", Encoding.UTF8.GetBytes(string.Join('\n', corners)));
    }
}
