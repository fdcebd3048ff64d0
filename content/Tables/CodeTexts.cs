using System.Text.RegularExpressions;

namespace Noren.Content.Tables;

/// <summary>The Japanese texts in the code of the game.</summary>
public static partial class CodeTexts
{
    public static void Collect(Workshop workshop, Texts texts)
    {
        foreach (var (text, place) in In(workshop, "../game"))
        {
            texts.Add(text, place);
        }
    }

    /// <summary>Those of a part of the program, with their places.</summary>
    public static IEnumerable<(string Text, Place Place)> In(Workshop workshop, string folder)
    {
        foreach (string path in workshop.FilesOf(folder).Where(path => path.EndsWith(".cs", StringComparison.Ordinal) && Path.GetFileName(path) != WordLists))
        {
            string code = File.ReadAllText(path), file = Path.GetRelativePath(workshop.Folder, path).Replace('\\', '/');
            foreach (var text in TokenPattern().Matches(code).SelectMany(match => match.Groups["text"].Captures).Where(text => Texts.IsJapanese(text.Value)))
            {
                int line = code.AsSpan(0, text.Index).Count('\n') + 1, column = text.Index - code.LastIndexOf('\n', text.Index);
                yield return (text.Value.Replace("\\\"", "\""), new Place(file, line, column));
            }
        }
    }

    /// <summary>Words that the game looks for in names, but never shows.</summary>
    private const string WordLists = "Lib.Words.cs";

    /// <summary>
    /// Comments and letters in quotes are passed over, so that only strings have a text. One with holes has a text between them, and others
    /// may stand in them.
    /// </summary>
    [GeneratedRegex("""
        //[^\n]* | /\*.*?\*/ | '(?:\\.|[^\\'\n])+'
        | \$"(?: (?<text>(?>(?:\\.|\{\{|[^\\"{\n])+)) | \{(?:[^"{}\n]|"(?<text>(?:\\.|[^\\"\n])*)")*\} )*"
        | "(?<text>(?:\\.|[^\\"\n])*)"
        """, RegexOptions.Singleline | RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex TokenPattern();
}
