using System.Text.Json;

namespace Noren.Content.Art;

/// <summary>The prefectures, laid on a page by their outlines: which one (1 to 47) is at a pixel, and how far it is from the sea.</summary>
public sealed class Outlines
{
    /// <summary>Farther than anything is from the sea.</summary>
    private const float FAR = 999;

    private readonly int width_, height_;
    private readonly byte[] prefectures_;
    private readonly float[] inland_;

    /// <param name="source">Topojson: rings of arcs that neighbours share.</param>
    /// <param name="place">Where a longitude and a latitude lie on the page.</param>
    public Outlines(string source, int width, int height, Func<double, double, (double X, double Y)> place, Func<int, bool> wanted)
    {
        (width_, height_, prefectures_) = (width, height, new byte[width * height]);
        foreach (var (prefecture, ring) in Read(source).Where(shape => wanted(shape.Prefecture)))
        {
            Fill((byte)prefecture, [.. ring.Select(point => place(point.Longitude, point.Latitude))]);
        }
        inland_ = Distances(at => prefectures_[at] != 0);
        float[] sea = Distances(at => prefectures_[at] == 0);
        for (int i = 0; i < inland_.Length; i++)
        {
            inland_[i] = prefectures_[i] == 0 ? -sea[i] : inland_[i];
        }
    }

    /// <summary>0 is the sea.</summary>
    public int At(double x, double y) => x >= 0 && y >= 0 && x < width_ && y < height_ ? prefectures_[(int)y * width_ + (int)x] : 0;

    /// <summary>How far the coast is; less than 0 at sea.</summary>
    public double Inland(double x, double y) => inland_[Math.Clamp((int)y, 0, height_ - 1) * width_ + Math.Clamp((int)x, 0, width_ - 1)];

    /// <summary>Another prefecture, or the sea, begins within some pixels.</summary>
    public bool IsEdge(double x, double y, int reach)
    {
        int here = At(x, y);
        return At(x + reach, y) != here || At(x - reach, y) != here || At(x, y + reach) != here || At(x, y - reach) != here;
    }

    /// <summary>Parts a prefecture into several: each place belongs to the nearest middle.</summary>
    public void Split(int prefecture, int[] parts, (double X, double Y)[] middles)
    {
        for (int i = 0; i < prefectures_.Length; i++)
        {
            if (prefectures_[i] == prefecture)
            {
                double x = i % width_, y = i / width_ + 2.5 * Math.Sin(i % width_ * .4);
                prefectures_[i] = (byte)parts[Array.IndexOf(middles, middles.MinBy(middle => (middle.X - x) * (middle.X - x) + (middle.Y - y) * (middle.Y - y)))];
            }
        }
    }

    private void Fill(byte prefecture, (double X, double Y)[] ring)
    {
        int top = Math.Max(0, (int)ring.Min(point => point.Y)), bottom = Math.Min(height_ - 1, (int)ring.Max(point => point.Y));
        for (int y = top; y <= bottom; y++)
        {
            double[] cuts = [.. Cuts(ring, y + .5).Order()];
            for (int i = 0; i + 1 < cuts.Length; i += 2)
            {
                for (int x = Math.Max(0, (int)Math.Ceiling(cuts[i] - .5)); x < Math.Min(width_, cuts[i + 1] - .5); x++)
                {
                    prefectures_[y * width_ + x] = prefecture;
                }
            }
        }
    }

    private static IEnumerable<double> Cuts((double X, double Y)[] ring, double y)
    {
        for (int i = 0; i < ring.Length; i++)
        {
            var (from, to) = (ring[i], ring[(i + 1) % ring.Length]);
            if (y < from.Y != y < to.Y)
            {
                yield return from.X + (to.X - from.X) * (y - from.Y) / (to.Y - from.Y);
            }
        }
    }

    /// <summary>How far the nearest pixel is that isn't inside. Upwards counts more: the land is seen from the south.</summary>
    private float[] Distances(Func<int, bool> isInside)
    {
        float[] far = new float[width_ * height_];
        for (int i = 0; i < far.Length; i++)
        {
            far[i] = isInside(i) ? FAR : 0;
        }
        for (int i = 0; i < far.Length; i++)
        {
            Near(far, i, 1);
        }
        for (int i = far.Length - 1; i >= 0; i--)
        {
            Near(far, i, -1);
        }
        return far;
    }

    private void Near(float[] far, int at, int way)
    {
        foreach (var (dx, dy, cost) in (ReadOnlySpan<(int, int, float)>)[(-1, 0, 1), (0, -1, 1.6f), (-1, -1, 1.9f), (1, -1, 1.9f)])
        {
            int x = at % width_ + way * dx, y = at / width_ + way * dy;
            if (x >= 0 && y >= 0 && x < width_ && y < height_)
            {
                far[at] = Math.Min(far[at], far[y * width_ + x] + cost);
            }
        }
    }

    private static IEnumerable<(int Prefecture, IEnumerable<(double Longitude, double Latitude)> Ring)> Read(string source)
    {
        using var json = JsonDocument.Parse(source);
        var root = json.RootElement;
        var arcs = ReadArcs(root);
        var shapes = new List<(int, IEnumerable<(double, double)>)>();
        foreach (var shape in root.GetProperty("objects").GetProperty("japan").GetProperty("geometries").EnumerateArray())
        {
            int prefecture = int.Parse(shape.GetProperty("properties").GetProperty("iso_3166_2").GetString()![3..]);
            var polygons = shape.GetProperty("arcs").EnumerateArray();
            var rings = shape.GetProperty("type").GetString() == "Polygon" ? polygons : polygons.SelectMany(polygon => polygon.EnumerateArray());
            // A negative number is an arc of the neighbour, walked backwards.
            shapes.AddRange(rings.Select(ring => (prefecture, (IEnumerable<(double, double)>)ring.EnumerateArray()
                .SelectMany(arc => arc.GetInt32() is var number && number >= 0 ? arcs[number] : arcs[~number].Reverse()).ToArray())));
        }
        return shapes;
    }

    /// <summary>Each point is the step from the one before it.</summary>
    private static (double, double)[][] ReadArcs(JsonElement root)
    {
        double[] Numbers(string name) => [.. root.GetProperty("transform").GetProperty(name).EnumerateArray().Select(number => number.GetDouble())];
        double[] scale = Numbers("scale"), move = Numbers("translate");
        return [.. root.GetProperty("arcs").EnumerateArray().Select(arc =>
        {
            double x = 0, y = 0;
            return arc.EnumerateArray().Select(step =>
            {
                (x, y) = (x + step[0].GetDouble(), y + step[1].GetDouble());
                return (x * scale[0] + move[0], y * scale[1] + move[1]);
            }).ToArray();
        })];
    }
}
