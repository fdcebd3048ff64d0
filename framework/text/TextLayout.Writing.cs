using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>The typewriter.</summary>
public partial class TextLayout
{
    /// <summary>What a frame takes that isn't measured, in milliseconds.</summary>
    private const int FRAME_TIME = 50;

    /// <summary>Milliseconds in which a letter is written at speed 1.</summary>
    private const int LETTER_TIME = 50_000;

    private const int SPEED = 1000;

    private int speed_ = SPEED, lastAppFrame_, blinkCount_;

    /// <summary>Milliseconds of writing so far, and when they were counted.</summary>
    private long time_, now_;

    /// <summary>1000 writes 20 letters a second, and more in languages with long words.</summary>
    public void SetSpeed(int speed) => speed_ = Language.IsShortWords() ? speed : speed * 3 / 2;

    public int GetSpeed() => speed_;

    /// <summary>Writes on; once a frame. More calls in the same frame write faster.</summary>
    public void Frame()
    {
        time_ = NextTime();
        (now_, lastAppFrame_) = (Machine.Clock.Monotonic, IApplication.TotalFrames);
        shown_ = LettersAfter(time_);
        blinkCount_++;
    }

    /// <summary>Starts writing anew.</summary>
    public void Reset() => (shown_, time_) = (0, 0);

    /// <summary>Shows the whole text at once.</summary>
    public void Flush()
    {
        shown_ = length_;
        time_ = (long)length_ * LETTER_TIME / speed_ + 1;
    }

    /// <summary>Whether the whole text is shown.</summary>
    public bool IsEnd() => shown_ >= length_;

    private long NextTime() =>
        time_ + (time_ == 0 || lastAppFrame_ == IApplication.TotalFrames ? FRAME_TIME : Machine.Clock.Monotonic - now_);

    private int LettersAfter(long time) => (int)Math.Min(length_, time * speed_ / LETTER_TIME);
}
