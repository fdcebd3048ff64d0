using System.Reflection;
using Noren.Content.Art;
using Noren.Content.Sound;
using Noren.Content.Tables;

namespace Noren.Content;

/// <summary>
/// Compares the names that the game has for numbers with what is there: each names one picture, sound or event, nothing
/// has two names, and sets use them.
/// </summary>
public sealed class NumbersStep : IStep
{
    public const string Pictures = "../game/main/ResourceNumbers.cs", Events = "../game/data/tables/FixEvent.Numbers.cs";

    public string Name => "numbers";

    public IReadOnlyList<string> Sources => ["Build", "Art/Interface/Shortcuts.cs", "Sets", "Sound", "sources/events", Tables.Regions.Folder, Pictures, Events];

    public void Run(Workshop workshop, Results results)
    {
        foreach (var problem in Archives.All.SelectMany(archive => archive.Sets).SelectMany(set => set.Problems))
        {
            results.Report(Path.GetRelativePath(workshop.Folder, problem.File), problem.Line, 0, problem.Message);
        }
        foreach (string problem in CheckResources())
        {
            results.Report(Pictures, 0, 0, problem);
        }
        foreach (string problem in CheckEvents(new EventScript(workshop, new Results())))
        {
            results.Report(Events, 0, 0, problem);
        }
    }

    private static IEnumerable<string> CheckResources()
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
                yield return $"{name} begins like no set";
                continue;
            }
            string kind = PictureArchive.IsPicture(name) ? $"{prefix}{PictureArchive.PictureMark}" : prefix;
            if (!has(name, number))
            {
                yield return $"{name} is {number}, which {owner} doesn't have";
            }
            if (!names.TryAdd((kind, number), name))
            {
                yield return $"{name} is {number}, which {names[(kind, number)]} is already";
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
