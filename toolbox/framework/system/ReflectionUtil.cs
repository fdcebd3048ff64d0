using System.Reflection;
using System.Text.RegularExpressions;

namespace zanvo.vexa.util;

/// <summary>
/// Finds classes and their public members by name. Static members come first, then those of objects.
/// A class is written with its namespace and may have its module in front: "[module] space.Outer.Inner".
/// </summary>
public static partial class ReflectionUtil
{
    private const BindingFlags STATIC = BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy,
        INSTANCE = BindingFlags.Public | BindingFlags.Instance;

    /// <summary>The public field or property of an object.</summary>
    public static T GetValue<T>(object obj, string fieldName) => Read<T>(obj.GetType(), obj, fieldName);

    /// <summary>The public static field or property of a class.</summary>
    public static T GetValue<T>(string typeFullName, string fieldName) => Read<T>(GetType(typeFullName), null, fieldName);

    /// <summary>Sets the public field of an object, or the property if there is no such field or it doesn't take the value.</summary>
    public static void SetValue(object obj, string fieldName, object value) => Write(obj.GetType(), obj, fieldName, value);

    /// <summary>Sets the public static field or property of a class.</summary>
    public static void SetValue(string typeFullName, string fieldName, object value) => Write(GetType(typeFullName), null, fieldName, value);

    /// <summary>Calls a method of an object.</summary>
    public static T Invoke<T>(object obj, string methodName, params object[] args) => (T)Call(obj.GetType(), obj, methodName, args);

    /// <summary>Calls a static method of a class.</summary>
    public static T Invoke<T>(string typeFullName, string methodName, params object[] args) => (T)Call(GetType(typeFullName), null, methodName, args);

    public static void Invoke(object obj, string methodName, params object[] args) => Call(obj.GetType(), obj, methodName, args);

    public static void Invoke(string typeFullName, string methodName, params object[] args) => Call(GetType(typeFullName), null, methodName, args);

    /// <summary>The value with this number.</summary>
    public static object GetEnum(string typeFullName, int value) => Enum.ToObject(GetType(typeFullName), value);

    /// <summary>A class by its full name: of the module in brackets, else of any that the program has loaded.</summary>
    public static Type GetType(string typeFullName)
    {
        var parts = ModuleAndType().Match(typeFullName);
        Assembly[] modules = parts.Success ? [GetModule(parts.Groups[1].Value)] : AppDomain.CurrentDomain.GetAssemblies();
        string name = parts.Success ? parts.Groups[2].Value : typeFullName;
        while (true)
        {
            if (modules.Select(module => module.GetType(name)).FirstOrDefault(type => type != null) is { } found)
            {
                return found;
            }
            // The last points may stand before classes within classes.
            int point = name.LastIndexOf('.');
            name = point < 0 ? throw new TypeLoadException($"クラスが見つかりません:{typeFullName}") : $"{name[..point]}+{name[(point + 1)..]}";
        }
    }

    public static FieldInfo GetField(string typeFullName, string fieldName) => GetField(GetType(typeFullName), fieldName);

    public static FieldInfo GetField(Type type, string fieldName) => type.GetField(fieldName, STATIC) ?? type.GetField(fieldName, INSTANCE)
        ?? throw new MissingFieldException($"フィールド名が見つかりません:{type.FullName}.{fieldName}");

    public static PropertyInfo GetProperty(string typeFullName, string propertyName) => GetProperty(GetType(typeFullName), propertyName);

    public static PropertyInfo GetProperty(Type type, string propertyName) => type.GetProperty(propertyName, STATIC) ?? type.GetProperty(propertyName, INSTANCE)
        ?? throw new MissingMemberException($"プロパティ名が見つかりません:{type.FullName}.{propertyName}");

    public static MethodInfo GetMethod(string typeFullName, string methodName, object[] args = null) => GetMethod(GetType(typeFullName), methodName, args);

    /// <summary>A method by its name, which may have its parameters in brackets behind it.</summary>
    /// <param name="args">Choose among methods of the same name; null fits every class.</param>
    public static MethodInfo GetMethod(Type type, string methodName, object[] args = null)
    {
        int bracket = methodName.LastIndexOf('(');
        string name = bracket < 0 ? methodName : methodName[..bracket];
        return Find(STATIC) ?? Find(INSTANCE) ?? throw new MissingMethodException($"メソッド名が見つかりません:{type.FullName}.{name}");

        MethodInfo Find(BindingFlags kind) =>
            args == null ? type.GetMethod(name, kind)
            : !args.Contains(null) ? type.GetMethod(name, kind, [.. args.Select(arg => arg.GetType())])
            : type.GetMethods(kind).FirstOrDefault(method => method.Name == name && Fits(method.GetParameters(), args));
    }

    private static bool Fits(ParameterInfo[] parameters, object[] args) =>
        parameters.Length == args.Length && parameters.Zip(args).All(pair => pair.Second == null
            ? !pair.First.ParameterType.IsValueType || Nullable.GetUnderlyingType(pair.First.ParameterType) != null
            : pair.First.ParameterType.IsInstanceOfType(pair.Second));

    private static Assembly GetModule(string name)
    {
        try
        {
            return Assembly.Load(name);
        }
        catch (Exception e) when (e is IOException or BadImageFormatException)
        {
            throw new DllNotFoundException($"DLLが見つかりません:{name}", e);
        }
    }

    private static T Read<T>(Type type, object obj, string name) =>
        (T)((type.GetField(name, STATIC) ?? type.GetField(name, INSTANCE)) is { } field ? field.GetValue(obj) : GetProperty(type, name).GetValue(obj));

    private static void Write(Type type, object obj, string name, object value)
    {
        try
        {
            GetField(type, name).SetValue(obj, value);
        }
        catch (Exception)
        {
            GetProperty(type, name).SetValue(obj, value, BindingFlags.DoNotWrapExceptions, null, null, null);
        }
    }

    private static object Call(Type type, object obj, string name, object[] args) =>
        GetMethod(type, name, args).Invoke(obj, BindingFlags.DoNotWrapExceptions, null, args, null);

    [GeneratedRegex(@"^\s*\[([a-zA-Z0-9_.]+)\]\s*([a-zA-Z0-9_.]+)")]
    private static partial Regex ModuleAndType();
}
