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

    /// <summary>Stores one value everywhere.</summary>
    public static void Init<T>(IList<T> ary, T value)
    {
        for (int i = 0; i < ary.Count; i++)
        {
            ary[i] = value;
        }
    }

    /// <summary>Whether both hold equal elements in the same order, or both are absent.</summary>
    public static bool Equals<T>(T[] a, T[] b) => a == b || a != null && b != null && a.AsSpan().SequenceEqual(b);

    /// <summary>A nested array; see <see cref="JTool.MakeArray"/>.</summary>
    public static T MakeArray<T>(params int[] counts) where T : class => JTool.MakeArray<T>(counts);

    /// <summary>Puts a list into a random order.</summary>
    public static void Shuffle<T>(IList<T> ary)
    {
        for (int i = ary.Count - 1; i > 0; i--)
        {
            Change(ary, i, Random.Shared.Next(i + 1));
        }
    }

    /// <summary>Swaps two elements.</summary>
    public static void Change<T>(IList<T> list, int index1, int index2) =>
        (list[index1], list[index2]) = (list[index2], list[index1]);

    /// <summary>
    /// Sorts a short list; equal elements keep their order. With <paramref name="change"/> that callback swaps two
    /// positions, so that other lists can be kept in step.
    /// </summary>
    public static void Sort<T>(IList<T> ary, Comparison<T> compare = null, Action<int, int> change = null) => Sort(ary, 0, -1, compare, change);

    /// <summary>Sorts a part of a list.</summary>
    /// <param name="length">-1 for the rest of the list.</param>
    public static void Sort<T>(IList<T> ary, int index, int length, Comparison<T> compare = null, Action<int, int> change = null)
    {
        int end = GetEnd(ary, index, length);
        compare ??= Comparer<T>.Default.Compare;
        change ??= (x, y) => Change(ary, x, y);
        for (int i = index + 1; i < end; i++)
        {
            for (int j = i; j > index && compare(ary[j - 1], ary[j]) > 0; j--)
            {
                change(j - 1, j);
            }
        }
    }

    /// <summary>Like <see cref="Sort"/> for long lists; equal elements may change their order.</summary>
    public static void QuickSort<T>(IList<T> ary, Comparison<T> compare = null, Action<int, int> change = null) => QuickSort(ary, 0, -1, compare, change);

    /// <param name="length">-1 for the rest of the list.</param>
    public static void QuickSort<T>(IList<T> ary, int index, int length, Comparison<T> compare = null, Action<int, int> change = null) =>
        SortRange(ary, index, GetEnd(ary, index, length) - 1, compare ?? Comparer<T>.Default.Compare, change ?? ((x, y) => Change(ary, x, y)));

    /// <summary>The first position whose element matches, or -1.</summary>
    public static int Search<TAry, TKey>(IList<TAry> ary, TKey key, Func<TAry, TKey, bool> equals) => Search(ary, key, 0, -1, equals);

    /// <summary>The first position whose element the comparison finds equal to the key, or -1.</summary>
    public static int Search<T>(IList<T> ary, T key, Comparison<T> compare = null)
    {
        compare ??= Comparer<T>.Default.Compare;
        return Search(ary, key, 0, -1, (element, wanted) => compare(element, wanted) == 0);
    }

    /// <param name="length">-1 for the rest of the list.</param>
    public static int Search<TAry, TKey>(IList<TAry> ary, TKey key, int index, int length, Func<TAry, TKey, bool> equals)
    {
        int end = GetEnd(ary, index, length);
        for (int i = index; i < end; i++)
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

    /// <summary>Every position of the largest element.</summary>
    public static int[] GetHighIndices(int[] ary) => IndicesOf(ary, GetHigh(ary));

    public static int[] GetLowIndices(int[] ary) => IndicesOf(ary, GetLow(ary));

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

    private static int[] IndicesOf(int[] ary, int value) => [.. Enumerable.Range(0, ary.Length).Where(i => ary[i] == value)];

    /// <summary>Where a part of a list ends; an absent list has none.</summary>
    private static int GetEnd<T>(IList<T> ary, int index, int length) => ary == null ? 0 : length == -1 ? ary.Count : index + length;

    private static void SortRange<T>(IList<T> ary, int left, int right, Comparison<T> compare, Action<int, int> change)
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
            SortRange(ary, left, j, compare, change);
            left = i;
        }
    }
}
