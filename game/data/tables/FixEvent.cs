namespace data;

/// <summary>Scripted events.</summary>
public partial class FixEvent : BaseData
{
    public static int regularNum_, rallyWin_;

    public sbyte oneLimit_;
    public int[][] termScript_;
    public int exeNum_;
}
