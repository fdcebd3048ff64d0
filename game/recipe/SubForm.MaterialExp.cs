/*
 * Runs the screens that hand the experience in value1_ to the materials of ramenRecipe_.
 * ProAddAllExp moves processStep_ on and DrawAddAllExp draws whatever that step needs; both share
 * frame_, which ShowGains restarts with each step. NextGains loads one half of the bowl into
 * materialGains_, AddMaterialExp pays it out frame by frame, and ProGrowth goes through the
 * materials in grown_ one at a time. Then the step returns to ADD_ALL_EXP_CHECK for the other
 * half, and the form closes when none is left.
 */
namespace form;

/// <summary>What a new bowl was made of gains experience: first the noodles' materials, then the soup's.</summary>
public partial class SubForm
{
    /// <summary>
    /// The order counts: DrawAddAllExp draws only the window, without cards, for steps below
    /// ADD_ALL_EXP_APPER_MATERIAL.
    /// </summary>
    public const int ADD_ALL_EXP_MANAGE = 0, ADD_ALL_EXP_CHECK = 1, ADD_ALL_EXP_WINDOW_OPEN = 2, ADD_ALL_EXP_APPER_MATERIAL = 3,
        ADD_ALL_EXP_ADD_EXP = 4, ADD_ALL_EXP_LVUP_WINDOW_OPEN = 5, ADD_ALL_EXP_LVUP_CHECK = 6, ADD_ALL_EXP_LOOK_LV = 7;

    private const int WINDOW_FRAMES = 6, GAIN_SLIDE_FRAMES = 8, GAIN_SLIDE_DELAY = 2, GROWTH_FRAMES = 20, GAIN_COLUMN = 86, GAIN_ROW = 32;

    internal static readonly Screen materialExpScreen_ = new Screen<SubForm>(TYPE_ADD_ALL_EXP)
    {
        Update = form => form.ProAddAllExp(), Draw = (form, g) => form.DrawAddAllExp(g),
    };

    /// <summary>
    /// The half of the bowl now on show. It is empty until NextGains has run, and DrawAddAllExp
    /// then draws no window.
    /// </summary>
    private MaterialGain[] materialGains_ = [];

    /// <summary>Those that have changed with their level; each is shown.</summary>
    private MaterialGain[] grown_ = [];

    /// <summary>A tap goes on.</summary>
    private bool blink_;

    private bool IsConfirmed => apdat_.IsPushSoftLabel(AppData.SOFT_MODORU, Canvas.KEY_SELECT);

    /// <summary>
    /// Each card starts GAIN_SLIDE_DELAY frames after the one before. With 4 materials this gives 8
    /// + 2 * 4 = 16, while the last card (index 3) has already arrived at 6 + 8 = 14.
    /// </summary>
    private int SlideInEnd => GAIN_SLIDE_FRAMES + GAIN_SLIDE_DELAY * materialGains_.Length;

    private bool ProAddAllExp()
    {
        formMan_.DrawAllForms();
        bool confirmed = IsConfirmed;
        frame_++;
        switch (processStep_)
        {
            case ADD_ALL_EXP_MANAGE:
                // The step is moved on before the push, so that ADD_ALL_EXP_CHECK is what runs
                // once the pushed form has closed.
                GoOnTo(ADD_ALL_EXP_CHECK);
                Push(CreateAddExp(value1_));
                break;
            case ADD_ALL_EXP_CHECK:
                return NextGains() || Pop();
            case ADD_ALL_EXP_WINDOW_OPEN when frame_ > WINDOW_FRAMES || confirmed:
                ShowGains(ADD_ALL_EXP_APPER_MATERIAL);
                break;
            case ADD_ALL_EXP_APPER_MATERIAL:
                blink_ = frame_ >= SlideInEnd;
                // The first press only finishes the slide; it takes another, once blink_ is set,
                // to go on.
                if (confirmed && !blink_)
                {
                    frame_ = SlideInEnd;
                }
                else if (confirmed)
                {
                    ShowGains(ADD_ALL_EXP_ADD_EXP);
                }
                break;
            case ADD_ALL_EXP_ADD_EXP:
                AddMaterialExp(confirmed);
                break;
            case ADD_ALL_EXP_LVUP_WINDOW_OPEN when frame_ > WINDOW_FRAMES || confirmed:
                apdat_.PlaySe(RESSND_SE_DENKYU);
                ShowGains(ADD_ALL_EXP_LVUP_CHECK);
                break;
            case ADD_ALL_EXP_LVUP_CHECK:
                ProGrowth(confirmed);
                break;
            case ADD_ALL_EXP_LOOK_LV:
                blink_ = true;
                if (confirmed)
                {
                    ShowGains(ADD_ALL_EXP_CHECK);
                }
                break;
        }
        return true;
    }

    private void ShowGains(int step)
    {
        GoOnTo(step);
        (frame_, blink_) = (0, false);
    }

    /// <summary>Takes the next half of the bowl that was made by hand; false after the last one.</summary>
    private bool NextGains()
    {
        materialGains_ = [];
        // value2_ is the half to try next: 0 noodles, 1 soup. A half without gains is skipped, and
        // value2_ has already moved past the half that is found, so the next call goes on behind
        // it. With no noodle gains it runs 0, 1, 2 in a single call; at 2 nothing is left and the
        // caller pops.
        for (; materialGains_.Length == 0 && value2_ < 2; value2_++)
        {
            materialGains_ = value2_ == 0 ? MaterialGain.OfNoodles(ramenRecipe_, value1_) : MaterialGain.OfSoup(ramenRecipe_, value1_);
        }
        ShowGains(ADD_ALL_EXP_WINDOW_OPEN);
        return materialGains_.Length > 0;
    }

    private void AddMaterialExp(bool confirmed)
    {
        if (frame_ > MaterialGain.FRAMES)
        {
            blink_ = true;
            if (confirmed)
            {
                (grown_, focus_) = ([.. materialGains_.Where(gain => gain.HasGrown)], 0);
                ShowGains(grown_.Length > 0 ? ADD_ALL_EXP_LVUP_WINDOW_OPEN : ADD_ALL_EXP_LOOK_LV);
            }
            return;
        }
        // Each gain must get every frame from 1 to MaterialGain.FRAMES once, in order. Without a
        // press the loop runs once; a press at frame 5 runs 5 up to FRAMES in one go, so nothing
        // is lost by skipping.
        for (int last = confirmed ? MaterialGain.FRAMES : frame_; frame_ <= last; frame_++)
        {
            Array.ForEach(materialGains_, gain => gain.Add(frame_));
        }
        // The loop leaves frame_ one too high. Taken back, it stands on the last frame added, and
        // the next update's increment moves to the following one or past the end.
        frame_--;
    }

    private void ProGrowth(bool confirmed)
    {
        blink_ = frame_ > GROWTH_FRAMES;
        // An early press sets frame_ to its end value, where all figures have arrived; the next
        // update then sets blink_. Only a later press raises focus_, and the next material starts
        // at frame 0 in the window that is already open.
        if (confirmed && !blink_)
        {
            frame_ = GROWTH_FRAMES;
        }
        else if (confirmed && ++focus_ < grown_.Length)
        {
            ShowGains(ADD_ALL_EXP_LVUP_CHECK);
        }
        else if (confirmed)
        {
            ShowGains(ADD_ALL_EXP_LOOK_LV);
        }
    }

    private void DrawAddAllExp(Graphics g)
    {
        view_.AddTouch(GameView.ID_KEYCLICK);
        if (materialGains_.Length == 0)
        {
            return;
        }
        // Gains above value1_ count as a bonus, judged by the first material. With value1_ 100 and
        // a gain of 150 the title shows 100+50.
        bool soup = materialGains_[0].Material is SoupMaterial, bonus = materialGains_[0].Experience > value1_;
        int height = soup ? 157 : 66;
        string title = bonus ? LT("経験値<0>+<1>ゲット!", Comma(value1_) + '\t' + Comma(materialGains_[0].Experience - value1_)) : LT("経験値<0>ゲット!", Comma(value1_));
        int opened = processStep_ == ADD_ALL_EXP_WINDOW_OPEN ? frame_ : WINDOW_FRAMES;
        int[] corner = DrawMoveWindow(g, title, WINDOW_OFFSET_Y, 190, height, opened, WINDOW_FRAMES, false);
        if (processStep_ < ADD_ALL_EXP_APPER_MATERIAL)
        {
            return;
        }
        g.PushOrigin(corner[0], corner[1], false);
        apdat_.DrawBox(g, 5, 14, 180, height - 19);
        // Soup cards fill columns of four: index 5 goes to column 1, row 1, so x 86 and y 32.
        // Noodle cards stand side by side in one row, which is why their window is lower.
        for (int i = 0; i < materialGains_.Length; i++)
        {
            DrawMaterialGain(g, materialGains_[i], i, soup ? i / 4 * GAIN_COLUMN : i * GAIN_COLUMN, soup ? i % 4 * GAIN_ROW : 0);
        }
        if (bonus)
        {
            apdat_.resCom_.DrawSeb(g, 95, -20, RESCOM_SEB_BONUS_WEEKLY);
        }
        if (blink_ && processStep_ != ADD_ALL_EXP_LVUP_CHECK && loopCounter_ / 8 % 2 == 0)
        {
            apdat_.resCom_.DrawSeb(g, 178, height - 9, RESCOM_SEB_NEXT_ARROW, 3);
        }
        g.PopOrigin();
        if (processStep_ is ADD_ALL_EXP_LVUP_WINDOW_OPEN or ADD_ALL_EXP_LVUP_CHECK)
        {
            DrawGrowth(g, grown_[Math.Min(focus_, grown_.Length - 1)]);
        }
    }

    private void DrawMaterialGain(Graphics g, MaterialGain gain, int index, int x, int y)
    {
        var material = gain.Material;
        int frame = processStep_ == ADD_ALL_EXP_APPER_MATERIAL ? Math.Max(frame_ - GAIN_SLIDE_DELAY * index, 0) : GAIN_SLIDE_FRAMES;
        int left = x + 10 + Graph.Easing(-60, 0, GAIN_SLIDE_FRAMES, frame, 80);
        // The picture's clip is nested in that of the box, hence two PopClip calls. A card sliding
        // in from the left stays hidden outside the box.
        g.ClipRect(8, 17, 174, 134, true);
        g.FillRect(left, y + 20, 30, 30, Palette.Indigo[4]);
        g.ClipRect(left, y + 20, 30, 30, true);
        material.DrawCenter(g, left, y + 20, 30, 30);
        g.PopClip();
        g.PopClip();
        g.ClipRect(x + 41, y + 20, 52, 32, true);
        DrawGainFigures(g, gain, x + 41 + Graph.Easing(-50, 0, GAIN_SLIDE_FRAMES, frame, 80), y);
        g.PopClip();
    }

    private void DrawGainFigures(Graphics g, MaterialGain gain, int x, int y)
    {
        var material = gain.Material;
        if (processStep_ == ADD_ALL_EXP_LOOK_LV)
        {
            apdat_.resWindow_.DrawSeb(g, x + 2, y + 30, RESWINDOW_SEB_LV);
            apdat_.DrawNumImage(g, gain.Levels > 0 ? RESCOM_SEB_NUM_BLUE : RESCOM_SEB_NUM_YELLOW_2, material.lv_, x + 24, y + 30);
            return;
        }
        // Above the bar stands the experience gained while the cards slide in, and from then on
        // what is still missing for the next level. A material at its highest level shows MAX
        // instead.
        if (material.IsLvMax())
        {
            apdat_.resCom_.DrawSeb(g, x + 10, y + 28, RESCOM_SEB_MAX);
        }
        else if (processStep_ == ADD_ALL_EXP_APPER_MATERIAL)
        {
            Lib.DrawCommaNum(g, gain.Experience, x + 49, y + 28, Graphics.ANCHOR_RIGHT, Lib.YES, Lib.NO);
        }
        else
        {
            Lib.DrawCommaNum(g, material.GetNextExp(), x + 49, y + 28, Graphics.ANCHOR_RIGHT, Lib.NO, Lib.NO);
        }
        g.FillRect(x + 2, y + 42, 48, 6, Palette.Sumi[0]);
        g.FillRect(x + 3, y + 43, 46 * material.GetNextExpRatio() / 100, 4, Palette.Amber[2]);
        if (gain.Levels > 0 && loopCounter_ / 8 % 2 == 0)
        {
            apdat_.resCom_.DrawSeb(g, x + 3, y + 28, RESCOM_SEB_UP_DOWN);
        }
    }

    /// <summary>What has changed with a material's level.</summary>
    private void DrawGrowth(Graphics g, MaterialGain gain)
    {
        bool open = processStep_ == ADD_ALL_EXP_LVUP_CHECK;
        int[] corner = DrawMoveWindow(
            g, gain.Material.GetName(), WINDOW_OFFSET_Y, 190, 109, open ? WINDOW_FRAMES : frame_, WINDOW_FRAMES, false, 1);
        if (!open)
        {
            return;
        }
        // Two labels share a row, and an odd one gets its own. Up to 6 labels make 3 rows, 20
        // apart; 7 make 4 rows, which are set 14 apart and start higher to fit the box.
        int lv = gain.Material.lv_, rows = (gain.Labels.Length + 1) / 2, step = rows > 3 ? 14 : 20;
        g.PushOrigin(corner[0], corner[1], false);
        apdat_.DrawBox(g, 6, 14, 178, 89);
        // lv_ already holds the new level, so the old one is worked out: at level 5 with 2 levels
        // gained it reads 3 → 5.
        DrawMiddle(g, LT("LV <0> → <1>になった", $"{lv - gain.Levels}\t{lv}"), 8, 18, 174, 14, AppData.COLOR_FONT_BLACK);
        for (int i = 0; i < gain.Labels.Length; i++)
        {
            int x = 11 + i % 2 * 86, y = (rows > 3 ? 33 : 39) + i / 2 * step, change = gain.GetChange(i);
            TextLayout.Draw(
                g, gain.Labels[i], x, y, 48, 13, change == 0 ? Palette.Stone[2] : AppData.COLOR_FONT_BROWN, 0,
                Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE, false);
            if (change != 0)
            {
                // Figures rise from 20, 40, 60 and more pixels below and all arrive at
                // GROWTH_FRAMES. The clip is 13 high, so those with further to go come into sight
                // later.
                int rise = Graph.Easing(GROWTH_FRAMES * (i + 1), 0, GROWTH_FRAMES, frame_, 80);
                g.ClipRect(x + 48, y, 34, 13, true);
                Lib.DrawCommaNum(g, change, x + 80, y + 2 + rise, Graphics.ANCHOR_RIGHT, Lib.YES, Lib.NO);
                g.PopClip();
            }
        }
        if (blink_)
        {
            apdat_.resCom_.DrawSeb(g, 176, 94, RESCOM_SEB_PUSH_BLINK);
        }
        g.PopOrigin();
    }
}
