#nullable enable
using form;
using Noren.Host;

namespace Noren.Tests;

/// <summary>What a player does on a page of the album: presses a key or a button of a controller, clicks on a text (written in Japanese, whatever the language is), or waits some frames.</summary>
internal readonly struct Deed(Action<PlayedGame> act)
{
    public static implicit operator Deed(Key key) => new(play =>
    {
        play.Tap(key);
        play.Settle();
    });

    public static implicit operator Deed(PadButton button) => new(play =>
    {
        play.Host.Input.SetPad(button, true);
        play.Step(2);
        play.Host.Input.SetPad(button, false);
        play.Settle();
    });

    public static implicit operator Deed(string text) => new(play =>
    {
        play.TapOn(MyFormBase.LT(text));
        play.Settle();
    });

    public static implicit operator Deed(int frames) => new(play => play.Step(frames));

    public void Do(PlayedGame play) => act(play);
}
