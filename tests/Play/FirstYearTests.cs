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
        Action[] deeds = [Build, Furnish, GiveJobs, CookAndSell, Rename, SaveAndGoOn, Look, Hire];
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
        play.BeginAnew(1);
        TapOn("はじめから");
        See("new-game");
        TapOn("次へ");
        See("new-game-region");
        TapOn("ゲームスタート");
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
        Open("たてる", "環境");
        See("build");
        play.Settle();
        Press(Key.Enter);
        Assert.True(Assert.IsType<GameForm>(play.Top).IsBuildState());
        See("place");
        var free = Player.mainShopMap_.mapchips_.SelectMany(row => row).First(chip => Player.mainShopMap_.buildOkPos_.Contains(chip));
        int[] middle = free.GetCellCenter();
        Hub.frmGame_.SetCursor(middle[0], middle[1]);
        Press(Key.Enter);
        Assert.True(Player.GetMoney() < money, "Nothing was built.");
    }

    /// <summary>Looks at walls, floor and counter, and takes what there is.</summary>
    private void Furnish()
    {
        for (int i = 0; i < 4; i++)
        {
            Press(Key.B);
            See("shop" + i);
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

    /// <summary>Noodles, soup and toppings of the player's own.</summary>
    private void CookAndSell()
    {
        int bowls = Player.ramenRecipe_.Size();
        Open("つくる", "まとめて");
        owner.Answer();
        Assert.Equal(bowls + 1, Player.ramenRecipe_.Size());
    }

    /// <summary>A bowl of the shop that the player looks at: by now that may be the branch.</summary>
    private void Rename()
    {
        Press(Key.D7);
        See("menu");
        Press(Key.Enter);
        See("bowl");
        TapOn("名前を変更");
        See("name");
        play.Type("!");
        Press(Key.Enter);
        var shops = Player.museumShopMap_.stores_.Where(shop => shop.IsPlayerStore()).Append(Shop);
        Assert.Contains(shops, shop => shop.menu_.Any(bowl => bowl.name_.Contains('!')));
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
        Open("システム", "タイトルへ");
        See("to-title");
        TapOn("はい");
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
        foreach (var flap in MenuFlap.All)
        {
            foreach (var row in flap.Rows.Where(row => row.IsListed() && row.IsOpen && row.Label != "タイトルへ"))
            {
                Open(flap.Name, row.Label);
                See($"menu-{flap.Name}-{row.Label}");
                owner.Leave();
            }
        }
    }

    /// <summary>The list of clerks. The head shop's buttons stand beside its own street.</summary>
    private void Clerks()
    {
        if (!Player.IsMainShop())
        {
            Press(Key.D1);
            play.Pass(60);
        }
        Press(Key.D6);
    }

    private void TapOn(string text)
    {
        play.TapOn(MyFormBase.LT(text));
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

    /// <summary>Opens what stands on a flap of the main menu.</summary>
    private void Open(string flap, string row)
    {
        Press(Key.M);
        TapOn(flap);
        TapOn(row);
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
