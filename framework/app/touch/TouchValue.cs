namespace zanvo.vexa.surface;

/// <summary>A value that touches set, or that there is none.</summary>
public readonly record struct TouchValue(int Value, bool Active = true)
{
    public static readonly TouchValue Empty;

    public static implicit operator TouchValue(int value) => new(value);

    public static implicit operator int(TouchValue value) => value.Value;

    public override string ToString() => Value.ToString(System.Globalization.CultureInfo.InvariantCulture);
}
