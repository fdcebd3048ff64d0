namespace main;

/// <summary>Music, one piece at a time. The shop has another one each day.</summary>
public partial class AppData
{
    /// <summary>From the evening on the shop's music grows softer, by so much an hour until midnight.</summary>
    private const int EVENING = 18, MIDNIGHT = 24, SOFTER = 14;

    /// <summary>Music that is off by less than this many seconds isn't moved.</summary>
    private const float BEAT = 0.5f;

    /// <summary>What the regions play in turn with their own piece. The last one is the first region's own.</summary>
    private static readonly int[] sharedMusic_ = [RESSND_BGM_SWEEPING, RESSND_BGM_TITLE, RESSND_BGM_MAIN];

    private int oldBgmId_ = -1;

    /// <summary>For each piece the second at which it was left; NaN if it was never heard.</summary>
    private float[] leftAt_ = [];

    /// <summary>What plays is the music of the town, or of its festival.</summary>
    public bool IsTownMusic { get; private set; }

    /// <summary>At which second the music is; NaN in silence.</summary>
    public float MusicTime => oldBgmId_ >= 0 && HasSounds ? resSound_.sound[oldBgmId_].GetTime() : float.NaN;

    /// <summary>The music of the shop and the town. It goes on where it was left.</summary>
    public void PlayShopMusic(JapanRegion region)
    {
        int hour = IsNightTime() ? MIDNIGHT - 1 : GetHour();
        int piece = ChooseShopMusic(region.id_), volume = SoundPlayer.MAX_VOLUME - SOFTER * Math.Max(hour - EVENING + 1, 0);
        if (piece == RESSND_BGM_MAIN && float.IsNaN(LeftAt(piece)))
        {
            PlayBgm(RESSND_BGM_MAIN_INTRO, RESSND_BGM_MAIN, volume);
        }
        else
        {
            PlayBgm(piece, LeftAt(piece), volume);
        }
        IsTownMusic = true;
    }

    /// <summary>The music of a festival begins with it and goes on where it was left.</summary>
    public void PlayFestivalMusic(Fes festival)
    {
        PlayBgm(RESSND_BGM_FES, festival.time_ == 0 ? float.NaN : LeftAt(RESSND_BGM_FES), SoundPlayer.MAX_VOLUME);
        IsTownMusic = true;
    }

    /// <summary>Changes the music; -1 is silence. A track that plays already plays on.</summary>
    public void PlayBgm(int bgm) => PlayBgm(bgm, float.NaN, SoundPlayer.MAX_VOLUME);

    /// <summary>The music of a place that is often visited goes on where it was left.</summary>
    public void PlayOn(int bgm) => PlayBgm(bgm, LeftAt(bgm), SoundPlayer.MAX_VOLUME);

    /// <summary>Plays a track once and then, without a gap, another one endlessly.</summary>
    public void PlayBgm(int intro, int loop) => PlayBgm(intro, loop, SoundPlayer.MAX_VOLUME);

    private void PlayBgm(int intro, int loop, int volume)
    {
        resSound_.sound[intro].SetBaseVolume(volume);
        resSound_.sound[loop].SetBaseVolume(volume);
        if (oldBgmId_ == loop && (IsPlaying(intro) || IsPlaying(loop)))
        {
            return;
        }
        StopBgm();
        oldBgmId_ = loop;
        SoundPlayer.GetInstance().Play((SoundOGG)resSound_.sound[intro], resSound_.sound[loop]);
    }

    /// <summary>The music will soon leap to so many seconds before its last stroke, without a gap.</summary>
    public void PrepareMusicEnd(float seconds, float stroke) => resSound_.sound[oldBgmId_].Prepare(stroke - seconds);

    /// <summary>Lets the music leap to its last bars, unless it gets there in time by itself.</summary>
    /// <param name="seconds">When its last stroke shall fall.</param>
    /// <param name="stroke">At which second of the piece it falls.</param>
    public void EndMusicIn(float seconds, float stroke)
    {
        if (Math.Abs(stroke - seconds - MusicTime) > BEAT)
        {
            resSound_.sound[oldBgmId_].SetTime(stroke - seconds);
        }
    }

    /// <summary>Begins the looping track again that the device stopped.</summary>
    public void ResumeBgm()
    {
        if (oldBgmId_ >= 0 && !IsPlaying(oldBgmId_) && resSound_.sound[oldBgmId_].GetLoop() == SoundPlayer.LOOP_INFINITY)
        {
            PlayBgm(oldBgmId_);
        }
    }

    /// <summary>A day is a month: every other one has the region's own piece, if there is one.</summary>
    private int ChooseShopMusic(int region)
    {
        int own = RESSND_BGM_REGION + region - 1;
        if (region == 0 || own >= resSound_.sound.Length || resSound_.sound[own] == null)
        {
            own = RESSND_BGM_MAIN;
        }
        int shared = sharedMusic_.Length - (own == RESSND_BGM_MAIN ? 1 : 0);
        return Month % 2 == 0 ? own : sharedMusic_[Month / 2 % shared];
    }

    /// <param name="second">Where it begins if it doesn't play yet; NaN is its start.</param>
    /// <param name="volume">Of this piece, also if it plays already.</param>
    private void PlayBgm(int bgm, float second, int volume)
    {
        oldBgmId_ = bgm;
        if (bgm >= 0)
        {
            resSound_.sound[bgm].SetBaseVolume(volume);
            if (IsPlaying(bgm))
            {
                return;
            }
        }
        StopBgm();
        if (bgm >= 0)
        {
            var sound = resSound_.sound[bgm];
            if (!float.IsNaN(second))
            {
                sound.SetTime(second);
            }
            SoundPlayer.GetInstance().Play(sound);
        }
    }

    private void StopBgm()
    {
        IsTownMusic = false;
        var sounds = resSound_.sound;
        for (int i = 0; i < sounds.Length; i++)
        {
            if (IsMusic(i) && IsPlaying(i))
            {
                LeftAt(i) = sounds[i].GetTime();
                SoundPlayer.GetInstance().Stop(sounds[i]);
            }
        }
    }

    private bool IsPlaying(int sound) => resSound_.sound[sound]?.GetState() == SoundBase.PLAYING;

    private ref float LeftAt(int piece)
    {
        if (leftAt_.Length == 0)
        {
            leftAt_ = new float[resSound_.sound.Length];
            Array.Fill(leftAt_, float.NaN);
        }
        return ref leftAt_[piece];
    }
}
