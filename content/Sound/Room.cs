namespace Noren.Content.Sound;

/// <summary>A small wooden room around the players.</summary>
public static class Room
{
    private static readonly double[] Walls = [0.0297, 0.0371, 0.0411, 0.0437];

    /// <param name="size">Slightly different for the two ears.</param>
    /// <param name="loop">The room still rings at the start of a loop from its end.</param>
    public static void Add(Wave wave, double size, bool loop)
    {
        float[][] lines = [.. Walls.Select(wall => new float[(int)(wall * size * Wave.Rate)])];
        float[] soft = new float[lines.Length];
        int[] places = new int[lines.Length];
        for (int round = loop ? 0 : 1; round < 2; round++)
        {
            foreach (ref float sample in wave.Samples.AsSpan())
            {
                float wet = 0;
                // The walls don't wait for one another, so all of them answer at once.
                for (int wall = 0; wall < lines.Length; wall++)
                {
                    ref int at = ref places[wall];
                    float[] line = lines[wall];
                    float back = line[at];
                    soft[wall] += 0.35f * (back - soft[wall]);
                    line[at] = sample + 0.72f * soft[wall];
                    at = at + 1 < line.Length ? at + 1 : 0;
                    wet += back;
                }
                if (round == 1)
                {
                    sample += 0.1f * wet;
                }
            }
        }
    }
}
