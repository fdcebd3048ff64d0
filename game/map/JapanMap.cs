#nullable enable
namespace game;

/// <summary>The painted map of the country with one of its regions, and where offices and investments stand there.</summary>
public sealed class JapanMap : IDisposable
{
    /// <summary>The width of the small pictures that stand on the map.</summary>
    public const int CHIP = 24;

    public const int CLOSED = 0, OPEN = 1, CHOSEN = 2;

    /// <summary>How far the country reaches to the right in its picture.</summary>
    public const int EAST = 376;

    /// <summary>Pictures of a prefecture, and those before the first of them.</summary>
    private const int LOOKS = 3, COUNTRY = 0, SHORE = 1, FIRST = 2;

    private readonly (Image Picture, int X, int Y)[] pictures_;

    public JapanMap(int region)
    {
        var archive = new JarInflater(RecordStore.ReadRecord(1, AppData.RES_JAPAN_MAP));
        pictures_ = [.. Read(archive, $"{region}/corners.txt").Select((corner, i) => (Image.Load(archive.GetData($"{region}/{i}.png")), corner[0], corner[1]))];
        Places = [.. Read(archive, $"{region}/places.txt").Select(place => new Place(place[0] == 0, place[1], place[2], place[3]))];
    }

    /// <summary>The country alone, with one region that isn't under mist, and where its picture lies on a page of 640 by 360.</summary>
    public static (Image Picture, int X, int Y) LoadCountry(int region)
    {
        var archive = new JarInflater(RecordStore.ReadRecord(1, AppData.RES_JAPAN_MAP));
        int[] corner = Read(archive, $"{region}/corners.txt").First();
        return (Image.Load(archive.GetData($"{region}/{COUNTRY}.png")), corner[0], corner[1]);
    }

    /// <summary>The middle of the region, which fills an upright view.</summary>
    public int Middle => pictures_[SHORE].X + pictures_[SHORE].Picture.GetWidth() / 2;

    /// <summary>From the back to the front.</summary>
    public Place[] Places { get; }

    public void Dispose() => Array.ForEach(pictures_, one => one.Picture.Dispose());

    public void DrawCountry(Graphics g, int x, int y) => Draw(g, COUNTRY, x, y);

    public void DrawShore(Graphics g, int x, int y) => Draw(g, SHORE, x, y);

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
