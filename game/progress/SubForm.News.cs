namespace form;

/// <summary>The newspaper and the cooking tips: an article to read, and the list of all of them.</summary>
public partial class SubForm
{
    public const int NEWS_HISTORY_MODE_NEWS = 0, NEWS_HISTORY_MODE_NOODLES = 1, NEWS_HISTORY_MODE_SOUP = 2;

    private const int NEWS_LINES = 6, NEWS_LINE = 18, NEWS_STEP_FRAMES = 10;

    /// <summary>A new issue slides in, and waits to be opened.</summary>
    private const int NEWS_SLIDES = 1, NEWS_WAITS = 3, NEWS_IS_READ = 4;

    internal static readonly Screen
        newsScreen_ = new Screen<SubForm>(TYPE_NEWS)
        {
            Init = form => form.InitNews(), Update = form => form.ProNews(), Draw = (form, g) => form.DrawNews(g),
        },
        newsHistoryScreen_ = new Screen<SubForm>(TYPE_NEWS_HISTORY)
        {
            Init = form => form.InitNewsHistory(), Update = form => form.ProNewsHistory(), Draw = (form, g) => form.DrawNewsHistory(g),
            Finish = form => Array.ForEach(apdat_.newsList_, article => article.new_ = article.newDelete_ == 0 ? Lib.NO : article.new_),
        };

    private static readonly string[] newsTitles_ = ["ヌボラ麺会報", "製麺の極意", "スープ作りの極意"];

    /// <summary>The articles or tips of the list.</summary>
    private News[] articles_ = [];
    private Topics[] tips_ = [];

    public string newsHeadLine_;

    /// <summary>A text that writes itself in a box.</summary>
    /// <param name="speed">1000 writes 20 letters a second.</param>
    public static TextLayout CreateTextLayout(int width, int height, int speed, int color, int lineSpace, string text = null)
    {
        var layout = new TextLayout();
        layout.SetSize(width, height);
        layout.SetSpeed(speed);
        layout.SetColor(color);
        layout.SetLineSpace(lineSpace);
        layout.SetText(text);
        return layout;
    }

    /// <param name="arg">What stands in the article's &lt;0&gt;.</param>
    /// <param name="mode">1: an old issue, which is open at once.</param>
    public static SubForm MakeNews(int id, string arg, int mode = 0)
    {
        var article = apdat_.newsList_[id];
        return new(TYPE_NEWS)
        {
            text_ = apdat_.Replace(LT(article.text_), arg), newsHeadLine_ = article.headLine_, processStep_ = mode == 1 ? NEWS_IS_READ : 0,
        };
    }

    public static SubForm CreateTopics(Topics tip) =>
        new(TYPE_NEWS) { mode_ = tip.type_ + 1, text_ = tip.text_, newsHeadLine_ = tip.headLine_, processStep_ = NEWS_IS_READ };

    public static SubForm CreateNoodlesTopicList() => new(TYPE_NEWS_HISTORY) { mode_ = NEWS_HISTORY_MODE_NOODLES };

    public static SubForm CreateSoupTopicsList() => new(TYPE_NEWS_HISTORY) { mode_ = NEWS_HISTORY_MODE_SOUP };

    private void InitNews()
    {
        textLay_ = CreateTextLayout(160, NEWS_LINES * NEWS_LINE, 3000, AppData.COLOR_FONT_BLACK, 6, text_);
        textLay_.Flush();
        pagesNum_ = Math.Max((textLay_.GetHeight() + 5) / NEWS_LINE + NEWS_LINES - 1, NEWS_LINES) / NEWS_LINES;
        if (processStep_ != NEWS_IS_READ)
        {
            apdat_.PlaySe(RESSND_SE_PINGPONG);
        }
    }

    private bool ProNews()
    {
        formMan_.DrawAllForms();
        frame_++;
        if (processStep_ < NEWS_WAITS)
        {
            if (frame_ > NEWS_STEP_FRAMES)
            {
                (processStep_, frame_) = (processStep_ + 1, 0);
            }
            return true;
        }
        if (processStep_ == NEWS_WAITS)
        {
            processStep_ += IsPushSelect || IsPushBack ? 1 : 0;
            return true;
        }
        int turn = (IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0);
        page_ = (page_ + turn + pagesNum_) % pagesNum_;
        return !IsPushBack && (!IsPushSelect || ++page_ < pagesNum_) || Pop();
    }

    private void DrawNews(Graphics g)
    {
        view_.AddTouch(GameView.ID_KEYCLICK);
        if (processStep_ != NEWS_IS_READ)
        {
            DrawNewIssue(g);
            return;
        }
        int page = Math.Min(page_, pagesNum_ - 1);
        DrawWindow(g, 200, 189, 0, WINDOW_OFFSET_Y, newsTitles_[mode_], page, pagesNum_);
        apdat_.resWindow_.DrawSeb(g, 6, 23, RESWINDOW_SEB_HEAD_LINE, mode_ == 0 ? 0 : 1);
        DrawMiddle(g, newsHeadLine_, 38, 25, 150, 24, AppData.COLOR_FONT_BLACK);
        apdat_.DrawBox(g, 8, 56, 184, 124);
        textLay_.Draw(g, 20, 65, page * NEWS_LINES * NEWS_LINE);
    }

    /// <summary>The new issue comes in on a ribbon.</summary>
    private void DrawNewIssue(Graphics g)
    {
        int width = view_.GetGameWidth(), middle = view_.GetGameHeight() / 2 + WINDOW_OFFSET_Y;
        int height = processStep_ == 0 ? Graph.Easing(1, 60, NEWS_STEP_FRAMES, frame_, 80) : 60;
        Lib.FillAlpha(g, Palette.Leaf[3], 0, middle - height / 2, width, height, 160);
        if (processStep_ >= NEWS_SLIDES)
        {
            int slide = processStep_ == NEWS_SLIDES ? Graph.Easing(150, -90, NEWS_STEP_FRAMES, frame_, 80) : -90;
            DrawReceivedNews(g, width / 2 + slide, middle - 21, frame_, processStep_ == NEWS_WAITS);
        }
    }

    public static void DrawReceivedNews(Graphics g, int x, int y, int frame, bool blink)
    {
        apdat_.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_NEWS_ITEM);
        DrawMiddle(g, "ラーメン会報<br>最新号到着", x + 6, y + 5, 138, 32, AppData.COLOR_FONT_BLACK, 2);
        if (blink && frame / 12 % 2 == 0)
        {
            apdat_.resCom_.DrawSeb(g, x + 164, y + 30, RESCOM_SEB_PUSH_BLINK);
        }
    }

    private int NewsRows => mode_ == NEWS_HISTORY_MODE_NEWS ? articles_.Length : tips_.Length;

    private void InitNewsHistory()
    {
        Array.ForEach(apdat_.newsList_, article => article.newDelete_ = 1);
        articles_ = [.. Lib.Sort(true, [.. apdat_.newsList_.Where(article => article.find_ == 0)], article => article.DateWeight())];
        tips_ = [.. apdat_.topicsList_.Where(tip => tip.type_ + 1 == mode_)];
    }

    private bool ProNewsHistory()
    {
        formMan_.DrawAllForms();
        if (NewsRows == 0)
        {
            Pop();
            return Push(mode_ == NEWS_HISTORY_MODE_NEWS ? "過去の新聞はありません" : "記事はありません");
        }
        SlipScrollControl(NewsRows, 5, 22);
        if (IsPushSelect)
        {
            return Push(mode_ != NEWS_HISTORY_MODE_NEWS ? CreateTopics(tips_[select_])
                : MakeNews(articles_[select_].id_, articles_[select_].reprace_, 1));
        }
        return !IsPushBack || Pop();
    }

    private void DrawNewsHistory(Graphics g)
    {
        bool news = mode_ == NEWS_HISTORY_MODE_NEWS;
        DrawWindow(g, 222, 164, 0, WINDOW_OFFSET_Y, news ? "過去の新聞" : newsTitles_[mode_]);
        if (news)
        {
            g.DrawString2("見出し", 20, 23, 0, AppData.COLOR_FONT_BLUE);
            g.DrawString2("発行日", 204, 23, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLUE);
        }
        else
        {
            DrawMiddle(g, "これが極意だ!!", 10, 22, 202, 15, AppData.COLOR_FONT_BLUE);
        }
        apdat_.DrawBox(g, 9, 39, 204, 117);
        foreach (var (row, top) in DrawRows(g, -8, 43, 220, 110, 22, NewsRows, 5))
        {
            DrawRow(g, 12, top, 198, row);
            if (!news)
            {
                DrawMiddle(g, tips_[row].headLine_, 16, top + 2, 188, 16, AppData.COLOR_FONT_BLACK);
                continue;
            }
            var article = articles_[row];
            TextLayout.Draw(g, article.headLine_, 18, top + 2, 110, 16, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_MIDDLE, false);
            TextLayout.Draw(
                g, article.GetDate(), 130, top + 2, 74, 16, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE, false);
            DrawNew(g, -6, top + 5, article.new_ == 0);
            article.newDelete_ = 0;
        }
    }
}
