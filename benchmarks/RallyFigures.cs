using form;
using game;
using main;
using Noren.Host;
using Noren.Tests;
using zanvo.vexa.form;

namespace Noren.Bench;

/// <summary>How fast rallies are held, and what it costs to look at one.</summary>
internal static class RallyFigures
{
    private const int LARGEST = 3, TICKS = 200;

    /// <summary>Frames until judges have come; the rally isn't over a thousand frames later.</summary>
    private const int START = 200;

    public static IEnumerable<Figure> All()
    {
        yield return new Figure("rally.steps_per_s", "per s", () =>
        {
            using var arena = new Arena(LARGEST);
            var bowl = arena.Bowl(150);
            var rally = new Rally(arena.Data, bowl);
            return Figure.Rate("", "", () =>
            {
                for (int i = 0; i < TICKS; i++)
                {
                    rally = rally.Update() ? rally : new Rally(arena.Data, bowl);
                }
                return TICKS;
            }).Measure();
        });
        foreach (var figure in MainFigures.Of("rally", Hold, () => true, 640, START))
        {
            yield return figure;
        }
    }

    private static void Hold(HeadlessHost host)
    {
        MainFigures.OpenShop(host);
        host.Window.Step(20);
        var hub = AppData.GetInstance();
        hub.player_.SetEventRecipe(Clerk.EVENT_RALLY, (RamenRecipe)hub.player_.GetMainShopInfo().menu_.Get(0));
        hub.rallyList_[LARGEST].Find();
        FormManagerBase.GetInstance().Push(RallyScreen.Of(hub.rallyList_[LARGEST]).Open());
        host.Window.Step();
    }
}
