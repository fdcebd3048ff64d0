/*
 * Keeps the log of one played region as lines of text. Whoever plays advances Seconds and Watched
 * and calls Look often; it compares fresh counts from RegionNews with those of the look before,
 * measures how long nothing new came, and tells each deed when its text first turns up. EndMonth
 * is called once a month and turns what has gathered into a table row at every third call. End
 * adds the closing summary and needs at least one Look before it, as it compares the first counts
 * with the latest.
 */
#nullable enable
using data;
using game;
using main;

namespace Noren.Tests;

/// <summary>What somebody would tell of a region: a line a quarter, and one for everything great that happened in between.</summary>
internal sealed class RegionDiary
{
    private const int QUARTER = 3;

    /// <summary>Waits that somebody notices, in seconds.</summary>
    private const int DRY = 180;

    /// <summary>Those worth a line of their own.</summary>
    private const int LONG = 240;

    /// <summary>Guests in a month with which something must be wrong.</summary>
    private const int FEW = 5;

    /// <summary>A month takes 3.2 minutes at the usual speed and 2 at the faster one. Reading and choosing take people about three times as long as the player here.</summary>
    private const double USUAL_SPEED = 1.6, LEISURE = 3;

    private readonly List<string> lines_ = [];
    /// <summary>
    /// The text of a deed is its key: a deed whose wording changes, such as a festival with a
    /// better percentage, is told again.
    /// </summary>
    private readonly HashSet<string> happened_ = [];
    /// <summary>
    /// Both are null until the first Look. After that first_ stays as it is, while known_ is
    /// replaced at every look.
    /// </summary>
    private int[]? known_, first_;
    /// <summary>
    /// Only news_ starts again each quarter; the other three count through the whole run.
    /// </summary>
    private int news_, months_, battles_, lostBattles_;
    /// <summary>
    /// lastNews_ and watchedBefore_ are readings of Seconds and Watched at the latest news, not
    /// durations; waits are the differences from them.
    /// </summary>
    private double lastNews_, watchedBefore_, longestWait_, longestWatch_, waitOfQuarter_, lastHours_;
    private long lastMoney_, lastGuests_, servedBefore_;

    /// <summary>Bowls that the head shop has sold: this month, and in the months of the quarter before.</summary>
    private int home_, homeBefore_;

    /// <summary>In front of the screen, with reading and deciding.</summary>
    public double Seconds { get; set; }

    public double Hours => Seconds / 3600;

    /// <summary>The part of it in which the shop was only watched.</summary>
    public double Watched { get; set; }

    /// <summary>For somebody at the usual speed who reads every word and thinks it over.</summary>
    public double LeisurelyHours => (Watched * USUAL_SPEED + (Seconds - Watched) * LEISURE) / 3600;

    /// <summary>In minutes; the second counts only the time in which the shop was watched, and nothing was cooked or decided.</summary>
    public double LongestWait => longestWait_ / 60;

    public double LongestWatch => longestWatch_ / 60;

    public string Battles => $"{battles_ - lostBattles_} of {battles_} battles won";

    /// <summary>
    /// The heading is put in front only when somebody reads, so lines_ holds entries alone and the
    /// diary can be read again and again while it grows. Its words stand over the widths that
    /// EndMonth pads to.
    /// </summary>
    public IEnumerable<string> Lines => lines_.Prepend("year-mon hours     money  a month  on offer guests at-home rank exam regulars bowls shops staff roads rallies rivals invests dojo town pairs medals points  news/h wait-min");

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    private static string Date => $"{Hub.save_.ints[AppData.SAVEI_YEAR],2}-{Hub.save_.ints[AppData.SAVEI_MONTH],-2}";

    /// <summary>Is there anything new? Called again and again while time passes.</summary>
    public void Look()
    {
        int[] known = RegionNews.Count();
        // Sums over all kinds are compared, so a loss in one kind offsets a gain in another. With
        // totals of 40, 38 and 40 the second look finds -2 and no news, the third finds 2, because
        // known_ follows downwards too.
        int more = known_ == null ? 0 : known.Sum() - known_.Sum();
        if (more > 0 || known_ == null)
        {
            // This has to come before the marks are moved below, since the line measures from the
            // news before.
            if (Seconds - lastNews_ > LONG)
            {
                Tell(FormattableString.Invariant($"waited {(Seconds - lastNews_) / 60:0.0} min, {(Watched - watchedBefore_) / 60:0.0} of them only watching, for: {RegionNews.Compare(known_!, known)}"));
            }
            news_ += more;
            (lastNews_, watchedBefore_) = (Seconds, Watched);
        }
        (known_, first_) = (known, first_ ?? known);
        // Right after news this is 0. The maxima therefore grow in the looks before it, and are as
        // exact as Look is frequent.
        double wait = Seconds - lastNews_;
        longestWatch_ = Math.Max(longestWatch_, Watched - watchedBefore_);
        (longestWait_, waitOfQuarter_) = (Math.Max(longestWait_, wait), Math.Max(waitOfQuarter_, wait));
        // Holds the highest reading since the last EndMonth, so a counter that falls back doesn't
        // lower it.
        home_ = Math.Max(home_, Player.GetMainShopInfo().monthlyGuestNum_);
        foreach (string deed in Deeds())
        {
            // Deeds lists everything that is true by now; Add returns false for what has been
            // told, and only the rest goes into the diary. The first look thus tells all that is
            // already done.
            if (happened_.Add(deed))
            {
                Tell(deed);
            }
        }
    }

    /// <summary>Time in which one turn follows the other.</summary>
    public void Compete(double seconds) => (Seconds, lastNews_) = (Seconds + seconds, lastNews_ + seconds);

    /// <summary>
    /// The indent sets deeds apart from the quarterly rows, which begin at the margin.
    /// </summary>
    public void Tell(string deed) => lines_.Add(FormattableString.Invariant($"  {Date} {Hours,6:0.0}h {Player.GetMoney(),9} G  {deed}"));

    public void TellBattle(EnemyStoreModel rival, bool isWon)
    {
        // Wins aren't counted themselves: 7 battles with 2 lost read as "5 of 7 battles won".
        battles_++;
        lostBattles_ += isWon ? 0 : 1;
        Tell($"battle {(isWon ? "won" : "LOST")}: {rival.name_}");
    }

    public void EndMonth()
    {
        // The counter is a running total, so a month's guests are its growth since the call
        // before.
        long served = Player.count_[Player.COUNT_GUEST_NUM];
        // months_ is raised only further down, so the first two calls pass unchecked and the third
        // is the first that can complain.
        if (months_ > 1 && served - servedBefore_ < FEW)
        {
            Tell($"hardly anybody ate this month: {served - servedBefore_}");
        }
        (servedBefore_, homeBefore_, home_) = (served, homeBefore_ + home_, 0);
        // Raised before the test, so the third, sixth and ninth calls write a row. The others
        // leave the quarter's sums to grow.
        if (++months_ % QUARTER != 0)
        {
            return;
        }
        var region = Player.GetRegion();
        var shops = Player.OwnStores().ToList();
        long money = Player.GetMoney(), guests = Player.count_[Player.COUNT_GUEST_NUM];
        // News per hour of play: 12 in 0.4 hours make 30. The lower bound keeps a quarter without
        // any measured time from dividing by zero.
        double pace = news_ / Math.Max(Hours - lastHours_, 0.01);
        // Money and guests are monthly averages in whole numbers: 6000 more in the quarter show as
        // 2000. A longest wait of 200 seconds is printed as 3.3 and marked dry, being over 180.
        // The quarter's fields are reset only after the row has read them.
        lines_.Add(FormattableString.Invariant($"{Date,-8} {Hours,5:0.0} {money,9} {(money - lastMoney_) / QUARTER,8} {Offers().Sum(offer => offer.Price),9} {(guests - lastGuests_) / QUARTER,6} {homeBefore_ / QUARTER,7}")
            + $" {Player.GetStaminaRank(),4} {Player.GetGradeRank(),4} {region.GetAllRegularCount(),8} {Player.count_[Player.COUNT_CREATE_RAMEN],5} {shops.Count,5} {shops.Sum(shop => shop.clerk_.Size()),5}"
            + $" {region.sugoroku_.Count(road => road.clear_ == 0),5} {Hub.rallyList_.Count(rally => rally.IsWin()),7} {Hub.enemyStoreList_.Count(IsBeaten),6} {region.invests_.Sum(plan => plan.lv_),7} {Hub.customList_.Sum(pupil => pupil.exeNum_),4} {Player.GetTermValue(GradeReview.TERM_MUSEUM_POPULAR),4} {Player.GetTermValue(GradeReview.TERM_BUILD_COMBO),5}"
            + FormattableString.Invariant($" {Player.GetMedalNum(),6} {Player.GetResearchPoint(),6} {pace,7:0} {waitOfQuarter_ / 60,8:0.0}{(waitOfQuarter_ > DRY ? " dry" : "")}"));
        (news_, waitOfQuarter_, lastHours_, lastMoney_, lastGuests_, homeBefore_) = (0, 0, Hours, money, guests, 0);
    }

    /// <summary>
    /// Gives the present state, not the changes; Look sorts out the repetitions. In roads, clear_
    /// is 0 once they are won.
    /// </summary>
    private static IEnumerable<string> Deeds()
    {
        var region = Player.GetRegion();
        foreach (var place in region.GetEnablePrefecture())
        {
            yield return $"{place.name_} is open";
        }
        foreach (var road in region.sugoroku_.Where(road => road.clear_ == 0))
        {
            yield return $"road won: {road.name_}";
        }
        foreach (var rally in Hub.rallyList_.Where(rally => rally.IsWin()))
        {
            yield return $"rally won: {rally.name_}";
        }
        foreach (var festival in Hub.fesDataList_.Where(festival => festival.highScore_ > 0))
        {
            // 100L makes the product a long, so a high score can't overflow it, and the divisor is
            // at least 1. A score of 450 where 300 points win gives 150 %.
            yield return FormattableString.Invariant($"festival: {festival.name_}, {100L * festival.highScore_ / Math.Max(festival.point_, 1)} % of what wins it");
        }
        foreach (var rival in Hub.enemyStoreList_.Where(IsBeaten))
        {
            yield return $"rival beaten: {rival.name_}";
        }
        if (Player.GetGradeRank() > 0)
        {
            // The name of the grade is part of the text, so each higher grade gets a line of its
            // own.
            yield return $"exam passed: {Player.GetGradeName()}";
        }
        if (Player.CheckEventFlag(Player.FLAG_ENDING))
        {
            yield return "THE REGION IS WON";
        }
    }

    /// <summary>In a battle: one whose money runs out merely leaves.</summary>
    private static bool IsBeaten(EnemyStoreModel rival) => Hub.eventList_[rival.defeatEvent_].CheckEvent();

    /// <summary>What lasts and can be bought today, with its price.</summary>
    private static IEnumerable<(string Name, long Price)> Offers() =>
    [
        .. Player.GetRegion().invests_.Where(plan => plan.isListup() && !plan.IsExe()).Select(plan => (plan.name_, (long)plan.GetCostData().GetCostMoney())),
        .. Hub.chipModelList_.Where(one => one.type_ == ChipModel.TYPE_BUILD && one.GetNum() > 0).Select(one => (one.name_, (long)one.buildCost_ * one.GetNum())),
        .. Hub.customList_.Where(pupil => pupil.costType_ == Custom.COST_TYPE_MONEY && pupil.IsOpen() && !pupil.IsLvMax()).Select(pupil => (pupil.name_, (long)pupil.GetCost())),
        .. Hub.storeEquipList_.Where(one => one.GetNum() > 0 && (one.IsNumLimit() || !Player.GetMainShopInfo().IsSetEquip(one.type_))).Select(one => (one.name_, (long)one.price_ * one.GetNum())),
        .. Hub.storeDataList_.Where(one => one.type_ == StoreData.TYPE_MUSEUM && one.GetNum() > 0).Select(one => (one.name_, (long)one.buildCost_ * one.GetNum())),
        .. Player.CheckEventFlag(Player.FLAG_REVIEW_OPEN) && Player.GetCharengeGradeRank() is { } exam ? new[] { (exam.name_, (long)exam.cost_) } : [],
    ];

    /// <summary>The last line says what nobody bought.</summary>
    public void End()
    {
        foreach (var rally in Hub.rallyList_.Where(rally => rally.IsListUp() && !rally.IsWin()))
        {
            // The first of the ranked bowls is taken as the best, as it is when a rally is
            // entered.
            var best = new RallyEntry(rally).RankBowls()[0];
            Tell($"rally open: {rally.name_}, best bowl {best.Entry.Recipe.GetTaste(false)} + {best.Entry.Recipe.GetCharm(false)}, outlook {best.Forecast.Grade} of 3, {best.Forecast.Score} %");
        }
        Tell($"no regulars yet: {string.Join(", ", Player.GetRegion().GetEnablePrefecture().SelectMany(place => place.GetEnableCustomer()).Where(guest => !guest.IsRegular()).Select(guest => $"{guest.name_} {guest.GetRegularRatio()} %"))}");
        // The list may have empty places: for these the first test is false, and the others aren't
        // reached. An event counts if at least one of its terms is a lull.
        Tell($"nobody has said yet: {Hub.eventList_.Count(told => told?.MayStartIn(Player.GetRegion().id_) == true && !told.CheckEvent() && Array.Exists(told.termScript_, term => term[0] == FixEvent.TERM_LULL))} of what fills a lull");
        // Growth of each kind between the first look and the latest one. Nothing is counted afresh
        // here, so what came after the last Look is missing.
        Tell($"what was new: {RegionNews.Count(first_!, known_!)}");
        var home = Player.GetMainShopInfo();
        // Equipment without a model is listed as "room"; the numbers in pattern_ are indexes into
        // the list of parts.
        Tell($"in the {home.GetBaseModelData().name_}: {string.Join(", ", home.equipChips_.Select(chip => chip.Equipment.GetModel()?.name_ ?? "room").Concat(home.sideMenu_.Select(side => side.GetName())).Concat(home.pattern_.Select(part => Hub.storePartsList_[part].name_)))}");
        // OfType also drops the nulls of contests that have no block to show.
        Tell($"for the contests: {string.Join(", ", Hub.contestList_.Select(contest => contest.GetBlock()).OfType<Contest.Block>().Select(block => $"{block.GetContestName()} {block.GetScore()}"))}");
        foreach (var shop in Player.OwnStores())
        {
            Tell($"{shop.GetBaseModelData().name_}: {shop.GetClerkNum(HumanClerk.MAIN_CATEGORY_COOKING)} cooks, {shop.GetClerkNum(HumanClerk.MAIN_CATEGORY_SERVICE)} waiters, it lacks {string.Join(", ", Enum.GetValues<Lack>().Select(lack => $"{lack} {shop.GetLackShare(lack)} %"))}");
        }
        // Dearest first. For goods in limited number the price is that of the whole stock, as
        // Offers multiplies it.
        Tell($"still on offer: {string.Join(", ", Offers().Where(offer => offer.Price > 0).OrderByDescending(offer => offer.Price).Select(offer => $"{offer.Name} {offer.Price}"))}");
    }
}
