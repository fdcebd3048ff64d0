using zanvo.vexa.type;

namespace zanvo.vexa.util;

/// <summary>Operations on arrays and lists. Those that change a length answer a new array; an absent one stays absent.</summary>
public static class ArrayUtil
{
    public static T[] Copy<T>(T[] ary) => (T[])ary?.Clone();

    /// <summary>The array at another length, filled up with empty elements.</summary>
    public static T[] Expand<T>(T[] ary, int newLength)
    {
        Array.Resize(ref ary, newLength);
        return ary;
    }

    public static T[] Add<T>(T[] ary, T item) => ary == null ? null : [.. ary, item];

    public static T[] Insert<T>(T[] ary, int index, T item) => ary == null ? null : [.. ary[..index], item, .. ary[index..]];

    public static T[] Remove<T>(T[] ary, int index) => ary == null ? null : [.. ary[..index], .. ary[(index + 1)..]];

    /// <summary>Swaps two elements.</summary>
    public static void Change<T>(IList<T> list, int index1, int index2) =>
        (list[index1], list[index2]) = (list[index2], list[index1]);

    /// <summary>
    /// Sorts a short list; equal elements keep their order. With <paramref name="change"/> that callback swaps two
    /// positions, so that other lists can be kept in step.
    /// </summary>
    public static void Sort<T>(IList<T> ary, Comparison<T> compare = null, Action<int, int> change = null)
    {
        compare ??= Comparer<T>.Default.Compare;
        change ??= (x, y) => Change(ary, x, y);
        for (int i = 1; i < ary.Count; i++)
        {
            for (int j = i; j > 0 && compare(ary[j - 1], ary[j]) > 0; j--)
            {
                change(j - 1, j);
            }
        }
    }

    /// <summary>Like <see cref="Sort"/> for long lists; equal elements may change their order.</summary>
    public static void QuickSort<T>(IList<T> ary, Comparison<T> compare = null, Action<int, int> change = null) =>
        QuickSort(ary, 0, ary.Count - 1, compare ?? Comparer<T>.Default.Compare, change ?? ((x, y) => Change(ary, x, y)));

    /// <summary>The first position whose element matches, or -1.</summary>
    public static int Search<TAry, TKey>(IList<TAry> ary, TKey key, Func<TAry, TKey, bool> equals)
    {
        for (int i = 0; i < ary.Count; i++)
        {
            if (equals(ary[i], key))
            {
                return i;
            }
        }
        return -1;
    }

    public static int GetHigh(int[] ary) => ary.Length == 0 ? int.MinValue : ary.Max();

    public static int GetLow(int[] ary) => ary.Length == 0 ? int.MaxValue : ary.Min();

    public static int GetHighIndex(int[] ary) => Array.IndexOf(ary, GetHigh(ary));

    public static int GetLowIndex(int[] ary) => Array.IndexOf(ary, GetLow(ary));

    /// <summary>The smallest rectangle around all cells of a grid that aren't empty; (-1, -1, 1, 1) when all are.</summary>
    public static Rect GetTrimArea(int width, int height, Func<int, int, bool> isEmpty)
    {
        var (left, top, right, bottom) = (width, height, -1, -1);
        for (int y = 0; y < height; y++)
        {
            for (int x = 0; x < width; x++)
            {
                if (!isEmpty(x, y))
                {
                    (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x), y);
                }
            }
        }
        return right < 0 ? new Rect(-1, -1, 1, 1) : new Rect(left, top, right - left + 1, bottom - top + 1);
    }

    private static void QuickSort<T>(IList<T> ary, int left, int right, Comparison<T> compare, Action<int, int> change)
    {
        while (left < right)
        {
            T pivot = ary[left + (right - left) / 2];
            int i = left;
            int j = right;
            while (i <= j)
            {
                while (compare(ary[i], pivot) < 0)
                {
                    i++;
                }
                while (compare(ary[j], pivot) > 0)
                {
                    j--;
                }
                if (i <= j)
                {
                    change(i++, j--);
                }
            }
            QuickSort(ary, left, j, compare, change);
            left = i;
        }
    }
}
