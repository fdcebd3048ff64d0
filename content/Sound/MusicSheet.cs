using System.Globalization;

namespace Noren.Content.Sound;

/// <summary>A piece for the eye: what can be measured, its notes, each part in its colour, and below them how loud each pitch sounds.</summary>
public sealed class MusicSheet(Score score, bool loop, Wave left, Wave right)
{
    private const int Second = 12, Semitone = 4, Left = 40, Head = 14, Foot = 12;

    /// <summary>The lowest and highest notes on the sheet, in semitones over A4.</summary>
    private const int Lowest = -48, Highest = 42, Notes = (Highest - Lowest) * Semitone;

    /// <summary>The spectrum's lowest frequency, its octaves, and how many decibels a colour stands for.</summary>
    private const double Deepest = 40, Octaves = 8.5, Shade = 5;

    private const int Octave = 24, Spectrum = (int)(Octaves * Octave);

    /// <summary>Small speakers play nothing below this frequency.</summary>
    private const double Small = 200;

    private static readonly Ramp[] colours = [Shu, Indigo, Leaf, Amber, Teal, Sakura, Cedar, Steel, Wisteria, Hinoki, Stone];

    private static readonly Ink[] shades = [Sumi[0], Indigo[0], Indigo[1], Indigo[2], Teal[2], Leaf[3], Amber[3], Amber[4], Cream[4]];

    private readonly Spectrum spectrum = new(Loudness.Weigh(new Wave(left.Samples.Length).Add(left, 0, 0.5).Add(right, 0, 0.5)));

    public const string Heading = "length  LUFS   bass  tune returns  end";

    /// <summary>The columns of <see cref="Heading"/>.</summary>
    public override string ToString() => string.Create(
        CultureInfo.InvariantCulture,
        $"{score.Length,5:0.0}s {Loudness.Of(left, right),5:0.0}  {100 * spectrum.ShareBelow(Small),3:0} %  {(loop ? $"after {score.Returns,5:0.0}s" : "never       ")}  {(!loop ? "once" : Joins ? "loops" : "clicks")}");

    /// <summary>The step from the end to the start is no greater than steps within the piece.</summary>
    private bool Joins => Math.Abs(left.Samples[^1] - left.Samples[0]) <= left.Samples.Zip(left.Samples.Skip(1), (a, b) => Math.Abs(a - b)).Max();

    public Picture Draw()
    {
        int width = Left + (int)(score.Length * Second) + 1;
        var sheet = new Canvas(width, Head + Notes + Foot + Spectrum);
        sheet.Box(0, 0, width, sheet.Height, Cream[4]);
        for (int note = Lowest; note < Highest; note += 12)
        {
            sheet.Box(Left, RowOf(note), width, 1, Cream[2]);
            Write(sheet, $"A{note / 12 + 4}", 2, RowOf(note) - 5, Sumi[2]);
        }
        foreach (var (name, at) in score.Sections())
        {
            sheet.Box(ColumnOf(at), Head, 1, Notes, Cedar[2]);
            Write(sheet, $"{name} {at:0}s", ColumnOf(at) + 2, 1, Sumi[0]);
        }
        DrawNotes(sheet);
        for (int x = Left; x < width; x++)
        {
            for (int y = 0; y < Spectrum; y++)
            {
                double level = spectrum.Level((double)(x - Left) / Second, Deepest * Math.Pow(2, (double)(Spectrum - y) / Octave));
                sheet[x, Head + Notes + Foot + y] = shades[Math.Clamp((int)(shades.Length + level / Shade), 0, shades.Length - 1)];
            }
        }
        return sheet.ToPicture();
    }

    private void DrawNotes(Canvas sheet)
    {
        var parts = score.AllNotes().Select(note => note.Part).Distinct().ToList();
        foreach (var note in score.AllNotes())
        {
            int pitch = (int)Math.Round(12 * Math.Log2(note.Frequency / 440));
            var ramp = colours[parts.IndexOf(note.Part) % colours.Length];
            sheet.Box(ColumnOf(note.At), RowOf(pitch) - Semitone + 1, Math.Max(2, (int)(note.Seconds * Second) - 1), Semitone - 1, ramp[note.IsLoud ? 1 : 2]);
        }
        for (int i = 0, x = Left; i < parts.Count; i++)
        {
            x += Write(sheet, parts[i], x, Head + Notes, colours[i % colours.Length][1]) + 8;
        }
    }

    private static int ColumnOf(double seconds) => Left + (int)(seconds * Second);

    private static int RowOf(int pitch) => Head + (Highest - pitch) * Semitone;

    private static int Write(Canvas sheet, string words, int x, int y, Ink ink)
    {
        var letters = Lettering.Small.Write(words, ink);
        sheet.Put(letters, x, y + Head - 5 - letters.Height);
        return letters.Width;
    }
}
