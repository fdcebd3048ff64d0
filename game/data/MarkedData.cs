namespace data;

/// <summary>A row that wears the "new" mark, a red dot, until the player has seen it.</summary>
public abstract class MarkedData : BaseData
{
    /// <summary>0 while it carries the mark.</summary>
    public sbyte new_;

    /// <summary>0: the mark was seen on this screen and goes when it closes. Not saved.</summary>
    public sbyte newDelete_ = 1;

    /// <summary>Whoever has read about it knows it: its mark goes.</summary>
    public virtual void See() => new_ = 1;

    /// <summary>Takes the marks off that were shown since the last call.</summary>
    public static void EndNewMarks(IEnumerable<MarkedData> rows)
    {
        foreach (var row in rows)
        {
            if (row.newDelete_ == 0)
            {
                row.See();
            }
            row.newDelete_ = 1;
        }
    }
}
