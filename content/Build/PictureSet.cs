using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;

namespace Noren.Content;

/// <summary>
/// A set of animations and pictures by their numbers. They are listed at once and drawn when they are packed.
/// Code that asks for a picture by its number finds it under that number; what only animations show comes after 1000.
/// </summary>
public sealed class PictureSet : IEnumerable
{
    private const int Sheets = 1000;

    private readonly SortedDictionary<int, Func<Animation>> animations = [];
    private readonly SortedDictionary<int, (string Name, Func<Picture> Draw)> pictures = [];

    private readonly List<(string File, int Line, string Message)> problems = [];

    /// <param name="parts">Sets that this one takes in, so that a large one may be kept in several files.</param>
    public PictureSet(params ReadOnlySpan<PictureSet> parts)
    {
        foreach (var part in parts)
        {
            problems.AddRange(part.problems);
            foreach (var (number, draw) in part.animations)
            {
                Add(number, draw);
            }
            foreach (var (number, (name, draw)) in part.pictures)
            {
                Add(number, name, draw);
            }
            foreach (var (name, number) in part.names)
            {
                names[name] = number;
            }
        }
    }

    private readonly Dictionary<string, int> names = [];

    /// <summary>The number of an animation's own pictures, which others of its set may show as well.</summary>
    public static int SheetOf(int animation) => Sheets + animation;

    public IEnumerable<int> Numbers => animations.Keys;

    /// <summary>Numbers that are written as digits or taken already.</summary>
    public IReadOnlyList<(string File, int Line, string Message)> Problems => problems;

    public void Add(int number, Func<Animation> draw,
        [CallerArgumentExpression(nameof(number))] string written = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Check(animations.TryAdd(number, draw), written, file, line);

    /// <summary>A picture that code asks for by its number.</summary>
    /// <param name="name">Tables may name it so; the file is named after it.</param>
    public void Add(int number, string name, Func<Picture> draw,
        [CallerArgumentExpression(nameof(number))] string written = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0)
    {
        if (pictures.Values.Any(picture => picture.Name == name))
        {
            problems.Add((file, line, $"Another picture is called {name}, and one of them would be lost"));
        }
        Check(pictures.TryAdd(number, (name, draw)), written, file, line);
    }

    private void Check(bool isFree, string written, string file, int line)
    {
        if (!isFree)
        {
            problems.Add((file, line, $"The number of {written} is taken"));
        }
        if (char.IsAsciiDigit(written[0]))
        {
            problems.Add((file, line, $"{written} needs a name in game/main/ResourceNumbers.cs"));
        }
    }

    /// <summary>Lets tables name an animation.</summary>
    public void Name(int number, string name) => names[name] = number;

    public bool HasPicture(int number) => pictures.ContainsKey(number);

    /// <summary>The number of the picture or animation of a name, or -1.</summary>
    public int NumberOf(string name) => names.TryGetValue(name, out int number) ? number
        : pictures.Where(picture => picture.Value.Name == name).Select(picture => picture.Key).DefaultIfEmpty(-1).First();

    /// <summary>The classes that list the drawings, also those that hand them to another class, which adds them.</summary>
    public IEnumerable<Type> Painters
    {
        get
        {
            var painters = new HashSet<Type>();
            var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
            var next = new Queue<object?>([.. animations.Values, .. pictures.Values.Select(picture => picture.Draw)]);
            while (next.TryDequeue(out object? thing))
            {
                if (thing == null || !seen.Add(thing))
                {
                    continue;
                }
                if (thing is Delegate draw)
                {
                    painters.Add(Outermost(draw.Method.DeclaringType!));
                    next.Enqueue(draw.Target);
                }
                else if (thing.GetType().IsDefined(typeof(CompilerGeneratedAttribute), false))
                {
                    // What a drawing was given lies in the fields of its closure.
                    foreach (var part in thing.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
                    {
                        next.Enqueue(part.GetValue(thing));
                    }
                }
            }
            return painters;
        }
    }

    private static Type Outermost(Type type) => type.DeclaringType is { } outer ? Outermost(outer) : type;

    public Animation Draw(int number) => animations[number]();

    public IEnumerable<(int Number, string Name, Picture Picture)> DrawPictures() =>
        pictures.Select(picture => (picture.Key, picture.Value.Name, picture.Value.Draw()));

    IEnumerator IEnumerable.GetEnumerator() => animations.Keys.GetEnumerator();

    /// <summary>Draws everything into an archive.</summary>
    /// <param name="variant">Stands at the end of the lists' names when an archive has several sets, and before those of the files.</param>
    internal void Pack(string archive, string variant, PaintedWords words, Action<string, byte[]> add, Results results)
    {
        var imageList = new SortedDictionary<int, string>();
        var drawnPictures = Together(pictures, picture => words.Draw(() => PalettePng.Encode(picture.Draw())));
        foreach (var (number, (name, _)) in pictures)
        {
            string file = $"{variant}{name}.png";
            imageList[number] = file;
            var (picture, english) = drawnPictures[number];
            add(file, picture);
            if (english != null)
            {
                add(PaintedWords.EnglishFolder + file, english);
            }
        }
        var drawnAnimations = Together(animations, draw => words.Draw(() =>
        {
            var animation = draw();
            _ = animation.Sheet.File;
            return animation;
        }));
        foreach (int number in animations.Keys)
        {
            var (animation, english) = drawnAnimations[number];
            Pack(animation, "");
            if (english != null)
            {
                Pack(english, PaintedWords.EnglishFolder);
            }
            if (animation.IsDraft)
            {
                results.AddDraft($"{archive}{variant} {number}");
            }

            void Pack(Animation animation, string folder)
            {
                var sheet = animation.Sheet;
                if (animation.Pictures.Any())
                {
                    imageList[Sheets + number] = $"{variant}{number}.png{(animation.IsRare ? ",bin" : "")}";
                    add($"{folder}{variant}{number}.png", sheet.File);
                }
                add($"{folder}{variant}{number}.seb", animation.ToFile(sheet.PlaceOf, Sheets + number));
            }
        }
        add($"img{variant}.inf", List(imageList.Select(entry => $"{entry.Key}\t{entry.Value},pt")));
        add($"seb{variant}.inf", List(animations.Keys.Select(number => $"{number}\t{variant}{number}.seb")));
    }

    /// <summary>Draws on all cores, the first numbers first.</summary>
    private static ConcurrentDictionary<int, TDrawn> Together<T, TDrawn>(SortedDictionary<int, T> all, Func<T, TDrawn> draw)
    {
        var drawn = new ConcurrentDictionary<int, TDrawn>();
        Parallel.ForEach(Partitioner.Create(all, EnumerablePartitionerOptions.NoBuffering), one => drawn[one.Key] = draw(one.Value));
        return drawn;
    }

    private static byte[] List(IEnumerable<string> lines) => Encoding.UTF8.GetBytes(string.Join('\n', lines));
}
