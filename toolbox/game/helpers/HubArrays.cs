namespace main;

/// <summary>Arrays and bytes: copies, searches, sorting, fields of texts.</summary>
public static class HubArrays
{
    extension(AppData)
    {
        /// <summary>Exchanges two elements.</summary>
        public static void ArrayChange<T>(T[] list, int index1, int index2) => Lib.ArrayChange(list, index1, index2);

        public static void ArrayChange<T>(Vector<T> list, int index1, int index2) where T : class => Lib.ArrayChange(list, index1, index2);

        public static void ArrayInit<T>(T[] list, T value) => Lib.ArrayInit(list, value);

        public static void ArrayInit<T>(T[][] list, T value) => Lib.ArrayInit(list, value);

        /// <summary>A copy at every depth.</summary>
        public static int[] ArrayCopy(int[] list) => Lib.ArrayCopy(list);

        public static int[][] ArrayCopy(int[][] list) => Lib.ArrayCopy(list);

        public static int[][][] ArrayCopy(int[][][] list) => Lib.ArrayCopy(list);

        public static int[] ExpandArray(int[] list, int newLength) => Lib.ArrayExpand(list, newLength);

        /// <summary>Where an element is.</summary>
        /// <param name="none">The answer when it isn't there; without an array that is -1.</param>
        public static int Search<T>(T[] array, T key, int none = -1) =>
            array == null ? -1 : Array.IndexOf(array, key) is >= 0 and var index ? index : none;

        /// <param name="order">Upwards.</param>
        public static void Sort(int[] list, bool order = true)
        {
            Array.Sort(list);
            if (!order)
            {
                Array.Reverse(list);
            }
        }

        /// <summary>Numbers between commas, rows between "&amp;", tables between "@".</summary>
        public static int[] GetIntArray(string src) => Lib.GetIntArray(src);

        public static int[][] GetInt2Array(string src) => Lib.GetInt2Array(src);

        public static int[][][] GetInt3Array(string src) => Lib.GetInt3Array(src);
    }

    extension(AppData hub)
    {
        /// <summary>Sorts downwards.</summary>
        public void BubbleSort(int[] list) => AppData.Sort(list, false);

        public int[] IntegerVectorToIntAry(Vector ary) => Lib.IntegerVectorToIntAry(ary);

        /// <summary>The bits of both numbers.</summary>
        public long IntsToLong(int hi, int lo) => hi | lo;

        /// <summary>Records of flags or numbers behind their count.</summary>
        public byte[] BooleanToByteArray(bool[] bools) => Lib.BooleanToByteArray(bools);

        public bool[] SbyteArrayToBoolean(byte[] src, int size = -1) => Lib.SbyteArrayToBoolean(src, size);

        public byte[] IntToByteArray(int[] ints) => Lib.IntToByteArray(ints);

        public int[] SbyteArrayToInt(byte[] src, int size = -1) => Lib.SbyteArrayToInt(src, size);
    }
}
