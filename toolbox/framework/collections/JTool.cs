namespace zanvo.vexa.util;

/// <summary>Makes arrays of arrays.</summary>
public static class JTool
{
    /// <summary>
    /// Makes a nested array with the given length at each level: <c>MakeArray&lt;int[][]&gt;([3, 4])</c> holds 3 arrays
    /// of 4 zeros. Levels without a length stay null, lengths without a level are ignored.
    /// </summary>
    public static T MakeArray<T>(params int[] counts) where T : class =>
        counts.Length == 0 ? null : (T)(object)MakeArray(typeof(T), counts);

    private static Array MakeArray(Type type, ReadOnlySpan<int> counts)
    {
        Type elementType = type.GetElementType() ?? throw new ArgumentException($"{type} is no array type.");
        var array = Array.CreateInstance(elementType, counts[0]);
        if (counts.Length > 1 && elementType.IsArray)
        {
            for (int i = 0; i < counts[0]; i++)
            {
                array.SetValue(MakeArray(elementType, counts[1..]), i);
            }
        }
        return array;
    }
}
