namespace form;

/// <summary>Above a short list of bowls, soups or noodles there is room to see the one that it tells of. A long list has the whole page.</summary>
/// <param name="above">What stays free between it and the tabs.</param>
internal sealed class ListPortrait(int above = 0) : IDisposable
{
    private const int LEAST = 84, MOST = 170, GAP = 4;

    private BowlPortrait? portrait_;
    private (object?, object?) shown_;

    /// <summary>Draws it if there is room, and answers the place below it.</summary>
    /// <param name="head">What the page needs besides the rows.</param>
    public Area Draw(Area page, int head, Choice rows, SoupRecipe? soup, NoodlesRecipe? noodles, int frame)
    {
        int room = page.Height - above - head - rows.Count * Area.ROW - 3 * GAP;
        if (room >= LEAST && IsOther((soup, noodles)))
        {
            portrait_!.Show(soup, noodles);
        }
        return Draw(page, Math.Min(room, MOST), frame);
    }

    /// <summary>The same above rows of <see cref="BowlRow"/>, which it leaves just the room that they need.</summary>
    /// <param name="bowls">What it is served in; null for the bowls of its own shop.</param>
    public Area Draw(Area page, Choice rows, RamenRecipe? bowl, Bowl[]? bowls, int frame)
    {
        int room = page.Height - above - rows.Count * BowlRow.HEIGHT - 3 * GAP;
        if (bowl == null)
        {
            return page;
        }
        if (room >= LEAST && IsOther((bowl, bowls)))
        {
            portrait_!.Show(bowl, bowls);
        }
        return Draw(page, room, frame);
    }

    private bool IsOther((object?, object?) wanted)
    {
        bool isOther = portrait_ == null || shown_ != wanted;
        (portrait_, shown_) = (portrait_ ?? new(), wanted);
        return isOther;
    }

    private Area Draw(Area page, int height, int frame)
    {
        if (height < LEAST)
        {
            return page;
        }
        portrait_!.Draw(page.Inset(0, above, 0, 0).Top(height, out page), frame);
        return page.Inset(0, GAP, 0, 0);
    }

    public void Dispose() => portrait_?.Dispose();
}
