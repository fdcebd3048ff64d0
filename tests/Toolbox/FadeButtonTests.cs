#nullable enable
using form;
using Noren.Host;
using Xunit;
using zanvo.vexa.form;
using zanvo.vexa.ui;

namespace Noren.Tests.Toolbox;

public class FadeButtonTests
{
    /// <summary>In a wide window the view is larger and stands aside.</summary>
    [Theory]
    [InlineData(240, 360)]
    [InlineData(1280, 720)]
    public void AHintFadesWithEveryUseOfItsButton(int width, int height)
    {
        using var play = new PlayedGame(width: width, height: height);
        play.WaitFor<TitleForm>();
        play.Show(new HintForm());
        Use(PadButton.RightStick);
        var seen = new List<int>();
        for (int i = 0; i < 5; i++)
        {
            seen.Add(Clearness());
            Use(PadButton.LeftShoulder);
        }
        Assert.Equal([255, 191, 127, 63, 0], seen);
        Canvas.GetInstance().RaiseJoystickButtonDraw();
        play.Step();
        Assert.Equal(255, Clearness());

        // The picture of the other kind of hint stands at the same place, below.
        int Clearness()
        {
            var quads = Drawing.Read(play.Host.Renderer).Quads;
            var place = quads.FindAll(quad => quad.Box == quads[^1].Box);
            return place.Count == 2 ? (int)(place[1].Color >> 24) : 0;
        }

        void Use(PadButton button)
        {
            play.Host.Input.SetPad(button, true);
            play.Step(2);
            play.Host.Input.SetPad(button, false);
            play.Step(2);
        }
    }

    private sealed class HintForm() : FormBase(0)
    {
        public override void Draw(Graphics g)
        {
            g.BeginLocalCoordination(50, 60);
            Joystick.ShowButton(g, Joystick.Buttons.L, 0, 0, 100);
            g.EndLocalCoordination();
            Joystick.ShowFadeButton(g, Joystick.Buttons.L, 50, 60, 0, 100);
        }
    }
}
