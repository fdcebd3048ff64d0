using data;
using form;
using game;
using main;
using Noren.Host;

namespace Noren.Tests;

/// <summary>The waves of tiles behind which the maps change, photographed.</summary>
public class MapChangePictures
{
    private static AppData Hub => AppData.GetInstance();

    [WindowFact]
    public void MapsChange()
    {
        using var play = new PlayedGame(Environment.GetEnvironmentVariable("NOREN_LANGUAGE") ?? "ja", pictures: true);
        play.WaitFor<TitleForm>();
        play.Step(100);
        Hub.NewGame("のれん", 0, [0, 0, 0]);
        play.EnterShop();
        Hub.player_.EventFlagOn(Player.FLAG_MAP_CHANGE);
        var ground = Hub.rankList_.First(rank => rank.type_ == Rank.TYPE_EXTENSION).data_[0];
        foreach (var (name, form) in new (string, SubForm)[]
        {
            ("town", new SubForm(SubForm.TYPE_FIND_MUSEUM)), ("ground", SubForm.CreateExpansionMuseum(ground)),
            ("growth", SubForm.CreateExpansionShop()), ("move", SubForm.CreateChangeRegion(Hub.prefectureList_[2])),
        })
        {
            play.Open(form);
            Listen(name + "-0");
            for (int i = 1; i <= 20 && play.Top == form; i++)
            {
                play.Step(7);
                play.Photograph($"map-{name}-{i}");
            }
            Listen(name + "-end");
            play.Step(4);
            play.Photograph($"map-{name}-map");
        }

        void Listen(string name)
        {
            if (play.Top is SubForm { type_: SubForm.TYPE_TALK })
            {
                play.Step(20);
                play.Photograph("map-" + name);
            }
            for (int i = 0; i < 20 && play.Top is SubForm { type_: SubForm.TYPE_TALK }; i++)
            {
                play.Tap(Key.Enter);
                play.Step(3);
            }
        }
    }
}
