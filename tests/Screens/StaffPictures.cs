using data;
using form;
using game;
using main;
using Noren.Host;

namespace Noren.Tests;

/// <summary>Screens for clerks and for help with recipes, photographed.</summary>
public class StaffPictures
{
    private static AppData Hub => AppData.GetInstance();

    [WindowFact]
    public void HelpWithRecipes()
    {
        using var play = new PlayedGame(Environment.GetEnvironmentVariable("NOREN_LANGUAGE") ?? "ja", pictures: true);
        play.WaitFor<TitleForm>();
        play.Step(100);
        Hub.NewGame("のれん", 0, [0, 0, 0]);
        Hub.player_.state_[Player.STATE_WAITING_ROOM].Set(9);
        World.EndLessons();
        for (int i = 0; i < 4; i++)
        {
            Hub.player_.waitingRoom_.Add(Hub.clerkCreateList_[i % 3].Create(i % 4));
        }
        Show("staff-finish", new SubForm2(SubForm.TYPE_FINISH_SKILL_LIST));
        Hub.AddMedal(5, 0, []);
        var noodles = new NoodlesRecipe.WorkNoodles();
        Show("staff-boost", SubForm2.CreateNoodleAdd(noodles), Key.Up, Key.Up);

        Show("staff-recruit", SubForm2.CreateEmploymentRecruit(null, -1));
        var shop = Hub.player_.GetMainShopInfo();
        Show("staff-mode", SubForm2.CreateSelectClerkMode(shop, true));
        foreach (var item in Hub.itemList_.Where(item => item.IsClerkParamUp()))
        {
            item.stockFlag_ = 0;
        }
        Show("staff-train", SubForm2.CreateUseClerkItem(shop), Key.Right);
        Hub.player_.AddResearchPoint(1000);
        play.Tap(Key.Enter);
        play.Step(10);
        play.Photograph("staff-raise1");
        play.Step(60);
        play.Photograph("staff-raise2");
        play.Step(60);
        play.Photograph("staff-raise3");
        Show("staff-event", SubForm.CreateEventClerkParamUp(shop.clerk_.Get(0).clerk_, 1), Key.Enter);

        var bowl = new RamenRecipe(Hub.instandNoodlesList_[0].GetRecipe(), Hub.instantSoupList_[0].GetRecipe()) { name_ = "はじまりの一杯" };
        Hub.player_.ramenRecipe_.Add(bowl);
        Hub.player_.takeMenu_.Add(bowl);
        Hub.player_.state_[Player.STATE_EVENT_HUMAN].Set(3);
        Hub.player_.waitingRoom_.Get(0).event_[1] = 0;
        Hub.player_.waitingRoom_.Get(2).event_[1] = 0;
        bowl.topping_.Add(new RamenRecipe.Topping(0, 60, 40, 0, 1, 1));
        Show("staff-team", SubForm2.CreateClerkEventTypeList(1, bowl));
        Show("staff-team2", SubForm2.CreateClerkEventTypeList(1, bowl), Key.Down, Key.Enter);
        Show("staff-swap", SubForm2.CreateEventChangeList(Hub.player_.waitingRoom_.Get(0), bowl, 1));
        Show("staff-swap2", SubForm2.CreateEventChangeList(Hub.player_.waitingRoom_.Get(0), null, -1));
        for (int i = 0; i < 8; i++)
        {
            Hub.ramenSkillList_[i].moves_.Add([0, 0, 3, 4]);
            Hub.ramenSkillList_[i].moves_.Add([7, 7, 7]);
        }
        Show("staff-skills", SubForm2.CreateMatometeTopping(bowl));
        Show("staff-sets", SubForm2.CreateMatometeList(Hub.ramenSkillList_[0], bowl));
        Show("staff-soup", new SubForm2(SubForm.TYPE_SOUP_CHARGE));
        Show("staff-old", new SubForm2(SubForm.TYPE_TAKE_BUY_RAMEN));
        Show("staff-lab", new SubForm2(SubForm.TYPE_RAMEN_ANALYSIS_2));
        Show("staff-lab2", new SubForm2(SubForm.TYPE_RAMEN_ANALYSIS_2), Key.Enter);

        void Show(string name, SubForm form, params Key[] keys)
        {
            play.Open(form);
            play.Step(4);
            foreach (var key in keys)
            {
                play.Tap(key);
                play.Step(3);
            }
            play.Photograph(name);
        }
    }
}
