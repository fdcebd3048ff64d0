using System.Globalization;

namespace zanvo.vexa.ui;

/// <summary>A line of a picture list: a file and its options, such as "wall.png" or "title.png,bi,480x720,bin".</summary>
internal sealed record ImageEntry(string File)
{
    private static readonly Dictionary<string, Image.Filter> filters_ = new()
    {
        ["pt"] = Image.Filter.Point, ["bi"] = Image.Filter.Bilinear, ["tri"] = Image.Filter.Trilinear,
    };

    private static readonly Dictionary<string, Image.Format> formats_ = new()
    {
        ["24"] = Image.Format.RGB24, ["32"] = Image.Format.ARGB32, ["565"] = Image.Format.RGB565, ["4444"] = Image.Format.ARGB4444,
    };

    public Image.Format Format { get; private set; } = Image.Format.Default;

    public Image.Filter Filter { get; private set; } = Image.Filter.Default;

    /// <summary>The picture is decoded when it is first drawn.</summary>
    public bool IsLate { get; private set; }

    /// <summary>The size that the picture stands for; 0 for its own.</summary>
    public int Width { get; private set; }

    public int Height { get; private set; }

    /// <summary>A file with other colours, or null.</summary>
    public string Palette { get; private set; }

    /// <summary>Moves the picture in the render queue.</summary>
    public int Queue { get; private set; }

    public static ImageEntry Parse(string line)
    {
        string[] parts = line.Split(',', StringSplitOptions.TrimEntries);
        var entry = new ImageEntry(parts[0]);
        foreach (string option in parts.Skip(1))
        {
            if (option.EndsWith(".pal", StringComparison.OrdinalIgnoreCase))
            {
                entry.Palette = option;
            }
            else if (!entry.Take(option.ToLowerInvariant()))
            {
                Log.Info($"The picture list has an unknown option: {line}");
            }
        }
        return entry;
    }

    private bool Take(string option)
    {
        if (filters_.TryGetValue(option, out var filter))
        {
            Filter = filter;
        }
        else if (formats_.TryGetValue(option, out var format))
        {
            Format = format;
        }
        else if (option is "bin" or "res")
        {
            IsLate = true;
        }
        else if (option is ['q', '+' or '-', .. var digits] && IsNumber(digits, out int queue))
        {
            Queue = option[1] == '-' ? -queue : queue;
        }
        else
        {
            // Which pictures share a texture is found out by itself.
            return option.StartsWith('@') || TakeSize(option);
        }
        return true;
    }

    private bool TakeSize(string option)
    {
        bool english = option.StartsWith('e');
        string[] sides = option[(english ? 1 : 0)..].Split('x');
        if (sides.Length != 2 || !IsNumber(sides[0], out int width) || !IsNumber(sides[1], out int height))
        {
            return false;
        }
        if (!english || Language.English())
        {
            (Width, Height) = (width, height);
        }
        return true;
    }

    private static bool IsNumber(string text, out int value) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out value);
}
