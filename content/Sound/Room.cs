namespace Noren.Content.Sound;

/// <summary>A small wooden room around the players.</summary>
public static class Room
{
    private static readonly double[] Walls = [0.0297, 0.0371, 0.0411, 0.0437];

    /// <param name="size">Slightly different for the two ears.</param>
    /// <param name="loop">The room still rings at the start of a loop from its end.</param>
    public static void Add(Wave wave, double size, bool loop)
    {
        var wet = new float[wave.Samples.Length];
        foreach (double wall in Walls)
        {
            float[] line = new float[(int)(wall * size * Wave.Rate)];
            float soft = 0;
            int at = 0;
            for (int round = loop ? 0 : 1; round < 2; round++)
            {
                for (int i = 0; i < wet.Length; i++)
                {
                    float back = line[at];
                    soft += 0.35f * (back - soft);
                    line[at] = wave.Samples[i] + 0.72f * soft;
                    at = (at + 1) % line.Length;
                    if (round == 1)
                    {
                        wet[i] += back;
                    }
                }
            }
        }
        for (int i = 0; i < wet.Length; i++)
        {
            wave.Samples[i] += 0.1f * wet[i];
        }
    }
}
