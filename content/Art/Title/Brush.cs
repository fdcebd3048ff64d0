using System.Globalization;

namespace Noren.Content.Art;

/// <summary>Letters written with a thick brush.</summary>
public static class Brush
{
    private const int Stamps = 14;

    /// <summary>Strokes of x, y, radius in a box of 48 x 48.</summary>
    private static readonly Dictionary<char, string[]> letters = new()
    {
        ['の'] = ["26,11,3.4 24,22,3.2 19,32,3 12,37,3 6.5,31,3.2 7,20,3.4 15,10.5,3.6 27,7.5,3.8 38,13,4.2 41.5,24,4.2 37,35,3.6 28,41.5,2.4"],
        ['れ'] =
        [
            "15,5,4.4 15,24,3.8 15,43,4", "5,16,2.8 11,15.5,3.4 18,13.5,3.2", "18,13.5,3.2 12,24,2.8 4.5,34,2.6",
            "4.5,34,2.4 13,25,2.6 23,15,3 30,12.5,3.8 33,18,4.2 31.5,29,4 32,38,3.8 37,41,3.2 43.5,36,2.2",
        ],
        ['ん'] = ["27,4.5,4.6 20,17,4 12,31,3.8 6,43,3.6", "6,43,3 13,31,3.2 19.5,25.5,3.6 24,28,4 24.5,36,4 29,42,3.8 36,39,3.4 43,28,2.4"],
    };

    /// <summary>The letter, stamped with discs.</summary>
    /// <param name="turn">How far it is turned about its middle.</param>
    public static Mask Letter(Canvas canvas, char letter, double left, double top, double turn = 0)
    {
        var mask = Mask.Empty;
        double cos = Math.Cos(turn), sin = Math.Sin(turn);
        foreach (var (x, y, r) in letters[letter].SelectMany(Curve))
        {
            mask |= turn == 0 ? canvas.Disc(left + x, top + y, r) : canvas.Disc(left + 24 + (x - 24) * cos - (y - 24.5) * sin, top + 24.5 + (x - 24) * sin + (y - 24.5) * cos, r);
        }
        return mask;
    }

    /// <summary>A smooth curve (Catmull-Rom) through the points of a stroke.</summary>
    private static IEnumerable<(double X, double Y, double R)> Curve(string stroke)
    {
        double[][] points = [.. stroke.Split(' ').Select(point => point.Split(',').Select(number => double.Parse(number, CultureInfo.InvariantCulture)).ToArray())];
        points = [points[0], .. points, points[^1]];
        for (int i = 0; i < points.Length - 3; i++)
        {
            for (int stamp = 0; stamp < Stamps; stamp++)
            {
                double At(int axis) => Between(points[i][axis], points[i + 1][axis], points[i + 2][axis], points[i + 3][axis], stamp / (double)Stamps);
                yield return (At(0), At(1), At(2));
            }
        }
        yield return (points[^1][0], points[^1][1], points[^1][2]);
    }

    /// <summary>The same through plain points.</summary>
    public static (double X, double Y)[] Smooth(params (double X, double Y)[] points)
    {
        const int steps = 8;
        (double X, double Y)[] all = [points[0], .. points, points[^1]];
        return
        [
            .. from i in Enumerable.Range(0, points.Length - 1)
            from step in Enumerable.Range(0, steps)
            let t = step / (double)steps
            select (Between(all[i].X, all[i + 1].X, all[i + 2].X, all[i + 3].X, t), Between(all[i].Y, all[i + 1].Y, all[i + 2].Y, all[i + 3].Y, t)),
            points[^1],
        ];
    }

    private static double Between(double a, double b, double c, double d, double t) =>
        .5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
}
