using System.Numerics;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>What was drawn into a target but belongs over it in the window, in the window's own pixels.</summary>
public partial class Image
{
    private TextRenderTask[] textRenderTasks_ = [];
    private BalloonRenderTask[] balloonRenderTasks_ = [];
    private TouchTask[] touchTasks_ = [];

    /// <summary>A line of text at a place of the picture, all in its pixels.</summary>
    internal struct TextRenderTask
    {
        public ReadOnlyMemory<char> Text;
        public float X, Y, Size, Swell;
        public GlyphStyle Style;
        public int Color;
        public (int Left, int Top, int Right, int Bottom) Clip;
    }

    internal struct BalloonRenderTask
    {
        /// <summary>A copy, since the caller may change his before it is drawn.</summary>
        public Balloon Balloon;
        public float X, Y, Scale;
        public (int Left, int Top, int Right, int Bottom) Clip;
    }

    /// <summary>A touch area of a surface, in pixels of the picture.</summary>
    public readonly record struct TouchTask(SurfaceBase Surface, TouchComponent Component);

    /// <summary>Its balloons are drawn.</summary>
    public bool IsRenderBalloon { get; set; } = true;

    /// <summary>How far something else covers the picture's left edge on the window, and from where to where. Balloons there begin beside it.</summary>
    public (float Width, float Top, float Bottom) Covered { get; set; }

    /// <summary>How many there are. They are kept beyond that, so the old number brings the old ones back.</summary>
    internal (int Texts, int Balloons, int Touches) TaskCounts { get; set; }

    internal bool HasTasks => (TaskCounts.Texts | TaskCounts.Balloons | TaskCounts.Touches) != 0;

    internal Span<TextRenderTask> Texts => textRenderTasks_.AsSpan(0, TaskCounts.Texts);

    internal Span<BalloonRenderTask> Balloons => balloonRenderTasks_.AsSpan(0, TaskCounts.Balloons);

    internal ReadOnlySpan<TouchTask> Touches => touchTasks_.AsSpan(0, TaskCounts.Touches);

    /// <summary>Makes a part of the picture a touch area, wherever the picture is drawn in the window.</summary>
    public void AddTouchTask(TouchTask task)
    {
        int index = TaskCounts.Touches;
        TaskCounts = TaskCounts with { Touches = index + 1 };
        At(ref touchTasks_, index) = task;
    }

    /// <summary>The next text, to be filled in.</summary>
    internal ref TextRenderTask AddTextRenderTask()
    {
        int index = TaskCounts.Texts;
        TaskCounts = TaskCounts with { Texts = index + 1 };
        return ref At(ref textRenderTasks_, index);
    }

    /// <summary>The next balloon, to be filled in; there is one already to become a copy.</summary>
    internal ref BalloonRenderTask AddBalloonRenderTask()
    {
        int index = TaskCounts.Balloons;
        TaskCounts = TaskCounts with { Balloons = index + 1 };
        ref var task = ref At(ref balloonRenderTasks_, index);
        task.Balloon ??= new Balloon("", Graphics.BLACK);
        return ref task;
    }

    /// <summary>Moves texts and balloons with the picture that they belong to.</summary>
    internal void MoveTasks(in Matrix3x2 way)
    {
        if (way.IsIdentity)
        {
            return;
        }
        foreach (ref var text in Texts)
        {
            (text.X, text.Y) = (text.X * way.M11 + way.M31, text.Y * way.M22 + way.M32);
        }
        foreach (ref var balloon in Balloons)
        {
            (balloon.X, balloon.Y) = (balloon.X * way.M11 + way.M31, balloon.Y * way.M22 + way.M32);
        }
    }

    private static ref T At<T>(ref T[] tasks, int index)
    {
        if (index == tasks.Length)
        {
            Array.Resize(ref tasks, Math.Max(8, index * 2));
        }
        return ref tasks[index];
    }
}
