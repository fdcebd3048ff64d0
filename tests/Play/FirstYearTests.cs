using ext.util;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>
/// A new game, played in the real window from the title through its first year as a person would, by mouse and keys. With NOREN_PICTURES
/// each new screen is photographed.
/// </summary>
public sealed class FirstYearTests : IDisposable
{
    private const int RIGHT_KEY_X = 197, LEFT_KEY_X = 43, KEY_Y = 340, SHORTCUT_X = 15;

    /// <summary>The buttons of the main menu.</summary>
    private const int BUILD = 0, COOK = 1, MANAGE = 2, ITEMS = 3, SYSTEM = 4;

    /// <summary>A month takes some three thousand.</summary>
    private const int FRAMES_OF_MONTH = 6000;

    private readonly List<string> failures_ = [];
    private readonly HashSet<string> seen_ = [];
    private PlayedGame play;
    private Owner owner;
    private string language_;

    public FirstYearTests() => AppDomain.CurrentDomain.FirstChanceException += Note;

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    private static StoreInfo Shop => Player.GetMainShopInfo();

    private static int Month => Hub.save_.ints[AppData.SAVEI_MONTH];

    public void Dispose()
    {
        AppDomain.CurrentDomain.FirstChanceException -= Note;
        play?.Dispose();
    }

    /// <summary>The second language takes as long as the first and only shows other words.</summary>
    public static TheoryData<string> Languages => PlayedGame.PicturesFolder == null ? ["ja"] : ["ja", "en"];

    [WindowTheory]
    [MemberData(nameof(Languages))]
    public void TheFirstYearIsPlayed(string language)
    {
        language_ = language;
        Begin();
        long money = Player.GetMoney();
        owner.Wait(FRAMES_OF_MONTH, () => Player.GetMoney() > money);
        Assert.True(Player.GetMoney() > money, "Nothing is sold.");
        Action[] deeds = [Build, Furnish, GiveJobs, CookAndSell, Rename, BuyIngredients, SaveAndGoOn, Look, Hire];
        for (int month = 0; month < 12; month++)
        {
            deeds.ElementAtOrDefault(month)?.Invoke();
            owner.Leave();
            See($"town{month}");
            PassMonth();
        }
        Assert.Equal((2, 4), (Hub.save_.ints[AppData.SAVEI_YEAR], Month));
        Assert.True(Player.GetMoney() > 3 * money, $"A year brings only {Player.GetMoney()}.");
        Assert.Empty(play.Questions);
        Assert.Empty(failures_);
    }

    /// <summary>Exceptions that something catches are faults too: then a part of the picture is missing.</summary>
    private void Note(object sender, System.Runtime.ExceptionServices.FirstChanceExceptionEventArgs e)
    {
        if (e.Exception is NullReferenceException or IndexOutOfRangeException or ArgumentException or InvalidCastException or ArithmeticException)
        {
            failures_.Add($"{e.Exception.Message} {new System.Diagnostics.StackTrace(1, false)}");
        }
    }

    private void Begin()
    {
        play = new PlayedGame(language_, window: true);
        owner = new Owner(play) { Sees = form => See($"{form.type_}-{form.processStep_}") };
        play.WaitFor<TitleForm>();
        play.Step(100);
        See("title");
        Lib.Randomize(1);
        play.Tap(120, 335);
        play.Step(5);
        while (play.Top is SubForm { type_: SubForm.TYPE_EDIT_AVATAR })
        {
            See("new-game");
            play.Tap(120, 239);
            play.Step(5);
        }
        play.WaitFor<SubForm>();
        owner.Answer();
    }

    private void PassMonth()
    {
        int month = Month;
        owner.Wait(FRAMES_OF_MONTH, () => Month != month);
        Assert.True(Month != month, $"Time stands still: {play.Top}.");
        Assert.Equal(0, Shop.monthlyIncome_);
    }

    /// <summary>A flower bed in front of the counter.</summary>
    private void Build()
    {
        long money = Player.GetMoney();
        Open(BUILD);
        Press(Key.Enter);
        Tap(40, 163);
        See("build");
        Tap(113, 120);
        Press(Key.Enter);
        Assert.True(Assert.IsType<GameForm>(play.Top).IsBuildState());
        Tap(134, 225);
        See("place");
        Tap(215, 275);
        Assert.True(Player.GetMoney() < money, "Nothing was built.");
    }

    /// <summary>Looks at walls, floor and counter, and takes what there is.</summary>
    private void Furnish()
    {
        for (int i = 0; i < 4; i++)
        {
            Tap(SHORTCUT_X, 105);
            See("shop");
            Tap(177, 293);
            Tap(62 + i % 2 * 115, 245 + i / 2 * 48);
            See("interior" + i);
            Press(Key.Right, Key.Enter);
            See("interior-changed" + i);
            owner.Leave();
        }
    }

    /// <summary>Whoever carries the bowls tries to take orders.</summary>
    private void GiveJobs()
    {
        Clerks();
        See("clerks");
        Press(Key.Right, Key.Enter);
        See("clerk");
        TapOn("注文");
        Assert.Equal(Job.Orders, Shop.clerk_.ElementAt(1).Job);
        TapOn("配膳");
        Assert.Equal(Job.Bowls, Shop.clerk_.ElementAt(1).Job);
        owner.Leave();
    }

    /// <summary>Noodles, soup and toppings of the player's own take the place of the first bowl.</summary>
    private void CookAndSell()
    {
        int bowls = Player.ramenRecipe_.Size();
        var before = Shop.menu_.Get(0);
        Open(COOK);
        Press(Key.Enter);
        owner.Answer();
        Assert.Equal(bowls + 1, Player.ramenRecipe_.Size());
        Tap(SHORTCUT_X, 195);
        See("menu");
        Press(Key.Down, Key.Enter);
        See("bowls");
        Press(Key.Enter, Key.Enter);
        See("menu-new");
        Press(Key.Up);
        Tap(LEFT_KEY_X, KEY_Y);
        See("menu-old");
        Assert.NotSame(before, Shop.menu_.Get(0));
    }

    private void Rename()
    {
        Tap(SHORTCUT_X, 195);
        for (int i = 0; i < 3 && play.Top is SubForm { type_: not SubForm.TYPE_RA_MEN_DETAIL_2 }; i++)
        {
            Press(Key.Enter);
        }
        See("bowl");
        Press(Key.Left, Key.Enter);
        See("name");
        play.Type("!");
        Press(Key.Enter);
        Assert.Contains("!", Shop.menu_.Get(0).name_);
    }

    private void BuyIngredients()
    {
        Open(COOK);
        Press(Key.Down, Key.Enter);
        Tap(LEFT_KEY_X, KEY_Y);
        See("grocer");
        long money = Player.GetMoney();
        Press(Key.Right, Key.Right);
        See("grocer-choice");
        Tap(222, 220);
        See("grocer-sold");
        owner.Leave();
        Assert.True(Player.GetMoney() < money, "The grocer sells nothing.");
    }

    private void Hire()
    {
        int staff = Player.waitingRoom_.Size() + Shop.clerk_.Size();
        Clerks();
        TapOn("お店の前");
        TapOn("探す");
        See("recruit");
        Press(Key.Enter);
        See("applicants");
        Press(Key.Enter);
        See("applicant");
        Press(Key.Enter);
        See("hire");
        Press(Key.Enter);
        owner.Leave();
        Assert.True(Player.waitingRoom_.Size() + Shop.clerk_.Size() > staff, $"Nobody is hired with {Player.GetMedalNum()} medals.");
    }

    /// <summary>Back to the title, which saves, and on from there.</summary>
    private void SaveAndGoOn()
    {
        string before = Describe();
        Open(SYSTEM);
        Press(Key.Up, Key.Enter);
        See("to-title");
        Press(Key.Left, Key.Enter);
        play.WaitFor<TitleForm>();
        play.Step(100);
        See("title-again");
        play.Tap(Key.Enter);
        play.WaitFor<SubForm>();
        owner.Answer();
        Assert.Equal(before, Describe());
    }

    /// <summary>What the player would notice if a save lost it.</summary>
    private static string Describe() => string.Join('\n',
        [
            $"{Hub.save_.ints[AppData.SAVEI_YEAR]}-{Month} {Player.GetMoney()} {Player.GetMedalNum()} {Player.GetResearchPoint()} {Player.GetStaminaRank()}",
            .. Shop.menu_.Concat(Player.ramenRecipe_).Select(bowl => $"{bowl.name_} {bowl.GetSalePrice()} {bowl.topping_.Size()}"),
            .. Shop.clerk_.Select(clerk => $"{clerk.clerk_.name_} {clerk.subCategory_} {string.Join(' ', clerk.clerk_.param_)}"),
            .. Player.waitingRoom_.Select(clerk => clerk.name_),
            .. Player.mainShopMap_.mapchips_.SelectMany(row => row).Select(chip => chip.GetObject()).OfType<data.ChipModel>().GroupBy(thing => thing.name_)
                .Select(things => $"{things.Key} {things.Count()}"),
        ]);

    /// <summary>Everything in the menus opens and can be left.</summary>
    private void Look()
    {
        // The kitchen's menu has one wide button and four in two columns below it; the last one's rows are read like text.
        Visit(COOK, []);
        Visit(COOK, Key.Down);
        Visit(COOK, Key.Down, Key.Right);
        Visit(COOK, Key.Down, Key.Down);
        Visit(COOK, Key.Down, Key.Down, Key.Right);
        Visit(MANAGE, []);
        for (int row = 0; row < 3; row++)
        {
            Visit(ITEMS, [.. Enumerable.Repeat(Key.Down, row)]);
        }
        for (int row = 0; row < 8; row++)
        {
            Visit(SYSTEM, [.. Enumerable.Repeat(Key.Down, row / 2), .. Enumerable.Repeat(Key.Right, row % 2)]);
        }
    }

    private void Visit(int button, params Key[] way)
    {
        Open(button);
        Press(way);
        Press(Key.Enter);
        See($"menu{button}-{string.Concat(way)}");
        owner.Leave();
    }

    /// <summary>The list of clerks. The head shop's buttons stand beside its own street.</summary>
    private void Clerks()
    {
        if (!Player.IsMainShop())
        {
            Press(Key.D1);
            play.Pass(60);
        }
        Tap(SHORTCUT_X, 150);
    }

    private void TapOn(string text)
    {
        play.TapOn(MyFormBase.LT(text));
        play.Pass(8);
        owner.Listen();
    }

    private void Tap(int x, int y)
    {
        play.Step();
        play.Tap(x, y);
        play.Pass(8);
        owner.Listen();
    }

    private void Press(params Key[] keys)
    {
        foreach (Key key in keys)
        {
            play.Tap(key);
            play.Pass(6);
            owner.Listen();
        }
    }

    /// <summary>Opens the main menu with a button chosen.</summary>
    private void Open(int button)
    {
        Tap(RIGHT_KEY_X, KEY_Y);
        if (Assert.IsType<SubForm>(play.Top).focus_ != button)
        {
            Tap(24 + 48 * button, 290);
        }
        See("menu" + button);
    }

    private void See(string screen)
    {
        if (PlayedGame.PicturesFolder != null && seen_.Add(screen))
        {
            play.Step();
            play.Photograph($"{language_}-{seen_.Count:000}-{screen}");
        }
    }
}
