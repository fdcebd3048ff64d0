namespace game;

/// <summary>A part of a painted page, and where it lies there.</summary>
public readonly record struct MapPicture(Image Image, int X, int Y) : IDisposable
{
    public static MapPicture[] LoadAll(JarInflater archive, string folder) =>
        [.. ReadNumbers(archive, $"{folder}/corners.txt").Select((corner, i) => new MapPicture(Image.Load(archive.GetData($"{folder}/{i}.png")), corner[0], corner[1]))];

    public static IEnumerable<int[]> ReadNumbers(JarInflater archive, string file) =>
        StringUtil.LoadStringArray(archive, file).Select(line => Array.ConvertAll(line.Split('\t'), int.Parse));

    public void Draw(Graphics g, int x, int y) => g.DrawImage(Image, x + X, y + Y);

    public void Dispose() => Image.Dispose();
}
