using System.Diagnostics.CodeAnalysis;

namespace ext.util;

/// <summary>Arrays: bound checks, copies, sorting.</summary>
public static partial class Lib
{
    /// <summary>The number by which a list is sorted.</summary>
    public delegate double SortJudge<in T>(T element);

    /// <summary>Whether an element exists; a missing array has none.</summary>
    public static bool CheckLength<T>([NotNullWhen(true)] T[]? ary, int index) => ary != null && (uint)index < (uint)ary.Length;

    /// <summary>Whether a cell exists; <paramref name="iy"/> is its row.</summary>
    public static bool CheckLength<T>([NotNullWhen(true)] T[][]? ary, int ix, int iy) => CheckLength(ary, iy) && CheckLength(ary[iy], ix);

    public static bool CheckLength<T>([NotNullWhen(true)] Vector<T>? list, int index) where T : class? => list is not null && (uint)index < (uint)list.Size();

    /// <summary>Exchanges two elements.</summary>
    public static void ArrayChange<T>(IList<T> list, int index1, int index2) =>
        (list[index1], list[index2]) = (list[index2], list[index1]);

    [return: NotNullIfNotNull(nameof(list))]
    public static T[]? ArrayCopy<T>(T[]? list) => list?.AsSpan().ToArray();

    [return: NotNullIfNotNull(nameof(table))]
    public static T[][]? ArrayCopy<T>(T[][]? table) => table == null ? null : Array.ConvertAll(table, row => ArrayCopy(row));

    [return: NotNullIfNotNull(nameof(planes))]
    public static T[][][]? ArrayCopy<T>(T[][][]? planes) => planes == null ? null : Array.ConvertAll(planes, plane => ArrayCopy(plane));

    [return: NotNullIfNotNull(nameof(spaces))]
    public static T[][][][]? ArrayCopy<T>(T[][][][]? spaces) => spaces == null ? null : Array.ConvertAll(spaces, space => ArrayCopy(space));

    /// <summary>
    /// Sorts a list in place by exchanging: downwards with <paramref name="upsort"/>, otherwise upwards.
    /// </summary>
    public static List<T> Sort<T>(bool upsort, List<T> list, SortJudge<T> judge)
    {
        for (var i = 0; i < list.Count - 1; i++)
        {
            for (var k = list.Count - 1; k > i; k--)
            {
                double first = judge(list[i]), second = judge(list[k]);
                if (upsort ? first < second : first > second)
                {
                    (list[i], list[k]) = (list[k], list[i]);
                }
            }
        }
        return list;
    }
}
