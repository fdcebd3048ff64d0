namespace data;

/// <summary>Board-game maps.</summary>
public partial class SugorokuMapModel : BaseData
{
    public sbyte clear_ = 1;
}
