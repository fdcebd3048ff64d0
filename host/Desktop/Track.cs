namespace Noren.Host;

/// <summary>A clip that sounds: where it is, and how loud just now.</summary>
internal sealed class Track
{
    /// <summary>Within so many seconds the loudness may change unnoticed; faster changes click.</summary>
    private const float UNHEARD = 0.0055f;

    private SoundClip? next;
    private double position;
    private float aim, step;

    public SoundClip? Clip { get; private set; }

    /// <summary>Just now, 0 to 1.</summary>
    public float Loudness { get; private set; }

    /// <summary>The seconds that it takes to grow as loud as told.</summary>
    public float Fade { get; set; }

    public bool Loop { get; set; }

    public float Pitch { get; set; } = 1;

    /// <summary>In seconds.</summary>
    public double Position => Clip == null ? 0 : position / Clip.Rate;

    /// <summary>Takes another clip, which begins as loud as told, but grows from silence in its middle; null is none.</summary>
    public void Begin(SoundClip? clip, SoundClip? then, float volume, double seconds = 0)
    {
        (Clip, next) = (clip, then);
        // No number would spoil the whole mix.
        position = clip == null || double.IsNaN(seconds) ? 0 : Math.Clamp(seconds * clip.Rate, 0, clip.Length);
        Loudness = aim = seconds == 0 ? volume : 0;
    }

    /// <summary>Becomes what another track is now, but at another place of the clip.</summary>
    public void Jump(Track from, double seconds, float volume) => Begin(from.Clip, from.next, volume, seconds);

    /// <summary>Adds a stretch of it to the mix, left and right in turn, while it grows as loud as told.</summary>
    /// <param name="runs">If not, it grows silent and then stands still.</param>
    /// <returns>False at its end.</returns>
    public bool Mix(Span<float> mix, int rate, bool runs, float volume)
    {
        volume = runs ? volume : 0;
        if (aim != volume)
        {
            aim = volume;
            step = Math.Abs(aim - Loudness) / (Math.Max(Fade, UNHEARD) * rate);
        }
        if (runs || Loudness > 0)
        {
            Clip?.Hear(position);
            next?.Hear(0);
        }
        for (int i = 0; i < mix.Length && Clip != null; i += 2)
        {
            Loudness += Math.Clamp(aim - Loudness, -step, step);
            // Whoever went on before it is decoded would lose its beginning.
            if (!runs && Loudness == 0 || !Clip.Read(position, out float left, out float right))
            {
                return true;
            }
            mix[i] += left * Loudness;
            mix[i + 1] += right * Loudness;
            position += (double)Pitch * Clip.Rate / rate;
            if (position >= Clip.Length && !Follow())
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>Goes on with the next clip, or starts over if it loops.</summary>
    private bool Follow()
    {
        if (next != null)
        {
            position = (position - Clip!.Length) / Clip.Rate * next.Rate;
            (Clip, next, Loop) = (next, null, true);
            return true;
        }
        position = Loop ? position % Clip!.Length : 0;
        Loudness = Loop ? Loudness : 0;
        return Loop;
    }
}
