using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>An Ogg Vorbis sound.</summary>
public sealed class SoundOGG(IClip data, int type, int loop) : SoundBase(data, type, loop)
{
    /// <summary>Looks for the file that wasn't there; null when it was found.</summary>
    private Func<byte[]> missing_;

    /// <summary>An effect that plays once; silent without a file.</summary>
    public static SoundOGG Load(byte[] ogg) => new(ogg == null ? null : Machine.Audio.Load(ogg), SoundPlayer.TYPE_SE, SoundPlayer.LOOP_NONE);

    /// <summary>As long as there is no file, it is looked for whenever the sound shall play.</summary>
    public static SoundOGG Load(Func<byte[]> file)
    {
        var sound = Load(file());
        sound.missing_ = sound.data_ == null ? file : null;
        return sound;
    }

    /// <summary>One of the packed files, whatever extension it is asked for by.</summary>
    public static SoundOGG Load(string file) => Load(Storage.Read(Storage.MEDIA_RESOURCE, Path.ChangeExtension(file, ".ogg")));

    /// <summary>Starts it, or starts it over.</summary>
    public override void Play(int volume, bool mute) => Play(volume, mute, null);

    public override void SetVolume(int volume, bool mute)
    {
        if (Voice is { } voice)
        {
            SetVolume(voice, volume, mute);
        }
    }

    public override void Stop() => SoundPlayer.GetInstance().Free(this);

    /// <param name="then">Follows without a gap and repeats; may be null.</param>
    internal void Play(int volume, bool mute, SoundBase then)
    {
        if (missing_?.Invoke() is { } ogg)
        {
            (data_, missing_) = (Machine.Audio.Load(ogg), null);
        }
        if (data_ == null || mute && type_ == SoundPlayer.TYPE_SE)
        {
            Stop();
            return;
        }
        if (SoundPlayer.GetInstance().Take(this, then) is not { } voice)
        {
            return;
        }
        SetVolume(voice, volume, mute);
        voice.Loop = loop_ != SoundPlayer.LOOP_NONE;
        voice.Pitch = pitch_;
        voice.Play(data_, then?.data_, playTimeReserve_);
        playTimeReserve_ = 0;
    }

    private void SetVolume(IVoice voice, int volume, bool mute) =>
        voice.Volume = mute ? 0 : volume / 255f * baseVolume_ / 255;
}
