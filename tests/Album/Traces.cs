#nullable enable
using System.Reflection;
using main;
using surface;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>What a running game remembers beyond its screens: which menu was open last, how far an animation was. Pictures mustn't depend on it.</summary>
internal static class Traces
{
    private const BindingFlags STATIC = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly FieldInfo[] sets_ = [.. typeof(AppData).GetFields().Where(field => field.FieldType == typeof(ResourceManager))];

    /// <summary>The values before the first page.</summary>
    private static readonly (FieldInfo Field, object? Value)[] remembered_ =
    [
        // What tables say isn't a trace: it may not have been read yet. Nor is the shape of the view, which the next game may not share.
        .. from type in typeof(AppData).Assembly.GetTypes() where !type.ContainsGenericParameters && type.Namespace != nameof(data) && type != typeof(Desk)
            from field in type.GetFields(STATIC) where field.FieldType.IsPrimitive && !field.IsInitOnly && !field.IsLiteral
            select (field, field.GetValue(null)),
    ];

    /// <summary>Counts frames for what blinks.</summary>
    private static readonly FieldInfo pulse_ = typeof(GameView).GetField("loopFrame_", BindingFlags.Instance | BindingFlags.NonPublic)!;

    public static void Remove()
    {
        foreach (var (field, value) in remembered_)
        {
            field.SetValue(null, value);
        }
        pulse_.SetValue(GameView.GetInstance(), 0);
        foreach (var set in sets_)
        {
            Array.ForEach((set.GetValue(AppData.GetInstance()) as ResourceManager)?.seb ?? [], animation => animation?.SetCurFrame(0));
        }
    }
}
