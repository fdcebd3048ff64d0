namespace Noren.Content.Art;

/// <summary>What a prefecture is known for, so large that it fills the upper edge of its street.</summary>
/// <param name="Draw">What is painted behind all that stands, <see cref="Width"/> x <see cref="Height"/>.</param>
public sealed record GreatLandmark(Func<Season, Picture> Draw)
{
    public const int Width = 720, Height = 200;

    /// <summary>Where in the picture the top corner of the landmark's cell would be. The shop's right wall hides what is below a line from (215, 82) to (367, 153).</summary>
    public const int CornerX = 275, CornerY = 258;

    /// <summary>For streets without one.</summary>
    public static readonly GreatLandmark None = new(_ => new Picture(1, 1));

    /// <summary>What shines without moving. It belongs to the ground, so that the floor of a shop that has grown hides it.</summary>
    public Func<Season, Mover[]> Lights { get; init; } = _ => [];

    /// <summary>What lives on it, from the back to the front.</summary>
    public Func<Season, Mover[]> Movers { get; init; } = _ => [];

    /// <summary>After so many steps, ten a second, everything begins anew.</summary>
    public int Steps { get; init; } = 240;

    /// <summary>What doesn't move: the picture, and each light.</summary>
    public Cel[] Still(Season season) => [new Stamp(Draw(season), CornerX, CornerY), .. Lights(season).SelectMany(light => light.At(0, Steps))];

    /// <summary>All movers step by step, a layer and its light each.</summary>
    public IEnumerable<Cel[]> Live(Season season)
    {
        var movers = Movers(season);
        for (int step = 0; step < (movers.Length == 0 ? 1 : Steps); step++)
        {
            int now = step;
            yield return [.. movers.SelectMany(mover => mover.At(now, Steps))];
        }
    }
}
