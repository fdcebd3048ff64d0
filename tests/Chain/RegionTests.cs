using data;
using ext.util;
using main;
using Xunit;

namespace Noren.Tests;

/// <summary>Whether somebody sensible gets on in a region.</summary>
public class RegionTests
{
    [Fact]
    public void TheFirstRoadIsOpenAndWonWithinThreeYears()
    {
        using var run = new RegionRun(1);
        var region = AppData.GetInstance().player_.GetRegion();
        run.Play(3, () => region.sugoroku_.Any(road => road.clear_ == 0));
        Assert.True(region.GetPrefecture(1).find_ == 0, string.Join('\n', run.Diary.Lines));
    }

    /// <summary>Whoever has all the time in the world, but never beats a rival and never wins a rally.</summary>
    [Fact]
    public void EveryRegionHasAnEndForThoseWhoBeatNobody()
    {
        using var world = new World(1);
        int[] endless = [.. world.Hub.japanRegionList_.Select(region => region.id_).Where(region => !GetStory(world.Hub, region)
            .Any(told => Array.Exists(told.moveScript_, step => step[0] == FixEvent.EVENT_TYPE_ENDING)))];
        Assert.Empty(endless);
    }

    /// <summary>Nobody has to guess what the next road waits for, or how many regulars are still missing for the final and for the region's end.</summary>
    [Fact]
    public void TheWayThroughEachRegionCanBeRead()
    {
        using var world = new World(1);
        var hub = world.Hub;
        foreach (var region in BeginEach(hub))
        {
            foreach (var road in region.sugoroku_)
            {
                AssertAwaited(FixEvent.EVENT_TYPE_FIND_SUGOROKU, road.name_, FixEvent.TERM_GRADE_REVIEW, FixEvent.TERM_REGION_REGULAR, FixEvent.TERM_GUEST_NUM);
                (road.find_, road.clear_, hub.eventList_[road.clearEvent_].exeNum_) = (0, 0, 1);
            }
            var final = hub.rallyList_.Single(rally => rally.IsFinal && rally.japanRegion_ == region.id_);
            AssertAwaited(FixEvent.EVENT_TYPE_FIND_RALLY, final.name_, FixEvent.TERM_REGION_REGULAR, FixEvent.TERM_PREFECTURE_REGULAR);
            // A rival has to be beaten before.
            AssertAwaited(FixEvent.EVENT_TYPE_FIND_RALLY, final.name_, FixEvent.TERM_MOVE_EVENT);
            (final.find_, final.winNum_) = (0, 1);
            AssertAwaited(FixEvent.EVENT_TYPE_ENDING, region.name_, FixEvent.TERM_REGION_REGULAR);
            Assert.Null(FixEvent.GetPromised());
            hub.eventList_[FixEvent.EV_PROMISE].exeNum_ = 1;
            Assert.Equal([FixEvent.TERM_REGION_REGULAR, region.id_], FixEvent.GetPromised()?[..2]);
        }
    }

    /// <summary>Beyond the first region the prize for quick shops waits for the final, which asks for more regulars.</summary>
    [Fact]
    public void NobodyIsPromisedAPrizeForRegularsAlone()
    {
        using var world = new World(1);
        var hub = world.Hub;
        foreach (var region in BeginEach(hub))
        {
            hub.eventList_[FixEvent.EV_PROMISE].exeNum_ = 1;
            int awaited = region.id_ == 0 ? FixEvent.TERM_REGION_REGULAR : FixEvent.TERM_RALLY_CLEAR;
            Assert.Equal(awaited, FixEvent.GetPromised()?[0]);
            Meet(hub, region, [FixEvent.TERM_REGION_REGULAR, region.id_, 1]);
            Assert.Equal(region.id_ == 0 ? null : awaited, FixEvent.GetPromised()?[0]);
        }
    }

    /// <summary>
    /// Whoever wins a region in time has his prize at once, at whatever hour, for he may travel on. Who stays isn't told a year later that it took him five.
    /// </summary>
    [Fact]
    public void QuickShopsGetOnePrize()
    {
        using var world = new World(1);
        var hub = world.Hub;
        foreach (var region in BeginEach(hub))
        {
            FixEvent[] prizes = [.. hub.eventList_.Where(one => one?.MayStartIn(region.id_) == true && Array.Exists(one.termScript_, term => term[0] == FixEvent.TERM_REGION_REGULAR)
                && Array.Exists(one.termScript_, term => term is [FixEvent.TERM_YEAR, _, Lib.COMPARA_UNDER or Lib.COMPARA_EQUAL]))];
            Assert.Equal(2, prizes.Length);
            foreach (int[] term in prizes.SelectMany(prize => prize.termScript_))
            {
                Meet(hub, region, term);
            }
            Assert.Equal([true, false], Array.ConvertAll(prizes, prize => Comes(prize, 4)));
            Assert.Equal([false, false], Array.ConvertAll(prizes, prize => Comes(prize, 5)));
        }

        bool Comes(FixEvent told, int year)
        {
            (hub.save_.ints[AppData.SAVEI_YEAR], hub.save_.ints[AppData.SAVEI_SEC]) = (year, 0);
            return told.ExeAutoEvent(true) != null;
        }
    }

    /// <summary>Beyond the first region a town opens with the first regular, who may let months pass.</summary>
    [Fact]
    public void ATownThatWaitsForARegularIsNotCalledForGuests()
    {
        using var world = new World(1);
        var hub = world.Hub;
        foreach (var region in BeginEach(hub))
        {
            hub.player_.count_[game.Player.COUNT_GUEST_NUM] = 1000;
            bool needsNobody = region.id_ == 0;
            Assert.Equal(needsNobody, FixEvent.IsOnItsWay(game.Player.FLAG_MAP_CHANGE));
            Assert.Equal(needsNobody ? null : (FixEvent.TERM_REGION_REGULAR, 1, 1L), FixEvent.GetAwaited(game.Player.FLAG_MAP_CHANGE));
            Meet(hub, region, [FixEvent.TERM_REGION_REGULAR, region.id_, 1]);
            Assert.True(FixEvent.IsOnItsWay(game.Player.FLAG_MAP_CHANGE));
        }
    }

    /// <summary>The chairman says what the final asks for as soon as its last road is won. Out of pity he forgets it some other day.</summary>
    [Fact]
    public void WhatTheFinalAsksForIsNotForgottenTheSameDay()
    {
        using var world = new World(1);
        var hub = world.Hub;
        foreach (var region in BeginEach(hub))
        {
            (hub.save_.ints[AppData.SAVEI_YEAR], hub.save_.ints[AppData.SAVEI_MONTH], hub.save_.ints[AppData.SAVEI_SEC]) = (12, 10, 20 * AppData.HOUR);
            hub.player_.count_[game.Player.COUNT_CREATE_RAMEN] = 99;
            foreach (var road in region.sugoroku_)
            {
                hub.eventList_[road.clearEvent_].exeNum_ = 1;
            }
            int final = hub.rallyList_.Single(rally => rally.IsFinal && rally.japanRegion_ == region.id_).id_;
            var openers = hub.eventList_.Where(one => one != null && Array.Exists(one.moveScript_, step => step[0] == FixEvent.EVENT_TYPE_FIND_RALLY && step[1] == final)).ToArray();
            Assert.NotEmpty(openers);
            Assert.DoesNotContain(openers, opener => opener.ExeAutoEvent(true) != null);
        }
    }

    /// <summary>Out of pity the final comes without a victory over rivals, but the region's end may wait for one. Whoever wins it so hears that, or has won the region.</summary>
    [Fact]
    public void TheWinnerOfAFinalIsNotLeftWithoutAWord()
    {
        using var world = new World(1);
        var hub = world.Hub;
        var silent = new List<string>();
        foreach (var region in BeginEach(hub))
        {
            (hub.save_.ints[AppData.SAVEI_YEAR], hub.save_.ints[AppData.SAVEI_MONTH], hub.save_.ints[AppData.SAVEI_SEC]) = (7, 6, 20 * AppData.HOUR);
            int final = hub.rallyList_.Single(rally => rally.IsFinal && rally.japanRegion_ == region.id_).id_;
            bool needsRivals = hub.eventList_.Where(one => one != null && Array.Exists(one.moveScript_, step => step[0] == FixEvent.EVENT_TYPE_FIND_RALLY && step[1] == final))
                .All(opener => Array.Exists(opener.termScript_, term => term[0] == FixEvent.TERM_MOVE_EVENT && FixEvent.FindRival(term[1]) != null));
            Meet(hub, region, [FixEvent.TERM_RALLY_CLEAR, final]);
            Meet(hub, region, [FixEvent.TERM_REGION_REGULAR]);
            var answers = hub.eventList_.Where(one => one != null && Array.Exists(one.termScript_ ?? [], term => term[0] == FixEvent.TERM_RALLY_CLEAR && term[1] == final));
            if (!needsRivals && !answers.Any(one => one.ExeAutoEvent(true) != null))
            {
                silent.Add(region.name_);
            }
        }
        Assert.Empty(silent);
    }

    /// <summary>Some give up their strip of the old curtain unbeaten, as the region ends. Whoever plays on and beats them has it already.</summary>
    [Fact]
    public void NobodyGivesUpHisStripTwice()
    {
        using var world = new World(1);
        var hub = world.Hub;
        var gifts = from end in hub.eventList_
                    where end != null && Array.Exists(end.moveScript_, step => step[0] == FixEvent.EVENT_TYPE_ENDING)
                    from term in end.termScript_
                    where term[0] == FixEvent.TERM_BEFORE_EVENT
                    select (end, Strip: hub.eventList_[term[1]]);
        foreach (var (end, strip) in gifts.ToArray())
        {
            end.exeNum_ = 1;
            foreach (int[] term in strip.termScript_)
            {
                Meet(hub, hub.player_.GetRegion(), term);
            }
            Assert.Null(strip.ExeAutoEvent(true));
        }
    }

    /// <summary>A new shop has room for few soul points.</summary>
    [Fact]
    public void ThePointsInTheLuggageAreAllThere()
    {
        using var world = new World(1);
        var hub = world.Hub;
        const int CHUBU = 3, ARRIVAL = 1300;
        hub.NewGame("", CHUBU, [0, 0, 0]);
        var voucher = ItemData.GetPointItem();
        int before = Worth();
        FixEvent.GiveRest(hub.eventList_[ARRIVAL].Begin(Talk.TALK_DEFAULT, 0, ""));
        Assert.Equal(100, Worth() - before);

        int Worth() => hub.player_.GetResearchPoint() + voucher.GetNum() * voucher.effectValue_;
    }

    /// <summary>Two endings wait for those who take ten years: one for whoever has cooked something new in them, and one that says that he hasn't.</summary>
    [Fact]
    public void NobodyWhoCooksIsToldThatHisMenuIsTheSameForTenYears()
    {
        using var world = new World(1);
        var hub = world.Hub;
        foreach (var region in BeginEach(hub))
        {
            (hub.save_.ints[AppData.SAVEI_YEAR], hub.save_.ints[AppData.SAVEI_MONTH], hub.save_.ints[AppData.SAVEI_SEC]) = (11, 4, 23 * AppData.HOUR);
            hub.player_.count_[game.Player.COUNT_CREATE_RAMEN] = 15;
            FixEvent[] late = [.. hub.eventList_.Where(one => one?.MayStartIn(region.id_) == true && Array.Exists(one.moveScript_, step => step[0] == FixEvent.EVENT_TYPE_ENDING)
                && Array.Exists(one.termScript_, term => term is [FixEvent.TERM_YEAR, >= 9, _]))];
            foreach (int[] term in late.SelectMany(end => end.termScript_).Where(term => term[0] is FixEvent.TERM_MOVE_EVENT))
            {
                Meet(hub, region, term);
            }
            foreach (var (place, guest) in from id in region.prefecture_ from guest in hub.prefectureList_[id].customer_ select (hub.prefectureList_[id], guest[Prefecture.CUS_INDEX]))
            {
                Array.Clear(place.customerFind_);
                hub.customerList_[guest].regularCount_ = int.MaxValue;
                if (Array.Find(late, end => end.ExeAutoEvent(true) != null) is { } told)
                {
                    Assert.True(told == late[0], $"{region.name_}: {told.id_}");
                    break;
                }
            }
        }
    }

    /// <summary>Nobody is asked to set out for a place to which somebody has taken him already, nor pays for a lift on his way there.</summary>
    [Fact]
    public void WhereThePlayerWasTakenHeDoesntDriveToo()
    {
        using var world = new World(1);
        var events = world.Hub.eventList_.Where(one => one != null).ToArray();
        var rides = from ride in events from step in ride.moveScript_ where step[0] == FixEvent.EVENT_TYPE_TAKE_ALONG select (ride, Road: step[1]);
        foreach (var (ride, road) in rides)
        {
            var offer = Array.Find(events, one => Array.Exists(one.moveScript_, step => step[0] == FixEvent.EVENT_TYPE_ASK && step[2..].Contains(ride.id_))) ?? ride;
            Assert.Contains(offer.termScript_, static term => term[0] == FixEvent.TERM_OFF_THE_ROAD);
            foreach (var opener in events.Where(one => Array.Exists(one.moveScript_, step => step[0] == FixEvent.EVENT_TYPE_FIND_SUGOROKU && step[1] == road)))
            {
                bool isOver = Array.Exists(offer.termScript_, term => term[0] == FixEvent.TERM_MOVE_EVENT && term[1] == opener.id_)
                    || Array.Exists(opener.termScript_, term => term[0] == FixEvent.TERM_BEFORE_EVENT && term[1] == ride.id_);
                Assert.True(isOver, $"{opener.id_} after {ride.id_}");
            }
        }
    }

    /// <summary>His house bursts either way, and what he leaves is the player's: nobody understands that he still has to beat him before the final.</summary>
    [Fact]
    public void ARivalWhomTheFinalAsksForIsBeatenByHisCostsToo()
    {
        using var world = new World(1);
        var hub = world.Hub;
        var asked = from opener in hub.eventList_
                    where opener != null && Array.Exists(opener.moveScript_, step => step[0] == FixEvent.EVENT_TYPE_FIND_RALLY && hub.rallyList_[step[1]].IsFinal)
                    from term in opener.termScript_
                    where term[0] == FixEvent.TERM_MOVE_EVENT
                    let rival = FixEvent.FindRival(term[1])
                    where rival != null
                    select rival;
        Assert.NotEmpty(asked);
        Assert.All(asked, rival => Assert.True(rival.defeatEvent_ == rival.escapeEvent_, rival.name_));
    }

    /// <summary>He would stand where the player can't go yet.</summary>
    [Fact]
    public void TheStorySendsNoRivalIntoATownThatIsStillClosed()
    {
        using var world = new World(1);
        var events = world.Hub.eventList_;
        Assert.DoesNotContain(events, told => Does(told, FixEvent.EVENT_APPEAR_RIVAL) && !ComesAfterTown(told));

        bool ComesAfterTown(FixEvent told) => told.termScript_.Where(term => term[0] == FixEvent.TERM_MOVE_EVENT).Select(term => events[term[1]])
            .Any(before => Does(before, FixEvent.EVENT_TYPE_MAP_CHANGE) || ComesAfterTown(before));

        static bool Does(FixEvent told, int step) => told?.moveScript_.Any(one => one[0] == step) == true;
    }

    /// <summary>Regions ask for the first five exams or for seven. The others cost up to 1,800,000G each, and open nothing.</summary>
    [Fact]
    public void TheKeyMarksNoExamThatARegionDoesWithout()
    {
        using var world = new World(1);
        var hub = world.Hub;
        var needed = new List<int>();
        foreach (var region in BeginEach(hub))
        {
            hub.player_.EventFlagOn(game.Player.FLAG_OPEN_CREATE);
            hub.player_.EventFlagOn(game.Player.FLAG_REVIEW_OPEN);
            (hub.player_.count_[game.Player.COUNT_GUEST_NUM], hub.player_.count_[game.Player.COUNT_CREATE_RAMEN]) = (10_000, 100);
            hub.player_.stamina_[game.PlayerBase.STAMINA_RANK] = 50;
            hub.player_.AddMoney(game.Player.MONEY_TYPE_OTHER, 10_000_000);
            Meet(hub, region, [FixEvent.TERM_REGION_REGULAR]);
            while (new form.NextGoal().Text.Contains("審査を受けられます"))
            {
                hub.player_.AddgRadeRank();
            }
            needed.Add(hub.player_.GetGradeRank());
        }
        Assert.Equal([5, 5, 5, 7, 7, 7, 7, 5], needed);
    }

    /// <summary>Each region in turn, on its first day.</summary>
    private static IEnumerable<JapanRegion> BeginEach(AppData hub)
    {
        foreach (var region in hub.japanRegionList_)
        {
            hub.NewGame("", region.id_, [0, 0, 0]);
            yield return region;
        }
    }

    private static void Meet(AppData hub, JapanRegion region, int[] term)
    {
        switch (term[0])
        {
            case FixEvent.TERM_MOVE_EVENT:
                hub.eventList_[term[1]].exeNum_ = 1;
                break;
            case FixEvent.TERM_RALLY_CLEAR:
                hub.rallyList_[term[1]].winNum_ = 1;
                break;
            case FixEvent.TERM_REGION_REGULAR:
                foreach (var place in region.prefecture_.Select(id => hub.prefectureList_[id]))
                {
                    Array.Clear(place.customerFind_);
                    Array.ForEach(place.customer_, guest => hub.customerList_[guest[Prefecture.CUS_INDEX]].regularCount_ = int.MaxValue);
                }
                break;
        }
    }

    private static void AssertAwaited(int opens, string name, params int[] terms)
    {
        var awaited = FixEvent.GetAwaitedWay();
        Assert.True(awaited.Opens == opens && Array.Exists(awaited.Missing, term => terms.Contains(term[0])), name);
    }

    /// <summary>Takes minutes, so that it runs only with NOREN_REGION. ./bench region plays the same.</summary>
    [RegionFact]
    public void ARegionIsWon()
    {
        using var run = new RegionRun(1);
        run.Play(RegionRun.PATIENCE);
        Assert.True(run.IsWon, string.Join('\n', run.Diary.Lines));
    }

    /// <summary>All events of a region that can happen without a victory over anybody.</summary>
    private static HashSet<FixEvent> GetStory(AppData hub, int region)
    {
        var defeats = hub.enemyStoreList_.Select(rival => rival.defeatEvent_).ToHashSet();
        var events = hub.eventList_.Where(one => one != null && !defeats.Contains(one.id_)).ToArray();
        var told = events.Where(one => one.termScript_ is not { Length: > 0 }).ToHashSet();
        int before;
        do
        {
            before = told.Count;
            told.UnionWith(events.Where(one => Array.TrueForAll(one.termScript_ ?? [], IsPossible)));
            told.UnionWith(told.SelectMany(one => one.moveScript_).Where(step => step[0] == FixEvent.EVENT_TYPE_ASK)
                .SelectMany(step => step[2..]).Select(answer => hub.eventList_[answer]).ToArray());
        }
        while (told.Count > before);
        return told;

        bool IsPossible(int[] term) => term[0] switch
        {
            FixEvent.TERM_MOVE_EVENT => told.Contains(hub.eventList_[term[1]]),
            FixEvent.TERM_REGION_CHECK or FixEvent.TERM_REGION_REGULAR => term[1] == region,
            FixEvent.TERM_RALLY_CLEAR or FixEvent.TERM_RALLY_CLEAR_NUM or FixEvent.TERM_RALLY_ALL_CLEAR => false,
            _ => true,
        };
    }

    private sealed class RegionFactAttribute : FactAttribute
    {
        public RegionFactAttribute() => Skip = Environment.GetEnvironmentVariable("NOREN_REGION") == null ? "Takes minutes; set NOREN_REGION to run it." : null;
    }
}
