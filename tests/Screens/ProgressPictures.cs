using data;
using form;
using game;
using main;
using Noren.Host;

namespace Noren.Tests;

/// <summary>Ranks, discoveries and arrivals, photographed.</summary>
public class ProgressPictures
{
    private static AppData Hub => AppData.GetInstance();

    [WindowFact]
    public void DiscoveriesAndRanks()
    {
        using var play = new PlayedGame(Environment.GetEnvironmentVariable("NOREN_LANGUAGE") ?? "ja", pictures: true);
        play.WaitFor<TitleForm>();
        play.Step(100);
        Hub.NewGame("のれん", 0, [0, 0, 0]);
        var forms = new (string Name, SubForm Form)[]
        {
            ("wish", SubForm.CreateWishComplete(Hub.wishList_[0])),
            ("help", SubForm.CreateReciveHelp(Hub.helpList_[0])),
            ("invest", SubForm.CreateInvestEndDialog(Hub.investBuildList_[0])),
            ("prefecture", SubForm.CreateFindPrefecture(Hub.prefectureList_[1])),
            ("rally", SubForm.CreateFindRally(Hub.rallyList_[0])),
            ("review", SubForm.CreateFindReview(Hub.reviewList_[0])),
            ("board", SubForm.CreateFindSugorokuMap(Hub.sugorokuMapList_[0])),
            ("festival", SubForm.CreateFindFes(Hub.fesDataList_[0])),
            ("exp", SubForm.CreateAddExp(90)),
        };
        foreach (var (name, form) in forms)
        {
            play.Open(form);
            play.Step(40);
            play.Photograph("progress-" + name);
        }
        play.Tap(Key.Enter);
        play.Step(12);
        play.Photograph("progress-exp2");
        play.Open(SubForm.CreateArrivalMaterial(FixEvent.EVENT_TYPE_ARRIVAL_TOPPING, [3]));
        CloseTalk();
        play.Step(15);
        play.Photograph("progress-arrival1");
        play.Step(60);
        play.Photograph("progress-arrival2");
        Hub.player_.SetStaminaRankUpNum(7);
        play.Open(new SubForm(SubForm.TYPE_RANK_UP));
        play.Step(18);
        play.Photograph("progress-rankup1");
        play.Step(50);
        play.Photograph("progress-rankup2");
        Hub.player_.stamina_[0] = 20;
        Hub.player_.EventFlagOn(Player.FLAG_OPEN_S_N_CREATE);
        play.Tap(Key.Enter);
        play.Step(5);
        CloseTalk();
        play.Step(10);
        play.Photograph("progress-bonus1");
        play.Tap(Key.Down);
        play.Tap(Key.Enter);
        play.Step(5);
        CloseTalk();
        play.Photograph("progress-bonus2");

        void CloseTalk()
        {
            for (int i = 0; i < 20 && play.Top is SubForm { type_: SubForm.TYPE_TALK }; i++)
            {
                play.Tap(Key.Enter);
                play.Step(3);
            }
        }
    }
}
