using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>A sound with its own volume, pitch and way of playing. Play it through the <see cref="SoundPlayer"/>.</summary>
public abstract class SoundBase(IClip data, int type, int loop)
{
    public const int NO_DATA = 0, READY = 1, PLAYING = 2, PAUSED = 3;

    public string name_ = "";

    /// <summary>The sound itself; null if its file is missing or it was disposed.</summary>
    public IClip data_ = data;

    /// <summary>Music or effect: <see cref="SoundPlayer.TYPE_BGM"/> or <see cref="SoundPlayer.TYPE_SE"/>.</summary>
    public int type_ = type;

    /// <summary>0 plays once, anything else endlessly.</summary>
    public int loop_ = loop;

    /// <summary>Where the next start begins, in seconds.</summary>
    internal float playTimeReserve_;

    protected float pitch_ = 1;
    protected int baseVolume_ = SoundPlayer.MAX_VOLUME;

    public string GetName() => name_;

    public void SetName(string name) => name_ = name;

    public int GetSoundType() => type_;

    public void SetSoundType(int type) => type_ = type;

    public int GetLoop() => loop_;

    /// <summary>While it plays, only <see cref="SoundPlayer.LOOP_INFINITY"/> lets it go on after its end.</summary>
    public void SetLoop(int loop)
    {
        loop_ = loop;
        if (Voice != null)
        {
            Voice.Loop = loop == SoundPlayer.LOOP_INFINITY;
        }
    }

    public float GetPitch() => pitch_;

    /// <summary>1 plays as recorded, 2 an octave higher and twice as fast.</summary>
    public void SetPitch(float pitch)
    {
        pitch_ = pitch;
        if (Voice != null)
        {
            Voice.Pitch = pitch;
        }
    }

    /// <summary>This sound's share of its kind's volume, 0 to 255.</summary>
    public void SetBaseVolume(int volume)
    {
        baseVolume_ = volume;
        SoundPlayer.GetInstance().Reflect(this);
    }

    /// <summary>Seconds from the start, or NaN while it doesn't play.</summary>
    public float GetTime() => (float?)Voice?.Position ?? float.NaN;

    /// <summary>Jumps to a place; where it begins the next time if it doesn't play.</summary>
    public void SetTime(float time)
    {
        if (Voice == null)
        {
            playTimeReserve_ = time;
        }
        else
        {
            Voice.Position = time;
        }
    }

    /// <summary>It will soon jump to a place.</summary>
    public void Prepare(float time) => data_?.Prepare(time);

    public abstract void Play(int volume, bool mute);

    public abstract void SetVolume(int volume, bool mute);

    public abstract void Stop();

    /// <summary><see cref="PLAYING"/> while it sounds, <see cref="PAUSED"/> when it doesn't, <see cref="NO_DATA"/> if its file is missing.</summary>
    public int GetState() => data_ == null ? NO_DATA : Voice is { Playing: true } ? PLAYING : PAUSED;

    public void Dispose()
    {
        Stop();
        data_?.Dispose();
        data_ = null;
    }

    public override string ToString() => $"[{name_}] {GetType().FullName}";

    /// <summary>What plays it now, or null.</summary>
    protected IVoice Voice => SoundPlayer.GetInstance().GetVoice(this);
}
