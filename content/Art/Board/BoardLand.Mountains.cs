namespace Noren.Content.Art;

/// <summary>Cones with ridges, dark on the right, white above.</summary>
public sealed partial class BoardLand
{
    private const int Highest = 84, Lowest = 14;

    /// <summary>No ridge reaches so many times the radius of its mountain.</summary>
    private const double Widest = 1.15;

    private readonly Peak[] peaks;

    /// <summary>By unit of ground: the height, the mountain that it belongs to, and the way from the middle of a ridge.</summary>
    private readonly (float Height, sbyte Peak, float Ridge)[] hills;

    private readonly record struct Peak(double A, double B, double Height, double Radius, int Ridges, double Turn);

    /// <summary>Mountains stand in the middle of mountainous cells, as large as they can be without covering road.</summary>
    private IEnumerable<Peak> FindPeaks()
    {
        for (int row = -Shore; row < plan.Height + Shore; row++)
        {
            for (int column = -Shore; column < plan.Width + Shore; column++)
            {
                if (plan.Around(column, row) != "mountain" || (column * 5 + row * 3 & 3) != 0)
                {
                    continue;
                }
                double a = (column + .5) * Cell + 5 * Noise(column * 9, row * 7), b = (row + .5) * Cell + 5 * Noise(row * 9, column * 7);
                double radius = Math.Min(FreeRadius(a, b), InlandAt(a, b) * .7), top = Math.Min(Math.Min(radius * 1.15, FreeHeight(a, b, radius)), Highest - 4);
                if (top >= Lowest)
                {
                    yield return new Peak(a, b, top, radius, 5 + (column + row & 1) * 2, column * .37 + row * .21);
                }
            }
        }
    }

    private double FreeRadius(double a, double b) =>
        taken.Min(square => Math.Max(Math.Abs(a - (square.Column + .5) * Cell), Math.Abs(b - (square.Row + .5) * Cell)) - Cell / 2.0);

    /// <summary>How high a mountain may be before it hides road that runs behind it.</summary>
    private double FreeHeight(double a, double b, double radius)
    {
        double free = Highest;
        var (x, y) = PlaceOf(a, b);
        foreach (var (column, row, _) in plan.Road)
        {
            var (roadX, roadY) = PlaceOf((column + .5) * Cell, (row + .5) * Cell);
            double aside = Math.Abs(roadX - x) / (radius + Cell);
            if (roadY < y && aside < 1)
            {
                free = Math.Min(free, (y - roadY - 10) / (1 - aside));
            }
        }
        return free;
    }

    private void RaiseMountains() => Parallel.For(0, height, row =>
    {
        for (int column = 0; column < width; column++)
        {
            hills[row * width + column] = Raise(column - Margin * Cell, row - Margin * Cell);
        }
    });

    private (float Height, sbyte Peak, float Ridge) Raise(double a, double b)
    {
        (float Height, sbyte Peak, float Ridge) best = (0, -1, 0);
        for (int i = 0; i < peaks.Length; i++)
        {
            var peak = peaks[i];
            double da = a - peak.A, db = b - peak.B, way = Math.Sqrt(da * da + db * db);
            if (way > peak.Radius * Widest)
            {
                continue;
            }
            double turn = Math.Atan2(db, da) / Math.Tau * peak.Ridges + peak.Turn, ridge = Math.Abs(turn - Math.Floor(turn) - .5) * 2;
            double up = 1 - way / (peak.Radius * (.84 + .3 * ridge));
            double top = peak.Height * (up * .72 + up * up * .28);
            if (up > 0 && top > best.Height)
            {
                best = ((float)top, (sbyte)i, (float)ridge);
            }
        }
        return best;
    }

    private Ink Slope(double a, double b)
    {
        var (top, number, ridge) = hills[Index(a, b)];
        double light = (hills[Index(a + 1.5, b)].Height - hills[Index(a - 1.5, b)].Height - hills[Index(a, b + 1.5)].Height + hills[Index(a, b - 1.5)].Height) / 3;
        int step = light > .55 ? 4 : light > -.15 ? 3 : light > -.75 ? 2 : 1;
        double snow = peaks[number].Height * .52 + Math.Abs(ridge - .5) * 22 - 8;
        if (top > snow || IsSnowy(a, b) && step > 1)
        {
            return step >= 3 ? Cream[4] : step == 2 ? Steel[3] : Steel[2];
        }
        if (top > snow - 12 - ridge * 8)
        {
            return step >= 4 ? Stone[3] : step == 3 ? Stone[2] : step == 2 ? Stone[1] : Sumi[3];
        }
        return Leaf[Math.Clamp(step, 1, 3)];
    }
}
