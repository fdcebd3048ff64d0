namespace form;

/// <summary>Granny, who comments in one line at a time, and her cat.</summary>
internal sealed partial class MachinePicture
{
    /// <summary>Frames for which words hang in the air, in which the cat taps a marble into the jar, and after which granny tries to cheer up.</summary>
    private const int WORDS = 70, CAT_TAPS = 8, LONG_PAUSE = 500, SIP = 160, SIPS = 24;

    /// <summary>Where the air glints round the drums.</summary>
    private static readonly (int X, int Y)[] sparks_ = [(208, 22), (434, 16), (196, 60), (446, 58), (290, 44), (404, 44), (340, 78)];

    private string words_ = "";
    private int spoken_, silent_, tap_;
    private Pose pose_;

    /// <summary>In the order of granny's pictures.</summary>
    private enum Pose
    {
        Rests, Speaks, Points, HoldsBreath, Sips,
    }

    private enum Look
    {
        Up, Down, Asleep, Taps,
    }

    /// <summary>Granny is heard only where there is room for her.</summary>
    private bool Speaks => spoken_ > 0 && words_ != "";

    public void Speak(string words) => Speak(words, Pose.Speaks);

    private void Speak(string words, Pose pose)
    {
        if (words != "")
        {
            (words_, pose_, spoken_, silent_) = (MyFormBase.LT(words), pose, WORDS, 0);
        }
    }

    private void Comment(int hole, int marbles)
    {
        if (marbles == Gacha.COUNT_MAX - 1)
        {
            Speak("あとひとつで一丁あがり！", Pose.Points);
        }
        else if (marbles == 1 && (IsNearlyDone(hole - 1) || IsNearlyDone(hole + 1)))
        {
            Speak("ああ、おしい！　髪の毛一本ぶん。");
        }
    }

    private bool IsNearlyDone(int hole) => hole is >= 0 and < BOWLS && machine_.GetHitCount(hole) == Gacha.COUNT_MAX - 1;

    private void StepWords()
    {
        spoken_ = Math.Max(spoken_ - 1, 0);
        tap_ = Math.Max(tap_ - 1, 0);
        silent_++;
        if (spoken_ == 0 && !turnsStars_)
        {
            pose_ = silent_ % SIP < SIPS ? Pose.Sips : Pose.Rests;
        }
        if (silent_ == LONG_PAUSE)
        {
            Speak("猫もあんたを信じてるよ。");
        }
    }

    public void DrawGranny(Area scene)
    {
        Put(scene, RESGACHA_GRANNY, 486, 162 + (frame_ / 24 % 2 == 0 ? 0 : 1), (int)pose_);
        if (Speaks)
        {
            Put(scene, RESGACHA_BALLOON, 470, 118);
            scene.At(474, 120, 154, 28).CentredLines(words_, letters: Letters.Bold, space: 1);
        }
    }

    /// <summary>Upright there is no room for granny herself, but her words fly over the sky.</summary>
    public void DrawWords(Area place)
    {
        if (Speaks)
        {
            place.Plate(Palette.Indigo[1], Palette.Cream[4]).Inset(3, 0, 3, 0).Centred(words_, letters: Letters.Bold);
        }
    }

    /// <summary>It follows a marble with its eyes.</summary>
    public void DrawCat(Area scene)
    {
        // It purrs when it is stroked.
        bool purrs = scene.At(92, 288, 36, 58).IsHovered;
        var look = purrs ? Look.Asleep : tap_ > 0 ? Look.Taps : machine_.Balls.Count > 0 || turnsStars_ ? Look.Up : Rolling > 0 ? Look.Down : silent_ > LONG_PAUSE / 2 ? Look.Asleep : Look.Up;
        Put(scene, RESGACHA_CAT, 74 + (purrs ? frame_ / 2 % 2 : 0), 284, (int)look);
    }

    /// <summary>Glints in the air round the house.</summary>
    private void DrawSparks(Area scene)
    {
        foreach (var (x, y) in sparks_)
        {
            int age = (frame_ + x * 7) / 4 % 8;
            if (age < 4)
            {
                Put(scene, RESGACHA_SPARK, x, y, age);
            }
        }
    }
}
