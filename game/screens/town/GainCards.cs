namespace form;

/// <summary>
/// What comes to the player while he watches his shop: a paper drops from the cloth on two cords with picture, name and number, hangs there long
/// enough to be read, and is pulled up again. Money, points and medals fly on into the cloth. Nothing stops for it, and a click opens all that came.
/// </summary>
internal sealed class GainCards
{
    private const int WIDTH = 186, HEIGHT = 52, PICTURE = 54, CORD = 9, KEPT = 40;

    /// <summary>Frames in which a card can be read, and is gone again. The next one comes sooner.</summary>
    private const int READ = 76, READ_MORE = 52, RISE = 6, FLIGHT = 10;

    /// <summary>Whoever has turned to a page after so many frames has seen the card.</summary>
    private const int SEEN = 30;

    /// <summary>How far from its place a card hangs while it drops.</summary>
    private static readonly int[] drop_ = [-64, -46, -26, -6, 5, 7, 4, 0, -2, -1, 0];

    private readonly Queue<NewsItem> waiting_ = [];
    private readonly List<Told> told_ = [];
    private NewsItem? shown_;
    private int frame_, lastAppFrame_;

    /// <summary>The next card comes right after another one. Only the first of several is celebrated.</summary>
    private bool follows_;

    /// <summary>What came, the latest first.</summary>
    public IReadOnlyList<Told> All => told_;

    /// <summary>A card hangs there, and what slides in below the cloth has to wait.</summary>
    public bool IsShown => shown_ != null;

    /// <summary>Money that the purse doesn't count yet.</summary>
    public long Coming { get; private set; }

    private static AppData Hub => AppData.GetInstance();

    private int End => waiting_.Count > 0 ? READ_MORE : READ;

    /// <summary>What another screen has brought is told when the player is back in town. False if a road lies between, or if it takes a window.</summary>
    public static bool TellLater(Screen screen) => FormManager.GetInstance().GetDownForm() is GameForm { state_: not GameForm.STATE_SUGOROKU } town && town.Gains.Tell(screen);

    /// <summary>Tells it on a card, or on the strip of news if it is a plain sentence. False if it takes a window.</summary>
    public bool Tell(Screen screen)
    {
        switch (screen)
        {
            case NewsItemScreen { Item: { Name: not null } item }:
                Add(item);
                return true;
            case ArrivalScreen { HasMet: true } arrival:
                Array.ForEach(arrival.News, Add);
                return true;
            case EventScreen message:
                Hub.AddPopup(MyFormBase.LT(message.Text));
                return true;
            default:
                return false;
        }
    }

    /// <summary>The player has it from now on; the card follows when those before it were read.</summary>
    public void Add(NewsItem item)
    {
        item.Begin();
        item.Take();
        // Gifts come too often to be news.
        if (item is not GivenReward)
        {
            FixEvent.TellNews();
        }
        Coming += MoneyOf(item);
        waiting_.Enqueue(item);
        told_.Insert(0, new(item, Hub.Month, Hub.GetHour()));
        if (told_.Count > KEPT)
        {
            told_.RemoveAt(KEPT);
        }
    }

    /// <summary>Writes what was told into a save, or reads it back.</summary>
    public void Transfer(SaveStream save)
    {
        int[][] rows = [.. told_.Select(one => (int[])[one.Month, one.Hour, .. one.Item.Mark])];
        save.IntTable(ref rows);
        if (save.Loading)
        {
            told_.Clear();
            told_.AddRange(rows.Take(KEPT).Where(row => row is { Length: > 2 }).Select(row => (Row: row, Item: NewsMark.Find(row[2..])))
                .Where(one => one.Item != null).Select(one => new Told(one.Item!, Math.Clamp(one.Row[0], 1, 12), one.Row[1])));
        }
    }

    /// <summary>Called while nothing lies over the town.</summary>
    /// <param name="mayBegin">Nothing else hangs below the cloth.</param>
    public void Update(bool mayBegin)
    {
        if (shown_ == null)
        {
            while (waiting_.TryPeek(out var next) && next.IsOld)
            {
                waiting_.Dequeue();
            }
            if (!mayBegin || !waiting_.TryDequeue(out shown_))
            {
                follows_ &= waiting_.Count > 0;
                return;
            }
            frame_ = 0;
            Hub.PlaySe(follows_ ? RESSND_SE_01 : RESSND_SE_KIRAN_2);
        }
        bool wasAway = IApplication.TotalFrames > lastAppFrame_ + 1 && frame_ > SEEN;
        lastAppFrame_ = IApplication.TotalFrames;
        if (shown_.IsOld || wasAway)
        {
            // It hung there when the player went to see for himself, or to something else.
            frame_ = Math.Max(frame_, End);
        }
        if (++frame_ > End + FLIGHT)
        {
            Coming = Math.Max(Coming - MoneyOf(shown_), 0);
            shown_ = null;
            follows_ = true;
        }
    }

    /// <summary>All money is counted by now, though its cards are still to come.</summary>
    public void Count() => Coming = 0;

    /// <param name="top">Where the cloth ends.</param>
    public void Draw(Graphics g, int width, int top, UpperCloth cloth)
    {
        if (shown_ is not { Name: { } name } item)
        {
            return;
        }
        int late = frame_ > End ? -(HEIGHT + CORD + 4) * (frame_ - End) / RISE : drop_[Math.Min(frame_, drop_.Length - 1)];
        var card = new Area(null, g, (width - WIDTH) / 2, top + CORD + late, WIDTH, HEIGHT);
        g.PushClip(0, top, width, HEIGHT + 2 * CORD + 4);
        if (frame_ <= End + RISE)
        {
            DrawCard(card, top, item, name);
        }
        g.PopClip();
        if (frame_ > End && item.FliesTo(cloth) is var (x, y))
        {
            int flown = frame_ - End, fromX = card.X + PICTURE / 2, fromY = top + CORD + HEIGHT / 2;
            item.DrawSmall(new(null, g, fromX + (x - fromX) * flown * flown / (FLIGHT * FLIGHT) - 16, fromY + (y - fromY) * flown / FLIGHT - 16, 32, 32));
        }
    }

    private static void DrawCard(Area card, int top, NewsItem item, string name)
    {
        var g = card.G;
        foreach (int cord in (ReadOnlySpan<int>)[16, WIDTH - 17])
        {
            g.FillRect(card.X + cord, top, 2, Math.Max(card.Y - top, 0), Palette.Cedar[0]);
        }
        Lib.FillAlpha(g, true, Palette.Sumi[0], card.X + 2, card.Y + 3, WIDTH, HEIGHT, 80);
        card.Plate(Palette.Cedar[0], Palette.Cream[4]);
        card.Inset(2, HEIGHT - 3, 2, 1).Fill(Palette.Cream[2]);
        var picture = card.At(3, 3, PICTURE - 3, HEIGHT - 7).Fill(Palette.Amber[4]);
        picture.Outline(Palette.Amber[2]);
        picture.Inset(1).Clip();
        item.DrawSmall(picture);
        g.PopClip();
        var words = card.Inset(PICTURE + 7, 6, 6, 6);
        words.Top(17).Name(name);
        words.Bottom(16).Text(item.Kind, color: Palette.Cedar[1]);
        card.Press(GameView.ID_UP, GameForm.VALUE_GAINS, tip: "お知らせ");
    }

    private static long MoneyOf(NewsItem item) => (item as GivenReward)?.Money ?? 0;

    /// <summary>Something that was told, and when.</summary>
    internal readonly record struct Told(NewsItem Item, int Month, int Hour);
}
