namespace form;

/// <summary>
/// A slip of paper that rises from behind the shelf, stays a moment and sinks: who has reached a level, what somebody likes, and whatever
/// else there is to tell. The next one waits. A click opens the sales.
/// </summary>
internal sealed class NewsSlip
{
    /// <summary>How high a slip is, and how much of that lies on the shelf.</summary>
    public const int HEIGHT = 19, OVER = 4;

    private const int X = 5, HEAD = 22, TEXT = 28, EDGE = 5;

    private const int RISE = 4, SECOND_LINE = 5;

    /// <summary>The frames in which the news of a level and of a taste are gone.</summary>
    private const int LEVEL_END = 61, TASTE_END = 101;

    private const int ICON = 14, GAP = 8, LABEL = 23, GOAL_TEXT = 22, PENNANT = 17;

    /// <summary>What stands on the slip, without marks for colours.</summary>
    private (object? Notice, string Text) written_;

    /// <summary>What a guest loves, where tags have no room.</summary>
    private readonly Written<(string Soup, string Noodles)> taste_ = new(taste => $"{taste.Soup} + {taste.Noodles}");

    private static AppData Hub => AppData.GetInstance();

    /// <param name="bottom">The upper edge of the shelf.</param>
    /// <param name="inTown">People's news come first.</param>
    public void Draw(Graphics g, int bottom, bool inTown)
    {
        g.PushClip(0, 0, GameView.GetInstance().WholeWidth, bottom + OVER);
        var place = PlaceAbove(g, bottom);
        inTown &= !Hub.IsTellingText;
        if (inTown && Hub.IsTellingTaste)
        {
            DrawTaste(place, Hub.likePopup_[0]);
        }
        else if (inTown && Hub.lvupPopup_ is [var level, ..])
        {
            DrawLevel(place, level);
        }
        else if (Hub.popupBuff_ is [var notice, ..])
        {
            int down = notice.phase_ == 0 ? RISE - notice.frame_ : notice.phase_ == 2 ? notice.frame_ : 0;
            DrawSlip(place, down, notice.about_, 0, Plain(notice, notice.text_.GetText()), 0);
        }
        g.PopClip();
    }

    /// <summary>The builder's word, as long as there is no other news: what to do next, and what it costs.</summary>
    public static void DrawAdvice(Graphics g, int bottom, string text, int price)
    {
        string cost = price > 0 ? Area.Sum(price) : "";
        int width = price > 0 ? Letters.Figures.StringWidth(cost) + GAP : 0;
        var rest = DrawSlip(PlaceAbove(g, bottom), 0, null, 0, MyFormBase.LT(text), width);
        rest.At(0, 0, width, rest.Height).Text(cost, color: price > Hub.player_.GetMoney() ? Palette.Shu[1] : Palette.Cedar[1], letters: Letters.Figures);
    }

    /// <summary>What to play for next, as long as there is no other news: a pennant behind the shelf.</summary>
    /// <param name="touch">What a press on it says; -1 if that leads nowhere yet.</param>
    public static void DrawGoal(Graphics g, int bottom, string text, int touch)
    {
        int width = WidthOfGoal(text);
        var cloth = new Area(null, g, 0, bottom - PENNANT, width, PENNANT);
        for (int row = 0; row < PENNANT; row++)
        {
            cloth.At(0, row, width + Math.Abs(row - PENNANT / 2), 1).Fill(row is 0 or PENNANT - 1 ? Palette.Indigo[0] : row == PENNANT - 3 ? Palette.Indigo[3] : Palette.Indigo[1]);
        }
        cloth.At(0, 1, 18, PENNANT - 2).Fill(Palette.Cream[4]).Icon(Icon.Key);
        cloth.Inset(GOAL_TEXT, 0, EDGE, 0).Text(text, color: touch >= 0 && cloth.IsHovered ? Palette.Amber[3] : Palette.Cream[4], letters: Letters.Bold);
        if (touch >= 0)
        {
            cloth.Press(GameView.ID_UP, touch);
        }
    }

    /// <summary>Where the pennant of a goal ends, from the view's left edge on; 0 without one.</summary>
    public static int EndOfGoal(string text) => text == "" ? 0 : WidthOfGoal(text) + PENNANT / 2;

    private static int WidthOfGoal(string text) => Math.Min(GOAL_TEXT + Letters.Bold.StringWidth(text) + EDGE, Widest);

    private static int Widest => (Desk.IsWide ? GameForm.BarWidth : Desk.WIDTH) - 2 * X;

    private static Area PlaceAbove(Graphics g, int bottom) => new(null, g, X, bottom + OVER - HEIGHT, 0, HEIGHT);

    /// <summary>The level, and what has changed by it.</summary>
    private void DrawLevel(Area place, LevelNotice notice)
    {
        var guest = Hub.customerList_[notice.customerID_];
        notice.text_ ??= MyFormBase.LT("<co=1919ff><0></co>のレベルが<co=1919ff><1></co>に上がった", MyFormBase.LT(guest.name_) + '\t' + guest.lv_);
        string text = Plain(notice.text_, notice.text_);
        // Beside a festival there may be no room for all of them.
        int changes = 0, shown = 0, room = Widest - TEXT - EDGE - Letters.Bold.StringWidth(text);
        while (shown < notice.before_.Length && changes + WidthOf(notice, shown) <= room)
        {
            changes += WidthOf(notice, shown++);
        }
        int down = notice.phase_ == 0 ? RISE - notice.frame_ : notice.phase_ == 2 ? notice.frame_ - LEVEL_END + RISE : 0;
        var rest = DrawSlip(place, down, guest, Customer.HEAD_SMILE, text, changes);
        for (int i = 0; i < shown; i++)
        {
            int gain = notice.after_[i] - notice.before_[i];
            if (gain > 0)
            {
                Hub.resWindow_.DrawSeb(place.G, rest.X, rest.Y + 2, RESWINDOW_SEB_CUSTOMER_ICON, i);
                rest.At(ICON + 2, 0, 60, HEIGHT).Text(Area.Figure(gain), color: Palette.Leaf[1], letters: Letters.Figures);
                rest = rest.Inset(ICON + GAP + Width(gain), 0, 0, 0);
            }
        }
    }

    /// <summary>The clerk who has found it out speaks, then the guest, and then both see the bowl.</summary>
    private void DrawTaste(Area place, TasteNotice notice)
    {
        var guest = Hub.customerList_[notice.customerID_];
        int down = notice.phase_ switch { -1 => RISE - notice.frame_, 2 => notice.frame_ - TASTE_END + RISE, _ => 0 };
        if (notice.phase_ < 1)
        {
            var slip = DrawSlip(place, down, null, 0, Plain(notice.clerkText_, notice.clerkText_.GetText()), HEAD);
            ClerkModel.DrawHead(place.G, slip.X + HEAD / 2, slip.Y + slip.Height - 1, 3, 2, notice.clerkLook_ / 10000);
        }
        else if (notice.phase_ == 1)
        {
            DrawSlip(place, 0, guest, Customer.HEAD_SMILE, Plain(notice.customerText_, notice.customerText_.GetText()), 0);
        }
        else
        {
            int kind = guest.ramen_[Customer.RAMEN_S_TYPE];
            string soup = MyFormBase.LT(SoupRecipe.PARAM_BASE_NAMES[kind]), noodles = MyFormBase.LT(guest.GetLikeNoodlesStr());
            int first = LABEL + Letters.Bold.StringWidth(soup), second = LABEL + Letters.Bold.StringWidth(noodles);
            string label = MyFormBase.LT("好み");
            int tags = 2 * ICON + GAP + first + second + EDGE;
            if (TEXT + Letters.Bold.StringWidth(label) + EDGE + tags > Widest)
            {
                DrawSlip(place, down, guest, Customer.HEAD_SMILE, taste_.Of((soup, noodles)), 0);
                return;
            }
            var slip = DrawSlip(place, down, guest, Customer.HEAD_SMILE, label, tags);
            slip.Left(ICON, out slip).Icon(Icon.Heart);
            DrawTag(slip.Inset(4, 0, 0, 0).Left(first), soup, SoupIcons.Of(kind));
            slip = slip.Inset(first + 4, 0, 0, 0);
            slip.Left(ICON, out slip).Icon(Icon.Plus);
            DrawTag(slip.Left(second), noodles, Icon.Chopsticks);
        }
    }

    /// <summary>A smaller slip with the picture of what it names.</summary>
    private static void DrawTag(Area place, string name, Icon icon)
    {
        var tag = place.At(0, 2, place.Width, 15);
        tag.Plate(Palette.Hinoki[1], Palette.Cream[4]);
        tag.At(3, 0, ICON, 15).Icon(icon);
        tag.Inset(ICON + 5, 0, 0, 0).Text(name, letters: Letters.Bold);
    }

    /// <summary>Answers the place behind the text.</summary>
    private static Area DrawSlip(Area place, int down, object? about, int mood, string text, int more)
    {
        int left = about == null ? EDGE + 2 : TEXT, words = text == "" ? 0 : Letters.Bold.StringWidth(text) + EDGE;
        int width = Math.Min(left + words + more, Widest);
        // Beside a festival most sentences take two lines.
        bool isLong = left + Letters.Small.StringWidth(text) + EDGE + more > width;
        int height = HEIGHT + (isLong ? SECOND_LINE : 0);
        var slip = place.At(0, HEIGHT - height + height * Math.Clamp(down, 0, RISE) / RISE, width, height);
        slip.Plate(Palette.Cedar[0], Palette.Amber[4]);
        if (about != null)
        {
            slip.At(1, 1, HEAD, height - 2).Fill(Palette.Indigo[4]);
            slip.At(HEAD + 1, 1, 1, height - 2).Fill(Palette.Cedar[0]);
            (about as Customer)?.DrawHead(place.G, slip.X + 12, slip.Y + height - 1, mood);
            (about as Clerk)?.DrawHead(place.G, slip.X + 12, slip.Y + height - 1);
        }
        var line = slip.Inset(left, 0, EDGE + more, 0);
        if (isLong)
        {
            line.Inset(0, 3, 0, 0).Lines(text, letters: Letters.Small, space: 1);
        }
        else
        {
            line.Name(text);
        }
        slip.Press(GameView.ID_EXT_BUTTON, GameView.KEYID_3);
        return slip.Inset(width - more, 0, 0, 0);
    }

    /// <summary>What a gain takes of the slip.</summary>
    private static int WidthOf(LevelNotice notice, int value) =>
        notice.after_[value] > notice.before_[value] ? ICON + GAP + Width(notice.after_[value] - notice.before_[value]) : 0;

    private static int Width(int gain) => Letters.Figures.StringWidth(Area.Figure(gain)) + 2;

    private string Plain(object notice, string text)
    {
        if (written_.Notice != notice)
        {
            written_ = (notice, TextLayout.RemoveTag(MyFormBase.LT(text).Replace("<br>", Language.IsJapaneseStyleTextLayout() ? "" : " ")));
        }
        return written_.Text;
    }
}
