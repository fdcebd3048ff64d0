using form;
using game;
using main;
using Noren.Host;
using Noren.Tests;

namespace Noren.Bench;

/// <summary>How fast festivals go by, and what it costs to look at one that is full.</summary>
internal static class FestivalFigures
{
    private const int STEPS = 500, FULL = 50;

    public static IEnumerable<Figure> All()
    {
        yield return new Figure("festival.steps_per_s", "per s", () =>
        {
            using var world = new World(1);
            world.OpenShop();
            Prepare(world.Player);
            var festival = Fes.Create(0, FestivalPlan.Stalls);
            return Figure.Rate("", "", () =>
            {
                for (int i = 0; i < STEPS; i++)
                {
                    festival = festival.IsOver ? Fes.Create(0, FestivalPlan.Stalls) : festival;
                    festival.Update();
                }
                return STEPS;
            }).Measure();
        });
        foreach (var figure in MainFigures.Of("festival", Hold, Fill, 640, 400))
        {
            yield return figure;
        }
    }

    private static void Hold(HeadlessHost host)
    {
        MainFigures.OpenShop(host);
        host.Window.Step(20);
        var hub = AppData.GetInstance();
        Prepare(hub.player_);
        hub.player_.fes_ = Fes.Create(0, FestivalPlan.Stalls);
        hub.player_.fes_.CatchUp(200);
        hub.frmGame_.ChangeState(GameForm.STATE_MAIN);
    }

    /// <summary>As many guests as the largest ground holds.</summary>
    private static bool Fill()
    {
        var festival = AppData.GetInstance().player_.fes_!;
        while (festival.guest_.Size() < FULL)
        {
            var guest = new Fes.Guest(festival);
            guest.Init();
            guest.x_ = festival.guest_.Size() * 160 / FULL;
            festival.guest_.Add(guest);
        }
        return true;
    }

    private static void Prepare(Player player)
    {
        foreach (var model in AppData.GetInstance().clerkCreateList_.Take(2))
        {
            player.waitingRoom_.Add(model.Create());
        }
        Fairground.Prepare((RamenRecipe)player.GetMainShopInfo().menu_.Get(0));
        Fairground.Plan(0, 9, 4, 8, 10, 1);
        foreach (var invest in player.GetRegion().invests_)
        {
            invest.lv_ = FULL;
        }
    }
}
