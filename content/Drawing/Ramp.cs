namespace Noren.Content.Drawing;

/// <summary>Five steps of one colour, each with a job: 0 line, 1 shade, 2 side, 3 top, 4 rim.</summary>
public sealed class Ramp
{
    public const int Steps = 5;

    private static readonly List<Ramp> all = [];

    private readonly int number = all.Count;
    private readonly uint[] colours;

    internal Ramp(params int[] colours)
    {
        this.colours = [.. colours.Select(colour => 0xFF000000 | (uint)colour)];
        all.Add(this);
    }

    public Ink this[int step] => new(number, step);

    internal static uint ColourOf(int ramp, int step) => all[ramp].colours[step];
}
