namespace main;

/// <summary>Music, one track at a time, and sound effects, at most two a frame.</summary>
public partial class AppData
{
    /// <summary>An effect that began less than this ago isn't begun again, in milliseconds.</summary>
    private const int SE_GUARD = 150;

    /// <summary>The sounds that the soup's combos play, the last one for all further combos.</summary>
    public static readonly int[] COMBO_SE_LIST = [RESSND_SE_COMBO_0, RESSND_SE_COMBO_1, RESSND_SE_COMBO_2, RESSND_SE_COMBO_3];

    private const int LAST_BGM = RESSND_BGM_FES;

    /// <summary>All music, and all sound effects.</summary>
    public static readonly int[] BGM = [.. Enumerable.Range(0, LAST_BGM + 1)],
        SE = [.. Enumerable.Range(RESSND_SE_01, RESSND_SE_GACHA_PLOP - RESSND_SE_01 + 1)];

    private readonly long[] playSeTime_ = new long[RESSND_SE_GACHA_PLOP + 1];

    /// <summary>The two latest requests of the frame, -1 for none.</summary>
    private int playSe_ = -1, playSeBefore_ = -1;

    private int oldBgmId_ = -1;

    public static bool IsMusic(int sound) => sound is <= LAST_BGM or >= RESSND_BGM_REGION;

    /// <summary>The music of the shop and the town: that of the region, or what all others have.</summary>
    public void PlayShopMusic(JapanRegion region)
    {
        int own = RESSND_BGM_REGION + region.id_ - 1;
        if (region.id_ > 0 && own < resSound_.sound.Length && resSound_.sound[own] != null)
        {
            PlayBgm(own);
        }
        else
        {
            PlayBgm(RESSND_BGM_MAIN_INTRO, RESSND_BGM_MAIN);
        }
    }

    /// <summary>Changes the music; -1 is silence. A track that plays already plays on.</summary>
    public void PlayBgm(int bgm)
    {
        oldBgmId_ = bgm;
        var sounds = resSound_.sound;
        if (bgm >= 0 && sounds[bgm].GetState() == SoundBase.PLAYING)
        {
            return;
        }
        for (int i = 0; i < sounds.Length; i++)
        {
            if (IsMusic(i) && sounds[i]?.GetState() == SoundBase.PLAYING)
            {
                SoundPlayer.GetInstance().Stop(sounds[i]);
            }
        }
        if (bgm >= 0)
        {
            SoundPlayer.GetInstance().Play(sounds[bgm]);
        }
    }

    /// <summary>Plays a track once and then, without a gap, another one endlessly.</summary>
    public void PlayBgm(int intro, int loop)
    {
        if (oldBgmId_ == loop && (resSound_.sound[intro].GetState() == SoundBase.PLAYING || resSound_.sound[loop].GetState() == SoundBase.PLAYING))
        {
            return;
        }
        PlayBgm(-1);
        oldBgmId_ = loop;
        SoundPlayer.GetInstance().Play((SoundOGG)resSound_.sound[intro], resSound_.sound[loop]);
    }

    /// <summary>Makes the player's volumes heard. They are levels up to 5; 0 is silent.</summary>
    public void UpdateVolume()
    {
        Set(SoundPlayer.TYPE_BGM, sysSave_.ints[SYSSAVEI_BGM_LEVEL]);
        Set(SoundPlayer.TYPE_SE, sysSave_.ints[SYSSAVEI_SE_LEVEL]);

        static void Set(int type, int level)
        {
            SoundPlayer.GetInstance().SetVolume(type, level * SoundPlayer.MAX_VOLUME / 5);
            SoundPlayer.GetInstance().SetMute(type, level == 0);
        }
    }

    /// <summary>Begins the looping track again that the device stopped.</summary>
    public void ResumeBgm()
    {
        if (oldBgmId_ >= 0 && resSound_.sound[oldBgmId_].GetLoop() == SoundPlayer.LOOP_INFINITY)
        {
            PlayBgm(oldBgmId_);
        }
    }

    /// <summary>Plays a sound for which the music falls silent.</summary>
    public void PlayJingle(int jingle) => Main.SetJingle(resSound_.sound[jingle]);

    /// <summary>Asks for a sound effect in this frame; the two latest ones are heard, none before the sounds are loaded.</summary>
    public void PlaySe(int se)
    {
        if (resSound_ == null || se == playSe_ || Math.Abs(JSystem.CurrentTimeMillis() - playSeTime_[se]) <= SE_GUARD)
        {
            return;
        }
        playSeBefore_ = playSe_;
        playSe_ = se;
    }

    /// <summary>Plays what the frame asked for; nothing before the sounds are there.</summary>
    public void PlaySeFinal()
    {
        PlaySeNow(playSeBefore_);
        PlaySeNow(playSe_);
        playSe_ = playSeBefore_ = -1;
    }

    private void PlaySeNow(int se)
    {
        if (se >= 0 && resSound_ != null)
        {
            playSeTime_[se] = JSystem.CurrentTimeMillis();
            SoundPlayer.GetInstance().Play(resSound_.sound[se]);
        }
    }
}
