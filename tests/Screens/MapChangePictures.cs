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
    /// <summary>The strip with both maps, and a thing that is dragged to an edge.</summary>
    [WindowFact]
    public void MapsAreChosenAndMove()
    {
        foreach (var (name, width) in new[] { ("upright", 240), ("wide", 640) })
        {
            using var play = new PlayedGame(Environment.GetEnvironmentVariable("NOREN_LANGUAGE") ?? "ja", pictures: true, width: width);
            play.WaitFor<TitleForm>();
            play.Step(100);
            Hub.NewGame("のれん", 0, [0, 0, 0]);
            World.EndLessons();
            play.EnterShop();
            new World(play.Host).OpenTown(1);
            var game = Hub.frmGame_;
            Hub.player_.GetPrefecture().customerFind_ = [0, 0, 0, 0, 0, 0, 1, 1];
            foreach (int[] guest in Hub.player_.GetPrefecture().customer_.Skip(4))
            {
                Hub.customerList_[guest[Prefecture.CUS_INDEX]].regularCount_ = 0;
            }
            Hub.save_.ints[AppData.SAVEI_COCO_TOUCH_ENABLE_01] = 1;
            play.Step(5);
            play.Photograph($"map-{name}-hint");
            game.ChangeState(GameForm.STATE_MAP_SELECT);
            play.Step(5);
            play.Photograph($"map-{name}-street");
            Hub.player_.mapFocus_ = Player.MAP_MODE_MUSEUM;
            game.MapChangeUpdate(false);
            play.Step(5);
            play.Photograph($"map-{name}-town");
            game.BuildMode(Hub.chipModelList_.First(chip => chip.type_ == ChipModel.TYPE_BUILD && chip.buildEffectArea_ > 2).id_);
            play.Step(5);
            play.Press(width / 2, 190);
            play.MoveTo(width / 2 + 20, 180);
            play.Step(5);
            play.Photograph($"map-{name}-drag");
            play.MoveTo(width - 10, 180);
            play.Step(8);
            play.Photograph($"map-{name}-edge");
        }
    }
}
