namespace form;

/// <summary>A wish is met, help has come, an investment is built, a prefecture is open.</summary>
internal sealed class FoundScreen(NewsItem found) : NewsItemScreen(SubForm.TYPE_INVEST_END_DIALOG, found)
{
    internal override bool MayLeave => Item.IsOnlyWords;

    protected override int Rest => 10;

    protected override int Sound => RESSND_SE_PINGPONG;
}

/// <summary>A chapter on how to play, which opens next.</summary>
internal sealed class HelpNews(Help help) : NewsItem
{
    public override string Title => "遊び方";

    public override string Text => "遊び方が<br>届きました";

    public override void Take() => AppData.Push(new ChapterScreen(help));

    protected override void DrawThing(Area paper, int frame) => paper.Large(Icon.Book);
}

/// <summary>What was supported is built.</summary>
/// <param name="level">The one that is built.</param>
internal sealed class PlanNews(InvestBuild plan, int level = 1) : NewsItem
{
    private const string DONE = "投資が完了しました", RICHER = "地域住民の所持金がアップしました";

    private readonly Written<int> name_ = new(level => LT(plan.GetName(level)));

    public override string Title => "投資";

    public override string Text => $"<co=25,25,255>{Name}</co><br>{LT(DONE)}<br>{LT(RICHER)}";

    public override string Name => name_.Of(level);

    public override string Kind => DONE;

    public override int[] Mark => [NewsMark.PLAN, plan.id_, level];

    public override void Take() => Hub.eventList_.At(plan.investEndEvent_)?.ExeEvent();

    public override void DrawSmall(Area place) => DrawThing(place, 0);

    protected override void DrawThing(Area paper, int frame)
    {
        Lib.BeginDouble(paper.G, paper.X + paper.Width / 2, paper.Y + paper.Height / 2);
        new Area(null, paper.G, -10, -10, 20, 20).Picture(Hub.resWindow_, RESWINDOW_SEB_INVESTMENT_ICON, plan.GetType());
        Lib.EndScale(paper.G);
    }
}

/// <summary>A prefecture where the chain may sell now. The mist leaves it on the map, then its page opens.</summary>
internal sealed class PlaceNews(Prefecture place) : NewsItem
{
    public override string Title => "地域";

    public override string Text => LT("販売地域に<br><co=25,25,255><0></co>が<br>加わりました！", place.name_);

    public override void Take()
    {
        AppData.Push(new RegionScreen(place) { IsUnasked = true });
        AppData.Push(new NationScreen(place));
    }

    protected override void DrawThing(Area paper, int frame) => place.Draw(paper.G, paper.X + 8, paper.Y + 8);
}

/// <summary>A guest got the bowl of a dream: he says thank you, and leaves medals.</summary>
internal sealed class WishNews(Wish wish) : NewsItem
{
    private const int GUEST = 40, WORDS = 76;

    private Speaker guest_ = null!;
    private string thanks_ = "";

    public override string Title => "お願い";

    public override bool IsOnlyWords => true;

    public override string Text
    {
        get
        {
            // Some are students or grannies, whose names end in the title that others get.
            string guest = Hub.customerList_[wish.customer_].name_;
            return LT(guest.EndsWith('ん') ? "<0>のお願いを達成しました" : "<0>さんのお願いを達成しました", LT(guest)) + "<br>" + LT("お礼に、メダル<0>枚", wish.medalGetNum_);
        }
    }

    public override void Begin()
    {
        guest_ = new(Talk.TYPE_CUSTOMER, wish.customer_);
        thanks_ = LT(wish.GetTalk()).Replace('\t', '\n').Replace("\n", "<br>");
    }

    public override void Draw(Area place, int frame)
    {
        NewsStage.DrawScene(place, NewsStage.JOY, frame);
        guest_.Draw(place.G, place.X + GUEST, place.Y + place.Height + 10, frame, true);
        var words = place.Inset(WORDS, 10, 8, 20);
        words.Balloon().CentredLines(thanks_);
    }
}
