using System.Diagnostics;
using Noren.Host;

namespace Noren.Bench;

/// <summary>What a frame costs in the real window, from the events to the picture on the screen.</summary>
internal sealed class WindowFigures : IProgram
{
    private const int FRAMES = 300, BATCHES = 40, QUADS = 1000;

    private readonly Vertex[] corners = new Vertex[QUADS * 4];
    private readonly Batch[] batches = new Batch[BATCHES];
    private long start, allocated;
    private int frame;

    public static IEnumerable<Figure> All()
    {
        yield return new("window.frames_per_s", "frames/s", () => Run().FramesPerSecond);
        yield return new("window.frame_bytes", "B", () => Run().BytesPerFrame);
    }

    private double FramesPerSecond { get; set; }

    private double BytesPerFrame { get; set; }

    private static WindowFigures Run()
    {
        var figures = new WindowFigures();
        Machine.Window.Run(figures);
        return figures;
    }

    public void Start()
    {
        for (int i = 0; i < batches.Length; i++)
        {
            var texture = Machine.Renderer.CreateTexture(64, 64);
            batches[i] = new() { State = new() { Texture = texture, Blend = Blend.Alpha }, FirstQuad = i * QUADS / BATCHES, QuadCount = QUADS / BATCHES };
        }
        for (int i = 0; i < corners.Length; i++)
        {
            // Sprites of 32 x 32 pixels, spread over the view.
            int quad = i / 4, right = (i % 4) is 1 or 2 ? 1 : 0, down = i % 4 / 2;
            corners[i] = new() { X = quad * 37 % 448 + right * 32, Y = quad * 53 % 688 + down * 32, U = right, V = down, Rgba = uint.MaxValue };
        }
    }

    public void Update()
    {
        Machine.Window.FrameRate = int.MaxValue;
        if (++frame == FRAMES / 3)
        {
            (start, allocated) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        }
        else if (frame == FRAMES)
        {
            const int Measured = FRAMES - FRAMES / 3;
            BytesPerFrame = (GC.GetAllocatedBytesForCurrentThread() - allocated) / (double)Measured;
            FramesPerSecond = Measured / Stopwatch.GetElapsedTime(start).TotalSeconds;
            Machine.Window.Close();
        }
    }

    public void Repaint() => Machine.Renderer.Draw(null, corners, batches);

    public void Pause(bool paused)
    {
    }

    public void Quit()
    {
        foreach (var batch in batches)
        {
            batch.State.Texture!.Dispose();
        }
    }
}
