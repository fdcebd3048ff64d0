using form;
using main;
using surface;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Where the keys on the screen stand in windows of different shapes, and what they press.</summary>
public sealed class GamePadTests : IDisposable
{
    private readonly PlayedGame play = new();
    private readonly List<int> pressed = [];
    private readonly PaintedForm form;

    public GamePadTests()
    {
        play.WaitFor<TitleForm>();
        form = play.Show(new PaintedForm((_, _) => pressed.AddRange(Keys.Where(key => Canvas.GetInstance().CheckKeyPulse(key)))));
        form.SetSoftLabel("左", "右", null, null);
    }

    private static IEnumerable<int> Keys => Enumerable.Range(GameView.KEYID_LEFT, 9).Select(id => 1 << id);

    private static GameView View => GameView.GetInstance();

    public void Dispose() => play.Dispose();

    /// <summary>Twice as large a window shows the same, also if title and task bar take a little of a small display.</summary>
    [Theory]
    [InlineData(240, 360, GamePad.MODE_PLAIN, 240, 320, 240)]
    [InlineData(480, 720, GamePad.MODE_PLAIN, 240, 320, 240)]
    [InlineData(240, 520, GamePad.MODE_PLAIN, 240, 464, 240)]
    [InlineData(640, 360, GamePad.MODE_OVERLAP, 240, 331, 400)]
    [InlineData(1280, 720, GamePad.MODE_OVERLAP, 240, 331, 400)]
    [InlineData(1916, 1010, GamePad.MODE_OVERLAP, 240, 476, 718)]
    [InlineData(1366, 690, GamePad.MODE_OVERLAP, 240, 316, 443)]
    public void AWindowHasWhatTheKeysLeave(int width, int height, int mode, int viewWidth, int viewHeight, int bottomWidth)
    {
        Resize(width, height);
        Assert.Equal((mode, viewWidth, viewHeight), (GamePad.GetInstance().GetMode(), View.GetGameWidth(), View.GetGameHeight()));
        Assert.Equal((bottomWidth, mode == GamePad.MODE_OVERLAP), (View.GetBottomWidth(), View.IsSideMode()));
    }

    /// <summary>Upright they stand in the middle of a wide window.</summary>
    [Theory]
    [InlineData(false, 460, 580)]
    [InlineData(true, 240, 400)]
    public void KeysBelowTheDeskPressTheSoftKeys(bool upright, int left, int right)
    {
        IApplication.GetCurrentApp().SetOrientation(upright ? IApplication.ORIENTATION_UPRIGHT : IApplication.ORIENTATION_AUTO);
        Resize(640, 360);
        play.Tap(30, 345);
        play.Tap(left, 345);
        play.Tap(right, 345);
        play.Step();
        Assert.Equal([Canvas.KEY_SOFT1, Canvas.KEY_SOFT2], pressed);
    }

    [Fact]
    public void ATallWindowCanShowArrowKeys()
    {
        Resize(240, 520);
        play.Tap(120, 510);
        play.Step(2);
        Assert.Equal((GamePad.MODE_FULL, 400), (GamePad.GetInstance().GetMode(), View.GetGameHeight()));

        play.Press(120, 420);
        play.Step();
        Assert.True(Canvas.GetInstance().CheckKeyState(Canvas.KEY_UP));
        play.LetGo();
        play.Step();
        Assert.False(Canvas.GetInstance().CheckKeyState(Canvas.KEY_UP));
        play.Tap(160, 460);
        play.Tap(120, 460);
        play.Tap(30, 420);
        play.Step();
        Assert.Equal([Canvas.KEY_UP, Canvas.KEY_RIGHT, Canvas.KEY_SOFT1], pressed);
        Assert.Equal(1, form.Selects);

        Resize(240, 360);
        Assert.Equal(320, View.GetGameHeight());
        Resize(240, 520);
        play.Tap(25, 510);
        play.Step(2);
        Assert.Equal(GamePad.MODE_PLAIN, AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_PADMODE]);
        Assert.Equal(464, View.GetGameHeight());
    }

    [Fact]
    public void TheLayoutModeKeepsTheViewAsHighAsItsWindows()
    {
        SurfaceManager.Instance.SetLayoutMode(true);
        play.Step(2);
        Assert.Equal((80, 240), (View.y_, View.GetGameHeight()));
    }

    private void Resize(int width, int height)
    {
        play.Host.Window.Resize(width, height);
        play.Step(3);
    }
}
