namespace form;

/// <summary>Festive cloth over a site, with a ribbon and a bow: it goes up column by column, and down the same way.</summary>
/// <param name="site">Its cells, row by row.</param>
internal sealed class WrappedSite(ShopChip[] site)
{
    /// <summary>How high it is, and frames between two columns.</summary>
    public const int HEIGHT = 44, COLUMN = 4;

    /// <summary>Kinds of cells: plain, under a ribbon, under the other one, under both.</summary>
    private const int RIBBONS = 4;

    private readonly int first_ = site[0].GetAX(), last_ = site[^1].GetAX(), middleRow_ = (site[0].GetAY() + site[^1].GetAY()) / 2;

    /// <summary>Frames until all of it is up.</summary>
    public int Time => COLUMN * (last_ - first_) + Steps;

    private static Seb Cloth => AppData.GetInstance().resWindow_.seb[RESWINDOW_SEB_RIVAL_SITE];

    private static int Steps => Cloth.Length / RIBBONS;

    /// <param name="x">Where the map's own 0, 0 is in the view, as <paramref name="y"/>.</param>
    /// <param name="frame">Since the first column began to rise. To let it down again, count back from <see cref="Time"/>.</param>
    public void Draw(Graphics g, int x, int y, int frame)
    {
        GameForm.Town(g).Clip();
        foreach (var cell in site)
        {
            int step = Math.Min(frame - COLUMN * (cell.GetAX() - first_), Steps - 1);
            if (step >= 0)
            {
                int ribbons = (cell.GetAY() == middleRow_ ? 1 : 0) + (cell.GetAX() == (first_ + last_) / 2 ? 2 : 0);
                AppData.GetInstance().resWindow_.DrawSeb(g, x + cell.GetDrawX(), y + cell.GetDrawY(), RESWINDOW_SEB_RIVAL_SITE, ribbons * Steps + step);
            }
        }
        g.PopClip();
    }
}
