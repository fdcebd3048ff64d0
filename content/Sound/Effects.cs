using static Noren.Content.Sound.Voices;

namespace Noren.Content.Sound;

/// <summary>The short sounds: wood, china, water, cloth and coins, in tune with G so that they never clash with the music.</summary>
public static class Effects
{
    /// <summary>A light blip of wood.</summary>
    public static Wave Blip() => Tune(0.25, Bars, 0.06, "D5", "G5");

    public static Wave Tap() => Tune(0.14, Block, 0, "B5").Below(4000);

    public static Wave LowTap() => Tune(0.14, Block, 0, "F#5").Below(3500);

    /// <summary>Bright bells one after the other.</summary>
    public static Wave Sparkle(params string[] notes) => Tune(0.25 + notes.Length * 0.09, Bell, 0.055, notes).Above(500);

    public static Wave Chime() => Tune(0.7, Bars, 0.17, "B5", "G5").Add(Tune(0.7, Bell, 0.17, "B5", "G5"), 0, 0.25);

    /// <summary>A joyful run with a bow at the end.</summary>
    public static Wave Joy() => new Wave(1.6)
        .Add(Tune(1.6, Bars, 0.11, "G4", "B4", "D5", "G5"), 0, 0.8).Add(Tune(1.1, Bars, 0, "B5+D5+G4"), 0.46, 0.7)
        .Add(Tune(1.1, String, 0, "G3+D4+B4"), 0.46, 0.6).Add(Tune(1.0, Bell, 0.07, "D6", "G6"), 0.5, 0.25).Add(Clappers(1, 1, 1), 0.46, 0.3);

    /// <summary>Somebody has himself announced: two horns and a drum, a little too grand.</summary>
    public static Wave Boast()
    {
        var wave = new Wave(2.0);
        (string Notes, double At, double Held)[] tune = [("E4+G4", 0, 0.1), ("E4+G4", 0.16, 0.1), ("E4+G4", 0.32, 0.1), ("G4+B4", 0.48, 0.3), ("F#4+A4", 0.8, 0.12), ("G4+B4", 0.96, 0.7)];
        foreach (var (notes, at, held) in tune)
        {
            foreach (string note in notes.Split('+'))
            {
                wave.Add(Brass(Notes.Of(note), held, 1), at, 0.45);
            }
        }
        return wave.Add(Brass(Notes.Of("E3"), 0.7, 1), 0.96, 0.4).Add(Drum(82, 1, 1), 0, 0.5).Add(Drum(82, 1, 1), 0.48, 0.5).Add(Drum(82, 1, 2), 0.96, 0.7).Soft(0.005, 0.1);
    }

    /// <summary>The street seller's call, played downwards and tired.</summary>
    public static Wave Sorrow() => new Wave(1.7)
        .Add(Reed(Notes.Of("D5"), 0.2, 1), 0, 0.4).Add(Reed(Notes.Of("B4"), 0.25, 1), 0.22, 0.4).Add(Reed(Notes.Of("A4"), 0.3, 1), 0.5, 0.4)
        .Add(Reed(Notes.Of("E4"), 0.7, 1), 0.85, 0.4).Add(Tune(0.8, String, 0, "E3+B3"), 0.85, 0.4).Soft(0.01, 0.15);

    /// <summary>A small truck says hello, twice.</summary>
    public static Wave Honk() => new Wave(0.5)
        .Add(Brass(Notes.Of("G4"), 0.1, 1), 0, 0.5).Add(Brass(Notes.Of("B4"), 0.1, 1), 0, 0.5)
        .Add(Brass(Notes.Of("G4"), 0.2, 1), 0.17, 0.5).Add(Brass(Notes.Of("B4"), 0.2, 1), 0.17, 0.5).Below(3000).Soft(0.005, 0.05);

    /// <summary>A tone that swells and rises a little.</summary>
    public static Wave Swell(string low, string high, double seconds)
    {
        double from = Notes.Of(low), to = Notes.Of(high), phase = 0;
        return Wave.Of(seconds, t =>
        {
            double way = t / seconds;
            phase += 2 * Math.PI * from * Math.Pow(to / from, way) / Wave.Rate;
            return (Math.Sin(phase) + 0.4 * Math.Sin(2 * phase) + 0.2 * Math.Sin(3 * phase)) * Math.Sin(Math.PI * Math.Pow(way, 0.7)) * 0.5;
        }).Add(Noise(seconds, 5, t => 0.2 * Math.Sin(Math.PI * t / seconds)).Above(2500).Below(6000)).Soft(0.02, 0.08);
    }

    /// <summary>The same tune a step higher each time.</summary>
    public static Wave Combo(int step)
    {
        string[] scale = ["G4", "A4", "B4", "D5", "E5", "G5", "A5", "B5"];
        return Tune(0.5, Bars, 0.07, scale[step], scale[step + 2], scale[step + 4]);
    }

    public static Wave Splash() => Noise(0.45, 3, t => Math.Exp(-t / 0.09) * Math.Min(1, t / 0.01)).Above(500).Below(3800)
        .Add(Drip(900, 0.05), 0.08, 0.5).Add(Drip(1300, 0.04), 0.18, 0.4).Add(Drip(700, 0.05), 0.26, 0.35).Soft();

    public static Wave Coin() => Tune(0.45, Bell, 0, "E6").Above(900);

    /// <summary>Two bells: money comes in.</summary>
    public static Wave Till() => Tune(0.5, Bell, 0.08, "B5", "E6").Add(Clappers(1, 1, 1), 0, 0.15);

    /// <summary>A hop of a fifth. Many follow each other, each a step higher: together they are the tune.</summary>
    public static Wave Up() => Tune(0.4, Bars, 0.045, "G4", "D5");

    public static Wave Down() => Tune(0.45, Bars, 0.08, "E5", "D5", "B4", "G4").Below(2500);

    /// <summary>Cloth or noodles, rubbed.</summary>
    public static Wave Rustle() => Noise(0.3, 7, t => Math.Pow(Math.Sin(Math.PI * t / 0.3), 1.5) * (0.6 + 0.4 * Math.Sin(t * 130))).Above(1500).Below(5000).Below(5000).Soft(0.01, 0.04);

    /// <summary>The noodle machine rattles.</summary>
    public static Wave Rattle()
    {
        var wave = new Wave(0.8);
        for (int i = 0; i < 13; i++)
        {
            wave.Add(Block(i % 2 == 0 ? 520 : 610, 0, i), i * 0.055, 0.5 + 0.3 * Math.Sin(i)).Add(Shaker(1, 0, i), i * 0.055 + 0.02, 0.5);
        }
        return wave.Soft();
    }

    public static Wave Windup()
    {
        var wave = new Wave(0.6);
        for (int i = 0; i < 10; i++)
        {
            wave.Add(Block(300 * Math.Pow(1.09, i), 0, i), 0.6 * Math.Sqrt(i / 11.0), 0.4 + i * 0.05);
        }
        return wave.Soft();
    }

    public static Wave Tick(string note) => Tune(0.1, Block, 0, note).Below(6000);

    public static Wave Hit() => new Wave(0.45).Add(Drum(170, 1, 1), 0, 0.8).Add(Block(380, 0, 1), 0, 0.9).Add(Clappers(1, 1, 1), 0, 0.5).Soft();

    public static Wave Idea() => Tune(0.55, Bars, 0.05, "D5", "G5", "B5").Add(Tune(0.5, Bell, 0, "D6"), 0.12, 0.35);

    public static Wave Flourish() => Tune(0.6, Bars, 0.045, "D4", "G4", "A4", "B4", "D5", "G5").Add(Tune(0.4, String, 0, "G3+D4"), 0.22, 0.5);

    /// <summary>A china bowl is set down on wood.</summary>
    public static Wave Bowl() => new Wave(0.5).Add(Tune(0.4, Bell, 0, "G6"), 0, 0.2).Add(Block(280, 0, 1), 0, 0.9).Add(Tune(0.45, Bars, 0, "G5"), 0.03, 0.4).Soft();

    public static Wave Dull() => new Wave(0.4).Add(Block(290, 0, 1), 0, 0.9).Add(Block(230, 0, 1), 0.12, 0.7).Below(2500).Soft();

    public static Wave Thud() => new Wave(0.35).Add(Drum(170, 1, 1), 0, 0.6).Add(Block(330, 0, 1), 0, 1).Add(Brush(1, 0, 2), 0.02, 0.3).Soft();

    public static Wave Crumble()
    {
        var wave = Noise(0.55, 4, t => Math.Exp(-t / 0.14)).Below(900);
        for (int i = 0; i < 7; i++)
        {
            wave.Add(Block(170 + i * 61 % 200, 0, i), 0.02 + i * 0.06, 0.5 - i * 0.05);
        }
        return wave.Soft();
    }

    public static Wave Whoosh() => Noise(0.3, 9, t => Math.Pow(Math.Sin(Math.PI * t / 0.3), 2)).Above(900).Below(3200).Below(3200).Below(3200).Soft(0.01, 0.05);

    /// <summary>It opens behind the roofs, and its stars crackle as they fall.</summary>
    public static Wave Firework()
    {
        var wave = new Wave(1.4).Add(Drum(105, 1, 1), 0, 0.6).Add(Noise(0.5, 3, t => Math.Exp(-t / 0.09)).Above(200).Below(1500), 0, 1.6);
        for (int i = 0; i < 30; i++)
        {
            wave.Add(Noise(0.03, i, t => Math.Exp(-t / 0.004)).Above(1500).Below(5000), 0.3 + i * 0.028 + i * 17 % 7 * 0.012, 1.2 * (1 - i / 30.0));
        }
        return wave.Soft(0.001, 0.2);
    }

    /// <summary>A roll that grows and ends with a stroke, for which the game waits.</summary>
    public static Wave DrumRoll()
    {
        const double end = 3.5;
        var wave = new Wave(end + 0.6);
        int strokes = 0;
        for (double at = 0; at < end - 0.1; at += 0.075 - 0.012 * at / end, strokes++)
        {
            wave.Add(Drum(strokes % 2 == 0 ? 150 : 142, 1, strokes), at, 0.18 + 0.3 * at / end);
        }
        return wave.Add(Drum(78, 1, 1), end, 1.1).Add(Clappers(1, 1, 1), end, 0.5).Soft(0.002, 0.1);
    }

    /// <summary>Sparrows, and a little tune to get up by.</summary>
    public static Wave Morning()
    {
        var wave = new Wave(2.1).Add(Tune(2, Bars, 0.2, "D5", "G5", "A5", "B5", "D6"), 0.15, 0.6);
        foreach (double at in (double[])[0, 0.13, 0.9, 1.02, 1.15])
        {
            wave.Add(Chirp(), at, 0.22);
        }
        return wave.Soft(0.005, 0.2);
    }

    /// <summary>The seller's call from a far street.</summary>
    public static Wave Night() => new Wave(2.3)
        .Add(Reed(Notes.Of("E5"), 0.18, 1), 0, 0.3).Add(Reed(Notes.Of("B4"), 0.18, 1), 0.2, 0.3).Add(Reed(Notes.Of("D5"), 0.36, 1), 0.4, 0.3)
        .Add(Reed(Notes.Of("A4"), 0.18, 1), 0.85, 0.3).Add(Reed(Notes.Of("G4"), 0.9, 1), 1.05, 0.3).Below(2400).Soft(0.01, 0.25);

    public static Wave Clack() => new Wave(0.3).Add(Clappers(1, 1, 1), 0, 0.8).Add(Block(420, 0, 1), 0.05, 0.6).Soft();

    /// <summary>A capsule tumbles down.</summary>
    public static Wave Tumble()
    {
        var wave = new Wave(0.55);
        double[] bounces = [0, 0.16, 0.28, 0.36, 0.41, 0.45];
        for (int i = 0; i < bounces.Length; i++)
        {
            wave.Add(Block(700 + i * 45, 0, i), bounces[i], 0.9 / (i + 1));
        }
        return wave.Soft();
    }

    public static Wave Pop() => new Wave(0.45).Add(Drip(420, 0.05), 0, 1).Add(Tune(0.4, Bell, 0.05, "G6", "B6"), 0.06, 0.2).Soft();

    public static Wave CoinSlot() => Tune(0.3, Bell, 0.04, "D6", "A6").Above(1500).Add(Block(500, 0, 1), 0.14, 0.5);

    public static Wave Spring()
    {
        double phase = 0;
        return Wave.Of(0.22, t =>
        {
            phase += 2 * Math.PI * (260 + 140 * Math.Sin(t * 150)) / Wave.Rate;
            return Math.Sin(phase) * Math.Exp(-t / 0.06);
        }).Soft();
    }

    public static Wave FullBell() => Tune(0.6, Bell, 0.08, "G5", "D6");

    /// <summary>A marble on a bar of the chimes.</summary>
    public static Wave Bar(string note) => Tune(0.5, Bars, 0, note);

    /// <summary>A marble in soup.</summary>
    public static Wave Plop() => new Wave(0.3).Add(Drip(620, 0.06), 0, 0.8).Add(Drip(940, 0.04), 0.07, 0.4).Soft();

    /// <summary>Notes one after the other, or together when joined by "+".</summary>
    private static Wave Tune(double seconds, Voice voice, double step, params string[] notes)
    {
        var wave = new Wave(seconds);
        for (int i = 0; i < notes.Length; i++)
        {
            foreach (string note in notes[i].Split('+'))
            {
                wave.Add(voice(Notes.Of(note), 0.3, i + 1), i * step);
            }
        }
        return wave.Soft(0.001, 0.08);
    }

    private static Wave Drip(double frequency, double seconds)
    {
        double phase = 0;
        return Wave.Of(seconds * 3, t =>
        {
            phase += 2 * Math.PI * frequency * (1 + 1.2 * t / seconds) / Wave.Rate;
            return Math.Sin(phase) * Math.Exp(-t / seconds);
        }).Soft();
    }

    private static Wave Chirp()
    {
        double phase = 0;
        return Wave.Of(0.09, t =>
        {
            phase += 2 * Math.PI * (4300 - 1500 * Math.Sin(Math.PI * t / 0.09)) / Wave.Rate;
            return Math.Sin(phase) * Math.Sin(Math.PI * t / 0.09);
        }).Soft();
    }
}
