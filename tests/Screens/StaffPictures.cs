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
        for (int i = 0; i < 6; i++)
        {
            Hub.player_.waitingRoom_.Add(Hub.clerkCreateList_[i % 3].Create(i % 4));
        }
        Show("staff-finish", new SubForm2(SubForm.TYPE_FINISH_SKILL_LIST));
        Hub.AddMedal(5, 0, []);
        var noodles = new NoodlesRecipe.WorkNoodles();
        Show("staff-boost", SubForm2.CreateNoodleAdd(noodles), Key.Up, Key.Up);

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
