using Noren.Host;

namespace Noren.Tests;

/// <summary>Does one step in every frame and closes the window after the last.</summary>
internal sealed class ScriptedProgram(params Action[] steps) : IProgram
{
    private int frame;

    public void Start()
    {
    }

    public void Update()
    {
        steps[frame++]();
        if (frame == steps.Length)
        {
            Machine.Window.Close();
        }
    }

    public void Repaint()
    {
    }

    public void Pause(bool paused)
    {
    }

    public void Quit()
    {
    }
}
