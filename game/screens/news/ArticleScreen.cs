namespace form;

/// <summary>An article of the newspaper, or a cooking tip. A click anywhere turns the page.</summary>
/// <param name="title">The heading of tips.</param>
/// <param name="date">When it was published.</param>
/// <param name="isNew">It comes fresh from the press.</param>
/// <param name="number">Of the article or tip.</param>
/// <param name="article">Without one it is a tip.</param>
internal sealed class ArticleScreen(string headline, string text, string title = "", string date = "", bool isNew = false, int number = 0, News? article = null) : Screen(SubForm.TYPE_NEWS)
{
    private const int REST = 10, HEADLINE = 40, PHOTOGRAPH = 78, PHOTOGRAPH_WIDTH = 186, SPACE = 6, SPEED = 3000, STREET = 67, SUBJECT = 147;

    private static readonly int[] places_ = [92, 108, 124, 140, 156, 172];

    private TextLayout layout_ = new();
    private Customer[] queue_ = [];
    private int page_, pages_ = 1;

    private Speaker? subject_;

    /// <param name="arg">What stands in the article's &lt;0&gt;.</param>
    public static ArticleScreen Of(News article, string arg, bool isNew = true) =>
        new(article.headLine_, Hub.Replace(LT(article.text_), arg), date: article.GetDateInLines(), isNew: isNew, number: article.id_, article: article);

    public static ArticleScreen Of(Topics tip) => new(tip.headLine_, tip.text_, tip.type_ == 0 ? "製麺の極意" : "スープ作りの極意", number: tip.id_);

    private static int Line => Letters.Words.size_ + SPACE;

    protected override void Begin()
    {
        if (article is { photograph_: 0 })
        {
            Customer[] guests = [.. Hub.player_.GetPrefecture().GetEnableCustomer()];
            queue_ = [.. Enumerable.Range(number, Math.Min(guests.Length, places_.Length)).Select(i => guests[i % guests.Length])];
        }
        subject_ = article is { who_: >= 0 } ? new(Talk.TYPE_CUSTOMER, article.who_) : null;
    }

    protected override void End()
    {
        if (article != null)
        {
            // Among the old papers it is none that waits to be read.
            article.new_ = 1;
        }
    }

    protected override void Announce()
    {
        if (isNew)
        {
            Hub.PlaySe(RESSND_SE_PINGPONG);
        }
        else
        {
            base.Announce();
        }
    }

    protected override void Update()
    {
        if (Form.update_ <= REST)
        {
            return;
        }
        int turn = (Pressed(Canvas.KEY_RIGHT) ? 1 : 0) - (Pressed(Canvas.KEY_LEFT) ? 1 : 0);
        page_ = Math.Clamp(page_ + turn, 0, pages_ - 1);
        if (Back || Enter && ++page_ >= pages_)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        Area page;
        if (article != null)
        {
            page = PaperPage.Draw(Desk(g), date);
            PaperPage.Headline(page.Top(HEADLINE, out page), headline);
            DrawPhotograph(page.Top(PHOTOGRAPH, out page), article);
            PaperPage.Rule(page.Inset(0, 6, 0, 0).Top(1));
            PaperPage.Notices(page.Bottom(PaperPage.NOTICES, out page), number);
            page = page.Inset(0, 14, 0, 16);
        }
        else
        {
            page = Window(g, title);
            page.Top(Area.ROW, out page).Text(headline, letters: Letters.Figures);
            page.Top(1, out page).Fill(Palette.Indigo[2]);
            page = TopicPicture.DrawLarge(page.Inset(0, 8, 0, 0), RESNEWS_TIP, number).Inset(0, 10, 4, 16);
        }
        Write(page);
        layout_.Draw(g, page.X, page.Y, Math.Min(page_, pages_ - 1) * Fitting(page));
        if (article == null && pages_ == 1)
        {
            page.Inset(2, layout_.GetHeight() + 2 * SPACE, -2, -16).Corner();
        }
        if (page_ + 1 < pages_)
        {
            Hub.resCom_.DrawSeb(g, page.X + page.Width - 8, page.Y + page.Height, RESCOM_SEB_PUSH_BLINK);
        }
        GameView.GetInstance().AddTouch(GameView.ID_KEYCLICK);
    }

    /// <summary>The height of the lines that fit on a page.</summary>
    private static int Fitting(Area page) => page.Height / Line * Line;

    /// <summary>Lays the text out when its place has another size than before.</summary>
    private void Write(Area page)
    {
        if (layout_.GetRenderingWidth() == page.Width && layout_.GetRenderingHeight() == Fitting(page))
        {
            return;
        }
        layout_ = new();
        layout_.SetFont(Letters.Words);
        layout_.SetSize(page.Width, Fitting(page));
        layout_.SetSpeed(SPEED);
        layout_.SetColor(Palette.Sumi[0]);
        layout_.SetLineSpace(SPACE);
        layout_.SetText(text);
        layout_.Flush();
        pages_ = Math.Max((layout_.GetHeight() + Fitting(page) - 1) / Fitting(page), 1);
    }

    /// <summary>What the article is about and who is in it, in the season's weather. The shop has its queue, and not always the same people first.</summary>
    private void DrawPhotograph(Area place, News article)
    {
        place.Clip();
        int left = place.X + (place.Width - PHOTOGRAPH_WIDTH) / 2;
        Hub.resNews_.DrawSeb(place.G, left, place.Y, RESNEWS_PHOTOGRAPH, article.photograph_);
        for (int i = 0; i < queue_.Length; i++)
        {
            queue_[i].Draw(place.G, left + places_[i], place.Y + STREET + 5 + i % 2 * 2, RESBODY_SEB_WAIT_DOWN, 0, null);
        }
        subject_?.Draw(place.G, left + SUBJECT, place.Y + place.Height + 4, Form.loopCounter_);
        if (article.month_ >= 0)
        {
            SeasonDrift.Draw(place.G, place, 0, 0, AppData.GetSeason(article.month_), 0, Form.loopCounter_);
        }
        place.G.PopClip();
        place.Outline(Palette.Sumi[0]);
    }
}
