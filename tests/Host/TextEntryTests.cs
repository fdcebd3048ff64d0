using Noren.Host;
using Xunit;

namespace Noren.Tests;

public class TextEntryTests
{
    [Fact]
    public void TheLimitCountsAsTheGameDoesAndCutsNoCharacter()
    {
        using var host = HeadlessHost.Install();
        using var entry = Machine.Window.BeginTextEntry("麺屋", 5);
        host.Window.Type("🍜🍜🍜");
        Assert.Equal("麺屋🍜", entry.Text);
        host.Input.KeyDown(Key.Backspace);
        Assert.Equal("麺屋", entry.Text);
    }

    [Fact]
    public void KeysEditTheLineAndStayHiddenFromTheGame()
    {
        using var host = HeadlessHost.Install();
        host.System.Clipboard = "一二\n";
        using var entry = Machine.Window.BeginTextEntry("か\u3099x", 9);
        foreach (var key in (Key[])[Key.Left, Key.Left, Key.Delete, Key.End, Key.LeftControl, Key.V, Key.Home, Key.Right])
        {
            host.Input.KeyDown(key);
            Assert.Equal(key == Key.LeftControl, host.Input.Held(key));
        }
        Assert.Equal(("x一二", 1), (entry.Text, entry.Cursor));
    }

    [Fact]
    public void WhatIsMarkedMakesRoomForTheNextLetterAndAnArrowLeavesIt()
    {
        using var host = HeadlessHost.Install();
        using var entry = Machine.Window.BeginTextEntry("Hale", 9);
        host.Input.KeyDown(Key.LeftControl);
        host.Input.KeyDown(Key.A);
        Assert.True(entry.IsMarked);
        host.Input.KeyUp(Key.LeftControl);
        host.Input.KeyDown(Key.LeftShift);
        host.Input.KeyDown(Key.S);
        host.Window.Type("Slurp");
        Assert.Equal(("Slurp", false), (entry.Text, entry.IsMarked));
        host.Input.KeyDown(Key.LeftControl);
        host.Input.KeyDown(Key.A);
        host.Input.KeyUp(Key.LeftControl);
        host.Input.KeyDown(Key.Right);
        host.Window.Type("!");
        Assert.Equal("Slurp!", entry.Text);
    }

    [Fact]
    public void AKeyThatIsStillHeldDoesNotCloseTheLine()
    {
        using var host = HeadlessHost.Install();
        host.Input.KeyDown(Key.Enter);
        using var entry = Machine.Window.BeginTextEntry("麺屋", 9);
        host.Input.KeyDown(Key.Enter, repeats: true);
        Assert.False(entry.Accepted);
        host.Input.KeyDown(Key.Backspace, repeats: true);
        Assert.Equal("麺", entry.Text);
    }

    [Fact]
    public void WhileTheInputMethodComposesTheKeysAreItsOwn()
    {
        using var host = HeadlessHost.Install();
        using var entry = Machine.Window.BeginTextEntry("", 9);
        host.Window.Compose("らーめ");
        host.Input.KeyDown(Key.Enter);
        host.Input.KeyDown(Key.Escape);
        Assert.Equal(("らーめ", false, false), (entry.Composition, entry.Accepted, entry.Cancelled));
        host.Window.Type("ラーメン");
        host.Input.KeyDown(Key.Enter);
        Assert.Equal(("ラーメン", "", true), (entry.Text, entry.Composition, entry.Accepted));
    }
}
