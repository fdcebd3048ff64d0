namespace form;

/// <summary>Medals for everybody who comes back every day, and in a week of celebration.</summary>
public partial class SubForm
{
    private const int BONUS_MAX = 5, BONUS_STEP_FRAMES = 10, WEEK_BONUS = 20;

    /// <summary>A band opens, its title slides in, the medals are counted, they can be taken.</summary>
    private const int BONUS_OPENS = 0, BONUS_TITLE = 1, BONUS_COUNTS = 2, BONUS_READY = 3;

    internal static readonly Screen
        loginScreen_ = new Screen<SubForm>(TYPE_LOGIN_BONUS)
        {
            Update = form => form.ProLoginBonus(), Draw = (form, g) => form.DrawLoginBonus(g), HandOver = form => form.TakeLoginBonus(),
        },
        weekBonusScreen_ = new Screen<SubForm2>(TYPE_PASS_BONUS)
        {
            Update = form => form.ProLoginBonus(), Draw = (form, g) => form.DrawLoginBonus(g), HandOver = form => form.TakeLoginBonus(),
        };

    private (string Title, string Reason, int Medals, int Source) Gift
    {
        get
        {
            int days = apdat_.player_.loginDays_.Get();
            return type_ == TYPE_PASS_BONUS ? ("お祭りウィーク ボーナス", "ありがとう!!", WEEK_BONUS, MyCoin.LOGTYPE_RAVLO)
                : ("毎日起動 ボーナス", LT("<0> 日連続!!", days), GetLoginBonus(days), MyCoin.LOGTYPE_BOOT);
        }
    }

    /// <summary>The bonus of a day of the celebration.</summary>
    public static SubForm2 CreateVeduvWeek() => new(TYPE_PASS_BONUS);

    /// <summary>The medals for so many days in a row.</summary>
    public static int GetLoginBonus(int days) => Math.Min(days / 2 + 1, BONUS_MAX);

    private bool ProLoginBonus()
    {
        formMan_.DrawAllForms();
        if (processStep_ == BONUS_OPENS && frame_ == 0)
        {
            apdat_.PlaySe(RESSND_SE_PINGPONG);
        }
        if (processStep_ < BONUS_READY)
        {
            if (++frame_ > BONUS_STEP_FRAMES)
            {
                (processStep_, frame_) = (processStep_ + 1, 0);
            }
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU, Canvas.KEY_SELECT))
        {
            TakeLoginBonus();
            apdat_.AutoSave();
        }
        return true;
    }

    private void TakeLoginBonus()
    {
        apdat_.player_.AddMedal(Gift.Source, Gift.Medals);
        Pop();
    }

    private void DrawLoginBonus(Graphics g)
    {
        int width = view_.GetGameWidth(), middle = width / 2, y = view_.GetGameHeight() / 2 + WINDOW_OFFSET_Y;
        int opened = processStep_ == BONUS_OPENS ? frame_ : BONUS_STEP_FRAMES;
        int w = Graph.Easing(0, width, BONUS_STEP_FRAMES, opened, 80), h = Graph.Easing(0, 66, BONUS_STEP_FRAMES, opened, 80);
        g.FillRect(middle - w / 2, y - h / 2, w, h, Palette.Amber[1]);
        g.FillRect(middle - w / 2, y - h / 2 + 1, w, h - 2, Palette.Amber[4]);
        if (processStep_ == BONUS_OPENS)
        {
            return;
        }
        int slide = processStep_ == BONUS_TITLE ? Graph.Easing(width, 0, BONUS_STEP_FRAMES, frame_, 100) : 0;
        var (title, reason, bonus, _) = Gift;
        Lib.DrawWide(g, apdat_.resWindow_, RESWINDOW_SEB_WNDTITLE, 14 + slide, y - 48, width - 28);
        g.DrawString2(title, middle + slide, y - 45, Graphics.ANCHOR_CENTER, AppData.COLOR_FONT_WHITE);
        g.DrawString2(reason, middle, y - 27, Graphics.ANCHOR_CENTER, AppData.COLOR_FONT_BROWN);
        DrawExBox(g, middle - 42, y - 12, 84, 20);
        apdat_.resCom_.DrawSeb(g, middle - 34, y - 10, RESCOM_SEB_RESEARCH_POINT_ICON, 1);
        int counted = processStep_ == BONUS_COUNTS ? Graph.Easing(0, bonus, BONUS_STEP_FRAMES, frame_, 100) : processStep_ > BONUS_COUNTS ? bonus : 0;
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_BLUE, counted, middle - 8, y - 7);
        apdat_.resCom_.DrawSeb(g, middle + 8, y - 7, RESCOM_SEB_GET);
        if (processStep_ == BONUS_READY)
        {
            DrawSelectBox(g, "受け取る", middle, y + 11, 84, Graphics.ANCHOR_CENTER, true, true, Click());
            view_.AddTouch(GameView.ID_KEYCLICK);
        }
    }
}
