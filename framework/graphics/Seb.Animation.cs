namespace zanvo.vexa.ui;

/// <summary>The current frame. Screens move it on; with <see cref="AutoAnimation"/> it moves by itself while the animation is drawn.</summary>
public partial class Seb
{
    private static readonly List<Seb> thisFrameRenderSebs_ = [];

    /// <summary>The number of the repaint, from 2 on so that everything starts out as not drawn lately.</summary>
    private static int repaint_ = 2;

    private int lastRenderFrame_;

    public static bool AutoAnimation { get; set; }

    /// <summary>Moves on what was drawn in the last repaint. Called at the start of each, before <see cref="ResetThisFrameRender"/>.</summary>
    public static void ThisFrameRenderAnimation()
    {
        foreach (var seb in thisFrameRenderSebs_)
        {
            seb.Step();
        }
    }

    public static void ResetThisFrameRender()
    {
        thisFrameRenderSebs_.Clear();
        repaint_++;
    }

    /// <summary>Moves on by one frame and starts over after the last.</summary>
    public void Frame()
    {
        if (!AutoAnimation)
        {
            Step();
        }
    }

    /// <summary>Tells that the current frame is drawn. One that wasn't drawn in the last repaint starts over.</summary>
    public void PushThisFrameRender()
    {
        if (AutoAnimation && lastRenderFrame_ != repaint_)
        {
            currentFrame_ = repaint_ - lastRenderFrame_ > 1 ? 0 : currentFrame_;
            lastRenderFrame_ = repaint_;
            thisFrameRenderSebs_.Add(this);
        }
    }

    private void Step() => currentFrame_ = maxFrame_ == 0 ? currentFrame_ + 1 : (currentFrame_ + 1) % maxFrame_;
}
