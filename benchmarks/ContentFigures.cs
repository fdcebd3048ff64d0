using System.Diagnostics;
using Noren.Content;

namespace Noren.Bench;

/// <summary>How long whoever works on the content waits until it is packed, and how much that is.</summary>
internal static class ContentFigures
{
    private const string TABLE = "content/sources/tables/Headline.txt", DRAWING = "content/Art/Food/ToppingIcons.cs";
    private const string PROGRAM = "content/bin/Debug/net10.0/content.dll";

    /// <summary>What the workshop is compiled from.</summary>
    private static readonly string[] FOLDERS = ["content", "framework", "game", "host"];

    public static IEnumerable<Figure> All()
    {
        var run = new Lazy<(double Full, double Table, double Drawing, double Packed)>(InCopy);
        yield return new("content.full_s", "s", () => run.Value.Full);
        yield return new("content.table_s", "s", () => run.Value.Table);
        yield return new("content.drawing_s", "s", () => run.Value.Drawing);
        yield return new("content.packed_mb", "MB", () => run.Value.Packed);
        yield return new("content.drafts", "pictures", () => new Builder(Workshop.Find(), "").RunAll().Sum(results => results.Drafts.Count));
    }

    /// <summary>Measures with a copy of the sources, so that nothing of the repository changes.</summary>
    private static (double Full, double Table, double Drawing, double Packed) InCopy()
    {
        var repository = new DirectoryInfo(Workshop.Find().Folder).Parent!;
        string copy = Directory.CreateTempSubdirectory("noren-content-").FullName;
        try
        {
            foreach (string file in FOLDERS.SelectMany(Files).Concat(Directory.EnumerateFiles(repository.FullName, "*.props")))
            {
                string target = Path.Combine(copy, Path.GetRelativePath(repository.FullName, file));
                Directory.CreateDirectory(Path.GetDirectoryName(target)!);
                File.Copy(file, target);
            }
            Run(copy, "build", "content", "-v", "quiet", "-p:PackContent=false");
            double full = Run(copy, PROGRAM, "build");
            double packed = Directory.EnumerateFiles(Path.Combine(copy, "assets"), "*", SearchOption.AllDirectories).Sum(file => new FileInfo(file).Length) / 1e6;
            File.AppendAllText(Path.Combine(copy, TABLE), "\n");
            double table = Run(copy, PROGRAM, "build");
            string drawing = Path.Combine(copy, DRAWING);
            File.WriteAllText(drawing, File.ReadAllText(drawing).Replace("Cream[4]", "Cream[3]"));
            return (full, table, Run(copy, "build", "content", "-v", "quiet"), packed);
        }
        finally
        {
            Directory.Delete(copy, true);
        }

        IEnumerable<string> Files(string folder) => Directory.EnumerateFiles(Path.Combine(repository.FullName, folder), "*", SearchOption.AllDirectories)
            .Where(file => !Path.GetRelativePath(repository.FullName, file).Split(Path.DirectorySeparatorChar).Any(part => part is "bin" or "obj"));
    }

    /// <summary>Runs dotnet in the copy, which knows nothing of what this machine has packed before, and answers the seconds.</summary>
    private static double Run(string copy, params string[] arguments)
    {
        long start = Stopwatch.GetTimestamp();
        using var process = Process.Start(new ProcessStartInfo("dotnet", arguments)
        {
            WorkingDirectory = copy,
            RedirectStandardOutput = true,
            Environment = { ["XDG_DATA_HOME"] = Path.Combine(copy, "cache") },
        })!;
        string output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return process.ExitCode == 0 ? Stopwatch.GetElapsedTime(start).TotalSeconds : throw new InvalidOperationException(output);
    }
}
