using System.Globalization;

namespace Noren.Content.Sound;

/// <summary>
/// A piece of music written as text:
/// <code>
/// tempo 108
/// swing 0.58                      how far the off-beat comes behind the beat; 0.5 is straight
/// beats 4
/// loudness -16                    in LUFS; -17 unless the piece shall stand out
/// part tune bars 0.6 -0.2         name, instrument, volume, place from left (-1) to right (1)
/// part beat block 0.3 0.4 G5      the note that x plays; X plays it louder
///
/// section A
/// tune | G4 . A4 B4 | D5 - . . |  a bar's words share its time: note, chord (G4+B4), - holds, . rests, ' makes louder
///
/// section B like A                what isn't written anew is played as in A
///
/// play A A B                      the sections in their order; a part without a line in one rests
/// </code>
/// </summary>
public sealed class Score
{
    private const int Takes = 3;

    /// <summary>Whoever hears so many bars again knows them.</summary>
    private const int Phrase = 4;

    /// <summary>What is louder than this is rounded off: a few plucked notes among thousands.</summary>
    private const double Loud = 0.5;

    /// <summary>In seconds.</summary>
    private const double FadeOut = 0.3;

    private readonly Dictionary<string, Part> parts = [];
    private readonly Dictionary<string, List<(Part Part, string[][] Bars)>> sections = [];
    private readonly List<string> order = [];
    private readonly Dictionary<(Voice, double, double, int), Wave> played = [];
    private double tempo = 100, swing = 0.5, loudness = -17;
    private int beats = 4;

    /// <summary>Lines that the section has of its own; the others follow them.</summary>
    private int written;

    private sealed record Part(string Name, Voice Voice, double Volume, double Pan, string Note);

    /// <summary>Reads a score; throws <see cref="FormatException"/> that names the line.</summary>
    public static Score Parse(IReadOnlyList<string> lines)
    {
        var score = new Score();
        string section = "";
        for (int i = 0; i < lines.Count; i++)
        {
            string line = lines[i].Split('#', 2) is [var text, ..] && !lines[i].Contains('|') ? text.Trim() : lines[i].Trim();
            if (line == "" || line[0] == '#')
            {
                continue;
            }
            try
            {
                score.Read(line, ref section);
            }
            catch (Exception e) when (e is ArgumentException or KeyNotFoundException or FormatException or IndexOutOfRangeException)
            {
                throw new FormatException($"{i + 1}: {e.Message}", e);
            }
        }
        return score;
    }

    /// <summary>In seconds.</summary>
    public double Length => order.Sum(BarsOf) * Bar;

    private double Bar => beats * 60 / tempo;

    /// <summary>The seconds after which some bars of the tune, the first line of each section, return note for note at the earliest.</summary>
    public double Returns
    {
        get
        {
            string[] tune = [.. order.SelectMany(section => sections[section][0].Bars, (_, bar) => string.Join(' ', bar))];
            return Bar * Enumerable.Range(1, tune.Length).First(later => Enumerable.Range(0, tune.Length)
                .Any(start => Enumerable.Range(start, Phrase).All(bar => tune[bar % tune.Length] == tune[(bar + later) % tune.Length])));
        }
    }

    /// <summary>Where each section begins, in seconds.</summary>
    public IEnumerable<(string Name, double At)> Sections()
    {
        double start = 0;
        foreach (string section in order)
        {
            yield return (section, start);
            start += BarsOf(section) * Bar;
        }
    }

    /// <summary>All notes of the piece.</summary>
    public IEnumerable<Note> AllNotes() =>
        from section in Sections()
        from line in sections[section.Name]
        from bar in Enumerable.Range(0, line.Bars.Length)
        from note in NotesOf(line.Part, line.Bars, bar)
        select note with { At = section.At + bar * Bar + note.At };

    /// <summary>Plays the piece; the end of a loop sounds on into its start, that of another piece fades.</summary>
    public (Wave Left, Wave Right) Play(bool loop)
    {
        var (left, right) = (new Wave(Length), new Wave(Length));
        int seed = 1;
        foreach (var note in AllNotes())
        {
            var part = parts[note.Part];
            double touch = part.Volume * (note.IsLoud ? 1.35 : 1) * (0.94 + 0.12 * (seed * 37 % 17) / 16);
            var wave = Sing(part.Voice, note.Frequency, note.Seconds, seed++ % Takes);
            Place(left, wave, note.At, touch * Math.Sqrt((1 - part.Pan) / 2), loop);
            Place(right, wave, note.At, touch * Math.Sqrt((1 + part.Pan) / 2), loop);
        }
        Room.Add(left, 1.00, loop);
        Room.Add(right, 1.17, loop);
        double gain = Math.Pow(10, (loudness - Loudness.Of(left, right)) / 20);
        foreach (var ear in (Wave[])[left, right])
        {
            ear.Louder(gain).RoundOff(Loud);
            if (!loop)
            {
                ear.Soft(0, FadeOut);
            }
        }
        return (left, right);
    }

    private static void Place(Wave ear, Wave wave, double at, double volume, bool loop)
    {
        if (loop)
        {
            ear.AddAround(wave, at, volume);
        }
        else
        {
            ear.Add(wave, at, volume);
        }
    }

    private int BarsOf(string section) => sections[section].Max(line => line.Bars.Length);

    private IEnumerable<Note> NotesOf(Part part, string[][] line, int bar)
    {
        string[] words = line[bar];
        for (int i = 0; i < words.Length; i++)
        {
            string word = words[i];
            if (word is "." or "-")
            {
                continue;
            }
            double from = TimeOf(i, words.Length), to = TimeOf(i + 1 + Held(line, bar, i), words.Length);
            foreach (string note in word is "x" or "X" ? [part.Note] : word.TrimEnd('\'').Split('+'))
            {
                yield return new(part.Name, from, to - from, Sound.Notes.Of(note), word is "X" || word.EndsWith('\''));
            }
        }
    }

    /// <summary>A note of which there are a few takes, so that no two in a row are the same.</summary>
    private Wave Sing(Voice voice, double frequency, double seconds, int take)
    {
        var key = (voice, frequency, Math.Round(seconds, 3), take);
        return played.TryGetValue(key, out var wave) ? wave : played[key] = voice(frequency, seconds, take);
    }

    /// <summary>How many words go on holding the note, over the bar line too if the next bar has the same measure.</summary>
    private static int Held(string[][] line, int bar, int word)
    {
        int held = 0;
        for (int i = word + 1; ; i++, held++)
        {
            if (i == line[bar].Length)
            {
                if (bar + 1 == line.Length || line[bar + 1].Length != line[bar].Length)
                {
                    return held;
                }
                (bar, i) = (bar + 1, 0);
            }
            if (line[bar][i] != "-")
            {
                return held;
            }
        }
    }

    /// <summary>When a word begins in its bar; within each beat the second half starts late by the swing.</summary>
    private double TimeOf(int word, int words)
    {
        double at = (double)word / words * beats;
        double beat = Math.Floor(at), part = at - beat;
        part = part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing);
        return (beat + part) / beats * Bar;
    }

    private void Read(string line, ref string section)
    {
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        switch (words[0])
        {
            case "tempo":
                tempo = Number(words[1]);
                break;
            case "swing":
                swing = Number(words[1]);
                break;
            case "loudness":
                loudness = Number(words[1]);
                break;
            case "beats":
                beats = (int)Number(words[1]);
                break;
            case "part":
                parts.Add(words[1], new Part(words[1], Voices.ByName[words[2]], Number(words[3]), Number(words[4]), words.Length > 5 ? words[5] : ""));
                break;
            case "section":
                sections.Add(section = words[1], words is [_, _, "like", var other] ? [.. sections[other]] : []);
                written = 0;
                break;
            case "play":
                order.AddRange(words[1..]);
                break;
            default:
                if (sections[section].Take(written).Any(line => line.Part.Name == words[0]))
                {
                    throw new FormatException($"{words[0]} has two lines in {section}.");
                }
                sections[section].RemoveAll(line => line.Part.Name == words[0]);
                sections[section].Insert(written++, (parts[words[0]], ReadBars(line[words[0].Length..])));
                break;
        }
    }

    private static string[][] ReadBars(string line)
    {
        string[][] bars = [.. line.Trim().Trim('|').Split('|').Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
        foreach (string word in bars.SelectMany(bar => bar).Where(word => word is not ("." or "-" or "x" or "X")))
        {
            Array.ForEach(word.TrimEnd('\'').Split('+'), note => Notes.Of(note));
        }
        return bars;
    }

    private static double Number(string word) => double.Parse(word, CultureInfo.InvariantCulture);
}
