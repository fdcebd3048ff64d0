namespace data;

/// <summary>Arrays of a fixed length, whatever the save or the friend who sent them says.</summary>
public static class Saved
{
    public static int[] ReadInts(InputStream ism, int length) => Fit(Lib.ReadIntArray(ism), length);

    public static int[][] ReadInts(InputStream ism, int rows, int length)
    {
        var table = Lib.ReadIntDoubleArray(ism) ?? [];
        Array.Resize(ref table, rows);
        return Array.ConvertAll(table, row => Fit(row, length));
    }

    private static int[] Fit(int[]? array, int length)
    {
        Array.Resize(ref array, length);
        return array;
    }
}
