namespace zanvo.vexa.task;

/// <summary>
/// Plays a scripted scene: tasks one after the other, and beside each any number of chains. The owner calls
/// <see cref="Update()"/> in every frame and says in his handler what a task does and when it is over.
/// </summary>
public class TaskController(TaskController.DoTaskMethod doTask = null) : ISerializable
{
    private readonly Stack<Task> stack_ = new();
    private Task first_;

    /// <summary>New tasks come after this one: the last that was added, or the one that runs.</summary>
    private Task pointer_;
    private bool beginInsert_;

    public delegate bool DoTaskMethod(TaskController controller, Task task, out bool finish);

    public Task First => first_;

    public Id FirstId => first_?.Id ?? Id.Empty;

    public Task Last => Chain(first_).LastOrDefault();

    public bool Empty => first_ == null;

    protected DoTaskMethod DoTask { get; private set; } = doTask;

    public void SetDoTaskMethod(DoTaskMethod doTask) => DoTask = doTask;

    public virtual void Serialize(OutputStream stream) => StreamUtil.WriteObject(stream, first_);

    public virtual void Deserialize(InputStream stream) => first_ = StreamUtil.ReadObject<Task>(stream);

    public virtual void OnBeginTask()
    {
    }

    public virtual void OnEndTask()
    {
    }

    public virtual void Clear() => (first_, pointer_) = (null, null);

    public virtual Task Add(Task task)
    {
        if (beginInsert_ || first_ == null)
        {
            task.Next = first_ ?? task.Next;
            (first_, beginInsert_) = (task, false);
        }
        else if (pointer_ != null)
        {
            (task.Next, pointer_.Next) = (pointer_.Next, task);
        }
        else
        {
            Last.Next = task;
        }
        return pointer_ = task;
    }

    /// <summary>The task is over when its turn comes.</summary>
    public void Remove(Task task) => task.Id = Id.Empty;

    /// <summary>What is added until <see cref="EndChilds"/> runs beside the last task.</summary>
    public void BeginChilds()
    {
        if (first_ == null)
        {
            Add(new());
        }
        var parent = pointer_ ?? first_;
        stack_.Push(parent);
        parent.Childs.Add(pointer_ = new());
    }

    public void EndChilds()
    {
        if (stack_.Count > 0)
        {
            pointer_ = stack_.Pop();
        }
    }

    /// <summary>The next task that is added comes before all others.</summary>
    public void BeginInsert() => beginInsert_ = true;

    public Task Search(int id) => All(first_).FirstOrDefault(task => task.Id.Value == id);

    public Task[] SearchAll(int id) => [.. All(first_).Where(task => task.Id.Value == id)];

    /// <summary>How many tasks come one after the other.</summary>
    public int GetTotal() => Chain(first_).Count();

    public void Update()
    {
        if (first_ != null)
        {
            OnBeginTask();
            for (var task = first_; task != null && Update(task); task = first_)
            {
                // A handler may have put another task first, or forgotten them all.
                first_ = first_ == task ? task.Next : first_;
            }
            OnEndTask();
        }
    }

    /// <summary>Runs a task and all beside it for a frame; true when it is over.</summary>
    public bool Update(Task task)
    {
        bool again = true;
        while (again)
        {
            UpdateChilds(task);
            again = task.Id != Id.Empty && Run(task);
        }
        return task.Id == Id.Empty && task.Childs.Count == 0;
    }

    public override string ToString() => string.Join('\n', Chain(first_).Select((task, i) => $"[{i}] {task}"));

    private static IEnumerable<Task> Chain(Task task)
    {
        for (; task != null; task = task.Next)
        {
            yield return task;
        }
    }

    private static IEnumerable<Task> All(Task first) => Chain(first).SelectMany(task => task.Childs.SelectMany(All).Prepend(task));

    private void UpdateChilds(Task task)
    {
        for (int i = 0; i < task.Childs.Count;)
        {
            while (task.Childs[i] != null && Update(task.Childs[i]))
            {
                task.Childs[i] = task.Childs[i].Next;
            }
            if (task.Childs[i] == null)
            {
                task.Childs.RemoveAt(i);
            }
            else
            {
                i++;
            }
        }
    }

    /// <summary>True when the task has got its first children, which begin at once.</summary>
    private bool Run(Task task)
    {
        pointer_ = task;
        task.Frame++;
        task.Count++;
        if (task.Paint is { AutoReset: true })
        {
            task.Paint.Reset();
        }
        int childs = task.Childs.Count;
        bool finish = DoTask == null;
        try
        {
            task.FrameChecker.Init(task);
            DoTask?.Invoke(this, task, out finish);
        }
        catch (Exception e)
        {
            Log.Error($"タスクの実行に失敗しました:{task} : {e.Message}", e);
            throw;
        }
        finally
        {
            pointer_ = null;
        }
        if (finish)
        {
            task.Id = Id.Empty;
        }
        return !finish && childs == 0 && task.Childs.Count > 0;
    }
}
