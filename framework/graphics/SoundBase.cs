using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>A sound with its own volume, pitch and way of playing. <see cref="SoundPlayer"/> gives it a voice.</summary>
public abstract class SoundBase
{
    public const int NO_DATA = 0, READY = 1, PLAYING = 2, PAUSED = 3;

    public string name_ = "";

    /// <summary>0 plays once, anything else endlessly.</summary>
    public int loop_;

    /// <summary>Music or effect: <see cref="SoundPlayer.TYPE_BGM"/> or <see cref="SoundPlayer.TYPE_SE"/>.</summary>
    public int type_;

    protected SoundBase(IClip data, int type, int loop) => throw null;

    public void SetName(string name) => name_ = name;

    public string GetName() => name_;

    public int GetSoundType() => type_;

    public void SetSoundType(int type) => type_ = type;

    public int GetLoop() => loop_;

    public void SetLoop(int loop) => throw null;

    public float GetPitch() => throw null;

    public void SetPitch(float pitch) => throw null;

    public void SetBaseVolume(int volume) => throw null;

    /// <summary>Seconds from the start, or NaN while it doesn't play.</summary>
    public float GetTime() => throw null;

    public void SetTime(float time) => throw null;

    public abstract void Play(int volume, bool mute);

    public abstract void SetVolume(int volume, bool mute);

    public abstract void Stop();

    /// <summary><see cref="PLAYING"/> while it sounds, <see cref="PAUSED"/> when it doesn't, <see cref="NO_DATA"/> if its file is missing.</summary>
    public abstract int GetState();

    public virtual void Dispose() => throw null;
}
