using System.Diagnostics;
using Noren.Content;

namespace Noren.Bench;

/// <summary>How long the workshop takes to pack its content, and how much that is.</summary>
internal static class ContentFigures
{
    /// <summary>A drawing that several sets show.</summary>
    private const string CHANGED = "Art/Food/ToppingIcons.cs";

    public static IEnumerable<Figure> All()
    {
        yield return new("content.full_s", "s", () => InCopy((builder, _, _) => Seconds(() => builder.Build())));
        yield return new("content.one_change_s", "s", () => InCopy((builder, workshop, _) =>
        {
            builder.Build();
            File.AppendAllText(workshop.PathOf(CHANGED), "\n");
            return Seconds(() => builder.Build());
        }));
        yield return new("content.packed_mb", "MB", () => InCopy((builder, _, assets) =>
        {
            builder.Build();
            return Directory.EnumerateFiles(assets, "*", SearchOption.AllDirectories).Sum(file => new FileInfo(file).Length) / 1e6;
        }));
        yield return new("content.drafts", "pictures", () => InCopy((builder, _, _) => builder.RunAll().Sum(results => results.Drafts.Count)));
    }

    private static double Seconds(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    /// <summary>Measures with a copy of the sources, so that nothing of the repository changes.</summary>
    private static double InCopy(Func<Builder, Workshop, string, double> measure)
    {
        var repository = new DirectoryInfo(Workshop.Find().Folder).Parent!;
        string copy = Directory.CreateTempSubdirectory("noren-content-").FullName, assets = Path.Combine(copy, "assets");
        try
        {
            foreach (string file in (string[])[.. Files("content"), .. Files("game")])
            {
                string target = Path.Combine(copy, Path.GetRelativePath(repository.FullName, file));
                Directory.CreateDirectory(Path.GetDirectoryName(target)!);
                File.Copy(file, target);
            }
            var workshop = new Workshop(Path.Combine(copy, "content"));
            return measure(new Builder(workshop, assets), workshop, assets);
        }
        finally
        {
            Directory.Delete(copy, true);
        }

        IEnumerable<string> Files(string folder) => Directory.EnumerateFiles(Path.Combine(repository.FullName, folder), "*", SearchOption.AllDirectories)
            .Where(file => !Path.GetRelativePath(repository.FullName, file).Split(Path.DirectorySeparatorChar).Any(part => part is "bin" or "obj"));
    }
}
