/*
 * Presents the day's news in steps counted by processStep_: a band opens, the banner flies in, it
 * rests, and then it waits for a key. The first three steps run by frame_ alone and take no input.
 * One press then leads to the list of lines, and another press closes the screen. A tap is turned
 * into the select key, so touch and keys take the same path.
 */
namespace form;

/// <summary>Today's news: a banner flies in, and behind it the lines to read.</summary>
public partial class SubForm2
{
    /// <summary>
    /// Step 2 has no name: the banner has arrived and stands still for NOTICE_STEP frames before
    /// input counts.
    /// </summary>
    private const int NOTICE_OPENS = 0, NOTICE_FLIES_IN = 1, NOTICE_WAITS = 3, NOTICE_READS = 4;

    private const int NOTICE_STEP = 11, NOTICE_ROW = 13, NOTICE_ROWS = 10, BANNER_WIDTH = 171, BAND_HEIGHT = 60;

    /// <summary>
    /// weekdays_ starts with Sunday because DAY_OF_WEEK counts from 1 for Sunday. The order of
    /// daytimes_ must match the numbers from Notice.GetTimeZone.
    /// </summary>
    private static readonly string[] weekdays_ = ["日曜", "月曜", "火曜", "水曜", "木曜", "金曜", "土曜"], daytimes_ = ["朝", "夕", "夜"];

    private static readonly Font noticeFont_ = new() { size_ = 10, usedSize_ = 10 };

    internal static readonly Screen noticeScreen_ = new Screen<SubForm2>(TYPE_NOTICE)
    {
        Init = form =>
        {
            form.newsHeadLine_ = GetDateLine(apdat_.GetCalendar(apdat_.player_.GetTime() * 1000));
            form.NewsBannerActive();
        },
        Update = form => form.ProNotice(), Draw = (form, g) => form.DrawNotice(g),
        Tap = (form, _, _) => form.canvas_.KeyClick(Canvas.KEY_SELECT),
    };

    private string[] notices_;

    /// <param name="notices">Line by line.</param>
    public static SubForm2 CreateNotice(string[] notices) => new(TYPE_NOTICE) { notices_ = notices };

    /// <summary>Month, day, weekday and part of the day.</summary>
    public static string GetDateLine(JCalendar now)
    {
        string weekday = weekdays_[now.Get(JCalendar.DAY_OF_WEEK) - 1];
        // MONTH counts from 0, so 2 is shown as 3月.
        string date = LT("<0>月<1>日", $"{now.Get(JCalendar.MONTH) + 1}\t{now.Get(JCalendar.DATE)}");
        // Japanese keeps only the first character of the weekday, 日 from 日曜; other languages show
        // the whole translated word.
        return $"{date}({(Jp() ? weekday[..1] : LT(weekday))}) {LT(daytimes_[Notice.GetTimeZone(now.Get(JCalendar.HOUR_OF_DAY))])}";
    }

    private bool ProNotice()
    {
        formMan_.DrawAllForms();
        NewsBannerRun();
        if (update_ == 1)
        {
            apdat_.PlaySe(RESSND_SE_PINGPONG);
        }
        // Each step lasts 11 updates, so keys are first heeded after 3 * 11 = 33. frame_ starts
        // again from 0 for the next step.
        if (processStep_ < NOTICE_WAITS)
        {
            if (++frame_ >= NOTICE_STEP)
            {
                (processStep_, frame_) = (processStep_ + 1, 0);
            }
            return true;
        }
        bool leaves = IsPushSelect || IsPushBack;
        // The press that ends the waiting is used up here. Closing lies in another branch, so the
        // same press cannot also skip the list.
        if (processStep_ == NOTICE_WAITS)
        {
            processStep_ += leaves ? 1 : 0;
        }
        else if (leaves)
        {
            Pop();
        }
        else
        {
            SlipScrollControl(notices_.Length, NOTICE_ROWS, NOTICE_ROW);
        }
        return true;
    }

    private void DrawNotice(Graphics g)
    {
        int width = view_.GetGameWidth(), middle = view_.GetGameHeight() / 2 + WINDOW_OFFSET_Y;
        // Touch is offered only once the update heeds it.
        if (processStep_ >= NOTICE_WAITS)
        {
            view_.AddTouch(GameView.ID_KEYCLICK);
        }
        if (processStep_ == NOTICE_READS)
        {
            DrawNoticeList(g);
            return;
        }
        bool opens = processStep_ == NOTICE_OPENS;
        // While opening, the band grows from 1 pixel to full size in both directions; afterwards
        // it keeps that size.
        int w = opens ? Graph.Easing(1, width, NOTICE_STEP, frame_, 80) : width;
        int h = opens ? Graph.Easing(1, BAND_HEIGHT, NOTICE_STEP, frame_, 80) : BAND_HEIGHT;
        Lib.FillAlpha(g, true, Palette.Indigo[1], (width - w) / 2, middle - h / 2, w, h, 200);
        if (!opens)
        {
            // frame_ runs from 0 to 10 within a step, so the length is NOTICE_STEP - 1 and the
            // banner reaches its place on the last frame. In the later steps the offset is 0.
            int way = processStep_ == NOTICE_FLIES_IN ? Graph.Easing(width, 0, NOTICE_STEP - 1, frame_, 100) : 0;
            DrawReceiveNotice(g, (width - BANNER_WIDTH) / 2 + way, middle - 17);
        }
    }

    /// <summary>The banner, 171 by 34.</summary>
    private static void DrawReceiveNotice(Graphics g, int x, int y)
    {
        Lib.DrawTag(g, x, y, BANNER_WIDTH, 34, Palette.Amber);
        apdat_.resWindow_.DrawSeb(g, x + 4, y + 3, RESWINDOW_SEB_NOTICE_BUNTING_L);
        apdat_.resWindow_.DrawSeb(g, x + 132, y + 3, RESWINDOW_SEB_NOTICE_BUNTING_R);
        DrawBold(g, "今日のお知らせ", x + 38, y + 2, 95, 28, AppData.COLOR_FONT_BLACK);
    }

    private void DrawNoticeList(Graphics g)
    {
        DrawWindow(g, 204, 192, 0, WINDOW_OFFSET_Y, "お知らせ");
        DrawMiddle(g, newsHeadLine_, 10, 20, 184, 14, AppData.COLOR_FONT_BLACK);
        apdat_.DrawBox(g, 9, 36, 186, 146);
        g.PushFont(noticeFont_);
        foreach (var (row, top) in DrawRows(g, 12, 42, 178, NOTICE_ROWS * NOTICE_ROW, NOTICE_ROW, notices_.Length, NOTICE_ROWS))
        {
            DrawMiddle(g, notices_[row], 14, top, 174, NOTICE_ROW, AppData.COLOR_FONT_BLACK);
        }
        g.PopFont();
    }
}
