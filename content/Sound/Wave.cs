using System.Numerics;

namespace Noren.Content.Sound;

/// <summary>Samples of one ear, 44,100 a second, and what is done with them.</summary>
public sealed class Wave(int length)
{
    public const int Rate = 44_100;

    public Wave(double seconds) : this((int)Math.Round(seconds * Rate))
    {
    }

    public float[] Samples { get; } = new float[length];

    public float Peak
    {
        get
        {
            float peak = 0;
            foreach (float sample in Samples)
            {
                peak = Math.Max(peak, Math.Abs(sample));
            }
            return peak;
        }
    }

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

    /// <summary>Tones that ring together, each with its frequency, its volume and the seconds in which it falls to a third.</summary>
    public static Wave Ring(double seconds, params ReadOnlySpan<(double Frequency, double Volume, double Decay)> tones)
    {
        var wave = new Wave(seconds);
        var sum = new double[wave.Samples.Length];
        foreach (var (frequency, volume, decay) in tones)
        {
            // Each sample follows from the two before it, which spares a sine and an exponent.
            double turn = 2 * Math.PI * frequency / Rate, loss = Math.Exp(-1 / (decay * Rate));
            double fromLast = 2 * loss * Math.Cos(turn), fromBefore = loss * loss;
            double value = 0, next = volume * loss * Math.Sin(turn);
            for (int i = 0; i < sum.Length; i++)
            {
                sum[i] += value;
                (value, next) = (next, fromLast * next - fromBefore * value);
            }
        }
        for (int i = 0; i < sum.Length; i++)
        {
            wave.Samples[i] = (float)sum[i];
        }
        return wave;
    }

    /// <summary>Makes each moment as loud as a function of the time in seconds says.</summary>
    public Wave Shape(Func<double, double> loudness)
    {
        for (int i = 0; i < Samples.Length; i++)
        {
            Samples[i] = (float)(Samples[i] * loudness((double)i / Rate));
        }
        return this;
    }

    /// <summary>Adds another wave from a moment on; what reaches beyond the end is dropped.</summary>
    public Wave Add(Wave other, double at = 0, double volume = 1)
    {
        int start = (int)Math.Round(at * Rate);
        int from = Math.Max(0, -start), count = Math.Min(other.Samples.Length, Samples.Length - start) - from;
        if (count > 0)
        {
            Mix(Samples.AsSpan(start + from, count), other.Samples.AsSpan(from, count), volume);
        }
        return this;
    }

    /// <summary>Adds another wave to a loop: what reaches beyond the end sounds on at the start.</summary>
    public void AddAround(Wave other, double at, double volume)
    {
        int to = (int)Math.Round(at * Rate) % Samples.Length;
        for (var rest = other.Samples.AsSpan(); rest.Length > 0; to = 0)
        {
            int count = Math.Min(rest.Length, Samples.Length - to);
            Mix(Samples.AsSpan(to, count), rest[..count], volume);
            rest = rest[count..];
        }
    }

    /// <summary>Music is thousands of notes, so this takes many samples at once.</summary>
    private static void Mix(Span<float> target, ReadOnlySpan<float> wave, double volume)
    {
        int i = 0;
        for (; i <= wave.Length - Vector<float>.Count; i += Vector<float>.Count)
        {
            Vector.Widen(new Vector<float>(wave[i..]), out var first, out var second);
            (new Vector<float>(target[i..]) + Vector.Narrow(first * volume, second * volume)).CopyTo(target[i..]);
        }
        for (; i < wave.Length; i++)
        {
            target[i] += (float)(wave[i] * volume);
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
            if (i >= first && Samples.Length - 1 - i >= last)
            {
                continue;
            }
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
