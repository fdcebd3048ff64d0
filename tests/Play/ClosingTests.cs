using data;
using form;
using game;
using main;
using Noren.Host;
using surface;
using system.coin;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>The window is closed in the middle of something, and the game is continued.</summary>
public sealed class ClosingTests : IDisposable
{
    private PlayedGame play = new();

    public ClosingTests()
    {
        play.WaitFor<TitleForm>();
        PreparedGame.Rich.Begin(play);
        play.Step(10);
    }

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    public void Dispose() => play.Dispose();

    [Fact]
    public void WhatTheScreenCantBeLeftFromHasNeverBegun()
    {
        long money = Player.GetMoney();
        play.Open(new Deed().Open());
        Assert.Equal(money - 100, Player.GetMoney());
        Continue();
        Assert.Equal(money, Player.GetMoney());
    }

    [Fact]
    public void WhatWasDoneOnAScreenWithAWayBackStays()
    {
        long money = Player.GetMoney();
        play.Open(new Deed { RightKey = AppData.SOFT_MODORU }.Open());
        play.Step(2);
        Continue();
        Assert.Equal(money - 100, Player.GetMoney());
    }

    [Fact]
    public void WhenTheMachineStopsHalfADayIsLostAtMost()
    {
        Hub.save_.ints[AppData.SAVEI_SEC] = 12 * AppData.HOUR - 60;
        for (int i = 0; Hub.save_.ints[AppData.SAVEI_SEC] < 13 * AppData.HOUR; i++)
        {
            Assert.True(i < 2000, "The clock stands still.");
            play.Step();
        }
        Hub.LoadGame();
        Assert.Equal(12, Hub.save_.ints[AppData.SAVEI_SEC] / AppData.HOUR);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheBonusOfTheDayStaysThoughNothingWasReadAfterIt(bool isTaken)
    {
        int before = Hub.GetMedal();
        Hub.frmGame_.HasToldNews = false;
        play.Host.Clock.Turn(24 * 60 * 60_000);
        play.WaitUntil(() => play.Top is SubForm { Screen: DailyBonusScreen });
        play.Step(40);
        if (isTaken)
        {
            play.Tap(Key.Enter);
            play.WaitUntil(() => play.Top is SubForm { Screen: NoticeScreen });
        }
        int medals = Hub.GetMedal();
        Assert.True(medals > before);
        Continue();
        Assert.Equal(medals, Hub.GetMedal());
    }

    [Fact]
    public void AVictoryStaysThoughNobodyHasReadOfIt()
    {
        var clerk = Player.GetMainShopInfo().clerk_.Get(0).clerk_;
        int before = Enumerable.Range(0, Training.ABILITIES).Sum(clerk.GetParam);
        play.Open(EventGrowthScreen.After(Clerk.EVENT_RALLY));
        int after = Enumerable.Range(0, Training.ABILITIES).Sum(clerk.GetParam);
        Continue();
        clerk = Player.GetMainShopInfo().clerk_.Get(0).clerk_;
        Assert.Equal(after, Enumerable.Range(0, Training.ABILITIES).Sum(clerk.GetParam));
        Assert.True(after >= before);
    }

    [Fact]
    public void AFulfilledWishStaysThoughItsThanksWerentHeard()
    {
        var wish = Hub.wishList_[0];
        (wish.find_, wish.clear_, wish.script_) = (0, 1, [[Wish.SCR_MAIN_TYPE, 0]]);
        int before = Hub.GetMedal();
        play.Open(new CheckWishScreen(Player.GetMainShopInfo().menu_.Get(0)));
        play.Step(10);
        int medals = Hub.GetMedal();
        Assert.True(medals > before);
        Assert.IsType<FoundScreen>(play.TopWindow.Screen);
        Continue();
        Assert.Equal((0, medals), (Hub.wishList_[0].clear_, Hub.GetMedal()));
    }

    /// <summary>Somebody who lacks something for a soup is asked how many he wants to buy. The way out of that box leads back to the pot.</summary>
    [Fact]
    public void WhatIsInThePotComesBackThoughTheWindowIsClosedWhileMoreIsBought()
    {
        var (held, missing) = (Hub.soupMaterialList_[0], Hub.soupMaterialList_[1]);
        (held.stockFlag_, missing.stockFlag_) = (0, 0);
        held.SetNum(3);
        missing.SetNum(0);
        play.Open(new SoupScreen());
        play.Settle();
        play.TapOn(GameView.VALUE_SELECT);
        play.TapOn("投入");
        play.WaitUntil(() => play.Sees("完成"));
        Assert.Equal(2, held.GetNum());
        play.TapOn(GameView.VALUE_SELECT + 1);
        play.TapOn("投入");
        play.Settle();
        Assert.True(play.Sees("戻る"));
        Continue();
        Assert.Equal(3, Hub.soupMaterialList_[0].GetNum());
    }

    /// <summary>In which shop it is sold is asked afterwards, and can as well be decided another day.</summary>
    [Theory]
    [InlineData(typeof(TastingScreen))]
    [InlineData(typeof(AskScreen))]
    public void ANewBowlStaysAsSoonAsGuestsHaveTastedIt(Type screen)
    {
        var bowl = Player.ramenRecipe_.Get(0).GetCopy();
        bowl.name_ = "けさの一杯";
        Player.ramenRecipe_.Add(bowl);
        play.Open(new BowlPageScreen([new(bowl)], purpose: BowlPurpose.New, isTasted: true, isForShops: true));
        for (int i = 0; i < 100 && play.TopWindow.Screen.GetType() != screen; i++)
        {
            play.Tap(Key.Escape);
            play.Step(5);
        }
        Assert.IsType(screen, play.TopWindow.Screen);
        play.Step(5);
        Continue();
        Assert.Contains(Player.ramenRecipe_, kept => kept.name_ == "けさの一杯");
    }

    /// <summary>A bowl is full, and so is the jar: the window is closed before the first prize, while the jar empties, and after all.</summary>
    [Theory]
    [InlineData(60)]
    [InlineData(150)]
    [InlineData(300)]
    public void AFullJarBringsOneTurnMoreAndNoOther(int frames)
    {
        play.Open(new MachineScreen());
        play.Settle();
        play.TapOn("あそぶ");
        play.Settle();
        var board = Hub.gachaPanelList_[0];
        board.credit_[0].Set(1);
        board.feverCount_[0].Set(Gacha.EXP_MAX - 1);
        Array.ForEach(board.hitCount_[0], hits => hits.Set(Gacha.COUNT_MAX - 1));
        int won = CountPrizes();
        play.TapOn("おとす");
        PlayMachine(frames);
        Continue();
        // A ticket among the prizes would be played, too.
        Array.ForEach(Hub.itemList_, static item => item.SetNum(0));
        play.Open(new MachineScreen());
        PlayMachine(400);
        Assert.Equal(won + 2, CountPrizes());
    }

    private void PlayMachine(int frames)
    {
        for (int i = 0; i < frames; i += 10)
        {
            play.Tap(Key.Enter);
            play.Step(8);
        }
    }

    private static int CountPrizes() => Hub.gachaPrizeList_.Sum(prizes => prizes.count_.Sum(star => star.Sum()));

    [Fact]
    public void ThePriceOfARallyThatAnEarlierVersionHasKeptComesBackOnce()
    {
        long money = Player.GetMoney();
        Hub.SaveGame(false, true);
        var save = new Property();
        save.Load(RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.RSSYS_SAVE1));
        var price = new ByteArrayOutputStream();
        StreamUtil.WriteByte(price, 0);
        Array.ForEach([-1, 0, 0, 3], number => StreamUtil.WriteInt(price, number));
        StreamUtil.WriteLong(price, 500);
        save.bins[AppData.SAVEB_EVENT_PRICE] = price.ToByteArray();
        RecordStore.WriteRecord(AppData.RS_SYSTEM, AppData.RSSYS_SAVE1, save.ToByteArray());
        int medals = Hub.GetMedal();
        Hub.LoadGame();
        Assert.Equal((money + 500, medals + 3), (Player.GetMoney(), Hub.GetMedal()));
        Hub.SaveGame(false, true);
        Hub.LoadGame();
        Assert.Equal((money + 500, medals + 3), (Player.GetMoney(), Hub.GetMedal()));
    }

    /// <summary>
    /// Closing the window counts as going back where that is possible, so going back gives and takes nothing. And whoever only tells of
    /// something, so that it can't be closed too early, has given all when he opens.
    /// </summary>
    [Fact]
    public void WhatIsAtRestGivesNothingLater()
    {
        int read = 0, left = 0;
        var late = new List<string>();
        foreach (var page in Album.Pages)
        {
            int pictures = page.Pictures.Count();
            try
            {
                page.Play(play, picture =>
                {
                    pictures--;
                    if (play.Top is not SubForm form || !Hub.IsAtRest)
                    {
                        return;
                    }
                    bool onlyTells = form.Screen is { LeftKey: AppData.SOFT_NONE, RightKey: AppData.SOFT_NONE };
                    if (onlyTells)
                    {
                        read++;
                        Compare(picture, late, () => Read(form));
                    }
                    else if (pictures == 0)
                    {
                        left++;
                        Compare(picture, late, GoBack);
                    }
                });
            }
            catch (OperationCanceledException)
            {
                // It was read to its end, so the rest of the page can't follow.
            }
        }
        Assert.True(late.Count == 0, string.Join("\n", late));
        Assert.InRange(read, 20, Album.Pages.Count());
        Assert.InRange(left, 20, Album.Pages.Count());
    }

    private void Read(SubForm told)
    {
        for (int i = 0; i < 400 && told.IsAlive(); i++)
        {
            if (i % 10 == 9)
            {
                play.Tap(Key.Enter);
            }
            play.Step();
        }
    }

    /// <summary>Until all is closed that was open. What the town opens then is another matter.</summary>
    private void GoBack()
    {
        var forms = FormManager.GetInstance();
        SubForm[] open = [.. Enumerable.Range(0, forms.GetFormsNum()).Select(forms.GetForm).OfType<SubForm>()];
        for (int i = 0; i < 400 && open.Any(form => form.IsAlive()); i++)
        {
            if (i % 10 == 0)
            {
                play.Tap(Key.Escape);
            }
            else
            {
                play.Step();
            }
        }
    }

    private static void Compare(string picture, List<string> late, Action leave)
    {
        string before = Belongings(), screen = ((SubForm)FormManager.GetInstance().GetTopForm()).Screen?.GetType().Name;
        leave();
        string after = Belongings();
        if (before != after)
        {
            late.Add($"{picture}: {screen} had {before}, and then {after}");
        }
        throw new OperationCanceledException();
    }

    /// <summary>Money, goods, and what people and guests can do.</summary>
    private static string Belongings()
    {
        var goods = Hub.GetDataList().SelectMany(saved => saved.Table).OfType<BaseDataExt>().Sum(good => (long)good.GetNum());
        int skill = Player.GetAllClerk().Sum(clerk => Enumerable.Range(0, Training.ABILITIES).Sum(clerk.GetParam));
        // The post and today's bonus come when they come.
        int sent = MyCoin.GetInstance().GetLog().Where(change => change.Type is MyCoin.LOGTYPE_NET or MyCoin.LOGTYPE_BOOT).Sum(change => change.After - change.Before);
        return $"{Player.GetMoney()} G, {Hub.GetMedal() - sent} medals, {Player.GetResearchPoint()} points, {Player.stamina_[1]} experience, {goods} goods, {skill} skill, "
            + $"{Hub.customerList_.Sum(guest => (long)guest.param_.Sum())} liking, {Player.ramenRecipe_.Size()} bowls, {Player.soupRecipe_.Size()} soups, {Player.noodlesRecipes_.Size()} noodles";
    }

    /// <summary>Closes the window and goes on from the title.</summary>
    private void Continue()
    {
        string home = Directory.CreateTempSubdirectory("closing-").FullName, old = play.Host.System.DataFolder;
        Assert.True(play.CloseWindow());
        Directory.Delete(home);
        play.Host.System.DataFolder = Path.Combine(old, "nowhere");
        play.Dispose();
        Directory.Move(old, home);
        play = new PlayedGame(prepare: host =>
        {
            Directory.Delete(host.System.DataFolder, true);
            host.System.DataFolder = home;
        });
        play.WaitFor<TitleForm>();
        Hub.LoadGame();
    }

    /// <summary>Takes a price, and would give something for it later.</summary>
    private sealed class Deed : Screen
    {
        public Deed() => RightKey = AppData.SOFT_NONE;

        protected override void Begin() => Player.AddMoney(Player.MONEY_TYPE_OTHER, -100);
    }
}
