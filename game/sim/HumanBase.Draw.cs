namespace game;

/// <summary>What is drawn of all walkers alike.</summary>
public abstract partial class HumanBase
{
    /// <summary>How far above the feet balloons hang.</summary>
    protected const int BALLOON_Y = 28;

    private const int SLOW_BALLOON = 102;

    /// <summary>A balloon's height, and how far above its place one may hang.</summary>
    private const int BALLOON_ROW = 20, MOST_LIFT = 50;

    /// <summary>Where the words were seen last.</summary>
    private (int X, int Y) spokenAt_;

    /// <summary>Puts the walker among what is drawn by depth.</summary>
    public virtual void RegistZSort(MapBase map, int index, int ofX, int ofY)
    {
        // Who works in a shop that is being put up comes with its floor.
        if (!Visible() || map_ != map || (GetUnderChip() is ShopChip cell ? apdat_.MovingIn.HeightOf(cell) : 0) is not { } drop)
        {
            return;
        }
        int[] pos = GetDrawPos();
        int height = GetHeight()[0];
        depth_ = map.GetDepth(pos[0], pos[1]) + height;
        apdat_.InsertGameObject(0, AppData.GOBJTYPE_HUMAN, depth_, ofX + pos[0], ofY + pos[1] - height - drop, this);
    }

    /// <summary>Draws the feeling and the speech balloon, or the complaint of someone who can't get on.</summary>
    protected void DrawBalloons(Graphics g, int x, int y)
    {
        y -= BALLOON_Y;
        if (slowBalloon_ != -1)
        {
            BalloonData.DrawFukidashi(g, SLOW_BALLOON, x, y + Bob(loopFrame_));
            return;
        }
        if (feelingIcon_ != -1)
        {
            apdat_.resCom_.DrawSeb(g, x, y + Bob(feelingTime_), RESCOM_SEB_FEELING_ICON, feelingIcon_);
        }
        DrawSpeech(g, x, y + BALLOON_Y);
    }

    protected void DrawSpeech(Graphics g, int x, int y)
    {
        if (fukidashiNo_ == -1)
        {
            return;
        }
        fukidashiLift_ = fukidashiLift_ < 0 ? FindLift(g, x, y) : fukidashiLift_;
        if (IsHeard)
        {
            spokenAt_ = (x, y - fukidashiLift_);
            BalloonData.DrawFukidashi(g, fukidashiNo_, x, y - fukidashiLift_ - BALLOON_Y + Bob(fukidashiTime_));
        }
    }

    /// <summary>Where too many speak at once, the last ones would only cover the others.</summary>
    private bool IsHeard => fukidashiNo_ != -1 && fukidashiLift_ is >= 0 and <= MOST_LIFT;

    /// <summary>Whoever begins to speak beside others does so above their words.</summary>
    private int FindLift(Graphics g, int x, int y)
    {
        int width = BalloonData.WidthOf(g, fukidashiNo_), lift = 0;
        while (lift <= MOST_LIFT && FindSpeaker(g, x, y - lift, width) is { } other)
        {
            lift = y - other.spokenAt_.Y + BALLOON_ROW;
        }
        return lift;
    }

    /// <summary>Somebody whose words hang where others shall; null if there is room.</summary>
    private HumanBase? FindSpeaker(Graphics g, int x, int y, int width)
    {
        foreach (Vector<HumanBase> list in apdat_.humans_)
        {
            foreach (HumanBase other in list)
            {
                if (other != this && other.map_ == map_ && other.IsHeard && Math.Abs(other.spokenAt_.Y - y) < BALLOON_ROW
                    && Math.Abs(other.spokenAt_.X - x) * 2 < width + BalloonData.WidthOf(g, other.fukidashiNo_))
                {
                    return other;
                }
            }
        }
        return null;
    }
}
