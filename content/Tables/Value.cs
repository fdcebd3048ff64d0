using System.Globalization;

namespace Noren.Content.Tables;

/// <summary>How a word of a source becomes a number.</summary>
/// <param name="Usual">What it is when the word is left out at the end of an entry.</param>
/// <param name="Repeats">Whether several may follow, as the last value of an entry.</param>
/// <param name="Table">Whose records it names, if it does.</param>
public sealed record Value(Func<Cell, Library, long> Read, long? Usual = null, bool Repeats = false, string? Table = null)
{
    /// <summary>A whole number.</summary>
    public static Value Number(long least = int.MinValue, long most = int.MaxValue, long? usual = null) => new((cell, _) =>
    {
        string digits = cell.Text.TrimEnd('%');
        if (!long.TryParse(digits, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number))
        {
            throw cell.Error($"\"{cell.Text}\" is no whole number");
        }
        return number >= least && number <= most ? number : throw cell.Error($"{number} isn't between {least} and {most}");
    }, usual);

    public static readonly Value Amount = Number(0);

    /// <summary>A place that this kind of entry doesn't use.</summary>
    public static readonly Value Nothing = new((cell, _) => throw cell.Error($"\"{cell.Text}\" is one word too many"), 0);

    public static readonly Value Count = Number(0, usual: 1);

    /// <summary>One of some words, numbered from 0 or as "word=number" says.</summary>
    public static Value Choice(string words, long? usual = null)
    {
        var numbers = Numbered(words);
        return new((cell, _) => numbers.TryGetValue(cell.Text, out int number) ? number
            : throw cell.Error($"\"{cell.Text}\" is none of: {string.Join(", ", numbers.Keys)}"), usual);
    }

    /// <summary>A flag of the game, where yes is 0.</summary>
    public static readonly Value Flag = Choice("yes no");

    /// <summary>The number of a record that is named by its key.</summary>
    public static Value Record(string table) => new((cell, library) => library.Find(table, cell), Table: table);

    /// <summary>The same, or "none".</summary>
    public static Value RecordOrNone(string table, long? usual = null) =>
        new((cell, library) => cell.Text == "none" ? -1 : library.Find(table, cell), usual);

    /// <summary>The number of a picture or animation, by the name that it has in its set.</summary>
    public static Value Picture(string set) => new((cell, _) =>
        Archives.All.First(archive => archive.Name == set).Sets[0].NumberOf(cell.Text) is >= 0 and var number ? number
            : throw cell.Error($"The set {set} has no picture \"{cell.Text}\""));

    /// <summary>The same, or "none".</summary>
    public static Value PictureOrNone(string set) =>
        new((cell, library) => cell.Text == "none" ? -1 : Picture(set).Read(cell, library));

    /// <summary>The place of an icon in a list of drawings, by the drawing's name.</summary>
    public static Value Icon(Action<Canvas>[] icons) => new((cell, _) => Array.FindIndex(icons, icon => icon.Method.Name == cell.Text) is >= 0 and var place ? place
        : throw cell.Error($"\"{cell.Text}\" is none of: {string.Join(", ", icons.Select(icon => icon.Method.Name))}"));

    /// <summary>A decimal, packed as the game computes with it: the digits in the upper half, the power of ten in the lower.</summary>
    public static readonly Value PackedDecimal = new((cell, _) =>
    {
        if (!decimal.TryParse(cell.Text, CultureInfo.InvariantCulture, out decimal number))
        {
            throw cell.Error($"\"{cell.Text}\" is no decimal");
        }
        long power = 1;
        while (number * power != decimal.Truncate(number * power))
        {
            power *= 10;
        }
        return ((long)(number * power) << 32) + power;
    });

    internal static Dictionary<string, int> Numbered(string words)
    {
        var numbers = new Dictionary<string, int>();
        int next = 0;
        foreach (string word in words.Split(' '))
        {
            string[] parts = word.Split('=');
            next = parts.Length > 1 ? int.Parse(parts[1], CultureInfo.InvariantCulture) : next;
            numbers[parts[0]] = next++;
        }
        return numbers;
    }
}
