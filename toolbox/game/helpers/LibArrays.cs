namespace ext.util;

/// <summary>Arrays: copies with other lengths, fields of texts, searches, and bits packed into bytes.</summary>
public static class LibArrays
{
    private static byte[] Pack<T>(T[] array, Action<OutputStream, T> write)
    {
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteInt(os, array.Length);
        Array.ForEach(array, element => write(os, element));
        return os.ToByteArray();
    }

    private static T[] Unpack<T>(byte[] src, int size, Func<InputStream, T> read)
    {
        var stream = new ByteArrayInputStream(src);
        int count = StreamUtil.ReadInt(stream);
        if (count > stream.Remaining)
        {
            throw new EOFException($"request[{count}] read[{stream.Remaining}]");
        }
        var array = new T[size == -1 ? count : size];
        for (int i = 0; i < Math.Min(count, array.Length); i++)
        {
            array[i] = read(stream);
        }
        return array;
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

    extension(Lib)
    {
        public static void WriteIntArrayLength(OutputStream os, int[] array) => Lib.WriteIntArray(os, array);

        /// <summary>Reads an array into the length of another one, which fills in what is missing.</summary>
        public static int[] ReadIntArrayLength(InputStream stream, int[] def) =>
            Lib.ReadIntArray(stream) is { } stored ? [.. stored.Take(def.Length), .. def.Skip(stored.Length)] : null;

        public static void WriteIntList(OutputStream os, List<int> list) => Lib.WriteIntArray(os, list?.ToArray());

        public static List<int> ReadIntList(InputStream stream) => Lib.ReadIntArray(stream)?.ToList();

        /// <summary>A record of its own with flags: their number, and a byte each.</summary>
        public static byte[] BooleanToByteArray(bool[] bools) => Pack(bools, StreamUtil.WriteBoolean);

        /// <param name="size">The length of the answer; -1 for the stored one.</param>
        public static bool[] SbyteArrayToBoolean(byte[] src, int size = -1) => Unpack(src, size, stream => StreamUtil.ReadByte(stream) == 1);

        public static byte[] IntToByteArray(int[] ints) => Pack(ints, StreamUtil.WriteInt);

        public static int[] SbyteArrayToInt(byte[] src, int size = -1) => Unpack(src, size, StreamUtil.ReadInt);

        public static bool CheckLength<T>(List<T> list, int index) => list != null && (uint)index < (uint)list.Count;

        public static bool CheckLength<T>(CacheArray<T> list, int index) where T : class => list != null && (uint)index < (uint)list.Count;

        public static void ArrayInit<T>(T[] list, T value) => Array.Fill(list, value);

        public static void ArrayInit<T>(T[][] table, T value)
        {
            foreach (var row in table)
            {
                Lib.ArrayInit(row, value);
            }
        }

        public static void ArrayInit<T>(T[][][] planes, T value) => Array.ForEach(planes, table => Lib.ArrayInit(table, value));

        public static void ArrayChange<T>(Vector<T> list, int index1, int index2) where T : class => Lib.ArrayChange(list.List, index1, index2);

        public static void ArrayChange<T>(FastVector<T> list, int index1, int index2) => Lib.ArrayChange(list.elementData, index1, index2);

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

        public static int SearchInteger(int[] array, int key) => Lib.Search(array, key);

        public static int SearchLast(int[] array, int key) => array == null ? -1 : Array.LastIndexOf(array, key);

        /// <summary>Numbers between commas; an empty text has none.</summary>
        public static int[] GetIntArray(string src) => Fields(src, ",", JInteger.ParseInt);

        public static short[] GetShortArray(string src) => Fields(src, ",", JShort.ParseShort);

        public static sbyte[] GetSByteArray(string src) => Fields(src, ",", field => checked((sbyte)JInteger.ParseInt(field)));

        public static byte[] GetByteArray(string src) => Fields(src, ",", field => checked((byte)JInteger.ParseInt(field)));

        public static short[][] GetShort2Array(string src) => Fields(src, "&", Lib.GetShortArray);

        /// <summary>Rows between "&amp;".</summary>
        public static int[][] GetInt2Array(string src) => Fields(src, "&", Lib.GetIntArray);

        /// <summary>Tables between "@".</summary>
        public static int[][][] GetInt3Array(string src) => Fields(src, "@", Lib.GetInt2Array);

        /// <summary>Spaces between "#", and again between "$".</summary>
        public static int[][][][] GetInt4Array(string src) => Fields(src, "#", Lib.GetInt3Array);

        public static int[][][][][] GetInt5Array(string src) => Fields(src, "$", Lib.GetInt4Array);

        /// <summary>Sorts keys upwards and moves the rows along.</summary>
        public static void QuickSort(long[] buf, int size, int[][] obj) => Array.Sort(buf, obj, 0, size);
    }
}
