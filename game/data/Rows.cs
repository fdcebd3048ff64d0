namespace data;

/// <summary>Looking rows up by numbers that may be -1 for none, or stem from a save of another version.</summary>
public static class Rows
{
    public static bool Has<T>(this T[] table, int row) where T : BaseData => Lib.CheckLength(table, row);

    /// <summary>The row, or null.</summary>
    public static T? At<T>(this T[] table, int row) where T : BaseData => table.Has(row) ? table[row] : null;
}
