using form;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Entering events, and rallies, photographed in both shapes of the view.</summary>
public sealed class ContestPictures
{
    [WindowTheory]
    [InlineData(640, "en")]
    [InlineData(480, "ja")]
    [InlineData(240, "en")]
    public void EventsAreEntered(int width, string language)
    {
        using var play = new PlayedGame(language, pictures: true, width: width);
        var rally = Entrants.Prepare(play);
        play.Open(SubForm2.CreateRallyExhibitRamenSelect(rally, false));
        play.Step(40);
        play.Photograph($"entry-{width}");
        play.Tap(Key.Left);
        play.Tap(Key.Enter);
        play.Step(10);
        play.Photograph($"entry-{width}-bowls");
    }
}
