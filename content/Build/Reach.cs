using System.Reflection;
using System.Reflection.Emit;
using System.Security.Cryptography;
using System.Text;

namespace Noren.Content;

/// <summary>A fingerprint of all code that a drawing can reach, so that others needn't be drawn anew when it changes.</summary>
public static class Reach
{
    private const BindingFlags All = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Dictionary<short, OpCode> codes = typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);

    private static readonly Dictionary<MethodBase, (string Hash, MemberInfo[] Used)> read = [];

    /// <param name="roots">Types whose code is taken as a whole.</param>
    public static string Fingerprint(IEnumerable<Type> roots)
    {
        var methods = new HashSet<MethodBase>();
        var types = new HashSet<Type>();
        var next = new Queue<MethodBase>(roots.SelectMany(Nested).SelectMany(type => type.GetMembers(All).OfType<MethodBase>()));
        var hashes = new List<string>();
        while (next.TryDequeue(out var method))
        {
            if (!methods.Add(method))
            {
                continue;
            }
            Touch(method.DeclaringType!);
            lock (read)
            {
                if (!read.TryGetValue(method, out var known))
                {
                    read[method] = known = Read(method);
                }
                hashes.Add(known.Hash);
                foreach (var used in known.Used)
                {
                    if (used is MethodBase called)
                    {
                        next.Enqueue(called);
                    }
                    else if ((used as Type ?? used.DeclaringType) is { } type)
                    {
                        Touch(type);
                    }
                }
            }
        }
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Concat(hashes.Order(StringComparer.Ordinal)))));

        // Whoever uses a type runs its static constructor, and may call what it overrides.
        void Touch(Type type)
        {
            if (type.Assembly == typeof(Reach).Assembly && types.Add(type))
            {
                foreach (var member in type.GetMembers(All).OfType<MethodBase>().Where(method => method.IsVirtual || method is ConstructorInfo { IsStatic: true }))
                {
                    next.Enqueue(member);
                }
            }
        }
    }

    private static IEnumerable<Type> Nested(Type type) => type.GetNestedTypes(All).SelectMany(Nested).Prepend(type);

    private static (string, MemberInfo[]) Read(MethodBase method)
    {
        var text = new StringBuilder($"{method.DeclaringType}.{method}\n");
        var used = new List<MemberInfo>();
        byte[] il = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        Type[]? ofType = method.DeclaringType!.IsGenericType ? method.DeclaringType.GetGenericArguments() : null, ofMethod = method.IsGenericMethod ? method.GetGenericArguments() : null;
        for (int at = 0; at < il.Length;)
        {
            short value = il[at++];
            var code = codes[value == 0xFE ? (short)(0xFE00 | il[at++]) : value];
            text.Append(code.Name).Append(' ');
            int size = code.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(il, at),
                _ => 4,
            };
            switch (code.OperandType)
            {
                case OperandType.InlineString:
                    text.Append(method.Module.ResolveString(BitConverter.ToInt32(il, at)));
                    break;
                case OperandType.InlineMethod or OperandType.InlineField or OperandType.InlineType or OperandType.InlineTok:
                    var member = method.Module.ResolveMember(BitConverter.ToInt32(il, at), ofType, ofMethod)!;
                    text.Append(member.DeclaringType).Append('.').Append(member);
                    if ((member as Type ?? member.DeclaringType)?.Assembly == typeof(Reach).Assembly)
                    {
                        used.Add(member is MethodInfo { IsGenericMethod: true } generic ? generic.GetGenericMethodDefinition() : member);
                    }
                    break;
                default:
                    text.Append(Convert.ToHexString(il, at, size));
                    break;
            }
            at += size;
            text.Append('\n');
        }
        return (Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString()))), [.. used]);
    }
}
