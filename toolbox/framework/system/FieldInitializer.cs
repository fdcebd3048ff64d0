using System.Reflection;

namespace zanvo.vexa.util;

/// <summary>
/// Remembers the fields of an object or a class and puts them back, so that a state can be had again without making
/// everything anew. The first <c>Execute</c> remembers, each later one puts back and logs what had changed.
/// </summary>
public static class FieldInitializer
{
    private static readonly Dictionary<Type, Data[]> staticFields_ = [];
    private static readonly Dictionary<object, Data[]> instanceFields_ = new(ReferenceEqualityComparer.Instance);
    private static bool backupAssembly_;

    public static void Execute(object obj)
    {
        if (IsBackupFields(obj))
        {
            RestoreFields(obj);
        }
        else if (obj != null)
        {
            BackupFields(obj);
        }
    }

    public static bool IsBackupFields(object obj) => obj != null && instanceFields_.ContainsKey(obj);

    public static void BackupFields(object obj) => instanceFields_[obj] = Backup(obj.GetType(), obj);

    public static void RestoreFields(object obj) => Restore(obj.GetType(), obj, instanceFields_.GetValueOrDefault(obj));

    public static void Execute(Type type)
    {
        if (IsBackupFields(type))
        {
            RestoreFields(type);
        }
        else
        {
            BackupFields(type);
        }
    }

    public static bool IsBackupFields(Type type) => staticFields_.ContainsKey(type);

    public static void BackupFields(Type type) => staticFields_[type] = Backup(type, null);

    public static void RestoreFields(Type type) => Restore(type, null, staticFields_.GetValueOrDefault(type));

    public static void ExecuteAll()
    {
        if (IsBackupAllFields())
        {
            RestoreAllFields();
        }
        else
        {
            BackupAllFields();
        }
    }

    public static bool IsBackupAllFields() => backupAssembly_;

    /// <summary>Remembers the classes of the program that the application belongs to.</summary>
    public static void BackupAllFields()
    {
        Array.ForEach(AllTypes(), BackupFields);
        backupAssembly_ = true;
    }

    public static void RestoreAllFields() => Array.ForEach(AllTypes(), RestoreFields);

    private static Type[] AllTypes() =>
        [.. IApplication.GetCurrentApp().GetType().Assembly.GetTypes().Where(type => !type.ContainsGenericParameters && !type.IsEnum)];

    private static IEnumerable<FieldInfo> Fields(Type type, object obj) => type
        .GetFields((obj == null ? BindingFlags.Static : BindingFlags.Instance) | BindingFlags.Public | BindingFlags.NonPublic)
        .Where(holder => !holder.IsLiteral && !holder.IsInitOnly);

    private static Data[] Backup(Type type, object obj) =>
    [
        .. from holder in Fields(type, obj)
           let value = holder.GetValue(obj)
           where IsKnown(holder.FieldType) || value == null
           select new Data(holder.Name, holder.FieldType, Copy(value)),
    ];

    /// <summary>Numbers, truth values and texts, and arrays of them. Of others it can only be told that they were null.</summary>
    private static bool IsKnown(Type type) => type.IsSZArray ? IsScalar(type.GetElementType()) : IsScalar(type);

    private static bool IsScalar(Type type) =>
        type == typeof(string) || type.IsPrimitive && type != typeof(char) && type != typeof(nint) && type != typeof(nuint);

    private static object Copy(object value) => value is Array array ? array.Clone() : value;

    private static void Restore(Type type, object obj, Data[] record)
    {
        if (record == null)
        {
            return;
        }
        var notes = new List<string>();
        foreach (var holder in Fields(type, obj))
        {
            if (Array.Find(record, data => data.name_ == holder.Name) is { } data && holder.GetValue(obj) is var now && !AreSame(now, data.value_))
            {
                notes.Add(Note(data, now));
                (now as ResourceManager)?.Dispose();
                holder.SetValue(obj, Copy(data.value_));
            }
        }
        if (notes.Count > 0)
        {
            Log.Info($"[RESTORE FIELDS]  {type.Name} ({notes.Count})\n{string.Join('\n', notes)}");
        }
    }

    private static bool AreSame(object a, object b) =>
        a is Array x && b is Array y ? x.Cast<object>().SequenceEqual(y.Cast<object>()) : Equals(a, b);

    private static string Note(Data data, object now)
    {
        string what = $"{StringUtil.FormatString(data.type_.Name, 15, ' ', true)} : {StringUtil.FormatString(data.name_, 20, ' ', true)}";
        return data.type_.IsArray ? $"{what} ( {data.value_ ?? "null"} )" : $"{what} ( {now ?? "null"} ⇒ {data.value_ ?? "null"} )";
    }

    /// <summary>What a field was.</summary>
    private sealed record Data(string name_, Type type_, object value_);
}
