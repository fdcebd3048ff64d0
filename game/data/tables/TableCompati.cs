namespace data;

/// <summary>What tables near a piece of scenery do for their guests.</summary>
public partial class TableCompati : BaseData
{
    public const int TYPE_MAN = 0;
    public const int TYPE_WOMAN = 1;
    public const int TYPE_BOTH = 2;
    public const int TYPE_SIDE = 3;
    public const int TYPE_MONEY = 4;
    public const int TYPE_SPEED = 5;

    public string name_;
    public int type_, value_;

    public string GetExplain() => throw null;

    public string GetExplainShort() => throw null;
}
