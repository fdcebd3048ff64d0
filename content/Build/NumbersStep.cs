using System.Reflection;
using System.Text.RegularExpressions;
using Noren.Content.Art;
using Noren.Content.Sound;
using Noren.Content.Tables;

namespace Noren.Content;

/// <summary>
/// Compares the names that the game has for numbers with what is there: each names one picture, sound or event, nothing
/// has two names, sets use them, and nothing is there that nobody sees or hears.
/// </summary>
public sealed partial class NumbersStep : IStep
{
    public const string Pictures = "../game/main/ResourceNumbers.cs", Events = "../game/data/tables/FixEvent.Numbers.cs";

    /// <summary>Where the numbers are asked for: in the game's code, and in tables that fill its records with their numbers.</summary>
    private static readonly string[] viewers = ["../game", "Tables"];

    public string Name => "numbers";

    public IReadOnlyList<string> Sources => ["Build", "Art/Interface/Shortcuts.cs", "Art/Food/FoodIcons.cs", "Art/Regions", "Sets", "Sound", "sources/events", Tables.Regions.Folder, .. viewers];

    public void Run(Workshop workshop, Results results)
    {
        foreach (var problem in Archives.All.SelectMany(archive => archive.Sets).SelectMany(set => set.Problems))
        {
            results.Report(Path.GetRelativePath(workshop.Folder, problem.File), problem.Line, 0, problem.Message);
        }
        string[] lines = File.ReadAllLines(workshop.PathOf(Pictures));
        foreach (var (name, message) in CheckResources().Concat(FindUnseen(workshop)))
        {
            results.Report(Pictures, 1 + Array.FindIndex(lines, line => line.Contains($" {name} = ", StringComparison.Ordinal)), 0, $"{name} {message}");
        }
        foreach (string problem in CheckEvents(new EventScript(workshop, new Results())))
        {
            results.Report(Events, 0, 0, problem);
        }
    }

    /// <summary>Names of pictures and sounds for which nobody asks.</summary>
    public static IEnumerable<(string Name, string Message)> FindUnseen(Workshop workshop)
    {
        var seen = viewers.SelectMany(workshop.FilesOf).Where(file => file.EndsWith(".cs", StringComparison.Ordinal) && !IsList(Path.GetFileName(file)))
            .SelectMany(file => NamePattern().Matches(File.ReadAllText(file))).Select(match => match.Value).ToHashSet();
        return NamesIn(typeof(main.ResourceNumbers)).Select(field => field.Name).Where(name => !seen.Contains(name))
            .Select(name => (name, "is never seen or heard in the game: take it out, here and in Sets/ or Sound/"));
    }

    /// <summary>Who only numbers pictures or moves them on doesn't show them.</summary>
    private static bool IsList(string file) => file.StartsWith("ResourceNumbers.", StringComparison.Ordinal) || file == "SharedAnimations.cs";

    /// <summary>Comments are taken as a whole, so that names in them don't count.</summary>
    [GeneratedRegex(@"//[^\n]*|\b[A-Z][A-Z0-9_]+\b")]
    private static partial Regex NamePattern();

    private static IEnumerable<(string Name, string Message)> CheckResources()
    {
        (string Prefix, string Owner, Func<string, int, bool> Has)[] owners =
        [
            ("RESSND_", "the sounds", (_, number) => SoundStep.Has(number)),
            ("SHORTCUT_", "the shortcuts", (_, number) => Shortcuts.Has(number)),
            .. Archives.All.SelectMany(archive => archive.Prefixes.Select(prefix => (prefix, archive.Name, (Func<string, int, bool>)archive.Has))),
        ];
        var names = new Dictionary<(string Kind, int Number), string>();
        foreach (var (name, number) in NamesIn(typeof(main.ResourceNumbers)).Select(field => (field.Name, (int)field.GetRawConstantValue()!)))
        {
            var (prefix, owner, has) = owners.Where(owner => name.StartsWith(owner.Prefix, StringComparison.Ordinal)).MaxBy(owner => owner.Prefix.Length);
            if (prefix == null)
            {
                yield return (name, "begins like no set");
                continue;
            }
            string kind = PictureArchive.IsPicture(name) ? $"{prefix}{PictureArchive.PictureMark}" : prefix;
            if (!has(name, number))
            {
                yield return (name, $"is {number}, which {owner} doesn't have");
            }
            if (!names.TryAdd((kind, number), name))
            {
                yield return (name, $"is {number}, which {names[(kind, number)]} is already");
            }
        }
    }

    private static IEnumerable<string> CheckEvents(EventScript script)
    {
        var keys = script.Events.DistinctBy(entry => entry.Number).ToDictionary(entry => entry.Number, entry => entry.Key.Text);
        foreach (var field in NamesIn(typeof(data.FixEvent)))
        {
            int number = (int)field.GetRawConstantValue()!;
            string? key = field.GetCustomAttribute<data.FixEvent.KeyAttribute>()?.Key;
            if (key == null || keys.GetValueOrDefault(number) != key)
            {
                yield return $"{field.Name} is event {number} \"{key}\", which sources/events/ has as \"{keys.GetValueOrDefault(number)}\"";
            }
        }
    }

    private static IEnumerable<FieldInfo> NamesIn(Type type) => type.GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.IsLiteral);
}
