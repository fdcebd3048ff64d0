namespace zanvo.vexa.task;

/// <summary>Cuts a task into steps: ask <see cref="Check"/> for each with its length, and <see cref="End"/> for the last.</summary>
public sealed class TaskFrameChecker
{
    private Task task_;
    private int frame_;

    /// <summary>The frame within the step that was asked for last.</summary>
    public int Frame { get; private set; }

    /// <summary>The steps so far.</summary>
    public int Length { get; private set; }

    public static implicit operator int(TaskFrameChecker checker) => checker.Frame;

    public void Init(Task task) => (task_, Length, frame_) = (task, 0, task.Frame);

    /// <summary>Whether the task is in this step. One of length 0 is its first moment.</summary>
    public bool Check(int length) => Pass(length) == 0 || Frame > 0 && Frame < length;

    /// <summary>Whether the task has come to this step, also when it should be over.</summary>
    public bool End(int length) => Pass(length) == 0 || length != 0 && Frame > 0;

    public bool IsFinished() => task_.Frame >= Length;

    private int Pass(int length)
    {
        Frame = frame_;
        frame_ -= length;
        Length += length;
        return Frame;
    }
}
