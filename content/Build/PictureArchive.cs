using System.Reflection;
using System.Text;
using zanvo.vexa.util;

namespace Noren.Content;

/// <summary>A file of pictures and animations that the game loads as a whole.</summary>
/// <param name="prefix">How the names of the game's numbers for it begin, if it has any; each must have its animation.</param>
public class PictureArchive(string name, string? prefix, params PictureSet[] sets) : IStep
{
    public string Name => name;

    /// <summary>Pictures that stand on contact sheets for the parts that code puts in, by animation and kind of part.</summary>
    public Func<int, int, Picture?> Sample { get; init; } = (_, _) => null;

    /// <summary>A text that lies beside the pictures.</summary>
    public (string Name, Func<Workshop, string> Write)? Text { get; init; }

    public IReadOnlyList<string> Sources => ["Build", "Drawing", "Art", "Sets", "../game/main/ResourceNumbers.cs", "../game/ui/draw/Palette.cs", PaintedWords.File, .. Text == null ? [] : (string[])["sources"]];

    public IReadOnlyList<PictureSet> Sets => sets;

    public void Run(Workshop workshop, Results results)
    {
        var archive = new JarDeflater();
        var words = PaintedWords.Read(workshop);
        Pack(words, archive.Add, results);
        if (Text is var (file, write))
        {
            archive.Add(file, Encoding.UTF8.GetBytes(write(workshop)));
        }
        results.Pack($"{name}.dat", archive.ToByteArray());
        foreach (string missing in words.Missing)
        {
            results.Report(PaintedWords.File, 0, 0, $"\"{missing}\", painted in {name}, has no English");
        }
        foreach (var (constant, number) in Constants().Where(constant => !sets.Any(set => set.Numbers.Contains(constant.Number))))
        {
            results.Report("Sets/Archives.cs", 0, 0, $"{constant} has the number {number}, which {name} doesn't have.");
        }
    }

    protected virtual void Pack(PaintedWords words, Action<string, byte[]> add, Results results)
    {
        for (int i = 0; i < sets.Length; i++)
        {
            sets[i].Pack(name, sets.Length > 1 ? $"_{i:00}" : "", words, add, results);
        }
    }

    /// <summary>The name of the constant for an animation, if the game has one.</summary>
    public string? ConstantOf(int number) => Constants().FirstOrDefault(constant => constant.Number == number).Name;

    private IEnumerable<(string Name, int Number)> Constants() => typeof(main.ResourceNumbers)
        .GetFields(BindingFlags.Public | BindingFlags.Static)
        .Where(field => prefix != null && field.Name.StartsWith(prefix, StringComparison.Ordinal))
        .Select(field => (field.Name, (int)field.GetRawConstantValue()!));
}
