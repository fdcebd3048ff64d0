using Noren.Host;
using Xunit;

namespace Noren.Tests;

public class HeadlessHostTests
{
    /// <summary>Notes the calls of the window.</summary>
    private sealed class Witness : IProgram
    {
        public List<string> Calls { get; } = [];

        public void Start() => Calls.Add("start");

        public void Update() => Calls.Add("update");

        public void LateUpdate() => Calls.Add("late");

        public void Pointer(in PointerEvent pointer) => Calls.Add($"{pointer.Kind} {pointer.X},{pointer.Y}");

        public void Repaint() => Calls.Add("repaint");

        public void Pause(bool paused) => Calls.Add(paused ? "pause" : "resume");

        public void Quit() => Calls.Add("quit");
    }

    [Fact]
    public void AFrameCallsTheProgramInOrderAndAMinimisedWindowPausesIt()
    {
        using var host = HeadlessHost.Install();
        var program = new Witness();
        host.Window.Begin(program);
        host.Input.MouseMove(10, 20);
        host.Input.MouseDown(MouseButton.Left);
        host.Input.MouseMove(11, 20);
        host.Window.Step();
        host.Window.Minimise(true);
        host.Window.Step(2);
        host.Window.Minimise(false);
        host.Window.Step();
        host.Window.End();
        Assert.Equal(
            ["start", "update", "late", "Down 10,20", "Drag 11,20", "repaint", "pause", "resume", "update", "late", "repaint", "quit"],
            program.Calls);
    }

    [Fact]
    public void AFrameTurnsTheClockByItsLength()
    {
        using var host = HeadlessHost.Install();
        host.Window.FrameRate = 20;
        host.Window.Begin(new Witness());
        long before = Machine.Clock.UtcMilliseconds;
        host.Window.Step(20);
        Assert.Equal(1000, Machine.Clock.UtcMilliseconds - before);
    }
}
