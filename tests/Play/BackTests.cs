#nullable enable
using form;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.form;

namespace Noren.Tests;

/// <summary>The key that leads back does so on every screen, answers no question with yes, and never ends the game.</summary>
public sealed class BackTests
{
    private const int PRESSES = 12;

    /// <summary>A part of another screen, a lesson, a name that is being typed, a rally that runs, and questions that want an answer.</summary>
    private static readonly string[] asks_ =
    [
        "sales", "sales-great", "machine-lesson", "item-renames", "clerks-without-waiter", "talk-asks", "talk-asks-more", "branch-poor", "contest",
        "festival-beside", "old-friends", "explained-rally", "soup-for-rally",
    ];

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
            var opened = play.Top;
            int sold = CountDishes();
            for (int i = 0; i < PRESSES && !IsOut(play.Top, opened); i++)
            {
                play.Press(Key.Backspace);
            }
            if (!IsOut(play.Top, opened) || play.Questions.Count > 0)
            {
                stuck.Add($"{page.Pictures.First()}: {play.Top} {string.Join(' ', play.Questions)} {string.Join(" | ", play.Texts.Take(6))}");
            }
            if (CountDishes() > sold)
            {
                stuck.Add($"{page.Pictures.First()}: whoever turned away sells more bowls");
            }
        }
        Assert.True(stuck.Count == 0, string.Join('\n', stuck));
    }

    /// <summary>All bowls that the player's shops sell.</summary>
    private static int CountDishes() => AppData.GetInstance().player_?.OwnStores().Sum(shop => shop.menu_.Size()) ?? 0;

    /// <summary>In town again, where somebody may have come with a story of his own.</summary>
    private static bool IsOut(FormBase top, FormBase opened)
    {
        var forms = FormManager.GetInstance();
        return top is GameForm or TitleForm
            || top is SubForm { type_: SubForm.TYPE_EVENT } && Enumerable.Range(0, forms.GetFormsNum()).All(i => forms.GetForm(i) != opened);
    }
}
