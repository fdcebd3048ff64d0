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
        .. gifts_.Select(gift => Rich.See("gift-" + gift.Name, () => SubForm.CreateGetEvent(gift.What, false), CHEERS)),
        Rich.See("rank-up", () =>
        {
            Player.SetStaminaRankUpNum(7);
            return new SubForm(SubForm.TYPE_RANK_UP);
        }),
        Rich.See("rank-bonus", () => SubForm.CreateRankBonus(true)).Then("second", Key.Down).Then("question", Key.Enter).Then("taken", Key.Enter),
        Rich.See("rank-bonus-got", () => SubForm.CreateGetRankBonus(Hub.rankList_.First(rank => !rank.IsExtension()).data_[0], 1), CHEERS),
        Rich.See("experience", () => SubForm.CreateAddExp(90)).Then("full", Key.Enter),
        Rich.See("found-wish", () => SubForm.CreateWishComplete(Hub.wishList_[0])),
        Rich.See("found-help", () => SubForm.CreateReciveHelp(Hub.helpList_[0])),
        Rich.See("found-investment", () => SubForm.CreateInvestEndDialog(Hub.investBuildList_[0])),
        Rich.See("found-region", () => SubForm.CreateFindPrefecture(Hub.prefectureList_[1])),
        Rich.See("found-rally", () => SubForm.CreateFindRally(Hub.rallyList_[0])),
        Rich.See("found-review", () => SubForm.CreateFindReview(Hub.reviewList_[0])),
        Rich.See("found-board", () => SubForm.CreateFindSugorokuMap(Hub.sugorokuMapList_[0])),
        Rich.See("found-festival", () => SubForm.CreateFindFes(Hub.fesDataList_[0])),
        Rich.See("new-ingredient", () => SubForm.CreateArrivalMaterial(FixEvent.EVENT_TYPE_ARRIVAL_TOPPING, [3]), CHEERS),
        Rich.See("exam", () => new SubForm(SubForm.TYPE_GRADE_REVIEW)),
        Rich.See("trophies", () => new SubForm(SubForm.TYPE_TROPHY)).Then("second", Key.Down),
        Rich.See("newspapers", () => new SubForm(SubForm.TYPE_NEWS_HISTORY)).Then("second", Key.Down),
        Rich.See("news", () => SubForm.MakeNews(0, "")),
        Rich.See("tips", SubForm.CreateSoupTopicsList),
        Rich.See("tip", () => SubForm.CreateTopics(Hub.topicsList_[4])),
    ];
}
