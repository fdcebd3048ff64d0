namespace game;

/// <summary>
/// Something that moves about by a queue of commands. A command is an int array, its kind first; it is saved as it
/// stands, so lengths and places are part of the save.
/// </summary>
public abstract partial class ScriptObjectBase
{
    public static AppData apdat_ = null!;

    /// <summary>The position in map pixels.</summary>
    public float x_, y_;

    public float h_;

    /// <summary>What this step's command chose; applied and cleared at the end of the step.</summary>
    public float vx_, vy_;

    /// <summary>0 up right, 1 down right, 2 down left, 3 up left.</summary>
    public int dir_;

    public int frame_;

    /// <summary>1: shown.</summary>
    public sbyte hide_ = 1;

    /// <summary>The animation in place of the walk, for this step only; -1 for none.</summary>
    public int overwriteSeb_ = -1;

    public int seb_;
    public int state_;

    public CacheArray<int[]> script_ = new();

    /// <summary>Where new commands go while one runs; -1: to the end.</summary>
    public int insertScriptIndex_ = -1;

    /// <summary>The last two positions; the object is drawn between them.</summary>
    public float[][] positionList_ = [new float[2], new float[2]];

    public int positionIndex_, positionListNum_;
    public int drawX_, drawY_;

    /// <summary>Times 4096.</summary>
    public int drawH_;

    public int fukidashiNo_ = -1;
    public int fukidashiTime_, fukidashiTimeMax_;

    /// <summary>How much higher than usual the words hang; -1 before they are seen.</summary>
    protected int fukidashiLift_ = -1;

    /// <summary>The straight leg under way: its goal, speed and velocity. The speed is 0 from its last step on.</summary>
    public float oldGoalX_, oldGoalY_, oldRapid_, oldVx_, oldVy_;

    public string errStr_ = "";

    protected ScriptObjectBase()
    {
        apdat_ = AppData.GetInstance();
        RecordPosition();
    }

    /// <summary>One step; false when the object is to be removed.</summary>
    /// <param name="index">The object's place in its list.</param>
    public abstract bool Update(int index);

    /// <summary>Chooses what to do next; called before any object is updated.</summary>
    public abstract void Control(int index);

    /// <summary>Runs the commands of one step; false when the object is to be removed.</summary>
    public abstract bool Script(int thisIndex);

    public abstract void ChangeState(int state);

    /// <summary>Pixels a step.</summary>
    public abstract float GetMoveSpeed();

    public void SetFukidashi(int id, int time) => (fukidashiNo_, fukidashiTimeMax_, fukidashiTime_, fukidashiLift_) = (id, time, 0, -1);

    public void SetFukidashi(int id, int time, bool draw) => SetFukidashi(id, time);

    public void ClearFukidashi() => (fukidashiNo_, overwriteSeb_, insertScriptIndex_) = (-1, -1, -1);

    /// <summary>Shows one of several balloons by chance.</summary>
    public void SetRandomFukidashi(int[] list, int time) => SetFukidashi(list[Lib.Random(list.Length)], time);

    /// <summary>Lets the balloon go when its time is over.</summary>
    protected void StepFukidashi()
    {
        if (fukidashiNo_ != -1 && ++fukidashiTime_ >= fukidashiTimeMax_)
        {
            fukidashiNo_ = -1;
        }
    }
}
