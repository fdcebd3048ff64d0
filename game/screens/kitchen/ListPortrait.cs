namespace form;

/// <summary>Above a short list of soups or noodles there is room to see the one that it tells of. A long list has the whole page.</summary>
internal sealed class ListPortrait : IDisposable
{
    private const int LEAST = 84, MOST = 118, GAP = 4;

    private readonly BowlPortrait portrait_ = new();
    private object? shown_;

    /// <summary>Draws it if there is room, and answers the place below it.</summary>
    /// <param name="head">What the page needs besides the rows.</param>
    public Area Draw(Area page, int head, Choice rows, SoupRecipe? soup, NoodlesRecipe? noodles, int frame)
    {
        int room = page.Height - head - (rows.Count + 1) * Area.ROW;
        if (room < LEAST)
        {
            return page;
        }
        object? wanted = (object?)soup ?? noodles;
        if (shown_ != wanted)
        {
            shown_ = wanted;
            portrait_.Show(soup, noodles);
        }
        portrait_.Draw(page.Top(Math.Min(room, MOST), out page), frame);
        return page.Inset(0, GAP, 0, 0);
    }

    public void Dispose() => portrait_.Dispose();
}
