using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>
/// Plays a few sounds at once, with a volume for music and one for effects. When all voices are busy a new sound takes the one
/// that matters least: an effect's, then that of a fanfare or of music that plays once. What repeats only gives way to what repeats.
/// Among equals it is the one of which most has been heard.
/// </summary>
public sealed class SoundPlayer
{
    public const int MAX_VOLUME = 255, TYPE_BGM = 0, TYPE_SE = 1, TYPE_MAX = 2, LOOP_NONE = 0, LOOP_INFINITY = -1;

    /// <summary>The seconds in which music ends, changes its volume, gives way to a fanfare and comes back after it.</summary>
    private const float FAREWELL = 0.5f, CHANGE = 0.2f, RETURN = 0.8f;

    /// <summary>What is left of the music under a fanfare: one part of so many.</summary>
    private const int BEHIND_FANFARE = 4;

    private static SoundPlayer instance_;

    private readonly IAudio audio_ = Machine.Audio;
    private readonly int[] volume_ = [127, 127], masterVolume_ = [1, 1];
    private readonly bool[] mute_ = new bool[TYPE_MAX];

    private Port[] port_;
    private SoundBase jingle_, fanfare_;
    private long jingleEndTime_;
    private int jingleAfterWait_;

    /// <summary>The music is silent for a jingle.</summary>
    private bool hushed_;

    private SoundPlayer() => port_ = [.. audio_.Voices.Select(voice => new Port(voice))];

    /// <summary>A voice and what it plays.</summary>
    private sealed class Port(IVoice voice)
    {
        public readonly IVoice Voice = voice;
        public SoundBase Sound, Then;
        public bool Suspended;

        /// <summary>Where the music goes on after a jingle, in seconds.</summary>
        public double ResumeAt = double.NaN;

        /// <summary>Which part of the sound has been heard, up to 1.</summary>
        public double Heard => Voice.Position / Sound.data_.Seconds;

        public void Free()
        {
            Voice.Fade = Sound?.type_ == TYPE_BGM ? FAREWELL : 0;
            Voice.Stop();
            (Sound, Then, Suspended, ResumeAt) = (null, null, false, double.NaN);
        }

        /// <summary>Notices that the sound has ended, or that the second one has taken over.</summary>
        public void Update()
        {
            if (Sound != null && !Suspended && !Voice.Playing)
            {
                Free();
            }
            else if (Then != null && Voice.Clip == Then.data_)
            {
                (Sound, Then, ResumeAt) = (Then, null, double.NaN);
            }
        }
    }

    public static SoundPlayer GetInstance() => instance_?.audio_ == Machine.Audio ? instance_ : instance_ = new SoundPlayer();

    public void Play(SoundBase s) => s.Play(VolumeOf(s), mute_[s.type_]);

    /// <summary>Plays a sound once and then, without a gap, another one endlessly: the two parts of a piece of music.</summary>
    public void Play(SoundOGG s, SoundBase then) => s.Play(VolumeOf(s), mute_[s.type_], then);

    public void Stop(SoundBase s) => s.Stop();

    public void StopAll() => Array.ForEach(port_, port => port.Free());

    public int GetVolume(int type) => volume_[type];

    /// <summary>0 to 255, heard at once. Music that was silent for a jingle can be heard again.</summary>
    public void SetVolume(int type, int volume)
    {
        volume_[type] = volume;
        if (type == TYPE_BGM)
        {
            hushed_ = false;
        }
        Reflect(type);
    }

    /// <summary>0 silences a kind whatever its volume, 1 lets it be heard.</summary>
    public void SetMasterVolume(int type, int vol)
    {
        masterVolume_[type] = Math.Clamp(vol, 0, 1);
        Reflect(type);
    }

    public int GetPortMax() => port_.Length;

    /// <summary>How many sounds are heard at once, as far as the machine can.</summary>
    public void SetPortMax(int max)
    {
        foreach (var port in port_.Skip(max))
        {
            port.Free();
        }
        port_ = [.. audio_.Voices.Take(max).Select((voice, i) => i < port_.Length ? port_[i] : new Port(voice))];
    }

    public bool IsMute(int type) => mute_[type];

    public void SetMute(int type, bool mute)
    {
        mute_[type] = mute;
        Reflect(type);
    }

    public void ReflectVolumeAndMute()
    {
        Reflect(TYPE_BGM);
        Reflect(TYPE_SE);
    }

    /// <summary>Holds everything while the window is out of sight.</summary>
    public void Suspend()
    {
        foreach (var port in port_.Where(port => port.Voice.Playing))
        {
            port.Voice.Pause();
            port.Suspended = true;
        }
    }

    public void Resume()
    {
        foreach (var port in port_.Where(port => port.Suspended))
        {
            port.Voice.Resume();
            port.Suspended = false;
        }
    }

    /// <summary>Plays a sound alone: the music is silent until a moment after it and goes on from where it was.</summary>
    /// <param name="sound">Null ends the jingle that plays.</param>
    /// <param name="afterWait">The moment, in milliseconds.</param>
    public void PlayJingle(SoundBase sound, int afterWait = 1000)
    {
        if (sound == null)
        {
            EndJingle();
            return;
        }
        jingle_ = sound;
        Play(sound);
        if (volume_[sound.type_] == 0 || sound.GetState() != SoundBase.PLAYING)
        {
            return;
        }
        jingleAfterWait_ = afterWait;
        if (!hushed_)
        {
            hushed_ = true;
            foreach (var port in port_.Where(port => port.Sound?.type_ == TYPE_BGM && port.Sound != sound))
            {
                port.ResumeAt = port.Voice.Position;
            }
        }
        Reflect(TYPE_BGM);
    }

    /// <summary>The sound that plays alone, or null.</summary>
    public SoundBase GetJingle() => jingle_;

    /// <summary>Plays a sound in front of the music, which goes on softly behind it. A jingle is over then.</summary>
    public void PlayFanfare(SoundBase sound)
    {
        if (hushed_)
        {
            EndJingle();
        }
        Play(sound);
        fanfare_ = volume_[sound.type_] > 0 && sound.GetState() == SoundBase.PLAYING ? sound : null;
        Reflect(TYPE_BGM);
    }

    /// <summary>Brings the music back when the time has come. Called once a frame.</summary>
    public void UpdateJingle()
    {
        if (fanfare_ != null && fanfare_.GetState() != SoundBase.PLAYING)
        {
            fanfare_ = null;
            Reflect(TYPE_BGM, RETURN);
        }
        if (jingle_ != null)
        {
            if (jingle_.GetState() != SoundBase.PLAYING)
            {
                jingle_ = null;
                jingleEndTime_ = Machine.Clock.Monotonic;
            }
        }
        else if (hushed_ && Machine.Clock.Monotonic - jingleEndTime_ >= jingleAfterWait_)
        {
            EndJingle();
        }
    }

    internal IVoice GetVoice(SoundBase sound) => Find(sound)?.Voice;

    internal void Free(SoundBase sound) => Find(sound)?.Free();

    /// <summary>Gives a sound a voice: the one it has, a free one, or that of a sound that matters no more; null if there is none.</summary>
    internal IVoice Take(SoundBase sound, SoundBase then)
    {
        var port = Find(sound) ?? Find(null) ?? port_.MinBy(port => (Priority(port.Sound, port.Then), -port.Heard));
        if (port.Sound != null && port.Sound != sound && Priority(port.Sound, port.Then) > Priority(sound, then))
        {
            return null;
        }
        port.Free();
        (port.Sound, port.Then) = (sound, then);
        port.Voice.Fade = sound.type_ == TYPE_BGM ? CHANGE : 0;
        if (hushed_ && sound.type_ == TYPE_BGM && sound != jingle_)
        {
            port.ResumeAt = sound.playTimeReserve_;
        }
        return port.Voice;
    }

    private int Priority(SoundBase sound, SoundBase then) =>
        sound.loop_ != LOOP_NONE || then != null ? 2 : sound.type_ == TYPE_BGM || sound == jingle_ || sound == fanfare_ ? 1 : 0;

    /// <summary>What plays a sound; for null what plays none.</summary>
    private Port Find(SoundBase sound)
    {
        foreach (var port in port_)
        {
            port.Update();
            if (port.Sound == sound)
            {
                return port;
            }
        }
        return null;
    }

    private int VolumeOf(SoundBase sound)
    {
        int volume = volume_[sound.type_] * masterVolume_[sound.type_];
        if (sound.type_ != TYPE_BGM || sound == jingle_ || sound == fanfare_)
        {
            return volume;
        }
        return hushed_ ? 0 : fanfare_ == null ? volume : volume / BEHIND_FANFARE;
    }

    /// <summary>Makes a sound's volume heard.</summary>
    internal void Reflect(SoundBase sound) => sound.SetVolume(VolumeOf(sound), mute_[sound.type_]);

    private void Reflect(int type, float seconds = CHANGE)
    {
        foreach (var port in port_)
        {
            port.Update();
            if (port.Sound?.type_ == type)
            {
                port.Voice.Fade = type == TYPE_BGM ? seconds : 0;
                Reflect(port.Sound);
            }
        }
    }

    private void EndJingle()
    {
        jingle_?.Stop();
        jingle_ = null;
        bool isBack = hushed_;
        hushed_ = false;
        Reflect(TYPE_BGM, RETURN);
        foreach (var port in port_.Where(port => isBack && !double.IsNaN(port.ResumeAt)))
        {
            port.Voice.Position = port.ResumeAt;
            port.ResumeAt = double.NaN;
        }
    }
}
