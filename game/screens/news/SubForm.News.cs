#nullable disable
namespace form;

/// <summary>The screens on which events tell, teach and give.</summary>
public partial class SubForm
{
    /// <summary>What happened; each has its own pictures.</summary>
    public const int EVENT_HAPPY = 0, EVENT_SAD = 1, EVENT_LABO = 2, EVENT_MANUAL = 3, EVENT_TASTING = 4, EVENT_CLERK = 5, EVENT_INVEST = 6,
        EVENT_SAD_2 = 7;

    private const int BONUS_MAX = 5;

    public int eventType_;

    public string newsHeadLine_;

    /// <param name="arg">What stands in the article's &lt;0&gt;.</param>
    /// <param name="mode">1: an old issue.</param>
    public static SubForm MakeNews(int id, string arg, int mode = 0)
    {
        var article = AppData.GetInstance().newsList_[id];
        return new(new ArticleScreen(date: article.GetDate(), isNew: mode != 1, number: id)) { text_ = AppData.GetInstance().Replace(LT(article.text_), arg), newsHeadLine_ = article.headLine_ };
    }

    public static SubForm CreateTopics(Topics tip) =>
        new(new ArticleScreen(tip.type_ == 0 ? "製麺の極意" : "スープ作りの極意")) { text_ = tip.text_, newsHeadLine_ = tip.headLine_ };

    public static SubForm CreateNoodlesTopicList() => new(new PapersScreen(0));

    public static SubForm CreateSoupTopicsList() => new(new PapersScreen(1));

    public static SubForm MakeEvent(EvMessage ev, string rep) => MakeEvent(ev.type_, ev.text_, rep);

    /// <param name="arg">What fills the places in the text, separated by TABs.</param>
    public static SubForm MakeEvent(int type, string text, string arg) => new(TYPE_EVENT) { text_ = AppData.GetInstance().Replace(text, arg), eventType_ = type };

    /// <param name="get">A reward; see <see cref="Get"/>.</param>
    /// <param name="flag">Confirming it hands it over; otherwise it is only shown.</param>
    public static SubForm CreateGetEvent(int[] get, bool flag) => new(new RewardScreen(new GivenReward(get, flag))) { list1_ = get };

    /// <summary>Hands over an upgrade, and takes its points.</summary>
    public static SubForm CreateGetRankBonus(Rank.Data d, int num) => new(new RewardScreen(new UpgradeReward(d, num)));

    /// <param name="value">How many points it brings, if it is one for ranks.</param>
    public static SubForm CreateUseItemEvent(ItemData item, int value) => new(new ItemWorksScreen(item, value)) { item_ = item };

    /// <param name="kind">The step of events that brings such goods.</param>
    public static SubForm CreateArrivalMaterial(int kind, int[] indexes) => new(new ArrivalScreen(kind, indexes)) { list1_ = indexes };

    public static SubForm CreateReciveHelp(Help help) => new(new FoundScreen(new HelpNews(help)));

    /// <summary>An investment is built.</summary>
    public static SubForm CreateInvestEndDialog(InvestBuild invest) => new(new FoundScreen(new PlanNews(invest)));

    /// <summary>A prefecture where the chain may sell now.</summary>
    public static SubForm CreateFindPrefecture(Prefecture prefecture) => new(new FoundScreen(new PlaceNews(prefecture)));

    /// <summary>A guest got the bowl of a dream, and leaves medals for it.</summary>
    public static SubForm CreateWishComplete(Wish wish) => new(new FoundScreen(new WishNews(wish)));

    public static SubForm CreateFindRally(RallyData rally) => Tell("大会", "大会が追加されました", rally.name_, RESWINDOW_SEB_RALLY_VENUE);

    public static SubForm CreateFindReview(Review review) => Tell("審査", "審査が追加されました", review.name_, RESWINDOW_SEB_FIND_REVIEW);

    public static SubForm CreateFindSugorokuMap(SugorokuMapModel map) => Tell("すごろく", "すごろくが追加されました", map.name_, RESWINDOW_SEB_SUGOROKU_FIND);

    public static SubForm CreateFindFes(FesData fes) => Tell("フェス", "フェスが追加されました", fes.GetLongName(), RESWINDOW_SEB_FES_FIND);

    /// <summary>The prize of an exam that was passed.</summary>
    public static SubForm CreateGetReviewPrize(Review review) => new(new ReviewPrizeScreen(review));

    public static SubForm CreateAddExp(int point) => new(new ExperienceScreen(point));

    /// <summary>The bonus of a day of the celebration.</summary>
    public static SubForm2 CreateVeduvWeek() => new(TYPE_PASS_BONUS);

    /// <summary>The medals for so many days in a row.</summary>
    public static int GetLoginBonus(int days) => Math.Min(days / 2 + 1, BONUS_MAX);

    /// <summary>The lesson on making a bowl.</summary>
    public static SubForm CreateTutorialRamen() => new(TYPE_TUTORIAL) { processStep_ = 2 };

    /// <summary>The lesson on making noodles, soup and a bowl.</summary>
    public static SubForm CreateTutorialFull() => new(new LessonScreen(isFirst: false));

    /// <summary>Another piece of equipment for a place in a kitchen.</summary>
    public static SubForm CreateStoreEquipBuild(ShopChip.Equip place) => new EquipmentScreen(place).Open();

    /// <summary>The wholesaler.</summary>
    /// <param name="page">0 opens at the noodles, 1 at the soups.</param>
    public static SubForm CreateInstantShop(int page) => new WholesaleScreen(page).Open();

    private static SubForm Tell(string kind, string text, string name, int picture) => new(new NewCompetitionScreen(new CompetitionNews(kind, text, name, picture)));
}
