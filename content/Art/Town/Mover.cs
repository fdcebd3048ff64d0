namespace Noren.Content.Art;

/// <summary>Something that lives on a great landmark: smoke, a ship, a light.</summary>
/// <param name="Pictures">They show in turn, each held by the point that is on the way.</param>
public sealed record Mover(params Stamp[] Pictures)
{
    private const int Glowing = -101;

    /// <summary>For how many steps each picture shows.</summary>
    public int Hold { get; init; } = 2;

    /// <summary>Its places in the landmark's picture, in even times. Who goes to the left is mirrored.</summary>
    public (double X, double Y)[] Way { get; init; } = [(0, 0)];

    /// <summary>The part of the steps in which it is there.</summary>
    public (double From, double To) Shown { get; init; } = (0, 1);

    /// <summary>The hours in which it shines; whatever shines isn't tinted by the evening.</summary>
    public (int From, int To)? Lit { get; init; }

    public IEnumerable<Cel> At(int step, int steps)
    {
        double time = ((double)step / steps - Shown.From) / (Shown.To - Shown.From);
        if (time is < 0 or >= 1)
        {
            return Lit == null ? [Cel.Empty] : [Cel.Empty, Cel.Empty];
        }
        var (x, y, isBack) = PlaceAt(time);
        var picture = Pictures[(step - (int)(Shown.From * steps)) / Hold % Pictures.Length];
        Cel cel = picture.Moved((int)Math.Round(x) - GreatLandmark.CornerX, (int)Math.Round(y) - GreatLandmark.CornerY);
        if (isBack)
        {
            cel = cel with { X = cel.X + 2 * picture.X - picture.Picture.Width, IsMirrored = true };
        }
        return Lit is var (from, to) ? [cel, Cel.Mark(Glowing, u: from, v: to)] : [cel];
    }

    private (double X, double Y, bool IsBack) PlaceAt(double time)
    {
        if (Way.Length == 1)
        {
            return (Way[0].X, Way[0].Y, false);
        }
        double along = time * (Way.Length - 1), part = along % 1;
        var (from, to) = (Way[(int)along], Way[(int)along + 1]);
        return (from.X + part * (to.X - from.X), from.Y + part * (to.Y - from.Y), to.X < from.X);
    }
}
