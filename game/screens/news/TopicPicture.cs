namespace form;

/// <summary>What a cooking tip or a chapter on how to play is about: small in their lists, large on their pages.</summary>
internal static class TopicPicture
{
    /// <summary>The height of a row in a list.</summary>
    public const int ROW = 56;

    private const int WIDTH = 66, HEIGHT = 50;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>The picture beside the title, and how the text begins.</summary>
    public static void DrawRow(Area row, int pictures, int number, string title, string beginning)
    {
        var picture = row.Left(WIDTH + 2, out row).Middle(WIDTH, HEIGHT);
        Hub.resNews_.DrawSeb(picture.G, picture.X, picture.Y, pictures, number);
        picture.Outline(Palette.Cedar[0]);
        row = row.Inset(6, 3, 0, 0);
        row.Top(14, out row).Text(title, letters: Letters.Bold);
        row.Clip();
        row.Inset(0, 2, 0, 0).Lines(beginning, color: Palette.Sumi[1], letters: Letters.Small, space: 1);
        row.G.PopClip();
    }

    /// <summary>The picture from near at the top of a page. The answer is the place below it.</summary>
    public static Area DrawLarge(Area page, int pictures, int number)
    {
        var picture = page.Top(2 * HEIGHT + 2, out page).Middle(2 * WIDTH, 2 * HEIGHT);
        Lib.BeginDouble(page.G, picture.X, picture.Y);
        Hub.resNews_.DrawSeb(page.G, 0, 0, pictures, number);
        Lib.EndScale(page.G);
        picture.Outline(Palette.Cedar[0]);
        return page;
    }

    /// <summary>A sentence that ends with somebody's words keeps their closing quotation mark.</summary>
    public static string FirstSentence(string text)
    {
        int end = text.IndexOfAny(['。', '.']) + 1;
        return end == 0 ? text : text[..(end < text.Length && text[end] is '”' or '」' ? end + 1 : end)];
    }
}
