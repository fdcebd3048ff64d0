namespace form;

/// <summary>A clerk gets better: by items, or by taking part in an event. What it brings is drawn at the start and holds when the player confirms.</summary>
public partial class SubForm
{
    /// <summary>The item flies in, it works, the gains blink, the new values stand.</summary>
    private const int RAISE_ITEM = 0, RAISE_EFFECT = 1, RAISE_GAINS = 2, RAISE_VALUES = 3, RAISE_FRAMES = 40;

    /// <summary>How it went; the effects that tell so.</summary>
    private const int RAISED_NOTHING = RESEFFECT_SEB_NO_EFFECT, RAISED = RESEFFECT_SEB_PARAM_UP, RAISED_TRIPLE = RESEFFECT_SEB_PARAM_UP_TRIPLE;

    private const int ABILITIES = Clerk.PARAM_LENGTH + 1, TRIPLE_CHANCE = 10, EVENT_DRAWS = 20, EVENT_LIMIT = 600, RAISE_PAY = 5;

    internal static readonly Screen clerkParamUpScreen_ = new Screen<SubForm>(TYPE_USE_ITEM_CLERK_EVENT)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.InitUseItemClerkEvent(), Update = form => form.ProUseItemClerkEvent(),
        Draw = (form, g) => form.DrawUseItemClerkEvent(g),
    };

    /// <summary>The items are taken from the stock, and the screen's place in a row of such.</summary>
    public bool useItem_;
    public int useItemIndex_, useItemMax_;

    private readonly int[] abilities_ = new int[ABILITIES], gains_ = new int[ABILITIES];
    private string raiseTitle_, payRise_;
    private int raiseResult_;

    /// <summary>Uses items on a clerk.</summary>
    /// <param name="useItem">Takes them from the stock.</param>
    /// <param name="max">When several clerks get them in a row, how many; else 0.</param>
    public static SubForm CreateUseItemClerkEvent(ItemData item, int itemNum, Clerk c, bool useItem, int index, int max) =>
        new(TYPE_USE_ITEM_CLERK_EVENT)
        {
            item_ = item, value1_ = itemNum, clerk_ = c, useItem_ = useItem, useItemIndex_ = index, useItemMax_ = max,
        };

    /// <summary>What a clerk has learned at an event.</summary>
    public static SubForm CreateEventClerkParamUp(Clerk c, int type) => new(TYPE_USE_ITEM_CLERK_EVENT) { clerk_ = c, value5_ = type };

    private void InitUseItemClerkEvent()
    {
        for (int i = 0; i < ABILITIES; i++)
        {
            abilities_[i] = clerk_.GetParam(i);
        }
        bool triple = false;
        if (item_ == null)
        {
            raiseTitle_ = LT("<0>参加ボーナス", Clerk.EVENT_LIST[value5_]);
            LearnAtEvent();
        }
        else
        {
            raiseTitle_ = LT("アイテム使用") + (useItemMax_ > 0 ? $" {useItemIndex_}/{useItemMax_}" : "");
            item_.Add(useItem_ ? -value1_ : 0);
            triple = UseItems(value1_);
        }
        int sum = gains_.Sum(), pay = clerk_.salary_;
        raiseResult_ = sum < 1 ? RAISED_NOTHING : triple ? RAISED_TRIPLE : RAISED;
        clerk_.salary_ += RAISE_PAY * Math.Max(sum, 0);
        payRise_ = clerk_.salary_ == pay ? "" : LT("月給が<0>G → <1>Gにアップ", $"{Comma(pay)}\t{Comma(clerk_.salary_)}");
        processStep_ = item_ == null ? RAISE_EFFECT : RAISE_ITEM;
    }

    /// <summary>Each item has a chance to work three times as well. Answers whether one did.</summary>
    private bool UseItems(int count)
    {
        int factor = apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_ITEM_EXP) ? 2 : 1, covered = Math.Min(item_.clerkParam_?.Length ?? 0, ABILITIES);
        bool any = false;
        for (; count > 0; count--)
        {
            bool triple = Lib.Random(101) < TRIPLE_CHANCE;
            any |= triple;
            for (int i = 0; i < covered; i++)
            {
                gains_[i] += Lib.GetRand(item_.clerkParam_[i]) * (triple ? 3 : factor);
            }
        }
        for (int i = 0; i < ABILITIES; i++)
        {
            gains_[i] = Math.Min(gains_[i], Math.Max(item_.clerkLimit_ - clerk_.GetAddParam(i), 0));
        }
        return any;
    }

    /// <summary>Twenty points, rarely for strength; what is at its limit takes no more.</summary>
    private void LearnAtEvent()
    {
        int limit = EVENT_LIMIT * (apdat_.player_.GetClearRegionNum() + 1);
        for (int draws = 0; draws < EVENT_DRAWS;)
        {
            int ability = Lib.Random(ABILITIES);
            if (ability == Clerk.PARAM_PHYSICAL && Lib.Random(5) != 0)
            {
                continue;
            }
            draws++;
            gains_[ability] += clerk_.GetParamPlane(ability) + gains_[ability] < limit ? 1 : 0;
        }
    }

    private bool ProUseItemClerkEvent()
    {
        formMan_.DrawAllForms();
        if (processStep_ == RAISE_EFFECT && frame_ == 0 && raiseResult_ != RAISED_NOTHING)
        {
            apdat_.PlaySe(raiseResult_ == RAISED_TRIPLE ? RESSND_SE_DENKYU : RESSND_SE_KIRAN);
        }
        frame_++;
        bool pressed = IsPushSelect;
        if (processStep_ == RAISE_VALUES)
        {
            if (pressed)
            {
                ApplyGains();
                Pop();
            }
        }
        else if (pressed || frame_ > (processStep_ == RAISE_EFFECT ? apdat_.GetEffectMaxFrame(raiseResult_) : RAISE_FRAMES))
        {
            bool nothing = processStep_ == RAISE_EFFECT && raiseResult_ == RAISED_NOTHING;
            (processStep_, frame_) = (nothing ? RAISE_VALUES : processStep_ + 1, 0);
        }
        return true;
    }

    private void ApplyGains()
    {
        for (int i = 0; i < ABILITIES; i++)
        {
            if (item_ != null)
            {
                clerk_.ItemAddParam(i, gains_[i]);
            }
            else
            {
                clerk_.AddParam(i, gains_[i]);
            }
        }
    }

    private void DrawUseItemClerkEvent(Graphics g)
    {
        view_.AddTouch(GameView.ID_KEYCLICK);
        DrawWindow(g, 210, 168, 0, WINDOW_OFFSET_Y, raiseTitle_);
        apdat_.DrawBox(g, 13, 26, 184, 72);
        Lib.FillGradationRectV(g, 17, 30, 176, 64, Palette.Indigo[4], Palette.Cream[4]);
        var stand = apdat_.resClerk_.seb[RESCLERK_SEB_WAIT_DOWN];
        clerk_.Draw(g, 105, 90, RESCLERK_SEB_WAIT_DOWN, loopCounter_ % stand.Length);
        if (processStep_ == RAISE_ITEM)
        {
            g.ClipRect(17, 30, 176, 64, true);
            item_.DrawRotateIcon(
                g, 97, Graph.Easing(0, 77, RAISE_FRAMES, frame_, 100), Graph.Easing(-630, 90, RAISE_FRAMES, frame_, 100));
            g.PopClip();
        }
        else if (item_ != null)
        {
            BalloonData.DrawFukidashi(g, raiseResult_ == RAISED_NOTHING ? 5 : raiseResult_ == RAISED ? 6 : 7, 105, 60);
        }
        if (processStep_ == RAISE_EFFECT)
        {
            apdat_.DrawEffect(g, 105, 77, raiseResult_, frame_, false);
        }
        for (int i = 0; i < ABILITIES; i++)
        {
            DrawRaise(g, 14 + 93 * (i % 2), 102 + 22 * (i / 2), i);
        }
        if (processStep_ >= RAISE_GAINS)
        {
            DrawMiddle(g, payRise_, 13, 146, 184, 14, AppData.COLOR_FONT_BLACK);
        }
        if (processStep_ == RAISE_VALUES)
        {
            apdat_.resCom_.DrawSeb(g, 187, 84, RESCOM_SEB_PUSH_BLINK);
        }
    }

    /// <summary>An ability: as it was, then what it gains, then the sum, which comes up from below.</summary>
    private void DrawRaise(Graphics g, int x, int y, int ability)
    {
        DrawLabelled(g, x, y, 90, 20, 34, ClerkModel.PARAM_LIST_ALL[ability], Palette.Leaf);
        int gain = gains_[ability], value = abilities_[ability];
        g.ClipRect(x + 36, y + 1, 53, 18, true);
        if (processStep_ == RAISE_VALUES && gain > 0)
        {
            int rise = Graph.Easing(20, 0, 16, Math.Max(frame_ - 4, 0), 100);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_BLUE, value + gain, x + 62, y + 5 + rise, 0, Graphics.ANCHOR_CENTER);
        }
        else if (processStep_ != RAISE_GAINS || gain == 0)
        {
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, value, x + 62, y + 5, 0, Graphics.ANCHOR_CENTER);
        }
        else if (frame_ / 10 % 2 == 1)
        {
            Lib.DrawCommaNum(g, gain, x + 62, y + 5, Graphics.ANCHOR_CENTER, Lib.YES, Lib.NO);
        }
        g.PopClip();
    }
}
