namespace game;

/// <summary>The painted country. Regions that are won or played are green, the others wait in grey.</summary>
public sealed class JapanCountry : IDisposable
{
    /// <summary>How far it reaches to the right on its page of 640 by 360.</summary>
    public const int EAST = 376;

    private const int SHORE = 0, MOUNTAIN = 1, FIRST = 2;

    private readonly MapPicture[] pictures_;

    public JapanCountry() => pictures_ = MapPicture.LoadAll(JapanMap.Open(), "country");

    public static bool IsOpen(JapanRegion region, int played) => region.id_ == played || region.clear_ == 0;

    /// <param name="played">This region is green in any case.</param>
    /// <param name="high">So far it has risen out of the sea.</param>
    public void Draw(Graphics g, int x, int y, int played, int high = 0)
    {
        pictures_[SHORE].Draw(g, x, y);
        var regions = AppData.GetInstance().japanRegionList_;
        for (int i = 0; FIRST + 2 * i < pictures_.Length; i++)
        {
            pictures_[FIRST + 2 * i + (IsOpen(regions[i], played) ? 1 : 0)].Draw(g, x, y);
        }
        // Its cliffs grow with it.
        for (int i = 1; i <= high; i++)
        {
            pictures_[FIRST + 2 * played + 1].Draw(g, x, y - i);
        }
        pictures_[MOUNTAIN].Draw(g, x, y);
    }

    public void Dispose() => Array.ForEach(pictures_, one => one.Dispose());
}
