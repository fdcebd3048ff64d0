namespace Noren.Content.Sound;

/// <summary>Names of notes and their frequencies: "A4" is 440 Hz, "F#3" and "Bb3" have their signs.</summary>
public static class Notes
{
    private const string Steps = "C D EF G A B";

    public static bool TryParse(string name, out double frequency)
    {
        frequency = 0;
        int step = name.Length < 2 ? -1 : Steps.IndexOf(name[0]);
        int octaveAt = name.Length > 1 && name[1] is '#' or 'b' ? 2 : 1;
        if (step < 0 || name[0] == ' ' || !int.TryParse(name.AsSpan(Math.Min(octaveAt, name.Length)), out int octave))
        {
            return false;
        }
        step += octaveAt == 1 ? 0 : name[1] == '#' ? 1 : -1;
        frequency = 440 * Math.Pow(2, octave - 4 + (step - 9) / 12.0);
        return true;
    }

    public static double Of(string name) => TryParse(name, out double frequency) ? frequency : throw new ArgumentException($"\"{name}\" is no note.");
}
