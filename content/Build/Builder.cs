using System.Collections.Concurrent;
using System.Diagnostics;
using Noren.Content.Sound;
using Noren.Content.Tables;
using zanvo.vexa.io;

namespace Noren.Content;

/// <summary>Packs the sources into the folder that the game reads.</summary>
public sealed class Builder(Workshop workshop, string assets)
{
    /// <summary>Stands in the record for the fingerprint of a step that has to run again.</summary>
    private const string Unfinished = "-";

    private readonly string record = Path.Combine(assets, "packed");

    /// <summary>What takes the longest, which begins first, so that nobody waits for it alone in the end.</summary>
    private static readonly string[] longest = ["sound", "season", "kitchen", "sugoroku_land", "japan_map"];

    public static IReadOnlyList<IStep> Steps { get; } =
    [
        .. ((IStep[])[new NumbersStep(), new TablesStep(), new BoardStep(), new NationStep(), new SoundStep(), .. Archives.All])
            .OrderByDescending(step => longest.Contains(step.Name)).ThenBy(step => Array.IndexOf(longest, step.Name)),
    ];

    /// <summary>Runs the steps whose sources changed, or all, and answers what is wrong. A step with problems is run again the next time.</summary>
    public IReadOnlyList<Problem> Build()
    {
        var start = DateTime.UtcNow;
        var before = ReadRecord();
        var now = new ConcurrentDictionary<string, string>();
        var problems = new ConcurrentBag<Problem>();
        var writer = new AssetWriter(assets);
        Directory.CreateDirectory(assets);
        Parallel.ForEach(Partitioner.Create(Steps, EnumerablePartitionerOptions.NoBuffering), step =>
        {
            string fingerprint = step.Fingerprint(workshop);
            if (before.TryGetValue(step.Name, out string? line) && line.StartsWith(fingerprint, StringComparison.Ordinal)
                && FilesIn(line).All(file => File.Exists(writer.PathOf(file))))
            {
                now[step.Name] = line;
                return;
            }
            if (workshop.Cache?.Find(step.Name, fingerprint) is { } files)
            {
                Write(files);
                now[step.Name] = string.Join('\t', [fingerprint, .. files.Keys]);
                return;
            }
            var results = RunAndKeep(step, fingerprint);
            Write(results.Files);
            foreach (var problem in results.Problems)
            {
                problems.Add(problem);
            }
            now[step.Name] = string.Join('\t', [!results.IsPutOff && results.Problems.All(problem => problem.IsWarning) ? fingerprint : Unfinished, .. results.Files.Keys]);
        });
        var kept = now.Values.SelectMany(FilesIn).ToHashSet();
        foreach (string file in before.Values.SelectMany(FilesIn).Where(file => !kept.Contains(file)))
        {
            File.Delete(writer.PathOf(file));
        }
        // The next build takes what is newer than its sources as done. It wouldn't do what is put off, tell again what is wrong, or see what was changed meanwhile.
        string fresh = $"{record}_{Environment.ProcessId}";
        File.WriteAllLines(fresh, now.OrderBy(step => step.Key, StringComparer.Ordinal).Select(step => $"{step.Key}\t{step.Value}"));
        File.SetLastWriteTimeUtc(fresh, now.Values.Any(line => line.StartsWith(Unfinished, StringComparison.Ordinal)) ? DateTime.UnixEpoch : start);
        File.Move(fresh, record, true);
        return [.. problems];

        // The record tells what lies there whole. Without it, whoever comes after an interrupted build packs everything again.
        void Write(IReadOnlyDictionary<string, byte[]> files)
        {
            File.Delete(record);
            foreach (var (name, data) in files)
            {
                writer.Write(name, data);
            }
        }
    }

    /// <summary>What is wrong with the sources. Steps that were found clean before aren't run again.</summary>
    public IReadOnlyList<Problem> Check() => [.. Steps.AsParallel().SelectMany(step =>
        step.Fingerprint(workshop) is var fingerprint && workshop.Cache?.Has(step.Name, fingerprint) == true ? [] : RunAndKeep(step, fingerprint).Problems)];

    /// <summary>Runs a step by itself, without packing anything. A drawing that fails is a problem of its source.</summary>
    public Results Run(IStep step)
    {
        var results = new Results();
        try
        {
            step.Run(workshop, results);
        }
        catch (Exception e)
        {
            Report(results, step, (e as AggregateException)?.Flatten().InnerExceptions[0] ?? e);
        }
        return results;
    }

    /// <summary>Runs all steps and packs nothing.</summary>
    public IReadOnlyList<Results> RunAll() => [.. Steps.AsParallel().AsOrdered().Select(Run)];

    /// <summary>Leads to the innermost line of the content that was running.</summary>
    private void Report(Results results, IStep step, Exception e)
    {
        string folder = Path.GetFullPath(workshop.Folder) + Path.DirectorySeparatorChar;
        var place = new StackTrace(e, true).GetFrames().FirstOrDefault(frame => frame.GetFileName()?.StartsWith(folder, StringComparison.Ordinal) == true);
        results.Report(place?.GetFileName()![folder.Length..] ?? step.Sources[0], place?.GetFileLineNumber() ?? 0, place?.GetFileColumnNumber() ?? 0, $"{step.Name} can't be made: {e.GetType().Name}: {e.Message}");
    }

    /// <summary>Only what is clean is kept.</summary>
    private Results RunAndKeep(IStep step, string fingerprint)
    {
        var results = Run(step);
        if (results.Problems.Count == 0 && !results.IsPutOff)
        {
            workshop.Cache?.Keep(step.Name, fingerprint, results.Files);
        }
        return results;
    }

    /// <summary>What was packed the last time: for each step its fingerprint and its files.</summary>
    private Dictionary<string, string> ReadRecord() => !File.Exists(record) ? [] : File.ReadLines(record)
        .Select(line => line.Split('\t', 2)).Where(parts => parts.Length == 2).ToDictionary(parts => parts[0], parts => parts[1]);

    private static IEnumerable<string> FilesIn(string line) => line.Split('\t').Skip(1);
}
