using data;
using ext.util;
using form;
using game;
using main;

namespace Noren.Tests;

/// <summary>
/// A region, played from its first day to its end by somebody sensible, with the game's own screens and rules. Its diary is the measure for
/// balancing the content.
/// </summary>
internal sealed partial class RegionRun : IDisposable
{
    /// <summary>Nobody plays a region for so many years.</summary>
    public const int PATIENCE = 20;

    private const int FRAMES_OF_MONTH = 6000, FRAMES_OF_MINUTE = 1200, MONTHS = 12;

    private readonly PlayedGame play_;
    private readonly Owner owner_;
    private readonly List<string> diary_ = [];

    /// <summary>How much there was to discover, and since when nothing has come.</summary>
    private int known_, months_;
    private long frames_, lastNews_, longestWait_;

    /// <param name="region">Whoever plays a later one has won as many as it takes.</param>
    public RegionRun(int seed, int region = 0)
    {
        play_ = new PlayedGame();
        owner_ = new Owner(play_);
        play_.WaitFor<TitleForm>();
        Lib.Randomize(seed);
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

    /// <summary>In minutes in front of the screen, at the faster of the two speeds.</summary>
    public double LongestWait => (double)longestWait_ / FRAMES_OF_MINUTE;

    /// <summary>A line a month.</summary>
    public IEnumerable<string> Diary => diary_.Prepend("year-month money guests rank grade regulars guest-levels bowls shops staff roads rallies investments longest-wait");

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    private static JapanRegion Region => Player.GetRegion();

    private static int Month => Hub.save_.ints[AppData.SAVEI_MONTH];

    private static IEnumerable<StoreInfo> Shops => Player.GetShopMaps().SelectMany(map => map.stores_).Where(shop => shop.IsPlayerStore());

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
        owner_.Leave();
        owner_.Wait(FRAMES_OF_MONTH, () =>
        {
            Look();
            return Month != month;
        });
        if (Month == month)
        {
            throw new TimeoutException($"Time stands still in month {month} after {Years:0.0} years: {play_.Top} {string.Join(" ", play_.Questions)}.");
        }
        months_++;
        diary_.Add(string.Join(' ',
            $"{Hub.save_.ints[AppData.SAVEI_YEAR]}-{Month}", Player.GetMoney(), Player.count_[Player.COUNT_GUEST_NUM], Player.GetStaminaRank(), Player.GetGradeRank(),
            Region.GetAllRegularCount(), Region.GetAllEnableCustomer().Sum(guest => guest.lv_), Player.count_[Player.COUNT_CREATE_RAMEN], Shops.Count(),
            Shops.Sum(shop => shop.clerk_.Size()), Region.sugoroku_.Count(road => road.clear_ == 0), Hub.rallyList_.Count(rally => rally.IsWin()),
            Region.invests_.Sum(plan => plan.lv_), $"{LongestWait:0.0}"));
    }

    /// <summary>Called every ten frames: is there anything new?</summary>
    private void Look()
    {
        frames_ += 10;
        int known = Player.GetStaminaRank() + Player.GetGradeRank() + Region.GetAllRegularCount() + Region.invests_.Sum(plan => plan.lv_)
            + Hub.customerList_.Count(guest => guest.find_ == 0) + Hub.eventList_.Count(told => told is { exeNum_: > 0 })
            + Hub.soupMaterialList_.Count(goods => goods.stockFlag_ == 0) + Hub.toppingList_.Count(goods => goods.stockFlag_ == 0);
        if (known != known_)
        {
            (known_, lastNews_) = (known, frames_);
        }
        longestWait_ = Math.Max(longestWait_, frames_ - lastNews_);
    }
}
