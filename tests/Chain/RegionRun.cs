using data;
using ext.util;
using form;
using game;
using main;

namespace Noren.Tests;

/// <summary>
/// A region, played from its first day to its end with the game's own screens and rules. Its diary is the measure for balancing the content.
/// </summary>
internal sealed partial class RegionRun : IDisposable
{
    /// <summary>Nobody plays a region for so many years.</summary>
    public const int PATIENCE = 20;

    private const int FRAMES_OF_MONTH = 6000, MONTHS = 12;

    /// <summary>Frames a second, and seconds for what is read, answered or thought over.</summary>
    private const double PACE = 20, READS = 2.5, ANSWERS = 1, THINKS = 10;

    /// <summary>Seconds from one throw on a road to the next: all four trucks take 27, and some of that is hurried.</summary>
    private const double TURN_OF_ROAD = 15;

    private readonly PlayedGame play_;
    private readonly Owner owner_;
    private readonly Temperament temperament_;
    private readonly Renounced renounced_;
    private readonly RegionDiary diary_ = new();
    private int months_;

    /// <summary>What all shops have sold in a month.</summary>
    private long sales_;

    /// <param name="region">Whoever plays a later one has won as many as it takes.</param>
    public RegionRun(int seed, int region = 0, Temperament temperament = Temperament.Sensible, Renounced renounced = Renounced.Nothing)
    {
        (temperament_, renounced_) = (temperament, renounced);
        play_ = new PlayedGame(glances: true);
        owner_ = new Owner(play_) { Sees = form => Ponder(form.type_ is SubForm.TYPE_TALK or SubForm.TYPE_EVENT or SubForm.TYPE_NEWS ? READS : ANSWERS) };
        play_.WaitFor<TitleForm>();
        play_.BeginAnew(seed);
        Hub.NewGame("のれん", 0, [0, 0, -1]);
        if (region > 0)
        {
            Winner.Prepare(Hub.japanRegionList_[region]);
            Hub.NewGame("のれん", region, [0, 0, -1], true);
        }
        Hub.frmGame_ = new GameForm();
        play_.Show(Hub.frmGame_);
        owner_.Answer();
        Hub.save_.ints[AppData.SAVEI_GAME_SPEED] = 1;
    }

    public bool IsWon => Player.CheckEventFlag(Player.FLAG_ENDING);

    public double Years => (double)months_ / MONTHS;

    /// <summary>What the game has written down of its own failure.</summary>
    public string Failure => Path.Combine(play_.Host.System.DataFolder, "files", "errors.txt") is var file && File.Exists(file) ? File.ReadAllText(file) : "";

    public RegionDiary Diary => diary_;

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    private static JapanRegion Region => Player.GetRegion();

    private static int Month => Hub.save_.ints[AppData.SAVEI_MONTH];

    private static IEnumerable<StoreInfo> Shops => Player.OwnStores();

    public void Dispose() => play_.Dispose();

    /// <summary>Plays on until the region is won, or something else has come about.</summary>
    public void Play(int years, Func<bool> until = null)
    {
        while (!IsWon && until?.Invoke() != true && Years < years)
        {
            PlayMonth();
        }
    }

    private void PlayMonth()
    {
        int month = Month;
        Decide();
        long sales = 0;
        owner_.Leave();
        owner_.Wait(FRAMES_OF_MONTH, () =>
        {
            diary_.Seconds += 10 / PACE;
            diary_.Watched += 10 / PACE;
            diary_.Look();
            sales = Math.Max(sales, Shops.Sum(shop => (long)shop.monthlyIncome_));
            return Month != month;
        });
        sales_ = sales;
        if (Month == month)
        {
            throw new TimeoutException($"Time stands still in month {month} after {Years:0.0} years: {play_.Top} {string.Join(" ", play_.Questions)}.");
        }
        months_++;
        diary_.EndMonth();
        Sleep();
    }

    /// <summary>A contest and a road take their time, but nobody waits there for anything.</summary>
    private void Compete(double seconds)
    {
        diary_.Compete(seconds);
        play_.Host.Clock.Turn((long)(seconds * 1000));
    }
}
