using System.Reflection;

namespace zanvo.vexa.ui;

/// <summary>A number with a name: that of the static field that holds it. It keeps its name in saves.</summary>
public sealed class Id : ISerializable
{
    public static readonly Id Empty = new();

    private Type type_;
    private string name_;

    public Id()
    {
    }

    /// <param name="type">The class whose field holds the id.</param>
    public Id(int value, Type type = null)
    {
        (Value, type_, Type) = (value, type, type?.FullName ?? "");
        Key = value == -1 ? "" : type == null ? $"{value}" : $"{Type}.{value}";
    }

    public int Value { get; private set; } = -1;

    /// <summary>The full name of the class that declares it, or empty.</summary>
    public string Type { get; private set; } = "";

    /// <summary>No two ids of different classes have the same.</summary>
    public string Key { get; private set; } = "";

    public string Name => name_ ??= type_?.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
        .LastOrDefault(holder => ReferenceEquals(holder.GetValue(null), this))?.Name ?? "Unknown";

    public static implicit operator int(Id id) => id.Value;

    public static bool operator ==(Id a, Id b) => a?.Value == b?.Value;

    public static bool operator !=(Id a, Id b) => !(a == b);

    public override bool Equals(object obj) => obj is Id id ? id.Value == Value : obj is int value && value == Value;

    public override int GetHashCode() => Value;

    public override string ToString() => $"{(Type.Contains('.') ? Type[(Type.LastIndexOf('.') + 1)..] + "." : "")}{Name}({Value})";

    public void Serialize(OutputStream stream)
    {
        StreamUtil.WriteString(stream, Name);
        StreamUtil.WriteString(stream, Type);
        StreamUtil.WriteString(stream, Key);
        StreamUtil.WriteInt(stream, Value);
    }

    public void Deserialize(InputStream stream)
    {
        name_ = StreamUtil.ReadString(stream);
        Type = StreamUtil.ReadString(stream);
        Key = StreamUtil.ReadString(stream);
        Value = StreamUtil.ReadInt(stream);
    }
}
