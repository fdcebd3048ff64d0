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
        return Filter(Filter(wave, top, 0.70718, lift, bend * top / 0.70718, top * top), low, 0.50033, 1, 0, 0);
    }

    /// <summary>A filter of the second order, with what it lets through above, at and below its frequency.</summary>
    private static Wave Filter(Wave wave, double k, double q, double above, double at, double below)
    {
        double scale = 1 + k / q + k * k;
        double b0 = (above + at + below) / scale, b1 = 2 * (below - above) / scale, b2 = (above - at + below) / scale;
        double a1 = 2 * (k * k - 1) / scale, a2 = (1 - k / q + k * k) / scale;
        double first = 0, second = 0;
        var result = new Wave(wave.Samples.Length);
        for (int i = 0; i < wave.Samples.Length; i++)
        {
            double sample = wave.Samples[i], value = b0 * sample + first;
            first = b1 * sample - a1 * value + second;
            second = b2 * sample - a2 * value;
            result.Samples[i] = (float)value;
        }
        return result;
    }

    /// <summary>The mean energy of both ears in each step; a piece shorter than one is one.</summary>
    private static double[] Energies(Wave left, Wave right)
    {
        var steps = left.Samples.Zip(right.Samples, (a, b) => (double)a * a + (double)b * b).Chunk(Step).ToList();
        return [.. steps.Take(Math.Max(1, left.Samples.Length / Step)).Select(step => step.Average())];
    }

    private static double Level(double energy) => Offset + 10 * Math.Log10(energy);
}
