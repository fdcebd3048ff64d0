using System.Text;
using Noren.Content.Art;
using Noren.Content.Tables;
using zanvo.vexa.util;

namespace Noren.Content;

/// <summary>Paints the map of the country, and lists what stands on it.</summary>
public sealed class NationStep : IStep
{
    /// <summary>What the pictures depend on besides the tables.</summary>
    private static readonly string[] painter = ["Build/NationStep.cs", "Build/PalettePng.cs", "Drawing", "Art/Chain", "Art/Town/Tree.cs", "sources/japan.json"];

    public string Name => "japan_map";

    public IReadOnlyList<string> Sources => [.. painter, "Tables", "sources/nation.txt", "sources/tables", Regions.Folder];

    public void Run(Workshop workshop, Results results)
    {
        if (Library.ForPainting(workshop, results) is not { } library)
        {
            return;
        }
        results.Collect(() =>
        {
            Row[] regions = [.. library["JapanRegion"].Rows.Where(region => region.List("prefectures").Length > 0)];
            string what = string.Join('\n', [.. regions.Select(region => $"{region.Number} {string.Join(' ', region.List("prefectures"))}"), .. library.Nation.Places.Select(place => place.ToString()),
                .. library["Prefecture"].Rows.Select(prefecture => string.Join(' ', prefecture.List("investments")))]);
            foreach (var (name, data) in new Painted(workshop, painter).Once("nation", what, PaintAll))
            {
                results.Pack(name, data);
            }

            IReadOnlyDictionary<string, byte[]> PaintAll()
            {
                string outlines = File.ReadAllText(workshop.PathOf("sources/japan.json"));
                var country = new WholeCountry(outlines);
                var archive = new JarDeflater();
                Paint("country", [country.DrawShore, WholeCountry.DrawMountain, .. regions.SelectMany(region => ((bool[])[false, true]).Select(isOpen => (Func<Picture>)(() => country.DrawRegion(region.Number, isOpen))))], archive);
                foreach (var region in regions)
                {
                    var places = library.Nation.Places.Where(place => place.Region == region.Number).ToArray();
                    int[] prefectures = region.List("prefectures");
                    var nation = new Nation(outlines, region.Number, [.. places.Select(place => (PrefectureOf(place.Kind, place.Number), place.Kind == "office", place.X, place.Y))]);
                    Paint($"{region.Number}",
                    [
                        nation.DrawShore, () => nation.DrawWay(country), () => country.DrawSmall(region.Number), nation.DrawSmall,
                        .. prefectures.SelectMany((_, i) => Enum.GetValues<Nation.Look>().Select(look => (Func<Picture>)(() => nation.DrawPrefecture(i, look)))),
                    ], archive);
                    archive.Add($"{region.Number}/places.txt", Encoding.UTF8.GetBytes(string.Join('\n', places.Zip(nation.Places).OrderBy(place => place.Second.Y)
                        .Select(place => $"{(place.First.Kind == "office" ? 0 : 1)}\t{place.First.Number}\t{place.Second.X}\t{place.Second.Y}"))));

                    int PrefectureOf(string kind, int number) =>
                        Array.FindIndex(prefectures, prefecture => kind == "office" ? prefecture == number : library["Prefecture"][prefecture].List("investments").Contains(number));
                }
                return new Dictionary<string, byte[]> { [$"{Name}.dat"] = archive.ToByteArray() };
            }
        });
    }

    /// <summary>Packs only what is seen of the pictures, with its corners.</summary>
    private static void Paint(string folder, Func<Picture>[] paintings, JarDeflater archive)
    {
        var pictures = new Picture[paintings.Length];
        Parallel.For(0, pictures.Length, i => pictures[i] = paintings[i]());
        var corners = new List<string>();
        for (int i = 0; i < pictures.Length; i++)
        {
            var (x, y, width, height) = pictures[i].Content();
            // There may be no way between a region and its large picture.
            archive.Add($"{folder}/{i}.png", PalettePng.Encode(pictures[i].Cut(x, y, Math.Max(width, 1), Math.Max(height, 1))));
            corners.Add($"{x}\t{y}");
        }
        archive.Add($"{folder}/corners.txt", Encoding.UTF8.GetBytes(string.Join('\n', corners)));
    }
}
