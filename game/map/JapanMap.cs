namespace game;

/// <summary>The painted map of the country with one of its regions, and where offices and investments stand there.</summary>
public sealed class JapanMap : SeenMap, IDisposable
{
    /// <summary>The width of the small pictures that stand on the map.</summary>
    public const int CHIP = 24;

    /// <summary>Looks of a prefecture. While it is opened, green runs from the coast inwards.</summary>
    public const int CLOSED = 0, OPEN = 1, CHOSEN = 2, HALF_OPEN = 3, ALMOST_OPEN = 4;

    /// <summary>The size of the painted page; around it there is sea to drag it over.</summary>
    private const int WIDTH = 640, HEIGHT = 360, SEA = 60;

    private const int LOOKS = 5, SHORE = 0, WAY = 1, SMALL_COUNTRY = 2, SMALL_REGION = 3, FIRST = 4;

    private readonly int region_;
    private readonly JapanCountry country_ = new();
    private readonly MapPicture[] pictures_;

    public JapanMap(int region)
    {
        var archive = Open();
        region_ = region;
        pictures_ = MapPicture.LoadAll(archive, $"{region}");
        Places = [.. MapPicture.ReadNumbers(archive, $"{region}/places.txt").Select(place => new Place(place[0] == 0, place[1], place[2], place[3]))];
        (viewX_, viewY_, viewW_, viewH_) = (-SEA, -SEA, WIDTH + 2 * SEA, HEIGHT + 2 * SEA);
    }

    /// <summary>The middle of the page with the whole country, which a wide view shows beside the region.</summary>
    public static (int X, int Y) Middle => (WIDTH / 2, HEIGHT / 2);

    public static (int X, int Y) MiddleOfCountry => (187, 196);

    /// <summary>The middle of its offices, whose names are what a small view has to show.</summary>
    public (int X, int Y) MiddleOfRegion
    {
        get
        {
            Place[] offices = [.. Places.Where(place => place.IsOffice)];
            return ((offices.Min(office => office.X) + offices.Max(office => office.X)) / 2, (offices.Min(office => office.Y) + offices.Max(office => office.Y)) / 2);
        }
    }

    /// <summary>Where the region's part of the page begins.</summary>
    public int Seam => pictures_[SHORE].X;

    /// <summary>From the back to the front.</summary>
    public Place[] Places { get; }

    public static JarInflater Open() => new(RecordStore.ReadRecord(1, AppData.RES_JAPAN_MAP));

    public void Dispose()
    {
        country_.Dispose();
        Array.ForEach(pictures_, one => one.Dispose());
    }

    /// <param name="high">So far the region has risen out of the sea.</param>
    public void DrawCountry(Graphics g, int high)
    {
        country_.Draw(g, 0, 0, region_, high);
        pictures_[WAY].Draw(g, 0, 0);
        pictures_[SHORE].Draw(g, 0, 0);
    }

    /// <param name="prefecture">Its place in the region.</param>
    public void DrawPrefecture(Graphics g, int prefecture, int look) => pictures_[FIRST + LOOKS * prefecture + look].Draw(g, 0, 0);

    /// <summary>The country or the region, as small as a stamp.</summary>
    public void DrawSmall(Graphics g, bool isRegion, int x, int y) => g.DrawImage(pictures_[isRegion ? SMALL_REGION : SMALL_COUNTRY].Image, x, y);

    /// <summary>An office of a prefecture, or what can be invested in.</summary>
    public readonly record struct Place(bool IsOffice, int Number, int X, int Y);
}
