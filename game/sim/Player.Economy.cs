namespace game;

/// <summary>The trend of the month, which a roulette picks in its first hours.</summary>
public partial class Player
{
    private const int ROULETTE_SIZE = 30;
    private const int CARD_W = 223, CARD_H = 44, EDGE = 6, ROW_H = 26, TAG_W = 110;
    private const int SLIDE_FRAMES = 20, TURN_FRAMES = 80;

    private const int ECONOMY_IDLE = 0, ECONOMY_DRAW = 1, ECONOMY_WAIT = 2, ECONOMY_SLIDE = 3, ECONOMY_TURN = 4;

    /// <summary>The trend in force, -1 for none.</summary>
    public int economyIndex_ = -1;

    public int economyStep_;
    public int economyFrame_;

    /// <summary>The trends on the roulette, each in an array of its own; the last one wins.</summary>
    public Vector<int[]> economyRoulette_ = new();

    /// <summary>The trend in force, or null.</summary>
    public Economy? GetEconomy() => Lib.CheckLength(Hub.economyList_, economyIndex_) ? Hub.economyList_[economyIndex_] : null;

    /// <summary>The roulette hangs over the town, or will in a moment: before that, the last guests finish their bowls.</summary>
    public bool HasRoulette => economyStep_ > ECONOMY_WAIT || economyStep_ != ECONOMY_IDLE && Hub.IsHumanCustomerHomeState();

    /// <summary>One frame of the roulette.</summary>
    public void ProEconomy()
    {
        if (!CheckEventFlag(FLAG_OPEN_ECONOMY_OK))
        {
            return;
        }
        switch (economyStep_)
        {
            case ECONOMY_IDLE when IsBeginningOfHour(23):
                economyStep_ = ECONOMY_DRAW;
                break;
            case ECONOMY_DRAW:
                FillRoulette();
                economyStep_ = economyRoulette_.IsEmpty() ? ECONOMY_IDLE : ECONOMY_WAIT;
                break;
            case ECONOMY_WAIT when IsBeginningOfHour(1):
                (economyStep_, economyFrame_) = (ECONOMY_SLIDE, 0);
                break;
            case ECONOMY_SLIDE when ++economyFrame_ > SLIDE_FRAMES:
                (economyStep_, economyFrame_) = (ECONOMY_TURN, 0);
                break;
            case ECONOMY_TURN when ++economyFrame_ > TURN_FRAMES:
                (economyStep_, economyFrame_) = (ECONOMY_IDLE, 0);
                ApplyEconomy(economyRoulette_.LastElement()[0]);
                break;
        }
    }

    /// <summary>The roulette slides into the middle of what is seen and turns there.</summary>
    /// <param name="view">The town, or the festival that fills the view.</param>
    /// <param name="buttons">How far those at the left reach into a wide view. In a narrow town it hangs beside them.</param>
    public void DrawEconomy(Area view, int buttons)
    {
        if (!CheckEventFlag(FLAG_OPEN_ECONOMY_OK) || economyStep_ < ECONOMY_SLIDE)
        {
            return;
        }
        var g = view.G;
        var free = view.Inset(view.Width < CARD_W + 2 * buttons ? buttons : 0, 0, 0, 0);
        var card = free.Middle(Math.Min(CARD_W, free.Width - 2 * Area.GAP), CARD_H);
        int scroll = 0;
        if (economyStep_ == ECONOMY_SLIDE)
        {
            card = card.At(Graph.Easing(view.X + view.Width - card.X, 0, 10, economyFrame_, 100), 0, card.Width, card.Height);
        }
        else
        {
            scroll = Graph.Easing(0, ROW_H * (economyRoulette_.Size() - 1), 60, economyFrame_, 100);
        }
        view.Clip();
        card.Frame();
        var window = card.Middle(card.Width - 2 * EDGE, ROW_H).Fill(Palette.Hinoki[3]);
        window.Clip();
        for (int i = 0; i < economyRoulette_.Size(); i++)
        {
            int top = scroll - ROW_H * i;
            if (Math.Abs(top) < ROW_H)
            {
                DrawTrend(window.At(0, top, window.Width, ROW_H), Hub.economyList_[economyRoulette_.Get(i)[0]]);
            }
        }
        g.PopClip();
        Lib.DrawTag(g, card.X + (card.Width - TAG_W) / 2, card.Y - 12, TAG_W, 21, Palette.Amber);
        card.At(0, -12, card.Width, 20).Centred("ラーメンルーレット");
        g.PopClip();
    }

    private static void DrawTrend(Area row, Economy trend)
    {
        for (int i = 0; i < trend.rare_; i++)
        {
            Hub.resWindow_.DrawSeb(row.G, row.X + 9 + 6 * i, row.Y, RESWINDOW_SEB_RARE_STAR);
        }
        row.Inset(9 + 6 * trend.rare_, 2, 0, 0).Centred(trend.name_);
    }

    /// <summary>The first ten minutes of an hour of the game's day.</summary>
    private static bool IsBeginningOfHour(int hour) => Hub.Second - hour * 3600 is >= 0 and < 600;

    private void FillRoulette()
    {
        var trends = Hub.economyList_.Where(IsPossible).ToArray();
        economyRoulette_.Clear();
        for (int i = 0; i < ROULETTE_SIZE && trends.Length > 0; i++)
        {
            economyRoulette_.Add([trends[Lib.Random(trends.Length)].id_]);
        }
    }

    private bool IsPossible(Economy trend) =>
        (trend.type_ != Economy.TYPE_ONE_FEVER || !HasTown || FeverStores().Length > 0)
        && GetStaminaRank() >= trend.rank_
        && (trend.month_ is not { Length: > 0 } months || months.Contains(Hub.Month));

    /// <summary>The shops in town that one trend can make the talk of the town.</summary>
    private StoreInfo[] FeverStores() =>
        [.. museumShopMap_.stores_.Where(store => !store.IsEnemyStore() && !store.menu_.IsEmpty() && !store.clerk_.IsEmpty())];

    private void ApplyEconomy(int index)
    {
        economyIndex_ = index;
        if (GetEconomy() is not { event_: { Length: > 0 } events } trend)
        {
            return;
        }
        int eventId = events[Lib.Random(events.Length)];
        switch (trend.type_)
        {
            case Economy.TYPE_FULL_FEVER:
                foreach (var store in GetShopMaps().SelectMany(map => map.stores_).Where(store => !store.IsEnemyStore()))
                {
                    store.ExeFever();
                }
                Hub.StartEvent(eventId);
                break;
            case Economy.TYPE_ONE_FEVER:
                if (FeverStores() is { Length: > 0 } stores)
                {
                    var store = stores[Lib.Random(stores.Length)];
                    var bowl = store.menu_.Get(Lib.Random(store.menu_.Size()));
                    store.ExeFever();
                    var (map, place) = PlaceOf(store);
                    Hub.StartEvent(eventId, $"{MyFormBase.LT("<0>号店", NumberOf(map, place))}\t{MyFormBase.LT(bowl.name_)}");
                }
                break;
            default:
                Hub.StartEvent(eventId);
                break;
        }
    }

    private void TransferEconomy(SaveStream save)
    {
        save.Value(ref economyIndex_);
        save.Spare(-1);
        save.Value(ref economyStep_);
        save.Value(ref economyFrame_);
        save.IntArrays(ref economyRoulette_);
    }
}
