using data;
using game;
using main;
using Noren.Host;
using system.coin;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.util;

namespace Noren.Tests;

public sealed class GameSaveTests : IDisposable
{
    private readonly World world = new(1);
    private readonly AppData hub;

    public GameSaveTests() => hub = world.Hub;

    public void Dispose() => world.Dispose();

    [Fact]
    public void AGameIsWrittenTheSameAfterEveryLoad()
    {
        byte[] first = Save();
        hub.LoadGame();
        AssertSame(first, Save());

        world.OpenChain(5);
        var town = hub.player_.museumShopMap_;
        var rival = hub.enemyStoreList_[0];
        var building = hub.storeDataList_[rival.modelID_];
        town.BuildEnemyStore(rival, town.GetEnemyApperPos().First(site => town.CheckApperEnemyStore(building, site)), building, 0);
        for (int i = 0; i < 8; i++)
        {
            world.Run(1500 + 37 * i);
            first = Save();
            hub.LoadGame();
            AssertSame(first, Save());
            hub.player_.updateDatasFlag_ = true;
        }
    }

    [Fact]
    public void RecordsThatGrewOrShrankDontDisturbTheOthers()
    {
        for (int i = 0; i < hub.cardList_.Length; i++)
        {
            hub.cardList_[i].Add(i + 1);
        }
        Save();
        ChangeBlock(AppData.SAVEB_CARD, states =>
        {
            states[0] = states[0][..^1];
            states[1] = [.. states[1], 1, 2, 3];
            states[999] = [1];
        });
        var cards = hub.cardList_;
        try
        {
            hub.cardList_ = cards[..^1];
            hub.LoadGame();
            Assert.Equal([0, .. Enumerable.Range(2, cards.Length - 2)], hub.cardList_.Select(card => card.num_.Get()));
        }
        finally
        {
            hub.cardList_ = cards;
        }
    }

    /// <summary>What the records remember at their ends came last: earlier saves don't have it.</summary>
    [Fact]
    public void ASaveFromBeforeTheLastFieldsKeepsEverythingElse()
    {
        const int late = 0x5EED_CAFE;
        var guest = hub.customerList_[0];
        (guest.regularCount_, guest.getGiftCount_) = (7, late);
        hub.player_.gradeRankIndex_ = 4;
        hub.player_.fesWaitTime_.Set(late);
        Save();
        ChangeBlock(AppData.SAVEB_CUSTOMER, states => states[0] = Earlier(states[0]));
        Change(save => save.bins[AppData.SAVEB_PLAYER] = Earlier(save.bins[AppData.SAVEB_PLAYER]));
        hub.LoadGame();
        Assert.Equal((7, 0), (guest.regularCount_, guest.getGiftCount_));
        Assert.Equal((4, 0), (hub.player_.gradeRankIndex_, hub.player_.fesWaitTime_.Get()));

        // It ends where the late field begins, however many came after that.
        static byte[] Earlier(byte[] record) => record[..record.AsSpan().LastIndexOf((ReadOnlySpan<byte>)[0x5E, 0xED, 0xCA, 0xFE])];
    }

    [Theory]
    [InlineData(AppData.SAVEB_ENEMY_STORE)]
    [InlineData(AppData.SAVEB_CONTEST)]
    [InlineData(AppData.SAVEB_CUSTOM)]
    [InlineData(AppData.SAVEB_SUGOROKU_MAP)]
    [InlineData(AppData.SAVEB_FES_DATA)]
    public void ARecordThatMakesNoSenseBeginsAnewByItself(int block)
    {
        Save();
        ChangeBlock(block, states => states[0] = [.. states[0].Select(_ => (byte)0xFF)]);
        hub.LoadGame();
        Assert.NotNull(hub.player_);
    }

    [Fact]
    public void PeopleWhoMakeNoSenseGoOnLiving()
    {
        world.Run(600);
        world.Guests.First().modelIndex_ = 50_000;
        foreach (HumanClerk clerk in hub.humans_[AppData.HUMAN_CLERK])
        {
            (clerk.targetAx_, clerk.targetModelID_) = ([], [7]);
        }
        Save();
        hub.LoadGame();
        world.Run(600);
        Assert.NotEmpty(world.Guests);
    }

    /// <summary>Commands that lack their numbers, and a meal without an order.</summary>
    [Theory]
    [InlineData(HumanBase.SCR_MOVE_ROUTE)]
    [InlineData(HumanClerk.SCR_FREE_SLEEP)]
    [InlineData(HumanCustomer.SCR_EAT_ORDER, Meal.EAT, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0)]
    public void WhoeverWasAboutToDoSomethingImpossibleBeginsAnew(params int[] command)
    {
        world.Run(600);
        int clerks = hub.humans_[AppData.HUMAN_CLERK].Size(), guests = world.Guests.Count();
        foreach (var walker in hub.humans_.SelectMany(walkers => walkers))
        {
            walker.script_.InsertElementAt([.. command], 0);
        }
        Save();
        hub.LoadGame();
        world.Run(1);
        Assert.Equal((clerks, guests), (hub.humans_[AppData.HUMAN_CLERK].Size(), world.Guests.Count()));
        world.Run(600);
    }

    /// <summary>Earlier versions used events up although they had no screens for them.</summary>
    [Fact]
    public void EventsThatWereSpentWithoutTheirScreensComeBackOnce()
    {
        var events = hub.eventList_.Where(one => one is { oneLimit_: 0 }).ToArray();
        var rallies = events.First(one => one.moveScript_.Any(step => step[0] == FixEvent.EVENT_TYPE_RALLY_OPEN));
        var town = events.First(one => one.moveScript_.Any(step => step[0] == FixEvent.EVENT_TYPE_MAP_CHANGE));
        var rival = hub.enemyStoreList_[0];
        (rallies.exeNum_, town.exeNum_, rival.appearNum_) = (1, 1, 2);
        Save();
        hub.LoadGame();
        Assert.Equal((1, 1, 2), (rallies.exeNum_, town.exeNum_, rival.appearNum_));
        Change(save => save.ints = save.ints[..AppData.SAVEI_EVENTS_WAIT]);
        hub.LoadGame();
        Assert.Equal((0, 1, 0), (rallies.exeNum_, town.exeNum_, rival.appearNum_));
    }

    /// <summary>Earlier versions let everybody be fresh at once.</summary>
    [Fact]
    public void WhoeverRestsIsStillTiredAfterTheLoadAndFreshAfterSomeHours()
    {
        var worker = world.Shop.clerk_.Get(0);
        int most = worker.physical_;
        Job? job = worker.Job;
        worker.physical_ = 0;
        world.Player.LetRest(worker);
        Save();
        hub.LoadGame();
        Assert.Equal((0, true, job), (Resting.RestedStrength, Resting.IsPaid, Resting.RestsFrom));
        Change(save => save.bins[AppData.SAVEB_REST] = save.bins[AppData.SAVEB_REST][..^(sizeof(int) * hub.player_.GetAllClerk().Size())]);
        hub.LoadGame();
        Assert.Equal((0, true, null), (Resting.RestedStrength, Resting.IsPaid, Resting.RestsFrom));
        hub.save_.ints[AppData.SAVEI_SEC] += 600;
        Assert.InRange(Resting.RestedStrength, 1, most - 1);
        hub.save_.ints[AppData.SAVEI_MONTH]++;
        Assert.Equal((most, false), (Resting.RestedStrength, Resting.IsPaid));
        // Nobody is tired by what is yet to come, either.
        Change(save => Array.Fill(save.bins[AppData.SAVEB_REST], (byte)0x7F));
        hub.LoadGame();
        Assert.Equal(most, Resting.RestedStrength);
        Change(save => save.bins = save.bins[..AppData.SAVEB_REST]);
        hub.LoadGame();
        Assert.Equal(most, Resting.RestedStrength);
    }

    /// <summary>A bowl that was taken off the menu goes on counting only in the shop that sold it.</summary>
    [Theory]
    [InlineData(true, 7)]
    [InlineData(false, 0)]
    public void ABowlInStockKnowsWhereItWasSold(bool isSameShop, int sold)
    {
        world.OpenShop();
        world.OpenTown(1);
        var bowl = world.Shop.menu_.ElementAt(0);
        (bowl.parent_, bowl.monthlyBuyCount_, bowl.oldMonthlyBuyCount_[3]) = (null, 7, 7);
        world.Shop.menu_.RemoveElement(bowl);
        hub.player_.ramenRecipe_.Add(bowl);
        world.Reopen();
        bowl = hub.player_.ramenRecipe_.LastElement();
        (isSameShop ? world.Shop : hub.player_.museumShopMap_.stores_.LastElement()).AddMenu(bowl);
        Assert.Equal((sold, sold), (bowl.monthlyBuyCount_, bowl.oldMonthlyBuyCount_[3]));
    }

    /// <summary>Festivals go on over a closed window.</summary>
    [Fact]
    public void WhoeverWasCalledToAnEventIsMissedAtWorkAlsoInALoadedGame()
    {
        var worker = world.Shop.clerk_.ElementAt(0);
        string called = worker.clerk_.name_, standIn = Resting.name_;
        hub.player_.Exchange(Resting, worker, Clerk.EVENT_FES);
        world.Reopen();
        var returner = hub.player_.TakeReturner().Value;
        Assert.Equal((called, standIn), (returner.Clerk.name_, returner.Place.StandIn.name_));
        world.Reopen();
        Assert.Null(hub.player_.TakeReturner());
    }

    /// <summary>The save of an earlier version names nobody but the stand-in.</summary>
    [Fact]
    public void WhoeverWasCalledToAnEventInAnEarlierVersionGoesBackToHisWork()
    {
        var cook = world.Shop.clerk_.First(worker => worker.Job.IsCooking);
        string name = cook.clerk_.name_;
        hub.player_.Exchange(Resting, cook, Clerk.EVENT_FES);
        Save();
        var staff = hub.player_.GetAllClerk();
        int[] standIns = [.. hub.player_.waitingRoom_.Select(clerk => clerk.absence_ is { } place ? staff.IndexOf(place.StandIn) : -1)];
        byte[] today = Write([], [new int[4]]), earlier = Write(standIns, null);
        Change(save => save.bins[AppData.SAVEB_PLAYER] = [.. save.bins[AppData.SAVEB_PLAYER][..^today.Length], .. earlier]);
        hub.LoadGame();
        var (returner, left) = hub.player_.TakeReturner().Value;
        Assert.Equal((name, world.Shop, Job.Ramen), (returner.name_, left.Shop, left.Job));

        static byte[] Write(int[] standIns, int[][] absences)
        {
            var os = new ByteArrayOutputStream();
            var save = new SaveStream(os);
            save.Ints(ref standIns);
            if (absences != null)
            {
                save.IntTable(ref absences);
            }
            return os.ToByteArray();
        }
    }

    /// <summary>A cook was called, and then a waiter instead, whose work the cook does meanwhile.</summary>
    [Fact]
    public void WhoeverStandsInWhileHisOwnPlaceIsFreeGoesBackToThatAlsoInALoadedGame()
    {
        world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_RAMEN, 50);
        var cook = world.Shop.clerk_.LastElement();
        string name = cook.clerk_.name_;
        hub.player_.LetRest(cook);
        cook.clerk_.absence_ = cook.clerk_.JustLeft;
        hub.player_.Exchange(cook.clerk_, world.Shop.clerk_.First(worker => !worker.Job.IsCooking), Clerk.EVENT_FES);
        world.Reopen();
        var (waiter, place) = hub.player_.TakeReturner().Value;
        hub.player_.ReturnToWork(waiter, place);
        world.Shop.GetBaseModelData().clerkNum_ = 3;
        var (returner, left) = hub.player_.TakeReturner().Value;
        Assert.Equal((name, Job.Ramen), (returner.name_, left.Job));
    }

    [Fact]
    public void ItRainsOnUntilTheDayIsOver()
    {
        hub.player_.BeginRain();
        world.Reopen();
        Assert.True(hub.player_.IsRainy);
        hub.save_.ints[AppData.SAVEI_MONTH]++;
        Assert.False(hub.player_.IsRainy);
    }

    /// <summary>Earlier versions didn't know it.</summary>
    [Fact]
    public void TheNewspaperKnowsWhatItHasPrinted()
    {
        (hub.praiseList_[3].PrintedIn, hub.headlineList_[5].PrintedIn) = (16, 15);
        Save();
        hub.LoadGame();
        Assert.Equal((16, 15, 0), (hub.praiseList_[3].PrintedIn, hub.headlineList_[5].PrintedIn, hub.headlineList_[6].PrintedIn));
        Change(save => save.bins = save.bins[..AppData.SAVEB_PRINTED]);
        hub.LoadGame();
        Assert.Equal((0, 0), (hub.praiseList_[3].PrintedIn, hub.headlineList_[5].PrintedIn));
    }

    private Clerk Resting => hub.player_.waitingRoom_.LastElement();

    /// <summary>A save from before there were numbers of tables, wallet blocks and marks.</summary>
    [Fact]
    public void AnOlderGameGoesOn()
    {
        hub.wishList_[0].NewGame();
        byte[] fresh = StateOf(hub.wishList_[0]);
        Save();
        Change(save => (save.bins[AppData.SAVEB_DATA_SIZE], save.bins[AppData.SAVEB_ZANVO_SERVICE]) = ([], []));
        hub.LoadGame();

        Save();
        Change(save =>
        {
            save.bins[AppData.SAVEB_DATA_SIZE] = [0, 0, 0, 41];
            save.bins[AppData.SAVEB_WISH] = [];
        });
        hub.LoadGame();
        Assert.Equal(fresh, StateOf(hub.wishList_[0]));
    }

    [Fact]
    public void AGameWhoseWalletGotLostHasSomeMedals()
    {
        Save();
        MyCoin.GetInstance().LoadGame(new byte[16]);
        Change(save => save.bins[AppData.SAVEB_ZANVO_SERVICE] = []);
        hub.LoadGame();
        Assert.Equal(5, hub.GetMedal());
    }

    /// <summary>What one player sends, another one reads.</summary>
    [Fact]
    public void PlayersExchangeTheirShops()
    {
        world.OpenShop();
        hub.player_.saveName_ = "まんぷく";
        byte[] sent = FriendInfo.CreateSendData(hub.player_);
        var other = new FriendInfo();
        other.LoadReceiveData(sent);
        Assert.Equal(("まんぷく", hub.player_.prefectureIndex_), (other.storeName_, other.prefecture_));
        Assert.Equal(hub.player_.GetEventRecipe().Select(recipe => recipe.name_), other.eventRecipe_.Select(recipe => recipe.name_));
        Assert.All(Enumerable.Range(0, 3), type => Assert.Contains(other.eventClerk_, clerk => clerk.event_[type] == 0));
        Assert.ThrowsAny<IOException>(() => new FriendInfo().LoadReceiveData(sent[..^9]));
    }

    [Fact]
    public void TheStepAtWhichLoadingFailedIsKnown()
    {
        Save();
        Change(save => save.bins[AppData.SAVEB_HUMAN] = [0, 0]);
        Assert.ThrowsAny<IOException>(hub.LoadGame);
        Assert.Equal(55, hub.saveErrLine_);
    }

    [Fact]
    public void ADamagedGameIsRefusedAndStaysAsItIs()
    {
        Save();
        string file = Path.Combine(Machine.System.DataFolder, "rs", "0001");
        byte[] damaged = File.ReadAllBytes(file)[..^1];
        File.WriteAllBytes(file, damaged);
        Assert.ThrowsAny<IOException>(hub.LoadGame);
        Assert.Null(hub.player_);
        Assert.Equal(damaged, File.ReadAllBytes(file));
    }

    /// <summary>Disturbs every byte that a record remembers and begins anew.</summary>
    [Fact]
    public void ANewGameForgetsTheLastOne()
    {
        var tables = typeof(AppData).GetFields().Select(field => field.GetValue(hub)).OfType<BaseData[]>();
        foreach (var record in tables.SelectMany(table => table).Where(record => record != null))
        {
            record.NewGame();
            byte[] fresh = StateOf(record);
            for (int i = 0; i < fresh.Length; i++)
            {
                byte[] other = [.. fresh];
                other[i] = (byte)(other[i] == 0 ? 1 : 0);
                if (Record.Exception(() => record.Load(new ByteArrayInputStream(other))) == null)
                {
                    record.NewGame();
                    Assert.True(fresh.AsSpan().SequenceEqual(StateOf(record)), $"{record.GetType().Name} keeps its byte {i}");
                }
            }
        }
    }

    private static byte[] StateOf(BaseData record)
    {
        var os = new ByteArrayOutputStream();
        record.Save(os);
        return os.ToByteArray();
    }

    /// <summary>Names the first slot that differs.</summary>
    private static void AssertSame(byte[] expected, byte[] actual)
    {
        Property a = new(), b = new();
        a.Load(expected);
        b.Load(actual);
        Assert.Equal(a.ints, b.ints);
        for (int i = 0; i < a.bins.Length; i++)
        {
            int at = a.bins[i].AsSpan().CommonPrefixLength(b.bins[i]);
            Assert.True(a.bins[i].AsSpan().SequenceEqual(b.bins[i]), $"Block {i} differs from byte {at} of {a.bins[i].Length} on.");
        }
        Assert.Equal(expected, actual);
    }

    private byte[] Save()
    {
        hub.SaveGame(false, true);
        return RecordStore.ReadRecord(0, 1);
    }

    /// <summary>Changes what the rows of a table remember in the saved game.</summary>
    private static void ChangeBlock(int block, Action<SortedDictionary<int, byte[]>> change) => Change(save =>
    {
        var stream = new ByteArrayInputStream(save.bins[block]);
        var states = new SortedDictionary<int, byte[]>();
        for (int count = StreamUtil.ReadShort(stream); count > 0; count--)
        {
            states[StreamUtil.ReadShort(stream)] = StreamUtil.Read(stream, true);
        }
        change(states);
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteShort(os, states.Count);
        foreach (var (row, state) in states)
        {
            StreamUtil.WriteShort(os, row);
            StreamUtil.Write(os, state, true);
        }
        save.bins[block] = os.ToByteArray();
    });

    private static void Change(Action<Property> change)
    {
        var save = new Property();
        save.Load(RecordStore.ReadRecord(0, 1));
        change(save);
        RecordStore.WriteRecord(0, 1, save.ToByteArray());
    }
}
