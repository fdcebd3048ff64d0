using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Questions in the middle of a frame, drawn and answered as on the desktop.</summary>
public class QuestionTests
{
    [Theory]
    [InlineData(2, Key.Enter)]
    [InlineData(0, Key.Right, Key.Space)]
    [InlineData(1, Key.Up, Key.PadEnter)]
    [InlineData(-1, Key.Right, Key.Escape)]
    public void KeysAnswer(int expected, params Key[] keys)
    {
        using var host = HeadlessHost.Install();
        Play(host, keys.Select(key => (Action)(() => host.Input.KeyDown(key))));
        Assert.Equal(expected, Machine.Window.Ask("Save", "Really?", "Yes", "No", "Later"));
        host.Input.EndFrame();
        Assert.DoesNotContain(keys, Machine.Input.Held);
    }

    [Fact]
    public void TheMouseAnswersOnlyWhereItWentDownAndTheProgramHearsOfItsOwnPress()
    {
        using var host = HeadlessHost.Install();
        host.Input.MouseDown(MouseButton.Left);
        Play(host,
        [
            // The press that was already held ends here, over a button: that isn't an answer.
            () => host.Input.MouseMove(170, 190),
            () => host.Input.MouseUp(MouseButton.Left),
            () => host.Input.MouseDown(MouseButton.Left),
            () => host.Input.MouseMove(70, 190),
            () => host.Input.MouseUp(MouseButton.Left),
            () => host.Input.MouseDown(MouseButton.Left),
            () => host.Input.MouseUp(MouseButton.Left),
        ]);
        int answer = Machine.Window.Ask("", "Really?", "Yes", "No");
        Assert.Equal(0, answer);
        host.Input.EndFrame();
        Assert.Equal([PointerKind.Up], host.Input.Pointers.ToArray().Select(p => p.Kind));
    }

    [Fact]
    public void LongQuestionsAndManyButtonsFitTheView()
    {
        using var host = HeadlessHost.Install();
        string text = string.Concat(Enumerable.Repeat("ラーメンは、うまい。", 60));
        float top = 0, bottom = 0;
        Play(host, [() => { }, () => (top, bottom) = (host.Renderer.Corners[4].Y, host.Renderer.Corners[6].Y), () => host.Input.KeyDown(Key.Escape)]);
        Machine.Window.Ask("長い", text, "はい", "いいえ", "とても長い名前のボタン", "OK");
        Assert.InRange(top, 0, 100);
        Assert.InRange(bottom, 200, 360);
    }

    /// <summary>Acts once in each frame.</summary>
    private static void Play(HeadlessHost host, IEnumerable<Action> steps)
    {
        var queue = new Queue<Action>(steps);
        host.Window.Player = () => queue.Dequeue()();
    }
}
