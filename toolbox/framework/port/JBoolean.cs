namespace zanvo.vexa.util;

/// <summary>A truth value as an object.</summary>
public sealed class JBoolean(bool value) : Boxed<bool>(value)
{
    public bool BooleanValue() => value_;
}
