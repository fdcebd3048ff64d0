namespace ext.util;

/// <summary>Arrays: bound checks, copies, fields of texts, sorting.</summary>
public static partial class Lib
{
    /// <summary>The number by which a list is sorted.</summary>
    public delegate double SortJudge<in T>(T element);

    /// <summary>Whether an element exists; a missing array has none.</summary>
    public static bool CheckLength<T>(T[] ary, int index) => ary != null && (uint)index < (uint)ary.Length;

    /// <summary>Whether a cell exists; <paramref name="iy"/> is its row.</summary>
    public static bool CheckLength<T>(T[][] ary, int ix, int iy) => CheckLength(ary, iy) && CheckLength(ary[iy], ix);

    public static bool CheckLength<T>(List<T> list, int index) => list != null && (uint)index < (uint)list.Count;

    public static bool CheckLength<T>(Vector<T> list, int index) where T : class => list is not null && (uint)index < (uint)list.Size();

    public static bool CheckLength<T>(CacheArray<T> list, int index) where T : class => list != null && (uint)index < (uint)list.Count;

    public static void ArrayInit<T>(T[] list, T value) => Array.Fill(list, value);

    public static void ArrayInit<T>(T[][] table, T value)
    {
        foreach (var row in table)
        {
            ArrayInit(row, value);
        }
    }

    public static void ArrayInit<T>(T[][][] planes, T value) => Array.ForEach(planes, table => ArrayInit(table, value));

    /// <summary>Exchanges two elements.</summary>
    public static void ArrayChange<T>(IList<T> list, int index1, int index2) =>
        (list[index1], list[index2]) = (list[index2], list[index1]);

    public static void ArrayChange<T>(Vector<T> list, int index1, int index2) where T : class => ArrayChange(list.List, index1, index2);

    public static void ArrayChange<T>(FastVector<T> list, int index1, int index2) => ArrayChange(list.elementData, index1, index2);

    public static T[] ArrayCopy<T>(T[] list) => list?.AsSpan().ToArray();

    public static T[][] ArrayCopy<T>(T[][] table) => table == null ? null : Array.ConvertAll(table, ArrayCopy);

    public static T[][][] ArrayCopy<T>(T[][][] planes) => planes == null ? null : Array.ConvertAll(planes, ArrayCopy);

    public static T[][][][] ArrayCopy<T>(T[][][][] spaces) => spaces == null ? null : Array.ConvertAll(spaces, ArrayCopy);

    public static int[] GetCopyIntArray(int[] ary) => [.. ary];

    public static int[] ArrayRemove(int[] list, int index) => [.. list[..index], .. list[(index + 1)..]];

    /// <summary>A copy with another length; <paramref name="value"/> fills what is new.</summary>
    public static int[] ArrayExpand(int[] list, int newLength, int value = 0)
    {
        int[] copy = new int[newLength];
        Array.Fill(copy, value);
        Array.Copy(list, copy, Math.Min(list.Length, newLength));
        return copy;
    }

    /// <summary>Moves all elements by a place, so that one drops out, and puts <paramref name="value"/> into the place that is free.</summary>
    public static int[] ArrayShift(int[] list, bool shiftRight, int value)
    {
        Array.Copy(list, shiftRight ? 0 : 1, list, shiftRight ? 1 : 0, list.Length - 1);
        list[shiftRight ? 0 : ^1] = value;
        return list;
    }

    public static int[] IntegerVectorToIntAry(Vector ary) => Array.ConvertAll(ary.ToArray(), value => ((JInteger)value).IntValue());

    /// <summary>Where an element is, counted from <paramref name="offset"/> on, or -1.</summary>
    /// <param name="length">How many elements are looked at; -1 for all that follow.</param>
    public static int Search<T>(T[] array, T key, int offset = 0, int length = -1)
    {
        int count = array == null ? 0 : length == -1 ? array.Length - offset : length;
        return count <= 0 ? -1 : Math.Max(Array.IndexOf(array, key, offset, count) - offset, -1);
    }

    public static int SearchInteger(int[] array, int key) => Search(array, key);

    public static int SearchLast(int[] array, int key) => array == null ? -1 : Array.LastIndexOf(array, key);

    /// <summary>Numbers between commas; an empty text has none.</summary>
    public static int[] GetIntArray(string src) => Fields(src, ",", JInteger.ParseInt);

    public static short[] GetShortArray(string src) => Fields(src, ",", JShort.ParseShort);

    public static sbyte[] GetSByteArray(string src) => Fields(src, ",", field => checked((sbyte)JInteger.ParseInt(field)));

    public static byte[] GetByteArray(string src) => Fields(src, ",", field => checked((byte)JInteger.ParseInt(field)));

    public static short[][] GetShort2Array(string src) => Fields(src, "&", GetShortArray);

    /// <summary>Rows between "&amp;".</summary>
    public static int[][] GetInt2Array(string src) => Fields(src, "&", GetIntArray);

    /// <summary>Tables between "@".</summary>
    public static int[][][] GetInt3Array(string src) => Fields(src, "@", GetInt2Array);

    /// <summary>Spaces between "#", and again between "$".</summary>
    public static int[][][][] GetInt4Array(string src) => Fields(src, "#", GetInt3Array);

    public static int[][][][][] GetInt5Array(string src) => Fields(src, "$", GetInt4Array);

    /// <summary>Sorts keys upwards and moves the rows along.</summary>
    public static void QuickSort(long[] buf, int size, int[][] obj) => Array.Sort(buf, obj, 0, size);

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

    private static T[] Fields<T>(string src, string separator, Func<string, T> parse)
    {
        var fields = StringUtil.Split(src, separator);
        var values = new T[fields.Length];
        for (var i = 0; i < values.Length; i++)
        {
            values[i] = parse(fields[i]);
        }
        return values;
    }
}
