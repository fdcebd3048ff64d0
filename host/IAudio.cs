namespace Noren.Host;

/// <summary>Sound output: a few voices, each playing one clip at a time.</summary>
public interface IAudio
{
    IReadOnlyList<IVoice> Voices { get; }

    /// <summary>Reads an Ogg Vorbis file. May be called from any thread.</summary>
    IClip Load(ReadOnlyMemory<byte> ogg);
}

/// <summary>A sound that can be played.</summary>
public interface IClip : IDisposable
{
    double Seconds { get; }

    /// <summary>It will soon be heard from a place, in seconds; decoding all until there takes a while.</summary>
    void Prepare(double second);
}

public interface IVoice
{
    IClip? Clip { get; }

    /// <summary>Still sounding; false once a clip that doesn't loop has ended.</summary>
    bool Playing { get; }

    /// <summary>0 to 1.</summary>
    float Volume { get; set; }

    /// <summary>How many seconds a change of the volume, a pause and the end by <see cref="Stop"/> take. The next clip begins meanwhile.</summary>
    float Fade { get; set; }

    /// <summary>1 plays as recorded, 2 an octave higher and twice as fast.</summary>
    float Pitch { get; set; }

    bool Loop { get; set; }

    /// <summary>In seconds. After a jump into its middle the sound grows from silence.</summary>
    double Position { get; set; }

    /// <param name="then">Follows without a gap and repeats.</param>
    /// <param name="seconds">Where it begins.</param>
    void Play(IClip clip, IClip? then = null, double seconds = 0);

    void Pause();

    void Resume();

    void Stop();
}
