using System.Globalization;
using System.Reflection;

namespace Noren.Content.Drawing;

/// <summary>Words that are part of a picture, in pixel letters. Whatever can be plain text is written by the game instead.</summary>
public sealed class Lettering
{
    public static readonly Lettering Tiny = new("tiny", 7), Small = new("small", 11), Large = new("large", 14);

    private readonly Dictionary<char, (int Width, int[] Rows)> letters = [];
    private readonly int height;

    private Lettering(string name, int height)
    {
        this.height = height;
        using var stream = Assembly.GetExecutingAssembly().GetManifestResourceStream($"{name}.letters")!;
        using var reader = new StreamReader(stream);
        while (reader.ReadLine() is { } line)
        {
            int[] rows = [.. Enumerable.Range(0, height).Select(row => Hex(line.Substring(2 + 3 * row, 3)))];
            letters[line[0]] = (Hex(line[1..2]), rows);
        }
        letters[' '] = (4, new int[height]);
    }

    /// <summary>A letter that is a picture by itself, the same in every language.</summary>
    public Mask Sign(char letter) => Mask.Of(0, 0, 12, height, (x, y) => (letters[letter].Rows[y] >> 11 - x & 1) != 0);

    /// <summary>The words alone, cut to their size.</summary>
    public Canvas Write(string words, Ink ink, int spacing = 0)
    {
        if (PaintedWords.Translate(words) is var translation && translation != words)
        {
            // Letters that had to stand closer were Japanese ones.
            (words, spacing) = (translation, Math.Max(spacing, 0));
        }
        if (words.Length == 0)
        {
            return new Canvas(1, height);
        }
        var canvas = new Canvas(words.Sum(letter => letters[letter].Width + spacing), height);
        int x = 0;
        foreach (char letter in words)
        {
            var (width, rows) = letters[letter];
            for (int i = 0; i < 12 * height; i++)
            {
                if ((rows[i / 12] >> 11 - i % 12 & 1) != 0)
                {
                    canvas[x + i % 12, i / 12] = ink;
                }
            }
            x += width + spacing;
        }
        return canvas.Trimmed();
    }

    /// <summary>The words with an edge all round, lighter in their upper half as the digits are.</summary>
    public Picture WriteEdged(string words, Ramp ramp, Ink edge, int spacing = 1)
    {
        var canvas = Edged(words, ramp[3], edge, spacing);
        canvas.Fill(canvas.Where(ink => ink == ramp[3]) & canvas.Where((_, y) => y < canvas.Height / 2), ramp[4]);
        return canvas.ToPicture();
    }

    private Canvas Edged(string words, Ink ink, Ink edge, int spacing)
    {
        var plain = Write(words, ink, spacing);
        var canvas = new Canvas(plain.Width + 2, plain.Height + 2);
        canvas.Put(plain, 1, 1);
        canvas.Fill(canvas.Painted.Thickened(), edge);
        canvas.Put(plain, 1, 1);
        return canvas;
    }

    private static int Hex(string digits) => int.Parse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
}
