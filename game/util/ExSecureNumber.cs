namespace ext.util;

/// <summary>A number that several owners may share: setting it changes it for all of them.</summary>
public abstract class ExSecureNumber(long value)
{
    private protected long value_ = value;

    internal void SetLong(long value) => value_ = value;

    internal long GetLong() => value_;

    public override string ToString() => value_.ToString();
}

/// <summary>A shared int.</summary>
public sealed class ExInt(int value) : ExSecureNumber(value)
{
    public ExInt() : this(0)
    {
    }

    public int Get() => (int)value_;

    public void Set(int value) => value_ = value;

    public void Add(int value) => value_ = unchecked((int)value_ + value);

    public static implicit operator int(ExInt number) => number.Get();

    public static implicit operator ExInt(int value) => new(value);
}

/// <summary>A shared long.</summary>
public sealed class ExLong(long value) : ExSecureNumber(value)
{
    public ExLong() : this(0)
    {
    }

    public long Get() => value_;

    public void Set(long value) => value_ = value;

    public void Add(long value) => value_ = unchecked(value_ + value);

    public static implicit operator long(ExLong number) => number.Get();

    public static implicit operator ExLong(long value) => new(value);
}

/// <summary>A shared signed byte.</summary>
public sealed class ExByte(sbyte value) : ExSecureNumber(value)
{
    public ExByte() : this(0)
    {
    }

    public sbyte Get() => (sbyte)value_;

    public void Set(sbyte value) => value_ = value;

    public void Add(sbyte value) => value_ = unchecked((sbyte)(value_ + value));
}
