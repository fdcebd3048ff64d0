using Noren.Host;
using Xunit;

namespace Noren.Tests;

public class MachineCheckTests
{
    [Fact]
    public void ThePlayerTypesANameClicksAndIsAsked()
    {
        using var host = HeadlessHost.Install(480, 720);
        var check = new MachineCheck();
        string question = "";
        host.Window.Reply = (_, message, buttons) =>
        {
            question = message;
            return Array.IndexOf(buttons, "いいえ");
        };
        host.Window.Begin(check);
        host.Window.Tap(100, 50);
        Assert.Equal("Up 100, 50", check.Note);
        Assert.True(Machine.Audio.Voices[0].Playing);
        host.Window.Type("ラーメン一番");
        host.Window.Tap(Key.Enter);
        Assert.StartsWith("「ラーメン一番」", question);
        Assert.Equal("いいえ", check.Note);
        Assert.Equal(7, host.Renderer.QuadCount);
    }
}
