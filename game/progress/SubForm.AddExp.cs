/*
 * Runs the window for gained experience through three steps: it opens, tells the points, then pays
 * them out while the gauge moves. ProAddExp drives processStep_ and frame_ once per update, and
 * DrawAddExp only reads them. value1_ holds the points to pay out; value2_ is the frame of the
 * sparkle effect, with 0 meaning that none is shown. RunExpMeter hands the points to the player in
 * shares, and EndExp closes the window once they are paid.
 */
namespace form;

/// <summary>The player gains experience towards the next rank, and a meter shows how.</summary>
public partial class SubForm
{
    private const int EXP_OPENS = 0, EXP_TOLD = 1, EXP_RUNS = 2;

    private const int EXP_OPEN_FRAMES = 6, EXP_FRAMES = 20, EXP_WIDTH = 150, EXP_HEIGHT = 62;

    internal static readonly Screen addExpScreen_ = new Screen<SubForm>(TYPE_ADD_EXP)
    {
        RightKey = AppData.SOFT_NONE, Update = form => form.ProAddExp(), Draw = (form, g) => form.DrawAddExp(g),
    };

    public static SubForm CreateAddExp(int point) => new(TYPE_ADD_EXP) { value1_ = point };

    private bool ProAddExp()
    {
        formMan_.DrawAllForms();
        if (value2_ > 0)
        {
            // The remainder brings the last frame back to 0, which ends the effect until
            // RunExpMeter starts it again.
            value2_ = (value2_ + 1) % apdat_.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT);
        }
        switch (processStep_)
        {
            case EXP_OPENS:
                if (++frame_ > EXP_OPEN_FRAMES)
                {
                    (processStep_, frame_) = (EXP_TOLD, 0);
                }
                break;
            case EXP_TOLD:
                if (IsPushSelect)
                {
                    (processStep_, frame_) = (EXP_RUNS, 0);
                }
                break;
            case EXP_RUNS when frame_ <= EXP_FRAMES:
                // A press runs the shares up to frame 19 at once: at frame 5 that is 15 steps,
                // leaving frame_ at 20. The case still matches then, so the last share follows in
                // a later update without a press.
                for (int steps = IsPushSelect ? EXP_FRAMES - frame_ : 1; steps > 0; steps--)
                {
                    RunExpMeter();
                }
                break;
            default:
                if (IsPushSelect)
                {
                    EndExp();
                }
                break;
        }
        return true;
    }

    /// <summary>Adds the share of a frame. All of them together are exactly the points.</summary>
    private void RunExpMeter()
    {
        // Each share is the eased total at this frame less the total at the one before, so
        // rounding in one share is made up for by the next. Frame 0 compares with itself and gives
        // 0.
        int gain = Graph.Easing(0, value1_, EXP_FRAMES, frame_, 0) - Graph.Easing(0, value1_, EXP_FRAMES, Math.Max(frame_ - 1, 0), 0);
        if (gain > 0 && apdat_.player_.AddStaminaExp(gain) > 0)
        {
            value2_++;
            apdat_.PlaySe(RESSND_SE_KIRAN);
        }
        frame_++;
    }

    private void EndExp()
    {
        // Closes this window before the rank-up screen is pushed, so that Pop doesn't remove the
        // new one.
        Pop();
        if (apdat_.player_.GetStaminaRankUpNum() > 0)
        {
            Push(new SubForm(TYPE_RANK_UP));
        }
    }

    private void DrawAddExp(Graphics g)
    {
        view_.AddTouch(GameView.ID_KEYCLICK);
        bool open = processStep_ != EXP_OPENS;
        // Once open, the full frame count is passed, because frame_ starts again at 0 and would
        // replay the opening.
        int[] corner = DrawMoveWindow(
            g, "経験値獲得", WINDOW_OFFSET_Y, EXP_WIDTH, EXP_HEIGHT, open ? EXP_OPEN_FRAMES : frame_, EXP_OPEN_FRAMES, false);
        if (!open)
        {
            return;
        }
        g.SetOrigin(corner[0], corner[1]);
        var player = apdat_.player_;
        apdat_.DrawBox(g, 6, 10, EXP_WIDTH - 12, EXP_HEIGHT - 16);
        apdat_.resGame_.DrawSeb(g, 12, 13, RESGAME_SEB_RANK);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_BLUE, player.GetStaminaRank(), 39, 15);
        Lib.DrawMater(g, apdat_.resWindow_, RESWINDOW_SEB_RANK_EXP_GAUGE, 25, 30, player.GetStaminaNextExpRatio());
        bool told = processStep_ == EXP_TOLD;
        DrawMiddle(g, told ? "経験値" : "次のランクまで", 12, 39, 76, 14, AppData.COLOR_FONT_BLACK);
        // First the points won, then what is still missing for the next rank, read anew at each
        // draw so that it follows the payout.
        Lib.DrawCommaNum(
            g, told ? value1_ : player.GetStaminaNextExp(), 122, 42, Graphics.ANCHOR_RIGHT, told ? Lib.YES : Lib.NO, Lib.NO);
        if (value2_ > 0)
        {
            apdat_.DrawEffect(g, 72, 20, RESEFFECT_SEB_GET_EFFECT, value2_);
        }
        if (told || frame_ >= EXP_FRAMES)
        {
            apdat_.resCom_.DrawSeb(g, EXP_WIDTH - 15, EXP_HEIGHT - 17, RESCOM_SEB_PUSH_BLINK);
        }
    }
}
