using zanvo.vexa.util;

namespace Noren.Content;

/// <summary>A file of pictures and animations that the game loads as a whole.</summary>
public class PictureArchive(string name, params PictureSet[] sets) : IStep
{
    /// <summary>Stands in the names of pictures that the game asks for by themselves, not as parts of animations.</summary>
    public const string PictureMark = "IMG_";

    public string Name => name;

    /// <summary>How the game's names for its numbers begin.</summary>
    public IReadOnlyList<string> Prefixes { get; init; } = [$"RES{name.ToUpperInvariant()}_"];

    /// <summary>Pictures that stand on contact sheets for the parts that code puts in, by animation and kind of part.</summary>
    public Func<int, int, Picture?> Sample { get; init; } = (_, _) => null;

    /// <summary>What the drawings read; their code is in the fingerprint.</summary>
    public IReadOnlyList<string> Sources => [PaintedWords.File, "Drawing/Lettering"];

    /// <summary>Classes whose code is in the fingerprint, with all that it can reach.</summary>
    protected virtual IEnumerable<Type> Painters => [.. sets.SelectMany(set => set.Painters), GetType(), typeof(PictureSet)];

    public IReadOnlyList<PictureSet> Sets => sets;

    /// <summary>A drawing depends on the code that it can reach, not on its neighbours in the folder.</summary>
    public string Fingerprint(Workshop workshop) => workshop.Fingerprint(Sources, Reach.Fingerprint(Painters));

    public void Run(Workshop workshop, Results results)
    {
        var archive = new JarDeflater();
        var words = PaintedWords.Read(workshop);
        Pack(words, archive.Add, results);
        results.Pack($"{name}.dat", archive.ToByteArray());
        foreach (string missing in words.Missing)
        {
            results.Report(PaintedWords.File, 0, 0, $"\"{missing}\", painted in {name}, has no English");
        }
    }

    protected virtual void Pack(PaintedWords words, Action<string, byte[]> add, Results results)
    {
        for (int i = 0; i < sets.Length; i++)
        {
            sets[i].Pack(name, sets.Length > 1 ? $"_{i:00}" : "", words, add, results);
        }
    }

    /// <summary>Whether there is what the game has a name for.</summary>
    public bool Has(string constant, int number) => sets.Any(set => IsPicture(constant) ? set.HasPicture(number) : set.Numbers.Contains(number));

    public static bool IsPicture(string constant) => constant.Contains($"_{PictureMark}", StringComparison.Ordinal);
}
