using System.Reflection;

namespace zanvo.vexa.util;

/// <summary>Reads values and calls methods by name.</summary>
public static class ReflectionUtil
{
    private const BindingFlags PUBLIC = BindingFlags.Public | BindingFlags.Static | BindingFlags.Instance | BindingFlags.FlattenHierarchy;

    /// <summary>The public field or property of an object.</summary>
    public static T GetValue<T>(object obj, string fieldName) => Read<T>(obj.GetType(), obj, fieldName);

    /// <summary>The public static field or property of a class.</summary>
    public static T GetValue<T>(string typeFullName, string fieldName) => Read<T>(GetType(typeFullName), null, fieldName);

    /// <summary>Calls a method of an object.</summary>
    public static T Invoke<T>(object obj, string methodName, params object[] args) => Call<T>(obj.GetType(), obj, methodName, args);

    /// <summary>Calls a static method of a class.</summary>
    public static T Invoke<T>(string typeFullName, string methodName, params object[] args) => Call<T>(GetType(typeFullName), null, methodName, args);

    /// <summary>A class of the program by its full name.</summary>
    public static Type GetType(string typeFullName) =>
        AppDomain.CurrentDomain.GetAssemblies().Select(assembly => assembly.GetType(typeFullName)).FirstOrDefault(type => type != null)
            ?? throw new TypeLoadException($"There is no class {typeFullName}.");

    private static T Read<T>(Type type, object obj, string name) =>
        type.GetField(name, PUBLIC) is { } holder && holder.GetValue(obj) is T value ? value : (T)type.GetProperty(name, PUBLIC)?.GetValue(obj);

    private static T Call<T>(Type type, object obj, string name, object[] args) =>
        (T)type.InvokeMember(name, PUBLIC | BindingFlags.InvokeMethod, null, obj, args);
}
