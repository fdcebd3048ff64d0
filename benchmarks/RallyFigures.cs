using game;
using Noren.Tests;

namespace Noren.Bench;

/// <summary>How fast rallies are held.</summary>
internal static class RallyFigures
{
    private const int LARGEST = 3, TICKS = 200;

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
    }
}
