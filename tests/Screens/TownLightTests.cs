using form;
using game;
using main;
using Xunit;

namespace Noren.Tests;

/// <summary>How light it is in town, by the picture that the player sees.</summary>
public sealed class TownLightTests
{
    [WindowFact]
    public void NightFallsOnTheSquareToo()
    {
        using var play = new PlayedGame(pictures: true, width: 640);
        play.WaitFor<TitleForm>();
        PreparedGame.Chain.Begin(play);
        var hub = AppData.GetInstance();
        hub.frmGame_.ShowMap(Player.MAP_MODE_MUSEUM);
        double day = LightAt(12), night = LightAt(21);
        Assert.True(night < day * 0.8, $"{night:0} of {day:0}");

        double LightAt(int hour)
        {
            hub.save_.ints[AppData.SAVEI_SEC] = hour * AppData.HOUR;
            hub.frmGame_.ResetOffscreen();
            play.Step(5);
            return play.Photograph($"town-at-{hour}").Pixels.Average(pixel => pixel >> 8 & 255);
        }
    }
}
