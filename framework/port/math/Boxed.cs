namespace zanvo.vexa.util;

/// <summary>A plain value as an object; equal to another one of the same kind with the same value.</summary>
public abstract class Boxed<T>(T value) where T : struct, IEquatable<T>
{
    protected readonly T value_ = value;

    public override string ToString() => value_.ToString();

    public override bool Equals(object obj) => obj is Boxed<T> other && value_.Equals(other.value_);

    public override int GetHashCode() => value_.GetHashCode();
}
