using main;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

public class SoftKeyTests
{
    [Theory]
    [InlineData("決定", "戻る", Canvas.KEY_SOFT1, true)]
    [InlineData("決定", "戻る", Canvas.KEY_SOFT2, false)]
    [InlineData("戻る", "決定", Canvas.KEY_SOFT2, true)]
    [InlineData("戻る", "", Canvas.KEY_SELECT, true)]
    public void ACaptionAnswersToItsOwnKeyOnce(string left, string right, int key, bool pressed)
    {
        using var program = new SurfaceProgram(_ => { });
        program.Canvas.SetSoftLabel(left, right, null, null);
        program.Canvas.UpdateSoftLabel();
        program.Canvas.KeyDown(key, true);
        var answers = new List<bool>();
        program.Updating = () => answers.Add(AppData.GetInstance().IsPushSoftLabel(AppData.SOFT_KETTEI, Canvas.KEY_SELECT));
        program.Window.Step(2);
        Assert.Equal([pressed, false], answers);
    }
}
