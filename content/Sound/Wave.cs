namespace Noren.Content.Sound;

/// <summary>Samples of one ear, 44,100 a second, and what is done with them.</summary>
public sealed class Wave(int length)
{
    public const int Rate = 44_100;

    public Wave(double seconds) : this((int)Math.Round(seconds * Rate))
    {
    }

    public float[] Samples { get; } = new float[length];

    public float Peak => Samples.Length == 0 ? 0 : Samples.Max(Math.Abs);

    /// <summary>Makes a wave from a function of the time in seconds.</summary>
    public static Wave Of(double seconds, Func<double, double> sample)
    {
        var wave = new Wave(seconds);
        for (int i = 0; i < wave.Samples.Length; i++)
        {
            wave.Samples[i] = (float)sample((double)i / Rate);
        }
        return wave;
    }

    /// <summary>Adds another wave from a moment on; what reaches beyond the end is dropped.</summary>
    public Wave Add(Wave other, double at = 0, double volume = 1)
    {
        int start = (int)Math.Round(at * Rate);
        for (int i = Math.Max(0, -start); i < other.Samples.Length && start + i < Samples.Length; i++)
        {
            Samples[start + i] += (float)(other.Samples[i] * volume);
        }
        return this;
    }

    /// <summary>Adds another wave to a loop: what reaches beyond the end sounds on at the start.</summary>
    public void AddAround(Wave other, double at, double volume)
    {
        int start = (int)Math.Round(at * Rate);
        for (int i = 0; i < other.Samples.Length; i++)
        {
            Samples[(start + i) % Samples.Length] += (float)(other.Samples[i] * volume);
        }
    }

    /// <summary>Takes away what is higher than a frequency, gently.</summary>
    public Wave Below(double frequency)
    {
        double share = 1 - Math.Exp(-2 * Math.PI * frequency / Rate);
        double value = 0;
        for (int i = 0; i < Samples.Length; i++)
        {
            value += share * (Samples[i] - value);
            Samples[i] = (float)value;
        }
        return this;
    }

    /// <summary>Takes away what is lower than a frequency, gently.</summary>
    public Wave Above(double frequency)
    {
        var low = new Wave(Samples.Length).Add(this).Below(frequency);
        return Add(low, 0, -1);
    }

    /// <summary>Fades the first and last moments, so that nothing clicks.</summary>
    public Wave Soft(double fadeIn = 0.002, double fadeOut = 0.02)
    {
        int first = (int)(fadeIn * Rate), last = (int)(fadeOut * Rate);
        for (int i = 0; i < Samples.Length; i++)
        {
            double gain = Math.Min(first == 0 ? 1 : (double)i / first, last == 0 ? 1 : (double)(Samples.Length - 1 - i) / last);
            Samples[i] *= (float)Math.Min(1, gain);
        }
        return this;
    }

    /// <summary>Brings the loudest moment to a level.</summary>
    public Wave Level(double peak) => Louder(Peak == 0 ? 0 : peak / Peak);

    public Wave Louder(double gain)
    {
        for (int i = 0; i < Samples.Length; i++)
        {
            Samples[i] = (float)(Samples[i] * gain);
        }
        return this;
    }

    /// <summary>Bends what is louder than a level, so that nothing reaches 1.</summary>
    public Wave RoundOff(double level)
    {
        for (int i = 0; i < Samples.Length; i++)
        {
            double loudness = Math.Abs(Samples[i]);
            if (loudness > level)
            {
                Samples[i] = (float)Math.CopySign(level + (1 - level) * Math.Tanh((loudness - level) / (1 - level)), Samples[i]);
            }
        }
        return this;
    }
}
