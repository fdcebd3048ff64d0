using System.Text;
using zanvo.vexa.util;

namespace Noren.Content.Tables;

/// <summary>Packs the tables, events and texts.</summary>
public sealed class TablesStep : IStep
{
    public string Name => "tables";

    public IReadOnlyList<string> Sources => ["Build", "Sets", "Art/People/Wardrobe.cs", "Tables", "sources", NumbersStep.Pictures];

    public void Run(Workshop workshop, Results results)
    {
        var library = new Library(workshop, results);
        if (!results.Problems.All(problem => problem.IsWarning))
        {
            return;
        }
        results.Collect(() =>
        {
            results.Pack("xls.dat", PackTables(library));
            results.Pack(Language.TEMPLATE, library.ToTemplate());
            results.Pack("language.dat", Archive([("config.inf", "[global settings]\nflag = switch")]));
            results.Pack("store_layout.dat", PackPlans(library.Layouts.Select(layout => layout.ToText())));
            results.Pack("shop_map.dat", PackPlans(library.Maps.Select(map => map.ToText())));
            results.Pack("sugoroku_map.dat", PackPlans(library.Boards.Select((board, number) => board.ToText(RegionOf(number, library)))));
        });
    }

    /// <summary>English texts lie in the folder that only an English game looks into.</summary>
    private static byte[] PackTables(Library library) => Archive(
    [
        ("scr.inf", string.Join('\n', Schema.All.Select(schema => $"{schema.Name}.txt"))),
        .. Schema.All.Select(schema => ($"{schema.Name}.txt", library[schema.Name].ToText())),
        ("English.lproj/text.txt", library.Texts.ToText()),
        ("English.lproj/softkey.txt", library.Texts.SoftKeysToText()),
    ]);

    private static int RegionOf(int board, Library library) =>
        library["SugorokuMapModel"].Rows.FirstOrDefault(model => !model.IsStub && model["board"] == board)?["region"] ?? 0;

    /// <summary>Files that the game knows by their place in a list.</summary>
    private static byte[] PackPlans(IEnumerable<string> plans)
    {
        (string Name, string Text)[] files = [.. plans.Select((plan, number) => ($"{number}.txt", plan))];
        return Archive([("list.inf", string.Join('\n', files.Select(file => file.Name))), .. files]);
    }

    private static byte[] Archive(IEnumerable<(string Name, string Text)> files)
    {
        var archive = new JarDeflater();
        foreach (var (name, text) in files)
        {
            archive.Add(name, Encoding.UTF8.GetBytes(text));
        }
        return archive.ToByteArray();
    }
}
