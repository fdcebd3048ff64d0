/*
 * Plays the analysis of one bowl as timed steps and pays out the yield chosen by mode_.
 * ProRamenAnalysisEvent counts frame_ and moves processStep_ on; on entering ANALYSIS_RESULT it
 * calls DecideAnalysis, which fills won_ or wonItems_ and picks text, effect and sound.
 * EndAnalysis removes the bowl and hands out points or experience after the player's last press,
 * whereas items are added as soon as they are decided. The drawing methods read the same step,
 * frame and results.
 */
namespace form;

/// <summary>The ramen doctor analyses a bowl. It is used up, and the player gets research points, experience or items for it.</summary>
public partial class SubForm
{
    private const int ANALYSIS_POINTS = 0, ANALYSIS_EXPERIENCE = 1, ANALYSIS_ITEMS = 2;

    /// <summary>The steps: looking, thinking, more and more bowls, a flash, and what came of it.</summary>
    private const int ANALYSIS_LOOK = 0, ANALYSIS_THINK = 1, ANALYSIS_COPY = 2, ANALYSIS_FLASH = 3, ANALYSIS_RESULT = 4;

    private const int ITEMS_MAX = 7, POINTS_MAX = 999, RESULT_REST = 17;

    /// <summary>What shows in the doctor's balloon.</summary>
    private const int BALLOON_CURIOUS = 10, BALLOON_FOUND = 12, BALLOON_THINKS = 13, BALLOON_SORRY = 14;

    internal static readonly Screen ramenAnalysisScreen_ = new Screen<SubForm>(TYPE_RAMEN_ANALYSIS_EVENT)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.SetEvent(EVENT_LABO), Update = form => form.ProRamenAnalysisEvent(),
        Draw = (form, g) => form.DrawRamenAnalysisEvent(g),
    };

    /// <summary>Where the bowl is taken from, unless it is on a menu.</summary>
    private Vector<RamenRecipe> analysedFrom_;

    /// <summary>
    /// Only one of wonItems_ and won_ is filled, depending on mode_. The other keeps its empty or
    /// zero start value, so DrawAnalysisResult needs no check of the mode to leave it out.
    /// </summary>
    private List<ItemData> wonItems_ = [];
    private int won_, resultEffect_;

    /// <summary>Analyses a bowl, which is used up.</summary>
    /// <param name="stock">Where it is taken from, unless it is on a menu.</param>
    /// <param name="type">What it yields: 0 research points, 1 experience, 2 items.</param>
    public static SubForm CreateRamenAnalysisEvent(Vector<RamenRecipe> stock, int index, int type) => new(TYPE_RAMEN_ANALYSIS_EVENT)
    {
        analysedFrom_ = stock, ramenRecipe_ = stock.Get(index), mode_ = type,
    };

    private bool ProRamenAnalysisEvent()
    {
        frame_++;
        // The number of frames a step lasts unless a press cuts it short. The result has no end of
        // its own: it waits for a press, which counts only after RESULT_REST and once the effect
        // has played out.
        int length = processStep_ switch
        {
            ANALYSIS_THINK => 40,
            ANALYSIS_FLASH => apdat_.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT),
            ANALYSIS_RESULT => int.MaxValue,
            _ => 20,
        };
        bool select = canvas_.CheckKeyPulse(Canvas.KEY_SELECT);
        if (processStep_ == ANALYSIS_RESULT)
        {
            if (select && frame_ > RESULT_REST && frame_ >= apdat_.GetEffectMaxFrame(resultEffect_))
            {
                EndAnalysis();
            }
        }
        else if (select || frame_ > length)
        {
            (processStep_, frame_) = (processStep_ + 1, 0);
            // Reached once per analysis, as the step never leaves ANALYSIS_RESULT. DecideAnalysis
            // relies on that, since it draws at random and adds the items.
            if (processStep_ == ANALYSIS_RESULT)
            {
                DecideAnalysis();
            }
        }
        return true;
    }

    private void DecideAnalysis()
    {
        if (mode_ == ANALYSIS_ITEMS)
        {
            wonItems_ = DrawLots(ramenRecipe_);
            wonItems_.ForEach(item => item.Add(1));
            eventText_ = string.Join("<br>", wonItems_.Select(item => LT("<0>ｹﾞｯﾄ", item.name_)));
            ShowResult(RESEFFECT_SEB_GET_EFFECT, RESSND_SE_KIRAN);
            return;
        }
        bool points = mode_ == ANALYSIS_POINTS;
        won_ = Lib.GetRatioValue(ramenRecipe_.GetAnalysPoint(points), 80, 120);
        // Only research points are capped; experience is not.
        won_ = points ? Math.Min(won_, POINTS_MAX) : won_;
        if (won_ < 1)
        {
            eventText_ = "解析に失敗しました";
            ShowResult(RESEFFECT_SEB_DESTRUCT_SMOKE, RESSND_SE_DESTRUCT);
            return;
        }
        eventText_ = points ? LT("<0>を<1>ｹﾞｯﾄ", $"{apdat_.player_.GetPointName(Player.POINT_RESOURCES)}\t{won_}") : LT("経験値を<0>ｹﾞｯﾄ", won_);
        // Points change effect at 100 and 200, experience at 200 and 400. So 250 is a triumph in
        // points but only the middle result in experience. Values below 1 have already returned as
        // a failure.
        switch (won_ / (points ? 100 : 200))
        {
            case 0:
                ShowResult(RESEFFECT_SEB_GET_EFFECT, RESSND_SE_KIRAN);
                break;
            case 1:
                ShowResult(RESEFFECT_SEB_PARAM_UP_TRIPLE, RESSND_SE_DENKYU);
                break;
            default:
                ShowResult(RESEFFECT_SEB_TRIUMPH, RESSND_SE_YOROKOBI);
                break;
        }
    }

    private void ShowResult(int effect, int sound)
    {
        resultEffect_ = effect;
        apdat_.PlaySe(sound);
    }

    /// <summary>The better a bowl and the more of it was sold, the more items there are. Rare ones come seldom.</summary>
    public static List<ItemData> DrawLots(RamenRecipe recipe)
    {
        ItemData[] lots = [.. apdat_.itemList_.Where(item => item.fortuneRatio_ > 0)];
        bool bonus = apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_OMIKUJI_ADD);
        int average = Enumerable.Range(0, RamenRecipe.PARAM_LIST.Length).Sum(recipe.GetParam) / RamenRecipe.PARAM_LIST.Length;
        // With an average of 320 and an analysis level of 1 this makes 1 + (1 + 2) = 4 draws, or 1
        // + (3 + 2) = 6 with the weekly bonus. The inner limit caps the share of quality and
        // bonus, ITEMS_MAX the whole.
        int draws = Math.Min(recipe.GetAnalysisLv() + Math.Min((bonus ? 3 : 1) + average / 150, bonus ? 7 : 5), ITEMS_MAX);
        var won = new List<ItemData>();
        // A rejected item costs a try but no draw, so fortuneRatio_ shifts which items come rather
        // than how many. The same item can be won more than once. The limit on tries ends the loop
        // when ratios are low, and with no lots it is 0, so nothing is drawn from an empty array.
        for (int rest = lots.Length * 1000; won.Count < draws && rest > 0; rest--)
        {
            var item = lots[Lib.Random(lots.Length)];
            if (Lib.Random(101) < item.fortuneRatio_)
            {
                won.Add(item);
            }
        }
        return won;
    }

    private void EndAnalysis()
    {
        // A bowl on a menu has its shop as parent_. It must leave that menu too, and lose the link
        // to the shop.
        if (ramenRecipe_.parent_ is { } shop)
        {
            shop.menu_.RemoveElement(ramenRecipe_);
            ramenRecipe_.parent_ = null;
        }
        analysedFrom_.RemoveElement(ramenRecipe_);
        Pop();
        if (mode_ == ANALYSIS_POINTS)
        {
            // A failed analysis may leave won_ below 1; it must not take points away.
            apdat_.player_.AddResearchPoint(Math.Max(won_, 0));
        }
        else if (mode_ == ANALYSIS_EXPERIENCE && won_ > 0)
        {
            Push(CreateAddExp(won_));
        }
    }

    private void DrawRamenAnalysisEvent(Graphics g)
    {
        bool done = processStep_ == ANALYSIS_RESULT, happy = done && (mode_ == ANALYSIS_ITEMS || won_ > 0);
        GameView.GetInstance().AddTouch(GameView.ID_KEYCLICK);
        DrawWindow(g, 222, 207, 0, WINDOW_OFFSET_Y, "イベント");
        apdat_.DrawBox(g, 9, 22, 204, 179);
        resEvent_.DrawSeb(g, 21, 30, RESEVENT_SEB_BACK);
        if (!done)
        {
            // The scene darkens over 80 updates, about as long as the first three steps together.
            // It goes by update_, because frame_ restarts with each step.
            Lib.FillAlpha(g, true, Palette.Sumi[0], 21, 30, 180, 80, Graph.Easing(0, 96, 80, update_, 0));
        }
        var doctor = apdat_.resWindow_.seb[RESWINDOW_SEB_DR_RAMEN_WAIT];
        apdat_.resWindow_.DrawSeb(
            g, 175, 108, happy ? RESWINDOW_SEB_DR_RAMEN_HAPPY : RESWINDOW_SEB_DR_RAMEN_WAIT, happy ? 0 : loopCounter_ / 4 % doctor.Length);
        // The order of the result cases matters: the sorry balloon stays, while the one for a find
        // goes after 16 frames.
        int balloon = processStep_ switch
        {
            ANALYSIS_LOOK => BALLOON_CURIOUS,
            ANALYSIS_THINK when frame_ < 20 => BALLOON_THINKS,
            ANALYSIS_RESULT when !happy => BALLOON_SORRY,
            ANALYSIS_RESULT when frame_ < 16 => BALLOON_FOUND,
            _ => -1,
        };
        if (balloon >= 0)
        {
            BalloonData.DrawFukidashi(g, balloon, 168, 66);
        }
        if (done)
        {
            DrawAnalysisResult(g);
            return;
        }
        DrawAnalysedBowls(g);
        if (processStep_ == ANALYSIS_FLASH)
        {
            int length = apdat_.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT);
            // Counting down from the last frame plays the effect backwards.
            Lib.DrawScaleSeb(g, apdat_.resEffect_, 92, 72, RESEFFECT_SEB_GET_EFFECT, length - frame_, 2);
        }
    }

    /// <summary>The bowl sways; under the doctor's eyes it becomes many.</summary>
    private void DrawAnalysedBowls(Graphics g)
    {
        int copies = processStep_ < ANALYSIS_COPY ? 1 : processStep_ == ANALYSIS_COPY ? Graph.Easing(1, 10, 20, frame_, 0) : 10;
        for (int i = 0; i < copies; i++)
        {
            // Copies fan out to both sides in turn: index 3 stands at -9, index 4 at 12. Each
            // sways 36 further on in phase, so the ten are spread over a full turn of 360.
            int spread = i * 3 * (i % 2 == 0 ? 1 : -1), sway = (int)(4 * Lib.Sin(6 * loopCounter_ + 36 * i));
            if (i > 1)
            {
                g.SetRenderMode(Graphics.OP_ADD, 24, 255);
            }
            g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
            g.BeginLocalCoordination(92 + spread, 50 + sway);
            ramenRecipe_.Draw(g, 0, 90);
            g.EndLocalCoordination();
            g.PopMatrix();
            // Undoes the additive mode set from the third copy on, before anything else is drawn.
            Lib.ClearAlpha(g);
        }
    }

    private void DrawAnalysisResult(Graphics g)
    {
        // The flight takes 16 frames (16 * 256 = 4096), so it is over before RESULT_REST lets a
        // press close the screen.
        int way = Math.Min(frame_ * 256, 4096), y = Lib.Bezier(75, 20, 62, way);
        for (int i = 0; i < wonItems_.Count; i++)
        {
            // Icons end 22 apart, in a row centred on 92: three of them land at 59, 81 and 103.
            wonItems_[i].DrawIcon(g, Lib.Bezier(80, 80, 92 - 11 * wonItems_.Count + 22 * i, way), y);
        }
        if (won_ > 0)
        {
            if (mode_ == ANALYSIS_POINTS)
            {
                apdat_.player_.DrawResearchIcon(g, 66, y);
            }
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_LARGE, won_, 86, y + 2);
        }
        apdat_.DrawEffect(g, 92, 72, resultEffect_, frame_);
        // The text is uncovered from the top by 3 pixels a frame and is fully open at frame 28.
        g.ClipRect(13, 113, 196, Math.Min(3 * frame_, 84), true);
        TextLayout.Draw(
            g, eventText_, 13, 113, 196, 82, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        g.PopClip();
        if (frame_ > RESULT_REST)
        {
            apdat_.resCom_.DrawSeb(g, 200, 186, RESCOM_SEB_PUSH_BLINK);
        }
    }
}
