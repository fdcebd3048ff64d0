namespace game;

/// <summary>What is drawn of all walkers alike.</summary>
public abstract partial class HumanBase
{
    /// <summary>How far above the feet balloons hang.</summary>
    protected const int BALLOON_Y = 28;

    private const int SLOW_BALLOON = 102;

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
        if (fukidashiNo_ != -1)
        {
            BalloonData.DrawFukidashi(g, fukidashiNo_, x, y - BALLOON_Y + Bob(fukidashiTime_));
        }
    }
}
