using System.Text;

namespace Noren.Host;

/// <summary>Breaks a text into lines: between words in Latin script, anywhere between Japanese letters.</summary>
internal static class LineBreaker
{
    /// <summary>Signs that never begin a line.</summary>
    private const string NeverFirst = "、。，．・：；？！ー」』）】〉》ぁぃぅぇぉっゃゅょァィゥェォッャュョ,.!?:;)]";

    public static List<string> Break(string text, float width, Func<int, float> advance)
    {
        var lines = new List<string>();
        foreach (string paragraph in text.ReplaceLineEndings("\n").Split('\n'))
        {
            Break(paragraph, width, advance, lines);
        }
        return lines;
    }

    private static void Break(string text, float width, Func<int, float> advance, List<string> lines)
    {
        int start = 0, lastBreak = 0;
        float used = 0;
        for (int i = 0; i < text.Length;)
        {
            Rune.DecodeFromUtf16(text.AsSpan(i), out var letter, out int length);
            if (i > start && MayBreakBefore(text, i))
            {
                lastBreak = i;
            }
            used += advance(letter.Value);
            if (used > width && i > start && text[i] != ' ')
            {
                int end = lastBreak > start ? lastBreak : i;
                lines.Add(text[start..end].TrimEnd(' '));
                start = i = end;
                used = 0;
                continue;
            }
            i += length;
        }
        lines.Add(text[start..].TrimEnd(' '));
    }

    private static bool MayBreakBefore(string text, int index)
    {
        char before = text[index - 1], after = text[index];
        bool eastAsian = before >= 0x2E80 || after >= 0x2E80;
        return after != ' ' && (before == ' ' || eastAsian && !char.IsLowSurrogate(after) && !NeverFirst.Contains(after));
    }
}
