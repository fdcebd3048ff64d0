using Noren.Content;
using Xunit;
using static main.ResourceNumbers;

namespace Noren.Tests;

public sealed class NumberTests
{
    private static readonly Animation nothing = Animation.Still(new Host.Picture(1, 1));

    [Fact]
    public void ASetRefusesNumbersThatHaveNoNameOrAreTaken()
    {
        var windows = new PictureSet { { RESWINDOW_SEB_MENU, () => nothing } };
        var all = new PictureSet(windows) { { 8, () => nothing }, { RESCOM_SEB_NEW, () => nothing }, { RESCOM_SEB_NEW, () => nothing }, { RESWINDOW_SEB_MENU, () => nothing } };

        Assert.Equal(["8 needs a name in game/main/ResourceNumbers.cs", "The number of RESCOM_SEB_NEW is taken", "The number of RESWINDOW_SEB_MENU is taken"],
            all.Problems.Select(problem => problem.Message));
        Assert.All(all.Problems, problem => Assert.EndsWith($"{nameof(NumberTests)}.cs", problem.File));
    }
}
