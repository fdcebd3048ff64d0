#nullable enable
using data;
using form;
using game;
using Noren.Host;
using static Noren.Tests.PreparedGame;

namespace Noren.Tests;

/// <summary>Ranks, discoveries, rewards and news.</summary>
internal static partial class Album
{
    /// <summary>For so many frames everybody is glad before the game tells why.</summary>
    private const int CHEERS = 60;

    private static readonly (string Name, int[] What)[] gifts_ =
    [
        ("money", Get.Money(12000)), ("research", Get.Point(5)), ("medals", Get.Medal(3, 1)), ("item", Get.Item(0, 2)), ("shop", Get.Store(1, 1)),
        ("bowl-pattern", Get.Pattern(1)), ("equipment", Get.StoreEquip(0, 3)), ("bowl", Get.Bowl(1)), ("building", Get.Mapchip(20, 1)), ("soup", Get.Soup(0, 2)),
        ("noodles", Get.Noodles(0, 1)), ("topping", Get.Topping(0, 3)), ("goods", Get.Arrival_of_goods(1)), ("master", Get.Add_master(0)),
        ("card", Get.SugorokuCard(0, 1)), ("avatar", Get.AvatarGet(1)), ("festival", Get.FesEvent(0, 1, 1, 1)), ("side-dish", Get.SideMenu(0, 2)),
    ];

    private static Page[] Progress =>
    [
        .. gifts_.Select(gift => Rich.See("gift-" + gift.Name, () => new RewardScreen(new GivenReward(gift.What, hands: false)), CHEERS)),
        Rich.See("rank-up", () =>
        {
            Player.SetStaminaRankUpNum(7);
            return new RankUpScreen();
        }),
        Rich.See("rank-bonus", () => new BonusesScreen(true)).Then("second", Key.Down).Then("question", Key.Enter).Then("taken", Key.Enter),
        Rich.See("rank-bonus-unasked", () => new BonusesScreen { IsUnasked = true }),
        Rich.See("rank-bonus-got", () => new RewardScreen(new UpgradeReward(Hub.rankList_.First(rank => !rank.IsExtension()).data_[0], 1)), CHEERS),
        Rich.See("experience", () => new ExperienceScreen(90)).Then("full", Key.Enter),
        Rich.See("found-wish", () => new FoundScreen(new WishNews(Hub.wishList_[0]))),
        Rich.See("found-help", () => new FoundScreen(new HelpNews(Hub.helpList_[0]))),
        Rich.See("found-investment", () => new FoundScreen(new PlanNews(Hub.investBuildList_[0]))),
        Rich.See("found-region", () => new FoundScreen(new PlaceNews(Hub.prefectureList_[1]))),
        Rich.See("found-rally", () => new NewCompetitionScreen(CompetitionNews.Of(Hub.rallyList_[0]))),
        Rich.See("found-review", () => new NewCompetitionScreen(CompetitionNews.Of(Hub.reviewList_[0]))),
        Rich.See("found-board", () => new NewCompetitionScreen(CompetitionNews.Of(Hub.sugorokuMapList_[0]))),
        Rich.See("found-festival", () => new NewCompetitionScreen(CompetitionNews.Of(Hub.fesDataList_[0]))),
        Rich.See("new-ingredient", () => new ArrivalScreen(FixEvent.EVENT_TYPE_ARRIVAL_TOPPING, [3]), CHEERS),
        Rich.See("exam", () => new ExamScreen()),
        Rich.See("exam-taken", () =>
        {
            Player.count_[Player.COUNT_CREATE_RAMEN] = 100;
            return new ExamScreen();
        }).Then("eaten", new Deed(static play => play.Tap(Key.Enter)), 16).Then("seal", 15).Then("sealed", 14),
        Rich.See("exam-last", () =>
        {
            Player.EventFlagOn(Player.FLAG_REVIEW_OPEN);
            Player.gradeRankIndex_ = Hub.gradeReviewList_.Length;
            Hub.gradeReviewList_[^1].clear_ = 0;
            return new ExamScreen();
        }),
        Rich.See("exam-with-most-goals", () =>
        {
            Player.gradeRankIndex_ = Array.IndexOf(Hub.gradeReviewList_, Hub.gradeReviewList_.MaxBy(exam => exam.term_.Sum(term => term.Length)));
            return new ExamScreen();
        }),
        Rich.See("exam-not-needed", () =>
        {
            Player.gradeRankIndex_ = Hub.gradeReviewList_.Length - 1;
            Array.ForEach(Hub.gradeReviewList_[..^1], static exam => exam.clear_ = 0);
            return new ExamScreen();
        }),
        Rich.See("trophies", () => new TrophiesScreen()).Then("second", Key.Down),
        Rich.See("newspapers", () => new PapersScreen()).Then("second", Key.Down),
        Rich.See("news", () => ArticleScreen.Of(Hub.newsList_[0], "")),
        Rich.See("news-of-somebody", () => ArticleScreen.Of(Hub.newsList_[5], "")),
        Rich.See("tips", () => new PapersScreen(1)).Then("page", Key.Down, Key.Enter),
        Rich.See("tip", () => ArticleScreen.Of(Hub.topicsList_[4])),
    ];
}
