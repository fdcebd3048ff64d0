using System.Globalization;

namespace zanvo.vexa.util;

/// <summary>Arrays with a place for each member of an enumeration.</summary>
public static class EnumArray
{
    /// <summary>How many places they need: the largest member and one more.</summary>
    public static int GetLength(Type type) =>
        Math.Max(0, Enum.GetValues(type).Cast<object>().Select(member => Convert.ToInt32(member, CultureInfo.InvariantCulture) + 1).DefaultIfEmpty().Max());
}
