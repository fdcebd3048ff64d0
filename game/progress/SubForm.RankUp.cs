namespace form;

/// <summary>The player has risen in rank: a feast, and points for upgrades.</summary>
public partial class SubForm
{
    /// <summary>The points for each rank, and how many more research points the player can hold.</summary>
    public const int RANK_UP_POINT_MUL = 2;

    private const int RANK_UP_LIMIT = 10;

    /// <summary>A band opens, the stage slides in, then the message; then it waits for the player.</summary>
    private const int RANK_BAND = 0, RANK_STAGE = 1, RANK_PLATE = 2, RANK_TOLD = 3, RANK_FRAMES = 10;

    // Bare numbers of the window set.
    private const int PLATE_WIDTH = 215, STAGE_WIDTH = 127;

    internal static readonly Screen rankUpScreen_ = new Screen<SubForm>(TYPE_RANK_UP)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.InitRankUp(), Update = form => form.ProRankUp(), Draw = (form, g) => form.DrawRankUp(g),
    };

    private void InitRankUp()
    {
        SetEvent(EVENT_HAPPY);
        var player = apdat_.player_;
        int ranks = player.GetStaminaRankUpNum(), limit = player.GetResearchPointMax();
        text_ = LT("<po=m>ランクポイント <0> 獲得", ranks * RANK_UP_POINT_MUL) + "<br>"
            + LT("<0>の最大が <1>→<2>にｱｯﾌﾟ!!<br>スタミナが全回復", $"{player.GetPointName(0)}\t{limit}\t{limit + ranks * RANK_UP_LIMIT}");
    }

    private bool ProRankUp()
    {
        formMan_.DrawAllForms();
        if (processStep_ == RANK_BAND && frame_ == 0)
        {
            apdat_.PlayJingle(RESSND_SE_YOROKOBI);
        }
        frame_++;
        if (processStep_ < RANK_TOLD)
        {
            if (frame_ > RANK_FRAMES)
            {
                (processStep_, frame_) = (processStep_ + 1, 0);
            }
        }
        else if (IsPushSelect)
        {
            TakeRankUps(apdat_.player_);
            Pop();
            Push(new SubForm(TYPE_RANK_UP_BONUS));
        }
        return true;
    }

    internal static void TakeRankUps(Player player)
    {
        int ranks = player.GetStaminaRankUpNum();
        player.SetStaminaRankUpNum(0);
        player.EventFlagOn(Player.FLAG_RANK_BONUS);
        player.rankUpBonusPoint_.Add(ranks * RANK_UP_POINT_MUL);
        player.state_[Player.STATE_POINT].Add(ranks * RANK_UP_LIMIT);
        player.UseStamina(-player.GetStaminaMax());
    }

    private void DrawRankUp(Graphics g)
    {
        int width = view_.GetGameWidth();
        Lib.SetCenterOrigin(g, width);
        int opened = processStep_ == RANK_BAND ? frame_ : RANK_FRAMES;
        int w = Graph.Easing(0, width, RANK_FRAMES, opened, 100), h = Graph.Easing(0, 40, RANK_FRAMES, opened, 10);
        Lib.FillAlpha(g, Palette.Amber[2], (width - w) / 2, 113 - h / 2, w, h, 200);
        if (processStep_ >= RANK_STAGE)
        {
            DrawStage(g, SlideTo((width - STAGE_WIDTH) / 2, STAGE_WIDTH, RANK_STAGE));
        }
        if (processStep_ >= RANK_PLATE)
        {
            DrawRankMessage(g, SlideTo((width - PLATE_WIDTH) / 2, PLATE_WIDTH, RANK_PLATE));
        }
    }

    /// <summary>Comes in from the left during its step.</summary>
    private int SlideTo(int x, int width, int step) => processStep_ > step ? x : Graph.Easing(-width, x, RANK_FRAMES, frame_, 100);

    private void DrawStage(Graphics g, int x)
    {
        apdat_.resWindow_.DrawSeb(g, x, 65, RESWINDOW_SEB_RANKUP_BACK, loopCounter_ / 4 % apdat_.resWindow_.seb[RESWINDOW_SEB_RANKUP_BACK].Length);
        int sparkle = apdat_.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT);
        apdat_.DrawEffect(g, x + 26, 65, RESEFFECT_SEB_GET_EFFECT, loopCounter_ / 2 % sparkle, false);
        apdat_.DrawEffect(g, x + 115, 95, RESEFFECT_SEB_GET_EFFECT, (loopCounter_ / 2 + sparkle / 2) % sparkle, false);
        for (int i = 0; i < 3; i++)
        {
            int frame = (loopCounter_ + i % 2 * 10) % resEvent_.seb[RESEVENT_SEB_MINI_CHAR].Length;
            resEvent_.DrawSeb(g, x + 41 + 22 * i, 138, RESEVENT_SEB_MINI_CHAR, frame);
        }
        g.ClipRect(x - 15, 65, STAGE_WIDTH + 30, 92, true);
        for (int i = 0; i < 2; i++)
        {
            int depth = EV_ANIM[Math.Clamp((loopCounter_ - RANK_FRAMES - 5 * i) / 2, 0, EV_ANIM.Length - 1)];
            resEvent_.DrawSeb(g, x + 13 + 100 * i, 157 + depth, RESEVENT_SEB_CHAR, i);
        }
        g.PopClip();
    }

    private void DrawRankMessage(Graphics g, int x)
    {
        apdat_.resWindow_.DrawSeb(g, x, 167, RESWINDOW_SEB_RANKUP_PLATE);
        if (processStep_ < RANK_TOLD)
        {
            return;
        }
        g.ClipRect(x, 170, PLATE_WIDTH, Math.Min(3 * frame_, 46), true);
        DrawMiddle(g, text_, x + 4, 171, PLATE_WIDTH - 8, 44, AppData.COLOR_FONT_BLACK, 3);
        g.PopClip();
        apdat_.resCom_.DrawSeb(g, x + 199, 209, RESCOM_SEB_PUSH_BLINK);
        view_.AddTouch(GameView.ID_KEYCLICK);
    }
}
