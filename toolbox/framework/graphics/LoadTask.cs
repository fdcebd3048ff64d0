using System.Reflection;

namespace zanvo.vexa.util;

/// <summary>Fills a field with a set of pictures and sounds, unless it has one, or calls a method.</summary>
public sealed class LoadTask
{
    internal volatile States state_;
    internal Exception error_;

    /// <param name="resRecord">Of the program's own store.</param>
    /// <param name="obj">Has the field; null for a static one.</param>
    /// <param name="res">Loads the set; null for a new one.</param>
    public LoadTask(FieldInfo fieldInfo, int resRecord, object obj, ResourceManager res) =>
        (FieldInfo, ResRecord, Object, Resource) = (fieldInfo, resRecord, obj, res);

    public LoadTask(FieldInfo fieldInfo, string resDirectory, object obj, ResourceManager res) =>
        (FieldInfo, ResDirectory, Object, Resource) = (fieldInfo, resDirectory, obj, res);

    public LoadTask(TaskMethod method, string name) => (Method, Name) = (method, name);

    /// <param name="name">The task's.</param>
    public delegate void TaskMethod(string name);

    public enum States
    {
        None = 0,
        Loading = 1,
        Complete = 2,
        Failure = 3,
    }

    public object Object { get; }

    public string Name { get; }

    public FieldInfo FieldInfo { get; }

    public int ResRecord { get; } = -1;

    public string ResDirectory { get; }

    public TaskMethod Method { get; }

    public ResourceManager Resource { get; }

    /// <summary>Who has the field; nobody has a static one.</summary>
    internal object Owner => FieldInfo is { IsStatic: false } ? Object : null;

    public void Execute()
    {
        if (FieldInfo == null)
        {
            Method?.Invoke(Name);
            return;
        }
        if (FieldInfo.GetValue(Owner) != null)
        {
            return;
        }
        var set = Resource ?? new ResourceManager();
        if (ResRecord == -1)
        {
            set.Load(ResDirectory, 3);
        }
        else
        {
            set.Load(1, ResRecord, 3);
        }
        FieldInfo.SetValue(Owner, set);
    }
}
