using System.Globalization;

namespace zanvo.vexa.type;

/// <summary>A number with two exact decimals, kept as a count of hundredths.</summary>
public record struct FixedFloat : IComparable<FixedFloat>
{
    /// <summary>Either part may carry the sign; only the last two digits of the decimals count.</summary>
    public FixedFloat(int intValue, int decimalValue)
    {
        long magnitude = Math.Abs((long)intValue) * 100 + Math.Abs((long)decimalValue) % 100;
        Value = intValue < 0 || decimalValue < 0 ? -magnitude : magnitude;
    }

    /// <summary>The hundredths.</summary>
    public long Value { get; set; }

    /// <summary>The whole part, cut towards zero.</summary>
    public readonly int Integer => (int)(Value / 100);

    /// <summary>The hundredths behind the point, with the sign of the number.</summary>
    public readonly int Decimal => (int)(Value % 100);

    public static implicit operator FixedFloat(long v) => Hundredths(v * 100);

    /// <summary>Cuts to two decimals, but forgives the small error of fractions such as 0.53.</summary>
    public static implicit operator FixedFloat(float v) => Hundredths((long)(v * 100 + MathF.CopySign(0.1f, v)));

    public static implicit operator float(FixedFloat v) => v.Value / 100f;

    public static explicit operator int(FixedFloat v) => v.Integer;

    public static FixedFloat operator +(FixedFloat a, FixedFloat b) => Hundredths(a.Value + b.Value);

    public static FixedFloat operator -(FixedFloat a, FixedFloat b) => Hundredths(a.Value - b.Value);

    public static FixedFloat operator *(FixedFloat a, FixedFloat b) => Hundredths(a.Value * b.Value / 100);

    /// <summary>Dividing by zero gives zero.</summary>
    public static FixedFloat operator /(FixedFloat a, FixedFloat b) => Hundredths(b.Value == 0 ? 0 : a.Value * 100 / b.Value);

    public static bool operator <(FixedFloat a, FixedFloat b) => a.Value < b.Value;

    public static bool operator >(FixedFloat a, FixedFloat b) => a.Value > b.Value;

    public static bool operator <=(FixedFloat a, FixedFloat b) => a.Value <= b.Value;

    public static bool operator >=(FixedFloat a, FixedFloat b) => a.Value >= b.Value;

    /// <summary>Reads what <see cref="ToString"/> writes. The digits behind the point count hundredths: "1.5" is 1.05.</summary>
    public static FixedFloat Parse(string s)
    {
        string[] parts = s.Split('.');
        var value = new FixedFloat(JInteger.ParseInt(parts[0]), parts.Length > 1 ? JInteger.ParseInt(parts[1]) : 0);
        return parts[0].TrimStart().StartsWith('-') && value.Value > 0 ? Hundredths(-value.Value) : value;
    }

    public static bool TryParse(string s, out FixedFloat result)
    {
        try
        {
            result = Parse(s);
            return true;
        }
        catch (Exception e) when (e is FormatException or OverflowException or NullReferenceException)
        {
            result = default;
            return false;
        }
    }

    public readonly int CompareTo(FixedFloat other) => Value.CompareTo(other.Value);

    public override readonly string ToString() => (Value / 100m).ToString("0.00", CultureInfo.InvariantCulture);

    private static FixedFloat Hundredths(long value) => new() { Value = value };
}
