namespace form;

/// <summary>A bowl in a list: its picture, its name and what it costs. Below the name is room for what matters in that list.</summary>
internal static class BowlRow
{
    public const int HEIGHT = 52, LINE = 16;

    private const int PICTURE = 56;

    private static readonly string[] endings_ = ["ラーメン", "スープ", " ramen", " soup", " noodles"];
    private static readonly RecentCache<string, string> short_ = new(256);

    /// <summary>The answer is the place below the name, 32 high.</summary>
    /// <param name="bowls">What it is served in; null for the bowls of its own shop.</param>
    public static Area Draw(Area row, RamenRecipe bowl, Bowl[]? bowls, string price)
    {
        DrawPicture(row.Left(PICTURE, out row), bowl, bowls);
        row = row.Inset(4, 1, 0, 0);
        var name = row.Top(LINE, out row);
        if (price != "")
        {
            name.Right(Letters.Figures.StringWidth(price) + 3, out name).Text(price, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        }
        name.Name(Fit(bowl.name_, name.Width));
        return row;
    }

    /// <summary>What is cooked, without its last word where there is no room for that. The player's own words keep the mark that they are his.</summary>
    /// <param name="letters">For which there has to be room, the smallest ones unless told otherwise.</param>
    public static string Fit(string name, int width, Font? letters = null)
    {
        string words = MyFormBase.LT(name);
        return (letters ?? Letters.Small).StringWidth(words) > width ? Shorten(words) : name.Contains(Friend.OWN_TEXT) ? name : words;
    }

    /// <summary>Most names end with the same word, which says least.</summary>
    public static string Shorten(string name) => short_.TryGet(name, out var known) ? known : short_.Add(name, WithoutEnding(name));

    private static string WithoutEnding(string name) =>
        Array.Find(endings_, ending => name.Length > ending.Length && name.EndsWith(ending, StringComparison.Ordinal)) is { } end ? name[..^end.Length] : name;

    /// <summary>A bowl at half its size, on wood.</summary>
    public static void DrawPicture(Area place, RamenRecipe bowl, Bowl[]? bowls)
    {
        var g = place.G;
        place.Clip();
        Lib.BeginScale(g, place.X + place.Width / 2, place.Y + (place.Height - 45) / 2, .5f);
        bowl.Draw(g, 0, 88, bowls);
        Lib.EndScale(g);
        g.PopClip();
    }

    /// <summary>Some figures side by side.</summary>
    public static void DrawFigures(Area line, params ReadOnlySpan<(string Name, int Value)> figures)
    {
        for (int i = 0; i < figures.Length; i++)
        {
            line.Column(i, figures.Length, 8).Text(figures[i].Name, color: Palette.Sumi[2]).Number(figures[i].Value);
        }
    }
}
