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
        var windows = new PictureSet { { RESWINDOW_SEB_COMPLETE, () => nothing } };
        var all = new PictureSet(windows) { { 8, () => nothing }, { RESCOM_SEB_SEASON, () => nothing }, { RESCOM_SEB_SEASON, () => nothing }, { RESWINDOW_SEB_COMPLETE, () => nothing } };

        Assert.Equal(["8 needs a name in game/main/ResourceNumbers.cs", "The number of RESCOM_SEB_SEASON is taken", "The number of RESWINDOW_SEB_COMPLETE is taken"],
            all.Problems.Select(problem => problem.Message));
        Assert.All(all.Problems, problem => Assert.EndsWith($"{nameof(NumberTests)}.cs", problem.File));
    }

    [Fact]
    public void PicturesThatNobodySeesAreRefused()
    {
        var folder = Directory.CreateTempSubdirectory("noren-unseen-");
        foreach (var (file, code) in ((string, string)[])
        [
            ("game/Prize.cs", "g.Draw(RESCOM_SEB_MAX); // once it was RESCOM_SEB_SEASON"), ("content/Tables/Visit.cs", "RESBODY_SEB_VISIT + 1"),
            ("game/SharedAnimations.cs", "Move(RESCOM_SEB_FINGER_D);"), ("game/ResourceNumbers.cs", "const int RESCOM_SEB_CURSOR = 0;"),
        ])
        {
            string path = Path.Combine(folder.FullName, file);
            Directory.CreateDirectory(Path.GetDirectoryName(path));
            File.WriteAllText(path, code);
        }
        string[] all = [nameof(RESCOM_SEB_MAX), nameof(RESBODY_SEB_VISIT), nameof(RESCOM_SEB_SEASON), nameof(RESCOM_SEB_FINGER_D), nameof(RESCOM_SEB_CURSOR)];

        var unseen = NumbersStep.FindUnseen(new Workshop(Path.Combine(folder.FullName, "content"))).Select(problem => problem.Name);
        Assert.Equal(all[2..], all.Intersect(unseen));
        folder.Delete(true);
    }

    [Fact]
    public void EveryNumberOfTheGameHasAPictureThatIsSeen()
    {
        var results = new Results();
        new NumbersStep().Run(Workshop.Find(), results);
        Assert.Empty(results.Problems);
    }
}
