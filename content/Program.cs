using System.Text;
using Noren.Content;
using Noren.Content.Sound;
using Noren.Content.Tables;
using zanvo.vexa.util;

const string help = """
    usage: dotnet run --project content -- COMMAND

    build        packs what changed into assets/
    opening      the same without music that is heard later than a new game's first minutes; the next build brings it
    check        reports everything that is wrong with the sources
    english      writes lines for texts without English into sources/english/new.txt
    translation  writes all texts of the game as translation.csv, to be written over in another language;
                 "japanese" after it for the Japanese ones, or an earlier translation, which is taken over
    drafts       lists what is there but not finished
    sheet SET    draws all pictures of a set on a sheet: SET.png; "english" after it for the English one
    play N       writes the sound N as a file: N.ogg
    music FOLDER measures every piece of music, and draws its notes and its spectrum into a folder
    icon FOLDER  writes the game's icon as Linux, Windows and macOS want it
    """;

var workshop = Workshop.Find() with { Cache = PackCache.OfThisMachine, IsForOpening = args is ["opening"] };
var builder = new Builder(workshop, Path.Combine(workshop.Folder, "..", "assets"));

return args switch
{
    ["build"] or ["opening"] => Report(builder.Build()),
    ["check"] => Report(builder.Check().Concat(Checker.Run(workshop).Problems).Distinct()),
    ["english"] => PrepareEnglish(),
    ["translation"] => WriteTranslation(false, null),
    ["translation", "japanese"] => WriteTranslation(true, null),
    ["translation", var file] when File.Exists(file) => WriteTranslation(false, File.ReadAllBytes(file)),
    ["drafts"] => ListDrafts(),
    ["sheet", var set, .. var language] when Archives.All.FirstOrDefault(archive => archive.Name == set) is { } archive => DrawSheet(archive, language is ["english"]),
    ["play", var number] when int.TryParse(number, out int n) && SoundStep.Make(workshop, n) is { } sound => Write($"{n}.ogg", sound),
    ["music", var folder] => MeasureMusic(folder),
    ["icon", var folder] => IconFiles.Draw().Sum(icon => Write(Path.Combine(folder, icon.Name), icon.Data)),
    _ => Help(),
};

int Report(IEnumerable<Problem> problems)
{
    int errors = 0;
    foreach (var problem in problems.OrderBy(problem => problem.File, StringComparer.Ordinal).ThenBy(problem => problem.Line))
    {
        Console.Error.WriteLine(problem);
        errors += problem.IsWarning ? 0 : 1;
    }
    return errors == 0 ? 0 : 1;
}

int DrawSheet(PictureArchive archive, bool isEnglish)
{
    var (japanese, english) = PaintedWords.Read(workshop).Draw(() => ContactSheet.Draw(archive));
    return Write($"{archive.Name}.png", (isEnglish ? english ?? japanese : japanese).EncodePng());
}

int PrepareEnglish()
{
    Console.WriteLine($"{Checker.PrepareEnglish(workshop)} texts wait for their English in content/{Checker.NewEnglish}");
    return 0;
}

int WriteTranslation(bool isJapanese, byte[]? earlier)
{
    const string name = "translation.csv";
    if (earlier == null && File.Exists(name))
    {
        Console.Error.WriteLine($"There is a {name} already. With its name behind the command its texts are taken over.");
        return 1;
    }
    string texts = new Library(workshop, new Results()).ToTemplate(isJapanese);
    var (title, code) = isJapanese ? ("日本語", "ja-JP") : ("English", "en-US");
    return Write(name, Encoding.UTF8.GetBytes(Language.MakeLangPackTemplate(texts, title, code, earlier)));
}

int ListDrafts()
{
    string[] drafts = [.. builder.RunAll().SelectMany(results => results.Drafts)];
    Console.WriteLine(string.Join('\n', [.. drafts, $"{drafts.Length} drafts"]));
    return 0;
}

int MeasureMusic(string folder)
{
    Directory.CreateDirectory(folder);
    Console.WriteLine($"{"",-14}{MusicSheet.Heading}");
    foreach (var (name, sheet) in SoundStep.Measure(workshop))
    {
        Console.WriteLine($"{name,-14}{sheet}");
        File.WriteAllBytes(Path.Combine(folder, $"{name}.png"), sheet.Draw().EncodePng());
    }
    return 0;
}

int Write(string file, byte[] data)
{
    File.WriteAllBytes(file, data);
    Console.WriteLine(Path.GetFullPath(file));
    return 0;
}

int Help()
{
    Console.Error.WriteLine(help);
    return 2;
}
