#nullable enable
namespace Noren.Tests;

/// <summary>What the tests' program does when it is started by itself.</summary>
internal static class Program
{
    private static int Main(string[] args)
    {
        switch (args)
        {
            case ["save", var folder, var module]:
                SavingProgram.Run(folder, module);
                return 0;
            case ["pictures", var folder]:
                return TakePictures(folder, "", null);
            case ["pictures", var folder, "--compare", var earlier]:
                return TakePictures(folder, "", earlier);
            case ["pictures", var folder, var name]:
                return TakePictures(folder, name, null);
            case ["pictures", var folder, var name, "--compare", var earlier]:
                return TakePictures(folder, name, earlier);
            case ["minutes"]:
                return FirstMinutes.Report();
            case ["region", var folder, var region, .. var player] when Array.IndexOf(Content.Tables.Regions.Names, region) >= 0:
                return RegionPlayers.Play(folder, region, player);
            default:
                Console.WriteLine("usage: ./pictures FOLDER [NAME] [--compare EARLIER_FOLDER]");
                return 2;
        }
    }

    /// <summary>Fails if a page can't be played, a picture differs from its earlier form, or there is none of that name.</summary>
    private static int TakePictures(string folder, string name, string? earlier)
    {
        var photographer = new Photographer(folder, name);
        var pictures = photographer.Take();
        var differences = earlier == null ? [] : Comparison.Of(folder, earlier, pictures).ToArray();
        foreach (string line in photographer.Failures.Concat(differences))
        {
            Console.WriteLine(line);
        }
        Console.WriteLine($"{pictures.Count} pictures are in {folder}{(earlier == null ? "" : $", {differences.Length} differ from those in {earlier}")}.");
        return pictures.Count > 0 && photographer.Failures.Count + differences.Length == 0 ? 0 : 1;
    }
}
