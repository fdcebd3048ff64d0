using Noren.Tests;

namespace Noren.Bench;

/// <summary>How fast time passes in the shops: whole days with all their guests and clerks, without a picture.</summary>
internal static class StepFigures
{
    /// <summary>The steps that a frame grants by day on a machine that keeps up.</summary>
    private const int STEPS = 2;

    public static IEnumerable<Figure> All()
    {
        yield return Steps("steps.small_per_s", world => world.OpenShop());
        yield return Steps("steps.full_per_s", world => world.OpenPalace());
        yield return Steps("steps.chain_per_s", world =>
        {
            world.OpenShop();
            world.OpenChain(20);
        });
        yield return new Figure("steps.bytes", "B", () =>
        {
            using var world = Begin(world => world.OpenShop());
            return Enumerable.Range(0, 101).Select(_ => BytesOf(world)).Order().ElementAt(50);
        });
    }

    /// <summary>Most steps only move those who are there; now and then one lets somebody in.</summary>
    private static double BytesOf(World world)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        Frame(world);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    private static Figure Steps(string name, Action<World> open) => new(name, "per s", () =>
    {
        using var world = Begin(open);
        return Figure.Rate(name, "per s", () => Frame(world)).Measure();
    });

    /// <summary>A game in its third month, when everyone has come to work and to eat.</summary>
    public static World Begin(Action<World> open)
    {
        var world = new World(1);
        open(world);
        world.Run(7000);
        return world;
    }

    private static int Frame(World world)
    {
        world.Player.UpdateDatas();
        for (int step = 0; step < STEPS; step++)
        {
            world.Step(step);
        }
        return STEPS;
    }
}
