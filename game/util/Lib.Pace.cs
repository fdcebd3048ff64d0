namespace ext.util;

/// <summary>
/// Keeps the simulation's pace on a slow device: it counts the updates of each second and tells how many steps each
/// update has to make, so that 20 a second come about.
/// </summary>
public static partial class Lib
{
    private static readonly int[] fpsAve_ = new int[5];
    private static long nextTime_;
    private static int fpsCount_, fpsAveFocus_, aveFps_, frameSkipCount_;
    private static int[] frameSkipList_ = [1];

    /// <summary>Starts to measure anew. The old pace holds for another second.</summary>
    public static void InitFpsBoost()
    {
        (nextTime_, fpsCount_, fpsAveFocus_, aveFps_) = (0, 0, 0, 0);
        Array.Clear(fpsAve_);
    }

    /// <summary>How fast another game ran is no matter of this one.</summary>
    public static void ForgetPace()
    {
        InitFpsBoost();
        frameSkipList_ = [1];
    }

    /// <summary>Counts an update. Answers whether the device is far too slow.</summary>
    public static bool CheckFpsBoost()
    {
        var now = JSystem.CurrentTimeMillis();
        if (nextTime_ >= now)
        {
            fpsCount_++;
        }
        else
        {
            nextTime_ = now + 1000;
            fpsAve_[fpsAveFocus_] = fpsCount_;
            fpsAveFocus_ = (fpsAveFocus_ + 1) % fpsAve_.Length;
            fpsCount_ = 1;
            SetPace();
        }
        return aveFps_ is > 0 and < 15;
    }

    /// <summary>How many steps the simulation makes in this update.</summary>
    public static int GetFpsSkipNum()
    {
        frameSkipCount_ = (frameSkipCount_ + 1) % frameSkipList_.Length;
        return frameSkipList_[frameSkipCount_];
    }

    private static void SetPace()
    {
        var seconds = fpsAve_.Count(updates => updates > 0);
        if (seconds == 0)
        {
            return;
        }
        aveFps_ = (Sum(fpsAve_) + 1) / seconds;
        frameSkipCount_ = 0;
        frameSkipList_ = aveFps_ switch
        {
            <= 5 => [4],
            <= 8 => [3],
            <= 12 => [2],
            <= 17 => DoubleSteps(aveFps_, (20 - aveFps_) / 2),
            _ => [1],
        };
    }

    /// <summary>So many updates, some of which make two steps, in random order.</summary>
    private static int[] DoubleSteps(int updates, int doubled)
    {
        var steps = new int[updates];
        for (var i = 0; i < updates; i++)
        {
            steps[i] = i < doubled ? 2 : 1;
        }
        Shuffle(steps);
        return steps;
    }
}
