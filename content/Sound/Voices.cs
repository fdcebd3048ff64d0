namespace Noren.Content.Sound;

/// <summary>How an instrument plays a note: its frequency, how long it is held, and a number that varies noise.</summary>
public delegate Wave Voice(double frequency, double seconds, int seed);

/// <summary>The instruments: wood, strings, skin, clay, reed, brass, water and hands. Nothing electronic.</summary>
public static class Voices
{
    public static IReadOnlyDictionary<string, Voice> ByName { get; } = new Dictionary<string, Voice>
    {
        ["string"] = String,
        ["bars"] = Bars,
        ["bass"] = Bass,
        ["reed"] = Reed,
        ["flute"] = Flute,
        ["box"] = MusicBox,
        ["bell"] = Bell,
        ["block"] = Block,
        ["brush"] = Brush,
        ["shaker"] = Shaker,
        ["drum"] = Drum,
        ["clap"] = Clappers,
        ["guitar"] = Guitar,
        ["clarinet"] = Clarinet,
        ["brass"] = Brass,
        ["drip"] = Drip,
        ["hands"] = Hands,
        ["whistle"] = Whistle,
        ["broom"] = Broom,
    };

    /// <summary>A plucked string: a burst of noise that runs round and grows softer.</summary>
    public static Wave String(double frequency, double seconds, int seed)
    {
        double ring = Math.Clamp(2.6 - frequency / 500, 0.7, 2.2);
        var wave = new Wave(ring);
        var random = new Random(seed);
        double period = Wave.Rate / frequency - 0.5;
        int length = (int)period;
        double part = period - length;
        double[] line = new double[length + 1];
        int plucked = Math.Max(1, length / 5);
        for (int i = 0; i < line.Length; i++)
        {
            line[i] = random.NextDouble() * 2 - 1;
        }
        for (int i = line.Length - 1; i >= plucked; i--)
        {
            line[i] -= line[i - plucked];
        }
        double last = 0, keep = Math.Pow(0.001, 1 / (frequency * ring));
        for (int i = 0, at = 0, next; i < wave.Samples.Length; i++, at = next)
        {
            next = at + 1 < line.Length ? at + 1 : 0;
            double value = line[at] * part + line[next] * (1 - part);
            wave.Samples[i] = (float)value;
            line[at] = keep * (0.55 * value + 0.45 * last);
            last = value;
        }
        return wave.Below(5200).Soft(0.001, 0.1).Level(0.8);
    }

    /// <summary>Wooden bars struck with a soft mallet.</summary>
    public static Wave Bars(double frequency, double seconds, int seed) =>
        Wave.Ring(0.75, (frequency, 0.8, 0.19), (frequency * 3.98, 0.22, 0.045), (frequency * 9.2, 0.07, 0.015)).Soft(0.0015, 0.1);

    /// <summary>A round, soft bass.</summary>
    public static Wave Bass(double frequency, double seconds, int seed)
    {
        const double ring = 0.9;
        double held = Math.Max(0.12, seconds * 0.9);
        var tone = Wave.Ring(held + 0.12, (frequency, 0.75, ring), (2 * frequency, 0.75 * 0.35, Both(ring, 0.25)), (3 * frequency, 0.75 * 0.12, Both(ring, 0.1)));
        return tone.Shape(t => Fade(t, 0.006, held, 0.1));

        // Two decays at once.
        static double Both(double one, double other) => one * other / (one + other);
    }

    /// <summary>The street seller's nasal reed pipe. It is kept for the game's own call.</summary>
    public static Wave Reed(double frequency, double seconds, int seed)
    {
        double held = Math.Max(0.1, seconds * 0.94);
        double phase = 0;
        double[] overtones = [.. Enumerable.Range(1, 12).Select(k => Nasal(frequency * k) / Math.Sqrt(k))];
        return Wave.Of(held + 0.08, t =>
        {
            double wobble = 1 + 0.006 * Math.Sin(2 * Math.PI * 5.4 * t) * Math.Min(1, t / 0.25) - 0.03 * Math.Exp(-t / 0.025);
            phase += 2 * Math.PI * frequency * wobble / Wave.Rate;
            return 0.3 * Tone(phase, overtones) * Fade(t, 0.025, held, 0.06);
        });

        static double Nasal(double pitch) => Math.Exp(-Math.Pow((pitch - 1350) / 650, 2)) + 0.55 * Math.Exp(-Math.Pow((pitch - 2900) / 800, 2)) + 0.16;
    }

    /// <summary>A bamboo flute with some breath in it.</summary>
    public static Wave Flute(double frequency, double seconds, int seed)
    {
        double held = Math.Max(0.08, seconds * 0.95);
        var random = new Random(seed);
        double phase = 0, breath = 0;
        return Wave.Of(held + 0.1, t =>
        {
            double wobble = 1 + 0.007 * Math.Sin(2 * Math.PI * 5 * t) * Math.Min(1, t / 0.3) - 0.02 * Math.Exp(-t / 0.03);
            phase += 2 * Math.PI * frequency * wobble / Wave.Rate;
            breath += 0.25 * (random.NextDouble() * 2 - 1 - breath);
            double value = Tone(phase, [1, 0.28, 0.1]) + breath * (0.12 + 0.5 * Math.Exp(-t / 0.03));
            return 0.5 * value * Fade(t, 0.03, held, 0.08);
        });
    }

    /// <summary>The comb of a music box.</summary>
    public static Wave MusicBox(double frequency, double seconds, int seed) =>
        Wave.Ring(1.4, (frequency, 0.55, 0.5), (frequency * 2.01, 0.2, 0.3), (frequency * 5.1, 0.12, 0.06)).Soft(0.001, 0.2);

    /// <summary>A small bell of brass.</summary>
    public static Wave Bell(double frequency, double seconds, int seed) =>
        Wave.Ring(1.6, (frequency, 0.5, 0.5), (frequency * 2.76, 0.28, 0.25), (frequency * 5.4, 0.16, 0.12)).Soft(0.0008, 0.2);

    /// <summary>A wood block; its note sets its size.</summary>
    public static Wave Block(double frequency, double seconds, int seed) => Wave.Of(0.14, t =>
        0.7 * Partial(frequency * (1 + 0.1 * Math.Exp(-t / 0.004)), t, 0.022) + 0.35 * Partial(frequency * 1.62, t, 0.012)).Soft(0.0006, 0.02);

    /// <summary>A brush on a snare.</summary>
    public static Wave Brush(double frequency, double seconds, int seed) => Noise(0.16, seed, t => Math.Exp(-t / 0.045)).Above(1800).Below(7000).Soft(0.004, 0.03).Level(0.5);

    /// <summary>Rice in a box.</summary>
    public static Wave Shaker(double frequency, double seconds, int seed) => Noise(0.07, seed, t => Math.Exp(-t / 0.016)).Above(4500).Soft(0.004, 0.02).Level(0.4);

    /// <summary>A big drum with a skin; its note sets its size.</summary>
    public static Wave Drum(double frequency, double seconds, int seed)
    {
        double phase = 0;
        return Wave.Of(0.7, t =>
        {
            phase += 2 * Math.PI * frequency * (1 + 0.9 * Math.Exp(-t / 0.03)) / Wave.Rate;
            return 0.9 * Math.Sin(phase) * Math.Exp(-t / 0.17);
        }).Add(Noise(0.05, seed, t => Math.Exp(-t / 0.01)).Below(1600), 0, 0.8).Soft(0.001, 0.1);
    }

    /// <summary>Two hard pieces of wood struck together.</summary>
    public static Wave Clappers(double frequency, double seconds, int seed) =>
        Wave.Ring(0.2, (1850, 0.5, 0.028), (2730, 0.4, 0.02), (4100, 0.2, 0.008)).Soft(0.0005, 0.03);

    /// <summary>A guitar's soft string under a fingertip; it holds its tone longer than <see cref="String"/>.</summary>
    public static Wave Guitar(double frequency, double seconds, int seed)
    {
        double ring = Math.Clamp(1.1 - frequency / 1400, 0.4, 1);
        var partials = Enumerable.Range(1, 8).TakeWhile(k => k * frequency < 6000)
            .Select(k => (frequency * k * (1 + 0.00012 * k * k), 0.45 * Math.Sin(Math.PI * k * 0.21) / k, ring / (0.55 + 0.45 * k)));
        return Wave.Ring(2.2, [.. partials]).Soft(0.003, 0.3);
    }

    /// <summary>A clarinet, warm and a little hollow.</summary>
    public static Wave Clarinet(double frequency, double seconds, int seed)
    {
        double held = Math.Max(0.08, seconds * 0.93);
        double phase = 0;
        return Wave.Of(held + 0.07, t =>
        {
            phase += 2 * Math.PI * frequency * (1 + 0.005 * Math.Sin(2 * Math.PI * 5.2 * t) * Math.Min(1, t / 0.35)) / Wave.Rate;
            return 0.5 * Tone(phase, [1, 0.06, 0.42, 0, 0.17, 0, 0.07]) * Fade(t, 0.018, held, 0.06);
        });
    }

    /// <summary>A horn that opens as it is blown; a ferry's when it is low and far.</summary>
    public static Wave Brass(double frequency, double seconds, int seed)
    {
        double held = Math.Max(0.09, seconds * 0.9);
        double phase = 0;
        return Wave.Of(held + 0.08, t =>
        {
            phase += 2 * Math.PI * frequency * (1 + 0.005 * Math.Sin(2 * Math.PI * 5.5 * t) * Math.Min(1, t / 0.4) - 0.02 * Math.Exp(-t / 0.02)) / Wave.Rate;
            double open = 0.68 * Math.Min(1, 0.4 + t / 0.07) + 0.08 * Math.Exp(-Math.Pow((t - 0.08) / 0.04, 2));
            Span<double> overtones = [1, 0, 0, 0, 0, 0, 0, 0, 0];
            for (int k = 1; k < overtones.Length; k++)
            {
                overtones[k] = open * overtones[k - 1];
            }
            return 0.42 * Tone(phase, overtones) * Fade(t, 0.022, held, 0.07);
        });
    }

    /// <summary>A drop falls into a jar, which rings.</summary>
    public static Wave Drip(double frequency, double seconds, int seed)
    {
        double phase = 0;
        return Wave.Of(0.8, t =>
        {
            phase += 2 * Math.PI * frequency * (1 - 0.35 * Math.Exp(-t / 0.012)) / Wave.Rate;
            return Math.Sin(phase) * (0.55 * Math.Exp(-t / 0.03) + 0.3 * Math.Exp(-t / 0.2));
        }).Soft(0.002, 0.1);
    }

    /// <summary>Two palms, never quite together.</summary>
    public static Wave Hands(double frequency, double seconds, int seed) =>
        Noise(0.14, seed, t => Math.Exp(-t / 0.004) + (t < 0.009 ? 0 : 0.9 * Math.Exp(-(t - 0.009) / 0.022))).Above(800).Below(2600).Soft(0.0008, 0.04).Level(0.6);

    /// <summary>Somebody whistles: a plain tone that slides to its note, with a little air.</summary>
    public static Wave Whistle(double frequency, double seconds, int seed)
    {
        double held = Math.Max(0.08, seconds * 0.92);
        var random = new Random(seed);
        double phase = 0, air = 0;
        return Wave.Of(held + 0.1, t =>
        {
            phase += 2 * Math.PI * frequency * (1 + 0.008 * Math.Sin(2 * Math.PI * 5.6 * t) * Math.Min(1, t / 0.3) - 0.05 * Math.Exp(-t / 0.02)) / Wave.Rate;
            air += 0.4 * (random.NextDouble() * 2 - 1 - air);
            return 0.6 * (Math.Sin(phase) + 0.05 * Math.Sin(2 * phase) + 0.07 * air) * Fade(t, 0.035, held, 0.09);
        });
    }

    /// <summary>A broom of twigs on stones.</summary>
    public static Wave Broom(double frequency, double seconds, int seed) =>
        Noise(0.38, seed, t => Math.Pow(Math.Sin(Math.PI * t / 0.38), 1.6)).Above(1500).Below(4500).Below(4500).Soft(0.01, 0.05).Level(0.4);

    /// <summary>Noise whose loudness follows a function of the time.</summary>
    public static Wave Noise(double seconds, int seed, Func<double, double> loudness)
    {
        var random = new Random(seed);
        return Wave.Of(seconds, t => (random.NextDouble() * 2 - 1) * loudness(t));
    }

    /// <summary>A tone at a point of its turn, with the volumes of its overtones, which follow from one another.</summary>
    private static double Tone(double phase, ReadOnlySpan<double> volumes)
    {
        var (sine, cosine) = Math.SinCos(phase);
        double value = 0, before = 0;
        foreach (double volume in volumes)
        {
            value += volume * sine;
            (sine, before) = (2 * cosine * sine - before, sine);
        }
        return value;
    }

    private static double Partial(double frequency, double t, double decay) => Math.Sin(2 * Math.PI * frequency * t) * Math.Exp(-t / decay);

    private static double Fade(double t, double rise, double held, double fall) =>
        t < rise ? t / rise : t < held ? 1 : Math.Max(0, 1 - (t - held) / fall);
}
