/*
 * Shows one piece of news in a sliding window and follows it up when the player confirms. Which
 * news it is depends on which of wish_, invest_, prefecture_ and help_ is set; the factories here
 * set one each. SlideIn moves processStep_ from SLIDES_IN to STANDS, and only then does
 * ProInvestEndDialog look at the keys. The update and the drawing test these fields in different
 * orders, so a form should carry just one of them.
 */
namespace form;

/// <summary>A small window slides in: a wish is met, help has come, an investment is built, a prefecture is open.</summary>
public partial class SubForm
{
    private const int SLIDES_IN = 0, STANDS = 1, SLIDE_IN_FRAMES = 10;

    /// <summary>
    /// Balloon numbers for a guest's thanks. One is drawn at random when the form is created and
    /// kept in value1_, so it stays the same from frame to frame.
    /// </summary>
    private static readonly int[] thanksBalloons_ = [31, 29, 41, 42, 44, 45, 46, 59, 62];

    private const int PROFIT_BALLOON = 79;

    private static readonly Font newsFont_ = new() { size_ = 10, usedSize_ = 10 };

    internal static readonly Screen foundScreen_ = new Screen<SubForm>(TYPE_INVEST_END_DIALOG)
    {
        Update = form => form.ProInvestEndDialog(), Draw = (form, g) => form.DrawInvestEndDialog(g),
    };

    /// <summary>
    /// Null unless the news is about a wish. The drawing code tells the kinds apart by such nulls.
    /// </summary>
    public Wish wish_;
    public InvestBuild invest_;

    /// <summary>An investment is built.</summary>
    public static SubForm CreateInvestEndDialog(InvestBuild invest) => new(TYPE_INVEST_END_DIALOG) { invest_ = invest };

    /// <summary>A prefecture where the chain may sell now.</summary>
    public static SubForm CreateFindPrefecture(Prefecture prefecture) => new(TYPE_INVEST_END_DIALOG) { prefecture_ = prefecture };

    /// <summary>A guest got the bowl of a dream.</summary>
    public static SubForm CreateWishComplete(Wish wish) =>
        new(TYPE_INVEST_END_DIALOG) { wish_ = wish, value1_ = thanksBalloons_[Lib.Random(thanksBalloons_.Length)] };

    /// <summary>Answers true once the window stands.</summary>
    private bool SlideIn()
    {
        formMan_.DrawAllForms();
        if (processStep_ == STANDS)
        {
            return true;
        }
        // True only in the first update, since frame_ is raised right below, so the sound plays
        // once.
        if (frame_ == 0)
        {
            apdat_.PlaySe(RESSND_SE_PINGPONG);
        }
        if (++frame_ > SLIDE_IN_FRAMES)
        {
            (processStep_, frame_) = (STANDS, 0);
        }
        // Also the answer of the update that reaches STANDS, so keys count from the next one on.
        return false;
    }

    /// <summary>Moves the origin to the window's corner.</summary>
    private void DrawSlidingWindow(Graphics g, int width, int height, string title)
    {
        // Eases the offset from the game's width down to 0. Once the window stands, frame_ is back
        // at 0 and would put it at the start of the slide, hence the test of the step.
        int slide = processStep_ == SLIDES_IN ? Graph.Easing(view_.GetGameWidth(), 0, SLIDE_IN_FRAMES, frame_, 100) : 0;
        apdat_.DrawWindow(g, width, height, slide, WINDOW_OFFSET_Y / 2, title, true);
        if (processStep_ == STANDS)
        {
            view_.AddTouch(GameView.ID_KEYCLICK);
        }
    }

    private bool ProInvestEndDialog()
    {
        // SlideIn must come first: it moves the animation on, and its false keeps the key from
        // being looked at.
        if (!SlideIn() || !apdat_.IsPushSoftLabel(AppData.SOFT_MODORU, Canvas.KEY_SELECT))
        {
            return true;
        }
        // Goes before the follow-up, so that a pushed screen isn't the one removed. A wish has no
        // follow-up and simply closes.
        Pop();
        if (help_ != null)
        {
            Push(CreateManualPage(help_));
        }
        else if (invest_ != null)
        {
            // Where At finds no event for the investment, nothing more happens.
            apdat_.eventList_.At(invest_.investEndEvent_)?.ExeEvent();
        }
        else if (prefecture_ != null)
        {
            Push(SubForm2.CreateRegion(prefecture_));
        }
        return true;
    }

    private void DrawInvestEndDialog(Graphics g)
    {
        // Has to tell the kinds apart as DrawFound does; with none of the three set it is a page
        // of the manual.
        DrawSlidingWindow(g, 214, 112, wish_ != null ? "お願い" : invest_ != null ? "投資" : prefecture_ != null ? "地域" : "遊び方");
        apdat_.DrawBox(g, 8, 24, 198, 82);
        if (prefecture_ != null)
        {
            apdat_.japanRegionList_[prefecture_.regionID_].Draw(g, 18, 39, true);
            DrawNews(g, LT("販売地域に<br><co=25,25,255><0></co>が<br>追加されました!!", prefecture_.name_));
        }
        else
        {
            Lib.DrawWide(g, apdat_.resWindow_, RESWINDOW_SEB_FOUNDATION_BIG, 14, 29, 72);
            DrawFound(g);
        }
        apdat_.resCom_.DrawSeb(g, 193, 95, RESCOM_SEB_PUSH_BLINK);
    }

    private void DrawFound(Graphics g)
    {
        if (wish_ != null)
        {
            var customer = apdat_.customerList_[wish_.customer_];
            customer.Draw(g, 50, 94, RESBODY_SEB_WAIT_DOWN, apdat_.resBody_.seb[RESBODY_SEB_WAIT_DOWN].GetCurFrame(), null);
            BalloonData.DrawFukidashi(g, value1_, 50, 64);
            DrawNews(g, LT("<0>さんの<br>お願いを<br>達成しました", customer.name_));
        }
        else if (invest_ != null)
        {
            apdat_.resWindow_.DrawSeb(g, 31, 63, RESWINDOW_SEB_INVEST_BOOK);
            BalloonData.DrawFukidashi(g, PROFIT_BALLOON, 49, 60);
            DrawMiddle(g, invest_.name_, 89, 30, 108, 16, AppData.COLOR_FONT_BLUE);
            DrawMiddle(g, "投資が<br>完了しました", 89, 50, 108, 42, AppData.COLOR_FONT_BLACK, 6);
            // The origin is the window's corner and the window is 112 high, so this box hangs 4
            // pixels below it.
            DrawMiniBox(g, 0, 116, 214);
            DrawMiddle(g, "地域住民の所持金がアップしました", 8, 118, 198, 14, AppData.COLOR_FONT_BLACK);
        }
        else
        {
            // Prefectures are drawn by the caller, so what is left here is the news of a manual
            // page.
            Lib.DrawAnchorSeb(g, apdat_.resWindow_, 50, 68, RESWINDOW_SEB_NEWS_ITEM, 0, 1, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
            DrawNews(g, "遊び方が<br>届きました");
        }
    }

    /// <summary>Long names have to stay on one line.</summary>
    private static void DrawNews(Graphics g, string text)
    {
        // The small font must be popped again, or later text would use it too.
        g.PushFont(newsFont_);
        DrawMiddle(g, text, 88, 28, 117, 74, AppData.COLOR_FONT_BLACK, 7);
        g.PopFont();
    }
}
