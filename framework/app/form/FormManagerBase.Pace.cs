namespace zanvo.vexa.form;

/// <summary>How fast the forms run: several updates in a frame, fewer, or none for a while.</summary>
public partial class FormManagerBase
{
    /// <summary>In slow motion, one frame of so many counts.</summary>
    private const int SLOWNESS = 20;

    /// <summary>A longer frame was a break, not a slow one.</summary>
    private const int SLOW_FRAME_MAX = 1000;

    /// <summary>Milliseconds that have yet to make an update, for forms with a rate of their own.</summary>
    private int frameRateBuf_;

    /// <summary>When the last frame ended, and with which form on top.</summary>
    private long endUpdateTime_;
    private FormBase endUpdateForm_;

    /// <summary>Updates that are left in this frame.</summary>
    private int updates_;
    private bool frameSkipped_;

    private bool pause_, frameAdvance_, slow_;
    private int slowCount_, wait_;
    private FormBase waitForm_;

    private long fpsTime_;
    private int fps_, frameCount_;

    /// <summary>Frames that were run in the last second.</summary>
    public int GetFps() => fps_;

    /// <summary>The form is being updated once more to catch up after a slow frame, so there is no picture of this step.</summary>
    public bool IsFrameSkipped() => frameSkipped_;

    public void SetPause(bool pause) => pause_ = pause;

    public bool IsPause() => pause_;

    /// <summary>Runs one frame although the forms rest.</summary>
    public void FrameAdvance() => frameAdvance_ = pause_;

    /// <summary>Slow motion, for developers.</summary>
    public void SetSlow(bool slow) => (slow_, slowCount_) = (slow && Config.DEBUG, 0);

    public bool IsSlow() => slow_;

    /// <summary>Stops all updates for some frames. Forms that open meanwhile are shown after them.</summary>
    public virtual void SetWait(int frame) => (wait_, waitForm_) = (frame, GetCurrentForm());

    public bool IsWait() => wait_ > 0;

    /// <summary>The form that waits, or null.</summary>
    public FormBase GetWaitForm() => IsWait() ? waitForm_ : null;

    protected virtual void OnWaitFinished()
    {
    }

    /// <summary>True while the forms wait.</summary>
    private bool ProcWait()
    {
        if (wait_ > 0 && --wait_ == 0)
        {
            waitForm_ = null;
            OnWaitFinished();
        }
        return wait_ > 0;
    }

    /// <summary>Whether no form is updated in this frame.</summary>
    private bool Rests()
    {
        bool advance = frameAdvance_;
        frameAdvance_ = false;
        return pause_ && !advance || slow_ && ++slowCount_ % SLOWNESS != 0;
    }

    /// <summary>How often a form is updated in this frame: as often as its rate asks, and more after a slow frame if it wants that.</summary>
    private int CountUpdates(FormBase form)
    {
        int target = GetTargetFps(), rate = form.updateFrameRate_, count = 1;
        bool goesOn = form == endUpdateForm_;
        if (rate > 0)
        {
            int step = 1000 / rate, time = 1000 / target - step + (goesOn ? frameRateBuf_ : 0);
            frameRateBuf_ = time % step;
            count = Math.Max(rate / target, 1) + time / step;
        }
        long passed = JSystem.CurrentTimeMillis() - endUpdateTime_;
        if (goesOn && form.frameSkip_ && passed < SLOW_FRAME_MAX)
        {
            count = Math.Max(count, (int)(Math.Min(passed, 2000 / target) * (rate > 0 ? rate : target) / 1000f + 0.1f));
        }
        return Math.Max(count, 1);
    }

    private void CountFrame()
    {
        long now = JSystem.CurrentTimeMillis();
        (endUpdateTime_, endUpdateForm_) = (now, GetTopForm());
        frameCount_++;
        if (now - fpsTime_ is < 0 or >= 1000)
        {
            (fps_, frameCount_, fpsTime_) = (frameCount_, 0, now);
            Profiler.SecondUpdate();
        }
    }
}
