namespace zanvo.vexa.ui;

/// <summary>What was drawn into a target but belongs over it in the window, in the window's own pixels.</summary>
public partial class Image
{
    internal TextRenderTask[] textRenderTasks_ = [];
    internal int textRenderTasksNum_;

    /// <summary>A text at a place of the picture, in its pixels.</summary>
    internal struct TextRenderTask
    {
        public string Text;
        public float X, Y;
        public int Anchor, Color;
        public (int Left, int Top, int Right, int Bottom) Clip;
        public Font Font;
    }

    /// <summary>The next text, to be filled in; its font is there already.</summary>
    internal ref TextRenderTask AddTextRenderTask()
    {
        if (textRenderTasksNum_ == textRenderTasks_.Length)
        {
            Array.Resize(ref textRenderTasks_, Math.Max(8, textRenderTasksNum_ * 2));
        }
        ref var task = ref textRenderTasks_[textRenderTasksNum_++];
        task.Font ??= new Font();
        return ref task;
    }
}
