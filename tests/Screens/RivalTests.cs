using data;
using ext.util;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Rivals come, can be looked at and challenged, and leave what they had when they are beaten. Shops without funds close or are kept.</summary>
public sealed class RivalTests : IDisposable
{
    private readonly PlayedGame play = new(width: 640);

    public RivalTests()
    {
        Entrants.Prepare(play);
        new World(play.Host).OpenTown(1);
        Player.EventFlagOn(Player.FLAG_APPEAR_RIVAL_STORE);
    }

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    private static ShopMap Town => Player.museumShopMap_;

    private static EnemyStoreModel King => Hub.enemyStoreList_[0];

    public void Dispose() => play.Dispose();

    [Fact]
    public void ARivalOpensWithHisDoorOnTheStreetAndGreets()
    {
        Hub.eventList_[King.appearEvent_].exeNum_ = 0;
        play.Open(Player.OpenRivalStore(King));
        for (int i = 0; i < 400 && !play.Sees("もやし大王、ただいま参上！"); i++)
        {
            play.Step();
        }
        Assert.True(play.Sees("もやし大王、ただいま参上！"));
        Assert.Same(Town, Player.GetCurrentMap());
        Watch();
        var shop = Town.GetEnemyStore().ElementAt(0);
        Assert.Equal((1, 1), (Town.GetEnemyStore().Size(), King.appearNum_));
        var street = shop.chips_.Select(row => row[^1]).ToArray();
        Assert.All(street, cell => Assert.Equal(ShopChip.BASE_TYPE_SHOP_OUT_ROAD, cell.baseType_));
        Assert.Contains(street, cell => cell.store_.GetPartsType() == StoreParts.TYPE_ENTRANCE);
    }

    [Theory]
    [InlineData(Player.MAP_MODE_MAIN)]
    [InlineData(Player.MAP_MODE_MUSEUM)]
    public void WhenHeHasComeThePlayerIsWhereHeWas(int map) => ComesBack(map, Player.OpenRivalStore(King));

    /// <summary>He builds beside one of them while the player is at the head shop.</summary>
    [Fact]
    public void WhenHeHasComeThePlayerFindsTheBranchAgainThatHeHasLeft()
    {
        var kind = Hub.storeDataList_.First(shop => shop.type_ == StoreData.TYPE_MUSEUM);
        Town.BuildStore(Town.mapchips_.SelectMany(row => row).Last(cell => Town.HasRoomFor(kind, cell, false)), kind.id_, 1, 1);
        play.Show(Hub.frmGame_);
        StoreInfo[] branches = [.. Town.stores_];
        for (int i = 0; i < branches.Length; i++)
        {
            Hub.frmGame_.TurnTo(Player.MAP_MODE_MUSEUM);
            Hub.frmGame_.GoTo(branches[i]);
            play.Tap(Key.D1);
            Assert.True(Player.IsMainShop());
            play.Open(Player.OpenRivalStore(Hub.enemyStoreList_[i]));
            Watch();
            play.Tap(Key.D1);
            play.Step(10);
            Assert.Equal((i + 1, branches[i]), (Town.GetEnemyStore().Size(), Hub.frmGame_.ShownShop));
        }
    }

    /// <summary>Only to see him come does the view go beyond the town.</summary>
    [Fact]
    public void WhenHeHasComeTheTownEndsWhereItDidBefore()
    {
        play.Show(Hub.frmGame_);
        Hub.frmGame_.ShowMap(Player.MAP_MODE_MUSEUM);
        play.Open(Player.OpenRivalStore(King));
        Watch();
        var shown = (Town.viewX_, Town.viewY_, Town.viewW_, Town.viewH_);
        Town.UpdateMapChipView();
        Assert.Equal((Town.viewX_, Town.viewY_, Town.viewW_, Town.viewH_), shown);
    }

    [Fact]
    public void WhenHeIsBeatenOrHasLeftThePlayerIsWhereHeWas()
    {
        // A new rank would ask for a bonus.
        King.getExp_ = [0, 0];
        ComesBack(Player.MAP_MODE_MAIN, new RivalDefeatScreen(Entrants.OpenRival(0), 2).Open());
        ComesBack(Player.MAP_MODE_MUSEUM, new ShopLeavesScreen(Entrants.OpenRival(1)).Open());
    }

    [Fact]
    public void WhoeverHasLookedAtHisShopIsWhereHeWas()
    {
        var shop = Entrants.OpenRival(0);
        play.Show(Hub.frmGame_);
        Hub.frmGame_.ShowMap(Player.MAP_MODE_MUSEUM);
        var before = View();
        play.Open(new RivalScreen(shop));
        Assert.NotEqual(before, View());
        play.Settle();
        play.Tap(Key.Escape);
        play.Settle();
        Assert.Equal((Hub.frmGame_, before), (play.Top, View()));
    }

    /// <summary>His page brings him beside it, also from the edge of the view.</summary>
    [Fact]
    public void WhoeverHasPressedTheMarkOverHisShopIsWhereHeWas()
    {
        var shop = Entrants.OpenRival(0);
        play.Show(Hub.frmGame_);
        Hub.frmGame_.ShowMap(Player.MAP_MODE_MUSEUM);
        int[] middle = [.. Town.GetStoreMiddle(shop)];
        Hub.frmGame_.SetCursor(middle[0] - 230, middle[1]);
        play.Step(10);
        var before = View();
        play.TapOn(GameForm.VALUE_SHOP_ICON + Town.stores_.IndexOf(shop));
        play.Settle();
        Assert.IsType<RivalScreen>(play.TopWindow.Screen);
        play.Tap(Key.Escape);
        play.Settle();
        Assert.Equal((Hub.frmGame_, before), (play.Top, View()));
    }

    [Fact]
    public void HisCarpetCrossesTheRoadAndHeadsTurnToHisDoor()
    {
        const int ROAD = 20;
        var people = Entrants.FillStreet(ROAD + 2);
        int[] ways = [.. people.Select(guest => guest.dir_)];
        play.Open(Player.OpenRivalStore(King));
        for (int i = 0; i < 400 && people.Select(guest => guest.dir_).SequenceEqual(ways); i++)
        {
            play.Step();
        }
        var shop = Town.GetEnemyStore().ElementAt(0);
        Assert.Equal(RivalCarpet.FRAMES, shop.enemyInfo_.carpet_);
        var (end, cells) = RivalCarpet.Measure(shop)!.Value;
        Assert.InRange(ROAD, end.GetAY() + 1, end.GetAY() + cells - 2);
        play.Step(20);
        Assert.InRange(people.Where((guest, i) => guest.dir_ != ways[i]).Count(), 2, 9);
        Array.ForEach(people, guest => Hub.humans_[AppData.HUMAN_CUSTOMER].RemoveElement(guest));
    }

    [Fact]
    public void PeopleSitInHisHouseUntilGuestsNeedTheirSeatsAndLeaveBeforeItCloses()
    {
        var shop = Entrants.OpenRival(0);
        Hub.frmGame_.TurnTo(Player.MAP_MODE_MUSEUM);
        play.Show(Hub.frmGame_);
        int seats = shop.GetChair().Size(), people = seats * (shop.GetPull() + 1) / 5;
        Assert.Equal(people, Seated(12));

        Sit(7);
        Assert.Equal(0, Seated(12));
        Sit(-1);
        Assert.Equal(0, Seated(13));
        // The next day, and nobody has looked there at night.
        Hub.save_.ints[AppData.SAVEI_MONTH]++;
        Assert.Equal((people, 0), (Seated(13), Seated(23)));
        Assert.InRange(Seated(22, 40), 0, people - 1);

        void Sit(int guest)
        {
            foreach (var chair in shop.chairChips_.SelectMany(cell => cell.store_.chair_))
            {
                chair.humanID_ = guest;
            }
        }

        int Seated(int hour, int minute = 0)
        {
            Hub.save_.ints[AppData.SAVEI_SEC] = hour * AppData.HOUR + minute * 60;
            play.Step();
            return shop.enemyInfo_.crowd_!.Seated;
        }
    }

    [Fact]
    public void TwoRivalsOfOneDayDontBuildOnTheSamePlace()
    {
        SubForm[] arrivals = [.. Hub.enemyStoreList_.Take(2).Select(rival =>
        {
            Lib.Randomize(1);
            return Player.OpenRivalStore(rival);
        })];
        foreach (var arrival in arrivals)
        {
            play.Open(arrival);
            Watch();
        }
        var shops = Town.GetEnemyStore();
        Assert.Equal(2, shops.Size());
        Assert.All(shops, shop => Assert.All(shop.chips_.SelectMany(row => row), cell => Assert.Same(shop, cell.store_.info_)));
    }

    [Fact]
    public void TheStoryBringsNobodyWhoHasComeByHimself()
    {
        Entrants.OpenRival(King.id_);
        var story = Array.Find(Hub.eventList_, told => told?.moveScript_.Any(step => step[0] == FixEvent.EVENT_APPEAR_RIVAL && step[1] == King.id_) == true);
        (story.oneLimit_, story.exeNum_) = (0, 0);
        play.Show(Hub.frmGame_);
        Hub.StartEvent(story.id_);
        play.Step(60);
        Watch();
        Assert.Equal((1, 0), (Town.GetEnemyStore().Size(), Player.delayEventStock_.Size()));
    }

    [Fact]
    public void HeIsChallengedForMoneyButOnlyIfThereIsEnoughAndSomebodyJudges()
    {
        Look();
        Assert.True(play.Sees(King.explain_));
        long money = Player.GetMoney();
        Player.AddMoney(Player.MONEY_TYPE_OTHER, -money);
        play.TapOn("勝負をいどむ");
        play.Settle();
        Assert.Equal(SubForm.TYPE_LOW_COST_DIALOG, play.TopWindow.type_);
        play.Tap(Key.Escape);
        play.Settle();

        Player.AddMoney(Player.MONEY_TYPE_OTHER, 100_000);
        Array.ForEach(Player.GetRegion().prefecture_, place => Array.Fill(Hub.prefectureList_[place].customerFind_, (sbyte)1));
        play.TapOn("勝負をいどむ");
        play.Settle();
        Assert.True(play.Sees("審査できるお客さん"), string.Join(" | ", play.Texts));
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal(100_000, Player.GetMoney());

        Array.Fill(Hub.prefectureList_[Player.GetRegion().prefecture_[0]].customerFind_, (sbyte)0);
        play.TapOn("勝負をいどむ");
        play.Settle();
        Assert.Equal(SubForm.TYPE_EXHIBIT_RAMEN_SELECT, play.TopWindow.type_);
        // All of it can be spent on the bowl before.
        Player.AddMoney(Player.MONEY_TYPE_OTHER, -100_000);
        play.Press(Key.Enter);
        play.Settle();
        Assert.Equal((SubForm.TYPE_LOW_COST_DIALOG, 0), (play.TopWindow.type_, Player.GetMoney()));
        play.Press(Key.Escape);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 100_000);
        play.TapOn("勝負をいどむ");
        play.Settle();
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal(SubForm.TYPE_RALLY, play.TopWindow.type_);
        Assert.Equal(100_000 - King.GetBattleCost(), Player.GetMoney());
    }

    [Fact]
    public void ARivalWhoWasBeatenBeforeTheWindowClosedGivesUpAtTheNextStart()
    {
        Entrants.OpenRival(0).enemyInfo_.BeatenWith = 2;
        Hub.SaveGame(false, true);
        Hub.LoadGame();
        Assert.Equal(2, Town.GetEnemyStore().Get(0).enemyInfo_.BeatenWith);
        play.Show(Hub.frmGame_);
        for (int i = 0; i < 400 && play.Top is not SubForm { type_: SubForm.TYPE_DEFEAT_RIVAL_STORE }; i++)
        {
            play.Step();
            if (i % 20 == 19)
            {
                play.Tap(Key.Enter);
            }
        }
        Assert.Equal(SubForm.TYPE_DEFEAT_RIVAL_STORE, play.TopWindow.type_);
    }

    [Fact]
    public void WhatABeatenRivalLeavesArrivesOnce()
    {
        var shop = Entrants.OpenRival(0);
        FillHisChests(1);
        long money = Player.GetMoney();
        int items = Hub.itemList_[3].GetNum();
        play.Open(new RivalDefeatScreen(shop, 2));
        Watch();
        Assert.Equal((money + 1_234, items + 2), (Player.GetMoney(), Hub.itemList_[3].GetNum()));
        Assert.True(Town.GetEnemyStore().IsEmpty() && shop.IsClosed);
    }

    /// <summary>Pressing on makes coins and stars fly faster. No other page tells of the chests.</summary>
    [Fact]
    public void WhoeverPressesOnCanReadWhatWasInHisChests()
    {
        FillHisChests(2);
        play.Open(new RivalDefeatScreen(Entrants.OpenRival(0), 2));
        int read = 0;
        for (int i = 0; i < 2000 && play.Top != Hub.frmGame_; i++)
        {
            play.Step();
            read += play.Sees(Hub.itemList_[3].name_) ? 1 : 0;
            if (i % 5 == 4)
            {
                play.Tap(Key.Enter);
            }
        }
        Assert.True(read > 20, $"Two chests were read for {read} frames");
    }

    [Fact]
    public void OnlyWhoeverIsInAShopVanishesWithIt()
    {
        var shop = Entrants.OpenRival(0);
        var people = Entrants.FillStreet(22);
        people[0].SetPosition(shop.chips_[1][1].GetCellCenter(), 0);
        people[0].GoStore(shop);
        people[1].GoStore(shop);
        play.Open(new ShopLeavesScreen(shop));
        Watch();
        Assert.Equal([false, true], people[..2].Select(Hub.humans_[AppData.HUMAN_CUSTOMER].Contains));
    }

    [Fact]
    public void ABranchWithoutFundsIsKeptForHalfItsPriceOrClosesAndItsEquipmentComesBack()
    {
        var branch = Town.stores_.Get(0);
        int cost = branch.GetBaseModelData().GetContinueCost(), stoves = Count(branch);
        branch.escapeMoney_ = 0;
        Player.AddMoney(Player.MONEY_TYPE_OTHER, cost - Player.GetMoney());
        play.Open(new ShopLeavesScreen(branch));
        play.WaitUntil(() => play.Sees("はい"));
        // What is worth many times the price goes with the shop.
        Assert.True(play.Sees("家具"));
        // Whoever only reads on or goes back hasn't answered yet.
        play.Press(Key.Enter, Key.Enter, Key.Escape);
        play.Settle();
        Assert.Equal((cost, false), (Player.GetMoney(), branch.IsClosed));
        Answer("はい");
        Assert.Equal((0, branch.escapeMoneyMax_), (Player.GetMoney(), branch.escapeMoney_));

        branch.escapeMoney_ = 0;
        int staff = Player.waitingRoom_.Size(), team = branch.clerk_.Size();
        var equipment = branch.equipChips_.Select(cell => cell.store_.equip_.GetModel()).Distinct().ToArray();
        int stock = equipment.Sum(model => model.GetNum());
        play.Open(new ShopLeavesScreen(branch));
        // There is no money left, so that the question comes again.
        Answer("はい", isOver: false);
        Assert.Equal(SubForm.TYPE_LOW_COST_DIALOG, play.TopWindow.type_);
        play.Tap(Key.Escape);
        // The month's advice about it comes too late.
        Hub.eventList_[FixEvent.EV_TOO_DEAR].exeNum_ = 0;
        Hub.StartEvent(FixEvent.EV_TOO_DEAR, branch.SpokenName);
        // By keys, the first arrow means the answer on its side.
        play.WaitUntil(() => play.Sees("いいえ"));
        play.Settle();
        play.Press(Key.Right, Key.Enter);
        for (int i = 0; i < 2000 && play.Top is SubForm { Screen: ShopLeavesScreen }; i++)
        {
            play.Step();
        }
        Assert.Same(Hub.frmGame_, play.Top);
        Assert.DoesNotContain(branch, Town.stores_);
        Assert.Equal((stock + stoves, staff + team), (equipment.Sum(model => model.GetNum()), Player.waitingRoom_.Size()));
    }

    [Fact]
    public void AtTheEndOfAMonthRivalsWithoutFundsAreBeatenAndThoseWhoHaveEnoughLeave()
    {
        var (poor, content) = (Entrants.OpenRival(0), Entrants.OpenRival(1));
        // A new rank would ask for a bonus.
        King.getExp_ = [0, 0];
        poor.escapeMoney_ = 0;
        poor.oneDayMoneyMax_ = 1;
        content.enemyInfo_.satisfactionMoney_ = int.MaxValue;
        play.Open(new ReportScreen(4));
        play.Settle();
        play.Tap(Key.Enter);
        Watch();
        Assert.True(poor.IsClosed && content.IsClosed);
        Assert.Equal((2, 1, 0), (Player.defeatRival_, King.killNum_, Hub.enemyStoreList_[1].killNum_));
    }

    private static (int, int, int, int, int) View() =>
        (Player.mapFocus_, Player.GetCursor()[0], Player.GetCursor()[1], Hub.frmGame_.camX_, Hub.frmGame_.scale_);

    /// <summary>Watches a scene in town, and is then where he was before it.</summary>
    private void ComesBack(int map, SubForm scene)
    {
        play.Show(Hub.frmGame_);
        Hub.frmGame_.ShowMap(map);
        Hub.frmGame_.SetScale(150);
        Hub.frmGame_.SetCursor(Player.GetCursor()[0] + 30, Player.GetCursor()[1] + 20);
        var before = View();
        // Whoever has built by mouse last had the cursor somewhere else.
        Player.SetCursor(Player.GetCursor()[0] + 60, Player.GetCursor()[1]);
        play.Open(scene);
        Watch();
        Assert.Equal(before, View());
    }

    private static int Count(StoreInfo shop) => shop.equipChips_.Size();

    /// <summary>Each has two of the same item.</summary>
    private static void FillHisChests(int count)
    {
        (King.getMoney_, King.getExp_, King.getCasketNum_, King.getCasket_) = ([1_234, 1_234], [20, 20], [count, count], [[101, 0]]);
        Hub.casketList_[0].gets_ = [.. Enumerable.Repeat<int[][]>([[101, Casket.SCR_ITEM, 3, 2, 2]], 3)];
    }

    private void Look()
    {
        play.Open(new RivalScreen(Entrants.OpenRival(0)));
        play.Settle();
    }

    private void Answer(string answer, bool isOver = true)
    {
        // A mouse that rests where the answer comes doesn't mean it yet.
        play.MoveTo(0, 0);
        for (int i = 0; i < 200 && !play.Sees(answer); i++)
        {
            play.Step();
        }
        // Nobody answers by the press that has turned the last page.
        play.Step(15);
        play.TapOn(answer);
        if (isOver)
        {
            Watch();
        }
        else
        {
            play.Settle();
        }
    }

    /// <summary>Watches until the street is there again.</summary>
    private void Watch()
    {
        for (int i = 0; i < 2000 && play.Top != Hub.frmGame_; i++)
        {
            play.Step();
            if (i % 30 == 29 && play.Top is not SubForm { Screen: StreetScene })
            {
                play.Tap(Key.Enter);
            }
        }
        Assert.Same(Hub.frmGame_, play.Top);
    }
}
