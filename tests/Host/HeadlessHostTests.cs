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

        public void Update()
        {
            Calls.Add("update");
            foreach (var pointer in Machine.Input.Pointers)
            {
                Calls.Add($"{pointer.Kind} {pointer.X},{pointer.Y}");
            }
        }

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
            ["start", "update", "Down 10,20", "Drag 11,20", "repaint", "pause", "resume", "update", "repaint", "quit"],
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

    [Fact]
    public void AltEnterFillsTheScreenOnceAndTheProgramNeverSeesTheEnter()
    {
        using var host = HeadlessHost.Install();
        host.Window.Begin(new Witness());
        host.Input.KeyDown(Key.LeftAlt);
        host.Input.KeyDown(Key.Enter);
        host.Window.Step();
        host.Input.KeyDown(Key.Enter, repeats: true);
        Assert.False(host.Input.Held(Key.Enter));
        host.Window.Step();
        Assert.True(host.Window.FullScreen);
        host.Window.Tap(Key.F11);
        Assert.False(host.Window.FullScreen);
    }

    [Fact]
    public void TheFirstFingerIsThePointerTheOthersAreOnlyFingers()
    {
        using var host = HeadlessHost.Install();
        var program = new Witness();
        host.Window.Begin(program);
        program.Calls.Clear();
        var phases = new List<string>();
        foreach (var finger in (Finger[])
        [
            new(7, 10, 10, FingerPhase.Began), new(8, 50, 50, FingerPhase.Began), new(8, 60, 50, FingerPhase.Moved),
            new(7, 12, 10, FingerPhase.Moved), new(7, 12, 10, FingerPhase.Ended), new(8, 60, 50, FingerPhase.Ended),
        ])
        {
            host.Input.Touch(finger);
            phases.Add(string.Concat(host.Input.Fingers.ToArray().Select(f => f.Phase.ToString()[0])));
            host.Window.Step();
        }
        Assert.Equal(["B", "SB", "SM", "MS", "ES", "E"], phases);
        Assert.Equal(["Down 10,10", "Drag 12,10", "Up 12,10"], program.Calls.Where(call => call.Contains(',')));
        Assert.Equal(0, host.Input.Fingers.Length);
    }
}
