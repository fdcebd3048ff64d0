namespace form;

/// <summary>
/// The strip of news: on the shelf of a wide view, in the place of the day's figures, or under the upper cloth of an upright one, where windows
/// cover the shelf. It shows a headline, then its text, which passes by if it is long, and goes on to the next item. Its ends lead back and
/// forth, and a click on it shows the text, then opens its page or goes on.
/// </summary>
public sealed class NewsBanner
{
    /// <summary>Repaints in which something slides, and in which it stands.</summary>
    private const int SLIDE = 16, STAND = 90;

    private const int ARROW = 18, ICON = 16, HEIGHT = 19, PASS = 20, UNDER_CLOTH = 48;

    /// <summary>Updates until a text that is too long begins to move, and after it has come to its end.</summary>
    private const int LOOK = 40;

    /// <summary>Keys of the canvas that nothing but touches presses.</summary>
    private const int NEXT = 28, PREV = 29, OPEN = 30;

    private readonly NewsForm news_ = NewsForm.GetInstance();
    private State state_;
    private int recommend_, recommendFrame_, direction_ = 1;

    /// <summary>How much of the text is too much for the strip.</summary>
    private int over_;

    private enum State
    {
        ShowingBanner,
        ScrollingInIntro,
        ShowingIntro,
        ScrollingInBanner,
    }

    private static GameView View => GameView.GetInstance();

    private static Canvas Keys => Canvas.GetInstance();

    private int Next => (recommend_ + direction_ + news_.Count) % news_.Count;

    public void Update()
    {
        bool next = Keys.CheckKeyPulse(1 << NEXT), prev = Keys.CheckKeyPulse(1 << PREV), open = Keys.CheckKeyPulse(1 << OPEN);
        recommendFrame_++;
        switch (state_)
        {
            case State.ShowingBanner or State.ShowingIntro when next || prev:
                direction_ = next ? 1 : -1;
                Go(State.ScrollingInBanner);
                break;
            case State.ShowingBanner when open || recommendFrame_ > STAND:
                Go(State.ScrollingInIntro);
                break;
            case State.ShowingIntro when open && news_.GetUrl(recommend_) is var page and not "":
                Canvas.OpenBrowser(page);
                break;
            case State.ShowingIntro when open || recommendFrame_ > STAND + over_ + LOOK:
                direction_ = 1;
                Go(State.ScrollingInBanner);
                break;
            case State.ScrollingInIntro when recommendFrame_ >= SLIDE:
                Go(State.ShowingIntro);
                break;
            case State.ScrollingInBanner when recommendFrame_ >= SLIDE:
                recommend_ = Next;
                Go(State.ShowingBanner);
                break;
        }
    }

    public void Draw(Graphics g)
    {
        int width = View.GetBottomWidth();
        var slip = new Area(null, g, 3, UNDER_CLOTH, width - 6, HEIGHT);
        if (Desk.IsWide)
        {
            var shelf = new Area(null, g, 0, View.WholeHeight - Desk.KEYS_HEIGHT, width, Desk.KEYS_HEIGHT);
            shelf.Inset(0, 2, 0, 1).Fill(Palette.Cedar[2]);
            slip = shelf.At(3, (shelf.Height - HEIGHT) / 2, width - 6, HEIGHT);
        }
        slip.Plate(Palette.Cedar[0], Palette.Cream[4]);
        DrawArrow(slip.Left(ARROW, out var rest), "<", PREV);
        DrawArrow(rest.Right(ARROW, out rest), ">", NEXT);
        View.AddTouch(g, GameView.ID_KEYCLICK, rest.X, rest.Y, rest.Width, rest.Height, OPEN, TouchOption.Create(TouchOption.FLAG_TOP_PRIORITY));
        rest.Left(ICON, out rest).Middle(14, 14).Icon(Icon.Newspaper);
        rest = rest.Inset(4, 0, 2, 0);
        rest.Clip();
        DrawNews(rest);
        g.PopClip();
    }

    private void DrawNews(Area place)
    {
        int way = Graph.Easing(place.Width, 0, SLIDE, Math.Min(recommendFrame_, SLIDE), 80);
        switch (state_)
        {
            case State.ShowingBanner:
                DrawHeadline(place, recommend_, 0);
                break;
            case State.ScrollingInIntro:
                DrawHeadline(place, recommend_, way - place.Width);
                DrawText(place, way);
                break;
            case State.ShowingIntro:
                DrawText(place, -Math.Clamp(recommendFrame_ - LOOK, 0, over_));
                break;
            case State.ScrollingInBanner:
                DrawText(place, -over_ + direction_ * (way - place.Width));
                DrawHeadline(place, Next, direction_ * way);
                break;
        }
    }

    private void DrawHeadline(Area place, int index, int left) => place.At(left, 0, place.Width, place.Height).Text(news_.GetBnrIntro(index), letters: Letters.Bold);

    private void DrawText(Area place, int left)
    {
        string text = news_.GetIntro(recommend_);
        int width = Letters.Words.StringWidth(text) + PASS;
        over_ = Math.Max(width - place.Width, 0);
        place.At(left, 0, Math.Max(width, place.Width), place.Height).Text(text);
    }

    private static void DrawArrow(Area place, string sign, int key)
    {
        place.Centred(sign, place.IsHovered ? Palette.Shu[2] : Palette.Cedar[1], Letters.Figures);
        View.AddTouch(place.G, GameView.ID_KEYCLICK, place.X, place.Y, place.Width, place.Height, key, TouchOption.Create(TouchOption.FLAG_TOP_PRIORITY));
    }

    private void Go(State state) => (state_, recommendFrame_) = (state, 0);
}
