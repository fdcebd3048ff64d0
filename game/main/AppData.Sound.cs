namespace main;

/// <summary>Sound effects, at most two a frame, and how loud everything is.</summary>
public partial class AppData
{
    /// <summary>An effect that began less than this ago isn't begun again, in milliseconds.</summary>
    private const int SE_GUARD = 140;

    /// <summary>The pitch of what leads back: a fourth below the rest.</summary>
    private const float LOWER = 0.75f;

    /// <summary>Frames from the beginning of a drum roll to its last stroke, which what everybody waits for comes with.</summary>
    public const int DRUMROLL_TIME = 70;

    /// <summary>The second just before that stroke.</summary>
    private const float DRUMROLL_END = DRUMROLL_TIME / 20f - 0.02f;

    /// <summary>The sounds that the soup's combos play, the last one for all further combos.</summary>
    public static readonly int[] COMBO_SE_LIST = [RESSND_SE_COMBO_0, RESSND_SE_COMBO_1, RESSND_SE_COMBO_2, RESSND_SE_COMBO_3];

    private const int LAST_BGM = RESSND_BGM_FES;

    /// <summary>All music, and all sound effects.</summary>
    public static readonly int[] BGM = [.. Enumerable.Range(0, LAST_BGM + 1)],
        SE = [.. Enumerable.Range(RESSND_SE_RIVAL, RESSND_SE_GACHA_PLOP - RESSND_SE_RIVAL + 1)];

    /// <summary>The scale that gains climb: five notes, and on from the next octave.</summary>
    private static readonly float[] gainNotes_ = [1, 1.122f, 1.26f, 1.498f, 1.682f, 2, 2.245f, 2.52f, 2.997f];

    /// <summary>The pitches of one coin after the other: E, D, B, D, E, B.</summary>
    private static readonly float[] coinNotes_ = [1, 0.891f, 0.749f, 0.891f, 1, 0.749f];

    private readonly long[] playSeTime_ = new long[RESSND_SE_GACHA_PLOP + 1];

    /// <summary>The two latest requests of the frame, -1 for none.</summary>
    private int playSe_ = -1, playSeBefore_ = -1;

    private int coins_;

    /// <summary>How high the wood sounds that answers a press in this frame; 0 for none.</summary>
    private float answer_;

    /// <summary>They are gone while another language is loaded, in the middle of a frame.</summary>
    private bool HasSounds => resSound_?.sound.Length > 0;

    public static bool IsMusic(int sound) => sound is <= LAST_BGM or >= RESSND_BGM_REGION;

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

    /// <summary>Plays a sound for which the music falls silent.</summary>
    public void PlayJingle(int jingle) => Main.SetJingle(resSound_.sound[jingle]);

    /// <summary>Plays a sound for something great; the music goes on softly behind it.</summary>
    public void PlayFanfare(int fanfare)
    {
        answer_ = 0;
        SoundPlayer.GetInstance().PlayFanfare(resSound_.sound[fanfare]);
    }

    /// <summary>What another game has heard, and how far, is no matter of this one.</summary>
    internal void ForgetSounds()
    {
        Array.Clear(playSeTime_);
        leftAt_ = [];
    }

    /// <summary>Asks for a sound effect in this frame; the two latest ones are heard, none before the sounds are loaded.</summary>
    /// <param name="pitch">1 is as recorded, 2 an octave higher.</param>
    public void PlaySe(int se, float pitch = 1)
    {
        if (!HasSounds || se == playSe_ || Math.Abs(JSystem.CurrentTimeMillis() - playSeTime_[se]) <= SE_GUARD)
        {
            return;
        }
        resSound_.sound[se].SetPitch(pitch);
        playSeBefore_ = playSe_;
        playSe_ = se;
    }

    /// <summary>A press that nothing else answers in this frame is heard as a tap on wood.</summary>
    /// <param name="leadsBack">It sounds a fourth lower.</param>
    public void AnswerPress(bool leadsBack = false) => answer_ = leadsBack ? LOWER : 1;

    /// <summary>Asks for the sound of a gain, one of many that follow each other and together make a tune.</summary>
    /// <param name="step">How high it is on the scale.</param>
    public void PlayGain(int step) => PlaySe(RESSND_SE_PARAM_UP, gainNotes_[Math.Clamp(step, 0, gainNotes_.Length - 1)]);

    /// <summary>A gauge that grows is heard, a note in every fourth frame.</summary>
    public void PlayGrowth(int frame)
    {
        if (frame % 4 == 0)
        {
            PlayGain(frame / 4 - 1);
        }
    }

    /// <summary>Asks for the sound of a coin that falls into the purse.</summary>
    public void PlayCoin() => PlaySe(RESSND_SE_MONEY_SHUKKIN, coinNotes_[coins_++ % coinNotes_.Length]);

    /// <summary>What a drum roll announces has come: its last stroke falls now, also where time passes faster.</summary>
    public void EndDrumroll()
    {
        var roll = resSound_.sound[RESSND_SE_DRUMROLL];
        if (roll.GetTime() < DRUMROLL_END)
        {
            roll.SetTime(DRUMROLL_END);
        }
    }

    /// <summary>Plays what the frame asked for; nothing before the sounds are there.</summary>
    public void PlaySeFinal()
    {
        if (answer_ > 0 && playSe_ < 0)
        {
            PlaySe(RESSND_SE_PANEL_HIGH, answer_);
        }
        answer_ = 0;
        PlaySeNow(playSeBefore_);
        PlaySeNow(playSe_);
        playSe_ = playSeBefore_ = -1;
    }

    private void PlaySeNow(int se)
    {
        if (se >= 0 && HasSounds)
        {
            playSeTime_[se] = JSystem.CurrentTimeMillis();
            SoundPlayer.GetInstance().Play(resSound_.sound[se]);
        }
    }
}
