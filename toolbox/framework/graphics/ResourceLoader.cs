using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.ExceptionServices;

namespace zanvo.vexa.util;

/// <summary>Loads what a screen needs, one task after the other on a worker. What failed can be tried again without the rest.</summary>
public sealed class ResourceLoader
{
    private readonly List<LoadTask> tasks_ = [];

    /// <summary>How many tasks are done, in percent.</summary>
    public int Progress => tasks_.Count == 0 ? 0 : tasks_.Count(task => task.state_ == LoadTask.States.Complete) * 100 / tasks_.Count;

    /// <summary>Adds a task, in the place of one with the same name or field.</summary>
    public void Add(LoadTask task)
    {
        int place = tasks_.FindIndex(other => task.Name != null
            ? other.Name == task.Name
            : other.Name == null && other.FieldInfo == task.FieldInfo && other.Owner == task.Owner);
        if (place < 0)
        {
            tasks_.Add(task);
        }
        else
        {
            tasks_[place] = task;
        }
    }

    public void Add(LoadTask.TaskMethod method, string name) => Add(new LoadTask(method, name));

    /// <summary>Loads a folder into a field.</summary>
    /// <param name="e">Names the field: () => field.</param>
    public void Add(Expression<Func<ResourceManager>> e, string resName, object obj) => Add(new LoadTask(FieldOf(e), resName, obj, null));

    /// <summary>Loads a record of the program's own store into a field.</summary>
    public void Add(Expression<Func<ResourceManager>> e, int resRecord, object obj, ResourceManager res = null) =>
        Add(new LoadTask(FieldOf(e), resRecord, obj, res));

    /// <summary>Runs what isn't done yet and waits for it; then the first failure is thrown.</summary>
    public void StartLoading()
    {
        LoadTask[] open = [.. tasks_.Where(task => task.state_ != LoadTask.States.Complete)];
        foreach (var task in open)
        {
            (task.error_, task.state_) = (null, LoadTask.States.Loading);
        }
        new JThread(() => Array.ForEach(open, CallBack)).Start();
        // Pictures are finished by the thread of the window, which may be this one.
        IApplication.GetCurrentApp().Wait(() => !open.Any(task => task.state_ == LoadTask.States.Loading), 10, 0);
        if (open.FirstOrDefault(task => task.state_ == LoadTask.States.Failure) is { } failed)
        {
            ExceptionDispatchInfo.Throw(failed.error_);
        }
    }

    /// <summary>Runs a task on the worker and keeps its failure.</summary>
    public void CallBack(LoadTask task)
    {
        try
        {
            task.Execute();
            task.state_ = LoadTask.States.Complete;
        }
        catch (Exception e)
        {
            (task.error_, task.state_) = (e, LoadTask.States.Failure);
        }
    }

    private static FieldInfo FieldOf(Expression<Func<ResourceManager>> e) =>
        (e.Body as MemberExpression)?.Member as FieldInfo ?? throw new ArgumentException($"{e} doesn't name a field.", nameof(e));
}
