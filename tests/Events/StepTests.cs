using data;
using form;
using game;
using main;
using Xunit;

namespace Noren.Tests;

/// <summary>What each step of a scripted event changes, and which screen it shows.</summary>
public sealed class StepTests : IDisposable
{
    private readonly World world = new(1);

    /// <summary>Step, what must be true afterwards and wasn't before, the screen's type and the reward or goods on it.</summary>
    private static readonly (int[] Step, Predicate<AppData> Changes, int Screen, int[] Shows)[] cases =
    [
        ([0, 83], hub => hub.save_.ints[AppData.SAVEI_COCO_TOUCH_ENABLE_00] == 1, SubForm.TYPE_TALK, null),
        ([0, 213], hub => hub.save_.ints[AppData.SAVEI_COCO_TOUCH_ENABLE_01] == 1, SubForm.TYPE_TALK, null),
        ([2, 1], hub => hub.newsList_[1] is { find_: 0, year_: 1, month_: 4, hour_: 7 }, SubForm.TYPE_NEWS, null),
        ([3, 0], null, SubForm.TYPE_EVENT, null),
        ([4], hub => hub.player_.CheckEventFlag(Player.FLAG_OPEN_CREATE), SubForm.TYPE_TUTORIAL, null),
        ([5], hub => hub.player_.CheckEventFlag(Player.FLAG_REVIEW_OPEN), SubForm.TYPE_EVENT, null),
        ([6], hub => hub.player_.CheckEventFlag(Player.FLAG_RALLY_OPEN), SubForm.TYPE_EVENT, null),
        ([7, 0], hub => hub.rallyList_[0].IsListUp() && hub.rallyList_[0].rivals_.Length > 0, SubForm.TYPE_FIND_RALLY, null),
        ([8, 0], hub => hub.reviewList_[0].find_ == 0, SubForm.TYPE_FIND_RALLY, null),
        ([10, 1], hub => hub.investBuildList_[1].find_ == 0, -1, null),
        ([11, 500], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_MONEY, 500]),
        ([12, 10], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_POINT, 10]),
        ([13, 2], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_MEDAL, 2, 1]),
        ([14, 3, 4], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_ITEM, 3, 4]),
        ([15], hub => hub.player_.CheckEventFlag(Player.FLAG_MAP_CHANGE), SubForm.TYPE_FIND_MUSEUM, null),
        ([16, 3, 1], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_MAP_CHIP, 3, 1]),
        ([17, 3, 1], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_STORE_EQUIP, 3, 1]),
        ([18, 3, 2], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_SOUP, 3, 2]),
        ([19, 3, 2], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_NOODLES, 3, 2]),
        ([20, 3, 2], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_TOPPING, 3, 2]),
        ([21, 1], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_STORE, 1, 1]),
        ([22], hub => hub.player_.CheckEventFlag(Player.FLAG_OPEN_MARROWBY), -1, null),
        ([23], hub => hub.player_.CheckEventFlag(Player.FLAG_OPEN_STRENGTH), -1, null),
        ([24], hub => hub.player_.CheckEventFlag(Player.FLAG_OPEN_ITEM_SHOP), -1, null),
        ([25], hub => hub.player_.CheckEventFlag(Player.FLAG_OPEN_ANALYSIS), -1, null),
        ([26], hub => hub.player_.CheckEventFlag(Player.FLAG_APPEAR_RIVAL_STORE), -1, null),
        ([27, 3], null, SubForm.TYPE_ARRIVAL_MATERIAL, [3]),
        ([28, 14], null, SubForm.TYPE_ARRIVAL_MATERIAL, [14]),
        ([29, 22], null, SubForm.TYPE_ARRIVAL_MATERIAL, [22]),
        // The grocer has sold this from the first day.
        ([29, 5], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_TOPPING, 5, 3]),
        ([30], hub => hub.player_.CheckEventFlag(Player.FLAG_OPEN_S_N_CREATE), SubForm.TYPE_TUTORIAL, null),
        ([31, 3], hub => hub.instandNoodlesList_[3].stockFlag_ == 0, -1, null),
        ([32, 3], hub => hub.instantSoupList_[3].stockFlag_ == 0, -1, null),
        ([33, 3], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_ARRIVAL_OF_GOODS, 3]),
        ([34, 3], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_BOWL, 3]),
        ([35, 0], hub => hub.enemyStoreList_[0].appearNum_ == 1, SubForm.TYPE_APPEAR_ENEMY_STORE, null),
        ([37], hub => hub.player_.CheckEventFlag(Player.FLAG_OPEN_ECONOMY_OK), -1, null),
        ([38, 0], hub => hub.sugorokuMapList_[0].find_ == 0, SubForm.TYPE_FIND_RALLY, null),
        ([39], hub => hub.player_.CheckEventFlag(Player.FLAG_OPEN_GACHA), 109, null),
        ([40, 0], hub => hub.fesDataList_[0].IsListUp(), SubForm.TYPE_FIND_RALLY, null),
        ([41, 1], hub => hub.gachaPanelList_[1].find_ == 0, -1, null),
        ([42, 3], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_AVATAR, 3]),
        ([43], null, SubForm2.TYPE_OPEN_FRIEND, null),
        ([44], null, SubForm.TYPE_CLEAR_POINT, null),
        ([45, 0], null, SubForm.TYPE_INVEST_END_DIALOG, null),
        ([46, 0], hub => hub.wishList_[0].find_ == 0, -1, null),
        ([47, 3, 2], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_SUGOROKU_CARD, 3, 2]),
        ([48, 3, 2], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_SIDE_MENU, 3, 2]),
        ([9, 1], null, -1, null),
        ([36, 1], null, -1, null),
        ([49, 1], null, SubForm.TYPE_GET_EVENT, [Get.TYPE_ADD_MASTER, 1]),
        ([50, 1], null, -1, null),
        ([52, 500], hub => hub.player_.GetMoney() == 4500, -1, null),
        ([53, 0], hub => hub.sugorokuMapList_[0].clear_ == 0 && hub.prefectureList_[hub.sugorokuMapList_[0].openPrefecture_].find_ == 0, SubForm.TYPE_INVEST_END_DIALOG, null),
        ([54], hub => hub.player_.IsRainy, -1, null),
    ];

    public static TheoryData<int> Cases => [.. Enumerable.Range(0, cases.Length)];

    public void Dispose() => world.Dispose();

    [Theory]
    [MemberData(nameof(Cases))]
    public void AStepChangesTheGameAndShowsItsScreen(int number)
    {
        var (step, changes, type, shows) = cases[number];
        Array.ForEach(world.Player.eventFlag_, flag => flag.Set(1));
        Assert.False(changes?.Invoke(world.Hub) == true);
        var run = Run([step]);
        var screen = FixEvent.ExeEvent(run, true);
        Assert.True(changes == null || changes(world.Hub));
        Assert.Equal(type, screen?.type_ ?? -1);
        Assert.Equal(shows, Given(screen));
        Assert.Null(screen == null ? null : FixEvent.ExeEvent(run, true));
        Assert.Equal(1, run.active_);
    }

    [Fact]
    public void ATalkSaysWhatItIsToldToWhomeverSpeaks()
    {
        world.Hub.talkList_[1].txt_ = "<0>さん！\tまた来てね、<team>へ。";
        world.Player.saveName_ = "まんぷく";
        var told = FixEvent.ExeEvent(Run([[0, 1]], Talk.TYPE_CUSTOMER, 7, "ハル"), true);
        Assert.Equal((Talk.TYPE_CUSTOMER, 7), (told.talkType_, told.humanCharaIndex_));
        Assert.Equal(["ハルさん！", "また来てね、まんぷくへ。"], told.textAry_);
        var clerk = FixEvent.ExeEvent(Run([[0, 1]], Talk.TYPE_CLERK, 10203, "ケン\tハル"), true);
        Assert.Equal(("ケン", "ハルさん！"), (clerk.text_, clerk.textAry_[0]));
    }

    [Theory]
    [InlineData(0, "ひらけ ごま ひらけ")]
    [InlineData(1, "ごま ひらけ ごま")]
    public void WhatIsToldAgainIsToldInOtherWords(int wonRegions, string told)
    {
        world.Player.getClearRegionNumTmp_ = wonRegions;
        world.Hub.talkList_[1].txt_ = "ひらけ";
        world.Hub.talkList_[2].txt_ = "ごま";
        Run([[0, 1, 0, 2]]);
        var story = world.Hub.eventList_[4];
        story.oneLimit_ = 1;
        Assert.Equal(told.Split(' '), Enumerable.Range(0, 3).Select(_ => FixEvent.ExeEvent(story.Begin(Talk.TALK_DEFAULT, 0, ""), true).textAry_[0]));
    }

    [Fact]
    public void PointsThatDoNotFitBecomeAnItem() =>
        Assert.Equal([Get.TYPE_ITEM, ItemData.pointChangeIndex_, 1], Given(FixEvent.ExeEvent(Run([[12, 9999]]), true)));

    [Fact]
    public void TheNextDayIsDry()
    {
        FixEvent.ExeEvent(Run([[54]]), true);
        world.Hub.save_.ints[AppData.SAVEI_MONTH]++;
        Assert.False(world.Player.IsRainy);
    }

    [Fact]
    public void InvestmentsFoundLaterCostMore()
    {
        var (first, second) = (world.Hub.investBuildList_[1], world.Hub.investBuildList_[2]);
        first.type_ = second.type_ = InvestBuild.TYPE_SOUP;
        Assert.Null(FixEvent.ExeEvent(Run([[10, 1], [10, 2]], Talk.TYPE_CUSTOMER, 7), true));
        Assert.Equal((0, 1, 7), (first.findCount_, second.findCount_, second.findCustomerID_));
        Assert.Equal(2, world.Player.findInvest_[InvestBuild.TYPE_SOUP]);
    }

    [Fact]
    public void AStepThatCannotBeDoneIsLeftOut()
    {
        var screen = FixEvent.ExeEvent(Run([[7, 9999], [0], [11, 5]]), true);
        Assert.Equal([Get.TYPE_MONEY, 5], Given(screen));
    }

    /// <summary>What a screen hands over: a reward, or the rows of new goods.</summary>
    private static int[] Given(SubForm form) => form?.Screen switch { RewardScreen { Item: GivenReward reward } => reward.What.Row, ArrivalScreen arrival => arrival.Rows, _ => null };

    private DelayEvent Run(int[][] steps, int charType = Talk.TALK_DEFAULT, int charIndex = 0, string rep = "")
    {
        world.Hub.eventList_[4] = new FixEvent { id_ = 4, moveScript_ = steps };
        return new(4, charType, charIndex, rep);
    }
}
