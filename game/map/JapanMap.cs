#nullable enable
namespace game;

/// <summary>The painted map of the country with one of its regions, and where offices and investments stand there.</summary>
public sealed class JapanMap : SeenMap, IDisposable
{
    /// <summary>The width of the small pictures that stand on the map.</summary>
    public const int CHIP = 24;

    public const int CLOSED = 0, OPEN = 1, CHOSEN = 2;

    /// <summary>How far the country reaches to the right in its picture.</summary>
    public const int EAST = 376;

    /// <summary>The size of the painted page; around it there is sea to drag it over.</summary>
    private const int WIDTH = 640, HEIGHT = 360, SEA = 60;

    /// <summary>Pictures of a prefecture, and those before the first of them.</summary>
    private const int LOOKS = 3, COUNTRY = 0, SHORE = 1, WAY = 2, SMALL_COUNTRY = 3, SMALL_REGION = 4, FIRST = 5;

    private readonly (Image Picture, int X, int Y)[] pictures_;

    public JapanMap(int region)
    {
        var archive = new JarInflater(RecordStore.ReadRecord(1, AppData.RES_JAPAN_MAP));
        pictures_ = [.. Read(archive, $"{region}/corners.txt").Select((corner, i) => (Image.Load(archive.GetData($"{region}/{i}.png")), corner[0], corner[1]))];
        Places = [.. Read(archive, $"{region}/places.txt").Select(place => new Place(place[0] == 0, place[1], place[2], place[3]))];
        (viewX_, viewY_, viewW_, viewH_) = (-SEA, -SEA, WIDTH + 2 * SEA, HEIGHT + 2 * SEA);
    }

    /// <summary>The country alone, with one region that isn't under mist, and where its picture lies on a page of 640 by 360.</summary>
    public static (Image Picture, int X, int Y) LoadCountry(int region)
    {
        var archive = new JarInflater(RecordStore.ReadRecord(1, AppData.RES_JAPAN_MAP));
        int[] corner = Read(archive, $"{region}/corners.txt").First();
        return (Image.Load(archive.GetData($"{region}/{COUNTRY}.png")), corner[0], corner[1]);
    }

    /// <summary>The middle of the page with the whole country, which a wide view shows beside the region.</summary>
    public static (int X, int Y) Middle => (WIDTH / 2, HEIGHT / 2);

    public static (int X, int Y) MiddleOfCountry => (187, 196);

    public (int X, int Y) MiddleOfRegion => (pictures_[SHORE].X + pictures_[SHORE].Picture.GetWidth() / 2, pictures_[SHORE].Y + pictures_[SHORE].Picture.GetHeight() / 2);

    /// <summary>Where the region's part of the page begins.</summary>
    public int Seam => pictures_[SHORE].X;

    /// <summary>From the back to the front.</summary>
    public Place[] Places { get; }

    public void Dispose() => Array.ForEach(pictures_, one => one.Picture.Dispose());

    public void DrawCountry(Graphics g, int x, int y) => Draw(g, COUNTRY, x, y);

    /// <summary>What leads from the region in the country to the large one.</summary>
    public void DrawWay(Graphics g, int x, int y) => Draw(g, WAY, x, y);

    public void DrawShore(Graphics g, int x, int y) => Draw(g, SHORE, x, y);

    /// <summary>The country or the region, as small as a stamp.</summary>
    public void DrawSmall(Graphics g, bool isRegion, int x, int y) => g.DrawImage(pictures_[isRegion ? SMALL_REGION : SMALL_COUNTRY].Picture, x, y);

    /// <param name="prefecture">Its place in the region.</param>
    public void DrawPrefecture(Graphics g, int prefecture, int look, int x, int y) => Draw(g, FIRST + LOOKS * prefecture + look, x, y);

    private void Draw(Graphics g, int number, int x, int y)
    {
        var (picture, left, top) = pictures_[number];
        g.DrawImage(picture, x + left, y + top);
    }

    private static IEnumerable<int[]> Read(JarInflater archive, string file) =>
        StringUtil.LoadStringArray(archive, file).Select(line => Array.ConvertAll(line.Split('\t'), int.Parse));

    /// <summary>An office of a prefecture, or what can be invested in.</summary>
    public readonly record struct Place(bool IsOffice, int Number, int X, int Y);
}
