#nullable enable
using form;
using Noren.Host;

namespace Noren.Tests;

/// <summary>The game for somebody who plays for years: the town isn't painted, what opens over it is, since he reads and touches it.</summary>
internal sealed class GlancedGame(IProgram game) : IProgram
{
    /// <summary>Whoever presses keys needs to see only every third frame.</summary>
    private const int GLANCES = 3;

    private int frame_;

    /// <summary>He searches for something, and sees every frame.</summary>
    public bool IsSearching { get; set; }

    public void BeginAnew() => frame_ = 0;

    public void Start() => game.Start();

    public void Update() => game.Update();

    public void Repaint()
    {
        if (FormManager.GetInstance().GetTopForm() is not GameForm && (IsSearching || ++frame_ % GLANCES == 0))
        {
            game.Repaint();
        }
    }

    public bool Idle(int milliseconds) => game.Idle(milliseconds);

    public void Pause(bool paused) => game.Pause(paused);

    public bool MayClose() => game.MayClose();

    public void Quit() => game.Quit();
}
