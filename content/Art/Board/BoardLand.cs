using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>
/// The landscape of a board, an island in the cloth that is the sea. Units a and b run as on the ground of <see cref="Solids"/>, 24 a cell;
/// places of the picture are those of the board, on which a cell is 48 x 23.
/// </summary>
public sealed partial class BoardLand
{
    public const int Cell = 24;

    /// <summary>The land goes on so far around the board, in cells, and the sea is this deep.</summary>
    private const int Margin = 5, Shore = 3, SeaLevel = -5;

    private const double Beach = 8, Surf = -2.6, Shallow = -7, Deep = -10;

    private readonly BoardPlan plan;
    private readonly Ramp meadow;
    private readonly int width, height;
    private readonly bool[] sea;
    private readonly bool hasSnow;

    /// <summary>By cell of the ground: how many of it and its neighbours are sea.</summary>
    private readonly int[] seasAround;

    private readonly (int Column, int Row)[] taken;

    /// <summary>By unit of ground: how far inland it is, below 0 at sea.</summary>
    private readonly float[] inland;

    /// <summary>By unit of ground: how high land or sea is.</summary>
    private readonly float[] heights;

    /// <summary>For each line of sight a height, in half units, above which nothing is on it.</summary>
    private readonly float[] tops;

    /// <param name="landmarks">The cells of what stands there in any case: mountains leave room for it, as for the road.</param>
    /// <param name="region">Meadows have its colour.</param>
    public BoardLand(BoardPlan plan, IEnumerable<(int Column, int Row)> landmarks, int region)
    {
        (this.plan, meadow) = (plan, RegionColours.Meadow[region]);
        taken = [.. plan.Road.Select(square => (square.Column, square.Row)), .. landmarks];
        hasSnow = Enumerable.Range(0, plan.Width * plan.Height).Any(i => plan.GroundAt(i % plan.Width, i / plan.Width) == "snow");
        sea = [.. Enumerable.Range(0, plan.Width * plan.Height).Select(i => plan.GroundAt(i % plan.Width, i / plan.Width) == "sea")];
        seasAround =
        [
            .. from row in Enumerable.Range(-Margin, plan.Height + 2 * Margin)
            from column in Enumerable.Range(-Margin, plan.Width + 2 * Margin)
            select Enumerable.Range(0, 9).Count(i => IsSea(column + i % 3 - 1, row + i / 3 - 1)),
        ];
        (width, height) = ((plan.Width + 2 * Margin) * Cell, (plan.Height + 2 * Margin) * Cell);
        inland = MeasureCoast();
        peaks = [.. FindPeaks()];
        hills = new (float, sbyte, float)[width * height];
        RaiseMountains();
        heights = [.. inland.Select((depth, i) => depth < 0 ? SeaLevel : hills[i].Height)];
        tops = FindTops();
        LayRails();
    }

    /// <summary>Paints what can be seen, and tells where on the board the picture lies.</summary>
    public Stamp Paint()
    {
        int left = Cell - (plan.Height + 2 * Margin) * Cell, top = -Margin * Cell - Highest;
        var picture = new Picture(width + height, (width + height) / 2 + Highest);
        var seen = new double[picture.Width];
        Array.Fill(seen, Highest);
        for (int row = picture.Height - 1; row >= 0; row--)
        {
            for (int column = 0; column < picture.Width; column++)
            {
                picture.Pixels[row * picture.Width + column] = InkAt(left + column, top + row, ref seen[column]).Colour;
            }
        }
        return new Stamp(picture, -left, -top).Trimmed();
    }

    public double InlandAt(double a, double b) => inland[Index(a, b)];

    /// <summary>A gentle up and down that never repeats on a board.</summary>
    public static double Noise(double a, double b) =>
        Math.Sin(a * .11 + 1.3) * Math.Cos(b * .09 - .7) + .6 * Math.Sin(a * .23 + b * .17) + .4 * Math.Cos(a * .05 - b * .31);

    /// <summary>The ground's own units below a place of the board.</summary>
    public static (double A, double B) Under(double x, double y) => (y + (x - Cell) / 2, y - (x - Cell) / 2);

    public static (double X, double Y) PlaceOf(double a, double b) => (Cell + a - b, (a + b) / 2);

    /// <summary>Something may stand there: no field, no slope, and no mountain hides it.</summary>
    public bool IsMeadow(double a, double b, int height)
    {
        if (FieldAt(a, b) != null || hills[Index(a, b)].Height > 9 || FromRails(a, b) < Clear || IsAtShed(a, b))
        {
            return false;
        }
        for (double t = height + 6; t < Highest; t += 1.5)
        {
            if (hills[Index(a + t, b + t)].Height >= t)
            {
                return false;
            }
        }
        return true;
    }

    private int Index(double a, double b) =>
        Math.Clamp(Unit(b) + Margin * Cell, 0, height - 1) * width + Math.Clamp(Unit(a) + Margin * Cell, 0, width - 1);

    /// <summary>The nearest thing that is seen through a pixel.</summary>
    /// <param name="t">The height at which the pixel below this one sees something, and then this one. What that one looked past hides nothing here.</param>
    private Ink InkAt(int x, int y, ref double t)
    {
        var (a0, b0) = Under(x + .5, y + 1);
        t = Math.Min(tops[Unit(a0) - Unit(b0) + height], t + 1);
        while (t > SeaLevel && HeightAt(a0 + t, b0 + t) < t)
        {
            t -= .5;
        }
        var (a, b) = (a0 + t, b0 + t);
        double depth = InlandAt(a, b);
        if (depth >= 0)
        {
            return t < 0 ? Cliff(a, b, t) : hills[Index(a, b)].Height > 1 ? Slope(a, b) : Meadow(a, b, depth);
        }
        return depth > Surf ? Cream[4] : depth > Shallow ? Teal[4] : depth > Deep ? Indigo[4] : Ink.None;
    }

    /// <summary>Units on a line of sight differ by the same a - b, or by one more or less.</summary>
    private float[] FindTops()
    {
        var highest = new float[width + height + 2];
        for (int i = 0; i < hills.Length; i++)
        {
            int line = i % width - i / width + height;
            float top = MathF.Ceiling(hills[i].Height * 2) / 2;
            for (int near = Math.Max(line - 1, 0); near <= line + 1; near++)
            {
                highest[near] = Math.Max(highest[near], top);
            }
        }
        return highest;
    }

    private float HeightAt(double a, double b) => heights[Index(a, b)];

    private Ink Cliff(double a, double b, double t) => IsSnowy(a, b)
        ? Steel[t > -1.2 ? 4 : InlandAt(a, b + 1.5) < 0 ? 3 : 2]
        : Hinoki[t > -1.2 ? 3 : InlandAt(a, b + 1.5) < 0 ? 2 : 1];

    private Ink Meadow(double a, double b, double depth)
    {
        bool snow = IsSnowy(a, b);
        if (!snow && depth < Beach + 4 && depth < Beach + 2 * Noise(a, b * 2))
        {
            return Hinoki[depth < 2 ? 3 : 4];
        }
        if ((FieldAt(a, b) ?? RailsAt(a, b)) is { } laid)
        {
            return laid;
        }
        var grass = snow ? WinterGrass : meadow;
        return (Unit(a, 9), Unit(b, 11)) is (3, 4) or (4, 3) ? grass[1]
            : (Unit(a, 13), Unit(b, 9)) is (7, 2) ? grass[4]
            : Noise(a * .6, b * .6) > .9 ? grass[3] : grass[2];
    }

    /// <summary>Where it snows, with soft borders.</summary>
    public bool IsSnowy(double a, double b) => hasSnow && KindAt(a + 7 * Noise(a, b), b + 7 * Noise(b, a)) == "snow";

    private string KindAt(double a, double b) => plan.Around(Unit(a / Cell), Unit(b / Cell));

    /// <summary>Rice, wheat and flowers, a bed for each cell, with a path between them.</summary>
    private Ink? FieldAt(double a, double b)
    {
        int column = Unit(a / Cell), row = Unit(b / Cell);
        if (!plan.IsInside(column, row) || plan.GroundAt(column, row) != "rice-field" || plan.SquareAt(column, row) != null)
        {
            return null;
        }
        double x = a - column * Cell, y = b - row * Cell;
        return x < 1.5 || y < 1.5 ? meadow[1] : ((column * 3 + row * 5) % 7) switch
        {
            0 or 3 => Unit(x, 4) < 2 ? Amber[3] : Leaf[3],
            1 or 5 => Unit(x, 5) == 2 && Unit(y, 3) == 1 ? Leaf[2] : Unit(x + y, 17) < 2 ? Cream[4] : Teal[4],
            2 => Unit(y, 4) < 2 ? Leaf[3] : Leaf[2],
            _ => Unit(x, 4) < 1 ? Leaf[2] : Leaf[3],
        };
    }

    /// <summary>Rounds the coast off and measures how far everything is from it.</summary>
    private float[] MeasureCoast()
    {
        var land = new bool[width * height];
        NoiseGrid[] waves = [.. ring.Select(point => new NoiseGrid(.5, point.A - Margin * Cell, point.B - Margin * Cell, width, height))];
        Parallel.For(0, height, row =>
        {
            for (int column = 0; column < width; column++)
            {
                land[row * width + column] = IsLand(column - Margin * Cell, row - Margin * Cell, waves);
            }
        });
        FillPuddles(land);
        var (inside, outside) = (Distance(land, true), Distance(land, false));
        for (int i = 0; i < inside.Length; i++)
        {
            inside[i] = land[i] ? inside[i] : -outside[i];
        }
        return inside;
    }

    /// <summary>What is too small to show water between its banks becomes land, unless the road leads over it.</summary>
    private void FillPuddles(bool[] land)
    {
        const int LEAST = 2 * Cell * Cell;
        var seen = (bool[])land.Clone();
        var bridges = plan.Road.Where(square => plan.GroundAt(square.Column, square.Row) == "sea").Select(square => Index((square.Column + .5) * Cell, (square.Row + .5) * Cell)).ToHashSet();
        var water = new List<int>();
        for (int start = 0; start < land.Length; start++)
        {
            if (seen[start])
            {
                continue;
            }
            water.Clear();
            Enter(start);
            for (int next = 0; next < water.Count; next++)
            {
                int at = water[next], column = at % width;
                Enter(column > 0 ? at - 1 : at);
                Enter(column < width - 1 ? at + 1 : at);
                Enter(at - width);
                Enter(at + width);
            }
            if (water.Count < LEAST && !water.Exists(bridges.Contains))
            {
                water.ForEach(at => land[at] = true);
            }
        }

        void Enter(int at)
        {
            if ((uint)at < (uint)seen.Length && !seen[at])
            {
                seen[at] = true;
                water.Add(at);
            }
        }
    }

    /// <summary>Points in two rings, by which the coast is rounded off.</summary>
    private static readonly (double A, double B)[] ring =
        [.. Enumerable.Range(0, 16).Select(i => ((i % 2 == 0 ? 9 : 17) * Math.Cos(i * Math.PI / 8), (i % 2 == 0 ? 9 : 17) * Math.Sin(i * Math.PI / 8)))];

    private bool IsLand(double a, double b, NoiseGrid[] waves)
    {
        int seas = seasAround[(Unit(b / Cell) + Margin) * (plan.Width + 2 * Margin) + Unit(a / Cell) + Margin];
        double beyond = Beyond(a, b);
        if (seas == 9 || beyond > Shore * Cell * 1.5 + Cell)
        {
            return false;
        }
        if (seas == 0 && beyond < Shore * Cell * .5 - Cell)
        {
            return true;
        }
        double sum = 0;
        for (int i = 0; i < ring.Length; i++)
        {
            sum += IsLandCell(a + ring[i].A, b + ring[i].B, waves[i], Unit(a) + Margin * Cell, Unit(b) + Margin * Cell) ? 1 : 0;
        }
        // The noise lies between -2 and 2.
        return sum > 4 && (sum > 11 || sum / 16 + .1 * Noise(a * .8, b * .8) > .5);
    }

    /// <summary>How far a point is from the board.</summary>
    private double Beyond(double a, double b) => Math.Max(Math.Max(-a, a - plan.Width * Cell), Math.Max(-b, b - plan.Height * Cell));

    private bool IsSea(int column, int row) => sea[Math.Clamp(row, 0, plan.Height - 1) * plan.Width + Math.Clamp(column, 0, plan.Width - 1)];

    private bool IsLandCell(double a, double b, NoiseGrid waves, int column, int row)
    {
        double beyond = Beyond(a, b);
        return beyond < Shore * Cell * 1.5 && !IsSea(Unit(a / Cell), Unit(b / Cell))
            && (beyond < Shore * Cell * .5 || beyond < Shore * Cell * (1 + .25 * waves[column, row]));
    }

    /// <summary>From each unit the way to the nearest one of the other kind, as long as it looks: upwards counts double.</summary>
    private float[] Distance(bool[] land, bool isLand)
    {
        var way = new float[land.Length];
        for (int i = 0; i < way.Length; i++)
        {
            way[i] = land[i] == isLand ? 999 : 0;
        }
        for (int row = 0; row < height; row++)
        {
            for (int column = 0; column < width; column++)
            {
                Shorten(column, row, 1);
            }
        }
        for (int row = height - 1; row >= 0; row--)
        {
            for (int column = width - 1; column >= 0; column--)
            {
                Shorten(column, row, -1);
            }
        }
        return way;

        void Shorten(int column, int row, int sign)
        {
            int at = row * width + column;
            float own = way[at];
            if (own == 0)
            {
                return;
            }
            int left = column - sign, right = column + sign, above = at - sign * width;
            bool hasLeft = (uint)left < (uint)width;
            if (hasLeft)
            {
                own = Math.Min(own, way[at - sign] + 1.3f);
            }
            if ((uint)above < (uint)way.Length)
            {
                own = Math.Min(own, way[above] + 1.3f);
                if (hasLeft)
                {
                    own = Math.Min(own, way[above - sign] + 1.6f);
                }
                if ((uint)right < (uint)width)
                {
                    own = Math.Min(own, way[above + sign] + 2);
                }
            }
            way[at] = own;
        }
    }
}
