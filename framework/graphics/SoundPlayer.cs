namespace zanvo.vexa.ui;

/// <summary>Plays up to four sounds at once, with a volume for music and one for effects.</summary>
public class SoundPlayer
{
    public const int MAX_VOLUME = 255, TYPE_BGM = 0, TYPE_SE = 1, LOOP_NONE = 0, LOOP_INFINITY = -1;

    public static SoundPlayer GetInstance() => throw null;

    public void Play(SoundBase s) => throw null;

    public void Stop(SoundBase s) => throw null;

    public void StopAll() => throw null;

    /// <summary>0 to 255, heard at once by what plays in a loop.</summary>
    public void SetVolume(int type, int volume) => throw null;

    public int GetVolume(int type) => throw null;

    public void SetMute(int type, bool mute) => throw null;

    public bool IsMute(int type) => throw null;

    public void ReflectVolumeAndMute() => throw null;

    public void Suspend() => throw null;

    public void Resume() => throw null;

    /// <summary>Plays a sound alone: the music is silent until a moment after it, and goes on from where it was.</summary>
    /// <param name="afterWait">The moment, in milliseconds.</param>
    public void PlayJingle(SoundBase sound, int afterWait = 1000) => throw null;

    /// <summary>Called once a frame.</summary>
    public void UpdateJingle() => throw null;
}
