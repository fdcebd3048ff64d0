namespace Noren.Content.Sound;

/// <summary>
/// How loud music is to the ear, in LUFS as broadcasters measure it: high notes count more, deep ones less, and quiet moments not at all.
/// </summary>
public static class Loudness
{
    private const double Offset = -0.691, Silence = -70, Quiet = 10;

    /// <summary>A block takes four steps of a tenth of a second, and the next one begins a step later.</summary>
    private const int Step = Wave.Rate / 10, Steps = 4;

    /// <summary>The mean of a whole piece. -70 is silence.</summary>
    public static double Of(Wave left, Wave right)
    {
        double[] steps = Energies(Weigh(left), Weigh(right));
        double[] blocks = [.. Enumerable.Range(0, Math.Max(1, steps.Length - Steps + 1)).Select(i => steps.Skip(i).Take(Steps).Average())];
        double[] heard = [.. blocks.Where(block => Level(block) > Silence)];
        if (heard.Length == 0)
        {
            return Silence;
        }
        double gate = Level(heard.Average()) - Quiet;
        return Level(heard.Where(block => Level(block) > gate).Average());
    }

    /// <summary>The wave as the ear hears it: what the head adds above 1.7 kHz, and less of the lowest notes.</summary>
    public static Wave Weigh(Wave wave)
    {
        double top = Math.Tan(Math.PI * 1681.97 / Wave.Rate), low = Math.Tan(Math.PI * 38.135 / Wave.Rate);
        double lift = Math.Pow(10, 4.0 / 20), bend = Math.Pow(lift, 0.49967);
        var head = new Filter(top, 0.70718, lift, bend * top / 0.70718, top * top);
        var depth = new Filter(low, 0.50033, 1, 0, 0);
        var result = new Wave(wave.Samples.Length);
        for (int i = 0; i < wave.Samples.Length; i++)
        {
            result.Samples[i] = depth.Next(head.Next(wave.Samples[i]));
        }
        return result;
    }

    /// <summary>A filter of the second order, with what it lets through above, at and below its frequency.</summary>
    private struct Filter
    {
        private readonly double b0, b1, b2, a1, a2;
        private double first, second;

        public Filter(double k, double q, double above, double at, double below)
        {
            double scale = 1 + k / q + k * k;
            (b0, b1, b2) = ((above + at + below) / scale, 2 * (below - above) / scale, (above - at + below) / scale);
            (a1, a2) = (2 * (k * k - 1) / scale, (1 - k / q + k * k) / scale);
        }

        public float Next(double sample)
        {
            double value = b0 * sample + first;
            first = b1 * sample - a1 * value + second;
            second = b2 * sample - a2 * value;
            return (float)value;
        }
    }

    /// <summary>The mean energy of both ears in each step; a piece shorter than one is one.</summary>
    private static double[] Energies(Wave left, Wave right)
    {
        var steps = new double[Math.Max(1, left.Samples.Length / Step)];
        for (int step = 0; step < steps.Length; step++)
        {
            int from = step * Step, to = Math.Min(from + Step, left.Samples.Length);
            for (int i = from; i < to; i++)
            {
                steps[step] += (double)left.Samples[i] * left.Samples[i] + (double)right.Samples[i] * right.Samples[i];
            }
            steps[step] /= to - from;
        }
        return steps;
    }

    private static double Level(double energy) => Offset + 10 * Math.Log10(energy);
}
