namespace Noren.Content;

/// <summary>The shapes of animations that the game's drawing code takes apart.</summary>
public static class Standard
{
    /// <summary>A bar that stretches: its left end, a piece that repeats, its right end.</summary>
    public static Animation Strip(Picture bar, int end, int middle = 4) => Animation.Frames(
        bar.Cut(0, 0, end, bar.Height), bar.Cut(end, 0, middle, bar.Height), bar.Cut(bar.Width - end, 0, end, bar.Height));

    /// <summary>A bar that stretches downwards.</summary>
    public static Animation Column(Picture bar, int end, int middle = 4) => Animation.Frames(
        bar.Cut(0, 0, bar.Width, end), bar.Cut(0, end, bar.Width, middle), bar.Cut(0, bar.Height - end, bar.Width, end));

    /// <summary>Nine pieces in reading order.</summary>
    public static IEnumerable<Picture> Nine(Picture box, int end, int middle = 4)
    {
        (int Start, int Length)[] columns = [(0, end), (end, middle), (box.Width - end, end)];
        (int Start, int Length)[] rows = [(0, end), (end, middle), (box.Height - end, end)];
        return rows.SelectMany(row => columns.Select(column => box.Cut(column.Start, row.Start, column.Length, row.Length)));
    }

    /// <summary>A meter: its frame, and over it the whole bar, which code cuts.</summary>
    public static Animation Meter(Picture frame, Picture bar) => Animation.Still(frame, new Stamp(bar, -1, -1));

    /// <summary>A sheet of icons of which code picks a cell by its column and row.</summary>
    public static Animation IconSheet(int size, int columns, params IReadOnlyList<Picture> icons)
    {
        var sheet = new Picture(size * columns, size * ((icons.Count + columns - 1) / columns));
        for (int i = 0; i < icons.Count; i++)
        {
            sheet.Put(icons[i], i % columns * size + (size - icons[i].Width) / 2, i / columns * size + (size - icons[i].Height) / 2);
        }
        return Animation.Still(Cel.FirstOf(sheet, size, size));
    }
}
