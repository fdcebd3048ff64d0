/*
 * Plays a region either here, when temperament and seed are both given, or in one child process
 * for each pair of them. A child writes its diary to a draft in the temporary folder and ends its
 * output with a line of results. The parent collects these lines, and puts them above the first
 * seed's draft in one file per temperament. The exit code is 0 only if every player has won.
 */
#nullable enable
using System.Diagnostics;
using System.Globalization;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Plays a region to its end, with one player or with several side by side, each in a process of his own.</summary>
internal static class RegionPlayers
{
    private const int SEEDS = 2;

    /// <summary>Where a whole diary goes while it is written.</summary>
    private static string DraftOf(string region, Temperament player, int seed, Renounced renounced = Renounced.Nothing) =>
        Path.Combine(Path.GetTempPath(), $"noren-{region}", $"{Name(player)}-{seed}{(renounced == Renounced.Nothing ? "" : $"-{(int)renounced}")}.txt");

    /// <param name="folder">Where the diaries of the first seed are kept.</param>
    /// <param name="choice">A temperament, a seed, and what he renounces; all players without.</param>
    public static int Play(string folder, string region, ReadOnlySpan<string> choice)
    {
        // Case is ignored, as children get the name in small letters; an unknown name throws.
        Temperament? chosen = choice.Length > 0 ? Enum.Parse<Temperament>(choice[0], true) : null;
        // A seed is what makes the process play by itself. Start always passes one, so children
        // don't start further children.
        if (chosen is { } player && choice.Length > 1)
        {
            return PlayAlone(region, player, int.Parse(choice[1], CultureInfo.InvariantCulture), choice.Length > 2 ? Enum.Parse<Renounced>(choice[2], true) : Renounced.Nothing);
        }
        // Seeds are the outer loop, so the first entry of each temperament below belongs to seed
        // 1, whose diary is kept.
        var players = (from seed in Enumerable.Range(1, SEEDS)
            from temperament in Enum.GetValues<Temperament>()
            where chosen == null || chosen == temperament
            select (Temperament: temperament, Seed: seed)).ToArray();
        // Without a readable number in the variable, half the processors are used, but at least
        // one. A number is handed on as it is: it must be positive, or -1 for no limit.
        int limit = int.TryParse(Environment.GetEnvironmentVariable("NOREN_PLAYERS"), out int most) ? most : Math.Max(Environment.ProcessorCount / 2, 1);
        var results = new string[players.Length];
        Parallel.For(0, players.Length, new ParallelOptions { MaxDegreeOfParallelism = limit }, i =>
        {
            // Each turn writes only its own place, so no lock is needed, and the order matches
            // players however the processes finish. Zip relies on that.
            results[i] = Start(folder, region, players[i].Temperament, players[i].Seed);
            Console.WriteLine(results[i]);
        });
        foreach (var group in players.Zip(results).GroupBy(pair => pair.First.Temperament))
        {
            string first = DraftOf(region, group.Key, group.First().First.Seed);
            File.WriteAllLines(Path.Combine(folder, $"diary-{Name(group.Key)}.txt"), [.. group.Select(pair => pair.Second), "", .. File.Exists(first) ? File.ReadAllLines(first) : []]);
        }
        // Tied to the wording in PlayAlone: "NOT WON" differs in case, and "battles won," has a
        // comma instead of the second space, so neither counts as a victory.
        return results.All(result => result.Contains(" won ")) ? 0 : 1;
    }

    private static string Name(Temperament player) => player.ToString().ToLowerInvariant();

    /// <summary>His last line says how he got on.</summary>
    private static string Start(string folder, string region, Temperament player, int seed)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true, RedirectStandardError = true };
        foreach (string argument in (ReadOnlySpan<string>)[typeof(RegionPlayers).Assembly.Location, "region", folder, region, Name(player), $"{seed}"])
        {
            start.ArgumentList.Add(argument);
        }
        // There are enough processes to keep the machine busy.
        start.Environment["DOTNET_PROCESSOR_COUNT"] = "1";
        using var process = Process.Start(start)!;
        string? last = null;
        // Errors are read alongside the output. Otherwise a child that fills the error pipe would
        // wait for a reader while this loop waits for its next line.
        var errors = process.StandardError.ReadToEndAsync();
        while (process.StandardOutput.ReadLine() is { } line)
        {
            last = line;
        }
        process.WaitForExit();
        // A child that printed nothing is reported by its errors, squeezed into one line because
        // each result takes one.
        return last ?? $"{Name(player)} {seed}: {errors.Result.ReplaceLineEndings(" ")}";
    }

    private static int PlayAlone(string region, Temperament player, int seed, Renounced renounced)
    {
        string draft = DraftOf(region, player, seed, renounced), name = $"{Name(player)} {seed}{(renounced == Renounced.Nothing ? "" : $" without {renounced}".ToLowerInvariant())}";
        Directory.CreateDirectory(Path.GetDirectoryName(draft)!);
        var watch = Stopwatch.StartNew();
        ResourceManager.DecodesLate = true;
        using var run = new RegionRun(seed, Array.IndexOf(Content.Tables.Regions.Names, region), player, renounced);
        try
        {
            run.Play(RegionRun.PATIENCE, () =>
            {
                // The whole draft is written anew each time, so it can be followed during play,
                // and a run that breaks off leaves what was told up to then.
                File.WriteAllLines(draft, run.Diary.Lines);
                return false;
            });
        }
        catch (TimeoutException e)
        {
            // Only a timeout is turned into a line of the diary, and the summary still follows.
            // Other exceptions end the run without it.
            run.Diary.Tell($"STUCK: {e.Message} {run.Failure}");
        }
        run.Diary.End();
        File.WriteAllLines(draft, run.Diary.Lines);
        Console.WriteLine($"The diary is in {draft}.");
        // Has to stay the last line printed, since the parent keeps only that one, and has to keep
        // " won " with both spaces for a victory.
        Console.WriteLine(FormattableString.Invariant($"{name}: {(run.IsWon ? "won" : "NOT WON")} after {run.Years:0.0} years and {run.Diary.Hours:0.0} hours ({run.Diary.LeisurelyHours:0} at leisure), longest wait {run.Diary.LongestWait:0.0} min ({run.Diary.LongestWatch:0.0} only watching), {run.Diary.Battles}, played in {watch.Elapsed.TotalSeconds:0} s"));
        return run.IsWon ? 0 : 1;
    }
}
