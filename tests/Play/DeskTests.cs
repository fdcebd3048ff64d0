using data;
using ext.util;
using form;
using main;
using surface;
using Xunit;
using zanvo.vexa.surface;

namespace Noren.Tests;

/// <summary>In a wide view windows stand on the desk, beside the town.</summary>
public sealed class DeskTests : IDisposable
{
    private readonly PlayedGame play = new(width: 640);

    public DeskTests() => play.WaitFor<TitleForm>();

    public void Dispose() => play.Dispose();

    /// <summary>0, 0 is the desk's corner for everything that the window does: drawing, touching and dragging.</summary>
    [Fact]
    public void AWindowIsDrawnAndTouchedOnTheDesk()
    {
        var places = new List<string>();
        play.Show(new PaintedForm((form, g) =>
        {
            var view = GameView.GetInstance();
            float[] corner = g.GetTransPoint(10, 20);
            places.Add($"{view.GetGameWidth()} x {view.GetGameHeight()}, {corner[0]} {corner[1]}, {Desk.Window.X} {Desk.Window.Width}");
            view.AddTouch(g, GameView.ID_CAMERA, 10, 20, 50, 50, 7, TouchOption.Create().OnTouchEvent(e => places.Add($"{e.type}: {e.x} {e.y}")));
            view.AddTouch(g, GameView.ID_TRACKBAR, 100, 100, 100, 20, GameView.VALUE_3, TouchOption.Drag(100, 100, 100, 20, 10, 1));
        }));
        Assert.Equal("240 x 331, 410 20, 4 236", places[^1]);
        places.Clear();
        play.Press(425, 40);
        play.Step();
        Assert.Contains($"{TouchEvent.TYPE_DOWN}: 25 40", places);
        play.LetGo();
        play.Press(500, 110);
        play.MoveTo(575, 110);
        play.LetGo();
        play.Step();
        Assert.Equal(7, ((PaintedForm)play.Top).Values[GameView.VALUE_3]);
    }

    [Fact]
    public void TheMainScreenHasTheWholeView()
    {
        AppData.GetInstance().NewGame("", 0, [0, 0, 0]);
        play.EnterShop();
        Assert.Equal((640, 360, 404), (GameView.GetInstance().GetGameWidth(), GameView.GetInstance().GetGameHeight(), Desk.Window.X));
        var camera = Enumerable.Range(0, GameView.GetInstance().GetComponentLength()).Select(GameView.GetInstance().GetComponent)
            .First(area => area.id == GameView.ID_CAMERA);
        Assert.Equal((0, 640), (camera.x, camera.width));
        play.Show(new PaintedForm((_, _) => { }));
        Assert.Equal((240, 640), (GameView.GetInstance().GetGameWidth(), GameView.GetInstance().WholeWidth));
    }

    /// <summary>Their pictures end somewhere; the town's figures lie below them.</summary>
    [Theory]
    [InlineData("machine")]
    [InlineData("contest")]
    [InlineData("region-won")]
    public void AVeryWideWindowShowsNothingOfTheTownBesideAScene(string scene)
    {
        play.Host.Window.Resize(1280, 360);
        Album.Pages.Single(page => page.Pictures.First() == scene).Open(play);
        Assert.DoesNotContain(play.Texts, text => text.Y > Desk.Place.Height && text.X < Desk.Place.X);
    }

    /// <summary>Half of a display with 768 lines is so high. The boards have to reach the heads that are before them.</summary>
    [Fact]
    public void AHighWindowShowsNothingOfTheTownBelowAStage()
    {
        const int side = 4, middle = 400;
        play.Host.Window.Resize(640, 700);
        Album.Pages.Single(page => page.Pictures.First() == "contest").Open(play);
        var (_, top, _, height) = Drawing.Read(play.Host.Renderer).Quads.Select(quad => quad.Box).Last(box =>
            box.Item1 <= side && side < box.Item1 + box.Item3 && box.Item2 <= middle && middle < box.Item2 + box.Item4);
        Assert.InRange(top + height, 700 - ContestHall.AUDIENCE, 700);
    }

    /// <summary>At a contest he stands beside the sign with his name. Half of a display has no room for him there.</summary>
    [Theory]
    [InlineData(480)]
    [InlineData(640)]
    public void WhoeverSpeaksAtAContestIsSeen(int width)
    {
        play.Host.Window.Resize(width, 360);
        Album.Pages.Single(page => page.Pictures.First() == "contest-won").Open(play);
        play.Open(SubForm.MakeTalkForm(Talk.TYPE_CHAIRAMAN, "!", ""));
        var edge = Drawing.Read(play.Host.Renderer).Quads.Where(quad => (quad.State.Tint & 0xFFFFFF) == (Palette.Cream[4] & 0xFFFFFF)).Select(quad => quad.Box);
        Assert.NotEmpty(edge);
        Assert.All(edge, box => Assert.InRange(box.Item1, 0, width));
    }
}
