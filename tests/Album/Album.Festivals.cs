#nullable enable
using data;
using form;
using game;
using Noren.Host;

namespace Noren.Tests;

/// <summary>Festivals: the afternoon before, the night, and what it leaves.</summary>
internal static partial class Album
{
    private static Page[] Festivals =>
    [
        PreparedGame.Rich.See("festival-plan", PlanFestival).Then("stalls", lookAtStalls_).Then("team", lookAtStalls_, "店員", 10).Then("partners", Key.Escape, lookAtStalls_, "よぶ").Then("other", Key.Escape, "かえる").Then("times", Key.Escape, lookAtTimes_).Then("boost", Key.Down, Key.Down, Key.Down, new Deed(play => play.Tap(surface.Desk.IsWide ? Key.Left : Key.Up))),
        PreparedGame.Rich.See("festival", HoldFestival).Then("greeting", 50).Then("evening", PassFestival(1900)).Then("night", PassFestival(1700)).Then("frenzy", UntilFrenzy).Then("stall", new Deed(play => play.MoveTo(270, 180)), 3).Then("alone", Key.D0, 30).Then("tag", Key.D0, 5).Then("both", Key.D0, 5)
            .Then("result", PassFestival(40_000), 100).Then("boosts", Key.Enter, Key.Enter, 50),
        PreparedGame.Rich.See("festival-closed", WaitForFestival).Then("tired", new Deed(_ =>
        {
            Hub.fesDataList_[0].Find();
            Hub.fesDataList_[^1].Find();
            Player.stamina_[PlayerBase.STAMINA_RANK] = Hub.fesDataList_[^1].rank_ - 1;
            Player.UseStamina(Player.GetStamina() - 1);
            Player.fesWaitTime_.Set(4000);
        }), 4),
        PreparedGame.Rich.See("festival-news", () =>
        {
            HoldFestival();
            return new NewCompetitionScreen(CompetitionNews.Of(Hub.rallyList_[0]));
        }, 4),
        PreparedGame.Rich.See("festival-beside", HoldFestival).Then("midnight", new Deed(_ => Hub.save_.ints[main.AppData.SAVEI_SEC] = 21 * main.AppData.HOUR), 60)
            .Then("level", new Deed(_ => Hub.lvupPopup_.Add(new(3, [10, 10, 10], [60, 40, 30]))), 20)
            .Then("taste", new Deed(_ =>
            {
                Hub.lvupPopup_.Clear();
                Hub.likePopup_.Add(new(0, 3, new(), new()) { phase_ = 2 });
            }), 4)
            .Then("page", new Deed(play => play.Open(new ContestSelectScreen())), 10),
        PreparedGame.Rich.See("festival-gain", () =>
        {
            HoldFestival();
            Hub.frmGame_.Gains.Add(new GivenReward(Get.Money(2500)));
        }, 40).Then("roulette", new Deed(TurnRoulette), 40),
    ];

    private static void TurnRoulette(PlayedGame play)
    {
        Player.EventFlagOn(Player.FLAG_OPEN_ECONOMY_OK);
        Array.ForEach(Hub.economyList_, trend => Player.economyRoulette_.Add([trend.id_]));
        Player.economyStep_ = 3;
    }

    /// <summary>An upright view has a page for them.</summary>
    private static readonly Deed lookAtStalls_ = new(play =>
    {
        if (!surface.Desk.IsWide)
        {
            play.TapOn(MyFormBase.LT("屋台"));
            play.Settle();
        }
    });

    private static readonly Deed lookAtTimes_ = new(play =>
    {
        if (!surface.Desk.IsWide)
        {
            play.TapOn(MyFormBase.LT("タイムテーブル"));
            play.Settle();
        }
    });

    private static Deed UntilFrenzy => new(play =>
    {
        for (int i = 0; i < 20_000 && Player.fes_?.IsFrenzy() == false; i++)
        {
            Player.fes_.Update();
        }
        play.Step(30);
    });

    private static SubForm WaitForFestival()
    {
        Player.fesWaitTime_.Set(5000);
        return new(SubForm.TYPE_FES_FORCE_OPEN);
    }

    private static SubForm PlanFestival()
    {
        Fairground.Prepare(Player.ramenRecipe_.Get(0));
        Fairground.Plan(0, 9, 4, 8);
        Player.getFesEventData_.Add(new FesEvent.Data(FesEvent.TYPE_RAMEN, 30, 60, 10));
        FestivalPlan.Put(FestivalPlan.TimeTable.Size(), Player.getFesEventData_.Get(0));
        Player.getFesEventData_.Add(new FesEvent.Data(FesEvent.TYPE_SALT, 25, 60, 10));
        (FestivalPlan.Listed[0].winNum_, FestivalPlan.Listed[0].evaluation_, FestivalPlan.Listed[0].highScore_) = (2, 1, 32_480);
        FestivalPlan.Stalls.Remove(3);
        return new(SubForm.TYPE_FES);
    }

    private static zanvo.vexa.form.FormBase? HoldFestival()
    {
        var plan = Fairground.Prepare(Player.ramenRecipe_.Get(0));
        Fairground.Plan(0, 9, 4, 8, 10, 1);
        plan.Open();
        Hub.frmGame_.ChangeState(GameForm.STATE_MAIN);
        return null;
    }

    private static Deed PassFestival(int steps) => new(play =>
    {
        for (int i = 0; i < steps; i++)
        {
            Player.fes_?.Update();
        }
        play.Step(60);
    });
}
