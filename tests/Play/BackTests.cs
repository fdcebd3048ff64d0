#nullable enable
using form;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>The key that leads back does so on every screen, and never ends the game.</summary>
public sealed class BackTests
{
    private const int PRESSES = 12;

    /// <summary>A part of another screen, a lesson, a name that is being typed, and questions that want an answer.</summary>
    private static readonly string[] asks_ = ["sales", "machine-lesson", "item-renames", "rally-lost", "clerks-without-waiter"];

    [Fact]
    public void BackspaceLeadsOutOfEveryScreen()
    {
        var stuck = new List<string>();
        using var play = new PlayedGame(width: 640);
        play.WaitFor<TitleForm>();
        foreach (var page in Album.Pages.Where(page => !asks_.Contains(page.Pictures.First())))
        {
            try
            {
                page.Play(play, _ => { });
            }
            catch (Exception e) when (e is not TimeoutException)
            {
                // Neighbours who have been met on another page can't be met anew. The album tells what doesn't open.
                continue;
            }
            play.Questions.Clear();
            for (int i = 0; i < PRESSES && play.Top is not (GameForm or TitleForm); i++)
            {
                play.Press(Key.Backspace);
            }
            if (play.Top is not (GameForm or TitleForm) || play.Questions.Count > 0)
            {
                stuck.Add($"{page.Pictures.First()}: {play.Top} {string.Join(' ', play.Questions)} {string.Join(" | ", play.Texts.Take(6))}");
            }
        }
        Assert.True(stuck.Count == 0, string.Join('\n', stuck));
    }
}
